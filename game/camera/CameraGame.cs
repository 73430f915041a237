namespace Quarnvale;

/// <summary>The camera that films the room, with its shakes, pulses and changes of view. The first one is the main camera.</summary>
public sealed partial class CameraGame : Component
{
    /// <summary>In order of creation: a camera's index is its player's.</summary>
    public static readonly List<CameraGame> list = [];
    public static CameraGame? firstInstance;

    public Camera? myCamera;
    public ReverbFilter? audioReverbFilter;
    public RetroEffect? retroEffect;
    public PostProcessing? postProcessVolume;
    public float fieldOfViewDefault = 60;
    public bool cullOutMyLayer = true;
    public bool cullOutUICameras = true;

    private int _myIndex = -1;

    static CameraGame() => StaticState.OnReset(() =>
    {
        list.Clear();
        firstInstance = null;
    });

    protected override int UpdateOrder => FrameOrder.CameraGame;

    /// <summary>The player whose camera it is; -1 when it isn't registered.</summary>
    public int CameraIndex() => _myIndex >= 0 ? _myIndex : _myIndex = list.IndexOf(this);

    public void UpdateRenderingTexture() => myCamera!.Target = RenderingMaster.TargetForRoom;

    /// <summary>
    /// Lets the camera draw all but its own layer and the interface. Nothing calls it at the start: flashes lie on the
    /// camera's own layer.
    /// </summary>
    public void CullingMaskUpdate()
    {
        var index = CameraIndex();
        if (index is < 0 or > 3)
            throw new NotImplementedException($"CameraGame.CullingMaskUpdate: there is no layer for camera {index}.");
        GameObject.Layer = Layers.CAMERA_1 + index;
        var mask = uint.MaxValue;
        if (cullOutMyLayer)
            mask &= ~(1u << GameObject.Layer);
        if (cullOutUICameras)
            mask &= ~Layers.AllInterface;
        myCamera!.CullingMask = mask;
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
        retroEffect = GameObject.Get<RetroEffect>();
        postProcessVolume = GameObject.Get<PostProcessing>();
        authoredBloom = postProcessVolume!.Bloom.Intensity;
    }

    protected override void Start()
    {
        FieldOfViewDefaultUpdate();
        FieldOfViewUpdate();
        if (audioReverbFilter.Exists())
            audioReverbFilter.Enabled = GameplayMaster.instance.Exists();
        UpdateRetroEffectToSettings();
    }

    protected override void Update()
    {
        _myIndex = -1;
        PostProcessingRoutine();
        if (!shakePausable)
            ScreenshakeUpdate();
        FieldOfViewUpdate();
        if (Tick.IsGameRunning && shakePausable)
            ScreenshakeUpdate();
    }

    protected override void OnDestroy()
    {
        if (firstInstance == this)
            firstInstance = null;
        list.Remove(this);
    }
}
