/*
 * Names the menu that ToyPhoneScript.MenuConnectionUpdate moves the phone into, if any.
 */
namespace Quarnvale;

public sealed partial class ToyPhoneScript
{
    public enum MenuConnectionKind
    {
        undefined = 0,
        freeRoamMenu = 1,
        slotMenu = 2,
    }
}
