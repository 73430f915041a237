/*
 * Reads and changes the symbols of the current run, their coin values and their chances. The
 * available symbols come from the run behind Instance, while the orders by value and by chance,
 * with their top and bottom lists, come from members of the class itself. SymbolsAvailable_GetAll
 * makes no copy of the run's list, so editing the result edits the run. Without a run it gives a
 * new empty list.
 */
namespace Quarnvale;

/// <summary>Which symbols the reels show, what they are worth and how often they come.</summary>
public sealed partial class GameplayData
{
    /// <summary>The run's own list, in draw order.</summary>
    public static List<SymbolScript.Kind> SymbolsAvailable_GetAll(bool sanityCheck) => Instance?.symbolsAvailable ?? [];

    public static void SymbolsAvilable_Add(SymbolScript.Kind kind) { }

    public static void SymbolsAvilable_Remove(SymbolScript.Kind kind) { }

    public static void SymbolsAvailable_OrderByBasicCoinsValue() { }

    public static int Symbol_CoinsValue_GetBasic(SymbolScript.Kind kind) => 0;

    public static BigInteger Symbol_CoinsValueExtra_Get(SymbolScript.Kind kind) => 0;

    public static void Symbol_CoinsValueExtra_Set(SymbolScript.Kind kind, BigInteger value) { }

    public static void Symbol_CoinsValueExtra_Add(SymbolScript.Kind kind, BigInteger value) { }

    public static void Symbol_CoinsValueExtra_Reset(SymbolScript.Kind kind) { }

    public static BigInteger Symbol_CoinsOverallValue_Get(SymbolScript.Kind kind) => 1;

    public static float Symbol_Chance_GetBasic(SymbolScript.Kind kind) => 0;

    public static float Symbol_Chance_Get(SymbolScript.Kind kind, bool considerPowerups, bool considerScratchAndWin) => 1;

    /// <summary>
    /// GameplayMaster compares this with 60 for an achievement, so the scale is 0 to 100.
    /// </summary>
    public static float Symbol_Chance_GetAsPercentage(SymbolScript.Kind kind, bool considerPowerups, bool considerScratchAndWin) => 0;

    public static void Symbol_Chance_Set(SymbolScript.Kind kind, float value) { }

    public static void Symbol_Chance_Add(SymbolScript.Kind kind, float value) { }

    public static SymbolScript.Kind Symbol_GetRandom_BasedOnSymbolChance() => SymbolScript.Kind.lemon;

    public static void SymbolsValueList_Order() { }

    /// <summary>
    /// Passed on without a copy made here, as are the other ordered lists below. Treat the result
    /// as read-only, for sorting or clearing it could disturb whoever reads the same list.
    /// </summary>
    public static List<SymbolScript.Kind> SymbolsValueList_Get() => _symbolsOrderedByHighestValueToLowest;

    public static List<SymbolScript.Kind> MostValuableSymbols_GetList() => _mostValuableSymbols;

    public static List<SymbolScript.Kind> LeastValuableSymbols_GetList() => _leastValuableSymbols;

    public static void SymbolsChanceList_Order() { }

    public static List<SymbolScript.Kind> SymbolsChanceList_Get() => _symbolsOrderedByHighestChanceToLowest;

    /// <summary>
    /// HighestSymbolChance in GameplayMaster reads the same member directly and looks at the first
    /// entry alone, so what stands first matters there.
    /// </summary>
    public static List<SymbolScript.Kind> MostProbableSymbols_GetList() => _mostProbableSymbols;

    public static List<SymbolScript.Kind> LeastProbableSymbols_GetList() => _leastProbableSymbols;

    /// <summary>
    /// One is neutral: a symbol's value multiplied by it stays the same.
    /// </summary>
    public static BigInteger AllSymbolsMultiplierGet(bool considerPowerups) => 1;

    public static void AllSymbolsMultiplierSet(BigInteger value) { }

    public static void AllSymbolsMultiplierAdd(BigInteger value) { }

    public static void allSymbolsMultiplierReset() { }
}
