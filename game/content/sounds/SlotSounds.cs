using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The slot machine at work: heavy iron outside, clockwork inside. What it pays stands in <see cref="SlotWinSounds"/>.</summary>
internal static class SlotSounds
{
    private const string RisingFigures =
        "D4 F4 A4 D5 F5 A5 G5 E5 F5 D5 E5 C#5 D5 F5 A5 D5 Eb5 G5 Bb5 Eb5 E5 G5 Bb5 E5 F5 A5 C6 F5 " +
        "F#5 A5 C6 F#5 G5 Bb5 D6 G5 G#5 B5 D6 G#5 A5 C#6 E6 A5 A5 C#6 G6 A5 A6 E6 C#6 A5";

    internal static readonly SoundClip[] All =
    [
        //  name                                  seconds  peak  recipe
        Row("SoundSlotMachineStartupJingle",         2.60, 0.86, Startup),
        Row("SoundSlotMachineTurnOff",               2.10, 0.65, TurnOff),
        Row("SoundSlotLever",                        1.05, 0.45, Lever, takes: 4),
        Row("SoundSlotMachineRollingTick",           6.50, 0.14, RollingTick),
        Row("SoundSlotMachineFanfare",               6.50, 0.11, Fanfare),
        Row("SoundSlotMachineTaTlak",                0.45, 0.62, TaTlak, takes: 4),
        Row("SoundSlotMachineNoWin",                 0.75, 0.22, NoWin, takes: 3),
        Row("SoundSlotMachineSymbolReplacement",     0.42, 0.46, Replacement),
        Row("SoundSlotMachineScreenTick",            0.16, 0.30, ScreenTick),
        Row("SoundSlotMachineSteamOff",              1.40, 0.32, SteamOff),
        Row("SoundSlotNoMoreCoins",                  1.70, 0.20, NoMoreCoins),
        Row("SoundBeepFlicker",                      0.34, 0.36, Flicker),
        Row("SoundAutoToggleOn",                     0.45, 0.55, AutoOn),
        Row("SoundAutoToggleOff",                    0.50, 0.49, AutoOff),
        Row("SoundSpark",                            0.60, 0.52, Spark),
    ];

    /// <summary>The main switch, a motor that remembers how, and five notes from the barrel organ inside.</summary>
    private static void Startup(SoundBuilder sound) => sound
        .Thud(0.00, 95, 0.8)
        .Relay(0.09, 700).Relay(0.17, 820, 0.8)
        .Tone(0.10, (38, 104), new(0.50, 0.60, 1.00), 0.12, SoundBuilder.Wave.Saw)
        .Ratchet(0.20, 12, 0.060, 0.93, (420, 760), 0.22)
        .Tune(0.62, "D5 . . F5 . E5 D5 . A4", 0.11, (at, hertz) => sound.Pipe(at, hertz, 0.18, 0.30).Chime(at, 2 * hertz, 0.16))
        .Pipe(1.50, 293.66, 0.50, 0.22).Pipe(1.50, 440, 0.50, 0.20).Pipe(1.50, 739.99, 0.50, 0.18)
        .Coins(1.52, 0.30, 5, 0.10)
        .Room(0.20);

    /// <summary>The contactor drops out, and everything that turned runs down.</summary>
    private static void TurnOff(SoundBuilder sound) => sound
        .Relay(0.00, 620, 1.2)
        .Thud(0.05, 88, 0.9)
        .Tone(0.06, (130, 24), new(0.02, 0.20, 1.50), 0.34, SoundBuilder.Wave.Saw)
        .Tone(0.06, (392, 73), new(0.02, 0.10, 1.10), 0.16, SoundBuilder.Wave.Triangle)
        .Ratchet(0.12, 13, 0.045, 1.17, (760, 380), 0.40)
        .Breath(0.30, (900, 300), 1.2, new(0.10, 0.10, 1.00), 0.06)
        .LowPass((7000, 1800))
        .Room(0.18);

    /// <summary>Down over a bright ratchet, ever faster, against a long spring; a latch of steel takes it, and the arm swings home.</summary>
    private static void Lever(SoundBuilder sound)
    {
        var at = 0.0;
        for (var tooth = 0; tooth < 8; tooth++)
        {
            sound.Strike(at, Timbres.Iron, 1050 + 60 * tooth, 0.85, contact: 0.0003, pace: 6)
                 .Strike(at + 0.003, Timbres.Wood, 700 + 25 * tooth, 0.60);
            at += 0.046 - 0.0036 * tooth + sound.Between(-0.002, 0.002);
        }
        sound.Breath(0.00, (240, 520), 3, new(0.22, 0.02, 0.08), 0.06)
             .Latch(at, 1320, 1.3)
             .Thud(at + 0.004, 96, 0.5)
             .Spring(at + 0.010, 0.024, 0.86, 0.50)
             .Strike(at + 0.085, Timbres.Iron, 410, 0.50, contact: 0.0006, pace: 2)
             .Ratchet(at + 0.20, 5, 0.050, 1.15, (760, 620), 0.20)
             .Strike(at + 0.47, Timbres.Wood, 300, 0.40, contact: 0.001)
             .Room(0.15);
    }

    /// <summary>
    /// Five drums over their pawls, each with a height and a pace of its own, on one bearing that wants oil. All of it behind the
    /// panel: what is bright belongs to the reels that stop.
    /// </summary>
    private static void RollingTick(SoundBuilder sound)
    {
        for (var reel = 0; reel < 5; reel++)
            for (var (at, tooth) = (0.013 * reel, 0); at < 6.4; tooth++)
            {
                sound.Strike(at, Timbres.Wood, 640 + 75 * reel + sound.Between(-25, 25), tooth % 4 == 0 ? 0.60 : 0.32)
                     .Strike(at + 0.002, Timbres.Tin, 1500 + 130 * reel, tooth % 4 == 0 ? 0.14 : 0.07, pace: 4);
                // Fast at first, then as fast as the drums like it.
                at += (0.092 + 0.0045 * reel) * (1 - 0.35 * Math.Exp(-1.8 * at)) + sound.Between(-0.002, 0.002);
            }
        sound.Breath(0, 210, 1.5, new(0.06, 6.1, 0.3), 0.10)
             .Tone(0, (71, 62), new(0.08, 6.1, 0.3), 0.10, SoundBuilder.Wave.Saw)
             .Through(Timbres.Iron, 142, 0.25, pace: 3)
             .LowPass(1100);
    }

    /// <summary>
    /// The organ inside runs while the reels do: up the scale in the first second, where most spins end, then ever higher
    /// against a foot that won't leave its note.
    /// </summary>
    private static void Fanfare(SoundBuilder sound) => sound
        .Tune(0.05, RisingFigures, 0.118, (at, hertz) => sound.Pipe(at, hertz, 0.10, 0.28).Strike(at, Timbres.Tongue, 2 * hertz, 0.10, pace: 5))
        .Tune(0.05, "D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3 D3 A3", 0.236, (at, hertz) => sound
            .Pipe(at, hertz, 0.12, 0.30).Strike(at, Timbres.Wood, 180, 0.25, contact: 0.002))
        .HighPass(160)
        .LowPass(1300)
        .Room(0.15);

    /// <summary>A reel stops: a bright latch falls in, then the drum's weight follows.</summary>
    private static void TaTlak(SoundBuilder sound)
    {
        var weight = sound.Between(0.044, 0.058);
        sound.Latch(0.000, 1750, 1.2)
             .Thud(weight, 112, 0.20)
             .Strike(weight + 0.002, Timbres.Iron, 524, 0.5, contact: 0.0005, pace: 2.5)
             .Room(0.05);
    }

    /// <summary>The pawls drop back, and the organ shrugs: two pipes that hardly have any air, the second one lower.</summary>
    private static void NoWin(SoundBuilder sound)
    {
        var second = sound.Between(0.16, 0.21);
        sound.Ratchet(0.00, 3, sound.Between(0.032, 0.048), 1.20, (520, 400), 0.35)
             .Pipe(0.02, 220, 0.09, sound.Between(0.26, 0.40)).Pipe(second, 164.81, sound.Between(0.14, 0.24), 0.36)
             .Breath(second, (700, 300), 2, new(0.02, 0.10, 0.25), sound.Between(0.08, 0.24))
             .Strike(second, Timbres.Wood, sound.Between(215, 265), 0.7, contact: 0.002)
             .LowPass(1600)
             .Room(0.12);
    }

    /// <summary>Enamel tiles flap over, quicker and quicker, until one stays.</summary>
    private static void Replacement(SoundBuilder sound)
    {
        for (var (at, tile, wait) = (0.0, 0, 0.040); at < 0.33; tile++, at += wait, wait *= 0.91)
            sound.Strike(at, Timbres.Tin, 820 + 55 * tile, 0.35, pace: 3)
                 .Strike(at + 0.001, Timbres.Wood, 900 + 70 * tile, 0.55);
        sound.Breath(0.00, (900, 3600), 1.2, new(0.28, 0.02, 0.03), 0.10)
             .Strike(0.345, Timbres.Wood, 520, 1.3, contact: 0.0008)
             .Strike(0.346, Timbres.Tin, 1240, 0.40, pace: 2);
    }

    /// <summary>A fingernail on the tube, and the charge that jumps over.</summary>
    private static void ScreenTick(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Coin, 1850, 0.40, contact: 0.0005, pace: 5)
        .Strike(0.000, Timbres.Wood, 980, 0.70)
        .Sparks(0.010, 0.060, 5, 0.12);

    /// <summary>A spin that made the machine hot: the valve opens, the pipe breathes out, and coins rush down into the hopper.</summary>
    private static void SteamOff(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Iron, 430, 0.5, pace: 3)
        .Breath(0.015, (5200, 1700), 0.8, new(0.02, 0.15, 1.1), 0.35)
        .Breath(0.015, (940, 610), 9, new(0.08, 0.10, 0.9), 0.12)
        .Coins(0.060, 1.10, 60, 0.55)
        .Room(0.15);

    /// <summary>The hopper coughs on nothing, and the organ lets its air out in two falling notes.</summary>
    private static void NoMoreCoins(SoundBuilder sound) => sound
        .Ratchet(0.00, 6, 0.055, 1.08, (520, 430), 0.45)
        .Strike(0.33, Timbres.Tin, 410, 0.60, pace: 0.8)
        .Pipe(0.36, 349.23, 0.26, 0.42).Pipe(0.36, 174.61, 0.26, 0.30)
        .Tone(0.70, (293.66, 233), new(0.03, 0.30, 0.50), 0.26, SoundBuilder.Wave.Triangle)
        .Tone(0.70, (146.83, 110), new(0.03, 0.30, 0.50), 0.20, SoundBuilder.Wave.Saw)
        .Breath(0.70, (700, 320), 4, new(0.05, 0.20, 0.60), 0.10)
        .LowPass(3800)
        .Room(0.15);

    /// <summary>A tired lamp catches once more: relay, hum, glass.</summary>
    private static void Flicker(SoundBuilder sound) => sound
        .Relay(0.000, 760)
        .Tone(0.006, 220, new(0.004, 0.16, 0.10), 0.10, SoundBuilder.Wave.Saw)
        .Tone(0.006, 659.3, new(0.010, 0.14, 0.10), 0.14, SoundBuilder.Wave.Triangle)
        .Strike(0.008, Timbres.Coin, 1318.5, 0.25, pace: 2)
        .Sparks(0.004, 0.10, 5, 0.10);

    /// <summary>A big switch goes over, and something small begins to turn.</summary>
    private static void AutoOn(SoundBuilder sound) => sound
        .Spring(0.000, 0.007, 0.78, 0.30)
        .Strike(0.030, Timbres.Wood, 300, 1.3, contact: 0.001)
        .Strike(0.031, Timbres.Iron, 520, 0.45, pace: 3)
        .Ratchet(0.090, 8, 0.038, 0.92, (620, 1050), 0.25)
        .Chime(0.095, 880, 0.14, 3);

    /// <summary>Back it goes, and the small thing runs down.</summary>
    private static void AutoOff(SoundBuilder sound) => sound
        .Spring(0.000, 0.009, 0.78, 0.30)
        .Strike(0.030, Timbres.Wood, 225, 1.4, contact: 0.001)
        .Strike(0.031, Timbres.Iron, 380, 0.45, pace: 3)
        .Ratchet(0.080, 6, 0.036, 1.28, (900, 480), 0.25);

    private static void Spark(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Iron, 740, 0.35, pace: 4)
        .Sparks(0.000, 0.05, 10, 0.80)
        .Sparks(0.040, 0.42, 16, 0.30)
        .Tone(0.000, 100, new(0.002, 0.05, 0.10), 0.14, SoundBuilder.Wave.Saw)
        .Room(0.08);
}
