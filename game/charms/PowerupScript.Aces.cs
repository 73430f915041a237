namespace Quarnvale;

/// <remarks>The four aces: each raises its symbols in its own way, and the run keeps that when the ace leaves.</remarks>
public sealed partial class PowerupScript
{
    private const int TicketsForClubs = 3;
    private const int AnimationsForSpades = 7;

    /// <summary>Each spin with 3 patterns or more raises lemons and cherries.</summary>
    private static CatalogueEntry PlayingCard_HeartsAce => new(
        Identifier.PlayingCard_HeartsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_HEART")
    {
        Template = "Powerup Ace Of Hearts",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_HEART",
        Hears = [Hook.PatternsScored(Trigger_AceOfHearts)],
    };

    private static void Trigger_AceOfHearts()
    {
        if (SlotMachineScript.GetPatternsCount() < 3)
            return;
        Raise(SymbolScript.Kind.lemon);
        Raise(SymbolScript.Kind.cherry);
        PlayTriggeredAnimation(Identifier.PlayingCard_HeartsAce);
    }

    /// <summary>Every third ticket spent on charms raises thrisks and bells. What is left over counts with the next purchase.</summary>
    private static CatalogueEntry PlayingCard_ClubsAce => new(
        Identifier.PlayingCard_ClubsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_CLUBS")
    {
        Template = "Powerup Ace Of Clubs",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_CLUBS",
        Tags = [("[ACE_CLUBS_TICKETS]", static () => (3 - GameplayData.Powerup_AceOfClubs_TicketsSpentGet()).ToString())],
    };

    public static void ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(bool considerEquippedState, long ticketsToAdd)
    {
        if (!Counts(Identifier.PlayingCard_ClubsAce, considerEquippedState))
            return;
        var (times, left) = Math.DivRem(GameplayData.Powerup_AceOfClubs_TicketsSpentGet() + ticketsToAdd, TicketsForClubs);
        GameplayData.Powerup_AceOfClubs_TicketsSpentSet(left);
        Raise(SymbolScript.Kind.thrisk, times);
        Raise(SymbolScript.Kind.bell, times);
        for (; times > 0; times--)
            PlayTriggeredAnimation(Identifier.PlayingCard_ClubsAce);
    }

    /// <summary>Each spin with a pattern of 4 symbols or more raises diamonds and coins.</summary>
    private static CatalogueEntry PlayingCard_DiamondsAce => new(
        Identifier.PlayingCard_DiamondsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_DIAMONDS")
    {
        Template = "Powerup Ace Of Diamonds",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_DIAMONDS",
        Hears = [Hook.PatternsScored(Trigger_AceOfDiamonds)],
    };

    private static void Trigger_AceOfDiamonds()
    {
        if (!HasScored(symbolsAtLeast: 4))
            return;
        Raise(SymbolScript.Kind.diamond);
        Raise(SymbolScript.Kind.coins);
        PlayTriggeredAnimation(Identifier.PlayingCard_DiamondsAce);
    }

    /// <summary>Every seventh time that another charm is seen to do something at the machine raises sevens.</summary>
    private static CatalogueEntry PlayingCard_SpadesAce => new(
        Identifier.PlayingCard_SpadesAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
        "POWERUP_NAME_PLAYING_CARD_ACE_SPADES")
    {
        Template = "Powerup Ace Of Spades",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_SPADES",
        Tags = [("[ACE_SPADES_C_ACTIVATIONS]", static () => (7 - GameplayData.Powerup_AceOfSpades_ActivationsCounterGet()).ToString())],
    };

    public static void ClassicPlayingCards_AceOfSpades_ProcessActivation(bool considerEquippedState, Identifier powerupTriggered)
    {
        if (!Counts(Identifier.PlayingCard_SpadesAce, considerEquippedState) || powerupTriggered == Identifier.PlayingCard_SpadesAce
            || GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.gambling)
            return;
        var seen = GameplayData.Powerup_AceOfSpades_ActivationsCounterGet() + 1;
        for (; seen >= AnimationsForSpades; seen -= AnimationsForSpades)
        {
            Raise(SymbolScript.Kind.seven);
            PlayTriggeredAnimation(Identifier.PlayingCard_SpadesAce);
        }
        GameplayData.Powerup_AceOfSpades_ActivationsCounterSet(seen);
    }

    /// <summary>By the symbol's basic value, for the rest of the run.</summary>
    private static void Raise(SymbolScript.Kind kind, long times = 1) =>
        GameplayData.Symbol_CoinsValueExtra_Add(kind, times * GameplayData.Symbol_CoinsValue_GetBasic(kind));
}
