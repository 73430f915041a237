/*
 * Tests grafted charms, mostly those whose effects reach beyond a single spin: drawers, restocks,
 * debts, rescues and the next run. Each test takes its charms, drives the game by presses, spins,
 * rerolls or direct event calls, and reads GameplayData, the drawers or the charm's own getters.
 * Several first set a failsafe counter, the coins or the game phase by hand, so that the wanted
 * case comes without waiting. Dispose fails a test whose game collected errors.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class GraftedRunCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    /// <summary>
    /// Empty drawers are left out and the rest keep the order of the array, which the comparisons
    /// with whole lists rely on.
    /// </summary>
    private static Identifier[] InDrawers => [.. array_InDrawer.Where(static charm => charm.Exists()).Select(static charm => charm!.identifier)];

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    /// <summary>Before this a single press could make a spin take hours.</summary>
    [Fact]
    public void The_loudest_press_still_leaves_a_spin_that_ends()
    {
        Take(HorseShoeGold, PissJar, _Graft_GloriousTrumpet, TarotDeck);
        game.BeginRound();
        RedButtonScript.instance!.Press();
        Assert.Equal(1 + 51, PissJar_CurrentlyActiveN(considerEquippedState: true));
        // Two full lines are all there is to score, so shown grows by 2 in each of the 53
        // evaluations, one more than the 52 active jars.
        Rig(() => "LLLLL CTCTC BBBBB");
        var shown = 0;
        Round.Machine.OnPatternEvaluationStart += _ => shown++;
        var begin = Tick.PassedTime;
        // The cards saw the horseshoe twice, the jar 52 times and the trumpet 50 times.
        Assert.Equal((1 + 104) * 53 * (2 * 3 + 3 * 3), game.Spin());
        Assert.Equal(2 * 53, shown);
        Assert.InRange(Tick.PassedTime - begin, 10, 120);
    }

    [Fact]
    public void What_is_not_shown_counts_for_charms_that_count_others()
    {
        Take(FortuneChanneler, PlayingCard_SpadesAce);
        GameplayMaster.instance!.gamePhase = GameplayMaster.GamePhase.gambling;
        // The list hears only what starts after this call, so it comes before the triggers.
        // LuckyCat is not on the table and fires by direct call.
        var seen = Firings();
        for (var time = 0; time < 30; time++)
            PlayTriggeredAnimation(LuckyCat);
        var begin = Tick.PassedTime;
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        Assert.InRange(Tick.PassedTime - begin, 1, 20);
        Assert.Equal((30, 4), (seen.Count(static charm => charm == LuckyCat), seen.Count(static charm => charm == PlayingCard_SpadesAce)));
        // The ace's own firings count as well: 30 cats and 4 aces.
        Assert.Equal(34, GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet());
    }

    [Fact]
    public void A_sacrifice_is_worth_the_same_each_time_that_one_press_fires_it()
    {
        Take(_Graft_Sacrifice, Button2X);
        game.BeginRound(spins: 7);
        GameplayData.SpinsDoneInRound = 0;
        game.Spin();
        game.Spin();
        RedButtonScript.instance!.Press();
        Assert.Equal((6, 0), (Sacrifice_GetPatternMultBonus(considerEquippedState: true), GameplayData.SpinsLeftGet()));
        ThrowAway(_Graft_Sacrifice, isInitializationCall: false);
        // With the charm gone the getter gives 0 if it considers the table, but the stored 6 can
        // still be read without that check.
        Assert.Equal((0, 6), (Sacrifice_GetPatternMultBonus(considerEquippedState: true), Sacrifice_GetPatternMultBonus(considerEquippedState: false)));
    }

    [Fact]
    public void Exotic_matter_charges_everything_and_doubles_debts()
    {
        Take(_Graft_ExoticMatter, RingBell);
        var debt = GameplayData.DebtGet();
        game.BeginRound();
        for (var press = 0; press < 3; press++)
        {
            RedButtonScript.instance!.Press();
            // A second press before the same spin must not double the debt again: three doublings
            // make the 8 below, six would make 64.
            RedButtonScript.instance.Press();
            game.Spin();
        }
        ThrowAway(_Graft_ExoticMatter, isInitializationCall: false);
        Assert.Equal((4, debt * 8), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), GameplayData.DebtGet()));
    }

    [Fact]
    public void The_book_pays_three_times_for_those_who_are_about_to_fall()
    {
        Take(_Graft_BookOfRa, Ankh);
        for (var rescue = 1; rescue <= 3; rescue++)
        {
            GameplayData.Powerup_BookOfRa_Failsafe = 3;
            // No coins and a deadline that is reached start the countdown; the risen debt index
            // then shows that the debt was paid.
            GameplayData.CoinsSet(0);
            GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
            game.RunUntil(GameplayMaster.DeathCountdownHasStarted, atMostSeconds: 100);
            game.RunUntilRead(() => GameplayData.DebtIndexGet() == rescue);
            game.RunUntilRead(static () => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation);
            Assert.Equal(rescue < 3, IsEquipped_Quick(_Graft_BookOfRa));
        }
        Assert.Equal(3, BookOfRa_RescuesLeft());
        Assert.True(IsEquipped_Quick(Ankh));
    }

    [Fact]
    public void A_black_hole_gives_back_what_fits_into_the_drawers()
    {
        OpenDrawers();
        Take(_Graft_BlackHole);
        // No graft has been recorded yet, so the hole has nothing to give back.
        ThrowAway(_Graft_BlackHole, isInitializationCall: false);
        Assert.Empty(InDrawers);

        GameplayData.GraftLastCharm = _Graft_PockerDeck;
        GameplayData.LastSurgeryCharmsMaterials_Set([PlayingCard_HeartsAce, PlayingCard_ClubsAce, PlayingCard_SpadesAce, PlayingCard_DiamondsAce]);
        // Clubs lies on the table and spades will lie in a drawer, so only hearts and diamonds
        // come back, into the two drawers still empty.
        Take(_Graft_BlackHole, PlayingCard_ClubsAce);
        PutInDrawer_Quick(Wallet);
        PutInDrawer_Quick(PlayingCard_SpadesAce);
        ThrowAway(_Graft_BlackHole, isInitializationCall: false);
        Assert.Equal([Wallet, PlayingCard_SpadesAce, PlayingCard_HeartsAce, PlayingCard_DiamondsAce], InDrawers);
        game.Step();
        Assert.False(DialogueScript.IsEnabled());
    }

    /// <summary>What it gave back would leave no room for the other charms.</summary>
    [Fact]
    public void A_black_hole_that_is_exchanged_fills_the_drawers_by_itself()
    {
        OpenDrawers();
        GameplayData.GraftLastCharm = _Graft_PockerDeck;
        Identifier[] aces = [PlayingCard_HeartsAce, PlayingCard_ClubsAce, PlayingCard_SpadesAce, PlayingCard_DiamondsAce];
        GameplayData.LastSurgeryCharmsMaterials_Set([.. aces]);
        foreach (var charm in new[] { Wallet, LuckyCat, HornChilyRed, _Graft_BlackHole })
            PutInDrawer_Quick(charm);
        // The other three charms are thrown out along with the hole, and the four aces take the
        // places that new charms would have had.
        DrawersScript.RerollCharmsIntoDrawers();
        Assert.Equal(aces, InDrawers);
        Assert.False(DialogueScript.IsEnabled());
    }

    [Fact]
    public void A_pack_holds_a_graft_that_is_not_there_yet()
    {
        OpenDrawers();
        for (var pack = 0; pack < 5; pack++)
            Take(_Graft_BoosterPack);
        // A graft that came twice counts once here, so four different ones are needed.
        Assert.Equal(4, InDrawers.Distinct().Count(static charm => IsGraftCharm(charm) && IsUnlocked(charm) && charm != _Graft_Apocalypse));
    }

    [Fact]
    public void The_trolley_doubles_restocks_or_crashes()
    {
        var outcomes = new Dictionary<long, int>();
        for (var time = 0; time < 200; time++)
        {
            GameplayData.StoreFreeRestocksSet(time % 2 == 0 ? 0 : 3);
            Take(_Graft_RWDCart);
            var restocks = GameplayData.StoreFreeRestocksGet();
            outcomes[restocks] = outcomes.GetValueOrDefault(restocks) + 1;
        }
        Assert.Equal([2, 6], outcomes.Keys.Order());
        // A hundred tries begin with 3 restocks. As 2 is the only other result, at most 97 times 6
        // means that at least three of them ended at 2.
        Assert.InRange(outcomes[6], 80, 97);
    }

    [Fact]
    public void Only_ordinary_charms_rise_again()
    {
        Take(_Graft_Resurrection, Wallet, WeirdClock, _666_Sloth, _999_Aureola, _Graft_Lust, LuckyCat);
        DrawersScript.Unlock(0);
        PutInDrawer_Quick(Stonks);
        // Stonks leaves through the reroll and not through ThrowAway, and must not turn up in the
        // queue below.
        Assert.Equal(1, DrawersScript.RerollCharmsIntoDrawers());
        foreach (var charm in new[] { LuckyCat, WeirdClock, _666_Sloth, _999_Aureola, _Graft_Lust, Wallet })
            ThrowAway(charm, isInitializationCall: false);
        var queue = new List<Identifier>();
        // Each call takes one identifier out until undefined marks the end. LuckyCat comes first
        // because it was thrown away first, although it was taken last.
        while (GameplayData.PowerupResurrection_GetNextPowerup(pop: true) is var charm && charm != undefined)
            queue.Add(charm);
        Assert.Equal([LuckyCat, Wallet], queue);
    }

    [Fact]
    public void Sin_doubles_all_and_takes_it_at_the_deadline_even_when_it_is_gone()
    {
        Take(_Graft_Sin);
        GameplayData.CoinsSet(10);
        GameplayData.ThriskTicketsSet(3);
        Round.Machine.OnRoundEnd!();
        ThrowAway(_Graft_Sin, isInitializationCall: false);
        Assert.Equal((20, 6), (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet()));
        SinReset_OnDeadlineEnd();
        Assert.Equal((0, 0), (GameplayData.CoinsGet(), GameplayData.ThriskTicketsGet()));
        GameplayData.CoinsSet(10);
        // What was owed has been taken by the first call, so this one leaves the new coins alone.
        SinReset_OnDeadlineEnd();
        Assert.Equal(10, GameplayData.CoinsGet());
    }

    [Fact]
    public void The_end_comes_at_once_and_its_charms_begin_the_next_run()
    {
        // More than a new run has room for, until the hotel stands there.
        PowerupScript.Identifier[] charms = [LuckyCat, HorseShoe, LuckyCatFat, Ankh, Calendar, FakeCoin, Hourglass, Megaphone, _Graft_BeachHotel];
        // The apocalypse goes last, when the nine others already lie on the table to be carried
        // over.
        Take([.. charms, _Graft_Apocalypse]);
        game.RunUntil(static () => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.death);
        game.FallIntoNextRun();
        game.InRoom();
        Assert.Equal(charms, list_EquippedNormal.Select(static charm => charm.identifier));
    }

    private static void OpenDrawers() => Array.Fill(DrawersScript.instance!.drawerIsUnlocked, true);
}
