/*
 * Answers None whatever is asked of it, so no pointer input is forced into another kind.
 */
namespace Quarnvale;

public static class TouchOverride
{
    public static TouchOverrideMode GetMode() => TouchOverrideMode.None;
}
