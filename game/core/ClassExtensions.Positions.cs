/*
 * Reads and moves a transform along one axis, or along X and Y together, in world space and
 * relative to its parent. The adds compute a sum and pass it to the matching set, and the
 * overloads that take a vector pass its parts to those that take two numbers. All writing
 * therefore ends in the sets, which replace the whole position and then read it back for the
 * caller.
 */
namespace Quarnvale;

/// <remarks>One axis of a place: set and add keep the others, and return what is there afterwards.</remarks>
public static partial class ClassExtensions
{
    public static float GetX(this Transform transform) => transform.Position.X;

    public static float SetX(this Transform transform, float value)
    {
        // The position is assigned as a whole, so a set counts as one full write even though only
        // one axis changes.
        transform.Position = transform.Position with { X = value };
        // Read back from the transform, so the caller sees the place it really holds.
        return transform.Position.X;
    }

    /// <summary>
    /// Two adds in a row build on each other, since each reads the position anew: from 1, adding 2
    /// and then 3 ends at 6.
    /// </summary>
    public static float AddX(this Transform transform, float add) => transform.SetX(transform.Position.X + add);

    public static float GetY(this Transform transform) => transform.Position.Y;

    public static float SetY(this Transform transform, float value)
    {
        transform.Position = transform.Position with { Y = value };
        return transform.Position.Y;
    }

    public static float AddY(this Transform transform, float add) => transform.SetY(transform.Position.Y + add);

    public static float GetZ(this Transform transform) => transform.Position.Z;

    public static float SetZ(this Transform transform, float value)
    {
        transform.Position = transform.Position with { Z = value };
        return transform.Position.Z;
    }

    public static float AddZ(this Transform transform, float add) => transform.SetZ(transform.Position.Z + add);

    /// <summary>
    /// From here on the numbers are relative to the parent; for a transform without a parent they
    /// are the same as in world space.
    /// </summary>
    public static float GetLocalX(this Transform transform) => transform.LocalPosition.X;

    public static float SetLocalX(this Transform transform, float value)
    {
        transform.LocalPosition = transform.LocalPosition with { X = value };
        return transform.LocalPosition.X;
    }

    public static float AddLocalX(this Transform transform, float add) => transform.SetLocalX(transform.LocalPosition.X + add);

    public static float GetLocalY(this Transform transform) => transform.LocalPosition.Y;

    public static float SetLocalY(this Transform transform, float value)
    {
        transform.LocalPosition = transform.LocalPosition with { Y = value };
        return transform.LocalPosition.Y;
    }

    public static float AddLocalY(this Transform transform, float add) => transform.SetLocalY(transform.LocalPosition.Y + add);

    public static float GetLocalZ(this Transform transform) => transform.LocalPosition.Z;

    public static float SetLocalZ(this Transform transform, float value)
    {
        transform.LocalPosition = transform.LocalPosition with { Z = value };
        return transform.LocalPosition.Z;
    }

    public static float AddLocalZ(this Transform transform, float add) => transform.SetLocalZ(transform.LocalPosition.Z + add);

    public static Vector2 GetPos2D(this Transform transform) => new(transform.Position.X, transform.Position.Y);

    /// <summary>
    /// Only unpacks the vector; the overload with two numbers does the work.
    /// </summary>
    public static Vector2 SetPos2D(this Transform transform, Vector2 value) => transform.SetPos2D(value.X, value.Y);

    public static Vector2 SetPos2D(this Transform transform, float x, float y)
    {
        // Z is carried over, so moving something in the plane does not change its depth: (1, 2,
        // -5) set to (4, 6) becomes (4, 6, -5).
        transform.Position = new(x, y, transform.Position.Z);
        return transform.GetPos2D();
    }

    public static Vector2 AddPos2D(this Transform transform, Vector2 add) => transform.AddPos2D(add.X, add.Y);

    /// <summary>
    /// Both axes go into a single write, where AddX followed by AddY would make two.
    /// </summary>
    public static Vector2 AddPos2D(this Transform transform, float x, float y) =>
        transform.SetPos2D(transform.Position.X + x, transform.Position.Y + y);

    public static Vector2 GetLocalPos2D(this Transform transform) => new(transform.LocalPosition.X, transform.LocalPosition.Y);

    public static Vector2 SetLocalPos2D(this Transform transform, Vector2 value) => transform.SetLocalPos2D(value.X, value.Y);

    public static Vector2 SetLocalPos2D(this Transform transform, float x, float y)
    {
        // Keeps the local Z, so the depth relative to the parent stays as it was.
        transform.LocalPosition = new(x, y, transform.LocalPosition.Z);
        return transform.GetLocalPos2D();
    }

    public static Vector2 AddLocalPos2D(this Transform transform, Vector2 add) => transform.AddLocalPos2D(add.X, add.Y);

    /// <summary>
    /// Adds in the parent's axes: under a turned or scaled parent, the same numbers move the
    /// transform differently in the world than AddPos2D does.
    /// </summary>
    public static Vector2 AddLocalPos2D(this Transform transform, float x, float y) =>
        transform.SetLocalPos2D(transform.LocalPosition.X + x, transform.LocalPosition.Y + y);
}
