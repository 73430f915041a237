namespace Quarnvale.Engine;

/// <summary>
/// How a thing rings when something hits it: its partial tones, as multiples of the lowest. Short and crowded is a box or a
/// plate, long and few a bell, nearly nothing is wood.
/// </summary>
public sealed class Timbre(params (double Ratio, double Loudness, double Seconds)[] partials)
{
    private const double HighestHertz = 18000;

    /// <summary>Adds the ringing to what is already there, starting with the first sample of the blow.</summary>
    /// <param name="pace">2 lets everything ring half as long.</param>
    /// <param name="hand">Whose blow it is, if somebody's.</param>
    public void Ring(ReadOnlySpan<float> blow, Span<float> into, double hertz, double pace = 1, SoundBuilder? hand = null)
    {
        foreach (var (tone, (ratio, loudness, seconds)) in partials.Index())
        {
            if (hertz * ratio > HighestHertz)
                continue;
            var angle = Math.Tau * hertz * ratio / SoundClip.Rate;
            var keep = Math.Pow(0.001, pace / (seconds * SoundClip.Rate));
            var (first, second) = (2 * keep * Math.Cos(angle), keep * keep);
            var strength = loudness * (hand?.Aim(tone) ?? 1) * Math.Sin(angle);
            var length = Math.Min(into.Length, blow.Length + SoundClip.FramesIn(1.6 * seconds / pace));
            var (last, beforeLast) = (0.0, 0.0);
            for (var i = 0; i < length; i++)
            {
                var now = first * last - second * beforeLast + (i < blow.Length ? blow[i] * strength : 0);
                (last, beforeLast) = (now, last);
                into[i] += (float)now;
            }
        }
    }
}
