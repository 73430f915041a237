namespace Quarnvale.Engine;

/// <summary>Everything that stands in the present scene, and the order in which one frame runs.</summary>
public static class World
{
    private static readonly List<GameObject> Roots = [];
    private static readonly List<Component> Updating = [];
    private static readonly List<Component> FixedUpdating = [];
    private static readonly List<Component> LateUpdating = [];
    private static readonly List<Component> AwaitingStart = [];
    private static readonly List<Component> StartingNow = [];
    private static readonly Comparison<Component> ByUpdateOrder = (a, b) => Compare(a, b, a.UpdateOrder, b.UpdateOrder);
    private static readonly Predicate<Component> IsGone = component => component.IsDestroyed;
    private static readonly Predicate<GameObject> EndsWithScene = root => !root.SurvivesScenes;
    private static readonly Comparison<Component> ByStartOrder = (a, b) => Compare(a, b, a.StartOrder, b.StartOrder);

    private static long sequence;
    private static double fixedTime;
    private static bool hasNewcomers;
    private static bool hasGaps;

    static World() => StaticState.OnReset(Clear);

    public static IReadOnlyList<GameObject> TopLevel => Roots;

    /// <summary>The scene is being destroyed: of what it held, some is gone already.</summary>
    public static bool IsEndingScene { get; private set; }

    /// <summary>
    /// Puts a finished tree into the world. All of it that is active is awake when this returns. What the last hooks of an
    /// ending scene still add is destroyed without waking.
    /// </summary>
    public static GameObject Add(GameObject root)
    {
        if (root.InWorld || root.IsDestroyed || root.Transform.Parent is not null)
            throw new InvalidOperationException($"{root.Path} already stood somewhere.");
        if (IsEndingScene && !root.SurvivesScenes)
        {
            root.Destroy();
            return root;
        }
        Roots.Add(root);
        root.EnterWorld();
        return root;
    }

    /// <summary>A scene's trees: all of them stand in the world before the first one wakes.</summary>
    internal static void AddAll(IEnumerable<GameObject> roots)
    {
        var scene = roots.ToArray();
        Roots.AddRange(scene);
        foreach (var root in scene)
            root.MarkInWorld();
        foreach (var root in scene)
            root.RefreshActive();
    }

    /// <summary>Runs one frame, up to drawing. A scene change that was asked for happens first.</summary>
    public static void Step(double seconds)
    {
        Scenes.ChangeIfAsked();
        Clock.Advance(seconds);
        Input.Refresh();
        Audio.Advance();
        RunFixedSteps();
        RunStarts();
        for (var i = 0; i < Updating.Count; i++)
            if (Updating[i] is { IsRunning: true, IsStarted: true } component)
                component.RunUpdate();
        Routines.Resume();
        FrameTasks.Run();
        Motion.Step((float)Clock.Delta);
        for (var i = 0; i < LateUpdating.Count; i++)
            if (LateUpdating[i] is { IsRunning: true, IsStarted: true } component)
                component.RunLateUpdate();
        Audio.Present();
    }

    /// <summary>The first component of that type on an active object. In the first hooks of a scene all of its objects are found.</summary>
    public static T? Find<T>() where T : class
    {
        for (var i = 0; i < Roots.Count; i++)
            if (Roots[i].GetInChildren<T>(includeInactive: false) is { } found)
                return found;
        return null;
    }

    internal static long NextSequence() => ++sequence;

    internal static GameObject? Find(string name)
    {
        for (var i = 0; i < Roots.Count; i++)
        {
            if (!Roots[i].ActiveSelf)
                continue;
            if (FindActive(Roots[i], name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Keeps the list of top-level objects in step with <see cref="Transform.SetParent"/>.</summary>
    internal static void NoteParent(GameObject thing)
    {
        Roots.Remove(thing);
        if (thing.Transform.Parent is null && !thing.IsDestroyed)
            Roots.Add(thing);
    }

    internal static void Forget(GameObject root) => Roots.Remove(root);

    /// <summary>A component runs for the first time: it starts before the next updates.</summary>
    internal static void AwaitStart(Component component) => AwaitingStart.Add(component);

    internal static void Leave() => hasGaps = true;

    /// <summary>Destroys what doesn't survive: the last step of the old scene, before anything of the new one wakes.</summary>
    internal static void DestroyScene()
    {
        IsEndingScene = true;
        while (Roots.FindLast(EndsWithScene) is { } root)
            root.Destroy();
        IsEndingScene = false;
    }

    private static void RunFixedSteps()
    {
        fixedTime += Clock.Delta;
        while (fixedTime >= Clock.FixedStep)
        {
            fixedTime -= Clock.FixedStep;
            for (var i = 0; i < FixedUpdating.Count; i++)
                if (FixedUpdating[i] is { IsRunning: true, IsStarted: true } component)
                    component.RunFixedUpdate();
            Bodies.Step((float)Clock.FixedStep);
        }
        Bodies.Show((float)(fixedTime / Clock.FixedStep));
    }

    /// <summary>Starts may create further objects, which start in the same frame.</summary>
    private static void RunStarts()
    {
        while (AwaitingStart.Count > 0)
        {
            StartingNow.AddRange(AwaitingStart);
            AwaitingStart.Clear();
            StartingNow.Sort(ByStartOrder);
            for (var i = 0; i < StartingNow.Count; i++)
                Start(StartingNow[i]);
            StartingNow.Clear();
        }
        if (hasGaps)
            Tidy();
        if (hasNewcomers)
            Sort();
    }

    /// <summary>One that was switched off before its turn comes back when it is switched on.</summary>
    private static void Start(Component component)
    {
        component.AwaitsStart = false;
        if (!component.IsRunning)
            return;
        var hooks = ComponentHooks.Of(component.GetType());
        if (hooks.HasFlag(ComponentHooks.Kinds.Update))
            Updating.Add(component);
        if (hooks.HasFlag(ComponentHooks.Kinds.FixedUpdate))
            FixedUpdating.Add(component);
        if (hooks.HasFlag(ComponentHooks.Kinds.LateUpdate))
            LateUpdating.Add(component);
        hasNewcomers = true;
        component.RunStart();
    }

    private static void Tidy()
    {
        hasGaps = false;
        Updating.RemoveAll(IsGone);
        FixedUpdating.RemoveAll(IsGone);
        LateUpdating.RemoveAll(IsGone);
    }

    private static void Sort()
    {
        hasNewcomers = false;
        Updating.Sort(ByUpdateOrder);
        FixedUpdating.Sort(ByUpdateOrder);
        LateUpdating.Sort(ByUpdateOrder);
    }

    private static int Compare(Component a, Component b, int orderOfA, int orderOfB) =>
        orderOfA != orderOfB ? orderOfA.CompareTo(orderOfB) : a.Sequence.CompareTo(b.Sequence);

    private static GameObject? FindActive(GameObject from, string name)
    {
        if (from.Name == name)
            return from;
        for (var i = 0; i < from.Transform.ChildCount; i++)
        {
            var child = from.Transform.Child(i).GameObject;
            if (child.ActiveSelf && FindActive(child, name) is { } found)
                return found;
        }
        return null;
    }

    private static void Clear()
    {
        Roots.Clear();
        Updating.Clear();
        FixedUpdating.Clear();
        LateUpdating.Clear();
        AwaitingStart.Clear();
        StartingNow.Clear();
        (sequence, fixedTime, hasNewcomers, hasGaps, IsEndingScene) = (0, 0, false, false, false);
    }
}
