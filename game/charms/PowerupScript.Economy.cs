namespace Quarnvale;

/// <remarks>Charms of money and room, and those that feed the red button.</remarks>
public sealed partial class PowerupScript
{
    // MoneyBriefCase

    private static void PFunc_OnEquip_MoneyBriefCase(PowerupScript powerup) { }

    // ThriskVoucher

    private static void PFunc_OnEquip_ThriskVoucher(PowerupScript powerup) { }

    // CarBattery

    private static void PFunc_OnEquip_CarBattery(PowerupScript powerup) { }

    // FortuneCookie

    private static void PFunc_OnEquip_FortuneCookie(PowerupScript powerup) { }

    // Stonks

    public static float StonksInterestBonusGet(bool considerEquippedState) => 0;

    // GrandmasPurse

    public static int GrandmasPurse_ExtraInterestGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_GrandmasPurse(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_GrandmasPurse(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_GrandmasPurse(PowerupScript powerup) { }

    private static void PFunc_GrandmasPurse_OnInterestPost() { }

    // CrankGenerator

    private static void PFunc_OnEquip_CrankGenerator(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CrankGenerator(PowerupScript powerup) { }

    private static void Trigger_CrankGenerator() { }

    // SuperCapacitor

    private static void PFunc_OnEquip_SuperCapacitor(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_SuperCapacitor(PowerupScript powerup) { }

    private static void Trigger_SuperCapacitor() { }

    // Megaphone

    public static int Megaphone_SpaceMalusGet(bool considerEquippedState) => 0;

    public static int Megaphone_PickMultiplierBonusGet(bool considerEquippedState) => 0;

    // DearDiary

    private static void PFunc_OnEquip_DearDiary(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DearDiary(PowerupScript powerup) { }

    // Button2X

    public static int Button2x_SpaceMalusGet(bool considerEquippedState) => 0;

    public static int Button2X_ActivationsMultiplierBonusGet(bool considerEquippedState) => 0;

    // HouseContract

    public static int HouseContractBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_HouseContract(PowerupScript powerup) { }

    // Wolf

    public static void WolfTrigger(bool considerEquippedState, PowerupScript powerup) { }
}
