namespace Quarnvale.Tests;

/// <summary>A world with nothing in it, stepped by hand.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly SynchronizationContext? contextBefore = SynchronizationContext.Current;
    private readonly List<string> errors = [];

    protected EngineTest()
    {
        StaticState.Reset();
        FrameTasks.Install();
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                errors.Add(text);
        };
    }

    /// <summary>Logged errors. What a test leaves here fails it.</summary>
    protected List<string> Errors => errors;

    /// <summary>What happened, for <see cref="Expect"/>.</summary>
    protected List<string> Notes { get; } = [];

    public void Dispose()
    {
        SynchronizationContext.SetSynchronizationContext(contextBefore);
        StaticState.Reset();
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }

    protected static void Step(int frames = 1, double seconds = 0.1)
    {
        for (; frames > 0; frames--)
            World.Step(seconds);
    }

    protected static T Stand<T>(T component, string name = "thing", Vector3 at = default) where T : Component
    {
        var thing = new GameObject(name);
        thing.Transform.LocalPosition = at;
        thing.Add(component);
        World.Add(thing);
        return component;
    }

    /// <summary>These were noted since the last call, and nothing else.</summary>
    protected void Expect(params string[] expected)
    {
        Assert.Equal(expected, Notes);
        Notes.Clear();
    }

    /// <summary>Notes each of its hooks in a common list.</summary>
    protected sealed class Witness(List<string> notes, string name, int place = 0) : Component
    {
        public Action<string>? OnHook { get; set; }

        protected override int UpdateOrder => place;

        protected override void Awake() => Note("awake");

        protected override void OnEnable() => Note("enable");

        protected override void Start() => Note("start");

        protected override void Update() => Note("update");

        protected override void LateUpdate() => Note("late");

        protected override void OnDisable() => Note("disable");

        protected override void OnDestroy() => Note("destroy");

        private void Note(string hook)
        {
            notes.Add($"{name} {hook}");
            OnHook?.Invoke(hook);
        }
    }

    /// <summary>Runs routines for a test.</summary>
    protected sealed class Runner : Component;
}
