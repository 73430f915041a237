namespace Quarnvale;

/// <remarks>Grafted charms of money, the red button, the store and the run itself.</remarks>
public sealed partial class PowerupScript
{
    // _Graft_BlackHole

    private static void OnThrowAway_BlackHole(PowerupScript powerup) { }

    // _Graft_BookOfRa

    private static void PFunc_OnEquip_BookOfRa(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BookOfRa(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_BookOfRa(PowerupScript powerup) { }

    private static void Trigger_BookOfRa() { }

    // _Graft_ExoticMatter

    private static void OnEquip_ExoticMatter(PowerupScript powerup) { }

    private static void OnUnequip_ExoticMatter(PowerupScript powerup) { }

    private static void ExoticMatter_RechargeCharms() { }

    private static void ExoticMatter_OnRedButtonTrigger() { }

    // _Graft_GloriousTrumpet

    public static int GloriousTrumpet_GetExtraActivations(bool triggeringTime) => 0;

    // _Graft_VipCard

    public static bool VipCard_TriggerTry() => false;

    // _Graft_RWDCart

    private static void OnEquip_RwdCart(PowerupScript powerup) { }

    // _Graft_BeachHotel

    public static int BeachHoteltBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_BeachHotelt(PowerupScript powerup) { }

    // _Graft_BoosterPack

    private static void OnEquip_BoosterPack(PowerupScript powerup) { }

    // _Graft_Sacrifice

    public static long Sacrifice_GetPatternMultBonus(bool considerEquippedState) => 0;

    public static long Sacrifice_NextValue() => 0;

    private static void PFunc_OnEquip_Sacrifice(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Sacrifice(PowerupScript powerup) { }

    private static void Sacrifice_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // _Graft_Resurrection

    private static void OnEquip_Resurrection(PowerupScript powerup) { }

    private static void OnUnequip_Resurrection(PowerupScript powerup) { }

    private static void Resurrection_OnDiscard(PowerupScript powerup) { }

    // _Graft_Sin

    public static void SinReset_OnDeadlineEnd() { }

    private static void OnEquip_Sin(PowerupScript powerup) { }

    private static void OnUnequip_Sin(PowerupScript powerup) { }

    private static void OnRoundEnd_Sin() { }

    // _Graft_EternalRest

    public static bool EternalRest_CharmIsBanned(Identifier identifier) => false;

    // _Graft_Apocalypse

    public static bool Apocalipse_TimeToDie() => false;
}
