namespace Quarnvale;

/// <summary>Where the camera stands for each moment that the game frames, from where the things themselves stand.</summary>
public static class RoomPoses
{
    /// <summary>Gives the rig all its poses. They hang under its object.</summary>
    public static void Set(CameraController rig)
    {
        var poses = rig.Transform;

#pragma warning disable format
        // Walking and playing.                                                      away    right   up      aim
        rig.freeCamTransform =                 Free(poses);
        rig.slotTransform =                    View(poses, RoomPlan.SlotMachine,     4.9f,   0,      0.15f,  0.15f);
        rig.slotCoinPlateTransform =           View(poses, RoomPlan.SlotMachine,     3.2f,   0,     -0.9f,  -3);
        rig.slotFromTopTransform =             View(poses, RoomPlan.SlotMachine,     4.8f,   0,      4.2f,  -0.2f);
        rig.slotScreenCloseUpTransform =       View(poses, RoomPlan.SlotMachine,     2.6f,   0,      0.1f,   0.1f);

        // Money and time.
        rig.ATMTransform =                     View(poses, RoomPlan.Atm,             3.4f,  -0.3f,   0.5f,   0.3f);
        rig.ATMStraightTransform =             View(poses, RoomPlan.Atm,             3.9f,   0,      0.1f,  -0.1f);
        rig.deadlineBonusTransform =           View(poses, RoomPlan.BonusMonitor,    2.6f,   0,     -0.5f,  -0.4f);
        rig.thriskTicketsMachineTransform =    View(poses, RoomPlan.TicketMachine,   4.6f,   0.7f,   0.6f,  -0.1f);
        rig.rewardBoxTransform =               View(poses, RoomPlan.RewardBox,       3.8f,   0,      0.3f,   0);

        // Charms and cards.
        rig.StoreTransform =                   View(poses, RoomPlan.Store,           4.9f,   0,      0.5f,  -0.1f);
        rig.drawersAllTransform =              View(poses, RoomPlan.Drawers,         4,      0,      1.9f,   0.1f);
        rig.drawer0 =                          IntoDrawer(poses, RoomPlan.Drawer(0));
        rig.drawer1 =                          IntoDrawer(poses, RoomPlan.Drawer(1));
        rig.drawer2 =                          IntoDrawer(poses, RoomPlan.Drawer(2));
        rig.drawer3 =                          IntoDrawer(poses, RoomPlan.Drawer(3));
        rig.drawer0Front =                     View(poses, RoomPlan.Drawer(0),       2,      0,      0,      0);
        rig.drawer1Front =                     View(poses, RoomPlan.Drawer(1),       2,      0,      0,      0);
        rig.drawer2Front =                     View(poses, RoomPlan.Drawer(2),       2,      0,      0,      0);
        rig.drawer3Front =                     View(poses, RoomPlan.Drawer(3),       2,      0,      0,      0);
        rig.deckBoxTransform =                 View(poses, RoomPlan.DeckBox,         2,      0.8f,   1,      0.3f);
        rig.cranePackTransform =               View(poses, RoomPlan.DeckBox,         2.6f,   0.5f,   0.7f,  -0.15f);
        rig.surgeryMachineTransform =          View(poses, RoomPlan.SurgeryMachine,  1.02f,  0,      0.7f,   0.7f);
        rig.surgeryMachineBottomTransform =    View(poses, RoomPlan.SurgeryMachine,  3,      0,     -1.4f,  -2.4f);
        rig.surgeryMachineDistantTransform =   View(poses, RoomPlan.SurgeryMachine,  6.6f,  -2.2f,   1,     -0.9f);

        // The rest of the room.
        rig.phoneDoorTransform =               View(poses, RoomPlan.Phone,           2.2f,   0,      0,      0);
        rig.toyPhoneTransform =                View(poses, RoomPlan.ToyPhone,        2.4f,   0,      0.45f, -0.78f);
        rig.terminalTransform =                View(poses, RoomPlan.Terminal,        0.85f,  0,      0.05f,  0.05f);
        rig.menuDrawer_Menu =                  View(poses, RoomPlan.MenuDrawer,      2.1f,   0,      1.7f,   0);
        rig.wcPiss =                           View(poses, RoomPlan.Toilet,          2,      0,      3.6f,  -0.4f);
        rig.wcPoop =                           Pose(poses, RoomPlan.Toilet.Point(0, 4, -0.4f), RoomPlan.Toilet.Point(0, 3.4f, -6));
        rig.doorEndingTransform =              View(poses, RoomPlan.Door,            5.4f,   0,      0.2f,  -0.5f);
        rig.roomTopViewTransform =             Pose(poses, new(0, 14, -7), new(0, 6.5f, 2.6f));
        rig.trapDoorTransform =                Pose(poses, new(0, 6.5f, -4), Vector3.Zero);
        rig.fallingTransform =                 Pose(poses, new(0, RoomPlan.EyeHeight, 0), new(0, RoomPlan.PitBottom, 1.2f));
#pragma warning restore format
    }

    private static Transform Free(Transform poses) => Pose(
        poses, RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight }, RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight, Z = RoomPlan.HalfWidth });

    /// <summary>
    /// Stands before a thing's front and looks at its focus, or at a point that lies by <paramref name="aim"/> over it. Right and
    /// up are as the viewer sees them, counted from the focus.
    /// </summary>
    internal static Transform View(Transform poses, Spot spot, float away, float right, float up, float aim) => Pose(
        poses,
        spot.Point(right, spot.Focus + up, -spot.Size.Z / 2 - away),
        spot.Point(0, spot.Focus + aim, -spot.Size.Z / 2));

    /// <summary>Over an open drawer: what lies in it shows under the panel and to the left of the menu.</summary>
    public static Transform IntoDrawer(Transform poses, Spot drawer) => Pose(
        poses,
        drawer.Point(0.95f, 1.75f, -drawer.Size.Z / 2 - 1.05f),
        drawer.Point(0.95f, 0.55f, -drawer.Size.Z / 2 - 0.3f));

    /// <summary>Never with a roll: the bet menu shows only when the view stands exactly as its pose does.</summary>
    private static Transform Pose(Transform poses, Vector3 eye, Vector3 aim)
    {
        var pose = new GameObject("Pose");
        poses.Hang(pose);
        pose.Transform.LocalPosition = eye;
        pose.Transform.LookAt(aim);
        return pose.Transform;
    }
}
