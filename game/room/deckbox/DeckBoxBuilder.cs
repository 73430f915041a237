using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The memory cards' box on its altar.</summary>
public static class DeckBoxBuilder
{
    public static GameObject Build()
    {
        var altar = new GameObject("Deck Box").Solid(RoomPlan.DeckBox.Size with { Y = 3 });
        altar.Part("Altar", Surfaces.Worn, Altar);
        altar.Part("Box", Surfaces.Worn, Box, new(0, 3.02f, 0));
        altar.Part("Flames", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Holy[3])
            .Lathe(new(-0.54f, 3.42f, -0.4f), [new(0.02f, 0), new(0.06f, 0.06f), new(0, 0.22f)], 5)
            .Lathe(new(0.54f, 3.34f, -0.4f), [new(0.02f, 0), new(0.06f, 0.06f), new(0, 0.22f)], 5));
        altar.Halo(Palette.Holy[2] * 0.5f, new(0, 3.5f, -0.7f), 2.8f, 2.6f);
        altar.Lamp(Palette.Holy[3], 1f, 5, new(0, 4.2f, -1.1f));
        altar.Selectable(GuideType.deckBoxAltar, GameplayMaster.FCall_DeckBoxOpen, block: RoomPlan.DeckBox.Size);
        return altar;
    }

    private static void Altar(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Block(0, 0, 0, 1.4f, 0.3f, 1.4f, 0.06f).Block(0, 0.3f, 0, 1.15f, 0.25f, 1.15f, 0.06f)
            .Block(0, 0.55f, 0, 0.8f, 2, 0.8f, 0.1f).Block(0, 2.5f, 0, 1.1f, 0.22f, 1.1f, 0.06f).Block(0, 2.72f, 0, 1.4f, 0.3f, 1.4f, 0.07f);
        mesh.Paint(Palette.Holy[2]).Box(new(0, 2.55f, -0.62f), new(0.5f, 0.95f, 0.05f)).Paint(Palette.Brass[4]).Box(new(0, 2.12f, -0.65f), new(0.5f, 0.08f, 0.04f));
        mesh.Paint(Palette.Bone[2]).Cylinder(new(-0.54f, 3.02f, -0.4f), 0.09f, 0.38f, 6).Cylinder(new(0.54f, 3.02f, -0.4f), 0.09f, 0.3f, 6);
        mesh.KeepFront().Hollow().Fade(0, 2, 0.45f);
    }

    private static void Box(MeshBuilder mesh) => mesh
        .Paint(Palette.Holy[1], Palette.Holy[3]).Block(0, 0, 0, 0.72f, 0.62f, 0.5f, 0.05f)
        .Paint(Palette.Holy[2], Palette.Holy[3]).Block(0, 0.62f, 0, 0.78f, 0.28f, 0.56f, 0.06f)
        .Paint(Palette.Brass[4], Palette.Brass[5]).Box(new(0, 0.58f, -0.28f), new(0.18f, 0.24f, 0.06f), 0.02f)
        .Box(new(-0.3f, 0.46f, -0.01f), new(0.07f, 0.9f, 0.57f)).Box(new(0.3f, 0.46f, -0.01f), new(0.07f, 0.9f, 0.57f));
}
