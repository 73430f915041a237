using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The slot machine: heavy iron outside, clockwork inside.</summary>
internal static class SlotSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundSlotLever",             0.95, 0.75, Lever),
        Row("SoundSlotMachineTaTlak",     0.38, 0.65, TaTlak),
        Row("SoundSlotMachineSteamOff",   1.40, 0.50, SteamOff),
    ];

    /// <summary>Down over the ratchet, ever faster, against the spring; then the machine takes it.</summary>
    private static void Lever(SoundBuilder sound)
    {
        var at = 0.0;
        for (var tooth = 0; tooth < 9; tooth++)
        {
            sound.Strike(at, Timbres.Iron, 610 + 22 * tooth, 0.30 + 0.02 * tooth, pace: 5)
                 .Strike(at + 0.003, Timbres.Wood, 340, 0.35);
            at += 0.052 - 0.0032 * tooth + sound.Between(-0.002, 0.002);
        }
        sound.Breath(0.00, (240, 520), 3, new(0.25, 0.02, 0.08), 0.05)
             .Strike(at, Timbres.Iron, 92, 2.6, contact: 0.003)
             .Strike(at + 0.002, Timbres.Wood, 130, 1.8, contact: 0.002)
             .Strike(at + 0.004, Timbres.Tin, 520, 0.35)
             .Spring(at + 0.010, 0.021, 0.84, 0.45)
             .Strike(at + 0.085, Timbres.Iron, 205, 0.45, contact: 0.001, pace: 2)
             .Room(0.15);
    }

    /// <summary>A reel stops: the pawl falls in, then the drum's weight follows.</summary>
    private static void TaTlak(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 700, 0.8)
        .Strike(0.001, Timbres.Tin, 1450, 0.30, pace: 2)
        .Strike(0.058, Timbres.Wood, 185, 2.4, contact: 0.0015)
        .Strike(0.060, Timbres.Iron, 262, 0.9, contact: 0.0008, pace: 2.5)
        .Strike(0.083, Timbres.Tin, 890, 0.18)
        .Room(0.10);

    /// <summary>A valve opens and the pipe breathes out.</summary>
    private static void SteamOff(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Iron, 430, 0.5, pace: 3)
        .Breath(0.015, (5200, 1700), 0.8, new(0.02, 0.15, 1.1), 0.5)
        .Breath(0.015, (940, 610), 9, new(0.08, 0.10, 0.9), 0.16)
        .Room(0.15);
}
