namespace Quarnvale.Engine;

/// <summary>Rectangles in the order in which they lie over each other: four corners each, clockwise from the lower left.</summary>
public sealed class QuadBatch
{
    public QuadVertex[] Vertices { get; private set; } = new QuadVertex[64];

    public int VertexCount { get; private set; }

    public QuadRun[] Runs { get; private set; } = new QuadRun[4];

    public int RunCount { get; private set; }

    /// <summary>Grows with every refill, so that the host uploads the quads anew.</summary>
    public int Version { get; private set; }

    /// <summary>What the host made of it, for the host alone.</summary>
    public object? Uploaded { get; set; }

    /// <summary>Begins a refill.</summary>
    public void Clear()
    {
        (VertexCount, RunCount) = (0, 0);
        Version++;
    }

    /// <summary>Everything added from now on is drawn with this texture.</summary>
    public void Use(Picture? picture, RenderTarget? target = null, Material? material = null)
    {
        if (RunCount > 0)
        {
            ref var last = ref Runs[RunCount - 1];
            if (last.Picture == picture && last.Target == target && last.Material == material)
                return;
        }
        if (RunCount == Runs.Length)
        {
            var more = Runs;
            Array.Resize(ref more, Runs.Length * 2);
            Runs = more;
        }
        Runs[RunCount++] = new() { Picture = picture, Target = target, Material = material, First = VertexCount };
    }

    /// <param name="uvMin">Place of the upper left corner in the texture; (0, 0) is the texture's own upper left corner.</param>
    /// <param name="uvMax">Place of the lower right corner.</param>
    public void Add(Vector3 lowerLeft, Vector3 upperLeft, Vector3 upperRight, Vector3 lowerRight, Vector2 uvMin, Vector2 uvMax, uint color)
    {
        if (VertexCount + 4 > Vertices.Length)
        {
            var more = Vertices;
            Array.Resize(ref more, Vertices.Length * 2);
            Vertices = more;
        }
        Vertices[VertexCount++] = new() { Position = lowerLeft, Uv = new(uvMin.X, uvMax.Y), Color = color };
        Vertices[VertexCount++] = new() { Position = upperLeft, Uv = uvMin, Color = color };
        Vertices[VertexCount++] = new() { Position = upperRight, Uv = new(uvMax.X, uvMin.Y), Color = color };
        Vertices[VertexCount++] = new() { Position = lowerRight, Uv = uvMax, Color = color };
        Runs[RunCount - 1].Count += 4;
    }
}
