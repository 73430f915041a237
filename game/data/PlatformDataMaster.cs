namespace Quarnvale;

/// <summary>The only place where records become files. One save, one load and one deletion at a time, in the order of the calls.</summary>
public sealed partial class PlatformDataMaster : Component
{
    public static PlatformDataMaster? instance;

    static PlatformDataMaster() => StaticState.OnReset(() => instance = null);

    public static Task<bool> Save(string path, string data) => Task.FromResult(false);

    /// <returns>Empty when the file is missing or can't be read.</returns>
    public static Task<string> Load(string path) => Task.FromResult("");

    /// <returns>Whether the file is gone, also when it never was.</returns>
    public static Task<bool> Delete(string path) => Task.FromResult(false);

    public static Task<bool> SaveVersionData(string data) => Save(PathGet_VersionFile(), data);
    public static Task<string> LoadVersionData() => Load(PathGet_VersionFile());
    public static Task<bool> DeleteVersionData() => Delete(PathGet_VersionFile());
    public static Task<bool> SaveSettingsData(string data) => Save(PathGet_SettingsFile(), data);
    public static Task<string> LoadSettingsData() => Load(PathGet_SettingsFile());
    public static Task<bool> DeleteSettingsData() => Delete(PathGet_SettingsFile());
    public static Task<bool> SaveAchievementsData(string data) => Save(PathGet_AchievementsFile(), data);
    public static Task<string> LoadAchievementsData() => Load(PathGet_AchievementsFile());
    public static Task<bool> DeleteAchievementsData() => Delete(PathGet_AchievementsFile());
    public static Task<bool> SaveGameData(string data, int gameDataIndex) => Save(PathGet_GameDataFile(gameDataIndex), data);
    public static Task<string> LoadGameData(int gameDataIndex) => Load(PathGet_GameDataFile(gameDataIndex));
    public static Task<bool> DeleteGameData(int gameDataIndex) => Delete(PathGet_GameDataFile(gameDataIndex));

    /// <summary>Waiting operations count too.</summary>
    public static bool IsSaving() => false;
    public static bool IsLoading() => false;
    public static bool IsDeleting() => false;
    public static bool IsSavingOrLoadingOrDeleting() => IsSaving() || IsLoading() || IsDeleting();

    /// <summary>Warns when the program ends in the middle of a save or a deletion.</summary>
    public static bool EndGameDataIsDoneCheck() => false;

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
