/*
 * Builds the hanging lamp with its cord, shade, bulb, beam and two lights. The object's origin
 * lies at the ceiling and the parts hang below it by drop, so LampScript, which turns the whole
 * object, makes them swing from there like a pendulum.
 */
namespace Quarnvale;

/// <summary>The one lamp over the trapdoor.</summary>
public static class LampBuilder
{
    public static GameObject Build()
    {
        var drop = RoomPlan.Lamp.Y - RoomPlan.Ceiling;
        var lamp = new GameObject("Lamp");
        lamp.Add<LampScript>();
        lamp.Part("Shade", Surfaces.Worn, Shade, new(0, drop, 0));
        // The smaller, brighter disc lies lower than the wide one, so from below it covers the
        // middle and the glow dims towards the rim.
        lamp.Part("Bulb", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Brass[5]).Ball(Vector3.Zero, 0.3f, 8)
            .Paint(Palette.Brass[3]).Cylinder(new(0, 0.06f, 0), 0.98f, 0.02f, 10)
            .Paint(Palette.Brass[4]).Cylinder(new(0, 0.04f, 0), 0.68f, 0.02f, 10), new(0, drop - 0.1f, 0));
        lamp.Part("Light Cone", Surfaces.Beam, Cone, new(0, drop, 0));
        // Downwards; only a little of it comes back from the ceiling.
        lamp.Lamp(Palette.Brass[4], 3, 8, new(0, drop + 1.2f, 0));
        var light = lamp.Lamp(Palette.Brass[5], 2, 19, new(0, drop + 0.3f, 0));
        light.SpotDegrees = 124;
        // A spot shines along its forward axis; a quarter turn about x points that at the floor.
        light.Transform.LocalEulerAngles = new(90, 0, 0);
        return lamp;
    }

    /// <summary>Dust in the light.</summary>
    private static void Cone(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[4] * 0.09f).Band(Vector3.Zero, new(2.7f, -5.5f), new(1, 0), 12)
        .Tint((point, _) => point.Y < -1 ? 0 : 1);

    private static void Shade(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]).Tube([new(0, 0.5f, 0), new(0, 3.8f, 0)], 0.05f, 5);
        mesh.Paint(Palette.Enamel[2]).Lathe(Vector3.Zero, [new(1.15f, 0), new(0.95f, 0.2f), new(0.34f, 0.55f), new(0.2f, 0.85f)], 10);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Ring(Vector3.Zero, 1.13f, 0.06f, 10, 4);
    }
}
