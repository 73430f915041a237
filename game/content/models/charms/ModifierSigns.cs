/*
 * Builds the small figure that floats beside a modified charm, and the plain coloured materials
 * such a charm can take. Both come from one table, Looks, whose row is the modifier's value less
 * one, so the rows have to follow those values. Build makes the object and hands over Shape, which
 * takes colour and drawing method from the row, draws, then shades. Materials is filled from Looks
 * when the class is initialised, in the order the fields are written, so Looks has to stay above
 * it.
 */
using Modifier = Quarnvale.PowerupScript.Modifier;

namespace Quarnvale;

/// <summary>
/// How a modifier shows on a charm: the charm becomes a figure of one colour, the one in which the modifier's name is written,
/// and a small sign floats beside it, since some of the colours are close to each other.
/// </summary>
public static class ModifierSigns
{
    private const float Scale = 1.35f;

    private static readonly Vector3 LightFrom = Vector3.Normalize(new(-0.45f, 0.65f, -0.6f));

#pragma warning disable format
    /// <summary>Every modifier at the place of its value, but for the first.</summary>
    private static readonly (string Material, Color Color, Action<MeshBuilder> Sign)[] Looks =
    [
        ("MatPowerupMod SymbolMult",   TextColors.Get("yellow"),      TwoStars),
        ("MatPowerupMod PatternMult",  TextColors.Get("orange"),      Triangle),
        ("MatPowerupMod ThriskTicket", ColorTable.Get("olive"),       Ticket),
        ("MatPowerupMod Obsessive",    ColorTable.Get("obsessive"),   Spiral),
        ("MatPowerupMod Gambler",      ColorTable.Get("gambler"),     Dice),
        ("MatPowerupMod Speculative",  ColorTable.Get("speculative"), Steps),
        ("MatPowerupMod Devious",      ColorTable.Get("devious"),     Horns),
    ];
#pragma warning restore format

    /// <summary>For meshes that have their colours from a texture: without one only their painted light is left.</summary>
    public static Recipe<object>[] Materials { get; } =
        [.. Looks.Select(static look => new Recipe<object>(look.Material, () => new Material(look.Material, Material.Unlit) { Color = look.Color }))];

    /// <summary>At the upper corner of a charm's model, with a dark edge: charms of its own colour are behind it.</summary>
    public static GameObject Build(Modifier modifier, Mesh charm)
    {
        var sign = new GameObject($"Sign {modifier}");
        // With a greatest X of 0.21, a greatest Y of 0.4 and a least Z of -0.14 it lands at (0.18,
        // 0.43, -0.07). The place is local, so it fits only under a parent with the charm's own
        // axes.
        sign.Transform.LocalPosition = new(charm.BoundsMax.X - 0.03f, charm.BoundsMax.Y + 0.03f, charm.BoundsMin.Z / 2);
        sign.Transform.LocalScale = new(Scale);
        sign.Part("Shape", Surfaces.Glowing, Shape, (int)modifier);
        sign.Add(new Outline { Color = Palette.Iron[0], Width = 3 });
        sign.Add(new FloatingSign());
        return sign;
    }

    private static void Shape(MeshBuilder mesh, int modifier)
    {
        // Values 1 to 7 have a row; 0 would ask for index -1 and throw.
        var (_, color, shape) = Looks[modifier - 1];
        mesh.Paint(Color.Lerp(color, Color.White, 0.3f), Color.Lerp(color, Color.White, 0.7f));
        shape(mesh);
        // Comes after the drawing, as it works from the normals: LightFrom has length one, so a
        // side turned to the light gets the factor 1.2 and one turned away 0.3.
        mesh.Tint(static (_, normal) => 0.75f + 0.45f * Vector3.Dot(normal, LightFrom));
    }

    private static void TwoStars(MeshBuilder mesh)
    {
        // Ten points 36 degrees apart go once round, even ones far out and odd ones near the
        // middle, which gives five tips with the first straight up.
        Span<Vector2> star = stackalloc Vector2[10];
        for (var i = 0; i < star.Length; i++)
            star[i] = new Vector2(Util.AngleSin(i * 36), Util.AngleCos(i * 36)) * (i % 2 == 0 ? 0.05f : 0.022f);
        mesh.At(-0.03f, 0, 0).Extrude(star, 0.025f, 0.006f).At(new Vector3(0.045f, 0.045f, 0), new(0, 0, 20), 0.75f).Extrude(star, 0.03f, 0.006f);
    }

    private static void Triangle(MeshBuilder mesh)
    {
        ReadOnlySpan<Vector3> corners = [new(-0.055f, -0.04f, 0), new(0, 0.055f, 0), new(0.055f, -0.04f, 0)];
        for (var i = 0; i < corners.Length; i++)
            mesh.Tube([corners[i], corners[(i + 1) % corners.Length]], 0.012f, 5).Ball(corners[i], 0.0135f, 5);
    }

    private static void Ticket(MeshBuilder mesh) => mesh.At(Vector3.Zero, new(0, 0, 14))
        .Extrude(
            [
                new(-0.065f, -0.035f), new(0.065f, -0.035f), new(0.065f, -0.014f), new(0.05f, 0), new(0.065f, 0.014f),
                new(0.065f, 0.035f), new(-0.065f, 0.035f), new(-0.065f, 0.014f), new(-0.05f, 0), new(-0.065f, -0.014f),
            ],
            0.016f, 0.005f)
        .Paint(Palette.Iron[1]).Box(new(0.025f, 0, -0.008f), new(0.006f, 0.05f, 0.004f));

    private static void Spiral(MeshBuilder mesh)
    {
        // Nineteen steps of 45 degrees make a little over two and a third turns, while the radius
        // grows from 0.006 to about 0.065.
        Span<Vector3> line = stackalloc Vector3[20];
        for (var i = 0; i < line.Length; i++)
            line[i] = new Vector3(Util.AngleSin(i * 45), Util.AngleCos(i * 45), 0) * (0.006f + i * 0.0031f);
        mesh.Tube(line, 0.0075f, 5, 0.011f);
    }

    private static void Dice(MeshBuilder mesh)
    {
        ReadOnlySpan<(Vector3 Middle, float Roll, float[] Pips)> dice =
            [(new(-0.034f, -0.012f, 0), 12, [0]), (new(0.036f, 0.022f, 0.01f), -18, [-0.012f, 0.012f])];
        foreach (var (middle, roll, _) in dice)
            mesh.At(middle, new(0, 0, roll)).Box(Vector3.Zero, new(0.056f), 0.008f);
        // Set once, after both bodies: were the pips drawn in the first loop, the second die would
        // take their dark colour.
        mesh.Paint(Palette.Iron[1]);
        foreach (var (middle, roll, pips) in dice)
            foreach (var pip in pips)
                mesh.At(middle, new(0, 0, roll)).Box(new(pip, pip, -0.028f), new(0.014f, 0.014f, 0.004f));
    }

    private static void Steps(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
            mesh.Block(i * 0.038f - 0.038f, -0.05f, 0, 0.03f, 0.03f + i * 0.032f, 0.03f, 0.005f);
    }

    private static void Horns(MeshBuilder mesh)
    {
        // Only X takes the sign, so the two horns mirror each other.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Tube(
                [new(side * 0.02f, -0.045f, 0), new(side * 0.055f, -0.02f, 0), new(side * 0.06f, 0.02f, 0), new(side * 0.035f, 0.06f, 0)],
                0.018f, 6, 0.002f);
    }
}
