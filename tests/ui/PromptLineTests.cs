/*
 * Drives the prompt line in a headless game and checks its wording and whether it is shown. A test
 * starts a game in the room, sets coins, deposit, hovered element or input device, and reads the
 * result through Line. The game is reached through static members, so it has to be started before
 * they are touched, and the using declaration ends it with the test. Some texts are read right
 * after a call, others only after frames have run.
 */
using GuideType = Quarnvale.PromptGuideScript.GuideType;
using JoystickElement = Quarnvale.Controls.JoystickElement;
using KeyboardElement = Quarnvale.Controls.KeyboardElement;
using MouseElement = Quarnvale.Controls.MouseElement;

namespace Quarnvale.Tests;

public sealed class PromptLineTests
{
    /// <summary>
    /// Reads the live text on each access, so a copy such as byMouse keeps the old wording while
    /// Line moves on.
    /// </summary>
    private static string Line => PromptGuideScript.instance!.text!.Text;

    [Fact]
    public void A_lowered_deposit_is_shown_for_a_second_before_it_can_be_paid()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Run(0.6);
        var menu = new TestMenu(new Vector3(0, 0, 5));
        menu.Boxes[0].promptGuideType = GuideType.atm_insertCoin;
        GameplayData.CoinsSet(100);
        game.Run(0.6);
        // The first suggestion flashes only.
        Assert.True(PromptGuideScript.IsEnabled());
        Assert.False(PromptGuideScript.PreventDepositDuringFlashing());
        game.Run(1.5);

        GameplayData.CoinsSet(2);
        game.Step();
        Assert.True(PromptGuideScript.PreventDepositDuringFlashing());
        // The two waits bracket the end of the block: still on after 0.9 seconds, off after 1.1.
        game.Run(0.9);
        Assert.True(menu.Menu.IsRunning());
        Assert.True(PromptGuideScript.PreventDepositDuringFlashing());
        game.Run(0.2);
        Assert.False(PromptGuideScript.PreventDepositDuringFlashing());

        // Going up from 2 to 100 must not hold back the deposit as the drop did.
        GameplayData.CoinsSet(100);
        game.Run(0.1);
        Assert.False(PromptGuideScript.PreventDepositDuringFlashing());
    }

    /// <summary>
    /// What is still open is 75 minus the second number. Seven coins against 45 open give a
    /// warning, against 4 open a plain line. With 100 coins the amount is 3, but 2 when just 2 are
    /// open, and that final payment gets the victory mark. Without coins the line is red and has no
    /// amount to look for.
    /// </summary>
    [Theory]
    // coins, deposited of 75                          mark and amount
    [InlineData(7, 30, "<sprite name=\"SlotWarning\">", "1")]
    [InlineData(7, 71, "Deposit", "1")]
    [InlineData(100, 30, "Deposit", "3")]
    [InlineData(100, 73, "<sprite name=\"CardSymb_Victory\">", "2")]
    [InlineData(0, 30, "<color=red>", "")]
    public void The_deposit_line_warns_and_promises(int coins, int deposited, string begin, string amount)
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.CoinsSet(coins);
        GameplayData.DepositSet(deposited);
        PromptGuideScript.SetGuideType(GuideType.atm_insertCoin);
        Assert.StartsWith(begin, Line);
        if (amount.Length > 0)
            Assert.Contains($"Deposit {amount} <sprite name=\"CoinSymbolOrange32\"> <sprite", Line);
    }

    [Fact]
    public void Refusals_tell_why()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.CoinsSet(0);
        PromptGuideScript.SetGuideType(GuideType.store_refresh);
        Assert.StartsWith("<color=red>You can't afford to restock:</color> ", Line);
        // Moving the trail up to the deadline round is what turns the play line into a refusal.
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
        PromptGuideScript.SetGuideType(GuideType.slot_Play);
        Assert.Equal("<color=red>Your debt comes first</color>", Line);
    }

    [Fact]
    public void The_line_shows_the_buttons_of_the_device_in_hand()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Input.MoveBy(new(1, 0));
        game.Run(0.7);
        var byMouse = Line;
        Assert.Contains("prompts_sheet_mouse", byMouse);
        // A key leaves the mouse signs standing, while the gamepad button below replaces them.
        game.Input.Press(KeyboardElement.F1);
        game.Run(0.1);
        Assert.Equal(byMouse, Line);
        game.Input.Press(JoystickElement.ButtonUp);
        game.Run(0.1);
        Assert.Contains("prompts_sheet_xbox", Line);
        game.Input.Press(MouseElement.RightButton);
        game.Run(0.1);
        Assert.Equal(byMouse, Line);
    }

    /// <summary>Also before the pointer has shown.</summary>
    [Fact]
    public void A_mouse_at_the_machine_needs_no_signs_for_choosing()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.Press(MouseElement.LeftButton);
        VirtualCursors.CursorDesiredVisibility_AskToHide_Kindly(0);
        game.Run(0.1);
        PromptGuideScript.SetGuideType(GuideType.slot_Spin);
        // Both ends are anchored, so a second sign or word after the one for pulling fails the
        // test.
        Assert.Matches("^Pull <sprite [^>]*>$", Line);
    }

    [Fact]
    public void Whoever_lets_the_lever_pull_itself_reads_how_to_stop_it()
    {
        using var game = HeadlessGame.Start().InRoom();
        game.BeginRound();
        var key = Round.Machine.autoSpinElement!;
        DiegeticMenuController.SlotMenu!.HoveredElement = key;
        game.RunUntil(PromptGuideScript.IsEnabled);
        // Select flips the mode and the next text is read without a frame in between, so the line
        // has to change within that call. The third text shows that a second flip leads back to
        // the start.
        foreach (var text in (ReadOnlySpan<string>)["Let it pull itself", "Pull it by hand", "Let it pull itself"])
        {
            Assert.StartsWith(text, Line);
            key.Select(null);
        }
    }

    [Theory]
    [InlineData(GuideType.toyPhone)]
    [InlineData(GuideType.deckBoxAltar)]
    public void What_stands_beside_the_machine_offers_nothing_while_the_reels_turn(GuideType type)
    {
        using var game = HeadlessGame.Start().InRoom();
        game.BeginRound();
        var menu = DiegeticMenuController.SlotMenu!;
        // The type is put on an element of the slot menu itself, so the test needs no real phone
        // or deck box there.
        menu.elements[0].promptGuideType = type;
        menu.HoveredElement = menu.elements[0];
        game.RunUntil(PromptGuideScript.IsEnabled);
        Round.Machine.Spin();
        // Hovered anew after the spin has begun, so that the line stays away because of the
        // turning reels and not for want of a target.
        menu.HoveredElement = menu.elements[0];
        game.Run(0.1);
        Assert.False(PromptGuideScript.IsEnabled());
    }

    [Fact]
    public void Every_kind_has_a_line_without_missing_texts()
    {
        using var game = HeadlessGame.Start().InRoom();
        // Walks the numeric values from 0 up to Count, so a newly added kind is covered without
        // touching the test. A text that shows its raw key would contain SCREEN_PROMPT.
        for (var type = (GuideType)0; type < GuideType.Count; type++)
        {
            PromptGuideScript.SetGuideType(type);
            Assert.DoesNotContain("SCREEN_PROMPT", Line);
            Assert.NotEmpty(Line);
        }
        // Checked before the Undefined call, which logs an error on purpose; Single then proves
        // that it is the only one.
        Assert.Empty(game.Errors);
        PromptGuideScript.SetGuideType(GuideType.Undefined);
        Assert.Equal("PromptGuideScript: SetGuideType: type not implemented: Undefined", Assert.Single(game.Errors));
    }
}
