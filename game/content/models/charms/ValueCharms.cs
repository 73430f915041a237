/*
 * Builds the models of one group of charms from simple solids and pairs each with an identifier
 * and a sound. The table All is the way in: the private methods are reached through its rows and
 * do not call one another. They share no state; each draws into the MeshBuilder it is handed. A
 * Paint or Coat holds for the solids that follow it, so the order within a chain matters. Y 0 is
 * the ground, the side to be looked at faces negative z, and details are usually sunk a little
 * into what carries them, so that no gap shows.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>What makes symbols, patterns and whole spins worth more.</summary>
public static class ValueCharms
{
    /// <summary>
    /// A row holds the method, not its result, so filling the table builds no mesh. Identifiers do
    /// not repeat. A new shape needs a row here, or nothing reaches it; shapes that fit in one
    /// short chain are written straight into their row.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.Mushrooms, CharmVoices.Leaves, Mushrooms),
        (Identifier.VineSoupShroom, CharmVoices.Leaves, VineSoup),
        (Identifier.GiantShroom, CharmVoices.Leaves, GiantShroom),
        (Identifier.Rorschach, CharmVoices.Paper, InkBlot),
        (Identifier.AbstractPainting, CharmVoices.Paper, Easel),
        (Identifier.Pareidolia, CharmVoices.Leaves, Toast),
        (Identifier.LocomotiveSteam, CharmVoices.Engine, SteamEngine),
        (Identifier.LocomotiveDiesel, CharmVoices.Engine, DieselEngine),
        (Identifier.ConsolationPrize, CharmVoices.Cloth, Rosette),
        (Identifier.Cigarettes, CharmVoices.Paper, Cigarettes),
        (Identifier.SevenSinsStone, CharmVoices.Stone, SeventhStone),
        (Identifier.Necklace, CharmVoices.Gold, Necklace),
        (Identifier.FruitBasket, CharmVoices.Wood, FruitBasket),
        (Identifier.Hourglass, CharmVoices.Glass, Hourglass),
        (Identifier.RingBell, CharmVoices.Bell, RingBell),
        (Identifier.DarkLotus, CharmVoices.Leaves, NightLily),
        (Identifier.VoiceMailTape, CharmVoices.Electric, AnsweringMachine),
        (Identifier.ShoppingCart, CharmVoices.Iron, mesh => mesh.Trolley(Palette.Iron[6], Gold, isBroken: true)),
        (Identifier.TheCollector, CharmVoices.Paper, PinnedMoths),
        (Identifier.Calendar, CharmVoices.Paper, Calendar),
        (Identifier.Wallet, CharmVoices.Cloth, Wallet),
        (Identifier.ThriskPet, CharmVoices.Leaves, PetThrisk),
        (Identifier.Pentacle, CharmVoices.Iron, mesh => mesh
            .Coat(Palette.Blood[2]).Relief(Outlines.Star(0.4f, inner: 0.42f), new(0, 0.22f, 0), 0.08f, 0.016f)
            .Paint(Palette.Iron[5]).Hoop(new(0, 0.22f, 0), 0.2f, 0.034f, 14, 5)),
        (Identifier.TarotDeck, CharmVoices.Paper, ThreeCards),
        (Identifier.PoopBeetle, CharmVoices.Stone, Beetle),
        (Identifier.GoldenHand_MidasTouch, CharmVoices.Gold, GoldenFinger),
        (Identifier.PoopJar, CharmVoices.Glass, BrownJar),
        (Identifier.PissJar, CharmVoices.Glass, mesh => mesh.Jar(Palette.Sweets[1], Palette.Iron[5]).Paint(Palette.Brass[5]).Ball(new(0.06f, 0.2f, -0.145f), 0.036f, 7).Ball(new(0.02f, 0.1f, -0.155f), 0.022f, 6)),
        (Identifier.ExpiredMedicines, CharmVoices.Paper, PillStrip),
        (Identifier.GrattaEVinci_ScratchAndWin, CharmVoices.Paper, ScratchCard),
        (Identifier.Painkillers, CharmVoices.Porcelain, Painkillers),
    ];

    /// <summary>
    /// Profile points are radius and height: the mound falls from 0.07 near the middle to 0 at
    /// radius 0.17. The stems start at 0.03 and 0.04, inside the mound, so the leaning outer two
    /// show no gap at the foot.
    /// </summary>
    private static void Mushrooms(MeshBuilder mesh) => mesh
        .Paint(Palette.Enamel[2]).Lathe(Vector3.Zero, [new(0.17f, 0), new(0.15f, 0.045f), new(0.06f, 0.07f)], 8)
        .Put(cap => cap.Mushroom(Palette.Blood[2], 0.4f, 0.25f, dots: 2, sides: 7), new(0, 0.04f, 0.03f))
        .Put(cap => cap.Mushroom(Palette.Blood[2], 0.26f, 0.19f, dots: 2, sides: 7), new(-0.1f, 0.03f, -0.06f), new(0, 0, 14))
        .Put(cap => cap.Mushroom(Palette.Blood[3], 0.21f, 0.17f, dots: 1, sides: 7), new(0.1f, 0.03f, -0.07f), new(0, 0, -16));

    private static void VineSoup(MeshBuilder mesh)
    {
        // The lip takes two bands, one going out from radius 0.17 to 0.2 and one coming back to
        // 0.175, so it has both an outer and an inner face. The soup is a flat cylinder whose top
        // lies at 0.22 + 0.04 = 0.26, just under the lip.
        mesh.Paint(Palette.Iron[4]).Lathe(Vector3.Zero, [new(0.1f, 0), new(0.19f, 0.07f), new(0.2f, 0.18f), new(0.17f, 0.25f)], 10)
            .Paint(Palette.Iron[6]).Band(Vector3.Zero, new(0.17f, 0.23f), new(0.2f, 0.27f), 10).Band(Vector3.Zero, new(0.2f, 0.27f), new(0.175f, 0.255f), 10)
            .Paint(Palette.Enamel[4]).Cylinder(new(0, 0.22f, 0), 0.18f, 0.04f, 10)
            .Put(cap => cap.Mushroom(Palette.Blood[2], 0.22f, 0.2f, dots: 3, sides: 8), new(0.02f, 0.2f, 0));
        // X and z give a point near the rim, and the factors move it in or out. For (0.1, -0.17)
        // the distance from the middle is about 0.197: times 0.7 it is 0.138, in the soup, and
        // times 1.08 it is 0.213, clear of the rim at 0.2. With a drop of 0.19 the vine then hangs
        // down to 0.10.
        foreach (var (x, z, drop) in (ReadOnlySpan<(float, float, float)>)[(-0.13f, -0.14f, 0.13f), (0.1f, -0.17f, 0.19f), (0.19f, 0.04f, 0.14f)])
            mesh.Paint(Palette.Enamel[3]).Tube([new(x * 0.7f, 0.26f, z * 0.7f), new(x * 1.08f, 0.29f, z * 1.08f), new(x * 1.24f, 0.29f - drop, z * 1.2f)], 0.02f, 5)
                .Paint(Palette.Enamel[4]).Ball(new(x * 1.26f, 0.28f - drop, z * 1.25f), new Vector3(0.04f, 0.045f, 0.025f), 5);
    }

    /// <summary>
    /// The five-cornered door reaches from 0.005 to 0.13 in height. Its depth of 0.04 lets the back
    /// sink into the round stem while the front stands clear of it, and the knob sits further
    /// forward still.
    /// </summary>
    private static void GiantShroom(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[2]).Lathe(Vector3.Zero, [new(0.14f, 0), new(0.11f, 0.1f), new(0.12f, 0.26f)], 9)
        .Put(cap => cap.Mushroom(Palette.Water[2], 0.44f, 0.48f, dots: 0), new(0, 0.02f, 0))
        .Coat(Palette.Brass[2]).Relief([new(-0.045f, -0.06f), new(0.045f, -0.06f), new(0.045f, 0.03f), new(0, 0.065f), new(-0.045f, 0.03f)], new(0, 0.065f, -0.125f), 0.04f)
        .Paint(Gold).Ball(new(0.022f, 0.06f, -0.15f), 0.012f, 5);

    private static void InkBlot(MeshBuilder mesh)
    {
        mesh.Paint(White, Palette.Iron[5]).Block(0, 0, 0, 0.46f, 0.4f, 0.07f, 0.014f).Paint(Palette.Iron[0]);
        // One half of the blot, starting and ending at x 0 so that the two halves meet on the
        // middle line without a gap. Keep the first and last points there when changing the
        // outline.
        Vector2[] half =
        [
            new(0, 0.05f), new(0.025f, 0.1f), new(0.06f, 0.07f), new(0.11f, 0.135f), new(0.17f, 0.13f), new(0.155f, 0.05f), new(0.1f, 0.015f),
            new(0.13f, -0.04f), new(0.1f, -0.1f), new(0.05f, -0.05f), new(0.03f, -0.13f), new(0, -0.1f),
        ];
        // Multiplying x by the side mirrors the half. That also reverses the direction in which
        // the points run, so Relief is given outlines of both directions here.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Relief(Array.ConvertAll(half, point => new Vector2(point.X * side, point.Y)), new(0, 0.2f, -0.04f), 0.045f, 0)
                .Relief(Outlines.Round(0.035f, 6), new(side * 0.175f, 0.15f, -0.04f), 0.045f, 0).Relief(Outlines.Round(0.028f, 6), new(side * 0.06f, 0.33f, -0.04f), 0.045f, 0);
    }

    private static void Easel(MeshBuilder mesh)
    {
        // Two legs lean together at the front and a third stands behind. The ledge at 0.1 reaches
        // up to 0.12, which is exactly where the canvas begins: 0.275 less half of 0.31.
        mesh.Paint(Palette.Brass[2]).Tube([new(-0.17f, 0, -0.04f), new(-0.03f, 0.5f, 0.03f)], 0.02f, 5).Tube([new(0.17f, 0, -0.04f), new(0.03f, 0.5f, 0.03f)], 0.02f, 5)
            .Tube([new(0, 0, 0.17f), new(0, 0.48f, 0.04f)], 0.02f, 5).Box(new(0, 0.1f, -0.07f), new(0.38f, 0.04f, 0.07f))
            .Paint(White, Palette.Bone[2]).Box(new(0, 0.275f, -0.055f), new(0.4f, 0.31f, 0.05f), 0.01f);
        // The patches share one depth and must not overlap, or their fronts would lie in the same
        // plane. The first ends at x 0.025 and the second starts at 0.035. They begin 0.01 inside
        // the canvas, whose front is at -0.08, and stand 0.02 out of it.
        foreach (var (color, x, y, width, height) in (ReadOnlySpan<(Color, float, float, float, float)>)
            [(Palette.Blood[2], -0.075f, 0.32f, 0.2f, 0.17f), (Palette.Sweets[1], 0.1f, 0.225f, 0.13f, 0.17f), (Palette.Water[1], -0.09f, 0.18f, 0.15f, 0.08f)])
            mesh.Paint(color).Box(new(x, y, -0.085f), new(width, height, 0.03f));
    }

    private static void Toast(MeshBuilder mesh)
    {
        // The slice is 0.12 thick, so its front is at z -0.06. The face is centred on that plane
        // with a depth of 0.03, which leaves half of it buried and half showing.
        mesh.Paint(Palette.Bone[2], Palette.Brass[2]).Relief(
            [
                new(-0.16f, -0.2f), new(0.16f, -0.2f), new(0.165f, 0.03f), new(0.2f, 0.08f), new(0.19f, 0.17f), new(0.11f, 0.215f),
                new(-0.11f, 0.215f), new(-0.19f, 0.17f), new(-0.2f, 0.08f), new(-0.165f, 0.03f),
            ],
            new(0, 0.2f, 0), 0.12f, 0.026f);
        mesh.Paint(Palette.Brass[1]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Relief(Outlines.Round(0.075f, 8), new(side * 0.07f, 0.26f, -0.06f), 0.03f, 0);
        // The upper edge dips in the middle, which makes the mouth smile: its corners are at 0.13
        // + 0.03 = 0.16 and its middle at 0.12.
        mesh.Relief([new(-0.1f, 0.03f), new(-0.05f, -0.01f), new(0.05f, -0.01f), new(0.1f, 0.03f), new(0.06f, -0.055f), new(-0.06f, -0.055f)], new(0, 0.13f, -0.06f), 0.03f, 0);
    }

    /// <summary>
    /// The funnel widens upwards from 0.035 to 0.045 and ends at 0.42; its cap starts at 0.41, so
    /// the two overlap. The front of the engine is towards negative x.
    /// </summary>
    private static void SteamEngine(MeshBuilder mesh) => mesh
        .Engine(Palette.Iron[3], Palette.Iron[2], Palette.Blood[2], Palette.Blood[3])
        .Paint(Palette.Brass[3]).Cylinder(new(-0.09f, 0.27f, 0), 0.035f, 0.15f, 8, upperRadius: 0.045f)
        .Paint(Shine).Cylinder(new(-0.09f, 0.41f, 0), 0.065f, 0.035f, 8)
        .Paint(Gold).Ball(new(0.005f, 0.29f, 0), 0.035f, 6)
        .Disc(new(-0.2f, 0.205f, 0), 0.03f, 0.03f, 6, 0);

    /// <summary>One end is a nose with a windscreen and a lamp: with two equal ends it would be a carriage.</summary>
    private static void DieselEngine(MeshBuilder mesh)
    {
        // The body is a side view drawn out to a width of 0.2. Stripe, side windows and slits are
        // 0.212 wide, so they stand 0.006 out on both sides. The windscreen lies on the slope from
        // (-0.14, 0.265) to (-0.09, 0.35), which leans about 30 degrees from upright, hence the
        // turn by -30; move one and the other must follow. The lamp is turned by 90 because a disc
        // otherwise faces along z, not along the track.
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0.01f, 0.1f, 0), new(0.46f, 0.045f, 0.17f))
            .Paint(Palette.Blood[2], Palette.Blood[3]).Relief(
                [new(-0.25f, 0.1f), new(0.26f, 0.1f), new(0.26f, 0.35f), new(-0.09f, 0.35f), new(-0.14f, 0.265f), new(-0.23f, 0.245f), new(-0.265f, 0.19f)], Vector3.Zero, 0.2f, 0.014f)
            .Paint(Palette.Sweets[1]).Box(new(0, 0.165f, 0), new(0.47f, 0.045f, 0.212f)).Box(new(-0.245f, 0.165f, 0), new(0.04f, 0.045f, 0.15f))
            .Paint(Palette.Water[3]).Put(screen => screen.Box(Vector3.Zero, new(0.03f, 0.085f, 0.16f)), new(-0.117f, 0.308f, 0), new(0, 0, -30))
            .Relief([new(-0.095f, 0.255f), new(-0.03f, 0.255f), new(-0.03f, 0.32f), new(-0.065f, 0.32f)], Vector3.Zero, 0.212f, 0)
            .Paint(White).Put(lamp => lamp.Disc(Vector3.Zero, 0.036f, 0.05f, 8, 0), new(-0.235f, 0.225f, 0), new(0, 90, 0))
            .Paint(Palette.Iron[1]);
        // Air slits where a carriage would have windows, and an exhaust on the roof.
        for (var i = 0; i < 5; i++)
            mesh.Box(new(0.05f + i * 0.042f, 0.262f, 0), new(0.022f, 0.09f, 0.212f));
        // The exhaust starts at 0.345, a little under the roof at 0.35. The wedge that follows is
        // the guard in front of the wheels.
        mesh.Paint(Palette.Iron[4]).Box(new(0.12f, 0.365f, 0), new(0.12f, 0.04f, 0.1f), 0.01f)
            .Paint(Palette.Iron[3], Palette.Iron[5]).Relief([new(-0.3f, 0.03f), new(-0.2f, 0.03f), new(-0.2f, 0.1f), new(-0.255f, 0.1f)], Vector3.Zero, 0.18f, 0);
        mesh.Paint(Palette.Iron[4]);
        // Centre height and radius are both 0.045, so the wheels touch down at exactly 0, where
        // the rails have their top. Their width of 0.176 lets them show past the frame of 0.17.
        foreach (var x in (ReadOnlySpan<float>)[-0.14f, -0.045f, 0.09f, 0.185f])
            mesh.Disc(new(x, 0.045f, 0), 0.045f, 0.176f, 8, 0);
        // The track lies below 0, so this model reaches lower than the ground: the rails fill
        // -0.03 to 0, and the sleepers begin at -0.0275 and go down to -0.0625.
        mesh.Paint(Palette.Iron[6]).Box(new(-0.01f, -0.015f, -0.075f), new(0.58f, 0.03f, 0.03f)).Box(new(-0.01f, -0.015f, 0.075f), new(0.58f, 0.03f, 0.03f)).Paint(Palette.Brass[1], Palette.Brass[2]);
        for (var i = -2; i <= 2; i++)
            mesh.Box(new(-0.01f + i * 0.12f, -0.045f, 0), new(0.06f, 0.035f, 0.27f));
    }

    private static void Rosette(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Water[1]);
        // The inner edges cross the middle by 0.03 each, so the ribbons overlap under the rosette.
        // Their lowest point, -0.02, is lifted by the position's 0.02 and lands on the ground.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Relief([new(side * -0.03f, 0.2f), new(side * 0.09f, 0.2f), new(side * 0.15f, -0.01f), new(side * 0.085f, 0.03f), new(side * 0.035f, -0.02f)], new(0, 0.02f, 0.02f), 0.05f);
        // The layers come forward step by step: the front of the star is at -0.05 and that of the
        // disc at -0.075, and the figure is set at -0.08. Moving one layer back would bury it in
        // the one behind.
        mesh.Coat(Palette.Water[1]).Relief(Outlines.Star(0.36f, 12, 0.84f), new(0, 0.3f, -0.01f), 0.08f, 0.014f)
            .Paint(White, Palette.Iron[5]).Disc(new(0, 0.3f, -0.04f), 0.115f, 0.07f, 12, 0.01f)
            .Paint(Palette.Water[1]).Letters("4", new(0, 0.3f, -0.08f), 0.15f, 0.03f);
    }

    private static void Cigarettes(MeshBuilder mesh)
    {
        mesh.Paint(White, Palette.Iron[6]).Block(0, 0, 0, 0.3f, 0.32f, 0.14f, 0.01f)
            .Paint(Palette.Blood[2], Palette.Blood[3]).Block(0, 0.13f, 0, 0.315f, 0.2f, 0.155f, 0.01f)
            .Paint(Palette.Blood[2]).Relief(Outlines.Round(0.1f, 8), new(0, 0.075f, -0.07f), 0.03f, 0);
        // Each cigarette is 0.04 longer than the one before: 0.1, 0.14 and 0.18. The tip starts at
        // 0.4 + i * 0.04, which is the foot at 0.3 plus that length, so a change to either must be
        // made in both. The feet are hidden in the packet, which is 0.33 high.
        for (var i = 0; i < 3; i++)
            mesh.Paint(White).Cylinder(new(i * 0.075f - 0.09f, 0.3f, 0), 0.03f, 0.1f + i * 0.04f, 7)
                .Paint(i == 2 ? Palette.Blood[3] : Palette.Brass[3]).Cylinder(new(i * 0.075f - 0.09f, 0.4f + i * 0.04f, 0), i == 2 ? 0.034f : 0.031f, 0.045f, 7);
    }

    /// <summary>
    /// The slab's front is at -0.065. The figure reaches from -0.05 to -0.1, so it is rooted in the
    /// stone and stands 0.035 out of it.
    /// </summary>
    private static void SeventhStone(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[2]).Relief(
            [new(-0.17f, -0.22f), new(0.18f, -0.22f), new(0.18f, 0.08f), new(0.11f, 0.12f), new(0.13f, 0.18f), new(0.04f, 0.17f), new(-0.01f, 0.23f), new(-0.12f, 0.22f), new(-0.17f, 0.16f)],
            new(0, 0.22f, 0), 0.13f, 0.02f)
        .Paint(Gold, Shine).Relief(
            [new(-0.06f, -0.15f), new(0.02f, -0.15f), new(0.11f, 0.06f), new(0.11f, 0.13f), new(-0.11f, 0.13f), new(-0.11f, 0.06f), new(0.03f, 0.06f)],
            new(0, 0.2f, -0.075f), 0.05f, 0.01f);

    private static void Necklace(MeshBuilder mesh)
    {
        // The bust stands on its foot: the profile is lifted by 0.045, the height of the plate
        // beneath it. The head is a separate ball that reaches down to 0.31, inside the neck,
        // which ends at 0.355.
        mesh.Coat(Palette.Iron[2]).Cylinder(Vector3.Zero, 0.13f, 0.045f, 10, 0.012f)
            .Paint(Palette.Iron[4]).Put(chest => chest.Lathe(Vector3.Zero, [new(0.11f, 0), new(0.2f, 0.12f), new(0.205f, 0.17f), new(0.13f, 0.225f), new(0.06f, 0.25f), new(0.05f, 0.31f)], 10), new(0, 0.045f, 0))
            .Ball(new(0, 0.41f, -0.01f), new Vector3(0.08f, 0.1f, 0.09f), 9);
        for (var i = 0; i < 9; i++)
        {
            // Runs from -1 at the first bead over 0 at the fifth to 1 at the ninth. The 4 is half
            // of the last index, so it has to change with the number of beads.
            var across = (i - 4) / 4f;
            // The square makes the string hang in a curve and wrap round the chest: the middle
            // bead is at height 0.205 and z -0.19, the end ones at 0.27 and -0.09.
            mesh.Paint(i % 2 == 0 ? Shine : Gold).Ball(new(across * 0.11f, 0.205f + across * across * 0.065f, -0.19f + across * across * 0.1f), 0.026f, 5);
        }
        mesh.Put(SymbolShapes.Diamond, new(0, 0.045f, -0.2f), scale: 0.4f);
    }

    private static void FruitBasket(MeshBuilder mesh)
    {
        // Each ring is as high as the step between rows, so they stack without gaps. A ring ends
        // at a radius 0.004 smaller than the next one begins, 0.155 against 0.159 for the first
        // two, which leaves a small ledge between the rows.
        for (var row = 0; row < 4; row++)
            mesh.Paint(row % 2 == 0 ? Palette.Brass[2] : Palette.Bone[1]).Cylinder(new(0, row * 0.045f, 0), 0.145f + row * 0.014f, 0.045f, 10, upperRadius: 0.155f + row * 0.014f);
        // The handle starts at 0.16, below the basket's edge at 0.18. Both cherry stalks begin
        // just inside their fruit and end at the same point, (0.12, 0.34, -0.05), so they must be
        // moved together.
        mesh.Paint(Palette.Brass[2]).Tube([new(-0.19f, 0.16f, 0), new(-0.17f, 0.36f, 0), new(0, 0.46f, 0), new(0.17f, 0.36f, 0), new(0.19f, 0.16f, 0)], 0.02f, 5)
            .Put(SymbolShapes.Lemon, new(-0.08f, 0.11f, -0.03f), scale: 0.6f)
            .Paint(Palette.Blood[3]).Ball(new(0.08f, 0.2f, -0.09f), 0.062f, 8).Ball(new(0.12f, 0.21f, 0.03f), 0.062f, 8)
            .Paint(Palette.Enamel[3]).Tube([new(0.08f, 0.25f, -0.09f), new(0.12f, 0.34f, -0.05f)], 0.015f, 4).Tube([new(0.12f, 0.26f, 0.03f), new(0.12f, 0.34f, -0.05f)], 0.015f, 4);
    }

    private static void Hourglass(MeshBuilder mesh)
    {
        // The sand's last profile point, (0.07, 0.13), is also the first of the clear glass, so
        // the two join without a seam; change them together. The glass ends at 0.05 + 0.38 = 0.43,
        // where the upper plate begins.
        mesh.Paint(Palette.Brass[3], Shine).Cylinder(Vector3.Zero, 0.16f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.43f, 0), 0.16f, 0.05f, 10, 0.012f)
            .Paint(Palette.Sweets[1]).Lathe(new(0, 0.05f, 0), [new(0.11f, 0), new(0.12f, 0.07f), new(0.07f, 0.13f)], 8)
            .Paint(Palette.Water[3]).Lathe(new(0, 0.05f, 0), [new(0.07f, 0.13f), new(0.022f, 0.19f), new(0.12f, 0.31f), new(0.11f, 0.38f)], 8)
            .Paint(Palette.Brass[3]);
        for (var i = 0; i < 3; i++)
        {
            // The half step puts the posts at 60, 180 and 300 degrees. At 180 the cosine is -1, so
            // one post stands straight in front and the other two behind.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 3);
            // From 0.04 to 0.44, so each post is sunk 0.01 into both plates. The colour is the one
            // chosen last before the loop.
            mesh.Cylinder(new(sin * 0.135f, 0.04f, cos * 0.135f), 0.017f, 0.4f, 5);
        }
    }

    /// <summary>
    /// The dome rests on the base at 0.06 and ends at 0.24. The button starts at 0.235, a touch
    /// lower, so that no slit shows between them.
    /// </summary>
    private static void RingBell(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[1]).Cylinder(Vector3.Zero, 0.21f, 0.06f, 12, 0.016f)
        .Paint(Gold).Lathe(new(0, 0.06f, 0), [new(0.175f, 0), new(0.17f, 0.07f), new(0.13f, 0.14f), new(0.06f, 0.18f)], 12)
        .Paint(Shine).Band(new(0, 0.06f, 0), new(0.19f, 0.005f), new(0.172f, 0.035f), 12)
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.235f, 0), 0.045f, 0.055f, 8, 0.012f);

    private static void NightLily(MeshBuilder mesh)
    {
        Vector2[] petal = [new(0, 0), new(0.1f, 0.09f), new(0.13f, 0.2f), new(0, 0.38f), new(-0.13f, 0.2f), new(-0.1f, 0.09f)];
        // The same petal made smaller and lifted by 0.015, so a rim of the outer one is left all
        // round: the tip comes down from 0.38 to about 0.342, and the foot moves up from 0 to
        // 0.015.
        var heart = Array.ConvertAll(petal, static point => new Vector2(point.X * 0.78f, 0.015f + point.Y * 0.86f));
        mesh.Paint(Palette.Enamel[3]).Cylinder(Vector3.Zero, 0.26f, 0.04f, 9);
        for (var i = 0; i < 11; i++)
        {
            // The nearest one of the inner ring is missing, so that the heart is seen.
            var (turn, lean) = i < 6 ? (i * 60, 50) : ((i - 5) * 60, 14);
            // Two steps, because the order matters: the petal is first leaned back and set 0.05
            // off the middle, and only then swung round the upright axis. Thus all of a ring lean
            // outwards by the same angle, whichever way they face.
            mesh.Put(
                turned => turned.Put(
                    leaf => leaf.Paint(White).Extrude(petal, Thin).Paint(Palette.Water[0]).Extrude(heart, 0.045f), new(0, 0.035f, -0.05f), new(-lean, 0, 0)),
                Vector3.Zero, new(0, turn, 0));
        }
        mesh.Paint(Shine).Ball(new(0, 0.2f, -0.06f), new Vector3(0.09f, 0.1f, 0.08f), 7);
    }

    /// <summary>
    /// The body is a side view turned by -90, which makes its x the depth. The slope from (-0.17,
    /// 0.06) to (0.06, 0.28) rises at about 44 degrees, and its middle is at height 0.17 and depth
    /// -0.055. The front panel takes its tilt and position from these, so its own parts can be laid
    /// out flat; a new slope needs new numbers there.
    /// </summary>
    private static void AnsweringMachine(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[2], White).Put(body => body.Extrude([new(-0.17f, 0), new(0.15f, 0), new(0.15f, 0.28f), new(0.06f, 0.28f), new(-0.17f, 0.06f)], 0.4f, 0.016f), Vector3.Zero, new(0, -90, 0))
        .Put(
            front =>
            {
                // One reel is nearly full, or they would be eyes.
                front.Paint(Palette.Sweets[1], Shine).Box(new(-0.035f, 0, 0), new(0.29f, 0.05f, 0.2f), 0.008f).Paint(Palette.Iron[2]).Box(new(-0.035f, 0.015f, 0), new(0.24f, 0.04f, 0.13f))
                    .Paint(Palette.Brass[2]).Cylinder(new(-0.085f, 0.015f, 0), 0.07f, 0.035f, 9).Cylinder(new(0.04f, 0.015f, 0), 0.036f, 0.035f, 8)
                    .Paint(White).Cylinder(new(-0.085f, 0.03f, 0), 0.024f, 0.03f, 6).Cylinder(new(0.04f, 0.03f, 0), 0.02f, 0.03f, 6)
                    .Paint(Palette.Blood[3]).Ball(new(0.155f, 0.01f, 0.05f), 0.036f, 7).Paint(Palette.Iron[4]).Box(new(0.155f, 0.01f, -0.05f), new(0.05f, 0.04f, 0.07f));
            },
            new(0, 0.17f, -0.055f), new(-44, 0, 0))
        // The receiver lies on top.
        .Coat(Palette.Blood[2]).Box(new(0, 0.405f, 0.09f), new(0.34f, 0.05f, 0.07f), 0.014f)
        .Cylinder(new(-0.18f, 0.305f, 0.09f), 0.072f, 0.11f, 8, 0.014f).Cylinder(new(0.18f, 0.305f, 0.09f), 0.072f, 0.11f, 8, 0.014f);

    /// <summary>
    /// The upper moth is larger and alone in the middle; the lower two are mirrored at 0.115 to
    /// either side.
    /// </summary>
    private static void PinnedMoths(MeshBuilder mesh) => mesh.FramedPicture(
        moths => moths
            .Put(moth => moth.Moth(Palette.Sweets[1]), new(0, 0.38f, 0), scale: 1.1f)
            .Put(moth => moth.Moth(Palette.Water[2]), new(-0.115f, 0.15f, 0), scale: 0.9f)
            .Put(moth => moth.Moth(Palette.Blood[2]), new(0.115f, 0.15f, 0), scale: 0.9f),
        0.62f, White);

    /// <summary>
    /// The figure is set at -0.07, the front of the sheets. The turned-up corner has its right
    /// angle at x 0.18 and height 0, the lower right corner of the block, and is tilted to lift it
    /// off the paper.
    /// </summary>
    private static void Calendar(MeshBuilder mesh) => mesh
        .Paint(White, Palette.Iron[5]).Block(0, 0, 0, 0.36f, 0.34f, 0.14f, 0.01f)
        .Paint(Palette.Blood[2], Palette.Blood[3]).Block(0, 0.32f, 0, 0.38f, 0.12f, 0.17f, 0.016f)
        .Paint(Palette.Iron[6]).Cylinder(new(-0.1f, 0.4f, -0.03f), 0.02f, 0.08f, 6).Cylinder(new(0.1f, 0.4f, -0.03f), 0.02f, 0.08f, 6)
        .Paint(Palette.Iron[1]).Letters("1", new(-0.02f, 0.175f, -0.07f), 0.24f)
        .Paint(Palette.Iron[5], Palette.Iron[6]).Put(corner => corner.Relief([new(-0.09f, 0), new(0, 0), new(0, 0.09f)], Vector3.Zero, Thin, 0), new(0.18f, 0, -0.08f), new(20, 25, 0));

    /// <summary>
    /// The two halves leave a slot between z -0.0375 and 0.0225, and the notes stand in it, leaning
    /// opposite ways. The front half is 0.03 lower than the back one, so more of the notes is seen.
    /// </summary>
    private static void Wallet(MeshBuilder mesh) => mesh
        .Paint(Palette.Enamel[3], Palette.Enamel[4]).Put(note => note.Box(Vector3.Zero, new(0.34f, 0.2f, 0.03f), 0.006f), new(-0.01f, 0.27f, 0.01f), new(0, 0, 5))
        .Put(note => note.Box(Vector3.Zero, new(0.32f, 0.2f, 0.03f), 0.006f), new(0.02f, 0.24f, -0.03f), new(0, 0, -6))
        .Coat(Palette.Bone[0]).Block(0, 0, 0.045f, 0.42f, 0.28f, 0.045f, 0.014f).Block(0, 0, -0.06f, 0.42f, 0.25f, 0.045f, 0.014f)
        .Paint(Gold, Shine).Box(new(0.14f, 0.14f, -0.09f), new(0.1f, 0.07f, 0.04f), 0.01f)
        .Paint(Palette.Bone[0]).Ball(new(0.14f, 0.14f, -0.115f), 0.018f, 6);

    /// <summary>It has ears, a collar and a good heart.</summary>
    private static void PetThrisk(MeshBuilder mesh)
    {
        // The head reaches down to 0.19 and the body up to 0.23, so they overlap. The collar runs
        // from 0.175 to 0.22 round that joint.
        mesh.Paint(Palette.Water[2]).Ball(new(0, 0.12f, 0.03f), new Vector3(0.12f, 0.11f, 0.12f), 8)
            .Tube([new(0.08f, 0.08f, 0.08f), new(0.2f, 0.1f, 0.08f), new(0.24f, 0.2f, 0.08f), new(0.19f, 0.26f, 0.08f)], 0.04f, 6, 0.006f)
            .Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(0, 0.175f, 0), 0.115f, 0.045f, 10).Paint(Gold).Disc(new(0, 0.155f, -0.125f), 0.04f, 0.03f, 8, 0)
            .Paint(Palette.Bone[2]).Ball(new(0, 0.32f, -0.01f), new Vector3(0.14f, 0.13f, 0.12f), 10);
        // The ears rise from the head and hang down again, from 0.47 to 0.27. The paws are centred
        // at 0.035 and 0.036 high from there, so they rest on the ground.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Palette.Water[3]).Tube([new(side * 0.05f, 0.43f, 0), new(side * 0.15f, 0.47f, 0), new(side * 0.21f, 0.4f, -0.01f), new(side * 0.2f, 0.27f, -0.02f)], 0.05f, 6, 0.008f)
                .Paint(Palette.Bone[2]).Ball(new(side * 0.075f, 0.035f, -0.08f), new Vector3(0.05f, 0.036f, 0.06f), 6);
        // The nose sets no paint of its own: it takes whatever colour is current once Dots is
        // done.
        mesh.Dots(new(0, 0.345f, -0.12f), 0.11f, 0.024f).Ball(new(0, 0.3f, -0.135f), new Vector3(0.03f, 0.02f, 0.02f), 6)
            .Paint(Palette.Blood[3]).Box(new(0, 0.25f, -0.115f), new(0.045f, 0.06f, 0.03f));
    }

    private static void ThreeCards(MeshBuilder mesh)
    {
        // The cards are 0.155 wide and 0.165 apart, which leaves a gap of 0.01. The middle one is
        // raised by 0.03.
        for (var i = -1; i <= 1; i++)
            mesh.Paint(Palette.Water[0], Gold).Block(i * 0.165f, i == 0 ? 0.03f : 0, 0, 0.155f, 0.42f, 0.07f, 0.014f);
        // The middle sign is at 0.25 and the outer ones at 0.22, to follow the raised card.
        mesh.Paint(Gold, Shine).Relief(Outlines.Star(0.15f, 8, 0.6f), new(-0.165f, 0.22f, -0.04f), 0.04f, 0.008f)
            .Paint(White, White).Relief(
                [new(0.02f, 0.07f), new(-0.04f, 0.055f), new(-0.065f, 0), new(-0.04f, -0.055f), new(0.02f, -0.07f), new(-0.01f, -0.03f), new(-0.015f, 0.03f)], new(0.015f, 0.25f, -0.04f), 0.04f, 0)
            .Paint(Palette.Blood[3]).Relief(Outlines.Star(0.14f), new(0.165f, 0.22f, -0.04f), 0.04f, 0.008f);
    }

    /// <summary>Seen from above, for its legs make it a beetle.</summary>
    private static void Beetle(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[2]).Ball(new(0.15f, 0.38f, 0), 0.15f, 11)
        .Put(
            beetle =>
            {
                beetle.Paint(Palette.Iron[5]);
                // Three legs a side, each bent at the knee. The feet are spread away from the
                // middle: for -1, 0 and 1 they end at -0.17, 0.04 and 0.17, so the middle leg
                // counts with the front ones.
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    for (var leg = -1; leg <= 1; leg++)
                        beetle.Tube([new(side * 0.08f, leg * 0.08f, 0), new(side * 0.165f, leg * 0.1f + 0.01f, -0.01f), new(side * 0.17f, leg * 0.13f + (leg < 0 ? -0.04f : 0.04f), 0.02f)], 0.022f, 4);
                // Built upright, with the head towards positive y. The turn by -45 below then
                // points it up and to the right: the head goes from (0, 0.18) to about (0.047,
                // 0.277), which is just inside the edge of the ball it pushes.
                beetle.Paint(Palette.Enamel[3]).Ball(new(-0.06f, -0.03f, 0), new Vector3(0.085f, 0.16f, 0.08f), 8).Ball(new(0.06f, -0.03f, 0), new Vector3(0.085f, 0.16f, 0.08f), 8)
                    .Paint(Palette.Enamel[1]).Box(new(0, -0.04f, -0.06f), new(0.022f, 0.22f, 0.03f))
                    .Paint(Palette.Enamel[4]).Ball(new(0, 0.11f, 0), new Vector3(0.12f, 0.065f, 0.08f), 8)
                    .Paint(Palette.Iron[5]).Ball(new(0, 0.18f, 0), new Vector3(0.065f, 0.045f, 0.05f), 7);
            },
            new(-0.08f, 0.15f, -0.05f), new(0, 0, -45));

    private static void GoldenFinger(MeshBuilder mesh)
    {
        mesh.Paint(White).Block(0.02f, 0, 0, 0.24f, 0.07f, 0.15f, 0.014f)
            .Paint(Gold, Shine).Block(0.02f, 0.06f, 0, 0.18f, 0.06f, 0.1f).Block(0.02f, 0.1f, 0.01f, 0.31f, 0.18f, 0.1f, 0.024f)
            .Block(-0.085f, 0.2f, 0, 0.095f, 0.3f, 0.095f, 0.024f);
        // The folded fingers are 0.073 wide and 0.077 apart, so thin lines part them. Each is
        // 0.014 shorter than the last, with tops at 0.32, 0.306 and 0.292, and the middle one has
        // another colour to set them off.
        for (var finger = 0; finger < 3; finger++)
            mesh.Paint(finger == 1 ? Gold : Palette.Brass[3], Shine).Block(finger * 0.077f + 0.003f, 0.17f, -0.05f, 0.073f, 0.15f - finger * 0.014f, 0.1f, 0.02f);
        // Gold is chosen again because the loop ends on the colour of the last finger. The thumb
        // lies further forward than the fingers, across them.
        mesh.Paint(Gold, Shine).Put(thumb => thumb.Box(Vector3.Zero, new(0.22f, 0.075f, 0.07f), 0.02f), new(-0.02f, 0.155f, -0.1f), new(0, 0, 16))
            // Whatever it points at will shine as well.
            .Paint(White).Relief(Outlines.Star(0.19f, 4, 0.32f), new(0.09f, 0.44f, -0.01f), 0.05f, 0).Relief(Outlines.Star(0.11f, 4, 0.32f), new(-0.2f, 0.41f, -0.01f), 0.05f, 0);
    }

    /// <summary>What is in it lies against the glass, all round as the glass is.</summary>
    private static void BrownJar(MeshBuilder mesh)
    {
        mesh.Jar(Palette.Iron[6], Palette.Iron[4]);
        // Height, and from where to where in degrees: three rolls and a tip that leans.
        ReadOnlySpan<(float Y, float From, float To)> heap =
            [
                (0.03f, -36, 36), (0.055f, -50, 50), (0.092f, -47, 47), (0.115f, -26, 26), (0.135f, -37, 37), (0.165f, -34, 34),
                (0.184f, -14, 14), (0.202f, -24, 24), (0.224f, -18, 22), (0.24f, -3, 19), (0.257f, 8, 19), (0.278f, 17, 19),
            ];
        // The same heap is drawn at the front and, half a turn on, at the back. Counting starts at
        // 1 because a strip joins a row to the one before it: twelve rows make eleven strips.
        foreach (var turn in (ReadOnlySpan<int>)[0, 180])
            for (var i = 1; i < heap.Length; i++)
            {
                // Rows 3 and 6 are narrow, the creases between rolls; the strips that rise from
                // them are 4 and 7, the dark ones. A row added or removed below them shifts those
                // two numbers.
                var (below, above) = (heap[i - 1], heap[i]);
                // A point behind the strip, shared by all its faces: halfway up, in the middle of
                // the arc, at radius 0.1 instead of 0.172. For the first strip at the front it is
                // (0, 0.0425, -0.1).
                var inside = On(above with { Y = (below.Y + above.Y) / 2 }, 2, 0.1f);
                // Dark below, where a roll lies on another.
                var color = i is 4 or 7 ? Palette.Brass[0] : Palette.Brass[1];
                // One flat face would cut across the curve: over the widest row, 100 degrees, its
                // middle would be only 0.11 from the axis. In four parts of 25 degrees it stays at
                // about 0.168, close to the glass.
                for (var part = 0; part < 4; part++)
                    mesh.Face(inside, color, On(below, part), On(above, part), On(above, part + 1), On(below, part + 1));
                // Its edges reach into the glass: from the side one would see its back.
                foreach (var edge in (ReadOnlySpan<int>)[0, 4])
                    mesh.Face(inside, color, On(below, edge), On(above, edge), On(above, edge, 0.13f), On(below, edge, 0.13f));

                // Gives the point of a row at a quarter of its arc: part 0 is From and part 4 is
                // To. For -50 to 50, part 1 is at -25 degrees. The turn comes from the loop around
                // it, and the smaller radius is for points further in.
                Vector3 On((float Y, float From, float To) row, int part, float radius = 0.172f)
                {
                    // Angle 0 is straight ahead, since z is minus the cosine; positive angles go
                    // towards positive x. The division by 180 turns degrees into radians.
                    var (sin, cos) = MathF.SinCos((float.Lerp(row.From, row.To, part / 4f) + turn) * MathF.PI / 180);
                    return new(radius * sin, row.Y, -radius * cos);
                }
            }
    }

    private static void PillStrip(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[6], White).Block(0, 0, 0, 0.34f, 0.48f, 0.05f, 0.012f);
        for (var i = 0; i < 6; i++)
        {
            // Two columns and three rows: the remainder picks the column and the whole-number
            // division the row. Pill 5 is at x 0.075 and height 0.09 + 2 * 0.15 = 0.39.
            var at = new Vector3(i % 2 * 0.15f - 0.075f, 0.09f + i / 2 * 0.15f, -0.03f);
            // These two are pressed out: a ragged star instead of a pill, with a small ball at its
            // front, 0.03 ahead of the centre.
            if (i is 2 or 5)
                mesh.Paint(Palette.Enamel[3]).Relief(Outlines.Star(0.14f, 7, 0.6f), at, 0.06f, 0).Paint(Palette.Enamel[4]).Ball(at - new Vector3(0, 0, 0.03f), 0.032f, 6);
            else
                mesh.Paint(Palette.Blood[3]).Ball(at, new Vector3(0.048f, 0.048f, 0.045f), 8);
        }
    }

    /// <summary>
    /// The depths decide what hides what: the field's front is at -0.05 and the grey layer's at
    /// -0.07. The layer overhangs the field by 0.003 on the left, above and below, while its jagged
    /// right edge stops at 0.03, so the figure at 0.07 lies bare.
    /// </summary>
    private static void ScratchCard(MeshBuilder mesh) => mesh
        .Paint(Palette.Sweets[1], Palette.Blood[3]).Block(0, 0, 0, 0.34f, 0.46f, 0.07f, 0.016f)
        .Paint(Palette.Blood[2]).Relief(Outlines.Star(0.13f), new(-0.09f, 0.37f, -0.035f), 0.04f, 0).Relief(Outlines.Star(0.13f), new(0.05f, 0.37f, -0.035f), 0.04f, 0)
        .Paint(White).Box(new(0, 0.17f, -0.035f), new(0.27f, 0.2f, 0.03f))
        .Paint(Palette.Blood[2]).Letters("7", new(0.07f, 0.17f, -0.045f), 0.13f, 0.03f)
        .Paint(Palette.Iron[5]).Relief(
            [new(-0.138f, -0.103f), new(-0.01f, -0.103f), new(0.03f, -0.06f), new(-0.02f, -0.03f), new(0.03f, 0.01f), new(-0.02f, 0.05f), new(0.03f, 0.103f), new(-0.138f, 0.103f)], new(0, 0.17f, -0.05f), 0.04f, 0)
        .Coin(new(0.15f, 0.07f, -0.09f), 0.075f, 0.045f);

    /// <summary>
    /// The label is a cylinder only 0.004 wider than the bottle, and the cross is centred on it at
    /// 0.08 + 0.13 / 2 = 0.145. The loose pills are centred at half their height and so lie on the
    /// ground.
    /// </summary>
    private static void Painkillers(MeshBuilder mesh) => mesh
        .Paint(White).Lathe(Vector3.Zero, [new(0.12f, 0), new(0.13f, 0.02f), new(0.13f, 0.26f), new(0.08f, 0.31f)], 10)
        .Paint(Palette.Brass[3], Palette.Brass[4]).Cylinder(new(0, 0.3f, 0), 0.1f, 0.1f, 10, 0.012f)
        .Paint(Palette.Water[2]).Cylinder(new(0, 0.08f, 0), 0.134f, 0.13f, 10)
        .Paint(White).Relief(Outlines.Plus(0.1f), new(0, 0.145f, -0.13f), 0.04f, 0)
        .Paint(Palette.Blood[3]).Ball(new(-0.13f, 0.035f, -0.14f), new Vector3(0.055f, 0.035f, 0.045f), 7)
        .Paint(Palette.Sweets[1]).Ball(new(0.02f, 0.035f, -0.18f), new Vector3(0.055f, 0.035f, 0.045f), 7);
}
