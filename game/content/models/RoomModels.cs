/*
 * Names the things of the room and says how to build each: every entry pairs a name with a method
 * that takes nothing and returns a GameObject.
 */
namespace Quarnvale;

/// <summary>The things that stand in the room.</summary>
public static class RoomModels
{
    /// <summary>
    /// The builders are passed as methods and not called here, so filling the list makes no object
    /// by itself. A new thing needs an entry of its own. The array can't be replaced, but its
    /// elements can still be overwritten by whoever holds it.
    /// </summary>
    public static readonly Recipe<GameObject>[] All =
    [
        new("Slot machine", SlotMachineBody.Build),
        new("ATM", ATMBuilder.Build),
        new("Store", StoreBuilder.Build),
        new("Charm table", CharmTableBuilder.Build),
        new("Drawers", DrawersBuilder.Build),
        new("Surgery machine", SurgeryMachineBuilder.Build),
        new("Terminal", TerminalBuilder.Build),
        new("Reward box", RewardBoxBuilder.Build),
        new("Exit", DoorBuilder.Build),
        new("Floppy slot", FloppySlotBuilder.Build),
        new("Filing cabinet", MenuDrawerBuilder.Build),
        new("Phone", PhoneBuilder.Build),
        new("Toy phone", ToyPhoneBuilder.Build),
        new("Ticket machine", TicketMachineBuilder.Build),
        new("Deck box", DeckBoxBuilder.Build),
        new("Doll", DollBuilder.Build),
        new("Magazine rack", MagazinesHolderBuilder.Build),
        new("Toilet", WCBuilder.Build),
        new("Bin", TrashBinBuilder.Build),
        new("Deadline monitor", DeadlineScreenBuilder.BuildDeadline),
        new("Poster", PosterBuilder.BuildSymbols),
        new("Gauges", GaugesBuilder.Build),
        new("Fan", FanBuilder.Build),
        new("Lamp", LampBuilder.Build),
    ];
}
