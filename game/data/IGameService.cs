namespace Quarnvale;

/// <summary>
/// A phone's game service, as the game uses it. Answers come later, through the callbacks, in the frame loop; some never come.
/// </summary>
public interface IGameService
{
    enum SignInStatus
    {
        Success,
        Failed,
    }

    enum LeaderboardStart
    {
        TopScores,
        PlayerCentered,
    }

    bool IsNetworkReachable { get; }

    bool IsAuthenticated { get; }

    /// <summary>Of the player who is signed in.</summary>
    string UserId { get; }

    void Activate();

    /// <summary>Shows nothing to the player.</summary>
    void SignIn(Action<SignInStatus> onAnswer);

    /// <summary>On the service's own screen.</summary>
    void SignInManually(Action<SignInStatus> onAnswer);

    void LoadAchievements(Action<IReadOnlyList<Achievement>> onAnswer);

    /// <param name="onAnswer">Whether it was noted.</param>
    void UnlockAchievement(string achievementId, Action<bool> onAnswer);

    void ShowAchievements();

    void ShowLeaderboards();

    /// <param name="onAnswer">Whether it was noted.</param>
    void ReportScore(long score, string leaderboardId, string metadata, Action<bool> onAnswer);

    /// <summary>Of all players and all times.</summary>
    void LoadScores(string leaderboardId, LeaderboardStart start, int count, Action<ScoreList> onAnswer);

    void LoadUsers(IReadOnlyCollection<string> userIds, Action<IReadOnlyList<User>> onAnswer);

    readonly record struct Achievement(string Id, bool IsCompleted);

    readonly record struct User(string Id, string Name);

    /// <param name="Metadata">Nothing when the score didn't come through the service itself.</param>
    sealed record Score(long Value, int Rank, string UserId, string LeaderboardId, string? Metadata);

    /// <param name="Scores">The best first.</param>
    sealed record ScoreList(bool IsValid, string Title, IReadOnlyList<Score> Scores, Score? OfPlayer);
}
