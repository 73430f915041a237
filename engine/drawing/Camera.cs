namespace Quarnvale.Engine;

/// <summary>Draws what stands before its object, in the order of <see cref="Depth"/>.</summary>
public sealed class Camera : Component
{
    private const float ToRadians = MathF.PI / 180;

    private static readonly List<Camera> Drawing = [];
    private static bool isUnsorted;

    private float depth;

    static Camera() => StaticState.OnReset(() =>
    {
        Drawing.Clear();
        isUnsorted = false;
    });

    /// <summary>All cameras that draw now, lowest depth first, equal ones in the order in which they were switched on.</summary>
    public static IReadOnlyList<Camera> All
    {
        get
        {
            if (isUnsorted)
                Sort();
            return Drawing;
        }
    }

    public float Depth
    {
        get => depth;
        set
        {
            depth = value;
            isUnsorted = true;
        }
    }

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

    /// <summary>
    /// Begins with an empty picture. A camera that doesn't draws over another one's: what it shows is interface, which knows
    /// no fog and has a light of its own instead of the room's lamps.
    /// </summary>
    public bool ClearsColor { get; set; } = true;

    public Color Background { get; set; } = Color.Black;

    /// <summary>After this camera its whole target goes once through this material.</summary>
    public Material? PictureHook { get; set; }

    public int PixelWidth => Target?.Width ?? Application.Host.WindowWidth;

    public int PixelHeight => Target?.Height ?? Application.Host.WindowHeight;

    /// <summary>Where it really draws from: a <see cref="RetroEffect"/> lets it move in tiny steps.</summary>
    public Vector3 Eye => GameObject.Get<RetroEffect>() is { Enabled: true, CameraStep: > 0 } retro
        ? Snap(Transform.Position, retro.CameraStep)
        : Transform.Position;

    /// <summary>World to camera, for row vectors; left-handed.</summary>
    public Matrix4x4 View =>
        Matrix4x4.CreateTranslation(-Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.Rotation));

    /// <summary>Camera to clip space: x right, y up, depth 0 to 1.</summary>
    public Matrix4x4 Projection => IsOrthographic
        ? Matrix4x4.CreateOrthographicLeftHanded(2 * OrthographicSize * Aspect, 2 * OrthographicSize, Near, Far)
        : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(SafeFieldOfView * ToRadians, Aspect, Near, Far);

    private float Aspect => Math.Max(1, PixelWidth) / (float)Math.Max(1, PixelHeight);

    /// <summary>Effects push the angle about; a picture needs one between 0 and 180.</summary>
    private float SafeFieldOfView => Math.Clamp(FieldOfView, 1, 179);

    /// <summary>The ray through a point of the picture; (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public Ray ViewportRay(Vector2 point)
    {
        var place = HalfSizeAt(1) * (2 * point - Vector2.One);
        return IsOrthographic
            ? new(Transform.Position + Transform.Direction(new(place, 0)), Transform.Forward)
            : new(Transform.Position, Vector3.Normalize(Transform.Direction(new(place, 1))));
    }

    /// <summary>Where a point of the room shows in the picture; z is its distance before the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Vector3.Transform(point, View);
        var place = new Vector2(seen.X, seen.Y) / HalfSizeAt(Math.Max(Math.Abs(seen.Z), 1e-6f));
        return new((place + Vector2.One) / 2, seen.Z);
    }

    /// <summary>Half the width and height of what is seen at a distance before the camera.</summary>
    public Vector2 HalfSizeAt(float distance)
    {
        var half = IsOrthographic ? OrthographicSize : distance * MathF.Tan(SafeFieldOfView * ToRadians / 2);
        return new(half * Aspect, half);
    }

    protected override void OnEnable()
    {
        Drawing.Add(this);
        isUnsorted = true;
    }

    protected override void OnDisable() => Drawing.Remove(this);

    private static Vector3 Snap(Vector3 point, float step) =>
        new(MathF.Round(point.X / step) * step, MathF.Round(point.Y / step) * step, MathF.Round(point.Z / step) * step);

    /// <summary>By insertion: few cameras, hardly ever out of order, and equal ones must stay as they are.</summary>
    private static void Sort()
    {
        isUnsorted = false;
        for (var i = 1; i < Drawing.Count; i++)
        {
            var camera = Drawing[i];
            var place = i;
            for (; place > 0 && Drawing[place - 1].depth > camera.depth; place--)
                Drawing[place] = Drawing[place - 1];
            Drawing[place] = camera;
        }
    }
}
