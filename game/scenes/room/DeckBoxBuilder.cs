/*
 * Builds two separate trees: the altar with box, flames and light, which opens the deck box when
 * selected, and the doll, a torso with five anchors for bones. The altar's pieces are stacked by
 * plain numbers, so a change of one height has to be carried through to what stands above it, in
 * Build as well as in Altar.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The memory cards' box on its altar, and the doll that hangs above it.</summary>
public static class DeckBoxBuilder
{
    public static GameObject Build()
    {
        // The solid body ends at 3, close to the altar's top at 3.02, while the block for
        // selecting takes the full size from RoomPlan.
        var altar = new GameObject("Deck Box").Solid(RoomPlan.DeckBox.Size with { Y = 3 });
        altar.Part("Altar", Surfaces.Worn, Altar);
        altar.Part("Box", Surfaces.Worn, Box, new(0, 3.02f, 0));
        // Each flame starts 0.02 above its candle: the left candle ends at 3.02 + 0.38 = 3.4, the
        // right one at 3.02 + 0.3 = 3.32.
        altar.Part("Flames", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Holy[3])
            .Lathe(new(-0.54f, 3.42f, -0.4f), [new(0.02f, 0), new(0.06f, 0.06f), new(0, 0.22f)], 5)
            .Lathe(new(0.54f, 3.34f, -0.4f), [new(0.02f, 0), new(0.06f, 0.06f), new(0, 0.22f)], 5));
        altar.Halo(Palette.Holy[2] * 0.5f, new(0, 3.5f, -0.7f), 2.8f, 2.6f);
        altar.Lamp(Palette.Holy[3], 1f, 5, new(0, 4.2f, -1.1f));
        altar.Selectable(GuideType.deckBoxAltar, GameplayMaster.FCall_DeckBoxOpen, block: RoomPlan.DeckBox.Size);
        return altar;
    }

    /// <summary>A bare puppet; bones found in the run take the places of its limbs.</summary>
    public static GameObject BuildDoll()
    {
        var doll = new GameObject("Doll");
        doll.Part("Torso", Surfaces.Worn, Torso);
        // The index becomes the name, Bone 0 to Bone 4, so the order counts: the top, the two at
        // the sides, the two below.
        ReadOnlySpan<Vector3> places = [new(0, 2.75f, -0.3f), new(-0.72f, 1.9f, -0.25f), new(0.72f, 1.9f, -0.25f), new(-0.32f, 0.5f, -0.25f), new(0.32f, 0.5f, -0.25f)];
        for (var i = 0; i < places.Length; i++)
            doll.Anchor($"Bone {i}", places[i]);
        return doll;
    }

    private static void Altar(MeshBuilder mesh)
    {
        // The tops are at 0.3, 0.55, 2.55, 2.72 and 3.02; the shaft reaches 0.05 into the slab
        // that starts at 2.5. The last top carries the box and the candles.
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

    private static void Torso(MeshBuilder mesh)
    {
        // A board on the wall, a hook, strings, and a stitched body.
        mesh.Paint(Palette.Brass[0], Palette.Brass[2]).Box(new(0, 1.8f, 0.34f), new(1.7f, 3.5f, 0.1f), 0.04f);
        mesh.Paint(Palette.Iron[5]).Tube([new(0, 3.3f, 0.3f), new(0, 3.35f, -0.1f), new(0, 3.2f, -0.2f)], 0.05f, 5);
        mesh.Paint(Palette.Bone[2]).Tube([new(0, 3.25f, -0.15f), new(0, 2.3f, -0.05f)], 0.02f, 4).Tube([new(0, 3.25f, -0.15f), new(-0.6f, 2.1f, -0.05f)], 0.015f, 4).Tube([new(0, 3.25f, -0.15f), new(0.6f, 2.1f, -0.05f)], 0.015f, 4);
        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Lathe(new(0, 1.05f, 0.02f), [new(0.2f, 0), new(0.34f, 0.2f), new(0.26f, 0.6f), new(0.42f, 1.05f), new(0.14f, 1.25f)], 8);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            mesh.Ball(new(x * 0.5f, 2.12f, 0), 0.14f, 6).Ball(new(x * 0.22f, 0.98f, 0), 0.14f, 6);
        mesh.Paint(Palette.Blood[2]).Box(new(0, 1.75f, -0.33f), new(0.05f, 0.6f, 0.04f));
        // Stitches at 1.52, 1.67, 1.82 and 1.97, within the seam that runs from 1.45 to 2.05. They
        // keep its paint and sit 0.01 further to the front.
        for (var i = 0; i < 4; i++)
            mesh.Box(new(0, 1.52f + i * 0.15f, -0.34f), new(0.18f, 0.035f, 0.04f));
        mesh.KeepFront().Hollow(0.5f);
    }
}
