/*
 * Stores the patterns a search has found as pooled records in _patternInfos, answers questions
 * about them and prices a pattern. A record counts while its enabled flag is set.
 * PatternInfosResetPool clears the flags and PatternInfoSetup then fills records from the front,
 * so a new search must begin with the reset or its patterns join the old ones. The queries walk
 * the list in that order and skip disabled records. Pricing reads no records: it multiplies what
 * the symbol is worth by the value of the pattern.
 */
namespace Quarnvale;

/// <remarks>What the last search found, and what a pattern is worth.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>
    /// Filled again by each query instead of allocating a new list. There are two, so a result of
    /// GetPatternsEnabled survives a call of GetPatternsOfKind.
    /// </summary>
    private readonly List<PatternInfos> _PatInf_GetEnabledList = new(8);
    private readonly List<PatternInfos> _PatInf_GetByKindList = new(8);

    /// <summary>No record before this one is free.</summary>
    private int firstFreePattern;

    public static int GetPatternsCount()
    {
        var count = 0;
        // Without a machine the answer is 0, so callers need no check of their own.
        if (instance.Exists())
            foreach (var pattern in instance._patternInfos)
                count += pattern.enabled ? 1 : 0;
        return count;
    }

    public static int GetPatternsCount_BySymbol(SymbolScript.Kind symbolKind)
    {
        var count = 0;
        if (instance.Exists())
            foreach (var pattern in instance._patternInfos)
                count += pattern.enabled && pattern.symbolKind == symbolKind ? 1 : 0;
        return count;
    }

    public static bool PatternContainsPosition(PatternInfos? patternInfos, (int x, int y) position) =>
        ListContainsPosition(patternInfos?.positions, position);

    public static bool ListContainsPosition(List<(int x, int y)>? positions, (int x, int y) position) =>
        positions is not null && positions.Contains(position);

    /// <summary>The coins of one scored pattern. Pattern values count in hundredths; what is left of a coin is lost.</summary>
    public static BigInteger _ComputePatternValue(PatternScript.Kind patternKind, SymbolScript.Kind symbolKind)
    {
        // The two kinds that stand for no pattern give -1, which a caller must not add up as
        // coins.
        if (patternKind is PatternScript.Kind.count or PatternScript.Kind.undefined)
        {
            Log.Error($"Cannot get pattern value. Pattern kind is {patternKind}.");
            return -1;
        }
        if (symbolKind is SymbolScript.Kind.count or SymbolScript.Kind.undefined)
        {
            Log.Error($"Cannot get pattern value. Symbol kind is {symbolKind}.");
            return -1;
        }
        return PatternWorth(patternKind, SymbolWorth(symbolKind));
    }

    public static SensationalLevel GetPatternSensationalLevel(PatternScript.Kind pKind, SymbolScript.Kind symbolKind)
    {
        if (symbolKind == SymbolScript.Kind.six)
            return SensationalLevel.noone;

        var ranking = GameplayData.SymbolsValueList_Get();
        var rank = ranking.IndexOf(symbolKind);
        // The high test comes first, so in a ranking of four the symbol at rank 2 is high although
        // it is also among the last two. With seven symbols, ranks 0 to 2 are high, 3 and 4
        // medium, 5 and 6 low. A symbol missing from the ranking has rank -1 and is medium, unless
        // the most valuable list holds it.
        var (nice, band) =
            GameplayData.MostValuableSymbols_GetList().Contains(symbolKind) || rank is >= 0 and < 3 ? (SensationalLevel.highNice, "high")
            : rank >= 0 && rank >= ranking.Count - 2 ? (SensationalLevel.lowNice, "low")
            : (SensationalLevel.mediumNice, "medium");
        switch (pKind)
        {
            case PatternScript.Kind.horizontal2 or PatternScript.Kind.vertical2 or PatternScript.Kind.diagonal2:
                return SensationalLevel.noone;
            case PatternScript.Kind.horizontal3 or PatternScript.Kind.horizontal4:
            case PatternScript.Kind.vertical3 or PatternScript.Kind.diagonal3:
                return nice;
            case PatternScript.Kind.horizontal5 or PatternScript.Kind.pyramid or PatternScript.Kind.pyramidInverted:
                // Adding to the level relies on the numeric order of SensationalLevel: three steps
                // above each of the nice levels must still be the levels meant here.
                return nice + 1;
            case PatternScript.Kind.triangle or PatternScript.Kind.triangleInverted:
            case PatternScript.Kind.snakeUpDown or PatternScript.Kind.snakeDownUp or PatternScript.Kind.eye:
                return nice + 2;
            case PatternScript.Kind.jackpot:
                return nice + 3;
            default:
                Log.Message($"SlotMachineScript.GetPatternSensationalLevel(): {band} symbol pattern not handled: {pKind}");
                return SensationalLevel.noone;
        }
    }

    public void PatternInfosResetPool()
    {
        foreach (var pattern in _patternInfos)
            pattern.enabled = false;
        firstFreePattern = 0;
    }

    /// <summary>Adds a record to the result; old ones are used again.</summary>
    public void PatternInfoSetup(PatternScript.Kind kind, BigInteger coins, List<(int x, int y)> cells)
    {
        // The cursor moves forward until the next reset, so adding many patterns does not scan the
        // used records again and again.
        while (firstFreePattern < _patternInfos.Count && _patternInfos[firstFreePattern].enabled)
            firstFreePattern++;
        // With every record in use the list grows by one, and the cursor then points at the new
        // record.
        if (firstFreePattern == _patternInfos.Count)
            _patternInfos.Add(new());
        var free = _patternInfos[firstFreePattern];
        free.enabled = true;
        free.Setup(kind, coins, cells);
    }

    /// <summary>
    /// Null when nothing is enabled. Otherwise it is the pattern added last, since records fill
    /// from the front.
    /// </summary>
    public PatternInfos? PatternInfosGetLastPattern() => _patternInfos.FindLast(static pattern => pattern.enabled);

    /// <summary>In scoring order. The same list every time: the next call overwrites it.</summary>
    public List<PatternInfos> GetPatternsEnabled()
    {
        _PatInf_GetEnabledList.Clear();
        foreach (var pattern in _patternInfos)
            if (pattern.enabled)
                _PatInf_GetEnabledList.Add(pattern);
        return _PatInf_GetEnabledList;
    }

    /// <inheritdoc cref="GetPatternsEnabled"/>
    public List<PatternInfos> GetPatternsOfKind(PatternScript.Kind patternKind)
    {
        _PatInf_GetByKindList.Clear();
        foreach (var pattern in _patternInfos)
            if (pattern.enabled && pattern.patternKind == patternKind)
                _PatInf_GetByKindList.Add(pattern);
        return _PatInf_GetByKindList;
    }

    /// <summary>What a pattern of value 1 pays with this symbol.</summary>
    private static BigInteger SymbolWorth(SymbolScript.Kind symbol) =>
        GameplayData.AllSymbolsMultiplierGet(true)
        * GameplayData.Symbol_CoinsOverallValue_Get(symbol)
        * GameplayData.AllPatternsMultiplierGet(true);

    private static BigInteger PatternWorth(PatternScript.Kind pattern, BigInteger symbolWorth)
    {
        // The largest values would overflow into infinity, which is no whole number.
        var hundredths = Math.Min(GameplayData.Pattern_ValueOverall_Get(pattern, true) * 100, double.MaxValue);
        // Multiplying before dividing keeps the hundredths: a symbol worth 7 in a pattern of value
        // 1.5 gives 7 * 150 / 100 = 10, where dividing first would give 7. Anything finer than a
        // hundredth is already cut off by the conversion to BigInteger.
        return symbolWorth * new BigInteger(hundredths) / 100;
    }
}
