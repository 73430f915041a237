namespace Quarnvale;

/// <remarks>A file that is there but can't be read is never taken for a missing one: the next save would replace it.</remarks>
public static partial class Data
{
    private static bool errorFlag_JsonGameDataError;

    /// <summary>The stored achievements wouldn't open. What is earned meanwhile joins them as soon as they do.</summary>
    private static bool areAchievementsOutOfReach;

    /// <summary>Single values of the stored progress couldn't be read and are as new. The file as it was lies beside it.</summary>
    public static bool IsGameMended { get; private set; }

    /// <summary>The stored progress couldn't be read: the player goes on from the save before it.</summary>
    public static bool IsGameEarlier { get; private set; }

    /// <summary>The stored progress wouldn't open, whatever is in it. Another program may hold it: the next start tries again.</summary>
    public static bool IsGameOutOfReach { get; private set; }

    /// <summary>
    /// The stored progress is there, but can't be read. Until the file is deleted or the program ends, no game is saved; see
    /// <see cref="SetUnreadableGameAside"/>.
    /// </summary>
    public static bool JsonErrorWhileLoadingGame_Get() => errorFlag_JsonGameDataError;

    /// <returns>False also when there was nothing to read and a fresh record took its place.</returns>
    public static async Task<bool> LoadGame(int gameDataIndex, bool forceLoadSameFile)
    {
        var isReload = gameDataIndex == GameDataIndex;
        if (isReload && !forceLoadSameFile)
            return false;

        var path = PlatformDataMaster.PathGet_GameDataFile(gameDataIndex);
        var isThere = PlatformDataMaster.IsThere(path);
        var text = await PlatformDataMaster.LoadGameData(gameDataIndex);
        IsGameOutOfReach = PlatformDataMaster.IsOutOfReach(path, text);
        var isRead = Install(ReadGame(text), gameDataIndex);
        IsGameEarlier = !isRead && !IsGameOutOfReach
            && PlatformDataMaster.BringBackEarlier(path, ReadGame) is { } earlier && Install(earlier, gameDataIndex);
        isRead |= IsGameEarlier;
        errorFlag_JsonGameDataError = isThere && !isRead;
        if (IsGameMended)
            PlatformDataMaster.KeepCopy(path, PlatformDataMaster.DAMAGED_APPENDIX);
        if (errorFlag_JsonGameDataError)
            Log.Error($"Data.LoadGame(): {path} can't be read. It stays as it is.");
        if (!isReload)
            game!.dataOpenedTimes++;
        return isRead;
    }

    public static async Task<bool> DeleteGameData(int gameDataIndex)
    {
        if (!await PlatformDataMaster.DeleteGameData(gameDataIndex))
            return false;
        errorFlag_JsonGameDataError = false;
        GameData.inst = new(gameDataIndex);
        return true;
    }

    /// <summary>Progress and best runs. Achievements stay earned.</summary>
    public static async Task<bool> EraseEverything()
    {
        if (!await DeleteGameData(GameDataIndex))
            return false;
        PlatformAPI.ForgetOwnRecords();
        return true;
    }

    /// <summary>Gives the unreadable file the name under which the player finds it again. Nothing is deleted.</summary>
    public static bool SetUnreadableGameAside() =>
        PlatformDataMaster.SetAside(PlatformDataMaster.PathGet_GameDataFile(GameDataIndex), PlatformDataMaster.CORRUPTED_APPENDIX);

    public static async Task<bool> LoadSettingsAndApply()
    {
        var areSettingsOutdated = versionData.settingsVersion != VersionData.settingsVersion_LoadedBackup && !VersionData.settingsVersionFixed;
        if (areSettingsOutdated)
        {
            (VersionData.settingsVersionFixed, VersionData.controlsVersionFixed) = (true, true);
            Log.Warning("Settings: Version mismatch. Loading default settings. This also resetted the controls.");
        }
        var areControlsOutdated = versionData.controlsVersion != VersionData.controlsVersion_LoadedBackup && !VersionData.controlsVersionFixed;
        if (areControlsOutdated)
        {
            VersionData.controlsVersionFixed = true;
            Log.Warning("Controls: Version mismatch. Loading default controls.");
        }

        var stored = areSettingsOutdated ? null : await ReadSettings();
        SettingsData.inst = stored ?? new();
        if (areControlsOutdated)
            settings.controlMapsJson = null;
        if (PlatformMaster.PlatformIsMobile())
            CheckResolution();
        settings.Apply(applyResolution: true, pushControlsJsonToMap: true);
        if (areSettingsOutdated || areControlsOutdated)
        {
            RestoreDefaultControls();
            SaveSettings().Forget("Data.LoadSettingsAndApply");
        }
        return stored is not null;
    }

    public static async Task<bool> DeleteSettingsAndReset()
    {
        await PlatformDataMaster.DeleteSettingsData();
        SettingsData.inst = new();
        RestoreDefaultControls();
        return await SaveSettingsAndApply(applyResolution: true);
    }

    public static async Task<bool> LoadAchievements()
    {
        var path = PlatformDataMaster.PathGet_AchievementsFile();
        var text = await PlatformDataMaster.LoadAchievementsData();
        areAchievementsOutOfReach = PlatformDataMaster.IsOutOfReach(path, text);
        if (areAchievementsOutOfReach)
        {
            Log.Warning($"Data.LoadAchievements(): {path} won't open. It stays as it is until it does.");
            return false;
        }
        var stored = PlatformDataMaster.ReadOrSetAside(path, text, static text =>
            PlatformDataMaster.FromJson<PlatformAPI.AchievementsData>(PlatformDataMaster.DecryptCustom(text, PAchievementsDataGet()), out _));
        var record = stored ?? new();
        record.Load_Restore();
        record.Add(PlatformAPI.achievementsData);
        PlatformAPI.achievementsData = record;
        return stored is not null;
    }

    public static async Task<bool> DeleteAchievements(string debugReason, bool forceInRelease)
    {
        var (local, online) = await PlatformAPI.AchievementsReset(debugReason, forceInRelease);
        if (!local)
        {
            Log.Error($"Data::DeleteAchievements(..): Reset task failed on {(online ? "offline flag" : "both flags")}. Aborting.");
            return false;
        }
        await PlatformDataMaster.DeleteAchievementsData();
        return await SaveAchievements();
    }

    private static async Task<SettingsData?> ReadSettings()
    {
        var path = PlatformDataMaster.PathGet_SettingsFile();
        var record = Read(await PlatformDataMaster.LoadSettingsData()) ?? PlatformDataMaster.BringBackEarlier(path, Read);
        if (record is null && PlatformDataMaster.IsThere(path))
            Log.Warning($"Data.LoadSettingsAndApply(): {path} can't be read. The settings are as new.");
        record?.Loading_Prepare();
        return record;

        static SettingsData? Read(string text) => PlatformDataMaster.FromJsonMended<SettingsData>(text, static () => new(), out _);
    }

    private static GameData? ReadGame(string text)
    {
        var isPlain = isStoredGamePlain && IsPlain(text);
        if (text.Length > 0 && !isPlain && GameDataPasswordNow() is { Length: > 0 } password)
            text = Decrypt_Wrapped(text, password);
        var record = PlatformDataMaster.FromJsonMended<GameData>(text, static () => new(0), out var isMended);
        IsGameMended = isMended;
        return record;
    }

    /// <returns>False when a fresh record had to take the place of the stored one, also because that one is beyond repair.</returns>
    private static bool Install(GameData? stored, int gameDataIndex)
    {
        try
        {
            GameData.inst = stored ?? new(gameDataIndex);
            GameData.inst.Loading_Prepare();
            return stored is not null;
        }
        catch (Exception failure) when (stored is not null)
        {
            Log.Exception("Data.LoadGame()", failure);
            return Install(null, gameDataIndex);
        }
    }

    /// <summary>The defaults are made for QWERTY; on another keyboard nobody could walk with them.</summary>
    private static void RestoreDefaultControls()
    {
        Controls.MapsRestoreDefault_AllPlayers(affectKeyboard: true, affectMouse: true, affectJoystick: true);
        Controls.BindLayoutKeys();
    }
}
