/*
 * Registers a mesh with Drawing while enabled and keeps its world box until the transform's
 * version, the mesh itself or the mesh's version differs from the remembered one.
 */
namespace Quarnvale.Engine;

public sealed class MeshRenderer : Renderer
{
    private (Vector3 Min, Vector3 Max) bounds;
    private Mesh? boundsMesh;
    private int boundsMeshVersion;
    private int boundsPlaceVersion = -1;

    public Mesh? Mesh { get; set; }

    public override (Vector3 Min, Vector3 Max) WorldBounds
    {
        get
        {
            // A mesh that stays the same object is still measured anew once its version moves; no
            // mesh counts as version 0.
            if (boundsPlaceVersion != Transform.Version || boundsMesh != Mesh || boundsMeshVersion != (Mesh?.Version ?? 0))
            {
                (boundsPlaceVersion, boundsMesh, boundsMeshVersion) = (Transform.Version, Mesh, Mesh?.Version ?? 0);
                // Without a mesh the box shrinks to the object's position.
                bounds = Mesh is null
                    ? (Transform.Position, Transform.Position)
                    : Bounds(Mesh.BoundsMin, Mesh.BoundsMax, Transform.LocalToWorld);
            }
            return bounds;
        }
    }

    internal int IndexInDrawing { get; set; }

    /// <summary>The outline that holds for the draw list of this number.</summary>
    internal (Outline? Outline, long List) Edge { get; set; }

    protected override void OnEnable() => Drawing.Add(this);

    protected override void OnDisable() => Drawing.Remove(this);
}
