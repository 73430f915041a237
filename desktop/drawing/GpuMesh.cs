/*
 * Keeps a mesh's corners and indices in buffers on the graphics card and draws them. Of is the way
 * in: it finds or makes the GpuMesh stored in Mesh.Uploaded and uploads again when the mesh's
 * version has changed. Draw then uses what the last upload left. NeedOutwards adds a further
 * buffer for outlines, which each upload drops. Buffers no longer needed are handed to Unused.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>A mesh on the graphics card.</summary>
internal sealed unsafe class GpuMesh
{
    /// <summary>Indices take 16 bits; a larger mesh is drawn without them.</summary>
    private const int MostIndexed = 0x10000;

    /// <summary>
    /// The slot after the four that Describe fills.
    /// </summary>
    private const uint OutwardsPlace = 4;

    private readonly uint vertexArray = Rlgl.LoadVertexArray();
    private uint vertexBuffer;
    private uint indexBuffer;
    private uint outwards;
    private int version;
    /// <summary>
    /// Corners in the vertex buffer, to tell whether the next upload fits into it; drawnCount is
    /// the number of triangle corners to draw.
    /// </summary>
    private int cornerCount;
    private int drawnCount;

    /// <summary>
    /// Finalizers run on a thread of their own, where the graphics context isn't current, so the
    /// handles are only handed over here.
    /// </summary>
    ~GpuMesh()
    {
        Unused.Add(Unused.Kind.VertexArray, vertexArray);
        Unused.Add(Unused.Kind.Buffer, vertexBuffer);
        Unused.Add(Unused.Kind.Buffer, indexBuffer);
        Unused.Add(Unused.Kind.Buffer, outwards);
    }

    /// <summary>The present state of the mesh, uploaded if it isn't there yet.</summary>
    public static GpuMesh Of(Mesh mesh)
    {
        if (mesh.Uploaded is not GpuMesh known)
            mesh.Uploaded = known = new();
        if (known.version != mesh.Version)
            known.Upload(mesh);
        return known;
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(vertexArray);
        if (indexBuffer != 0)
            Rlgl.DrawVertexArrayElements(0, drawnCount, null);
        else
            Rlgl.DrawVertexArray(0, drawnCount);
    }

    /// <summary>Adds to each corner the way outwards, along which an outline grows. Few meshes ever need it.</summary>
    public void NeedOutwards(Mesh mesh)
    {
        // To be called after Of: the upload decides how the corners are laid out, and sets this
        // back to 0 when the mesh has changed.
        if (outwards != 0)
            return;
        var ways = Outwards(mesh);
        // Without indices the vertex buffer has one corner for each entry of Triangles, and the
        // ways must match it one to one. The lambda reads the old array, as the variable is
        // assigned only when all are converted.
        if (indexBuffer == 0)
            ways = Array.ConvertAll(mesh.Triangles, corner => ways[corner]);
        Rlgl.EnableVertexArray(vertexArray);
        fixed (Vector3* first = ways)
            outwards = Rlgl.LoadVertexBuffer(first, ways.Length * sizeof(Vector3), false);
        Rlgl.SetVertexAttribute(OutwardsPlace, 3, Rlgl.FLOAT, false, 0, 0);
        Rlgl.EnableVertexAttribute(OutwardsPlace);
    }

    private void Upload(Mesh mesh)
    {
        version = mesh.Version;
        Unused.Add(Unused.Kind.Buffer, outwards);
        outwards = 0;

        // With 65,536 positions the highest index is 65,535, which just fits into 16 bits. One
        // position more, and each triangle gets its own copies of its corners.
        var isIndexed = mesh.Positions.Length <= MostIndexed;
        var all = new Corner[isIndexed ? mesh.Positions.Length : mesh.Triangles.Length];
        for (var i = 0; i < all.Length; i++)
            all[i] = CornerOf(mesh, isIndexed ? i : mesh.Triangles[i]);

        Rlgl.EnableVertexArray(vertexArray);
        fixed (Corner* first = all)
        {
            // With the same number of corners the buffer is overwritten and its description stays
            // valid. A new buffer must be described again, because the vertex array remembers the
            // buffer that each attribute was set up with.
            if (vertexBuffer != 0 && all.Length == cornerCount)
            {
                Rlgl.UpdateVertexBuffer(vertexBuffer, first, all.Length * sizeof(Corner), 0);
            }
            else
            {
                Unused.Add(Unused.Kind.Buffer, vertexBuffer);
                vertexBuffer = Rlgl.LoadVertexBuffer(first, all.Length * sizeof(Corner), false);
                Describe();
            }
        }
        cornerCount = all.Length;

        // Stays 0 for a mesh without indices or triangles, by which Draw and NeedOutwards tell the
        // layout.
        Unused.Add(Unused.Kind.Buffer, indexBuffer);
        indexBuffer = 0;
        drawnCount = mesh.Triangles.Length;
        if (!isIndexed || drawnCount == 0)
            return;
        fixed (ushort* first = Array.ConvertAll(mesh.Triangles, corner => (ushort)corner))
            indexBuffer = Rlgl.LoadVertexBufferElement(first, drawnCount * sizeof(ushort), false);
    }

    private static void Describe()
    {
        VertexLayout.Attribute<Corner>(0, 3, Rlgl.FLOAT, nameof(Corner.Position));
        VertexLayout.Attribute<Corner>(1, 3, Rlgl.FLOAT, nameof(Corner.Normal));
        VertexLayout.Attribute<Corner>(2, 2, Rlgl.FLOAT, nameof(Corner.Uv));
        VertexLayout.Attribute<Corner>(3, 4, Rlgl.UNSIGNED_BYTE, nameof(Corner.Color));
    }

    /// <summary>
    /// What a mesh lacks is filled in: a normal pointing up, zero for the texture's place, and
    /// opaque white.
    /// </summary>
    private static Corner CornerOf(Mesh mesh, int i) => new()
    {
        Position = mesh.Positions[i],
        Normal = i < mesh.Normals.Length ? mesh.Normals[i] : Vector3.UnitY,
        Uv = i < mesh.Uvs.Length ? mesh.Uvs[i] : default,
        Color = i < mesh.Colors.Length ? mesh.Colors[i].Packed : uint.MaxValue,
    };

    /// <summary>Corners at one place go the same way, or the outline would tear at hard edges. Flat things grow away from their middle.</summary>
    private static Vector3[] Outwards(Mesh mesh)
    {
        // Normals are summed by exact position. At a cube's corner (1,0,0), (0,1,0) and (0,0,1)
        // add up to (1,1,1), so its three copies move together. The way from the middle counts
        // half: on a flat square facing up it tilts a corner's way from (0,1,0) to about
        // (0.32,0.89,0.32).
        var sums = new Dictionary<Vector3, Vector3>(mesh.Positions.Length);
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            var normal = i < mesh.Normals.Length ? mesh.Normals[i] : default;
            sums[mesh.Positions[i]] = sums.GetValueOrDefault(mesh.Positions[i]) + normal;
        }
        var middle = (mesh.BoundsMin + mesh.BoundsMax) / 2;
        return Array.ConvertAll(mesh.Positions, place => Unit(Unit(sums[place]) + 0.5f * Unit(place - middle)));

        // Opposite normals can cancel out, and a place can be the middle itself; normalizing such
        // a zero would give NaN.
        static Vector3 Unit(Vector3 way) => way.LengthSquared() < 1e-12f ? default : Vector3.Normalize(way);
    }

    /// <summary>
    /// Goes to the card byte for byte, 36 for each corner. A field added here needs its attribute
    /// in Describe and its value in CornerOf.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Corner
    {
        public Vector3 Position;
        public Vector3 Normal;
        public Vector2 Uv;
        public uint Color;
    }
}
