namespace Quarnvale.Engine;

/// <summary>The echo of the room, on the listener's object.</summary>
public sealed class ReverbFilter : Component
{
    /// <summary>0 is dry, 1 a deep shaft.</summary>
    public float Level { get; set; }
}
