/*
 * Checks charms that act on multipliers, the red button's charges, rounds, restocks and offers.
 * Tests mostly call the game's hooks for deadlines, round ends and recharges directly, and play
 * spins where a grid matters. Multipliers reads the symbol and pattern totals together, with
 * equipped charms counted. What a charm has gathered is kept in static game data, apart from
 * whether it is on the table, and some tests take a charm away and back to show it.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class MultiplierCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void The_hourglass_turns_at_each_deadline_and_counts_only_on_the_table()
    {
        // Read before the hourglass is taken, since it uses up one place.
        var places = GameplayData.MaxEquippablePowerupsGet(considerPowerups: true);
        Take(Hourglass);
        Assert.Equal(places - 1, GameplayData.MaxEquippablePowerupsGet(considerPowerups: true));
        (int, int)[] expected = [(2, 1), (2, 2), (3, 2)];
        // The deadlines raise symbols and patterns in turn, from (1, 1) to (2, 1), (2, 2) and (3,
        // 2). Off the table they count for nothing, but the state is kept and applies again when
        // the charm returns.
        foreach (var multipliers in expected)
        {
            GameplayMaster.instance!.onDeadlineBonus_Late!();
            Assert.Equal(multipliers, Multipliers());
        }
        ThrowAway(Hourglass, isInitializationCall: false);
        Assert.Equal((1, 1), Multipliers());
        Take(Hourglass);
        Assert.Equal((3, 2), Multipliers());
    }

    [Fact]
    public void A_potted_thrisk_shares_out_tickets_by_debts_paid()
    {
        GameplayData.ThriskTicketsSet(10);
        GameplayData.DebtIndexSet(2);
        // The last argument matters: with 10 tickets and debt index 2 the share is 3, but 5 at
        // reward time. Index 0 gives nothing either way.
        Assert.Equal((3, 5), (ThriskPotTicketsBonus(false, rewardTime: false), ThriskPotTicketsBonus(false, rewardTime: true)));
        GameplayData.DebtIndexSet(0);
        Assert.Equal((0, 0), (ThriskPotTicketsBonus(true, rewardTime: false), ThriskPotTicketsBonus(false, rewardTime: true)));
    }

    [Theory]
    [InlineData(1, 5, 5)]
    [InlineData(2, 3, 6)]
    public void A_backwards_clock_stops_after_five_rounds_in_one_deadline(int activations, int presses, int rounds)
    {
        GameplayData.RedButtonActivationsMultiplierSet(activations);
        var before = GameplayData.RoundsLeftToDeadline();
        Take(WeirdClock);
        // The limit of five is looked at after a press, so a press can go beyond it. With two
        // activations, presses bring 2, 4 and 6 rounds: at 4 the clock is still there, at 6 it is
        // gone.
        for (var press = 1; press <= presses; press++)
        {
            Assert.True(IsEquipped_Quick(WeirdClock));
            // Gives the clock its charge back, so that each press can set it off again.
            GameplayData.Powerup_ButtonChargesUsed_Reset(WeirdClock, triggerRechargeAnimation: false);
            RedButtonScript.instance!.Press();
        }
        Assert.False(IsEquipped_Quick(WeirdClock));
        Assert.Equal(before + rounds, GameplayData.RoundsLeftToDeadline());
        Assert.True(WeirdClockActivationsLimitReached());
        WeirdClockDeadlineReset();
        Assert.False(WeirdClockActivationsLimitReached());
    }

    [Fact]
    public void Restocks_and_empty_spins_charge_the_red_button()
    {
        Take(ElectricityCounter, PotatoPower, SymbolInstant_Lemon, SymbolInstant_Bell, RingBell);
        GameplayData.Powerup_ButtonChargesUsed_ConsumeAllCharges(RingBell, affectAbsoluteCounter: true);
        // Three recharges bring the used charges of RingBell to 2, 1 and 0.
        for (var left = 2; left >= 0; left--)
        {
            ElectrcityCounter_TryRecharge();
            Assert.Equal(left, GameplayData.Powerup_ButtonChargesUsed_Get(RingBell));
        }
        RedButtonScript.instance!.Press();
        game.BeginRound();
        Rig(() => Nothing);
        int[] expected = [3, 2, 1];
        // Each quiet spin gives back one charge to both charms; SymbolInstant_Bell stays one
        // behind RingBell throughout.
        foreach (var used in expected)
        {
            game.Spin();
            Assert.Equal((used, used + 1), (GameplayData.Powerup_ButtonChargesUsed_Get(RingBell), GameplayData.Powerup_ButtonChargesUsed_Get(SymbolInstant_Bell)));
        }
    }

    [Fact]
    public void The_night_lily_is_worth_what_the_table_would_bring()
    {
        Take(DarkLotus, TheCollector, ThrisksLandPatch);
        // Noted before the round ends, because the bonus adds this resale value of the whole table
        // to the multiplier.
        var worth = DarkLotus_MultiplierBonus_Get(true);
        Assert.Equal(worth, list_EquippedNormal.Sum(static charm => charm.ResellValueGet()));
        Round.Machine.OnRoundEnd!();
        Assert.Equal((worth + 3 + 1, 1), Multipliers());
        GameplayData.Powerup_Modifier_Set(TheCollector, Modifier.gambler, true);
        // The modifier counts as soon as it is set, with no event in between.
        Assert.Equal(2, Multipliers().Patterns);
    }

    [Fact]
    public void The_trolley_and_the_bell_in_bloom_collect_free_restocks()
    {
        Take(ShoppingCart, ThriskBell, CrowBar);
        game.BeginRound();
        Rig(() => "TTTCL BBBLC LD$7L");
        game.Spin();
        // Called by hand in place of a deadline. The bell's share is two for each free restock
        // held, so 7 of them make 1 + 2 * 7.
        ShoppingCart_TriggerAtDeadlineBegin();
        Assert.Equal((7, 1 + 2 * 7), (GameplayData.StoreFreeRestocksGet(), Multipliers().Symbols));
    }

    [Fact]
    public void A_photo_album_offers_the_first_portraits_that_the_player_lacks()
    {
        // The album comes last, when two portraits are already on the table; the four offered are
        // the next ones, compared in order.
        Take(SymbolInstant_Lemon, SymbolInstant_Cherry, PhotoBook);
        Assert.Equal(
            [SymbolInstant_Thrisk, SymbolInstant_Bell, SymbolInstant_Diamond, SymbolInstant_Treasure],
            _photoBookPowerups.Select(static picture => picture!.identifier));
    }

    /// <summary>
    /// Symbols come first, patterns second. Both are BigInteger, so the compiler wouldn't notice
    /// expected values given the other way round.
    /// </summary>
    private static (BigInteger Symbols, BigInteger Patterns) Multipliers() =>
        (GameplayData.AllSymbolsMultiplierGet(considerPowerups: true), GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
}
