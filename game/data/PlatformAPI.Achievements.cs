namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>Seconds given to the service for one answer.</summary>
    public const float ACHIEVEMENTS_ONLINE_OPERATIONS_MAX_TIMEOUT = 10;

    public const float ACHIEVEMENTS_UPDATE_INTERVAL = 0.2f;
    public const float ACHIEVEMENTS_NEXT_SAVE_DELAY = 10;

    public static bool AchievementIsUnlocked_FullGame(AchievementFullGame achievement) =>
        achievementsData.AchievementUnlockState_Local_FullGameGet(achievement);

    /// <returns>Whether it is new.</returns>
    public static bool AchievementUnlock_FullGame(AchievementFullGame achievement) => false;
    public static bool AchievementIsUnlocked_Demo(AchievementDemo achievement) => false;
    public static bool AchievementUnlock_Demo(AchievementDemo achievement) => false;

    /// <returns>Whether the local record and the service's were cleared.</returns>
    public static Task<(bool Local, bool Online)> AchievementsReset(string debugReason, bool forceInRelease) =>
        Task.FromResult((false, false));

    public static string AchievemntGetEnumString_FullGame(AchievementFullGame achievement) =>
        PlatformDataMaster.EnumEntryToString(achievement);

    public static string AchievemntGetEnumString_Demo(AchievementDemo achievement) => PlatformDataMaster.EnumEntryToString(achievement);

    public abstract bool SupportsOnlineAchievements();
    public abstract Task<bool> AchievementIsUnlocked_Online_Demo(AchievementDemo achievement, float maxTimeout);
    public abstract Task<bool> AchievementIsUnlocked_Online_FullGame(AchievementFullGame achievement, float maxTimeout);
    public abstract Task<bool> AchievementUnlock_Online_Demo(AchievementDemo achievement, float maxTimeout);
    public abstract Task<bool> AchievementUnlock_Online_FullGame(AchievementFullGame achievement, float maxTimeout);
    public abstract Task<bool> AchievementsClearAll_Online(float maxTimeout);
    public virtual void Achievements_Prewarm_Demo() { }
    public virtual void Achievements_Prewarm_FullGame() { }
}
