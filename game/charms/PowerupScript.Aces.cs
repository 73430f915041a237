namespace Quarnvale;

/// <remarks>The four aces: each raises its symbols in its own way.</remarks>
public sealed partial class PowerupScript
{
    // PlayingCard_HeartsAce

    private static void PFunc_OnEquip_ClassicPlayingCard_AceOfHearts(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ClassicPlayingCard_AceOfHearts(PowerupScript powerup) { }

    private static void Trigger_AceOfHearts() { }

    // PlayingCard_ClubsAce

    public static void ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(bool considerEquippedState, long ticketsToAdd) { }

    // PlayingCard_DiamondsAce

    private static void PFunc_OnEquip_ClassicPlayingCard_AceOfDiamonds(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ClassicPlayingCard_AceOfDiamonds(PowerupScript powerup) { }

    private static void Trigger_AceOfDiamonds() { }

    // PlayingCard_SpadesAce

    public static void ClassicPlayingCards_AceOfSpades_ProcessActivation(bool considerEquippedState, Identifier powerupTriggered) { }
}
