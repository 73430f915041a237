/*
 * Checks several small displays, each in its own headless game: the memo, the quick restart, the
 * won key in the corner and the prompts at the sides. Tests either press real inputs or set the
 * game's static state directly, run frames, and compare what is shown. Waits are mostly chosen in
 * pairs just below and just above a time limit, so changing such a limit breaks them.
 */
using JoystickElement = Quarnvale.Controls.JoystickElement;
using KeyboardElement = Quarnvale.Controls.KeyboardElement;

namespace Quarnvale.Tests;

public sealed class SmallPiecesTests
{
    [Fact]
    public void A_memo_goes_by_itself()
    {
        using var game = HeadlessGame.Start().InRoom();
        MemoScript.SetMessage(MemoScript.Message.roundsLeft, MemoScript.TIME_SHORT);
        Assert.StartsWith("Rounds left: ", MemoScript.instance!.memoText!.Text);
        game.Run(1.4);
        Assert.True(MemoScript.IsEnabled());
        // Still there after 1.4 seconds and gone after 1.6, which brackets the short time.
        game.Run(0.2);
        Assert.False(MemoScript.IsEnabled());

        // Moves the trail forward by all rounds left but one: with 3 left it adds 2. The memo then
        // has to switch to its wording for a single round.
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundDeadlineTrail_Get() + GameplayData.RoundsLeftToDeadline() - 1);
        MemoScript.SetMessage(MemoScript.Message.roundsLeft, MemoScript.TIME_SHORT);
        Assert.StartsWith("One round left", MemoScript.instance.memoText.Text);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(PlatformMaster.PlatformKind.Android)]
    public void The_first_memo_names_the_stick_for_whoever_takes_a_gamepad(PlatformMaster.PlatformKind? platform)
    {
        using var game = HeadlessGame.Start(new() { Platform = platform }).InRoom();
        game.Tap(new(0.99f));
        MemoScript.SetMessage(MemoScript.Message.inputsMove, MemoScript.TIME_LONG);
        // The memo is already up when the gamepad is first used, after a tap made touch the last
        // input. Its text therefore has to be rewritten while it is shown, not just when it is
        // set.
        game.Press(JoystickElement.RightStickButton);
        Assert.StartsWith(PromptsMaster.GetSpriteString_Joystick(JoystickElement.LeftStickX), MemoScript.instance!.memoText!.Text);
    }

    [Fact]
    public void The_restart_key_must_be_held()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Input.Press(KeyboardElement.R);
        // A short press brings up the display without restarting; it is gone again by 0.6 seconds.
        game.Run(0.4);
        Assert.True(QuickRestartUiScript.IsEnabled());
        game.Run(0.2);
        Assert.False(QuickRestartUiScript.IsEnabled());

        game.Input.Hold(KeyboardElement.R);
        // The restart comes between 0.88 and 0.98 seconds of holding.
        game.Run(0.88);
        Assert.False(GameplayMaster.restartQuickDeath);
        game.Run(0.1);
        Assert.True(GameplayMaster.restartQuickDeath);
        game.Input.Release(KeyboardElement.R);
        // Only this one is quick.
        game.FallIntoNextRun();
        Assert.False(GameplayMaster.restartQuickDeath);
    }

    /// <summary>
    /// Each hold lasts 2 seconds, about twice what a restart takes, so a missing restart is due to
    /// the place or the layout. The key is released between the cases so that each hold begins
    /// anew.
    /// </summary>
    [Fact]
    public void The_restart_key_does_nothing_over_menu_and_machine_or_where_the_layout_walks_with_it()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(seconds: 1);
        MainMenuScript.Open();
        game.Input.Hold(KeyboardElement.R);
        game.Run(seconds: 2);
        Assert.Equal((true, false), (MainMenuScript.IsEnabled(), GameplayMaster.restartQuickDeath));
        game.Input.Release(KeyboardElement.R);
        MainMenuScript.Close();
        game.Run(seconds: 1);

        Array.Fill(Data.game!.drawersUnlocked, true);
        DrawersScript.Initialize();
        GameplayMaster.FCall_SurgeryMachine_Open();
        game.Input.Hold(KeyboardElement.R);
        game.Run(seconds: 2);
        Assert.Equal((true, false), (SurgeryMachine.IsEnabled(), GameplayMaster.restartQuickDeath));
        game.Input.Release(KeyboardElement.R);
        game.Press(KeyboardElement.Esc);
        game.Run(seconds: 1);

        // Steps through the layouts until Colemak is set, where R is the key for walking down. The
        // loop relies on the stepping to reach that layout.
        while (Data.settings.KeyboardLayoutGet() != Data.SettingsData.KeyboardLayout.keyboard_COLEMAK)
            Controls.KeyboardLayoutNext();
        game.Input.Hold(KeyboardElement.R);
        game.Run(seconds: 2);
        Assert.True(Controls.ActionButton_HoldGet(0, Controls.InputAction.moveDown));
        Assert.Equal((false, false), (QuickRestartUiScript.IsEnabled(), GameplayMaster.restartQuickDeath));
    }

    [Fact]
    public void The_won_key_turns_in_the_corner_until_it_is_used()
    {
        using var game = HeadlessGame.Start().InRoom();
        var box = RewardBoxScript.instance!;
        (box._opened, box.rewardKind) = (true, RewardBoxScript.RewardKind.DoorKey);
        box.prizeOfGame!.SetActive(false);
        game.Step();
        Assert.True(RewardUIScript.IsEnabled());
        Assert.Equal((false, true), (RewardUIScript.instance!.drawerKeyHolder!.ActiveSelf, RewardUIScript.instance.doorKeyHolder!.ActiveSelf));
        // The change of phase alone has to take the key off the screen.
        GameplayMaster.instance!.gamePhase = GameplayMaster.GamePhase.gambling;
        game.Step();
        Assert.False(RewardUIScript.IsEnabled());
    }

    [Fact]
    public void Side_prompts_show_the_way_to_what_isnt_in_view()
    {
        using var game = HeadlessGame.Start().InRoom();
        var prompts = SlotSideUIScript.instance!;
        var (left, right) = (prompts.leftPromptHolder!, prompts.rightPromptHolder!);
        // At rest the two prompts lie mirrored, 84 units beyond their edges.
        Assert.Equal((-84, 84), (left.AnchoredPosition.X, right.AnchoredPosition.X));

        GameplayMaster.instance!.gamePhase = GameplayMaster.GamePhase.gambling;
        // Phase, camera and machine are set up before ShowTry, which is called once.
        CameraController.SetPosition(CameraController.PositionKind.Slot_Fixed, instant: true, 1);
        SlotMachineScript.instance!.TurnOn();
        SlotSideUIScript.ShowTry();
        game.Run(1);
        // Both have come in to 16 units from the edge after a second, and the left one is back at
        // -84 after four. The tolerance of 0.1 leaves room for the end of the movement.
        Assert.Equal(16, left.AnchoredPosition.X, 0.1);
        Assert.Equal(-16, right.AnchoredPosition.X, 0.1);
        game.Run(3);
        Assert.Equal(-84, left.AnchoredPosition.X, 0.1);
    }
}
