using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>What brings luck, and what says that it does.</summary>
public static class LuckCharms
{
    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier.LuckyCat, LuckyCat),
        (Identifier.HorseShoe, HorseShoe),
    ];

    public static void LuckyCat(MeshBuilder mesh) => mesh
        .Cat(Palette.Iron[7], Palette.Sweets[0], 1)
        .Paint(Palette.Blood[2]).Cylinder(new(0, 0.235f, -0.005f), 0.1f, 0.035f, 10)
        .Paint(Palette.Brass[4]).Ball(new(0, 0.225f, -0.11f), 0.034f, 7)
        .Paint(Palette.Iron[7]).Put(arm => arm.Block(0, 0, 0, 0.07f, 0.2f, 0.075f, 0.016f), new(0.13f, 0.2f, -0.03f), new(0, 0, -8))
        .Paint(Palette.Sweets[0]).Box(new(0.152f, 0.375f, -0.07f), new(0.045f, 0.03f, 0.02f));

    /// <summary>Open below: luck runs out of it.</summary>
    public static void HorseShoe(MeshBuilder mesh) => Shoe(mesh, Palette.Iron[4], Palette.Iron[6], Palette.Iron[0]);

    private static void Shoe(MeshBuilder mesh, Color metal, Color corners, Color holes)
    {
        mesh.Paint(metal, corners).Relief(
            [
                new(-0.19f, -0.23f), new(-0.1f, -0.23f), new(-0.095f, -0.16f), new(-0.115f, -0.02f), new(-0.085f, 0.1f), new(0, 0.135f),
                new(0.085f, 0.1f), new(0.115f, -0.02f), new(0.095f, -0.16f), new(0.1f, -0.23f), new(0.19f, -0.23f), new(0.185f, -0.16f),
                new(0.21f, -0.02f), new(0.165f, 0.16f), new(0.07f, 0.24f), new(-0.07f, 0.24f), new(-0.165f, 0.16f), new(-0.21f, -0.02f), new(-0.185f, -0.16f),
            ],
            new(0, 0.23f, 0), 0.09f, 0.018f);
        mesh.Paint(holes);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.14f, 0.09f), (0.162f, 0.2f), (0.135f, 0.32f), (0.05f, 0.415f)])
                mesh.Box(new(x * side, y, 0), new(0.032f, 0.04f, 0.094f));
    }

    /// <summary>Sits upright, both paws down.</summary>
    /// <param name="fat">Width and depth of its belly, against an ordinary cat's.</param>
    private static MeshBuilder Cat(this MeshBuilder mesh, Color fur, Color ears, float fat)
    {
        mesh.Paint(fur).Lathe(Vector3.Zero, [new(0.12f * fat, 0), new(0.145f * fat, 0.07f), new(0.12f * fat, 0.17f), new(0.08f, 0.26f)], 10)
            .Ball(new(0, 0.335f, -0.01f), new Vector3(0.135f, 0.105f, 0.11f), 10);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Paint(fur).Relief([new(-0.05f, -0.05f), new(0.05f, -0.05f), new(side * 0.02f, 0.06f)], new(side * 0.08f, 0.435f, 0), 0.06f, 0.006f)
                .Paint(ears).Relief([new(-0.028f, -0.03f), new(0.028f, -0.03f), new(side * 0.012f, 0.035f)], new(side * 0.08f, 0.432f, -0.02f), 0.04f, 0)
                .Paint(fur).Ball(new(side * 0.065f * fat, 0.03f, -0.125f * fat), new Vector3(0.045f, 0.035f, 0.05f), 6);
        }
        return mesh.Dots(new(0, 0.345f, -0.108f), 0.1f, 0.017f).Paint(ears).Box(new(0, 0.315f, -0.118f), new(0.03f, 0.022f, 0.02f));
    }
}
