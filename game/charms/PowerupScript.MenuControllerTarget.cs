/*
 * Tells DiegeticStateUpdate which place is meant, the room or a slot.
 */
namespace Quarnvale;

public sealed partial class PowerupScript
{
    public enum MenuControllerTarget
    {
        Room = 0,
        Slot = 1,
    }
}
