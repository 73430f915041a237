namespace Quarnvale;

public sealed partial class RedButtonScript
{
    public static void PowerupRegistration_Add(
        PowerupScript powerup, ButtonCallback onPress, RegistrationCapsule.Timing timing, ButtonCallback? onReset)
    {
    }

    public static void PowerupRegistration_Remove(PowerupScript powerup) { }

    public static void CapsuleRemoveAndCleanUp(RegistrationCapsule? capsule) { }

    /// <summary>A list that the next call fills anew; none without a red button.</summary>
    public static List<PowerupScript>? RegisteredPowerupsGet() => null;

    public static List<PowerupScript>? RegisteredPowerupsGet_OnlyTriggerables() => null;

    public static List<PowerupScript>? RegisteredPowerupsGet_ActivatedOnes() => null;

    public static bool HasPowerupsRegistered() => false;

    public static void DamagedCapsules_Add(RegistrationCapsule capsule) { }

    public static void DamagedCapsules_Clean() { }
}
