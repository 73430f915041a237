using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>A locked glass box with the key of this run inside, and an alarm on top.</summary>
public static class RewardBoxBuilder
{
    public static GameObject Build()
    {
        var box = new GameObject("Reward Box").Solid(RoomPlan.RewardBox.Size);
        box.Part("Body", Surfaces.Worn, Body);
        box.Part("Tubes", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Box(new(0, 5.22f, -0.1f), new(1.3f, 0.07f, 0.14f)));
        box.Part("Screen", Surfaces.Screen, static mesh => mesh.Paint(Palette.Brass[3]).Panel(Vector3.Zero, 1.3f, 0.5f), new(0, 2.75f, -0.75f));

        // Hinged on the left; it opens by half a turn.
        var door = box.Part("Door", Surfaces.Worn, Door, new(-0.85f, 4.3f, -0.66f));
        door.Transform.LocalEulerAngles = Vector3.Zero;

        var prize = box.Anchor("Prize", new(0, 4.3f, -0.05f));
        prize.Part("Key", Surfaces.Worn, KeyModels.DrawerKey);

        var alarm = box.Anchor("Alarm", new(0, 5.85f, 0));
        alarm.Part("Socket", Surfaces.Worn, static mesh => mesh.Paint(Palette.Iron[3]).Cylinder(Vector3.Zero, 0.36f, 0.16f, 8, 0.04f));
        alarm.Part("Bulb", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 0.16f, 0), 0.24f, 0.38f, 8, 0.1f).Gleam());

        box.Halo(Palette.Brass[4] * 0.35f, new(0, 4.3f, -0.9f), 3.2f, 3.4f);
        box.Lamp(Palette.Brass[5], 0.7f, 5, new(0, 4.6f, -1.6f));
        box.Selectable(GuideType.rewardBox, GameplayMaster.FCall_RewardBoxPickTry, block: RoomPlan.RewardBox.Size);
        return box;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]).Block(0, 0, 0, 2, 0.35f, 1.5f, 0.06f);
        mesh.Paint(Palette.Enamel[1], Palette.Enamel[3]).Block(0, 0.35f, 0, 1.8f, 2.9f, 1.35f, 0.08f);
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 2.75f, -0.74f), 1.3f, 0.5f, 0.08f, 0.16f).Box(new(0, 3.3f, 0), new(2, 0.16f, 1.5f), 0.05f).Box(new(0, 5.55f, 0), new(2, 0.5f, 1.5f), 0.08f);
        mesh.Paint(Palette.Blood[1]).Box(new(0, 4.35f, 0.66f), new(1.8f, 2, 0.1f)).Paint(Palette.Brass[2], Palette.Brass[4]);
        foreach (var x in (ReadOnlySpan<float>)[-0.92f, 0.92f])
            mesh.Box(new(x, 4.35f, 0.65f), new(0.12f, 2, 0.16f), 0.03f).Box(new(x, 4.35f, -0.62f), new(0.12f, 2, 0.12f), 0.03f);
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 3.38f, -0.02f), 0.45f, 0.22f, 10, 0.08f);
        mesh.Studs(new(-0.7f, 0.7f, -0.7f), new(-0.7f, 2.1f, -0.7f), 4).Studs(new(0.7f, 0.7f, -0.7f), new(0.7f, 2.1f, -0.7f), 4);
        mesh.KeepFront().Hollow(0.5f).Fade(0, 2.5f, 0.5f);
    }

    /// <summary>Bars, since glass would hide the key in the glare.</summary>
    private static void Door(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[5], Palette.Iron[7]).Frame(new(0.85f, 0, -0.05f), 1.5f, 1.7f, 0.1f, 0.1f, 0.03f);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(0.4f + i * 0.3f, 0, -0.05f), new(0.05f, 1.75f, 0.05f));
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(1.6f, 0, -0.14f), new(0.24f, 0.34f, 0.14f), 0.04f);
    }
}
