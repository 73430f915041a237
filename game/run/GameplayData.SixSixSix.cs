/*
 * Keeps the run's record of sixes: whether the last round had them, and how many coins they have
 * cost. Both properties read and write the current run, fall back to false or 0 when there is
 * none, and drop a write in that case. GameplayMaster reads the chance as a percentage from here
 * for its unlocks.
 */
namespace Quarnvale;

/// <summary>The sixes that take coins away, and when they come.</summary>
public sealed partial class GameplayData
{
    public static bool LastRoundHad666Or999
    {
        get => Instance?._lastRoundHadA666 ?? false;
        set
        {
            if (Instance is { } run)
                run._lastRoundHadA666 = value;
        }
    }

    public static BigInteger SixSixSix_CoinsLostTotal
    {
        get => Instance?._sixSixSix_CoinsLostTotal ?? 0;
        set
        {
            // The total can't go below zero: writing -5 stores 0, and writing 5 stores 5.
            if (Instance is { } run)
                run._sixSixSix_CoinsLostTotal = BigInteger.Max(value, 0);
        }
    }

    public static BigInteger SixSixSix_GetMinimumDebtIndex() => _666_MINIMUM_DEBT_INDEX;

    public static BigInteger SuperSixSixSix_GetMinimumDebtIndex() => 666;

    public static float SixSixSix_ChanceGet(bool considerMaximum) => 0;

    /// <summary>
    /// CheckUnlocks compares this with whole percentages such as 7 and 10, so the scale is 0 to 100
    /// and not 0 to 1.
    /// </summary>
    public static float SixSixSix_ChanceGet_AsPercentage(bool considerMaximum) => 0;

    public static int SixSixSix_GetSpinCount(bool updateValues) => 0;

    public static int SixSixSix_SuppressedSpinsGet() => 0;

    public static void SixSixSix_SuppressedSpinsSet(int value) { }

    public static int Powerup_PossessedPhone_TriggersCount_Get() => 0;

    public static void Powerup_PossessedPhone_TriggersCount_Set(int value) { }

    public static int SixSixSix_BookedSpinGet() => -1;

    public static void SixSixSix_BookedSpinSet(int targetSpinsLeft) { }

    public static BigInteger SymbolModifier_Revenge_CoinsRewardGet() => 0;

    public static void OBSOLETE_SixSixSix_IncrementChanceManual(float ammount) { }

    public static void OBSOLETE_SixSixSix_IncrementChance() { }
}
