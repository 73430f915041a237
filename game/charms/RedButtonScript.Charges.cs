namespace Quarnvale;

public sealed partial class RedButtonScript
{
    public static void ResetTiming(RegistrationCapsule.Timing timing) { }

    /// <summary>Gives every registered charm so many charges back.</summary>
    public static void RestoreCharges(int n) { }

    public static bool IsCharmTriggerableNow(PowerupScript.Identifier identifier) => false;

    public static bool IsAnyTriggerAvailable() => false;

    public static int TriggersAvailableGetCount() => 0;

    public bool _IsNoTimingCharm(PowerupScript powerup) => noTimingCharmsDictionary.ContainsKey(powerup);

    /// <summary>-1: show how often it fired instead.</summary>
    public int _NoTimingCharm_GetCounterToShow(PowerupScript.Identifier identifier) => -1;
}
