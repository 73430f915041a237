/*
 * Keeps the local achievement record and declares what a platform's online service has to offer.
 * Unlocking changes achievementsData at once and raises _achievementsRequestSave; the write and
 * the service call are not made here. AchievementsReset clears both sides, the service first. The
 * abstract online operations take a time limit and are supplied by subclasses.
 */
namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>Seconds given to the service for one answer.</summary>
    public const float ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT = 10;

    public static bool AchievementIsUnlocked_FullGame(AchievementFullGame achievement) =>
        achievementsData.AchievementUnlockState_Local_FullGameGet(achievement);

    /// <remarks>The service and the file hear of it later.</remarks>
    /// <returns>Whether it is new.</returns>
    public static bool AchievementUnlock_FullGame(AchievementFullGame achievement)
    {
        // The seed is tested first, so a run with a custom seed leaves the record untouched. The
        // setter's answer tells whether the state changed, so a second unlock returns false and
        // requests no save.
        if (GameplayMaster.IsCustomSeed() || !achievementsData.AchievementUnlockState_Local_FullGameSet(achievement, true))
            return false;
        _achievementsRequestSave = true;
        return true;
    }

    /// <summary>This is no demo.</summary>
    public static bool AchievementIsUnlocked_Demo(AchievementDemo achievement) => false;

    public static bool AchievementUnlock_Demo(AchievementDemo achievement) => false;

    /// <returns>Whether the local record and the service's were cleared.</returns>
    public static async Task<(bool Local, bool Online)> AchievementsReset(string debugReason, bool forceInRelease)
    {
        if (!Master.IsDebugBuild && !forceInRelease)
        {
            Log.Error("AchievementsReset() - This function should only be called in the editor or in debug builds.");
            return (false, false);
        }
        Log.Warning("Clearing achievements. Debug reason: " + debugReason);
        // Runs before the local clearing, so an achievement unlocked locally while this waits is
        // cleared as well. Without an instance, online support or a connection the call is skipped
        // and the answer is false.
        var isClearedOnline = instance is { } service && service.SupportsOnlineFunctionalities() && service.IsOnline()
            && await service.AchievementsClearAll_Online(ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT);
        for (AchievementFullGame achievement = 0; achievement < AchievementFullGame.Count; achievement++)
            achievementsData.AchievementUnlockState_Local_FullGameSet(achievement, false);
        _achievementsRequestSave = true;
        // Local is true because the record in memory is cleared by now; the file follows with the
        // requested save.
        return (true, isClearedOnline);
    }

    public static string AchievemntGetEnumString_FullGame(AchievementFullGame achievement) =>
        PlatformDataMaster.EnumEntryToString(achievement);

    public static string AchievemntGetEnumString_Demo(AchievementDemo achievement) => PlatformDataMaster.EnumEntryToString(achievement);

    public abstract bool SupportsOnlineAchievements();
    public abstract Task<bool> AchievementIsUnlocked_Online_Demo(AchievementDemo achievement, float maxTimeout);
    public abstract Task<bool> AchievementIsUnlocked_Online_FullGame(AchievementFullGame achievement, float maxTimeout);
    public abstract Task<bool> AchievementUnlock_Online_Demo(AchievementDemo achievement, float maxTimeout);
    public abstract Task<bool> AchievementUnlock_Online_FullGame(AchievementFullGame achievement, float maxTimeout);
    public abstract Task<bool> AchievementsClearAll_Online(float maxTimeout);
    /// <summary>
    /// Empty, so that a platform with nothing to prepare need not override it.
    /// </summary>
    public virtual void Achievements_Prewarm_Demo() { }
    public virtual void Achievements_Prewarm_FullGame() { }
}
