/*
 * Checks the deposit machine: what its screen shows, how coins become a deposit, what interest and
 * tickets a paid debt brings, and that saving or leaving in the middle loses nothing. Setting the
 * deposit to the debt is enough to start the scene that clears it, and PayDebt waits for that
 * scene to begin and to end. The expected numbers rest on how a game starts here: 13 coins, a
 * deposit of 30, 2 tickets and a first debt of 75 with three rounds.
 */
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class DepositTests
{
    private static ATMScript Atm => ATMScript.instance!;

    [Fact]
    public void In_wide_letters_too_each_label_stands_beside_its_sum()
    {
        using var game = HeadlessGame.Start().InRoom();
        Data.settings.dyslexicFontEnabled = true;
        game.Run(seconds: 1);
        var labels = Atm.textLabelsReachDepositInterest!;
        // The label shrinks its letters when they don't fit, so reaching the largest size shows
        // that nothing had to shrink.
        Assert.Equal(labels.MaxFontSize, labels.RenderedFontSize);
    }

    [Theory]
    [InlineData("60")]
    [InlineData("15000")]
    [InlineData("123456789012")]
    [InlineData("98765432109876543210")]
    public void Interest_of_any_length_can_be_read(string deposit)
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.DebtIndexSet(500);
        GameplayData.DepositSet(BigInteger.Parse(deposit, System.Globalization.CultureInfo.InvariantCulture));
        game.Step();
        // The interest may be at most one percent smaller than the labels beside it, however many
        // digits it has.
        Assert.True(Atm.textInterest!.RenderedFontSize >= 0.99f * Atm.textLabelsReachDepositInterest!.RenderedFontSize);
    }

    /// <summary>Two of three rounds are left: each brings 4 tickets, and the next deadline has three again.</summary>
    [Fact]
    public void Who_pays_early_is_paid_for_the_rounds_that_were_left()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.RoundDeadlineTrail_Increment();
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        game.RunUntilRead(static () => !ATMScript.DebtClearCutsceneIsPlaying());
        // The 2 tickets from the start and 4 for each of the two rounds left make 10.
        Assert.Equal((2 + 2 * 4, 6, 3), (GameplayData.ThriskTicketsGet(), (int)GameplayData.InterestEarnedGet(), GameplayData.RoundsLeftToDeadline()));
    }

    [Fact]
    public void Leaving_the_room_between_two_deadlines_breaks_nothing()
    {
        using var game = HeadlessGame.Start().InRoom();
        PowerupScript.Equip(PowerupScript.Identifier.HorseShoe, isInitializationCall: false, putInNotBoughtListIfFull: false);
        game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        game.Run(seconds: 3);
        // Not waited for, unlike the save above: the room is left while the scene plays and this
        // save may still be under way.
        Data.SaveGame(Data.GameSavingReason.rewardBox_Opened);
        Level.Restart();
        // The game scene is still the current one here, so waiting for it alone would end at once.
        // Loading has to be seen first.
        game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
        game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        Assert.Empty(game.Errors);
        Assert.True(PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.HorseShoe));
    }

    [Fact]
    public void The_last_coins_for_a_bet_are_taken_only_after_a_warning()
    {
        using var game = HeadlessGame.Start().InRoom();
        // Starting from 13 coins and a deposit of 30, two tries move 3 coins each. At 7 coins the
        // third only warns and moves nothing, and the fourth, once the warning is read, takes a
        // single coin.
        foreach (var (coins, deposit, isWarned) in ((int, int, bool)[])[(10, 33, false), (7, 36, false), (7, 36, true), (6, 37, false)])
        {
            FCall_DepositTry();
            Assert.Equal((coins, deposit, isWarned), ((int)GameplayData.CoinsGet(), (int)GameplayData.DepositGet(), DialogueScript.IsEnabled()));
            game.RunUntilRead(static () => !DialogueScript.IsEnabled());
        }
        game.Step();
        Assert.StartsWith("37", Atm.textDeposited!.Text);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Who_can_pay_it_all_is_not_told_to_keep_some()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.CoinsSet(7);
        // 4 coins are missing from 75 and there are 7, so the debt can be paid in full. The same 7
        // coins brought a warning in the test above.
        GameplayData.DepositSet(71);
        FCall_DepositTry();
        Assert.Equal((6, false), ((int)GameplayData.CoinsGet(), DialogueScript.IsEnabled()));
    }

    [Fact]
    public void Interest_waits_in_the_tray_until_it_is_taken()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.InterestEarnedGrow_Manual(3);
        game.Step();
        Assert.Equal(3, Atm.coinVisualizerChildren.Count(static coin => coin.show));
        FCall_InterestsGetTry();
        // The second call finds the tray empty and must add nothing: 13 + 3 stays 16.
        FCall_InterestsGetTry();
        game.Step();
        Assert.Equal((16, 0), ((int)GameplayData.CoinsGet(), Atm.coinVisualizerChildren.Count(static coin => coin.show)));
    }

    [Fact]
    public void A_paid_deadline_leads_into_the_next_one()
    {
        using var game = HeadlessGame.Start().InRoom();
        PayDebt(game);
        // The deposit of 75 is not used up by the paid debt. It counts towards the next one, which
        // is 200.
        Assert.Equal(("1", 200, 75), (GameplayData.DebtIndexGet().ToString(), (int)GameplayData.DebtGet(), (int)GameplayData.DepositGet()));
        // Three rounds were left, and spins cost 2 now.
        Assert.Equal((2 + 12, 6), ((int)GameplayData.ThriskTicketsGet(), (int)GameplayData.InterestEarnedGet()));
        Assert.Equal((3, GamePhase.preparation), (GameplayData.RoundsLeftToDeadline(), GetGamePhase()));
        Assert.Equal(CameraController.PositionKind.Free, CameraController.GetPositionKind());

        // A try right after the deadline does nothing and makes no error sound. After 1.1 seconds
        // the same call puts coins in.
        FCall_DepositTry();
        Assert.Equal((75, false), ((int)GameplayData.DepositGet(), Sound.IsPlaying("SoundMenuError")));
        game.Run(seconds: 1.1);
        Assert.EndsWith("2", DeadlineScreenScript.instance!.deadlineText!.Text);
        FCall_DepositTry();
        Assert.True(GameplayData.DepositGet() > 75);
        Assert.Empty(game.Errors);
    }

    /// <summary>However fast, with a hand that isn't quite still, and with a finger or taps that stay where they are.</summary>
    [Theory]
    [InlineData(0.33, false)]
    [InlineData(1.5, false)]
    [InlineData(1.5, true)]
    [InlineData(1.5, false, true)]
    public void Who_clicks_on_after_a_paid_debt_pays_nothing_for_the_next_one(double seconds, bool isFinger, bool isRemote = false)
    {
        using var game = HeadlessGame.Start(new() { Platform = isFinger ? PlatformMaster.PlatformKind.Android : null }).InRoom();
        game.Run(seconds: 1);
        // One coin is missing, so the second click below pays the debt and leaves 106. Those 106
        // must survive the clicks that follow.
        GameplayData.CoinsSet(107);
        GameplayData.DepositSet(GameplayData.DebtGet() - 1);
        SimplePlayer.LookAt(RoomPlan.Atm.FocusPoint);
        if (isRemote)
            game.Input.Devices.HoldPointer(Application.WindowSize / 2, taps: true);
        game.Run(seconds: 0.5);
        // The first click puts the memo away.
        Click();
        Click();
        Assert.Equal(106, GameplayData.CoinsGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        // The count grows only while the scene isn't playing, so the clicks go on through the
        // whole scene and then twelve more times.
        for (var after = 0; after < 12; after += ATMScript.DebtClearCutsceneIsPlaying() ? 0 : 1)
        {
            game.Input.MoveBy(new(after % 2 == 0 ? 12 : -12, 0));
            Click();
        }
        Assert.Equal((106, 1), ((int)GameplayData.CoinsGet(), (int)GameplayData.DebtIndexGet()));

        // Looking at the machine anew, with the remote pointer at another place, makes clicks
        // count again: this one takes 10 coins, from 106 to 96.
        SimplePlayer.LookAt(RoomPlan.Atm.FocusPoint);
        if (isRemote)
            game.Input.Devices.HoldPointer(Application.WindowSize * 0.48f, taps: true);
        game.Run(seconds: 0.5);
        Click();
        Assert.Equal(96, GameplayData.CoinsGet());

        void Click()
        {
            if (isFinger)
                game.Tap(new(0.5f));
            else
                game.Input.Press(Controls.MouseElement.LeftButton);
            game.Run(seconds);
        }
    }

    [Fact]
    public void One_broken_charm_does_not_stop_a_deadline()
    {
        using var game = HeadlessGame.Start().InRoom();
        var isOtherCalled = false;
        // Added first, so that it throws before the other handler has its turn. The failure must
        // be recorded once, and the rewards must be the same as for any first deadline.
        SimplePlayer.Controller.onDeadlineBonus += static () => throw new InvalidOperationException("A broken charm");
        SimplePlayer.Controller.onDeadlineBonus += () => isOtherCalled = true;
        PayDebt(game);
        Assert.True(isOtherCalled);
        Assert.Equal((14, 6), ((int)GameplayData.ThriskTicketsGet(), (int)GameplayData.InterestEarnedGet()));
        Assert.Single(game.Errors);
    }

    [Fact]
    public void Who_pays_in_time_stops_the_countdown_first()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.CoinsSet(0);
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
        // Waits until the countdown is well under way. Paying must then stop it and set it back to
        // 5.
        game.RunUntil(static () => DeathCountdownGet() == 3);
        GameplayData.DepositSet(75);
        game.RunUntilRead(static () => GameplayData.DebtIndexGet() == 1 && GetGamePhase() == GamePhase.preparation);
        Assert.Equal((false, 5), (DeathCountdownHasStarted(), DeathCountdownGet()));
    }

    /// <summary>In every step of the scene: what is stored is the old deadline or the new one with all that it brings.</summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(1.5)]
    [InlineData(4)]
    public void Leaving_in_the_middle_of_a_new_deadline_loses_nothing(double seconds)
    {
        // Both games share this folder. It is declared before them, so it is removed only after
        // the second one has ended.
        using var folder = new TemporaryFolder();
        var options = new HeadlessOptions { DataFolder = folder };
        using (var game = HeadlessGame.Start(options).InRoom())
        {
            GameplayData.DepositSet(75);
            game.Run(seconds);
            Data.SaveGame(Data.GameSavingReason.rewardBox_Opened);
            Application.Quit();
            game.RunUntil(static () => Application.HasQuit, atMostSeconds: 2);
        }
        // Wherever the scene was left, the next start must show the new deadline together with its
        // 12 tickets and its interest.
        using (HeadlessGame.Start(options))
            Assert.Equal((1, 14, 6), ((int)GameplayData.DebtIndexGet(), (int)GameplayData.ThriskTicketsGet(), (int)GameplayData.InterestEarnedGet()));
    }

    [Fact]
    public void The_numbers_that_bite_are_red_in_all_lines_that_warn_of_them()
    {
        using var game = HeadlessGame.Start().InRoom();
        GameplayData.DebtIndexSet(1);
        GameplayData.DepositSet(200);
        game.RunUntil(DialogueScript.IsEnabled);
        // Kept before reading on, because Line returns whatever the label shows at that moment.
        var warning = Line();
        game.RunUntilRead(static () => DialogueScript.GetDialogueIndex() == 1);
        // The next debt is 666.
        Assert.All((string[])[warning, Line()], static line => Assert.Contains("<color=red>666</color>", line));

        static string Line() => DialogueScript.instance!.linePlayer!.GameObject.Get<Label>()!.Text;
    }

    /// <summary>
    /// Sets the deposit directly, so no coins are spent. It waits for the scene to begin, as the
    /// wait for its end would otherwise be over at once.
    /// </summary>
    private static void PayDebt(HeadlessGame game)
    {
        GameplayData.DepositSet(GameplayData.DebtGet());
        game.RunUntil(ATMScript.DebtClearCutsceneIsPlaying);
        game.RunUntilRead(static () => !ATMScript.DebtClearCutsceneIsPlaying());
    }
}
