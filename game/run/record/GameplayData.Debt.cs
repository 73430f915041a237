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

        // Whole coins after every step, not once at the end.
        var debt = AreWeOverTheDebtRange(debtIndex)
            ? debtsInRange[^1] * DebtOutOfRangeMultiplier_Get()
            : debtsInRange[(int)BigInteger.Max(debtIndex, 0)];
        debt = debt * PowerupScript.SkeletonPiecesDebtIncreasePercentage() / 100;
        var card = RunModifier_GetCurrent();
        if (card == RunModifierScript.Identifier.extraPacks)
            debt /= 2;
        else if (card == RunModifierScript.Identifier.bigDebt)
            debt *= 2;
        if (Data.GameData.RunModifier_HardcoreMode_Get(card))
            debt = debt * (100 + HardcoreMode_GetDebtIncreasePercentage()) / 100;
        debt = debt * Powerup_Limbo_PercIncr / 100;
        return BigInteger.Max(debt * Powerup_ExoticMatter_DeadlineMult, 1);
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
}
