/*
 * Meets every request with a refusal or an empty result, so the game can run its usual paths
 * without a service. The callbacks run before the method returns, not in a later frame: a caller
 * must have its own state ready before it asks.
 */
namespace Quarnvale;

/// <summary>Stands where no phone service is linked: it starts, and nobody can sign in.</summary>
public sealed class SignedOutGameService : IGameService
{
    public bool IsNetworkReachable => false;
    public bool IsAuthenticated => false;
    public string UserId => "";
    public void Activate() { }
    public void SignIn(Action<IGameService.SignInStatus> onAnswer) => onAnswer(IGameService.SignInStatus.Failed);
    public void SignInManually(Action<IGameService.SignInStatus> onAnswer) => onAnswer(IGameService.SignInStatus.Failed);
    public void LoadAchievements(Action<IReadOnlyList<IGameService.Achievement>> onAnswer) => onAnswer([]);
    public void UnlockAchievement(string achievementId, Action<bool> onAnswer) => onAnswer(false);
    public void ShowAchievements() { }
    public void ShowLeaderboards() { }
    public void ReportScore(long score, string leaderboardId, string metadata, Action<bool> onAnswer) => onAnswer(false);

    /// <summary>
    /// The list is marked invalid and OfPlayer is null, so a caller has to look at IsValid before
    /// it reads the player's score.
    /// </summary>
    public void LoadScores(
        string leaderboardId, IGameService.LeaderboardStart start, int count, Action<IGameService.ScoreList> onAnswer) =>
        onAnswer(new(IsValid: false, Title: "", Scores: [], OfPlayer: null));

    public void LoadUsers(IReadOnlyCollection<string> userIds, Action<IReadOnlyList<IGameService.User>> onAnswer) => onAnswer([]);
}
