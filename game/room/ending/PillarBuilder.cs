/*
 * Builds one numbered pillar out of stacked eight-sided rings that fade into black towards the
 * top. Build adds the shaft, the label and the script that fills in the number when it starts;
 * pillar 0 also gets the open door and pillar 1 the lit window. Both of these, like the number,
 * are on the -Z face, and their depths are counted from HalfWidth.
 */
namespace Quarnvale;

/// <summary>A room from outside: riveted iron, as high as a church, and a number.</summary>
public static class PillarBuilder
{
    /// <summary>From the middle to each side.</summary>
    public const float HalfWidth = 10;

    /// <summary>Into the dark.</summary>
    public const float Height = 96;

    /// <summary>
    /// How much is cut off at each corner: a flat side of the bare wall ends at 10 - 2.6 = 7.4 from
    /// its middle.
    /// </summary>
    private const float Chamfer = 2.6f;
    private const float PlateHeight = 12;
    private const float NumberHeight = 27;

    /// <param name="index">0 is the one that the player has left, 1 the one whose lamp is lit.</param>
    public static GameObject Build(int index)
    {
        var pillar = new GameObject($"Pillar {index}");
        pillar.Part("Shaft", Surfaces.Weathered, Shaft);
        // 0.9 before the wall, which is more than the 0.7 of the rims, so none of them can cover
        // the digits.
        var number = pillar.Anchor("Number", new(0, NumberHeight, -HalfWidth - 0.9f)).Letters(13, Palette.Bone[2] * 0.75f);
        number.Font = Fonts.Heading;
        // The label is still without its number here. PillarScript works it out from the index:
        // with a counter of 6, pillar 1 shows 07 and pillar 2 goes round to 04.
        pillar.Add(new PillarScript { index = index, numberText = number });
        if (index == 0)
            AddDoor(pillar);
        if (index == 1)
            AddWindow(pillar);
        return pillar;
    }

    private static void Shaft(MeshBuilder mesh)
    {
        // One texture to 12 units, the same as PlateHeight; change one and the plates no longer
        // match the pattern.
        mesh.TexturesPerUnit = 1 / 12f;
        Ring(mesh, 0, 4, 1.6f, Palette.Iron[4]);
        // Starts on top of the foot. The eighth plate runs from 88 to 100, beyond Height, but the
        // tint below is zero from 96 on, so its end stays black.
        for (var y = 4f; y < Height; y += PlateHeight)
        {
            // Up to there the water stood for long.
            var color = y < 40 ? Color.Lerp(Palette.Enamel[4], Palette.Iron[6], 0.35f) : Palette.Iron[6];
            Ring(mesh, y, y + PlateHeight, 0, color * 1.3f);
            Ring(mesh, y + PlateHeight - 0.9f, y + PlateHeight, 0.7f, Palette.Iron[5]);
        }
        // A drain pipe and rungs that begin too high.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Reaches from 9.9 to 10.9, so the pipe is sunk a little into the wall and leaves no
            // gap.
            mesh.Paint(Palette.Iron[5]).Box(new(side * (HalfWidth + 0.4f), Height / 2, -4), new(1, Height, 1));
            for (var rung = 0; rung < 30; rung++)
                mesh.Box(new(side * (HalfWidth + 0.5f), 14 + rung * 2.5f, 2), new(0.5f, 0.3f, 2.2f));
        }
        // Three factors. The side: 0.85 towards -Z, 0.25 at the back. The height: full up to 16,
        // then falling to zero at 96. The floor: 0.45 at the bottom, full from 8.8 on.
        mesh.Tint(static (point, normal) => (0.55f - 0.3f * normal.Z + 0.15f * normal.X) * Math.Clamp(1.2f * (1 - point.Y / Height), 0, 1) * Math.Clamp(0.45f + point.Y / 16, 0, 1));
    }

    /// <summary>Eight sides between two heights, and a rim above and below where it stands out.</summary>
    private static void Ring(MeshBuilder mesh, float from, float to, float outwards, Color color)
    {
        Span<Vector2> outline = stackalloc Vector2[8];
        // The distance of a flat side from the middle, and half that side's length: 10 and 7.4 for
        // the bare wall.
        var (far, near) = (HalfWidth + outwards, HalfWidth + outwards - Chamfer);
        for (var i = 0; i < 4; i++)
        {
            // Each turn gives the two ends of one flat side: first (-7.4, -10) and (7.4, -10),
            // then (10, -7.4) and (10, 7.4). In this order the corners run round the pillar, and
            // every second edge is a cut corner.
            var (way, along) = i switch { 0 => (new Vector2(0, -1), new Vector2(1, 0)), 1 => (new(1, 0), new(0, 1)), 2 => (new(0, 1), new(-1, 0)), _ => (new Vector2(-1, 0), new Vector2(0, -1)) };
            (outline[2 * i], outline[2 * i + 1]) = (way * far - along * near, way * far + along * near);
        }
        var inside = new Vector3(0, (from + to) / 2, 0);
        for (var i = 0; i < 8; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % 8]);
            mesh.Face(inside, color, new(a.X, from, a.Y), new(a.X, to, a.Y), new(b.X, to, b.Y), new(b.X, from, b.Y));
            // A ring flush with the wall has no ledge; its faces would have no width.
            if (outwards <= 0)
                continue;
            // Draws the outer corners in to the wall: for a rim of 0.7 it is 10 / 10.7, which
            // brings a flat side back to exactly 10.
            var part = HalfWidth / far;
            foreach (var y in (ReadOnlySpan<float>)[from, to])
                mesh.Face(inside, color * (y == to ? 1.3f : 0.4f), new(a.X, y, a.Y), new(b.X, y, b.Y), new(b.X * part, y, b.Y * part), new(a.X * part, y, a.Y * part));
        }
    }

    /// <summary>The exit, left ajar. The lamp is still on.</summary>
    private static void AddDoor(GameObject pillar)
    {
        // The foot of the shaft stands out 1.6, so the door begins 0.1 before it.
        var door = pillar.Anchor("Door", new(0, 0, -HalfWidth - 1.7f));
        door.Part("Light", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[4]).Panel(new(0, 3.9f, -0.05f), 3, 7.6f)
            .Tint((point, _) => point.Y < 1 ? 0.9f : 0.35f));
        // The leaf's space begins at its hinge, x = 1.5, and the box is shifted by half its width.
        // It therefore turns round its edge and not round its middle.
        door.Part("Frame", Surfaces.Weathered, static mesh => mesh
            .Paint(Palette.Iron[3], Palette.Iron[5]).Frame(new(0, 3.85f, -0.2f), 3, 7.8f, 0.7f, 0.9f, 0.1f)
            .At(new(1.5f, 0, -0.3f), new(0, -28, 0)).Paint(Palette.Blood[1], Palette.Blood[2]).Box(new(-1.5f, 3.9f, 0), new(3, 7.6f, 0.3f), 0.08f)
            .Paint(Palette.Iron[4]).Box(new(-1.5f, 2.7f, -0.2f), new(3, 0.4f, 0.2f)).Box(new(-1.5f, 5.4f, -0.2f), new(3, 0.4f, 0.2f))
            // A spot worn bright by knocking.
            .Paint(Palette.Iron[6]).Box(new(-1.6f, 6.2f, -0.18f), new(0.5f, 0.4f, 0.06f)));
        door.Halo(Palette.Brass[3] * 0.4f, new(-1, 4, -0.1f), 9, 12);
        // Round the leaf, and so high that it doesn't flicker from afar.
        door.Part("Light on the Floor", Surfaces.Beam, static mesh => mesh
            .Face(new(0, -1, 0), Palette.Brass[4] * 0.35f, new(-1.5f, 0.2f, -0.4f), new(0.8f, 0.2f, -0.45f), new(-1.22f, 0.2f, -1.6f), new(-1.6f, 0.2f, -9), new(-5, 0.2f, -9))
            .Tint((point, _) => point.Z < -5 ? 0 : 1));
    }

    /// <summary>High up, with light behind it.</summary>
    private static void AddWindow(GameObject pillar)
    {
        var window = pillar.Anchor("Window", new(1.5f, 15, -HalfWidth));
        window.Part("Pane", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[3]).Panel(new(0, 0, -0.1f), 3.4f, 3.4f));
        window.Part("Frame", Surfaces.Weathered, static mesh => mesh
            .Paint(Palette.Iron[2], Palette.Iron[3]).Frame(new(0, 0, -0.4f), 3.4f, 3.4f, 0.6f, 0.8f, 0.1f)
            .Box(new(0, 0, -0.5f), new(0.25f, 3.4f, 0.2f)).Box(new(0, 0, -0.5f), new(3.4f, 0.25f, 0.2f)));
        // The anchor is 8 above the window and the parts are drawn at -8, back in its middle.
        // Anything that turns the anchor swings the bulb as if on a long cord.
        var lamp = window.Anchor("Lamp", new(0, 8, -0.2f));
        lamp.Add<LampScript>();
        lamp.Part("Bulb", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Iron[7]).Ball(new(0, -8, 0), new Vector3(0.7f, 0.7f, 0.1f), 8)
            .Paint(Palette.Iron[1]).Box(new(0, -7.1f, 0), new(1.7f, 0.5f, 0.1f)).Box(new(0, -6.6f, 0), new(0.12f, 0.8f, 0.1f)));
        lamp.Halo(Palette.Brass[3], new(0, -8, -2), 18, 18);
    }
}
