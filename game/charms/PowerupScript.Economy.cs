namespace Quarnvale;

/// <remarks>Charms of money and room, and those that feed the red button.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry MoneyBriefCase => new(
        Identifier.MoneyBriefCase, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MONEY_BRIEF_CASE")
    {
        Template = "Powerup Brief Case",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_MoneyBriefCase,
    };

    private static void PFunc_OnEquip_MoneyBriefCase(PowerupScript powerup) { }

    private static CatalogueEntry ThriskVoucher => new(
        Identifier.ThriskVoucher, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_THRISK_VOUCHER")
    {
        Template = "Powerup Thrisk Voucher",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_ThriskVoucher,
    };

    private static void PFunc_OnEquip_ThriskVoucher(PowerupScript powerup) { }

    private static CatalogueEntry CarBattery => new(
        Identifier.CarBattery, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CAR_BATTERY")
    {
        Template = "Powerup Car Battery",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CAR_BATTERY",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_CarBattery,
    };

    private static void PFunc_OnEquip_CarBattery(PowerupScript powerup) { }

    private static CatalogueEntry FortuneCookie => new(
        Identifier.FortuneCookie, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FORTUNE_COOKIE")
    {
        Template = "Powerup Fortune Cookie",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_COOKIE",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_FortuneCookie,
    };

    private static void PFunc_OnEquip_FortuneCookie(PowerupScript powerup) { }

    private static CatalogueEntry Sardines => new(
        Identifier.Sardines, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_SARDINES")
    {
        Template = "Powerup Sardines",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SARDINES",
    };

    private static CatalogueEntry Stonks => new(
        Identifier.Stonks, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_STONKS")
    {
        Template = "Powerup Stonks",
    };

    public static float StonksInterestBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry GrandmasPurse => new(
        Identifier.GrandmasPurse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_GRANDMA_PURSE")
    {
        Template = "Powerup Grandma's Purse",
        Hears = [Hook.AfterInterest(PFunc_GrandmasPurse_OnInterestPost)],
        OnThrowAway = PFunc_OnThrowAway_GrandmasPurse,
    };

    public static int GrandmasPurse_ExtraInterestGet(bool considerEquippedState) => 0;

    private static void PFunc_OnThrowAway_GrandmasPurse(PowerupScript powerup) { }

    private static void PFunc_GrandmasPurse_OnInterestPost() { }

    private static CatalogueEntry CrankGenerator => new(
        Identifier.CrankGenerator, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CRANK_GENERATOR")
    {
        Template = "Powerup Crank Generator",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRANK_GENERATOR",
        Hears = [Hook.RoundEnds(Trigger_CrankGenerator)],
    };

    private static void Trigger_CrankGenerator() { }

    private static CatalogueEntry SuperCapacitor => new(
        Identifier.SuperCapacitor, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_SUPER_CAPACITOR")
    {
        Template = "Powerup Super Capacitor",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SUPER_CAPACITOR",
        Hears = [Hook.PatternsScored(Trigger_SuperCapacitor)],
    };

    private static void Trigger_SuperCapacitor() { }

    private static CatalogueEntry Megaphone => new(
        Identifier.Megaphone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_REALLY_HIGH, "POWERUP_NAME_MEGAPHONE")
    {
        Template = "Powerup Megaphone",
    };

    public static int Megaphone_SpaceMalusGet(bool considerEquippedState) => 0;

    public static int Megaphone_PickMultiplierBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry DearDiary => new(
        Identifier.DearDiary, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_DIARY")
    {
        Template = "Powerup Dear Diary",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DIARY",
        OnEquip = PFunc_OnEquip_DearDiary,
        OnUnequip = PFunc_OnUnequip_DearDiary,
    };

    private static void PFunc_OnEquip_DearDiary(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DearDiary(PowerupScript powerup) { }

    private static CatalogueEntry Button2X => new(
        Identifier.Button2X, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_2XBUTTON")
    {
        Template = "Powerup 2xButton",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_2XBUTTON",
    };

    public static int Button2x_SpaceMalusGet(bool considerEquippedState) => 0;

    public static int Button2X_ActivationsMultiplierBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry HouseContract => new(
        Identifier.HouseContract, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HOUSE_CONTRACT")
    {
        Template = "Powerup House Contract",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HOUSE_CONTRACT",
        OnEquip = PFunc_OnEquip_HouseContract,
    };

    public static int HouseContractBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_HouseContract(PowerupScript powerup) { }

    // Wolf

    public static void WolfTrigger(bool considerEquippedState, PowerupScript powerup) { }
}
