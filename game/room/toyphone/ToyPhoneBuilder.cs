/*
 * Builds the stool and, as a separate group on its seat, the toy phone with its receiver, name
 * plate and label. Only that group is handed to ToyPhoneScript as meshHolder, so the phone can
 * vanish while the stool stays. Plate and PlateSize place both the cardboard and the text on it,
 * which keeps the two together.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>A toy that also rings, on its stool.</summary>
public static class ToyPhoneBuilder
{
    private static readonly Vector3 Plate = new(0, 0.15f, -0.58f);
    private static readonly Vector2 PlateSize = new(0.84f, 0.37f);

    public static GameObject Build()
    {
        var toy = new GameObject("Toy Phone").Solid(RoomPlan.ToyPhone.Size with { Y = 2.6f });
        toy.Part("Stool", Surfaces.Worn, Stool);

        // The stool's seat ends at 2.4 + 0.22 = 2.62, where the phone stands.
        var phone = toy.Anchor("Toy", new(0, 2.62f, 0));
        phone.Part("Body", Surfaces.Worn, Body);
        phone.Part("Receiver", Surfaces.Worn, static mesh =>
        {
            // Built on its own first, so that the whole receiver can be turned by 90 degrees and
            // shrunk to 0.8 in one step.
            var bar = new MeshBuilder();
            PhoneBuilder.Receiver(bar.Paint(Palette.Blood[3]));
            mesh.At(Vector3.Zero, new(0, 0, 90), 0.8f).Add(bar);
        }, new(0, 0.8f, 0.08f));
        phone.Part("Name Plate", Surfaces.Worn, NamePlate);
        var label = phone.Glass(Plate - new Vector3(0, 0, 0.01f), PlateSize).Print("Label", Vector2.Zero, PlateSize - new Vector2(0.06f, 0.04f), 0.17f);
        label.Color = Palette.Blood[1];

        // The script sits on the parent, because its Update switches the phone group off and on.
        toy.Add(new ToyPhoneScript
        {
            myDiegeticMenuElement = phone.Selectable(
                GuideType.toyPhone, GameplayMaster.FCall_ToyPhone_Pickup, block: RoomPlan.ToyPhone.Size with { Y = 1.2f }),
            meshHolder = phone,
            labelText = label,
        });
        return toy;
    }

    /// <summary>Cardboard, held by the front wheels.</summary>
    private static void NamePlate(MeshBuilder mesh) => mesh.Paint(Palette.Bone[2]).Box(Plate, new(PlateSize.X, PlateSize.Y, 0.02f));

    private static void Stool(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Cylinder(new(0, 2.4f, 0), 0.66f, 0.22f, 10, 0.06f);
        // Each pair of signs is a corner. For (-1, -1) the leg runs from -0.56 at the floor to
        // -0.34 at 2.45, which ends inside the seat.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            mesh.Tube([new(x * 0.56f, 0, z * 0.56f), new(x * 0.34f, 2.45f, z * 0.34f)], 0.09f, 5);
        mesh.Ring(new(0, 0.9f, 0), 0.62f, 0.05f, 8, 4).KeepFront().Hollow().Fade(0, 2, 0.4f);
    }

    /// <summary>Round eyes, red wheels, and a dial without numbers.</summary>
    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]).Profile(0, 0.8f, 0.06f, new(-0.4f, 0.1f), new(0.5f, 0.1f), new(0.42f, 0.32f), new(0.05f, 0.66f), new(-0.4f, 0.66f));
        mesh.Paint(Palette.Water[2]).At(new(0, 0.42f, -0.3f), new(45, 0, 0)).Cylinder(new(0, -0.02f, 0), 0.22f, 0.07f, 8).At(Vector3.Zero);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Paint(Palette.Iron[7]).Ball(new(x * 0.24f, 0.64f, -0.12f), 0.12f, 8).Paint(Palette.Iron[0]).Ball(new(x * 0.24f, 0.66f, -0.22f), 0.05f, 6);
            mesh.Paint(Palette.Blood[3]);
            // Turned about z, the cylinder lies along x like an axle; starting at -0.05 with a
            // length of 0.1 centres the wheel.
            foreach (var z in (ReadOnlySpan<float>)[-0.3f, 0.25f])
                mesh.At(new(x * 0.44f, 0.13f, z), new(0, 0, 90)).Cylinder(new(0, -0.05f, 0), 0.15f, 0.1f, 8).At(Vector3.Zero);
        }
    }
}
