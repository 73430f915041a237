/*
 * Holds the recipes for ten short charm clips, and the table that pairs each recipe with a name, a
 * length and a peak. A recipe is a void method: the value of its call chain is dropped, so its
 * whole effect is what it does to the SoundBuilder it is given. Nothing in this class calls a
 * recipe; the table hands it to Row as a method. The first argument of a strike, breath or tone is
 * its start in seconds from the beginning of the clip, so layers may overlap or share a moment.
 * The class keeps no state besides the table.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Charms: small, old, and not entirely dead. They speak with bone, beads and a tongue of steel.</summary>
internal static class CharmSounds
{
    /// <summary>
    /// A recipe is heard of only through its row, so a new one needs both. The seconds must outlast
    /// the last event of the recipe, with some room for what rings on. In Unlock the voice begins
    /// at 0.30 and its swell is 0.30 + 0.40 + 0.80 long, which ends at 1.80 of 2.20 seconds. When
    /// you move or stretch a layer, do this sum again. The names are plain strings that the
    /// compiler can't check against anything.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                              seconds  peak  recipe
        Row("SoundPowerupTriggerEntrance",       0.75, 0.47, Entrance),
        Row("SoundPowerupTriggerExit",           0.45, 0.49, Exit),
        Row("SoundPowerup_Holy_Trigger",         1.70, 0.63, Holy),
        Row("SoundPowerup_DevilHorn_Trigger",    1.50, 0.60, DevilHorn),
        Row("SoundPowerupUnlock",                2.20, 0.44, Unlock),
        Row("SoundPowerupThrowAway",             0.90, 0.74, ThrowAway),
        Row("SoundPowerupRecharge",              0.95, 0.61, Recharge),
        Row("SoundPowerupPowerDown",             1.10, 0.43, PowerDown),
        Row("SoundPowerupEquip",                 0.70, 0.53, Equip),
        Row("SoundPowerupPutInDrawer",           0.55, 0.56, PutInDrawer),
    ];

    /// <summary>It jumps forward, rattles its beads and says its one word.</summary>
    private static void Entrance(SoundBuilder sound) => sound
        .Breath(0.00, (500, 2600), 1.4, new(0.07, 0.01, 0.05), 0.20)
        .Ratchet(0.02, 6, 0.020, 0.95, (1000, 1500), 0.30)
        .Strike(0.11, Timbres.Wood, 460, 1.0, contact: 0.0008)
        .Strike(0.11, Timbres.Tongue, 698.46, 0.60, contact: 0.0005, pace: 1.8)
        .Strike(0.17, Timbres.Tongue, 1046.5, 0.45, contact: 0.0005, pace: 1.8)
        .Room(0.15);

    /// <summary>
    /// Entrance turned round: the same tongue note, 698.46, comes first instead of late, and the
    /// breath falls from 2400 to 600 where the other one rises. The swell is 0.03 + 0.02 + 0.10, so
    /// the air stops at 0.15, just as the wood lands at 0.14. The weaker strike at 0.18 is the
    /// bounce.
    /// </summary>
    private static void Exit(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tongue, 698.46, 0.30, pace: 4)
        .Breath(0.00, (2400, 600), 1.4, new(0.03, 0.02, 0.10), 0.20)
        .Strike(0.14, Timbres.Wood, 330, 0.9, contact: 0.001)
        .Strike(0.18, Timbres.Wood, 390, 0.35);

    /// <summary>The cross stands up, and straightens its back.</summary>
    private static void Holy(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 390, 0.9, contact: 0.001)
        .Chime(0.06, 880, 0.50, 0.8).Chime(0.14, 1318.5, 0.45, 0.8)
        .Voice(0.08, (438, 440), Timbres.Ah, new(0.20, 0.20, 0.60), 0.20)
        .Voice(0.08, (328, 329.6), Timbres.Oo, new(0.20, 0.20, 0.60), 0.18)
        .Room(0.40);

    /// <summary>It hangs upside down again, and blows its horn.</summary>
    private static void DevilHorn(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 300, 0.9, contact: 0.001)
        .Bent(0.06, (98, 116.5), 1, 2.4, new(0.06, 0.30, 0.50), 0.40)
        .Bent(0.08, (139, 164.8), 1, 1.8, new(0.08, 0.28, 0.50), 0.26)
        .Breath(0.06, 620, 3, new(0.03, 0.25, 0.40), 0.12)
        .Thud(0.05, 72, 0.7)
        .Room(0.30);

    /// <summary>A seal breaks; the thing inside has hummed the tune for years.</summary>
    private static void Unlock(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Iron, 410, 0.9, contact: 0.0006, pace: 2)
        .Relay(0.02, 600, 1.1)
        .Breath(0.06, (600, 5200), 1, new(0.25, 0.05, 0.40), 0.14)
        .Tune(0.14, "D6 . . F6 . E6 D6 . A5", 0.115, (at, hertz) => sound
            .Strike(at, Timbres.Tongue, hertz, 0.55, contact: 0.0003)
            .Strike(at, Timbres.Tongue, 1.005 * hertz, 0.28, contact: 0.0003))
        .Voice(0.30, (292, 293.7), Timbres.Oo, new(0.30, 0.40, 0.80), 0.14)
        .Pipe(1.06, 146.83, 0.50, 0.22)
        .Room(0.40);

    /// <summary>Through the air, against the rim, in.</summary>
    private static void ThrowAway(SoundBuilder sound) => sound
        .Breath(0.00, (700, 1900), 1.6, new(0.12, 0.02, 0.10), 0.26)
        .Strike(0.27, Timbres.Tin, 390, 0.9, contact: 0.0006)
        .Strike(0.36, Timbres.Wood, 520, 0.8)
        .Strike(0.41, Timbres.Tin, 230, 0.6, contact: 0.001, pace: 0.8)
        .Strike(0.49, Timbres.Wood, 470, 0.3)
        .Room(0.12);

    /// <summary>A small dynamo, turned by hand.</summary>
    private static void Recharge(SoundBuilder sound) => sound
        .Ratchet(0.00, 17, 0.046, 0.93, (520, 1300), 0.35)
        .Tone(0.00, (110, 587.3), new(0.42, 0.03, 0.14), 0.14, SoundBuilder.Wave.Saw)
        .Sparks(0.30, 0.18, 6, 0.20)
        .Relay(0.50, 900)
        .Chime(0.505, 1174.66, 0.45, 1.5)
        .Room(0.15);

    /// <summary>
    /// Two tones slide down together, the second about an octave under the first: 587.3 to 55 over
    /// 294 to 27.5. They share one swell, 0.01 + 0.08 + 0.80, and so end together at 0.90 of 1.10
    /// seconds; change one and the other must follow. The wood at 0.78 lands while they are still
    /// fading. LowPass is called after the tones and the ratchet but before that strike, so treat
    /// the order of the calls as part of the sound.
    /// </summary>
    private static void PowerDown(SoundBuilder sound) => sound
        .Relay(0.00, 700)
        .Tone(0.01, (587.3, 55), new(0.01, 0.08, 0.80), 0.24, SoundBuilder.Wave.Triangle)
        .Tone(0.01, (294, 27.5), new(0.01, 0.08, 0.80), 0.16, SoundBuilder.Wave.Saw)
        .Ratchet(0.04, 9, 0.040, 1.25, (1000, 430), 0.25)
        .LowPass((5000, 900))
        .Strike(0.78, Timbres.Wood, 180, 0.7, contact: 0.002)
        .Room(0.15);

    /// <summary>Onto its hook, where it settles.</summary>
    private static void Equip(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 360, 1.1, contact: 0.001)
        .Strike(0.01, Timbres.Brass, 932, 0.35, pace: 2)
        .Spring(0.02, 0.007, 0.82, 0.25)
        .Strike(0.10, Timbres.Tongue, 587.33, 0.45, contact: 0.0006, pace: 2)
        .Strike(0.16, Timbres.Tongue, 880, 0.40, contact: 0.0006, pace: 2)
        .Room(0.12);

    /// <summary>Into the dark, on felt.</summary>
    private static void PutInDrawer(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 240, 1.0, contact: 0.003)
        .Strike(0.05, Timbres.Wood, 410, 0.3, contact: 0.002)
        .Breath(0.07, (800, 420), 1.4, new(0.03, 0.08, 0.06), 0.22)
        .Strike(0.23, Timbres.Wood, 150, 1.3, contact: 0.002)
        .Room(0.08);
}
