using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms whose value grows while they are kept.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry GiantShroom => new(
        Identifier.GiantShroom, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_GIGA_SHROOM")
    {
        Template = "Powerup Giant Shroom",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GIGA_SHROOM",
        Hears = [Hook.PatternsScored(Trigger_GiantShroom)],
    };

    public static BigInteger GiantShroom_MultiplierBonusGet(SymbolScript.Kind kind) => 0;

    public static void GiantShroom_DeadlineEndReset() { }

    private static void Trigger_GiantShroom() { }

    private static CatalogueEntry VineSoupShroom => new(
        Identifier.VineSoupShroom, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_VINESOUP_SHROOM")
    {
        Template = "Powerup Vine Soup",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_VINESOUP_SHROOM",
        Hears = [Hook.PatternsScored(Trigger_VineShroom), Hook.RoundEnds(VineShroomsReset)],
        OnUnequip = static _ => VineShroomsReset(),
    };

    public static BigInteger VineShroomsBonusGet_Min0(SymbolScript.Kind symbolKind) => 0;

    private static void Trigger_VineShroom() { }

    private static void VineShroomsReset() { }

    private static void VinesoupDictEnsure() { }

    private static CatalogueEntry Calendar => new(
        Identifier.Calendar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_CALENDAR")
    {
        Template = "Powerup Calendar",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CALENDAR",
    };

    public static BigInteger Calendar_GetSymbolsMultiplierBonus(bool considerEquippedState) => 0;

    public static void Calendar_IncreaseBonus(bool considerEquippedState, int roundsSkipped) { }

    private static CatalogueEntry Wallet => new(
        Identifier.Wallet, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_WALLET")
    {
        Template = "Powerup Wallet",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WALLET",
    };

    public static long Wallet_PatternsMultiplierBonus(bool considerEquippedState) => 0;

    private static CatalogueEntry ThriskPet => new(
        Identifier.ThriskPet, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKPET")
    {
        Template = "Powerup ThriskPet",
    };

    public static long ThriskPetSymbolsMultiplierBonus(bool considerEquippedState) => 0;

    private static CatalogueEntry Pentacle => new(
        Identifier.Pentacle, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_PENTACLE")
    {
        Template = "Powerup Pentacle",
        Hears = [Hook.PatternsScored(Trigger_Pentacle)],
    };

    public static int PentacleBonusGet(bool considerEquippedState) => 0;

    private static void Trigger_Pentacle() { }

    private static CatalogueEntry TarotDeck => new(
        Identifier.TarotDeck, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_TAROT_DECK")
    {
        Template = "Powerup Tarot Deck",
        Hears = [Hook.AnimationEnds(Trigger_TarotDeck), Hook.SpinEnds(PFunc_OnSpinEnd_TarotDeck)],
    };

    public static BigInteger TarotDeckRewardGet(bool considerEquippedState) => 0;

    private static void Trigger_TarotDeck(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void PFunc_OnSpinEnd_TarotDeck() { }

    private static CatalogueEntry PoopBeetle => new(
        Identifier.PoopBeetle, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_POOP_BEETLE")
    {
        Template = "Powerup Stercoraro",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DUNG_BEETLE",
        Hears = [Hook.CharmThrownAway(Trigger_PoopBeetle)],
    };

    public static BigInteger PoopBeetle_ExtraCoinsForAllSymbolsGet(bool considerEquippedState, SymbolScript.Kind symbolKind) => 0;

    private static void Trigger_PoopBeetle(PowerupScript powerup) { }

    /// <summary>Pays the interest of a round for every spin of three patterns.</summary>
    private static CatalogueEntry LuckyCat => new(
        Identifier.LuckyCat, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_LUCKY_CAT")
    {
        Template = "Powerup Lucky Cat",
        Hears = [Hook.PatternsScored(Trigger_LuckyCat)],
    };

    public static BigInteger _LuckyCatBonusCoinsGet() =>
        GameplayData.InterestEarnedHypotetically() * (BigInteger)((double)GameplayData.PowerupCoinsMultiplierGet() * 100) / 100;

    private static void Trigger_LuckyCat()
    {
        if (CatPays(Identifier.LuckyCat, leastPatterns: 3, _LuckyCatBonusCoinsGet()))
            Data.GameData.inst!.UnlockSteps_LuckyCatFat++;
    }

    private static bool CatPays(Identifier cat, int leastPatterns, BigInteger coins)
    {
        if (SlotMachineScript.GetPatternsCount() < leastPatterns)
            return false;
        SlotMachineScript.SpinExtraCoinsAdd(coins);
        PlayTriggeredAnimation(cat);
        return true;
    }

    /// <summary>Twice the interest, for seven patterns.</summary>
    private static CatalogueEntry LuckyCatFat => new(
        Identifier.LuckyCatFat, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_LUCKY_CAT_FAT")
    {
        Template = "Powerup Chonky Cat",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_FAT",
        Hears = [Hook.PatternsScored(Trigger_LuckyCatFat)],
    };

    public static BigInteger _LuckyCatFatBonusCoinsGet() => _LuckyCatBonusCoinsGet() * 2;

    private static void Trigger_LuckyCatFat()
    {
        if (CatPays(Identifier.LuckyCatFat, leastPatterns: 7, _LuckyCatFatBonusCoinsGet()))
            Data.GameData.inst!.UnlockSteps_LuckyCatSwole++;
    }

    /// <summary>Four times the interest, for fifteen patterns.</summary>
    private static CatalogueEntry LuckyCatSwole => new(
        Identifier.LuckyCatSwole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL, "POWERUP_NAME_LUCKY_CAT_SWOLE")
    {
        Template = "Powerup Swole Cat",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_SWOLE",
        Hears = [Hook.PatternsScored(Trigger_LuckyCatSwole)],
    };

    public static BigInteger _LuckyCatSwoleBonusCoinsGet() => _LuckyCatBonusCoinsGet() * 4;

    private static void Trigger_LuckyCatSwole() =>
        CatPays(Identifier.LuckyCatSwole, leastPatterns: 15, _LuckyCatSwoleBonusCoinsGet());

    private static CatalogueEntry GoldenHand_MidasTouch => new(
        Identifier.GoldenHand_MidasTouch, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_GOLDEN_HAND")
    {
        Template = "Powerup Golden Hand",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HAND",
        Hears = [Hook.RedButton(GoldenHandMidaTouch_RedButtonCallback_OnPress, Timing.perRound)],
    };

    public static int GoldenHandMidaTouch_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void GoldenHandMidaTouch_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry PoopJar => new(
        Identifier.PoopJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_POOP_JAR")
    {
        Template = "Powerup Poop Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_POOP_JAR",
        Hears = [Hook.RedButton(PoopJar_RedButtonCallback_OnPress, Timing.perRound)],
    };

    public static int PoopJar_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void PoopJar_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry PissJar => new(
        Identifier.PissJar, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_PISS_JAR")
    {
        Template = "Powerup Piss Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_PISS_JAR",
        Hears = [Hook.RedButton(PissJar_RedButtonCallback_OnPress, Timing.perRound)],
    };

    public static int PissJar_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void PissJar_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry ExpiredMedicines => new(
        Identifier.ExpiredMedicines, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAPEST, "POWERUP_NAME_EXPIRED_MEDICINES")
    {
        Template = "Powerup Expired Medicines",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EXPIRED_MEDICINES",
    };

    public static bool ExpiredMeds_SettingChancesToZeroForSymbol(SymbolScript.Kind symbolKind, bool considerEquippedState) => false;

    private static CatalogueEntry GrattaEVinci_ScratchAndWin => new(
        Identifier.GrattaEVinci_ScratchAndWin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_GRATTA_E_VINCI")
    {
        Template = "Powerup Gratta e Vinci",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GRATTA_E_VINCI",
    };

    public static float ScratchAndWin_ChanceBonusGet(bool considerEquippedState, SymbolScript.Kind symbolKind) => 0;
}
