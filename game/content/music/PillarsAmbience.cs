/*
 * Makes a slow stereo loop of 64 beats, 80 seconds, from a choir, bells, two deep pipes and two
 * layers of air. Choir and Bells each write out all 64 beats, and none of the parts is given an
 * early end.
 */
namespace Quarnvale;

/// <summary>Very deep down, among the pillars: bells under water and a choir that may be wind. 16 slow bars.</summary>
internal static class PillarsAmbience
{
    private const int Beats = 64;
    private const double BeatsPerMinute = 48;

    private const string Choir = """
        D3+A3 - - - - - - - | Eb3+Bb3 - - - - - - - | C3+G3 - - - - - - - | D3+A3+F4 - - - - - - -
        Bb2+F3 - - - - - - -| Eb3+G3 - - - - - - -  | A2+E3 - - - - - - - | D3+A3 - - - - - - -
        """;

    /// <summary>
    /// The last bell is written on beat 60, about 75 seconds in, and a bell lasts 7 seconds, so it
    /// rings past the end of the clip.
    /// </summary>
    private const string Bells = """
        D3 . . . . . . . | . . Bb3 . . . . . | . . . . G3 . . . | A3 . . . . . (F3) .
        . . D4 . . . . . | Eb3 . . . . . . . | . . . (E4) . . . . | . . . . A2 . . .
        """;

    internal static readonly SoundClip Clip = new("SoundtrackLoopAmbiencePillars", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    /// <summary>
    /// The pipes need two lines because the A1 enters on beat 8 while the D2 is still held; in a
    /// single line the new note would end the old one.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 2)
        .Play(Choir, Instruments.Choir, loudness: 0.20, side: -0.1)
        .Play(Bells, Instruments.Bell, loudness: 0.30, side: 0.25, looseness: 0.05)
        .Play("D2 - - - - - - - - - - - - - - -", Instruments.Pipe, loudness: 0.22)
        .Play("- - - - - - - - A1 - - - - - - -", Instruments.Pipe, loudness: 0.22)
        .Air(110, 1.5, loudness: 0.2, swells: 4)
        .Air(620, 6, loudness: 0.03, swells: 7)
        .Room(0.7)
        .Finish(peak: 0.174);
}
