namespace Quarnvale;

/// <summary>Where everything stands. North is +z, the wall of the slot machine; one unit is about 28 cm.</summary>
public static class RoomPlan
{
    public const float HalfWidth = 8;
    public const float Ceiling = 15;
    public const float EyeHeight = 6;
    public const float TrapdoorHalfWidth = 2;

    /// <summary>The shaft under the trapdoor goes on for longer than the fall.</summary>
    public const float PitBottom = -44;

    /// <summary>Where a run begins: on the trapdoor, before the slot machine.</summary>
    public static readonly Vector3 PlayerStart = new(0, 0, -1.5f);

    /// <summary>The bulb of the swinging lamp; it hangs from the ceiling over the trapdoor.</summary>
    public static readonly Vector3 Lamp = new(0, 11.2f, 0);

#pragma warning disable format
    // North                                               position               yaw   width height depth    focus
    public static readonly Spot SlotMachine =      new(new(0, 0, 6.4f),             0, new(4.8f, 9.2f, 3),     5.6f);
    public static readonly Spot DeckBox =          new(new(-3.6f, 0, 6.9f),         0, new(1.4f, 4, 1.4f),     3.6f);
    public static readonly Spot Doll =             new(new(-3.6f, 4.6f, 7.5f),      0, new(1.8f, 3.6f, 0.8f),  1.8f);
    public static readonly Spot ToyPhone =         new(new(3.5f, 0, 6.9f),          0, new(1.2f, 3.4f, 1.2f),  3);
    public static readonly Spot Atm =              new(new(-6.2f, 0, 6.2f),       -28, new(2.6f, 6.6f, 2),     4.7f);
    public static readonly Spot DeadlineMonitor =  new(new(-4.9f, 8.2f, 7.1f),    -24, new(2.2f, 1.7f, 1.2f),  0.85f);
    public static readonly Spot BonusMonitor =     new(new(-7.1f, 7.5f, 5.3f),    -52, new(2.2f, 1.7f, 1.2f),  0.85f);

    // East
    public static readonly Spot CharmTable =       new(new(5.85f, 0, 4.1f),        65, new(4.6f, 5.6f, 2.4f),  3.7f);
    public static readonly Spot PatternsPoster =   new(new(5.97f, 6.05f, 5.96f),   65, new(2.9f, 3.6f, 0.1f),  1.8f);
    public static readonly Spot SymbolsPoster =    new(new(7.23f, 6.05f, 3.24f),   65, new(2.9f, 3.6f, 0.1f),  1.8f);
    public static readonly Spot Drawers =          new(new(7, 0, -0.4f),           90, new(3.4f, 4.6f, 1.8f),  2.8f);
    public static readonly Spot SurgeryMachine =   new(new(6.9f, 0, -3.6f),        90, new(2.8f, 7, 2),        4.8f);
    public static readonly Spot Gauges =           new(new(7.9f, 8.4f, -0.9f),     90, new(3, 2.4f, 0.2f),     0.5f);

    // South
    public static readonly Spot Terminal =         new(new(6.55f, 0, -6.55f),     135, new(2.2f, 5.4f, 1.8f),  4.5f);
    public static readonly Spot RewardBox =        new(new(3.65f, 0, -7.2f),      180, new(2, 6.4f, 1.5f),     4.4f);
    public static readonly Spot Door =             new(new(0, 0, -7.8f),          180, new(3.4f, 8, 0.4f),     4.6f);
    public static readonly Spot ExitLamp =         new(new(0, 9.1f, -7.85f),      180, new(1.6f, 0.9f, 0.5f),  0.45f);
    public static readonly Spot GiantNumber =      new(new(0, 11.6f, -7.94f),     180, new(5, 2.8f, 0.1f),      0);
    public static readonly Spot FloppySlot =       new(new(2.66f, 6.9f, -7.85f),   180, new(0.9f, 1.1f, 0.3f),  0.45f);
    public static readonly Spot MenuDrawer =       new(new(-2.9f, 0, -7.2f),      180, new(1.5f, 3.7f, 1.5f),  2.9f);
    public static readonly Spot Phone =            new(new(-2.9f, 4.6f, -7.7f),   180, new(1.2f, 1.9f, 0.6f),  0.95f);
    public static readonly Spot MagazineRack =     new(new(-4.6f, 0, -7.5f),      180, new(1.2f, 4.4f, 0.8f),  3.2f);
    public static readonly Spot LodgersShelf =     new(new(-4.95f, 7.7f, -6.9f),  180, new(4.8f, 3.6f, 2),      1.6f);
    public static readonly Spot Toilet =           new(new(-6.5f, 0, -6.5f),      225, new(1.8f, 4.8f, 2.2f),  2);

    // West
    public static readonly Spot Bin =              new(new(-7.1f, 0, -4.4f),      270, new(1.1f, 1.9f, 1.1f),  1.6f);
    public static readonly Spot TicketMachine =    new(new(-7.2f, 0, -2.8f),      270, new(1.5f, 5.6f, 1.4f),  4.2f);
    public static readonly Spot Store =            new(new(-7.1f, 0, 0.9f),       270, new(5.2f, 7.2f, 1.7f),  4.6f);
    public static readonly Spot RarityPoster =     new(new(-7.9f, 6.6f, -2.8f),   270, new(1.7f, 2.4f, 0.1f),  1.2f);
    public static readonly Spot EnamelSign =       new(new(-7.93f, 6.5f, -5),     270, new(2.1f, 0.62f, 0.1f), 0.3f);
    public static readonly Spot PollBox =          new(new(-7.75f, 8.6f, -5.6f),  270, new(0.7f, 0.7f, 0.4f),   0.35f);
    public static readonly Spot Fan =              new(new(-7.8f, 8.7f, 0.9f),    270, new(3.6f, 3.6f, 0.6f),  1.8f);
#pragma warning restore format

    /// <summary>What takes room on the floor: it has a shadow there. What stops the player is <see cref="ModelParts.Solid"/>.</summary>
    public static IReadOnlyList<Spot> OnTheFloor { get; } =
    [
        SlotMachine, DeckBox, ToyPhone, Atm, CharmTable, Drawers, SurgeryMachine, Terminal, RewardBox, MenuDrawer, MagazineRack, Toilet,
        Bin, TicketMachine, Store,
    ];

    /// <summary>The four drawers: 0 and 1 above, 2 and 3 below. The depth is how far one comes out.</summary>
    public static Spot Drawer(int index) => Part(Drawers, InCabinet(index), new(1.45f, 1.1f, 1.3f), 0.55f);

    /// <summary>The four capsules of the store, left to right, and 4, the restock handle.</summary>
    public static Spot StoreCapsule(int index) => index < 4
        ? Part(Store, InStore(index), new(0.95f, 1.5f, 0.95f), 0.75f)
        : Part(Store, InStore(index), new(0.7f, 1.8f, 0.9f), 0.9f);

    /// <summary>Where the model has its drawer.</summary>
    public static Vector3 InCabinet(int drawer) => new(drawer % 2 * 1.6f - 0.8f, drawer < 2 ? 2.9f : 1.5f, -0.25f);

    /// <inheritdoc cref="StoreCapsule"/>
    public static Vector3 InStore(int capsule) => capsule < 4 ? new(capsule * 1.05f - 2, 3.6f, -0.38f) : new(2.15f, 3.2f, -0.4f);

    private static Spot Part(Spot whole, Vector3 place, Vector3 size, float focus) => new(whole.Point(place.X, place.Y, place.Z), whole.Yaw, size, focus);
}
