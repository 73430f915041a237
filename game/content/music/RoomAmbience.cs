/*
 * Composes 64 bars of waltz from 32 written ones. The first half plays Tune, Chords and Bass as
 * they stand; for the second, Make cuts bars out of the same strings with Bars, moves some down an
 * octave with Lower and fills the gaps with Rests. Each melody, chord and bass line put together
 * in this way has to come to 64 bars of 3, which are the 192 beats of the clip.
 */
namespace Quarnvale;

/// <summary>
/// The room's own tune: a slow waltz in D minor from a music box that nobody wound up, with a few teeth missing. 32 bars, then
/// once more with others at the tune: a pipe, a saw, and at last the box alone.
/// </summary>
internal static class RoomAmbience
{
    private const int Beats = 192;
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

    private static string Rests(int bars) => string.Join(' ', Enumerable.Repeat(". . .", bars));

    /// <summary>
    /// Bar lines and line breaks are dropped, so only the words count, three to a bar: from 8,
    /// count 8 takes words 24 to 47. A range past the end throws. A cut should start on a note, as
    /// a leading "-" has lost the one it holds.
    /// </summary>
    private static string Bars(string line, int from, int count) =>
        string.Join(' ', line.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries)[(3 * from)..(3 * (from + count))]);

    /// <summary>
    /// The order matters: "D5 A4" becomes "D4 A3", but with 5 replaced first both would end in
    /// octave 3. Only octaves 4 and 5 are moved.
    /// </summary>
    private static string Lower(string line) => line.Replace('4', '3').Replace('5', '4');

    /// <summary>
    /// In the second half the pipe has the tune for 8 bars, saw and box share the next 8, the saw
    /// has 8 more, and the box takes the last 8. The bass stops 8 bars before the end and the
    /// chords 6, which leaves the box without them. Chords can be cut at 26 because a chord ends
    /// there.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 1)
        .Play($"{Tune} {Rests(8)} {Bars(Tune, 8, 8)} {Rests(8)} {Bars(Tune, 24, 8)}", Instruments.MusicBox, loudness: 0.26, side: 0.2, looseness: 0.03)
        .Play($"{Rests(32)} {Lower(Bars(Tune, 0, 8))} {Rests(24)}", Instruments.Pipe, loudness: 0.16, side: 0.1)
        .Sing($"{Rests(40)} {Lower(Bars(Tune, 8, 8))} {Bars(Tune, 16, 8)} {Rests(8)}", Instruments.Saw, loudness: 0.17, side: 0.35, looseness: 0.03)
        .Play($"{Chords} {Bars(Chords, 0, 26)} {Rests(6)}", Instruments.Pipe, loudness: 0.095, side: -0.15)
        .Play($"{Bass} {Bars(Bass, 0, 24)} {Rests(8)}", Instruments.Tub, loudness: 0.22, looseness: 0.01)
        .Play(". (E5) (E5) | . (E5) E5", Instruments.Wheel, loudness: 0.60, side: -0.4, looseness: 0.01)
        .Air(170, 1.2, loudness: 0.25, swells: 10)
        .Air(1250, 4, loudness: 0.05, swells: 7)
        .Room(0.35)
        .Finish(peak: 0.165);
}
