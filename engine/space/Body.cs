namespace Quarnvale.Engine;

/// <summary>
/// A moving thing. With <see cref="Collides"/> it walks: upright, round as a post, it slides along boxes and falls onto them.
/// Without, it only flies.
/// </summary>
public sealed class Body : Component
{
    /// <summary>Units a second, a second.</summary>
    public const float Gravity = 30;

    // Where the last step began and ended, and what is shown between.
    private Vector3 before;
    private Vector3 after;
    private Vector3 shown;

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

    /// <summary>
    /// For what a camera follows: between two fixed steps it is shown on its way, so it moves evenly at any frame rate. Who
    /// writes its position moves it there at once.
    /// </summary>
    public bool IsSmooth { get; set; }

    /// <summary>The trigger boxes in which it stands.</summary>
    internal List<Collider> Inside { get; } = [];

    protected override void OnEnable() => Bodies.All.Add(this);

    protected override void OnDisable() => Bodies.All.Remove(this);

    /// <summary>Back from where it was shown to where it really is.</summary>
    internal void BeginStep()
    {
        if (!IsSmooth)
            return;
        if (Transform.Position == shown)
            Transform.Position = after;
        before = Transform.Position;
    }

    internal void EndStep() => shown = after = Transform.Position;

    /// <param name="part">How much of the next step's time has passed.</param>
    internal void Show(float part)
    {
        if (!IsSmooth)
            return;
        if (Transform.Position != shown)
            before = after = Transform.Position;
        else
            Transform.Position = Vector3.Lerp(before, after, part);
        shown = Transform.Position;
    }
}
