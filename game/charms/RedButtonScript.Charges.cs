using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>A charm that fired waits for its charges, and is shown on the stack until its time is over.</remarks>
public sealed partial class RedButtonScript
{
    /// <summary>A spin, a round or a deadline is over: its charms forget how often they fired.</summary>
    public static void ResetTiming(Timing timing)
    {
        if (!instance.Exists())
            return;
        for (int place = 0, newest = instance.newestRegistration; place < instance.registrations.Count; place++)
        {
            if (instance.IntactRegistrationAt(place, newest) is not { } capsule || (capsule.timing != timing && capsule.timing != Timing.noTiming))
                continue;
            var powerup = capsule.powerup!;
            if (GameplayData.Powerup_ButtonBurnedOut_Get(powerup.identifier) <= 0)
                continue;
            GameplayData.Powerup_ButtonBurnedOut_Set(powerup.identifier, 0);
            Listeners.Call(capsule.onReset, "the red button", powerup, static (callback, powerup) => callback(powerup));
        }
        DamagedCapsules_Clean();
        ButtonVisualsRefresh();
    }

    /// <summary>Gives every registered charm so many charges back.</summary>
    public static void RestoreCharges(int n)
    {
        if (!instance.Exists() || n <= 0)
            return;
        for (int place = 0, newest = instance.newestRegistration; place < instance.registrations.Count; place++)
            if (instance.IntactRegistrationAt(place, newest) is { } capsule)
                GameplayData.Powerup_ButtonChargesUsed_RestoreChargesN_Ext(
                    capsule.powerup!.identifier, n, triggerRechargeAnimation: true, refreshButtonVisuals: false);
        DamagedCapsules_Clean();
        ButtonVisualsRefresh();
    }

    /// <summary>Gives one charge back to the first charm that lacks one, going round from a random charm.</summary>
    /// <returns>Whether any lacked one.</returns>
    public static bool RestoreChargeOfAny(Rng stream)
    {
        if (RegisteredPowerupsGet() is not { } charms)
            return false;
        // Taken even when there is no charm: later draws of the stream hang on it.
        var first = stream.Range(0, charms.Count);
        for (var tries = 0; tries < charms.Count; tries++)
            if (GameplayData.Powerup_ButtonChargesUsed_RestoreChargesN(charms[(first + tries) % charms.Count].identifier, 1, true))
                return true;
        return false;
    }

    public static bool IsCharmTriggerableNow(PowerupScript.Identifier identifier) =>
        instance.Exists() && GameplayData.Powerup_ButtonChargesUsed_Get(identifier) <= 0;

    public static bool IsAnyTriggerAvailable() => TriggersAvailableGetCount() > 0;

    public static int TriggersAvailableGetCount()
    {
        if (!instance.Exists())
            return 0;
        var count = 0;
        for (var place = 0; place < instance.registrations.Count; place++)
            if (instance.IntactRegistrationAt(place, instance.newestRegistration) is { } capsule && IsCharmTriggerableNow(capsule.powerup!.identifier))
                count++;
        DamagedCapsules_Clean();
        return count;
    }

    public bool _IsNoTimingCharm(PowerupScript powerup) => noTimingCharms.Contains(powerup);

    /// <summary>-1: show how often it fired instead.</summary>
    public int _NoTimingCharm_GetCounterToShow(PowerupScript.Identifier identifier) => identifier switch
    {
        PowerupScript.Identifier.HorseShoeGold => GameplayData.Powerup_GoldenHorseShoe_SpinsLeftGet(),
        PowerupScript.Identifier.AncientCoin => GameplayData.Powerup_AncientCoin_SpinsLeftGet(),
        PowerupScript.Identifier.RingBell or PowerupScript.Identifier.WeirdClock or PowerupScript.Identifier.Cross
            or PowerupScript.Identifier._Graft_Sacrifice => 0,
        _ => -1,
    };

    /// <summary>The number beside the charm on the stack; without one it isn't there.</summary>
    private int ShownCounter(PowerupScript powerup) =>
        _IsNoTimingCharm(powerup) && _NoTimingCharm_GetCounterToShow(powerup.identifier) is var own and >= 0
            ? own
            : GameplayData.Powerup_ButtonBurnedOut_Get(powerup.identifier);
}
