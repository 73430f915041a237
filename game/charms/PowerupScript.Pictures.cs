namespace Quarnvale;

/// <remarks>Pictures of symbols: each press of the red button makes their symbol likelier.</remarks>
public sealed partial class PowerupScript
{
    // PhotoBook

    private static void PFunc_OnEquip_PhotoBook(PowerupScript powerup) { }

    // SymbolInstant_Lemon

    public static float LemonPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_LemonPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_LemonPicture(PowerupScript powerup) { }

    private static void LemonPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Cherry

    public static float CherryPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_CherryPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CherryPicture(PowerupScript powerup) { }

    private static void CherryPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Thrisk

    public static float ThriskPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_ThriskPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_ThriskPicture(PowerupScript powerup) { }

    private static void ThriskPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Bell

    public static float BellPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_BellPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_BellPicture(PowerupScript powerup) { }

    private static void BellPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Diamond

    public static float DiamondPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_DiamondPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_DiamondPicture(PowerupScript powerup) { }

    private static void DiamondPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Treasure

    public static float CoinsPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_CoinsPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_CoinsPicture(PowerupScript powerup) { }

    private static void CoinsPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }

    // SymbolInstant_Seven

    public static float SevenPicture_ChanceIncreaseGet(bool considerEquippedState) => 0;

    private static void PFunc_OnEquip_SevenPicture(PowerupScript powerup) { }

    private static void PFunc_OnUnequip_SevenPicture(PowerupScript powerup) { }

    private static void SevenPicture_RedButtonCallback_OnPress(PowerupScript powerup) { }
}
