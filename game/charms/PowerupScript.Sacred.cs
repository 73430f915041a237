using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that only holy callers give.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry _999_AngelHand => new(
        Identifier._999_AngelHand, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ANGEL_HAND")
    {
        Template = "Powerup Angel Hand",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.RedButton(AngelHand_RedButtonCallback_OnPress, Timing.perRound), Hook.RoundEnds(AngelHand_RemovePatterns)],
        OnUnequip = static _ => AngelHand_RemovePatterns(),
    };

    private static void AngelHand_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void AngelHand_RemovePatterns() { }

    private static CatalogueEntry _999_EyeOfGod => new(
        Identifier._999_EyeOfGod, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_EYE_OF_GOD")
    {
        Template = "Powerup Eye Of God",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(EyeOfGodTrigger)],
    };

    private static void EyeOfGodTrigger() { }

    private static CatalogueEntry _999_HolySpirit => new(
        Identifier._999_HolySpirit, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HOLY_SPIRIT")
    {
        Template = "Powerup Holy Spirit",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(HolySpiritTrigger)],
    };

    private static void HolySpiritTrigger() { }

    private static CatalogueEntry _999_SacredHeart => new(
        Identifier._999_SacredHeart, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SACRED_HEART")
    {
        Template = "Powerup Sacred Heart",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static bool SacredHeart_EvaluateNoChargeConsumption() => false;

    private static CatalogueEntry _999_Aureola => new(
        Identifier._999_Aureola, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HALO")
    {
        Template = "Powerup Aureola",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    private static CatalogueEntry _999_TheBlood => new(
        Identifier._999_TheBlood, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BLOOD")
    {
        Template = "Powerup The Blood",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    private static CatalogueEntry _999_TheBody => new(
        Identifier._999_TheBody, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BODY")
    {
        Template = "Powerup The Body",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    private static CatalogueEntry _999_Eternity => new(
        Identifier._999_Eternity, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ETERNITY")
    {
        Template = "Powerup Eternity",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(EternityTrigger), Hook.RoundEnds(EternityReset)],
        OnUnequip = static _ => EternityReset(),
    };

    public static int EternityRepetitionsCounterGet() => eternityRepetitionsCounter;

    private static void EternityTrigger() { }

    private static void EternityReset() { }

    private static CatalogueEntry _999_AdamsRibcage => new(
        Identifier._999_AdamsRibcage, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ADAMS_RIBCAGE")
    {
        Template = "Powerup Adams Ribcage",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(AdamsRibCageTrigger), Hook.RoundEnds(AdamsRibCageReset)],
        OnUnequip = static _ => AdamsRibCageReset(),
    };

    public static long AdamsRibCage_PatternsMultiplierBonusGet(bool considerEquippedState) => 1;

    private static void AdamsRibCageTrigger() { }

    private static void AdamsRibCageReset() { }

    private static CatalogueEntry _999_OphanimWheels => new(
        Identifier._999_OphanimWheels, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_OPHANIM_WHEELS")
    {
        Template = "Powerup Ophanim Wheels",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(OphanimWheelsTrigger), Hook.ReelsStopped(OphanimWheels_TransformJackpotCheck)],
        OnUnequip = PFunc_OnUnequip_OphanimWheels,
    };

    public static int OphanimWheels_JackpotsBookedGet(bool decreaseCounter) => 0;

    private static void PFunc_OnUnequip_OphanimWheels(PowerupScript powerup) { }

    private static void OphanimWheelsTrigger() { }

    private static void OphanimWheels_TransformJackpotCheck() { }
}
