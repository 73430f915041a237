namespace Quarnvale;

/// <summary>Five velvet steps beside the slot machine, where the player's charms lie in view.</summary>
public static class CharmTableBuilder
{
    public const int Steps = 5;
    public const int PlacesPerStep = 10;

    public static GameObject Build()
    {
        var table = new GameObject("Charm Table").Solid(RoomPlan.CharmTable.Size);
        table.Part("Frame", Surfaces.Boards, Frame);
        table.Part("Velvet", Surfaces.Velvet, Velvet);
        table.Part("Lamp", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Box(new(0, 6.62f, -0.32f), new(2.6f, 0.07f, 0.12f)));
        var charms = table.Anchor("Charms", Vector3.Zero);
        for (var i = 0; i < Steps * PlacesPerStep; i++)
            charms.Anchor($"Charm {i}", Place(i));
        table.Anchor("Counter", new(0, 2.42f, -1.24f));
        table.Halo(Palette.Holy[2] * 0.3f, new(0, 4.9f, -1.3f), 6, 4);
        table.Lamp(Palette.Holy[3], 1.1f, 6, new(0, 5.9f, -1.9f));
        return table;
    }

    /// <summary>The lowest step fills first, from its middle outwards, so that few charms lie close together.</summary>
    private static Vector3 Place(int index)
    {
        var (step, along) = (index / PlacesPerStep, index % PlacesPerStep);
        var fromMiddle = (along / 2 + 0.5f) * (along % 2 == 0 ? -1 : 1);
        return new(fromMiddle * 0.44f, Height(step), Depth(step));
    }

    private static float Height(int step) => 3.05f + step * 0.55f;

    private static float Depth(int step) => -0.95f + step * 0.42f;

    private static void Frame(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]).Block(0, 0, 0, 4.6f, 0.35f, 2.4f, 0.06f);
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Block(0, 0.35f, 0.05f, 4.3f, 2.3f, 2.2f, 0.08f);
        for (var i = 0; i < 3; i++)
            mesh.Paint(Palette.Brass[0], Palette.Brass[2]).Box(new(i * 1.36f - 1.36f, 1.45f, -1.06f), new(1.16f, 1.6f, 0.12f), 0.05f);
        foreach (var x in (ReadOnlySpan<float>)[-2.28f, 2.28f])
            mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Profile(x, 0.16f, 0.05f,
                new(-1.2f, 2.5f), new(1.2f, 2.5f), new(1.2f, 3.15f), new(-0.8f, 5.7f), new(-1.2f, 5.7f));
        // The picture lamp on its two arms.
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Box(new(0, 6.72f, -0.3f), new(2.9f, 0.14f, 0.3f), 0.05f)
            .Tube([new(-1.1f, 5.4f, 1.1f), new(-1.1f, 6.6f, 0.9f), new(-1.1f, 6.76f, -0.2f)], 0.05f, 5)
            .Tube([new(1.1f, 5.4f, 1.1f), new(1.1f, 6.6f, 0.9f), new(1.1f, 6.76f, -0.2f)], 0.05f, 5);
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.45f);
    }

    private static void Velvet(MeshBuilder mesh)
    {
        mesh.Paint(Color.Lerp(Palette.Holy[1], Palette.Holy[2], 0.5f), Palette.Brass[4]);
        for (var step = 0; step < Steps; step++)
        {
            var (top, front) = (Height(step), Depth(step) - 0.21f);
            mesh.Box(new(0, top - 0.3f, (front + 1.1f) / 2), new(4.42f, 0.6f, 1.1f - front), 0.05f);
        }
    }
}
