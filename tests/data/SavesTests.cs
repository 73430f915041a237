/*
 * Checks that saves reach the disk at the right time, survive damage and never overwrite what
 * couldn't be read. Each test has a temporary folder, and starting the game in it again stands for
 * a restart of the program. SaveRuns uses runsDone as a mark, and StoredRuns or the next start
 * tells which save got through. Damage, directories in the way, held files and hand-written
 * versions supply the failures. Saves are limited to one a second of game time, so tests run the
 * game a little over a second when a second write has to happen.
 */
using System.Text.Json.Nodes;
using static Quarnvale.Data;

namespace Quarnvale.Tests;

public sealed class SavesTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    /// <summary>
    /// Worked out at each use, since each test has a folder of its own and a path kept in a static
    /// would belong to an earlier one.
    /// </summary>
    private static string GameFile => PlatformDataMaster.PathGet_GameDataFile(0);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Saves_reach_the_disk_one_a_second_and_the_end_of_the_program_writes_the_rest()
    {
        using (var game = Start())
        {
            // The first save is written at once and the others queue. Each keeps the value it was
            // asked with: the disk shows 2 after 1.2 seconds, when runsDone has long been 3.
            SaveRuns(1, 2, 3);
            Assert.Equal(1, StoredRuns());
            game.Run(0.9);
            Assert.Equal(1, StoredRuns());
            game.Run(0.3);
            Assert.Equal(2, StoredRuns());
            game.Run(1.2);
            Assert.Equal(3, StoredRuns());
            Assert.True(PlatformDataMaster.IsSaving());

            SaveRuns(4, 5, 6);
            PlatformAPI.achievementsData.AchievementUnlockState_Local_FullGameSet(default, true);
            // Asks for the achievements to be written too, so that the end of the program has two
            // kinds of files to finish.
            PlatformAPI._achievementsRequestSave = true;
            game.Run(0.5);
            Application.Quit();
            // One step after Quit is enough to write everything that waits, without the pause of a
            // second between the saves.
            game.Step();
            Assert.True(Application.HasQuit);
            Assert.Equal(6, StoredRuns());
            // The first bytes pin the form of the files on disk; a change of cipher or password
            // would show here.
            Assert.Equal(0x3B, File.ReadAllBytes(GameFile)[0]);
            Assert.Equal(0x68, File.ReadAllBytes(PlatformDataMaster.PathGet_AchievementsFile())[0]);
            Assert.DoesNotContain(Log.LastLines, line => line.Contains("EndGameCheck"));
        }
        using (Start())
        {
            // This is the second start in the folder, hence the 2.
            Assert.Equal((6, 2), (Data.game!.runsDone, Data.game.dataOpenedTimes));
            Assert.True(PlatformAPI.AchievementIsUnlocked_FullGame(default));
        }
    }

    [Fact]
    public void Whenever_the_program_dies_a_whole_file_is_left()
    {
        // Large enough that a write takes a while and the witness has a chance to read in the
        // middle of it.
        const int length = 200_000;
        var path = Path.Combine(folder, "file");
        // The file must exist before the thread starts, or its first read would throw.
        PlatformDataMaster.WriteWhole(path, new('a', length));
        var found = new HashSet<string>();
        var isOver = false;
        // What another program reads at some moment is what would be left if this one died then.
        var witness = new Thread(() =>
        {
            while (!Volatile.Read(ref isOver))
                found.Add(File.ReadAllText(path));
        });
        witness.Start();
        for (var i = 0; i < 200; i++)
            PlatformDataMaster.WriteWhole(path, new((char)('a' + i % 26), length));
        Volatile.Write(ref isOver, true);
        // Only the witness touches the set until it has ended, so the set needs no lock.
        witness.Join();
        // With a single text found, the witness would have missed the writes and the test would
        // prove nothing.
        Assert.True(found.Count > 1);
        // A whole file is one letter repeated to the full length, so a short or mixed text fails.
        Assert.All(found, text => Assert.Equal(new string(text[0], length), text));
    }

    [Theory]
    [InlineData("half")]
    [InlineData("empty")]
    [InlineData("other")]
    [InlineData("null")]
    public void An_unreadable_game_is_told_and_never_replaced(string damage)
    {
        byte[] broken;
        using (Start())
        {
            SaveRuns(7);
            // The last case deciphers without trouble but holds the JSON null, so there is still
            // no game in it.
            broken = damage switch
            {
                "half" => File.ReadAllBytes(GameFile)[..(File.ReadAllBytes(GameFile).Length / 2)],
                "empty" => [],
                "other" => [0, 255, 17, 200],
                _ => [.. Encrypt_Wrapped("null", PGameDataGet_LastOne(3)).Select(letter => (byte)letter)],
            };
        }
        // The second round breaks the file again while the first copy still exists, so the new
        // copy needs a name of its own.
        foreach (var aside in (string[])["GameDataFull_CORRUPTED.json", "GameDataFull_CORRUPTED_2.json"])
        {
            File.WriteAllBytes(Path.Combine(folder, "SaveData/GameData/GameDataFull.json"), broken);
            using var game = Start();
            Assert.True(JsonErrorWhileLoadingGame_Get());
            Assert.Contains(game.Errors, error => error.Contains("can't be read"));
            SaveRuns(8);
            game.Run(1.5);
            // As long as the unreadable game hasn't been set aside, a save must leave its bytes
            // alone.
            Assert.Equal(broken, File.ReadAllBytes(GameFile));
            Assert.True(SetUnreadableGameAside());
            Assert.Equal(broken, File.ReadAllBytes(Path.Combine(PlatformDataMaster.GameFolderPath, aside)));
        }
        using (var game = Start())
        {
            Assert.False(JsonErrorWhileLoadingGame_Get());
            SaveRuns(9);
            Assert.Equal(9, StoredRuns());
        }
    }

    [Theory]
    [InlineData("one letter")]
    [InlineData("cut off")]
    [InlineData("gone")]
    public void A_damaged_game_costs_one_save(string damage)
    {
        using (var game = Start())
        {
            // Both saves have to reach the disk, so that 6 is kept as the save before 7.
            SaveRuns(6, 7);
            game.Run(1.2);
        }
        // Whoever just went back one save can do so again at once after the next.
        for (var evening = 1; evening <= 2; evening++)
        {
            byte[] broken;
            using (Start())
            {
                // The start has loaded 7, and 8 is written at once and then damaged. What remains
                // is 7, on both evenings.
                SaveRuns(8);
                broken = Damage(GameFile, damage);
            }
            using (var game = Start())
            {
                Assert.Equal((7, true, false), (Data.game!.runsDone, IsGameEarlier, JsonErrorWhileLoadingGame_Get()));
                var aside = Directory.GetFiles(PlatformDataMaster.GameFolderPath, "*_DAMAGED*");
                // Each evening adds one damaged file set aside; a file that is gone leaves nothing
                // to keep.
                Assert.Equal(damage == "gone" ? 0 : evening, aside.Length);
                // Both evenings write 8 on top of the same save of 7, so their damaged files have
                // the same bytes.
                Assert.All(aside, file => Assert.Equal(broken, File.ReadAllBytes(file)));
            }
        }
        // The save gone back to is now the proper one and is no longer reported as earlier.
        using (Start())
            Assert.Equal((7, false), (Data.game!.runsDone, IsGameEarlier));
    }

    [Fact]
    public void A_damaged_game_that_cant_be_moved_costs_one_save_as_well()
    {
        using (var game = Start())
        {
            SaveRuns(6, 7);
            game.Run(1.2);
            Damage(GameFile, "one letter");
            // A directory with the name meant for the damaged file keeps it from being moved
            // there.
            Directory.CreateDirectory(PlatformDataMaster.PathGet_GameDataFile(0, PlatformDataMaster.DAMAGED_APPENDIX));
        }
        using (Start())
        {
            // 7 is lost and 6 is loaded. The damaged file still lies in its place, but it must not
            // block the next save.
            Assert.Equal((6, true, false), (Data.game!.runsDone, IsGameEarlier, JsonErrorWhileLoadingGame_Get()));
            SaveRuns(8);
        }
        using (Start())
            Assert.Equal((8, false), (Data.game!.runsDone, IsGameEarlier));
    }

    [Fact]
    public void A_game_whose_last_two_saves_are_damaged_is_kept_and_never_comes_back_by_itself()
    {
        using (var game = Start())
        {
            SaveRuns(6, 7);
            game.Run(1.2);
            Damage(GameFile, "one letter");
            // The .old file holds the save before the last, so now neither of the two can be read.
            Damage(GameFile + ".old", "cut off");
        }
        using (var game = Start())
        {
            Assert.Equal((0, true), (Data.game!.runsDone, JsonErrorWhileLoadingGame_Get()));
            SaveRuns(8);
            Assert.True(SetUnreadableGameAside());
            // Both files are set aside, so the older one can't be picked up at the next start
            // either.
            Assert.Equal(2, Directory.GetFiles(PlatformDataMaster.GameFolderPath, "*_CORRUPTED*").Length);
        }
        using (Start())
            Assert.Equal((0, false, false), (Data.game!.runsDone, IsGameEarlier, JsonErrorWhileLoadingGame_Get()));
    }

    // The value, and what has to be as new because of it.
    [Theory]
    [InlineData("runsDone", "0.5", "runsDone")]
    [InlineData("drawersUnlocked[2]", "\"x\"", "drawersUnlocked[2]")]
    [InlineData("gameplayData.spinsLeft", "0.5", "gameplayData.spinsLeft")]
    [InlineData("gameplayData.coins_ByteArray[0]", "300", "gameplayData.coins_ByteArray")]
    [InlineData("gameplayData.modifierChanceFloats", "7", "gameplayData.modifierChanceFloats")]
    [InlineData("gameplayData.powerupsData[3].boughtTimes", "{}", "gameplayData.powerupsData[3].boughtTimes")]
    [InlineData("gameplayData.rngStore", "[]", "gameplayData.rngStore")]
    public void One_value_that_cant_be_read_costs_nothing_else(string name, string value, string lost)
    {
        // Each case spoils one value in an otherwise good file. What is lost is usually just that
        // value, but 300 doesn't fit into a byte and costs the whole array of coins.
        string whole, spoilt;
        using (var game = HeadlessGame.Start(new() { Seed = 12345, DataFolder = folder }).InRoom())
        {
            // Each value that a case spoils gets something other than its default first, or its
            // loss couldn't be seen.
            Data.game!.runsDone = 5;
            Data.game.drawersUnlocked[2] = true;
            DrawersScript.Unlock(2);
            GameplayData.CoinsSet(77);
            GameplayData.Powerup_BoughtTimes_Increase((PowerupScript.Identifier)3);
            GameplayData.Instance!.modifierChanceFloats[1] = 0.5f;
            R.Rng_Store.Raw();
            GameplayData.SpinsLeftSet(4);
            game.WaitFor(SaveGame(GameSavingReason.debug));
            whole = Plain(GameFile);
            var record = JsonNode.Parse(whole)!;
            At(record, name).ReplaceWith(JsonNode.Parse(value));
            spoilt = Encrypt_Wrapped(record.ToJsonString(), PGameDataGet_LastOne(3));
            File.WriteAllText(GameFile, spoilt);
        }
        // The second start finds the same file, since mending alone saves nothing. It has to mend
        // again but must not keep a second copy of the damaged file.
        for (var start = 0; start < 2; start++)
        {
            using var game = Start();
            Assert.Equal((true, false), (IsGameMended, JsonErrorWhileLoadingGame_Get()));
            Assert.Equal([$"Warning: PlatformDataMaster.FromJsonMended(): $.{lost} can't be read and is as new."],
                Log.LastLines.Where(static line => line.Contains("Mended")));
            Assert.Equal(spoilt, File.ReadAllText(Assert.Single(Directory.GetFiles(PlatformDataMaster.GameFolderPath, "*_DAMAGED*"))));
            var (expected, found) = (JsonNode.Parse(whole)!, JsonNode.Parse(PlatformDataMaster.ToJson(Data.game!))!);
            // Loading counts an opening, so this value differs without any damage.
            expected["dataOpenedTimes"] = (int)expected["dataOpenedTimes"]! + 1;
            // The lost value must really have changed. The new one is then put into the expected
            // record, so that the comparison below covers all the rest.
            Assert.NotEqual(At(expected, lost).ToJsonString(), At(found, lost)?.ToJsonString());
            // A JSON node can have only one parent, so it is cloned before it moves into the other
            // record.
            At(expected, lost).ReplaceWith(At(found, lost)?.DeepClone());
            Assert.Equal(expected.ToJsonString(), found.ToJsonString());
        }

        // Walks a path such as drawersUnlocked[2] by splitting it at dots and brackets; a number
        // is a place in an array, anything else a name.
        static JsonNode At(JsonNode record, string path)
        {
            foreach (var step in path.Split(['.', '[', ']'], StringSplitOptions.RemoveEmptyEntries))
                record = int.TryParse(step, out var place) ? record[place]! : record[step]!;
            return record;
        }
    }

    [Fact]
    public void Damaged_achievements_are_set_aside_and_damaged_settings_are_as_new()
    {
        var achievements = Path.Combine(folder, "SaveData/GameData/_TD/ADFv2");
        // The game hasn't run in this folder yet, so its directories have to be made here.
        Directory.CreateDirectory(Path.GetDirectoryName(achievements)!);
        Directory.CreateDirectory(Path.Combine(folder, "SaveData/SettingsData"));
        File.WriteAllText(achievements + ".json", "broken");
        File.WriteAllText(Path.Combine(folder, "SaveData/SettingsData/SettingsDataFull.json"), """{"volumeMusic":""");
        using var game = Start();
        Assert.Equal("broken", File.ReadAllText(achievements + "_CORRUPTED.json"));
        // Settings fall back to their defaults, and neither kind of damage makes the game itself
        // count as unreadable.
        Assert.Equal(new Data.SettingsData().volumeMusic, settings.volumeMusic);
        Assert.False(JsonErrorWhileLoadingGame_Get());
        Assert.Equal(3, game.Errors.Count);
    }

    [Fact]
    public void Damaged_achievements_and_settings_are_as_they_were_one_save_before()
    {
        using (var game = Start())
        {
            // Two rounds of saves: achievement 0 with volume 0.25, then achievement 1 with 0.5.
            // Damaging the last files must bring back the state after the first round.
            for (PlatformAPI.AchievementFullGame achievement = 0; (int)achievement < 2; achievement++)
            {
                PlatformAPI.achievementsData.AchievementUnlockState_Local_FullGameSet(achievement, true);
                settings.volumeMusic = 0.25f * (1 + (int)achievement);
                game.WaitFor(SaveAchievements());
                game.WaitFor(SaveSettings());
            }
            Damage(PlatformDataMaster.PathGet_AchievementsFile(), "one letter");
            Damage(PlatformDataMaster.PathGet_SettingsFile(), "cut off");
        }
        using (Start())
        {
            Assert.Equal([default], PlatformAPI.achievementsData.unlockedAchievements_FullGame);
            Assert.Equal(0.25f, settings.volumeMusic);
        }
    }

    /// <summary>A virus scanner, say, or a backup.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_another_program_holds_at_the_start_is_not_replaced(bool isHeldToTheEnd)
    {
        string[] files;
        using (var game = Start())
        {
            files = [PlatformDataMaster.PathGet_AchievementsFile(), PlatformDataMaster.PathGet_RecordsFile()];
            foreach (var achievement in new[] { 1, 2 })
            {
                PlatformAPI.AchievementUnlock_FullGame((PlatformAPI.AchievementFullGame)achievement);
                game.WaitFor(SaveAchievements());
            }
            PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 9, default, 0, false);
        }
        // Nobody else may open the files while these streams live, so the start can read neither
        // achievements nor records.
        var holds = Array.ConvertAll(files, static file => new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None));
        using (var game = Start())
        {
            // Released only after the start has failed to read them. From here on writing works,
            // but the game doesn't know what the files hold.
            if (!isHeldToTheEnd)
                Array.ForEach(holds, static hold => hold.Dispose());
            PlatformAPI.AchievementUnlock_FullGame((PlatformAPI.AchievementFullGame)3);
            // 4 looks like a best score to a game that couldn't read its records, but it must not
            // replace the stored 9.
            PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 4, default, 0, false);
            PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(true, true, 5, default, 0, false);
            Application.Quit();
            game.Step();
            Array.ForEach(holds, static hold => hold.Dispose());
        }
        using (Start())
        {
            // Released in time, the old and new achievements are joined. Held to the end, the file
            // stays as it was and the third is lost.
            Assert.Equal(isHeldToTheEnd ? [1, 2] : [1, 2, 3], PlatformAPI.achievementsData.unlockedAchievements_FullGame.ConvertAll(static one => (int)one));
            Assert.Equal((9, isHeldToTheEnd ? 0 : 5),
                (PlatformAPI.Leaderboards_PlayerScore_Get(false, true), PlatformAPI.Leaderboards_PlayerScore_Get(true, true)));
        }
    }

    [Fact]
    public void Deleting_an_unreadable_game_lets_the_next_one_be_saved()
    {
        Directory.CreateDirectory(Path.Combine(folder, "SaveData/GameData"));
        File.WriteAllText(Path.Combine(folder, "SaveData/GameData/GameDataFull.json"), "?");
        using var game = Start();
        var deletion = DeleteGameData(0);
        // The deletion needs frames to finish, so the game has to be stepped while it runs.
        game.RunUntil(() => deletion.IsCompleted);
        SaveRuns(1);
        Assert.Equal(1, StoredRuns());
    }

    [Fact]
    public void A_deal_is_saved_once_and_whole()
    {
        using var game = Start();
        SaveRuns(1);
        // Lets the second between two saves pass, so that only the hold can delay what follows.
        game.Run(1.1);
        Task<bool> first, second;
        // Nothing is written until this is disposed, and even quitting waits for it.
        using (HoldSaves())
        {
            Data.game!.runsDone = 2;
            first = SaveGame(GameSavingReason.powerupUnlock);
            second = SaveGame(GameSavingReason.storeBuyOrReroll);
            Application.Quit();
            game.Run(1);
            Assert.Equal((1, false), (StoredRuns(), Application.HasQuit));
            // Changed after both saves were asked for and still part of the write, because a held
            // save takes its contents at the release.
            Data.game.runsDone = 3;
        }
        Assert.Equal(3, StoredRuns());
        // Both requests share one task, so the deal is one write for all who wait for it.
        Assert.Same(first, second);
        game.Step();
        Assert.True(Application.HasQuit);
    }

    [Fact]
    public void Death_and_typed_seeds_decide_what_is_saved()
    {
        using var game = Start();
        var run = new GameplayMaster { deathCountDownStarted = true };
        GameplayMaster.instance = run;
        // Once the countdown to death has begun, an ordinary save is dropped; only the one for the
        // death itself goes through.
        SaveGame(GameSavingReason.storeBuyOrReroll);
        Assert.False(File.Exists(GameFile));
        SaveGame(GameSavingReason.death);
        Assert.True(File.Exists(GameFile));
        // After a death there is no run left to continue.
        Assert.False(Data.game!.gameplayDataHasSession);

        File.Delete(GameFile);
        (run.deathCountDownStarted, run._isCustomSeedRun) = (false, true);
        // The pause between two saves is over, so a missing file can only mean that the save was
        // refused.
        game.Run(1.1);
        SaveGame(GameSavingReason.death);
        Assert.False(File.Exists(GameFile));
    }

    [Fact]
    public void What_the_room_knows_is_asked_only_in_the_room()
    {
        using var game = Start();
        // Three entries, one fewer than there are drawers; loading fills up the fourth with false.
        // The save must keep these values instead of asking a room that isn't there.
        Data.game!.drawersUnlocked = [true, false, true];
        Data.game.Loading_Prepare();
        SaveRuns(1);
        Assert.Equal([true, false, true, false], Data.game.drawersUnlocked);
        game.Run(1.1);
        // An empty text is no save and must not replace the good file.
        PlatformDataMaster.Save(GameFile, "");
        Assert.Equal(1, StoredRuns());
    }

    // Settings, controls and game format on disk; whether the intro tells of new settings, and of new red buttons.
    [Theory]
    [InlineData(4, 1, 3, false, false)]
    [InlineData(3, 1, 3, true, false)]
    [InlineData(4, 1, 2, false, true)]
    [InlineData(4, 1, 5, false, false)]
    public void Older_formats_are_noticed(int settings, int controls, int game, bool tellsOfSettings, bool tellsOfRedButtons)
    {
        // Only an older format is told of: settings below 4, or a game below 3. A newer game
        // format such as 5 passes in silence.
        WriteVersions(settings, controls, game);
        using (Start())
            Assert.Equal((tellsOfSettings, tellsOfRedButtons), (settingsResetFlag, redButtonChange_ShowPopUps_ForV0_4));
        // The first start has stored the present versions, so nothing is told twice.
        using (Start())
            Assert.Equal((false, false), (settingsResetFlag, redButtonChange_ShowPopUps_ForV0_4));
    }

    [Fact]
    public void Without_a_place_to_save_the_game_is_played_all_the_same()
    {
        var obstacle = Path.Combine(folder, "SaveData");
        // A plain file where the folder should be makes it impossible to create anything below it.
        File.WriteAllText(obstacle, "");
        using var game = Start();
        Assert.Contains("Warning: Error while saving the current game version data! ", Log.LastLines);
        SaveRuns(1);
        Assert.Contains("Warning: Failed to save file at path: " + GameFile, Log.LastLines);
        File.Delete(obstacle);
        SaveRuns(2);
        game.Run(1.2);
        Assert.Equal(2, StoredRuns());
        // Failed writes are warnings, not errors, and the game goes on saving once the obstacle is
        // gone.
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void What_could_not_be_written_is_tried_again_at_the_end()
    {
        using var game = Start();
        SaveRuns(1);
        game.Run(1.1);
        // A save is first written under this name, so a directory there makes the write fail while
        // the old file stays whole.
        var obstacle = GameFile + ".new";
        Directory.CreateDirectory(obstacle);
        SaveRuns(2);
        Assert.Equal(1, StoredRuns());
        Directory.Delete(obstacle);
        Application.Quit();
        // The pending save of 2 is tried again on the way out, without being asked for anew.
        game.Step();
        Assert.Equal(2, StoredRuns());
    }

    [Fact]
    public void A_game_opens_with_the_password_it_was_written_with()
    {
        const string setting = "QUARNVALE_GAME_PASSWORD";
        Environment.SetEnvironmentVariable(setting, "another one");
        try
        {
            using (Start())
                SaveRuns(4);
            using (Start())
                Assert.Equal(4, Data.game!.runsDone);
        }
        finally
        {
            // The setting belongs to the whole process, so it has to go even if a check fails. The
            // start below then uses the usual password and can't read the file.
            Environment.SetEnvironmentVariable(setting, null);
        }
        using (Start())
            Assert.True(JsonErrorWhileLoadingGame_Get());
    }

    [Fact]
    public void A_lost_run_costs_nothing_else()
    {
        using (Start())
        {
            SaveRuns(5);
            var password = PGameDataGet_LastOne(3);
            var record = JsonNode.Parse(Decrypt_Wrapped(File.ReadAllText(GameFile), password))!;
            // Only the current run is taken out. The game still loads without an error and gets an
            // empty run in its place.
            record["gameplayData"] = null;
            File.WriteAllText(GameFile, Encrypt_Wrapped(record.ToJsonString(), password));
        }
        using (Start())
            Assert.Equal((5, false, true), (Data.game!.runsDone, JsonErrorWhileLoadingGame_Get(), Data.game.GameplayDataIsEmpty()));
    }

    [Fact]
    public void A_phone_gets_its_own_resolution_once()
    {
        const string notice = "Detected Update to 1.3.2 (and Up) Set Resolution to Auto";
        using (Start(PlatformMaster.PlatformKind.Android))
            Assert.Contains(notice, Log.LastLines);
        // The first start has stored that the change was made, so a later choice of the player
        // stays.
        using (Start(PlatformMaster.PlatformKind.Android))
            Assert.DoesNotContain(notice, Log.LastLines);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_old_plain_game_is_enciphered_once_however_often_that_is_tried(bool isDiskFull)
    {
        using (Start())
        {
            SaveRuns(5);
            // Puts the game back as plain text, as the old format had it.
            File.WriteAllText(GameFile, Decrypt_Wrapped(File.ReadAllText(GameFile), PGameDataGet_LastOne(3)));
            if (isDiskFull)
                Directory.CreateDirectory(GameFile + ".new");
        }
        for (var attempt = 0; attempt < 2; attempt++)
        {
            // Claims the old format before both attempts. The second time the file may already be
            // enciphered, and doing it again would make it unreadable. With the write blocked,
            // both attempts find plain text and must still load it.
            WriteVersions(4, 1, 1);
            using var game = Start();
            Assert.Equal(5, Data.game!.runsDone);
            Assert.False(JsonErrorWhileLoadingGame_Get());
        }
    }

    [Fact]
    public void Who_cant_save_is_told_at_once_and_until_it_works_again()
    {
        // The warning belongs to the room, so an empty scene wouldn't do here.
        using var game = HeadlessGame.Start(new() { DataFolder = folder }).InRoom();
        var warning = UIGlobalScript.instance!;
        game.Run(seconds: 3);
        Assert.False(warning.saveIconHolder!.ActiveSelf);

        Directory.CreateDirectory(GameFile + ".new");
        SaveRuns(1);
        game.Run(seconds: 5);
        Assert.True(warning.saveIconHolder.ActiveSelf && warning.saveText!.Enabled);
        Assert.Contains(folder, warning.saveText!.Text);

        Directory.Delete(GameFile + ".new");
        // Removing the obstacle isn't enough; the warning goes away when a save has succeeded.
        SaveRuns(2);
        game.Run(seconds: 5);
        Assert.False(warning.saveIconHolder.ActiveSelf);
    }

    /// <summary>A home that isn't there, or belongs to somebody else.</summary>
    [Fact]
    public void Without_a_folder_to_write_the_game_is_played_all_the_same()
    {
        const string home = "XDG_DATA_HOME";
        var (before, named) = (Environment.GetEnvironmentVariable(home), Environment.GetEnvironmentVariable("QUARNVALE_DATA"));
        // This is a device and not a folder, so nothing can be created below it. The second
        // variable is cleared so that it can't name another place.
        Environment.SetEnvironmentVariable(home, "/dev/null");
        Environment.SetEnvironmentVariable("QUARNVALE_DATA", null);
        try
        {
            using var game = HeadlessGame.Start(new() { DataFolder = Game.UsualDataFolder() }).InRoom();
            Assert.True(UIGlobalScript.instance!.saveIconHolder!.ActiveSelf);
            Assert.Empty(game.Errors);
        }
        finally
        {
            // Environment variables hold for the whole process, so other tests would inherit the
            // useless home.
            Environment.SetEnvironmentVariable(home, before);
            Environment.SetEnvironmentVariable("QUARNVALE_DATA", named);
        }
    }

    /// <returns>What lies there now.</returns>
    private static byte[] Damage(string file, string damage)
    {
        // Flips one bit of the first byte, and for a cut-off file drops the second half as well.
        // The file must exist and not be empty. The bytes returned let a test check that the
        // damaged file was kept unchanged.
        var bytes = File.ReadAllBytes(file);
        if (damage == "gone")
        {
            File.Delete(file);
            return [];
        }
        bytes[0] ^= 16;
        if (damage == "cut off")
            bytes = bytes[..(bytes.Length / 2)];
        File.WriteAllBytes(file, bytes);
        return bytes;
    }

    private static void SaveRuns(params int[] numbers)
    {
        foreach (var number in numbers)
        {
            Data.game!.runsDone = number;
            // The task isn't awaited, so with several numbers only the first is on disk when this
            // returns, and only if the last write is over a second old.
            SaveGame(GameSavingReason.debug);
        }
    }

    private static int StoredRuns() => (int)JsonNode.Parse(Plain(GameFile))!["runsDone"]!;

    /// <summary>
    /// Deciphers with the password the game uses now, so it follows the environment setting.
    /// </summary>
    private static string Plain(string file) => Decrypt_Wrapped(File.ReadAllText(file), PGameDataGet_LastOne(3));

    /// <summary>Start-up is through, and the game stands in a scene where nothing happens.</summary>
    private HeadlessGame Start(PlatformMaster.PlatformKind platform = PlatformMaster.PlatformKind.Linux)
    {
        var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading, DataFolder = folder, Platform = platform });
        // The empty intro must be registered before the game leaves the loading scene. A test that
        // needs the room uses InRoom instead.
        Scenes.Register(new((int)Level.SceneIndex.Intro, "Nowhere", () => []));
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Intro);
        return game;
    }

    private void WriteVersions(int settings, int controls, int game)
    {
        // Makes its own directory, since it may be called before any game has run in the folder.
        Directory.CreateDirectory(Path.Combine(folder, "SaveData/_VD"));
        // With two dollar signs only double braces insert a value, so the single ones stay as
        // JSON.
        File.WriteAllText(
            Path.Combine(folder, "SaveData/_VD/VersionDataFull.json"),
            $$"""{"settingsVersion":{{settings}},"controlsVersion":{{controls}},"gameVersion":{{game}}}""");
    }
}
