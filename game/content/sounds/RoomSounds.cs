/*
 * Makes the table of the room's sounds, from button and boots to ticket machine and toilet: a row
 * ties a name to a length in seconds, a peak and a recipe. A recipe gets a SoundBuilder and lays
 * its events into it by chained calls, placing them in seconds from the beginning of the clip, so
 * that they can overlap and need not be written in order of time. The recipes keep no state of
 * their own; the builder carries the sound from call to call. Step, StepConcrete, Water and Zip
 * want further numbers, which lambdas in the table supply, and ZipAndBelt builds upon Zip.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>What else stands in the room, and who walks there.</summary>
internal static class RoomSounds
{
    /// <summary>
    /// Lengths stand here and start times in the recipes, so whoever stretches a recipe must look
    /// at its row too: Poop strikes last at 4.80 and has 5.60 to ring out in. The three steps on
    /// each floor share one recipe, and the higher the pitch, the smaller the force: 88 goes with
    /// 1.1, 96 with 0.9, 104 with 0.8.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                                     seconds  peak  recipe
        Row("SoundRedButtonPress",                      0.55, 0.65, RedButton),
        Row("SoundRedButtonPressWithActivations",       1.10, 0.88, RedButtonFires),
        Row("SoundRedButtonTwitching",                  0.30, 0.34, RedButtonTwitches),
        Row("SoundFan",                                24.00, 0.06, Fan),
        Row("SoundStep1",                               0.28, 0.27, sound => Step(sound, 96, 0.9)),
        Row("SoundStep2",                               0.28, 0.27, sound => Step(sound, 88, 1.1)),
        Row("SoundStep3",                               0.28, 0.27, sound => Step(sound, 104, 0.8)),
        Row("SoundStepConcrete1",                       0.24, 0.26, sound => StepConcrete(sound, 150, 0.9)),
        Row("SoundStepConcrete2",                       0.24, 0.26, sound => StepConcrete(sound, 138, 1.1)),
        Row("SoundStepConcrete3",                       0.24, 0.26, sound => StepConcrete(sound, 163, 0.8)),
        Row("SoundTrapdoorCreak",                       0.90, 0.34, TrapdoorCreak),
        Row("SoundKeyboardType",                        0.12, 0.53, KeyboardType),
        Row("SoundMagazineOpen",                        0.70, 0.24, MagazineOpen),
        Row("SoundMagazineClose",                       0.50, 0.35, MagazineClose),
        Row("SoundTicketMachineRunning",                3.00, 0.59, TicketMachine),
        Row("SoundTicketsRetrieve",                     0.60, 0.27, TicketsRetrieve),
        Row("SoundWcPiss2",                             5.60, 0.23, sound => Water(sound, 0.25, 1.0)),
        Row("SoundWcPoop",                              5.60, 0.41, Poop),
        Row("SoundWcZipUp",                             0.50, 0.19, sound => Zip(sound, 0.30)),
        Row("SoundWcZipUpFromPoop",                     1.10, 0.32, ZipAndBelt),
    ];

    /// <summary>A mushroom of a button: down on its spring, then a fat contactor pulls in behind the panel.</summary>
    private static void RedButton(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 330, 1.0, contact: 0.002)
        .Spring(0.004, 0.012, 0.80, 0.35)
        .Strike(0.070, Timbres.Iron, 118, 1.7, contact: 0.0025, pace: 1.5)
        .Strike(0.071, Timbres.Wood, 240, 1.3, contact: 0.001)
        .Tone(0.072, 100, new(0.01, 0.12, 0.22), 0.05, SoundBuilder.Wave.Saw)
        .Room(0.15);

    /// <summary>This time something hangs on the contactor.</summary>
    private static void RedButtonFires(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 330, 1.0, contact: 0.002)
        .Spring(0.004, 0.012, 0.80, 0.35)
        .Thud(0.070, 76, 1.4)
        .Relay(0.110, 760, 0.7).Relay(0.155, 880, 0.7).Relay(0.195, 1010, 0.7)
        .Tone(0.080, (92, 370), new(0.28, 0.02, 0.30), 0.20, SoundBuilder.Wave.Saw)
        .Sparks(0.10, 0.30, 12, 0.30)
        .Chime(0.380, 587.33, 0.40).Chime(0.380, 830.61, 0.30)
        .Room(0.22);

    /// <summary>
    /// Wood and spring as in RedButton, but the iron strike and the buzzing tone of the contactor
    /// are left out, so the button stirs and nothing pulls in.
    /// </summary>
    private static void RedButtonTwitches(SoundBuilder sound) => sound
        .Spring(0.000, 0.006, 0.80, 0.45)
        .Strike(0.000, Timbres.Wood, 460, 0.6)
        .Strike(0.055, Timbres.Wood, 410, 0.5)
        .Strike(0.095, Timbres.Tin, 930, 0.14);

    /// <summary>
    /// A motor that hums, and a heavy blade of which one hears little more than that it turns. Ends softly: its next round begins
    /// under the last one.
    /// </summary>
    private static void Fan(SoundBuilder sound)
    {
        // Has to equal the 24.00 in Fan's row, since the long swell and the count of turns are
        // both reckoned from it.
        const double Seconds = 24;
        // 24 / 0.6 gives 40 whole turns. With 0.7 there would be a 35th, begun at 23.8 and cut
        // short by the end of the clip.
        const double Turn = 0.6;
        // 0.01 + 24 + 0.1 outlasts the clip, so the steady layers don't die away by themselves;
        // the soft ends are left to Fade.
        var whole = new Swell(0.01, Seconds, 0.1);
        sound.Tone(0, 110, whole, 0.16, SoundBuilder.Wave.Triangle)
             .Tone(0, 220.6, whole, 0.07)
             .Tone(0, 55, whole, 0.12, SoundBuilder.Wave.Triangle)
             .Breath(0, 260, 0.7, whole, 0.42)
             .Breath(0, 900, 0.6, whole, 0.05);
        for (var turn = 0; turn < Seconds / Turn; turn++)
        {
            // The parts of the swell, 0.28 + 0.02 + 0.30, make 0.60, exactly one Turn: one whoosh
            // is gone as the next begins. Change Turn and these must follow.
            sound.Breath(Turn * turn, 340, 0.9, new(0.28, 0.02, 0.30), 0.12);
            // A faint knock on turns 3, 10, 17, 24, 31 and 38, the first at 0.6 * 3 + 0.21 = 2.01
            // seconds. Seven doesn't divide 40, so the knocks are not evenly spaced across the
            // seam between two rounds.
            if (turn % 7 == 3)
                sound.Strike(Turn * turn + 0.21, Timbres.Iron, 520, 0.06, contact: 0.003, pace: 3);
        }
        sound.Fade(Sound.HUM_OVERLAP, Sound.HUM_OVERLAP);
    }

    /// <summary>A boot with a soft sole on a floor plate with loose screws.</summary>
    private static void Step(SoundBuilder sound, double hertz, double force) => sound
        .Strike(0.000, Timbres.Wood, 1.5 * hertz, 1.0 * force, contact: 0.005)
        .Strike(0.002, Timbres.Iron, 1.9 * hertz, 0.35 * force, contact: 0.004, pace: 2.5)
        .Breath(0.000, 700, 0.7, new(0.004, 0.01, 0.05), 0.10 * force)
        .Strike(0.060, Timbres.Wood, 2.2 * hertz, 0.45 * force, contact: 0.003)
        .Breath(0.055, 1500, 0.7, new(0.010, 0.01, 0.05), 0.06 * force);

    /// <summary>The same boot on wet grit.</summary>
    private static void StepConcrete(SoundBuilder sound, double hertz, double force) => sound
        .Strike(0.000, Timbres.Wood, hertz, 0.9 * force, contact: 0.003)
        .Breath(0.000, 2400, 0.7, new(0.003, 0.01, 0.04), 0.20 * force)
        .Breath(0.050, (3000, 1900), 0.8, new(0.020, 0.01, 0.07), 0.14 * force)
        .Strike(0.055, Timbres.Wood, 1.3 * hertz, 0.4 * force, contact: 0.002);

    /// <summary>The bars take somebody's weight, and think about it.</summary>
    private static void TrapdoorCreak(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Iron, 168, 0.7, contact: 0.004, pace: 1.5)
        .Tone(0.060, (310, 262), new(0.08, 0.10, 0.16), 0.10, SoundBuilder.Wave.Saw)
        .Tone(0.230, (276, 335), new(0.06, 0.04, 0.20), 0.07, SoundBuilder.Wave.Saw)
        .Strike(0.420, Timbres.Iron, 245, 0.25, contact: 0.003)
        .LowPass(1900)
        .Room(0.35);

    /// <summary>A typewriter: key, bar, paper.</summary>
    private static void KeyboardType(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 880, 0.5)
        .Strike(0.018, Timbres.Wood, 340, 1.0, contact: 0.0006)
        .Strike(0.018, Timbres.Iron, 1150, 0.25, pace: 6);

    /// <summary>
    /// Two rustles that rise, with the cover's knock between them, then a falling one that starts
    /// at 0.38, just before the second has ended at 0.40.
    /// </summary>
    private static void MagazineOpen(SoundBuilder sound) => sound
        .Breath(0.00, (1500, 3800), 0.9, new(0.06, 0.02, 0.08), 0.40)
        .Strike(0.13, Timbres.Wood, 310, 0.5, contact: 0.003)
        .Breath(0.22, (2600, 5200), 0.9, new(0.05, 0.03, 0.10), 0.45)
        .Breath(0.38, (4200, 2100), 1.0, new(0.02, 0.02, 0.10), 0.20);

    /// <summary>
    /// Here the air falls in pitch where opening let it rise. The knock and the second puff share
    /// the start 0.13, so that they are heard as one slap.
    /// </summary>
    private static void MagazineClose(SoundBuilder sound) => sound
        .Breath(0.00, (4600, 1700), 0.9, new(0.05, 0.02, 0.07), 0.40)
        .Strike(0.13, Timbres.Wood, 190, 1.2, contact: 0.004)
        .Breath(0.13, (1500, 600), 0.7, new(0.002, 0.01, 0.07), 0.45);

    /// <summary>Made to be played at double speed: a crank, rollers, and a stamp for every ticket.</summary>
    private static void TicketMachine(SoundBuilder sound)
    {
        // One ticket every 0.38 seconds: six teeth of the crank from 0.05, the rollers' breath
        // until 0.31, the stamp at 0.33. The last stamp falls at 0.33 + 0.38 * 6 = 2.61, inside
        // the 3.00 of the row; an eighth would come at 2.99 and have no room.
        for (var stamp = 0; stamp < 7; stamp++)
            sound.Ratchet(0.05 + 0.38 * stamp, 6, 0.045, 1, 310 + 12 * stamp, 0.40)
                 .Breath(0.05 + 0.38 * stamp, 1500, 0.9, new(0.10, 0.10, 0.06), 0.14)
                 .Strike(0.33 + 0.38 * stamp, Timbres.Iron, 128, 1.1, contact: 0.002, pace: 2)
                 .Strike(0.33 + 0.38 * stamp, Timbres.Wood, 175, 0.9, contact: 0.001);
        sound.Tone(0, 52, new(0.10, 2.60, 0.25), 0.10, SoundBuilder.Wave.Saw).LowPass(5200);
    }

    /// <summary>A strip of them, torn off at once and folded.</summary>
    private static void TicketsRetrieve(SoundBuilder sound) => sound
        .Breath(0.00, (1900, 6000), 1.0, new(0.02, 0.05, 0.05), 0.50)
        .Ratchet(0.00, 9, 0.012, 0.98, (1700, 2500), 0.16)
        .Breath(0.20, (3600, 1900), 0.9, new(0.02, 0.02, 0.07), 0.25)
        .Chime(0.26, 1568, 0.30, 2)
        .Room(0.08);

    /// <summary>
    /// A stream of air with drops strewn over it. Force scales both, wetness the drops alone.
    /// </summary>
    private static void Water(SoundBuilder sound, double force, double wetness)
    {
        sound.Breath(0, (1500, 1350), 1.1, new(0.35, 4.3, 0.6), force);
        // The drops come at uneven gaps. The smallest gap must stay above zero, or the loop might
        // not end. The last drop starts before 5.1 and lasts 0.053 at most, so it is over before
        // the stream, which ends at 0.35 + 4.3 + 0.6 = 5.25.
        for (var at = 0.15; at < 5.1; at += sound.Between(0.008, 0.035))
        {
            // Drawn once and kept, because both ends of the glide hang on it: a drop at 1000 Hz
            // rises to 1700.
            var hertz = sound.Between(420, 1500);
            sound.Tone(at, (hertz, 1.7 * hertz), new(0.003, 0, sound.Between(0.02, 0.05)), sound.Between(0.1, 0.6) * force * wetness);
        }
        sound.Through(Timbres.Tin, 330, 0.20).LowPass(4200).Room(0.15);
    }

    private static void Poop(SoundBuilder sound)
    {
        // Each of these ends before the splash that follows it: the second tone at 1.10 + 0.28 =
        // 1.38, ahead of 1.45, and the voice at 1.75 + 1.10 = 2.85, ahead of 3.20.
        sound.Tone(0.15, (92, 61), new(0.05, 0.35, 0.25), 0.30, SoundBuilder.Wave.Saw)
             .Tone(1.10, (74, 118), new(0.04, 0.12, 0.12), 0.28, SoundBuilder.Wave.Saw)
             .Voice(1.75, (121, 104), Timbres.Oo, new(0.30, 0.50, 0.30), 0.22)
             .LowPass(900);
        // The splashes are added after the call to LowPass(900), though their air climbs to 2600
        // Hz; Room comes after everything. Mind that order when adding a layer.
        foreach (var at in (double[])[1.45, 3.20, 3.95])
            sound.Thud(at, 140, 0.4)
                 .Tone(at + 0.03, (310, 980), new(0.004, 0.01, 0.10), 0.40)
                 .Breath(at, (900, 2600), 1, new(0.01, 0.02, 0.16), 0.24);
        sound.Strike(4.80, Timbres.Tongue, 830, 0.10, pace: 5).Room(0.25);
    }

    private static void Zip(SoundBuilder sound, double seconds)
    {
        // Teeth and air both scale with the length asked for. Taking 0.98 as the factor from gap
        // to gap, 34 teeth span about 24.3 first gaps, hence the division by 25: for 0.30 the
        // first gap is 0.012 and the teeth run for about 0.29.
        sound.Ratchet(0.02, 34, seconds / 25, 0.98, (1500, 3100), 0.28)
             .Breath(0.02, (2200, 5200), 2, new(0.7 * seconds, 0.02, 0.05), 0.16);
    }

    private static void ZipAndBelt(SoundBuilder sound)
    {
        // Zip always begins at 0.02, so it can only open a sound. At 0.40 it is done by about
        // 0.41, well before the buckle at 0.62.
        Zip(sound, 0.40);
        sound.Strike(0.62, Timbres.Brass, 1250, 0.40, pace: 4)
             .Strike(0.70, Timbres.Brass, 1420, 0.25, pace: 5)
             .Breath(0.72, (600, 1500), 1.2, new(0.08, 0.02, 0.06), 0.20)
             .Strike(0.86, Timbres.Wood, 260, 0.8, contact: 0.002);
    }
}
