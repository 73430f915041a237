namespace Quarnvale.Engine;

/// <summary>All running timed routines, in the order in which they started.</summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];
    private static readonly Predicate<Routine> HasEnded = routine => !routine.IsRunning;

    static Routines() => StaticState.OnReset(Running.Clear);

    internal static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        owner.RoutineCount++;
        if (owner.IsDestroyed || !owner.GameObject.ActiveInHierarchy)
        {
            Log.Warning($"{owner.GetType().Name}: a routine can't start on an inactive object.");
            routine.Stop();
            return routine;
        }
        // In the list before its first stretch, so that what that stretch starts comes after it.
        Running.Add(routine);
        routine.Step();
        return routine;
    }

    internal static void Resume()
    {
        for (var i = 0; i < Running.Count; i++)
            Running[i].ResumeIfDue();
        Running.RemoveAll(HasEnded);
    }

    internal static void StopAll(Component owner)
    {
        for (var i = 0; i < Running.Count && owner.RoutineCount > 0; i++)
            if (Running[i].Owner == owner)
                Running[i].Stop();
    }
}
