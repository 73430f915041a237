namespace Quarnvale;

/// <remarks>Grafted charms that change spins and values.</remarks>
public sealed partial class PowerupScript
{
    // _Graft_GarbageS

    public static long GraftGarbageS_GetBonus(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_GraftGarbageS(PowerupScript powerup) { }

    // _Graft_GarbageM

    public static long GraftGarbageM_GetBonus() => 0;

    private static void PFunc_OnEquip_GraftGarbageM(PowerupScript powerup) { }

    // _Graft_GarbageL

    public static long GraftGarbagL_GetBonus() => 0;

    private static void PFunc_OnEquip_GraftGarbageL(PowerupScript powerup) { }

    // _Graft_PlatinumDisc

    public static _PlatRecEffect PlatinumRecord_GetThisSpinEffect() => _PlatRecEffect.nothing;

    private static void PFunc_OnEquip_PlatinumRecord(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PlatinumRecord(PowerupScript powerup) { }

    private static void PlatinumRecord_SpinEvaluation() { }

    // _Graft_Amalgama

    public static int AmalgamaPercentageLeft(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_Amalgama(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Amalgama(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_Amalgama(PowerupScript powerup) { }

    private static void Amalgama_OnRoundEnd() { }

    private static void Amalgama_Reset() { }

    // _Graft_BlackPepper

    private static void PFunc_OnEquip_BlackPepper(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BlackPepper(PowerupScript powerup) { }

    private static void PFunc_OnThrowAway_BlackPepper(PowerupScript powerup) { }

    private static void TriggerBlackPepper() { }

    private static void BlackPepperReset() { }

    // _Graft_CosmicCat

    public static BigInteger CosmicCatBonusCoinsGet() => 0;

    public static float CosmicCat_PercentageBonus(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_CosmicCat(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CosmicCat(PowerupScript powerup) { }

    private static void Trigger_CosmicCat() { }

    private static void CosmicCat_Reset() { }

    // _Graft_CatToy

    private static void PFunc_OnEquip_CatToy(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CatToy(PowerupScript powerup) { }

    private static void Trigger_CatToy() { }

    // _Graft_FingersHamsa

    public static int TenFingersHamsa_Repetitions() => 0;

    public static int TenFingersHamsa_Luck() => 0;

    public static void TenFingersHamsa_TriggerAnimationTry() { }

    // _Graft_FirstPlaceTrophy

    public static bool FirstPlaceTrophyEnabled() => firstPlaceTrophyEnabled;

    private static void OnEquipFirstPlaceTrophy(PowerupScript powerup) { }

    private static void OnUnequipFirstPlaceTrophy(PowerupScript powerup) { }

    private static void FirstPlaceTrophyEnableTry() { }

    private static void FirstPlaceTrophyReset() { }

    // _Graft_Lust

    public static bool Lust_SixSixSixTime() => false;

    public static float Lust_RevengeModChance() => 0;

    // _Graft_MadEmperor

    public static float MadEmperorBonus(bool considerEquippedState, bool adjustValue) => 0;

    // _Graft_Manglev

    public static BigInteger ManglevMultiplier() => 1;

    private static void OnEquip_Manglev(PowerupScript powerup) { }

    private static void OnUnequip_Manglev(PowerupScript powerup) { }

    private static void ManglevTriggerTry() { }

    // _Graft_OldOnesSigil

    public static float OldOnesSigils_RisingModifierBonus(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_OldOnesSigil(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_OldOnesSigil(PowerupScript powerup) { }

    private static void Trigger_OldOnesSigil() { }

    private static void OldOnesSigil_Reset() { }

    // _Graft_PockerDeck

    public static void PokerDeck_MarkSymbol(SymbolScript.Kind kind) { }

    public static void PokerDeck_Reset() => symbolsScoredThisRound_Bytes = 0;

    private static void OnEquip_PokerDeck(PowerupScript powerup) { }

    private static void OnUnequip_PokerDeck(PowerupScript powerup) { }

    private static void PokerDeckTriggerTry() { }

    // _Graft_MagicPotion

    public static float MagicPotion_SymbolChanceIncr(SymbolScript.Kind kind) => 0;

    public static void MagicPotion_Reroll(bool considerEquippedState) { }
}
