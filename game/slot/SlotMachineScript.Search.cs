using System.Text;

namespace Quarnvale;

/// <remarks>Finds the patterns on the grid, decides which of them count, and puts them into the order in which they score.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>Every record that a search ever needed; the enabled ones are the last search's result, in scoring order.</summary>
    private readonly List<PatternInfos> _patternInfos = new(8);

    private readonly List<(int x, int y)> _patternCordsListTemp = new(16);
    private readonly HashSet<string> _antiduplicateIdsList = new(16);
    private readonly StringBuilder _pIdSb = new(64);
    private readonly Dictionary<int, string> patternIds = [];

    /// <summary>Coins of one pattern of value 1, by symbol; 0 until this step of the search needs it.</summary>
    private readonly BigInteger[] symbolWorths = new BigInteger[(int)SymbolScript.Kind.count];

    private BigInteger _patternComputationResult_Coins;
    private bool _isAllSamePattern;
    private PatternScript.Kind _biggestPatternScored = PatternScript.Kind.undefined;

    /// <summary>A jackpot of the last search gives back what the round has lost to 666.</summary>
    private bool _666GotCoinsRestoredFromJackpot;

    // Of the running search.
    private bool has666;
    private bool has999;
    private int genericAdditionalRepeatTimes;
    private int yellowSymbolsRepeatTimes;
    private int NOTyellowSymbolsRepeatTimes;
    private int fruitsRepeatTimes;

    /// <summary>Every scored pattern is the same one: one pattern and its repetitions.</summary>
    public static bool IsAllSamePattern() => instance.Exists() && instance._isAllSamePattern;

    public static PatternScript.Kind GetBiggestPatternScored() =>
        instance.Exists() ? instance._biggestPatternScored : PatternScript.Kind.undefined;

    /// <summary>One line of the grid a frame; done in the fourth step.</summary>
    public IEnumerator<Wait> PatternsCompute_Coroutine()
    {
        SearchBegin();
        for (var y = 0; y < MAX_LINES; y++)
        {
            SearchLine(y);
            yield return Wait.NextFrame;
        }
        SearchEnd();
    }

    /// <summary>The symbol that the placed mask asks for: that under its first row which begins in its first column.</summary>
    public SymbolScript.Kind GetFirstSymbolOfMask(bool[][] patternMask, int x, int y, int columns_n, int lines_n)
    {
        for (var i = 0; i < patternMask.Length && y + i < lines_n; i++)
            if (patternMask[i][0])
                return Symbol_GetAtPosition(x, y + i);
        return SymbolScript.Kind.undefined;
    }

    /// <summary>Whether all cells of the placed mask lie on the grid and show the symbol. They stand in the temporary list then.</summary>
    public bool PatternMaskCompare(SymbolScript.Kind symbolKind, bool[][] patternMask, int x, int y, int columns_n, int lines_n)
    {
        for (var i = 0; i < patternMask.Length; i++)
        {
            var row = patternMask[i];
            for (var j = 0; j < row.Length; j++)
            {
                if (!row[j])
                    continue;
                if (x + j >= columns_n || y + i >= lines_n || lines[y + i][x + j] != symbolKind)
                    return false;
                _patternCordsListTemp.Add((x + j, y + i));
            }
        }
        return true;
    }

    /// <summary>As x0y1x1y1: the same for the same cells.</summary>
    public string _PatternId_ComputeIdFromPositions(List<(int x, int y)> cells)
    {
        var bits = PatternInfos.BitsOf(cells);
        if (patternIds.TryGetValue(bits, out var id))
            return id;
        _pIdSb.Clear();
        foreach (var (x, y) in cells)
            _pIdSb.Append('x').Append(x).Append('y').Append(y);
        return patternIds[bits] = _pIdSb.ToString();
    }

    public void _PatternId_AddToList(string id) => _antiduplicateIdsList.Add(id);

    public bool _PatternId_IsAlreadyInList(string id) => _antiduplicateIdsList.Contains(id);

    /// <summary>Remembers the cells until the next search.</summary>
    public bool FirstTimeAddingThisPattern(List<(int x, int y)> cells) =>
        _antiduplicateIdsList.Add(_PatternId_ComputeIdFromPositions(cells));

    public int _RepetitionModifiersInsidePattern_GetCount(List<(int x, int y)> cells)
    {
        var count = 0;
        foreach (var symbol in SymbolScript.scoringSymbols)
            count += symbol.ModifierGet() == SymbolScript.Modifier.repetition && cells.Contains(symbol.ScoringPosition) ? 1 : 0;
        return count;
    }

    public void PatternComputtaion_ResetResultVariables() => _patternComputationResult_Coins = 0;

    public void PatternComputation_GetResults(out BigInteger coins) => coins = _patternComputationResult_Coins;

    public bool PatternsAreAllTheSameOne(int patternsCount)
    {
        if (patternsCount == 0)
            return false;
        foreach (var pattern in _patternInfos)
            if (pattern.enabled && !pattern.IsEqualToOtherPattern(_patternInfos[0]))
                return false;
        return true;
    }

    private void SearchBegin()
    {
        (has666, has999, _isAllSamePattern) = (false, false, false);
        _biggestPatternScored = PatternScript.Kind.undefined;
        _666GotCoinsRestoredFromJackpot = false;

        genericAdditionalRepeatTimes = PowerupScript.eternityRepetitionsCounter
            + (PowerupScript._brokenCalculatorIsActive ? 1 : 0)
            + (PowerupScript.DiscA_IsTriggeringTime() ? 1 : 0)
            + (GameplayData.Powerup_Jimbo_IsAbilityAvailable(GameplayData.JimboAbility.Good_Repetitions, true) ? 1 : 0)
            + PowerupScript.UpsideHamsa_BonusTriggersGet()
            + GameplayData.AbilityHoly_PatternsRepetitions
            + (PowerupScript.PlatinumRecord_GetThisSpinEffect() == PowerupScript._PlatRecEffect.repetition ? 1 : 0)
            + PowerupScript.TenFingersHamsa_Repetitions();
        yellowSymbolsRepeatTimes = PowerupScript.PissJar_CurrentlyActiveN(true);
        NOTyellowSymbolsRepeatTimes = PowerupScript.PoopJar_CurrentlyActiveN(true);
        fruitsRepeatTimes = PowerupScript.FruitBasketBonusGet() + PowerupScript._mysticalTomatoRepetitions;

        PatternInfosResetPool();
        PatternComputtaion_ResetResultVariables();
        _antiduplicateIdsList.Clear();
    }

    private void SearchLine(int y)
    {
        // Charms can't change what a symbol is worth within one step.
        Array.Clear(symbolWorths);
        var kinds = GameplayData.PatternsAvailable_GetAll();
        for (var x = 0; x < MAX_COLUMNS; x++)
        {
            for (var i = 0; i < kinds.Count; i++)
            {
                var kind = kinds[i];
                if (SearchPlacement(kind, mirrored: false, x, y) is { } symbol && kind == PatternScript.Kind.horizontal3)
                {
                    has666 |= symbol == SymbolScript.Kind.six;
                    has999 |= symbol == SymbolScript.Kind.nine;
                }
                if (PatternScript.IsDiagonal(kind))
                    SearchPlacement(kind, mirrored: true, x, y);
            }
        }
    }

    /// <summary>The symbol of a pattern that was found and is new.</summary>
    private SymbolScript.Kind? SearchPlacement(PatternScript.Kind kind, bool mirrored, int x, int y)
    {
        var mask = PatternScript.GetPatternMask(kind, mirrored);
        var symbol = GetFirstSymbolOfMask(mask, x, y, MAX_COLUMNS, MAX_LINES);
        _patternCordsListTemp.Clear();
        if (symbol == SymbolScript.Kind.undefined
            || !PatternMaskCompare(symbol, mask, x, y, MAX_COLUMNS, MAX_LINES)
            || !FirstTimeAddingThisPattern(_patternCordsListTemp))
            return null;
        PatternAdd(kind, symbol);
        return symbol;
    }

    /// <summary>Each repetition is a record of its own.</summary>
    private void PatternAdd(PatternScript.Kind kind, SymbolScript.Kind symbol)
    {
        var count = 1;
        if (SymbolScript.SymbolCanRepeatTrigger(symbol))
        {
            count += genericAdditionalRepeatTimes + _RepetitionModifiersInsidePattern_GetCount(_patternCordsListTemp);
            count += SymbolScript.IsYellow(symbol) ? yellowSymbolsRepeatTimes : NOTyellowSymbolsRepeatTimes;
            if (symbol is SymbolScript.Kind.lemon or SymbolScript.Kind.cherry)
                count += fruitsRepeatTimes;
        }
        ref var worth = ref symbolWorths[(int)symbol];
        if (worth.IsZero)
            worth = SymbolWorth(symbol);
        var coins = PatternWorth(kind, worth);
        for (; count > 0; count--)
            PatternInfoSetup(kind, coins, _patternCordsListTemp);
    }

    private void SearchEnd()
    {
        HideContainedPatterns();
        firstFreePattern = 0;
        if (has666)
        {
            var takesAll = GameplayData.DebtIndexGet() >= GameplayData.SuperSixSixSix_GetMinimumDebtIndex();
            EndWithNumber(SymbolScript.Kind.six, -(takesAll ? GameplayData.CoinsGet() : GameplayData.RoundEarnedCoinsGet()));
            return;
        }
        if (has999)
        {
            EndWithNumber(SymbolScript.Kind.nine, GameplayData.RoundEarnedCoinsGet());
            return;
        }

        var count = PatternsOrder();
        _isAllSamePattern = PatternsAreAllTheSameOne(count);
        CharmCopiesAdd(count);
        PatternsSum();
    }

    /// <summary>A 666 or 999 stands for the whole spin: nothing else scores.</summary>
    private void EndWithNumber(SymbolScript.Kind number, BigInteger coins)
    {
        _patternComputationResult_Coins = coins;
        _biggestPatternScored = PatternScript.Kind.horizontal3;
        foreach (var pattern in _patternInfos)
            pattern.enabled &= pattern.symbolKind == number;
    }

    /// <summary>A pattern within a larger one of the same symbol doesn't score, unless the larger one is a jackpot.</summary>
    private void HideContainedPatterns()
    {
        var jackpotHides = Master.instance.Exists() && !Master.instance.SCORE_PATTERNS_INSIDE_JACKPOT;
        if (jackpotHides && _patternInfos.Exists(pattern => pattern is { enabled: true, patternKind: PatternScript.Kind.jackpot }))
            foreach (var pattern in _patternInfos)
                pattern.enabled &= pattern.patternKind == PatternScript.Kind.jackpot;

        PatternInfos? before = null;
        foreach (var pattern in _patternInfos)
        {
            if (!pattern.enabled)
                continue;
            var isPairOfNumber = pattern.symbolKind is SymbolScript.Kind.six or SymbolScript.Kind.nine && pattern.positions.Count == 2;
            // Charms can repeat a pattern hundreds of times: all share the fate of the first.
            pattern.enabled = before?.CellBits == pattern.CellBits
                ? before.enabled
                : !isPairOfNumber && !IsContained(pattern, jackpotHides);
            before = pattern;
        }
    }

    private bool IsContained(PatternInfos pattern, bool jackpotHides)
    {
        foreach (var other in _patternInfos)
        {
            if (other.enabled
                && (other.CellBits & pattern.CellBits) == pattern.CellBits
                && other.CellBits != pattern.CellBits
                && other.symbolKind == pattern.symbolKind
                && (jackpotHides || other.patternKind != PatternScript.Kind.jackpot))
                return true;
        }
        return false;
    }

    /// <summary>Brings the enabled records to the front, in scoring order, and counts them.</summary>
    private int PatternsOrder()
    {
        var count = 0;
        for (var i = 0; i < _patternInfos.Count; i++)
        {
            if (!_patternInfos[i].enabled)
                continue;
            (_patternInfos[count], _patternInfos[i]) = (_patternInfos[i], _patternInfos[count]);
            count++;
        }

        // Where equal patterns end up follows from these exchanges.
        for (var i = 0; i < count; i++)
            for (var k = i + 1; k < count; k++)
                if (ScoresLater(_patternInfos[i], _patternInfos[k]))
                    (_patternInfos[i], _patternInfos[k]) = (_patternInfos[k], _patternInfos[i]);
        return count;
    }

    private static bool ScoresLater(PatternInfos one, PatternInfos other)
    {
        var (weight, otherWeight) = (one.GetOrderWeight(), other.GetOrderWeight());
        return weight > otherWeight || (weight == otherWeight && one.coins > other.coins);
    }

    /// <summary>They score after all others.</summary>
    private void CharmCopiesAdd(int count)
    {
        if (count == 0)
            return;
        if (_isAllSamePattern && PowerupScript.NecklaceBonusGet(true) > 0)
        {
            var treasure = _patternInfos.Find(static pattern =>
                pattern is { enabled: true, symbolKind: SymbolScript.Kind.diamond or SymbolScript.Kind.coins });
            if (treasure is not null)
            {
                PatternInfoSetup(treasure.patternKind, treasure.coins, treasure.positions);
                PatternInfoSetup(treasure.patternKind, treasure.coins * 2, treasure.positions);
            }
        }
        var obsessions = PowerupScript.ModifiedPowerups_GetCount(PowerupScript.Modifier.obsessive);
        if (obsessions > 0 && PatternInfosGetLastPattern() is { } last)
            for (; obsessions > 0; obsessions--)
                PatternInfoSetup(last.patternKind, last.coins, last.positions);
    }

    private void PatternsSum()
    {
        var lostCoins = GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier._666DoubleChances_JackpotRecovers
            ? _666RoundLostCoins
            : 0;
        var mostCells = 0;
        for (var i = _patternInfos.Count - 1; i >= 0; i--)
        {
            var pattern = _patternInfos[i];
            if (!pattern.enabled)
                continue;
            if (pattern.positions.Count > mostCells)
                (mostCells, _biggestPatternScored) = (pattern.positions.Count, pattern.patternKind);
            // The last jackpot gives everything back.
            if (lostCoins > 0 && pattern.patternKind == PatternScript.Kind.jackpot)
            {
                pattern.coins += lostCoins;
                _666GotCoinsRestoredFromJackpot = true;
                lostCoins = 0;
            }
            _patternComputationResult_Coins += pattern.coins;
        }
    }
}
