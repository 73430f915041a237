/*
 * Lists the poses among which positionKind chooses; LookFromPose switches on it to decide what
 * looking adds to a pose and how fast the view turns.
 */
namespace Quarnvale;

public sealed partial class CameraController
{
    /// <summary>The named poses of the room camera.</summary>
    public enum PositionKind
    {
        Free = 0,
        Slot_Fixed = 1,
        SlotCoinPlate_Fixed = 2,
        SlotFromTop = 3,
        ATM = 4,
        Store = 5,
        ATMStraight = 6,
        TrapDoor = 7,
        Falling = 8,
        Drawer0 = 9,
        Drawer1 = 10,
        Drawer2 = 11,
        Drawer3 = 12,
        MenuDrawer_Menu = 13,
        MenuDrawer_PowerupsInfo = 14,
        RewardBox = 15,
        RoomTopView = 16,
        ThriskTicketsMachine = 17,
        doorEndingScene = 18,
        terminal = 19,
        DeadlineBonus = 20,
        PhoneDoor = 21,
        SlotScreenCloseUp = 22,
        ToyPhone = 23,
        WcPiss = 24,
        WcPoop = 25,
        Drawer0Front = 26,
        Drawer1Front = 27,
        Drawer2Front = 28,
        Drawer3Front = 29,
        DrawersAll = 30,
        DeckBox = 31,
        CranePack = 32,
        SurgeryMachine = 33,
        SurgeryMachineBottom = 34,
        SurgeryMachineDistant = 35,
        /// <summary>
        /// Equals the number of values before it. InspectLuckyCharms lies behind it, so a loop up
        /// to Count leaves that out.
        /// </summary>
        Count = 36,
        InspectLuckyCharms = 37,
        /// <summary>
        /// Has to stay the highest value, as LookFromPose logs whatever lies above it as unhandled.
        /// </summary>
        Undefined = 38,
    }
}
