namespace Quarnvale;

/// <remarks>Charms that raise what symbols and patterns are worth.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Mushrooms => new(
        Identifier.Mushrooms, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MUSHROOM")
    {
        Template = "Powerup Mushrooms",
        Hears = [Hook.PatternsScored(Trigger_Shrooms), Hook.RoundEnds(ShroomsReset)],
        OnUnequip = static _ => ShroomsReset(),
    };

    public static long ShroomsBonusGet(SymbolScript.Kind symbolKind) => 0;

    public static int ShroomsRawBonusGet() => 0;

    private static void Trigger_Shrooms() { }

    private static void ShroomsReset() { }

    private static CatalogueEntry Rorschach => new(
        Identifier.Rorschach, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RORSCHACH")
    {
        Template = "Powerup Rorschach",
        Hears = [Hook.PatternsScored(Trigger_Rorschach), Hook.RoundEnds(RorschachReset)],
        OnUnequip = static _ => RorschachReset(),
    };

    public static double RorschachBonusMultiplierGet() => 0;

    private static void Trigger_Rorschach() { }

    private static void RorschachReset() { }

    private static CatalogueEntry LocomotiveSteam => new(
        Identifier.LocomotiveSteam, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_STEAM")
    {
        Template = "Powerup Locomotive Steam",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_STEAM",
        Hears = [Hook.SpinCounted(Trigger_SteamLocomotive)],
    };

    public static long SteamLocomotive_SymbolsBonus_Get(SymbolScript.Kind symbolKind) => 0;

    private static void Trigger_SteamLocomotive() { }

    private static CatalogueEntry LocomotiveDiesel => new(
        Identifier.LocomotiveDiesel, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_DIESEL")
    {
        Template = "Powerup Locomotive Diesel",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_DIESEL",
        Hears = [Hook.SpinCounted(Trigger_DieselLocomotive)],
    };

    public static double DieselLocomotive_PatternsBonus_Get(PatternScript.Kind patternKind) => 0;

    private static void Trigger_DieselLocomotive() { }

    private static CatalogueEntry ConsolationPrize => new(
        Identifier.ConsolationPrize, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CONSOLATION_PRIZE")
    {
        Template = "Powerup Consolation Prize",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CONSOLATION_PRIZE",
        Hears = [Hook.PatternsScored(TriggerConsolationPrize)],
    };

    public static long ConsolationPrizeBonusGet(SymbolScript.Kind symbolKind) => 0;

    private static void TriggerConsolationPrize() { }

    private static CatalogueEntry Pareidolia => new(
        Identifier.Pareidolia, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_CHEAP, "POWERUP_NAME_PARIDOLIA")
    {
        Template = "Powerup Pareidolia",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PARIDOLIA",
        Hears = [Hook.PatternsScored(Trigger_Pareidolia)],
    };

    public static double PareidoliaBonusMultiplierGet(PatternScript.Kind patternKind) => 0;

    private static void Trigger_Pareidolia() { }

    private static CatalogueEntry AbstractPainting => new(
        Identifier.AbstractPainting, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ABSTRACT_PAINTING")
    {
        Template = "Powerup Abstract Painting",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_ABSTRACT_PAINTING",
        Hears = [Hook.PatternsScored(Trigger_AbstractPainting), Hook.RoundEnds(AbstractPaintingReset)],
        OnUnequip = static _ => AbstractPaintingReset(),
    };

    public static double AbstractPaintingBonusMultiplierGet(PatternScript.Kind patternKind) => 0;

    private static void Trigger_AbstractPainting() { }

    private static void AbstractPaintingReset() { }

    private static CatalogueEntry Cigarettes => new(
        Identifier.Cigarettes, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_CIGARETTES")
    {
        Template = "Powerup Cigarettes",
        UnlockMissionKey = "POWERUP_UNLOCK_CIGARETTES",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_Cigarettes,
    };

    public static BigInteger CigarettesGetSymbolBonus(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_Cigarettes(PowerupScript powerup) { }

    private static CatalogueEntry SevenSinsStone => new(
        Identifier.SevenSinsStone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAP, "POWERUP_NAME_7_SINS_STONE")
    {
        Template = "Powerup Seven Sins Stone",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_7_SINS_STONE",
        Hears = [Hook.ReelsStopped(Trigger_7SinsStone)],
    };

    private static void Trigger_7SinsStone() { }

    private static CatalogueEntry Necklace => new(
        Identifier.Necklace, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_WIFE_NECKLACE")
    {
        Template = "Powerup Necklace",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WIFE_NECKLACE",
    };

    public static int NecklaceBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry FruitBasket => new(
        Identifier.FruitBasket, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_FRUIT_BASKET")
    {
        Template = "Powerup Fruit Basket",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FRUIT_BASKET",
        Hears = [Hook.RoundBegins(FrutiBasket_OnRoundStart), Hook.RoundEnds(FrutiBasket_OnRoundEnd)],
        OnThrowAway = PFunc_OnThrowAway_FruitBasket,
    };

    public static int FruitBasketBonusGet() => 0;

    private static void PFunc_OnThrowAway_FruitBasket(PowerupScript powerup) { }

    private static void FrutiBasket_OnRoundStart() { }

    private static void FrutiBasket_OnRoundEnd() { }

    private static CatalogueEntry BrokenCalculator => new(
        Identifier.BrokenCalculator, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_BROKEN_CALCULATOR")
    {
        Template = "Powerup Broken Calculator",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BROKEN_CALCULATOR",
        Hears = [Hook.GridDecided(BrokenCalculatorTriggerTry), Hook.SpinEnds(BrokenCalculatorReset)],
        OnUnequip = static _ => BrokenCalculatorReset(),
    };

    public static bool BrokenCalculatorIsActive() => _brokenCalculatorIsActive;

    private static void BrokenCalculatorTriggerTry() { }

    private static void BrokenCalculatorReset() { }

    // AllIn

    public static long AllIn_MultiplierBonusGet(bool considerEquippedState) => 0;

    public static void AllIn_TryTriggeringAnimation() { }

    // Garbage

    public static long Garbage_MultiplierBonusGet(bool considerEquippedState) => 0;
}
