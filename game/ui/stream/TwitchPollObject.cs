namespace Quarnvale;

/// <summary>The thing in the room that calls for a vote; hidden without a stream.</summary>
public sealed class TwitchPollObject : Singleton<TwitchPollObject>
{
    public static bool IsEnabled() => false;
}
