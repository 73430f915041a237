/*
 * Builds the clips for doors, drawers, keys, a lift, a kick and some flies. The table gives Row a
 * name, a length, a peak and a recipe, and the recipe places its layers on the SoundBuilder by
 * start times in seconds. Recipes with repeated blows loop over small lists of times and forces,
 * then call Room or the filters once, after the loop. Creak is no clip of its own: DoorOpen calls
 * it for the hinge. Flies, DrawerWithItem and Creak also draw values from the builder's Between.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Doors, drawers, keys, and what happens behind them.</summary>
internal static class DoorSounds
{
    /// <summary>
    /// The seconds are tied to sums inside the recipes. BeforeTheDoor fills its 16.00 to the very
    /// end, and Flies can come within a tenth of a second of its 7.00, so change the length and the
    /// recipe together.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                                       seconds  peak  recipe
        Row("SoundDoorLocked",                            0.80, 0.42, DoorLocked),
        Row("SoundDoorKnock",                             1.50, 0.90, DoorKnock),
        Row("SoundDoorOpen",                              3.20, 0.88, DoorOpen),
        Row("SoundEndingAtmosphereBeforeOpeningDoor",    16.00, 0.40, BeforeTheDoor),
        Row("SoundEndingElevatorTurnOn",                  4.50, 0.83, Elevator),
        Row("SoundExtraKick",                             1.20, 0.90, Kick),
        Row("SoundDrawerOpen",                            0.70, 0.50, DrawerOpen),
        Row("SoundDrawerClose",                           0.55, 0.56, DrawerClose),
        Row("SoundDrawerOpenMetal",                       0.75, 0.37, DrawerOpenMetal),
        Row("SoundDrawerCloseMetal",                      0.80, 0.48, DrawerCloseMetal),
        Row("SoundDrawerWithItem",                        0.60, 0.45, DrawerWithItem),
        Row("SoundDrawerFlies",                           7.00, 0.19, Flies),
        Row("SoundDrawerKeyEnter",                        0.40, 0.50, KeyEnter),
        Row("SoundDrawerKeyTurn",                         0.70, 0.78, KeyTurn),
    ];

    /// <summary>The handle gives a little, and the bolt doesn't.</summary>
    private static void DoorLocked(SoundBuilder sound)
    {
        // Each pull becomes three strikes, at 0, 4 and 19 milliseconds, all scaled by one force so
        // that their balance stays the same. The middle pull, force 1.0, gives 1.5, 0.55 and 0.40;
        // the last, 0.8, gives 1.2, 0.44 and 0.32.
        foreach (var (at, force) in ((double, double)[])[(0.000, 0.6), (0.110, 1.0), (0.245, 0.8)])
            sound.Strike(at, Timbres.Iron, 168, force * 1.5, contact: 0.002, pace: 1.3)
                 .Strike(at + 0.004, Timbres.Tin, 610, force * 0.55)
                 .Strike(at + 0.019, Timbres.Iron, 395, force * 0.40, pace: 2.5);
        sound.Room(0.25);
    }

    /// <summary>A fist in a glove, on two inches of iron. It knows that you are in.</summary>
    private static void DoorKnock(SoundBuilder sound)
    {
        // The knocks get harder and further apart: the gaps are 0.26 and 0.30. At force 1.3 the
        // wood reaches 1.6 * 1.3 = 2.08, while the tin stays at 0.39.
        foreach (var (at, force) in ((double, double)[])[(0.00, 0.9), (0.26, 1.0), (0.56, 1.3)])
            sound.Thud(at, 86, 0.8 * force)
                 .Strike(at, Timbres.Iron, 148, 0.7 * force, contact: 0.004, pace: 0.9)
                 .Strike(at + 0.002, Timbres.Wood, 470, 1.6 * force, contact: 0.0012, pace: 0.6)
                 .Strike(at + 0.020, Timbres.Tin, 540, 0.30 * force);
        sound.Room(0.45);
    }

    /// <summary>Three bolts, a hinge that has never been used, and air from somewhere else.</summary>
    private static void DoorOpen(SoundBuilder sound)
    {
        // Each bolt is lower than the one before. The last relay falls at 0.38, well clear of the
        // hinge at 0.75.
        foreach (var (at, hertz) in ((double, double)[])[(0.00, 330), (0.17, 290), (0.36, 210)])
            sound.Strike(at, Timbres.Iron, hertz, 1.0, contact: 0.001, pace: 1.6).Relay(at + 0.02, 500, 0.7);
        // Runs from 0.75 to 2.25, so the thud at 2.20 stops the door just before the creak dies.
        Creak(sound, 0.75, 1.50, 92, 178, 0.30);
        // The swell is 1.20 + 0.20 + 0.90, which lets the air go on until 3.00, after the door has
        // stopped.
        sound.Breath(0.70, (300, 1900), 0.8, new(1.20, 0.20, 0.90), 0.24)
             .Thud(2.20, 64, 1.0)
             .Room(0.45);
    }

    /// <summary>Behind the door it is wide. Something there holds one chord and waits for the answer.</summary>
    private static void BeforeTheDoor(SoundBuilder sound)
    {
        // The voices enter one by one but leave together. The middle of the swell is 9 - at, so
        // 3.0 + (9 - at) + 4 always ends at 16 on the clock: the first voice has 9 seconds there,
        // the one at 7.0 only 2. An entry later than 9 would make that part negative. Each voice
        // also starts 0.6 percent flat and slides up to its note.
        foreach (var (at, hertz, vowel) in ((double, double, Timbre)[])
            [(0.0, 73.4, Timbres.Oo), (1.5, 110, Timbres.Oo), (3.5, 164.8, Timbres.Ah), (5.5, 220, Timbres.Oo), (7.0, 246.9, Timbres.Ah)])
            sound.Voice(at, (0.994 * hertz, hertz), vowel, new(3.0, 9 - at, 4), 0.20);
        // The ground under the chord: 36.7 is an octave below the lowest voice. Air and tone both
        // last 15 seconds and are gone one second before the voices.
        sound.Breath(0.0, (200, 520), 1.2, new(5, 5, 5), 0.22)
             .Tone(0.0, 36.7, new(3, 8, 4), 0.30, SoundBuilder.Wave.Triangle);
        // The gaps shrink, 3.2, 2.9, 2.5, and the last strike at 10.6 comes before the voices
        // start their final fade at 12.
        foreach (var (at, hertz) in ((double, double)[])[(2.0, 1174.7), (5.2, 1318.5), (8.1, 987.8), (10.6, 1480)])
            sound.Strike(at, Timbres.Tongue, hertz, 0.14, contact: 0.002, pace: 0.4);
        sound.Room(0.75);
    }

    /// <summary>A cage of brass, a big motor, a small bell. It goes up.</summary>
    private static void Elevator(SoundBuilder sound) => sound
        .Relay(0.00, 640, 1.2).Thud(0.06, 82, 0.9)
        .Tone(0.10, (42, 98), new(1.20, 1.60, 1.50), 0.16, SoundBuilder.Wave.Saw)
        .Tone(0.10, (126, 294), new(1.40, 1.40, 1.50), 0.10, SoundBuilder.Wave.Triangle)
        .Ratchet(0.30, 34, 0.150, 0.975, (260, 380), 0.20)
        .LowPass(2400)
        .Chime(0.35, 1174.66, 0.50, 0.8).Chime(0.75, 880, 0.50, 0.8)
        .Room(0.35);

    /// <summary>From behind. Short, and well placed.</summary>
    private static void Kick(SoundBuilder sound) => sound
        .Breath(0.00, (400, 1600), 1.2, new(0.05, 0, 0.03), 0.18)
        .Thud(0.07, 68, 1.8)
        .Strike(0.07, Timbres.Wood, 160, 1.2, contact: 0.003)
        .Strike(0.07, Timbres.Wood, 540, 2.2, contact: 0.0008, pace: 0.5)
        .Breath(0.07, (1100, 250), 0.8, new(0.002, 0.01, 0.15), 0.50)
        .Drive(1.6)
        .Room(0.20);

    /// <summary>Old wood on waxed runners.</summary>
    private static void DrawerOpen(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 380, 0.7)
        .Breath(0.02, (420, 900), 1.4, new(0.10, 0.12, 0.12), 0.30)
        .Ratchet(0.03, 9, 0.030, 0.96, (260, 330), 0.14)
        .Strike(0.34, Timbres.Wood, 175, 1.2, contact: 0.002)
        .Strike(0.36, Timbres.Tin, 700, 0.16)
        .Room(0.08);

    /// <summary>
    /// The breath falls where DrawerOpen's rises. It lasts 0.21, so the wood at 0.18 cuts into its
    /// end, and the tin answers just as it stops.
    /// </summary>
    private static void DrawerClose(SoundBuilder sound) => sound
        .Breath(0.00, (900, 460), 1.4, new(0.03, 0.10, 0.08), 0.30)
        .Strike(0.18, Timbres.Wood, 142, 1.7, contact: 0.002)
        .Strike(0.18, Timbres.Wood, 410, 0.8)
        .Strike(0.21, Timbres.Tin, 640, 0.20)
        .Room(0.08);

    /// <summary>Sheet iron, ball bearings, and one ball too few.</summary>
    private static void DrawerOpenMetal(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tin, 480, 0.7)
        .Breath(0.02, (1300, 2500), 1.5, new(0.08, 0.18, 0.10), 0.20)
        .Ratchet(0.02, 16, 0.021, 0.98, (900, 1200), 0.12)
        .Strike(0.36, Timbres.Iron, 225, 0.9, contact: 0.001, pace: 1.4)
        .Strike(0.40, Timbres.Tin, 410, 0.30)
        .Room(0.12);

    /// <summary>
    /// The blow is spread over 0.19 and 0.20, and the weak tin at 0.26 is the rebound.
    /// </summary>
    private static void DrawerCloseMetal(SoundBuilder sound) => sound
        .Breath(0.00, (2400, 1200), 1.5, new(0.03, 0.12, 0.06), 0.20)
        .Thud(0.19, 105, 0.8)
        .Strike(0.19, Timbres.Iron, 205, 1.0, contact: 0.001)
        .Strike(0.20, Timbres.Tin, 395, 0.7)
        .Strike(0.26, Timbres.Tin, 405, 0.25)
        .Room(0.15);

    /// <summary>Something knocks on the wood from within.</summary>
    private static void DrawerWithItem(SoundBuilder sound)
    {
        // Pitches are drawn anew for each knock, so the thing inside never seems to hit the same
        // spot; times and forces are fixed.
        foreach (var (at, force) in ((double, double)[])[(0.00, 0.8), (0.07, 0.5), (0.19, 0.9), (0.25, 0.4), (0.31, 0.3)])
            sound.Strike(at, Timbres.Wood, sound.Between(230, 300), force, contact: 0.001)
                 .Strike(at + 0.01, Timbres.Tin, sound.Between(900, 1300), 0.18 * force);
        sound.Through(Timbres.Wood, 165, 0.5).Room(0.08);
    }

    /// <summary>Three of them, and they never land for long.</summary>
    private static void Flies(SoundBuilder sound)
    {
        // One pass for each fly. The next flight starts 0.5 to 1.3 after the last one started,
        // while a flight lasts 0.35 to 1.10, so a fly may overlap itself or fall silent. The last
        // start lies below 5.8, and 5.8 + 1.10 = 6.90 still fits into the clip.
        foreach (var hertz in (double[])[172, 196, 231])
            for (var at = sound.Between(0, 0.6); at < 5.8; at += sound.Between(0.5, 1.3))
            {
                // Both ends are drawn separately, so a flight may rise or fall. The upper limit is
                // a little higher for the end, which favours rising.
                var (from, to) = (hertz * sound.Between(0.9, 1.1), hertz * sound.Between(0.9, 1.15));
                var flight = new Swell(sound.Between(0.10, 0.30), sound.Between(0.05, 0.30), sound.Between(0.20, 0.50));
                var loudness = sound.Between(0.10, 0.30);
                // The second tone lies just above the octave: from 200 it starts at 404, not 400,
                // and rubs against the first. Both need the same flight and loudness, which is why
                // those are drawn once, beforehand.
                sound.Tone(at, (from, to), flight, loudness, SoundBuilder.Wave.Saw).Tone(at, (2.02 * from, 2.01 * to), flight, 0.5 * loudness, SoundBuilder.Wave.Saw);
            }
        // The highest ground note possible is 231 * 1.15, about 266, so the high-pass at 300 thins
        // them all and leaves mostly the buzz of the overtones.
        sound.HighPass(300).LowPass(3400);
    }

    /// <summary>
    /// Iron and brass are 0.01 apart, and the brass has only a fifth of the force, so they are
    /// heard as one click.
    /// </summary>
    private static void KeyEnter(SoundBuilder sound) => sound
        .Ratchet(0.00, 5, 0.028, 0.9, (1400, 1900), 0.30)
        .Strike(0.13, Timbres.Iron, 690, 0.8, pace: 3)
        .Strike(0.14, Timbres.Brass, 1900, 0.16, pace: 4)
        .Room(0.06);

    /// <summary>Over the springs, and the bolt gives up.</summary>
    private static void KeyTurn(SoundBuilder sound) => sound
        .Ratchet(0.00, 4, 0.055, 0.9, (760, 1040), 0.50)
        .Spring(0.17, 0.008, 0.82, 0.30)
        .Strike(0.23, Timbres.Iron, 310, 1.2, contact: 0.001, pace: 1.8)
        .Strike(0.23, Timbres.Wood, 205, 1.1, contact: 0.001)
        .Room(0.12);

    /// <summary>A dry hinge sticks and slips, ever faster.</summary>
    private static void Creak(SoundBuilder sound, double at, double seconds, double slow, double fast, double force)
    {
        // Taken before the loop, because the loop moves at. With zero seconds no strike is made,
        // and nothing is divided by zero.
        var end = at + seconds;
        // The rate climbs from slow to fast strikes a second, and the step is its inverse, give or
        // take a tenth. For 92 to 178 that is about 10.9 milliseconds at first and 5.6 at the end.
        // Both rates must be above zero, since a negative one would step backwards. The pitch
        // climbs from 420 towards 680, and the sine takes the force from nothing to its full value
        // halfway and back, so the creak has no hard edge.
        for (var begin = at; at < end; at += 1 / (slow + (fast - slow) * (at - begin) / seconds) * sound.Between(0.9, 1.1))
            sound.Strike(at, Timbres.Tin, 420 + 260 * (at - begin) / seconds, force * Math.Sin(Math.PI * (at - begin) / seconds), contact: 0.0008, pace: 2);
    }
}
