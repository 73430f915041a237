/*
 * Publishes itself as the shared instance in Awake and picks up the Camera on its own object,
 * whose target then follows a Master setting.
 */
namespace Quarnvale;

/// <summary>The one camera that draws the interface over the room.</summary>
public sealed class CameraUiGlobal : Component
{
    public static CameraUiGlobal? instance;

    public Camera? myCamera;
    public Canvas? myCanvas;

    static CameraUiGlobal() => StaticState.OnReset(() => instance = null);

    public static bool Debug_UiStateGet() => true;

    public static void Debug_UiStateSet(bool state)
    {
    }

    /// <summary>
    /// Awake must have found the camera and Master.instance must be set before this is called.
    /// </summary>
    public void UpdateRenderingTexture() => myCamera!.Target = Master.instance!.RENDER_TO_TEXTURE ? RenderingMaster.renderTextureCurrent : null;

    protected override void Awake()
    {
        instance = this;
        myCamera = GameObject.Get<Camera>();
    }

    protected override void OnDestroy()
    {
        // Only the current holder clears the field, so an older copy destroyed late does not wipe
        // out a newer one.
        if (instance == this)
            instance = null;
    }
}
