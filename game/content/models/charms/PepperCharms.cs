/*
 * Pairs identifiers of pepper charms with a sound clip and a builder that draws the charm into the
 * mesh it is handed. Apart from the bell pepper, which is made of four lobes, they start from
 * Chili: a bent horn, a cap whose radius grows with the thickness, and a stalk that takes the
 * cap's paint. Extra details then go on top, mostly at negative z, the side meant to be seen.
 * Paint holds until the next Paint, so the order of the chained calls matters.
 */
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Hot ones: the same horn with a green cap, each with a colour and a sign of its own.</summary>
public static class PepperCharms
{
    /// <summary>
    /// The colours inside the lambdas are read when a builder runs, the sound clips when the class
    /// is initialised. The green chili names its own cap because the default, Enamel[3], is already
    /// its skin; its half turn about y brings the stalk from x -0.12 to 0.12.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.HornChilyRed, CharmVoices.Leaves, mesh => mesh.Chili(Palette.Blood[2])),
        (Identifier.HornChilyGreen, CharmVoices.Leaves, mesh => mesh.Put(turned => turned.Chili(Palette.Enamel[3], 0.125f, Palette.Enamel[1]), Vector3.Zero, new(0, 180, 0))),
        (Identifier.GoldenPepper, CharmVoices.Gold, mesh => mesh
            .Paint(Palette.Blood[1], Palette.Blood[3]).Block(0.03f, 0, 0, 0.42f, 0.09f, 0.3f, 0.03f)
            .Put(pepper => pepper.Chili(Palette.Brass[4], 0.095f), new(0, 0.06f, 0))),
        (Identifier.RottenPepper, CharmVoices.Leaves, RottenPepper),
        (Identifier.BellPepper, CharmVoices.Bell, BellPepper),
        (Identifier._Graft_BlackPepper, CharmVoices.Leaves, BlackPepper),
    ];

    /// <summary>Hangs from its stalk, the tip curled up again.</summary>
    private static MeshBuilder Chili(this MeshBuilder mesh, Color skin, float thickness = 0.1f, Color? cap = null) => mesh
        .Horn(
            skin, thickness, new(-0.12f, 0.36f, 0), new(-0.125f, 0.27f, 0), new(-0.1f, 0.16f, 0), new(-0.03f, 0.07f, 0), new(0.07f, 0.035f, 0), new(0.16f, 0.06f, 0), new(0.22f, 0.14f, 0))
        .Paint(cap ?? Palette.Enamel[3]).Lathe(new(-0.12f, 0.33f, 0), [new(thickness * 1.2f, 0), new(thickness * 1.05f, 0.05f), new(0.025f, 0.085f)], 8)
        .Tube([new(-0.12f, 0.39f, 0), new(-0.11f, 0.45f, 0), new(-0.05f, 0.49f, 0)], 0.025f, 6, 0.03f);

    private static void RottenPepper(MeshBuilder mesh)
    {
        mesh.Chili(Palette.Bone[0], 0.11f, Palette.Enamel[1]);
        // Spots sit farther forward on the thick end than towards the tip: x -0.15 gives z -0.085,
        // x 0.07 gives -0.063.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-0.15f, 0.26f, 0.045f), (-0.09f, 0.2f, 0.035f), (-0.03f, 0.1f, 0.04f), (0.07f, 0.05f, 0.03f)])
            mesh.Paint(Palette.Enamel[4]).Ball(new(x, y, -0.07f + x * 0.1f), size, 6);
        mesh.Paint(Palette.Iron[2]).Ball(new(0.1f, 0.33f, -0.04f), new Vector3(0.055f, 0.038f, 0.038f), 7).Paint(Palette.Blood[3]).Ball(new(0.055f, 0.34f, -0.045f), 0.026f, 6);
        // The ball is raised by 0.05 before Put turns it, so each wing swings about its root and
        // not its middle. The z angles come to -44 and -16.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Palette.Iron[6], Palette.Iron[6]).Put(wing => wing.Ball(new(0, 0.05f, 0), new Vector3(0.026f, 0.06f, 0.016f), 6), new(0.11f, 0.35f, -0.04f), new(side * 35, 0, -30 + side * 14));
    }

    /// <summary>With the clapper of a bell.</summary>
    private static void BellPepper(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[4]).Ball(new(0, 0.05f, 0), 0.05f, 7).Cylinder(new(0, 0.07f, 0), 0.018f, 0.07f, 5);
        for (var i = 0; i < 4; i++)
        {
            // The half step sets the lobes on the diagonals, at 45, 135, 225 and 315 degrees,
            // about 0.06 from the middle along both x and z.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 4);
            mesh.Paint(i % 2 == 0 ? Palette.Blood[2] : Palette.Blood[3]).Put(
                lobe => lobe.Lathe(Vector3.Zero, [new(0.06f, 0), new(0.1f, 0.06f), new(0.115f, 0.2f), new(0.05f, 0.27f)], 8), new(sin * 0.085f, 0.1f, cos * 0.085f));
        }
        mesh.Paint(Palette.Enamel[3]).Lathe(new(0, 0.34f, 0), [new(0.1f, 0), new(0.08f, 0.03f), new(0.03f, 0.045f)], 8).Tube([new(0, 0.37f, 0), new(0.01f, 0.43f, 0), new(0.06f, 0.47f, 0)], 0.027f, 6, 0.032f);
    }

    /// <summary>The tip of a green pepper is sewn onto it.</summary>
    private static void BlackPepper(MeshBuilder mesh)
    {
        // The green tube follows the last bends of the horn but ends at (0.24, 0.16), just past
        // the horn's own (0.22, 0.14), so that it covers the black tip.
        mesh.Chili(Palette.Iron[1], 0.12f, Palette.Enamel[3])
            .Paint(Palette.Enamel[3]).Tube([new(0.05f, 0.035f, 0), new(0.12f, 0.045f, 0), new(0.17f, 0.065f, 0), new(0.24f, 0.16f, 0)], 0.062f, 7, 0.008f)
            // A gleam, without which it would be a mere shadow.
            .Paint(Palette.Iron[6]).Tube([new(-0.19f, 0.29f, -0.07f), new(-0.185f, 0.2f, -0.06f), new(-0.14f, 0.12f, -0.06f)], 0.016f, 4);
        foreach (var (x, y, z, tilt) in (ReadOnlySpan<(float, float, float, float)>)
            [(-0.09f, 0.28f, -0.105f, 20), (-0.08f, 0.22f, -0.095f, -35), (-0.07f, 0.155f, -0.085f, 30), (-0.02f, 0.1f, -0.07f, 60)])
            mesh.Paint(Palette.Brass[3]).Put(crack => crack.Box(Vector3.Zero, new(0.024f, 0.075f, 0.03f)), new(x, y, z), new(0, 0, tilt));
        // The seam runs up the front at x 0.055, next to where the green tube begins at 0.05.
        mesh.Stitches(new(0.055f, -0.02f, -0.055f), new(0.055f, 0.1f, -0.055f), 2, 0.09f);
    }
}
