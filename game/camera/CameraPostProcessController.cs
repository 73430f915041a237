namespace Quarnvale;

/// <summary>Marks a camera whose picture may go through the tube screen: of all marked ones the one on top does.</summary>
public sealed class CameraPostProcessController : Component
{
    /// <summary>Enabled ones, in the order in which they were enabled.</summary>
    public static readonly List<CameraPostProcessController> list = [];

    private static CameraPostProcessController? topMostCameraChached;

    private Camera? myCamera;
    private bool errorDisplayed_RenderingMasterNotAvailable;

    static CameraPostProcessController() => StaticState.OnReset(() =>
    {
        list.Clear();
        topMostCameraChached = null;
    });

    protected override int UpdateOrder => FrameOrder.RenderingMaster;

    /// <summary>The greatest depth; of equal ones the one that was enabled first.</summary>
    public static CameraPostProcessController? GetTopmostCamera()
    {
        CameraPostProcessController? top = null;
        foreach (var controller in list)
            if (top is null || controller.myCamera!.Depth > top.myCamera!.Depth)
                top = controller;
        return top;
    }

    protected override void Awake() => myCamera = GameObject.Get<Camera>();

    protected override void OnEnable()
    {
        list.Add(this);
        topMostCameraChached = null;
    }

    /// <summary>Decides what happens to this camera's picture when the frame is drawn.</summary>
    protected override void Update()
    {
        topMostCameraChached ??= GetTopmostCamera();
        myCamera!.PictureHook = null;
        if (topMostCameraChached != this)
            return;
        if (RenderingMaster.instance.Exists())
        {
            RenderingMaster.instance._OnRenderImage(myCamera);
        }
        else if (!errorDisplayed_RenderingMasterNotAvailable)
        {
            errorDisplayed_RenderingMasterNotAvailable = true;
            Log.Error(
                $"RenderingMaster not available, skipping post processing. Scene: {Level.CurrentScene} - Camera obj: {GameObject.Name}");
        }
    }

    protected override void OnDisable()
    {
        list.Remove(this);
        topMostCameraChached = null;
        myCamera!.PictureHook = null;
    }
}
