/*
 * Finds where a ray enters a sphere from how near it passes the centre.
 */
namespace Quarnvale.Engine;

public sealed class SphereCollider : Collider
{
    public Vector3 Center { get; set; }

    /// <summary>Grows with the largest scale of the object.</summary>
    public float Radius { get; set; } = 0.5f;

    internal override bool IsHit(Ray ray, out float distance)
    {
        var scale = Vector3.Abs(Transform.LossyScale);
        var radius = Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z));
        var way = Transform.Point(Center) - ray.Origin;
        var along = Vector3.Dot(way, ray.Direction);
        // For a direction of length 1: radius 0.5 with the centre 4 along and 0.3 aside gives
        // 0.16, so the ray enters at 4 - 0.4 = 3.6.
        var half = radius * radius - (way.LengthSquared() - along * along);
        distance = half < 0 ? 0 : Math.Max(0, along - MathF.Sqrt(half));
        return half >= 0 && (along >= 0 || way.LengthSquared() <= radius * radius);
    }
}
