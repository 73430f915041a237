namespace Quarnvale;

/// <summary>
/// Lets all cameras draw into one texture, and shows it on the window as large as it fits. The room may make do with fewer
/// pixels, letters may not.
/// </summary>
public sealed partial class RenderingMaster : Survivor<RenderingMaster>
{
    /// <summary>Pixels, width and height together, by which the window may differ before the picture follows.</summary>
    private const int UnnoticedDifference = 8;

    /// <summary>A window that is being dragged is left alone until it has stood still so long.</summary>
    private const float SecondsAfterChange = 0.5f;

    /// <summary>The whole picture, that all cameras draw into.</summary>
    public static RenderTarget? renderTextureCurrent;

    /// <summary>The room's own picture while it is smaller than the whole, where it then lies behind the interface.</summary>
    public static RenderTarget? roomTexture;

    private static bool _splitScreenWarningLogged;
    private static bool firstBootUpdated;

    public Canvas? myCanvas;
    public RenderTarget? renderTextureInitial;
    public Image? renderingBackgroundImage;
    public RawImage? renderingRawImage;

    /// <summary>Turned for players with a turned screen.</summary>
    public RectTransform? tateModeTransform;

    public Material? crtMaterial;

    private float _renderTextureDivision = 1;
    private (int Width, int Height) displayOldSize;
    private float? diffOld;
    private float diffDelayTimer;

    /// <summary>Time left in which a change of the window's size is the game's own, and not a hand that drags.</summary>
    private float ownChangeTimer;

    static RenderingMaster() => StaticState.OnReset(() =>
        (renderTextureCurrent, roomTexture, _splitScreenWarningLogged, firstBootUpdated) = (null, null, false, false));

    /// <summary>Nothing: cameras draw straight on the window.</summary>
    public static RenderTarget? TargetForCameras => Master.instance!.RENDER_TO_TEXTURE ? renderTextureCurrent : null;

    /// <summary>What the cameras of the room draw into.</summary>
    public static RenderTarget? TargetForRoom => Master.instance!.RENDER_TO_TEXTURE ? roomTexture ?? renderTextureCurrent : null;

    /// <summary>Size of the room's picture for each pixel that the player asked for; writing it changes the picture at once.</summary>
    public float RenderTextureDivision
    {
        get => _renderTextureDivision;
        set
        {
            _renderTextureDivision = value;
            RenderingRefresh(false);
        }
    }

    protected override int UpdateOrder => FrameOrder.RenderingMaster;

    /// <summary>In units of the output canvas, before it is scaled to the window.</summary>
    public static Vector2 GetRawImageSize() => instance.Exists()
        ? instance.renderingRawImage!.GameObject.Rect.Size
        : new(Application.Host.WindowWidth, Application.Host.WindowHeight);

    /// <param name="warningString">Takes the reason of a no, unless it is nothing.</param>
    public static bool CanSplitScreen(ref string? warningString)
    {
        var reason = !Master.instance!.SPLIT_SCREEN_ALLOW ? "Split screen is not allowed globally."
            : Master.instance.RENDER_TO_TEXTURE ? "Split screen is not allowed when rendering to texture."
            : !SceneMaster.instance.Exists() || !SceneMaster.instance.canSplitScreen ? "Split screen is not allowed in this scene."
            : null;
        if (reason is not null && warningString is not null)
            warningString = reason;
        return reason is null;
    }

    public static void SplitScreenUpdate()
    {
        string? reason = "";
        if (CanSplitScreen(ref reason))
        {
            foreach (var camera in CameraGame.list)
                camera._SplitScreenUpdate();
            foreach (var camera in CameraUi.list)
                camera._SplitScreenUpdate();
        }
        if (string.IsNullOrEmpty(reason) || _splitScreenWarningLogged)
            return;
        Log.Warning($"RenderingMaster Split Screen: {reason}");
        _splitScreenWarningLogged = true;
    }

    public void ReferencesRefresh()
    {
        if (!myCanvas.Exists())
            myCanvas = GameObject.Get<Canvas>();
    }

    /// <summary>The camera on top lends its finished picture to the tube screen.</summary>
    public void _OnRenderImage(Camera camera) => camera.PictureHook = crtMaterial;

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        ReferencesRefresh();
        renderTextureCurrent = renderTextureInitial;
    }

    protected override void Start()
    {
        if (!Master.instance!.RENDER_TO_TEXTURE)
            return;
        if (renderTextureCurrent is null)
            Log.Error("RenderingMaster: renderTextureCurrent is null, but we are rendering to texture. Please assign a RenderTexture to the RenderingMaster component.");
        if (!renderingRawImage.Exists())
            Log.Error("RenderingMaster: renderingRawImage is null, but we are rendering to texture. Please assign a RawImage to the RenderingMaster component.");
        // Later refreshes follow the window and the settings; without this one start-up would be black until then.
        RenderingRefresh(false);
        // The window as it opened is no change: until the settings are loaded, a refresh for one would go by the usual ones.
        displayOldSize = (Application.Host.WindowWidth, Application.Host.WindowHeight);
    }

    protected override void Update()
    {
        if (!Master.instance!.RENDER_TO_TEXTURE)
            return;
        diffDelayTimer -= Tick.Time;
        ownChangeTimer -= Tick.Time;
        var (width, height) = (Application.Host.WindowWidth, Application.Host.WindowHeight);
        var diff = Math.Abs(width - displayOldSize.Width) + Math.Abs(height - displayOldSize.Height);
        if (diff > UnnoticedDifference && diff != diffOld)
            diffDelayTimer = ownChangeTimer > 0 ? 0 : SecondsAfterChange;
        diffOld = diff;
        if (diff <= UnnoticedDifference || diffDelayTimer > 0)
            return;
        RenderingRefresh(true);
        displayOldSize = (Application.Host.WindowWidth, Application.Host.WindowHeight);
    }
}
