/*
 * Builds the rows of three cards whose whole set-up is a handful of writes to GameplayData. The
 * steps run once, when OnRunModifierSet invokes OnSet, so the values written are the run's new
 * starting point and later changes build on them.
 */
namespace Quarnvale;

/// <remarks>Cards that change how long a deadline is, or how a run begins.</remarks>
public static partial class RunModifierScript
{
    private static CatalogueEntry SmallRoundsMoreRounds => new(
        Identifier.smallRoundsMoreRounds, Rarity.common, "SMALL_ROUNDS_MORE_ROUNDS", "Card Small Rounds More Rounds")
    {
        Face = CardFaces.SevenReels,
        OnSet = static () =>
        {
            // More rounds to a deadline, paid for with a single spin in each.
            GameplayData.DeadlineRoundsIncrement_Manual(4);
            GameplayData.MaxSpins_Set(1);
            GameplayData.ThriskTickets_BonusRoundsLeft_Set(2);
        },
    };

    private static CatalogueEntry OneRoundPerDeadline => new(
        Identifier.oneRoundPerDeadline, Rarity.common, "ONE_ROUND_PER_DEADLINE", "Card One Round Per Deadline")
    {
        Face = CardFaces.HugeReel,
        OnSet = static () =>
        {
            // The reverse bargain: one round, but with 21 spins, and 14 coins and 3 tickets in
            // advance.
            GameplayData.DeadlineRoundsIncrement_Set(1);
            GameplayData.MaxSpins_Set(21);
            GameplayData.CoinsAdd(14, addToStats: true);
            GameplayData.ThriskTicketsAdd(3, addToStats: true);
            // Added to the bonus that a bet already has, unlike in HeadStart, which overwrites it.
            GameplayData.ThriskTickets_BonusBigBet_Add(1);
            GameplayData.ThriskTickets_BonusLittleBet_Add(2);
        },
    };

    private static CatalogueEntry HeadStart => new(Identifier.headStart, Rarity.common, "HEAD_START", "Card Head Start")
    {
        Face = CardFaces.FistOfTickets,
        OnSet = static () =>
        {
            // The tickets come at once, and in return the ticket bonus of both bets is set to 0.
            GameplayData.ThriskTicketsAdd(10, addToStats: true);
            GameplayData.ThriskTickets_BonusBigBet_Set(0);
            GameplayData.ThriskTickets_BonusLittleBet_Set(0);
        },
    };
}
