/*
 * Gives fifteen clips of about a second or less, one for each charm material, both as public
 * fields and as an internal list. Each field is made by Row from a name, a length, a peak and a
 * private recipe, and the list is then filled from the fields, so both hold the same clips. A
 * recipe returns nothing and works only through the builder it receives; its layers are placed by
 * start times in seconds, not by the order of the calls.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>What a charm says in the middle of its trigger. It tells what the charm is made of, in less than a second.</summary>
public static class CharmVoices
{
    /// <summary>
    /// Static fields are set in the order they are written, so these must stay above All. A new
    /// voice needs a field here and an entry there; the compiler won't notice if the second is
    /// forgotten.
    /// </summary>
    public static readonly SoundClip
        //                name                  seconds  peak  recipe
        Bone = Row("SoundCharm_Bone", 0.45, 0.66, Rattle),
        Cloth = Row("SoundCharm_Cloth", 0.40, 0.63, Pat),
        Devilish = Row("SoundCharm_Devilish", 0.95, 0.38, Growl),
        Electric = Row("SoundCharm_Electric", 0.60, 0.44, Shock),
        Leaves = Row("SoundCharm_Leaves", 0.50, 0.30, Rustle),
        Glass = Row("SoundCharm_Glass", 0.70, 0.26, Clink),
        Holy = Row("SoundCharm_Holy", 1.10, 0.24, Choir),
        Iron = Row("SoundCharm_Iron", 0.70, 0.49, Clang),
        Bell = Row("SoundCharm_Bell", 1.00, 0.34, Ring),
        Paper = Row("SoundCharm_Paper", 0.35, 0.36, Flutter),
        Engine = Row("SoundCharm_Engine", 0.85, 0.45, Whistle),
        Gold = Row("SoundCharm_Gold", 0.80, 0.44, Shine),
        Porcelain = Row("SoundCharm_Porcelain", 0.50, 0.68, Tap),
        Stone = Row("SoundCharm_Stone", 0.55, 0.70, Grind),
        Wood = Row("SoundCharm_Wood", 0.45, 0.71, Knock);

    /// <summary>
    /// Reads the fields above while the class is being initialised. Moved over them, it would
    /// collect their default values instead of the clips, and without an error.
    /// </summary>
    internal static readonly SoundClip[] All =
        [Bone, Cloth, Devilish, Electric, Leaves, Glass, Holy, Iron, Bell, Paper, Engine, Gold, Porcelain, Stone, Wood];

    /// <summary>
    /// The gaps are uneven, 0.07, 0.04 and 0.08, and the pitch jumps up and down, so it stays a
    /// rattle and doesn't become a rhythm.
    /// </summary>
    private static void Rattle(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 780, 1.0, contact: 0.0004)
        .Strike(0.07, Timbres.Wood, 930, 0.8, contact: 0.0004)
        .Strike(0.11, Timbres.Wood, 700, 0.9, contact: 0.0005)
        .Strike(0.19, Timbres.Wood, 1040, 0.5, contact: 0.0004)
        .Room(0.12);

    /// <summary>
    /// The second breath starts at 0.14, before the first has ended at 0.16, which joins the two
    /// pats.
    /// </summary>
    private static void Pat(SoundBuilder sound) => sound
        .Strike(0.01, Timbres.Wood, 130, 1.2, contact: 0.004)
        .Breath(0.00, (900, 350), 1.2, new(0.01, 0.03, 0.12), 0.5)
        .Breath(0.14, (700, 300), 1.2, new(0.01, 0.02, 0.10), 0.3)
        .LowPass((3000, 900));

    /// <summary>
    /// Both notes sink, but not in step: their ratio opens from 1.5 (123 to 82) to about 1.58 (98
    /// to 62).
    /// </summary>
    private static void Growl(SoundBuilder sound) => sound
        .Bent(0.00, (82, 62), 1.5, 3, new(0.04, 0.20, 0.40), 0.5)
        .Bent(0.02, (123, 98), 1, 2, new(0.05, 0.15, 0.40), 0.3)
        .Sparks(0.10, 0.45, 7, 0.15)
        .Thud(0.00, 65, 0.7)
        .Room(0.30);

    /// <summary>
    /// The hum runs from 0.02 to 0.31, and the second relay at 0.34 closes it. Lengthen the swell
    /// and that relay must move too.
    /// </summary>
    private static void Shock(SoundBuilder sound) => sound
        .Relay(0.00, 900, 0.8)
        .Tone(0.02, (98, 104), new(0.01, 0.16, 0.12), 0.3, SoundBuilder.Wave.Saw)
        .Sparks(0.02, 0.30, 14, 0.5)
        .Relay(0.34, 700, 0.5);

    /// <summary>
    /// Each layer starts just before the last one ends: 0.09 against 0.08, 0.19 against 0.17, 0.245
    /// against 0.22. That leaves no hole.
    /// </summary>
    private static void Rustle(SoundBuilder sound) => sound
        .Breath(0.00, (3200, 5200), 1.6, new(0.02, 0.01, 0.06), 0.4)
        .Breath(0.08, (4200, 2600), 1.6, new(0.02, 0.01, 0.08), 0.4)
        .Tone(0.17, (260, 620), new(0.005, 0.02, 0.05), 0.5)
        .Breath(0.22, (3600, 2400), 1.6, new(0.02, 0.01, 0.10), 0.2);

    private static void Clink(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tongue, 2093, 0.7, contact: 0.0002, pace: 2.5)
        .Strike(0.00, Timbres.Tongue, 3322, 0.4, contact: 0.0002, pace: 3)
        .Strike(0.09, Timbres.Tongue, 2489, 0.5, contact: 0.0002, pace: 2.5)
        .Room(0.20);

    /// <summary>
    /// The voices sit under the chimes in whole octaves: 523.3 is half of 1046.5, and 392 a quarter
    /// of 1568.
    /// </summary>
    private static void Choir(SoundBuilder sound) => sound
        .Chime(0.00, 1046.5, 0.40, 1.2).Chime(0.09, 1568, 0.35, 1.2)
        .Voice(0.02, (522, 523.3), Timbres.Ah, new(0.12, 0.15, 0.50), 0.16)
        .Voice(0.02, (391, 392), Timbres.Oo, new(0.12, 0.15, 0.50), 0.16)
        .Room(0.40);

    private static void Clang(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Iron, 520, 1.0, contact: 0.0005, pace: 1.5)
        .Strike(0.08, Timbres.Iron, 610, 0.4, contact: 0.0005, pace: 2)
        .Room(0.15);

    private static void Ring(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 640, 0.7)
        .Strike(0.00, Timbres.Brass, 1174.66, 0.7, contact: 0.0003, pace: 1.6)
        .Strike(0.10, Timbres.Brass, 880.00, 0.7, contact: 0.0004, pace: 1.6)
        .Strike(0.17, Timbres.Brass, 1567.98, 0.4, contact: 0.0003, pace: 2)
        .Room(0.20);

    private static void Flutter(SoundBuilder sound) => sound
        .Ratchet(0.00, 9, 0.022, 0.92, (1800, 2600), 0.35)
        .Breath(0.00, (2600, 4800), 1.3, new(0.03, 0.08, 0.10), 0.30);

    /// <summary>
    /// The air starts 0.02 before the two pipes, which begin together as one chord.
    /// </summary>
    private static void Whistle(SoundBuilder sound) => sound
        .Ratchet(0.00, 8, 0.070, 0.86, (300, 420), 0.5)
        .Pipe(0.22, 622.25, 0.30, 0.18).Pipe(0.22, 783.99, 0.30, 0.15)
        .Breath(0.20, (2000, 4000), 1, new(0.05, 0.20, 0.20), 0.12)
        .Room(0.20);

    /// <summary>
    /// Three chimes, 0.07 apart; the last, 2637, is the first one an octave higher.
    /// </summary>
    private static void Shine(SoundBuilder sound) => sound
        .Coins(0.00, 0.12, 4, 0.35)
        .Chime(0.04, 1318.5, 0.45, 1.4).Chime(0.11, 1760, 0.40, 1.4).Chime(0.18, 2637, 0.25, 1.6)
        .Room(0.20);

    private static void Tap(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tongue, 1480, 0.7, contact: 0.0003, pace: 6)
        .Strike(0.00, Timbres.Wood, 1250, 0.7, contact: 0.0003)
        .Strike(0.10, Timbres.Tongue, 1760, 0.5, contact: 0.0003, pace: 6)
        .Room(0.15);

    /// <summary>
    /// The scrape lasts from 0.04 to 0.37, so the second, lower stone lands inside it.
    /// </summary>
    private static void Grind(SoundBuilder sound) => sound
        .Thud(0.00, 92, 0.7)
        .Strike(0.00, Timbres.Wood, 210, 1.0, contact: 0.001)
        .Breath(0.04, (420, 260), 2, new(0.05, 0.12, 0.16), 0.35)
        .Strike(0.26, Timbres.Wood, 165, 0.6, contact: 0.0015);

    /// <summary>
    /// The second knock is a fourth higher: 392 times 4/3 is about 523.
    /// </summary>
    private static void Knock(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 392, 1.0, contact: 0.0008)
        .Strike(0.11, Timbres.Wood, 523.25, 0.9, contact: 0.0008)
        .Room(0.12);
}
