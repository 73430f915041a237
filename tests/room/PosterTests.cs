/*
 * Checks the two price boards: their numbers, letter sizes, colours and the moments at which they
 * are rewritten. xUnit creates the class anew for each test, so the game field is a fresh run with
 * a fixed seed and Dispose ends it. Tests change GameplayData, let a little more than a second
 * pass for the boards to catch up, then read the raw text with its markup through Board. The two
 * patterns at the end take the numbers out of that text.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using static Quarnvale.PosterScript;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed partial class PosterTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game });

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_fresh_run_has_its_prices_on_the_boards_the_higher_the_larger()
    {
        game.Run(1);
        // Skip(1) drops the whole match and leaves letter size, price, letter size, chance. Sizes
        // run from 75 to 100 between the lowest and the highest number: price 3 lies a fifth of
        // the way from 2 to 7, hence 80. Chances are sized before they are rounded, so 14.9 has
        // 90.625, slightly more than the printed digits would give.
        Assert.Equal(
            ["75 2 100 19.4", "75 2 100 19.4", "80 3 90.625 14.9", "80 3 90.625 14.9", "90 5 84.375 11.9", "90 5 84.375 11.9", "100 7 75 7.5"],
            SymbolLine.Matches(Board(PosterKind.symbols)).Select(static line => string.Join(' ', line.Groups.Values.Skip(1))));
        Assert.Equal(
            ["1.0", "1.0", "1.0", "2.0", "3.0", "4.0", "4.0", "7.0", "7.0", "8.0", "10.0"],
            PatternLine.Matches(Board(PosterKind.patterns)).Select(static line => line.Groups[1].Value));
        Assert.EndsWith("X1", Board(PosterKind.symbols));
        Assert.Empty(game.Errors);
    }

    /// <summary>As amounts are, and as the ATM's rate is.</summary>
    [Fact]
    public void Numbers_are_written_as_the_system_writes_them()
    {
        // The culture belongs to the thread, which other tests may use later, so it is put back
        // even when an assertion fails.
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        try
        {
            // A new culture moves no price, so boards and ATM are told outright to write their
            // texts again.
            foreach (var board in (string[])["Symbols Poster", "Patterns Poster"])
                GameObject.Find(board)!.Get<PosterScript>()!.RefreshText();
            ATMScript.instance!.UpdateStrings(forceUpdate: true);
            game.Run(1.1);
            Assert.Contains(">10,0<", Board(PosterKind.patterns));
            Assert.Contains(">19,4<", Board(PosterKind.symbols));
            Assert.StartsWith("7,0% ", ATMScript.instance!.textInterest!.Text);
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Fact]
    public void What_changes_is_on_the_board_a_second_later_and_nothing_is_written_anew_without_need()
    {
        game.Run(1);
        var (symbols, patterns) = (Board(PosterKind.symbols), Board(PosterKind.patterns));
        game.Run(2.1);
        // Same compares references: an equal text built a second time would fail. 2.1 seconds
        // leave room for two refreshes.
        Assert.Same(symbols, Board(PosterKind.symbols));

        GameplayData.AllSymbolsMultiplierAdd(2);
        game.Run(1.1);
        Assert.EndsWith("X<color=yellow>3</color>", Board(PosterKind.symbols));
        Assert.Same(patterns, Board(PosterKind.patterns));
    }

    [Fact]
    public void Letters_fit_the_prices_even_when_the_board_was_written_before_they_were_ranked()
    {
        game.Run(1);
        // The higher price stretches the range by which letters are sized. RefreshText then writes
        // the board at once, and a second later a price of 2 must still have the smallest letters.
        GameplayData.Symbol_CoinsValueExtra_Set(SymbolScript.Kind.lemon, 50);
        GameObject.Find("Symbols Poster")!.Get<PosterScript>()!.RefreshText();
        game.Run(1.1);
        Assert.Contains("<size=75%><sprite name=\"CoinSymbolOrange64\">: <color=white>2<", Board(PosterKind.symbols));
    }

    [Fact]
    public void Prices_of_many_digits_leave_the_letters_their_size()
    {
        game.Run(1);
        var board = GameObject.Find("Symbols Poster")!.Get<PosterScript>()!.text!;
        // Measured before any price grows, as the yardstick for all lengths below.
        var usual = board.RenderedFontSize;
        foreach (var digits in (ReadOnlySpan<int>)[5, 7, 9, 10, 13, 200])
        {
            // Ten to the power of digits, less 100, has exactly that many digits: 99,900 for 5.
            // The gap of 100 lets the symbol's own small price be added without a further digit.
            foreach (var kind in GameplayData.SymbolsAvailable_GetAll(sanityCheck: false))
                GameplayData.Symbol_CoinsValueExtra_Set(kind, BigInteger.Pow(10, digits) - 100);
            GameplayData.AllSymbolsMultiplierSet(BigInteger.Pow(10, digits) - 100);
            game.Run(1.1);
            Assert.InRange(board.RenderedFontSize, 0.8f * usual, 2 * usual);
        }
    }

    [Fact]
    public void A_symbol_worth_a_thousand_unlocks_three_charms_as_soon_as_there_are_any()
    {
        Identifier[] unlocked = [Identifier.ExpiredMedicines, Identifier.GoldenHand_MidasTouch, Identifier.RingBell];
        // A copy, because Clear empties the shared list itself and the same charms have to return
        // to it.
        PowerupScript[] charms = [.. PowerupScript.all];
        PowerupScript.all.Clear();
        GameplayData.Symbol_CoinsValueExtra_Set(SymbolScript.Kind.bell, 997);
        game.Run(1.1);
        Assert.All(unlocked, static charm => Assert.False(PowerupScript.IsUnlocked(charm)));

        // The price has not changed since the last check, so the unlocking must be tried again on
        // later refreshes and not just when a price moves.
        PowerupScript.all.AddRange(charms);
        game.Run(1.1);
        Assert.All(unlocked, static charm => Assert.True(PowerupScript.IsUnlocked(charm)));
    }

    /// <summary>Each in this order: as ever, less, a little more, much more, beyond all measure.</summary>
    [Fact]
    public void Colours_tell_how_far_a_price_has_moved()
    {
        // The numbers sit right at the borders. Prices and patterns turn yellow at ten times their
        // base and orange at twenty-five times (20 and 50 for a base of 2), chances at five and
        // ten times. A rise from 1 to 1.05 still counts as unchanged.
        string[] expected = ["<color=white>", "<color=red>", Colors.GetColorRichTextString("olive"), "<color=yellow>", "<color=orange>"];
        Assert.Equal(expected, new BigInteger[] { 2, 1, 19, 20, 50 }.Select(static value => ValueColor(2, value)));
        Assert.Equal(expected, new[] { 1.05f, 0.5f, 4.9f, 5, 10 }.Select(static chance => ChanceColor(1, chance)));
        Assert.Equal(expected, new[] { 1.05, 0.5, 9.9, 10, 25 }.Select(static value => PatternColor(1, value)));
    }

    private static string Board(PosterKind kind) =>
        GameObject.Find(kind == PosterKind.symbols ? "Symbols Poster" : "Patterns Poster")!.Get<PosterScript>()!.text!.Text;

    /// <summary>
    /// Matches white numbers with a decimal point, so a coloured price or a decimal comma drops its
    /// line from the result and the comparison fails.
    /// </summary>
    [GeneratedRegex("<size=([0-9.]+)%><sprite name=\"CoinSymbolOrange64\">: <color=white>([0-9]+)</color>   <size=100%><size=([0-9.]+)%><sprite name=\"Dice\">:<color=white>([0-9.]+)</color>%")]
    private static partial Regex SymbolLine { get; }

    [GeneratedRegex("X<color=white>([0-9.]+)</color>\n")]
    private static partial Regex PatternLine { get; }
}
