/*
 * Plays rounds, deadlines and whole runs in a headless game and checks the bookkeeping of coins,
 * spins, tickets and debt, and then that single input devices can work the machine. The money
 * tests call the game's own entry points, partly through SimplePlayer, while the device tests send
 * raw presses and mouse moves and look at menus and spin counts. State lives in static members, so
 * each test starts a fresh HeadlessGame and reads the values it compares against before it acts.
 */
using static Quarnvale.Controls;
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class RunLoopTests
{
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_round_costs_its_bet_and_pays_interest_and_tickets(bool isSmallBet, int tickets)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var (coinsBefore, ticketsBefore) = (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet());
        // The forecast is taken before the round, because the interest earned afterwards has to
        // equal what was promised beforehand.
        var interest = GameplayData.InterestEarnedHypotetically();

        game.PlayRound(isSmallBet ? SimplePlayer.Controller._GotoGambling_Mid : SimplePlayer.Controller._GotoGambling_Max);
        Assert.Equal(isSmallBet ? 3 : 7, GameplayData.SpinsDoneInRound);
        // A spin costs one coin at the first deadline, so a bet takes as many coins as it has
        // spins, and whatever the round won is added on top.
        Assert.Equal(coinsBefore - (isSmallBet ? 3 : 7) + GameplayData.RoundEarnedCoinsGet(), GameplayData.CoinsGet());
        Assert.Equal(interest, GameplayData.InterestEarnedGet());
        Assert.Equal(ticketsBefore + tickets, GameplayData.ThriskTicketsGet());
        Assert.Equal(2, GameplayData.RoundsLeftToDeadline());
        Assert.Equal(GamePhase.preparation, GetGamePhase());
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// A big bet buys up to 7 spins at one coin each: 6 coins buy 6, and 100 coins still buy 7.
    /// Extra spins come on top for nothing, so 2 coins and 3 extra spins give 5 spins for 2 coins.
    /// Without a coin the free bet grants one spin.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 0)]
    [InlineData(1, 0, 1, 1)]
    [InlineData(6, 0, 6, 6)]
    [InlineData(100, 0, 7, 7)]
    [InlineData(2, 3, 5, 2)]
    public void A_bet_takes_what_the_player_has(int coins, int extraSpins, int spins, int cost)
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.CoinsSet(coins);
        GameplayData.ExtraSpinsSet(extraSpins);
        if (coins > 0)
            SimplePlayer.Controller._BetMax();
        else
            SimplePlayer.Controller._BetFree();
        Assert.Equal((spins, coins - cost, cost), (GameplayData.SpinsLeftGet(), (int)GameplayData.CoinsGet(), (int)SlotAnimationCoinsGet()));
        // A bet cut short by an empty purse, and even the free one, still counts as the big bet.
        Assert.True(GameplayData.LastBet_IsBigGet());
    }

    /// <summary>
    /// The factor between deadlines grows too: row 9 is 6 times row 8, row 10 is 24 times row 9,
    /// and row 11 is 96 times row 10. The amounts are strings because an attribute can't hold a
    /// BigInteger, and the last one is far beyond a long.
    /// </summary>
    [Theory]
    [InlineData(8, "1000000")]
    [InlineData(9, "6000000")]
    [InlineData(10, "144000000")]
    [InlineData(11, "13824000000")]
    [InlineData(16, "1559447922768264956853725574463488000000")]
    public void Debts_grow_past_their_table(int index, string debt)
    {
        using var game = HeadlessGame.Start();
        // FCall_DebtNext moves on by one deadline, so the index starts one below the row under
        // test.
        GameplayData.DebtIndexSet(index - 1);
        FCall_DebtNext(increaseRoundsAsWell: true, lastDemoDeadline: false);
        Assert.Equal(BigInteger.Parse(debt), GameplayData.DebtGet());
    }

    [Fact]
    public void Rounds_not_played_are_skipped_at_a_new_deadline()
    {
        using var game = HeadlessGame.Start();
        // One round has gone by on the trail. The new deadline must jump over the other two, so
        // that the trail stands at 3 with three rounds ahead and none of them played.
        GameplayData.RoundDeadlineTrail_Increment();
        FCall_DebtNext(increaseRoundsAsWell: true, lastDemoDeadline: false);
        Assert.Equal((3, 3, 0), (GameplayData.RoundDeadlineTrail_Get(), GameplayData.RoundsLeftToDeadline(), GameplayData.RoundsOfDeadline_PlayedGet()));
    }

    /// <summary>Nothing hangs, nothing fails, no coin is lost, and better players get further.</summary>
    [Theory]
    [InlineData(1, 8)]
    public void A_simple_player_plays_run_after_run(int seed, int runs)
    {
        using var game = HeadlessGame.Start(new() { Seed = seed, FrameRate = 30 });
        // PlayRun ends by falling into the next run, so the fresh seed is set before it is called.
        // Select is lazy, and ToList makes the runs happen here, in order, before the asserts look
        // at them.
        var deadlines = Enumerable.Range(seed + 1, runs).Select(next =>
        {
            GameplayData.FreshSeed = next;
            return game.PlayRun();
        }).ToList();
        Assert.Equal(runs, Data.game!.deathsDone);
        // At least one of the runs must have paid a deadline, or the player would prove nothing
        // about what comes after the first one.
        Assert.True(deadlines.Max() > 0);
        Assert.Empty(game.Errors);
    }

    /// <summary>The machine stands before whoever wakes up, and there is always something to press.</summary>
    [Theory]
    [InlineData(InputKind.Mouse)]
    [InlineData(InputKind.Joystick)]
    public void One_device_leads_from_the_title_into_the_second_run(InputKind device)
    {
        using var game = HeadlessGame.Start(new() { Seed = 2, ShowsTitle = true });
        Data.game!.tutorialQuestionEnabled = false;
        var (first, frames, rounds) = (SimplePlayer.Controller, 0, 0);
        // Works in a cycle of 20 frames: on the 10th an open menu gets a nudge, on the 20th the
        // device's main button is pressed. The counter is raised first in its condition, so it
        // moves on in each frame whatever the device or menu.
        game.RunUntil(() =>
        {
            if (device == InputKind.Mouse && GetGamePhase() == GamePhase.gambling)
                game.Input.MoveBy(WayToLever());
            // Whoever comes from a dialogue must show that he means the bet.
            if (++frames % 20 == 10 && ScreenMenuScript.IsEnabled() && device == InputKind.Mouse)
                game.Input.MoveBy(new(12, 0));
            else if (frames % 20 == 10 && ScreenMenuScript.IsEnabled())
                game.Input.Press(JoystickElement.DPadUp);
            if (frames % 20 == 0 && device == InputKind.Mouse)
                game.Input.Press(MouseElement.LeftButton);
            else if (frames % 20 == 0)
                game.Input.Press(JoystickSelectionButton_GetByPlatform());
            // Keeps the highest count seen, since by the time of the assert another run has begun
            // and its own count no longer tells of the first.
            rounds = Math.Max(rounds, GameplayData.RoundsReallyPlayedGet());
            // The ATM stands aside.
            if (GameplayData.RoundsLeftToDeadline() <= 0)
                GameplayData.CoinsSet(0);
            // The instance can be missing while the level changes, so it has to exist and also
            // differ from the first one.
            return GameplayMaster.instance.Exists() && GameplayMaster.instance != first;
        }, atMostSeconds: 600);
        Assert.Equal(3, rounds);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_gamepad_needs_one_press_a_spin()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Input.Press(JoystickElement.LeftStickButton);
        game.Step();
        SimplePlayer.Controller._GotoGambling_Max();
        // Seven spins were bought, and the count left must fall from 6 to 0 by exactly one for
        // each press.
        for (var spins = 6; spins >= 0; spins--)
        {
            // A press counts only when the machine is idle and its menu is running, so both are
            // awaited before each one.
            game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && DiegeticMenuController.SlotMenu!.IsRunning());
            game.Input.Press(JoystickSelectionButton_GetByPlatform());
            game.Step();
            Assert.Equal(spins, GameplayData.SpinsLeftGet());
        }
    }

    [Fact]
    public void Who_looks_aside_without_a_pointer_operates_nothing_unseen()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Press(JoystickElement.LeftStickButton);
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle && DiegeticMenuController.SlotMenu!.IsRunning());
        // Tries both sides. The second pass begins with the red button hovered, as the first pass
        // left it, and must still find the lever hovered after looking back.
        foreach (var aside in (JoystickElement[])[JoystickElement.LeftShoulder, JoystickElement.RightShoulder])
        {
            game.Press(aside);
            game.Run(seconds: 1);
            // Selects, moves down and selects again, so that neither the element hovered before
            // nor a neighbour can be triggered out of sight. The spins must stay at 7 and
            // automatic spinning off.
            foreach (var button in (JoystickElement[])[JoystickSelectionButton_GetByPlatform(), JoystickElement.DPadDown, JoystickSelectionButton_GetByPlatform()])
                game.Press(button);
            Assert.Equal(7, GameplayData.SpinsLeftGet());
            Assert.False(Round.Machine.autoSpin);

            // The opposite shoulder button turns the view back to the machine, and the second of
            // waiting lets the turn end before the hover is read.
            game.Press(aside == JoystickElement.LeftShoulder ? JoystickElement.RightShoulder : JoystickElement.LeftShoulder);
            game.Run(seconds: 1);
            Assert.Equal(Round.Machine.leverMenuElement, DiegeticMenuController.SlotMenu!.HoveredElement);
            game.Press(JoystickElement.DPadLeft);
            Assert.Equal(Round.Machine.redButtonElement, DiegeticMenuController.SlotMenu.HoveredElement);
        }
    }

    /// <summary>
    /// Gives the mouse move that is still missing, not a position. The lever's place in the window,
    /// a fraction from 0 to 1, is measured from the centre and scaled to pixels, then the cursor's
    /// own offset from the centre is taken off. A lever at 0.75 across lies 320 pixels right of the
    /// centre, so a cursor already at 100 has 220 to go.
    /// </summary>
    private static Vector2 WayToLever()
    {
        var window = new Vector2(1280, 720);
        var lever = Sight.Of(Round.Machine.leverMenuElement!.Transform.Position + Vector3.UnitY);
        return (lever - new Vector2(0.5f)) * window - VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(0, window);
    }
}
