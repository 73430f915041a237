namespace Quarnvale;

/// <remarks>What the grid shows, changing it, and what other parts feed into the spin.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>What the machine shows, as [line][column] from the top left.</summary>
    public readonly SymbolScript.Kind[][] lines = NewGrid();

    /// <summary>The grid before this spin: it hangs under the strip that comes down.</summary>
    public readonly SymbolScript.Kind[][] linesOld = NewGrid();

    /// <summary>Coins that charms add to the current spin.</summary>
    public BigInteger spinExtraCoins;

    private bool _legalToReplaceSymbols;

    /// <summary>Replacements that still run.</summary>
    private int replaceVisibleSymbolsCallN;
    private bool _isFirstSpinOfRound = true;
    private bool _spinningBeforeCoinsReward;
    private bool _hasShown666;
    private bool _hasTransformedInto999;
    private BigInteger _666RoundLostCoins;

    /// <summary>Luck for the next spin alone.</summary>
    public int forcedLuckNext;

    public static int SymbolsCount(SymbolScript.Kind kind)
    {
        var count = 0;
        if (instance.Exists())
            foreach (var line in instance.lines)
                foreach (var shown in line)
                    count += shown == kind ? 1 : 0;
        return count;
    }

    public static bool HasModifiedSymbols()
    {
        if (!instance.Exists())
            return false;
        for (var y = 0; y < MAX_LINES; y++)
            for (var x = 0; x < MAX_COLUMNS; x++)
                if (instance.Symbol_GetInstanceAtPosition(x, y) is var symbol && symbol.Exists() && symbol.ModifierGet() != SymbolScript.Modifier.none)
                    return true;
        return false;
    }

    /// <summary>Three sixes in the middle of the middle line.</summary>
    public static bool Has666() => ShowsInTheMiddle(SymbolScript.Kind.six);

    public static bool Has999() => ShowsInTheMiddle(SymbolScript.Kind.nine);

    public static bool HasJackpot() => instance.Exists() && SymbolsCount(instance.lines[0][0]) == MAX_LINES * MAX_COLUMNS;

    /// <summary>This spin came with a 666, even if it is gone by now.</summary>
    public static bool HasShown666() => instance.Exists() && instance._hasShown666;

    public static bool HasShown999() => instance.Exists() && instance._hasTransformedInto999;

    public static bool IsFirstSpinOfRound() => instance.Exists() && instance._isFirstSpinOfRound;

    public static void FirstSpinFlagReset_ToTrue()
    {
        if (instance.Exists())
            instance._isFirstSpinOfRound = true;
    }

    public static bool IsSpinningBeforeCoinsReward() => instance.Exists() && instance._spinningBeforeCoinsReward;

    public static bool IsReplacingSymbols() => instance.Exists() && instance.replaceVisibleSymbolsCallN > 0;

    /// <summary>
    /// The grid changes at once, the symbol that shows it after a short animation. Allowed only from
    /// <see cref="OnScoreEvaluationBegin"/> to the search for patterns.
    /// </summary>
    /// <param name="pickRandomModifier">Rolls for a modifier, which counts when <paramref name="modifier"/> is none.</param>
    public static void Symbol_ReplaceVisible(
        SymbolScript.Kind newKind, SymbolScript.Modifier modifier, int columnX, int lineY, bool pickRandomModifier)
    {
        if (!instance.Exists())
        {
            Log.Error("SlotMachineScript.Symbol_ReplaceVisible() - slotmachine instance is null!");
            return;
        }
        if (!instance._legalToReplaceSymbols)
        {
            const string refusal = "SlotMachineScript.Symbol_ReplaceVisible() - It is not legal to replace symbols right now!";
            Log.Error(refusal);
            ConsolePrompt.LogError(refusal);
            return;
        }
        instance.lines[lineY][columnX] = newKind;
        instance.StartRoutine(instance._SymbolReplacementAnimationCoroutine(newKind, modifier, columnX, lineY, pickRandomModifier));
    }

    public static void Symbol_ReplaceAllVisible(SymbolScript.Kind kind, SymbolScript.Modifier modifier, bool pickRandomModifier)
    {
        GameplayData.SymbolModifiersChancesRecomputeAll();
        for (var y = 0; y < MAX_LINES; y++)
            for (var x = 0; x < MAX_COLUMNS; x++)
                Symbol_ReplaceVisible(kind, modifier, x, y, pickRandomModifier);
    }

    public static void Symbol_ReplaceAllVisibleSymbols(
        SymbolScript.Kind kindToReplace, SymbolScript.Kind newKind, SymbolScript.Modifier modifier, bool pickRandomModifier)
    {
        GameplayData.SymbolModifiersChancesRecomputeAll();
        if (!instance.Exists())
            return;
        for (var y = 0; y < MAX_LINES; y++)
            for (var x = 0; x < MAX_COLUMNS; x++)
                if (instance.Symbol_GetAtPosition(x, y) == kindToReplace)
                    Symbol_ReplaceVisible(newKind, modifier, x, y, pickRandomModifier);
    }

    /// <summary>Draws three new symbols for the middle line, whether or not sixes stand there.</summary>
    public static void RemoveVisible666()
    {
        GameplayData.SymbolModifiersChancesRecomputeAll();
        for (var x = 1; x <= 3; x++)
            Symbol_ReplaceVisible(GameplayData.Symbol_GetRandom_BasedOnSymbolChance(), SymbolScript.Modifier.none, x, 1, true);
    }

    /// <summary>Paid with this spin's patterns. Coins that come after <see cref="OnScoreEvaluationEnd"/> are lost.</summary>
    public static void SpinExtraCoinsAdd(BigInteger coins)
    {
        if (instance.Exists())
            instance.spinExtraCoins += coins;
    }

    public SymbolScript.Kind Symbol_GetAtPosition(int columnX, int lineY) => lines[lineY][columnX];

    /// <summary>Nothing while the cell's symbol is being replaced.</summary>
    public SymbolScript? Symbol_GetInstanceAtPosition(int columnX, int lineY) =>
        SymbolScript.GetSymbolScript_ByScoringPosition((columnX, lineY));

    public void _666RoundLostCoinsReset() => _666RoundLostCoins = 0;

    /// <summary>The sign doesn't matter.</summary>
    public void _666RoundLostCoinsAdd(BigInteger n) => _666RoundLostCoins += BigInteger.Abs(n);

    public BigInteger _666RoundLostCoinsGet() => _666RoundLostCoins;

    /// <summary>Luck for the next spin alone.</summary>
    public void ForceNextLuck_Set(int luck) => forcedLuckNext = luck;

    public void ForceNextLuck_Add(int luck) => forcedLuckNext += luck;

    public void ForceNextLuck_Reset() => forcedLuckNext = 0;

    private static bool ShowsInTheMiddle(SymbolScript.Kind kind) =>
        instance.Exists() && instance.lines[1][1] == kind && instance.lines[1][2] == kind && instance.lines[1][3] == kind;

    private static SymbolScript.Kind[][] NewGrid() =>
        [new SymbolScript.Kind[MAX_COLUMNS], new SymbolScript.Kind[MAX_COLUMNS], new SymbolScript.Kind[MAX_COLUMNS]];

    /// <summary>What the reels show before the first spin.</summary>
    private void GridInit()
    {
        var available = GameplayData.SymbolsAvailable_GetAll(sanityCheck: true);
        for (var y = 0; y < MAX_LINES; y++)
            for (var x = 0; x < MAX_COLUMNS; x++)
                lines[y][x] = linesOld[y][x] = available[R.Rng_Garbage.Range(0, available.Count)];
        _SymbolsSpawn(onlyTheDataOnes: true, lastWheelIsSlow: false);
    }
}
