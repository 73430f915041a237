/*
 * Holds the recipes for cards, the deck box and card packs, with a table that gives each its name,
 * length and peak. Every recipe writes onto the SoundBuilder it is given, at times in seconds from
 * the start. Flip and Foiling are shared: rows pass them different notes, and FlipEpic calls Flip
 * before adding layers of its own. Where Drive or Room is used it comes after the parts, so its
 * place in the chain matters.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Memory cards: stiff, a little sticky, and some of them hot.</summary>
internal static class CardSounds
{
    /// <summary>
    /// Flip and Foiling take more than a builder, so their rows wrap them in a lambda that fixes
    /// the rest. A rarer card gets more notes and therefore more seconds: a common flip has none
    /// and 0.40, a rare one has three and 1.40.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                          seconds  peak  recipe
        Row("SoundCardChange",               0.22, 0.29, Change),
        Row("SoundCardSelect",               0.35, 0.44, Select),
        Row("SoundCardSelectSummon",         1.70, 0.83, Summon),
        Row("SoundCardFlip_Common",          0.40, 0.52, sound => Flip(sound, "")),
        Row("SoundCardFlip_Uncommon",        0.90, 0.71, sound => Flip(sound, "A5")),
        Row("SoundCardFlip_Rare",            1.40, 0.73, sound => Flip(sound, "D5 A5 D6")),
        Row("SoundCardFlip_Epic",            2.60, 0.88, FlipEpic),
        Row("SoundCardAnimationTrigger",     0.75, 0.48, Trigger),
        Row("SoundCardsMoveOut",             0.60, 0.23, MoveOut),
        Row("SoundCardFoilingStart",         1.60, 0.33, FoilingStart),
        Row("SoundCardFoiling0",             1.20, 0.51, sound => Foiling(sound, "A5 D6", 0.7)),
        Row("SoundCardFoiling1",             1.90, 0.73, sound => Foiling(sound, "D5 A5 D6 F#6 A6", 1.0)),
        Row("SoundDeckBoxOpen",              0.70, 0.65, BoxOpen),
        Row("SoundDeckBoxClose",             0.55, 0.56, BoxClose),
        Row("SoundPackEnterView",            1.10, 0.90, PackEnters),
        Row("SoundPackFlicker",              0.80, 0.28, PackFlickers),
        Row("SoundPackPunch",                0.50, 0.90, PackPunch),
        Row("SoundPackPunchOpen",            1.70, 0.88, PackOpens),
    ];

    /// <summary>
    /// The swish lasts 0.07 seconds, and the card taps at 0.05, while it is still dying away.
    /// </summary>
    private static void Change(SoundBuilder sound) => sound
        .Breath(0.00, (2200, 4600), 1.1, new(0.02, 0.01, 0.04), 0.35)
        .Strike(0.05, Timbres.Wood, 980, 0.6);

    /// <summary>
    /// The other way round from Change: the tap comes first, and the air falls in pitch after it.
    /// </summary>
    private static void Select(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 620, 1.0, contact: 0.0006)
        .Breath(0.01, (3600, 1700), 1.1, new(0.01, 0.02, 0.06), 0.30)
        .Spring(0.02, 0.005, 0.80, 0.25);

    /// <summary>It leaves the box by itself.</summary>
    private static void Summon(SoundBuilder sound) => sound
        .Breath(0.00, (400, 3200), 1.4, new(0.28, 0.02, 0.10), 0.30)
        .Thud(0.32, 82, 1.0)
        .Strike(0.32, Timbres.Wood, 380, 1.0, contact: 0.0008)
        .Tune(0.33, "D5+F5 A5 D6", 0.08, (at, hertz) => sound.Chime(at, hertz, 0.40))
        .Voice(0.36, (146, 147), Timbres.Oo, new(0.15, 0.20, 0.60), 0.16)
        .Room(0.30);

    /// <summary>Over on its back; the better the card, the more there is to say.</summary>
    private static void Flip(SoundBuilder sound, string notes)
    {
        // The swish is the card turning; at 0.10 it lands, with a knock and a puff at the same
        // moment. Notes start just after that, at 0.12.
        sound.Breath(0.00, (1800, 5200), 1.1, new(0.05, 0.01, 0.05), 0.35)
             .Strike(0.10, Timbres.Wood, 480, 1.1, contact: 0.0008)
             .Breath(0.10, 2800, 0.8, new(0.001, 0.005, 0.05), 0.25);
        // An empty string means a plain card, which gets neither chimes nor Room. Otherwise the
        // notes are 0.075 apart: "D5 A5 D6" sounds at 0.12, 0.195 and 0.27.
        if (notes != "")
            sound.Tune(0.12, notes, 0.075, (at, hertz) => sound.Chime(at, hertz, 0.50, 1.1)).Room(0.22);
    }

    private static void FlipEpic(SoundBuilder sound)
    {
        // Flip has to run first here, as the Drive and Room below are meant for its sounds too. It
        // already ends with a Room of its own, so the second one comes on top.
        Flip(sound, "D5 F#5 A5 D6 F#6 A6");
        // The thud is placed on the card's landing at 0.10, and the pipe chord on the first chime
        // at 0.12. If Flip's times change, these must follow. The chord is a single step, so
        // Tune's 1 spaces nothing.
        sound.Thud(0.10, 64, 1.3)
             .Tune(0.12, "D3+A3+D4+F#4", 1, (at, hertz) => sound.Pipe(at, hertz, 1.00, 0.20))
             .Coins(0.20, 1.10, 18, 0.14)
             .Drive(1.5)
             .Room(0.30);
    }

    /// <summary>
    /// The air swells for 0.07 and the knock follows at 0.11 together with the first note, D5; the
    /// second, G5, comes 0.06 later.
    /// </summary>
    private static void Trigger(SoundBuilder sound) => sound
        .Breath(0.00, (900, 4200), 1.2, new(0.07, 0.01, 0.05), 0.28)
        .Strike(0.11, Timbres.Wood, 560, 1.0, contact: 0.0008)
        .Strike(0.11, Timbres.Tongue, 587.33, 0.50, pace: 1.8)
        .Strike(0.17, Timbres.Tongue, 783.99, 0.45, pace: 1.8)
        .Room(0.15);

    private static void MoveOut(SoundBuilder sound)
    {
        // Cards leave at 0, 0.09 and 0.18, knocking at 900, 810 and 720. Each swish lasts 0.15, so
        // it runs into the next and the three sound like one sweep.
        for (var card = 0; card < 3; card++)
            sound.Breath(0.09 * card, (4200, 1600), 1.1, new(0.02, 0.03, 0.10), 0.35)
                 .Strike(0.09 * card, Timbres.Wood, 900 - 90 * card, 0.5);
    }

    /// <summary>A hot roller, slowly over the whole card.</summary>
    private static void FoilingStart(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Iron, 340, 0.7, contact: 0.001, pace: 2)
        .Breath(0.05, (1300, 6000), 1.2, new(1.10, 0.05, 0.20), 0.30)
        .Ratchet(0.05, 30, 0.045, 0.98, (700, 1500), 0.16)
        .Tone(0.05, (147, 440), new(1.10, 0.05, 0.20), 0.08, SoundBuilder.Wave.Saw)
        .Room(0.15);

    /// <summary>
    /// Force scales only thud and air, not the notes, so it shifts the balance between blow and
    /// tune: 0.7 gives a thud of 0.56, 1.0 one of 0.8. Each note has a faint coin an octave above
    /// it.
    /// </summary>
    private static void Foiling(SoundBuilder sound, string notes, double force) => sound
        .Thud(0.00, 115, 0.8 * force)
        .Breath(0.00, (6500, 1500), 0.9, new(0.002, 0.03, 0.35), 0.35 * force)
        .Tune(0.02, notes, 0.065, (at, hertz) => sound.Strike(at, Timbres.Tongue, hertz, 0.55, contact: 0.0003).Strike(at, Timbres.Coin, 2 * hertz, 0.10))
        .Room(0.30);

    /// <summary>
    /// The order is that of the hand: the catch springs, the hinge creaks from 0.08, and the lid
    /// falls back at 0.32, with its air just before it.
    /// </summary>
    private static void BoxOpen(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Brass, 1150, 0.35, pace: 4)
        .Relay(0.01, 720, 0.8)
        .Ratchet(0.08, 7, 0.028, 1.05, (330, 260), 0.16)
        .Strike(0.32, Timbres.Wood, 185, 1.2, contact: 0.002)
        .Breath(0.30, (1500, 3200), 1, new(0.03, 0.02, 0.10), 0.16)
        .Room(0.10);

    /// <summary>
    /// BoxOpen backwards: air, then the lid at 0.11, and the catch last, at 0.18. Lid, brass and
    /// relay are all a little lower than on opening.
    /// </summary>
    private static void BoxClose(SoundBuilder sound) => sound
        .Breath(0.00, (1600, 700), 1, new(0.03, 0.03, 0.05), 0.18)
        .Strike(0.11, Timbres.Wood, 165, 1.5, contact: 0.002)
        .Strike(0.18, Timbres.Brass, 1050, 0.30, pace: 4)
        .Relay(0.18, 620, 0.7)
        .Room(0.10);

    /// <summary>It is put on the table from a great height.</summary>
    private static void PackEnters(SoundBuilder sound) => sound
        .Breath(0.00, (260, 1400), 1.3, new(0.12, 0.02, 0.06), 0.35)
        .Thud(0.16, 70, 1.0)
        .Strike(0.16, Timbres.Wood, 510, 1.6, contact: 0.001, pace: 0.6)
        .Strike(0.17, Timbres.Tin, 480, 0.60)
        .Breath(0.17, (3800, 1500), 0.9, new(0.003, 0.03, 0.20), 0.30)
        .Room(0.25);

    /// <summary>Foil that doesn't lie still.</summary>
    private static void PackFlickers(SoundBuilder sound) => sound
        .Sparks(0.05, 0.55, 24, 0.30)
        .Tone(0.05, 110, new(0.05, 0.35, 0.20), 0.06, SoundBuilder.Wave.Saw);

    /// <summary>
    /// Everything starts at 0, so the deep thud, two pitches of wood and the air are heard as one
    /// blow.
    /// </summary>
    private static void PackPunch(SoundBuilder sound) => sound
        .Thud(0.00, 92, 1.0)
        .Strike(0.00, Timbres.Wood, 240, 1.2, contact: 0.002)
        .Strike(0.00, Timbres.Wood, 620, 1.5, contact: 0.0008, pace: 0.6)
        .Breath(0.00, (3200, 1200), 0.8, new(0.002, 0.01, 0.10), 0.45)
        .Room(0.12);

    /// <summary>
    /// Deeper and harder than PackPunch, with the foil tearing from the first moment. The chimes
    /// wait until 0.10, so the blow doesn't cover them. Drive comes before Room here, while Fanfare
    /// in AtmSounds has it after.
    /// </summary>
    private static void PackOpens(SoundBuilder sound) => sound
        .Thud(0.00, 60, 1.8)
        .Breath(0.00, (6500, 1300), 0.8, new(0.002, 0.06, 0.40), 0.80)
        .Ratchet(0.00, 12, 0.011, 1, (1800, 2600), 0.25)
        .Tune(0.10, "D5+A5 D6 F6+A6", 0.085, (at, hertz) => sound.Chime(at, hertz, 0.45))
        .Drive(1.8)
        .Room(0.30);
}
