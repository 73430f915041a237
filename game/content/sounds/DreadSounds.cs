using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>What the player hears when something is wrong: his own heart, and what answers from above and below.</summary>
internal static class DreadSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundHeartBeat1",            0.30, 0.39, sound => Beat(sound, 62, 1.0)),
        Row("SoundHeartBeat2",            0.26, 0.31, sound => Beat(sound, 78, 0.7)),
        Row("SoundScaryPit1",             4.50, 0.53, PitBreath),
        Row("SoundScaryPit2",             4.00, 0.43, PitChain),
        Row("SoundScaryPit3",             5.00, 0.37, PitVoice),
        Row("SoundScaryCeiling",          4.50, 0.38, Ceiling),
    ];

    /// <summary>Heard from within: a push, and the knock of it against the ribs, which small loudspeakers carry too.</summary>
    private static void Beat(SoundBuilder sound, double hertz, double force) => sound
        .Tone(0.000, (hertz * 1.5, hertz * 0.7), new(0.008, 0.02, 0.20), 0.8 * force)
        .Strike(0.004, Timbres.Wood, hertz * 1.8, force * 0.5, contact: 0.006, pace: 0.6)
        .Breath(0.000, 140, 0.7, new(0.01, 0.01, 0.12), force * 0.25)
        .LowPass(320)
        .Strike(0.006, Timbres.Wood, hertz * 6.5, force * 1.1, contact: 0.0015, pace: 0.7)
        .Strike(0.010, Timbres.Wood, hertz * 9.2, force * 0.5, contact: 0.001, pace: 0.8);

    /// <summary>Something large breathes in, far down, and holds it.</summary>
    private static void PitBreath(SoundBuilder sound) => sound
        .Breath(0.00, (180, 520), 1.6, new(1.60, 0.10, 0.50), 0.8)
        .Breath(2.10, (460, 130), 1.3, new(0.25, 0.20, 1.80), 1.0)
        .Tone(0.20, (44, 38), new(1.40, 0.80, 1.80), 0.5)
        .LowPass(900)
        .Room(0.7);

    /// <summary>A chain is drawn up a little, and slips.</summary>
    private static void PitChain(SoundBuilder sound)
    {
        foreach (var (at, hertz, force) in ((double, double, double)[])
            [(0.10, 310, 0.3), (0.38, 285, 0.4), (0.61, 330, 0.4), (0.80, 300, 0.5), (1.45, 240, 1.0), (1.52, 290, 0.7), (1.60, 262, 0.8), (1.70, 205, 1.1)])
            sound.Strike(at, Timbres.Iron, hertz, force, contact: 0.0015, pace: 0.8);
        sound.Tone(0.00, (52, 41), new(1.00, 1.00, 1.80), 0.35)
             .Breath(1.50, (300, 90), 1.0, new(0.10, 0.10, 1.60), 0.4)
             .LowPass(1300)
             .Room(0.8);
    }

    /// <summary>Two throats, a little out of tune, that know a name.</summary>
    private static void PitVoice(SoundBuilder sound) => sound
        .Bent(0.10, (92, 78), 2.0, 1.4, new(0.90, 0.60, 2.20), 0.6)
        .Bent(0.35, (97, 74), 3.0, 1.1, new(1.10, 0.40, 2.00), 0.5)
        .Breath(0.20, (700, 380), 4.0, new(0.80, 0.50, 1.60), 0.35)
        .Breath(1.00, (1250, 800), 6.0, new(0.50, 0.20, 1.40), 0.15)
        .LowPass(1500)
        .Room(0.8);

    /// <summary>The plates overhead bear a weight that moves.</summary>
    private static void Ceiling(SoundBuilder sound)
    {
        foreach (var (at, hertz, force) in ((double, double, double)[])[(0.15, 96, 1.0), (1.25, 88, 0.9), (2.10, 104, 1.1)])
            sound.Strike(at, Timbres.Iron, hertz, force, contact: 0.005, pace: 0.6)
                 .Bent(at + 0.12, (hertz * 5.2, hertz * 4.4), 1.41, 2.2, new(0.18, 0.10, 0.45), 0.16);
        sound.Breath(0.00, (240, 160), 0.8, new(1.50, 1.00, 1.80), 0.3)
             .Room(0.6);
    }
}
