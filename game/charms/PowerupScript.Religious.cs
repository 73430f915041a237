namespace Quarnvale;

/// <remarks>Charms that deal with 666, for it or against it.</remarks>
public sealed partial class PowerupScript
{
    // HornDevil

    private static void PFunc_OnEquip_DevilHorn(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DevilHorn(PowerupScript powerup) { }

    private static void Trigger_DevilHorn() { }

    // Necronomicon

    public static int Necronomicon_AdditionalPatternsMultiplierGet() => 0;

    public static float Necronomicon_666AdditionalChanceGet() => 0;

    private static void PFunc_OnEquip_Necronomicon(PowerupScript powerup) { }

    // HolyBible

    private static void PFunc_OnEquip_HolyBible(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_HolyBible(PowerupScript powerup) { }

    private static void Trigger_HolyBible() { }

    private static void _OnHolyBibleAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    // Baphomet

    private static void PFunc_OnEquip_Baphomet(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Baphomet(PowerupScript powerup) { }

    private static void Trigger_Baphomet() { }

    // Cross

    public static bool CrossIsUp() => false;

    public static long Cross_PatternsMultiplierBonus_Get(bool considerEquippedState) => 0;

    public static float Cross_666Malus_Get(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_Cross(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Cross(PowerupScript powerup) { }

    private static void Cross_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // Rosary

    private static void PFunc_OnEquip_Rosary(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Rosary(PowerupScript powerup) { }

    private static void Trigger_Rosary() { }

    private static void _OnRosaryAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    // BookOfShadows

    public static float BookOfShadows_SixSixSixChanceGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_BookOfShadows(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BookOfShadows(PowerupScript powerup) { }

    private static void Trigger_BookOfShadows() { }

    private static void BookOfShadowsReset() { }

    // Gabibbh

    public static long GabibbhMultiplierGet(bool considerEquippedState) => 1;

    private static void PFunc_OnEquip_Gabibbh(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Gabibbh(PowerupScript powerup) { }

    private static void Trigger_Gabibbh() { }

    private static void GabibbhReset() { }

    // PossessedPhone

    private static void PFunc_OnEquip_PossessedPhone(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PossessedPhone(PowerupScript powerup) { }

    private static void PossessedPhone_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // MysticalTomato

    public static int MysticalTomatoGetRepetitions() => _mysticalTomatoRepetitions;

    private static void PFunc_OnEquip_MysticalTomato(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_MysticalTomato(PowerupScript powerup) { }

    private static void Trigger_MysticalTomato() { }

    private static void MysticalTomatoReset() { }

    // RitualBell

    private static void PFunc_OnEquip_RitualBell(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_RitualBell(PowerupScript powerup) { }

    private static void Trigger_RitualBell() { }

    // CrystalSkull

    public static BigInteger CrystalSkullMultiplierGet(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_CrystalSkull(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CrystalSkull(PowerupScript powerup) { }

    private static void Trigger_CrystalSkull() { }

    private static void CrystalSkullReset() { }

    // EvilDeal

    public static int EvilDealBonusMultiplier() => 1;

    public static float EvilDealBonusMultiplier_Float() => EvilDealBonusMultiplier();

    // ChastityBelt

    public static int ChastityBelt_MultiplierBonusGet(bool considerEquippedState) => 0;
}
