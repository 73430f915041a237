namespace Quarnvale;

/// <summary>A foil pack of memory cards, a little larger than a card, with the lamp of their backs on it.</summary>
public static class PackModel
{
    public static readonly Vector3 StripPlace = new(0, 0.3f, 0);
    public static readonly Vector3 FistPlace = new(0, 0.02f, -0.035f);

    static PackModel()
    {
        Make();
        StaticState.OnReset(Make);
    }

    /// <summary>Its shine moves, as on a card that has won.</summary>
    public static Material Foil { get; private set; } = null!;

    /// <summary>Without the strip that is torn off.</summary>
    public static void Wrapper(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Holy[2], Palette.Holy[3]).Box(Vector3.Zero, new(0.44f, 0.57f, 0.07f), 0.03f)
            .Paint(Palette.Holy[1], Palette.Holy[2]).Box(new(0, -0.3f, 0), new(0.46f, 0.05f, 0.014f))
            .Paint(Palette.Holy[1]).Box(new(0, -0.2f, -0.03f), new(0.34f, 0.06f, 0.02f)).Box(new(0, 0.23f, -0.03f), new(0.34f, 0.02f, 0.02f));
        mesh.Paint(Palette.Brass[4], Palette.Brass[5])
            .Box(new(0, 0.14f, -0.037f), new(0.014f, 0.16f, 0.012f))
            .At(new(0, -0.03f, -0.04f)).Extrude([new(-0.13f, 0), new(0.13f, 0), new(0.04f, 0.1f), new(-0.04f, 0.1f)], 0.016f).At(Vector3.Zero)
            .Paint(Palette.Brass[5]).Ball(new(0, -0.05f, -0.04f), new Vector3(0.04f, 0.04f, 0.015f), 8);
        for (var i = -2; i <= 2; i++)
            mesh.Paint(Palette.Brass[4]).Box(new(i * 0.06f, -0.2f, -0.042f), new(0.03f, 0.02f, 0.006f));
    }

    public static void Strip(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Holy[1], Palette.Holy[2]).Box(Vector3.Zero, new(0.46f, 0.05f, 0.014f));
        for (var i = -5; i <= 5; i++)
            mesh.Paint(Palette.Holy[3]).Box(new(i * 0.04f, 0, -0.008f), new(0.008f, 0.05f, 0.004f));
    }

    /// <summary>Knuckles under the foil; how far they come out is their depth.</summary>
    public static void Fist(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Holy[2], Palette.Holy[3]).Ball(Vector3.Zero, new Vector3(0.13f, 0.11f, 0.1f), 10);
        for (var i = 0; i < 4; i++)
            mesh.Ball(new(i * 0.055f - 0.083f, 0.03f, -0.07f), new Vector3(0.036f, 0.045f, 0.05f), 6);
    }

    /// <summary>Dark inside, with the foil bent outwards round it.</summary>
    public static void Hole(MeshBuilder mesh)
    {
        const int Petals = 9;
        mesh.Paint(Palette.Iron[0]).At(new(0, 0, -0.004f), new(90, 0, 0)).Cylinder(Vector3.Zero, 0.15f, 0.01f, Petals).At(Vector3.Zero);
        for (var i = 0; i < Petals; i++)
        {
            var (angle, length) = (i * 360f / Petals, i % 2 == 0 ? 0.13f : 0.09f);
            mesh.Paint(Palette.Holy[3], Palette.Iron[7]).Put(
                petal => petal.At(Vector3.Zero, new(-50, 0, 0)).Extrude([new(-0.05f, 0), new(0.05f, 0), new(0, length)], 0.008f),
                new(-0.13f * MathF.Sin(angle * MathF.PI / 180), 0.13f * MathF.Cos(angle * MathF.PI / 180), -0.01f), new(0, 0, angle));
        }
    }

    private static void Make()
    {
        Foil = new("Foil pack") { Emission = Palette.Holy[1] * 0.5f };
        Foil.SetFloat("_FoilLevel0", 1);
    }
}
