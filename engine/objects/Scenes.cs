namespace Quarnvale.Engine;

/// <summary>
/// The scenes of the game and the change between them. A change happens between two frames: the old scene is destroyed
/// whole, with its hooks, before the first Awake of the new one.
/// </summary>
public static class Scenes
{
    private static readonly Dictionary<int, Scene> Known = [];

    private static Scene? asked;
    private static SceneLoad? loading;

    static Scenes() => StaticState.OnReset(() =>
    {
        Known.Clear();
        (asked, loading, Current) = (null, null, null);
        (Loaded, Unloaded) = (null, null);
    });

    /// <summary>The new scene stands, all of it awake; carries its name.</summary>
    public static event Action<string>? Loaded;

    /// <summary>The old scene is gone; carries its name.</summary>
    public static event Action<string>? Unloaded;

    /// <summary>The present scene; during a change the new one, from before its first Awake.</summary>
    public static Scene? Current { get; private set; }

    public static void Register(Scene scene) => Known[scene.Index] = scene;

    /// <summary>Asks for a change before the next frame. The last one asked for holds.</summary>
    public static void Load(int index)
    {
        if (!Known.TryGetValue(index, out var scene))
        {
            Log.Error($"Scenes: there is no scene {index}.");
            return;
        }
        asked = scene;
    }

    /// <summary>Prepares a scene while the present one goes on; it waits at 0.9 for leave to activate.</summary>
    public static SceneLoad LoadInBackground(int index)
    {
        if (!Known.TryGetValue(index, out var scene))
            throw new ArgumentOutOfRangeException(nameof(index), $"There is no scene {index}.");
        loading = new(scene, scene.Prepare?.Invoke() ?? Task.CompletedTask);
        return loading;
    }

    internal static void ChangeIfAsked()
    {
        if (loading is { AllowActivation: true, IsReady: true } ready)
        {
            if (ready.Preparing.Exception is { } failure)
                Log.Exception($"Preparing scene {ready.Scene.Name}", failure);
            loading = null;
            Change(ready.Scene);
            ready.IsDone = true;
        }
        if (asked is not { } scene)
            return;
        asked = null;
        Change(scene);
    }

    private static void Change(Scene scene)
    {
        if (Current is { } old)
        {
            World.DestroyScene();
            Tell(Unloaded, old);
        }
        Current = scene;
        try
        {
            World.AddAll(scene.Build());
        }
        catch (Exception exception)
        {
            Log.Exception($"Building scene {scene.Name}", exception);
        }
        Tell(Loaded, scene);
    }

    private static void Tell(Action<string>? listeners, Scene scene)
    {
        try
        {
            listeners?.Invoke(scene.Name);
        }
        catch (Exception exception)
        {
            Log.Exception($"Listener of scene {scene.Name}", exception);
        }
    }
}
