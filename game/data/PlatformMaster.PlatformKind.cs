/*
 * Numbers the platforms; Count and Undefined stand last, so that one test for Count or above
 * catches both.
 */
namespace Quarnvale;

public sealed partial class PlatformMaster
{
    public enum PlatformKind
    {
        PC = 0,
        Linux = 1,
        Mac = 2,
        WebGL = 3,
        Android = 4,
        iOS = 5,
        PS4 = 6,
        PS5 = 7,
        XboxOne = 8,
        XboxSeries = 9,
        NintendoSwitch = 10,
        Count = 11,
        Undefined = 12,
    }
}
