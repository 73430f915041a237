/*
 * Builds two things to pick up, each with its own callback: the phone on the wall, and a toy on a
 * stool. Both use Receiver, which leaves the paint to its caller. In the mesh methods At sets the
 * placement for the shapes that follow until another At replaces it, so a shape added later has to
 * mind which one is in force.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The phone on the wall, and the toy that also rings.</summary>
public static class PhoneBuilder
{
    public static GameObject Build()
    {
        var phone = new GameObject("Phone");
        phone.Part("Body", Surfaces.Worn, Body);
        phone.Part("Receiver", Surfaces.Worn, static mesh => Receiver(mesh.Paint(Palette.Iron[2], Palette.Iron[4])), new(-0.38f, 0.95f, -0.38f));
        phone.Part("Ring Light", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Blood[3]).Cylinder(new(0, 1.92f, -0.05f), 0.11f, 0.16f, 7, 0.04f).Gleam());
        phone.Halo(Palette.Blood[3] * 0.35f, new(0, 2, -0.2f), 1.8f, 1.8f);
        phone.Lamp(Palette.Bone[2], 0.8f, 4.5f, new(0, 1.9f, -1.1f));
        phone.Selectable(GuideType.pickupPhone, GameplayMaster.FCall_Phone_Pickup, block: RoomPlan.Phone.Size);
        return phone;
    }

    public static GameObject BuildToy()
    {
        // The solid part ends at 2.6, near the top of the seat at 2.4 + 0.22 = 2.62; the block for
        // selecting goes up to 3.8 to take in the toy and its receiver.
        var toy = new GameObject("Toy Phone").Solid(RoomPlan.ToyPhone.Size with { Y = 2.6f });
        toy.Part("Stool", Surfaces.Worn, Stool);
        toy.Part("Body", Surfaces.Worn, Toy, new(0, 2.62f, 0));
        toy.Part("Receiver", Surfaces.Worn, static mesh =>
        {
            // The receiver stands upright in a builder of its own and is then added lying on its
            // side at 0.8 of its size, so the bar of 1.1 becomes 0.88 across.
            var bar = new MeshBuilder();
            Receiver(bar.Paint(Palette.Blood[3]));
            mesh.At(Vector3.Zero, new(0, 0, 90), 0.8f).Add(bar);
        }, new(0, 3.42f, 0.08f));
        toy.Selectable(GuideType.toyPhone, GameplayMaster.FCall_ToyPhone_Pickup, block: RoomPlan.ToyPhone.Size with { Y = 3.8f });
        return toy;
    }

    private static void Receiver(MeshBuilder mesh) => mesh
        .Box(new(0, 0, 0), new(0.2f, 1.1f, 0.2f), 0.05f)
        .Box(new(0, 0.52f, 0.07f), new(0.3f, 0.32f, 0.34f), 0.07f)
        .Box(new(0, -0.52f, 0.07f), new(0.3f, 0.32f, 0.34f), 0.07f);

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 0.95f, 0), new(1.2f, 1.8f, 0.45f), 0.09f);
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).At(new(0.22f, 1.05f, -0.26f), new(90, 0, 0)).Cylinder(new(0, -0.06f, 0), 0.32f, 0.12f, 10);
        mesh.Paint(Palette.Iron[0]);
        for (var hole = 0; hole < 8; hole++)
        {
            // Steps of 40 degrees, a ninth of the circle, from the top on; with eight holes the
            // ninth place stays empty as the dial's gap. Hole 0 lies at x 0.22 and y 1.27.
            var (sin, cos) = MathF.SinCos(hole * MathF.Tau / 9);
            mesh.At(new(0.22f + sin * 0.22f, 1.05f + cos * 0.22f, -0.33f)).Box(Vector3.Zero, new(0.08f, 0.08f, 0.03f));
        }
        mesh.At(Vector3.Zero).Paint(Palette.Iron[2]).Tube([new(-0.38f, 0.3f, -0.4f), new(-0.42f, -0.2f, -0.35f), new(-0.2f, -0.5f, -0.25f), new(0.1f, -0.3f, -0.15f), new(0.1f, 0.1f, -0.1f)], 0.04f, 5);
        mesh.Paint(Palette.Bone[2]).Box(new(0.22f, 0.42f, -0.23f), new(0.56f, 0.26f, 0.04f));
    }

    private static void Stool(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Cylinder(new(0, 2.4f, 0), 0.66f, 0.22f, 10, 0.06f);
        // One leg for each pair of signs, leaning inwards from 0.56 at the floor to 0.34 at 2.45,
        // which is 0.05 inside the seat.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            mesh.Tube([new(x * 0.56f, 0, z * 0.56f), new(x * 0.34f, 2.45f, z * 0.34f)], 0.09f, 5);
        mesh.Ring(new(0, 0.9f, 0), 0.62f, 0.05f, 8, 4).KeepFront().Hollow().Fade(0, 2, 0.4f);
    }

    /// <summary>Round eyes, red wheels, and a dial that nobody taught to count.</summary>
    private static void Toy(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]).Profile(0, 0.8f, 0.06f, new(-0.4f, 0.1f), new(0.5f, 0.1f), new(0.42f, 0.32f), new(0.05f, 0.66f), new(-0.4f, 0.66f));
        mesh.Paint(Palette.Water[2]).At(new(0, 0.42f, -0.3f), new(45, 0, 0)).Cylinder(new(0, -0.02f, 0), 0.22f, 0.07f, 8).At(Vector3.Zero);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Paint(Palette.Iron[7]).Ball(new(x * 0.24f, 0.64f, -0.12f), 0.12f, 8).Paint(Palette.Iron[0]).Ball(new(x * 0.24f, 0.66f, -0.22f), 0.05f, 6);
            // Set anew for each side, since the eyes have changed the paint.
            mesh.Paint(Palette.Blood[3]);
            // Cylinders turned onto their sides, 0.1 thick around x 0.44. The reset after each
            // wheel keeps the eyes of the next side in place.
            foreach (var z in (ReadOnlySpan<float>)[-0.3f, 0.25f])
                mesh.At(new(x * 0.44f, 0.13f, z), new(0, 0, 90)).Cylinder(new(0, -0.05f, 0), 0.15f, 0.1f, 8).At(Vector3.Zero);
        }
    }
}
