namespace Quarnvale;

/// <remarks>Equipping charms, putting them in drawers, and throwing them away.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsEquipped(Identifier identifier) => false;

    /// <summary>The index of the drawer, or -1.</summary>
    public static int IsInDrawer(Identifier identifier) => -1;

    public static bool IsNotBought(Identifier identifier) => false;

    /// <summary>Unlocked and empty.</summary>
    public static bool IsDrawerAvailable(int drawerIndex) => false;

    public static bool ThrowAwayCanTriggerEffects_Get() => throwAwayCanTriggerEffects;

    public static void ThrowAwayCanTriggerEffects_Set(bool value) => throwAwayCanTriggerEffects = value;

    /// <summary>False when there is no room for it.</summary>
    public static bool Equip(Identifier identifier, bool isInitializationCall, bool putInNotBoughtListIfFull) => false;

    public static void EquipFlag_IgnoreSpaceCondition() => equipFlag_DontCheckForSpace = true;

    /// <summary>Into the first free drawer when the index is -1.</summary>
    public static bool PutInDrawer(Identifier identifier, bool isInitializationCall, int desiredDrawerIndex) => false;

    public static bool PutInDrawer_Quick(Identifier identifier) => PutInDrawer(identifier, false, -1);

    public static bool ThrowAway(Identifier identifier, bool isInitializationCall) => false;

    public static void SuppressThrowAwaySound() => _suppressThrowAwaySound = true;

    public static void SuppressThrowAwayAnimation() => _suppressThrowAwayAnimation = true;

    public static void SuppressThrowAwayLogic() => _suppressThrowAwayStaticLogic = true;

    public void Ban_AddReason(string reason) => bannedReasons.Add(reason);

    public void Ban_RemoveReason(string reason) => bannedReasons.Remove(reason);
}
