/*
 * Follows Application from a call of Quit to the end, past those who hold it open and those who
 * fail on the way. Frame stands for one turn of the main loop: the world steps by 0.1 s, then
 * EndIfDue decides. The constructor's handler counts in endings how often Quitting is raised.
 */
namespace Quarnvale.Tests;

public sealed class ApplicationEndTests : EngineTest
{
    private int endings;

    public ApplicationEndTests() => Application.Quitting += () => endings++;

    [Fact]
    public void The_end_waits_for_whoever_is_busy()
    {
        var isBusy = true;
        Application.HoldCloseWhile(() => isBusy);
        Frame();
        Application.Quit();
        Frame();
        Assert.Equal((true, false, 0), (Application.IsQuitting, Application.HasQuit, endings));

        isBusy = false;
        Frame();
        Frame();
        // The second frame after the release must not raise Quitting again.
        Assert.Equal((true, 1), (Application.HasQuit, endings));
    }

    [Fact]
    public void Who_never_finishes_holds_it_for_a_few_seconds_only()
    {
        Application.HoldCloseWhile(() => true);
        Application.HoldCloseWhile(() => throw new InvalidOperationException("fails once, and then holds nothing"));
        Application.Quit();
        // Stops 0.05 to 0.15 s short of the limit. With a limit of 5 s, 49 frames run and 4.9 s
        // have passed, and the two frames below go beyond it.
        for (var seconds = 0.0; seconds < Application.LongestHold - 0.15; seconds += 0.1)
            Frame();
        Assert.False(Application.HasQuit);

        Frame();
        Frame();
        Assert.Equal((true, 1), (Application.HasQuit, endings));
        // The throwing condition is asked in the first frame and logged there, and not again in
        // the frames after.
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void Who_fails_at_the_end_keeps_nobody_else_from_it()
    {
        Application.Quitting += () => throw new InvalidOperationException("fails");
        Application.Quitting += () => endings++;
        Application.Quit();
        Frame();
        // One count comes from the constructor's handler, one from the handler behind the failing
        // one.
        Assert.Equal(2, endings);
        Assert.Single(Errors);
        Errors.Clear();
    }

    private static void Frame()
    {
        Step();
        Application.EndIfDue();
    }
}
