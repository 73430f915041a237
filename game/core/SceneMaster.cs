/*
 * Turns the waking, start and destruction of a scene's hub into the static events of Level, and
 * answers them itself. Initialize must hook up the handlers before the first hub wakes, or they
 * miss its events. Where isLoadingScene is set, the loading events follow the ordinary ones.
 */
namespace Quarnvale;

/// <summary>The hub that every scene holds: tells of the scene's life, and does what each change of scenes needs.</summary>
public sealed class SceneMaster : Singleton<SceneMaster>
{
    public const string AMBIENCE = "SoundtrackLoopAmbience1";

    public bool isLoadingScene;
    public bool canSplitScreen;

    /// <summary>Called once, during start-up.</summary>
    public static void Initialize()
    {
        // A second call would make each handler run twice per event.
        Level.onSceneAwake += OnSceneAwake;
        Level.onSceneStart += OnSceneStart;
        Level.onSceneEnd += OnSceneEnd;
        Level.onLoadingSceneStart += OnLoadingSceneStart;
        Level.onLoadingSceneEnd += OnLoadingSceneEnd;
    }

    public static void OnSceneAwake()
    {
        if (Level.CurrentSceneIndex != Level.SceneIndex.Game)
            VirtualCursors.CursorDesiredVisibilitySet(0, true);
    }

    public static void OnSceneStart()
    {
        RenderingMaster.RenderingRefresh(false);
        if (Level.CurrentSceneIndex == Level.SceneIndex.Game)
            TransitionScript.In();
        if (!Music.IsPlaying(AMBIENCE))
            Music.PlayOutOfSilence(AMBIENCE);
    }

    /// <summary>
    /// The pause is static and would otherwise carry over into the next scene.
    /// </summary>
    public static void OnSceneEnd() => Tick.Paused = false;

    public static void OnLoadingSceneStart()
    {
    }

    public static void OnLoadingSceneEnd()
    {
    }

    protected override void Awake()
    {
        // Until the platform is initialized, instance stays unset and no event goes out.
        if (!PlatformMaster.IsInitialized())
            return;
        base.Awake();
        Level.onSceneAwake?.Invoke();
    }

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        Level.onSceneStart?.Invoke();
        if (isLoadingScene)
            Level.onLoadingSceneStart?.Invoke();
    }

    protected override void OnDestroy()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        Level.onSceneEnd?.Invoke();
        if (isLoadingScene)
            Level.onLoadingSceneEnd?.Invoke();
        // Clears instance, so it comes after the end events, whose handlers may still need it.
        base.OnDestroy();
    }
}
