/*
 * Changes the player's coins and watches how the counter on the screen follows. InTheRoom gives a
 * game with no coins and a counter at rest; Roll then makes a change and collects each new text
 * with its time. The tests compare the number of texts, their wording and their timing, or the
 * place and width of the counter itself.
 */
namespace Quarnvale.Tests;

public sealed class CountersTests
{
    [Fact]
    public void Coins_roll_to_a_million_in_29_texts()
    {
        using var game = InTheRoom();
        var texts = Roll(game, () => GameplayData.CoinsAdd(1_234_567 - GameplayData.CoinsGet(), false), seconds: 4);
        // One text with the whole change still to come, then one for each unit of each digit:
        // 1+2+3+4+5+6+7 is 28, and 29 with the first.
        Assert.Equal(29, texts.Count);
        Assert.Equal(2.40, texts[^1].At - texts[0].At, 0.03);
        Assert.Equal($"0 {Coin}   +1,234,567{Coin}", texts[0].Text);
        Assert.Equal($"1,000,000 {Coin}   +234,567{Coin}", texts[1].Text);
        Assert.Equal($"1,234,567 {Coin}", texts[^1].Text);
    }

    /// <summary>
    /// Up to 15, coins come one by one: 15 steps and the first text make 16. From 16 on they go by
    /// digits: one ten and six ones make 7, and 8 with the first. One more than the largest int is
    /// no longer rolled.
    /// </summary>
    [Theory]
    [InlineData("15", false, 16)]
    [InlineData("16", false, 8)]
    [InlineData("2147483648", false, 2)]
    [InlineData("1000", true, 2)]
    public void The_size_of_a_change_decides_how_it_rolls(string change, bool isInstant, int texts)
    {
        using var game = InTheRoom();
        var seen = Roll(game, () =>
        {
            GameplayData.CoinsAdd(BigInteger.Parse(change, System.Globalization.CultureInfo.InvariantCulture), false);
            if (isInstant)
                GeneralUiScript.CoinsTextInstantUpdate();
        }, seconds: 4);
        Assert.Equal(texts, seen.Count);
    }

    [Fact]
    public void Long_numbers_cover_neither_the_terminals_heading_nor_the_machines_screen()
    {
        using var game = InTheRoom();
        var counter = GeneralUiScript.instance!.coinsTextBackImage!.GameObject.Rect;
        GameplayData.CoinsAdd(999_999_999_999, false);
        game.Run(seconds: 3);
        // The first amount has had three seconds to settle; the width is measured shortly after
        // the second one arrives.
        GameplayData.CoinsAdd(999_999_999_999, false);
        game.Run(seconds: 0.5);
        Assert.InRange(counter.Size.X, 250, 320);
        GameplayMaster.FCall_Terminal_Login();
        game.Run(seconds: 2);
        Assert.True(GeneralUiScript.instance.coinsHolder!.AnchoredPosition.Y > 90);
    }

    private const string Coin = Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;

    private static HeadlessGame InTheRoom()
    {
        var game = HeadlessGame.Start();
        // Takes away what there is. The five seconds let the counter finish with that, or Roll
        // would count its texts too.
        GameplayData.CoinsAdd(-GameplayData.CoinsGet(), false);
        game.Run(seconds: 5);
        return game;
    }

    /// <summary>Every new text of the counter, and when it came.</summary>
    private static List<(double At, string Text)> Roll(HeadlessGame game, Action change, double seconds)
    {
        var texts = new List<(double, string)>();
        var before = GeneralUiScript.instance!.textCoin!.Text;
        change();
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            // Only a text that differs from the last one counts, so the length of the list is the
            // number of changes and not of frames.
            if (GeneralUiScript.instance.textCoin.Text == before)
                continue;
            before = GeneralUiScript.instance.textCoin.Text;
            texts.Add((frame / 60.0, before));
        }
        return texts;
    }
}
