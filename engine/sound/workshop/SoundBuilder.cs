namespace Quarnvale.Engine;

/// <summary>
/// A sound in the making, for one ear. The calls that take a time add a layer that begins there; the others work on
/// everything so far. Each gives the builder back, so that a sound reads as a list of what happens. Seconds and hertz
/// throughout. The same seed gives the same samples.
/// </summary>
/// <example><code>
/// sound.Strike(0.00, Timbres.Tin, 900)
///      .Breath(0.02, (3000, 800), 2, new(0.01, 0, 0.2), 0.3)
///      .Room(0.2);
/// </code></example>
public sealed partial class SoundBuilder(double seconds, int seed = 0)
{
    /// <summary>Both ends run into silence, so that no beginning and no end clicks.</summary>
    private const double FirstFade = 0.0005;
    private const double LastFade = 0.015;

    private int drawn;

    public float[] Samples { get; } = new float[SoundClip.FramesIn(seconds)];

    /// <summary>A number between the two, from this sound's own seed.</summary>
    public double Between(double from, double to) => from + (to - from) * Noise.White(drawn++, 0, seed);

    /// <summary>The finished samples: nothing below hearing, quiet ends, and the loudest moment at <paramref name="peak"/>.</summary>
    public float[] Finish(double peak)
    {
        HighPass(25);
        Fade(FirstFade, LastFade);
        var loudest = Samples.Length > 0 ? Samples.Max(Math.Abs) : 0;
        return loudest > 0 ? Loudness(peak / loudest).Samples : Samples;
    }

    /// <summary>Nobody hits the same place twice: what sounds above the lowest tone is louder or softer each time.</summary>
    internal double Aim(int tone) => tone == 0 ? 1 : 0.6 + 0.8 * Noise.White(drawn, tone, seed);

    private float White() => (float)Between(-1, 1);

    private Span<float> From(double at) => Samples.AsSpan(Math.Clamp(SoundClip.FramesIn(at), 0, Samples.Length));
}
