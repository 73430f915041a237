namespace Quarnvale;

/// <summary>The panel that tells what a thing is.</summary>
public sealed class InspectorScript : Singleton<InspectorScript>
{
    public Image? textBackImage;

    public static bool IsEnabled() => false;
    public static PowerupScript? CurrentlyInspectedPowerupGet() => null;
    public static void Open(string title, string description) { }
    public static void Open_AsPowerup(PowerupScript powerup) { }
    public static void Close() { }

    /// <summary>On phones: at full strength at once.</summary>
    public static void SkipInspectionTime() { }
}
