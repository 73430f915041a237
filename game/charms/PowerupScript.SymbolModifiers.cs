namespace Quarnvale;

/// <remarks>Charms that make modified symbols likelier.</remarks>
public sealed partial class PowerupScript
{
    // GeneralModCharm_Clicker

    public static float GeneralModCharm_Clicker_GetModChance(bool considerEquippedState) => 0;

    // GeneralModCharm_ThriskBellBattery

    public static float GeneralModCharm_ThriskBellBattery_GetModChance(bool considerEquippedState) => 0;

    // GeneralModCharm_CrystalSphere

    public static float GeneralModCharm_CrystalBall_GetModChance(bool considerEquippedState) => 0;

    // GoldenKingMida

    public static float GoldenKingMida_GetModChance(bool considerEquippedState) => 0;

    public static void GoldenKingMida_GrowValue(int skippedRounds) { }

    // Boardgame_C_Dealer

    public static float Dealer_GetModChance(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_Dealer(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_Dealer(PowerupScript powerup) { }

    private static void Dealer_GrowValue() { }

    // Boardgame_M_Capitalist

    public static float Capitalist_GetModChance(bool considerEquippedState) => 0;

    public static void Capitalist_GrowValue(PowerupScript powerup) { }

    // PuppetPersonalTrainer

    public static float PuppetPersonalTrainer_BonusGet(bool considerEquippedState) => 0;

    public static void PuppetPersonalTrainer_ShrinkBonus() { }

    private static void PFunc_OnThrowAway_PuppetPersonalTrainer(PowerupScript powerup) { }

    // PuppetElectrician

    public static float PuppetEletrician_BonusGet(bool considerEquippedState) => 0;

    public static void PuppetEletrician_ShrinkBonus() { }

    private static void PFunc_OnThrowAway_PuppetElectrician(PowerupScript powerup) { }

    // PuppetFortuneTeller

    public static float PuppetFortuneTeller_BonusGet(bool considerEquippedState) => 0;

    public static void PuppetFortuneTeller_ShrinkBonus() { }

    private static void PFunc_OnThrowAway_PuppetFortuneTeller(PowerupScript powerup) { }

    // Golden symbols

    public static float GoldenSymbol_Lemon_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Cherry_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Thrisk_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Bell_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Diamond_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Coins_GetModChance(bool considerEquippedState) => 0;

    public static float GoldenSymbol_Seven_GetModChance(bool considerEquippedState) => 0;

    // Board-game pieces

    public static float BoardgameC_Bricks_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Wood_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Sheep_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Wheat_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Stone_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Harbor_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameC_Thief_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Carriola_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Shoe_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Ditale_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_FerroDaStiro_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Car_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Ship_GetModChance(bool considerEquippedState) => 0;

    public static float BoardgameM_Hat_GetModChance(bool considerEquippedState) => 0;
}
