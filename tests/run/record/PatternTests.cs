/*
 * Checks the values of patterns, the order they are sorted in, and what a grid of symbols pays.
 * The sorting and limit tests work on the record of a Run alone, while the two paying tests start
 * a whole headless game, fix the grid through CharmTable and play one spin. Expected payouts are
 * the worth of one symbol times the worth of the best pattern, so a change in either shows up
 * here.
 */
using static Quarnvale.PatternScript;

namespace Quarnvale.Tests;

public sealed class PatternTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Equal_values_move_as_they_always_did()
    {
        // Several patterns share a value, and the sorting doesn't keep such ties in a natural
        // order. The lists below pin the exact order, since a different sorting method would swap
        // equals without any value being wrong.
        GameplayData.PatternsValueList_Order();
        Assert.Equal(
            [
                Kind.jackpot, Kind.eye, Kind.triangleInverted, Kind.triangle, Kind.pyramidInverted, Kind.pyramid, Kind.horizontal5,
                Kind.horizontal4, Kind.diagonal3, Kind.horizontal3, Kind.vertical3,
            ],
            GameplayData.PatternsValueList_Get());
        Assert.Equal([Kind.jackpot], GameplayData.MostValuablePatterns_GetList());
        Assert.Equal([Kind.vertical3, Kind.horizontal3, Kind.diagonal3], GameplayData.LeastValuablePatterns_GetList());

        // Sorts the record's own list in place, from the least valuable up, with the jackpot at
        // the end.
        GameplayData.PatternsAvailable_OrderByValue(keepJackpotAsLast: true);
        Assert.Equal(
            [
                Kind.horizontal3, Kind.vertical3, Kind.diagonal3, Kind.horizontal4, Kind.horizontal5, Kind.pyramid, Kind.pyramidInverted,
                Kind.triangle, Kind.triangleInverted, Kind.eye, Kind.jackpot,
            ],
            run.Record.patternsAvailable);
    }

    /// <summary>Sevens in this form among others that match nowhere. One is worth 7, and patterns inside a larger one don't count.</summary>
    [Theory]
    [InlineData(7,   "###.. ..... .....")]
    [InlineData(7,   "#.... #.... #....")]
    [InlineData(7,   "#.... .#... ..#..")]
    [InlineData(14,  "..... ####. .....")]
    [InlineData(21,  "..... ..... #####")]
    [InlineData(28,  "..#.. .#.#. #...#")]
    [InlineData(28,  "#...# .#.#. ..#..")]
    [InlineData(49,  "..#.. .#.#. #####")]
    [InlineData(49,  "##### .#.#. ..#..")]
    [InlineData(56,  ".###. ##.## .###.")]
    public void A_form_pays(int coins, string form)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        const string others = "LCTBDTBDLCDLCTB";
        var cells = form.Replace(" ", "", StringComparison.Ordinal);
        // Puts a seven at each mark and leaves the other cells as they are. The form with four
        // marks in the middle row becomes LCTBD 7777C DLCTB and pays 14, twice the worth of a
        // seven, with nothing extra for the three in a row inside it.
        var grid = string.Concat(cells.Select((cell, i) => cell == '#' ? '7' : others[i]));
        CharmTable.Rig(() => $"{grid[..5]} {grid[5..10]} {grid[10..]}");
        game.BeginRound();
        Assert.Equal(coins, game.Spin());
    }

    /// <summary>Each of the first three symbols of the lowest line.</summary>
    [Theory]
    [InlineData('L', 2)]
    [InlineData('C', 2)]
    [InlineData('T', 3)]
    [InlineData('B', 3)]
    [InlineData('D', 5)]
    [InlineData('$', 5)]
    [InlineData('7', 7)]
    public void Three_in_a_row_pay_what_one_is_worth(char symbol, int coins)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        // Six symbols are left once the tested one is taken out. The middle row starts two further
        // on than the top row, so nothing else lines up. For the seven the rows are LCTBD, TBD$L
        // and 777LB.
        var others = "LCTBD$7".Replace($"{symbol}", "", StringComparison.Ordinal);
        CharmTable.Rig(() => $"{others[..5]} {others[2..6]}{others[0]} {new string(symbol, 3)}{others[0]}{others[3]}");
        game.BeginRound();
        Assert.Equal(coins, game.Spin());
    }

    /// <summary>
    /// The extra value can't take away more than half of what a pattern is worth: horizontal3
    /// starts at 1 and stops at 0.5, the jackpot at 10 and stops at 5. An infinite extra is kept,
    /// but the overall worth ends at the largest finite double.
    /// </summary>
    [Theory]
    [InlineData(Kind.horizontal3, -3, -0.5, 0.5)]
    [InlineData(Kind.jackpot, -30, -5, 5)]
    [InlineData(Kind.vertical2, 0.125, 0.125, 0.625)]
    [InlineData(Kind.eye, double.PositiveInfinity, double.PositiveInfinity, double.MaxValue)]
    public void Values_stay_within_their_limits(Kind kind, double wanted, double extra, double worth)
    {
        GameplayData.Pattern_ValueExtra_Add(kind, wanted);
        Assert.Equal(extra, GameplayData.Pattern_ValueExtra_Get(kind));
        Assert.Equal(worth, GameplayData.Pattern_ValueOverall_Get(kind, includePowerups: true));
    }

    [Fact]
    public void Multipliers_are_at_least_one()
    {
        GameplayData.AllPatternsMultiplierAdd(4);
        GameplayData.AllSymbolsMultiplierAdd(-4);
        Assert.Equal(5, GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
        // The loss of 4 would lead below zero, so the multiplier is held at 1.
        Assert.Equal(1, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
        GameplayData.SymbolModifier_SMult_Quantity = 6;
        // The floor applies before the modifiers are added: 1 and 6 make 7, and the earlier loss
        // doesn't eat into them. Without powerups they are left out.
        Assert.Equal(7, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
        Assert.Equal(1, GameplayData.AllSymbolsMultiplierGet(considerPowerups: false));
    }
}
