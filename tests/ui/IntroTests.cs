/*
 * Plays the start of the game, from the choice of a language through warnings and logos to the
 * title, and what is said there about saved progress. Tests about progress put files into a
 * temporary folder before the game starts, since they are read during the start, and afterwards
 * check both the message and what became of the files. StartInEnglish skips the choice of a
 * language; the tests of that choice start without it. Remind and SecondsShown hold the steps that
 * tests repeat.
 */
using Key = Quarnvale.Controls.KeyboardElement;
using Pad = Quarnvale.Controls.JoystickElement;

namespace Quarnvale.Tests;

public sealed class IntroTests
{
    [Fact]
    public void Warnings_logos_and_title_come_in_their_order_and_times()
    {
        using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro });
        var intro = IntroScript.instance!;
        game.RunUntil(() => intro.popUpHolder!.ActiveSelf);
        Assert.Equal(Translation.Get("INTRO_TEXT_SEIZURE_WARNING"), intro.popupDescr!.Text);
        // Comes at once after the warning appears and mustn't be taken: 0.4 seconds later the
        // warning is still up. The same key works after 0.6.
        game.Input.Press(Key.Return);
        game.Run(seconds: 0.4);
        Assert.True(intro.popUpHolder!.ActiveSelf);
        game.Run(seconds: 0.2);
        game.Input.Press(Key.Return);
        game.RunUntil(() => intro.autosaveWarningHolder!.ActiveSelf);
        // By the time the second warning is up, the first is on record as shown.
        Assert.NotNull(StoredValues.Get(IntroScript.EPILEPSY_SHOWN_KEY));
        game.Input.Press(Key.Return);

        // Each call waits for its holder to appear and then to go, so the two lines check the
        // order of the logos as well as their times, to a tenth of a second.
        Assert.Equal(4.2, SecondsShown(game, intro.developerIntroHolder!), 0.1);
        Assert.Equal(11.1, SecondsShown(game, intro.publisherIntroHolder!), 0.1);
        // The title belongs to another scene, so its instance may not exist yet while this is
        // asked.
        game.RunUntil(() => GeneralUiScript.instance.Exists() && GeneralUiScript.instance.IsShowingTitleScreen());
        // Nobody presses anything for three seconds: the title must wait.
        game.Run(seconds: 3);
        Assert.True(GeneralUiScript.instance!.IsShowingTitleScreen());
        game.Input.Press(Key.Return);
        game.RunUntil(() => GeneralUiScript.instance!.HasFadedIn());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Progress_that_nobody_can_read_is_told_of_and_kept()
    {
        using var folder = new TemporaryFolder();
        var file = Path.Combine(folder, "SaveData", "GameData", "GameDataFull.json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Cut off in the middle and no JSON at all, so nothing in it can be mended.
        File.WriteAllText(file, "half a fi");
        using (var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder }))
        {
            game.RunUntil(() => IntroScript.instance!.popUpHolder!.ActiveSelf);
            Assert.Equal(Translation.Get("INTRO_POPUP_GENERAL_DATA_CORRUPTION_TITLE"), IntroScript.instance!.popupTitle!.Text);
            game.RunUntilSkipped(() => Application.HasQuit);
        }
        // The file has been moved, not copied: its old name is free and the same text stands under
        // the new one.
        Assert.False(File.Exists(file));
        var aside = file.Replace(".json", "_CORRUPTED.json", StringComparison.Ordinal);
        Assert.Equal("half a fi", File.ReadAllText(aside));

        // Both later starts remind the player of the file set aside. Right quits and left goes on,
        // and neither touches the file.
        Remind(folder, Pad.DPadRight, quits: true);
        Remind(folder, Pad.DPadLeft, quits: false);
        Assert.Equal("half a fi", File.ReadAllText(aside));
    }

    /// <summary>In a folder that belongs to somebody else, nothing can be set aside.</summary>
    [Fact]
    public void Progress_that_can_neither_be_read_nor_moved_is_left_alone_and_the_game_goes_on()
    {
        using var folder = new TemporaryFolder();
        var file = Path.Combine(folder, "SaveData", "GameData", "GameDataFull.json");
        // A folder under the very name that the file would be moved to, so that the move fails.
        // This also makes the folder that the file itself goes into.
        Directory.CreateDirectory(file.Replace(".json", "_CORRUPTED.json", StringComparison.Ordinal));
        File.WriteAllText(file, "half a fi");
        using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder });
        game.RunUntil(() => IntroScript.instance!.popUpHolder!.ActiveSelf);
        Assert.Equal(Translation.Get("INTRO_POPUP_GENERAL_DATA_CORRUPTION_STUCK_DESCR"), IntroScript.instance!.popupDescr!.Text);
        game.RunUntilSkipped(static () => GeneralUiScript.instance.Exists());
        game.InRoom();
        // As the unreadable file is still in its place, saving is off, or the game would write
        // over it.
        Assert.Equal(Translation.Get("UI_SAVE_OFF"), UIGlobalScript.instance!.saveText!.Text);
        Assert.Equal("half a fi", File.ReadAllText(file));
    }

    [Fact]
    public void Whose_progress_had_to_be_mended_is_told_so()
    {
        using var folder = new TemporaryFolder();
        // One value is good and one has the wrong type. The good one is kept as 5, and the other
        // falls back to 0.
        WriteProgress(folder, """{ "runsDone": 5, "deathsDone": "many" }""", version: 1);
        using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder });
        game.RunUntil(() => IntroScript.instance!.popUpHolder!.ActiveSelf);
        Assert.Equal(Translation.Get("UI_SAVE_MENDED"), IntroScript.instance!.popupDescr!.Text);
        Assert.Equal((5, 0), (Data.game!.runsDone, Data.game.deathsDone));
    }

    /// <summary>Another program holds it: a backup, perhaps.</summary>
    [Fact]
    public void Progress_that_wont_open_just_now_is_left_alone_and_read_at_the_next_start()
    {
        using var folder = new TemporaryFolder();
        var file = WriteProgress(folder, """{ "runsDone": 5 }""", version: 1);
        // FileShare.None keeps the file from being opened by anybody else until this block ends.
        // The game is declared after the stream and so ends before it; the start further down
        // finds the file free.
        using (new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        using (var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder }))
        {
            game.RunUntil(() => IntroScript.instance!.popUpHolder!.ActiveSelf);
            Assert.Equal(Translation.Get("UI_SAVE_OLD_WAITS"), IntroScript.instance!.popupDescr!.Text);
            Assert.False(ConsolePrompt.ConsoleIsEnabled());
            game.RunUntilSkipped(static () => GeneralUiScript.instance.Exists());
            game.InRoom();
            Assert.Equal(Translation.Get("UI_SAVE_OFF"), UIGlobalScript.instance!.saveText!.Text);
        }
        // The same file is now read in full and doesn't count as damaged, so the failed attempt
        // has changed nothing.
        using (HeadlessGame.Start(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder }))
            Assert.Equal((5, false), (Data.game!.runsDone, Data.JsonErrorWhileLoadingGame_Get()));
    }

    /// <summary>
    /// The language also decides the keyboard: French brings AZERTY, Chinese stays with QWERTY.
    /// </summary>
    [Theory]
    [InlineData(Translation.Language.French, Data.SettingsData.KeyboardLayout.keyboard_AZERTY)]
    [InlineData(Translation.Language.ChineseSimplified, Data.SettingsData.KeyboardLayout.keyboard_QWERTY)]
    public void The_first_press_finds_the_languages_and_the_second_takes_one(Translation.Language language, Data.SettingsData.KeyboardLayout layout)
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
        // The buttons get their texts only after the scene is there, and Highlighted needs them in
        // place.
        game.RunUntil(() => IntroScript.instance.Exists() && IntroScript.instance.languagesButtons[0].Text.Length > 0);
        var holder = IntroScript.instance!.languageSelectionHolder!.GameObject;
        game.Run(seconds: 1.1);
        // Only brings up the highlight: the choice is still open afterwards.
        game.Press(Key.Return);
        Assert.True(holder.ActiveSelf);
        game.Press(Key.UpArrow);
        // Goes down until the light is on the language. If it were on no button, Highlighted would
        // give -1 and the lookup would throw instead of looping on.
        while (Translation.LanguagesInOrder[Highlighted()] != language)
            game.Press(Key.DownArrow);
        game.Press(Key.Return);
        Assert.False(holder.ActiveSelf);
        Assert.Equal((language, layout), (Translation.LanguageGet(), Data.settings.KeyboardLayoutGet()));
        Assert.True(Data.settings.initialLanguageSelectionPerfromed);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_click_before_the_cursor_shows_takes_no_language()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
        game.RunUntil(() => IntroScript.instance.Exists() && IntroScript.instance.languagesButtons[0].Text.Length > 0);
        game.Run(seconds: 1.1);
        // The first click only shows the cursor. The second one, in the same place, takes a
        // language.
        game.Press(Controls.MouseElement.LeftButton);
        Assert.False(Data.settings.initialLanguageSelectionPerfromed);
        game.Press(Controls.MouseElement.LeftButton);
        Assert.Equal((true, Translation.Language.English), (Data.settings.initialLanguageSelectionPerfromed, Translation.LanguageGet()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Charms_of_the_demo_are_offered_where_there_are_some()
    {
        // This folder lies beside the program and not in a temporary one, so it has to be deleted
        // even when the test fails. The game is disposed at the end of the try block, before that
        // happens.
        var folder = Path.Combine(PlatformDataMaster.OutsideExecutablePath, "Quarnvale Demo");
        try
        {
            Directory.CreateDirectory(Path.Combine(folder, "SaveData", "GameData"));
            using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro });
            var demo = new Data.GameData(0) { demoVoucherUnlocked = true };
            File.WriteAllText(Path.Combine(folder, "SaveData", "GameData", "GameDataDemo.json"), PlatformDataMaster.ToJson(demo));
            // The pop-up alone isn't enough: its answers must be enabled before a press can choose
            // one.
            game.RunUntil(() => IntroScript.instance.Exists() && IntroScript.instance.popUpHolder!.ActiveSelf && IntroScript.instance.popupAnswerPrompt_Yes!.Enabled);
            game.Run(seconds: 0.2);
            // Two presses, as elsewhere: one finds the answer and one gives it.
            game.Press(Key.Return);
            game.Press(Key.Return);
            game.RunUntil(() => IntroScript.instance!.popupTitle!.Text == Translation.Get("INTRO_POPUP_DEMO_DATA_SUCCESFULL_TITLE"));
            // The voucher has come over from the demo, and the first drawer is open with it.
            Assert.True(Data.game!.demoVoucherUnlocked && Data.game.drawersUnlocked[0]);
            Assert.Empty(game.Errors);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void Every_message_fits_its_box_in_wide_letters_too()
    {
        using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro });
        // The spaced fonts are set on the real labels, so each text is measured against the box it
        // will stand in.
        var (title, body) = (IntroScript.instance!.popupTitle!, IntroScript.instance.popupDescr!);
        (title.Font, body.Font) = (Fonts.HeadingSpaced, Fonts.TextSpaced);
        // Besides the intro's own messages, the two about progress that appear in the same pop-up.
        foreach (var (key, text) in TextCatalogue.Texts("English").Where(entry => entry.Key.StartsWith("INTRO_", StringComparison.Ordinal) || entry.Key is "UI_SAVE_MENDED" or "UI_SAVE_OLD_WAITS"))
        {
            title.Text = body.Text = text;
            var isTitle = key.EndsWith("_TITLE", StringComparison.Ordinal);
            // A title has to fit on one line, so its width counts; a body may wrap, so its height
            // does.
            Assert.True(isTitle ? title.PreferredWidth <= title.GameObject.Rect.Size.X : body.PreferredHeight <= body.GameObject.Rect.Size.Y, key);
        }
    }

    /// <summary>As the first builds did, in plain text.</summary>
    private static string WriteProgress(string folder, string text, int version)
    {
        var file = Path.Combine(folder, "SaveData", "GameData", "GameDataFull.json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        Directory.CreateDirectory(Path.Combine(folder, "SaveData", "_VD"));
        // The versions lie in a file of their own, beside the progress. With two dollar signs only
        // doubled braces are filled in, and single ones stay as JSON.
        File.WriteAllText(
            Path.Combine(folder, "SaveData", "_VD", "VersionDataFull.json"),
            $$"""{"settingsVersion":4,"controlsVersion":1,"gameVersion":{{version}}}""");
        return file;
    }

    /// <summary>As for somebody who has chosen a language before.</summary>
    private static HeadlessGame StartInEnglish(HeadlessOptions options)
    {
        var game = HeadlessGame.Start(options);
        // Has to be set before the caller lets the game run on, or the intro would ask for a
        // language first.
        Data.settings.initialLanguageSelectionPerfromed = true;
        return game;
    }

    /// <summary>
    /// The button whose middle lies under the light, or -1 if there is none.
    /// </summary>
    private static int Highlighted() => Array.FindIndex(
        IntroScript.instance!.languagesButtons, button => IntroScript.instance.languageLight!.GameObject.Rect.IsUnder(button.GameObject.Rect.AnchoredPosition));

    /// <summary>Answers with a gamepad: the first push finds the answers, the second one chooses.</summary>
    private static void Remind(string folder, Pad side, bool quits)
    {
        using var game = StartInEnglish(new() { Scene = Level.SceneIndex.Intro, DataFolder = folder });
        game.RunUntil(() => IntroScript.instance!.popupTitle!.Text.Length > 0 && IntroScript.instance.popupAnswerPrompt_Yes!.Enabled);
        Assert.Equal(Translation.Get("INTRO_POPUP_GENERAL_DATA_CORRUPTION_REMINDER_TITLE"), IntroScript.instance!.popupTitle!.Text);
        // The third press confirms what the second has chosen. The pauses keep them apart as
        // separate presses.
        foreach (var button in new[] { side, side, Pad.ButtonDown })
        {
            game.Input.Press(button);
            game.Run(seconds: 0.2);
        }
        game.Run(seconds: 6);
        Assert.Equal(quits, Application.HasQuit);
        // If the game goes on, a warning must be up by now; if it quits, none may follow.
        Assert.NotEqual(quits, IntroScript.instance!.autosaveWarningHolder!.ActiveSelf || IntroScript.instance.popUpHolder!.ActiveSelf);
    }

    private static double SecondsShown(HeadlessGame game, GameObject thing)
    {
        game.RunUntil(() => thing.ActiveSelf);
        var start = Clock.Time;
        // A holder may be hidden or destroyed when its time is over. The check for destroyed comes
        // first, so that a destroyed one isn't asked whether it is active.
        game.RunUntil(() => thing.IsDestroyed || !thing.ActiveSelf);
        return Clock.Time - start;
    }
}
