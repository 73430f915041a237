namespace Quarnvale;

/// <summary>The developers' camera with its tracks through the room.</summary>
public static class CameraDebugBuilder
{
    /// <summary>Once round, along the walls.</summary>
    private static readonly Stop[] Round =
    [
        new(new(-5.5f, 8, -5.5f), RoomPlan.SlotMachine, 0),
        new(new(5, 8, -5),        RoomPlan.Atm,         6),
        new(new(4.5f, 7, 4),      RoomPlan.Toilet,      6),
        new(new(-4.5f, 7, 4),     RoomPlan.Terminal,    6),
        new(new(-5.5f, 8, -5.5f), RoomPlan.SlotMachine, 6),
    ];

    /// <summary>From the door up to the screen of the slot machine.</summary>
    private static readonly Stop[] ToSlotMachine =
    [
        new(new(0, 6, -7),     RoomPlan.SlotMachine, 0),
        new(new(0, 5.6f, 1.5f), RoomPlan.SlotMachine, 8),
    ];

    /// <summary>Past the wares, over to what was bought.</summary>
    private static readonly Stop[] PastCharms =
    [
        new(new(-3, 5.2f, 3.4f),  RoomPlan.Store,      0),
        new(new(-3, 5.2f, -1.4f), RoomPlan.Store,      5),
        new(new(2.6f, 6, 2.4f),   RoomPlan.CharmTable, 5),
    ];

    /// <summary>Down from the lamp to the trapdoor.</summary>
    private static readonly Stop[] Down =
    [
        new(new(1.5f, 13, -2), RoomPlan.SlotMachine with { Focus = 0 }, 0),
        new(new(0, 2, -5),     RoomPlan.SlotMachine,                    7),
    ];

    public static CameraDebug Build() => new()
    {
        positionsAndTime_0 = Positions(Round),
        rotationsAndTime_0 = Rotations(Round),
        positionsAndTime_1 = Positions(ToSlotMachine),
        rotationsAndTime_1 = Rotations(ToSlotMachine),
        positionsAndTime_2 = Positions(PastCharms),
        rotationsAndTime_2 = Rotations(PastCharms),
        positionsAndTime_3 = Positions(Down),
        rotationsAndTime_3 = Rotations(Down),
    };

    private static Vector4[] Positions(Stop[] track) => Array.ConvertAll(track, static stop => new Vector4(stop.Eye, stop.Seconds));

    private static Vector4[] Rotations(Stop[] track) => Array.ConvertAll(track, static stop =>
    {
        var eye = new GameObject("Eye").Transform;
        eye.Position = stop.Eye;
        eye.LookAt(stop.Subject.FocusPoint);
        return new Vector4(eye.EulerAngles, stop.Seconds);
    });

    /// <param name="Seconds">On the way there from the stop before.</param>
    private readonly record struct Stop(Vector3 Eye, Spot Subject, float Seconds);
}
