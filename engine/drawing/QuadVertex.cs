namespace Quarnvale.Engine;

/// <summary>A corner of a flat, coloured, textured piece of interface or text.</summary>
public struct QuadVertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public uint Color;
}
