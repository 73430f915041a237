/*
 * Makes the table of sounds for the terminal, the surgery machine and the vote, a row holding
 * name, seconds, peak and the recipe that fills a SoundBuilder. Recipes are either one chain of
 * calls or, where something repeats, loops over counted beats, listed times or random gaps, with
 * the closing effects called after the layers. A pair of numbers in place of one makes a glide
 * from the first to the second. Tune reads a string of notes and hands the start and pitch of each
 * to a lambda, which decides what instrument plays it. Nothing is kept between recipes.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The terminal, the grafting machine, and the poll of the audience.</summary>
internal static class ScreenSounds
{
    /// <summary>
    /// A few lengths are tied to numbers inside the recipes and must change together with them:
    /// 18.00 to the constant in FanLoop, 4.80 to the six beats of SurgeryActive, 6.00 to the two
    /// breaths of SurgeryIdle.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                              seconds  peak  recipe
        Row("SoundTerminalLogin",                1.90, 0.51, Login),
        Row("SoundTerminalTurnOff",              1.10, 0.69, TurnOff),
        Row("SoundTerminalFanLoop",             18.00, 0.06, FanLoop),
        Row("SoundTerminalSelect",               0.35, 0.47, Select),
        Row("SoundTerminalSelectionChange",      0.12, 0.33, SelectionChange),
        Row("SoundTerminalYouGotMail",           1.20, 0.83, YouGotMail),
        Row("SoundTerminalOfferAd",              1.70, 0.36, OfferAd),
        Row("SoundTerminalPowerupBought",        1.60, 0.80, Bought),
        Row("SoundSurgMachineIdle",              6.00, 0.20, SurgeryIdle),
        Row("SoundSurgMachineActiveLoop",        4.80, 0.36, SurgeryActive),
        Row("SoundSurgMachineSuckIn",            2.30, 0.66, SuckIn),
        Row("SoundSurgMachineInAction",          3.40, 0.47, InAction),
        Row("SoundSurgMachineDoneRing",          1.50, 0.58, DoneRing),
        Row("SoundSurgMachinePowerDown",         1.80, 0.73, SurgeryPowerDown),
        Row("SoundTwitchVoteBegin",              1.30, 0.73, VoteBegin),
        Row("SoundTwitchVoteAbort",              0.90, 0.62, VoteAbort),
        Row("SoundTwitchTimerTick",              0.18, 0.43, TimerTick),
    ];

    /// <summary>The tube warms up, and the head looks for its place on the drum.</summary>
    private static void Login(SoundBuilder sound)
    {
        sound.Relay(0.00, 560, 0.7)
             .Tone(0.04, (90, 1800), new(0.30, 0.05, 0.60), 0.030, SoundBuilder.Wave.Triangle)
             .Tone(0.04, 100, new(0.05, 0.60, 0.60), 0.07, SoundBuilder.Wave.Saw)
             .Sparks(0.05, 0.25, 12, 0.16);
        // Four bursts of uneven length, as of a search. More teeth also mean a higher pitch: 4
        // give 480 + 40 * 4 = 640 Hz, 9 give 840. The gap of 0.016 keeps the bursts apart, and the
        // longest ends near 1.11, before the notes at 1.22.
        foreach (var (at, teeth) in ((double, int)[])[(0.40, 4), (0.58, 7), (0.86, 3), (0.98, 9)])
            sound.Ratchet(at, teeth, 0.016, 1, 480 + 40 * teeth, 0.35);
        // Two notes 0.085 apart, at 1.22 and 1.305. The wooden knock under each stays at 900 Hz
        // whatever the note, so that both sound struck by the same hammer.
        sound.Tune(1.22, "A5 E6", 0.085, (at, hertz) => sound.Strike(at, Timbres.Tongue, hertz, 0.40, pace: 3).Strike(at, Timbres.Wood, 900, 0.3)).Room(0.10);
    }

    /// <summary>
    /// Two things fall at different speeds: the whistle drops from 2400 to 60 Hz and is gone by
    /// 0.39, while the hum sinks from 120 to 38 and lasts until 0.78. The low-pass closes from 7000
    /// to 1200 meanwhile, so the end is duller than the start.
    /// </summary>
    private static void TurnOff(SoundBuilder sound) => sound
        .Relay(0.00, 480, 1.4)
        .Tone(0.01, (2400, 60), new(0.003, 0.02, 0.35), 0.12, SoundBuilder.Wave.Triangle)
        .Sparks(0.01, 0.30, 10, 0.14)
        .Tone(0.02, (120, 38), new(0.01, 0.05, 0.70), 0.16, SoundBuilder.Wave.Saw)
        .LowPass((7000, 1200))
        .Room(0.10);

    /// <summary>The blower behind the tube: one steady note of air. Ends softly, since its next round begins under the last one.</summary>
    private static void FanLoop(SoundBuilder sound)
    {
        // Has to equal the 18.00 in the row: swell and ticks are measured by it.
        const double Seconds = 18;
        // Longer than the clip by its two short ends, so the air is still at full strength when
        // Fade takes it down.
        var whole = new Swell(0.01, Seconds, 0.1);
        sound.Breath(0, 760, 0.8, whole, 0.30)
             .Breath(0, 1900, 1.2, whole, 0.05)
             .Tone(0, 220, whole, 0.05, SoundBuilder.Wave.Triangle)
             .Tone(0, 294.6, whole, 0.02);
        // Small ticks of the casing at random gaps, between 6 and 14 of them in a round. The bound
        // of Seconds - 1 keeps a tick from starting in the last second, where the next round comes
        // in.
        for (var at = 0.9; at < Seconds - 1; at += sound.Between(1.2, 2.8))
            sound.Strike(at, Timbres.Wood, 480, 0.08);
        // Called once the layers are complete, with the same overlap for both ends, so that one
        // round can sink while the next rises.
        sound.Fade(Sound.HUM_OVERLAP, Sound.HUM_OVERLAP);
    }

    /// <summary>
    /// Key down and key up, the second click lower and 0.030 later; the small note enters 0.002
    /// after it, close enough to seem part of the click.
    /// </summary>
    private static void Select(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 560, 1.0, contact: 0.0006)
        .Strike(0.030, Timbres.Wood, 300, 0.9, contact: 0.001)
        .Strike(0.032, Timbres.Tongue, 1318.5, 0.30, pace: 4)
        .Room(0.06);

    /// <summary>
    /// Kept short and faint, with no Room, since moving through a list can set it off many times in
    /// a row.
    /// </summary>
    private static void SelectionChange(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 980, 0.9)
        .Strike(0.003, Timbres.Tongue, 1975, 0.10, pace: 12);

    /// <summary>Pneumatic post: a capsule arrives, and a small bell says so.</summary>
    private static void YouGotMail(SoundBuilder sound) => sound
        .Breath(0.00, (600, 1800), 4, new(0.28, 0.01, 0.06), 0.26)
        .Strike(0.30, Timbres.Tin, 520, 0.9)
        .Strike(0.30, Timbres.Wood, 280, 1.0, contact: 0.001)
        .Chime(0.40, 1318.5, 0.50, 1.2).Chime(0.52, 1760, 0.45, 1.2)
        .Room(0.12);

    /// <summary>A fairground voice without a mouth.</summary>
    private static void OfferAd(SoundBuilder sound) => sound
        .Relay(0.00, 700)
        .Tune(0.04, "A4+C#5 . A4+C#5 D5+F#5 . F#5+A5 . D5+A5+D6", 0.105, (at, hertz) => sound.Pipe(at, hertz, 0.12, 0.32))
        .Ratchet(0.04, 14, 0.0525, 1, 620, 0.18)
        .Strike(0.78, Timbres.Brass, 1760, 0.30)
        .Through(Timbres.Tin, 610, 0.15)
        .Room(0.12);

    /// <summary>
    /// Told in order: the ratchet runs out near 0.21, the bell rings at 0.26, the drawer lands at
    /// 0.32 and the coins at 0.33. The closing two notes rise by a fifth, 698.46 to 1046.5, and the
    /// bell stands an octave above the first of them.
    /// </summary>
    private static void Bought(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 330, 1.0, contact: 0.001)
        .Ratchet(0.04, 10, 0.020, 0.98, (700, 1150), 0.30)
        .Strike(0.26, Timbres.Brass, 1397, 0.50)
        .Thud(0.32, 130, 0.7)
        .Coins(0.33, 0.30, 9, 0.22)
        .Strike(0.42, Timbres.Tongue, 698.46, 0.40, pace: 1.5).Strike(0.50, Timbres.Tongue, 1046.5, 0.40, pace: 1.5)
        .Room(0.15);

    /// <summary>It sleeps, and drips. Silent at both ends, since it is started again when it ends.</summary>
    private static void SurgeryIdle(SoundBuilder sound)
    {
        // In and out, each 1.35 long: a breath begun at 0.05 turns at 1.45 and is over at 2.80.
        // The second is over at 5.80, which leaves 0.20 before the end and 0.05 after the restart,
        // the same 0.25 pause as between the two breaths.
        foreach (var at in (double[])[0.05, 3.05])
            sound.Breath(at, (240, 420), 2, new(1.00, 0.10, 0.25), 0.35)
                 .Breath(at + 1.40, (400, 210), 2, new(0.20, 0.20, 0.95), 0.35);
        // The drips fall at uneven times so that they don't keep step with the breathing. Each
        // glides up to 1.9 times its pitch, 900 to 1710, and the tin it hits is tuned from the
        // same number, here to 1440.
        foreach (var (at, hertz) in ((double, double)[])[(0.9, 900), (2.2, 1060), (4.3, 850), (5.1, 980)])
            sound.Tone(at, (hertz, 1.9 * hertz), new(0.004, 0, 0.06), 0.45)
                 .Strike(at, Timbres.Tin, 1.6 * hertz, 0.25, contact: 0.0008);
        sound.Room(0.12);
    }

    /// <summary>Awake: a bellows, a heart of rubber, a needle that writes it all down.</summary>
    private static void SurgeryActive(SoundBuilder sound)
    {
        // Six beats of 0.8 fill the 4.80 of the row exactly, so the pulse stays even when the clip
        // is repeated end to start. The count must stay even as well, because breaths in and out
        // alternate by beat.
        for (var beat = 0; beat < 6; beat++)
        {
            // The 0.03 is a little silence before the first beat. The last beat starts at 4.03 and
            // its breath ends at 4.73, so nothing is cut off.
            var at = 0.03 + 0.8 * beat;
            // Two thumps 0.18 apart, the second lower and weaker, make the heart; the needle's
            // five teeth follow at 0.30, within the same beat.
            sound.Strike(at, Timbres.Wood, 92, 0.7, contact: 0.006)
                 .Strike(at + 0.18, Timbres.Wood, 78, 0.6, contact: 0.006)
                 .Strike(at + 0.004, Timbres.Wood, 430, 0.6, contact: 0.002)
                 .Strike(at, Timbres.Tongue, 988, 0.22, contact: 0.001, pace: 8)
                 .Breath(at, beat % 2 == 0 ? (400, 1100) : (1000, 380), 2.5, new(0.30, 0.05, 0.35), 0.20)
                 .Ratchet(at + 0.30, 5, 0.050, 1, 760, 0.20);
        }
    }

    /// <summary>A hose takes the charms one by one.</summary>
    private static void SuckIn(SoundBuilder sound)
    {
        sound.Breath(0.00, (300, 2400), 2.5, new(1.80, 0.10, 0.20), 0.40)
             .Tone(0.00, (73, 294), new(1.70, 0.20, 0.20), 0.14, SoundBuilder.Wave.Saw);
        // Each charm is a rising plop of 0.11 seconds, with its thud at 0.06, before the plop is
        // over. The last thud, at 2.02, still falls within the hose's air, which ends at 2.10.
        foreach (var at in (double[])[0.62, 1.30, 1.96])
            sound.Tone(at, (190, 620), new(0.01, 0.01, 0.09), 0.50).Thud(at + 0.06, 120, 0.7);
        sound.Through(Timbres.Tin, 230, 0.30).Room(0.18);
    }

    /// <summary>Three seconds of saw, needle and steam.</summary>
    private static void InAction(SoundBuilder sound)
    {
        // Some twenty strokes, each answered by tin 0.07 later, about halfway to the next. The
        // beat is strict and the pitches are drawn anew, which keeps it a machine but not a loop.
        for (var at = 0.0; at < 2.9; at += 0.145)
            sound.Strike(at, Timbres.Iron, sound.Between(170, 330), 0.8, contact: 0.001, pace: 2)
                 .Strike(at + 0.07, Timbres.Tin, sound.Between(600, 1100), 0.40)
                 .Thud(at, 90, 0.35);
        // Three cries, each starting higher than the one before and falling to 0.7 of its pitch.
        // The upper voice starts a shade under three times the lower and ends at exactly three
        // times: for 330 it goes from 980 to 693, over 231.
        foreach (var (at, hertz) in ((double, double)[])[(0.15, 330), (1.10, 392), (2.00, 466)])
            sound.Tone(at, (hertz, 0.7 * hertz), new(0.12, 0.35, 0.15), 0.24, SoundBuilder.Wave.Saw)
                 .Tone(at, (2.97 * hertz, 2.1 * hertz), new(0.10, 0.35, 0.15), 0.10, SoundBuilder.Wave.Saw);
        // The steam starts at 2.55, as the sawing nears its end, and is out by 3.23. LowPass,
        // Drive and Room follow in that order when the layers are in place.
        sound.Sparks(0.10, 2.70, 40, 0.35)
             .Breath(2.55, (4200, 900), 0.9, new(0.03, 0.10, 0.55), 0.45)
             .LowPass(6500)
             .Drive(1.8)
             .Room(0.22);
    }

    /// <summary>A bell as on an oven.</summary>
    private static void DoneRing(SoundBuilder sound) => sound
        .Ratchet(0.00, 5, 0.030, 0.92, (620, 900), 0.50)
        .Strike(0.13, Timbres.Brass, 1318.5, 0.60, contact: 0.0003, pace: 0.9)
        .Strike(0.13, Timbres.Brass, 879.6, 0.45, contact: 0.0006, pace: 1.1)
        .Strike(0.13, Timbres.Tin, 1700, 0.6)
        .Strike(0.19, Timbres.Brass, 1318.5, 0.25, contact: 0.0003, pace: 1.2)
        .Room(0.20);

    /// <summary>
    /// The motor falls from 220 to 31 Hz until 1.50. With 1.20 as the factor from gap to gap, the
    /// ten teeth grow ever slower and the last falls near 1.14, so the clockwork stops before the
    /// motor does.
    /// </summary>
    private static void SurgeryPowerDown(SoundBuilder sound) => sound
        .Thud(0.00, 100, 0.8)
        .Relay(0.04, 560)
        .Tone(0.03, (220, 31), new(0.02, 0.15, 1.30), 0.24, SoundBuilder.Wave.Saw)
        .Breath(0.08, (2400, 400), 1.2, new(0.04, 0.15, 0.90), 0.18)
        .Ratchet(0.10, 10, 0.050, 1.20, (700, 330), 0.22)
        .LowPass((6000, 1000))
        .Room(0.18);

    /// <summary>A gong from the circus, and benches that creak.</summary>
    private static void VoteBegin(SoundBuilder sound) => sound
        .Thud(0.00, 96, 0.7)
        .Strike(0.00, Timbres.Brass, 392, 0.70, contact: 0.002, pace: 0.8)
        .Tune(0.16, "G5 C6 E6", 0.08, (at, hertz) => sound.Chime(at, hertz, 0.30, 1.6))
        .Ratchet(0.12, 6, 0.07, 0.9, (300, 420), 0.20)
        .Room(0.22);

    /// <summary>
    /// Two pipes a fourth apart, the lower one second and longer: a refusal. The first ends at
    /// 0.15, so they don't overlap, and the tin lands together with the second.
    /// </summary>
    private static void VoteAbort(SoundBuilder sound) => sound
        .Relay(0.00, 620, 1.1)
        .Pipe(0.03, 261.63, 0.12, 0.36).Pipe(0.20, 196, 0.30, 0.36)
        .Strike(0.20, Timbres.Tin, 330, 0.5)
        .Room(0.15);

    /// <summary>
    /// Tick and tock, 820 then 620 Hz, 0.060 apart. The faint brass at 1640 is an octave above the
    /// tick and gives it its edge.
    /// </summary>
    private static void TimerTick(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 820, 1.0)
        .Strike(0.001, Timbres.Brass, 1640, 0.14, pace: 8)
        .Strike(0.060, Timbres.Wood, 620, 0.4);
}
