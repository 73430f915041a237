namespace Quarnvale;

/// <summary>
/// All that outlives the program: the settings, the progress with the current run in it, and the achievements. Every save,
/// load and deletion ends in a later frame; the answer says whether it worked.
/// </summary>
public static partial class Data
{
    public const int GAME_DATA_MAX_NUMBER = 1;

    static Data() => StaticState.OnReset(() =>
    {
        (settingsResetFlag, publisherBuildFlag_FromFirstToSecond, redButtonChange_ShowPopUps_ForV0_4) = (false, false, false);
        (errorFlag_JsonGameDataError, areAchievementsOutOfReach, isStoredGamePlain) = (false, false, false);
        (IsGameMended, IsGameEarlier, IsGameOutOfReach) = (false, false, false);
        (saveHolds, heldSave, heldAnswer) = (0, null, null);
    });

    /// <summary>There from the start, with default values until the stored ones are loaded.</summary>
    public static SettingsData settings => SettingsData.inst;

    /// <summary>Nothing until the first load has ended.</summary>
    public static GameData? game => GameData.inst;

    /// <summary>The numbers that this build writes.</summary>
    public static VersionData versionData => VersionData.inst;

    public static int GameDataIndex => game?.myGameDataIndex ?? -1;

    public static void ApplySettings(bool applyResolution, bool pushControlsJsonToMap) =>
        settings.Apply(applyResolution, pushControlsJsonToMap);
}
