namespace Quarnvale;

/// <remarks>What was stored by an older build is brought into this build's form before anything else is loaded.</remarks>
public static partial class Data
{
    private static readonly OnVersionChange OnDataVersionChage_Settings = OnSettingsVersionChange;
    private static readonly OnVersionChange OnDataVersionChange_Game = OnGameVersionChange;

    // What the stored files made necessary at this start; the intro tells the player.
    public static bool settingsResetFlag { get; private set; }
    public static bool publisherBuildFlag_FromFirstToSecond { get; private set; }
    public static bool redButtonChange_ShowPopUps_ForV0_4 { get; private set; }

    /// <summary>The old form had to stay on the disk. The next start migrates again, unless a save comes first.</summary>
    private static bool isStoredGamePlain;

    /// <summary>
    /// Compares the formats of the stored files with this build's, migrates, and only then writes this build's numbers: a start
    /// that is cut short migrates again.
    /// </summary>
    public static async Task<bool> _VersionsLoadAndSave()
    {
        if (PlatformDataMaster.FromJson<VersionData>(await PlatformDataMaster.LoadVersionData(), out _) is { } stored)
        {
            VersionData.settingsVersion_LoadedBackup = stored.settingsVersion;
            VersionData.controlsVersion_LoadedBackup = stored.controlsVersion;
            VersionData.gameVersion_LoadedBackup = stored.gameVersion;
        }
        // Whoever loads the settings looks after the controls.
        if (versionData.settingsVersion != VersionData.settingsVersion_LoadedBackup)
            OnDataVersionChage_Settings(VersionData.settingsVersion_LoadedBackup, versionData.settingsVersion);
        if (versionData.gameVersion != VersionData.gameVersion_LoadedBackup)
            OnDataVersionChange_Game(VersionData.gameVersion_LoadedBackup, versionData.gameVersion);
        return !isStoredGamePlain && await PlatformDataMaster.SaveVersionData(PlatformDataMaster.ToJson(versionData));
    }

    private static void OnSettingsVersionChange(int oldVersionNumber, int newVersionNumber) =>
        settingsResetFlag |= oldVersionNumber != newVersionNumber;

    private static void OnGameVersionChange(int oldVersionNumber, int newVersionNumber)
    {
        Log.Message($"<color=orange>Game Data version differs!!! On disk: {oldVersionNumber}, while game is: {newVersionNumber}");
        if ((oldVersionNumber, newVersionNumber) == (0, 1))
        {
            OnGameVersionChange_FirstPublisherBuildToSecond();
            return;
        }
        if (oldVersionNumber < FirstEncipheredGameVersion && newVersionNumber >= FirstEncipheredGameVersion)
            EncipherOldGame(PGameDataGet(oldVersionNumber, newVersionNumber)!);
        if (oldVersionNumber <= 2 && newVersionNumber >= 3)
            redButtonChange_ShowPopUps_ForV0_4 = true;
    }

    private static void OnGameVersionChange_FirstPublisherBuildToSecond()
    {
        if (!PlatformMaster.PlatformIsComputer())
        {
            LogErrorEverywhere("OnGameVersionChange_FirstPublisherBuildToSecond(): This function is only meant to be called on the computer platform!");
            return;
        }
        var path = PlatformDataMaster.PathGet_GameDataFile(0);
        if (!File.Exists(path))
            return;
        publisherBuildFlag_FromFirstToSecond = true;
        PlatformDataMaster.SetAside(path, "_OLD_0.1.0");
    }

    /// <summary>What fails stands in the log alone: the player is told of it in words, as soon as it matters.</summary>
    private static void EncipherOldGame(string password)
    {
        if (!PlatformMaster.PlatformIsComputer())
        {
            LogErrorEverywhere("Encryption of an old file is supported only for desktop!");
            return;
        }
        var path = PlatformDataMaster.PathGet_GameDataFile(0);
        var text = "";
        try
        {
            if (File.Exists(path))
                text = File.ReadAllText(path);
        }
        catch (Exception failure)
        {
            isStoredGamePlain = true;
            Log.Error("Failed to read data while trying to encrypt it! Exception:\n" + failure.Message);
        }
        // An earlier start may have come this far, and enciphering twice would open it again.
        if (!IsPlain(text))
            return;
        try
        {
            PlatformDataMaster.WriteWhole(path, Encrypt_Wrapped(text, password));
        }
        catch (Exception failure)
        {
            isStoredGamePlain = true;
            Log.Error("Failed to write back data while trying to encrypt it! Exception:\n" + failure.Message);
        }
    }

    private static bool IsPlain(string text) => text.TrimStart().StartsWith('{');
}
