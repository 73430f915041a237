using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>What is heard with the films of makers and publishers, moment by moment.</summary>
internal static class LogoSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                 seconds  peak  recipe
        Row("SoundLogoDeveloper",  4.00, 0.40, Thrisk),
        Row("SoundLogoPublisher", 11.00, 0.55, Ledger),
    ];

    /// <summary>Something pushes up through wet ground, opens, and has a small bell in it.</summary>
    private static void Thrisk(SoundBuilder sound) => sound
        .Breath(0.10, (240, 900), 2.5, new(0.5, 0.6, 0.5), 0.22)
        .Tone(0.10, (73, 147), new(0.7, 0.5, 0.5), 0.20, SoundBuilder.Wave.Triangle)
        .Ratchet(0.25, 11, 0.16, 0.90, (260, 520), 0.10)
        .Chime(1.60, 587.3, 0.9, pace: 0.6)
        .Tune(1.74, "A5 D6 F6", 0.15, (at, hertz) => sound.Chime(at, hertz, 0.45, pace: 0.7))
        .Tune(1.60, "D3+A3+F4", 1, (at, hertz) => sound.Pipe(at, hertz, 1.7, 0.16))
        .Room(0.5)
        .Fade(0.02, 0.4);

    /// <summary>A coin falls and dances until it is tired. Then it is theirs.</summary>
    private static void Ledger(SoundBuilder sound)
    {
        foreach (var (at, force) in ((double, double)[])[(0.90, 1), (1.60, 0.6), (2.05, 0.35), (2.35, 0.2)])
            sound.Strike(at, Timbres.Coin, 2900, 0.6 * force, contact: 0.0002).Strike(at, Timbres.Wood, 340, 0.7 * force);
        // Its edge goes round faster and lower, up to the moment in which it lies.
        for (var (at, wait) = (2.45, 0.16); at < 4.6; at += wait, wait = Math.Max(0.018, wait * 0.945))
            sound.Strike(at, Timbres.Coin, 2500 + 160 * (at - 2.4), 0.10 + 0.05 * (at - 2.4), contact: 0.0002, pace: 2);
        sound.Strike(4.62, Timbres.Coin, 2300, 0.35)
            .Breath(5.10, (300, 90), 1.5, new(0.30, 0.08, 0.04), 0.30)
            .Thud(5.50, 52, 1.9)
            .Strike(5.50, Timbres.Iron, 98, 1.1, contact: 0.002, pace: 0.6)
            .Ratchet(6.20, 8, 0.055, 0.97, (420, 760), 0.16);
        // The motto is typed: 22 letters.
        for (var letter = 0; letter < 22; letter++)
            sound.Relay(7.40 + letter * 0.0545, sound.Between(1000, 1500), 0.20);
        sound.Chime(8.66, 1175, 0.5)
            .Tune(8.66, "D3+A3+D4", 1, (at, hertz) => sound.Pipe(at, hertz, 1.5, 0.20))
            .Room(0.30)
            .Fade(0.01, 0.5);
    }
}
