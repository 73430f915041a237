namespace Quarnvale;

/// <summary>
/// The place of one thing in the room. Models are built for a viewer who looks along +z at their front: x to the viewer's
/// right, y up, the front at -z. <see cref="Yaw"/> turns model and viewer alike, so a camera with this yaw sees it straight.
/// </summary>
/// <param name="Position">Middle of the lower side.</param>
/// <param name="Size">Width, height and depth of the block that it fills.</param>
/// <param name="Focus">Height over <paramref name="Position"/> of what a viewer should look at.</param>
public readonly record struct Spot(Vector3 Position, float Yaw, Vector3 Size, float Focus)
{
    /// <summary>What a camera aims at: the middle of the front, at the height of <see cref="Focus"/>.</summary>
    public Vector3 FocusPoint => Point(0, Focus, -Size.Z / 2);

    /// <summary>A point in the room, given in the model's own coordinates.</summary>
    public Vector3 Point(float right, float up, float away) =>
        Position + Vector3.Transform(new(right, up, away), Angles.ToRotation(new(0, Yaw, 0)));

    /// <summary>Where an eye stands that looks straight at <see cref="FocusPoint"/> from that far away.</summary>
    public Vector3 Before(float distance) => Point(0, Focus, -Size.Z / 2 - distance);

    /// <summary>Puts an object here.</summary>
    public GameObject Place(GameObject thing)
    {
        (thing.Transform.LocalPosition, thing.Transform.LocalEulerAngles) = (Position, new(0, Yaw, 0));
        return thing;
    }
}
