namespace Quarnvale;

/// <remarks>The debt of each deadline, and what paying it brings.</remarks>
public sealed partial class GameplayData
{
    /// <summary>Number of the current deadline, from 0.</summary>
    public static BigInteger DebtIndexGet() => Instance?.debtIndex ?? DEBT_INDEX_DEFAULT;

    public static void DebtIndexSet(BigInteger value) => Instance?.debtIndex = value;

    public static void DebtIndexAdd(BigInteger value) => DebtIndexSet(DebtIndexGet() + value);

    public static BigInteger DebtGet() => Instance is null ? debtsInRange[0] : DebtGetExt(DebtIndexGet());

    public static BigInteger DebtGetExt(BigInteger debtIndex)
    {
        if (Instance is null)
            return 1000;

        var card = RunModifier_GetCurrent();
        var hardcore = Data.GameData.RunModifier_HardcoreMode_Get(card) ? HardcoreMode_GetDebtIncreasePercentage() : 0;
        var facts = new DebtFacts(
            debtIndex, DebtOutOfRangeMultiplier_Get(), PowerupScript.SkeletonPiecesDebtIncreasePercentage(), card, hardcore,
            Powerup_Limbo_PercIncr, Powerup_ExoticMatter_DeadlineMult);

        // Asked several times a frame, and each product of large numbers takes memory.
        if (_lastDebt.Facts != facts)
            _lastDebt = (facts, Debt(facts));
        return _lastDebt.Debt;

        // Whole coins after every step, not once at the end.
        static BigInteger Debt(DebtFacts facts)
        {
            var debt = AreWeOverTheDebtRange(facts.Index)
                ? debtsInRange[^1] * facts.BeyondTable
                : debtsInRange[(int)BigInteger.Max(facts.Index, 0)];
            debt = debt * facts.SkeletonPercent / 100;
            if (facts.Card == RunModifierScript.Identifier.extraPacks)
                debt /= 2;
            else if (facts.Card == RunModifierScript.Identifier.bigDebt)
                debt *= 2;
            debt = debt * (100 + facts.HardcorePercent) / 100;
            debt = debt * facts.LimboPercent / 100;
            return BigInteger.Max(debt * facts.ExoticMatter, 1);
        }
    }

    public static BigInteger DebtMissingGet() =>
        Instance is null ? debtsInRange[0] : BigInteger.Max(DebtGet() - DepositGet(), 0);

    /// <summary>Whether the deadline lies beyond the table of debts.</summary>
    public static bool AreWeOverTheDebtRange(BigInteger debtIndex) => Instance is null || debtIndex >= debtsInRange.Length;

    /// <summary>How far the deadline lies past the last debt of the table.</summary>
    public static BigInteger DebtOutOfRangeIndexAmmount(BigInteger debtIndex) =>
        Instance is null ? 0 : BigInteger.Max(debtIndex - (debtsInRange.Length - 1), 0);

    public static BigInteger DebtOutOfRangeMultiplier_Get() => Instance?.debtOutOfRangeMult ?? DEBT_OUT_OF_RANGE_MULTIPLIER_DEFAULT;

    public static void DebtOutOfRangeMultiplier_Set(BigInteger value) => Instance?.debtOutOfRangeMult = value;

    public static BigInteger HardcoreMode_GetDebtIncreasePercentage() => 25 * BigInteger.Max(DebtIndexGet(), 0);

    public static BigInteger DeadlineReward_CoinsGet() => DeadlineReward_CoinsGet(DebtIndexGet());

    /// <summary>Three spins at the price of the next deadline.</summary>
    public static BigInteger DeadlineReward_CoinsGet(BigInteger currentDebtIndex) =>
        Instance is null ? 0 : 3 * SpinCostGet_Single(BigInteger.Max(currentDebtIndex, 0) + 1);

    public static long DeadlineReward_ThriskTickets(int extraRounds) =>
        ThriskTickets_BonusRoundsLeft_Get() * extraRounds * PowerupScript.EvilDealBonusMultiplier();

    /// <summary>What charms add. A preview asks before the deadline has moved on, with <paramref name="rewardTime"/> false.</summary>
    public static long DeadlineReward_ThriskTickets_Extras(bool rewardTime)
    {
        var tickets = PowerupScript.ThriskPotTicketsBonus(true, rewardTime) + PowerupScript.ModifiedPowerups_GetTicketsBonus();
        if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Good_Tickets, true))
            tickets += 3;
        return PowerupScript.EvilDealBonusMultiplier() * tickets;
    }

    public static bool SkeletonIsCompletedGet() => Instance?.skeletonIsCompleted ?? false;

    public static void SkeletonIsCompletedSet() => Instance?.skeletonIsCompleted = true;

    /// <summary>All that a debt depends on.</summary>
    private readonly record struct DebtFacts(
        BigInteger Index, BigInteger BeyondTable, int SkeletonPercent, RunModifierScript.Identifier Card, BigInteger HardcorePercent,
        BigInteger LimboPercent, BigInteger ExoticMatter);
}
