namespace Quarnvale;

/// <summary>The thing in the room that calls for a vote; hidden without a stream.</summary>
public sealed class TwitchPollObject : Component
{
    static TwitchPollObject() => StaticState.OnReset(() => instance = null);

    public static TwitchPollObject? instance;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    public static bool IsEnabled() => false;
}
