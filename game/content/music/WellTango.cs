/*
 * Writes a tango out of 24 chord names and a tune, and renders it as a stereo clip. Harmony.Under
 * makes three parts from the same chords, for tub, bellows and pipe, and the saw sings the tune
 * above them. Tune and rhythm patterns count in half beats, eight to a bar, while the pipe's
 * pattern counts four whole ones.
 */
namespace Quarnvale;

/// <summary>The second disc: a tango for one, at the bottom of a well. 24 bars in A minor.</summary>
internal static class WellTango
{
    /// <summary>
    /// 24 bars of 4 make 96 beats, and eight more let the last note die away.
    /// </summary>
    private const int Beats = 104;
    /// <summary>
    /// The first beat of bar 24: 23 * 4 = 92.
    /// </summary>
    private const int LastNote = 92;
    private const double BeatsPerMinute = 62;

    private const string Chords = """
        Am Am Dm Dm | E7 E7 Am Am
        Am Am Dm Dm | E7 E7 Am Am
        F  C  E7 Am | Dm Am E7 Am
        """;

    private const string Tune = """
        E5 - - D#5 E5 - - - | C5 - - B4 A4 - - -  | F5 - - E5 F5 - - -  | D5 - - C5 A4 - - .
        G#4 - B4 - D5 - - C5| B4 - - - E5 - D5 -  | C5 - - B4 C5 - D5 - | E5 - - - . . . .
        A5 - - G#5 A5 - - - | E5 - - D5 C5 - - -  | F5 - A5 - F5 - D5 - | A4 - - - . . . .
        B4 - - C5 D5 - - -  | G#5 - - F5 E5 - D5 -| C5 - - - B4 - A4 -  | A4 - - - - - . .
        C5 - - D5 F5 - A5 - | G5 - - - E5 - . .   | E5 - - F5 G#5 - B5 -| A5 - - - E5 - . .
        F5 - E5 - D5 - A4 - | C5 - - - E5 - - -   | D5 - B4 - G#4 - B4 -| A4 - - - . . . .
        """;

    internal static readonly SoundClip Clip = new("OstReleaseTrailer", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    /// <summary>
    /// With the end at 93 the last bar keeps its first stroke and loses those that the patterns put
    /// on 93.5 and later. Patterns need single spaces between steps, since Under doesn't skip an
    /// empty step and would fail on it.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 4)
        .Play(Harmony.Under(Chords, "1 . . 1 5 . 1 .", "E2"), Instruments.Tub, loudness: 0.15, step: 0.5, looseness: 0.01, until: LastNote + 1)
        .Play(Harmony.Under(Chords, "* . . * . . * .", "E3"), Instruments.Bellows, loudness: 0.18, step: 0.5, side: -0.25, looseness: 0.01, until: LastNote + 1)
        .Play(Harmony.Under(Chords, "* - - -", "A2"), Instruments.Pipe, loudness: 0.05, side: 0.1, until: LastNote + 1)
        .Sing(Tune, Instruments.Saw, loudness: 0.17, step: 0.5, side: 0.2, looseness: 0.02, until: LastNote + 1)
        .Play(". . (E5) . . . E5 (E5)", Instruments.Wheel, loudness: 0.35, step: 0.5, side: -0.4, looseness: 0.01, until: LastNote + 1)
        .Air(260, 1.5, loudness: 0.05, swells: 5)
        .Room(0.45)
        .Finish(peak: 0.214);
}
