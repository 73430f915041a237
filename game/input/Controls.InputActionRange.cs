namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>The direction in which a map's elements count. Opposite actions make a pair whose sum is the axis.</summary>
    public enum InputActionRange
    {
        positive = 0,
        negative = 1,
    }
}
