using Quarnvale.Desktop;

namespace Quarnvale.Tests;

public sealed class LateClicksTests
{
    /// <summary>Each frame: D for a button that is down, S for one that was struck; in capitals, or =, while the pointer taps.</summary>
    [Theory]
    [InlineData("-dd-s-",    "-dd-s-")]
    [InlineData("=DD=S===",  "---dd-s-")]
    [InlineData("-dD====",   "-dddd--")]
    [InlineData("=S-----",   "---s---")]
    [InlineData("=DD--d---", "---dd--d-")]
    public void Each_click_arrives_once_and_a_tap_late(string frames, string expected)
    {
        var late = new LateClicks();
        var found = frames.Select(frame => late.Pass(new(frame is 'd' or 'D' ? 1 : 0, frame is 's' or 'S' ? 1 : 0), frame is '=' or 'D' or 'S') switch
        {
            { Struck: 1 } => 's',
            { Down: 1 } => 'd',
            _ => '-',
        });
        Assert.Equal(expected, string.Concat(found));
    }
}
