/*
 * Opens the option menu in a headless game, feeds it keys, mouse or stick, and checks which
 * option's callback ran and whether the menu is still open. Most tests prepare the game with
 * InTheRoom, then call Open, whose three callbacks write their names into chosen. Time matters
 * throughout: a menu that has just opened refuses choices for about half a second, so tests run
 * frames before they confirm. Game state is static, so the game has to be started before the menu
 * is used.
 */
using Key = Quarnvale.Controls.KeyboardElement;

namespace Quarnvale.Tests;

public sealed class ScreenMenuTests
{
    /// <summary>
    /// Names of the options taken, in order. xUnit builds a new instance for each test, so the list
    /// starts empty.
    /// </summary>
    private readonly List<string> chosen = [];

    [Fact]
    public void Keys_step_through_the_options_and_stop_at_both_ends()
    {
        using var game = InTheRoom();
        Open(cancelOption: 2, refresh: false);
        game.Input.Press(Key.Return);
        // Return is refused 0.4 seconds after opening; the 0.2 seconds that follow carry the menu
        // past its waiting time, and the Return at the end of the key row counts.
        game.Run(seconds: 0.4);
        Assert.Empty(chosen);
        Assert.True(ScreenMenuScript.IsEnabled());

        game.Run(seconds: 0.2);
        foreach (var key in new[] { Key.UpArrow, Key.DownArrow, Key.DownArrow, Key.DownArrow, Key.UpArrow, Key.Return })
        {
            game.Input.Press(key);
            game.Step();
            game.Step();
        }
        Assert.Equal(["half"], chosen);
        Assert.False(ScreenMenuScript.IsEnabled());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void On_a_phone_too_the_bets_stay_on_the_machines_screen()
    {
        using var game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        ScreenMenuScript.Open(
            resetCursor: true, closeOnSelect: true, cancelOptionIndex: 1, ScreenMenuScript.Positioning.slotMachineFixedMobile, extraOptionsSpacing: 0,
            "Bet", ["All that I have, and a little more than that", "No"], scaleFactor: 2, refresh: false, null, null);
        var menu = ScreenMenuScript.instance!;
        game.Step();
        // Lamp and text are measured in the holder's local units, so each width is multiplied by
        // the holder's scale before it is compared. The long option and the scale factor of 2 push
        // towards the upper bound.
        foreach (var width in (float[])[menu.optionLamps[0].GameObject.Rect.Size.X, menu.optionsTextArray[0].RenderedSize.X])
            Assert.InRange(width * menu.menuHolder!.Transform.LocalScale.X, 200, 550);
    }

    [Fact]
    public void Going_back_chooses_the_cancel_option_where_there_is_one()
    {
        using var game = InTheRoom();
        // With -1 there is no cancel option, so Esc neither closes the menu nor runs a callback.
        Open(cancelOption: -1, refresh: false);
        game.Run(seconds: 0.6);
        game.Input.Press(Key.Esc);
        game.Run(seconds: 0.1);
        Assert.True(ScreenMenuScript.IsEnabled());
        Assert.Empty(chosen);

        // The first menu is still open here, so refresh has to be true for this call to replace
        // it.
        Open(cancelOption: 2, refresh: true);
        game.Run(seconds: 0.6);
        game.Input.Press(Key.Esc);
        game.Run(seconds: 0.1);
        Assert.False(ScreenMenuScript.IsEnabled());
        Assert.Equal(["leave"], chosen);
    }

    [Fact]
    public void A_shown_menu_changes_only_when_asked_to()
    {
        using var game = InTheRoom();
        Open(cancelOption: 2, refresh: false);
        // Without refresh the call leaves the open menu alone: the title stays, and the forced
        // close below runs option 2 of the first menu, not option 0 of this one.
        ScreenMenuScript.Open(true, true, 0, ScreenMenuScript.Positioning.down, 0, "Other", ["other"], 1, false, () => chosen.Add("other"));
        Assert.Equal("Bet", ScreenMenuScript.instance!.titleText!.Text);
        ScreenMenuScript.ForceClose_Death();
        Assert.Equal(["leave"], chosen);
    }

    [Fact]
    public void Impossible_menus_are_refused()
    {
        using var game = InTheRoom();
        var tooMany = new string[ScreenMenuScript.instance!.OptionsCountMax() + 1];
        // Three refusals, one error each: one option more than the maximum, two options with a
        // single callback, and no options. The other two cases get as many callbacks as options,
        // so the count mismatch can't be what refuses them.
        foreach (var options in new[] { tooMany, ["one", "two"], [] })
            ScreenMenuScript.Open(true, true, -1, ScreenMenuScript.Positioning.center, 0, "", options, 1, false, options.Length == 2 ? [null] : new ScreenMenuScript.OptionEvent?[options.Length]);
        Assert.False(ScreenMenuScript.IsEnabled());
        Assert.Equal(3, game.Errors.Count(error => error.StartsWith("ScreenMenuScript: Open: ", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_click_that_only_brings_out_the_pointer_bets_nothing()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Press(Controls.MouseElement.RightButton);
        // Hides the field of the same name. Both options raise this counter, so it doesn't matter
        // which one lies under the pointer.
        var chosen = 0;
        ScreenMenuScript.Open(true, true, 1, ScreenMenuScript.Positioning.center, 0, "Bet", ["All", "No"], 1, false, () => chosen++, () => chosen++);
        VirtualCursors.CursorDesiredVisibilitySet(0, true);
        game.Run(seconds: 1);
        // The pointer is wanted but not yet visible after a second. The first left click only
        // shows it, the second one chooses.
        Assert.False(VirtualCursors.IsCursorVisible(0));
        game.Press(Controls.MouseElement.LeftButton);
        Assert.Equal((0, true), (chosen, VirtualCursors.IsCursorVisible(0)));
        game.Press(Controls.MouseElement.LeftButton);
        Assert.Equal(1, chosen);
    }

    /// <summary>The machine stands right before the player when the last line is gone.</summary>
    [Theory]
    [InlineData(true, 0.6f)]
    [InlineData(true, 1.1f)]
    [InlineData(false, 0.6f)]
    [InlineData(false, 1.1f)]
    public void Who_goes_on_pressing_after_a_dialogue_bets_nothing(bool usesMouse, float pause)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 3);
        DialogueScript.SetDialogue(false, "DIALOGUE_JUST_THREE_DOTS", "DIALOGUE_JUST_THREE_DOTS");
        var coins = GameplayData.CoinsGet();
        // Twelve presses are more than the two lines need, so the later ones land on the menu that
        // follows them.
        for (var i = 0; i < 12; i++)
        {
            Press();
            game.Run(pause);
        }
        Assert.Equal((true, coins), (ScreenMenuScript.IsEnabled(), GameplayData.CoinsGet()));

        // Whoever aims or pauses means it.
        if (pause > 1)
            game.Run(seconds: 1.3);
        else if (usesMouse)
            game.Input.MoveBy(new(15, 0));
        else
            game.Press(Controls.JoystickElement.DPadUp);
        game.Run(seconds: 0.1);
        Press();
        game.Run(seconds: 0.1);
        Assert.Equal((false, coins - 7), (ScreenMenuScript.IsEnabled(), GameplayData.CoinsGet()));

        void Press()
        {
            if (usesMouse)
            {
                game.Press(Controls.MouseElement.LeftButton);
                return;
            }
            game.Press(Controls.JoystickSelectionButton_GetByPlatform());
            // The stick comes back from walking, a little beyond its middle.
            game.Input.Move(Controls.JoystickElement.LeftStickY, -0.12f);
            game.Step();
            game.Input.Move(Controls.JoystickElement.LeftStickY, 0);
        }
    }

    /// <summary>It is pushed down once, a little aslant, and springs back beyond its middle.</summary>
    [Fact]
    public void A_stick_steps_as_often_as_it_is_pushed()
    {
        using var game = InTheRoom();
        Open(cancelOption: 2, refresh: false);
        game.Run(seconds: 1);
        // Each position lasts one frame. Only the first pair may step, from full to half. Taking
        // the 0.2 for a push up would end on full, and taking the -0.15 of the sideways pushes for
        // a push down would end on leave.
        foreach (var (x, y) in ((float, float)[])[(0.3f, -0.9f), (0, 0), (0, 0.2f), (0, 0), (1, -0.15f), (1, 0), (1, -0.15f), (0, 0)])
        {
            game.Input.Move(Controls.JoystickElement.LeftStickX, x);
            game.Input.Move(Controls.JoystickElement.LeftStickY, y);
            game.Step();
        }
        game.Press(Controls.JoystickSelectionButton_GetByPlatform());
        Assert.Equal(["half"], chosen);
    }

    [Fact]
    public void Who_knows_the_menu_steps_before_it_takes_choices()
    {
        using var game = InTheRoom();
        Open(cancelOption: 2, refresh: false);
        game.Run(seconds: 0.1);
        game.Press(Key.DownArrow);
        // The lamp shows that the step counted 0.1 seconds after opening, although the Return that
        // follows is still refused.
        Assert.Equal(ScreenMenuScript.SELECTED_ALPHA, ScreenMenuScript.instance!.optionLamps[1].Color.A);
        game.Press(Key.Return);
        Assert.Empty(chosen);
        game.Run(seconds: 0.5);
        game.Press(Key.Return);
        Assert.Equal(["half"], chosen);
    }

    /// <summary>Whoever types fast presses the next key before the last one is up.</summary>
    [Fact]
    public void A_key_steps_while_another_is_still_held()
    {
        using var game = InTheRoom();
        Open(cancelOption: 2, refresh: false);
        game.Run(seconds: 1);
        game.Input.Hold(Key.DownArrow);
        game.Step();
        // Down is still held and has moved to half. Were Up ignored for that reason, Return would
        // choose half instead of full.
        game.Press(Key.UpArrow);
        game.Input.Release(Key.DownArrow);
        game.Press(Key.Return);
        Assert.Equal(["full"], chosen);
    }

    private static HeadlessGame InTheRoom()
    {
        var game = HeadlessGame.Start().InRoom();
        // A key press before the menu opens makes the keyboard the last device used. The frames
        // after it keep this press from reaching the menu. The caller disposes the returned game.
        game.Input.Press(Key.DownArrow);
        game.Run(seconds: 0.1);
        return game;
    }

    /// <summary>
    /// The cancel option is an index into full, half, leave, so 2 means leave and -1 means none.
    /// With refresh false a menu that is already open stays as it is.
    /// </summary>
    private void Open(int cancelOption, bool refresh) => ScreenMenuScript.Open(
        true, true, cancelOption, ScreenMenuScript.Positioning.center, 0, "Bet", ["full", "half", "leave"], 1, refresh,
        () => chosen.Add("full"), () => chosen.Add("half"), () => chosen.Add("leave"));
}
