/*
 * Builds the room as one tree of objects. Build sets fog and ambient light, then has
 * ModelParts.Together run PutTogether, which hangs shell, trapdoor and lamp, then each entry of
 * Things at its Spot, then sound zones and ending area. The root menu comes last because it
 * collects the selectable elements that are in the tree by then. Pieces hands out the same
 * builders without placing what they make.
 */
namespace Quarnvale;

/// <summary>The whole room, everything in its place.</summary>
public static class RoomScenery
{
    /// <summary>
    /// Pairs a builder with its place. A new thing needs only a row here: PutTogether places it and
    /// Pieces lists it.
    /// </summary>
    private static readonly (Func<GameObject> Build, Spot Spot)[] Things =
    [
        (SlotMachineBuilder.Build, RoomPlan.SlotMachine),
        (DeckBoxBuilder.Build, RoomPlan.DeckBox),
        (DollBuilder.Build, RoomPlan.Doll),
        (ToyPhoneBuilder.Build, RoomPlan.ToyPhone),
        (ATMBuilder.Build, RoomPlan.Atm),
        (DeadlineScreenBuilder.BuildDeadline, RoomPlan.DeadlineMonitor),
        (DeadlineScreenBuilder.BuildBonus, RoomPlan.BonusMonitor),
        (CharmTableBuilder.Build, RoomPlan.CharmTable),
        (PosterBuilder.BuildPatterns, RoomPlan.PatternsPoster),
        (PosterBuilder.BuildSymbols, RoomPlan.SymbolsPoster),
        (DrawersBuilder.Build, RoomPlan.Drawers),
        (SurgeryMachineBuilder.Build, RoomPlan.SurgeryMachine),
        (GaugesBuilder.Build, RoomPlan.Gauges),
        (TerminalBuilder.Build, RoomPlan.Terminal),
        (RewardBoxBuilder.Build, RoomPlan.RewardBox),
        (DoorBuilder.Build, RoomPlan.Door),
        (ExitLampBuilder.Build, RoomPlan.ExitLamp),
        (WallNumberBuilder.Build, RoomPlan.GiantNumber),
        (FloppySlotBuilder.Build, RoomPlan.FloppySlot),
        (MenuDrawerBuilder.Build, RoomPlan.MenuDrawer),
        (PhoneBuilder.Build, RoomPlan.Phone),
        (MagazinesHolderBuilder.Build, RoomPlan.MagazineRack),
        (LodgersBuilder.Build, RoomPlan.LodgersShelf),
        (WCBuilder.Build, RoomPlan.Toilet),
        (TrashBinBuilder.Build, RoomPlan.Bin),
        (TicketMachineBuilder.Build, RoomPlan.TicketMachine),
        (StoreBuilder.Build, RoomPlan.Store),
        (PosterBuilder.BuildRarity, RoomPlan.RarityPoster),
        (EnamelSignBuilder.Build, RoomPlan.EnamelSign),
        (FanBuilder.Build, RoomPlan.Fan),
        (TwitchPollObjectBuilder.Build, RoomPlan.PollBox),
    ];

    /// <summary>Each thing alone, for whoever makes them ahead of time.</summary>
    public static IEnumerable<Func<GameObject>> Pieces =>
        [ShellBuilder.Build, TrapdoorBuilder.Build, LampBuilder.Build, .. Things.Select(static thing => thing.Build), EndingAreaBuilder.Build];

    public static GameObject Build()
    {
        // The bottom of the pit, at -44, lies beyond the end of the fog for whoever is above the
        // floor.
        Fog.Color = Color.Hex("06090b");
        (Fog.Start, Fog.End) = (12, 38);
        (Light.Ambient, Light.AmbientBelow) = (new(0.07f, 0.09f, 0.13f), new(0.09f, 0.13f, 0.16f));

        return ModelParts.Together(PutTogether);
    }

    private static GameObject PutTogether()
    {
        var room = new GameObject("Room");
        room.Transform.Hang(ShellBuilder.Build()).Hang(TrapdoorBuilder.Build());
        // Its origin is where it hangs, at 15; the bulb in RoomPlan.Lamp is 3.8 lower.
        var lamp = LampBuilder.Build();
        lamp.Transform.LocalPosition = new(0, RoomPlan.Ceiling, 0);
        room.Transform.Hang(lamp);
        foreach (var (build, spot) in Things)
            room.Transform.Hang(spot.Place(build()));
        room.Transform.Hang(SoundZonesBuilder.Build());
        room.Transform.Hang(EndingAreaBuilder.Build());
        ItemOrganizerBuilder.AddTo(room);
        // What is hung after this call is missing from the room's menu.
        room.RootMenu();
        return room;
    }
}
