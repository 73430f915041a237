namespace Quarnvale;

/// <summary>Holds the link to a live stream, on computers only. Streaming isn't supported, so nobody is ever logged in.</summary>
public sealed class TwitchMaster : Survivor<TwitchMaster>
{
    private const float authStateUpdateTimerMax = 0.5f;

    private float authStateUpdateTimer;
    private string twitchMenuString = "";

    public static bool IsTwitchSupported() => false;

    public static bool IsLoggedInAndEnabled() => false;

    public static string GetTwitchMenuString() => instance.Exists() ? instance.twitchMenuString : "";

    public static void LogoutTwitch(bool menuCall)
    {
        if (instance.Exists())
            instance.twitchMenuString = "";
    }

    /// <summary>Asks for a login, which a supported service would then report soon.</summary>
    public void GetAuthInformation() => authStateUpdateTimer = 0.1f;

    public void UpdateAuthState() { }

    protected override void Awake()
    {
        if (!PlatformMaster.PlatformIsComputer())
        {
            GameObject.Destroy();
            Log.Message("Cannot use Twitch on this platform. Removing Twitch Master!");
            return;
        }
        base.Awake();
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        authStateUpdateTimer -= Tick.Time;
        if (authStateUpdateTimer <= 0)
            authStateUpdateTimer = authStateUpdateTimerMax;
    }
}
