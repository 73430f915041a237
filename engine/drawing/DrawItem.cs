namespace Quarnvale.Engine;

/// <summary>One thing to draw: a mesh with its material, or a batch of quads.</summary>
public struct DrawItem
{
    public Mesh? Mesh;
    public Material? Material;
    public QuadBatch? Quads;
    public Outline? Outline;
    public Matrix4x4 Place;

    /// <summary>One bit for each lamp of the list that reaches it.</summary>
    public uint Lights;
}
