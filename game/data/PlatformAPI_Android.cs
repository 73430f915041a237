namespace Quarnvale;

/// <summary>The phone's game service. Nobody is signed in until the player asks for it.</summary>
public sealed class PlatformAPI_Android : PlatformAPI
{
    private static readonly Task<bool> Yes = Task.FromResult(true);

    public override Task<bool> _InitializationBeing() => Yes;
    public override Task<bool> _InitializationFinalize() => Yes;
    public override bool IsUsable() => IsInitialized();
    public override bool SupportsOnlineFunctionalities() => false;
    public override bool IsOnline() => false;
    public override bool SupportsOnlineAchievements() => true;
    public override Task<bool> AchievementIsUnlocked_Online_Demo(AchievementDemo achievement, float maxTimeout) => Yes;

    public override Task<bool> AchievementIsUnlocked_Online_FullGame(AchievementFullGame achievement, float maxTimeout) =>
        Task.FromResult(false);

    public override Task<bool> AchievementUnlock_Online_Demo(AchievementDemo achievement, float maxTimeout) => Yes;

    public override Task<bool> AchievementUnlock_Online_FullGame(AchievementFullGame achievement, float maxTimeout) =>
        Task.FromResult(false);

    public override Task<bool> AchievementsClearAll_Online(float maxTimeout) => Yes;
    public override bool LeaderboardsAreSupported() => true;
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
    public override void SignInOrShowAchievements() { }
    public override bool IsAuthenticated() => false;
    public override void _Update() { }
    public override void _OnClose() { }

    public void SignIn() { }

    /// <summary>By hand, when nobody is signed in.</summary>
    public void TryReSignIn() { }
    public void FetchAchievementProgress() { }
    public void OpenPlayGamesLeaderboards() { }

    public static bool TryGetAchievementUid(AchievementFullGame achievement, out string uid)
    {
        uid = "";
        return false;
    }
}
