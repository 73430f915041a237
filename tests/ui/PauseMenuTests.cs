/*
 * Plays the pause menu with simulated keys, gamepad, mouse and fingers in a headless game, and
 * checks its lines, the settings, the files written and how it closes. Most tests call Open, then
 * Enter to go through pages by the beginnings of their lines. Enter relies on Choose to bring the
 * highlight to a line, Step changes the value there, and Hovered tells what the line now says.
 * Phone tests replace the game, which has to happen before the menu is opened. Settings and menu
 * are reached through statics, so they belong to whichever game is running.
 */
using System.Text.Json.Nodes;
using JoystickElement = Quarnvale.Controls.JoystickElement;
using Key = Quarnvale.Controls.KeyboardElement;
using Menu = Quarnvale.MainMenuScript;
using MouseElement = Quarnvale.Controls.MouseElement;

namespace Quarnvale.Tests;

public sealed class PauseMenuTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so each starts with its own game. Some
    /// tests dispose of it and put another in its place; Dispose then ends the one held last.
    /// </summary>
    private HeadlessGame game = HeadlessGame.Start();

    public enum Hands
    {
        Keyboard,
        Gamepad,
        Mouse,
    }

    /// <summary>
    /// Looked up on each use and not kept, because a test may replace the game halfway.
    /// </summary>
    private static Menu Pause => Menu.instance!;

    private static DiegeticMenuController Lines => Pause.menuController!;

    private static string SettingsFile => PlatformDataMaster.PathGet_SettingsFile();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Six_steps_down_in_volume_go_round_and_are_written_once_on_closing()
    {
        Open();
        Data.settings.volumeSound = 0.5f;
        Enter(Hands.Keyboard, "Settings", "Picture");
        Choose(Hands.Keyboard, 3);
        // With the file gone, its mere existence later proves that something was written since.
        File.Delete(SettingsFile);
        var shown = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            Step(Hands.Keyboard, -1);
            // The hovered text ends like "< 40% >", so split at spaces the last part is the arrow
            // and the one before it the percentage.
            shown.Add(Hovered().Split(' ')[^2]);
        }
        Assert.Equal(["40%", "30%", "20%", "10%", "0%", "100%"], shown);
        // The line for the volume moves music along with sound: the test has set volumeSound
        // alone.
        Assert.Equal(1, Data.settings.volumeMusic);
        Choose(Hands.Keyboard, 4);
        Step(Hands.Keyboard, -1);
        // One step down from full is 0.9. The sound has it at once, while the file still waits.
        Assert.Equal(0.9f, Sound.Find("SoundFan")!.localVolume);
        Assert.False(File.Exists(SettingsFile));

        Menu.BackInput();
        // No frame runs between BackInput and this reading, so the file has to be complete when
        // BackInput returns.
        Assert.Equal(1, JsonNode.Parse(File.ReadAllText(SettingsFile))!["volumeSound"]!.GetValue<float>());
        File.Delete(SettingsFile);
        game.Run(seconds: 3);
        // Opening and closing without a change must not write the file again.
        Open();
        Menu.BackInput();
        game.Run(seconds: 3);
        Assert.False(File.Exists(SettingsFile));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(Hands.Keyboard)]
    [InlineData(Hands.Gamepad)]
    [InlineData(Hands.Mouse)]
    public void Every_setting_is_reached_and_changed_at_once(Hands hands)
    {
        Open();
        Enter(hands, "Settings");
        // The numbers are settings per page, without the "Back" line. As lines count from 0,
        // "Back" stands at exactly that index.
        foreach (var (page, settings) in new[] { ("Comfort", 5), ("Picture", 5), ("Game", 2), ("Controls", 5) })
        {
            Enter(hands, page);
            for (var line = 0; line < settings; line++)
            {
                Choose(hands, line);
                var text = Hovered();
                // Comparing the whole JSON notices a change in whichever setting the line stands
                // for, with no need to name it. The text then has to return after the step back.
                var before = PlatformDataMaster.ToJson(Data.settings);
                Step(hands, 1);
                Assert.NotEqual(before, PlatformDataMaster.ToJson(Data.settings));
                // Another window size moves the lines away from the pointer.
                Choose(hands, line);
                Step(hands, -1);
                Choose(hands, line);
                Assert.Equal(text, Hovered());
            }
            // A new setting is counted above: else nobody tries it here.
            Assert.Equal("Back", Pause.optionTexts[settings].Text);
            Enter(hands, "Back");
        }
        Assert.StartsWith("Comfort", Pause.optionTexts[0].Text);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_line_has_its_text_and_fits_the_panel(bool areLettersWide)
    {
        Open();
        Data.settings.dyslexicFontEnabled = areLettersWide;
        game.Step();
        foreach (var page in Enum.GetValues<Menu.MenuIndex>())
        {
            // This value names no page that could be opened.
            if (page is Menu.MenuIndex.undefined)
                continue;
            Pause.GoToMenu(page, 0);
            // Each round measures first and changes each setting afterwards. So the five rounds
            // see the starting value and four later ones, and a long value further on doesn't
            // escape.
            for (var changes = 0; changes < 5; changes++)
            {
                Pause.OptionsUpdate();
                var lines = Pause.optionTexts.Where(static text => text.GameObject.ActiveInHierarchy).Append(Pause.titleText!);
                Assert.All(lines, static line =>
                {
                    Assert.DoesNotContain("No string", line.Text);
                    // A width of at least 1 rules out empty lines, and 10 units have to stay free
                    // within the line.
                    Assert.InRange(line.PreferredWidth, 1, line.GameObject.Rect.Size.X - 10);
                });
                // Name and value share one line, so each may fit alone while both together would
                // overlap. Lines without a value are left out.
                foreach (var (name, value) in Pause.optionTexts.Zip(Pause.valueTexts).Where(static line => line.Second.Text.Length > 0))
                    Assert.InRange(name.PreferredWidth + value.PreferredWidth, 1, name.GameObject.Rect.Size.X);
                // The copy lets a callback change the list during the loop. Lines of the two upper
                // pages and those beginning with "Back" are not called, as they lead to other
                // pages instead of changing a value.
                foreach (var line in Lines.elements.ToArray())
                    if (page is not (Menu.MenuIndex.mainMenu or Menu.MenuIndex.settings) && !TextOf(line).StartsWith("Back", StringComparison.Ordinal))
                        line.onSelectCallback!();
            }
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Going_back_leads_to_the_line_it_came_from_and_at_last_into_the_room()
    {
        Open();
        Enter(Hands.Keyboard, "Settings", "Controls");
        game.Press(Key.Esc);
        Assert.Equal("Controls", Hovered());
        game.Press(Key.Esc);
        Assert.StartsWith("Settings", Hovered());
        // No way leads sideways.
        game.Press(Key.RightArrow);
        Assert.True(Menu.IsEnabled());
        Assert.StartsWith("Settings", Hovered());
        game.Press(Key.Esc);
        game.Run(seconds: 1);
        Assert.False(Menu.IsEnabled());
        // Closing has to leave nothing behind: no open drawer, no quitting, and the menu of the
        // room active again.
        Assert.False(MenuDrawerScript.IsAnyOpened());
        Assert.False(Application.IsQuitting);
        Assert.Equal(DiegeticMenuController.MainMenu, DiegeticMenuController.ActiveMenu);
    }

    /// <summary>Whoever walks while it opens still holds the key. One that is pressed from then on is meant for it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_key_that_was_down_before_steps_nowhere(bool wasDown)
    {
        game.InRoom();
        game.Press(Key.UpArrow);
        if (wasDown)
            game.Input.Hold(Key.DownArrow);
        game.Step();
        GameplayMaster.FCall_MenuDrawer_MainMenu_OpenTry();
        game.Run(seconds: 0.1);
        game.Input.Hold(Key.DownArrow);
        game.Run(seconds: 1);
        Assert.Equal(Pause.menuElements[wasDown ? 0 : 1], Lines.HoveredElement);
    }

    /// <summary>No hand pushes it quite straight.</summary>
    [Theory]
    [InlineData(0.9f, -0.5f, "Camera speed< 110% >")]
    [InlineData(0.5f, -0.9f, "Pointer speed< 100% >")]
    public void A_stick_that_is_pushed_aslant_changes_a_setting_or_goes_to_the_next(float x, float y, string hovered)
    {
        Open();
        Enter(Hands.Gamepad, "Settings", "Controls");
        // The stick moves out over three frames and returns. For (0.9, -0.5) it passes (0.27,
        // -0.15) and (0.63, -0.35): the larger part decides, so the value goes from 100% to 110%
        // once and the line stays. For (0.5, -0.9) the highlight goes down one line and changes no
        // value.
        foreach (var push in (float[])[0.3f, 0.7f, 1, 0])
        {
            game.Input.Move(JoystickElement.LeftStickX, push * x);
            game.Input.Move(JoystickElement.LeftStickY, push * y);
            game.Step();
        }
        Assert.Equal(hovered, Hovered());
    }

    [Fact]
    public void A_click_beside_the_panel_closes_it_and_a_right_click_only_steps()
    {
        Open();
        Enter(Hands.Mouse, "Settings", "Picture");
        Choose(Hands.Mouse, 5);
        Step(Hands.Mouse, -1);
        Assert.Equal("Back", Hovered());
        // One left click outside closes the whole menu from an inner page, not just that page.
        game.PointAt(new(0.9f, 0.5f));
        game.Input.Press(MouseElement.LeftButton);
        game.Step();
        Assert.False(Menu.IsEnabled());
    }

    [Theory]
    [InlineData(-1, false)]
    [InlineData(1, false)]
    [InlineData(1, true)]
    public void Its_edges_belong_to_the_panel(int side, bool isFinger)
    {
        if (isFinger)
            TakePhone();
        Open();
        // Measured from the middle of the plate: two units inside its edge the menu stays, twelve
        // units outside it closes. A side of -1 mirrors both places to the left.
        Click(Pause.plate!.Size.X / 2 - 2);
        Assert.True(Menu.IsEnabled());
        Click(Pause.plate.Size.X / 2 + 12);
        Assert.False(Menu.IsEnabled());

        void Click(float fromMiddle) => ClickAt(PlaceOn(Pause.plate!, side * fromMiddle), isFinger);
    }

    /// <summary>They move with the value between them: whoever clicks on must not come onto the other one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_arrow_leads_its_way_however_often_it_is_clicked(bool isFinger)
    {
        if (isFinger)
            TakePhone();
        Open();

        var languages = Translation.LanguagesInOrder;
        // Two more clicks than there are languages go once round and two further. With ten
        // languages, twelve steps back from index 0 end at 8, the last but one, and twelve forward
        // from there end at 0 again.
        var clicks = languages.Count + 2;
        Pause.GoToMenu(Menu.MenuIndex.settingsAccessiblity, 0);
        Pause.OptionsUpdate();
        Assert.Equal(languages[^2], AfterClicks(isBack: true, Translation.LanguageGet));
        Assert.Equal(languages[0], AfterClicks(isBack: false, Translation.LanguageGet));

        // AfterClicks reads this variable when it is called, so the new number holds for the
        // volume. Eight steps of 10% lead from 1 to 0.2 and back. The values are compared exactly,
        // so rounding errors must not add up on the way.
        clicks = 8;
        Data.settings.volumeSound = 1;
        Pause.GoToMenu(Menu.MenuIndex.settingsVideoAndAudio, 0);
        Pause.OptionsUpdate();
        // Found by its name, as the position of the line may differ between platforms.
        var volume = Array.FindIndex(Pause.optionTexts, static text => text.Text == "Volume");
        Assert.Equal(0.2f, AfterClicks(isBack: true, static () => Data.settings.volumeSound, volume));
        Assert.Equal(1, AfterClicks(isBack: false, static () => Data.settings.volumeSound, volume));

        T AfterClicks<T>(bool isBack, Func<T> value, int line = 0)
        {
            // The value ends one margin before the right edge of the line, and its arrows are its
            // two ends. With a line of 400, a margin of 20 and a preferred width of 120, right is
            // 180 and width 100, so the arrows are hit at 85 and 175.
            var right = Pause.menuElements[line].GameObject.Rect.Size.X / 2 - Menu.ColumnMargin;
            var width = Pause.valueTexts[line].PreferredWidth - Menu.ColumnMargin;
            // Worked out once, before the first click: the place stays the same while the texts
            // change their width.
            var place = PlaceOn(Pause.menuElements[line].GameObject.Rect, isBack ? right - width + 5 : right - 5);
            for (var i = 0; i < clicks; i++)
                ClickAt(place, isFinger);
            return value();
        }
    }

    /// <summary>Hands tremble, and some click twice.</summary>
    [Fact]
    public void Another_click_on_its_drawer_chooses_nothing()
    {
        Open();
        // The moves add up: the pointer is at (3, 0), then (-9, 9), then (9, -9) from where it
        // began.
        foreach (var way in (Vector2[])[new(3, 0), new(-12, 9), new(18, -18)])
        {
            game.Input.MoveBy(way);
            game.Press(MouseElement.LeftButton);
            game.Run(seconds: 0.2);
            Assert.Equal((true, true), (Menu.IsEnabled(), VirtualCursors.IsCursorVisible(0)));
            // This text belongs to the first page, so none of the clicks has led to another one.
            Assert.StartsWith("Back to", Pause.optionTexts[0].Text);
        }
    }

    [Fact]
    public void It_opens_at_the_machine_too_but_only_the_walking_player_is_saved()
    {
        game.InRoom();
        var file = PlatformDataMaster.PathGet_GameDataFile(0);
        GameplayMaster.instance!._GotoGambling_Max();
        game.RunUntilRead(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        game.Run(seconds: 3);
        // Deleted after the way to the machine, so that saves made on the way don't count.
        File.Delete(file);
        game.Press(JoystickElement.Start);
        game.Run(seconds: 1);
        Assert.True(Menu.IsEnabled());
        game.Press(Controls.JoystickBackButton_GetByPlatform());
        game.Run(seconds: 1);
        // Back at the machine its own menu has to be active again, not the one of the room.
        Assert.Equal((false, true), (Menu.IsEnabled(), DiegeticMenuController.ActiveMenu!.isSlotMenu));
        Assert.False(File.Exists(file));

        // The same opening in the preparation phase does write the file, which shows that the
        // phase decides.
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.preparation);
        Menu.Open();
        game.Run(seconds: 1);
        Assert.True(File.Exists(file));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_button_of_a_gamepad_that_opens_it_closes_it_from_every_page()
    {
        game.InRoom();
        game.Run(seconds: 1);
        game.Press(JoystickElement.Start);
        game.Run(seconds: 1);
        // From an inner page Start closes everything, where going back would lead one page up.
        Enter(Hands.Gamepad, "Settings");
        game.Press(JoystickElement.Start);
        game.Run(seconds: 1);
        Assert.False(Menu.IsEnabled());
    }

    [Theory]
    [InlineData(nameof(Menu.MFunc_SfxVolume), 1f, 1, 0f)]
    [InlineData(nameof(Menu.MFunc_SfxVolume), 0f, -1, 1f)]
    [InlineData(nameof(Menu.MFunc_CameraSensitivity), 2f, 1, 0.1f)]
    [InlineData(nameof(Menu.MFunc_CameraSensitivity), 0.1f, -1, 2f)]
    [InlineData(nameof(Menu.MFunc_CameraSensitivity), 5f, -1, 0.1f)]
    [InlineData(nameof(Menu.MFunc_CursorSensitivity), 3f, 1, 0.1f)]
    [InlineData(nameof(Menu.MFunc_TransitionSpeed), 4f, 1, 1f)]
    [InlineData(nameof(Menu.MFunc_TransitionSpeed), 1f, -1, 4f)]
    public void Values_go_round(string rule, float before, int direction, float after)
    {
        var settings = Data.settings;
        (settings.volumeSound, settings.transitionSpeed) = (before, (int)before);
        // X and Y differ on purpose. Y is read afterwards, so a step has to work from X and set
        // both: (2, 7) one step up gives 0.1 for Y. A value beyond the range, such as 5, goes to
        // 0.1 even on a step down.
        settings.CameraSensitivitySet(0, new(before, 7));
        settings.VirtualCursorSensitivitySet(0, before);
        // The casts in the last arm give the switch its type. Without them the lambda there would
        // return an int, unlike the others.
        var (step, value) = rule switch
        {
            nameof(Menu.MFunc_SfxVolume) => (Pause.MFunc_SfxVolume, () => settings.volumeMusic),
            nameof(Menu.MFunc_CameraSensitivity) => (Pause.MFunc_CameraSensitivity, () => settings.CameraSensitivityGet(0).Y),
            nameof(Menu.MFunc_CursorSensitivity) => (Pause.MFunc_CursorSensitivity, () => settings.VirtualCursorSensitivityGet(0)),
            _ => ((Action<int, bool>)Pause.MFunc_TransitionSpeed, (Func<float>)(() => settings.transitionSpeed)),
        };
        step(direction, true);
        Assert.Equal(after, value());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void On_a_phone_that_can_vibrate_rumble_is_switched_off_and_on_again(bool hasVibrator)
    {
        TakePhone();
        // Set after TakePhone, which brings a new host, and before the menu opens.
        game.Host.HasVibrator = hasVibrator;
        Open();
        Pause.GoToMenu(Menu.MenuIndex.settingsGame, 0);
        // The state is read before each tap: on at first, off after one tap, on after two. Without
        // a vibrator there is no line to tap, so one round is enough.
        foreach (var isOn in (bool[])[true, false, true])
        {
            Pause.OptionsUpdate();
            var line = Array.FindIndex(Pause.optionTexts, static text => text.Text == "Rumble");
            Assert.Equal(hasVibrator, line >= 0);
            if (!hasVibrator)
                return;
            Assert.Equal(isOn, Data.settings.JoystickVibrationEnabledGet(0));
            ClickAt(PlaceOn(Pause.menuElements[line].GameObject.Rect, 0), isFinger: true);
        }
    }

    /// <summary>As if the values were sliders.</summary>
    [Fact]
    public void A_finger_that_slides_off_the_panel_doesnt_close_it()
    {
        TakePhone();
        Open();
        game.Tap(PlaceOn(Pause.menuElements[3].GameObject.Rect, 0));
        // TouchDown takes pixels of the screen, while PlaceOn gives fractions of the picture.
        var place = ScreenCoordinatesUtility.PictureToScreen(PlaceOn(Pause.menuElements[1].GameObject.Rect, 0));
        var finger = game.Input.TouchDown(place);
        game.Run(seconds: 0.1);
        // The finger leaves the panel sideways and is lifted there. It came down on a line, and
        // that has to count.
        game.Input.TouchMove(finger, place with { X = Application.WindowSize.X - 20 });
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
        Assert.True(Menu.IsEnabled());
    }

    [Fact]
    public void Leaving_the_game_waits_for_what_is_being_written()
    {
        Open();
        Enter(Hands.Keyboard, "Leave");
        // The title makes way while the question is asked.
        Assert.False(Pause.titleText!.Enabled);
        Answer(yes: false);
        Assert.True(Menu.IsEnabled());
        game.Run(seconds: 1);
        Enter(Hands.Keyboard, "Leave");
        // Begun right before the answer, so that the writing is still under way when leaving is
        // confirmed. The game may quit only once it is done.
        Data.SaveSettings();
        Answer(yes: true);
        Assert.True(PlatformDataMaster.IsSaving());
        Assert.False(Application.IsQuitting);
        game.RunUntil(static () => Application.HasQuit);
        Assert.False(PlatformDataMaster.IsSaving());
    }

    [Fact]
    public void Who_asks_for_the_tour_and_leaves_is_offered_it_at_the_next_start()
    {
        using var folder = new TemporaryFolder();
        game.Dispose();
        // Both games use the same folder, so the second finds what the first has saved.
        game = HeadlessGame.Start(new() { DataFolder = folder }).InRoom();
        Open();
        Enter(Hands.Keyboard, "Show the tutorial");
        game.RunUntilRead(static () => !DialogueScript.IsEnabled());
        Enter(Hands.Keyboard, "Leave");
        Answer(yes: true);
        game.RunUntil(static () => Application.HasQuit);
        game.Dispose();

        game = HeadlessGame.Start(new() { DataFolder = folder });
        game.RunUntilRead(DialogueScript.IsAskingQuestion);
    }

    [Fact]
    public void Closing_the_window_over_the_menu_keeps_what_was_set()
    {
        Open();
        // Changes the setting without writing it yet. Quitting over the open menu has to do what
        // closing it would have done.
        Pause.MFunc_InvertCameraY(saveSettingsWhenClosing: true);
        Application.Quit();
        game.Step();
        Assert.True((bool)JsonNode.Parse(File.ReadAllText(SettingsFile))!["controlsInvertCameraY"]![0]!);
    }

    [Fact]
    public void Erasing_asks_twice_and_begins_from_nothing()
    {
        // A mark to tell old data from new: it has to survive the first yes and be gone after the
        // second.
        Data.GameData.inst!.deathsDone = 7;
        Open();
        Enter(Hands.Keyboard, "Settings", "Erase");
        Answer(yes: true);
        Assert.True(DialogueScript.IsAskingQuestion());
        Assert.Equal(7, Data.GameData.inst.deathsDone);
        game.Run(seconds: 3);
        Answer(yes: true);
        Assert.False(Menu.IsEnabled());
        Assert.Equal(GameplayMaster.GamePhase.death, GameplayMaster.GetGamePhase());
        game.FallIntoNextRun();
        // Read through inst again, as the next run may have brought other data.
        Assert.Equal(0, Data.GameData.inst!.deathsDone);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void On_a_phone_the_back_key_asks_whether_to_leave()
    {
        // The phone lives in its own variable, while the field keeps the game that ends here.
        // Dispose therefore reaches that one a second time and HeadlessGame has to bear it.
        game.Dispose();
        using var phone = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        Menu.Open();
        phone.Run(seconds: 1);
        phone.Input.Press(Key.Esc);
        phone.Run(seconds: 0.1);
        // On a desktop the same key on the first page closes the menu. Here the menu stays and a
        // question comes up.
        Assert.True(Menu.IsEnabled());
        Assert.True(DialogueScript.IsAskingQuestion());
    }

    /// <summary>From where the player walks, with the key for it.</summary>
    private void Open()
    {
        // Goes to the room each time, so a test may call this again after closing the menu.
        game.InRoom();
        game.Run(seconds: 1);
        game.Input.Press(Key.Esc);
        game.Run(seconds: 1);
        Assert.True(Menu.IsEnabled());
    }

    private static string TextOf(DiegeticMenuElement line)
    {
        // Elements, names and values are parallel arrays. Name and value are joined without a
        // space, as in "Camera speed< 110% >".
        var number = Array.IndexOf(Pause.menuElements, line);
        return Pause.optionTexts[number].Text + Pause.valueTexts[number].Text;
    }

    private static string Hovered() => TextOf(Lines.HoveredElement!);

    /// <summary>Selects lines by how they begin, one page after another.</summary>
    private void Enter(Hands hands, params string[] beginnings)
    {
        foreach (var beginning in beginnings)
        {
            // Inactive lines may still carry the text of another page and are passed over. If
            // nothing matches, the index is -1 and Choose fails on it.
            Choose(hands, Array.FindIndex(Pause.optionTexts, text => text.GameObject.ActiveSelf && text.Text.StartsWith(beginning, StringComparison.Ordinal)));
            if (hands == Hands.Keyboard)
                game.Press(Key.Return);
            else if (hands == Hands.Gamepad)
                game.Press(Controls.JoystickSelectionButton_GetByPlatform());
            else
                game.Press(MouseElement.LeftButton);
            // A line that brings up a question needs longer, so that a following Answer finds it
            // ready.
            game.Run(seconds: DialogueScript.IsEnabled() ? 4 : 0.1);
        }
    }

    /// <summary>
    /// Has to come before Open: the new game starts outside the room and with its own settings.
    /// </summary>
    private void TakePhone()
    {
        game.Dispose();
        game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android });
    }

    private void ClickAt(Vector2 place, bool isFinger)
    {
        if (isFinger)
        {
            game.Tap(place);
            return;
        }
        game.PointAt(place);
        game.Press(MouseElement.LeftButton);
    }

    /// <summary>Just below its upper edge.</summary>
    private static Vector2 PlaceOn(RectTransform thing, float fromMiddle) => Sight.Of(thing.Point(new(fromMiddle, -18, 0)));

    /// <summary>Brings pointer or highlight to a line.</summary>
    private void Choose(Hands hands, int line)
    {
        var wanted = Pause.menuElements[line];
        if (hands == Hands.Mouse)
            game.PointAt(PlaceOn(wanted.GameObject.Rect, 0));
        // Keys move one line per round, while the mouse just waits for the frame that notices it.
        // Twelve rounds are the limit, so a line out of reach fails the test instead of hanging
        // it.
        for (var i = 0; i < 12 && Lines.HoveredElement != wanted; i++)
        {
            // With nothing hovered the way is down.
            var isAbove = Lines.HoveredElement.Exists() && Array.IndexOf(Pause.menuElements, Lines.HoveredElement) > line;
            if (hands == Hands.Keyboard)
                game.Press(isAbove ? Key.UpArrow : Key.DownArrow);
            else if (hands == Hands.Gamepad)
                game.Press(isAbove ? JoystickElement.DPadUp : JoystickElement.DPadDown);
            else
                game.Step();
        }
        Assert.Equal(wanted, Lines.HoveredElement);
    }

    /// <summary>
    /// Changes the hovered line, so Choose comes first. With the mouse the left button means
    /// forward and the right one back. Not to be confused with game.Step, which runs a frame.
    /// </summary>
    private void Step(Hands hands, int direction)
    {
        if (hands == Hands.Keyboard)
            game.Press(direction > 0 ? Key.RightArrow : Key.LeftArrow);
        else if (hands == Hands.Gamepad)
            game.Press(direction > 0 ? JoystickElement.DPadRight : JoystickElement.DPadLeft);
        else
            game.Press(direction > 0 ? MouseElement.LeftButton : MouseElement.RightButton);
    }

    private void Answer(bool yes)
    {
        // Yes lies to the left and no to the right. The arrow makes the choice whatever was
        // highlighted before.
        game.Press(yes ? Key.LeftArrow : Key.RightArrow);
        game.Press(Key.Return);
    }
}
