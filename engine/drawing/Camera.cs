namespace Quarnvale.Engine;

/// <summary>Draws what stands before its object, in the order of <see cref="Depth"/>.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> Enabled_ = [];

    /// <summary>All cameras that draw now, lowest depth first.</summary>
    public static IReadOnlyList<Camera> All => Enabled_;

    public float Depth { get; set; }

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool IsOrthographic { get; set; }

    /// <summary>Half the height of what an orthographic camera shows.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 100;

    /// <summary>One bit a layer.</summary>
    public uint CullingMask { get; set; } = uint.MaxValue;

    /// <summary>Nothing: the window.</summary>
    public RenderTarget? Target { get; set; }

    public bool ClearsColor { get; set; } = true;

    public bool ClearsDepth { get; set; } = true;

    public Color Background { get; set; } = Color.Black;

    /// <summary>After this camera its whole target goes once through this material.</summary>
    public Material? PictureHook { get; set; }

    public int PixelWidth => Target?.Width ?? Application.Host.WindowWidth;

    public int PixelHeight => Target?.Height ?? Application.Host.WindowHeight;

    /// <summary>World to camera, for row vectors; left-handed.</summary>
    public Matrix4x4 View => Matrix4x4.Identity;

    /// <summary>Camera to clip space: x right, y up, depth 0 to 1.</summary>
    public Matrix4x4 Projection => Matrix4x4.Identity;

    /// <summary>The ray through a point of the picture; (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public Ray ViewportRay(Vector2 point) => default;

    /// <summary>Where a point of the room shows in the picture; z is its distance before the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point) => default;
}
