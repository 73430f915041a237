namespace Quarnvale;

/// <remarks>Charms of luck, of single spins, and of last rescue.</remarks>
public sealed partial class PowerupScript
{
    // HorseShoe

    public static float HorseShoesLuckGet() => horseShoesLuck;

    private static void PFunc_OnEquip_HorseShoe(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_HorseShoe(PowerupScript powerup) { }

    // HorseShoeGold

    public static float GoldenHorseShoe_RandomActivationChanceBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_GoldenHorseShoe(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_GoldenHorseShoe(PowerupScript powerup) { }

    private static void GoldenHorseShoe_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void GoldenHorseShoe_DecreaseSpinsForBonus() { }

    private static void GoldenHorseShoe_OnRoundEndReset() { }

    // ToyTrain

    private static void PFunc_OnEquip_ToyTrain(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ToyTrain(PowerupScript powerup) { }

    private static void Trigger_ToyTrain() { }

    // HamsaInverted

    private static void PFunc_OnEquip_InvertedHamsa(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_InvertedHamsa(PowerupScript powerup) { }

    private static void Trigger_InvertedHamsa() { }

    // HamsaUpside

    public static bool _HamsaUpside_CanTrigger() => false;

    public static int UpsideHamsa_BonusTriggersGet() => 0;

    private static void PFunc_OnEquip_UpsideHamsa(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_UpsideHamsa(PowerupScript powerup) { }

    private static void Trigger_UpsideHamsa() { }

    // RedCrystal

    public static float CrystalLuckIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_RedCrystal(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_RedCrystal(PowerupScript powerup) { }

    private static void RedCrystal_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // FakeCoin

    private static void PFunc_OnEquip_FakeCoin(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_FakeCoin(PowerupScript powerup) { }

    private static void Trigger_FakeCoin() { }

    // AncientCoin

    private static void PFunc_OnEquip_AncientCoin(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_AncientCoin(PowerupScript powerup) { }

    private static void AncientCoin_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void AncientCoinTrigger() { }

    private static void AncientCoinOnRoundEnd() { }

    // CatTreats

    public static int CatTreatsBonusGet(bool considerEquippedState) => 0;

    // OneTrickPony

    private static void PFunc_OnEquip_OneTrickPony(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_OneTrickPony(PowerupScript powerup) { }

    private static void OneTrickPony_EvaluateTargetSpin_AtRoundBegin() { }

    private static void Trigger_OneTrickPony() { }

    // YellowStar

    private static void PFunc_OnEquip_YellowStar(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_YellowStar(PowerupScript powerup) { }

    private static void Trigger_YellowStar() { }

    // Ankh

    private static void PFunc_OnEquip_Ankh(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Ankh(PowerupScript powerup) { }

    private static void Trigger_Ankh() { }

    private static void AnkhOnTriggerAnimStart(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void AnkhOnTriggerAnimEnd(PowerupTriggerAnimController.AnimationCapsule capsule) { }
}
