/*
 * Waits for PlatformMaster in a routine and then loops without end, comparing one achievement with
 * the service in each pass and saving when _achievementsRequestSave is set. CompareOne picks the
 * achievement by a cursor, one for the demo and one for the full game, so a whole round takes as
 * many passes as there are achievements. Saves are spaced out by a countdown that loses one
 * interval a pass.
 */
namespace Quarnvale;

/// <remarks>Runs beside the game from start to end: writes new achievements to their file, and keeps the service in step.</remarks>
public abstract partial class PlatformAPI
{
    public const float ACHIEVEMENTS_UPDATE_INTERVAL = 0.2f;
    public const float ACHIEVEMENTS_NEXT_SAVE_DELAY = 10;

    private const float FirstSaveDelay = 0.1f;

    private AchievementFullGame nextFullGame;
    private AchievementDemo nextDemo;

    public void _AchievementsUpdate() => Master.instance!.StartRoutine(AchievementsUpdate());

    private IEnumerator<Wait> AchievementsUpdate()
    {
        Log.Message("Achievements update: waiting for game initialization");
        while (!PlatformMaster.IsInitialized())
            yield return Wait.NextFrame;

        // The first delay of 0.1 is shorter than one interval of 0.2, so a waiting save can start
        // in the first pass. After that, 10 / 0.2 makes about 50 passes between saves, and longer
        // in real time when comparisons have to be waited for.
        for (var untilSave = FirstSaveDelay; ;)
        {
            // What fails there costs this pass alone.
            var comparison = CompareOne();
            if (!comparison.IsCompletedSuccessfully)
            {
                comparison.Forget("PlatformAPI: achievements update");
                yield return UntilEnded(comparison);
            }
            yield return Wait.Seconds(ACHIEVEMENTS_UPDATE_INTERVAL);
            untilSave -= ACHIEVEMENTS_UPDATE_INTERVAL;
            if (!_achievementsRequestSave || untilSave > 0)
                continue;
            // Cleared before the save starts, so that a request made while it is being written
            // isn't wiped out afterwards.
            _achievementsRequestSave = false;
            SaveOrAskAgain().Forget("PlatformAPI: achievements update");
            untilSave = ACHIEVEMENTS_NEXT_SAVE_DELAY;
        }
    }

    /// <summary>
    /// IsCompleted is also true for a failed or cancelled task, so the loop goes on after an error.
    /// </summary>
    protected static Wait UntilEnded(Task task) => Wait.Until(() => task.IsCompleted);

    /// <summary>One achievement a pass: what one side knows, the other learns.</summary>
    private async Task CompareOne()
    {
        if (!SupportsOnlineAchievements() || !IsOnline())
            return;
        if (Master.IsDemo)
        {
            Achievements_Prewarm_Demo();
            var achievement = nextDemo++;
            if (nextDemo == AchievementDemo.Count)
                nextDemo = 0;
            var isLocal = AchievementIsUnlocked_Demo(achievement);
            var isOnline = await AchievementIsUnlocked_Online_Demo(achievement, ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT);
            if (isOnline && !isLocal)
                AchievementUnlock_Demo(achievement);
            else if (isLocal && !isOnline)
                await AchievementUnlock_Online_Demo(achievement, ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT);
        }
        else
        {
            Achievements_Prewarm_FullGame();
            // The cursor moves on before the first await, so a comparison that fails doesn't hold
            // up the others; its turn comes again a round later.
            var achievement = nextFullGame++;
            if (nextFullGame == AchievementFullGame.Count)
                nextFullGame = 0;
            var isLocal = AchievementIsUnlocked_FullGame(achievement);
            var isOnline = await AchievementIsUnlocked_Online_FullGame(achievement, ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT);
            if (isOnline && !isLocal)
                AchievementUnlock_FullGame(achievement);
            else if (isLocal && !isOnline)
                await AchievementUnlock_Online_FullGame(achievement, ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT);
        }
    }

    private static async Task SaveOrAskAgain()
    {
        if (!await Data.SaveAchievements())
            _achievementsRequestSave = true;
    }
}
