namespace Quarnvale;

/// <summary>A camera that flies freely or along recorded tracks.</summary>
public sealed partial class CameraDebug : Component
{
    static CameraDebug() => StaticState.OnReset(() => instance = null);

    public static CameraDebug? instance;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    public static bool IsEnabled() => false;
    public static void SetMode(Mode mode) { }
    public static void Close() => SetMode(Mode.disabled);
    public void ResetTrack() { }
}
