namespace Quarnvale.Tests;

public sealed class SpinTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void ASeedDecidesARoundWhateverTheFrameRate(int frameRate)
    {
        using var game = HeadlessGame.Start(new HeadlessOptions { Seed = 12345, FrameRate = frameRate });
        game.BeginRound();
        var payouts = new List<BigInteger> { game.Spin() };
        Assert.Equal("TLB$7 TLDTB DB$7$", Round.Grid);
        payouts.Add(game.Spin());
        Assert.Equal("C77TB DD$TL BLTBT", Round.Grid);
        while (GameplayData.SpinsLeftGet() > 0)
            payouts.Add(game.Spin());
        Assert.Equal([0, 0, 5, 0, 5, 0, 3], payouts);
    }

    [Fact]
    public void EnoughLuckFillsTheGrid()
    {
        using var game = HeadlessGame.Start(new HeadlessOptions { Seed = 12345 });
        game.BeginRound();
        Round.Machine.ForceNextLuck_Set(15);
        Assert.Equal(280, game.Spin());
        Assert.Equal("77777 77777 77777", Round.Grid);
    }
}
