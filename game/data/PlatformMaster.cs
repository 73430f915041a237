namespace Quarnvale;

/// <summary>Brings the game from the loading scene to the intro.</summary>
public sealed partial class PlatformMaster : Component
{
    public static PlatformMaster? instance;

    private static bool initialized;

    // Filled by the scene, if at all.
    public Action? onAwake, onInitializationBegin, onInitializationEnd, onUpdate;

    static PlatformMaster() => StaticState.OnReset(() => (instance, initialized) = (null, false));

    /// <summary>True once start-up is through. Until then the components of the game do nothing.</summary>
    public static bool IsInitialized() => initialized;

    /// <summary>Called once, when the root object starts. Doesn't wait for the end of start-up.</summary>
    public static void Initialize()
    {
        instance!.InstantInitialization();
        instance!.StartUp().Forget("PlatformMaster.Initialize");
    }

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        onAwake?.Invoke();
    }

    protected override void Update() => onUpdate?.Invoke();

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    private void InstantInitialization()
    {
        if (PlatformKindGet() == PlatformKind.Undefined)
        {
            Log.Error("Platform is undefined! Please set the platform in the Master inspector!");
            return;
        }
        Log.Message($"Platfom: {PlatformKindGet()}");
        onInitializationBegin?.Invoke();
        SceneMaster.Initialize();
    }

    private async Task StartUp()
    {
        await FrameTasks.NextFrame();
        await Data.LoadGame(0, forceLoadSameFile: false);
        initialized = true;
        if (Level.CurrentSceneIndex == Level.SceneIndex.Loading)
            Level.GoTo(Level.SceneIndex.Intro, asyncLoad: false);
        else
            Level.Restart();
        onInitializationEnd?.Invoke();
        Log.Message("Game initialization finished!");
    }
}
