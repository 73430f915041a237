namespace Quarnvale.Tests;

/// <summary>A world with nothing in it but the game clock, and a root that only answers.</summary>
public abstract class GameClockTest : EngineTest
{
    protected GameClockTest()
    {
        Master.instance = new();
        Stand(new Ticker(), "clock");
    }

    private sealed class Ticker : Component
    {
        protected override int UpdateOrder => FrameOrder.Master;

        protected override void Update() => Tick.Routine();
    }
}
