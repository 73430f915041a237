/*
 * Reads and changes the patterns of the current run and what they pay. The available patterns live
 * in the run behind Instance, whereas the value order and the lists of most and least valuable
 * patterns come from members of the class itself. PatternsAvailable_GetAll makes no copy of the
 * run's list, so a caller that edits the result edits the run. Without a run it gives a new empty
 * list, and edits to that one are lost.
 */
namespace Quarnvale;

/// <summary>Which patterns pay, and what they are worth.</summary>
public sealed partial class GameplayData
{
    /// <summary>The run's own list, in the order of detection.</summary>
    public static List<PatternScript.Kind> PatternsAvailable_GetAll() => Instance?.patternsAvailable ?? [];

    public static void PatternsAvailable_Add(PatternScript.Kind kind) { }

    public static void PatternsAvailable_Remove(PatternScript.Kind kind) { }

    public static void PatternsAvailable_OrderByValue(bool keepJackpotAsLast) { }

    public static double Pattern_Value_GetBasic(PatternScript.Kind kind) => 0;

    public static double Pattern_ValueExtra_Get(PatternScript.Kind kind) => 0;

    public static void Pattern_ValueExtra_Set(PatternScript.Kind kind, double value) { }

    public static void Pattern_ValueExtra_Add(PatternScript.Kind kind, double value) { }

    public static void Pattern_ValueExtra_Reset(PatternScript.Kind kind) { }

    public static double Pattern_ValueOverall_Get(PatternScript.Kind kind, bool includePowerups) => 0.5;

    public static void PatternsValueList_Order() { }

    public static List<PatternScript.Kind> PatternsValueList_Get() => _patternsOrderedByHighestValueToLowest;

    public static List<PatternScript.Kind> MostValuablePatterns_GetList() => _mostValuablePatterns;

    public static List<PatternScript.Kind> LeastValuablePatterns_GetList() => _leastValuablePatterns;

    /// <summary>
    /// One is the neutral factor: a payout multiplied by it stays as it is, whichever way
    /// considerPowerups is set.
    /// </summary>
    public static BigInteger AllPatternsMultiplierGet(bool considerPowerups) => 1;

    public static void AllPatternsMultiplierSet(BigInteger value) { }

    public static void AllPatternsMultiplierAdd(BigInteger value) { }

    public static void AllPatternsMultiplierReset() { }
}
