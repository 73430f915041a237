namespace Quarnvale;

/// <remarks>Making the charms when the game scene starts, and putting those of a saved run back in their places.</remarks>
public sealed partial class PowerupScript
{
    public static void InitializeAll(bool placePowerups, bool isNewGame)
    {
        dict_IsLocked.Clear();
        foreach (var identifier in Data.GameData.inst!.LockedPowerups_GetList())
            dict_IsLocked[identifier] = true;
    }

    public static PowerupScript? Spawn(Identifier identifier) => null;

    public void Initialize(
        Category category,
        Identifier identifier,
        Archetype archetype,
        bool isInstantPowerup,
        int maxBuyTimes,
        float storeRerollChance,
        int startingPrice,
        BigInteger unlockPrice,
        string nameKey,
        string descriptionKey,
        string unlockMissionKey,
        PowerupEvent? onEquip,
        PowerupEvent? onUnequip,
        PowerupEvent? onPutInDrawer,
        PowerupEvent? onThrowAway)
    {
    }

    public void _Uninitialize() { }
}
