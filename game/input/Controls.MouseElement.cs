/*
 * Numbers the mouse buttons and axes that a map can bind; Repair drops stored values from Count
 * upward.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    public enum MouseElement
    {
        LeftButton = 0,
        RightButton = 1,
        MiddleButton = 2,
        axisScrollWheelVertical = 3,
        axisScrollWheelHorizontal = 4,
        axisX = 5,
        axisY = 6,
        Count = 7,
        Undefined = 8,
    }
}
