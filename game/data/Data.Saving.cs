namespace Quarnvale;

/// <remarks>A record becomes text within the call; what changes afterwards belongs to the next save.</remarks>
public static partial class Data
{
    /// <param name="gameDataIndex">-1 is the current slot.</param>
    public static Task<bool> SaveGame(GameSavingReason reasonForSaving, int gameDataIndex = -1)
    {
        if (reasonForSaving is GameSavingReason._count or GameSavingReason._undefined)
        {
            LogErrorEverywhere("Data.SaveGame(): provide a valid game-saving reason!");
            return Task.FromResult(false);
        }
        if (saveHolds > 0)
            return SaveGameLater(reasonForSaving, gameDataIndex);
        // With half of the room gone the run would be stored without its charms.
        if (World.IsEndingScene)
            return Task.FromResult(false);
        // Nobody escapes death by leaving, and a run from a typed seed leaves nothing behind.
        if ((GameplayMaster.DeathCountdownHasStarted() && reasonForSaving != GameSavingReason.death) || GameplayMaster.IsCustomSeed())
            return Task.FromResult(false);
        if (errorFlag_JsonGameDataError)
        {
            Log.Warning("Data.SaveGame(): not saved, for the stored progress couldn't be read and must not be replaced.");
            return Task.FromResult(false);
        }

        var slot = gameDataIndex < 0 ? GameDataIndex : gameDataIndex;
        if (slot < 0)
        {
            Log.Warning("Data.SaveGame(): Data index to save is below 0. Saving game data index: 0");
            slot = 0;
        }
        if (game is not { } record)
        {
            LogErrorEverywhere("Data.SaveGame(): There is no GameData instance to save!");
            return Task.FromResult(false);
        }
        return Save(nameof(SaveGame), TextOf, text => PlatformDataMaster.SaveGameData(text, slot));

        string TextOf()
        {
            record.Saving_Prepare(saveGameplayData: KeepsRun(reasonForSaving) && record.gameplayData.HasBegun, reasonForSaving);
            var text = PlatformDataMaster.ToJson(record);
            return GameDataPasswordNow() is { Length: > 0 } password ? Encrypt_Wrapped(text, password) : text;
        }
    }

    public static Task<bool> SaveSettings() => Save(nameof(SaveSettings), () =>
    {
        settings._PrepareForSaving();
        return PlatformDataMaster.ToJson(settings);
    }, PlatformDataMaster.SaveSettingsData);

    public static async Task<bool> SaveSettingsAndApply(bool applyResolution)
    {
        if (!await SaveSettings())
            return false;
        settings.Apply(applyResolution, pushControlsJsonToMap: false);
        return true;
    }

    public static async Task<bool> SaveAchievements()
    {
        if (areAchievementsOutOfReach)
            await LoadAchievements();
        return !areAchievementsOutOfReach && await Save(nameof(SaveAchievements), static () =>
        {
            PlatformAPI.achievementsData.Saving_Prepare();
            return PlatformDataMaster.EncryptCustom(PlatformDataMaster.ToJson(PlatformAPI.achievementsData), PAchievementsDataGet());
        }, PlatformDataMaster.SaveAchievementsData);
    }

    /// <summary>The program ends: nothing that was to be saved is left behind.</summary>
    public static void SaveBeforeTheEnd()
    {
        PlatformDataMaster.FinishAtOnce();
        MainMenuScript.SaveChangedSettings();
        // Who closes during the fall that takes everything along gets what was promised.
        if (GameplayMaster.GameIsResetting())
            EraseEverything().Forget("Data.SaveBeforeTheEnd");
        // Whoever leaves through the menu is saved when it opens.
        if (GameplayMaster.GetGamePhase() is GameplayMaster.GamePhase.preparation or GameplayMaster.GamePhase.terminal)
            SaveGame(GameSavingReason.mainMenuOpened_NotDuringSlotMachine);
        if (PlatformAPI._achievementsRequestSave)
            SaveAchievements().Forget("Data.SaveBeforeTheEnd");
    }

    /// <summary>
    /// Writes and reads a record that nobody needs. The first time takes as long as many frames: better now, beside the frame
    /// loop, than in the middle of the first run.
    /// </summary>
    public static void WarmUp() => FrameTasks.Work(() =>
    {
        var text = Encrypt_Wrapped(PlatformDataMaster.ToJson(new GameData(0)), GameDataPassword);
        PlatformDataMaster.FromJsonExt<GameData>(Decrypt_Wrapped(text, GameDataPassword), out _, out _);
    }).Forget("Data.WarmUp");

    /// <summary>What the player does now is lost when the program ends.</summary>
    public static bool IsSavingFailing() => errorFlag_JsonGameDataError || PlatformDataMaster.IsSavingFailing();

    private static bool KeepsRun(GameSavingReason reason) =>
        reason is not (GameSavingReason.setFlag_RunForceReset or GameSavingReason.death or GameSavingReason.endingWithoutDeath);

    /// <summary>Hardly any caller looks at the answer, so what fails is told here.</summary>
    private static Task<bool> Save(string what, Func<string> makeText, Func<string, Task<bool>> write)
    {
        string text;
        try
        {
            text = makeText();
        }
        catch (Exception failure)
        {
            Log.Exception($"Data.{what}", failure);
            return Task.FromResult(false);
        }
        return write(text);
    }

    private static void LogErrorEverywhere(string error)
    {
        ConsolePrompt.LogError(error);
        Log.Error(error);
    }
}
