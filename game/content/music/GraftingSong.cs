/*
 * Builds a stereo loop by stacking written lines of notes in a LoopBuilder, one instrument at a
 * time, and then adding air, room and a final peak level. Clip carries the name, the length and a
 * reference to Make, which does the synthesis when it is called. Both read the same Beats and
 * BeatsPerMinute, so the length of the clip and the places of the notes agree.
 */
namespace Quarnvale;

/// <summary>The platinum disc: five beats that limp, sewn together from other songs. 20 bars on E.</summary>
internal static class GraftingSong
{
    /// <summary>
    /// The lines fill 20 bars of 5, which is 100 beats; the other two give the end more time to
    /// ring.
    /// </summary>
    private const int Beats = 102;
    /// <summary>
    /// Beats count from 0. The last chord enters on 90 and is held to 94, so LastNote + 1 = 95 is
    /// where the written closing rest begins.
    /// </summary>
    private const int LastNote = 94;
    private const double BeatsPerMinute = 58;

    private const string Choir = """
        E3+B3 - - - - | E3+B3 - - - - | F3+C4 - - - - | E3+B3 - - - - | E3+G3 - - - - | D3+A3 - - - - | F3+A3 - - - - | E3+G#3 - - - -
        A2+E3 - - - - | A2+C4 - - - - | Bb2+F3 - - - -| E3+B3 - - - - | C3+G3 - - - - | F3+C4 - - - - | D3+F3 - - - - | E3+G#3 - - - -
        E3+B3 - - - - | F3+C4 - - - - | E3+B3 - - - - | . . . . .
        """;

    private const string Song = """
        . . . . .     | . . . . .     | . . . . .     | . . . . .     | B4 - - C5 -   | A4 - - - -    | A4 - - C5 -   | B4 - - - .
        C5 - - B4 A4  | E5 - - - -    | D5 - - Db5 -  | B4 - - - .    | G4 - - C5 -   | F5 - - E5 -   | D5 - F4 - -   | G#4 - - - -
        B4 - - - -    | C5 - - F4 -   | E4 - - - -    | . . . . .
        """;

    /// <summary>It leans on the note beside, bar after bar, and gives in under the last chord.</summary>
    private const string Bells = """
        E3 . . . . | . . . . . | F3 . . . . | . . . . . | E3 . . . . | . . . . . | F3 . . . . | . . . . .
        E3 . . . . | . . . . . | F3 . . . . | . . . . . | E3 . . . . | . . . . . | F3 . . . . | . . . . .
        E3 . . . . | . . . . . | E3 . . . . | . . . . .
        """;

    internal static readonly SoundClip Clip = new("OstGraftDlc", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    /// <summary>
    /// The saw goes through Sing because it takes a whole phrase and slides through it; the
    /// instruments given to Play take one note each. The music box counts in half beats, ten to the
    /// bar, and has its end at 92, inside the last chord and three beats before the others.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 6)
        .Play(Choir, Instruments.Choir, loudness: 0.15, side: -0.1, until: LastNote + 1)
        .Sing(Song, Instruments.Saw, loudness: 0.15, side: 0.2, looseness: 0.02, until: LastNote + 1)
        .Play("E5 . B4 . F5 . E5 . . (D5)", Instruments.MusicBox, loudness: 0.10, step: 0.5, side: 0.35, looseness: 0.01, until: LastNote - 2)
        .Play("E2 . . (E2) . | E2 . . (F2) .", Instruments.Tub, loudness: 0.30, until: LastNote + 1)
        .Play("E5 (E5) . (E5) (E5)", Instruments.Wheel, loudness: 0.16, side: -0.4, looseness: 0.01, until: LastNote + 1)
        .Play(Bells, Instruments.Bell, loudness: 0.12, side: -0.3, until: LastNote + 1)
        .Air(140, 1.5, loudness: 0.10, swells: 10)
        .Room(0.50)
        .Finish(peak: 0.210);
}
