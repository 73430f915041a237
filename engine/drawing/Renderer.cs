namespace Quarnvale.Engine;

/// <summary>Something that cameras draw.</summary>
public abstract class Renderer : Component
{
    /// <summary>One material for all that hold this very one; write <c>Material.Copy()</c> here to change a single thing.</summary>
    public Material? Material { get; set; }

    /// <summary>Bounds in the world, of whatever pose is shown now.</summary>
    public abstract (Vector3 Min, Vector3 Max) WorldBounds { get; }
}
