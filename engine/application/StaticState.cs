namespace Quarnvale.Engine;

/// <summary>
/// Lets one process play several games in a row, each as fresh as a new process. A class with static state
/// registers, in its static constructor, how to put that state back.
/// </summary>
/// <example><c>static Level() => StaticState.OnReset(() => loading = null);</c></example>
public static class StaticState
{
    private static readonly List<Action> Resets = [];

    /// <summary>Runs <paramref name="reset"/> at every <see cref="Reset"/>. It must also undo what its own class initialised.</summary>
    public static void OnReset(Action reset)
    {
        // Work beside the frame loop may be the first to touch a class.
        lock (Resets)
            Resets.Add(reset);
    }

    /// <summary>Puts every class that was ever touched back to its first state.</summary>
    public static void Reset()
    {
        // A reset may touch a class for the first time, which adds to the list: walk by index.
        for (var i = 0; At(i) is { } reset; i++)
            reset();
    }

    /// <summary>The lock is held for this alone: a reset may wait for a class that another thread is just setting up.</summary>
    private static Action? At(int index)
    {
        lock (Resets)
            return index < Resets.Count ? Resets[index] : null;
    }
}
