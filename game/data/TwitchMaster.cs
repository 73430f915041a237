/*
 * Keeps the first component that awakes as the instance and tells callers that streaming is off;
 * the remaining calls do nothing.
 */
namespace Quarnvale;

/// <summary>Holds the link to a live stream. Streaming isn't supported.</summary>
public sealed class TwitchMaster : Component
{
    public static TwitchMaster? instance;

    static TwitchMaster() => StaticState.OnReset(() => instance = null);

    public static bool IsTwitchSupported() => false;
    public static bool IsLoggedInAndEnabled() => false;
    public static string GetTwitchMenuString() => "";
    public static void LogoutTwitch(bool menuCall) { }
    public void GetAuthInformation() { }
    public void UpdateAuthState() { }

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
    }

    protected override void OnDestroy()
    {
        // A duplicate is destroyed too, and must not clear the reference to the one that stays.
        if (instance == this)
            instance = null;
    }
}
