namespace Quarnvale;

/// <remarks>Charms that raise what symbols and patterns are worth.</remarks>
public sealed partial class PowerupScript
{
    // Mushrooms

    public static long ShroomsBonusGet(SymbolScript.Kind symbolKind) => 0;

    public static int ShroomsRawBonusGet() => 0;

    private static void PFunc_OnEquip_Shrooms(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Shrooms(PowerupScript powerup) { }

    private static void Trigger_Shrooms() { }

    private static void ShroomsReset() { }

    // Rorschach

    public static double RorschachBonusMultiplierGet() => 0;

    private static void PFunc_OnEquip_Rorschach(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Rorschach(PowerupScript powerup) { }

    private static void Trigger_Rorschach() { }

    private static void RorschachReset() { }

    // LocomotiveSteam

    public static long SteamLocomotive_SymbolsBonus_Get(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_SteamLocomotive(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_SteamLocomotive(PowerupScript powerup) { }

    private static void Trigger_SteamLocomotive() { }

    // LocomotiveDiesel

    public static double DieselLocomotive_PatternsBonus_Get(PatternScript.Kind patternKind) => 0;

    private static void PFunc_OnEquip_DieselLocomotive(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DieselLocomotive(PowerupScript powerup) { }

    private static void Trigger_DieselLocomotive() { }

    // ConsolationPrize

    public static long ConsolationPrizeBonusGet(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_ConsolationPrize(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ConsolationPrize(PowerupScript powerup) { }

    private static void TriggerConsolationPrize() { }

    // Pareidolia

    public static double PareidoliaBonusMultiplierGet(PatternScript.Kind patternKind) => 0;

    private static void PFunc_OnEquip_Pareidolia(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Pareidolia(PowerupScript powerup) { }

    private static void Trigger_Pareidolia() { }

    // AbstractPainting

    public static double AbstractPaintingBonusMultiplierGet(PatternScript.Kind patternKind) => 0;

    private static void PFunc_OnEquip_AbstractPainting(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_AbstractPainting(PowerupScript powerup) { }

    private static void Trigger_AbstractPainting() { }

    private static void AbstractPaintingReset() { }

    // Cigarettes

    public static BigInteger CigarettesGetSymbolBonus(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_Cigarettes(PowerupScript powerup) { }

    // SevenSinsStone

    private static void PFunc_OnEquip_7SinsStone(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_7SinsStone(PowerupScript powerup) { }

    private static void Trigger_7SinsStone() { }

    // Necklace

    public static int NecklaceBonusGet(bool considerEquippedState) => 0;

    // FruitBasket

    public static int FruitBasketBonusGet() => 0;

    private static void PFunc_OnEquip_FruitBasket(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_FruitBasket(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_FruitBasket(PowerupScript powerup) { }

    private static void FrutiBasket_OnRoundStart() { }

    private static void FrutiBasket_OnRoundEnd() { }

    // BrokenCalculator

    public static bool BrokenCalculatorIsActive() => _brokenCalculatorIsActive;

    private static void PFunc_OnEquip_BrokenCalculator(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BrokenCalculator(PowerupScript powerup) { }

    private static void BrokenCalculatorTriggerTry() { }

    private static void BrokenCalculatorReset() { }

    // AllIn

    public static long AllIn_MultiplierBonusGet(bool considerEquippedState) => 0;

    public static void AllIn_TryTriggeringAnimation() { }

    // Garbage

    public static long Garbage_MultiplierBonusGet(bool considerEquippedState) => 0;
}
