/*
 * Names the states of a charm that choose its icon and text.
 */
namespace Quarnvale;

public sealed partial class TerminalScript
{
    public enum TerminalPowerupState
    {
        undefined = 0,
        owned = 1,
        offered = 2,
        locked = 3,
        outOfStock = 4,
        justUnlocked = 5,
    }
}
