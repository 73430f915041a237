namespace Quarnvale.Engine;

/// <summary>Old-machine drawing of the camera on the same object: corners that jump from point to point, and few colours.</summary>
public sealed class RetroEffect : Component
{
    /// <summary>0 is off; 64 jumps 2 pixels at 720 lines. Meshes only, never texts. Holds from the next <see cref="Refresh"/>.</summary>
    public float VertexInaccuracy { get; set; }

    /// <summary>The corners of meshes jump. Holds from the next <see cref="Refresh"/>.</summary>
    public bool SnapsWorld { get; set; }

    /// <summary>The camera itself moves in tiny steps. Holds from the next <see cref="Refresh"/>.</summary>
    public bool SnapsCamera { get; set; }

    /// <summary>Bits for red, green and blue together: 0 to 24. Holds at once.</summary>
    public int ColorDepth { get; set; } = 24;

    /// <summary>Height of one jump as a part of the picture's height; 0 is none.</summary>
    public float CornerStep { get; private set; }

    /// <summary>Length of one step of the camera in the room; 0 is none.</summary>
    public float CameraStep { get; private set; }

    /// <summary>Takes the properties over; until then the old ones hold.</summary>
    public void Refresh()
    {
        CornerStep = SnapsWorld ? VertexInaccuracy / 32 / 720 : 0;
        CameraStep = SnapsCamera ? VertexInaccuracy / 64 / 128 : 0;
    }
}
