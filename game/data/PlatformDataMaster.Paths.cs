namespace Quarnvale;

public sealed partial class PlatformDataMaster
{
    public const string GAME_DATA_NAME_FULL = "GameDataFull";
    public const string GAME_DATA_NAME_DEMO = "GameDataDemo";

    /// <summary>In the names of files that couldn't be read.</summary>
    public const string CORRUPTED_APPENDIX = "_CORRUPTED";

    /// <summary>In the names of damaged files that cost a single value or a single save.</summary>
    public const string DAMAGED_APPENDIX = "_DAMAGED";

    /// <summary>The folder that holds all of the player's data.</summary>
    public static string Mount => Application.DataFolder;

    public static string CommonPath => Path.Combine(Mount, "SaveData");
    public static string VersionFolderPath => Path.Combine(CommonPath, "_VD");
    public static string SettingsFolderPath => Path.Combine(CommonPath, "SettingsData");
    public static string GameFolderPath => Path.Combine(CommonPath, "GameData");
    public static string AchievementsFolderPath => Path.Combine(GameFolderPath, "_TD");

    /// <summary>The folder beside the installed game: a demo may have left its data there.</summary>
    public static string OutsideExecutablePath => Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, ".."));

    public static string PathGet_VersionFile() => Path.Combine(VersionFolderPath, "VersionDataFull.json");
    public static string PathGet_SettingsFile() => Path.Combine(SettingsFolderPath, "SettingsDataFull.json");
    public static string PathGet_AchievementsFile() => Path.Combine(AchievementsFolderPath, "ADFv2.json");

    public static string PathGet_RecordsFile() => Path.Combine(GameFolderPath, "RecordsData.json");

    /// <param name="extraAppendix">Names a copy that was set aside.</param>
    public static string PathGet_GameDataFile(int gameDataIndex, string extraAppendix = "") =>
        Path.Combine(GameFolderPath, GAME_DATA_NAME_FULL + extraAppendix + ".json");
}
