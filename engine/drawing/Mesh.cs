namespace Quarnvale.Engine;

/// <summary>Triangles with colours and texture places. Front faces run clockwise, seen from outside.</summary>
public sealed class Mesh(string name)
{
    public string Name { get; } = name;

    public Vector3[] Positions { get; set; } = [];

    public Vector3[] Normals { get; set; } = [];

    /// <summary>Places in the texture: (0, 0) is its upper left corner, (1, 1) the lower right one.</summary>
    public Vector2[] Uvs { get; set; } = [];

    /// <summary>Painted light and edges; multiplied with material and texture.</summary>
    public Color[] Colors { get; set; } = [];

    public int[] Triangles { get; set; } = [];

    /// <summary>Grows when the data changed, so that the host uploads it anew.</summary>
    public int Version { get; private set; }

    public Vector3 BoundsMin { get; private set; }

    public Vector3 BoundsMax { get; private set; }

    /// <summary>What the host made of it, for the host alone.</summary>
    public object? Uploaded { get; set; }

    /// <summary>To be called after the arrays were set or changed.</summary>
    public Mesh Finish()
    {
        Version++;
        (BoundsMin, BoundsMax) = Positions.Length == 0 ? default : (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var position in Positions)
            (BoundsMin, BoundsMax) = (Vector3.Min(BoundsMin, position), Vector3.Max(BoundsMax, position));
        return this;
    }
}
