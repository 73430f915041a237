/*
 * Numbers the tracks consecutively, because mode minus track0 picks the arrays.
 */
namespace Quarnvale;

public sealed partial class CameraDebug
{
    public enum Mode
    {
        disabled = 0,
        free = 1,
        track0 = 2,
        track1 = 3,
        track2 = 4,
        track3 = 5,
    }
}
