namespace Quarnvale;

/// <remarks>Things that several charms are, each with its own contents, colours and signs.</remarks>
public static partial class CharmParts
{
    /// <summary>Of a <see cref="Book"/>: where its cover begins, and the middle of it.</summary>
    public static readonly Vector3 BookCover = new(0.02f, 0.22f, -0.085f);

    /// <summary>Of a <see cref="Card"/>.</summary>
    public static readonly Vector3 CardFace = new(0, 0.23f, -0.04f);

    /// <summary>Of a <see cref="RoundStand"/> and a <see cref="SquareStand"/>: how high things on them stand.</summary>
    public const float StandHeight = 0.09f;

    /// <summary>Screw-top glass, full to the neck. A pale streak makes it glass.</summary>
    public static MeshBuilder Jar(this MeshBuilder mesh, Color contents, Color lid) => mesh
        .Paint(contents).Lathe(
            Vector3.Zero, [new(0.13f, 0), new(0.165f, 0.03f), new(0.165f, 0.27f), new(0.12f, 0.335f)], 10)
        .Coat(lid).Cylinder(new(0, 0.33f, 0), 0.135f, 0.08f, 10, 0.012f)
        .Paint(Palette.Iron[7]).Put(streak => streak.Box(new(0, 0.18f, 0), new(Thin, 0.15f, 0.02f)).Box(new(0, 0.075f, 0), new(Thin, 0.03f, 0.02f)), new(-0.096f, 0, -0.132f), new(0, 36, 0));

    /// <summary>Upright and shut, its back to the left. What is on the cover lies at <see cref="BookCover"/>.</summary>
    public static MeshBuilder Book(this MeshBuilder mesh, Color cover, Color? pages = null) => mesh
        .Paint(pages ?? Palette.Bone[2]).Block(0.005f, 0.02f, 0, 0.31f, 0.4f, 0.115f)
        .Coat(cover).Box(new(0.01f, 0.22f, -0.07f), new(0.35f, 0.44f, Thin), 0.01f).Box(new(0.01f, 0.22f, 0.07f), new(0.35f, 0.44f, Thin), 0.01f)
        .Box(new(-0.165f, 0.22f, 0), new(0.04f, 0.44f, 0.17f), 0.012f);

    /// <summary>Half out of its sleeve, which shows one raised letter.</summary>
    public static MeshBuilder Record(this MeshBuilder mesh, Color sleeve, string letter, Color? record = null, Color? label = null) => mesh
        .Paint(record ?? Palette.Iron[1], Palette.Iron[5]).Disc(new(0.115f, 0.19f, 0), 0.17f, 0.045f, 14, 0.014f)
        .Paint(label ?? Palette.Brass[4]).Disc(new(0.115f, 0.19f, 0), 0.075f, 0.06f, 8, 0)
        .Coat(sleeve).Box(new(-0.06f, 0.19f, 0), new(0.3f, 0.38f, 0.09f), 0.014f)
        .Paint(Palette.Iron[7]).Letters(letter, new(-0.06f, 0.19f, -0.05f), 0.26f, 0.04f);

    /// <summary>Thick, with cut corners. Signs lie at <see cref="CardFace"/>.</summary>
    public static MeshBuilder Card(this MeshBuilder mesh, Color face) => mesh
        .Paint(face, Palette.Iron[5]).Put(
            card => card.Extrude(
                [new(-0.12f, 0), new(0.12f, 0), new(0.16f, 0.04f), new(0.16f, 0.42f), new(0.12f, 0.46f), new(-0.12f, 0.46f), new(-0.16f, 0.42f), new(-0.16f, 0.04f)],
                0.07f, 0.014f),
            Vector3.Zero);

    /// <summary>A brass frame on dark ground; the subject, a shape of its own, stands out of it.</summary>
    public static MeshBuilder FramedPicture(this MeshBuilder mesh, Action<MeshBuilder> subject, float scale = 0.62f, Color? ground = null)
    {
        var flat = new MeshBuilder();
        subject(flat);
        flat.Reshape(point => new(point.X * scale, (point.Y - 0.23f) * scale, point.Z * scale * 0.45f));
        return mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Frame(new(0, 0.22f, 0), 0.3f, 0.34f, 0.055f, 0.08f, 0.014f)
            .Paint(ground ?? Palette.Holy[0]).Box(new(0, 0.22f, 0.005f), new(0.31f, 0.35f, 0.03f))
            .Paint(Palette.Brass[1]).Box(new(0, 0.22f, 0.035f), new(0.4f, 0.44f, Thin))
            .Put(picture => picture.Add(flat), new(0, 0.22f, -0.025f));
    }

    /// <summary>Small and stout, driving to the left, without funnel or load: these make the difference.</summary>
    public static MeshBuilder Engine(this MeshBuilder mesh, Color boiler, Color cab, Color roof, Color wheels)
    {
        mesh.Paint(Palette.Iron[3]).Box(new(0, 0.1f, 0), new(0.42f, 0.05f, 0.17f))
            .Paint(boiler).Put(body => body.Cylinder(Vector3.Zero, 0.085f, 0.25f, 10), new(0.04f, 0.205f, 0), new(0, 0, 90))
            .Coat(cab).Block(0.11f, 0.12f, 0, 0.17f, 0.22f, 0.2f, 0.014f)
            .Paint(Palette.Brass[5]).Box(new(0.11f, 0.265f, 0), new(0.085f, 0.075f, 0.22f))
            .Coat(roof).Block(0.11f, 0.335f, 0, 0.22f, 0.045f, 0.25f, 0.014f);
        foreach (var (x, radius) in (ReadOnlySpan<(float, float)>)[(-0.14f, 0.055f), (-0.02f, 0.055f), (0.12f, 0.08f)])
            mesh.Wheels(new(x, radius, 0), radius, 0.2f, wheels);
        return mesh;
    }

    /// <summary>Two on one axle, which runs from front to back.</summary>
    /// <param name="apart">From the middle of one to the middle of the other.</param>
    public static MeshBuilder Wheels(this MeshBuilder mesh, Vector3 middle, float radius, float apart, Color color)
    {
        const float thickness = 0.04f;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(color).Disc(middle + new Vector3(0, 0, side * apart / 2), radius, thickness, 9, 0);
        return mesh.Paint(Corners[color]).Disc(middle, radius * 0.45f, apart + thickness + 0.024f, 6, 0);
    }

    /// <param name="dots">How many pale ones are on its cap; the first ones are in front.</param>
    public static MeshBuilder Mushroom(this MeshBuilder mesh, Color cap, float height = 0.44f, float width = 0.36f, int dots = 5, int sides = 10)
    {
        var rim = height * 0.48f;
        mesh.Paint(Palette.Bone[2]).Lathe(Vector3.Zero, [new(width * 0.2f, 0), new(width * 0.15f, height * 0.3f), new(width * 0.17f, rim + 0.02f)], sides - 2)
            .Paint(Palette.Bone[1]).Band(new(0, rim, 0), new(width * 0.16f, 0.02f), new(width / 2, 0), sides)
            .Paint(cap).Lathe(
                new(0, rim, 0),
                [new(width * 0.5f, 0), new(width * 0.47f, height * 0.16f), new(width * 0.32f, height * 0.4f), new(width * 0.1f, height * 0.52f)], sides)
            .Paint(Palette.Iron[7]);
        ReadOnlySpan<(float Around, float Up, float Size)> places = [(0, 0.26f, 0.11f), (-50, 0.12f, 0.08f), (56, 0.15f, 0.085f), (150, 0.2f, 0.1f), (-130, 0.18f, 0.09f)];
        foreach (var (around, up, size) in places[..dots])
        {
            var (sin, cos) = MathF.SinCos(around * MathF.PI / 180);
            var distance = width * (0.5f - up * 0.42f);
            mesh.Ball(new(sin * distance, rim + up * height, -cos * distance), width * size * 1.3f, 6);
        }
        return mesh;
    }

    /// <summary>A wire basket on wheels, driving to the left.</summary>
    /// <param name="isBroken">One wheel looks another way.</param>
    public static MeshBuilder Trolley(this MeshBuilder mesh, Color wire, Color handle, bool isBroken = false, bool hasWheels = true)
    {
        mesh.Paint(wire);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Tube([new(-0.2f, 0.36f, side * 0.12f), new(0.18f, 0.4f, side * 0.14f)], 0.017f, 4).Tube([new(-0.16f, 0.2f, side * 0.1f), new(0.14f, 0.18f, side * 0.11f)], 0.017f, 4)
                .Tube([new(-0.18f, 0.28f, side * 0.11f), new(0.16f, 0.29f, side * 0.125f)], 0.015f, 4)
                .Tube([new(0.25f, 0.46f, side * 0.13f), new(0.14f, 0.19f, side * 0.11f), new(0.12f, 0.08f, side * 0.1f), new(-0.15f, 0.08f, side * 0.1f)], 0.017f, 4);
            for (var i = 0; i < 4; i++)
                mesh.Tube([new(i * 0.1f - 0.16f, 0.19f, side * 0.105f), new(i * 0.125f - 0.2f, 0.37f, side * 0.13f)], 0.015f, 4);
        }
        mesh.Tube([new(-0.2f, 0.36f, -0.12f), new(-0.2f, 0.36f, 0.12f)], 0.017f, 4).Tube([new(0.18f, 0.4f, -0.14f), new(0.18f, 0.4f, 0.14f)], 0.017f, 4)
            .Box(new(-0.01f, 0.19f, 0), new(0.3f, Thin, 0.2f))
            .Paint(handle).Tube([new(0.25f, 0.46f, -0.17f), new(0.25f, 0.46f, 0.17f)], 0.028f, 6);
        if (!hasWheels)
            return mesh;
        foreach (var (x, side) in (ReadOnlySpan<(float, float)>)[(-0.14f, -1), (-0.14f, 1), (0.12f, -1), (0.12f, 1)])
            mesh.Paint(Palette.Iron[4]).Put(wheel => wheel.Disc(Vector3.Zero, 0.048f, 0.04f, 8, 0), new(x, 0.048f, side * 0.1f), new(0, isBroken && (x, side) == (-0.14f, -1) ? 70 : 0, 0));
        return mesh;
    }

    /// <summary>Pinned, wings spread, about 0.2 wide; its middle is its own zero.</summary>
    public static MeshBuilder Moth(this MeshBuilder mesh, Color wings)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Coat(wings).Relief(
                [new(0, 0.02f), new(side * 0.1f, 0.1f), new(side * 0.135f, 0.06f), new(side * 0.09f, -0.005f), new(side * 0.095f, -0.06f), new(side * 0.05f, -0.085f), new(0, -0.03f)],
                Vector3.Zero, 0.05f, 0.008f);
        return mesh.Paint(Palette.Iron[1]).Ball(new(0, 0, -0.02f), new Vector3(0.022f, 0.08f, 0.04f), 6);
    }

    /// <summary>Thick at one end and drawn to a point along a line.</summary>
    public static MeshBuilder Horn(this MeshBuilder mesh, Color color, float thickness, params ReadOnlySpan<Vector3> line) =>
        mesh.Paint(color).Tube(line, thickness, 8, thickness * 0.08f);

    /// <summary>Open below, without clapper or crown.</summary>
    public static MeshBuilder Bell(this MeshBuilder mesh, Color metal, Color rim) => mesh
        .Paint(metal).Lathe(
            Vector3.Zero, [new(0.17f, 0), new(0.175f, 0.05f), new(0.12f, 0.12f), new(0.105f, 0.25f), new(0.065f, 0.31f), new(0.02f, 0.33f)], 10)
        .Paint(rim).Band(Vector3.Zero, new(0.17f, 0), new(0.187f, 0.05f), 10).Band(Vector3.Zero, new(0.187f, 0.05f), new(0.16f, 0.065f), 10);

    /// <summary>A wooden counter, its rim in a symbol's colour, a gold piece let into its front.</summary>
    public static MeshBuilder RoundStand(this MeshBuilder mesh, Color rim) => mesh
        .Coat(Palette.Brass[2]).Cylinder(Vector3.Zero, 0.2f, StandHeight, 12, 0.015f)
        .Paint(rim).Cylinder(new(0, 0.02f, 0), 0.206f, 0.05f, 12)
        .Coin(new(0, 0.055f, -0.2f), 0.055f, 0.04f);

    /// <summary>A blue-green stand, its rim in a symbol's colour.</summary>
    public static MeshBuilder SquareStand(this MeshBuilder mesh, Color rim) => mesh
        .Coat(Palette.Water[1]).Block(0, 0, 0, 0.38f, StandHeight, 0.34f, 0.015f)
        .Paint(rim).Block(0, 0.025f, 0, 0.395f, 0.04f, 0.355f);

    /// <summary>A small foot for what can't stand alone.</summary>
    public static MeshBuilder Foot(this MeshBuilder mesh, Color color, float width = 0.2f) =>
        mesh.Coat(color).Cylinder(Vector3.Zero, width / 2, 0.05f, 10, 0.012f);
}
