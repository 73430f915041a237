namespace Quarnvale;

/// <remarks>Scores tell who made them by an identifier only. The row shows that until the name is there.</remarks>
public sealed partial class PlatformAPI_Android
{
    private readonly HashSet<string> _userIdsToLoadNamesFor = [];

    /// <summary>Of the load that runs, or ran last.</summary>
    private readonly HashSet<string> _userIdsLoadingNamesFor = [];

    private readonly Dictionary<string, string> _userIdsToUserNames = [];
    private readonly Dictionary<string, HashSet<LeaderboardData>> _userIdsToLeaderboardDatasAwaitingUserName = [];
    private bool _isLoadingUserNames;

    private void ApplyUserName(string userId, LeaderboardData leaderboardData)
    {
        // It may still wait for the name of whoever stood there before. Other rows of that player go on waiting.
        if (_userIdsToLeaderboardDatasAwaitingUserName.TryGetValue(leaderboardData.playerName, out var waiting))
            waiting.Remove(leaderboardData);
        if (_userIdsToUserNames.TryGetValue(userId, out var name))
            leaderboardData.playerName = name;
        else
            RegisterUserNameToLoadForLeaderboardData(userId, leaderboardData);
    }

    private void RegisterUserNameToLoadForLeaderboardData(string userId, LeaderboardData leaderboardDataAwaitingUserName)
    {
        if (_userIdsLoadingNamesFor.Contains(userId))
            return;
        if (!_userIdsToLeaderboardDatasAwaitingUserName.TryGetValue(userId, out var waiting))
            _userIdsToLeaderboardDatasAwaitingUserName[userId] = waiting = [];
        waiting.Add(leaderboardDataAwaitingUserName);
        leaderboardDataAwaitingUserName.playerName = userId;
        _userIdsToLoadNamesFor.Add(userId);
    }

    /// <summary>One load at a time.</summary>
    private async Task LoadUserNames(CancellationToken cancellationToken)
    {
        while (_isLoadingUserNames && !cancellationToken.IsCancellationRequested)
            await FrameTasks.NextFrame();
        if (cancellationToken.IsCancellationRequested || _userIdsToLoadNamesFor.Count == 0)
            return;

        _isLoadingUserNames = true;
        try
        {
            _userIdsLoadingNamesFor.Clear();
            _userIdsLoadingNamesFor.UnionWith(_userIdsToLoadNamesFor);
            string[] userIds = [.. _userIdsLoadingNamesFor];
            Log.Message($"[PlatformAPI_Android] Loading user-names from Google Play Games for {userIds.Length} user-ids.");
            var isAnswered = false;
            service.LoadUsers(userIds, users =>
            {
                foreach (var userId in userIds)
                    TakeUserName(userId, users);
                isAnswered = true;
            });
            var waited = await WaitUntil(() => isAnswered, LEADERBOARDS_TIMEOUT, cancellationToken);
            if (!isAnswered && !cancellationToken.IsCancellationRequested)
                Log.Error($"[PlatformAPI_Android] Loading player user names timed out after {waited}s!");
        }
        finally
        {
            _isLoadingUserNames = false;
        }
    }

    private void TakeUserName(string userId, IReadOnlyList<IGameService.User> users)
    {
        _userIdsToLoadNamesFor.Remove(userId);
        var name = users.FirstOrDefault(user => user.Id == userId).Name;
        if (name is null)
        {
            Log.Error($"[PlatformAPI_Android] Failed to find player user name (id '{userId}') in {users.Count} loaded user profiles!");
            return;
        }
        _userIdsToUserNames[userId] = name;
        Log.Message($"[PlatformAPI_Android] Loaded player user name '{name}' from Google Play Games.");
        if (!_userIdsToLeaderboardDatasAwaitingUserName.Remove(userId, out var waiting))
            return;
        foreach (var row in waiting)
        {
            if (row.playerName == userId)
                row.playerName = name;
        }
    }
}
