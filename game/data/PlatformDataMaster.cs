namespace Quarnvale;

/// <summary>The only place where records become files. One save, one load and one deletion at a time, in the order of the calls.</summary>
public sealed partial class PlatformDataMaster : Survivor<PlatformDataMaster>
{
    /// <summary>What a load yields for a file that is missing or can't be read.</summary>
    private const string LOAD_FAILED_DATA_VALUE = "";

    private static readonly FileOperations saving = new(cooldown: 0.1);
    private static readonly FileOperations loading = new(cooldown: 0.05);
    private static readonly FileOperations deleting = new(cooldown: 0.1);

    /// <summary>Writes and deletions that wait for their turn, in the order of their calls.</summary>
    private static readonly List<Lazy<bool>> waitingForTurn = [];

    /// <summary>By file, the last text that couldn't be written. The player may make room until the end.</summary>
    private static readonly Dictionary<string, string> unwritten = [];

    static PlatformDataMaster() => StaticState.OnReset(() =>
    {
        saving.Reset();
        loading.Reset();
        deleting.Reset();
        waitingForTurn.Clear();
        unwritten.Clear();
    });

    /// <summary>With nothing else to save, the file is written when this returns; the task ends about a second later.</summary>
    /// <returns>Whether it was written. An empty text never is: no record looks like that, and the file would be lost.</returns>
    public static Task<bool> Save(string path, string data)
    {
        if (!string.IsNullOrEmpty(data))
            return Change(saving, () => Write(path, data));
        Log.Error($"PlatformDataMaster.Save: an empty text must not replace {path}.");
        return Task.FromResult(false);
    }

    /// <returns>Empty when the file is missing or can't be read.</returns>
    public static Task<string> Load(string path) =>
        loading.Run(new Lazy<string>(() => PlatformMaster.PlatformIsComputer() ? _Load_Desktop(path) : _Load_Android(path), isThreadSafe: false));

    /// <returns>Whether the file is gone, also when it never was.</returns>
    public static Task<bool> Delete(string path) => Change(deleting, () =>
    {
        unwritten.Remove(path);
        return PlatformMaster.PlatformIsComputer() ? _Delete_Desktop(path) : _Delete_Android(path);
    });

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

    /// <summary>Waiting operations count too, and those that were just done.</summary>
    public static bool IsSaving() => saving.AreBooked;
    public static bool IsLoading() => loading.AreBooked;
    public static bool IsDeleting() => deleting.AreBooked;
    public static bool IsSavingOrLoadingOrDeleting() => IsSaving() || IsLoading() || IsDeleting();

    /// <summary>
    /// The program ends: what waits for its turn is done now, what failed is tried once more, and whatever comes after this is
    /// done at once.
    /// </summary>
    public static void FinishAtOnce()
    {
        foreach (var change in waitingForTurn)
            _ = change.Value;
        waitingForTurn.Clear();
        foreach (var (path, data) in unwritten.ToArray())
            Write(path, data);
        saving.WaitNoMore();
        loading.WaitNoMore();
        deleting.WaitNoMore();
    }

    /// <summary>Something that should lie on the disk doesn't: it is full, or the folder may not be written.</summary>
    public static bool IsSavingFailing() => unwritten.Count > 0;

    /// <summary>Warns when the program ends in the middle of a save or a deletion.</summary>
    public static bool EndGameDataIsDoneCheck()
    {
        if (IsSaving())
            Log.Warning("EndGameCheck: There is a saving operation going on but we are closing the game! Data might not be saved.");
        if (IsDeleting())
            Log.Warning("EndGameCheck: There is a deleting operation going on but we are closing the game! Data might not be deleted.");
        return IsSaving() || IsDeleting();
    }

    private static bool Write(string path, string data)
    {
        var isWritten = PlatformMaster.PlatformIsComputer() ? _Save_Desktop(path, data) : _Save_Android(path, data);
        if (!isWritten)
        {
            unwritten[path] = data;
            return false;
        }
        unwritten.Remove(path);
        // There is room again.
        if (unwritten.Count > 0 && unwritten.First() is var (otherPath, otherData))
            Write(otherPath, otherData);
        return true;
    }

    private static async Task<bool> Change(FileOperations kind, Func<bool> access)
    {
        var change = new Lazy<bool>(access, isThreadSafe: false);
        waitingForTurn.Add(change);
        return await kind.Run(change, whenDue: () => waitingForTurn.Remove(change));
    }
}
