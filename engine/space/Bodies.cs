namespace Quarnvale.Engine;

/// <summary>Moves the bodies with each fixed step and calls the trigger hooks.</summary>
internal static class Bodies
{
    internal static void Step(float seconds)
    {
    }
}
