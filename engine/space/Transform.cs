namespace Quarnvale.Engine;

/// <summary>Place, turn and size of an object within its parent. Euler angles read back as they were written.</summary>
public class Transform
{
    private static long changes;

    private readonly List<Transform> children = [];
    private Vector3 localPosition;
    private Vector3 localEulerAngles;
    private Vector3 localScale = Vector3.One;
    private Quaternion localRotation = Quaternion.Identity;
    private Matrix4x4 localToWorld = Matrix4x4.Identity;
    private bool stale = true;
    private int version;

    internal Transform(GameObject gameObject) => GameObject = gameObject;

    public GameObject GameObject { get; }

    public Transform? Parent { get; private set; }

    public int ChildCount => children.Count;

    /// <summary>Grows with every change that moves this place in the world; what caches world data compares it.</summary>
    public int Version
    {
        get
        {
            // Whoever noted a version must hear of the next change, and that only spreads from a place that is up to date.
            _ = WorldMatrix;
            return version;
        }
    }

    /// <summary>New with every change of this place within its parent, and never the same as another object's.</summary>
    internal long LocalVersion { get; private set; } = ++changes;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            MarkStale();
        }
    }

    public Vector3 LocalEulerAngles
    {
        get => localEulerAngles;
        set
        {
            if (localEulerAngles == value)
                return;
            localEulerAngles = value;
            localRotation = Angles.ToRotation(value);
            MarkStale();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            localEulerAngles = Angles.FromRotation(value);
            MarkStale();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            MarkStale();
        }
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = (Parent is null ? value : Parent.InversePoint(value)) - LocalOrigin;
    }

    /// <summary>Angles in the world. Without a turned parent they read back as written, else pitch -90 to 90, yaw and roll 0 to 360.</summary>
    public Vector3 EulerAngles
    {
        get => HasTurnedParent ? Angles.FromRotation(Rotation) : localEulerAngles;
        set
        {
            if (HasTurnedParent)
                Rotation = Angles.ToRotation(value);
            else
                LocalEulerAngles = value;
        }
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    /// <summary>The scale in the world, exact as long as no turned object sits under an unevenly scaled one.</summary>
    public Vector3 LossyScale => Parent is null ? localScale : Parent.LossyScale * localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Row vectors: <c>Vector3.Transform(localPoint, LocalToWorld)</c>.</summary>
    public Matrix4x4 LocalToWorld => WorldMatrix;

    /// <summary><see cref="LocalToWorld"/> without a copy.</summary>
    internal ref readonly Matrix4x4 WorldMatrix
    {
        get
        {
            if (!stale)
                return ref localToWorld;
            stale = false;
            localToWorld = LocalMatrix();
            if (Parent is not null)
                localToWorld *= Parent.WorldMatrix;
            return ref localToWorld;
        }
    }

    /// <summary>Where this object stands in its parent when its own position is zero.</summary>
    protected virtual Vector3 LocalOrigin => default;

    private bool HasTurnedParent => Parent is not null && Parent.Rotation != Quaternion.Identity;

    public Transform Child(int index) => children[index];

    /// <summary>Hangs this object under another, or at the top level. A sleeping tree wakes when its new parent stands in the world.</summary>
    public void SetParent(Transform? parent, bool keepWorldPosition = true)
    {
        if (parent == Parent)
            return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{GameObject.Path} can't hang under itself.");
        if (parent is { GameObject.IsDestroyed: true })
            throw new InvalidOperationException($"{GameObject.Path} can't hang under {parent.GameObject.Path}, which is destroyed.");

        if (keepWorldPosition)
        {
            var (position, rotation, euler, scale) = (Position, Rotation, EulerAngles, LossyScale);
            Link(parent);
            Position = position;
            if (HasTurnedParent)
                Rotation = rotation;
            else
                LocalEulerAngles = euler;
            LocalScale = parent is null ? scale : Divide(scale, parent.LossyScale);
        }
        else
        {
            Link(parent);
        }

        if (GameObject.InWorld)
            World.NoteParent(GameObject);
        if (parent is not null && parent.GameObject.InWorld && !GameObject.InWorld)
            GameObject.EnterWorld();
        else
            GameObject.RefreshActive();
    }

    /// <summary>Adds a child where it stands in its own coordinates: the way in which builders put trees together.</summary>
    public Transform Hang(GameObject child)
    {
        child.Transform.SetParent(this, keepWorldPosition: false);
        return this;
    }

    public void MoveToIndex(int index)
    {
        if (Parent is null)
            return;
        Parent.children.Remove(this);
        Parent.children.Insert(Math.Clamp(index, 0, Parent.children.Count), this);
        MarkStale();
    }

    public Vector3 Point(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    /// <summary>A world point in this object's own coordinates. An axis with scale 0 answers 0.</summary>
    public Vector3 InversePoint(Vector3 world)
    {
        if (Matrix4x4.Invert(LocalToWorld, out var inverse))
            return Vector3.Transform(world, inverse);
        var turnedBack = Vector3.Transform(world - Position, Quaternion.Inverse(Rotation));
        return Divide(turnedBack, LossyScale);
    }

    public Vector3 Direction(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Turns the forward axis to a point, without roll.</summary>
    public void LookAt(Vector3 point)
    {
        var way = point - Position;
        if (way.LengthSquared() < 1e-12f)
            return;
        var flat = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        EulerAngles = new(-MathF.Atan2(way.Y, flat) * 180 / MathF.PI, MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, 0);
    }

    internal void LeaveParent() => Link(null);

    internal Matrix4x4 LocalMatrix()
    {
        var matrix = Matrix4x4.CreateFromQuaternion(localRotation);
        (matrix.M11, matrix.M12, matrix.M13) = (matrix.M11 * localScale.X, matrix.M12 * localScale.X, matrix.M13 * localScale.X);
        (matrix.M21, matrix.M22, matrix.M23) = (matrix.M21 * localScale.Y, matrix.M22 * localScale.Y, matrix.M23 * localScale.Y);
        (matrix.M31, matrix.M32, matrix.M33) = (matrix.M31 * localScale.Z, matrix.M32 * localScale.Z, matrix.M33 * localScale.Z);
        matrix.Translation = localPosition + LocalOrigin;
        return matrix;
    }

    protected internal void MarkStale()
    {
        LocalVersion = ++changes;
        Spread();
    }

    /// <summary>Below a stale place all are stale, since reading one brings those above it up to date.</summary>
    private void Spread()
    {
        if (stale)
            return;
        stale = true;
        version++;
        for (var i = 0; i < children.Count; i++)
            children[i].Spread();
    }

    private static Vector3 Divide(Vector3 value, Vector3 by) => new(
        by.X == 0 ? 0 : value.X / by.X,
        by.Y == 0 ? 0 : value.Y / by.Y,
        by.Z == 0 ? 0 : value.Z / by.Z);

    private void Link(Transform? parent)
    {
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        MarkStale();
    }
}
