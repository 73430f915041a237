/*
 * Names the side of the slot machine in view; undefined is the default.
 */
namespace Quarnvale;

public sealed partial class CameraController
{
    public enum SlotMachineLookingSides
    {
        undefined = 0,
        front = 1,
        left = 2,
        right = 3,
    }
}
