namespace Quarnvale;

/// <remarks>The four aces: each raises its symbols in its own way.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry PlayingCard_HeartsAce => new(
        Identifier.PlayingCard_HeartsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_HEART")
    {
        Template = "Powerup Ace Of Hearts",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_HEART",
        Hears = [Hook.PatternsScored(Trigger_AceOfHearts)],
    };

    private static void Trigger_AceOfHearts() { }

    private static CatalogueEntry PlayingCard_ClubsAce => new(
        Identifier.PlayingCard_ClubsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_CLUBS")
    {
        Template = "Powerup Ace Of Clubs",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_CLUBS",
    };

    public static void ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(bool considerEquippedState, long ticketsToAdd) { }

    private static CatalogueEntry PlayingCard_DiamondsAce => new(
        Identifier.PlayingCard_DiamondsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_DIAMONDS")
    {
        Template = "Powerup Ace Of Diamonds",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_DIAMONDS",
        Hears = [Hook.PatternsScored(Trigger_AceOfDiamonds)],
    };

    private static void Trigger_AceOfDiamonds() { }

    private static CatalogueEntry PlayingCard_SpadesAce => new(
        Identifier.PlayingCard_SpadesAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_SPADES")
    {
        Template = "Powerup Ace Of Spades",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_SPADES",
    };

    public static void ClassicPlayingCards_AceOfSpades_ProcessActivation(bool considerEquippedState, Identifier powerupTriggered) { }
}
