/*
 * Gives SetPosition the two things it needs for a pose: TargetOf finds the transform to move to,
 * and ShowsCursor says whether the cursor appears, hides or stays as it is. Free hides the cursor
 * unless a screen menu is enabled. A new pose needs a field here and a case in TargetOf, and a
 * case in ShowsCursor only if it should change the cursor.
 */
namespace Quarnvale;

public sealed partial class CameraController
{
    // Where each pose stands; set by the scene.
    public Transform? freeCamTransform;
    /// <summary>
    /// Also the base for LinkAsSeenFromSide, which adds the turn of the side to its angles, so it
    /// must be set before a side is chosen while the slot menu exists.
    /// </summary>
    public Transform? slotTransform;
    public Transform? slotCoinPlateTransform;
    public Transform? slotFromTopTransform;
    public Transform? ATMTransform;
    public Transform? StoreTransform;
    public Transform? ATMStraightTransform;
    public Transform? trapDoorTransform;
    public Transform? fallingTransform;
    /// <summary>
    /// Each drawer has two poses: this one shows the cursor, while drawer0Front and its like leave
    /// it alone.
    /// </summary>
    public Transform? drawer0;
    public Transform? drawer1;
    public Transform? drawer2;
    public Transform? drawer3;
    public Transform? menuDrawer_Menu;
    /// <summary>
    /// This pose and the next three hide the cursor.
    /// </summary>
    public Transform? rewardBoxTransform;
    public Transform? roomTopViewTransform;
    public Transform? thriskTicketsMachineTransform;
    public Transform? doorEndingTransform;
    public Transform? terminalTransform;
    public Transform? deadlineBonusTransform;
    public Transform? phoneDoorTransform;
    public Transform? slotScreenCloseUpTransform;
    public Transform? toyPhoneTransform;
    public Transform? wcPiss;
    public Transform? wcPoop;
    public Transform? drawer0Front;
    public Transform? drawer1Front;
    public Transform? drawer2Front;
    public Transform? drawer3Front;
    public Transform? drawersAllTransform;
    public Transform? deckBoxTransform;
    public Transform? cranePackTransform;
    /// <summary>
    /// The three poses of this machine are separate kinds, and none of them touches the cursor.
    /// </summary>
    public Transform? surgeryMachineTransform;
    public Transform? surgeryMachineBottomTransform;
    public Transform? surgeryMachineDistantTransform;

    /// <summary>
    /// Null comes back for a kind without a case and also for a field left unset. SetPosition then
    /// logs an error and keeps the former target, although the kind has already changed.
    /// InspectLuckyCharms is looked up through MobileMaster at the moment of the call, so its
    /// instance must exist and inspectingStoreID must be a valid index beforehand.
    /// </summary>
    private Transform? TargetOf(PositionKind kind) => kind switch
    {
        PositionKind.Free => freeCamTransform,
        PositionKind.Slot_Fixed => slotTransform,
        PositionKind.SlotCoinPlate_Fixed => slotCoinPlateTransform,
        PositionKind.SlotFromTop => slotFromTopTransform,
        PositionKind.ATM => ATMTransform,
        PositionKind.Store => StoreTransform,
        PositionKind.ATMStraight => ATMStraightTransform,
        PositionKind.TrapDoor => trapDoorTransform,
        PositionKind.Falling => fallingTransform,
        PositionKind.Drawer0 => drawer0,
        PositionKind.Drawer1 => drawer1,
        PositionKind.Drawer2 => drawer2,
        PositionKind.Drawer3 => drawer3,
        PositionKind.MenuDrawer_Menu => menuDrawer_Menu,
        PositionKind.RewardBox => rewardBoxTransform,
        PositionKind.RoomTopView => roomTopViewTransform,
        PositionKind.ThriskTicketsMachine => thriskTicketsMachineTransform,
        PositionKind.doorEndingScene => doorEndingTransform,
        PositionKind.terminal => terminalTransform,
        PositionKind.DeadlineBonus => deadlineBonusTransform,
        PositionKind.PhoneDoor => phoneDoorTransform,
        PositionKind.SlotScreenCloseUp => slotScreenCloseUpTransform,
        PositionKind.ToyPhone => toyPhoneTransform,
        PositionKind.WcPiss => wcPiss,
        PositionKind.WcPoop => wcPoop,
        PositionKind.Drawer0Front => drawer0Front,
        PositionKind.Drawer1Front => drawer1Front,
        PositionKind.Drawer2Front => drawer2Front,
        PositionKind.Drawer3Front => drawer3Front,
        PositionKind.DrawersAll => drawersAllTransform,
        PositionKind.DeckBox => deckBoxTransform,
        PositionKind.CranePack => cranePackTransform,
        PositionKind.SurgeryMachine => surgeryMachineTransform,
        PositionKind.SurgeryMachineBottom => surgeryMachineBottomTransform,
        PositionKind.SurgeryMachineDistant => surgeryMachineDistantTransform,
        PositionKind.InspectLuckyCharms => MobileMaster.instance!.luckyCharmsInspectCamTransforms[MobileMaster.instance.inspectingStoreID],
        _ => null,
    };

    /// <summary>What a pose does to the cursor; nothing: it stays as it is.</summary>
    private static bool? ShowsCursor(PositionKind kind) => kind switch
    {
        PositionKind.Free => ScreenMenuScript.IsEnabled() ? null : false,
        PositionKind.Slot_Fixed or PositionKind.SlotCoinPlate_Fixed or PositionKind.Store or PositionKind.terminal
            or PositionKind.MenuDrawer_Menu or PositionKind.InspectLuckyCharms
            or PositionKind.Drawer0 or PositionKind.Drawer1 or PositionKind.Drawer2 or PositionKind.Drawer3 => true,
        PositionKind.RewardBox or PositionKind.RoomTopView or PositionKind.ThriskTicketsMachine or PositionKind.doorEndingScene => false,
        _ => null,
    };
}
