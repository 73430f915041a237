namespace Quarnvale;

/// <remarks>Charms that only holy callers give.</remarks>
public sealed partial class PowerupScript
{
    // _999_AngelHand

    private static void PFunc_OnEquip_AngelHand(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_AngelHand(PowerupScript powerup) { }

    private static void AngelHand_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void AngelHand_RemovePatterns() { }

    // _999_EyeOfGod

    private static void PFunc_OnEquip_EyeOfGod(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_EyeOfGod(PowerupScript powerup) { }

    private static void EyeOfGodTrigger() { }

    // _999_HolySpirit

    private static void PFunc_OnEquip_HolySpirit(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_HolySpirit(PowerupScript powerup) { }

    private static void HolySpiritTrigger() { }

    // _999_SacredHeart

    public static bool SacredHeart_EvaluateNoChargeConsumption() => false;

    // _999_Eternity

    public static int EternityRepetitionsCounterGet() => eternityRepetitionsCounter;

    private static void PFunc_OnEquip_Eternity(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Eternity(PowerupScript powerup) { }

    private static void EternityTrigger() { }

    private static void EternityReset() { }

    // _999_AdamsRibcage

    public static long AdamsRibCage_PatternsMultiplierBonusGet(bool considerEquippedState) => 1;

    private static void PFunc_OnEquip_AdamsRibCage(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_AdamsRibCage(PowerupScript powerup) { }

    private static void AdamsRibCageTrigger() { }

    private static void AdamsRibCageReset() { }

    // _999_OphanimWheels

    public static int OphanimWheels_JackpotsBookedGet(bool decreaseCounter) => 0;

    private static void PFunc_OnEquip_OphanimWheels(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_OphanimWheels(PowerupScript powerup) { }

    private static void OphanimWheelsTrigger() { }

    private static void OphanimWheels_TransformJackpotCheck() { }
}
