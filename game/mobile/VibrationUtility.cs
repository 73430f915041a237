namespace Quarnvale;

/// <summary>Shakes the phone itself, where the player allows it.</summary>
public static class VibrationUtility
{
    private const int Soft = 1, Light = 25, Medium = 100, Heavy = 400;

    public static bool CanVibrate() => Application.Host.HasVibrator && Data.settings.JoystickVibrationEnabledGet(0);

    /// <param name="force">0 to 1, as for a gamepad.</param>
    public static void Vibrate(float force) => Pulse(force switch
    {
        <= 0.1f => Soft,
        <= 0.25f => Light,
        <= 0.5f => Medium,
        _ => Heavy,
    });

    public static void VibrateSoft() => Pulse(Soft);
    public static void VibrateLight() => Pulse(Light);
    public static void VibrateMedium() => Pulse(Medium);
    public static void VibrateHeavy() => Pulse(Heavy);

    /// <summary>As a telephone that rings.</summary>
    public static void VibratePhone()
    {
        if (CanVibrate())
            Application.Host.Vibrate(0, 1000, 100, 900);
    }

    private static void Pulse(int milliseconds)
    {
        if (CanVibrate())
            Application.Host.Vibrate(0, milliseconds);
    }
}
