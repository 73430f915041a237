using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>
/// What the slot machine says to a result. It plays many of these higher with each pattern, so they hold one plain interval
/// on D, the note of the room.
/// </summary>
internal static class SlotWinSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                                          seconds  peak  recipe
        Row("SoundSlotMachineScored",                        0.95, 0.66, Scored, takes: 4),
        Row("SoundSlotMachineScoredWithJackpot",             1.30, 0.78, ScoredWithJackpot),
        Row("SoundSlotMachineAgainScore",                    0.80, 0.51, Again),
        Row("SoundSlotMachineModifierScore",                 0.85, 0.24, Modifier),
        Row("SoundSlotMachineSpinWin",                       1.60, 0.80, SpinWin, takes: 3),
        Row("SoundSlotMachineJackpot",                       3.60, 0.90, Jackpot),
        Row("SoundSlotMachineJackpotBell",                   2.60, 0.48, JackpotBell),
        Row("SoundSlotMachineApplause",                      3.20, 0.55, Applause),
        Row("SoundSlotMachineLongStreakEndAnticipation",     2.70, 0.87, Anticipation),
        Row("SoundSpecialPattern_Light",                     1.90, 0.77, Light),
        Row("SoundSpecialPattern_Dark",                      2.10, 0.69, Dark),
        Row("SoundSpecialPattern_Mistery",                   2.60, 0.38, Mystery),
        Row("SoundSlotMachineSymbolShowUp_6",                1.30, 0.86, Six),
        Row("SoundSlotSymbolShowUp_6",                       1.30, 0.88, Six),
        Row("SoundSlotMachineScored666",                     4.50, 0.88, Scored666),
        Row("SoundSlotMachineScored999",                     4.50, 0.69, Scored999),
    ];

    /// <summary>
    /// A hammer, a fifth upwards, and one coin that already moves. The hammer hangs on a loose spring: it falls hard or softly,
    /// early or late, and its felt damps one bar or the other.
    /// </summary>
    private static void Scored(SoundBuilder sound)
    {
        var second = sound.Between(0.060, 0.095);
        sound.Strike(0.000, Timbres.Wood, sound.Between(215, 310), sound.Between(0.6, 1.2), contact: 0.001)
             .Chime(0.004, 587.33, sound.Between(0.50, 0.95), sound.Between(1.0, 2.2))
             .Chime(second, 880.00, 0.80, sound.Between(0.8, 1.5))
             .Strike(second, Timbres.Brass, 1760.00, sound.Between(0, 0.30), pace: 1.5)
             .Strike(second + sound.Between(0.003, 0.060), Timbres.Coin, sound.Between(3100, 4000), sound.Between(0.10, 0.24))
             .Room(0.14);
    }

    private static void ScoredWithJackpot(SoundBuilder sound) => sound
        .Thud(0.000, 98, 0.7)
        .Chime(0.004, 587.33, 0.70, 1.4)
        .Chime(0.060, 880.00, 0.70, 1.2)
        .Chime(0.120, 1174.66, 0.75)
        .Pipe(0.120, 293.66, 0.30, 0.30).Pipe(0.120, 440, 0.30, 0.22)
        .Coins(0.130, 0.35, 9, 0.20)
        .Drive(1.5)
        .Room(0.18);

    /// <summary>The hammer bounces back and strikes once more.</summary>
    private static void Again(SoundBuilder sound) => sound
        .Spring(0.000, 0.010, 0.84, 0.55)
        .Strike(0.000, Timbres.Wood, 420, 0.7)
        .Chime(0.060, 880.00, 0.45, 2)
        .Chime(0.150, 1174.66, 0.60, 1.3)
        .Room(0.12);

    /// <summary>Three teeth of a music box, with frost on them.</summary>
    private static void Modifier(SoundBuilder sound) => sound
        .Relay(0.000, 1000, 0.5)
        .Tune(0.006, "D6 A6 F#6+D7", 0.055, (at, hertz) => sound
            .Strike(at, Timbres.Tongue, hertz, 0.6, contact: 0.0003, pace: 1.8)
            .Strike(at, Timbres.Tongue, 1.004 * hertz, 0.3, contact: 0.0003, pace: 1.8))
        .Breath(0.100, (4200, 7000), 2, new(0.05, 0.05, 0.35), 0.05)
        .Room(0.25);

    /// <summary>What the whole spin was worth: up the chord, then the drawer.</summary>
    private static void SpinWin(SoundBuilder sound) => sound
        .Thud(0.000, 104, 0.6)
        .Tune(0.004, "D5 F#5 A5 D6", 0.070, (at, hertz) => sound.Chime(at, hertz, 0.60, 1.2).Pipe(at, hertz / 2, 0.10, 0.16))
        .Pipe(0.290, 293.66, 0.45, 0.20).Pipe(0.290, 369.99, 0.45, 0.18).Pipe(0.290, 440, 0.45, 0.16)
        .Coins(0.280, 0.80, 30, 0.35)
        .Room(0.18)
        .Drive(3);

    /// <summary>The floor drops, the organ opens all its stops, and the hopper gives way.</summary>
    private static void Jackpot(SoundBuilder sound) => sound
        .Thud(0.000, 62, 1.4)
        .Strike(0.000, Timbres.Iron, 147, 1.0, contact: 0.001)
        .Tune(0.100, "D5 A5 D6 F#5 A5 D6 F#6 A6", 0.085, (at, hertz) => sound.Chime(at, hertz, 0.55, 1.1))
        .Tune(0.780, "D6+F#6 . A6 . D6+A6", 0.110, (at, hertz) => sound.Chime(at, hertz, 0.50))
        .Tune(0.100, "D3+D4+A4 . . D3+F#4+A4 . . G3+D4+B4 . A3+E4+C#5", 0.085, (at, hertz) => sound.Pipe(at, hertz, 0.20, 0.24))
        .Tune(0.865, "D3+A3+D4+F#4+A4+D5", 1, (at, hertz) => sound.Pipe(at, hertz, 1.50, 0.22))
        .Coins(0.250, 2.70, 110, 0.30)
        .Breath(0.000, (300, 3000), 0.8, new(0.70, 0.20, 1.20), 0.05)
        .Room(0.28)
        .Drive(7);

    /// <summary>A fire bell that has waited a long time for this.</summary>
    private static void JackpotBell(SoundBuilder sound)
    {
        for (var blow = 0; blow < 34; blow++)
            sound.Strike(0.055 * blow + sound.Between(0, 0.004), Timbres.Brass, 1174.66 + 3 * (blow % 2), 0.40 + 0.15 * (blow % 2), contact: 0.0003, pace: 1.6)
                 .Strike(0.055 * blow, Timbres.Wood, 1900, 0.20);
        sound.Room(0.22);
    }

    /// <summary>The audience is made of wood, and claps with all its hands; a few of them have pipes.</summary>
    private static void Applause(SoundBuilder sound)
    {
        for (var hand = 0; hand < 26; hand++)
        {
            var (hertz, wait, force) = (sound.Between(520, 1350), sound.Between(0.13, 0.23), sound.Between(0.10, 0.40));
            for (var at = sound.Between(0, 0.35); at < 2.7; at += wait * sound.Between(0.9, 1.1))
                sound.Strike(at, Timbres.Wood, hertz, force * (1.15 - 0.38 * at));
        }
        foreach (var hertz in (double[])[523, 622, 740, 587])
            sound.Voice(sound.Between(0, 0.3), (hertz * 0.7, hertz), Timbres.Ah, new(0.25, 0.4, 1.2), 0.12);
        sound.Breath(0, 1800, 0.6, new(0.3, 1.0, 1.6), 0.05)
             .Room(0.25);
    }

    /// <summary>The spring is wound, past what is good for it. It holds until the last moment.</summary>
    private static void Anticipation(SoundBuilder sound) => sound
        .Ratchet(0.00, 46, 0.100, 0.953, (380, 1500), 0.45)
        .Tone(0.00, (73.4, 293.7), new(2.10, 0.10, 0.06), 0.22, SoundBuilder.Wave.Saw)
        .Tone(0.00, (110, 440), new(2.10, 0.10, 0.06), 0.16, SoundBuilder.Wave.Saw)
        .Tone(0.00, (294.5, 1174.7), new(2.15, 0.05, 0.06), 0.10, SoundBuilder.Wave.Triangle)
        .Breath(0.00, (400, 5000), 1.5, new(2.15, 0.05, 0.05), 0.16)
        .LowPass((1200, 9000))
        .Thud(2.25, 70, 0.8);

    /// <summary>A shutter opens upwards, and behind it somebody has left the sun on.</summary>
    private static void Light(SoundBuilder sound) => sound
        .Relay(0.00, 760)
        .Breath(0.00, (700, 5600), 1.4, new(0.25, 0.05, 0.50), 0.12)
        .Tune(0.02, "D5 F#5 A5 C#6 E6", 0.060, (at, hertz) => sound.Chime(at, hertz, 0.45, 0.8))
        .Voice(0.25, (439, 440), Timbres.Ah, new(0.25, 0.30, 0.80), 0.16)
        .Voice(0.25, (292, 293.7), Timbres.Oo, new(0.25, 0.30, 0.80), 0.16)
        .Room(0.40);

    /// <summary>The same shutter falls.</summary>
    private static void Dark(SoundBuilder sound) => sound
        .Tune(0.00, "E5 C5 Ab4 F4 D4", 0.060, (at, hertz) => sound.Chime(at, hertz, 0.40, 1.2))
        .Thud(0.30, 60, 1.4)
        .Bent(0.30, 146.83, 1.414, 1.8, new(0.004, 0, 1.50), 0.26)
        .Voice(0.35, (147, 139), Timbres.Oo, new(0.20, 0.30, 1.00), 0.24)
        .Breath(0.25, (2600, 320), 2, new(0.08, 0.10, 0.90), 0.12)
        .Room(0.45);

    /// <summary>A lid lifts. It is round, and wet, and looks about.</summary>
    private static void Mystery(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Wood, 240, 0.8, contact: 0.003)
        .Tone(0.02, (180, 690), new(0.06, 0.02, 0.14), 0.30)
        .Tune(0.16, "D5 G#5 C#6 G5 C6 F#6", 0.135, (at, hertz) => sound
            .Strike(at, Timbres.Tongue, hertz, 0.45, contact: 0.0008, pace: 0.9)
            .Strike(at, Timbres.Tongue, 1.007 * hertz, 0.30, contact: 0.0008, pace: 0.9))
        .Voice(0.30, (311, 277), Timbres.Oo, new(0.50, 0.30, 1.10), 0.18)
        .Voice(0.35, (220, 233), Timbres.Ee, new(0.50, 0.30, 1.10), 0.12)
        .Room(0.50);

    /// <summary>A bell out of tune, for each six that a reel brings.</summary>
    private static void Six(SoundBuilder sound) => sound
        .Thud(0.000, 66, 1.1)
        .Bent(0.000, 146.83, 1.414, 2.4, new(0.003, 0, 1.2), 0.40)
        .Bent(0.000, 207.65, 1.414, 1.6, new(0.003, 0, 1.0), 0.30)
        .Breath(0.040, (2600, 500), 2.5, new(0.12, 0.05, 0.70), 0.16)
        .Room(0.35);

    /// <summary>
    /// All at once it is very quiet in the machine. Then three blows from below, and whatever breathes down there sings two notes
    /// that don't belong together.
    /// </summary>
    private static void Scored666(SoundBuilder sound)
    {
        for (var blow = 0; blow < 3; blow++)
            sound.Thud(0.42 * blow, 52 - 4 * blow, 1.5 + 0.2 * blow)
                 .Bent(0.42 * blow, 98 - 5.5 * blow, 1.414, 3.0, new(0.004, 0, 1.8), 0.42)
                 .Strike(0.42 * blow, Timbres.Iron, 138.6 - 8 * blow, 0.7, contact: 0.002, pace: 0.4);
        sound.Voice(0.70, (116.5, 103.8), Timbres.Oo, new(0.70, 0.80, 1.90), 0.40)
             .Voice(0.80, (164.8, 146.8), Timbres.Ah, new(0.80, 0.60, 1.90), 0.34)
             .Voice(0.95, (233.1, 220.0), Timbres.Ah, new(0.90, 0.40, 1.80), 0.20)
             .Tone(0.80, (36.7, 32.7), new(0.50, 1.20, 1.80), 0.40, SoundBuilder.Wave.Triangle)
             .Breath(1.10, (500, 2400), 5, new(1.20, 0.10, 0.90), 0.16)
             .Breath(2.60, (2200, 300), 3, new(0.10, 0.20, 1.40), 0.12)
             .Drive(1.6)
             .Room(0.60);
    }

    /// <summary>The same three blows, turned upside down: the room is a chapel for as long as it lasts.</summary>
    private static void Scored999(SoundBuilder sound)
    {
        sound.Tune(0.00, "D5 F#5 A5", 0.21, (at, hertz) => sound.Chime(at, hertz, 0.75, 0.5).Chime(at, 2 * hertz, 0.35, 0.6));
        foreach (var (hertz, vowel, loudness) in ((double, Timbre, double)[])
            [(146.8, Timbres.Oo, 0.26), (220, Timbres.Ah, 0.24), (293.7, Timbres.Ah, 0.24), (370, Timbres.Ah, 0.22), (440, Timbres.Oo, 0.20), (587.3, Timbres.Oo, 0.16)])
            sound.Voice(0.45, (0.995 * hertz, hertz), vowel, new(0.60, 1.10, 1.90), loudness);
        sound.Tune(0.70, "D6 F#6 A6 D7 A6 F#7", 0.16, (at, hertz) => sound.Strike(at, Timbres.Tongue, hertz, 0.16, contact: 0.0003))
             .Tone(0.45, 73.42, new(0.40, 1.20, 1.80), 0.20, SoundBuilder.Wave.Triangle)
             .Room(0.65);
    }
}
