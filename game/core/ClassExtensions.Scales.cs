/*
 * Reads and changes the scale of a transform relative to its parent, one axis at a time. An add
 * passes its sum to the set of the same axis, which writes the whole scale back and returns what
 * the transform then reports.
 */
namespace Quarnvale;

/// <remarks>One axis of a scale: set and add keep the others, and return what is there afterwards.</remarks>
public static partial class ClassExtensions
{
    public static float GetLocalXScale(this Transform transform) => transform.LocalScale.X;

    public static float SetLocalXScale(this Transform transform, float value)
    {
        transform.LocalScale = transform.LocalScale with { X = value };
        return transform.LocalScale.X;
    }

    /// <summary>
    /// Adds rather than multiplies: a scale of 2 with 0.5 added becomes 2.5. A large enough
    /// negative number takes it through zero to a mirrored scale.
    /// </summary>
    public static float AddLocalXScale(this Transform transform, float add) => transform.SetLocalXScale(transform.LocalScale.X + add);

    public static float GetLocalYScale(this Transform transform) => transform.LocalScale.Y;

    public static float SetLocalYScale(this Transform transform, float value)
    {
        transform.LocalScale = transform.LocalScale with { Y = value };
        return transform.LocalScale.Y;
    }

    public static float AddLocalYScale(this Transform transform, float add) => transform.SetLocalYScale(transform.LocalScale.Y + add);

    public static float GetLocalZScale(this Transform transform) => transform.LocalScale.Z;

    public static float SetLocalZScale(this Transform transform, float value)
    {
        transform.LocalScale = transform.LocalScale with { Z = value };
        return transform.LocalScale.Z;
    }

    public static float AddLocalZScale(this Transform transform, float add) => transform.SetLocalZScale(transform.LocalScale.Z + add);
}
