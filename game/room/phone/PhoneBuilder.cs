using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The phone on the wall.</summary>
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

    /// <summary>The toy phone has one of the same shape.</summary>
    internal static void Receiver(MeshBuilder mesh) => mesh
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
            var (sin, cos) = MathF.SinCos(hole * MathF.Tau / 9);
            mesh.At(new(0.22f + sin * 0.22f, 1.05f + cos * 0.22f, -0.33f)).Box(Vector3.Zero, new(0.08f, 0.08f, 0.03f));
        }
        mesh.At(Vector3.Zero).Paint(Palette.Iron[2]).Tube([new(-0.38f, 0.3f, -0.4f), new(-0.42f, -0.2f, -0.35f), new(-0.2f, -0.5f, -0.25f), new(0.1f, -0.3f, -0.15f), new(0.1f, 0.1f, -0.1f)], 0.04f, 5);
        mesh.Paint(Palette.Bone[2]).Box(new(0.22f, 0.42f, -0.23f), new(0.56f, 0.26f, 0.04f));
    }
}
