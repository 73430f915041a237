/*
 * Holds a batch's vertices on the card and draws runs of them as indexed triangles. Of finds or
 * makes the holder in the batch's Uploaded field and uploads when the versions differ; the caller
 * then binds it with Use and calls Draw for each run. Each holder has its own vertex array and
 * vertex buffer, while one index buffer serves them all.
 */
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>A batch of quads on the graphics card.</summary>
internal sealed unsafe class GpuQuads
{
    /// <summary>What 16-bit indices can reach.</summary>
    private const int MostQuads = 0x10000 / 4;

    private static uint indexBuffer;

    private readonly uint vertexArray = Rlgl.LoadVertexArray();
    private uint vertexBuffer;
    private int capacity;
    private int version = -1;

    ~GpuQuads()
    {
        Unused.Add(Unused.Kind.VertexArray, vertexArray);
        Unused.Add(Unused.Kind.Buffer, vertexBuffer);
    }

    public static GpuQuads Of(QuadBatch batch)
    {
        if (batch.Uploaded is not GpuQuads known)
            batch.Uploaded = known = new();
        if (known.version != batch.Version)
            known.Upload(batch);
        return known;
    }

    public void Use() => Rlgl.EnableVertexArray(vertexArray);

    /// <summary>Draws some of the quads, after <see cref="Use"/>.</summary>
    public static void Draw(in QuadRun run)
    {
        // A run counts vertices: First 8 and Count 12 mean quads 2 to 4, so 18 indices from index
        // 12 on. Quads from 16384 on are left out, as no index reaches them.
        var first = run.First / 4;
        var count = Math.Min(run.Count / 4, MostQuads - first);
        if (count > 0)
            Rlgl.DrawVertexArrayElements(first * 6, count * 6, null);
    }

    private void Upload(QuadBatch batch)
    {
        version = batch.Version;
        Use();
        fixed (QuadVertex* first = batch.Vertices)
        {
            if (batch.VertexCount <= capacity)
            {
                Rlgl.UpdateVertexBuffer(vertexBuffer, first, batch.VertexCount * sizeof(QuadVertex), 0);
                return;
            }
            Unused.Add(Unused.Kind.Buffer, vertexBuffer);
            // The whole array is sent, not only its used part, so the batch can grow to that
            // length without a new buffer.
            capacity = batch.Vertices.Length;
            vertexBuffer = Rlgl.LoadVertexBuffer(first, capacity * sizeof(QuadVertex), true);
        }
        // The vertex array remembers which buffer its attributes read, so a new buffer must be
        // described again, with this vertex array bound by Use beforehand.
        Describe();
    }

    private static void Describe()
    {
        VertexLayout.Attribute<QuadVertex>(0, 3, Rlgl.FLOAT, nameof(QuadVertex.Position));
        VertexLayout.Attribute<QuadVertex>(1, 2, Rlgl.FLOAT, nameof(QuadVertex.Uv));
        VertexLayout.Attribute<QuadVertex>(2, 4, Rlgl.UNSIGNED_BYTE, nameof(QuadVertex.Color));
        if (indexBuffer == 0)
            indexBuffer = LoadIndices();
        Rlgl.EnableVertexBufferElement(indexBuffer);
    }

    /// <summary>Two triangles for each quad, the same for all batches.</summary>
    private static uint LoadIndices()
    {
        var all = new ushort[MostQuads * 6];
        // Quad 1 gets 4, 5, 6 and 4, 6, 7.
        for (var quad = 0; quad < MostQuads; quad++)
            for (var i = 0; i < 6; i++)
                all[quad * 6 + i] = (ushort)(quad * 4 + (i < 3 ? i : i == 3 ? 0 : i - 2));
        fixed (ushort* first = all)
            return Rlgl.LoadVertexBufferElement(first, all.Length * sizeof(ushort), false);
    }
}
