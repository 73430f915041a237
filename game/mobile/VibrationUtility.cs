namespace Quarnvale;

/// <summary>The phone's own vibration.</summary>
public static class VibrationUtility
{
    /// <summary>There is a vibrator, and the player allows it.</summary>
    public static bool CanVibrate() => false;

    /// <param name="force">0 to 1, as for gamepads.</param>
    public static void Vibrate(float force) { }
    public static void VibrateSoft() { }
    public static void VibrateLight() { }
    public static void VibrateMedium() { }
    public static void VibrateHeavy() { }

    /// <summary>The ringing of a handset, once.</summary>
    public static void VibratePhone() { }
}
