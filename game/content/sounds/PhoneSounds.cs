/*
 * Makes the sounds of a wall telephone, its callers and a toy one. Each row of the table names a
 * clip and a recipe that fills the builder it is given; where two clips differ only in pitch,
 * direction or number of syllables, a lambda passes those to a shared recipe. Speech comes from
 * Gestures.Babble, which draws length, height and vowel of each syllable by chance. The order of
 * calls matters where filters are used: Caller adds its relay click after them, so the click stays
 * outside the narrow wire.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The telephone on the wall, who calls there, and the toy one that remembers it all.</summary>
internal static class PhoneSounds
{
    /// <summary>
    /// Spoken clips need room for slow syllables, since Babble may stretch each by 1.2.
    /// SoundVoiceNormal can reach 0.03 + 7 × 0.15 × 1.2 = 1.29 of its 1.40 seconds.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                             seconds  peak  recipe
        Row("SoundPhoneRing",                   1.90, 0.47, Ring),
        Row("SoundPhonePickup",                 0.70, 0.49, Pickup),
        Row("SoundPhonePutDown",                0.70, 0.57, PutDown),
        Row("SoundPhoneMemo",                   0.45, 0.29, Memo),
        Row("SoundPhoneNoLine",                 3.00, 0.19, NoLine),
        Row("SoundPhoneBack",                   0.40, 0.51, Back),
        Row("SoundPhoneSelectionChange",        0.16, 0.23, SelectionChange),
        Row("SoundPhoneReroll",                 1.20, 0.63, Reroll),
        Row("SoundPhoneSelectAbility",          1.00, 0.78, Select),
        Row("SoundPhoneSelectAbilityEvil",      1.90, 0.88, SelectEvil),
        Row("SoundPhoneSelectAbilityGood",      2.20, 0.65, SelectGood),
        Row("SoundPhoneHolyTransformation",     4.50, 0.88, Transformation),
        Row("SoundWooshIn",                     0.45, 0.25, sound => Woosh(sound, 400, 2100)),
        Row("SoundWooshOut",                    0.45, 0.25, sound => Woosh(sound, 2000, 380)),
        Row("SoundVoiceNormal",                 1.40, 0.26, sound => Caller(sound, 128, 7, 0.15)),
        Row("SoundVoiceNormal_Reply",           0.80, 0.28, sound => Caller(sound, 132, 3, 0.17)),
        Row("SoundVoiceEvil",                   2.20, 0.36, sound => Evil(sound, 6)),
        Row("SoundVoiceEvil_Reply",             1.60, 0.37, sound => Evil(sound, 3)),
        Row("SoundVoiceGood",                   2.60, 0.36, sound => Good(sound, 5)),
        Row("SoundVoiceGood_Reply",             1.90, 0.35, sound => Good(sound, 3)),
        Row("SoundToyPhonePickup",              0.60, 0.27, ToyPickup),
        Row("SoundToyPhoneSelect",              0.40, 0.32, ToySelect),
        Row("SoundToyPhoneHangUp",              0.60, 0.43, ToyHangUp),
    ];

    /// <summary>Two brass cups and a hammer that hates them both.</summary>
    private static void Ring(SoundBuilder sound)
    {
        // Two bursts of eleven blows, 0.00 to 0.42 and 0.62 to 1.04. Even blows hit the low cup,
        // odd ones the high, so each burst begins and ends low.
        foreach (var start in (double[])[0.00, 0.62])
            for (var blow = 0; blow < 11; blow++)
                sound.Strike(start + 0.042 * blow, Timbres.Brass, blow % 2 == 0 ? 987.8 : 1244.5, 0.45, contact: 0.0003, pace: 1.2)
                     .Strike(start + 0.042 * blow, Timbres.Wood, 620, 0.25);
        // Both bursts share one wooden case, and the room comes after it.
        sound.Through(Timbres.Wood, 310, 0.15).Room(0.22);
    }

    /// <summary>
    /// The hiss of the open line begins at 0.16, once the relay has pulled in at 0.12. The faint
    /// brass is the low cup of Ring, stirred by the lifting; it is heard at 0.02 though it is
    /// called last, for the time given decides, not the place in the chain.
    /// </summary>
    private static void Pickup(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 320, 1.0, contact: 0.001)
        .Strike(0.03, Timbres.Wood, 510, 0.6)
        .Spring(0.06, 0.007, 0.80, 0.35)
        .Relay(0.12, 800, 0.6)
        .Breath(0.16, 1500, 0.8, new(0.05, 0.15, 0.20), 0.05)
        .Strike(0.02, Timbres.Brass, 988, 0.08);

    /// <summary>
    /// The fork drops at 0.07 and shakes both cups. Their 988 and 1244 hertz follow Ring, as those
    /// in Memo do, so retune them together.
    /// </summary>
    private static void PutDown(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 270, 1.3, contact: 0.001)
        .Strike(0.06, Timbres.Wood, 390, 0.7)
        .Strike(0.07, Timbres.Iron, 230, 0.4, contact: 0.001, pace: 3)
        .Strike(0.07, Timbres.Brass, 988, 0.16)
        .Strike(0.07, Timbres.Brass, 1244, 0.12)
        .Room(0.12);

    /// <summary>The fork twitches: a call waits.</summary>
    private static void Memo(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Brass, 988, 0.20, pace: 2)
        .Strike(0.00, Timbres.Wood, 560, 0.7)
        .Strike(0.09, Timbres.Wood, 500, 0.5)
        .Strike(0.09, Timbres.Brass, 1244, 0.12, pace: 2);

    /// <summary>A wire that ends in the water.</summary>
    private static void NoLine(SoundBuilder sound)
    {
        // Three tries, 0.75 apart. In each, one tone sinks while the other rises, so the gap
        // between them shrinks from 118 to 92 hertz and sounds sour.
        foreach (var at in (double[])[0.10, 0.85, 1.60])
            sound.Tone(at, (436, 421), new(0.04, 0.32, 0.06), 0.10, SoundBuilder.Wave.Triangle)
                 .Tone(at, (318, 329), new(0.06, 0.30, 0.06), 0.09, SoundBuilder.Wave.Saw)
                 .Tone(at + 0.06, (520, 1300), new(0.01, 0.02, 0.06), 0.14)
                 .Relay(at, 700, 0.5);
        // The filters close the recipe, so tones, clicks, hiss and sparks all come through the
        // same thin wire.
        sound.Breath(0.00, 1500, 0.8, new(0.05, 2.40, 0.40), 0.16)
             .Sparks(0.00, 2.60, 40, 0.22)
             .HighPass(320).LowPass(2600).Drive(1.5);
    }

    /// <summary>
    /// The waits grow by 1.06 and the pitch sinks, so the run tires; its last tooth falls near
    /// 0.148, before the knock at 0.19.
    /// </summary>
    private static void Back(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 300, 1.1, contact: 0.001)
        .Ratchet(0.03, 6, 0.021, 1.06, (980, 700), 0.25)
        .Strike(0.19, Timbres.Wood, 380, 0.5);

    /// <summary>One finger hole of the dial.</summary>
    private static void SelectionChange(SoundBuilder sound) => sound
        .Ratchet(0.000, 3, 0.014, 1, (1150, 1250), 0.50)
        .Strike(0.046, Timbres.Wood, 690, 0.5);

    /// <summary>The dial runs back, and the exchange tries all its plugs.</summary>
    private static void Reroll(SoundBuilder sound)
    {
        // The 22 teeth slow by a hundredth each and end near 0.535, just before the first plug at
        // 0.55.
        sound.Ratchet(0.00, 22, 0.023, 1.01, (900, 1250), 0.35)
             .Breath(0.00, 900, 3, new(0.05, 0.35, 0.10), 0.08);
        // Plugs from 0.55 to 0.83, each 80 hertz higher, 620 up to 940.
        for (var plug = 0; plug < 5; plug++)
            sound.Relay(0.55 + 0.07 * plug, 620 + 80 * plug, 0.7);
        // The bell rings at 0.90, exactly where a sixth plug would come.
        sound.Chime(0.90, 880, 0.25, 2).Room(0.12);
    }

    /// <summary>A signature, a stamp, a small bell in another office.</summary>
    private static void Select(SoundBuilder sound) => sound
        .Breath(0.00, (2200, 3600), 2, new(0.05, 0.04, 0.06), 0.16)
        .Thud(0.18, 118, 0.9)
        .Strike(0.18, Timbres.Wood, 260, 1.0, contact: 0.001)
        .Chime(0.28, 783.99, 0.40, 1.3).Chime(0.36, 1174.66, 0.35, 1.3)
        .Room(0.18);

    /// <summary>
    /// The two bent tones stand 1.414 apart, 116.5 to 164.8 hertz, half an octave and the harshest
    /// of intervals. The murmur waits until 0.25 so that the blow is heard first.
    /// </summary>
    private static void SelectEvil(SoundBuilder sound) => sound
        .Thud(0.00, 58, 1.4)
        .Bent(0.00, 116.5, 1.414, 2.6, new(0.004, 0, 1.50), 0.34)
        .Bent(0.08, 164.8, 1.414, 1.8, new(0.004, 0, 1.20), 0.26)
        .Babble(0.25, 78, 3, 0.17, 0.30)
        .Breath(0.10, (2600, 500), 3, new(0.10, 0.10, 0.90), 0.12)
        .Room(0.40);

    /// <summary>
    /// The chimes climb a D major chord in steps of 0.09. The voices slide up into D and A an
    /// octave below the first two chimes; Voice scales each to its own peak, so 0.20 and 0.18 hold
    /// whatever the vowel.
    /// </summary>
    private static void SelectGood(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 420, 0.5)
        .Tune(0.00, "D5 A5 D6 F#6", 0.09, (at, hertz) => sound.Chime(at, hertz, 0.45, 0.7))
        .Voice(0.20, (292.5, 293.7), Timbres.Ah, new(0.30, 0.40, 0.90), 0.20)
        .Voice(0.20, (438.0, 440.0), Timbres.Oo, new(0.35, 0.40, 0.90), 0.18)
        .Room(0.50);

    /// <summary>The black thing on the wall remembers that it was a bell once.</summary>
    private static void Transformation(SoundBuilder sound)
    {
        // The wind swells for 1.15 seconds and so is fullest just as the thud falls.
        sound.Sparks(0.00, 1.10, 30, 0.25)
             .Breath(0.00, (300, 6000), 1.2, new(1.15, 0.02, 0.30), 0.22);
        // The hammer climbs from 988 to 1240 hertz, about from the low cup of Ring to the high
        // one, while its force grows from 0.08 to 0.33.
        for (var blow = 0; blow < 22; blow++)
            sound.Strike(0.05 * blow, Timbres.Brass, 988 + 12 * blow, 0.08 + 0.012 * blow, pace: 2);
        // The plus signs make one word of the three notes, so they sound at once, and the step of
        // 1 has nothing left to space.
        sound.Thud(1.15, 66, 1.2)
             .Tune(1.15, "D5+A5+F#6", 1, (at, hertz) => sound.Chime(at, hertz, 0.60, 0.5));
        // Five voices in the same D major as the chimes, each starting a little flat. Each peaks
        // at 0.24, so together they stay within 1.20.
        foreach (var (hertz, vowel) in ((double, Timbre)[])[(146.8, Timbres.Oo), (220, Timbres.Ah), (293.7, Timbres.Ah), (370, Timbres.Oo), (587.3, Timbres.Oo)])
            sound.Voice(1.15, (0.996 * hertz, hertz), vowel, new(0.40, 0.80, 1.70), 0.24);
        // Comes last so that storm, bell and choir ring in one space.
        sound.Room(0.60);
    }

    /// <summary>
    /// The order of from and to alone makes it come or go. The second breath runs 1.8 times higher,
    /// as a thin edge on the first.
    /// </summary>
    private static void Woosh(SoundBuilder sound, double from, double to) => sound
        .Breath(0.00, (from, to), 1.6, new(0.14, 0.02, 0.18), 0.50)
        .Breath(0.02, (1.8 * from, 1.8 * to), 5, new(0.12, 0.02, 0.16), 0.12);

    /// <summary>Somebody from an office, through four hundred metres of wet wire.</summary>
    private static void Caller(SoundBuilder sound, double hertz, int syllables, double seconds) => sound
        .Babble(0.03, hertz, syllables, seconds, 0.5)
        .Breath(0.00, 1600, 0.8, new(0.02, syllables * seconds, 0.15), 0.03)
        .HighPass(380).LowPass(2600).Drive(2)
        .Relay(0.00, 800, 0.2);

    /// <summary>
    /// Each throat draws its own syllables, so the two drift apart. The 0.24 also sets the length
    /// of the breath: change it in all three places.
    /// </summary>
    private static void Evil(SoundBuilder sound, int syllables) => sound
        .Babble(0.05, 68, syllables, 0.24, 0.50)
        .Babble(0.09, 96, syllables, 0.24, 0.28)
        .Breath(0.00, (700, 380), 3, new(0.20, 0.24 * syllables, 0.30), 0.12)
        .HighPass(110).Drive(2.5).LowPass(2800)
        .Room(0.30);

    /// <summary>Several of them, very far up, and all agree.</summary>
    private static void Good(SoundBuilder sound, int syllables)
    {
        // An A major chord, loosened: each voice enters up to 0.03 late and draws its own
        // syllables.
        foreach (var hertz in (double[])[220, 277.2, 329.6, 440])
            sound.Babble(0.05 + sound.Between(0, 0.03), hertz, syllables, 0.30, 0.22);
        // The small bell is heard before the voices, though added after them, and is two octaves
        // above the third.
        sound.Strike(0.00, Timbres.Tongue, 1318.5, 0.16, contact: 0.001).HighPass(200).Room(0.60);
    }

    /// <summary>Hollow tin, painted, with a bell inside for the little ones.</summary>
    private static void ToyPickup(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tin, 880, 0.6, pace: 1.5)
        .Strike(0.05, Timbres.Wood, 720, 0.6)
        .Strike(0.09, Timbres.Tongue, 1568, 0.50, pace: 2)
        .Strike(0.17, Timbres.Tongue, 2093, 0.40, pace: 2);

    /// <summary>
    /// With a pace of 1 the teeth keep even waits and end at 0.054; bell and button follow together
    /// at 0.075.
    /// </summary>
    private static void ToySelect(SoundBuilder sound) => sound
        .Ratchet(0.00, 4, 0.018, 1, (1300, 1500), 0.40)
        .Strike(0.075, Timbres.Tongue, 1760, 0.45, pace: 2.5)
        .Strike(0.075, Timbres.Wood, 820, 0.5);

    /// <summary>
    /// The bell falls from 1568 to 1046.5 hertz, where in ToyPickup it rises from the same note.
    /// </summary>
    private static void ToyHangUp(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tin, 700, 0.8, pace: 1.2)
        .Strike(0.02, Timbres.Tongue, 1568, 0.35, pace: 2)
        .Strike(0.08, Timbres.Tin, 760, 0.3, pace: 1.5)
        .Strike(0.10, Timbres.Tongue, 1046.5, 0.30, pace: 2);
}
