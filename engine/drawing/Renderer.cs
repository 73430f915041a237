namespace Quarnvale.Engine;

/// <summary>Something that cameras draw.</summary>
public abstract class Renderer : Component
{
    /// <summary>One material for all that hold this very one; write <c>Material.Copy()</c> here to change a single thing.</summary>
    public Material? Material { get; set; }

    /// <summary>Bounds in the world, of whatever pose is shown now.</summary>
    public abstract (Vector3 Min, Vector3 Max) WorldBounds { get; }

    /// <summary>The box in the world round a box that stands somewhere, turned and scaled.</summary>
    protected static (Vector3 Min, Vector3 Max) Bounds(Vector3 min, Vector3 max, in Matrix4x4 place)
    {
        var center = Vector3.Transform((min + max) / 2, place);
        var half = (max - min) / 2;
        var reach = Vector3.Abs(new Vector3(place.M11, place.M12, place.M13)) * half.X
            + Vector3.Abs(new Vector3(place.M21, place.M22, place.M23)) * half.Y
            + Vector3.Abs(new Vector3(place.M31, place.M32, place.M33)) * half.Z;
        return (center - reach, center + reach);
    }
}
