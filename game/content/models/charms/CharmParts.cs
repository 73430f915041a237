namespace Quarnvale;

/// <summary>
/// What charms are put together from. Each part stands on its own zero, its front towards -z, in about the size of a charm; to
/// have it elsewhere, smaller or turned, <see cref="MeshBuilder.Put"/> it there.
/// </summary>
/// <example><c>mesh.Book(Palette.Blood[1]).Eye(CharmParts.BookCover, 0.09f, Palette.Brass[4])</c> is a book that looks back.</example>
public static partial class CharmParts
{
    /// <summary>Nothing may be thinner, or it vanishes in an icon.</summary>
    public const float Thin = 0.03f;

    public static readonly Color Gold = Palette.Brass[4];
    public static readonly Color Shine = Palette.Brass[5];
    public static readonly Color White = Palette.Iron[7];

    private static readonly Dictionary<Color, Color> Corners = MakeCorners();

    /// <summary>A colour of the palette, with lighter corners: dark things get pale ones, so that their outline stands out.</summary>
    public static MeshBuilder Coat(this MeshBuilder mesh, Color color) => mesh.Paint(color, Corners[color]);

    /// <summary>Everything added so far in shades of one row: gilded, carved from bone, cast in iron.</summary>
    public static MeshBuilder AllIn(this MeshBuilder mesh, Color[] row, int darkest = 0) => mesh.Repaint(color =>
    {
        var light = 0.3f * color.R + 0.55f * color.G + 0.15f * color.B;
        return row[Math.Clamp(darkest + (int)(light * 0.8f * (row.Length - darkest)), darkest, row.Length - 1)];
    });

    /// <summary>Round and upright, seen from the front: coins, dials, wheels.</summary>
    public static MeshBuilder Disc(this MeshBuilder mesh, Vector3 middle, float radius, float thickness, int sides = 12, float knock = 0.01f) =>
        mesh.Put(disc => disc.Cylinder(new(0, -thickness / 2, 0), radius, thickness, sides, knock), middle, new(90, 0, 0));

    /// <summary>An upright ring.</summary>
    public static MeshBuilder Hoop(this MeshBuilder mesh, Vector3 middle, float radius, float thickness, int sides = 12, int barSides = 5) =>
        mesh.Put(hoop => hoop.Ring(Vector3.Zero, radius, thickness, sides, barSides), middle, new(90, 0, 0));

    /// <summary>A flat shape that stands out of a front; its middle is the middle of its outline's plane.</summary>
    public static MeshBuilder Relief(this MeshBuilder mesh, ReadOnlySpan<Vector2> outline, Vector3 middle, float thickness = 0.04f, float knock = 0.01f, float tilt = 0)
    {
        var points = outline.ToArray();
        return mesh.Put(relief => relief.Extrude(points, thickness, knock), middle, new(0, 0, tilt));
    }

    /// <summary>A gold piece with the slot that all money here has.</summary>
    public static MeshBuilder Coin(this MeshBuilder mesh, Vector3 middle, float radius, float thickness = 0.05f) => mesh
        .Paint(Gold, Shine).Disc(middle, radius, thickness, 12, radius * 0.14f)
        .Paint(Palette.Brass[1]).Box(middle, new(radius * 0.32f, radius * 1.05f, thickness + 0.02f));

    /// <summary>Looks towards -z.</summary>
    public static MeshBuilder Eye(this MeshBuilder mesh, Vector3 middle, float radius, Color iris, Color? white = null) => mesh
        .Paint(white ?? Palette.Iron[7]).Ball(middle, radius, 8)
        .Paint(iris).Ball(middle - new Vector3(0, 0, radius * 0.5f), radius * 0.66f, 8)
        .Paint(Palette.Iron[0]).Ball(middle - new Vector3(0, 0, radius * 0.5f), new Vector3(0.28f, 0.56f, 0.79f) * radius, 8);

    /// <summary>A cross whose upper arm is a loop, in the present colours.</summary>
    public static MeshBuilder LoopedCross(this MeshBuilder mesh, Vector3 foot, float height) => mesh.Put(
        cross => cross
            .Block(0, 0, 0, 0.1f, 0.58f, 0.14f, 0.024f).Box(new(0, 0.5f, 0), new(0.56f, 0.11f, 0.14f), 0.024f)
            .Put(loop => loop.Tube([new(-0.02f, 0.54f, 0), new(-0.15f, 0.7f, 0), new(-0.15f, 0.85f, 0), new(0, 0.95f, 0), new(0.15f, 0.85f, 0), new(0.15f, 0.7f, 0), new(0.02f, 0.54f, 0)], 0.058f, 6), Vector3.Zero),
        foot, scale: height);

    /// <summary>The two dots that make a face.</summary>
    public static MeshBuilder Dots(this MeshBuilder mesh, Vector3 between, float apart, float size = 0.016f, Color? color = null)
    {
        mesh.Paint(color ?? Palette.Iron[0]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Ball(between + new Vector3(side * apart / 2, 0, 0), new Vector3(size, size * 1.3f, size), 6);
        return mesh;
    }

    /// <summary>Burns upwards from a point.</summary>
    public static MeshBuilder Flame(this MeshBuilder mesh, Vector3 foot, float height)
    {
        var (outer, inner) = (Tongue(height), Tongue(height * 0.6f));
        return mesh.Put(
            flame => flame.Paint(Palette.Brass[3], Palette.Blood[3]).Extrude(outer, height * 0.22f, height * 0.05f)
                .Paint(Palette.Brass[5], Palette.Brass[4]).Extrude(inner, height * 0.34f, height * 0.04f),
            foot);

        static Vector2[] Tongue(float height) =>
        [
            new Vector2(0, 0) * height, new Vector2(0.24f, 0.1f) * height, new Vector2(0.32f, 0.32f) * height, new Vector2(0.24f, 0.55f) * height,
            new Vector2(0.12f, 0.66f) * height, new Vector2(0.06f, 1) * height, new Vector2(-0.14f, 0.72f) * height,
            new Vector2(-0.3f, 0.4f) * height, new Vector2(-0.24f, 0.12f) * height,
        ];
    }

    /// <summary>Links along a line, each turned against the one before.</summary>
    public static MeshBuilder Chain(this MeshBuilder mesh, Vector3 from, Vector3 to, int links, float size = 0.045f)
    {
        var way = Vector3.Normalize(to - from);
        var tilt = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
        for (var i = 0; i < links; i++)
        {
            var at = Vector3.Lerp(from, to, links == 1 ? 0.5f : i / (links - 1f));
            if (i % 2 == 0)
                mesh.Put(link => link.Hoop(Vector3.Zero, size, size * 0.42f, 6, 4), at, new(0, 0, tilt));
            else
                mesh.Put(link => link.Box(Vector3.Zero, new(size * 0.8f, size * 2.2f, size)), at, new(0, 0, tilt));
        }
        return mesh;
    }

    /// <summary>Floats over a holy thing and leans forward, so that it is seen from the front.</summary>
    public static MeshBuilder Halo(this MeshBuilder mesh, Vector3 middle, float radius, float thickness = 0.022f) =>
        mesh.Paint(Palette.Brass[5]).Put(halo => halo.Ring(Vector3.Zero, radius, thickness, 12, 4), middle, new(-22, 0, 0));

    /// <summary>Where two things were joined: a dark seam under red thread, on a front.</summary>
    public static MeshBuilder Stitches(this MeshBuilder mesh, Vector3 from, Vector3 to, int count, float width = 0.09f)
    {
        var way = to - from;
        var tilt = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
        mesh.Paint(Palette.Blood[0]).Put(seam => seam.Box(Vector3.Zero, new(0.022f, way.Length(), Thin)), (from + to) / 2, new(0, 0, tilt));
        mesh.Paint(Palette.Blood[3]);
        for (var i = 0; i < count; i++)
            mesh.Put(
                thread => thread.Box(Vector3.Zero, new(width, Thin, Thin * 1.7f)),
                Vector3.Lerp(from, to, (i + 0.5f) / count), new(0, 0, tilt + (i % 2 == 0 ? 14 : -14)));
        return mesh;
    }

    /// <summary>A bow of ribbon round a point, seen from the front.</summary>
    public static MeshBuilder Bow(this MeshBuilder mesh, Vector3 knot, float width, Color color)
    {
        mesh.Coat(color);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Relief(
                [new(0, -0.04f * width), new(side * 0.46f * width, -0.26f * width), new(side * 0.5f * width, 0.24f * width), new(0, 0.06f * width)],
                knot, width * 0.2f, width * 0.04f);
            mesh.Relief(
                [new(0, 0), new(side * 0.3f * width, -0.48f * width), new(side * 0.12f * width, -0.55f * width), new(side * -0.04f * width, -0.1f * width)],
                knot + new Vector3(0, 0, 0.01f), width * 0.12f, 0);
        }
        return mesh.Box(knot, new(width * 0.2f, width * 0.2f, width * 0.28f), width * 0.04f);
    }

    private static Dictionary<Color, Color> MakeCorners()
    {
        var corners = new Dictionary<Color, Color>();
        foreach (var row in (Color[][])[Palette.Iron, Palette.Enamel, Palette.Brass, Palette.Blood, Palette.Holy, Palette.Water, Palette.Bone])
            for (var i = 0; i < row.Length; i++)
                corners[row[i]] = row[Math.Min(Math.Max(i + 1, row.Length / 2 + 1), row.Length - 1)];
        (corners[Palette.Sweets[0]], corners[Palette.Sweets[1]]) = (Palette.Bone[2], Palette.Brass[5]);
        return corners;
    }
}
