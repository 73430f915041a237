namespace Quarnvale.Engine;

/// <summary>A flat body that only flies and turns.</summary>
public sealed class Body2D : Component
{
    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second about the z axis.</summary>
    public float AngularVelocity { get; set; }

    public bool IsSimulated { get; set; } = true;

    protected override void OnEnable() => Bodies.All2D.Add(this);

    protected override void OnDisable() => Bodies.All2D.Remove(this);
}
