namespace Quarnvale;

/// <summary>The four boards of the best runs.</summary>
public sealed partial class LeaderboardsUIScript : Singleton<LeaderboardsUIScript>
{
    /// <summary>Closes in the next frame.</summary>
    public bool ForceClose;

    /// <summary>Set by the phone's layer.</summary>
    public LeaderboardTabsLayoutConfig? LeaderboardTabsNoPointerLayoutConfig, LeaderboardTabsPointerLayoutConfig;

    public static void Open() { }
    public static void Close() { }
    public static bool IsEnabled() => false;
    public void SetBackButtonSprite(Sprite? sprite) { }
    public void SetNativeLeaderboardsButtonSprite(Sprite? sprite) { }
    public void UpdateText() { }
    public void UpdateText_Prompts() { }
}
