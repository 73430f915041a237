namespace Quarnvale;

/// <remarks>Charms whose value grows while they are kept.</remarks>
public sealed partial class PowerupScript
{
    // GiantShroom

    public static BigInteger GiantShroom_MultiplierBonusGet(SymbolScript.Kind kind) => 0;

    public static void GiantShroom_DeadlineEndReset() { }

    private static void PFunc_OnEquip_GiantShroom(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_GiantShroom(PowerupScript powerup) { }

    private static void Trigger_GiantShroom() { }

    // VineSoupShroom

    public static BigInteger VineShroomsBonusGet_Min0(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_VineShroom(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_VineShroom(PowerupScript powerup) { }

    private static void Trigger_VineShroom() { }

    private static void VineShroomsReset() { }

    private static void VinesoupDictEnsure() { }

    // Calendar

    public static BigInteger Calendar_GetSymbolsMultiplierBonus(bool considerEquippedState) => 0;

    public static void Calendar_IncreaseBonus(bool considerEquippedState, int roundsSkipped) { }

    // Wallet

    public static long Wallet_PatternsMultiplierBonus(bool considerEquippedState) => 0;

    // ThriskPet

    public static long ThriskPetSymbolsMultiplierBonus(bool considerEquippedState) => 0;

    // Pentacle

    public static int PentacleBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_Pentacle(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Pentacle(PowerupScript powerup) { }

    private static void Trigger_Pentacle() { }

    // TarotDeck

    public static BigInteger TarotDeckRewardGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_TarotDeck(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_TarotDeck(PowerupScript powerup) { }

    private static void Trigger_TarotDeck(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void PFunc_OnSpinEnd_TarotDeck() { }

    // PoopBeetle

    public static BigInteger PoopBeetle_ExtraCoinsForAllSymbolsGet(bool considerEquippedState, SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_PoopBeetle(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PoopBeetle(PowerupScript powerup) { }

    private static void Trigger_PoopBeetle(PowerupScript powerup) { }

    // LuckyCat

    public static BigInteger _LuckyCatBonusCoinsGet() => 0;

    private static void PFunc_OnEquip_LuckyCat(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_LuckyCat(PowerupScript powerup) { }

    private static void Trigger_LuckyCat() { }

    // LuckyCatFat

    public static BigInteger _LuckyCatFatBonusCoinsGet() => 0;

    private static void PFunc_OnEquip_LuckyCatFat(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_LuckyCatFat(PowerupScript powerup) { }

    private static void Trigger_LuckyCatFat() { }

    // LuckyCatSwole

    public static BigInteger _LuckyCatSwoleBonusCoinsGet() => 0;

    private static void PFunc_OnEquip_LuckyCatSwole(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_LuckyCatSwole(PowerupScript powerup) { }

    private static void Trigger_LuckyCatSwole() { }

    // GoldenHand_MidasTouch

    public static int GoldenHandMidaTouch_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_GoldenHandMidaTouch(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_GoldenHandMidaTouch(PowerupScript powerup) { }

    private static void GoldenHandMidaTouch_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // PoopJar

    public static int PoopJar_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_PoopJar(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PoopJar(PowerupScript powerup) { }

    private static void PoopJar_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // PissJar

    public static int PissJar_CurrentlyActiveN(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_PissJar(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_PissJar(PowerupScript powerup) { }

    private static void PissJar_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // ExpiredMedicines

    public static bool ExpiredMeds_SettingChancesToZeroForSymbol(SymbolScript.Kind symbolKind, bool considerEquippedState) => false;

    // GrattaEVinci_ScratchAndWin

    public static float ScratchAndWin_ChanceBonusGet(bool considerEquippedState, SymbolScript.Kind symbolKind) => 0;
}
