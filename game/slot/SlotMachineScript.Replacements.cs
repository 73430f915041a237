/*
 * Lets charms rewrite cells of the grid, one after the other. CharmsReplaceSymbols runs the passes
 * in table order; each checks its own condition, starts replacements through Symbol_ReplaceVisible
 * and returns at once. The coroutine then waits for the animations and the handlers and has the
 * patterns computed again, so the next pass judges the grid its predecessor left. CopyModifiers
 * comes last and sees the final modifiers. _legalToReplaceSymbols is true just while a change is
 * under way.
 */
namespace Quarnvale;

/// <remarks>Charms that change the grid after its patterns were found. Each change is followed by a new search.</remarks>
public sealed partial class SlotMachineScript
{
    /// <summary>In this order. Each tells whether it replaced anything.</summary>
    private static readonly Func<SlotMachineScript, bool>[] ReplacementPasses =
    [
        static machine => machine.PainkillersReplace(),
        static machine => machine.AureolaReplace(),
        static machine => machine.DiscCReplace(),
        static machine => machine.PlatinumDiscReplace(),
        static machine => machine.NoseReplace(),
        static machine => machine.EyeJarReplace(),
        static machine => machine.Dice4Replace(),
        static machine => machine.TreacheryReplace(),
    ];

    /// <summary>
    /// Columns count from the left, lines from the top. The first five cells rise to the top middle
    /// and fall again; the last three, with the shared (1, 1) and (3, 1), make the same shape
    /// upside down.
    /// </summary>
    private static readonly (int x, int y)[] ZigZag = [(0, 2), (1, 1), (2, 0), (3, 1), (4, 2), (0, 0), (2, 2), (4, 0)];
    /// <summary>
    /// The whole top line, narrowing to a point at (2, 2).
    /// </summary>
    private static readonly (int x, int y)[] NoseHeads = [(0, 0), (1, 0), (1, 1), (2, 0), (2, 2), (3, 0), (3, 1), (4, 0)];
    /// <summary>
    /// NoseHeads mirrored at the middle line: the whole bottom line with its point at (2, 0).
    /// </summary>
    private static readonly (int x, int y)[] NoseTails = [(0, 2), (1, 1), (1, 2), (2, 0), (2, 2), (3, 1), (3, 2), (4, 2)];
    /// <summary>
    /// Columns 1 and 3 in full, the middle column without its centre, and the middle cell of each
    /// outer column.
    /// </summary>
    private static readonly (int x, int y)[] Eye =
        [(0, 1), (1, 0), (1, 1), (1, 2), (2, 0), (2, 2), (3, 0), (3, 1), (3, 2), (4, 1)];

    /// <summary>
    /// No diagonals, so a cell has at most four neighbours.
    /// </summary>
    private static readonly (int x, int y)[] Neighbours = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    private readonly List<(int x, int y)> _aureolaChangedPositions = [];

    /// <summary>Who gains by charms that fire does so at the end of their animations: only then the patterns are worth the same at any pace.</summary>
    private IEnumerator<Wait> CharmsReplaceSymbols()
    {
        foreach (var pass in ReplacementPasses)
        {
            _legalToReplaceSymbols = true;
            var hasReplaced = pass(this);
            // The pass has merely started its animations. Searching before they end would meet
            // cells that are still empty.
            while (IsReplacingSymbols())
                yield return Wait.NextFrame;
            _legalToReplaceSymbols = false;
            // An unchanged grid keeps its patterns. A pass may have played its charm's animation
            // and still return false.
            if (!hasReplaced)
                continue;
            yield return HandlersDone();
            yield return Wait.For(PatternsCompute_Coroutine());
        }
        yield return Wait.For(CopyModifiers());
    }

    /// <summary>Symbols that copy take the modifier of the nearest one that has any.</summary>
    private IEnumerator<Wait> CopyModifiers()
    {
        var hasCopied = false;
        for (var i = 0; i < MAX_LINES * MAX_COLUMNS; i++)
        {
            var (x, y) = (i / MAX_LINES, i % MAX_LINES);
            if (ModifierAt(x, y) != SymbolScript.Modifier.Copy)
                continue;
            var source = NearestModifier(x, y);
            // The search covers the whole grid, so if this symbol finds nothing to copy, no later
            // one will either.
            if (source == SymbolScript.Modifier.none)
                break;
            hasCopied = true;
            _legalToReplaceSymbols = true;
            // Copies run one at a time, so a modifier just copied can be the source for the next
            // symbol. With a modifier at (0, 0) and copying symbols at (1, 0) and (2, 0), the
            // second takes it from the first.
            Symbol_ReplaceVisible(Symbol_GetAtPosition(x, y), source, x, y, false);
            while (IsReplacingSymbols())
                yield return Wait.NextFrame;
            _legalToReplaceSymbols = false;
            // Each copy takes a full animation, and a row of them would otherwise use up the time
            // of the failsafe.
            SpinFailsafeRestartTimer();
        }
        if (!hasCopied)
            yield break;
        yield return HandlersDone();
        yield return Wait.For(PatternsCompute_Coroutine());
    }

    /// <summary>Of equally near ones the last in the order of columns, then lines; a direct neighbour ends its column.</summary>
    private SymbolScript.Modifier NearestModifier(int toX, int toY)
    {
        var (nearest, best) = (SymbolScript.Modifier.none, int.MaxValue);
        for (var x = 0; x < MAX_COLUMNS; x++)
        {
            for (var y = 0; y < MAX_LINES; y++)
            {
                var modifier = ModifierAt(x, y);
                // Squared distance is enough for comparing: 1 beside, 2 diagonally. For (2, 1)
                // with modifiers at (2, 0) and (2, 2), the first ends the column and wins, unless
                // (3, 1) has one too and replaces it.
                var distance = (toX - x) * (toX - x) + (toY - y) * (toY - y);
                if (modifier is SymbolScript.Modifier.none or SymbolScript.Modifier.Copy || distance > best)
                    continue;
                (nearest, best) = (modifier, distance);
                if (best <= 1)
                    break;
            }
        }
        return nearest;
    }

    private SymbolScript.Modifier ModifierAt(int x, int y)
    {
        // A cell without a symbol counts as having no modifier, so callers can ask about any cell
        // of the grid.
        var symbol = Symbol_GetInstanceAtPosition(x, y);
        return symbol.Exists() ? symbol.ModifierGet() : SymbolScript.Modifier.none;
    }

    /// <summary>The pattern that scores first, when all that scores is one pattern. Never a 666 or 999.</summary>
    private PatternInfos? OnlyPattern() => IsAllSamePattern() && !Has666() && !Has999() ? GetPatternsEnabled()[0] : null;

    private bool PainkillersReplace()
    {
        if (!PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Painkillers) || OnlyPattern() is not { } pattern)
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier.Painkillers);
        var best = GameplayData.MostValuableSymbols_GetList()[0];
        // The charm has shown itself, but the pattern already has the best symbol, so no new
        // search is needed.
        if (best == pattern.symbolKind)
            return false;
        // The pattern is a pooled record that the next search may fill anew, so its cells are used
        // up within the pass.
        foreach (var (x, y) in pattern.positions)
            Symbol_ReplaceVisible(best, SymbolScript.Modifier.none, x, y, true);
        return true;
    }

    /// <summary>
    /// Spreads the symbol of the pattern to the cells around it. A pattern on (0, 0), (1, 0), (2,
    /// 0) changes (0, 1), (1, 1), (2, 1) and (3, 0).
    /// </summary>
    private bool AureolaReplace()
    {
        if (!PowerupScript.IsEquipped_Quick(PowerupScript.Identifier._999_Aureola) || OnlyPattern() is not { } pattern)
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier._999_Aureola);
        _aureolaChangedPositions.Clear();
        foreach (var cell in pattern.positions)
        {
            foreach (var (stepX, stepY) in Neighbours)
            {
                var (x, y) = (cell.x + stepX, cell.y + stepY);
                if (x is < 0 or >= MAX_COLUMNS || y is < 0 or >= MAX_LINES)
                    continue;
                // A cell can border on two cells of the pattern, as (1, 0) does on (0, 0) and (1,
                // 1). Without the second test it would be replaced twice.
                if (pattern.positions.Contains((x, y)) || _aureolaChangedPositions.Contains((x, y)))
                    continue;
                _aureolaChangedPositions.Add((x, y));
                Symbol_ReplaceVisible(pattern.symbolKind, SymbolScript.Modifier.none, x, y, true);
            }
        }
        return true;
    }

    private bool DiscCReplace()
    {
        if (!PowerupScript.DiscC_IsTriggeringTime())
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier.DiscC);
        return ReplaceWithOneKind(ZigZag);
    }

    private bool PlatinumDiscReplace()
    {
        // The other effects of the record change no symbols here. When DiscC has fired in the same
        // spin, this pass rolls again and overwrites the same cells.
        if (PowerupScript.PlatinumRecord_GetThisSpinEffect() != PowerupScript._PlatRecEffect.zigZag)
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier._Graft_PlatinumDisc);
        return ReplaceWithOneKind(ZigZag);
    }

    private bool NoseReplace()
    {
        if (!PowerupScript.Nose_IsTriggerTime())
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier.Nose);
        // The coin comes from the charm's own generator and is flipped before the symbol is
        // rolled.
        return ReplaceWithOneKind(R.Rng_Powerup(PowerupScript.Identifier.Nose)!.FlipCoin ? NoseHeads : NoseTails);
    }

    private bool EyeJarReplace()
    {
        if (!PowerupScript.EyeJar_IsTriggerTime())
            return false;
        PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier.EyeJar);
        return ReplaceWithOneKind(Eye);
    }

    /// <summary>Every cell without a pattern gets a new symbol.</summary>
    private bool Dice4Replace()
    {
        if (!PowerupScript.Dice4_TriggerTry())
            return false;
        // The list belongs to PowerupScript and is filled afresh; after the pass it still holds
        // the cells that were replaced.
        var untriggered = PowerupScript._dice4UntriggeredPositions;
        untriggered.Clear();
        for (var y = 0; y < MAX_LINES; y++)
            for (var x = 0; x < MAX_COLUMNS; x++)
                untriggered.Add((x, y));
        foreach (var pattern in _patternInfos)
            if (pattern.enabled)
                foreach (var cell in pattern.positions)
                    untriggered.Remove(cell);
        foreach (var (x, y) in untriggered)
            Symbol_ReplaceVisible(GameplayData.Symbol_GetRandom_BasedOnSymbolChance(), SymbolScript.Modifier.none, x, y, true);
        return true;
    }

    /// <summary>Every modifier turns into revenge.</summary>
    private bool TreacheryReplace()
    {
        if (!PowerupScript.Treachery_TriggerCheck())
            return false;
        var hasReplaced = false;
        for (var x = 0; x < MAX_COLUMNS; x++)
        {
            for (var y = 0; y < MAX_LINES; y++)
            {
                // Copy is not spared, so after this pass CopyModifiers finds nothing to do.
                if (ModifierAt(x, y) is SymbolScript.Modifier.none or SymbolScript.Modifier.Revenge)
                    continue;
                hasReplaced = true;
                Symbol_ReplaceVisible(Symbol_GetAtPosition(x, y), SymbolScript.Modifier.Revenge, x, y, false);
            }
        }
        if (hasReplaced)
            PowerupScript.PlayTriggeredAnimation(PowerupScript.Identifier._666_Treachery);
        return hasReplaced;
    }

    private static bool ReplaceWithOneKind((int x, int y)[] cells)
    {
        // Rolled once before the loop, so that all the cells show the same symbol and can form a
        // pattern.
        var kind = GameplayData.Symbol_GetRandom_BasedOnSymbolChance();
        foreach (var (x, y) in cells)
            Symbol_ReplaceVisible(kind, SymbolScript.Modifier.none, x, y, true);
        return true;
    }
}
