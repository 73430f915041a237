/*
 * Plays spins that land on 666 or 999 with charms on the table, and checks what the charms pay,
 * count and forget. CallFor666 forces a 666, while Rig decides the grid for other spins. The
 * results are read from GameplayData, which belongs to the running game, so each test starts its
 * own game with a fixed seed. Several tests call the machine's events, such as OnRoundEnd,
 * directly instead of playing up to them.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;
using Kind = Quarnvale.SymbolScript.Kind;
using Pattern = Quarnvale.PatternScript.Kind;

namespace Quarnvale.Tests;

public sealed class SixesAndNinesCharmTests : IDisposable
{
    /// <summary>
    /// The grid is written as three rows of five symbols, with the three nines in the middle of the
    /// middle row.
    /// </summary>
    private const string Nines = "LCLCL T999T LCLCL";

    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        // Checked here so that each test also fails on an error that the game logged without
        // throwing.
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    /// <summary>
    /// The order on the table decides. With the book first, neither Rage nor Rosary counts the 666;
    /// with the book last, both have counted it before it is wiped away.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0)]
    [InlineData(true, 1, 1)]
    public void What_the_good_book_has_wiped_away_nobody_after_it_sees(bool isBookLast, int rage, int failures)
    {
        Take(isBookLast ? [_666_Rage, Rosary, HolyBible] : [HolyBible, _666_Rage, Rosary]);
        CallFor666();
        Assert.False(SlotMachineScript.Has666());
        Assert.Equal((rage, failures), (GameplayData.Powerup_Rage_666Counter, GameplayData.RndActivationFailsafe_Rosary));
    }

    [Fact]
    public void A_666_that_was_wiped_away_still_pays_those_who_live_on_it()
    {
        Take(HolyBible, HornDevil, BookOfShadows, Gabibbh, MysticalTomato, RitualBell, CrystalSkull, Baphomet);
        var triangle = GameplayData.Pattern_ValueOverall_Get(Pattern.triangle, includePowerups: false);
        var spins = new List<int>();
        for (var spin = 1; spin <= 4; spin++)
        {
            CallFor666();
            // A round here has 7 spins and the one just played leaves 6, so the rest is what the
            // charms gave. The gift shrinks from 3 to 0 over four calls.
            spins.Add(GameplayData.SpinsLeftGet() - 6);
        }
        Assert.Equal([3, 2, 1, 0], spins);
        // After four 666s the doubled multiplier stands at 2 to the 4th, which is 16, and the
        // repetitions at one for each 666.
        Assert.Equal((10, 16, 4, 12), (GameplayData.ExtraLuck_GetTotal(), GabibbhMultiplierGet(true), MysticalTomatoGetRepetitions(), GameplayData.StoreFreeRestocksGet()));
        // A diamond is worth 5 to begin with and triples each time: 5 * 3 * 3 * 3 * 3 = 405.
        Assert.Equal((16 * triangle, 5 * 81), (GameplayData.Pattern_ValueOverall_Get(Pattern.triangleInverted, false), GameplayData.Symbol_CoinsOverallValue_Get(Kind.diamond)));

        Round.Machine.OnRoundEnd!();
        // The end of the round takes back the multiplier, the repetitions and the diamond's value,
        // but the patterns keep their 16-fold value.
        Assert.Equal((1, 0, 5), (GabibbhMultiplierGet(true), MysticalTomatoGetRepetitions(), GameplayData.Symbol_CoinsOverallValue_Get(Kind.diamond)));
        Assert.Equal(16 * triangle, GameplayData.Pattern_ValueOverall_Get(Pattern.triangle, false));
    }

    /// <summary>A phone that never runs out of charges and a cat that likes dry spins can keep a round going for ever.</summary>
    [Fact]
    public void A_round_may_double_multipliers_as_often_as_it_likes()
    {
        Take(Gabibbh, _999_AdamsRibcage);
        CallFor666();
        // Puts nines in the middle row after the spin, so that the event below finds a 999 beside
        // the 666 that has been shown.
        Array.Fill(Round.Machine.lines[1], Kind.nine);
        for (var time = 1; time < 100; time++)
            Round.Machine.OnScoreEvaluationEnd!();
        // The spin has doubled the symbols once and the 99 calls double both multipliers, which
        // gives 2 to the 100th for symbols and 2 to the 99th for patterns. Such numbers need
        // BigInteger.
        var all = BigInteger.Pow(2, 100);
        Assert.Equal((all, all / 2), (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), GameplayData.AllPatternsMultiplierGet(considerPowerups: true)));
    }

    [Fact]
    public void A_skull_counts_what_other_charms_make_of_its_symbols()
    {
        Take(CrystalSkull);
        GameplayData.Powerup_PokerDeck_Mult = 2;
        Assert.Equal(10, GameplayData.Symbol_CoinsOverallValue_Get(Kind.diamond));
        CallFor666();
        // With the deck at 2 the diamond starts at 10 and grows fivefold with each 666, not
        // threefold as it does without the deck.
        Assert.Equal(50, GameplayData.Symbol_CoinsOverallValue_Get(Kind.diamond));
        CallFor666();
        Assert.Equal(250, GameplayData.Symbol_CoinsOverallValue_Get(Kind.diamond));
    }

    [Fact]
    public void The_pact_doubles_what_others_give()
    {
        GameplayData.ThriskTicketsSet(11);
        Take(Cigarettes, Pentacle, ThriskPet, Necronomicon, EvilDeal);
        game.BeginRound();
        Rig(() => ThreeLemons);
        // Three lemons pay 2 on a bare table, so these charms together raise the pay 96 times.
        Assert.Equal(192, game.Spin());
        Assert.Equal(9, GameplayData.SixSixSix_ChanceGet_AsPercentage(considerMaximum: true), 0.01f);

        GameplayData.DepositSet(1000);
        // These two join the charms taken above, so the pact is still on the table while interest
        // is worked out.
        Take(GrandmasPurse, Stonks);
        var paid = new List<BigInteger>();
        for (var round = 1; round <= 6; round++)
        {
            paid.Add(GameplayData.InterestEarnedHypotetically());
            Round.Machine.OnInterestEarnPost?.Invoke();
        }
        // The interest falls by 60 a round, which is 6 percent of the deposit of 1000. The event
        // is called by hand, so nothing is really paid out in between.
        Assert.Equal([540, 480, 420, 360, 300, 240], paid);
    }

    [Fact]
    public void A_cross_grows_each_time_it_stands_up_again_and_stays_as_it_was_left()
    {
        Take(Cross);
        var chance = GameplayData.SixSixSix_ChanceGet(considerMaximum: true);
        (int, float, float)[] expected = [(1, 0.03f, 180), (2, 0, 0), (2, 0.03f, 180)];
        // The first press turns the cross over and adds 0.03 to the chance of a 666. The second
        // sets it upright, which removes the malus and raises the multiplier to 2. The third turns
        // it over again and leaves the 2 untouched.
        foreach (var (multiplier, malus, degrees) in expected)
        {
            // Gives back the spent charges so that the next press can fire the cross again at
            // once.
            GameplayData.Powerup_ButtonChargesUsed_Reset(Cross, triggerRechargeAnimation: false);
            RedButtonScript.instance!.Press();
            Assert.Equal(multiplier, GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
            Assert.Equal(chance + malus, GameplayData.SixSixSix_ChanceGet(considerMaximum: true), 1e-6f);
            Assert.Equal(degrees, GetPowerup_Quick(Cross)!.meshRenderer!.Transform.LocalEulerAngles.Z);
        }
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        ThrowAway(Cross, isInitializationCall: false);
        Assert.Equal(1, GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
        Take(Cross);
        // The grown multiplier is stored apart from the table: it counts as 1 while the cross is
        // away and is 2 again when it returns.
        Assert.Equal(2, GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
    }

    [Fact]
    public void Every_999_is_remembered()
    {
        Take(_999_HolySpirit, _999_Eternity, _999_AdamsRibcage, _999_OphanimWheels, _999_EyeOfGod, Dice_4);
        game.BeginRound();
        var shown = Nines;
        // The lambda reads the variable at each spin, so giving it a new grid later changes what
        // the following spins show.
        Rig(() => shown);
        // New symbols are searched for patterns once more.
        GameplayData.RndActivationFailsafe_Dice4 = 3;
        GameplayData.RoundEarnedCoinsSet(60);
        // The round had already earned 60 coins, and the 999 pays that amount again and adds it to
        // the total of all 999 rewards.
        Assert.Equal((60, 60), (game.Spin(), GameplayData.NineNineNne_TotalRewardEarned_Get()));
        ThrowAway(Dice_4, isInitializationCall: false);
        // Dice_4 has been thrown away by now, so this covers only the 999 charms, each of which
        // must have received a modifier.
        Assert.All(list_EquippedNormal, static charm => Assert.NotEqual(Modifier.none, GameplayData.Powerup_Modifier_Get(charm.identifier)));
        Assert.Equal((1, 2, 1), (EternityRepetitionsCounterGet(), AdamsRibCage_PatternsMultiplierBonusGet(true), OphanimWheels_JackpotsBookedGet(false)));

        // The wheels come first and turn their jackpot into what the reels then show.
        var firings = Firings();
        shown = "LCLCL TBTBT LCLCL";
        game.Spin();
        Assert.Equal([_999_OphanimWheels], firings);
        game.Spin();
        // The one booked jackpot was used up by the spin before, so the second spin adds no firing
        // to the same list.
        Assert.Single(firings);

        GameplayData.NineNineNne_TotalRewardEarned_Set(1000);
        shown = "CLLLC LLCLL CLLLC";
        // The stored total was set to 1000, and the pay has to exceed it in the spin in which the
        // eye fires.
        Assert.True(game.Spin() > 1000);
        Assert.Contains(_999_EyeOfGod, firings);
        Round.Machine.OnRoundEnd!();
        Assert.Equal((0, 1), (EternityRepetitionsCounterGet(), AdamsRibCage_PatternsMultiplierBonusGet(true)));
    }

    [Fact]
    public void Two_fingers_bless_one_pattern_after_another_until_the_round_ends()
    {
        Take(_999_AngelHand);
        var patterns = GameplayData.PatternsAvailable_GetAll().Count;
        var firings = Firings();
        for (var press = 1; press <= 4; press++)
        {
            GameplayData.Powerup_ButtonChargesUsed_Reset(_999_AngelHand, triggerRechargeAnimation: false);
            RedButtonScript.instance!.Press();
            // Each of the first three presses adds one pattern. The fourth adds none and also
            // leaves no firing behind.
            Assert.Equal(patterns + Math.Min(press, 3), GameplayData.PatternsAvailable_GetAll().Count);
        }
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        Assert.Equal(3, firings.Count);
        Round.Machine.OnRoundEnd!();
        Assert.Equal(patterns, GameplayData.PatternsAvailable_GetAll().Count);
    }

    [Fact]
    public void A_burning_heart_spares_charges_at_least_every_third_time()
    {
        // Without the charm the answer is no and its random generator is not advanced, so asking
        // does not shift the later draws of a seeded run.
        Assert.False(SacredHeart_EvaluateNoChargeConsumption());
        Assert.Equal(0u, R.Rng_Powerup(_999_SacredHeart)!.stateIndex);
        Take(_999_SacredHeart);
        var inVain = 0;
        for (var press = 0; press < 100; press++)
        {
            // Counts the failures since the last success. It may reach 2 but not 3, so the third
            // try succeeds at the latest.
            inVain = SacredHeart_EvaluateNoChargeConsumption() ? 0 : inVain + 1;
            Assert.InRange(inVain, 0, 2);
        }
    }

    [Fact]
    public void Limbo_pays_now_and_asks_for_it_for_ever()
    {
        Take(_666_Limbo);
        var (debt, interest) = (GameplayData.DebtGet(), GameplayData.InterestRateGet());
        RedButtonScript.instance!.Press();
        Assert.Equal(interest + 10, GameplayData.InterestRateGet());
        Assert.InRange(GameplayData.DebtGet(), 2 * debt, 5 * debt);
        // The end of the deadline takes back the 10 points of interest, while the debt stays at
        // two to five times its old size.
        Limbo_ResetOnDeadlineEnd();
        Assert.Equal(interest, GameplayData.InterestRateGet());
        Assert.InRange(GameplayData.DebtGet(), 2 * debt, 5 * debt);
    }

    [Fact]
    public void Gluttony_eats_only_what_leaves_by_itself()
    {
        GameplayData.SixSixSix_CoinsLostTotal = 500;
        Take(_666_Gluttony, Ankh, LuckyCat, _666_Fraud);
        var coins = GameplayData.CoinsGet();
        // With a menu open, a charm that is thrown away pays nothing. Once the menu is closed, the
        // same call pays the 500 coins set above.
        ScreenMenuScript.Open(true, true, 0, ScreenMenuScript.Positioning.center, 0, "", ["No"], 1, false, [null]);
        ThrowAway(LuckyCat, isInitializationCall: false);
        Assert.Equal(coins, GameplayData.CoinsGet());
        ScreenMenuScript.Close(false);
        ThrowAway(Ankh, isInitializationCall: false);
        Assert.Equal(coins + 500, GameplayData.CoinsGet());

        // A fraud doesn't stay in a drawer.
        DrawersScript.Unlock(0);
        PutInDrawer_Quick(_666_Fraud);
        // The drawer stays empty because the fraud leaves the game instead, and that counts as
        // leaving by itself: another 500 coins make 1000.
        Assert.Null(GetDrawerPowerup(0));
        Assert.Equal(coins + 1000, GameplayData.CoinsGet());
    }

    [Fact]
    public void Rage_moves_the_deadline_once()
    {
        Take(_666_Rage);
        var rounds = GameplayData.RoundsLeftToDeadline();
        for (var spin = 1; spin <= 4; spin++)
        {
            CallFor666();
            // The third 666 adds a round before the deadline, and the fourth must not add another.
            Assert.Equal(rounds + (spin >= 3 ? 1 : 0), GameplayData.RoundsLeftToDeadline());
        }
    }

    [Fact]
    public void Revenge_comes_from_many_sides()
    {
        Take(_666_Lover1, _666_Lover2, _666_Heresy, _666_Violence, _666_Avarice, _666_Sloth);
        var chance = GameplayData.SixSixSix_ChanceGet(considerMaximum: true);
        Assert.Equal(0.015f + 0.03f + 0.03f + 0.02f, chance, 1e-6f);
        // The order of the symbols by chance has to be up to date here, because one part of the
        // modifier chance depends on it: 0.2 for the lemon and nothing for the seven.
        GameplayData.SymbolsChanceList_Order();
        foreach (var (kind, sloth) in new[] { (Kind.lemon, 0.2f), (Kind.seven, 0) })
            Assert.Equal(0.05f + 0.05f + 2 * chance + sloth, GameplayData.Symbol_ModifierChance_Get(kind, SymbolScript.Modifier.Revenge), 1e-6f);
        // The chance above is 0.095 and counts twice for Revenge, so the lemon comes to 0.05 +
        // 0.05 + 0.19 + 0.2 = 0.49 and the seven to 0.29.
        Assert.Equal(0.2f, GameplayData.Symbol_ModifierChance_Get(Kind.bell, SymbolScript.Modifier.Interest), 1e-6f);
    }

    /// <summary>One spin of a new round that lands on 666.</summary>
    private void CallFor666()
    {
        GameplayData.DebtIndexSet(2);
        GameplayData.Powerup_PossessedPhone_TriggersCount_Set(1);
        // An idle machine only has its spins set back to 7, so repeated calls stay in the same
        // round and the charms' bonuses can add up. BeginRound is needed just when the machine is
        // not idle.
        if (SlotMachineScript.StateGet() == SlotMachineScript.State.idle)
            GameplayData.SpinsLeftSet(7);
        else
            game.BeginRound();
        game.Spin();
        // This stays true even when a charm has wiped the 666 away, and it stops a test whose spin
        // never landed on one.
        Assert.True(SlotMachineScript.HasShown666());
    }
}
