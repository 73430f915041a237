namespace Quarnvale;

/// <remarks>The dice: they throw again what was decided.</remarks>
public sealed partial class PowerupScript
{
    // Dice_4

    public static bool Dice4_TriggerTry() => false;

    private static void DiceD4_Reset() { }

    // Dice_6

    private static void PFunc_Dice6_OnEquipped(PowerupScript powerup) { }

    private static void PFunc_Dice6_OnUnequipped(PowerupScript powerup) { }

    private static void Dice6_TriggerTry() { }

    private static void _Dice6_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void _Dice6_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    // Dice_20

    private static void PFunc_Dice20_OnEquipped(PowerupScript powerup) { }

    private static void PFunc_Dice20_OnUnequipped(PowerupScript powerup) { }

    private static void D20_Trigger() { }

    private static void _Dice20_CameraSet(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void _Dice20_CameraReset(PowerupTriggerAnimController.AnimationCapsule capsule) { }
}
