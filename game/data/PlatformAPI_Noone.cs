namespace Quarnvale;

/// <summary>No game service: starts at once, and every online question is answered with no.</summary>
public sealed class PlatformAPI_Noone : PlatformAPI
{
    private static readonly Task<bool> No = Task.FromResult(false);
    private static readonly Task<bool> Yes = Task.FromResult(true);

    public override Task<bool> _InitializationBeing() => Yes;
    public override Task<bool> _InitializationFinalize() => Yes;
    public override bool IsUsable() => IsInitialized();
    public override bool SupportsOnlineFunctionalities() => false;
    public override bool IsOnline() => false;
    public override bool SupportsOnlineAchievements() => false;
    public override Task<bool> AchievementIsUnlocked_Online_Demo(AchievementDemo achievement, float maxTimeout) => No;
    public override Task<bool> AchievementIsUnlocked_Online_FullGame(AchievementFullGame achievement, float maxTimeout) => No;
    public override Task<bool> AchievementUnlock_Online_Demo(AchievementDemo achievement, float maxTimeout) => No;
    public override Task<bool> AchievementUnlock_Online_FullGame(AchievementFullGame achievement, float maxTimeout) => No;
    public override Task<bool> AchievementsClearAll_Online(float maxTimeout) => No;
    public override bool LeaderboardsAreSupported() => false;
    public override IEnumerator<Wait> Leaderboards_UploadPlayerScore()
    {
        yield break;
    }
    public override IEnumerator<Wait> Leaderboards_DownloadPlayerScore()
    {
        yield break;
    }
    public override IEnumerator<Wait> Leaderboards_DownloadTopScores()
    {
        yield break;
    }
    public override string GetUserID_String() => "undefined";
    public override void _Update() { }
    public override void _OnClose() { }
}
