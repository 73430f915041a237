namespace Quarnvale.Engine;

/// <summary>The stage of a frame after updates and routines: animators with their clip events, then tweens, then particles.</summary>
internal static class Motion
{
    internal static void Step(float seconds)
    {
    }
}
