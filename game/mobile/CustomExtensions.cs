/*
 * Helpers that search the object tree by name and carry numbers from one range into another.
 */
namespace Quarnvale;

public static class CustomExtensions
{
    /// <summary>The first descendant of that name, depth first; never the parent itself.</summary>
    public static Transform? FindDeepChild(this Transform? parent, string? name, StringComparison comparison = StringComparison.Ordinal)
    {
        if (!parent.Exists() || string.IsNullOrEmpty(name))
            return null;
        for (var i = 0; i < parent.ChildCount; i++)
        {
            var child = parent.Child(i);
            if (child.GameObject.Name.Equals(name, comparison))
                return child;
            if (child.FindDeepChild(name, comparison) is { } found)
                return found;
        }
        return null;
    }

    public static string GetFullPath(this GameObject thing) => thing.Path;

    /// <summary>
    /// From 0..10 to 100..200, 5 gives 150; 15 gives 250, or 200 with clamp. fromMin and fromMax
    /// must differ, as their difference is the divisor.
    /// </summary>
    public static float Remap(this float value, float fromMin, float fromMax, float toMin, float toMax, bool clamp = false)
    {
        var mapped = (value - fromMin) / (fromMax - fromMin) * (toMax - toMin) + toMin;
        // Math.Clamp throws when its minimum exceeds its maximum, so a falling target range such
        // as 1..0 is put in order first.
        return clamp ? Math.Clamp(mapped, Math.Min(toMin, toMax), Math.Max(toMin, toMax)) : mapped;
    }
}
