using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Four deep drawers that lock, for charms that may rest.</summary>
public static class DrawersBuilder
{
    public static GameObject Build()
    {
        var cabinet = new GameObject("Drawers").Solid(RoomPlan.Drawers.Size);
        cabinet.Part("Body", Surfaces.Boards, Body);
        cabinet.Part("Clutter", Surfaces.Worn, Clutter);
        for (var i = 0; i < 4; i++)
        {
            var drawer = cabinet.Anchor($"Drawer {i}", new(i % 2 * 1.6f - 0.8f, i < 2 ? 2.9f : 1.5f, -0.25f));
            drawer.Part("Box", Surfaces.Boards, Drawer);
            drawer.Part("Lining", Surfaces.Velvet, static mesh => mesh.Paint(Palette.Blood[1]).Box(new(0, 0.13f, 0), new(1.2f, 0.06f, 1.1f)));
            drawer.Anchor("Charm", new(0, 0.2f, 0));
            var index = i;
            drawer.Selectable(GuideType.drawer0 + i, () => GameplayMaster.FCall_DrawerOpenTry(index), block: RoomPlan.Drawer(i).Size);
        }
        cabinet.Part("Candles", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5])
            .Lathe(new(-1.25f, 5.12f, 0), [new(0.02f, 0), new(0.07f, 0.07f), new(0, 0.26f)], 5)
            .Lathe(new(-0.95f, 4.94f, 0.2f), [new(0.02f, 0), new(0.07f, 0.07f), new(0, 0.26f)], 5));
        cabinet.Halo(Palette.Brass[3] * 0.4f, new(-1.1f, 5.15f, -0.2f), 2.6f, 2.6f);
        cabinet.Lamp(Palette.Brass[4], 1.1f, 6, new(-0.6f, 5.6f, -1.5f));
        return cabinet;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[0], Palette.Brass[1]);
        foreach (var x in (ReadOnlySpan<float>)[-1.45f, 1.45f])
            mesh.Block(x, 0, -0.65f, 0.35f, 1.2f, 0.35f, 0.06f).Block(x, 0, 0.65f, 0.35f, 1.2f, 0.35f, 0.06f);
        // A frame of boards leaves the four openings free.
        mesh.Paint(Palette.Bone[0], Palette.Bone[1])
            .Box(new(0, 4.35f, 0), new(3.5f, 0.3f, 1.85f), 0.07f)
            .Box(new(0, 1.3f, 0), new(3.3f, 0.26f, 1.7f), 0.05f)
            .Box(new(0, 2.75f, 0), new(3.2f, 0.2f, 1.7f), 0.04f)
            .Box(new(0, 2.8f, 0), new(0.14f, 3, 1.7f), 0.03f)
            .Box(new(-1.6f, 2.8f, 0), new(0.14f, 3, 1.7f), 0.03f)
            .Box(new(1.6f, 2.8f, 0), new(0.14f, 3, 1.7f), 0.03f)
            .Box(new(0, 2.8f, 0.82f), new(3.2f, 3, 0.06f));
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.5f);
    }

    /// <summary>Candles, books, and a skull that somebody uses as a paperweight.</summary>
    private static void Clutter(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[2]).Cylinder(new(-1.25f, 4.5f, 0), 0.13f, 0.6f, 7).Cylinder(new(-0.95f, 4.5f, 0.2f), 0.12f, 0.42f, 7);
        mesh.Paint(Palette.Bone[2]).Ball(new(0.9f, 4.86f, 0), new Vector3(0.3f, 0.32f, 0.34f), 8).Box(new(0.9f, 4.6f, -0.14f), new(0.32f, 0.2f, 0.3f), 0.05f);
        mesh.Paint(Palette.Iron[0]).Box(new(0.78f, 4.84f, -0.3f), new(0.13f, 0.13f, 0.1f)).Box(new(1.02f, 4.84f, -0.3f), new(0.13f, 0.13f, 0.1f));
        mesh.Paint(Palette.Blood[1]).Box(new(0.1f, 4.56f, 0.1f), new(0.8f, 0.12f, 0.6f), 0.02f).Paint(Palette.Enamel[2]).Box(new(0.14f, 4.68f, 0.1f), new(0.7f, 0.12f, 0.55f), 0.02f);
        mesh.KeepFront();
    }

    /// <summary>Open above, so that a charm shows when the drawer is out.</summary>
    private static void Drawer(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[1], Palette.Brass[3]).Box(new(0, 0.57f, -0.62f), new(1.4f, 1.08f, 0.14f), 0.06f)
        .Paint(Palette.Brass[0], Palette.Brass[1]).Box(new(0, 0.07f, 0), new(1.3f, 0.08f, 1.2f))
        .Box(new(-0.63f, 0.4f, 0), new(0.06f, 0.7f, 1.2f)).Box(new(0.63f, 0.4f, 0), new(0.06f, 0.7f, 1.2f)).Box(new(0, 0.4f, 0.6f), new(1.3f, 0.7f, 0.06f))
        .Paint(Palette.Brass[3], Palette.Brass[5]).Tube([new(-0.25f, 0.5f, -0.68f), new(-0.2f, 0.46f, -0.82f), new(0.2f, 0.46f, -0.82f), new(0.25f, 0.5f, -0.68f)], 0.05f, 5)
        .Paint(Palette.Brass[4]).Box(new(0, 0.82f, -0.7f), new(0.2f, 0.26f, 0.05f), 0.02f).Paint(Palette.Iron[0]).Box(new(0, 0.8f, -0.73f), new(0.05f, 0.11f, 0.03f));
}
