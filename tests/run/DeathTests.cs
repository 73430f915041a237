/*
 * Follows a run from a missed deadline through the countdown and the fall into the next run, and
 * checks what may still stop it. Tests get there in two ways: MissDeadline only prepares the
 * record, and the countdown begins once the game runs on; DieTry starts the death at once, without
 * countdown or last chance. RunUntil lets game time pass up to a condition, and FallIntoNextRun
 * takes the game over to the following run. The state asked for is static, so each test starts its
 * own HeadlessGame first.
 */
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class DeathTests
{
    [Fact]
    public void Who_cannot_pay_falls_into_the_next_run()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        MissDeadline();
        game.RunUntil(DeathCountdownHasStarted);
        game.RunUntil(static () => Sound.IsPlaying("SoundDeathBell"));
        Assert.Equal(GamePhase.death, GetGamePhase());
        game.FallIntoNextRun();
        Assert.Equal((13, 3), ((int)GameplayData.CoinsGet(), GameplayData.RoundsLeftToDeadline()));
        // After one death runsDone is already 2, so it is not a count of finished runs.
        Assert.Equal((1, 2), (Data.game!.deathsDone, Data.game.runsDone));
        // Entering the second room before the check makes errors from its start count too.
        game.InRoom();
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_bell_tolls_13_and_a_half_seconds_after_the_countdown_began()
    {
        using var game = HeadlessGame.Start().InRoom();
        MissDeadline();
        game.RunUntil(DeathCountdownHasStarted);
        // Taken on the first frame that shows the countdown, so it can be late by a frame; the
        // tolerance of 0.1 seconds covers this.
        var start = Tick.PassedTime;
        game.RunUntil(static () => Sound.IsPlaying("SoundDeathBell"));
        Assert.Equal(13.5, Tick.PassedTime - start, 0.1);
    }

    [Fact]
    public void The_last_warning_can_be_read_while_it_stands()
    {
        using var game = HeadlessGame.Start().InRoom();
        MissDeadline();
        game.RunUntil(DeathCountdownHasStarted);
        game.RunUntil(static () => DialogueScript.instance!.linePlayer!.AllLettersShown);
        // The clock starts when the last letter stands, so the 3 seconds are pure reading time.
        var start = Tick.PassedTime;
        game.RunUntil(static () => !DialogueScript.IsEnabled());
        Assert.Equal(3, Tick.PassedTime - start, 0.1);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_charm_may_save_the_player_at_the_last_moment(bool anotherOneFails)
    {
        using var game = HeadlessGame.Start().InRoom();
        MissDeadline();
        // The broken handler is subscribed first. Invoking the event as one delegate would stop at
        // its exception and never reach the rescuer, so the handlers have to be called one by one,
        // with the exception logged as the single error.
        if (anotherOneFails)
            SimplePlayer.Controller.onDeathLastChance += static () => throw new InvalidOperationException("A broken charm");
        SimplePlayer.Controller.onDeathLastChance += static () => GameplayData.CoinsSet(1000);
        game.RunUntil(DeathCountdownHasStarted);
        game.RunUntil(static () => !DeathCountdownHasStarted());
        Assert.Equal(GamePhase.preparation, GetGamePhase());
        Assert.False(Sound.IsPlaying("SoundDeathApproachingAmbience"));
        // The field of view is back at 0 one frame after the countdown has ended, not necessarily
        // in the same one.
        game.Step();
        Assert.Equal(0, CameraGame.FieldOfViewExtraGet());
        Assert.Equal(anotherOneFails ? 1 : 0, game.Errors.Count);
    }

    [Fact]
    public void More_rounds_call_the_countdown_off()
    {
        using var game = HeadlessGame.Start().InRoom();
        MissDeadline();
        game.RunUntil(static () => DeathCountdownGet() == 2);
        // Coins alone come too late.
        GameplayData.CoinsSet(1000);
        game.RunUntil(static () => DeathCountdownGet() == 1);
        GameplayData.DeadlineRoundsIncrement_Manual(1);
        game.Step();
        // 5 is what the countdown reads when it is not running.
        Assert.Equal((false, 5), (DeathCountdownHasStarted(), DeathCountdownGet()));
        // Longer than the 13.5 seconds from the countdown's start to the bell, so a countdown
        // still running unseen would end in death here.
        game.Run(seconds: 15);
        Assert.Equal(GamePhase.preparation, GetGamePhase());
    }

    [Fact]
    public void Who_pays_at_the_last_moment_meets_the_next_deadline()
    {
        using var game = HeadlessGame.Start().InRoom();
        MissDeadline();
        game.RunUntil(static () => DeathCountdownGet() == 1);
        GameplayData.CoinsSet(45);
        // No frame passes in this loop, so it ends only because 45 coins cover what is still owed.
        // None are left at the next deadline.
        while (GameplayData.DepositGet() < GameplayData.DebtGet())
            FCall_DepositTry();
        game.RunUntil(static () => !DeathCountdownHasStarted(), atMostSeconds: 0.1);
        game.RunUntilRead(static () => GameplayData.DebtIndexGet() == 1);
        game.RunUntilRead(static () => GetGamePhase() == GamePhase.preparation);
        Assert.Equal((3, 0), (GameplayData.RoundsLeftToDeadline(), (int)GameplayData.CoinsGet()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_hint_of_a_new_run_does_not_fall_along()
    {
        using var game = HeadlessGame.Start().InRoom();
        Assert.True(MemoScript.IsEnabled());
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        // Checked without a step in between: DieTry itself must close the memo.
        Assert.False(MemoScript.IsEnabled());
    }

    [Fact]
    public void Nothing_brings_a_falling_player_back()
    {
        using var game = HeadlessGame.Start().InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        Assert.True(DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false));
        FCall_StopPlaying();
        Assert.Equal(GamePhase.death, GetGamePhase());
        // Reaching the next run shows that the refused call did not leave the fall stuck either.
        game.FallIntoNextRun();
    }

    [Theory]
    [InlineData(7)]
    [InlineData(0)]
    public void Who_falls_from_the_machine_ends_no_round_on_the_way_or_in_the_next_run(int spinsLeft)
    {
        using var game = HeadlessGame.Start().InRoom();
        SimplePlayer.Controller._GotoGambling_Max();
        game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
        var rounds = 0;
        SlotMachineScript.instance!.OnRoundEnd += () => rounds++;
        // With 7 the player falls in the middle of a round; with 0 the round has no spins left and
        // would be due to end.
        GameplayData.SpinsLeftSet(spinsLeft);
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        Assert.Equal(0, rounds);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Deleted_progress_is_gone_before_the_next_run_begins(bool isFileHeld)
    {
        using var game = HeadlessGame.Start().InRoom();
        Data.game!.goodEndingCounter = 3;
        // The file must be complete before it is deleted or replaced, so the save is awaited.
        game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
        var file = PlatformDataMaster.PathGet_GameDataFile(0);
        if (isFileHeld)
        {
            // A folder can't be deleted as a file.
            File.Delete(file);
            Directory.CreateDirectory(file);
        }
        // Only marks the progress for deletion, which happens on the way to the next run. If it
        // fails, the old progress goes on: 3 good endings and a second run, instead of 0 and a
        // first.
        GameDataReset_FlagIt();
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        Assert.Equal((isFileHeld ? 3 : 0, isFileHeld ? 2 : 1), (Data.game.goodEndingCounter, Data.game.runsDone));
    }

    [Fact]
    public void The_player_is_told_when_a_run_could_not_be_saved()
    {
        using var game = HeadlessGame.Start().InRoom();
        // A folder under this name keeps the save from writing its new file there, so saving fails
        // and the loading scene has to say so.
        Directory.CreateDirectory(PlatformDataMaster.PathGet_GameDataFile(0) + ".new");
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.RunUntilRead(static () => Level.CurrentSceneIndex == Level.SceneIndex.Loading
            && LoadingScreenNotifications.instance!.notifText!.Text == Translation.Get("LOADING_NOTIFICATION_SAVING_FAILED"));
    }

    /// <summary>
    /// No coins and no rounds left: the debt can neither be paid nor put off. This changes the
    /// record alone; the game must run on before the countdown starts.
    /// </summary>
    private static void MissDeadline()
    {
        GameplayData.CoinsSet(0);
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
    }
}
