namespace Quarnvale;

/// <remarks>Which charms may be offered at all.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsUnlocked(Identifier identifier) => !dict_IsLocked.GetValueOrDefault(identifier);

    /// <summary>For good, with a notice and a save. True when it was locked until now.</summary>
    public static bool Unlock(Identifier identifier) => UnlockExt(identifier, true, true);

    public static bool UnlockExt(Identifier identifier, bool notifyPlayer, bool saveGame) => false;

    public static bool IsBanned(Identifier identifier, Archetype archetype) => false;

    public static PowerupScript? SacredCharm_GetRandom(bool onlyIfNotEquippedOrNotInDrawers, bool favorLockedOnes) => null;

    public static PowerupScript? EvilCharm_GetRandom(bool onlyIfNotEquippedOrNotInDrawers, bool favorLockedOnes) => null;
}
