namespace Quarnvale.Engine;

/// <summary>The bounds of the meshes on this object and below, as one box that turns with it.</summary>
public sealed class MeshCollider : Collider
{
    private static readonly List<MeshRenderer> Renderers = [];

    internal override bool IsHit(Ray ray, out float distance)
    {
        distance = 0;
        GameObject.GetAllInChildren(Renderers, includeInactive: false);
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var renderer in Renderers)
        {
            if (renderer.Mesh is not { } mesh)
                continue;
            // Corner by corner: the meshes may stand turned within this object.
            for (var corner = 0; corner < 8; corner++)
            {
                var point = new Vector3(
                    (corner & 1) == 0 ? mesh.BoundsMin.X : mesh.BoundsMax.X,
                    (corner & 2) == 0 ? mesh.BoundsMin.Y : mesh.BoundsMax.Y,
                    (corner & 4) == 0 ? mesh.BoundsMin.Z : mesh.BoundsMax.Z);
                if (renderer.Transform != Transform)
                    point = Transform.InversePoint(renderer.Transform.Point(point));
                (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            }
        }
        Renderers.Clear();
        return min.X <= max.X && IsBoxHit(ray, min, max, Transform, out distance);
    }
}
