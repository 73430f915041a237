/*
 * Names what the box may hold; ShowPrize has no object for Count or Undefined.
 */
namespace Quarnvale;

public sealed partial class RewardBoxScript
{
    public enum RewardKind
    {
        DemoPrize = 0,
        DrawerKey0 = 1,
        DrawerKey1 = 2,
        DrawerKey2 = 3,
        DrawerKey3 = 4,
        DoorKey = 5,
        Count = 6,
        Undefined = 7,
    }
}
