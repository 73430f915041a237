namespace Quarnvale;

/// <summary>
/// The room's own tune: a slow waltz in D minor from a music box that nobody wound up, with a few teeth missing. 32 bars.
/// </summary>
internal static class RoomAmbience
{
    private const int Beats = 96;
    private const double BeatsPerMinute = 63;

    private const string Tune = """
        D5 - - | F5 - E5 | D5 - A4 | - . .  | Eb5 - - | G5 - Eb5 | C#5 - E5 | D5 - .
        A5 - - | F5 - D5 | Bb4 - D5| G5 - . | Eb5 - D5| C#5 . E5 | . . A4  | (D5) - .
        F5 - - | C5 - A4 | Bb4 - - | D5 - F5| G4 - Bb4| Eb5 - -  | C#5 - - | . . (C#5)
        D5 - - | F5 . E5 | . . A4  | - . .  | Eb5 - . | (Eb5) . . | C#5 - . | (D5) - -
        """;

    private const string Chords = """
        D3+A3 - - - - - | D3+F3 - - - - - | G2+Eb3 - - - - - | A2+E3 - - D3+A3 - -
        D3+F3 - - - - - | G2+D3 - - - - - | Eb3+G3 - - A2+C#3 - - | - - - D3+A3 - -
        F2+C3 - - - - - | Bb2+F3 - - - - - | Eb3+G3 - - - - - | A2+E3 - - A2+C#3 - -
        D3+A3 - - - - - | D3+F3 - - - - - | G2+Eb3 - - - - - | A2+E3 - - D3+A3 - -
        """;

    private const string Bass = """
        D2 . . | . . . | D2 . (A1)| . . . | Eb2 . . | . . . | A1 . . | D2 . .
        D2 . . | . . . | G1 . .   | . . . | Eb2 . . | A1 . . | . . . | D2 . (A1)
        F2 . . | . . . | Bb1 . .  | . . . | Eb2 . . | . . . | A1 . . | A1 . (E2)
        D2 . . | . . . | D2 . (A1)| . . . | Eb2 . . | . . . | A1 . . | D2 . .
        """;

    internal static readonly SoundClip Clip = new("SoundtrackLoopAmbience1", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 1)
        .Play(Tune, Instruments.MusicBox, loudness: 0.22, side: 0.2, looseness: 0.03)
        .Play(Chords, Instruments.Pipe, loudness: 0.16, side: -0.15)
        .Play(Bass, Instruments.Tub, loudness: 0.28, looseness: 0.01)
        .Play(". (E5) (E5) | . (E5) E5", Instruments.Wheel, loudness: 0.16, side: -0.4, looseness: 0.01)
        .Air(170, 1.2, loudness: 0.16, swells: 5)
        .Air(1250, 4, loudness: 0.02, swells: 3)
        .Room(0.35)
        .Finish(peak: 0.12);
}
