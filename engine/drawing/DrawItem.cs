namespace Quarnvale.Engine;

/// <summary>One thing to draw: a mesh with its material, or a batch of quads.</summary>
public struct DrawItem
{
    public Mesh? Mesh;
    public Material? Material;
    public QuadBatch? Quads;
    public Outline? Outline;
    public Matrix4x4 Place;

    /// <summary>The lamps that reach it, four bits each, lowest first; 0 ends the row.</summary>
    public uint Lights;
}
