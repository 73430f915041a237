/*
 * Checks how RemoteTaps tells a finger's leap from a moving hand, at 0.1 seconds a frame. A leap
 * from rest is held back until a click makes it a tap, more movement shows a hand, or time runs
 * out; what was held is then turned in one go. So 60 0 60 gives 0 0 120, and a lone 90 comes out
 * in the fourth frame.
 */
using Quarnvale.Desktop;

namespace Quarnvale.Tests;

public sealed class RemoteTapsTests
{
    /// <summary>Each frame: how far the pointer goes, and a C for a click. Below, how far the view turns, or a T for a tap.</summary>
    [Theory]
    [InlineData("a hand",                         "5 30 60 60C 20 0C",  "5 30 60 60 20 0")]
    [InlineData("a hand that flicks",             "90 60 0 0C",         "0 150 0 0")]
    [InlineData("a hand on a slow line",          "60 0 60 0 60C",      "0 0 120 0 60")]
    [InlineData("a tap",                          "90C 0 0 0",          "T T T T")]
    [InlineData("a click that comes a bit later", "90 0 0C 0",          "0 0 T T")]
    [InlineData("a leap to look round",           "90 0 0 0 0",         "0 0 0 90 0")]
    [InlineData("taps, the next one beside",      "90C 0 0C 0 10C 0",   "T T T T T T")]
    [InlineData("a tap, and then a hand",         "90C 0 10 5 5",       "T T T 15 5")]
    public void A_pointer_that_leaps_and_clicks_turns_no_view(string by, string frames, string turns)
    {
        var taps = new RemoteTaps();
        // A frame at rest comes first, so that the first leap has something to start from.
        taps.Follow(default, default, default, clicks: false, seconds: 0.1f);
        var found = frames.Split(' ').Select(frame =>
        {
            var way = new Vector2(int.Parse(frame.TrimEnd('C')), 0);
            var turn = taps.Follow(default, way, way, frame.EndsWith('C'), seconds: 0.1f);
            return taps.IsTapping ? "T" : $"{turn.X}";
        });
        Assert.Equal($"{by}: {turns}", $"{by}: {string.Join(' ', found)}");
    }

    [Fact]
    public void A_pointer_that_goes_on_at_once_stays_at_its_tap_until_the_click_is_told()
    {
        var taps = new RemoteTaps();
        float Follow(float x, float way, bool clicks)
        {
            taps.Follow(new(x, 0), new(way, 0), new(way, 0), clicks, seconds: 0.1f);
            return taps.Place.X;
        }
        // The pointer is already at 200 and then 300, but the tap's place stays 100 until the
        // frame in which it rests.
        Assert.Equal([100, 100, 100, 300], new[] { Follow(100, 100, true), Follow(200, 100, false), Follow(300, 100, false), Follow(300, 0, false) });
    }
}
