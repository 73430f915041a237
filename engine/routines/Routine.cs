/*
 * Drives a stack of iterators, the innermost on top, by one wait at a time. Routines.Start calls
 * Step for the first stretch, and Routines.Resume then calls ResumeIfDue once a frame, which steps
 * again when the wait is over. A nested iterator is pushed and runs at once; when it ends, the one
 * below goes on in the same frame. Stop only marks the end while a step is running, and Step then
 * disposes what is left.
 */
namespace Quarnvale.Engine;

/// <summary>A running timed routine: the handle that <see cref="Component.StartRoutine"/> returns.</summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator<Wait>> steps = new();
    private Wait wait;
    private double waited;
    /// <summary>
    /// Keeps a routine that began waiting during this frame's updates from being resumed later in
    /// the same frame.
    /// </summary>
    private long waitingSince;
    private bool isStepping;

    internal Routine(Component owner, IEnumerator<Wait> first)
    {
        Owner = owner;
        steps.Push(first);
    }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }

    /// <summary>
    /// Ends the routine and all that it runs; their <c>finally</c> blocks run. A routine that stops itself still runs to its
    /// next wait.
    /// </summary>
    public void Stop()
    {
        // Keeps a second Stop from lowering the owner's count twice; Routines.Start raised it
        // once.
        if (!IsRunning)
            return;
        IsRunning = false;
        Owner.RoutineCount--;
        // An iterator can't be reliably disposed while its own MoveNext is running, so Step does
        // it afterwards.
        if (!isStepping)
            DisposeSteps();
    }

    internal void ResumeIfDue()
    {
        if (!IsRunning || waitingSince == Clock.Frame || !IsWaitOver())
            return;
        Step();
    }

    /// <summary>Runs until something has to be waited for, or to the end.</summary>
    internal void Step()
    {
        isStepping = true;
        while (IsRunning)
        {
            if (!MoveNext(steps.Peek()))
            {
                Dispose(steps.Pop());
                if (steps.Count > 0)
                    continue;
                Stop();
                break;
            }
            wait = steps.Peek().Current;
            waited = 0;
            waitingSince = Clock.Frame;
            // A pushed iterator, or a routine that has already ended, leaves nothing to wait for,
            // so the loop goes on at once.
            if (wait.What == Wait.Kind.Nested)
                steps.Push(wait.Nested!);
            else if (wait.What != Wait.Kind.Other || wait.Other!.IsRunning)
                break;
        }
        isStepping = false;
        if (!IsRunning)
            DisposeSteps();
    }

    private bool IsWaitOver()
    {
        switch (wait.What)
        {
            case Wait.Kind.Seconds:
                // With frames of 0.2, a wait of 0.5 ends in the third at 0.6; the surplus 0.1 is
                // dropped.
                waited += Clock.Delta;
                return waited >= wait.Length;
            case Wait.Kind.Until:
                try
                {
                    return wait.Condition!();
                }
                catch (Exception exception)
                {
                    Log.Exception($"Condition of a routine of {Owner.GetType().Name}", exception);
                    Stop();
                    return false;
                }
            case Wait.Kind.Other:
                return !wait.Other!.IsRunning;
            default:
                return true;
        }
    }

    /// <summary>A routine that fails ends, and only it: whoever waits for it goes on.</summary>
    private bool MoveNext(IEnumerator<Wait> step)
    {
        try
        {
            return step.MoveNext();
        }
        catch (Exception exception)
        {
            Log.Exception($"Routine {step.GetType().Name} of {Owner.GetType().Name}", exception);
            // Counts as a normal end, so Step pops this iterator and an outer one continues.
            return false;
        }
    }

    private void DisposeSteps()
    {
        while (steps.Count > 0)
            Dispose(steps.Pop());
    }

    private void Dispose(IEnumerator<Wait> step)
    {
        try
        {
            step.Dispose();
        }
        catch (Exception exception)
        {
            Log.Exception($"End of routine {step.GetType().Name} of {Owner.GetType().Name}", exception);
        }
    }
}
