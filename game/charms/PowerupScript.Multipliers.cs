using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that raise the multipliers, help in the store, or act when a deadline ends.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Hourglass => new(
        Identifier.Hourglass, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOURGLASS")
    {
        Template = "Powerup Hourglass",
        Hears = [Hook.DeadlinePaid(Trigger_Hourglass)],
    };

    public static int Hourglass_SymbolsMultiplierBonusGet(bool considerEquippedState) => 0;

    public static int Hourglass_PatternsMultiplierBonusGet(bool considerEquippedState) => 0;

    private static void Trigger_Hourglass() { }

    /// <summary>Each ring raises the symbols multiplier by one for the rest of the run, also after the bell has left.</summary>
    private static CatalogueEntry RingBell => new(
        Identifier.RingBell, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_RING_BELL")
    {
        Template = "Powerup Ring Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_RING_BELL",
        Hears = [Hook.RedButton(RingBell_RedButtonCallback_OnPress, Timing.noTiming)],
    };

    public static long RingBell_BonusGet() => GameplayData.Powerup_RingBell_Bonus_Get();

    private static void RingBell_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        GameplayData.Powerup_RingBell_Bonus_Set(GameplayData.Powerup_RingBell_Bonus_Get() + 1);
        PlayTriggeredAnimation(powerup);
    }

    private static CatalogueEntry DarkLotus => new(
        Identifier.DarkLotus, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL, "POWERUP_NAME_BLACK_LOTUS")
    {
        Template = "Powerup Dark Lotus",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BLACK_LOTUS",
    };

    public static long DarkLotus_MultiplierBonus_Get(bool considerEquippedState) => 0;

    private static CatalogueEntry VoiceMailTape => new(
        Identifier.VoiceMailTape, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_VOICEMAIL_TAPE")
    {
        Template = "Powerup VoiceMail Tape",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_VOICEMAIL_TAPE",
    };

    public static long VoiceMail_MultiplierBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry ShoppingCart => new(
        Identifier.ShoppingCart, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_SHOPPING_KART")
    {
        Template = "Powerup Shopping Kart",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_SHOPPING_KART",
    };

    public static long ShoppingCart_MultiplierBonusGet(bool considerEquippedState) => 0;

    public static void ShoppingCart_TriggerAtDeadlineBegin() { }

    private static CatalogueEntry TheCollector => new(
        Identifier.TheCollector, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_THE_COLLECTOR")
    {
        Template = "Powerup The Collector",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THE_COLLECTOR",
    };

    public static int TheCollector_MultiplierGet(bool considerEquippedState) => 0;

    private static CatalogueEntry FideltyCard => new(
        Identifier.FideltyCard, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_FIDELTY_CARD")
    {
        Template = "Powerup Fidelty Card",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FIDELTY_CARD",
        OnEquip = PFunc_OnEquip_FideltyCard,
        OnUnequip = PFunc_OnUnequip_FideltyCard,
    };

    public static int FideltyCard_DiscountGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_FideltyCard(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_FideltyCard(PowerupScript powerup) { }

    private static CatalogueEntry ThriskPot => new(
        Identifier.ThriskPot, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_THRISKPOT")
    {
        Template = "Powerup ThriskPot",
        Hears = [Hook.DeadlineBonus(Trigger_ThriskPot)],
    };

    public static long ThriskPotTicketsBonus(bool considerEquippedState, bool rewardTime) => 0;

    private static void Trigger_ThriskPot() { }

    private static CatalogueEntry ThriskBell => new(
        Identifier.ThriskBell, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKBELL")
    {
        Template = "Powerup Thrisk Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THRISKBELL",
        Hears = [Hook.PatternsScored(Trigger_ThriskBell)],
    };

    private static void Trigger_ThriskBell() { }

    private static CatalogueEntry CrowBar => new(
        Identifier.CrowBar, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_CROWBAR")
    {
        Template = "Powerup CrowBar",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CROWBAR",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_CrowBar,
    };

    private static void PFunc_OnEquip_CrowBar(PowerupScript powerup) { }

    private static CatalogueEntry CardboardHouse => new(
        Identifier.CardboardHouse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CARDBOARD_HOUSE")
    {
        Template = "Powerup Cardboard House",
        UnlockMissionKey = "POWERUP_UNLOCK_CARDBOARD_HOUSE",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_ONCE,
        OnEquip = PFunc_OnEquip_CardboardHouse,
    };

    private static void PFunc_OnEquip_CardboardHouse(PowerupScript powerup) { }

    private static CatalogueEntry MusicTape => new(
        Identifier.MusicTape, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_HIGH, "POWERUP_NAME_MUSIC_TAPE")
    {
        Template = "Powerup Music Tape",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_MUSIC_TAPE",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_MusicTape,
    };

    private static void PFunc_OnEquip_MusicTape(PowerupScript powerup) { }

    private static CatalogueEntry WeirdClock => new(
        Identifier.WeirdClock, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_BACKWARDS_CLOCK")
    {
        Template = "Powerup Weird Clock",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BACKWARDS_CLOCK",
        Hears = [Hook.RedButton(WeirdClock_RedButtonCallback_OnPress, Timing.noTiming), Hook.ButtonFired(WeirdClockThrowAwayCheck)],
    };

    public static bool WeirdClockActivationsLimitReached() => false;

    public static void WeirdClockDeadlineReset() { }

    private static void WeirdClock_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void WeirdClockThrowAwayCheck() { }

    private static CatalogueEntry ThrisksLandPatch => new(
        Identifier.ThrisksLandPatch, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_THRISK_LAND_PATCH")
    {
        Template = "Powerup Thrisks Land Patch",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LAND_PATCH",
        Hears = [Hook.RoundEnds(FieldOfThrisks_Trigger)],
    };

    private static void FieldOfThrisks_Trigger() { }

    private static CatalogueEntry ElectricityCounter => new(
        Identifier.ElectricityCounter, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL_HIGH,
        "POWERUP_NAME_ELECTRICITY_METER")
    {
        Template = "Powerup Electricity Meter",
        UnlockMissionKey = "POWERUP_UNLOCK_ELECTRICITY_METER",
    };

    public static void ElectrcityCounter_TryRecharge() { }

    private static CatalogueEntry PotatoPower => new(
        Identifier.PotatoPower, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POTATO_BATTERY")
    {
        Template = "Powerup Potato Power",
        UnlockMissionKey = "POWERUP_UNLOCK_POTATO_BATTERY",
        Hears = [Hook.SpinCounted(Trigger_PotatoPower)],
    };

    private static void Trigger_PotatoPower() { }
}
