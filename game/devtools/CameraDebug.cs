namespace Quarnvale;

/// <summary>A camera that flies freely or along recorded tracks.</summary>
public sealed partial class CameraDebug : Singleton<CameraDebug>
{
    public static bool IsEnabled() => false;
    public static void SetMode(Mode mode) { }
    public static void Close() => SetMode(Mode.disabled);
    public void ResetTrack() { }
}
