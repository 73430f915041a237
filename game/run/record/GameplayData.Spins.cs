/*
 * Prices spins, works out how many the big and the small bet buy, and keeps the spin counters of
 * the current run. The price follows from the debt index; the big bet divides the coins by it, up
 * to the run's maximum, and the small bet takes half of those spins. Values live on Instance:
 * without a run the stored ones read as a default and writes are dropped. The Add methods go
 * through the matching Set, which holds the lower limit.
 */
namespace Quarnvale;

/// <remarks>The price of spins, the two bets, the spins left, and what the machine counts about them.</remarks>
public sealed partial class GameplayData
{
    public static int SpinsDoneInRound
    {
        get => Instance?.spinsDoneThisRound ?? 0;
        set => Instance?.spinsDoneThisRound = value;
    }

    public static long JackpotsScoredCounter
    {
        get => Instance?._jackpotsScoredCounter ?? 0;
        set => Instance?._jackpotsScoredCounter = value;
    }

    public static BigInteger SpinCostGet_Single() => SpinCostGet_Single(DebtIndexGet());

    /// <summary>
    /// Two coins per debt index, and that amount once more for each full five of the index, since
    /// the division drops the remainder. Index 4 gives 8 + 8 * 0 = 8, index 5 gives 10 + 10 * 1 =
    /// 20, index 10 gives 20 + 20 * 2 = 60. Index 0 would be free, so the floor of 1 also keeps the
    /// division in GetHypotehticalMaxSpinsBuyable from dividing by zero.
    /// </summary>
    public static BigInteger SpinCostGet_Single(BigInteger debtIndex)
    {
        var cost = 2 * debtIndex;
        cost += cost * (debtIndex / 5);
        return BigInteger.Max(cost, 1);
    }

    /// <summary>Spins that the big bet buys now.</summary>
    public static int GetHypotehticalMaxSpinsBuyable()
    {
        // Asked in every frame, and dividing large numbers takes memory.
        var (coins, cost, most) = (CoinsGet(), SpinCostGet_Single(), MaxSpins_Get());
        // The division is reached only when the coins don't cover the maximum, so its result lies
        // below most and the cast to int cannot overflow from riches. With a price of 20 and a
        // maximum of 7, 140 coins give 7 at once, and 130 coins give 6.
        return coins >= cost * most ? most : (int)(coins / cost);
    }

    /// <summary>Spins that the small bet buys now.</summary>
    public static int GetHypotehticalMidSpinsBuyable() => GetHypotehticalMaxSpinsBuyable() / 2;

    /// <summary>
    /// The price of the spins that can be paid for now, not of the run's full maximum: 6 affordable
    /// spins at 20 cost 120.
    /// </summary>
    public static BigInteger SpinCostMax_Get() => GetHypotehticalMaxSpinsBuyable() * SpinCostGet_Single();

    /// <summary>
    /// Halving rounds down before the price is applied, so 7 spins become 3, and a single
    /// affordable spin makes this 0.
    /// </summary>
    public static BigInteger SpinCostMid_Get() => GetHypotehticalMidSpinsBuyable() * SpinCostGet_Single();

    public static int MaxSpins_Get() => Instance?.maxSpins ?? 0;

    /// <summary>
    /// A run keeps a maximum of at least 1, so 0 from the getter means that there is no run.
    /// </summary>
    public static void MaxSpins_Set(int n) => Instance?.maxSpins = Math.Max(n, 1);

    public static void MaxSpins_Add(int n) => MaxSpins_Set(MaxSpins_Get() + n);

    public static int SpinsLeftGet() => Instance?.spinsLeft ?? 0;

    public static void SpinsLeftSet(int n) => Instance?.spinsLeft = Math.Max(n, 0);

    public static void SpinsLeftAdd(int n) => SpinsLeftSet(SpinsLeftGet() + n);

    public static void SpinConsume() => SpinsLeftAdd(-1);

    public static int SpinsDoneInARun_Get() => Instance?.spinsDoneInARun ?? 0;

    public static void SpinsDoneInARun_Increment() => Instance?.spinsDoneInARun += 1;

    /// <summary>Spins on top of each bet. May be negative with charms; a bet still gives one spin.</summary>
    public static int ExtraSpinsGet(bool usePowerups)
    {
        if (Instance is not { } run)
            return 0;
        var spins = run.extraSpins;
        // The stored number alone, which ExtraSpinsAdd builds on.
        if (!usePowerups)
            return spins;
        // The charm effects add up and the sum has no floor: 1 stored spin with only
        // Bad_3LessSpins gives -2.
        spins += PowerupScript.CatTreatsBonusGet(true);
        if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Bad_2LessSpin, true))
            spins -= 2;
        if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Bad_3LessSpins, true))
            spins -= 3;
        if (Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Good_MoreSpins, true))
            spins += 2;
        return spins;
    }

    public static void ExtraSpinsSet(int n) => Instance?.extraSpins = Math.Max(n, 0);

    /// <summary>
    /// Reads without charms, because otherwise their bonus would be written into the run and then
    /// counted again at the next read.
    /// </summary>
    public static void ExtraSpinsAdd(int n) => ExtraSpinsSet(ExtraSpinsGet(false) + n);

    /// <summary>
    /// Without a run the last bet counts as small, and LastBet_IsBigGet, being the negation,
    /// agrees.
    /// </summary>
    public static bool LastBet_IsSmallGet() => Instance?.lastBetIsSmall ?? true;

    public static bool LastBet_IsBigGet() => !LastBet_IsSmallGet();

    public static void LastBet_IsSmallSet() => Instance?.lastBetIsSmall = true;

    public static void LastBet_IsBigSet() => Instance?.lastBetIsSmall = false;

    public static long SmallBetPickCount() => Instance?._smallBetsPickedCounter ?? 0;

    public static long BigBetPickCount() => Instance?._bigBetsPickedCounter ?? 0;

    public static void SmallAndBigBet_CountIncrease(int smallBet_AddThisNum, int bigBet_AddThisNum)
    {
        if (Instance is not { } run)
            return;
        run._smallBetsPickedCounter += smallBet_AddThisNum;
        run._bigBetsPickedCounter += bigBet_AddThisNum;
    }

    public static int SpinsWithoutReward_Get() => Instance?.spinsWithoutReward ?? 0;

    public static void SpinsWithoutReward_Increase() => Instance?.spinsWithoutReward += 1;

    public static void SpinsWithoutReward_Reset() => Instance?.spinsWithoutReward = 0;

    public static int ConsecutiveSpinsWithout5PlusPatterns_Get() => Instance?.spinsWithout5PlusPatterns ?? 0;

    public static void ConsecutiveSpinsWithout5PlusPatterns_Set(int n) => Instance?.spinsWithout5PlusPatterns = n;

    public static int ConsecutiveSpinsWithDiamondTreasureOrSeven_Get() => Instance?.consecutiveSpinsWithDiamTreasSevens ?? 0;

    public static void ConsecutiveSpinsWithDiamondTreasureOrSeven_Set(int n) => Instance?.consecutiveSpinsWithDiamTreasSevens = n;

    public static long SpinsWithAtLeast1Jackpot_Get() => Instance?._spinsWithAtleast1Jackpot ?? 0;

    public static void SpinsWithAtLeast1Jackpot_Set(long n) => Instance?._spinsWithAtleast1Jackpot = n;
}
