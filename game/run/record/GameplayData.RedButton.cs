namespace Quarnvale;

/// <remarks>
/// Charges of the charms that the red button fires. A press uses up all charges of a charm, and only a full charm fires
/// again. Every charge given back counts for what it unlocks.
/// </remarks>
public sealed partial class GameplayData
{
    /// <summary>The charges that a charm has in a new run; 0 for a charm that the red button doesn't fire.</summary>
    public static int Powerup_RedButtonMaxUses_Init(PowerupScript.Identifier identifier) => PowerupScript.ChargesOf(identifier);

    /// <returns>-1 for a charm that the red button doesn't fire.</returns>
    public static int Powerup_ButtonChargesMax_Get(PowerupScript.Identifier identifier) =>
        _PowerupDataFind(identifier) is { buttonChargesMax: > 0 } charm ? charm.buttonChargesMax : -1;

    /// <summary>At least 1. A lower maximum gives as many used charges back.</summary>
    public static void Powerup_ButtonChargesMax_Set(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation, bool refreshButtonVisuals)
    {
        if (_PowerupDataFind(identifier) is not { } charm)
            return;
        var before = charm.buttonChargesMax;
        charm.buttonChargesMax = Math.Max(value, 1);
        var fewer = before - charm.buttonChargesMax;
        if (fewer > 0)
            Powerup_ButtonChargesUsed_RestoreChargesN_Ext(identifier, fewer, triggerRechargeAnimation, refreshButtonVisuals: false);
        // A full charm gets nothing back, and yet its label has to show the new maximum.
        if (refreshButtonVisuals)
            RedButtonScript.ButtonVisualsRefresh();
    }

    public static int Powerup_ButtonChargesUsed_Get(PowerupScript.Identifier identifier) =>
        _PowerupDataFind(identifier)?.buttonChargesCounter ?? 0;

    /// <summary>Over the whole run.</summary>
    public static int Powerup_ButtonChargesUsed_GetAbsolute(PowerupScript.Identifier identifier) =>
        _PowerupDataFind(identifier)?.buttonChargesCounter_Absolute ?? 0;

    public static void Powerup_ButtonChargesUsed_ConsumeAllCharges(PowerupScript.Identifier identifier, bool affectAbsoluteCounter)
    {
        if (_PowerupDataFind(identifier) is not { } charm)
            return;
        var left = Math.Max(charm.buttonChargesMax - charm.buttonChargesCounter, 0);
        charm.buttonChargesCounter = Math.Min(charm.buttonChargesCounter + left, charm.buttonChargesMax);
        if (affectAbsoluteCounter)
            charm.buttonChargesCounter_Absolute += left;
    }

    /// <summary>Charges one charm fully.</summary>
    /// <returns>Whether it had used charges.</returns>
    public static bool Powerup_ButtonChargesUsed_Reset(PowerupScript.Identifier identifier, bool triggerRechargeAnimation)
    {
        if (_PowerupDataFind(identifier) is not { } charm)
            return false;
        var used = charm.buttonChargesCounter;
        charm.buttonChargesCounter = 0;
        if (used <= 0)
            return false;

        RedButtonScript.ButtonVisualsRefresh();
        if (triggerRechargeAnimation)
            PowerupScript.PlayRechargeAnimation(identifier);
        CountRecharged(used);
        return true;
    }

    /// <summary>Charges every charm fully, whether it stands on the table or not.</summary>
    /// <returns>Whether any had used charges.</returns>
    public static bool Powerup_ButtonChargesUsed_ResetAll(bool triggerRechargeAnimation)
    {
        if (Instance is not { } run)
            return false;
        var recharged = 0;
        foreach (var charm in _EnsurePowerupDataArray(run))
        {
            var used = charm.buttonChargesCounter;
            charm.buttonChargesCounter = 0;
            if (used <= 0)
                continue;
            recharged += used;
            if (triggerRechargeAnimation && PowerupScript.IsEquipped_Quick(charm.IdentifierGetInferred()))
                PowerupScript.PlayRechargeAnimation(charm.IdentifierGetInferred());
        }
        if (recharged > 0)
            RedButtonScript.ButtonVisualsRefresh();
        CountRecharged(recharged);
        return recharged > 0;
    }

    /// <summary>Gives used charges back. The animation plays only if that makes the charm full.</summary>
    /// <returns>Whether it had used charges.</returns>
    public static bool Powerup_ButtonChargesUsed_RestoreChargesN_Ext(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation, bool refreshButtonVisuals)
    {
        if (_PowerupDataFind(identifier) is not { } charm)
            return false;
        if (charm.buttonChargesCounter <= 0)
        {
            charm.buttonChargesCounter = 0;
            return false;
        }

        var used = Math.Min(charm.buttonChargesCounter, charm.buttonChargesMax);
        charm.buttonChargesCounter = Math.Max(used - value, 0);
        if (refreshButtonVisuals)
            RedButtonScript.ButtonVisualsRefresh();
        if (triggerRechargeAnimation && charm.buttonChargesCounter == 0)
            PowerupScript.PlayRechargeAnimation(identifier);
        CountRecharged(Math.Min(used, value));
        return true;
    }

    public static bool Powerup_ButtonChargesUsed_RestoreChargesN(
        PowerupScript.Identifier identifier, int value, bool triggerRechargeAnimation) =>
        Powerup_ButtonChargesUsed_RestoreChargesN_Ext(identifier, value, triggerRechargeAnimation, refreshButtonVisuals: true);

    /// <summary>How often the charm has fired since its timing last began: spin, round or deadline.</summary>
    public static int Powerup_ButtonBurnedOut_Get(PowerupScript.Identifier identifier) =>
        _PowerupDataFind(identifier)?.buttonBurnOutCounter ?? 0;

    public static void Powerup_ButtonBurnedOut_Set(PowerupScript.Identifier identifier, int n) =>
        _PowerupDataFind(identifier)?.buttonBurnOutCounter = n;

    public static void Powerup_ButtonBurnedOut_Increaase(PowerupScript.Identifier identifier) =>
        Powerup_ButtonBurnedOut_Set(identifier, Powerup_ButtonBurnedOut_Get(identifier) + 1);

    /// <summary>
    /// How often each ready charm fires at one press. <paramref name="imActuallyTriggering"/> makes charms roll for more:
    /// only the press itself sets it.
    /// </summary>
    public static int RedButtonActivationsMultiplierGet(bool considerPowerups, bool imActuallyTriggering)
    {
        if (Instance is not { } run)
            return 1;
        var activations = run._redButtonActivationsMultiplier;
        if (considerPowerups)
        {
            activations += PowerupScript.Button2X_ActivationsMultiplierBonusGet(true);
            if (imActuallyTriggering)
                activations += PowerupScript.GloriousTrumpet_GetExtraActivations(true);
        }
        return RunModifier_GetCurrent() == RunModifierScript.Identifier.redButtonOverload ? activations + 1 : activations;
    }

    public static void RedButtonActivationsMultiplierSet(int value) => Instance?._redButtonActivationsMultiplier = Math.Max(value, 1);

    public static void RedButtonActivationsMultiplierAdd(int value)
    {
        if (Instance is { } run)
            RedButtonActivationsMultiplierSet(run._redButtonActivationsMultiplier + value);
    }

    private static void CountRecharged(int charges) => Data.GameData.inst?.UnlockableSteps_OnRechargingRedButtonCharges(charges);
}
