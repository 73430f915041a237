using System.Collections.Concurrent;

namespace Quarnvale.Engine;

/// <summary>
/// Awaited tasks of the game: after every <c>await</c> they go on in the frame loop, never on another thread, and nothing
/// that fails stays silent.
/// </summary>
public static class FrameTasks
{
    private static readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> Posted = new();
    private static readonly List<Delayed> Delays = [];
    private static FrameContext context = new();
    private static CancellationTokenSource quitting = new();

    static FrameTasks() => StaticState.OnReset(() =>
    {
        quitting.Cancel();
        quitting = new();
        UsesThreads = true;
        // Work of the last game that still runs on another thread ends nowhere.
        context = new();
        Posted.Clear();
        Delays.Clear();
    });

    /// <summary>Cancelled when the game ends.</summary>
    public static CancellationToken Quitting => quitting.Token;

    /// <summary>Off: <see cref="Work(Action)"/> is done within the call, so that the same steps always bring the same game.</summary>
    public static bool UsesThreads { get; set; } = true;

    /// <summary>Makes this thread's awaits resume in the frame loop. The host calls it once, before the first frame.</summary>
    public static void Install() => SynchronizationContext.SetSynchronizationContext(context);

    /// <summary>Also logs what failed in tasks that nobody awaited. That shows late, whenever memory is tidied up.</summary>
    public static void LogForgotten() => TaskScheduler.UnobservedTaskException += (_, failure) =>
    {
        Log.Exception("A task that nobody awaited", failure.Exception);
        failure.SetObserved();
    };

    /// <summary>Ends in the next frame.</summary>
    public static Task NextFrame() => Delay(0);

    /// <summary>Counts frame time; 0 means the next frame.</summary>
    public static Task Delay(double seconds)
    {
        var delayed = new Delayed(seconds, Clock.Frame);
        Delays.Add(delayed);
        return delayed.Ended.Task;
    }

    /// <summary>
    /// Does what takes long, such as files or content, beside the frame loop. It must touch nothing that the game changes
    /// meanwhile. What awaits it goes on in the frame loop.
    /// </summary>
    public static Task Work(Action work)
    {
        var task = new Task(work);
        if (UsesThreads)
            task.Start(TaskScheduler.Default);
        else
            task.RunSynchronously(TaskScheduler.Default);
        return task;
    }

    /// <inheritdoc cref="Work(Action)"/>
    public static async Task<T> Work<T>(Func<T> work)
    {
        var result = default(T);
        await Work(() => { result = work(); });
        return result!;
    }

    /// <summary>Starts work that nobody waits for; a failure is logged with the name given.</summary>
    public static async void Forget(this Task task, string what)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
            // The game ended first.
        }
        catch (Exception exception)
        {
            Log.Exception(what, exception);
        }
    }

    internal static void Run()
    {
        for (var i = 0; i < Delays.Count; i++)
            Delays[i].Advance();
        Delays.RemoveAll(Delayed.HasEnded);
        // What is posted while this runs still belongs to this frame: an await on finished work goes on at once.
        while (Posted.TryDequeue(out var next))
        {
            try
            {
                next.Callback(next.State);
            }
            catch (Exception exception)
            {
                Log.Exception("Awaited task", exception);
            }
        }
    }

    internal static void Quit() => quitting.Cancel();

    private sealed class Delayed(double seconds, long since)
    {
        internal static readonly Predicate<Delayed> HasEnded = delayed => delayed.Ended.Task.IsCompleted;

        private double left = seconds;

        internal TaskCompletionSource Ended { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        internal void Advance()
        {
            if (since == Clock.Frame)
                return;
            left -= Clock.Delta;
            if (left <= 0)
                Ended.TrySetResult();
        }
    }

    private sealed class FrameContext : SynchronizationContext
    {
        public override void Post(SendOrPostCallback d, object? state)
        {
            if (this == context)
                Posted.Enqueue((d, state));
        }

        public override void Send(SendOrPostCallback d, object? state) => d(state);

        public override SynchronizationContext CreateCopy() => this;
    }
}
