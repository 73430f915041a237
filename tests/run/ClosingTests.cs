/*
 * Closes a headless game at awkward moments, opens it again on the same data folder and checks
 * that the run is where it was. Several tests play the same seeded run twice, once straight
 * through and once with a break, and compare the results; these empty the folder in between, or
 * the second run would continue the first. Close quits the way a player does, while disposing of a
 * game without it stands for a loss of power. Game state is static, so values to compare are read
 * before the next game starts.
 */
using System.Text.Json.Nodes;
using static Quarnvale.GameplayMaster;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

/// <summary>The window may be closed at any moment.</summary>
public sealed class ClosingTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so no case sees the saves of another.
    /// </summary>
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("between two rounds")]
    [InlineData("at the slot machine")]
    [InlineData("before interest")]
    [InlineData("between interest and tickets")]
    [InlineData("at the ticket machine")]
    public void A_run_goes_on_as_if_it_had_never_been_closed(string moment)
    {
        var undisturbed = PlayTwoRounds(closeAt: null);
        Assert.Equal(undisturbed, PlayTwoRounds(moment));
    }

    /// <summary>Whoever dislikes what comes next gains nothing by closing the window, whatever lies on the table.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Opening_the_game_again_changes_nothing_in_the_run(int quarter)
    {
        string[] left;
        using (var game = Start())
        {
            // Spreads the charms over four cases by their place in the list. The copy keeps the
            // loop independent of what equipping does to that list.
            foreach (var charm in PowerupScript.all.Where((_, place) => place % 4 == quarter).ToArray())
            {
                // Set before each Equip, as more charms are taken here than the player has room
                // for.
                PowerupScript.EquipFlag_IgnoreSpaceCondition();
                PowerupScript.Equip(charm.identifier, isInitializationCall: false, putInNotBoughtListIfFull: false);
            }
            GameplayData.Powerup_WeirdClock_DeadlineUses = 3;
            RedButtonScript.instance!.Press();
            game.Run(seconds: 2);
            Close(game);
            // Read after quitting, so that whatever the quit itself changes is included, but
            // before the game is disposed of.
            left = RunAsSaved();
        }
        using (Start())
        {
            var found = RunAsSaved();
            Assert.Equal(left, found);
        }
    }

    /// <summary>The store draws from what nobody has bought by its place in a list, where a thrown charm comes last.</summary>
    [Fact]
    public void The_store_sells_next_what_it_would_have_sold()
    {
        Assert.Equal(Next(closes: false), Next(closes: true));

        string?[] Next(bool closes)
        {
            var game = Start();
            GameplayData.ThriskTicketsSet(100);
            GameplayData.CoinsSet(1000);
            // Noted before buying, because the shelf may be empty afterwards.
            var bought = StoreCapsuleScript.storePowerups[0]!.identifier;
            FCall_BuyTry(0);
            // Throwing the charm away puts it at the end of the list the store draws from, an
            // order the save has to keep.
            PowerupScript.ThrowAway(bought, isInitializationCall: false);
            if (closes)
            {
                game.Run(seconds: 2);
                Close(game);
                game.Dispose();
                game = Start();
            }
            // The refresh makes the draw that is compared. Empty shelves come out as null and
            // count as well.
            FCall_BuyTry(StoreCapsuleScript.REFRESH_STORE_ID);
            string?[] sold = [.. StoreCapsuleScript.storePowerups.Select(static charm => charm?.identifier.ToString())];
            game.Dispose();
            EmptyFolder();
            return sold;
        }
    }

    /// <summary>The round is saved before its first charm has shown anything.</summary>
    [Fact]
    public void Charms_that_count_what_others_show_count_the_beginning_of_a_round_once()
    {
        using (var game = Start())
        {
            foreach (var charm in new[] { PowerupScript.Identifier.FruitBasket, PowerupScript.Identifier._Graft_FingersHamsa,
                PowerupScript.Identifier.FortuneChanneler, PowerupScript.Identifier.PlayingCard_SpadesAce })
                PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
            SimplePlayer.Controller._GotoGambling_Max();
            CountTwo(game);
            Close(game);
        }
        // Does not wait for the room as Start does: this save was made inside a round, so the run
        // resumes at the slot machine.
        using (var game = HeadlessGame.Start(new() { DataFolder = folder }))
        {
            game.RunUntilRead(static () => GetGamePhase() == GamePhase.gambling);
            // The same numbers as before closing. Had the save already held the first triggering,
            // the counters would stand above 2 and the basket would have lost another round.
            CountTwo(game);
        }

        static void CountTwo(HeadlessGame game)
        {
            game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
            Assert.Equal((2, 2, GameplayData.POWERUP_FRUIT_BASKET_DEFAULT_ROUNDS - 1), (GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet(),
                (int)GameplayData.Powerup_AceOfSpades_ActivationsCounterGet(), GameplayData.Powerup_FruitsBasket_RoundsLeftGet()));
        }
    }

    [Fact]
    public void The_first_run_of_an_evening_counts_its_first_coins_too()
    {
        // The second evening opens the folder left by the first, so a new run is checked both for
        // a new player and for one who has played.
        for (var evening = 0; evening < 2; evening++)
        {
            using var game = Start();
            Assert.Equal(GameplayData.CoinsGet(), GameplayData.Stats_CoinsEarned_Get());
            GameplayData.CoinsSet(0);
            // No coins and a deadline that is now reached: the run must end in death.
            GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
            game.RunUntil(DeathCountdownHasStarted);
            game.FallIntoNextRun();
            // Marks the run as over before saving, so that the next evening begins a new one
            // instead of resuming this.
            Data.game!.gameplayDataHasSession = false;
            game.WaitFor(Data.SaveGame(Data.GameSavingReason.death));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_deposit_between_two_saves_is_kept(bool isAtTerminal)
    {
        BigInteger deposit;
        using (var game = Start())
        {
            game.Run(seconds: 2);
            FCall_DepositTry();
            deposit = GameplayData.DepositGet();
            // Being logged in at the terminal when the window closes must not cost the deposit.
            if (isAtTerminal)
                FCall_Terminal_Login();
            Close(game);
        }
        // Without this, a deposit that failed in the first game would pass as 0 equal to 0.
        Assert.True(deposit > 0);
        using (Start())
            Assert.Equal(deposit, GameplayData.DepositGet());
    }

    /// <summary>A charm that is charged by chance is drawn by its place, and a new one takes the place that became free last.</summary>
    [Fact]
    public void The_red_button_fires_in_the_order_it_would_have_fired_in()
    {
        // AncientCoin, Cross, WeirdClock and PissJar take places 0 to 3. Throwing away WeirdClock,
        // AncientCoin and Cross frees 2, 0 and then 1. PoopJar takes 1, the last one freed,
        // RedCrystal takes 0 and RingBell takes 2, which gives this order by place.
        Assert.Equal([Charm.RedCrystal, Charm.PoopJar, Charm.RingBell, Charm.PissJar], Order(closes: false));
        Assert.Equal(Order(closes: false), Order(closes: true));

        Charm[] Order(bool closes)
        {
            var game = Start();
            GameplayData.MaxEquippablePowerupsSet(10);
            Take(Charm.AncientCoin, Charm.Cross, Charm.WeirdClock, Charm.PissJar);
            foreach (var charm in new[] { Charm.WeirdClock, Charm.AncientCoin, Charm.Cross })
                PowerupScript.ThrowAway(charm, isInitializationCall: false);
            Take(Charm.PoopJar);
            if (closes)
            {
                // Closes while places 0 and 2 are still free, so the order in which they became
                // free has to survive in the save.
                game.Run(seconds: 2);
                Close(game);
                game.Dispose();
                game = Start();
            }
            Take(Charm.RedCrystal, Charm.RingBell);
            Charm[] order = [.. RedButtonScript.RegisteredPowerupsGet()!.Select(static charm => charm.identifier)];
            game.Dispose();
            EmptyFolder();
            return order;
        }

        static void Take(params Charm[] charms)
        {
            foreach (var charm in charms)
                PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
        }
    }

    /// <summary>What the sale unlocks is saved at once, and the machine may lose its power right after that.</summary>
    [Fact]
    public void A_charm_and_the_tickets_for_it_are_never_both_gone()
    {
        long tickets;
        using (var game = Start())
        {
            PowerupScript.Equip(Charm.Megaphone, isInitializationCall: false, putInNotBoughtListIfFull: false);
            game.Run(seconds: 2);
            // One step short of the unlock, so that throwing this charm away completes it and
            // triggers the save.
            Data.game!.UnlockSteps_Vorago = Data.GameData.UNLSTEPS_MAX_VORAGO - 1;
            var charm = PowerupScript.GetPowerup_Quick(Charm.Megaphone)!;
            charm.Inspect();
            charm._InspectThrowAway();
            // The block ends without Close, so the next game finds only what the sale itself has
            // saved. Charm gone and tickets paid must stand in that one save.
            tickets = GameplayData.ThriskTicketsGet();
        }
        using (Start())
            Assert.Equal((false, tickets), (PowerupScript.IsEquipped(Charm.Megaphone), GameplayData.ThriskTicketsGet()));
    }

    [Fact]
    public void Nobody_escapes_a_fall()
    {
        using (var game = Start())
        {
            GameplayData.CoinsSet(0);
            GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
            // Saves the hopeless state before the fall, and waits until it is written.
            game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
            game.RunUntil(static () => CameraController.GetPositionKind() == CameraController.PositionKind.Falling);
            Close(game);
        }
        using (var game = Start())
        {
            // The fall was cut short, so no death is counted yet, but the run is still the same
            // and still lost. Its death then counts once, not twice.
            Assert.Equal((0, 1), (Data.game!.deathsDone, Data.game.runsDone));
            game.RunUntil(DeathCountdownHasStarted);
            game.FallIntoNextRun();
            Assert.Equal(1, Data.game.deathsDone);
        }
    }

    [Fact]
    public void The_last_key_still_fits_for_whoever_closed_before_the_bill_was_read()
    {
        using (var game = Start())
        {
            EndingTests.TakeDoorKey();
            game.WaitFor(Data.SaveGame(Data.GameSavingReason.debug));
            FCall_DoorOpenTry();
            game.RunUntilRead(StatsScript.IsEnabled);
            game.Run(seconds: 1);
            Close(game);
        }
        using (Start())
        {
            // Neither ending may be counted before the bill has been read, and the key must still
            // open the door.
            Assert.Equal((0, 0, true), (Data.game!.doorOpenedCounter, Data.game.badEndingCounter, DoorScript.IsInConditionToUnlock()));
            FCall_DoorOpenTry();
            Assert.Equal(GamePhase.endingWithoutDeath, GetGamePhase());
        }
    }

    /// <summary>
    /// Plays two rounds and returns what they earned. With a moment given, the game is closed and
    /// opened once on the way; null plays straight through. The same seed makes the results
    /// comparable, and the folder is emptied at the end for the next call.
    /// </summary>
    private (BigInteger Coins, BigInteger Interest, long Tickets, int Rounds) PlayTwoRounds(string? closeAt)
    {
        var game = Start();
        foreach (var symbol in GameplayData.SymbolsAvailable_GetAll(sanityCheck: false))
        {
            // Frequent golden and ticket symbols make coins and tickets depend on many rolls, so a
            // random state that was not restored shows in the result.
            GameplayData.Symbol_ModifierChance_Set(symbol, SymbolScript.Modifier.golden, 0.3f);
            GameplayData.Symbol_ModifierChance_Set(symbol, SymbolScript.Modifier.thriskTicket, 0.3f);
        }
        if (closeAt is null or "between two rounds")
        {
            game.PlayRound();
        }
        else if (closeAt == "at the slot machine")
        {
            SimplePlayer.Controller._GotoGambling_Max();
            game.RunUntil(static () => SlotMachineScript.StateGet() == SlotMachineScript.State.idle);
            FCall_SlotSpinTry(calledByAutoSpin: false);
            game.Run(seconds: 3);
            Close(game);
            game.Dispose();
            // Resumes in the middle of the round, so it waits for the gambling phase instead of
            // the room, and PlayRound gets an empty bet because the bet is already placed.
            game = HeadlessGame.Start(new() { DataFolder = folder });
            game.RunUntilRead(static () => GetGamePhase() == GamePhase.gambling);
            game.PlayRound(bet: static () => { });
        }
        else
        {
            // Plays only the spins, then stops at the wanted stage of the payout. The last arm of
            // the switch stands for the ticket machine.
            game.PlaySpins();
            game.RunUntil(() => SimplePlayer.Controller.interestsAndTicketsPhase == (closeAt switch
            {
                "before interest" => InterestsAndTicketsPhase.interestsAtAtm,
                "between interest and tickets" => InterestsAndTicketsPhase.thriskTickets,
                _ => InterestsAndTicketsPhase.thriskTicketsWait,
            }));
        }
        // The slot machine case has closed its game already, and the undisturbed run never does.
        if (closeAt is not (null or "at the slot machine"))
        {
            Close(game);
            game.Dispose();
            game = Start();
        }
        game.PlayRound();
        Assert.Empty(game.Errors);
        var end = (GameplayData.CoinsGet(), GameplayData.InterestEarnedGet(), GameplayData.ThriskTicketsGet(), GameplayData.RoundsLeftToDeadline());
        game.Dispose();
        EmptyFolder();
        return end;
    }

    private void EmptyFolder()
    {
        foreach (var entry in new DirectoryInfo(folder).GetDirectories())
            entry.Delete(recursive: true);
    }

    /// <summary>Field by field, without the clock and the rolls for the last symbol that was drawn: the next one has its own.</summary>
    private static string[] RunAsSaved()
    {
        // Must come before the conversion to JSON, so that the fields hold the current state of
        // the run.
        GameplayData.Instance!.Save_Prepare();
        var run = JsonNode.Parse(PlatformDataMaster.ToJson(GameplayData.Instance))!.AsObject();
        run.Remove(nameof(GameplayData.stats_PlayTime_Seconds));
        // Copied to an array first, since removing fields while going through the object would
        // throw.
        foreach (var rolls in run.Select(static field => field.Key).Where(static name => name.StartsWith("modifierChanceFloats", StringComparison.Ordinal)).ToArray())
            run.Remove(rolls);
        return [.. run.Select(static field => $"{field.Key}: {field.Value?.ToJsonString()}")];
    }

    private HeadlessGame Start() => HeadlessGame.Start(new() { Seed = 12345, DataFolder = folder }).InRoom();

    /// <summary>
    /// Quitting takes effect in the next frame, hence the step before the check. The caller still
    /// has to dispose of the game.
    /// </summary>
    private static void Close(HeadlessGame game)
    {
        Application.Quit();
        game.Step();
        Assert.True(Application.HasQuit);
    }
}
