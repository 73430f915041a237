namespace Quarnvale;

/// <remarks>The dice: they throw again what was decided.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Now and then throws again every symbol that isn't part of a pattern: the machine asks when it has searched the reels.</summary>
    private static CatalogueEntry Dice_4 => new(
        Identifier.Dice_4, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_DICE_4")
    {
        Template = "Powerup Dice 4",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE4",
    };

    public static bool Dice4_TriggerTry()
    {
        // A jackpot uses up the luck, and stays as it is.
        if (!IsEquipped_Quick(Identifier.Dice_4)
            || !Fires(Identifier.Dice_4, ref GameplayData.Instance!._rndActivationFailsafe_Dice4, 0.3f, mostFailures: 3)
            || SlotMachineScript.HasJackpot())
            return false;
        PlayTriggeredAnimation(Identifier.Dice_4);
        return true;
    }

    /// <summary>Each round ends with a new store, for nothing.</summary>
    private static CatalogueEntry Dice_6 => new(
        Identifier.Dice_6, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_DICE_6")
    {
        Template = "Powerup Dice 6",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE6",
        Hears = [Hook.BeforeInterest(Dice6_TriggerTry)],
    };

    private static void Dice6_TriggerTry()
    {
        PlayTriggeredAnimation(Identifier.Dice_6, _Dice6_CameraSet, _Dice6_CameraReset);
        Sound.Play("SoundStoreBuy");
        StoreCapsuleScript.Restock(
            isFirstRestockOfDeadline: false, refreshPlacement: true, null, isLoadingFromFile: false, saveAfterRestock: false);
    }

    private static void _Dice6_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.Dice_6, capsule))
            _diceD6CameraPosition = TurnCamera(CameraController.PositionKind.Store);
    }

    private static void _Dice6_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.Dice_6, capsule))
            TurnCamera(_diceD6CameraPosition);
    }

    /// <summary>Each round ends with other charms in the drawers.</summary>
    private static CatalogueEntry Dice_20 => new(
        Identifier.Dice_20, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_DICE_20")
    {
        Template = "Powerup Dice 20",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE20",
        Hears = [Hook.BeforeInterest(D20_Trigger)],
    };

    private static void D20_Trigger()
    {
        if (DrawersScript.RerollCharmsIntoDrawers() > 0)
            PlayTriggeredAnimation(Identifier.Dice_20, _Dice20_CameraSet, _Dice20_CameraReset);
    }

    private static void _Dice20_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.Dice_20, capsule))
            _diceD20CameraPosition = TurnCamera(CameraController.PositionKind.DrawersAll);
    }

    private static void _Dice20_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.Dice_20, capsule))
            TurnCamera(_diceD20CameraPosition);
    }
}
