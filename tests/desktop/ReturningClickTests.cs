using Quarnvale.Desktop;

namespace Quarnvale.Tests;

public sealed class ReturningClickTests
{
    /// <summary>A letter for each frame: F in front, A away, a small one with a button down. Below it, 1 where buttons mean the game.</summary>
    [Theory]
    [InlineData("ffFf",           "1111")] // There from the start
    [InlineData("FAAffffffffFFf", "10000000000111")] // Back by a click, which is held
    [InlineData("AaafFFFF",       "00000001")] // The same, told before the window is in front
    [InlineData("AFFFfffFf",      "000000011")] // And after it
    [InlineData("AFFFFFf",        "0000011")] // Back by the keyboard
    public void Only_the_returning_click_is_lost(string frames, string taken)
    {
        var click = new ReturningClick();
        Assert.Equal(taken, string.Concat(frames.Select(frame => click.IsOver(frame is 'F' or 'f', char.IsLower(frame)) ? '1' : '0')));
    }
}
