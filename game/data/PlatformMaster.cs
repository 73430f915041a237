namespace Quarnvale;

/// <summary>Brings the game from the loading scene to the intro.</summary>
public sealed partial class PlatformMaster : Survivor<PlatformMaster>
{
    /// <summary>Seconds. A game service that isn't there by then comes later.</summary>
    private const double MAX_API_INIT_TIME = 5;

    private static bool initialized;

    // Filled by the scene, if at all.
    public Action? onAwake, onInitializationBegin, onInitializationEnd, onUpdate;

    static PlatformMaster() => StaticState.OnReset(() => initialized = false);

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
        base.Awake();
        if (IsDestroyed)
            return;
        // The end of the program destroys nothing by itself, and the game service wants to be closed.
        Application.Quitting += Destroy;
        onAwake?.Invoke();
    }

    protected override void Update()
    {
        onUpdate?.Invoke();
        PlatformAPI.instance?._Update();
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            PlatformAPI.instance?._OnClose();
        base.OnDestroy();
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
        Data.WarmUp();
        PlatformAPI.Initialize();
        for (var left = MAX_API_INIT_TIME; !PlatformAPI.IsInitialized() && left > 0; left -= Clock.Delta)
            await FrameTasks.NextFrame();
        if (PlatformAPI.failedInitialization)
        {
            const string error = "Platform API initialization failed! Aborted coroutine!";
            ConsolePrompt.LogError(error);
            Log.Error(error);
            return;
        }
        await LoadData();
        initialized = true;
        if (Level.CurrentSceneIndex == Level.SceneIndex.Loading)
            Level.GoTo(Level.SceneIndex.Intro, asyncLoad: false);
        else
            Level.Restart();
        onInitializationEnd?.Invoke();
        Log.Message("Game initialization finished!");
    }

    /// <summary>Loads come one by one in the order of their calls, so settings and achievements stand when the progress does.</summary>
    private static async Task LoadData()
    {
        try
        {
            if (!await Data._VersionsLoadAndSave())
                Log.Warning("Error while saving the current game version data! ");
            Data.LoadSettingsAndApply().Forget("Data.LoadSettingsAndApply");
            Data.LoadAchievements().Forget("Data.LoadAchievements");
            await Data.LoadGame(0, forceLoadSameFile: false);
        }
        catch (Exception failure)
        {
            var error = "Error while loading data: Exception" + failure.Message;
            if (PlatformIsComputer())
                ConsolePrompt.LogError(error);
            Log.Error(error);
        }
    }
}
