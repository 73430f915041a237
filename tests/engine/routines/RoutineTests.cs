/*
 * Exercises work that spreads over frames: iterators started with StartRoutine and async tasks
 * built on FrameTasks. A test starts the work, advances the clock with Step and compares the notes
 * written on the way; an Expect names only what was noted since the one before. A frame lasts 0.1
 * s, which decides how many steps the timed waits need. The iterators and tasks are local
 * functions placed after the assertions that drive them.
 */
namespace Quarnvale.Tests;

public sealed class RoutineTests : EngineTest
{
    /// <summary>
    /// A field, since the iterator must reach its own Routine, which the caller gets only when
    /// StartRoutine returns.
    /// </summary>
    private Routine? stopsItself;

    [Fact]
    public void The_first_stretch_runs_in_the_start_call_then_one_a_frame()
    {
        var runner = Stand(new Runner());
        Step();
        var routine = runner.StartRoutine(Count());
        Expect("0");
        Step();
        Expect("1");
        // Wait.Seconds(0) still costs one frame, just like NextFrame: the first of these steps
        // notes 2, the second notes end.
        Step(2);
        Expect("2", "end");
        Assert.False(routine.IsRunning);

        IEnumerator<Wait> Count()
        {
            for (var i = 0; i < 3; i++)
            {
                Notes.Add($"{i}");
                yield return i == 1 ? Wait.Seconds(0) : Wait.NextFrame;
            }
            Notes.Add("end");
        }
    }

    [Fact]
    public void Waits_count_game_time_and_nested_routines_end_in_their_parents_step()
    {
        var runner = Stand(new Runner());
        runner.StartRoutine(Parent());
        Expect("inner begins");
        // Four frames make 0.4 s, short of the 0.45 s wait; the fifth makes 0.5 s and lets the
        // parent go on in that same step.
        Step(4);
        Expect();
        Step();
        Expect("inner ends", "outer goes on");
        Step(3);
        Expect("condition");

        IEnumerator<Wait> Parent()
        {
            yield return Wait.For(Inner());
            Notes.Add("outer goes on");
            var before = Clock.Frame;
            yield return Wait.Until(() => Clock.Frame >= before + 3);
            Notes.Add("condition");
        }

        IEnumerator<Wait> Inner()
        {
            Notes.Add("inner begins");
            yield return Wait.Seconds(0.45);
            Notes.Add("inner ends");
        }
    }

    [Fact]
    public void Stopping_ends_nested_routines_too_and_who_stops_itself_runs_to_the_next_wait()
    {
        var runner = Stand(new Runner());
        var stopped = runner.StartRoutine(Outer());
        // Both iterators entered their try blocks during the start call; disposing an iterator
        // that never began would run no finally block. The inner one is left first.
        stopped.Stop();
        Expect("inner left", "outer left");

        stopsItself = runner.StartRoutine(StopsItself());
        Step(2);
        Expect("after stop", "self left");

        IEnumerator<Wait> Outer()
        {
            try
            {
                yield return Wait.For(Inner());
            }
            finally
            {
                Notes.Add("outer left");
            }
        }

        IEnumerator<Wait> Inner()
        {
            try
            {
                yield return Wait.Seconds(9);
            }
            finally
            {
                Notes.Add("inner left");
            }
        }

        IEnumerator<Wait> StopsItself()
        {
            // Waiting first lets StartRoutine return and fill stopsItself; the first stretch runs
            // before that, while the field is still null.
            yield return Wait.NextFrame;
            try
            {
                // Stop does not interrupt running code: the next note is still written, and the
                // routine ends at the yield, which runs the finally block.
                stopsItself!.Stop();
                Notes.Add("after stop");
                yield return Wait.NextFrame;
                Notes.Add("never");
            }
            finally
            {
                Notes.Add("self left");
            }
        }
    }

    [Theory]
    [InlineData("hide", false)]
    [InlineData("destroy", false)]
    [InlineData("disable", true)]
    [InlineData("change scene", true)]
    public void A_routine_lives_as_long_as_its_object_is_active(string what, bool goesOn)
    {
        var runner = Stand(new Runner());
        // Keeps the object through the scene change, so that case tests the routine and not the
        // loss of its object.
        runner.GameObject.SurvivesScenes = true;
        var routine = runner.StartRoutine(Forever());
        switch (what)
        {
            case "hide": runner.GameObject.SetActive(false); break;
            case "destroy": runner.GameObject.Destroy(); break;
            // Only the component is switched off. The routine depends on its object being active,
            // so it goes on.
            case "disable": runner.Enabled = false; break;
            default:
                Scenes.Register(new(0, "next", () => []));
                Scenes.Load(0);
                Step();
                break;
        }
        Assert.Equal(goesOn, routine.IsRunning);

        static IEnumerator<Wait> Forever()
        {
            while (true)
                yield return Wait.NextFrame;
        }
    }

    [Fact]
    public void A_failure_is_logged_and_ends_that_routine_only()
    {
        var runner = Stand(new Runner());
        var broken = runner.StartRoutine(Breaks());
        var waiting = runner.StartRoutine(WaitsFor(broken));
        Step(2);
        Assert.Contains("cog", Assert.Single(Errors));
        Errors.Clear();
        // A routine waiting for a failed one is released as if that one had finished, so it still
        // writes its note.
        Assert.Equal((false, false), (broken.IsRunning, waiting.IsRunning));
        Expect("goes on");

        static IEnumerator<Wait> Breaks()
        {
            yield return Wait.NextFrame;
            throw new InvalidOperationException("cog");
        }

        IEnumerator<Wait> WaitsFor(Routine other)
        {
            yield return Wait.For(other);
            Notes.Add("goes on");
        }
    }

    [Fact]
    public void Tasks_resume_in_the_frame_loop_and_their_failures_are_logged()
    {
        Work().Forget("Work");
        Step(2);
        Expect("frame 1");
        Step(6);
        Expect("later on the same thread True");
        Assert.Contains("Work: System.InvalidOperationException: fuse", Assert.Single(Errors));
        Errors.Clear();

        async Task Work()
        {
            var thread = Environment.CurrentManagedThreadId;
            await FrameTasks.NextFrame();
            Notes.Add($"frame {Clock.Frame}");
            await FrameTasks.Delay(0.45);
            Notes.Add($"later on the same thread {thread == Environment.CurrentManagedThreadId}");
            throw new InvalidOperationException("fuse");
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Work_beside_the_frame_loop_comes_back_into_it(bool usesThreads)
    {
        FrameTasks.UsesThreads = usesThreads;
        var thread = Environment.CurrentManagedThreadId;
        var (workedOn, wentOn) = (0, 0);
        WorkAndGoOn().Forget("Work");
        // No step is taken here, so without threads the work must already have run inside the
        // call. Zero means not yet, as managed thread ids are never zero.
        SpinWait.SpinUntil(() => workedOn != 0, 5000);
        Assert.Equal(usesThreads, workedOn != thread);
        // The continuation needs frames to come back into, hence a step at each try until it has
        // run or 5 s are over.
        SpinWait.SpinUntil(() =>
        {
            Step();
            return wentOn != 0;
        }, 5000);
        Assert.Equal(thread, wentOn);

        async Task WorkAndGoOn()
        {
            Assert.Equal(7, await FrameTasks.Work(() =>
            {
                workedOn = Environment.CurrentManagedThreadId;
                return 7;
            }));
            wentOn = Environment.CurrentManagedThreadId;
        }
    }
}
