/*
 * Checks the arithmetic of coins, tickets, interest, debt, spin prices and deposits, and how large
 * amounts are written. Most tests set a few values through GameplayData or straight into the run's
 * record and compare one result, so the expected numbers depend on what a new Run starts with,
 * such as 13 coins. The rules under test are mostly about limits and rounding: amounts end at
 * zero, fractions are cut, and damaged factors don't lower a debt.
 */
using System.Diagnostics;

namespace Quarnvale.Tests;

public sealed class MoneyTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Amounts_stop_at_zero_and_only_gains_count()
    {
        GameplayData.CoinsAdd(5, addToStats: true);
        GameplayData.CoinsAdd(-20, addToStats: true);
        GameplayData.ThriskTicketsAdd(4, addToStats: true);
        GameplayData.ThriskTicketsAdd(-9, addToStats: true);
        GameplayData.RoundEarnedCoinsAdd(-3);
        Assert.Equal(0, GameplayData.CoinsGet());
        // The 13 coins at the start count as earned, so 13 and 5 make 18, and the loss of 20 takes
        // nothing from that. The tickets likewise reach 6 from 2 and 4.
        Assert.Equal(18, GameplayData.Stats_CoinsEarned_Get());
        Assert.Equal(0, GameplayData.ThriskTicketsGet());
        Assert.Equal(6, GameplayData.Stats_TicketsEarned_Get());
        // The round's own balance may fall below zero, unlike the coins themselves.
        Assert.Equal(-3, GameplayData.RoundEarnedCoinsGet());
    }

    /// <summary>
    /// The rate is cut to a whole percent, so 7.99 pays 70 on 1000. The growing card adds 2 points
    /// for each deadline, 13 percent at the third, but no more than 16 points, which makes 23 at
    /// the twelfth. The sum ends at 100 percent, so 95 pays 1000 and not 1110.
    /// </summary>
    [Theory]
    [InlineData(7.99f, RunModifierScript.Identifier.defaultModifier, 0, 70)]
    [InlineData(7f, RunModifierScript.Identifier.interestsGrow, 3, 130)]
    [InlineData(7f, RunModifierScript.Identifier.interestsGrow, 12, 230)]
    [InlineData(95f, RunModifierScript.Identifier.interestsGrow, 12, 1000)]
    public void Interest_is_paid_in_whole_percents(float rate, RunModifierScript.Identifier card, int deadline, int expected)
    {
        run.Record.runModifierPicked = card;
        GameplayData.InterestRateSet(rate);
        GameplayData.DebtIndexSet(deadline);
        GameplayData.DepositSet(1000);
        GameplayData.InterestEarnedGrow();
        GameplayData.InterestPickUp();
        Assert.Equal(13 + expected, GameplayData.CoinsGet());
        Assert.Equal(0, GameplayData.InterestEarnedGet());
    }

    /// <summary>
    /// A deadline below zero is charged like the first one, 75, even in hard mode. From row 9 on
    /// the amount is calculated beyond the table.
    /// </summary>
    [Theory]
    [InlineData(0, RunModifierScript.Identifier.defaultModifier, false, 75)]
    [InlineData(1, RunModifierScript.Identifier.bigDebt, false, 400)]
    [InlineData(1, RunModifierScript.Identifier.extraPacks, false, 100)]
    [InlineData(4, RunModifierScript.Identifier.defaultModifier, true, 25000)]
    [InlineData(8, RunModifierScript.Identifier.defaultModifier, false, 1000000)]
    [InlineData(9, RunModifierScript.Identifier.defaultModifier, false, 6000000)]
    [InlineData(-1, RunModifierScript.Identifier.defaultModifier, true, 75)]
    public void Debt_follows_the_table_the_card_and_the_mode(int deadline, RunModifierScript.Identifier card, bool hard, int expected)
    {
        run.Record.runModifierPicked = card;
        // The mode is stored for each card, so it has to be set for the very card that the run has
        // picked.
        Data.GameData.RunModifier_HardcoreMode_Set(card, hard);
        GameplayData.DebtIndexSet(deadline);
        Assert.Equal(expected, GameplayData.DebtGet());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-5)]
    public void The_debt_never_shrinks_whatever_a_file_says(int factor)
    {
        // Used as they are, these factors would make the debt zero or negative. After loading,
        // both the table row and the calculated one must come out as if the factors were 1.
        run.Record._powerupExoticMatter_DeadlineMult = run.Record._powerupLimbo_PercIncr = run.Record.debtOutOfRangeMult = factor;
        run.Load(run.Save());
        Assert.Equal((75, 6000000), ((int)GameplayData.DebtGet(), (int)GameplayData.DebtGetExt(9)));
    }

    [Fact]
    public void Each_step_of_the_debt_is_cut_to_whole_coins()
    {
        // The skeleton, the card and the hard mode each change the debt in turn. Cutting once at
        // the end instead of after each step could give a different whole number.
        PowerupScript.list_EquippedSkeleton.Add(new PowerupScript());
        run.Record.runModifierPicked = RunModifierScript.Identifier.extraPacks;
        Data.GameData.RunModifier_HardcoreMode_Set(RunModifierScript.Identifier.extraPacks, true);
        GameplayData.DebtIndexSet(2);
        Assert.Equal(523, GameplayData.DebtGet());
    }

    [Fact]
    public void Spins_cost_more_at_each_deadline()
    {
        // From the second deadline a spin costs twice the deadline's index, from index 5 four
        // times, from index 10 six times. Index 4 gives 8, but index 5 gives 20.
        Assert.Equal(
            [1, 2, 4, 6, 8, 20, 24, 28, 32, 36, 60],
            Enumerable.Range(0, 11).Select(deadline => (int)GameplayData.SpinCostGet_Single(deadline)));
        Assert.Equal(
            [6, 12, 18, 24, 60],
            Enumerable.Range(0, 5).Select(deadline => (int)GameplayData.DeadlineReward_CoinsGet(deadline)));
        // A new run's 13 coins are more than enough for the big bet of 7 spins and the middle one
        // of 3.
        Assert.Equal((7, 3), (GameplayData.GetHypotehticalMaxSpinsBuyable(), GameplayData.GetHypotehticalMidSpinsBuyable()));
    }

    /// <summary>The proposal leaves the next big bet payable where it can.</summary>
    [Theory]
    [InlineData(13, 30, 0, 3)]
    [InlineData(8, 30, 0, 1)]
    [InlineData(2, 30, 0, 1)]
    [InlineData(100, 74, 0, 1)]
    [InlineData(100, 0, 20, 300000)]
    public void The_ATM_proposes_a_deposit(int coins, int deposit, int deadline, int expected)
    {
        GameplayData.CoinsSet(coins);
        GameplayData.DepositSet(deposit);
        GameplayData.DebtIndexSet(deadline);
        // With 8 coins the big bet of 7 leaves 1 to deposit. With 2 the bet can't be saved anyway,
        // so 1 is proposed all the same, and with 74 of 75 paid only the missing coin. The forced
        // default ignores the purse, so 100 coins still give 300000.
        Assert.Equal(expected, GameplayData.NextDepositAmmountGet(forceDefault: deadline > 0));
    }

    [Fact]
    public void Huge_amounts_are_shown_at_once()
    {
        Assert.Equal("9.8765E+49996", Shown(new BigInteger(98765) * BigInteger.Pow(10, 49992)));
        Assert.Equal("1.0000E+50000", Shown(BigInteger.Pow(10, 50000)));
        Assert.Equal("-1.0000E+50000", Shown(-BigInteger.Pow(10, 50000)));
        // Five digits are shown, so the row of nines rounds up and must carry into the exponent.
        Assert.Equal("1.0000E+50000", Shown(BigInteger.Pow(10, 50000) - 1));
        Assert.Equal("1.0000E+012", Shown(1_000_000_000_000));
        // One below a million millions is the last amount written in full; from there on the
        // exponent form is used.
        Assert.Equal("999,999,999,999", Shown(999_999_999_999));

        // The number has about 95,000 digits. A hundred calls in 20 milliseconds are only possible
        // if the digits aren't all written out first.
        var huge = BigInteger.Pow(3, 200000);
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < 100; i++)
            huge.ToStringSmart();
        Assert.InRange(watch.ElapsedMilliseconds, 0, 20);
    }

    private static string Shown(BigInteger amount) => amount.ToStringSmart();
}
