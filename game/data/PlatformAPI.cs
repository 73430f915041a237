namespace Quarnvale;

/// <summary>The game's one door to the outside game service. Achievements are always unlocked locally first.</summary>
public abstract partial class PlatformAPI
{
    /// <summary>The service that phones have. Computers have none.</summary>
    public const ApiKind API_KIND = ApiKind.GooglePlay;

    public static PlatformAPI? instance;

    /// <summary>The service refused to start.</summary>
    public static bool failedInitialization;

    /// <summary>The achievements changed and wait to be written.</summary>
    public static bool _achievementsRequestSave;

    private static bool _initialized;

    static PlatformAPI() => StaticState.OnReset(() =>
    {
        instance = null;
        failedInitialization = false;
        _initialized = false;
        _achievementsRequestSave = false;
        achievementsData = new();
        leaderboardsSync = null;
    });

    /// <summary>There is one before the stored one is loaded.</summary>
    public static AchievementsData achievementsData { get; set; } = new();

    public static ApiKind ApiKindGet() => PlatformMaster.PlatformIsMobile() ? API_KIND : ApiKind.Noone;

    /// <summary>Doesn't wait for the end.</summary>
    public static void Initialize() => Begin().Forget("PlatformAPI.Initialize");

    public static bool InitializationFailed() => failedInitialization;
    public static bool IsInitialized() => _initialized && !failedInitialization;
    public static string GetOsString() => System.Runtime.InteropServices.RuntimeInformation.OSDescription;

    public abstract Task<bool> _InitializationBeing();
    public abstract Task<bool> _InitializationFinalize();
    public abstract bool IsUsable();
    public abstract bool SupportsOnlineFunctionalities();
    public abstract bool IsOnline();
    public abstract string GetUserID_String();

    /// <summary>The service's own screen, or a manual sign-in.</summary>
    public virtual void SignInOrShowAchievements() { }

    public virtual bool IsAuthenticated() => false;

    /// <summary>Every frame.</summary>
    public abstract void _Update();
    public abstract void _OnClose();

    private static async Task Begin()
    {
        if (_initialized)
        {
            Log.Error("PlatformAPI already initialized!! Why are you calling it again?");
            return;
        }
        await FrameTasks.NextFrame();
        Log.Message("Initializing PlatformAPI");
        instance = ApiKindGet() == ApiKind.GooglePlay ? new PlatformAPI_Android(new SignedOutGameService()) : new PlatformAPI_Noone();
        instance.ReadOwnRecords();
        failedInitialization = !await instance._InitializationBeing();
        if (failedInitialization)
            return;
        // Achievements are stored even when the service gets no further.
        instance._AchievementsUpdate();
        failedInitialization = !await instance._InitializationFinalize();
        if (failedInitialization)
            return;
        _initialized = true;
        Log.Message("PlatformAPI Initialized");
    }
}
