/*
 * Gives a ray the distance to a box that turns and scales with its object.
 */
namespace Quarnvale.Engine;

public sealed class BoxCollider : Collider
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;

    internal override bool IsHit(Ray ray, out float distance) => IsBoxHit(ray, Center - Size / 2, Center + Size / 2, Transform, out distance);
}
