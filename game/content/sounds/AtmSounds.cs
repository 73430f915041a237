/*
 * Lists the sounds of the cash machine and the reward box, each as a row with its name, length,
 * peak and recipe. A recipe is handed a SoundBuilder and places its parts on it by start time in
 * seconds, then mostly closes with Room. Recipes return nothing: the builder itself is changed,
 * and the chained calls only save repeating its name. Horn is a helper for Fanfare and has no row.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The two that give something: the machine that takes the debt, and the box with the prize.</summary>
internal static class AtmSounds
{
    /// <summary>
    /// The rows hold the recipes themselves, not their results. When a part is moved or stretched,
    /// check the seconds as well: the last horns of the fanfare start at 2.28 and sound for about
    /// 1.16, which fits into 3.80 with some room left.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                            seconds  peak  recipe
        Row("SoundATMButtonFlash",             0.20, 0.46, ButtonFlash),
        Row("SoundAtmButtonFlashStart",        1.30, 0.72, FlashStart),
        Row("SoundAtmButtonFlashEnd",          0.90, 0.75, FlashEnd),
        Row("SoundATMFanfare",                 3.80, 0.44, Fanfare),
        Row("SoundRewardBoxAlarm",             1.10, 0.48, Alarm),
        Row("SoundRewardBoxTrigger",           0.90, 0.82, Trigger),
        Row("SoundRewardBoxConfetti",          1.50, 0.88, Confetti),
        Row("SoundRewardBoxDoorHit",           0.60, 0.82, DoorHit),
        Row("SoundRewardBoxPickup",            1.80, 0.34, Pickup),
        Row("SoundRewardBoxTextUpdate",        0.90, 0.49, TextUpdate),
    ];

    /// <summary>The lamp behind the button changes its mind.</summary>
    private static void ButtonFlash(SoundBuilder sound) => sound
        .Relay(0.000, 820, 0.8)
        .Strike(0.003, Timbres.Tongue, 784, 0.30, pace: 8);

    /// <summary>
    /// Everything goes up: two relays, a tone sliding an octave from 98 to 196, and three rising
    /// chimes at 0.16, 0.26 and 0.36.
    /// </summary>
    private static void FlashStart(SoundBuilder sound) => sound
        .Thud(0.00, 110, 0.6)
        .Relay(0.05, 760).Relay(0.13, 860)
        .Tone(0.14, (98, 196), new(0.20, 0.30, 0.40), 0.08, SoundBuilder.Wave.Saw)
        .Tune(0.16, "A4 D5 A5", 0.10, (at, hertz) => sound.Chime(at, hertz, 0.45, 1.2))
        .Room(0.18);

    /// <summary>
    /// The counterpart of FlashStart: the chimes fall, and the tone sinks from 196 to 65, lower
    /// than where it began.
    /// </summary>
    private static void FlashEnd(SoundBuilder sound) => sound
        .Relay(0.00, 640)
        .Tune(0.02, "A5 D5", 0.10, (at, hertz) => sound.Chime(at, hertz, 0.35, 1.6))
        .Tone(0.10, (196, 65), new(0.02, 0.05, 0.45), 0.12, SoundBuilder.Wave.Saw)
        .Room(0.15);

    /// <summary>The debt is paid. The ATM has a small brass band for this, and seldom lets it out; it makes room for the tune.</summary>
    private static void Fanfare(SoundBuilder sound)
    {
        sound.Thud(0.00, 75, 1.0);
        // Each entry is a single chord, so the step of 1 given to Tune has nothing to space out.
        // The horns play a short chord at 1.32 and then leave a gap until 2.28.
        foreach (var (at, notes, seconds) in ((double, string, double)[])
            [(0.00, "D4+A4", 0.10), (0.15, "D4+A4", 0.10), (0.30, "D4+A4+D5", 0.24), (0.62, "G4+B4+D5", 0.24), (0.94, "A4+C#5+E5", 0.30), (1.32, "D4+A4+D5+F#5", 0.14), (2.28, "D3+D4+F#4+A4", 1.00)])
            sound.Tune(at, notes, 1, (start, hertz) => Horn(sound, start, hertz, seconds));
        // The chimes fill that gap: the tune's ninth step falls on 1.32 + 8 * 0.12 = 2.28, just
        // when the horns return. Change the step and that chord has to move too. Pickup is timed
        // alike, with its pipes at 0.10 + 8 * 0.11 = 0.98.
        sound.Tune(1.32, "D6 . . F#6 . E6 D6 . A5", 0.12, (at, hertz) => sound.Chime(at, hertz, 0.90))
             .Coins(2.30, 1.20, 45, 0.40)
             .Room(0.30)
             .Drive(4);
    }

    private static void Horn(SoundBuilder sound, double at, double hertz, double seconds)
    {
        // The three parts add up to seconds + 0.155, so even the chords of 0.10 reach into the
        // next one, 0.15 later.
        var swell = new Swell(0.035, 0.75 * seconds, 0.25 * seconds + 0.12);
        // Both layers start 2 to 3 percent flat and slide up, but not to quite the same pitch. The
        // puff of breath has a fixed length, whatever the note's.
        sound.Bent(at, (0.97 * hertz, 1.001 * hertz, 0.05), 1, 1.7, swell, 0.22)
             .Bent(at, (0.98 * hertz, 0.998 * hertz, 0.05), 2, 0.5, swell, 0.12)
             .Breath(at, 2 * hertz, 4, new(0.01, 0.02, 0.10), 0.05);
    }

    /// <summary>A clockwork hammer between two cups, wound for exactly one second.</summary>
    private static void Alarm(SoundBuilder sound)
    {
        // The hammer goes back and forth, 1480 on even blows and 1760 on odd ones, with the same
        // wooden knock under each. The last of the 17 falls at 16 * 0.052 = 0.832.
        for (var blow = 0; blow < 17; blow++)
            sound.Strike(0.052 * blow, Timbres.Brass, blow % 2 == 0 ? 1480 : 1760, 0.40, contact: 0.0003, pace: 2.5)
                 .Strike(0.052 * blow, Timbres.Wood, 1250, 0.30);
        sound.Through(Timbres.Tin, 700, 0.2).Room(0.15);
    }

    /// <summary>
    /// One movement in 0.06 seconds: the relay lets go, the spring jumps, and then the weight and
    /// the tin lid land.
    /// </summary>
    private static void Trigger(SoundBuilder sound) => sound
        .Relay(0.00, 700, 1.0)
        .Spring(0.03, 0.018, 0.86, 0.70)
        .Thud(0.05, 92, 1.1)
        .Strike(0.06, Timbres.Tin, 430, 0.6)
        .Room(0.20);

    /// <summary>A paper cannon, and the paper.</summary>
    private static void Confetti(SoundBuilder sound)
    {
        sound.Thud(0.00, 125, 1.2)
             .Breath(0.00, (3600, 700), 0.7, new(0.001, 0.02, 0.20), 0.90);
        // The scraps fall between 0.10 and 1.20, each for 0.045 seconds, so the last is down
        // before 1.50. Each takes three draws, for time, pitch and loudness; another draw in
        // between would change those that follow.
        for (var scrap = 0; scrap < 40; scrap++)
            sound.Breath(0.10 + 1.1 * sound.Between(0, 1), sound.Between(2500, 7000), 2, new(0.005, 0, 0.04), sound.Between(0.03, 0.14));
        sound.Tune(0.08, "A5 D6 F#6 A6", 0.06, (at, hertz) => sound.Strike(at, Timbres.Tongue, hertz, 0.25))
             .Room(0.20);
    }

    /// <summary>
    /// The tin comes 0.02 after iron and thud, so that it rattles as an answer to the blow.
    /// </summary>
    private static void DoorHit(SoundBuilder sound) => sound
        .Thud(0.00, 98, 1.1)
        .Strike(0.00, Timbres.Iron, 233, 0.9, contact: 0.001, pace: 1.2)
        .Strike(0.02, Timbres.Tin, 520, 0.40)
        .Room(0.18);

    /// <summary>Taken out of its velvet. The box is a little sad about it, and plays the tune anyway.</summary>
    private static void Pickup(SoundBuilder sound) => sound
        .Breath(0.00, (500, 1500), 1, new(0.08, 0.02, 0.10), 0.20)
        .Tune(0.10, "D6 . . F#6 . E6 D6 . A5", 0.11, (at, hertz) => sound
            .Strike(at, Timbres.Tongue, hertz, 0.60, contact: 0.0003)
            .Strike(at, Timbres.Tongue, 1.004 * hertz, 0.30, contact: 0.0003))
        .Pipe(0.98, 293.66, 0.50, 0.14).Pipe(0.98, 440, 0.50, 0.12)
        .Room(0.35);

    /// <summary>The digits are painted on drums.</summary>
    private static void TextUpdate(SoundBuilder sound) => sound
        .Ratchet(0.00, 13, 0.024, 1.06, (980, 640), 0.40)
        .Strike(0.47, Timbres.Wood, 420, 0.9, contact: 0.0008)
        .Chime(0.475, 1174.66, 0.16, 2)
        .Room(0.10);
}
