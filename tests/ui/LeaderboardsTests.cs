/*
 * Checks the leaderboards from both sides: the records that PlatformAPI keeps of the player's
 * best, and the screen that shows them as columns of text. Tests of the records share one
 * temporary folder between several games, since only a new start proves that something was stored
 * or erased. Tests of the screen open it in the room and read it with Row and Title, which turn a
 * place or a board into the text to expect. The first two arguments of the PlatformAPI calls
 * select the board.
 */
using static Quarnvale.Controls;

namespace Quarnvale.Tests;

public sealed class LeaderboardsTests
{
    private static LeaderboardsUIScript Boards => LeaderboardsUIScript.instance!;

    [Fact]
    public void Without_a_service_the_board_shows_the_players_best_alone()
    {
        using var game = HeadlessGame.Start().InRoom();
        LeaderboardsUIScript.Open();
        game.Run(seconds: 0.1);
        Assert.Equal((true, "Not yet", ""), (Boards.textScores_Syncing!.Enabled, Boards.textScores_Syncing.Text, Boards.textScores_Deadline!.Text));

        // The index counts from zero, so 2 has to appear as deadline 3.
        GameplayData.DebtIndexSet(2);
        // The board is still open behind the bill. The end of the run must reach it within about a
        // second, without its being opened again.
        StatsScript.Open(StatsScript.ShowKind.endDeath);
        StatsScript.Close();
        game.Run(seconds: 1.1);
        Assert.False(Boards.textScores_Syncing.Enabled);
        Assert.Equal(("1", "You", "3"), (Row(1, Boards.textScores_Positions!), Row(1, Boards.textScores_PlayerNames!), Row(1, Boards.textScores_Deadline)));
        Assert.Equal("", Row(2, Boards.textScores_Positions!));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void With_a_service_the_ten_best_stand_above_the_player()
    {
        using var game = HeadlessGame.Start(new() { Platform = PlatformMaster.PlatformKind.Android }).InRoom();
        // Takes the place of the platform's own service after the start and before signing in,
        // which then needs a moment to finish.
        PlatformAPI.instance = new PlatformAPI_Android(new FakeGameService());
        PlatformAPI.instance.SignInOrShowAchievements();
        game.Run(seconds: 1);
        PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 3, default, 9, false);
        // The name has 20 letters and is cut to 15 and three dots. A seed of -1 is shown without a
        // sign, as 4294967295, and in yellow because it is verifiable.
        var top = PlatformAPI.instance.leaderboard_TopData_DLC1[0];
        (top.playerName, top.deadlineHighscore, top.seed, top.verifiableSeed) = ("Twenty letters, most", 31, -1, true);
        Boards.UpdateText();
        Assert.Equal("Twenty letters,...", Row(1, Boards.textScores_PlayerNames!));
        Assert.Equal("<color=yellow>4294967295</color>", Row(1, Boards.textScores_Seed!));
        // Places that nobody holds are still listed, so the player stands in row 12 whatever the
        // number of scores.
        Assert.Equal(("10", "Not yet"), (Row(10, Boards.textScores_Positions!), Row(10, Boards.textScores_Deadline!)));
        Assert.Equal(("You", "3"), (Row(12, Boards.textScores_PlayerNames!), Row(12, Boards.textScores_Deadline!)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_players_best_outlasts_the_program()
    {
        using var folder = new TemporaryFolder();
        using (HeadlessGame.Start(new() { DataFolder = folder }).InRoom())
        {
            // True means that this is a new best. The two calls go to different boards and mustn't
            // get in each other's way.
            Assert.True(PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(true, true, 7, RunModifierScript.Identifier.bigDebt, -5, true));
            Assert.True(PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 4, default, 9, false));
        }
        using var game = HeadlessGame.Start(new() { DataFolder = folder });
        Assert.Equal((7, RunModifierScript.Identifier.bigDebt, -5, true), (PlatformAPI.Leaderboards_PlayerScore_Get(true, true),
            PlatformAPI.Leaderboards_PlayerMemoryCard_Get(true, true), PlatformAPI.Leaderboards_PlayerSeed_Get(true, true),
            PlatformAPI.Leaderboards_PlayerSeedVerifiable_Get(true, true)));
        Assert.Equal((4, 0), (PlatformAPI.Leaderboards_PlayerScore_Get(false, true), PlatformAPI.Leaderboards_PlayerScore_Get(false, false)));
        // 6 is less than the stored 7 and is refused, so the best also guards itself after a new
        // start.
        Assert.False(PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(true, true, 6, default, 0, false));
    }

    [Fact]
    public void A_damaged_file_costs_the_last_best_alone()
    {
        using var folder = new TemporaryFolder();
        using (HeadlessGame.Start(new() { DataFolder = folder }))
        {
            PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 4, default, 9, false);
            PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, 7, default, 9, false);
            // Breaks the file right after the second record. The 7 is lost with it, but the 4 from
            // before must still be found.
            File.WriteAllText(PlatformDataMaster.PathGet_RecordsFile(), "[ {");
        }
        // Twice, since the first start after the damage must leave things so that the next one
        // reads the same.
        for (var start = 0; start < 2; start++)
        {
            using var game = HeadlessGame.Start(new() { DataFolder = folder });
            Assert.Equal(4, PlatformAPI.Leaderboards_PlayerScore_Get(false, true));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_erases_everything_has_no_best_run_any_more(bool closesDuringFall)
    {
        using var folder = new TemporaryFolder();
        using (var game = HeadlessGame.Start(new() { DataFolder = folder }).InRoom())
        {
            Data.game!.goodEndingCounter = 3;
            // Two records, each followed by a finished save, so that there is something older to
            // fall back on. Erasing has to reach that too, or the 6 would come back.
            for (var deadline = 6; deadline < 8; deadline++)
            {
                PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(false, true, deadline, default, 9, false);
                game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
            }
            // Only marks the data for erasing. The death that follows carries it out, and closing
            // the game one second into the fall mustn't prevent it.
            GameplayMaster.GameDataReset_FlagIt();
            GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
            if (closesDuringFall)
                game.Run(seconds: 1);
            else
                game.FallIntoNextRun();
            Application.Quit();
            // Gives the game a frame to act on Quit before it is disposed.
            game.Step();
        }
        using (HeadlessGame.Start(new() { DataFolder = folder }))
            Assert.Equal((0, 0), (Data.game!.goodEndingCounter, PlatformAPI.Leaderboards_PlayerScore_Get(false, true)));
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("gamepad")]
    [InlineData("finger")]
    public void Any_one_device_is_enough(string device)
    {
        using var game = HeadlessGame.Start(new() { Platform = device == "finger" ? PlatformMaster.PlatformKind.Android : null }).InRoom();
        VirtualCursors.CursorDesiredVisibilitySet(0, true);
        LeaderboardsUIScript.Open();
        game.Run(seconds: 0.1);
        Assert.Equal(Title("DLC1_NORMAL"), Boards.textTitle!.Text);
        if (device == "gamepad")
        {
            // To the right, the boards come in this order after the first one. A click on the
            // second tab, below, goes straight to the last of them.
            foreach (var board in new[] { "DLC1_HARD", "NORMAL", "HARD" })
            {
                game.Press(JoystickElement.DPadRight);
                Assert.Equal(Title(board), Boards.textTitle.Text);
            }
            game.Press(JoystickElement.ButtonRight);
        }
        else
        {
            Click(Boards.tabsRct[1]);
            Assert.Equal(Title("HARD"), Boards.textTitle.Text);
            Assert.True(Boards.cupGObjHardMode!.ActiveSelf);
            Click(Boards._backButtonRectTransform!);
        }
        game.Run(seconds: 0.1);
        Assert.False(LeaderboardsUIScript.IsEnabled());
        Assert.Empty(game.Errors);

        void Click(RectTransform thing)
        {
            // A mouse has to be brought to the place before it presses, while a tap carries its
            // place with it.
            var place = Sight.OnCanvas(thing.AnchoredPosition);
            if (device == "mouse")
            {
                game.PointAt(place);
                game.Press(MouseElement.LeftButton);
                return;
            }
            game.Tap(place);
        }
    }

    [Fact]
    public void A_death_closes_them_at_once()
    {
        using var game = HeadlessGame.Start().InRoom();
        LeaderboardsUIScript.Open();
        game.Step();
        GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        // A few frames at most: the screen must not linger over the fall.
        game.Run(seconds: 0.05);
        Assert.False(LeaderboardsUIScript.IsEnabled());
    }

    private static string Row(int row, Label column) => column.Text.Split('\n')[row];

    private static string Title(string board) => Translation.Get("VARIOUS_LEADERBOARD_TITLE_" + board);
}
