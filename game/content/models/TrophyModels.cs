/*
 * Builds two trophies from a shared foot and shared handles, with a bowl or a skull between them.
 * Parts go into the caller's builder, which keeps its colour and placement between calls, so each
 * helper paints for itself and Handles sets the placement back.
 */
namespace Quarnvale;

/// <summary>What turns beside the best runs: about one unit high, round its own middle.</summary>
public static class TrophyModels
{
    public static void Cup(MeshBuilder mesh)
    {
        Foot(mesh);
        // The bowl's rim comes to -0.2 + 0.62 = 0.42, where the dark disc lies. With a radius of
        // 0.29 against 0.35 it leaves a brass edge showing.
        mesh.Paint(Palette.Brass[3], Palette.Brass[5])
            .Lathe(new(0, -0.2f, 0), [new(0.05f, 0), new(0.24f, 0.12f), new(0.32f, 0.34f), new(0.35f, 0.62f)], 10)
            .Paint(Palette.Iron[0], Palette.Brass[0]).Cylinder(new(0, 0.42f, 0), 0.29f, 0.01f, 10);
        Handles(mesh);
    }

    public static void SkullCup(MeshBuilder mesh)
    {
        Foot(mesh);
        Handles(mesh);
        mesh.Paint(Palette.Bone[1], Palette.Bone[2])
            .Ball(new(0, 0.2f, 0.02f), new Vector3(0.3f, 0.29f, 0.31f), 10)
            .Box(new(0, -0.08f, -0.1f), new(0.32f, 0.2f, 0.26f), 0.04f)
            .Paint(Palette.Iron[0])
            .Ball(new(-0.12f, 0.14f, -0.25f), new Vector3(0.08f, 0.085f, 0.07f), 7)
            .Ball(new(0.12f, 0.14f, -0.25f), new Vector3(0.08f, 0.085f, 0.07f), 7)
            .Box(new(0, 0.02f, -0.27f), new(0.05f, 0.08f, 0.08f));
        // These keep the dark colour of the sockets, as gaps between teeth. They stand 0.005 out
        // of the jaw's front, or they would not be seen.
        for (var tooth = -1; tooth <= 1; tooth++)
            mesh.Box(new(tooth * 0.08f, -0.11f, -0.225f), new(0.016f, 0.12f, 0.02f));
    }

    private static void Foot(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[2], Palette.Iron[4]).Box(new(0, -0.44f, 0), new(0.4f, 0.12f, 0.4f), 0.03f)
        .Paint(Palette.Brass[2], Palette.Brass[4]).Cylinder(new(0, -0.38f, 0), 0.13f, 0.2f, 8, 0, 0.05f);

    private static void Handles(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.At(new(side * 0.34f, 0.16f, 0), new(90, 0, 0)).Ring(Vector3.Zero, 0.14f, 0.045f, 10, 5);
        // SkullCup draws its skull after this, which would otherwise land on the second handle,
        // turned by 90 degrees.
        mesh.At(Vector3.Zero);
    }
}
