namespace Quarnvale;

/// <summary>A vote of a stream's viewers. Streaming isn't supported, so it never opens.</summary>
public sealed class TwitchUiScript : Singleton<TwitchUiScript>
{
    public const int VOTE_TIME = 30;

    public static bool IsEnabled() => false;
    public static void Open(List<string> optionsKeys) { }
    public static void Close(bool abortVote) { }
    public void PollStartTry() { }
    public bool CanStartPool() => false;
    public bool StartPoll(string pollTitle, string[] pollChoices) => false;
    public void CALLBACK_PoolPhone() { }
    public void CALLBACK_PoolCharms() { }

    /// <returns>0 to 100.</returns>
    public int ChoicePercentageGet(int index) => 0;
}
