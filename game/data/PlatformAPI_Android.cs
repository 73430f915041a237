namespace Quarnvale;

/// <summary>Phones: the player is signed in to a game service, by itself at the start or by hand later, or plays without it.</summary>
public sealed partial class PlatformAPI_Android(IGameService service) : PlatformAPI
{
    private static readonly Task<bool> Yes = Task.FromResult(true);

    public override Task<bool> _InitializationBeing()
    {
        SignIn();
        return Yes;
    }

    public override Task<bool> _InitializationFinalize() => Yes;
    public override bool IsUsable() => IsInitialized();
    public override bool SupportsOnlineFunctionalities() => false;
    public override bool IsOnline() => IsInitialized() && service.IsNetworkReachable;
    public override bool LeaderboardsAreSupported() => true;
    public override string GetUserID_String() => IsAuthenticated() ? service.UserId : "undefined";
    public override bool IsAuthenticated() => service.IsAuthenticated;
    public override void _Update() { }
    public override void _OnClose() { }

    public override void SignInOrShowAchievements()
    {
        if (IsAuthenticated())
            service.ShowAchievements();
        else
            TryReSignIn();
    }

    /// <summary>Nobody waits for the answer: the game starts without it.</summary>
    public void SignIn()
    {
        service.Activate();
        if (!IsAuthenticated())
            service.SignIn(ProcessAuthentication);
    }

    /// <summary>By hand, when nobody is signed in.</summary>
    public void TryReSignIn()
    {
        if (!IsAuthenticated())
            service.SignInManually(ProcessAuthentication);
    }

    public void OpenPlayGamesLeaderboards() => service.ShowLeaderboards();

    private void ProcessAuthentication(IGameService.SignInStatus status)
    {
        if (status != IGameService.SignInStatus.Success)
        {
            Log.Message("Failed Login");
            return;
        }
        Log.Message("Successfully logged into Play Games Services");
        FetchAchievementProgress();
        Leaderboards_DownloadPlayerScoreAsync(FrameTasks.Quitting).Forget(nameof(Leaderboards_DownloadPlayerScoreAsync));
        Leaderboards_DownloadTopScoresAsync(FrameTasks.Quitting).Forget(nameof(Leaderboards_DownloadTopScoresAsync));
    }

    /// <summary>Until it is over, the seconds are out or the game ends.</summary>
    /// <returns>Seconds waited, of real time.</returns>
    private static async Task<double> WaitUntil(Func<bool> isOver, double atMost, CancellationToken cancellationToken)
    {
        var since = Clock.UnscaledTime;
        while (!isOver() && Clock.UnscaledTime - since < atMost && !cancellationToken.IsCancellationRequested)
            await FrameTasks.NextFrame();
        return Clock.UnscaledTime - since;
    }
}
