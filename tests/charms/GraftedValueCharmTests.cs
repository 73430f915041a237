/*
 * Measures what grafted charms do to the worth of symbols and patterns, to luck and to chances.
 * Worth reads the lemon's value and both multipliers anew at each use, so a test can compare them
 * before and after a charm acts. Some tests call the machine's events directly, which is enough
 * for charms that only listen; others begin a round and spin reels that Rig has fixed. Where a
 * charm is thrown away before the last check, the test shows whether its effect stays or goes with
 * it.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;
using Kind = Quarnvale.SymbolScript.Kind;
using Modifier = Quarnvale.SymbolScript.Modifier;

namespace Quarnvale.Tests;

public sealed class GraftedValueCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    private static (BigInteger Lemon, BigInteger Symbols, BigInteger Patterns) Worth => (
        GameplayData.Symbol_CoinsOverallValue_Get(Kind.lemon),
        GameplayData.AllSymbolsMultiplierGet(considerPowerups: true),
        GameplayData.AllPatternsMultiplierGet(considerPowerups: true));

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void Messes_and_empty_rounds_raise_the_whole_run()
    {
        Take(_Graft_GarbageS, _Graft_GarbageS, _Graft_GarbageM, _Graft_GarbageL, _Graft_GarbageL);
        Assert.Equal((6, 2, 3), Worth);
        Take(_Graft_Manglev);
        // This round ends without coins and doubles both multipliers. The next one has earned a
        // coin and leaves them alone, or they would reach 8 and 12.
        Round.Machine.OnRoundEnd!();
        GameplayData.RoundEarnedCoinsSet(1);
        Round.Machine.OnRoundEnd!();
        ThrowAway(_Graft_Manglev, isInitializationCall: false);
        Assert.Equal((6, 4, 6), Worth);
    }

    [Fact]
    public void The_platinum_record_plays_every_second_spin()
    {
        Take(_Graft_PlatinumDisc);
        var played = new List<_PlatRecEffect>();
        for (var spin = 0; spin < 40; spin++)
        {
            Round.Machine.OnSpinPreLuckApplication!();
            played.Add(PlatinumRecord_GetThisSpinEffect());
            Assert.Equal(spin % 2 == 0, played[spin] == _PlatRecEffect.nothing);
        }
        Assert.Equal(4, played.Distinct().Count());

        game.BeginRound();
        // Handlers run in the order they were added, so this one comes after the charm's own and
        // overrides the effect it chose.
        Round.Machine.OnSpinPreLuckApplication += static () => _platRec_SpinEffect = _PlatRecEffect.zigZag;
        game.Spin();
        var lines = Round.Grid.Split(' ');
        // These are the eight cells whose row and column add up to an even number; they must all
        // show one symbol, whichever it is.
        Assert.Single(string.Concat(lines[0][0], lines[0][2], lines[0][4], lines[1][1], lines[1][3], lines[2][0], lines[2][2], lines[2][4]).Distinct());
    }

    [Fact]
    public void Three_in_one_wear_out_unless_they_rest_in_a_drawer()
    {
        Array.Fill(DrawersScript.instance!.drawerIsUnlocked, true);
        Take(_Graft_Amalgama);
        for (var round = 0; round < 12; round++)
            Round.Machine.OnRoundEnd!();
        Assert.Equal(18, AmalgamaPercentageLeft(considerEquippedState: true));
        PutInDrawer_Quick(_Graft_Amalgama);
        Take(_Graft_Amalgama);
        for (var round = 0; round < 30; round++)
            Round.Machine.OnRoundEnd!();
        Assert.False(IsEquipped_Quick(_Graft_Amalgama));
    }

    [Fact]
    public void The_black_chili_burns_until_the_round_ends_or_it_leaves()
    {
        Take(_Graft_BlackPepper);
        // The first pass ends the fire with the round, the second by throwing the charm away. The
        // second also shows that it can catch fire again after a round.
        for (var time = 0; time < 2; time++)
        {
            for (var spin = 0; spin < 15; spin++)
                Round.Machine.OnSpinPreLuckApplication!();
            Assert.True(GameplayData.LuckGet() >= 3);
            if (time == 0)
                Round.Machine.OnRoundEnd!();
            else
                ThrowAway(_Graft_BlackPepper, isInitializationCall: false);
            Assert.Equal(0, GameplayData.LuckGet());
        }
    }

    [Fact]
    public void Patterns_feed_the_cosmic_cat_and_the_old_sigil()
    {
        Take(_Graft_CosmicCat, _Graft_OldOnesSigil);
        GameplayData.DepositSet(30);
        game.BeginRound();
        var grid = FifteenLemons;
        // The lambda reads the variable in each spin, so a new value for grid changes the reels
        // without rigging them again.
        Rig(() => grid);
        Assert.Equal(80 + 2, game.Spin());
        Assert.Equal((15, 0.11f), Chances());
        grid = ThreeLemons;
        Assert.Equal(2, game.Spin());
        Assert.Equal((15, 0.11f), Chances());
        grid = "LCTB7 T666B LCTB7";
        game.Spin();
        Round.Machine.OnRoundEnd!();
        Assert.Equal((10, 0.1f), Chances());

        static (float, float) Chances() =>
            (CosmicCat_PercentageBonus(considerEquippedState: true), OldOnesSigils_RisingModifierBonus(considerEquippedState: true));
    }

    [Fact]
    public void The_cat_plays_with_the_third_dry_spin()
    {
        Take(_Graft_CatToy);
        game.BeginRound(spins: 5);
        Rig(() => Nothing);
        var left = new List<int>();
        for (var spin = 0; spin < 4; spin++)
        {
            game.Spin();
            left.Add(GameplayData.SpinsLeftGet());
        }
        // The fourth spin used up one lucky spin and brought two more.
        Assert.Equal([4, 3, 4, 5], left);
        // The third spin goes from 3 to 2 and gets two more, the fourth from 4 to 3 and gets two
        // again. Lucky spins are thus 2 after the third and 2 - 1 + 2 after the fourth.
        Assert.Equal(3, GameplayData.Powerup_CatToy_LuckySpins);
    }

    /// <summary>
    /// The first three rows are the first, middle and last of three rounds. In the fourth the only
    /// round is first and last at once and gets both the repetition and the luck.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 1, 0, true, 0)]
    [InlineData(2, 3, 0, 0, true, 0)]
    [InlineData(3, 3, 0, 4, false, 0.3f)]
    [InlineData(1, 1, 1, 4, true, 0.3f)]
    public void Fingers_and_lovers_know_the_first_and_the_last_round(
        int round, int rounds, int repetitions, int luck, bool endsWith666, float revenge)
    {
        Take(_Graft_FingersHamsa, _Graft_Lust);
        GameplayData.SpinsLeftSet(0);
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundDeadlineTrail_AtDeadlineBegin_Get() + round);
        GameplayData.DeadlineRoundsIncrement_Set(GameplayData.RoundDeadlineTrail_AtDeadlineBegin_Get() + rounds);
        Assert.Equal(
            (repetitions, luck, endsWith666, revenge),
            (TenFingersHamsa_Repetitions(), TenFingersHamsa_Luck(), Lust_SixSixSixTime(), Lust_RevengeModChance()));
    }

    [Fact]
    public void The_trophy_gilds_a_spin_at_the_latest_after_three_others()
    {
        Take(_Graft_FirstPlaceTrophy);
        // With the counter already at 3, the next spin must be gilded, and the lemon is worth 4
        // instead of 2.
        GameplayData.Powerup_FirstPlaceTrophy_Failsafe = 3;
        game.BeginRound();
        Rig(() => ThreeLemons);
        game.Spin();
        Assert.Equal((4, true), (Worth.Lemon, FirstPlaceTrophyEnabled()));
        ThrowAway(_Graft_FirstPlaceTrophy, isInitializationCall: false);
        Assert.False(FirstPlaceTrophyEnabled());
    }

    [Fact]
    public void Four_aces_want_all_seven_symbols_in_one_round()
    {
        Take(_Graft_PockerDeck);
        game.BeginRound();
        // Only L, T and 7 stand three in a row here, so the round must not raise the lemon.
        var grid = "LLLCC CTTTB 77766";
        Rig(() => grid);
        game.Spin();
        Round.Machine.OnRoundEnd!();
        PokerDeck_Reset();
        Assert.Equal(2, Worth.Lemon);
        // The lines bring L, C and T, then B, D and $, and at last 7: all seven kinds over three
        // spins of the same round.
        foreach (var next in new[] { "LLLTB CCCBT TTTDD", "BBBLC DDDCL $$$TT", "777LC LCLCT TBTBL" })
        {
            grid = next;
            game.Spin();
        }
        Round.Machine.OnRoundEnd!();
        ThrowAway(_Graft_PockerDeck, isInitializationCall: false);
        Assert.Equal(4, Worth.Lemon);
    }

    [Fact]
    public void The_emperor_counts_the_grafts_and_the_potion_favours_one_symbol()
    {
        Take(_Graft_MadEmperor);
        // The emperor itself is the first graft and gives 0.1, shared by seven symbols; with the
        // potion and _Graft_Lust there are three, hence 0.3 below.
        Assert.Equal(0.1f / 7, GameplayData.Symbol_ModifierChance_Get(Kind.lemon, Modifier.SMult), 0.0001f);
        Take(_Graft_MagicPotion, _Graft_Lust);
        Assert.Equal(0.3f / 7, GameplayData.Symbol_ModifierChance_Get(Kind.lemon, Modifier.SMult), 0.0001f);

        var favoured = new HashSet<Kind>();
        for (var deadline = 0; deadline < 20; deadline++)
        {
            MagicPotion_Reroll(considerEquippedState: true);
            // Single throws unless exactly one symbol has the raised chance, so this is checked
            // again after each of the twenty rerolls.
            favoured.Add(GameplayData.SymbolsAvailable_GetAll(sanityCheck: true).Single(static kind => MagicPotion_SymbolChanceIncr(kind) == 3.2f));
        }
        Assert.True(favoured.Count > 3);
    }

    [Fact]
    public void In_glass_modifiers_double_what_they_added_to()
    {
        Identifier[] charms = [Wallet, ThriskPet, Stonks];
        Take(charms);
        foreach (var charm in charms)
            GameplayData.Powerup_Modifier_Set(charm, PowerupScript.Modifier.symbolMultiplier, true);
        RefreshPlacementAll();
        var before = Worth.Symbols;
        Take(_Graft_GradedCard);
        // The three modifiers had added 2 each, 6 in all. The graded card drops that sum and
        // doubles once for each of them, which makes 2 * 2 * 2 = 8.
        Assert.Equal((before - 6) * 8, Worth.Symbols);
    }
}
