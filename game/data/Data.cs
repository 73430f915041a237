namespace Quarnvale;

/// <summary>All that outlives the program: the settings, the progress with the current run in it, and the achievements.</summary>
public static partial class Data
{
    public const int GAME_DATA_MAX_NUMBER = 1;

    static Data() => StaticState.OnReset(() =>
    {
        settingsResetFlag = false;
        publisherBuildFlag_FromFirstToSecond = false;
        redButtonChange_ShowPopUps_ForV0_4 = false;
    });

    /// <summary>There from the start, with default values until the stored ones are loaded.</summary>
    public static SettingsData settings => SettingsData.inst;

    /// <summary>Nothing until the first load has ended.</summary>
    public static GameData? game => GameData.inst;

    /// <summary>The numbers that this build writes.</summary>
    public static VersionData versionData => VersionData.inst;

    public static int GameDataIndex => game?.myGameDataIndex ?? -1;

    /// <summary>What the stored files made necessary at this start; the intro tells the player.</summary>
    public static bool settingsResetFlag { get; private set; }

    public static bool publisherBuildFlag_FromFirstToSecond { get; private set; }

    public static bool redButtonChange_ShowPopUps_ForV0_4 { get; private set; }
}
