/*
 * Draws the shared interface through one camera, whose view also decides whether a player's cursor
 * lies on a rectangle; debug code can hide its canvas.
 */
namespace Quarnvale;

/// <summary>The one camera that draws the interface over the room.</summary>
public sealed class CameraUiGlobal : Singleton<CameraUiGlobal>
{
    public Camera? myCamera;
    /// <summary>
    /// Awake doesn't fill this in; while it is unset, the debug state reads as true and setting it
    /// does nothing.
    /// </summary>
    public Canvas? myCanvas;

    /// <summary>True without an interface: then there is nothing to hide.</summary>
    public static bool Debug_UiStateGet() => !instance.Exists() || !instance.myCanvas.Exists() || instance.myCanvas.GameObject.ActiveSelf;

    public static void Debug_UiStateSet(bool state)
    {
        if (instance.Exists() && instance.myCanvas.Exists())
            instance.myCanvas.GameObject.SetActive(state);
    }

    /// <summary>
    /// Needs a living instance whose Awake has already found the camera.
    /// </summary>
    public static bool IsPointedAt(RectTransform thing, int playerIndex) =>
        thing.IsSeenAt(instance!.myCamera!, VirtualCursors.CursorPositionPictureGet(playerIndex));

    public void UpdateRenderingTexture() => myCamera!.Target = RenderingMaster.TargetForCameras;

    protected override void Awake()
    {
        base.Awake();
        myCamera = GameObject.Get<Camera>();
    }

    protected override void Start()
    {
        // Only reports a wrong layer: unlike CameraUi, this camera doesn't assign its own.
        if (GameObject.Layer != Layers.CAMERA_UI_GLOBAL)
            Log.Error($"Camera {GameObject.Name} is not set to the UI Global layer! Please fix it!");
    }
}
