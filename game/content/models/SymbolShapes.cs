/*
 * Shapes the reel symbols as painted meshes, adding to whatever builder it is given and returning
 * nothing. SymbolModels puts most of these shapes into its own meshes and adds the painted light
 * afterwards, so none belongs here. Placement and colour stay set on a builder from call to call:
 * Lemon, Cherry, Diamond and Seven end with a placement that they don't set back.
 */
namespace Quarnvale;

/// <summary>What grows and shines on the reels, in its own colours and without any light: to be put on other things.</summary>
public static class SymbolShapes
{
    /// <summary>
    /// Profile points are radius and height, so the body is 0.4 long and 0.33 thick before it is
    /// laid over by 62 degrees. The second placement replaces the first, and the leaf has its own
    /// tilt.
    /// </summary>
    public static void Lemon(MeshBuilder mesh) => mesh
        .At(new(-0.015f, 0.235f, 0), new(0, 0, -62))
        .Paint(Palette.Sweets[1]).Lathe(
            Vector3.Zero,
            [
                new(0.02f, -0.2f), new(0.05f, -0.165f), new(0.125f, -0.11f), new(0.165f, 0),
                new(0.125f, 0.11f), new(0.05f, 0.165f), new(0.025f, 0.2f),
            ],
            sides: 9)
        .At(new(0.11f, 0.325f, -0.02f), new(0, 0, -35))
        .Paint(Palette.Enamel[4], Palette.Enamel[4])
        .Extrude([new(0, 0), new(0.06f, 0.05f), new(0.04f, 0.12f), new(-0.01f, 0.14f), new(-0.04f, 0.07f)], 0.05f, 0.015f);

    /// <summary>
    /// Both stems end at (0.06, 0.43, 0) and the leaf starts beside that point, so the three must
    /// move together. Each stem begins 0.015 below the top of its cherry, which leaves no gap
    /// between them.
    /// </summary>
    public static void Cherry(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[3]).Ball(new(-0.105f, 0.135f, 0), 0.1f, 9).Ball(new(0.11f, 0.115f, -0.02f), 0.1f, 9)
        .Paint(Palette.Enamel[3])
        .Tube([new(-0.1f, 0.22f, 0), new(-0.04f, 0.33f, 0), new(0.06f, 0.43f, 0)], 0.018f, 5)
        .Tube([new(0.11f, 0.2f, -0.02f), new(0.11f, 0.32f, -0.01f), new(0.06f, 0.43f, 0)], 0.018f, 5)
        .Paint(Palette.Enamel[4], Palette.Enamel[4]).At(new(0.06f, 0.42f, -0.02f), new(0, 0, -75))
        .Extrude([new(0, 0), new(0.055f, 0.06f), new(0.03f, 0.14f), new(-0.02f, 0.15f), new(-0.045f, 0.07f)], 0.04f, 0.012f);

    /// <summary>Three narrow blades curled round one pale bud.</summary>
    public static void Thrisk(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[2]).Ball(new(0, 0.25f, 0), new Vector3(0.095f, 0.11f, 0.09f), 9);
        Blade(Palette.Water[3], 0.064f,
            new(0.03f, 0.03f, 0), new(-0.13f, 0.09f, 0), new(-0.185f, 0.22f, 0), new(-0.14f, 0.35f, 0), new(-0.05f, 0.4f, 0));
        Blade(Palette.Water[2], 0.064f,
            new(-0.03f, 0.03f, 0.01f), new(0.14f, 0.1f, 0), new(0.185f, 0.24f, 0), new(0.15f, 0.38f, 0), new(0.08f, 0.46f, 0));
        // The third blade passes in front of the bud: it comes out to z -0.13, while the bud ends
        // at -0.09. The other two go round its sides.
        Blade(Palette.Water[3], 0.04f,
            new(0.02f, 0.03f, -0.05f), new(0.06f, 0.1f, -0.11f), new(-0.01f, 0.17f, -0.13f), new(-0.1f, 0.19f, -0.09f));

        // The last width, 0.006, draws the tube to a point, so a line must be given from the foot
        // to the tip.
        void Blade(Color color, float width, params ReadOnlySpan<Vector3> line) => mesh.Paint(color).Tube(line, width, 6, 0.006f);
    }

    /// <summary>
    /// The bright rim is a second skin a little outside the body: at height 0.1 its radius is about
    /// 0.197 against 0.19. Were they equal, the two surfaces would fight for the same place.
    /// </summary>
    public static void Bell(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[3]).Lathe(
            Vector3.Zero,
            [new(0.19f, 0.1f), new(0.2f, 0.13f), new(0.155f, 0.18f), new(0.145f, 0.31f), new(0.105f, 0.38f), new(0.03f, 0.415f)],
            sides: 10)
        .Paint(Palette.Brass[5]).Lathe(Vector3.Zero, [new(0.192f, 0.085f), new(0.21f, 0.135f)], 10)
        .Ball(new(0, 0.42f, 0), 0.032f, 6)
        .Paint(Palette.Blood[3]).Ball(new(0, 0.075f, 0), 0.048f, 7);

    /// <summary>
    /// Both halves meet in a ring of radius 0.205 at height 0.25 and need the same 8 sides, or
    /// their edges would part there. The turn of 22.5 degrees is half a side.
    /// </summary>
    public static void Diamond(MeshBuilder mesh) => mesh
        .At(new(0, 0.045f, 0), new(0, 22.5f, 0))
        .Paint(Palette.Holy[3]).Band(Vector3.Zero, new(0.003f, 0), new(0.205f, 0.25f), 8)
        .Paint(Palette.Iron[7]).Lathe(Vector3.Zero, [new(0.205f, 0.25f), new(0.13f, 0.36f)], 8);

    public static void Coins(MeshBuilder mesh)
    {
        // Counting i from 0, i * 7 % 3 - 1 gives -1, 0, 1, -1 and so on, so coins lie up to 0.008
        // off the middle of their pile, the same way each time. Steps of 0.058 are just more than
        // a coin's 0.056.
        foreach (var (x, z, count) in (ReadOnlySpan<(float, float, int)>)[(-0.095f, 0.04f, 6), (0.11f, 0.02f, 4), (-0.01f, -0.12f, 2)])
            for (var i = 0; i < count; i++)
                mesh.Paint(i % 2 == 0 ? Palette.Brass[3] : Palette.Brass[4], Palette.Brass[5])
                    .Cylinder(new(x + (i * 7 % 3 - 1) * 0.008f, 0.045f + i * 0.058f, z), 0.098f, 0.056f, 9, 0.012f);
    }

    public static void Seven(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[3], Palette.Brass[5]).At(new(0, 0.04f, 0))
        .Extrude(
            [
                new(-0.1f, 0), new(0.045f, 0), new(0.1f, 0.17f), new(0.185f, 0.29f), new(0.185f, 0.42f),
                new(-0.175f, 0.42f), new(-0.175f, 0.27f), new(0.015f, 0.27f), new(-0.06f, 0.14f),
            ],
            0.14f, 0.025f);
}
