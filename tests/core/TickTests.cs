/*
 * Drives the game clock by hand and checks what it reports about freezes, pauses and long running
 * times. Pass steps the world by a chosen frame length and then calls Tick.Routine itself. The
 * pause test puts a Clockwork into the world instead, so that a plain Step moves the clock from
 * inside the frame.
 */
namespace Quarnvale.Tests;

public sealed class TickTests : EngineTest
{
    [Fact]
    public void A_freeze_can_be_lengthened_but_not_shortened()
    {
        Tick.FreezeTimer = 0.5f;
        Tick.FreezeTimer = 2;
        Tick.FreezeTimer = 1;
        // The last assignment, 1, is shorter than the 2 already set and changes nothing, so after
        // 1.9 seconds the game still stands.
        Pass(1.9, step: 0.1);
        Assert.False(Tick.IsGameRunning);
        Pass(0.2, step: 0.1);
        Assert.True(Tick.IsGameRunning);
        Assert.Equal(2.1f, Tick.PassedTime, 3);
        Assert.InRange(Tick.PassedTimePausable, 0.05f, 0.21f);
    }

    [Fact]
    public void Step_counters_fall_by_one_a_frame_and_long_sessions_go_on()
    {
        Pass(0.06, step: 0.06);
        Assert.Equal(2, Tick.PassedTime01, 3);

        // A float would stand still here: 20 hours at 500 frames a second.
        Pass(72000, step: 1 / 3.0);
        var before = Tick.PassedTime;
        // Near 72000 neighbouring floats lie 1/128 apart, about 0.0078, so adding 0.002 to one
        // would round back to the same number.
        Pass(0.1, step: 0.002);
        Assert.InRange(Tick.PassedTime - before, 0.09f, 0.11f);
    }

    [Fact]
    public void A_pausable_thing_stops_and_goes_on_as_it_was()
    {
        Stand(new Clockwork());
        var body = Stand(new Body { Velocity = new(1, 0, 0) });
        var animator = body.GameObject.Add(new Animator { Speed = 3 });
        var pausable = body.GameObject.Add(new Pausable { localPauseTimer = 0.25f });
        Step();
        Assert.Equal((true, 0f, default), (pausable.PausedGet(), animator.Speed, body.Velocity));
        var place = body.Transform.Position;
        Step();
        Assert.Equal(place, body.Transform.Position);
        Step();
        Assert.Equal((false, 3f, new Vector3(1, 0, 0)), (pausable.PausedGet(), animator.Speed, body.Velocity));

        Tick.Paused = true;
        Step();
        Assert.True(pausable.PausedGet());
        // Switching the component off gives the speed back although Tick.Paused is still set.
        pausable.Enabled = false;
        Assert.Equal((false, 3f), (pausable.PausedGet(), animator.Speed));
    }

    private static void Pass(double seconds, double step)
    {
        // Rounding keeps a quotient a hair above a whole number from adding a frame; 1.9 by 0.1
        // makes 19.
        for (var i = Math.Round(seconds / step); i > 0; i--)
        {
            World.Step(step);
            Tick.Routine();
        }
    }

    private sealed class Clockwork : Component
    {
        protected override int UpdateOrder => FrameOrder.Master;

        protected override void Update() => Tick.Routine();
    }
}
