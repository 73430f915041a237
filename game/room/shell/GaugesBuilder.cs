/*
 * Builds a board with three dials out of one table, Dials, as two meshes: Cases makes the worn
 * board, rims and pipes, Faces the glowing discs, ticks and needles. Both walk the same table, so
 * a dial changed there keeps its rim and face together. The needles stand at fixed angles.
 */
namespace Quarnvale;

/// <summary>Three lit dials on a board, for decoration.</summary>
public static class GaugesBuilder
{
    private static readonly (Vector2 At, float Radius, float Needle)[] Dials =
        [(new(-0.75f, 0.7f), 0.62f, 50), (new(0.75f, 1), 0.5f, -35), (new(0.5f, -0.25f), 0.36f, 80)];

    public static GameObject Build()
    {
        var gauges = new GameObject("Gauges");
        gauges.Part("Cases", Surfaces.Worn, Cases);
        gauges.Part("Faces", Surfaces.Glowing, Faces);
        gauges.Halo(Palette.Brass[3] * 0.3f, new(0, 0.6f, -0.4f), 4.6f, 4);
        gauges.Lamp(Palette.Brass[4], 0.9f, 5.5f, new(0, 0.6f, -1.6f));
        return gauges;
    }

    private static void Cases(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 0.5f, 0.1f), new(3, 2.4f, 0.16f), 0.05f);
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]);
        foreach (var (at, radius, _) in Dials)
            mesh.At(new(at, -0.08f), new(90, 0, 0)).Ring(Vector3.Zero, radius, 0.09f, 12, 5);
        // Each pipe starts at the foot of a dial: 0.7 less the radius 0.62 is 0.08, and the first
        // pipe begins at 0.1. A dial that moves must take its pipe along.
        mesh.At(Vector3.Zero).Paint(Palette.Brass[2])
            .Tube([new(-0.75f, 0.1f, 0), new(-0.75f, -1.4f, 0.05f), new(-0.75f, -1.5f, 0.3f)], 0.09f, 6).Tube([new(0.5f, -0.6f, 0), new(0.5f, -1.4f, 0.05f), new(0.5f, -1.5f, 0.3f)], 0.07f, 6);
        mesh.Studs(new(-1.38f, -0.55f, 0.02f), new(-1.38f, 1.55f, 0.02f), 4).Studs(new(1.38f, -0.55f, 0.02f), new(1.38f, 1.55f, 0.02f), 4);
        mesh.KeepFront();
    }

    private static void Faces(MeshBuilder mesh)
    {
        foreach (var (at, radius, needle) in Dials)
        {
            mesh.At(new(at, -0.02f), new(90, 0, 0)).Paint(Palette.Bone[2] * 0.8f).Cylinder(new(0, -0.03f, 0), radius, 0.04f, 12);
            // Seven ticks, 38 degrees apart, from -114 to 114; the needle angles in Dials lie
            // between them.
            for (var mark = -3; mark <= 3; mark++)
                mesh.At(new(at, -0.06f), new(0, 0, mark * 38)).Paint(mark == -3 ? Palette.Blood[3] : Palette.Iron[2])
                    .Box(new(0, radius * 0.76f, 0), new(0.05f, radius * 0.2f, 0.02f));
            // Nearer the player than the ticks at -0.06 and the disc at -0.02, so that neither
            // covers the needle.
            mesh.At(new(at, -0.08f), new(0, 0, needle)).Paint(Palette.Blood[2]).Box(new(0, radius * 0.3f, 0), new(0.05f, radius * 0.85f, 0.02f));
        }
        mesh.At(Vector3.Zero).KeepFront();
    }
}
