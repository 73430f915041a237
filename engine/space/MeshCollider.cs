namespace Quarnvale.Engine;

/// <summary>The bounds of the meshes on this object and below, as a box that turns with it.</summary>
public sealed class MeshCollider : Collider;
