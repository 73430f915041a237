namespace Quarnvale;

/// <remarks>Coins in hand, at the ATM and won in the round.</remarks>
public sealed partial class GameplayData
{
    /// <summary>From here on a debt is divided as a whole number.</summary>
    private const int LargeDebt = int.MaxValue / 2;

    public static BigInteger CoinsGet() => Instance?.coins ?? COINS_INITIAL;

    public static void CoinsSet(BigInteger value) => Instance?.coins = BigInteger.Max(value, 0);

    public static void CoinsAdd(BigInteger value, bool addToStats)
    {
        CoinsSet(CoinsGet() + value);
        if (addToStats && value > 0)
            Stats_CoinsEarned_Add(value);
    }

    public static BigInteger DepositGet() => Instance?.depositedCoins ?? COINS_DEPOSITED_INITIAL;

    public static void DepositSet(BigInteger value) => Instance?.depositedCoins = BigInteger.Max(value, 0);

    public static void DepositAdd(BigInteger value) => DepositSet(DepositGet() + value);

    public static bool HasDepositedSomething() => DepositGet() > COINS_DEPOSITED_INITIAL;

    /// <summary>
    /// What the ATM proposes to take next: a twentieth of the debt, or what is there or missing, but rather less than so
    /// much that the big bet of the next round can't be paid.
    /// </summary>
    public static BigInteger NextDepositAmmountGet(bool forceDefault)
    {
        var debt = DebtGet();
        var twentieth = debt > LargeDebt ? debt / 20 : (int)MathF.Floor(debt.CastToInt() / 20f);
        if (forceDefault)
            return twentieth;

        var coins = CoinsGet();
        var missing = DebtMissingGet();
        var amount = twentieth;
        if (coins > 0 && coins < twentieth && coins < missing)
            amount = coins;
        else if (missing < twentieth)
            amount = missing;

        if (RoundsLeftToDeadline() < 1)
            return amount;
        var spin = SpinCostGet_Single();
        var bigBet = SpinCostMax_Get();
        if (amount <= spin || coins - amount >= bigBet)
            return amount;
        return coins > bigBet ? coins - bigBet : spin;
    }

    /// <summary>May be negative: a 666 takes more than a round has brought.</summary>
    public static BigInteger RoundEarnedCoinsGet() => Instance?.roundEarnedCoins ?? 0;

    public static void RoundEarnedCoinsSet(BigInteger value) => Instance?.roundEarnedCoins = value;

    public static void RoundEarnedCoinsAdd(BigInteger value) => RoundEarnedCoinsSet(RoundEarnedCoinsGet() + value);

    public static void RoundEarnedCoinsReset() => RoundEarnedCoinsSet(0);
}
