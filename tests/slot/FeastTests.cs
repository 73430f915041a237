namespace Quarnvale.Tests;

public sealed class FeastTests
{
    /// <summary>Lamps, glow, digits and coins all follow this one number.</summary>
    [Fact]
    public void The_larger_a_win_is_the_more_the_machine_makes_of_it()
    {
        var feasts = new[] { "LCTBD DL7CT CTBDL", "LLLCT BD77C TBCDL", "CCCCT BLBD7 TBCDL", "CCCCC CCCCC CCCCL", "CCCCC CCCCC CCCCC" }.Select(FeastOf).ToArray();
        Assert.Equal(0, feasts[0]);
        Assert.Equal(1, feasts[^1]);
        Assert.Equal(feasts.Order(), feasts);
        Assert.Equal(feasts.Length, feasts.Distinct().Count());
    }

    [Fact]
    public void Coins_are_the_same_at_thirty_and_at_a_hundred_and_forty_four_frames_a_second()
    {
        Assert.Equal(CoinsOfRound(30), CoinsOfRound(144));

        static string CoinsOfRound(int frameRate)
        {
            using var game = HeadlessGame.Start(new() { Seed = 4711, FrameRate = frameRate }).InRoom();
            game.BeginRound();
            return string.Join(' ', Enumerable.Range(0, 7).Select(_ => game.Spin()));
        }
    }

    private static float FeastOf(string grid)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.BeginRound();
        Round.Machine.OnSpinStart += () =>
        {
            var symbols = grid.Replace(" ", "");
            for (var cell = 0; cell < symbols.Length; cell++)
                Round.Machine.lines[cell / 5][cell % 5] = (SymbolScript.Kind)Round.Letters.IndexOf(symbols[cell]);
        };
        game.Spin();
        return Round.Machine.Feast;
    }
}
