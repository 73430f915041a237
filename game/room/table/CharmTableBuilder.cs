/*
 * Builds the charm table as meshes plus named, empty anchors. Build adds the parts, then one
 * anchor for each place; ItemOrganizerBuilder later finds these by name and hands them to
 * ItemOrganizerScript, so the table must be in the room first. Place, Height and Depth are the
 * shared geometry: steps, velvet, stands and anchors are worked out from them, which keeps the
 * charms on their stands when a measure changes. The side towards the player is negative z.
 */
namespace Quarnvale;

/// <summary>A collector's cabinet beside the slot machine: on its five low tiers each of the player's charms has a stand of its own.</summary>
public static class CharmTableBuilder
{
    /// <summary>
    /// Times PlacesPerTier this gives 50. ItemOrganizerBuilder looks up MAX_CHARMS_EQUIPPED anchors
    /// and needs each of them, so the product must not fall below that number.
    /// </summary>
    public const int Tiers = 5;
    /// <summary>
    /// ItemOrganizerScript also centres a partly filled tier by this: three charms get the places
    /// 3, 4 and 5 out of 0 to 9.
    /// </summary>
    public const int PlacesPerTier = 10;

    /// <summary>From tier to tier; high enough to see the stands behind the charms of the tier before.</summary>
    private const float Step = 0.37f;

    private const float StandHeight = 0.07f;
    private const float Width = 4.42f;
    private const float Back = 1.1f;

    public static GameObject Build()
    {
        var table = new GameObject("Charm Table").Solid(RoomPlan.CharmTable.Size);
        table.Part("Frame", Surfaces.Boards, Frame);
        table.Part("Velvet", Surfaces.Velvet, Velvet);
        table.Part("Stands", Surfaces.Worn, Stands);
        table.Part("Plate", Surfaces.Worn, Plate);
        table.Part("Lamp", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Box(new(0, 5.76f, -0.12f), new(2.6f, 0.07f, 0.12f)));
        var charms = table.Anchor("Charms", Vector3.Zero);
        for (var i = 0; i < Tiers * PlacesPerTier; i++)
            charms.Anchor($"Charm {i}", Place(i));
        // The face of the plate is at -1.18 - 0.05 = -1.23, so the letters stand 0.03 before it.
        table.Anchor("Counter", new(0, 2.52f, -1.26f));
        table.Anchor("Title", new(0, 2.16f, -1.26f));
        table.Halo(Palette.Holy[2] * 0.2f, new(0, 4.6f, 0.9f), 6, 4);
        table.Lamp(Palette.Brass[5], 1.1f, 6, new(0, 5.7f, -1.6f));
        return table;
    }

    /// <summary>The lowest tier first, each from left to right.</summary>
    private static Vector3 Place(int index)
    {
        // Index 13 is tier 1 and 3 along: 3 - 4.5 = -1.5 places from the middle, so x is -0.66, y
        // is 3.47 + 0.07 = 3.54 and z is -0.53.
        var (tier, along) = (index / PlacesPerTier, index % PlacesPerTier);
        var fromMiddle = along - (PlacesPerTier - 1) / 2f;
        return new(fromMiddle * 0.44f, Height(tier) + StandHeight, Depth(tier));
    }

    private static float Height(int tier) => 3.1f + tier * Step;

    /// <summary>
    /// The riser of the next tier is 0.21 behind the middle of a stand, which leaves 0.01 behind
    /// its radius of 0.2.
    /// </summary>
    private static float Depth(int tier) => -0.95f + tier * 0.42f;

    private static void Frame(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]).Block(0, 0, 0, 4.6f, 0.35f, 2.4f, 0.06f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Block(0, 0.35f, 0.05f, 4.3f, 2.5f, 2.2f, 0.08f);
        for (var i = 0; i < 3; i++)
            mesh.Paint(Palette.Brass[0], Palette.Brass[2]).Box(new(i * 1.36f - 1.36f, 1.1f, -1.06f), new(1.16f, 1.2f, 0.12f), 0.05f);
        mesh.Paint(Palette.Brass[0], Palette.Brass[2]);
        for (var tier = 0; tier < Tiers; tier++)
        {
            // Each step runs from its own front to the common back. Its top, at Height - 0.02, is
            // the bottom of the next one, so they stack without a gap.
            var front = Depth(tier) - 0.21f;
            mesh.Box(new(0, Height(tier) - 0.02f - Step / 2, (front + Back) / 2), new(Width, Step, Back - front), 0.02f);
        }
        foreach (var x in (ReadOnlySpan<float>)[-2.28f, 2.28f])
            mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Profile(x, 0.16f, 0.05f,
                new(-1.2f, 2.5f), new(1.2f, 2.5f), new(1.2f, 3.3f), new(-0.7f, 4.7f), new(-0.7f, 5.5f), new(-1.2f, 5.5f));
        // Its back, with a rail on top, and the picture lamp on two arms.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Box(new(0, 5.5f, 1), new(4.7f, 0.16f, 0.36f), 0.05f)
            .Paint(Palette.Brass[3], Palette.Brass[5]).Box(new(0, 5.86f, -0.1f), new(2.9f, 0.14f, 0.3f), 0.05f)
            .Tube([new(-1.1f, 5.4f, 0.95f), new(-1.1f, 5.79f, 0.8f), new(-1.1f, 5.9f, 0)], 0.05f, 5)
            .Tube([new(1.1f, 5.4f, 0.95f), new(1.1f, 5.79f, 0.8f), new(1.1f, 5.9f, 0)], 0.05f, 5);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.45f);
    }

    private static void Velvet(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Holy[2], Palette.Holy[2]).Box(new(0, 4.9f, 1.04f), new(Width, 1.2f, 0.1f));
        for (var tier = 0; tier < Tiers; tier++)
        {
            // The cloth begins 0.04 behind the wooden edge. It is 0.04 thick about the top of the
            // wood, so it ends exactly at Height, where the stands begin.
            var front = Depth(tier) - 0.17f;
            mesh.Box(new(0, Height(tier) - 0.02f, (front + Back) / 2), new(Width - 0.04f, 0.04f, Back - front));
        }
        mesh.KeepFront();
    }

    private static void Stands(MeshBuilder mesh)
    {
        for (var i = 0; i < Tiers * PlacesPerTier; i++)
        {
            // Place gives the top of a stand, so its height is taken off again. The cushion is a
            // little wider than the opening of the rim, 0.156 against 0.155, which leaves no slit,
            // and it ends 0.012 below the rim.
            var foot = Place(i) - new Vector3(0, StandHeight, 0);
            mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Band(foot, new(0.2f, 0), new(0.19f, StandHeight), 10).Band(foot, new(0.19f, StandHeight), new(0.155f, StandHeight), 10)
                .Paint(Palette.Holy[1]).Cylinder(foot, 0.156f, StandHeight - 0.012f, 10);
        }
    }

    private static void Plate(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(0, 2.36f, -1.18f), new(2.1f, 0.92f, 0.1f), 0.03f)
        .Studs(new(-0.96f, 2.72f, -1.23f), new(0.96f, 2.72f, -1.23f), 2, 0.04f).Studs(new(-0.96f, 2f, -1.23f), new(0.96f, 2f, -1.23f), 2, 0.04f);
}
