/*
 * Turns a table of chord names and one written tune into a stereo clip. Harmony.Under spells the
 * chords out as three separate accompaniments, and Make stacks these, the tune on the music box
 * and the same tune on the saw. Chords and Tune must keep the same number of bars, 48, or the band
 * drifts away from the melody.
 */
namespace Quarnvale;

/// <summary>
/// The third disc, and what is heard when somebody leaves: the room's waltz, but in the key that it always wanted to have.
/// 48 bars.
/// </summary>
internal static class LastWaltz
{
    /// <summary>
    /// 48 bars of 3 are 144 beats; six more follow for the ringing, and 150 beats at 80 a minute
    /// make 112.5 seconds.
    /// </summary>
    private const int Beats = 150;
    /// <summary>
    /// The tune's last D5 stands here, on the first beat of bar 47: 46 * 3 = 138.
    /// </summary>
    private const int LastNote = 138;
    private const double BeatsPerMinute = 80;

    private const string Chords = """
        D  D  Bm Bm | Em Em A7 A7 | D F#m Bm E7 | G  A7 D  D
        Dm Dm Gm Gm | C C F  F  | Bb Gm  Gm A7 | A7 A7 Dm A7
        D  D  Bm Bm | Em Em A7 A7 | D F#m Bm E7 | G  A7 D  D
        """;

    private const string Tune = """
        D5 - - | F#5 - E5 | D5 - A4 | B4 - - | E5 - - | G5 - E5 | C#5 - E5 | D5 - C#5
        F#5 - -  | A5 - F#5| D5 - -  | E5 - D5| B4 - D5 | C#5 - E5| D5 - - | - . .
        A4 - D5  | F5 - E5 | D5 - Bb4| G4 - - | G4 - C5 | E5 - D5 | C5 - A4| F4 - -
        D5 - F5  | Bb5 - A5| G5 - D5 | E5 - - | C#5 - E5| G5 - -  | F5 - D5| A4 - -
        D5 - - | F#5 - E5 | D5 - A4 | B4 - - | E5 - - | G5 - E5 | C#5 - E5 | D5 - C#5
        F#5 - -  | A5 - F#5| D5 - -  | E5 - D5| B4 - D5 | C#5 - E5| D5 - . | . . .
        """;

    internal static readonly SoundClip Clip = new("OstCredits", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    /// <summary>
    /// The chord patterns know nothing of the ending and would strike again in bar 48, from beat
    /// 141 on; until stops them. The third argument of Under is the lowest note allowed: from E2
    /// the root of Em is E2, but that of D is D3, since D2 would lie below.
    /// </summary>
    private static float[] Make() => new LoopBuilder(Beats, BeatsPerMinute, seed: 5)
        .Play(Harmony.Under(Chords, "1 . .", "E2"), Instruments.Tub, loudness: 0.26, looseness: 0.01, until: LastNote + 1)
        .Play(Harmony.Under(Chords, ". * *", "F#3"), Instruments.MusicBox, loudness: 0.045, side: -0.3, looseness: 0.02, until: LastNote + 1)
        .Play(Harmony.Under(Chords, "* - .", "D3"), Instruments.Pipe, loudness: 0.055, side: -0.1, until: LastNote + 1)
        .Play(Tune, Instruments.MusicBox, loudness: 0.20, side: 0.15, looseness: 0.02, until: LastNote + 1)
        .Sing(Tune, Instruments.Saw, loudness: 0.09, side: 0.3, looseness: 0.03, until: LastNote + 1)
        .Room(0.40)
        .Finish(peak: 0.248);
}
