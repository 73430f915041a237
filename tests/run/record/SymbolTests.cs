/*
 * Checks the symbols of the slot machine: their rankings by value and chance, the weighted draw of
 * a cell, the floor under their value and the draw of a modifier. Rankings and modifier chances
 * are computed ahead by calls of their own, and the getters read the stored result, so a change
 * shows only after the next ordering or recomputing. Draws come from the seeded streams of a fresh
 * Run, which makes their results exact.
 */
using static Quarnvale.SymbolScript;

namespace Quarnvale.Tests;

public sealed class SymbolTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Rankings_of_a_new_run()
    {
        // The lists read below are filled by these two calls and have to be ordered first.
        GameplayData.SymbolsValueList_Order();
        GameplayData.SymbolsChanceList_Order();
        Assert.Equal(
            [Kind.seven, Kind.coins, Kind.diamond, Kind.bell, Kind.thrisk, Kind.cherry, Kind.lemon], GameplayData.SymbolsValueList_Get());
        // The lists of extremes hold all symbols that tie, hence one most valuable but two least
        // valuable.
        Assert.Equal([Kind.seven], GameplayData.MostValuableSymbols_GetList());
        Assert.Equal([Kind.lemon, Kind.cherry], GameplayData.LeastValuableSymbols_GetList());
        Assert.Equal(
            [Kind.lemon, Kind.cherry, Kind.thrisk, Kind.bell, Kind.diamond, Kind.coins, Kind.seven], GameplayData.SymbolsChanceList_Get());
        Assert.Equal([Kind.lemon, Kind.cherry], GameplayData.MostProbableSymbols_GetList());
        Assert.Equal([Kind.seven], GameplayData.LeastProbableSymbols_GetList());
    }

    [Fact]
    public void Rankings_take_no_memory_while_nothing_changes()
    {
        // Sums this large no longer fit inside the BigInteger itself, so any arithmetic on them
        // would take heap memory and show in the count.
        foreach (var kind in run.Record.symbolsAvailable)
            GameplayData.Symbol_CoinsValueExtra_Add(kind, BigInteger.Pow(10, 60) * (int)kind);
        // This first call does the real work after the change. Only the second, with nothing new
        // to order, is measured.
        Order();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Order();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal([Kind.seven], GameplayData.MostValuableSymbols_GetList());
        // Taking the extra value from seven shows that the saved effort does not leave an outdated
        // ranking: coins now lead.
        GameplayData.Symbol_CoinsValueExtra_Set(Kind.seven, 0);
        Order();
        Assert.Equal([Kind.coins], GameplayData.MostValuableSymbols_GetList());

        static void Order()
        {
            GameplayData.SymbolsValueList_Order();
            GameplayData.SymbolsChanceList_Order();
            GameplayData.PatternsValueList_Order();
        }
    }

    [Fact]
    public void Equal_values_move_as_they_always_did()
    {
        // The reversed start matters, because symbols of equal value end up in an order that
        // depends on where they stood before.
        run.Record.symbolsAvailable.Reverse();
        GameplayData.SymbolsAvailable_OrderByBasicCoinsValue();
        Assert.Equal(
            [Kind.cherry, Kind.lemon, Kind.bell, Kind.thrisk, Kind.coins, Kind.diamond, Kind.seven], run.Record.symbolsAvailable);
    }

    [Fact]
    public void Cells_are_drawn_by_weight_in_list_order()
    {
        Assert.Equal([Kind.thrisk, Kind.lemon, Kind.bell, Kind.coins, Kind.seven], Draw());
        // Seeding again takes the streams back to their start, so the second list differs through
        // the weights alone.
        GameplayData.SeedInitSpecific(12345);
        GameplayData.Symbol_Chance_Set(Kind.thrisk, -3);
        GameplayData.Symbol_Chance_Add(Kind.seven, 100);
        Assert.Equal([Kind.seven, Kind.seven, Kind.seven, Kind.seven, Kind.seven], Draw());
        // A chance set to -3 reads as 0.
        Assert.Equal(0, GameplayData.Symbol_Chance_Get(Kind.thrisk, considerPowerups: false, considerScratchAndWin: false));

        static IEnumerable<Kind> Draw() => Enumerable.Range(0, 5).Select(_ => GameplayData.Symbol_GetRandom_BasedOnSymbolChance());
    }

    [Theory]
    [InlineData(Kind.lemon, -1, 1)]
    [InlineData(Kind.bell, -1, 2)]
    [InlineData(Kind.diamond, -2, 3)]
    [InlineData(Kind.seven, -3, 4)]
    [InlineData(Kind.six, 0, 1)]
    public void A_symbol_keeps_half_of_its_value(Kind kind, int extra, int worth)
    {
        // The loss stops at half the base value, rounded down: seven is worth 7, loses at most 3
        // and keeps 4. Six is worth 1, half of which rounds to 0.
        GameplayData.Symbol_CoinsValueExtra_Add(kind, -50);
        Assert.Equal(extra, GameplayData.Symbol_CoinsValueExtra_Get(kind));
        Assert.Equal(worth, GameplayData.Symbol_CoinsOverallValue_Get(kind));
    }

    [Fact]
    public void The_smallest_draw_that_succeeds_decides_the_modifier()
    {
        // The first draws of this seed: 0.50, 0.15, 0.61, 0.81.
        run.Record.modifierChanceFloats = null!;
        // Draw 0.50 succeeds against 1, 0.15 against 0.2 and 0.81 against 1, while 0.61 fails
        // against 0.5. The smallest success is 0.15, so the second entry wins.
        run.Record.modifierChanceFloats_SuccessThreshold_Bells = [1, 0.2f, 0.5f, 1, 0, 0, 0, 0, 0, 0];
        Assert.Equal(Modifier.thriskTicket, GameplayData.Symbol_Modifier_GetRandom(Kind.bell));
        Assert.Equal(Modifier.none, GameplayData.Symbol_Modifier_GetRandom(Kind.lemon));
        // Each symbol takes ten draws, one per threshold, even when none succeeds. Six takes none,
        // so the position stays at 20 below.
        Assert.Equal(20u, R.Rng_SymbolsMod.stateIndex);
        Assert.Equal(Modifier.none, GameplayData.Symbol_Modifier_GetRandom(Kind.six));
        Assert.Equal(20u, R.Rng_SymbolsMod.stateIndex);
        Assert.Empty(run.Logged);
    }

    [Fact]
    public void Chances_count_from_the_next_computation()
    {
        // The added chance waits until the recompute below. A chance of 2 is more than certain and
        // is reported as 200 percent, without a cap.
        GameplayData.Symbol_ModifierChance_Add(Kind.coins, Modifier.chain, 2);
        Assert.Equal(Modifier.none, GameplayData.Symbol_Modifier_GetRandom(Kind.coins));
        GameplayData.SymbolModifiersChancesRecomputeAll();
        Assert.Equal(Modifier.chain, GameplayData.Symbol_Modifier_GetRandom(Kind.coins));
        Assert.Equal(200, GameplayData.Symbol_ModifierChance_GetAsPercentage(Kind.coins, Modifier.chain));
    }
}
