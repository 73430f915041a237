namespace Quarnvale.Engine;

public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    public override (Vector3 Min, Vector3 Max) WorldBounds => default;
}
