/*
 * Lists what the machine can be doing; a spin starts only from idle.
 */
namespace Quarnvale;

public sealed partial class SlotMachineScript
{
    public enum State
    {
        off = 0,
        bootingUp = 1,
        noMoreCoins = 2,
        idle = 3,
        spinning = 4,
    }
}
