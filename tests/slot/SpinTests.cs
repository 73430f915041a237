/*
 * Plays whole spins in a game without a window and checks grids, payouts, events and recovery.
 * Most of it goes through Round: BeginRound hands out spins, turns the machine on and waits until
 * it is idle; Spin consumes one, runs to idle again and returns the difference in coins. Handlers
 * are hooked to the machine before the spin they watch. The expected grids and payouts belong to
 * seed 12345, so a change in how random numbers are drawn alters them.
 */
using Kind = Quarnvale.SymbolScript.Kind;
using Modifier = Quarnvale.SymbolScript.Modifier;

namespace Quarnvale.Tests;

public sealed class SpinTests
{
    [Fact]
    public void Score_texts_stay_within_the_screen()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.BeginRound(spins: 20);
        var highest = 0f;
        for (var spin = 0; spin < 12; spin++)
        {
            // The steps of Round.Spin are repeated here because the wait needs a condition of its
            // own, which also measures.
            GameplayData.SpinConsume();
            Round.Machine.Spin();
            game.RunUntil(Scored, atMostSeconds: 100);
        }
        // The lower bound proves that a text was seen at all, since the height starts at 0. The
        // upper one is half the stage, as heights count from its middle.
        Assert.InRange(highest, 0.5f, SlotScreenBuilder.StageSize.Y / 2);

        // Being the stop condition of RunUntil, it is asked again and again during the spin and so
        // catches texts while they move. A text's top is its position plus half its height.
        bool Scored()
        {
            foreach (var text in Round.Machine.scoreTextsActive)
                highest = Math.Max(highest, text.GameObject.Rect.AnchoredPosition.Y + text.PreferredHeight / 2);
            return SlotMachineScript.StateGet() == SlotMachineScript.State.idle;
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void A_seed_decides_a_round_whatever_the_frame_rate(int frameRate)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, FrameRate = frameRate });
        game.BeginRound();
        var payouts = new List<BigInteger> { game.Spin() };
        Assert.Equal("TLB$7 TLDTB DB$7$", Round.Grid);
        payouts.Add(game.Spin());
        Assert.Equal("C77TB DD$TL BLTBT", Round.Grid);
        // BeginRound gave seven spins and two are played, so five follow here.
        while (GameplayData.SpinsLeftGet() > 0)
            payouts.Add(game.Spin());
        Assert.Equal([0, 0, 5, 0, 5, 0, 3], payouts);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_round_goes_on_alike_after_the_run_was_stored_and_read_back()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        var payouts = new List<BigInteger>();
        for (var left = 7; left > 0; left--)
        {
            // Three spins are played by now. The payouts at the end equal those of an unbroken
            // round with this seed, so the state of the random numbers has to survive storing and
            // loading.
            if (left == 4)
            {
                game.WaitFor(Data.SaveGame(Data.GameSavingReason.newGame));
                game.WaitFor(Data.LoadGame(0, forceLoadSameFile: true));
                Level.Restart();
                // Waiting for the loading scene comes first: the old game scene is still current
                // at this point, and the next wait would be over at once.
                game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
                game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Game);
                game.BeginRound(spins: left);
            }
            payouts.Add(game.Spin());
        }
        Assert.Equal([0, 0, 5, 0, 5, 0, 3], payouts);
    }

    [Fact]
    public void Reels_stop_on_the_new_symbols()
    {
        using var game = HeadlessGame.Start();
        var curve = Round.Machine.spinAnimationCurve;
        // The curve tells how much of the way is left, from 1 at the start to 0 at rest. By 0.95 a
        // reel has practically arrived, and on the way it may swing past its goal by no more than
        // 0.0076.
        Assert.Equal((1, 0), (curve(0), curve(1)));
        Assert.Equal(0, curve(0.95f), 0.001);
        for (var progress = 0f; progress < 1; progress += 0.01f)
            Assert.InRange(curve(progress), -0.0076f, 1);
    }

    [Fact]
    public void Events_come_in_order()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        var machine = Round.Machine;
        var happened = new List<string>();
        machine.OnSpinPreLuckApplication += () => happened.Add("luck");
        machine.OnSpinStart += () => happened.Add($"start {SlotMachineScript.HasJackpot()}");
        machine.OnScoreEvaluationBegin += () => happened.Add("begin");
        machine.OnPatternEvaluationStart += pattern => happened.Add($"{pattern.patternKind}");
        machine.OnPatternEvaluationEnd += _ => happened.Add("scored");
        machine.OnScoreEvaluationEnd += () => happened.Add("end");
        machine.OnScoreEvaluationEnd_Late += () => happened.Add($"late {GameplayData.RoundEarnedCoinsGet()}");
        machine.OnSpinEnd += () => happened.Add($"paid {GameplayData.RoundEarnedCoinsGet()} {SlotMachineScript.IsSpinning()}");

        // A luck of 15 covers all 3 * 5 places with one symbol. The patterns below are worth 5 * 1
        // + 3 + 7 + 7 + 8 + 10 = 40 times the seven's 7, which makes 280.
        machine.ForceNextLuck_Set(15);
        Assert.Equal(280, game.Spin());
        Assert.Equal("77777 77777 77777", Round.Grid);
        string[] patterns =
        [
            "vertical3", "vertical3", "vertical3", "diagonal3", "diagonal3", "horizontal5", "triangle", "triangleInverted", "eye", "jackpot",
        ];
        // The jackpot is already known when the spin starts, before any scoring. The round's coins
        // are still 0 at the late event and are there at the end of the spin, while the machine
        // still counts as spinning.
        Assert.Equal(
            ["luck", "start True", "begin", .. patterns.SelectMany(pattern => new[] { pattern, "scored" }), "end", "late 0", "paid 280 True"],
            happened);
        Assert.Equal(1, GameplayData.JackpotsScoredCounter);
    }

    [Fact]
    public void A_booked_six_six_six_takes_the_rounds_coins()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        GameplayData.Instance!.debtIndex = GameplayData.SixSixSix_GetMinimumDebtIndex();
        GameplayData.CoinsSet(1000);
        GameplayData.RoundEarnedCoinsSet(60);
        // Seven spins less the one that Spin consumes leave 6, the number booked here. Once the
        // sixes have come, the booking reads -1.
        GameplayData.SixSixSix_BookedSpinSet(6);
        // Of the 1000 coins owned only the 60 earned in this round go. The machine remembers them
        // as lost.
        Assert.Equal(-60, game.Spin());
        // A line takes five characters and a space, so 7 to 9 are the three middle places of the
        // second line.
        Assert.Equal("666", Round.Grid[7..10]);
        Assert.Equal((0, 60), (GameplayData.RoundEarnedCoinsGet(), Round.Machine._666RoundLostCoinsGet()));
        Assert.Equal(-1, GameplayData.SixSixSix_BookedSpinGet());
    }

    [Fact]
    public void Charms_replace_symbols_only_between_reels_and_search()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        // The start of the evaluation still lies before the search, which therefore sees bells
        // alone: 40 times their worth of 3 makes 120.
        Round.Machine.OnScoreEvaluationBegin += () =>
        {
            SlotMachineScript.Symbol_ReplaceAllVisible(Kind.bell, Modifier.none, false);
            Assert.True(SlotMachineScript.HasJackpot());
            Assert.True(SlotMachineScript.IsReplacingSymbols());
        };
        Assert.Equal(120, game.Spin());
        Assert.False(SlotMachineScript.IsReplacingSymbols());
        // Each place is listed once, although the patterns of a full grid overlap.
        Assert.Equal(15, SymbolScript.scoringSymbols.Count);

        // With the spin over, the call changes nothing and reports an error instead of throwing.
        SlotMachineScript.Symbol_ReplaceVisible(Kind.seven, Modifier.none, 0, 0, false);
        Assert.Equal("BBBBB BBBBB BBBBB", Round.Grid);
        Assert.Equal("SlotMachineScript.Symbol_ReplaceVisible() - It is not legal to replace symbols right now!", game.Errors[^1]);
    }

    /// <summary>Coins that symbols bring by themselves, a pattern that scores again, and copies of the nearest modifier.</summary>
    [Fact]
    public void Modifiers_of_scored_symbols_apply()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        Round.Machine.OnScoreEvaluationBegin += () =>
        {
            // The index is the column, so the middle line gets Copy at 0, thriskTicket at 1 and so
            // on up to repetition at 4. Copy takes over the modifier of its neighbour, which makes
            // two ticket symbols.
            foreach (var (x, modifier) in new[] { Modifier.Copy, Modifier.thriskTicket, Modifier.golden, Modifier.chain, Modifier.repetition }.Index())
                SlotMachineScript.Symbol_ReplaceVisible(Kind.cherry, modifier, x, 1, false);
        };
        var tickets = GameplayData.ThriskTicketsGet();
        // Five cherries in a line, twice; what they add to their own worth counts from the next spin on.
        Assert.Equal(2 * 6, game.Spin());
        // Two ticket symbols scored twice bring 4. In the same way the cherry's worth of 2 grows
        // by 2, and that of horizontal5 by its 3, at each of the two scorings.
        Assert.Equal(tickets + 4, GameplayData.ThriskTicketsGet());
        Assert.Equal(2 + 2 * 2, GameplayData.Symbol_CoinsOverallValue_Get(Kind.cherry));
        Assert.Equal(3 + 2 * 3, GameplayData.Pattern_ValueOverall_Get(PatternScript.Kind.horizontal5, true));
        Assert.Equal(Modifier.thriskTicket, Round.Machine.Symbol_GetInstanceAtPosition(0, 1)!.ModifierGet());
    }

    [Fact]
    public void A_spin_may_take_long_as_long_as_it_goes_on()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        // Every handler asks for a replacement of its own. Together they last longer than 45
        // seconds, yet must stay below the 100 that Round.Spin waits.
        for (var i = 0; i < 100; i++)
            Round.Machine.OnScoreEvaluationBegin += () => SlotMachineScript.Symbol_ReplaceVisible(Kind.bell, Modifier.none, 0, 0, false);
        var begin = Clock.Time;
        game.Spin();
        Assert.True(Clock.Time - begin > 45);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_spin_that_hangs_restarts_the_scene_and_keeps_the_run()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });
        game.BeginRound();
        Round.Machine.OnSpinStart += () =>
        {
            // With its controller switched off, the animation triggered next never ends, and the
            // spin waits for it.
            PowerupTriggerAnimController.instance!.Enabled = false;
            RunModifierScript.TriggerAnimation(RunModifierScript.Identifier.interestsGrow);
        };
        GameplayData.SpinConsume();
        Round.Machine.Spin();
        game.Run(seconds: 44);
        Assert.True(SlotMachineScript.IsSpinning());
        // Kept before the restart, because Round.Machine reads a static field that will then hold
        // another machine.
        var machine = Round.Machine;
        game.RunUntil(() => SlotMachineScript.instance.Exists() && SlotMachineScript.instance != machine);
        // The spin that hung stays consumed and is counted once: 7 - 1 = 6 are left and 1 is done.
        Assert.Equal((6, 1), (GameplayData.SpinsLeftGet(), GameplayData.SpinsDoneInARun_Get()));
    }

    [Fact]
    public void A_charm_that_fails_costs_neither_the_spin_nor_the_others_anything()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var (machine, failures, turns) = (Round.Machine, 0, 0);
        void Fail()
        {
            failures++;
            throw new InvalidOperationException("a charm");
        }
        // The failing handler comes first. A plain call of the combined delegate would stop at its
        // exception and never reach the counter behind it, so the counts below show that the
        // machine goes on to the next handler.
        SlotMachineScript.Event charms = Fail;
        charms += () => turns++;
        SlotMachineScript.PatternEvent watchers = _ => Fail();
        watchers += _ => turns++;
        // The handlers are assigned before BeginRound, or the event at the start of the round
        // would be missed.
        machine.OnRoundBeing = machine.OnRoundEnd = machine.OnSpinPreLuckApplication = machine.OnSpinStart = machine.OnSpinEnd = charms;
        machine.OnScoreEvaluationBegin = machine.OnScoreEvaluationEnd = machine.OnScoreEvaluationEnd_Late = charms;
        machine.OnPatternEvaluationStart = machine.OnPatternEvaluationEnd = watchers;

        game.BeginRound(spins: 3);
        Assert.Equal([0, 0, 5], [game.Spin(), game.Spin(), game.Spin()]);
        game.RunUntil(() => !SlotMachineScript.IsTurnedOn());
        // Start and end of the round make 2, six events in each of three spins 18, and the one
        // pattern, in the third spin, 2 more: 22.
        Assert.Equal(2 + 3 * 6 + 2, turns);
        Assert.Equal(turns, failures);
        Assert.Equal(failures, game.Errors.Count);
    }
}
