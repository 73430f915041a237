/*
 * Holds what a ray met, how far along and where.
 */
namespace Quarnvale.Engine;

public readonly record struct RayHit(Collider Collider, float Distance, Vector3 Point);
