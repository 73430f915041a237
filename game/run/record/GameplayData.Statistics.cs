/*
 * Keeps the running totals of a run, such as triggered modifiers, restocks, play time and
 * earnings, as plain fields on Instance. Without a run the getters give 0 and the writers do
 * nothing. Some totals only go up by one per call, some are replaced by a value that the caller
 * worked out, and some take an amount and stop at zero.
 */
namespace Quarnvale;

/// <remarks>What happened in the run: for the last screen, and for charms that are unlocked by doing.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// The setter replaces the total. Counting with += reads first and then writes, so without a
    /// run it reads 0 and the write is dropped.
    /// </summary>
    public static long Stats_SixSixSix_SeenTimes
    {
        get => Instance?.sixSixSixSeen ?? 0;
        set => Instance?.sixSixSixSeen = value;
    }

    public static long Stats_ModifiedLemonTriggeredTimesGet() => Instance?.stats_ModifiedLemonTriggeredTimes ?? 0;

    public static void Stats_ModifiedLemonTriggeredTimesAdd() => Instance?.stats_ModifiedLemonTriggeredTimes += 1;

    public static long Stats_ModifiedCherryTriggeredTimesGet() => Instance?.stats_ModifiedCherryTriggeredTimes ?? 0;

    public static void Stats_ModifiedCherryTriggeredTimesAdd() => Instance?.stats_ModifiedCherryTriggeredTimes += 1;

    public static long Stats_ModifiedThriskTriggeredTimesGet() => Instance?.stats_ModifiedThriskTriggeredTimes ?? 0;

    public static void Stats_ModifiedThriskTriggeredTimesAdd() => Instance?.stats_ModifiedThriskTriggeredTimes += 1;

    public static long Stats_ModifiedBellTriggeredTimesGet() => Instance?.stats_ModifiedBellTriggeredTimes ?? 0;

    public static void Stats_ModifiedBellTriggeredTimesAdd() => Instance?.stats_ModifiedBellTriggeredTimes += 1;

    public static long Stats_ModifiedDiamondTriggeredTimesGet() => Instance?.stats_ModifiedDiamondTriggeredTimes ?? 0;

    public static void Stats_ModifiedDiamondTriggeredTimesAdd() => Instance?.stats_ModifiedDiamondTriggeredTimes += 1;

    public static long Stats_ModifiedCoinsTriggeredTimesGet() => Instance?.stats_ModifiedCoinsTriggeredTimes ?? 0;

    public static void Stats_ModifiedCoinsTriggeredTimesAdd() => Instance?.stats_ModifiedCoinsTriggeredTimes += 1;

    public static long Stats_ModifiedSevenTriggeredTimesGet() => Instance?.stats_ModifiedSevenTriggeredTimes ?? 0;

    public static void Stats_ModifiedSevenTriggeredTimesAdd() => Instance?.stats_ModifiedSevenTriggeredTimes += 1;

    /// <summary>
    /// A counter of its own, not the sum of those by kind. Adding to one of those leaves this one
    /// as it is, so whoever wants both must count both.
    /// </summary>
    public static long Stats_ModifiedSymbol_TriggeredTimesGet() => Instance?.stats_ModifiedSymbolTriggeredTimes ?? 0;

    public static void Stats_ModifiedSymbol_TriggeredTimesAdd() => Instance?.stats_ModifiedSymbolTriggeredTimes += 1;

    public static int Stats_RedButtonEffectiveActivations_Get() => Instance?.stats_RedButtonEffectiveActivationsCounter ?? 0;

    /// <summary>
    /// Stores the value as given, with no floor at zero as the restock setters have.
    /// </summary>
    public static void Stats_RedButtonEffectiveActivations_Set(int value) => Instance?.stats_RedButtonEffectiveActivationsCounter = value;

    /// <summary>Restocks that cost coins.</summary>
    public static long Stats_RestocksBoughtGet() => Instance?.stats_RestocksBoughtN ?? 0;

    /// <summary>
    /// Replaces the total, so a caller that counts must read it first. It does not touch the total
    /// of restocks performed, which is set separately.
    /// </summary>
    public static void Stats_RestocksBoughtSet(long value) => Instance?.stats_RestocksBoughtN = Math.Max(value, 0);

    /// <summary>All restocks, free ones too.</summary>
    public static long Stats_RestocksPerformedGet() => Instance?.stats_RestocksPerformed ?? 0;

    public static void Stats_RestocksPerformedSet(long value) => Instance?.stats_RestocksPerformed = Math.Max(value, 0);

    public static long Stats_PeppersBoughtGet() => Instance?.stats_PeppersBought ?? 0;

    public static void Stats_PeppersBoughtAdd() => Instance?.stats_PeppersBought += 1;

    public static long Stats_PlayTime_GetSeconds() => Instance?.stats_PlayTime_Seconds ?? 0;

    public static void Stats_PlayTime_AddSeconds(long seconds)
    {
        // The floor applies to the sum, not to the seconds passed in: 10 seconds and -15 leave 0,
        // while 100 and -30 leave 70.
        if (Instance is { } run)
            run.stats_PlayTime_Seconds = Math.Max(run.stats_PlayTime_Seconds + seconds, 0);
    }

    public static long Stats_DeadlinesCompleted_Get() => Instance?.stats_DeadlinesCompleted ?? 0;

    public static void Stats_DeadlinesCompleted_Add() => Instance?.stats_DeadlinesCompleted += 1;

    public static BigInteger Stats_CoinsEarned_Get() => Instance?.stats_CoinsEarned ?? 0;

    /// <summary>
    /// A negative amount lowers the total, down to 0 at the least. BigInteger grows as needed, so
    /// large earnings do not overflow here.
    /// </summary>
    public static void Stats_CoinsEarned_Add(BigInteger value)
    {
        if (Instance is { } run)
            run.stats_CoinsEarned = BigInteger.Max(run.stats_CoinsEarned + value, 0);
    }

    public static long Stats_TicketsEarned_Get() => Instance?.stats_TicketsEarned ?? 0;

    /// <summary>
    /// Works as for coins, but in a long: 3 tickets and -5 leave 0.
    /// </summary>
    public static void Stats_TicketsEarned_Add(long ammount)
    {
        if (Instance is { } run)
            run.stats_TicketsEarned = Math.Max(run.stats_TicketsEarned + ammount, 0);
    }

    public static long Stats_CharmsBought_Get() => Instance?.stats_CharmsBought ?? 0;

    public static void Stats_CharmsBought_Add() => Instance?.stats_CharmsBought += 1;
}
