/*
 * Keeps the ticket balance and the stored bonuses for a little bet, a big bet and each round left,
 * none of them below 0. Bet bonuses are multiplied by the evil deal only when read, so the Add
 * methods start from the plain stored figure.
 */
namespace Quarnvale;

/// <remarks>Thrisk tickets, the second currency, and what a bet or an early payment brings in them.</remarks>
public sealed partial class GameplayData
{
    public static long ThriskTicketsGet() => Instance?.thriskTickets ?? THRISK_TICKETS_INITIAL;

    public static void ThriskTicketsSet(long value) => Instance?.thriskTickets = Math.Max(value, 0);

    /// <summary>
    /// The balance stops at 0: 3 tickets and -5 leave none. Statistics take only gains, so spending
    /// doesn't lower what was earned.
    /// </summary>
    public static void ThriskTicketsAdd(long value, bool addToStats)
    {
        ThriskTicketsSet(ThriskTicketsGet() + value);
        if (addToStats && value > 0)
            Stats_TicketsEarned_Add(value);
    }

    public static long ThriskTickets_BonusLittleBet_Get(bool considerPowerups) =>
        Instance is { } run ? run.thriskTickets_BonusFor_LittleBet * TicketFactor(considerPowerups) : 2;

    public static void ThriskTickets_BonusLittleBet_Set(long value) => Instance?.thriskTickets_BonusFor_LittleBet = Math.Max(value, 0);

    /// <summary>
    /// Reads without charms: with 1 stored and a factor of 2, adding 1 must store 2, not 3.
    /// </summary>
    public static void ThriskTickets_BonusLittleBet_Add(long value) =>
        ThriskTickets_BonusLittleBet_Set(ThriskTickets_BonusLittleBet_Get(false) + value);

    public static long ThriskTickets_BonusBigBet_Get(bool considerPowerups) =>
        Instance is { } run ? run.thriskTickets_BonusFor_BigBet * TicketFactor(considerPowerups) : 2;

    public static void ThriskTickets_BonusBigBet_Set(long value) => Instance?.thriskTickets_BonusFor_BigBet = Math.Max(value, 0);

    /// <summary>
    /// As for the little bet, the multiplied bonus must not be written back.
    /// </summary>
    public static void ThriskTickets_BonusBigBet_Add(long value) =>
        ThriskTickets_BonusBigBet_Set(ThriskTickets_BonusBigBet_Get(false) + value);

    /// <summary>For each round left when a deadline is paid early. The wolf eats it.</summary>
    public static long ThriskTickets_BonusRoundsLeft_Get()
    {
        // Hides the bonus without touching it; the stored figure counts again once the wolf is
        // gone.
        if (PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Wolf))
            return 0;
        return Instance?.thriskTickets_BonusFor_RoundsLeft ?? 2;
    }

    public static void ThriskTickets_BonusRoundsLeft_Set(long value) => Instance?.thriskTickets_BonusFor_RoundsLeft = Math.Max(value, 0);

    public static void ThriskTickets_BonusRoundsLeft_Add(long value)
    {
        // From the stored bonus: with the wolf on the table the getter says 0.
        if (Instance is { } run)
            ThriskTickets_BonusRoundsLeft_Set(run.thriskTickets_BonusFor_RoundsLeft + value);
    }

    public static bool ATMDeadline_RewardPickupMemo_MessageShownGet() => Instance?.atmDeadline_RewardPickupMemo_MessageShown ?? false;

    /// <summary>
    /// Goes one way: there is no argument to take the memo back.
    /// </summary>
    public static void ATMDeadline_RewardPickupMemo_MessageShownSet() => Instance?.atmDeadline_RewardPickupMemo_MessageShown = true;

    private static int TicketFactor(bool considerPowerups) => considerPowerups ? PowerupScript.EvilDealBonusMultiplier() : 1;
}
