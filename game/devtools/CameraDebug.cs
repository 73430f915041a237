namespace Quarnvale;

/// <summary>A camera that flies freely or along recorded tracks.</summary>
public sealed partial class CameraDebug : Component
{
    public static CameraDebug? instance;

    static CameraDebug() => StaticState.OnReset(() => instance = null);

    public static bool IsEnabled() => false;
    public static void SetMode(Mode mode) { }
    public static void Close() => SetMode(Mode.disabled);
    public void ResetTrack() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
