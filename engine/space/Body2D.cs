namespace Quarnvale.Engine;

/// <summary>A flat body that only flies: velocity, turning, gravity.</summary>
public sealed class Body2D : Component
{
    public Vector2 Velocity { get; set; }

    public float AngularVelocity { get; set; }

    public float GravityScale { get; set; }

    public bool IsSimulated { get; set; } = true;
}
