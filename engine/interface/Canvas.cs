namespace Quarnvale.Engine;

/// <summary>
/// The top of a piece of interface. Its object is a <see cref="RectTransform"/>, and everything below it is drawn in the
/// order of the tree, later over earlier. On the window and at a camera the origin is the middle of the picture, and the
/// canvas keeps its own rectangle as large as the picture.
/// </summary>
public sealed partial class Canvas : Component
{
    public enum Standing
    {
        /// <summary>Over everything, on the window itself.</summary>
        Window,

        /// <summary>Before a camera, filling its picture. Meshes may hang in it, measured in its units.</summary>
        AtCamera,

        /// <summary>A thing in the room: one unit of the canvas is one unit of its object's space.</summary>
        InRoom,
    }

    private static readonly List<Canvas> Shown = [];

    private Placing placedFor;

    static Canvas() => StaticState.OnReset(Shown.Clear);

    public Standing Where { get; set; }

    /// <summary>The camera of <see cref="Standing.AtCamera"/>.</summary>
    public Camera? Camera { get; set; }

    public float PlaneDistance { get; set; } = 1;

    /// <summary>Of two canvases at the same place the higher one lies over the other.</summary>
    public int Order { get; set; }

    /// <summary>The size for which it was laid out; it is scaled to fit the picture's height, the width follows. Not in the room.</summary>
    public Vector2 ReferenceSize { get; set; } = new(960, 540);

    /// <summary>Instead of scaling to the reference size: pixels of the picture for one unit. 0: not used.</summary>
    public float PixelsPerUnit { get; set; }

    /// <summary>Pixels of the picture that one unit covers now; 0 in the room.</summary>
    public float Scale => Where == Standing.InRoom ? 0 : PixelsPerUnit > 0 ? PixelsPerUnit : PictureSize.Y / ReferenceSize.Y;

    /// <summary>After all cameras have moved, before anything is drawn.</summary>
    protected internal override int UpdateOrder => 1000;

    private Vector2 PictureSize => Where == Standing.AtCamera && Camera.Exists()
        ? new(Camera.PixelWidth, Camera.PixelHeight)
        : Application.WindowSize;

    /// <summary>
    /// Takes the size and place that follow from the picture and the camera. It happens by itself on waking and at the end of
    /// each frame; call it where the next line needs them.
    /// </summary>
    public void Fit()
    {
        if (Where == Standing.InRoom)
            return;
        var rect = GameObject.Rect;
        var scale = Scale;
        rect.Pivot = new(0.5f);
        rect.SizeDelta = PictureSize / scale;
        if (Where != Standing.AtCamera || !Camera.Exists())
            return;
        var halfSize = Camera.HalfSizeAt(PlaneDistance);
        var now = new Placing(Camera.Transform.Version, rect.Version, halfSize, PlaneDistance);
        if (placedFor == now)
            return;
        var above = rect.Parent?.LossyScale ?? Vector3.One;
        rect.LocalScale = new Vector3(2 * halfSize.Y / rect.SizeDelta.Y) / above;
        rect.Rotation = Camera.Transform.Rotation;
        rect.Position = Camera.Transform.Position + Camera.Transform.Forward * PlaneDistance;
        placedFor = now with { OwnVersion = rect.Version };
    }

    protected override void Awake() => Fit();

    protected override void OnEnable()
    {
        Fit();
        Shown.Add(this);
        Drawing.Add(this);
    }

    protected override void LateUpdate() => Fit();

    protected override void OnDisable()
    {
        Shown.Remove(this);
        Drawing.Remove(this);
    }

    /// <summary>All that decides where a canvas at a camera stands.</summary>
    private readonly record struct Placing(int CameraVersion, int OwnVersion, Vector2 HalfSize, float Distance);
}
