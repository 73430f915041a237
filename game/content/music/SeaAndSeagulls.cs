/*
 * Mixes a seaside scene of 100 seconds. Make first lays down chords and tune, then adds the sounds
 * that follow no written line: 13 waves at nearly even distances, built by Wave, and ten groups of
 * gull cries from a fixed table, built by Gull. Their small differences come from numbered noise
 * and seeds.
 */
namespace Quarnvale;

/// <summary>Outside. Waves, birds, and from very far away the room's tune, without its sad note. 100 seconds.</summary>
internal static class SeaAndSeagulls
{
    private const int Beats = 100;
    /// <summary>
    /// At 60 a beat is exactly a second, so times such as BetweenWaves read the same in both units.
    /// </summary>
    private const double BeatsPerMinute = 60;
    private const int Waves = 13;
    private const double BetweenWaves = 6.8;

    private const string Chords = """
        D3+A3 - - - - - - - - - | G3+D4 - - - - - - - - - | B2+F#3 - - - - - - - - -| A2+E3 - - - - - - - - - | D3+A3 - - - - - - - - -
        F#3+C#4 - - - - - - - - -| G3+D4 - - - - - - - - - | A2+E3 - - - - - - - - - | D3+A3 - - - - - - - - -| . . . . . . . . . .
        """;

    private const string Tune = """
        . . . . . . . . . .     | . . . . . . . . . .   | D5 - - F#5 - E5 D5 - A4 - | . . . . . . . . . .    | A5 - - F#5 - D5 B4 - D5 -
        . . . . . . . . . .     | G5 - - F#5 - D5 B4 - - -| A4 - - C#5 - E5 D5 - - -| . . . . . . . . . .    | . . . . . . . . . .
        """;

    internal static readonly SoundClip Clip = new("SoundtrackEndingSeaAndSeagulls", Beats * 60 / BeatsPerMinute, channels: 2, Make);

    private static float[] Make()
    {
        // Room is called while only pipes and music box are in place; air, waves and birds come
        // after it, and the gulls bring a Room of their own.
        var shore = new LoopBuilder(Beats, BeatsPerMinute, seed: 7)
            .Play(Chords, Instruments.Pipe, loudness: 0.06)
            .Play(Tune, Instruments.MusicBox, loudness: 0.07, side: 0.2, looseness: 0.04)
            .Room(0.60)
            .Air(240, 0.8, loudness: 0.05, swells: 7);
        // The last wave starts near 6.8 * 12 = 81.6 and lasts 10 seconds, so the sea is quiet
        // again before 100. The numbers 7, 8 and 9 give time, loudness and side each a draw of its
        // own.
        for (var wave = 0; wave < Waves; wave++)
            shore.Add(BetweenWaves * wave + 1.2 * Noise.White(wave, 7), Wave(wave), 0.6 + 0.4 * Noise.White(wave, 8), side: 1.4 * Noise.White(wave, 9) - 0.7);
        // The cast gives the list its type. The whole part of the beat is also the seed, so two
        // entries within one beat would get the same voice and loudness.
        foreach (var (beat, calls, side) in ((double, int, double)[])
            [(7, 3, -0.5), (12.5, 1, 0.6), (24, 4, 0.3), (27, 2, -0.7), (41, 2, 0.7), (55, 5, -0.2), (58, 1, 0.5), (71, 2, -0.6), (84, 3, 0.2), (91, 1, -0.4)])
            shore.Add(beat, Gull(calls, (int)beat), 0.05 + 0.04 * Noise.White((int)beat, 10), side);
        return shore.Finish(peak: 0.28);
    }

    /// <summary>It draws itself up, breaks, and runs out over the stones.</summary>
    private static SoundBuilder Wave(int seed) => new SoundBuilder(10, seed)
        .Breath(0.0, (160, 420), 0.8, new(3.2, 0.3, 2.5), 0.30)
        .Breath(2.4, (900, 1900), 0.7, new(0.9, 0.3, 3.6), 0.20)
        .Breath(3.6, (2600, 5200), 0.8, new(1.2, 0.3, 4.2), 0.09);

    private static SoundBuilder Gull(int calls, int seed)
    {
        // Calls come half a second apart and last about as long, so 0.55 for each plus 1.5 leaves
        // the room time to fade: three calls get 3.15 seconds.
        var gull = new SoundBuilder(0.55 * calls + 1.5, seed);
        // Drawn once, before the loop, so that all calls of a group come from one bird.
        var height = gull.Between(0.9, 1.15);
        for (var call = 0; call < calls; call++)
        {
            // Each cry is a short rise and, 0.08 seconds later, a longer fall. They overlap and
            // meet near the same pitch, 1330 and 1360, so they sound as one.
            var at = 0.05 + 0.5 * call + gull.Between(0, 0.06);
            gull.Bent(at, (820 * height, 1330 * height), 1, 1.6, new(0.04, 0.02, 0.08), 0.5)
                .Bent(at + 0.08, (1360 * height, 850 * height), 1, 2.0, new(0.04, 0.12, 0.26), 0.7)
                .Breath(at + 0.08, 2600 * height, 5, new(0.05, 0.10, 0.25), 0.06);
        }
        return gull.LowPass(3800).Room(0.35);
    }
}
