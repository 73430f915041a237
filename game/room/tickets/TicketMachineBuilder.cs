/*
 * Builds the ticket machine from meshes, lights and letters, and gives it the animations that its
 * script plays by name. Build puts the parts together and adds TicketMachineScript last; Strip
 * hangs ten tickets from one anchor and registers a printing animation for each count from one to
 * ten, with tearing off as the idle one. Print and Take pose that same strip purely from the time
 * they are given.
 */
namespace Quarnvale;

/// <summary>Prints thrisk tickets, one at a time, with a great deal of noise.</summary>
public static class TicketMachineBuilder
{
    private const float TicketHeight = 0.26f;
    /// <summary>
    /// TicketMachineScript.SetAnimation counts down a literal 1 for the same printing, so the two
    /// must change together.
    /// </summary>
    private const float PrintedSeconds = 1;
    private const float TakenSeconds = 0.25f;

    private static readonly Vector3 Mouth = new(0, 3.62f, -0.8f);

    public static GameObject Build()
    {
        var machine = new GameObject("Ticket Machine").Solid(RoomPlan.TicketMachine.Size);
        machine.Part("Body", Surfaces.Worn, Body);
        machine.Part("Sign", Surfaces.Sign(Textures.ThriskSign), static mesh => mesh.Panel(Vector3.Zero, 0.95f, 0.95f), new(0, 4.75f, -0.6f));
        machine.Part("Slot Light", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Water[3]).Box(new(0, 3.78f, -0.72f), new(0.8f, 0.06f, 0.05f)));
        Strip(machine);
        machine.Part("Marquee", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 5.86f, -0.3f), 1.48f, 0.34f, 0.07f, 0.14f, 0.02f)
            .Paint(Palette.Water[0]).Box(new(0, 5.86f, -0.28f), new(1.48f, 0.34f, 0.06f)));
        var title = machine.Anchor("Title", new(0, 5.86f, -0.34f)).Letters(0.34f, Palette.Water[3]);
        machine.Halo(Palette.Water[3] * 0.3f, new(0, 4.6f, -0.9f), 2.6f, 2.8f);
        machine.Lamp(Palette.Water[3], 0.8f, 4.5f, new(0, 4.4f, -1.6f));
        machine.Add(new TicketMachineScript { titleText = title });
        return machine;
    }

    /// <summary>Up to ten tickets that hang from the mouth, the first one lowest.</summary>
    private static void Strip(GameObject machine)
    {
        var strip = machine.Anchor("Tickets", Mouth);
        // Print and Take go by child index, so the strip's children must stay the tickets alone,
        // in this order.
        for (var i = 0; i < TicketMachineScript.MostTickets; i++)
            strip.Part($"Ticket {i}", Surfaces.Worn, Ticket);
        // Going idle is what takes the tickets: the strip flies off and is then hidden.
        var animator = strip.Add(new Animator()).Add(new(TicketMachineScript.ANIM_IDLE, TakenSeconds, Take));
        for (var i = 1; i <= TicketMachineScript.MostTickets; i++)
        {
            // Each lambda needs its own copy. The loop variable is shared, and all ten would see
            // 11, its value after the loop.
            var tickets = i;
            animator.Add(new(TicketMachineScript.AnimationGetByIndex(i), PrintedSeconds, (strip, time) => Print(strip, tickets, time / PrintedSeconds)));
        }
    }

    /// <summary>
    /// Drawn downwards from its upper edge, so that scaling the height in Print lets it grow out of
    /// the mouth.
    /// </summary>
    private static void Ticket(MeshBuilder mesh) => mesh
        .Paint(Palette.Bone[2], Palette.Iron[7]).Box(new(0, -0.5f * TicketHeight, 0), new(0.62f, TicketHeight * 0.94f, 0.025f))
        .Paint(Palette.Water[2]).Box(new(0, -0.5f * TicketHeight, -0.014f), new(0.5f, TicketHeight * 0.62f, 0.01f))
        .Paint(Palette.Bone[2]).Box(new(0, -0.5f * TicketHeight, -0.02f), new(0.11f, 0.11f, 0.01f), 0.03f);

    /// <summary>One stamp, one ticket.</summary>
    private static void Print(GameObject strip, int tickets, float part)
    {
        // All stamps are done at part 1 / 1.15, about 0.87; the full strip then hangs for the
        // rest.
        var stamps = Math.Min(part * 1.15f, 1) * tickets;
        // Each ticket slides out in the first half of its stamp and rests in the second. With 4
        // tickets at part 0.5, stamps is 2.3 and outside 2.6: two are out, the third shows 0.6 of
        // its height, the fourth is hidden.
        var outside = MathF.Floor(stamps) + Math.Min(1, stamps % 1 * 2);
        for (var i = 0; i < strip.Transform.ChildCount; i++)
        {
            var ticket = strip.Transform.Child(i);
            var shown = i < tickets ? Math.Clamp(outside - i, 0, 1) : 0;
            ticket.GameObject.SetActive(shown > 0);
            ticket.LocalScale = new(1, Math.Max(shown, 0.01f), 1);
            // The newest stays at the mouth and pushes the others down: at 2.6 the first hangs 1.6
            // heights lower, the second 0.6.
            ticket.LocalPosition = new(0, -TicketHeight * Math.Max(0, outside - i - 1), 0);
        }
        // Take leaves the strip displaced and tilted, so printing has to put it back.
        strip.Transform.LocalPosition = Mouth;
        strip.Transform.LocalEulerAngles = new(-4 - 3 * MathF.Sin(stamps * MathF.Tau), 0, 2 * MathF.Sin(part * 21));
    }

    /// <summary>Torn off, towards whoever stands there.</summary>
    private static void Take(GameObject strip, float time)
    {
        var part = time / TakenSeconds;
        // Squared, so it starts slowly: at half the time it has gone a quarter of the way.
        strip.Transform.LocalPosition = Mouth + new Vector3(0.5f, -0.4f, -2.4f) * (part * part);
        strip.Transform.LocalEulerAngles = new(-4 - 50 * part, 0, 0);
        if (part < 1)
            return;
        for (var i = 0; i < strip.Transform.ChildCount; i++)
            strip.Transform.Child(i).GameObject.SetActive(false);
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Cylinder(Vector3.Zero, 0.72f, 0.25f, 10, 0.06f).Cylinder(new(0, 0.25f, 0), 0.3f, 2.5f, 8, 0, 0.24f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Ring(new(0, 0.9f, 0), 0.3f, 0.07f, 8, 5).Ring(new(0, 2.4f, 0), 0.28f, 0.07f, 8, 5);
        mesh.Paint(Palette.Water[1], Palette.Water[3]).Profile(0, 1.35f, 0.08f,
            new(-0.6f, 2.7f), new(0.45f, 2.7f), new(0.66f, 3.1f), new(0.66f, 3.95f), new(0.52f, 4.1f), new(0.52f, 5.35f), new(0.3f, 5.6f), new(-0.6f, 5.6f));
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 4.75f, -0.58f), 0.95f, 0.95f, 0.09f, 0.14f);
        mesh.Paint(Palette.Iron[0]).Box(new(0, 3.6f, -0.66f), new(0.86f, 0.14f, 0.08f)).Paint(Palette.Iron[5], Palette.Iron[7]).Frame(new(0, 3.6f, -0.67f), 0.86f, 0.14f, 0.07f, 0.12f, 0.02f);
        mesh.KeepFront().Hollow().Fade(0, 2, 0.45f);
    }
}
