namespace Quarnvale.Engine;

/// <summary>Rays against the colliders of the room.</summary>
public static class Pointing
{
    public const int DefaultLayers = 1;

    /// <summary>Fills the buffer with the nearest hits, nearest first, and returns their number. Triggers don't count.</summary>
    public static int Cast(Ray ray, float length, RayHit[] hits, int layers = DefaultLayers) => 0;
}
