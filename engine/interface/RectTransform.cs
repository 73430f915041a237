namespace Quarnvale.Engine;

/// <summary>
/// A rectangle of the interface. Anchors are fractions of the parent's rectangle; the position runs from the anchors' point
/// at the pivot to this rectangle's own pivot. y is up.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100);

    internal RectTransform(GameObject gameObject) : base(gameObject) { }

    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>The point of the rectangle that stays when it is sized, turned or scaled: 0 to 1.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    /// <summary>Size beyond the distance between the anchors; with both anchors in one point, the size itself.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    /// <summary>The true size, in units of the canvas.</summary>
    public Vector2 Size => (Parent is RectTransform parent ? parent.Size * (anchorMax - anchorMin) : Vector2.Zero) + sizeDelta;

    /// <summary>Lower left corner of the rectangle, seen from its own pivot.</summary>
    public Vector2 Corner => -pivot * Size;

    /// <summary>Fills the parent, with a margin on every side.</summary>
    public RectTransform Stretch(float margin = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SizeDelta = new(-2 * margin);
        AnchoredPosition = Vector2.Zero;
        return this;
    }

    /// <summary>For what hangs by its middle: whether a point lies on it, both seen from where it hangs.</summary>
    public bool IsUnder(Vector2 point, float scale = 1)
    {
        var (way, half) = (Vector2.Abs(point - anchoredPosition), Size * scale / 2);
        return way.X < half.X && way.Y < half.Y;
    }

    /// <summary>Whether a ray goes through the rectangle, from either side. A scale of 0 in depth does no harm.</summary>
    public bool IsHitBy(Ray ray)
    {
        var (corner, size) = (Corner, Size);
        var lowerLeft = Point(new(corner, 0));
        var right = Point(new(corner.X + size.X, corner.Y, 0)) - lowerLeft;
        var up = Point(new(corner.X, corner.Y + size.Y, 0)) - lowerLeft;
        var normal = Vector3.Cross(right, up);
        var slope = Vector3.Dot(ray.Direction, normal);
        if (slope == 0)
            return false;
        var distance = Vector3.Dot(lowerLeft - ray.Origin, normal) / slope;
        if (distance < 0)
            return false;
        var place = ray.At(distance) - lowerLeft;
        var length = normal.LengthSquared();
        var x = Vector3.Dot(Vector3.Cross(place, up), normal) / length;
        var y = Vector3.Dot(Vector3.Cross(right, place), normal) / length;
        return x is >= 0 and <= 1 && y is >= 0 and <= 1;
    }

    /// <summary>Whether this rectangle, as the camera sees it, contains a point of its picture: (0, 0) lower left to (1, 1).</summary>
    public bool IsSeenAt(Camera camera, Vector2 point) => IsHitBy(camera.ViewportRay(point));

    /// <summary><see cref="Transform.LocalPosition"/> adds to the anchored place; its z is the depth before the canvas.</summary>
    protected override Vector3 LocalOrigin
    {
        get
        {
            var point = anchoredPosition;
            if (Parent is RectTransform parent)
                point += parent.Corner + parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
            return new(point, 0);
        }
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        MarkStale();
    }
}
