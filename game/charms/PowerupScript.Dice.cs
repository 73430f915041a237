namespace Quarnvale;

/// <remarks>The dice: they throw again what was decided.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Dice_4 => new(
        Identifier.Dice_4, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_DICE_4")
    {
        Template = "Powerup Dice 4",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE4",
    };

    public static bool Dice4_TriggerTry() => false;

    private static void DiceD4_Reset() { }

    private static CatalogueEntry Dice_6 => new(
        Identifier.Dice_6, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_DICE_6")
    {
        Template = "Powerup Dice 6",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE6",
        Hears = [Hook.BeforeInterest(Dice6_TriggerTry)],
    };

    private static void Dice6_TriggerTry() { }

    private static void _Dice6_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void _Dice6_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static CatalogueEntry Dice_20 => new(
        Identifier.Dice_20, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_DICE_20")
    {
        Template = "Powerup Dice 20",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE20",
        Hears = [Hook.BeforeInterest(D20_Trigger)],
    };

    private static void D20_Trigger() { }

    private static void _Dice20_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void _Dice20_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule) { }
}
