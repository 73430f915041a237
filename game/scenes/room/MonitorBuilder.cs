/*
 * Both public methods call Monitor, which puts together body, screen and halo; the deadline
 * monitor then gets a lamp in addition. A change in Monitor or Body shows on both.
 */
namespace Quarnvale;

/// <summary>Small tubes on brackets that keep count of what is owed.</summary>
public static class MonitorBuilder
{
    public static GameObject BuildDeadline()
    {
        var monitor = Monitor("Deadline Monitor", Surfaces.Screen);
        monitor.Lamp(Palette.Brass[3], 0.7f, 5, new(0, 0.8f, -1.6f));
        return monitor;
    }

    public static GameObject BuildBonus() => Monitor("Bonus Monitor", Surfaces.Screen);

    private static GameObject Monitor(string name, Material screen)
    {
        var monitor = new GameObject(name);
        monitor.Part("Body", Surfaces.Worn, Body);
        // Has the size and middle of the frame in Body, 1.8 by 1.3 at height 0.85, and lies 0.02
        // in front of it; keep the two in step.
        monitor.Part("Screen", screen, static mesh => mesh.Paint(Palette.Brass[2]).Panel(Vector3.Zero, 1.8f, 1.3f), new(0, 0.85f, -0.58f));
        monitor.Halo(Palette.Brass[3] * 0.2f, new(0, 0.85f, -0.75f), 3.6f, 3);
        return monitor;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Profile(0, 2.2f, 0.08f, new(-0.55f, 0.3f), new(0.05f, 0), new(0.5f, 0), new(0.5f, 1.7f), new(0.05f, 1.7f), new(-0.55f, 1.4f));
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Frame(new(0, 0.85f, -0.56f), 1.8f, 1.3f, 0.13f, 0.14f);
        mesh.Paint(Palette.Iron[2]).Tube([new(0, 1.5f, 0), new(0, 2.1f, 0.2f), new(0, 2.3f, 0.9f)], 0.1f, 6).Tube([new(0.6f, 0.9f, 0.5f), new(0.7f, 0.6f, 0.9f), new(0.5f, -0.6f, 1.1f)], 0.05f, 5);
        mesh.KeepFront().Hollow(0.5f);
    }
}
