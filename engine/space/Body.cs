namespace Quarnvale.Engine;

/// <summary>
/// A moving thing. With <see cref="Collides"/> it walks: upright, round as a post, it slides along boxes and falls onto them.
/// Without, it only flies.
/// </summary>
public sealed class Body : Component
{
    /// <summary>Units a second, a second.</summary>
    public const float Gravity = 30;

    public Vector3 Velocity { get; set; }

    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    public bool UsesGravity { get; set; }

    /// <summary>Off: the body stands still and keeps its velocities.</summary>
    public bool IsSimulated { get; set; } = true;

    public bool FreezeRotation { get; set; }

    /// <summary>Stops at colliders and calls triggers. Needs a <see cref="BoxCollider"/> on the same object.</summary>
    public bool Collides { get; set; }

    /// <summary>Layers of the boxes that stop it. Triggers notice it from every layer.</summary>
    public int StoppedBy { get; set; } = -1;

    /// <summary>The trigger boxes in which it stands.</summary>
    internal List<Collider> Inside { get; } = [];

    protected override void OnEnable() => Bodies.All.Add(this);

    protected override void OnDisable() => Bodies.All.Remove(this);
}
