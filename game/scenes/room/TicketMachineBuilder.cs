/*
 * Builds the ticket machine: a painted head on a thin post, with a sign, a lit slot and an anchor
 * named Tickets before the slot. Body draws the whole housing in machine space with the front
 * towards -z, and Build lays the sign, the slot light, the halo and the lamp over it at matching
 * heights, so moving the head means moving those too.
 */
namespace Quarnvale;

/// <summary>Prints thrisk tickets, one at a time, with a great deal of noise.</summary>
public static class TicketMachineBuilder
{
    public static GameObject Build()
    {
        var machine = new GameObject("Ticket Machine").Solid(RoomPlan.TicketMachine.Size);
        machine.Part("Body", Surfaces.Worn, Body);
        // The panel's z of -0.6 is 0.08 before the face of the head, which is at depth 0.52 there.
        machine.Part("Sign", Surfaces.Sign(Textures.ThriskSign), static mesh => mesh.Panel(Vector3.Zero, 0.95f, 0.95f), new(0, 4.75f, -0.6f));
        machine.Part("Slot Light", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[3]).Box(new(0, 3.78f, -0.72f), new(0.8f, 0.06f, 0.05f)));
        machine.Anchor("Tickets", new(0, 3.55f, -0.78f));
        machine.Halo(Palette.Water[3] * 0.3f, new(0, 4.6f, -0.9f), 2.6f, 2.8f);
        machine.Lamp(Palette.Water[3], 0.8f, 4.5f, new(0, 4.4f, -1.6f));
        return machine;
    }

    private static void Body(MeshBuilder mesh)
    {
        // The post stands on the foot at 0.25 and ends at 2.75, 0.05 inside the head that begins
        // at 2.7, so no gap shows.
        mesh.Paint(Palette.Iron[3]).Cylinder(Vector3.Zero, 0.72f, 0.25f, 10, 0.06f).Cylinder(new(0, 0.25f, 0), 0.3f, 2.5f, 8, 0, 0.24f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Ring(new(0, 0.9f, 0), 0.3f, 0.07f, 8, 5).Ring(new(0, 2.4f, 0), 0.28f, 0.07f, 8, 5);
        mesh.Paint(Palette.Water[1], Palette.Water[3]).Profile(0, 1.35f, 0.08f,
            new(-0.6f, 2.7f), new(0.45f, 2.7f), new(0.66f, 3.1f), new(0.66f, 3.95f), new(0.52f, 4.1f), new(0.52f, 5.35f), new(0.3f, 5.6f), new(-0.6f, 5.6f));
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 4.75f, -0.58f), 0.95f, 0.95f, 0.09f, 0.14f);
        mesh.Paint(Palette.Iron[0]).Box(new(0, 3.6f, -0.66f), new(0.86f, 0.14f, 0.08f)).Paint(Palette.Iron[5], Palette.Iron[7]).Frame(new(0, 3.6f, -0.67f), 0.86f, 0.14f, 0.07f, 0.12f, 0.02f);
        // One ticket that never came all the way out.
        mesh.Paint(Palette.Bone[2]).At(new(0, 3.5f, -0.76f), new(-25, 0, 0)).Box(new(0, -0.1f, 0), new(0.6f, 0.3f, 0.02f)).At(Vector3.Zero);
        mesh.KeepFront().Hollow().Fade(0, 2, 0.45f);
    }
}
