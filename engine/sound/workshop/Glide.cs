namespace Quarnvale.Engine;

/// <summary>A height in hertz, or a way from one to another at an even musical pace: <c>(800, 200)</c>.</summary>
public readonly record struct Glide(double From, double To)
{
    public static implicit operator Glide(double hertz) => new(hertz, hertz);

    public static implicit operator Glide((double From, double To) way) => new(way.From, way.To);

    /// <summary>After a part of the way, 0 to 1.</summary>
    public double At(double part) => From == To ? From : From * Math.Pow(To / From, part);
}
