namespace Quarnvale.Engine;

/// <summary>A moving thing. The walking one slides along boxes; others only fly.</summary>
public sealed class Body : Component
{
    public Vector3 Velocity { get; set; }

    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    public bool UsesGravity { get; set; }

    /// <summary>Off: the body stands still and keeps its velocities.</summary>
    public bool IsSimulated { get; set; } = true;

    public bool FreezeRotation { get; set; }

    /// <summary>Stops at colliders and calls triggers. Needs a <see cref="BoxCollider"/> on the same object.</summary>
    public bool Collides { get; set; }
}
