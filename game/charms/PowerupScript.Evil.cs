namespace Quarnvale;

/// <remarks>Charms that only evil callers give: strong, and each with its price.</remarks>
public sealed partial class PowerupScript
{
    // _666_Sloth

    public static float EvilCharms_Sloth_BonusGet(SymbolScript.Kind symbolKind, bool considerEquippedState) => 0;

    // _666_Limbo

    public static void Limbo_ResetOnDeadlineEnd() { }

    private static void PFunc_OnEquip_Limbo(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Limbo(PowerupScript powerup) { }

    private static void Limbo_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // _666_Lover1

    public static float Lover1_GetChance(bool considerEquippedState) => 0;

    // _666_Lover2

    public static float Lover2_GetChance(bool considerEquippedState) => 0;

    // _666_Gluttony

    private static void PFunc_OnEquip_Gluttony(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Gluttony(PowerupScript powerup) { }

    private static void GluttonyTrigger() { }

    // _666_Avarice

    public static float Avarice_InterestsSymbModBonus(bool considerEquippedState) => 0;

    public static float Avarice_666Chance(bool considerEquippedState) => 0;

    // _666_Rage

    private static void OnEquip_Rage(PowerupScript powerup) { }

    private static void OnUnequip_Rage(PowerupScript powerup) { }

    private static void TriggerRage() { }

    // _666_Heresy

    public static float Heresy_RevengeModChance() => 0;

    public static float Heresy_666IncreaseChance() => 0;

    // _666_Violence

    public static float Violence_RevengeModChance() => 0;

    // _666_Fraud

    private static void OnEquip_Fraud(PowerupScript powerup) { }

    private static void OnUneuip_Fraud(PowerupScript powerup) { }

    private static void OnDrawer_Fraud(PowerupScript powerup) { }

    private static void OnThrowAway_Fraud(PowerupScript powerup) { }

    // _666_Treachery

    public static bool Treachery_TriggerCheck() => false;
}
