namespace Quarnvale;

/// <summary>A player's own interface camera: draws that player's interface layer and nothing else.</summary>
public sealed class CameraUi : Component
{
    /// <summary>In order of creation: a camera's index is its player's.</summary>
    public static readonly List<CameraUi> list = [];
    public static CameraUi? firstInstance;

    public Camera? myCamera;

    /// <summary>Sees what it draws from there and in the same angle, so that the pointer finds it.</summary>
    public Camera? roomCamera;

    private int _myIndex = -1;

    static CameraUi() => StaticState.OnReset(() =>
    {
        list.Clear();
        firstInstance = null;
    });

    /// <summary>When the room's camera has its angle.</summary>
    protected override int UpdateOrder => FrameOrder.CameraGame + 1;

    public int CameraIndex() => _myIndex >= 0 ? _myIndex : _myIndex = list.IndexOf(this);

    public void UpdateRenderingTexture() => myCamera!.Target = RenderingMaster.TargetForCameras;

    /// <summary>A fifth camera keeps what its scene gave it.</summary>
    public void CullingMaskUpdate()
    {
        if (CameraIndex() is not (>= 0 and <= 3 and var index))
            return;
        GameObject.Layer = Layers.CAMERA_UI_1 + index;
        myCamera!.CullingMask = 1u << GameObject.Layer;
    }

    /// <summary>Split screen shares out nothing yet.</summary>
    public void _SplitScreenUpdate()
    {
    }

    protected override void Awake()
    {
        if (!firstInstance.Exists())
            firstInstance = this;
        list.Add(this);
        myCamera = GameObject.Get<Camera>();
    }

    protected override void Start()
    {
        _myIndex = -1;
        GameObject.Get<SoundListener>()?.Destroy();
        CullingMaskUpdate();
        if (CameraIndex() is not (>= 0 and <= 3 and var index))
            return;
        if (myCamera!.CullingMask != 1u << (Layers.CAMERA_UI_1 + index))
            Log.Error($"Camera {GameObject.Name} is not set to render only the UI layer! Camera index: {index}");
        if (GameObject.Layer != Layers.CAMERA_UI_1 + index)
            Log.Error($"Camera {GameObject.Name} is not set to the UI layer! Camera index: {index}");
    }

    protected override void Update()
    {
        if (roomCamera.Exists())
            myCamera!.FieldOfView = roomCamera.FieldOfView;
    }

    protected override void OnDestroy()
    {
        if (firstInstance == this)
            firstInstance = null;
        list.Remove(this);
    }
}
