using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Black with one part in ember red, and a thorn somewhere.</summary>
public static class EvilCharms
{
    private static readonly Color Black = Palette.Iron[2];

    /// <summary>Round things have no pale edges, so they are a little lighter.</summary>
    private static readonly Color SoftBlack = Palette.Iron[3];
    private static readonly Color Ember = Palette.Blood[3];
    private static readonly Color Gold = Palette.Brass[4];
    private static readonly Color White = Palette.Iron[7];

    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier._666_Sloth, Sloth),
        (Identifier._666_Limbo, Limbo),
        (Identifier._666_Lover1, mesh => mesh.Lover(-1)),
        (Identifier._666_Lover2, mesh => mesh.Lover(1)),
        (Identifier._666_Gluttony, Gluttony),
        (Identifier._666_Avarice, Avarice),
        (Identifier._666_Rage, Rage),
        (Identifier._666_Heresy, Heresy),
        (Identifier._666_Violence, Violence),
        (Identifier._666_Fraud, Fraud),
        (Identifier._666_Treachery, Treachery),
    ];

    /// <summary>From its root at zero upwards.</summary>
    public static MeshBuilder Thorn(this MeshBuilder mesh, Vector3 root, float length, Vector3 turned, Color? color = null) => mesh
        .Paint(color ?? Palette.Iron[5]).Put(thorn => thorn.Lathe(Vector3.Zero, [new(length * 0.3f, 0), new(0.003f, length)], 5), root, turned);

    private static void Sloth(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[1]).Tube([new(-0.21f, 0.4f, 0), new(0, 0.43f, 0), new(0.21f, 0.41f, 0)], 0.034f, 6)
            .Thorn(new(-0.13f, 0.43f, 0), 0.08f, new(0, 0, 20), Ember).Thorn(new(0.03f, 0.45f, 0), 0.07f, new(0, 0, -15), Ember).Thorn(new(0.15f, 0.44f, 0), 0.08f, new(0, 0, -28), Ember)
            .Paint(SoftBlack).Ball(new(0.03f, 0.15f, 0.01f), new Vector3(0.15f, 0.095f, 0.1f), 9);
        foreach (var x in (ReadOnlySpan<float>)[-0.1f, 0.13f])
            foreach (var z in (ReadOnlySpan<float>)[-0.045f, 0.045f])
                mesh.Paint(Palette.Iron[4]).Tube([new(x * 0.9f, 0.19f, z), new(x * 1.15f, 0.3f, z), new(x, 0.44f, z * 0.7f)], 0.03f, 5, 0.026f);
        mesh.Paint(Palette.Iron[4]).Ball(new(-0.13f, 0.14f, -0.04f), new Vector3(0.085f, 0.08f, 0.075f), 8).Paint(Palette.Bone[2]).Ball(new(-0.14f, 0.135f, -0.075f), new Vector3(0.065f, 0.058f, 0.05f), 8)
            .Paint(Palette.Iron[1]).Box(new(-0.17f, 0.145f, -0.118f), new(0.032f, 0.013f, 0.02f)).Box(new(-0.11f, 0.145f, -0.12f), new(0.032f, 0.013f, 0.02f)).Ball(new(-0.14f, 0.12f, -0.125f), 0.014f, 5);
    }

    private static void Limbo(MeshBuilder mesh)
    {
        mesh.Coat(Black).Frame(new(0, 0.25f, 0), 0.24f, 0.38f, 0.06f, 0.12f, 0.014f).Block(0, 0, 0, 0.38f, 0.045f, 0.2f, 0.01f)
            .Paint(Ember).Box(new(0.06f, 0.25f, 0.03f), new(0.13f, 0.38f, Thin)).Paint(Palette.Brass[4]).Box(new(0.045f, 0.25f, 0.028f), new(0.05f, 0.37f, 0.034f))
            .Coat(Palette.Iron[3]).Put(door => door.Box(new(0.095f, 0, 0), new(0.19f, 0.37f, Thin), 0.006f).Paint(Gold).Ball(new(0.16f, 0, -0.025f), 0.018f, 6), new(-0.115f, 0.25f, -0.02f), new(0, -38, 0))
            .Thorn(new(-0.12f, 0.49f, 0), 0.07f, new(0, 0, 12)).Thorn(new(0.12f, 0.49f, 0), 0.07f, new(0, 0, -12));
    }

    /// <summary>Half a heart; the face looks to the half that is missing.</summary>
    private static MeshBuilder Lover(this MeshBuilder mesh, float side)
    {
        var half = new Vector2[] { new(0, -0.5f), new(0.5f, 0.08f), new(0.47f, 0.34f), new(0.26f, 0.47f), new(0.08f, 0.4f), new(0, 0.24f), new(-0.06f, 0.1f), new(0.05f, -0.04f), new(-0.05f, -0.2f) };
        var outline = Array.ConvertAll(half, point => new Vector2(point.X * side, point.Y) * 0.46f);
        mesh.Paint(side < 0 ? Palette.Iron[2] : Palette.Blood[1], side < 0 ? Palette.Iron[5] : Ember).Relief(outline, new(0, 0.23f, 0), 0.14f, 0.024f);
        var face = new Vector3(side * 0.105f, 0.265f, -0.06f);
        return mesh.Paint(Palette.Bone[2]).Ball(face, new Vector3(0.07f, 0.09f, 0.05f), 9).Put(nose => nose.Lathe(Vector3.Zero, [new(0.02f, 0), new(0.003f, 0.045f)], 5), face + new Vector3(side * -0.058f, -0.005f, -0.01f), new(0, 0, side * 90))
            .Paint(Palette.Iron[1]).Ball(face + new Vector3(side * -0.03f, 0.025f, -0.042f), 0.014f, 6).Paint(Palette.Blood[2]).Ball(face + new Vector3(side * -0.045f, -0.04f, -0.028f), new Vector3(0.024f, 0.014f, 0.02f), 6)
            .Thorn(new(side * 0.2f, 0.36f, 0), 0.07f, new(0, 0, side * -45));
    }

    private static void Gluttony(MeshBuilder mesh)
    {
        mesh.Paint(SoftBlack).Ball(new(0, 0.19f, 0.03f), new Vector3(0.2f, 0.19f, 0.16f), 11)
            .Paint(Ember).Put(lips => lips.Hoop(Vector3.Zero, 0.135f, 0.03f, 12, 4), new(0, 0.18f, -0.085f)).Paint(Palette.Blood[0]).Disc(new(0, 0.18f, -0.1f), 0.13f, 0.06f, 12, 0);
        for (var i = 0; i < 10; i++)
            mesh.Paint(White).Put(tooth => tooth.Lathe(new(0, -0.118f, 0), [new(0.026f, 0), new(0.003f, 0.07f)], 4), new(0, 0.18f, -0.132f), new(0, 0, i * 36));
        mesh.Paint(Palette.Iron[6]).Put(
            fork =>
            {
                fork.Cylinder(Vector3.Zero, 0.018f, 0.17f, 5).Box(new(0, 0.18f, 0), new(0.11f, 0.03f, 0.03f));
                foreach (var x in (ReadOnlySpan<float>)[-0.043f, 0, 0.043f])
                    fork.Box(new(x, 0.225f, 0), new(0.022f, 0.09f, 0.03f));
            },
            new(0.06f, 0.31f, 0), new(0, 0, -24));
    }

    private static void Avarice(MeshBuilder mesh)
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.05f);
            var distance = i == 6 ? 0 : 0.11f;
            mesh.Paint(i % 2 == 0 ? Gold : Palette.Brass[5], Palette.Brass[5]).Put(coin => coin.Cylinder(Vector3.Zero, 0.08f, 0.05f, 8), new(sin * distance, i == 6 ? 0.09f : 0.02f + i % 2 * 0.03f, cos * distance), new(i * 5 - 12, 0, 10 - i * 4));
        }
        mesh.Paint(SoftBlack).Tube([new(0, 0.5f, 0.03f), new(0, 0.36f, 0.02f)], 0.055f, 7, 0.07f).Ball(new(0, 0.3f, 0.01f), new Vector3(0.12f, 0.07f, 0.1f), 8);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.15f, -0.06f), (-0.055f, -0.13f), (0.055f, -0.13f), (0.15f, -0.06f), (0.02f, 0.14f)])
            mesh.Paint(Palette.Iron[4]).Tube([new(x * 0.6f, 0.3f, z * 0.6f), new(x * 1.25f, 0.26f, z * 1.2f), new(x * 1.2f, 0.14f, z * 1.25f)], 0.032f, 5, 0.026f)
                .Thorn(new(x * 1.2f, 0.15f, z * 1.25f), 0.1f, new(180, 0, 0), Ember);
    }

    private static void Rage(MeshBuilder mesh)
    {
        mesh.Hand(Black, 0, 0, 0, 0, 0).Coat(Palette.Iron[3]).Block(0.02f, -0.1f, 0.01f, 0.15f, 0.12f, 0.1f, 0.014f).Paint(Ember);
        foreach (var (x, y, z, tilt) in (ReadOnlySpan<(float, float, float, float)>)[(0.1f, 0.12f, -0.035f, 30), (0.085f, 0.06f, -0.032f, -35), (0.03f, 0.02f, -0.03f, 20), (0.045f, -0.05f, -0.035f, -20), (0.06f, 0.27f, -0.03f, 15)])
            mesh.Put(crack => crack.Box(Vector3.Zero, new(0.022f, 0.085f, 0.05f)), new(x, y, z), new(0, 0, tilt));
        foreach (var x in (ReadOnlySpan<float>)[-0.065f, -0.011f, 0.043f, 0.097f])
            mesh.Thorn(new(x, 0.25f, -0.03f), 0.075f, Vector3.Zero, Ember);
    }

    /// <summary>Burning at the wrong end all the same.</summary>
    private static void Heresy(MeshBuilder mesh) => mesh
        .Flame(new(0, 0, 0), 0.2f)
        .Paint(Palette.Bone[2]).Cylinder(new(0, 0.15f, 0), 0.014f, 0.05f, 5)
        .Paint(SoftBlack).Cylinder(new(0, 0.18f, 0), 0.075f, 0.22f, 9)
        .Paint(Palette.Iron[4]).Cylinder(new(0.035f, 0.27f, -0.06f), 0.026f, 0.13f, 6).Cylinder(new(-0.04f, 0.31f, -0.055f), 0.022f, 0.09f, 6).Cylinder(new(0.06f, 0.33f, 0.04f), 0.022f, 0.07f, 6)
        .Coat(Palette.Iron[3]).Cylinder(new(0, 0.39f, 0), 0.15f, 0.035f, 10, 0.01f).Cylinder(new(0, 0.42f, 0), 0.06f, 0.05f, 8)
        .Thorn(new(-0.13f, 0.41f, 0), 0.06f, new(0, 0, 25)).Thorn(new(0.13f, 0.41f, 0), 0.06f, new(0, 0, -25));

    private static void Violence(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Blood[2]).Put(
            hammer =>
            {
                hammer.Cylinder(Vector3.Zero, 0.032f, 0.36f, 7).Paint(Palette.Brass[3]).Cylinder(new(0, 0.02f, 0), 0.038f, 0.03f, 7).Cylinder(new(0, 0.09f, 0), 0.038f, 0.03f, 7)
                    .Coat(Black).Box(new(0, 0.38f, 0), new(0.3f, 0.15f, 0.15f), 0.022f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(0.41f, -0.035f), (0.35f, 0.035f), (0.35f, -0.04f), (0.41f, 0.04f)])
                        hammer.Thorn(new(side * 0.14f, y, z), 0.075f, new(0, 0, side * -90), Ember);
                hammer.Thorn(new(0, 0.44f, 0), 0.08f, Vector3.Zero);
            },
            Vector3.Zero, new(0, 0, -18));
    }

    private static void Fraud(MeshBuilder mesh) => mesh
        .Put(behind => behind.Mask(Palette.Blood[2], isSmiling: false), new(0.085f, 0.03f, 0.06f), new(0, 0, -12), 0.95f)
        .Put(front => front.Mask(White, isSmiling: true), new(-0.05f, 0, -0.03f), new(0, 0, 6));

    private static MeshBuilder Mask(this MeshBuilder mesh, Color face, bool isSmiling)
    {
        mesh.Paint(face, Palette.Iron[6]).Relief(
            [new(-0.14f, 0.17f), new(-0.15f, 0), new(-0.1f, -0.13f), new(0, -0.2f), new(0.1f, -0.13f), new(0.15f, 0), new(0.14f, 0.17f), new(0, 0.14f)], new(0, 0.2f, 0), 0.07f, 0.018f).Paint(Palette.Iron[0]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Relief([new(-0.04f, -0.012f), new(0, 0.022f), new(0.04f, -0.012f), new(0, -0.018f)], new(side * 0.065f, 0.235f, -0.032f), Thin, 0, side * (isSmiling ? -12 : 24));
        var bent = isSmiling ? 1 : -1;
        return mesh.Relief([new(-0.085f, 0.025f * bent), new(0, -0.02f * bent), new(0.085f, 0.025f * bent), new(0.045f, -0.04f * bent), new(0, -0.058f * bent), new(-0.045f, -0.04f * bent)], new(0, isSmiling ? 0.135f : 0.115f, -0.032f), Thin, 0);
    }

    private static void Treachery(MeshBuilder mesh) => mesh
        .Coat(Palette.Brass[1]).Block(0, 0, 0.04f, 0.38f, 0.42f, 0.05f, 0.014f)
        .Put(card => card.Card(Palette.Bone[2]), new(0, 0.03f, 0), new(0, 0, 7), 0.78f).Paint(Palette.Blood[2]).Relief(Outlines.Heart(0.17f), new(-0.02f, 0.18f, -0.03f), 0.03f, 0)
        .Put(
            dagger => dagger.Paint(Palette.Iron[6], White).Relief([new(-0.03f, 0.12f), new(0.03f, 0.12f), new(0.026f, 0.03f), new(0, 0), new(-0.026f, 0.03f)], Vector3.Zero, 0.035f, 0.008f)
                .Coat(Black).Box(new(0, 0.125f, 0), new(0.15f, 0.035f, 0.05f), 0.008f).Paint(Ember).Cylinder(new(0, 0.135f, 0), 0.026f, 0.12f, 7).Paint(Palette.Iron[5]).Ball(new(0, 0.265f, 0), 0.032f, 6),
            new(-0.01f, 0.18f, -0.05f), new(-38, 0, -22), 1.2f);
}
