/*
 * Holds the static calls through which other code asks about the red button's charges, one charm
 * at a time by its identifier. The calls cover the maximum, the charges used, the burned-out count
 * and a multiplier for activations. Used charges have two readings, a plain one and an absolute
 * one, and ConsumeAllCharges lets the caller choose whether the absolute counter is affected.
 */
namespace Quarnvale;

/// <summary>Charges of the charms that the red button fires.</summary>
public sealed partial class GameplayData
{
    public static int Powerup_RedButtonMaxUses_Init(PowerupScript.Identifier identifier) => 0;

    /// <summary>
    /// The answer is -1 and not 0, so a caller that subtracts the used charges gets -1 - 0 = -1 and
    /// must not take the result for a count.
    /// </summary>
    public static int Powerup_ButtonChargesMax_Get(PowerupScript.Identifier identifier) => -1;

    public static void Powerup_ButtonChargesMax_Set(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation, bool refreshButtonVisuals) { }

    public static int Powerup_ButtonChargesUsed_Get(PowerupScript.Identifier identifier) => 0;

    public static int Powerup_ButtonChargesUsed_GetAbsolute(PowerupScript.Identifier identifier) => 0;

    public static void Powerup_ButtonChargesUsed_ConsumeAllCharges(PowerupScript.Identifier identifier, bool affectAbsoluteCounter) { }

    public static bool Powerup_ButtonChargesUsed_Reset(PowerupScript.Identifier identifier, bool triggerRechargeAnimation) => false;

    public static bool Powerup_ButtonChargesUsed_ResetAll(bool triggerRechargeAnimation) => false;

    public static bool Powerup_ButtonChargesUsed_RestoreChargesN_Ext(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation, bool refreshButtonVisuals) => false;

    public static bool Powerup_ButtonChargesUsed_RestoreChargesN(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation) => false;

    public static int Powerup_ButtonBurnedOut_Get(PowerupScript.Identifier identifier) => 0;

    public static void Powerup_ButtonBurnedOut_Set(PowerupScript.Identifier identifier, int n) { }

    public static void Powerup_ButtonBurnedOut_Increaase(PowerupScript.Identifier identifier) { }

    /// <summary>
    /// One is neutral, so an activation count multiplied by it doesn't change.
    /// </summary>
    public static int RedButtonActivationsMultiplierGet(bool considerPowerups, bool imActuallyTriggering) => 1;

    public static void RedButtonActivationsMultiplierSet(int value) { }

    public static void RedButtonActivationsMultiplierAdd(int value) { }
}
