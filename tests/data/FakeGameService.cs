/*
 * Stands in for an online game service, so that tests can decide what it knows and how it fails.
 * Tests fill Completed and Scores beforehand and read Completed and Reported afterwards. Callbacks
 * run inside the call itself, so no frame has to pass before an answer arrives.
 */
namespace Quarnvale.Tests;

/// <summary>A game service with one player. It answers at once, or never.</summary>
internal sealed class FakeGameService : IGameService
{
    /// <summary>
    /// Unlocking adds to the end without looking for doubles, so a test can see the order and any
    /// repeated call.
    /// </summary>
    public readonly List<string> Completed = [];
    public readonly List<(long Score, string Board, string Metadata)> Reported = [];
    public readonly List<IGameService.Score> Scores = [];
    /// <summary>
    /// Holds back the answers about scores and users only; sign-in and achievements still answer.
    /// </summary>
    public bool IsSilent;
    public bool IsBroken;

    /// <summary>
    /// A broken service throws here and nowhere else, so the failure shows only to a caller that
    /// asks for the network.
    /// </summary>
    public bool IsNetworkReachable => IsBroken ? throw new InvalidOperationException("The service is broken") : true;
    public bool IsAuthenticated { get; private set; }
    public string UserId => "id-0";

    public void Activate() { }
    /// <summary>
    /// The silent sign-in fails, which leaves SignInManually as the one way to become
    /// authenticated.
    /// </summary>
    public void SignIn(Action<IGameService.SignInStatus> onAnswer) => onAnswer(IGameService.SignInStatus.Failed);

    public void SignInManually(Action<IGameService.SignInStatus> onAnswer)
    {
        // Set before the answer, so that a callback asking IsAuthenticated already finds true.
        IsAuthenticated = true;
        onAnswer(IGameService.SignInStatus.Success);
    }

    public void LoadAchievements(Action<IReadOnlyList<IGameService.Achievement>> onAnswer) =>
        onAnswer([.. Completed.Select(id => new IGameService.Achievement(id, IsCompleted: true))]);

    public void UnlockAchievement(string achievementId, Action<bool> onAnswer)
    {
        Completed.Add(achievementId);
        onAnswer(true);
    }

    public void ShowAchievements() { }
    public void ShowLeaderboards() { }

    public void ReportScore(long score, string leaderboardId, string metadata, Action<bool> onAnswer)
    {
        // The report is kept even when no answer follows.
        Reported.Add((score, leaderboardId, metadata));
        if (!IsSilent)
            onAnswer(true);
    }

    public void LoadScores(
        string leaderboardId, IGameService.LeaderboardStart start, int count, Action<IGameService.ScoreList> onAnswer)
    {
        // The player's own score is looked for in the whole list, not just in the first count
        // entries.
        if (!IsSilent)
            onAnswer(new(IsValid: true, "Board", [.. Scores.Take(count)], Scores.Find(score => score.UserId == UserId)));
    }

    public void LoadUsers(IReadOnlyCollection<string> userIds, Action<IReadOnlyList<IGameService.User>> onAnswer)
    {
        if (!IsSilent)
            onAnswer([.. userIds.Select(id => new IGameService.User(id, id.Replace("id-", "Player ")))]);
    }
}
