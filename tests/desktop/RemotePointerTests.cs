/*
 * Feeds RemotePointer frame by frame with the window's reported movement and the pointer's place,
 * and checks when it decides that a remote pointer is at work. The order of the calls matters, as
 * each Refresh is judged against the ones before it. Further tests follow the pointer's return to
 * the window and its going on at the window's edge.
 */
using Quarnvale.Desktop;

namespace Quarnvale.Tests;

/// <summary>
/// A mouse tells how far it went, a remote desktop where it is: from 600,300 to 605,300 the one
/// reports 5,0 and the other 605,300. At an edge the place stops while the movement goes on, which
/// must not count as remote.
/// </summary>
public sealed class RemotePointerTests
{
    /// <summary>Each frame: where the pointer is, and which movement the window tells. Below, an R where a remote pointer is at work.</summary>
    [Theory]
    [InlineData("a mouse",                        "605,300 5,0 · 605,300 0,0 · 596,300 -9,0 · 603,305 7,5",                     "----")]
    [InlineData("a mouse at an edge",             "0,0 -5,-5 · 1,0 1,0 · 0,0 -5,0 · 400,0 400,0 · 1279,0 900,0 · 1279,0 300,0", "------")]
    [InlineData("a mouse that is told late",      "605,300 0,0 · 608,300 5,0 · 608,300 3,0",                                    "---")]
    [InlineData("a knock at an edge",             "0,300 -900,0 · 1,300 0,0 · 1,300 0,0",                                       "---")]
    [InlineData("a remote desktop",               "605,300 605,300 · 620,310 1230,618 · 620,310 0,0 · 1279,310 1500,310",       "RRRR")]
    [InlineData("a leap in a remote desktop",     "605,300 0,0 · 900,500 900,500",                                              "-R")]
    [InlineData("a silent remote desktop",        "605,300 0,0 · 605,300 0,0 · 620,310 0,0",                                    "-RR")]
    [InlineData("a virtual machine",              "605,300 20000,9000 · 610,300 20160,9000",                                    "RR")]
    [InlineData("a mouse after a remote desktop", "605,300 605,300 · 602,300 -3,0 · 606,300 4,0",                               "R--")]
    public void A_remote_pointer_gives_itself_away(string by, string frames, string atWork)
    {
        using var pointer = new RemotePointer();
        // Gives the first frame a place to be compared with.
        pointer.Refresh(default, true, new(600, 300));
        var found = frames.Split(" · ").Select(frame => frame.Split(' ')).Select(frame =>
        {
            pointer.Refresh(Pair(frame[1]), false, Pair(frame[0]));
            return pointer.IsAtWork ? 'R' : '-';
        });
        Assert.Equal($"{by}: {atWork}", $"{by}: {string.Concat(found)}");
    }

    /// <summary>The window puts the pointer into its middle, and tells any movement. A hand that only clicks may take it back.</summary>
    [Theory]
    [InlineData(642, 360)]
    [InlineData(306, 300)]
    public void Coming_back_to_the_window_turns_and_chooses_nothing(int x, int y)
    {
        using var pointer = new RemotePointer();
        pointer.Refresh(default, true, new(300, 300));
        // The movement equals the place, so from here on the pointer counts as remote.
        pointer.Refresh(new(305, 300), false, new(305, 300));
        // The window's own jump. After it, neither 2 pixels from the middle nor a return to 1
        // pixel from the old place, 305, may turn the view; only the 20 pixels after that do.
        pointer.Refresh(new(-4000, -2000), true, new(640, 360));
        pointer.Refresh(new(x, y), false, new(x, y));
        Assert.Equal((true, false, default), (pointer.IsAtWork, pointer.IsAimed, pointer.Turn));
        pointer.Refresh(new(x + 20, y), false, new(x + 20, y));
        Assert.Equal((true, new(20, 0)), (pointer.IsAimed, pointer.Turn));
    }

    [Fact]
    public void At_the_window_s_edge_it_goes_on_for_a_while()
    {
        using var pointer = new RemotePointer();
        Assert.Equal(default, GoOn(1278, 1));
        // Only the outermost pixels count, 0 and 1279 of 1280. Changing the side starts a new
        // while.
        Assert.Equal((720, -720), (GoOn(1279, 1).X, GoOn(0, 1).X));
        // The left edge has already had its second in the line above, so the time is used up.
        Assert.Equal(default, GoOn(0, 1));

        Vector2 GoOn(float x, float seconds) => pointer.GoOn(new(x, 300), new(1280, 720), seconds);
    }

    private static Vector2 Pair(string pixels) => new(int.Parse(pixels.Split(',')[0]), int.Parse(pixels.Split(',')[1]));
}
