namespace Quarnvale.Engine;

/// <summary>
/// A height in hertz, or a way from one to another at an even musical pace: <c>(800, 200)</c>. It takes as long as the sound,
/// so a note that should only begin beside its height needs seconds: <c>(600, 587, 0.04)</c>.
/// </summary>
public readonly record struct Glide(double From, double To, double Seconds = double.PositiveInfinity)
{
    public static implicit operator Glide(double hertz) => new(hertz, hertz);

    public static implicit operator Glide((double From, double To) way) => new(way.From, way.To);

    public static implicit operator Glide((double From, double To, double Seconds) way) => new(way.From, way.To, way.Seconds);

    /// <summary>After some of all samples, or of whatever else it runs over.</summary>
    public double At(int passed, int all)
    {
        var way = Math.Min(all, Seconds * SoundClip.Rate);
        return From == To || passed >= way ? To : From * Math.Pow(To / From, passed / way);
    }
}
