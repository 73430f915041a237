/*
 * Writes one piece of music as text and renders it to a stereo clip. Chords feeds bass and
 * accompaniment through Harmony, and Tune is played twice over, plucked and sung; Make layers them
 * with a ticking beat, then adds the room and sets the peak. Both texts must keep to 28 bars, or
 * the voices drift apart.
 */
namespace Quarnvale;

/// <summary>The first disc: a march for tin soldiers who have been told to wait. 28 bars in G minor.</summary>
internal static class ClockworkMarch
{
    /// <summary>
    /// The 28 bars fill 112 beats; the other 8 are left for the sound to die away. At 84 a minute
    /// the clip lasts about 85.7 seconds.
    /// </summary>
    private const int Beats = 120;
    /// <summary>
    /// The beat on which the last bar begins: 27 bars of 4.
    /// </summary>
    private const int LastNote = 108;
    private const double BeatsPerMinute = 84;

    private const string Chords = """
        Gm Gm Cm D7 | Gm Gm Cm D7 | Gm Eb D7 Gm
        Bb F  Gm D7 | Eb Cm A7 D7 | Gm Gm Cm D7 | Gm Eb D7 Gm
        """;

    /// <summary>The soldiers come first; the tune waits for four bars.</summary>
    private const string Tune = """
        . . . . . . . .      | . . . . . . . .     | . . . . . . . .     | . . . . . . D4 F#4
        G4 - Bb4 - D5 - - C5 | Bb4 - A4 - G4 - . . | C5 - Eb5 - G5 - - F5| Eb5 - D5 - C5 - A4 -
        Bb4 - D5 - G5 - F#5 G5|Bb5 - - G5 Eb5 - . .| C5 - Eb5 - D5 - F#4 -|G4 - - - . . . .
        D5 - F5 - Bb5 - - A5 | C5 - F5 - A5 - - G5 | Bb4 - D5 - G5 - - F5| F#5 - - - D5 - . .
        G5 - - F5 Eb5 - D5 - | Eb5 - - D5 C5 - Bb4 -|A4 - C#5 - E5 - G5 -| F#5 - - - . . A4 C5
        G4 - Bb4 - D5 - - C5 | Bb4 - A4 - G4 - . . | C5 - Eb5 - G5 - - F5| Eb5 - D5 - C5 - A4 -
        Bb4 - D5 - G5 - F#5 G5|Bb5 - - G5 Eb5 - . .| C5 - Eb5 - D5 - F#4 -|G4 - - - . . . .
        """;

    internal static readonly SoundClip Clip = new("OstDemoTrailer", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    /// <summary>
    /// A step of 0.5 makes the eight signs of a bar last four beats, matching one chord.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 3)
        .Play(Harmony.Under(Chords, "1 . 5 .", "E2"), Instruments.Tub, loudness: 0.20, looseness: 0.01, until: LastNote + 1)
        .Play(Harmony.Under(Chords, ". * . *", "G3"), Instruments.Bellows, loudness: 0.16, side: -0.3, looseness: 0.01, until: LastNote + 1)
        .Play(Tune, Instruments.MusicBox, loudness: 0.20, step: 0.5, side: 0.2, looseness: 0.01, until: LastNote + 1)
        .Sing(Tune, Instruments.Saw, loudness: 0.06, step: 0.5, side: 0.3, looseness: 0.02, until: LastNote + 1)
        .Play("E5 . (E5) (E5) E5 . (E5) .", Instruments.Wheel, loudness: 0.30, step: 0.5, side: -0.4, looseness: 0.01, until: LastNote + 1)
        .Room(0.30)
        .Finish(peak: 0.235);
}
