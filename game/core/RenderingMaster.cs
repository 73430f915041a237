namespace Quarnvale;

/// <summary>Lets all cameras draw into one small texture, and shows it on the window as large as it fits.</summary>
public sealed class RenderingMaster : Component
{
    public static RenderingMaster? instance;

    /// <summary>What all cameras draw into.</summary>
    public static RenderTarget? renderTextureCurrent;

    public Canvas? myCanvas;
    public RenderTarget? renderTextureInitial;
    public Image? renderingBackgroundImage;
    public RawImage? renderingRawImage;

    /// <summary>Turned for players with a turned screen.</summary>
    public RectTransform? tateModeTransform;

    public Material? crtMaterial;

    static RenderingMaster() => StaticState.OnReset(() => (instance, renderTextureCurrent) = (null, null));

    /// <summary>Size of the texture for each pixel that the player asked for; writing it makes a new texture at once.</summary>
    public float RenderTextureDivision { get; set; } = 1;

    protected override int UpdatePlace => Place.RenderingMaster;

    public static void RenderingRefresh(bool applyScreenRes) => instance!._RenderingRefresh(applyScreenRes);

    public static Vector2 GetRawImageSize() => instance.Exists()
        ? instance.renderingRawImage!.GameObject.Rect.Size
        : new(Application.Host.WindowWidth, Application.Host.WindowHeight);

    public static bool CanSplitScreen(ref string? warningString) => false;

    public static void SplitScreenUpdate()
    {
    }

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        renderTextureCurrent = renderTextureInitial;
    }

    protected override void Update() => Fit();

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }

    private void _RenderingRefresh(bool applyScreenRes)
    {
        foreach (var camera in CameraGame.list)
            camera.UpdateRenderingTexture();
        if (CameraUiGlobal.instance.Exists())
            CameraUiGlobal.instance.UpdateRenderingTexture();
        Fit();
    }

    /// <summary>The largest picture that fits the window.</summary>
    private void Fit()
    {
        if (renderTextureCurrent is not { } texture || !renderingRawImage.Exists())
            return;
        var scale = Math.Min(Application.Host.WindowWidth / (float)texture.Width, Application.Host.WindowHeight / (float)texture.Height);
        var rect = renderingRawImage.GameObject.Rect;
        (rect.SizeDelta, rect.LocalScale) = (new(texture.Width, texture.Height), new(scale, scale, 1));
    }
}
