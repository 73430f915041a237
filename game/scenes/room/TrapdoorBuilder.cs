/*
 * Builds a barred trapdoor over a deep shaft: rim, walls, rings of light, rising cold light and
 * two leaves. Rim, Shaft and ShaftLights draw one side and repeat it at quarter turns, while both
 * leaves share a single mesh that hinges at its own x = 0. The opening's size comes from RoomPlan
 * through Half, but the leaves and the light strips also hold fixed measures, so changing it means
 * checking those by hand.
 */
namespace Quarnvale;

/// <summary>Two iron leaves over a shaft; cold light comes up between the bars.</summary>
public static class TrapdoorBuilder
{
    private const float Half = RoomPlan.TrapdoorHalfWidth;

    public static GameObject Build()
    {
        var trapdoor = new GameObject("Trapdoor");
        trapdoor.Part("Rim", Surfaces.Worn, Rim);
        trapdoor.Part("Shaft", Surfaces.Shaft, Shaft);
        trapdoor.Part("Shaft Lights", Surfaces.Glowing, ShaftLights);
        trapdoor.Part("Cold Air", Surfaces.Beam, ColdAir);
        var leaves = trapdoor.Anchor("Leaves", Vector3.Zero);
        leaves.Part("Left Leaf", Surfaces.Worn, Leaf, new(-Half, 0, 0));
        // Half a turn makes the same leaf close towards -x, so it meets the left one in the
        // middle.
        leaves.Part("Right Leaf", Surfaces.Worn, Leaf, new(Half, 0, 0)).Transform.LocalEulerAngles = new(0, 180, 0);
        trapdoor.Lamp(Palette.Water[3], 1.32f, 9, new(0, -3, 0));
        return trapdoor;
    }

    private static void Rim(MeshBuilder mesh)
    {
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0));
            // The top is at 0.09; the stripes below lie at 0.1, a hair higher, so that they don't
            // flicker against it.
            mesh.Paint(Palette.Iron[2], Palette.Iron[5]).Box(new(0, 0.02f, Half + 0.2f), new(Half * 2 + 0.8f, 0.14f, 0.4f), 0.04f);
            // A warning in worn yellow paint.
            mesh.Paint(Palette.Brass[3]);
            for (var x = -2; x <= 1; x++)
                mesh.Face(Vector3.Zero, Palette.Brass[4], new(x + 0.1f, 0.1f, Half + 0.05f), new(x + 0.5f, 0.1f, Half + 0.05f), new(x + 0.8f, 0.1f, Half + 0.35f), new(x + 0.4f, 0.1f, Half + 0.35f));
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>Light that stands over the bars and is gone at knee height.</summary>
    private static void ColdAir(MeshBuilder mesh)
    {
        for (var slot = 0; slot < 8; slot++)
        {
            // Slots 0 to 3 give x 0.3, 0.65, 1 and 1.35, and slots 4 to 7 the same on the negative
            // side. The step of 0.35 is that of the bars.
            var x = (slot % 4 * 0.35f + 0.3f) * (slot < 4 ? 1 : -1);
            mesh.Face(new(x, 0, 9), Palette.Water[2] * 0.3f, new(x, 0, -1.7f), new(x, 0, 1.7f), new(x * 1.25f, 2.6f, 2), new(x * 1.25f, 2.6f, -2));
        }
        // The strips have corners only at heights 0 and 2.6, so the lower ones keep their colour,
        // the upper ones go black and the fade lies between them.
        mesh.Tint((point, _) => point.Y > 1 ? 0 : 1);
    }

    /// <summary>Hinged at x = 0, closed towards +x.</summary>
    private static void Leaf(MeshBuilder mesh)
    {
        // A leaf reaches 1.97 from its hinge whatever Half is; only its length along z follows
        // Half.
        mesh.Paint(Palette.Iron[3], Palette.Iron[6])
            .Box(new(0.15f, -0.08f, 0), new(0.3f, 0.2f, Half * 2 - 0.06f), 0.04f).Box(new(1.86f, -0.08f, 0), new(0.22f, 0.2f, Half * 2 - 0.06f), 0.04f)
            .Box(new(1, -0.08f, -1.82f), new(1.6f, 0.2f, 0.3f), 0.04f).Box(new(1, -0.08f, 1.82f), new(1.6f, 0.2f, 0.3f), 0.04f).Box(new(1, -0.08f, 0), new(1.6f, 0.2f, 0.4f), 0.04f);
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]);
        for (var bar = 0; bar < 4; bar++)
            mesh.Box(new(0.48f + bar * 0.35f, -0.1f, 0), new(0.15f, 0.14f, Half * 2 - 0.3f), 0.03f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]);
        foreach (var z in (ReadOnlySpan<float>)[-1.2f, 1.2f])
            mesh.Box(new(0.1f, 0.06f, z), new(0.4f, 0.12f, 0.5f), 0.04f);
    }

    private static void Shaft(MeshBuilder mesh)
    {
        // Set before the first face: one texture covers 4 units, the height of one wall piece.
        mesh.TexturesPerUnit = 0.25f;
        for (var side = 0; side < 4; side++)
        {
            mesh.At(Vector3.Zero, new(0, side * 90, 0));
            // Pieces of 4 go down until one starts at or below PitBottom, so the last may reach
            // past it: a bottom of -10 would give walls down to -12.
            for (var y = 0; y > RoomPlan.PitBottom; y -= 4)
                mesh.Face(new(0, y, Half + 1), Color.White, new(-Half, y, Half), new(Half, y, Half), new(Half, y - 4, Half), new(-Half, y - 4, Half));
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>Rings of light that rush by during a fall.</summary>
    private static void ShaftLights(MeshBuilder mesh)
    {
        // Six rings, 7 apart, from -2.4 down to -37.4, in two alternating blues. The bars lie
        // against the inside of the walls and stop short of the corners.
        for (var ring = 0; ring < 6; ring++)
            for (var side = 0; side < 4; side++)
                mesh.At(new(0, -2.4f - ring * 7, 0), new(0, side * 90, 0)).Paint(ring % 2 == 0 ? Palette.Water[3] : Palette.Water[2])
                    .Box(new(0, 0, Half - 0.04f), new(Half * 1.6f, 0.14f, 0.08f));
        mesh.At(Vector3.Zero);
    }
}
