namespace Quarnvale;

/// <remarks>Every save, load and deletion ends in a later frame; the answer says whether it worked.</remarks>
public static partial class Data
{
    /// <param name="gameDataIndex">-1 is the current slot.</param>
    public static Task<bool> SaveGame(GameSavingReason reasonForSaving, int gameDataIndex = -1) => Task.FromResult(false);

    /// <returns>False also when there was nothing to read and a fresh record took its place.</returns>
    public static Task<bool> LoadGame(int gameDataIndex, bool forceLoadSameFile)
    {
        GameData.inst = new(gameDataIndex);
        return Task.FromResult(false);
    }

    public static Task<bool> DeleteGameData(int gameDataIndex) => Task.FromResult(false);
    public static Task<bool> SaveSettings() => Task.FromResult(false);
    public static Task<bool> SaveSettingsAndApply(bool applyResolution) => Task.FromResult(false);
    public static Task<bool> LoadSettingsAndApply() => Task.FromResult(false);
    public static Task<bool> DeleteSettingsAndReset() => Task.FromResult(false);
    public static Task<bool> SaveAchievements() => Task.FromResult(false);
    public static Task<bool> LoadAchievements() => Task.FromResult(false);
    public static Task<bool> DeleteAchievements(string debugReason, bool forceInRelease) => Task.FromResult(false);

    /// <summary>Compares the formats of the stored files with this build's, and writes this build's.</summary>
    public static Task<bool> _VersionsLoadAndSave() => Task.FromResult(false);

    public static void ApplySettings(bool applyResolution, bool pushControlsJsonToMap) =>
        settings.Apply(applyResolution, pushControlsJsonToMap);

    /// <summary>The last progress file was no JSON.</summary>
    public static bool JsonErrorWhileLoadingGame_Get() => false;

    /// <returns>Nothing for the formats that were stored as plain text.</returns>
    public static string? PGameDataGet(int oldVersionNumber, int gameDataVersion) => null;
    public static string PGameDataGet_LastOne(int oldVersionNumber) => "";
    public static string PAchievementsDataGet() => "";
    public static string Encrypt_Wrapped(string input, string password) => "";
    public static string Decrypt_Wrapped(string input, string password) => "";
}
