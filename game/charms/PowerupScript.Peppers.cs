namespace Quarnvale;

/// <remarks>The chili peppers: sudden luck, and most of them burn out.</remarks>
public sealed partial class PowerupScript
{
    // HornChilyRed

    public static int RedPepper_ActivationsLeft() => 0;

    private static void PFunc_OnEquip_SpicyPepper_Red(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_SpicyPepper_Red(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_SpicyPepper_Red(PowerupScript powerup) { }

    private static void PFunc_Trigger_SpicyPepper_Red() { }

    private static void _RedPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    // HornChilyGreen

    public static int GreenPepper_ActivationsLeft() => 0;

    private static void PFunc_OnEquip_SpicyPepper_Green(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_SpicyPepper_Green(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_SpicyPepper_Green(PowerupScript powerup) { }

    private static void PFunc_Trigger_SpicyPepper_Green() { }

    private static void _GreenPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    // GoldenPepper

    private static void PFunc_OnEquip_GoldenPepper(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_GoldenPepper(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_GoldenPepper(PowerupScript powerup) { }

    private static void TriggerGoldenPepper() { }

    // RottenPepper

    private static void PFunc_OnEquip_RottenPepper(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_RottenPepper(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_RottenPepper(PowerupScript powerup) { }

    private static void TriggerRottenPepper() { }

    private static void RottenPepper_GrowthTrigger() { }

    private static void RottenPepper_Reset() { }

    // BellPepper

    private static void PFunc_OnEquip_BellPepper(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BellPepper(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_BellPepper(PowerupScript powerup) { }

    private static void TriggerBellPepper() { }
}
