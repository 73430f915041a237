namespace Quarnvale;

/// <summary>Small tubes on brackets that keep count of what is owed.</summary>
public static class DeadlineScreenBuilder
{
    private static readonly Vector3 Screen = new(0, 0.85f, -0.58f);
    private static readonly Vector2 ScreenSize = new(1.8f, 1.3f);

    public static GameObject BuildDeadline()
    {
        var monitor = Monitor("Deadline Monitor");
        monitor.Lamp(Palette.Brass[3], 0.7f, 5, new(0, 0.8f, -1.6f));
        var text = monitor.Glass(Screen, ScreenSize).Print("Deadline", Vector2.Zero, ScreenSize - new Vector2(0.2f), 0.44f).Flickers();
        text.Wraps = true;
        monitor.Add(new DeadlineScreenScript { deadlineText = text });
        return monitor;
    }

    public static GameObject BuildBonus()
    {
        var monitor = Monitor("Bonus Monitor");
        var glass = monitor.Glass(Screen, ScreenSize);
        monitor.Add(new DeadlineBonusScreen
        {
            titleText = glass.Print("Title", new(0, 0.42f), new(1.65f, 0.3f), 0.3f).Flickers(),
            bodyText_Coins = glass.Print("Coins", new(0, 0.05f), new(1.6f, 0.42f), 0.42f).Flickers(),
            bodyText_Tickets = glass.Print("Tickets", new(0, -0.38f), new(1.6f, 0.42f), 0.42f).Flickers(),
        });
        return monitor;
    }

    private static Label Flickers(this Label text)
    {
        text.GameObject.Add<CrtTextEffect>();
        return text;
    }

    private static GameObject Monitor(string name)
    {
        var monitor = new GameObject(name);
        monitor.Part("Body", Surfaces.Worn, Body);
        monitor.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[0]).Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen);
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
