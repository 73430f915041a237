/*
 * Builds the full list of abilities from rows that are spread over files by kind. It is a method,
 * so each call creates a new array, and the rows shown as properties make new entries too; whoever
 * must find the same entry again has to keep the result.
 */
namespace Quarnvale;

/// <remarks>
/// Every ability that callers offer, in the order of its making. The phone draws from lists in this order, so it is part of
/// what a seed means.
/// </remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// An entry put in anywhere but at the end shifts the ones behind it. SymbolChances_Lemon is at
    /// index 11; with a new row before it, it would be at 12, and the same random number would
    /// choose another ability.
    /// </summary>
    private static CatalogueEntry[] Catalogue() =>
    [
        ExtraSpace,
        JackpotIncreaseBase,
        TicketsPlus5,
        Discount1,
        RndCharmMod_Thrisk,
        RndCharmMod_SymbMult,
        RndCharmMod_PatMult,
        RndCharmMod_Obsessive,
        RndCharmMod_Gambler,
        RndCharmMod_Speculative,
        RechargeRedButtonPowerups,
        SymbolChances_Lemon,
        SymbolChances_Cherry,
        SymbolChances_Thrisk,
        SymbolChances_Bell,
        SymbolChances_Diamond,
        SymbolChances_Coins,
        SymbolChances_Seven,
        SymbolsValue_LemonAndCherry,
        SymbolsValue_ThriskAndBell,
        SymbolsValue_DiamondAndCoins,
        SymbolsValue_Seven,
        PatternsValue_3LessElements,
        PatternsValue_4MoreElements,
        EvilGeneric_ShinyObjects,
        EvilGeneric_DoubleThrisksButMoney0,
        EvilGeneric_2FreeItemsTicketsZero,
        EvilGeneric_TakeOtherAbilitiesButDeviousMod,
        EvilGeneric_DoubleCoinsTicketsZero,
        EvilHalvenChances_LemonAndCherry,
        EvilHalvenChances_ThriskAndBell,
        EvilHalvenChances_DiamondCoinsAndSeven,
        HolyGeneric_MultiplierSymbols_1,
        HolyGeneric_MultiplierPatterns_1,
        HolyGeneric_ReduceChargesNeeded_ForRedButtonCharms,
        HolyGeneric_ModifyStoreCharms_Make1Free,
        HolyGeneric_PatternsRepetitionIncrase,
        HolyGeneric_SpawnSacredCharm,
        HolyPatternsValue_3LessElements,
        HolyPatternsValue_4MoreElements,
        GraftDlc_EvilSpawnEvilCharm,
    ];
}
