namespace Quarnvale;

/// <summary>
/// The run's streams, one for each purpose, so that more draws in the store never move the reels. All start from the
/// run's seed. Draw only while a run exists.
/// </summary>
public static class R
{
    public static Rng Rng_RunMod => Run.rngRunMod;
    public static Rng Rng_SymbolsMod => Run.rngSymbolsMod;
    public static Rng Rng_PowerupsMod => Run.rngPowerupsMod;
    public static Rng Rng_SymbolsChance => Run.rngSymbolsChance;
    public static Rng Rng_Cards => Run.rngCards;
    public static Rng Rng_PowerupsAll => Run.rngPowerupsAll;
    public static Rng Rng_Abilities => Run.rngAbilities;
    public static Rng Rng_Drawers => Run.rngDrawers;
    public static Rng Rng_Store => Run.rngStore;
    public static Rng Rng_StoreChains => Run.rngStoreChains;
    public static Rng Rng_Phone => Run.rngPhone;
    public static Rng Rng_SlotMachineLuck => Run.rngSlotMachineLuck;
    public static Rng Rng_666 => Run.rng666;

    /// <summary>Filler symbols that nobody bets on.</summary>
    public static Rng Rng_Garbage => Run.rngGarbage;

    private static GameplayData Run => GameplayData.Instance!;

    /// <summary>The charm's own stream; nothing for what is no charm.</summary>
    public static Rng? Rng_Powerup(PowerupScript.Identifier identifier) => Run.PowerupRngGet(identifier);
}
