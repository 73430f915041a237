namespace Quarnvale.Engine;

/// <summary>
/// Puts a mesh together from simple bodies with flat faces, knocked corners and painted edges. Everything added stands
/// where <see cref="At(Vector3, Vector3, float)"/> says and wears the colours of <see cref="Paint"/>.
/// </summary>
public sealed partial class MeshBuilder
{
    private readonly List<Vector3> positions = [];
    private readonly List<Vector3> normals = [];
    private readonly List<Vector2> uvs = [];
    private readonly List<Color> colors = [];
    private readonly List<int> triangles = [];
    private Matrix4x4 ground = Matrix4x4.Identity;
    private Matrix4x4 place = Matrix4x4.Identity;
    private Color face = Color.White;
    private Color edge = Color.White;

    /// <summary>How often a texture repeats in one unit, on faces that don't state their own corners.</summary>
    public float TexturesPerUnit { get; set; } = 0.5f;

    /// <summary>The corners of the box round everything added so far.</summary>
    public (Vector3 Min, Vector3 Max) Bounds => positions.Count == 0
        ? default
        : (positions.Aggregate(Vector3.Min), positions.Aggregate(Vector3.Max));

    /// <summary>The colour of faces and of knocked corners; corners are a little lighter unless said otherwise.</summary>
    public MeshBuilder Paint(Color color, Color? corners = null)
    {
        face = color;
        edge = corners ?? Color.Lerp(color * 1.45f, Color.White, 0.05f) with { A = color.A };
        return this;
    }

    /// <summary>Where the next bodies stand, how they are turned, and their size.</summary>
    public MeshBuilder At(Vector3 position, Vector3 eulerAngles = default, float scale = 1)
    {
        place = Place(position, eulerAngles, scale) * ground;
        return this;
    }

    public MeshBuilder At(float x, float y, float z) => At(new Vector3(x, y, z));

    /// <summary>
    /// Adds a part that is shaped round its own zero: whatever it says of places counts from there, and places and colours are
    /// afterwards what they were before. A part that bends or shades itself needs a builder of its own; see <see cref="Add"/>.
    /// </summary>
    public MeshBuilder Put(Action<MeshBuilder> part, Vector3 position, Vector3 eulerAngles = default, float scale = 1)
    {
        var before = (ground, place, face, edge);
        ground = place = Place(position, eulerAngles, scale) * place;
        part(this);
        (ground, place, face, edge) = before;
        return this;
    }

    /// <summary>Adds a flat, convex face that looks away from a point inside the body.</summary>
    public MeshBuilder Face(Vector3 inside, Color color, params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]);
        if (normal.LengthSquared() < 1e-14f)
            return this;
        normal = Vector3.Normalize(normal);
        var isTurned = Vector3.Dot(normal, corners[0] - inside) < 0;
        if (isTurned)
            normal = -normal;
        var first = positions.Count;
        foreach (var corner in corners)
            Corner(corner, normal, Lay(corner, normal), color);
        for (var i = 2; i < corners.Length; i++)
            Triangle(first, isTurned ? first + i : first + i - 1, isTurned ? first + i - 1 : first + i);
        return this;
    }

    /// <summary>Adds everything of another builder at the present place.</summary>
    public MeshBuilder Add(MeshBuilder other)
    {
        var first = positions.Count;
        for (var i = 0; i < other.positions.Count; i++)
            Corner(other.positions[i], other.normals[i], other.uvs[i], other.colors[i]);
        foreach (var index in other.triangles)
            triangles.Add(first + index);
        return this;
    }

    public Mesh Build(string name) => Fill(new Mesh(name));

    /// <summary>Gives a mesh everything that was built.</summary>
    public Mesh Fill(Mesh mesh)
    {
        // Corners whose faces were dropped stay out.
        var places = new int[positions.Count];
        var used = new List<int>(positions.Count);
        foreach (var corner in triangles)
        {
            if (places[corner] > 0)
                continue;
            used.Add(corner);
            places[corner] = used.Count;
        }
        (mesh.Positions, mesh.Normals, mesh.Uvs) = (new Vector3[used.Count], new Vector3[used.Count], new Vector2[used.Count]);
        (mesh.Colors, mesh.Triangles) = (new Color[used.Count], new int[triangles.Count]);
        for (var i = 0; i < used.Count; i++)
            (mesh.Positions[i], mesh.Normals[i], mesh.Uvs[i], mesh.Colors[i]) = (positions[used[i]], normals[used[i]], uvs[used[i]], colors[used[i]]);
        for (var i = 0; i < triangles.Count; i++)
            mesh.Triangles[i] = places[triangles[i]] - 1;
        return mesh.Finish();
    }

    private static Matrix4x4 Place(Vector3 position, Vector3 eulerAngles, float scale) =>
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Angles.ToRotation(eulerAngles)) * Matrix4x4.CreateTranslation(position);

    private void Corner(Vector3 position, Vector3 normal, Vector2 uv, Color color)
    {
        positions.Add(Vector3.Transform(position, place));
        normals.Add(Vector3.Normalize(Vector3.TransformNormal(normal, place)));
        uvs.Add(uv);
        colors.Add(color);
    }

    private void Triangle(int a, int b, int c)
    {
        triangles.Add(a);
        triangles.Add(b);
        triangles.Add(c);
    }

    /// <summary>The texture lies on a face as seen from its own side, upright on walls.</summary>
    private Vector2 Lay(Vector3 point, Vector3 normal)
    {
        var size = Vector3.Abs(normal);
        var flat = size.Y > size.X && size.Y > size.Z ? new Vector2(point.X, -point.Z)
            : size.X > size.Z ? new Vector2(normal.X > 0 ? point.Z : -point.Z, -point.Y)
            : new Vector2(normal.Z < 0 ? point.X : -point.X, -point.Y);
        return flat * TexturesPerUnit;
    }
}
