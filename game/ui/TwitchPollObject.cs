namespace Quarnvale;

/// <summary>The thing in the room that calls for a vote; hidden without a stream.</summary>
public sealed class TwitchPollObject : Component
{
    public static TwitchPollObject? instance;

    static TwitchPollObject() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
