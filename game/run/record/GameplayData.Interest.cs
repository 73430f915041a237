namespace Quarnvale;

/// <remarks>Interest on the deposit. It accrues at the end of a round and waits at the ATM.</remarks>
public sealed partial class GameplayData
{
    private const float HighestInterestRate = 100f;

    /// <summary>Symbols with the Interest modifier scored in this round; one point of interest each.</summary>
    public static long SymbolModifier_Interest_Quantity
    {
        get => Instance?._symbModifier_Interest ?? 0;
        set => Instance?._symbModifier_Interest = value;
    }

    public static BigInteger InterestEarnedGet() => Instance?.interestEarned ?? COINS_INTEREST_EARNED_INITIAL;

    /// <summary>What one payment would bring now.</summary>
    public static BigInteger InterestEarnedHypotetically() =>
        Instance is null ? 0 : DepositGet() * (int)InterestRateGet() / 100;

    public static void InterestEarnedGrow() => InterestEarnedGrow_Manual(InterestEarnedHypotetically());

    public static void InterestEarnedGrow_Manual(BigInteger value)
    {
        if (Instance is { } run)
            run.interestEarned = BigInteger.Max(run.interestEarned + value, 0);
    }

    public static void InterestPickUp()
    {
        if (Instance is not { } run)
            return;
        CoinsAdd(run.interestEarned, addToStats: true);
        run.interestEarned = 0;
    }

    /// <summary>In percent, with everything that raises it.</summary>
    public static float InterestRateGet()
    {
        if (Instance is not { } run)
            return COINS_INTEREST_RATE;

        // Single precision, in this order: the sum is cut to whole percents.
        var rate = run.interestRate + PowerupScript.GrandmasPurse_ExtraInterestGet(true);
        rate = PowerupScript.StonksInterestBonusGet(true) + rate;
        rate += PowerupScript.ModifiedPowerups_GetInterestBonus();
        rate += Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Good_Interest, true) ? 5 : 0;
        rate += SymbolModifier_Interest_Quantity;
        rate += 10 * Powerup_Limbo_Counter;
        if (RunModifier_GetCurrent() == RunModifierScript.Identifier.interestsGrow)
            rate += (int)Math.Min(2L * DebtIndexGet().CastToInt(), 16);
        rate *= PowerupScript.EvilDealBonusMultiplier_Float();
        return Math.Clamp(rate, 0f, HighestInterestRate);
    }

    public static void InterestRateSet(float value) => Instance?.interestRate = Math.Clamp(value, 0f, HighestInterestRate);

    public static void InterestRateAdd(float value)
    {
        if (Instance is { } run)
            InterestRateSet(run.interestRate + value);
    }
}
