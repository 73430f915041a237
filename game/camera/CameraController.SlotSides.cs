/*
 * Remembers which side of the slot machine is in view and hands the selectable things to the menus
 * to match. SlotMachineLook_Set works in a fixed order: it stores the side, clears the hovered
 * element, connects or disconnects machine parts, neighbours and charms, then relinks navigation
 * and picks a new hovered element. The getters only read the stored side. SetPosition goes through
 * SlotMachineLookingOnSides_Reset, so each call of it starts again from the front.
 */
using Side = Quarnvale.CameraController.SlotMachineLookingSides;
using Target = Quarnvale.PowerupScript.MenuControllerTarget;

namespace Quarnvale;

/// <remarks>Which side of the slot machine the player looks at: that decides what can be selected there.</remarks>
public sealed partial class CameraController
{
    private Side _slotMachineLookingOnSides = Side.undefined;

    public static void SlotMachineLook_Set(Side side)
    {
        // The same side again changes nothing, so repeated calls neither rebuild the menus nor
        // lose the hovered element.
        if (!instance.Exists() || side == instance._slotMachineLookingOnSides)
            return;
        instance._slotMachineLookingOnSides = side;
        // A cursor that stayed at the edge would turn the view on to the next side. A remote pointer does stay there.
        if (side != Side.undefined && Input.Devices.RemotePointerPosition is null)
            VirtualCursors.CursorPositionNormalizedSet(PLAYER_INDEX, Vector2.Zero, scaleZero: true);

        var menu = DiegeticMenuController.SlotMenu;
        // Cleared before the elements change hands, since the hovered one may be about to leave
        // this menu.
        if (menu.Exists())
            menu.HoveredElement = null;
        if (SlotMachineScript.instance.Exists())
        {
            ConnectToMachine(menu, SlotMachineScript.instance.leverMenuElement, side == Side.front);
            ConnectToMachine(menu, SlotMachineScript.instance.redButtonElement, side == Side.front);
            ConnectToMachine(menu, SlotMachineScript.instance.autoSpinElement, side == Side.front);
        }
        ConnectNeighbours(side == Side.front);
        ConnectCharms(side);
        if (!menu.Exists())
            return;
        // Runs after the connecting above, so that the links cover what the menu now holds.
        instance.LinkAsSeenFromSide(menu);
        // On the right without a charm, on the left, or at the front during a spin, this picks
        // nothing and the hover stays cleared.
        if (side == Side.right && FirstEquippedCharm() is { } charm)
            menu.HoveredElement = charm.GameObject.Get<DiegeticMenuElement>();
        else if (side == Side.front && !SlotMachineScript.IsSpinning())
            menu.HoveredElement = menu.PickAStartingElement();
    }

    /// <summary><c>front</c> without a rig.</summary>
    public static Side SlotMachineLook_Get() => instance.Exists() ? instance._slotMachineLookingOnSides : Side.front;

    /// <summary>Away from the machine this is true.</summary>
    public static bool SlotMachineLookingAtSides() => SlotMachineLook_Get() != Side.front;

    public static bool SlotMachineLookingFrontOrUndefined() => SlotMachineLook_Get() is Side.front or Side.undefined;

    public static bool SlotMachineLookingLeft() => SlotMachineLook_Get() == Side.left;

    public static bool SlotMachineLookingRight() => SlotMachineLook_Get() == Side.right;

    /// <summary>
    /// The timer and lastBeyond are cleared even when the front is already in view and the setter
    /// returns early.
    /// </summary>
    public static void SlotMachineLookingOnSides_Reset()
    {
        if (!instance.Exists())
            return;
        SlotMachineLook_Set(Side.front);
        instance._SMLOS_DelayTimer = 0;
        instance.lastBeyond = null;
    }

    /// <summary>The view has yet to turn there. From where it still looks, another thing may seem to lie next.</summary>
    private void LinkAsSeenFromSide(DiegeticMenuController menu)
    {
        var camera = myCamera!.Transform;
        // The camera stands at the machine only for the calculation and is back before this method
        // returns, so the picture doesn't jump.
        var (place, rotation) = (camera.Position, camera.Rotation);
        (camera.Position, camera.EulerAngles) = (slotTransform!.Position, slotTransform.EulerAngles + new Vector3(PoseOfSide(), 0));
        menu.RecalculateNavigationBetweenMyElements_XZ(0);
        (camera.Position, camera.Rotation) = (place, rotation);
    }

    private static void ConnectToMachine(DiegeticMenuController? menu, DiegeticMenuElement? element, bool connect)
    {
        if (!element.Exists())
            return;
        // Without a menu a connected element is still enabled, but MoveTo gets null.
        element.Enabled = connect;
        element.MoveTo(connect ? menu : null);
    }

    /// <summary>What stands beside the machine belongs to its menu only while both are in view.</summary>
    private static void ConnectNeighbours(bool toMachine)
    {
        // Left and right count as away from the machine here: only the front gives slotMenu.
        if (ToyPhoneScript.instance.Exists())
            ToyPhoneScript.instance.MenuConnectionUpdate(
                toMachine ? ToyPhoneScript.MenuConnectionKind.slotMenu : ToyPhoneScript.MenuConnectionKind.freeRoamMenu);
        DeckBoxScript.MenuConnectionUpdate(toMachine ? DeckBoxScript.MenuConnectionKind.slotMenu : DeckBoxScript.MenuConnectionKind.freeRoamMenu);
    }

    private static void ConnectCharms(Side side)
    {
        // At the front only the skeleton list is enabled, on the right only the normal list, on
        // the left neither. With undefined both are enabled, for the room's menu.
        var (charms, bones) = side switch
        {
            Side.front => ((false, Target.Slot), (true, Target.Slot)),
            Side.left => ((false, Target.Slot), (false, Target.Slot)),
            Side.right => ((true, Target.Slot), (false, Target.Slot)),
            _ => ((true, Target.Room), (true, Target.Room)),
        };
        Connect(PowerupScript.list_EquippedNormal, charms);
        Connect(PowerupScript.list_EquippedSkeleton, bones);

        static void Connect(List<PowerupScript> list, (bool Enable, Target Menu) how)
        {
            foreach (var charm in list)
                if (charm.Exists())
                    charm.DiegeticStateUpdate(how.Enable, how.Menu);
        }
    }

    private static PowerupScript? FirstEquippedCharm()
    {
        foreach (var charm in PowerupScript.list_EquippedNormal)
            if (charm.Exists())
                return charm;
        return null;
    }
}
