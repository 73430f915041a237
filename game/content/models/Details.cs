namespace Quarnvale;

/// <summary>Small things that many machines wear.</summary>
public static class Details
{
    /// <summary>Flat heads in a row, seen from the front.</summary>
    public static MeshBuilder Studs(this MeshBuilder mesh, Vector3 from, Vector3 to, int count, float size = 0.06f)
    {
        for (var i = 0; i < count; i++)
        {
            var at = Vector3.Lerp(from, to, count == 1 ? 0 : i / (count - 1f));
            var tip = at - new Vector3(0, 0, size * 0.7f);
            var (left, right) = (at - new Vector3(size, 0, 0), at + new Vector3(size, 0, 0));
            var (down, up) = (at - new Vector3(0, size, 0), at + new Vector3(0, size, 0));
            var inside = at + new Vector3(0, 0, 1);
            mesh.Face(inside, Palette.Iron[6], left, up, tip).Face(inside, Palette.Iron[5], up, right, tip)
                .Face(inside, Palette.Iron[2], right, down, tip).Face(inside, Palette.Iron[3], down, left, tip);
        }
        return mesh;
    }

    /// <summary>Lamps don't reach what glows: a painted shine keeps it round.</summary>
    public static MeshBuilder Gleam(this MeshBuilder mesh) => mesh.Tint(static (_, normal) =>
        0.8f + 0.4f * Math.Max(0, Vector3.Dot(normal, new(-0.35f, 0.6f, -0.72f))));

    /// <summary>Side view of a cabinet, made as wide as needed. Points are (towards the viewer, up).</summary>
    public static MeshBuilder Profile(this MeshBuilder mesh, float x, float width, float knock, params ReadOnlySpan<Vector2> outline) =>
        mesh.At(new(x, 0, 0), new(0, 90, 0)).Extrude(outline, width, knock).At(Vector3.Zero);
}
