using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Coins, tickets, and where they go.</summary>
internal static class CoinSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundCoinDeposit",           0.85, 0.52, Deposit, takes: 4),
        Row("SoundCoinFall",              0.75, 0.37, Fall, takes: 4),
        Row("SoundCoinsMultipleFall",     1.80, 0.38, MultipleFall),
        Row("SoundInterestRetrieved",     1.00, 0.68, Interest),
        Row("SoundStoreBuy",              1.10, 0.56, Buy),
    ];

    /// <summary>Through the slot, down the chute, and among the others in the tin.</summary>
    private static void Deposit(SoundBuilder sound)
    {
        sound.Breath(0.000, (2600, 4200), 2, new(0.02, 0.02, 0.05), 0.10)
             .Strike(0.004, Timbres.Coin, 2950, 0.25, pace: 4);
        for (var bounce = 0; bounce < 4; bounce++)
            sound.Strike(0.09 + 0.038 * bounce, Timbres.Coin, 3010 + 40 * bounce, 0.20, pace: 3);
        Drop(sound, 0.27, 2840, 0.95);
        for (var other = 0; other < 6; other++)
            sound.Strike(0.275 + sound.Between(0, 0.10), Timbres.Coin, sound.Between(2500, 3900), sound.Between(0.06, 0.22), pace: 1.5);
        sound.Through(Timbres.Tin, 640, 0.35).Room(0.08);
    }

    /// <summary>One coin on the iron floor: it jumps, then spins itself flat.</summary>
    private static void Fall(SoundBuilder sound)
    {
        Drop(sound, 0.000, 3050, 1.0);
        Drop(sound, 0.130, 3090, 0.55);
        var (at, wait, force) = (0.215, 0.052, 0.34);
        while (wait > 0.009)
        {
            sound.Strike(at, Timbres.Coin, 3070 + sound.Between(-30, 30), force, pace: 2);
            at += wait;
            (wait, force) = (wait * 0.86, force * 0.90);
        }
        sound.Room(0.10);
    }

    /// <summary>The hopper tips: a rush into the iron plate, and the last ones take their time.</summary>
    private static void MultipleFall(SoundBuilder sound)
    {
        sound.Strike(0.000, Timbres.Iron, 240, 0.6, contact: 0.001, pace: 2)
             .Coins(0.010, 1.10, 70, 0.34)
             .Through(Timbres.Tin, 520, 0.30);
        for (var (at, wait) = (0.95, 0.120); wait > 0.02; at += wait, wait *= 0.84)
            sound.Strike(at, Timbres.Coin, 2950 + sound.Between(-30, 30), 1.6 * wait, pace: 2);
        sound.Room(0.12);
    }

    /// <summary>A hand sweeps them off the plate into a purse, which shuts.</summary>
    private static void Interest(SoundBuilder sound)
    {
        for (var coin = 0; coin < 16; coin++)
            sound.Strike(0.022 * coin + sound.Between(0, 0.015), Timbres.Coin, 2300 + 95 * coin + sound.Between(-150, 150), 0.10 + 0.010 * coin, pace: 2);
        sound.Breath(0.000, (1200, 4200), 1, new(0.25, 0.05, 0.08), 0.14)
             .Strike(0.420, Timbres.Wood, 310, 1.0, contact: 0.001)
             .Strike(0.422, Timbres.Brass, 1760, 0.30, pace: 2)
             .Coins(0.425, 0.12, 6, 0.16)
             .Room(0.08);
    }

    /// <summary>The drawer of a till: bell, spring, iron against its end, coins that slide on.</summary>
    private static void Buy(SoundBuilder sound)
    {
        sound.Strike(0.000, Timbres.Wood, 300, 1.0, contact: 0.001)
             .Strike(0.020, Timbres.Brass, 1397, 0.55)
             .Strike(0.022, Timbres.Brass, 2093, 0.22)
             .Breath(0.060, (300, 700), 2, new(0.08, 0, 0.05), 0.14)
             .Strike(0.185, Timbres.Iron, 140, 1.6, contact: 0.002, pace: 1.5)
             .Strike(0.187, Timbres.Wood, 170, 1.2, contact: 0.0015);
        for (var coin = 0; coin < 9; coin++)
            sound.Strike(0.19 + sound.Between(0, 0.16), Timbres.Coin, sound.Between(2400, 3800), sound.Between(0.08, 0.26), pace: 1.3);
        sound.Room(0.12);
    }

    private static void Drop(SoundBuilder sound, double at, double hertz, double force) => sound
        .Strike(at, Timbres.Coin, hertz, force, contact: 0.00015)
        .Strike(at, Timbres.Wood, 1300, 0.5 * force);
}
