namespace Quarnvale;

/// <summary>The cabinet of the slot machine: blood red, brass, and never quite switched off.</summary>
public static class SlotMachineBody
{
    /// <summary>Middle and size of the reel screen, in the machine's own space.</summary>
    public static readonly Vector3 Screen = new(0, 5.72f, -0.97f);
    public static readonly Vector2 ScreenSize = new(3.66f, 2.44f);

    /// <summary>Middle and size of the text strip over the reels.</summary>
    public static readonly Vector3 TopScreen = new(0, 7.95f, -1.25f);
    public static readonly Vector2 TopScreenSize = new(3.3f, 0.74f);

    public static readonly Vector3 CoinPlate = new(0, 2.2f, -1.3f);
    public static readonly Vector3 Knob = new(2.62f, 6.72f, -1.2f);

    /// <summary>The control deck leans back; what stands on it looks up along its own y.</summary>
    public static readonly Vector3 DeckAngles = new(-47, 0, 0);

    /// <summary>Bulbs that light up together.</summary>
    public const int BulbChains = 3;

    private static readonly Vector3 LeverFoot = new(2.62f, 4.3f, -0.95f);

    /// <param name="standsFree">One can walk round it, and sees its back.</param>
    public static GameObject Build(bool standsFree = false)
    {
        var machine = new GameObject("Cabinet").Solid(RoomPlan.SlotMachine.Size);
        machine.Part("Body", Surfaces.Worn, standsFree ? WholeCabinet : Cabinet);
        for (var chain = 0; chain < BulbChains; chain++)
            machine.Part("Bulbs", Surfaces.Glowing, Bulbs, chain);
        machine.Part("Emblem", Surfaces.Glowing, Emblem, new(0, 9.44f, -0.78f));
        machine.Part("Screen", Surfaces.Screen, Tube, Screen);
        machine.Part("Top Screen", Surfaces.Sign(Textures.SlotLed), Lamps, TopScreen);
        machine.Part("Coin Plate", Surfaces.Worn, Plate, CoinPlate);

        var auto = machine.Part("Auto Spin Key", Surfaces.Worn, Key, new(0.62f, 3.86f, -1.2f));
        auto.Transform.LocalEulerAngles = DeckAngles;

        var lever = machine.Part("Lever", Surfaces.Worn, Lever, LeverFoot);
        lever.Halo(Palette.Blood[3], Knob - LeverFoot + new Vector3(0, 0, -0.42f), 1.9f, 1.9f).Name = "Knob Glow";

        // Behind the cabinet: a glow round its edges that leaves the reels alone.
        machine.Halo(Palette.Brass[3] * 0.5f, new(0, 6.1f, 0.9f), 10.5f, 9.5f).Name = "Glow";
        machine.Lamp(Palette.Brass[4], 1.5f, 9, new(0, 6.6f, -3)).GameObject.Name = "Lamp";
        return machine;
    }

    private static void Tube(MeshBuilder mesh) => mesh.Paint(Palette.Blood[1]).Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y);

    private static void Lamps(MeshBuilder mesh) => mesh.Panel(Vector3.Zero, TopScreenSize.X, TopScreenSize.Y);

    private static void Cabinet(MeshBuilder mesh)
    {
        Shape(mesh);
        mesh.KeepFront().Hollow().Fade(0, 3, 0.5f);
    }

    private static void WholeCabinet(MeshBuilder mesh)
    {
        Shape(mesh);
        mesh.Hollow().Fade(0, 3, 0.5f);
    }

    private static void Shape(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Block(0, 0, 0, 4.7f, 0.45f, 2.9f, 0.08f);
        mesh.Paint(Palette.Blood[2], Palette.Blood[3]).Profile(0, 4.1f, 0.1f,
            new(-1.4f, 0.45f), new(1.1f, 0.45f), new(1.1f, 2.9f), new(1.45f, 3.25f), new(1.45f, 3.55f), new(0.9f, 4.15f),
            new(0.9f, 7.15f), new(1.15f, 7.35f), new(1.15f, 8.55f), new(0.7f, 8.9f), new(-1.4f, 8.9f));
        // Brass cheeks stand out a little on both sides.
        foreach (var x in (ReadOnlySpan<float>)[-2.17f, 2.17f])
            mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Profile(x, 0.28f, 0.07f,
                new(-1.45f, 0.45f), new(1.25f, 0.45f), new(1.25f, 2.8f), new(1.6f, 3.2f), new(1.6f, 3.65f), new(1.08f, 4.2f),
                new(1.08f, 7.05f), new(1.33f, 7.3f), new(1.33f, 8.6f), new(0.85f, 9.05f), new(-1.45f, 9.05f));

        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Frame(Screen, ScreenSize.X, ScreenSize.Y, 0.16f, 0.26f, 0.06f);
        mesh.Paint(Palette.Iron[1]).Box(Screen + new Vector3(0, 0, 0.06f), new(ScreenSize.X + 0.05f, ScreenSize.Y + 0.05f, 0.1f));
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Frame(TopScreen, TopScreenSize.X, TopScreenSize.Y, 0.14f, 0.22f, 0.05f);

        // The belly: a velvet-dark field with a brass thrisk.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 1.15f, -1.13f), 3.1f, 1, 0.12f, 0.16f);
        mesh.Paint(Palette.Blood[0]).Box(new(0, 1.15f, -1.1f), new(3.1f, 1, 0.06f));
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]);
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-0.3f, 18), (0, 0), (0.3f, -18)])
            mesh.At(new(x, 0.75f, -1.17f), new(0, 0, lean))
                .Extrude([new(-0.09f, 0), new(0.09f, 0), new(0.13f, 0.45f), new(0, 0.85f), new(-0.13f, 0.45f)], 0.1f, 0.03f);
        mesh.At(Vector3.Zero).Paint(Palette.Bone[2]).Ball(new(0, 0.85f, -1.22f), 0.14f, 8);

        // The control deck: a mouth for coins, and keys that generations have worn.
        mesh.At(new(-1.5f, 3.85f, -1.2f), DeckAngles)
            .Paint(Palette.Brass[3], Palette.Brass[5]).Box(Vector3.Zero, new(0.52f, 0.14f, 0.66f), 0.05f)
            .Paint(Palette.Iron[0], Palette.Iron[0]).Box(new(0, 0.065f, 0), new(0.09f, 0.03f, 0.46f));
        for (var key = 0; key < 3; key++)
            mesh.At(new(-0.82f + key * 0.48f, 3.86f, -1.2f), DeckAngles)
                .Paint(Palette.Bone[2]).Box(Vector3.Zero, new(0.36f, 0.16f, 0.3f), 0.05f);
        mesh.At(Vector3.Zero);

        // The crown.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).At(new(0, 8.95f, -0.4f)).Extrude(
            [new(-1.7f, 0), new(1.7f, 0), new(1.25f, 0.42f), new(0.55f, 0.5f), new(0, 0.95f), new(-0.55f, 0.5f), new(-1.25f, 0.42f)],
            0.6f, 0.08f).At(Vector3.Zero);
        // The lever's bearing.
        mesh.Paint(Palette.Iron[4]).Box(LeverFoot - new Vector3(0.2f, 0, 0), new(0.4f, 1.2f, 1.1f), 0.1f);
    }

    /// <summary>Every third bulb, so that light can run along them.</summary>
    private static void Bulbs(MeshBuilder mesh, int chain)
    {
        for (var i = chain; i < 10; i += BulbChains)
            mesh.Ball(new(-1.8f + i * 0.4f, 8.66f, -1.2f), 0.1f, 6).Ball(new(1.8f - i * 0.4f, 7.24f, -1.2f), 0.1f, 6);
        for (var i = chain; i < 6; i += BulbChains)
            mesh.Ball(new(-2.17f, 4.6f + i * 0.44f, -1.12f), 0.09f, 6).Ball(new(2.17f, 6.8f - i * 0.44f, -1.12f), 0.09f, 6);
        mesh.Gleam().KeepFront();
    }

    /// <summary>The eye in the crown.</summary>
    private static void Emblem(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[5]).Ball(Vector3.Zero, new Vector3(0.3f, 0.2f, 0.12f), 10)
        .Paint(Palette.Blood[3]).Ball(new(0, 0, -0.08f), new Vector3(0.13f, 0.14f, 0.07f), 8)
        .Paint(Palette.Iron[0]).Ball(new(0, 0, -0.13f), new Vector3(0.03f, 0.1f, 0.04f), 6)
        .Gleam().KeepFront();

    private static void Plate(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[0]).Box(new(0, 0.35f, 0.22f), new(2.2f, 0.7f, 0.1f));
        mesh.Paint(Palette.Brass[3], Palette.Brass[5])
            .Box(new(0, -0.06f, -0.15f), new(2.6f, 0.12f, 0.9f), 0.04f)
            .Box(new(0, 0.08f, -0.58f), new(2.6f, 0.34f, 0.12f), 0.04f)
            .Box(new(-1.27f, 0.12f, -0.15f), new(0.12f, 0.42f, 0.9f), 0.04f)
            .Box(new(1.27f, 0.12f, -0.15f), new(0.12f, 0.42f, 0.9f), 0.04f);
    }

    private static void Key(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[4], Palette.Brass[5]).Box(Vector3.Zero, new(0.36f, 0.16f, 0.3f), 0.05f);

    /// <summary>Polished by every hand that came here; the knob is as red as the day it was made.</summary>
    private static void Lever(MeshBuilder mesh) => Lever(mesh, Palette.Iron[6], Palette.Blood[3]);

    /// <summary>For whoever has paid doubled debts to the end.</summary>
    public static void GoldenLever(MeshBuilder mesh) => Lever(mesh, Palette.Brass[4] * 0.55f, Palette.Brass[4] * 0.7f);

    private static void Lever(MeshBuilder mesh, Color rodColor, Color knobColor)
    {
        var knob = Knob - LeverFoot;
        mesh.Paint(Palette.Iron[5]).At(Vector3.Zero, new(0, 0, 90)).Cylinder(new(0, -0.2f, 0), 0.36f, 0.4f, 10, 0.06f).At(Vector3.Zero)
            .Paint(rodColor).Tube([Vector3.Zero, new(0, 1.3f, -0.04f), knob], 0.11f, 7, 0.08f)
            .Paint(Palette.Brass[4], Palette.Brass[5]).Cylinder(knob - new Vector3(0, 0.42f, 0), 0.17f, 0.14f, 8, 0.03f)
            .Paint(knobColor).Ball(knob, 0.37f, 12);
    }
}
