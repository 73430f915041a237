/*
 * Builds a wall fan round one centre, 1.8 above its zero point: a glowing panel at the back, five
 * blades before it, then the frame's crossbars. The blades are a part of their own, so that
 * FanBlades can turn them while the rest stands still.
 */
namespace Quarnvale;

/// <summary>The fan in its shaft, with a light behind it that comes from no window.</summary>
public static class FanBuilder
{
    public static GameObject Build()
    {
        var fan = new GameObject("Fan");
        fan.Part("Frame", Surfaces.Worn, Frame);
        fan.Part("Sky", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[1]).Panel(Vector3.Zero, 3, 3), new(0, 1.8f, 0.1f));
        // The mesh is drawn round its own zero and then moved here, so it spins round the hub.
        fan.Part("Blades", Surfaces.Worn, Blades, new(0, 1.8f, -0.05f)).Add<FanBlades>();
        fan.Halo(Palette.Water[2] * 0.4f, new(0, 1.8f, -0.4f), 6, 6);
        fan.Lamp(Palette.Water[2], 0.8f, 7, new(0, 1.6f, -1.8f));
        fan.Add<FanScript>();
        return fan;
    }

    private static void Frame(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Frame(new(0, 1.8f, -0.05f), 3, 3, 0.3f, 0.5f, 0.08f);
        // Square plates, turned by 45 degrees, that cut off the corners of the opening.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            mesh.At(new(x * 1.35f, 1.8f + y * 1.35f, -0.05f), new(0, 0, 45)).Box(Vector3.Zero, new(0.9f, 0.9f, 0.3f), 0.05f);
        mesh.At(Vector3.Zero).Studs(new(-1.5f, 3.45f, -0.32f), new(1.5f, 3.45f, -0.32f), 7, 0.08f).Studs(new(-1.5f, 0.15f, -0.32f), new(1.5f, 0.15f, -0.32f), 7, 0.08f);
        mesh.Paint(Palette.Iron[2]).Box(new(0, 1.8f, -0.26f), new(3, 0.1f, 0.06f)).Box(new(0, 1.8f, -0.26f), new(0.1f, 3, 0.06f));
    }

    private static void Blades(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).At(Vector3.Zero, new(90, 0, 0)).Cylinder(new(0, -0.12f, 0), 0.28f, 0.24f, 8, 0.05f);
        // Five times 72 degrees. The tips reach about 1.41, inside the opening's 1.5.
        for (var blade = 0; blade < 5; blade++)
            mesh.At(Vector3.Zero, new(0, 0, blade * 72)).Paint(Palette.Iron[2], Palette.Iron[4])
                .Extrude([new(-0.12f, 0.2f), new(0.12f, 0.2f), new(0.5f, 1.25f), new(0.2f, 1.4f), new(-0.28f, 1.3f)], 0.08f, 0.02f);
        mesh.At(Vector3.Zero);
    }

    private sealed class FanBlades : Component
    {
        /// <summary>
        /// Taken from the total time, so nothing has to be kept between frames: after 3 seconds 390
        /// becomes 30 degrees.
        /// </summary>
        protected override void Update() => Transform.LocalEulerAngles = new(0, 0, Tick.PassedTime * 130 % 360);
    }
}
