namespace Quarnvale.Engine;

/// <summary>Old-machine drawing of one camera: corners that jump from point to point, and few colours.</summary>
public sealed class RetroEffect : Component
{
    /// <summary>0 is off; 64 jumps 2 pixels at 720 lines. Meshes only, never texts.</summary>
    public float VertexInaccuracy { get; set; }

    public bool SnapsWorld { get; set; }

    public bool SnapsCamera { get; set; }

    /// <summary>Bits for red, green and blue together: 0 to 24.</summary>
    public int ColorDepth { get; set; } = 24;

    /// <summary>Takes the properties over; until then the old ones hold.</summary>
    public void Refresh()
    {
    }
}
