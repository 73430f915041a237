/*
 * Names how ReleaseVelocity reduces the remembered frames to one velocity.
 */
namespace Quarnvale;

public sealed partial class TouchMomentum
{
    public enum ReleaseVelocityMode
    {
        Average = 0,
        Peak = 1,
        TopKAverage = 2,
        WeightedAverage = 3,
    }
}
