namespace Quarnvale;

/// <remarks>Charms that raise the multipliers, help in the store, or act when a deadline ends.</remarks>
public sealed partial class PowerupScript
{
    // Hourglass

    public static int Hourglass_SymbolsMultiplierBonusGet(bool considerEquippedState) => 0;

    public static int Hourglass_PatternsMultiplierBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_Hourglass(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Hourglass(PowerupScript powerup) { }

    private static void Trigger_Hourglass() { }

    // RingBell

    public static long RingBell_BonusGet() => 0;

    private static void PFunc_OnEquip_RingBell(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_RingBell(PowerupScript powerup) { }

    private static void RingBell_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // DarkLotus

    public static long DarkLotus_MultiplierBonus_Get(bool considerEquippedState) => 0;

    // VoiceMailTape

    public static long VoiceMail_MultiplierBonusGet(bool considerEquippedState) => 0;

    // ShoppingCart

    public static long ShoppingCart_MultiplierBonusGet(bool considerEquippedState) => 0;

    public static void ShoppingCart_TriggerAtDeadlineBegin() { }

    // TheCollector

    public static int TheCollector_MultiplierGet(bool considerEquippedState) => 0;

    // FideltyCard

    public static int FideltyCard_DiscountGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_FideltyCard(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_FideltyCard(PowerupScript powerup) { }

    // ThriskPot

    public static long ThriskPotTicketsBonus(bool considerEquippedState, bool rewardTime) => 0;

    private static void PFunc_OnEquip_ThriskPot(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ThriskPot(PowerupScript powerup) { }

    private static void Trigger_ThriskPot() { }

    // ThriskBell

    private static void PFunc_OnEquip_ThriskBell(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ThriskBell(PowerupScript powerup) { }

    private static void Trigger_ThriskBell() { }

    // CrowBar

    private static void PFunc_OnEquip_CrowBar(PowerupScript powerup) { }

    // CardboardHouse

    private static void PFunc_OnEquip_CardboardHouse(PowerupScript powerup) { }

    // MusicTape

    private static void PFunc_OnEquip_MusicTape(PowerupScript powerup) { }

    // WeirdClock

    public static bool WeirdClockActivationsLimitReached() => false;

    public static void WeirdClockDeadlineReset() { }

    private static void PFunc_OnEquip_WeirdClock(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_WeirdClock(PowerupScript powerup) { }

    private static void WeirdClock_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void WeirdClockThrowAwayCheck() { }

    // ThrisksLandPatch

    private static void PFunc_OnEquip_FieldOfThrisks(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_FieldOfThrisks(PowerupScript powerup) { }

    private static void FieldOfThrisks_Trigger() { }

    // ElectricityCounter

    public static void ElectrcityCounter_TryRecharge() { }

    // PotatoPower

    private static void PFunc_OnEquip_PotatoPower(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PotatoPower(PowerupScript powerup) { }

    private static void Trigger_PotatoPower() { }
}
