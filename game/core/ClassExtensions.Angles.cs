/*
 * Reads and changes single Euler angles of a transform, first in world space and then in local
 * space. An add reads the current angle and hands the sum to the set of the same axis, so the
 * writing happens only in the sets. A set replaces the whole angle vector and then asks the
 * transform for the result, which callers should use instead of assuming their own number was
 * kept.
 */
namespace Quarnvale;

/// <remarks>One Euler angle in degrees: set and add keep the others, and return what is there afterwards.</remarks>
public static partial class ClassExtensions
{
    public static float GetXAngle(this Transform transform) => transform.EulerAngles.X;

    public static float SetXAngle(this Transform transform, float value)
    {
        // Assigns a complete vector, a copy with a new X, so Y and Z are written back just as they
        // were read.
        transform.EulerAngles = transform.EulerAngles with { X = value };
        // Read again instead of returning value, so that any change the transform makes to the
        // angle shows in the result.
        return transform.EulerAngles.X;
    }

    /// <summary>
    /// The sum is not wrapped here: an X of 350 with 20 added asks the set for 370.
    /// </summary>
    public static float AddXAngle(this Transform transform, float add) => transform.SetXAngle(transform.EulerAngles.X + add);

    public static float GetYAngle(this Transform transform) => transform.EulerAngles.Y;

    public static float SetYAngle(this Transform transform, float value)
    {
        transform.EulerAngles = transform.EulerAngles with { Y = value };
        return transform.EulerAngles.Y;
    }

    public static float AddYAngle(this Transform transform, float add) => transform.SetYAngle(transform.EulerAngles.Y + add);

    public static float GetZAngle(this Transform transform) => transform.EulerAngles.Z;

    public static float SetZAngle(this Transform transform, float value)
    {
        transform.EulerAngles = transform.EulerAngles with { Z = value };
        return transform.EulerAngles.Z;
    }

    public static float AddZAngle(this Transform transform, float add) => transform.SetZAngle(transform.EulerAngles.Z + add);

    public static float GetLocalXAngle(this Transform transform) => transform.LocalEulerAngles.X;

    public static float SetLocalXAngle(this Transform transform, float value)
    {
        transform.LocalEulerAngles = transform.LocalEulerAngles with { X = value };
        return transform.LocalEulerAngles.X;
    }

    /// <summary>
    /// Starts from the angle relative to the parent; under a turned parent this differs from the
    /// world angle that AddXAngle uses.
    /// </summary>
    public static float AddLocalXAngle(this Transform transform, float add) => transform.SetLocalXAngle(transform.LocalEulerAngles.X + add);

    public static float GetLocalYAngle(this Transform transform) => transform.LocalEulerAngles.Y;

    public static float SetLocalYAngle(this Transform transform, float value)
    {
        transform.LocalEulerAngles = transform.LocalEulerAngles with { Y = value };
        return transform.LocalEulerAngles.Y;
    }

    public static float AddLocalYAngle(this Transform transform, float add) => transform.SetLocalYAngle(transform.LocalEulerAngles.Y + add);

    public static float GetLocalZAngle(this Transform transform) => transform.LocalEulerAngles.Z;

    public static float SetLocalZAngle(this Transform transform, float value)
    {
        transform.LocalEulerAngles = transform.LocalEulerAngles with { Z = value };
        return transform.LocalEulerAngles.Z;
    }

    public static float AddLocalZAngle(this Transform transform, float add) => transform.SetLocalZAngle(transform.LocalEulerAngles.Z + add);
}
