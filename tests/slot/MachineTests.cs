namespace Quarnvale.Tests;

public sealed class MachineTests
{
    [Fact]
    public void A_round_begins_with_its_coins_and_ends_by_itself()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        CameraController.SetPosition(CameraController.PositionKind.Slot_Fixed, instant: false, 1);
        var events = new List<string>();
        Round.Machine.OnRoundBeing += () => events.Add("begin");
        Round.Machine.OnRoundEnd += () => events.Add("end");
        GameplayMaster.SlotAnimationCoinsSet(25);
        GameplayData.SpinsLeftSet(1);
        var start = Clock.Time;

        Round.Machine.TurnOn();
        Round.Machine.TurnOn();
        Assert.Equal(["begin"], events);
        game.RunUntil(() => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        Assert.InRange(Clock.Time - start, 0.8, 1);

        GameplayData.ExtraLuck_SetEntry("test", 3, 9, true);
        game.Spin();
        game.Step();
        Assert.Equal(SlotMachineScript.State.noMoreCoins, SlotMachineScript.StateGet());
        Assert.Equal(["begin", "end"], events);
        game.RunUntil(() => !SlotMachineScript.IsTurnedOn(), atMostSeconds: 3);
        Assert.Equal(0, GameplayData.ExtraLuck_GetTotal());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_long_message_scrolls_and_tells_when_it_comes_round()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        var (machine, shown, rounds) = (Round.Machine, new List<string>(), 0);
        machine.SetTopScreenText("ABCDEFGHIJK", false);
        game.Run(1);
        Assert.Equal("ABCDEFGHIJK", machine.ledTextTop.Text);

        machine.SetTopScreenText("ABCDEFGHIJKL", false);
        machine.onTopText_LoopsAround_Temp = () => rounds++;
        game.RunUntil(() =>
        {
            if (shown.Count == 0 || shown[^1] != machine.ledTextTop.Text)
                shown.Add(machine.ledTextTop.Text);
            return shown.Count == 32;
        });
        Assert.Equal("ABCDEFGHIJK", shown[0]);
        Assert.Equal(" ABCDEFGHIJ", shown[14]);
        Assert.Equal(shown[..15], shown[15..30]);
        Assert.Equal(1, rounds);
    }

    [Theory]
    [InlineData(Translation.Language.English, "123456789")]
    [InlineData(Translation.Language.English, "999999999999")]
    [InlineData(Translation.Language.Japanese, "1234")]
    public void A_win_is_read_at_once_however_long_it_is(Translation.Language language, string coins)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        Translation.LanguageSet(language);
        game.BeginRound();
        var (machine, win) = (Round.Machine, BigInteger.Parse(coins, System.Globalization.CultureInfo.InvariantCulture).ToStringSmart());
        machine.SetTopScreenText($"+{win} €", true);
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            Assert.Matches($"^\\+{win} <sprite[^>]*>$", System.Text.RegularExpressions.Regex.Replace(machine.ledTextTop.Text, "</?color[^>]*>", ""));
            Assert.True(machine.ledTextTop.RenderedSize.X < machine.ledTextTop.GameObject.Rect.Size.X + 0.01f);
        }
    }

    [Theory]
    [InlineData(19, 0)]
    [InlineData(20, 1)]
    [InlineData(90, 3)]
    [InlineData(400, 7)]
    public void The_machine_grows_hot_with_the_debt_a_percentage_of_which_it_pays(int percent, int level)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        var machine = Round.Machine;
        GameplayData.DebtIndexSet(1);
        machine.BurningLevelSet(GameplayData.DebtGet() * percent / 100);
        game.Run(0.85);
        Assert.Same(machine.materialBurningSlotMachine[level], machine.meshRendererSlotMachine.Material);
        machine.BurningLevelSteamOff();
        Assert.Same(machine.materialBurningSlotMachine[0], machine.meshRendererSlotMachine.Material);
        Assert.Equal(level, machine.steamOffParticles.Count(steam => steam.ActiveSelf));
        game.Run(3);
        Assert.DoesNotContain(machine.steamOffParticles, steam => steam.ActiveSelf);
    }

    [Fact]
    public void Coins_drop_one_after_the_other()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        var coins = Round.Machine.coinsVisualizers;
        CoinVisualizerScript.ArrayCheckShow(coins, 2, 0.1f, 0.001f, null);
        Assert.Equal([0.199f, 0.1f, 0], coins[..3].Select(coin => MathF.Round(coin.animationDelayTimer, 4)));
        game.Run(1);
        Assert.Equal(coins[0].localPoints[^1], coins[0].meshHolderTr!.LocalPosition);
        CoinVisualizerScript.ArrayCheckShow(coins, 0, 0.1f, 0.001f, null);
        Assert.Equal([true, false, false], coins[..3].Select(coin => coin.IsShowing()));
    }

    /// <summary>Wins fade with the distance, while lever and reels don't: they would drown them.</summary>
    [Fact]
    public void Who_plays_hears_what_the_machine_says()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.BeginRound();
        game.Run(2);
        Assert.InRange(Vector3.Distance(Audio.Listener!.Transform.Position, Round.Machine.Audio3dPosition), 0, 0.4f * Sound.DIST_SMALL);
    }

    [Fact]
    public void The_lever_comes_back_after_each_pull()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        var lever = Round.Machine.leverButtonVisualizer;
        var rest = lever.Transform.LocalEulerAngles;
        lever.Press();
        game.Run(0.125);
        Assert.Equal(lever.targetLocalEuler.X, lever.Transform.LocalEulerAngles.X, 10f);
        game.Run(0.2);
        Assert.Equal(rest, lever.Transform.LocalEulerAngles);
    }

    [Fact]
    public void Who_clicks_on_the_glass_is_shown_the_lever()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        game.Run(2);
        game.Input.MoveBy(new(4, 0));
        game.Step();
        game.Press(Controls.MouseElement.LeftButton);
        game.Run(0.1);
        Assert.InRange(Round.Machine.leverButtonVisualizer.GetCurrentProgress(), 0.1f, 0.3f);
        game.Run(0.3);
        Assert.Equal((0, 7), (Round.Machine.leverButtonVisualizer.GetCurrentProgress(), GameplayData.SpinsLeftGet()));
    }

    [Fact]
    public void Who_clicks_before_there_is_a_pointer_pulls_the_highlighted_lever()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        game.Run(2);
        Assert.Equal((false, Round.Machine.leverMenuElement), (VirtualCursors.IsCursorVisible(0), DiegeticMenuController.SlotMenu!.HoveredElement));
        game.Press(Controls.MouseElement.LeftButton);
        game.Run(0.5);
        Assert.Equal((true, 6), (SlotMachineScript.IsSpinning(), GameplayData.SpinsLeftGet()));
    }

    /// <summary>The view turns after it, and hides the cursor until the mouse moves again.</summary>
    [Fact]
    public void Who_throws_the_mouse_at_a_button_and_clicks_presses_it()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        game.Run(2);
        // Where it is changes with the view.
        for (var i = 0; i < 3; i++)
        {
            game.PointAt(Sight.Of(Round.Machine.autoSpinElement!.Transform.Position));
            game.Run(0.3);
        }
        var button = VirtualCursors.CursorPositionGet(0);
        game.PointAt(new(0.1f, 0.95f));
        game.Run(0.5);
        for (var frames = 4; frames > 0; frames--)
        {
            game.Input.MoveBy((button - VirtualCursors.CursorPositionGet(0)) / frames);
            game.Step();
        }
        game.Run(0.3);
        Assert.Equal((false, false), (VirtualCursors.IsCursorVisible(0), Round.Machine.autoSpin));
        game.Press(Controls.MouseElement.LeftButton);
        Assert.True(Round.Machine.autoSpin);
    }

    /// <summary>Nothing stops the reels, least of all when the lever pulls itself.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void Who_asks_for_the_menu_while_the_reels_turn_gets_it_after_the_spin(bool isByGamepad, bool spinsByItself)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        Round.Machine.autoSpin = spinsByItself;
        if (!spinsByItself)
            GameplayMaster.FCall_SlotSpinTry(calledByAutoSpin: false);
        game.RunUntil(SlotMachineScript.IsSpinning);
        game.Run(seconds: 1);
        if (isByGamepad)
            game.Press(Controls.JoystickElement.Start);
        else
            game.Press(Controls.KeyboardElement.Esc);
        game.RunUntil(static () => !SlotMachineScript.IsSpinning());
        Assert.False(MainMenuScript.IsEnabled());
        game.Step();
        Assert.Equal((true, 6), (MainMenuScript.IsEnabled(), GameplayData.SpinsLeftGet()));

        game.Run(seconds: 1);
        MainMenuScript.BackInput();
        GameplayMaster.FCall_SlotSpinTry(spinsByItself);
        game.RunUntil(static () => !SlotMachineScript.IsSpinning());
        game.Run(seconds: 0.2);
        Assert.False(MainMenuScript.IsEnabled());
    }

    [Fact]
    public void A_gamepad_stops_the_lever_that_pulls_itself_with_one_press()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Press(Controls.JoystickElement.LeftStickButton);
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && DiegeticMenuController.SlotMenu!.IsRunning());
        game.Press(Controls.JoystickElement.DPadLeft);
        game.Press(Controls.JoystickElement.DPadLeft);
        game.Press(Controls.JoystickSelectionButton_GetByPlatform());
        Assert.True(Round.Machine.autoSpin);
        game.RunUntil(static () => GameplayData.SpinsLeftGet() == 5);
        game.Run(seconds: 0.5);
        game.Press(Controls.JoystickSelectionButton_GetByPlatform());
        Assert.False(Round.Machine.autoSpin);
    }

    [Fact]
    public void A_click_elsewhere_does_not_stop_the_lever_that_pulls_itself()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Press(Controls.KeyboardElement.UpArrow);
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && DiegeticMenuController.SlotMenu!.IsRunning());
        game.Press(Controls.KeyboardElement.LeftArrow);
        game.Press(Controls.KeyboardElement.LeftArrow);
        game.Press(Controls.KeyboardElement.Space);
        game.RunUntil(SlotMachineScript.IsSpinning);
        game.Press(Controls.MouseElement.LeftButton);
        Assert.True(Round.Machine.autoSpin);
    }

    [Fact]
    public void The_lever_that_pulls_itself_is_stopped_while_the_reels_turn()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.BeginRound();
        Round.Machine.autoSpin = true;
        game.RunUntil(SlotMachineScript.IsSpinning);
        Round.Machine.autoSpinElement!.Select(null);
        game.RunUntil(static () => !SlotMachineScript.IsSpinning());
        game.Run(seconds: 2);
        Assert.Equal((6, SlotMachineScript.State.idle), (GameplayData.SpinsLeftGet(), SlotMachineScript.StateGet()));
    }

    /// <summary>The press that puts a dialogue away, and one after the last spin.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_old_wish_for_the_menu_is_forgotten(bool hasDialogue)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.BeginRound(spins: 1);
        GameplayMaster.FCall_SlotSpinTry(calledByAutoSpin: false);
        game.Run(seconds: 1);
        if (hasDialogue)
        {
            game.Press(Controls.KeyboardElement.Esc);
            DialogueScript.SetDialogue(false, "DIALOGUE_REWARD_BOX_EMPTY");
            game.RunUntilRead(static () => !DialogueScript.IsEnabled());
        }
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.noMoreCoins);
        game.Press(Controls.KeyboardElement.Esc);
        game.RunUntil(static () => !SlotMachineScript.IsTurnedOn());
        game.BeginRound();
        game.Run(seconds: 1);
        Assert.False(MainMenuScript.IsEnabled());
    }

    /// <summary>Who clicks on the glass 666 times gets luck for the next spin, and loses it with one click more.</summary>
    [Theory]
    [InlineData(665, 0)]
    [InlineData(666, 3)]
    [InlineData(667, 0)]
    public void Patience_with_the_screen_pays(int clicks, int luck)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(() => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        game.Run(2);
        for (var i = 0; i < clicks; i++)
        {
            game.Input.Press(Controls.MouseElement.LeftButton);
            game.Step();
            game.Step();
        }
        Assert.Equal(luck, Round.Machine.forcedLuckNext);
    }
}
