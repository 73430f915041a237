/*
 * Answers from a list of ids in memory whether the service has a full-game achievement, and sends
 * new unlocks to the service. FetchAchievementProgress fills the list through HandleAchievements,
 * and each confirmed unlock adds to it. The achievement loop asks
 * AchievementIsUnlocked_Online_FullGame first and calls the unlock when only the game has the
 * achievement.
 */
namespace Quarnvale;

/// <remarks>The service's achievements. It is asked for them once, at the sign-in.</remarks>
public sealed partial class PlatformAPI_Android
{
    /// <summary>The names that the service gave them.</summary>
    private static readonly string[] AchievementIds =
        [.. Enumerable.Range(0, (int)AchievementFullGame.Count).Select(achievement => $"quarnvale.achievement.{(AchievementFullGame)achievement}")];

    private readonly List<string> _unlockedAchievements = [];

    public override bool SupportsOnlineAchievements() => true;

    /// <summary>The service has none of a demo.</summary>
    public override Task<bool> AchievementIsUnlocked_Online_Demo(AchievementDemo achievement, float maxTimeout) => Yes;

    public override Task<bool> AchievementUnlock_Online_Demo(AchievementDemo achievement, float maxTimeout) => Yes;

    /// <summary>
    /// No request is made here, so maxTimeout plays no part. Until the list has arrived the answer
    /// is false.
    /// </summary>
    public override Task<bool> AchievementIsUnlocked_Online_FullGame(AchievementFullGame achievement, float maxTimeout) =>
        Task.FromResult(TryGetAchievementUid(achievement, out var uid) && _unlockedAchievements.Contains(uid));

    public override async Task<bool> AchievementUnlock_Online_FullGame(AchievementFullGame achievement, float maxTimeout)
    {
        if (!TryGetAchievementUid(achievement, out var uid))
            return false;
        if (_unlockedAchievements.Contains(uid))
            return true;
        // Null means no answer yet. On a time-out the method returns false, but a later yes still
        // adds the id, so the next comparison finds it unlocked.
        bool? isNoted = null;
        service.UnlockAchievement(uid, answer =>
        {
            isNoted = answer;
            if (answer)
                _unlockedAchievements.Add(uid);
        });
        await WaitUntil(() => isNoted is not null, maxTimeout, FrameTasks.Quitting);
        return isNoted ?? false;
    }

    /// <summary>The service clears nothing.</summary>
    public override Task<bool> AchievementsClearAll_Online(float maxTimeout) => Yes;

    public void FetchAchievementProgress() => service.LoadAchievements(HandleAchievements);

    public static bool TryGetAchievementUid(AchievementFullGame achievement, out string uid)
    {
        // Count is the first value past the end of AchievementIds; the check keeps it and negative
        // values away from the array.
        var isKnown = achievement is >= 0 and < AchievementFullGame.Count;
        uid = isKnown ? AchievementIds[(int)achievement] : "";
        return isKnown;
    }

    private void HandleAchievements(IReadOnlyList<IGameService.Achievement> achievements)
    {
        foreach (var achievement in achievements)
        {
            if (achievement.IsCompleted)
                _unlockedAchievements.Add(achievement.Id);
        }
    }
}
