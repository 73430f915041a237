/*
 * Builds the exit: a fixed frame with its lit sign, a picture of the outside, and a door that
 * turns on an anchor of its own. The mesh methods draw round the middle of the doorway, and Build
 * shifts their parts so that the anchor becomes the hinge. DoorScript sits on that anchor, so
 * knocking and opening move leaf, back and wheel together while the frame stays. It also gets the
 * outside picture, which it hides in Start and shows when the door stands open.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>The only way out, as far as anybody knows.</summary>
public static class DoorBuilder
{
    /// <summary>
    /// Half the width of the doorway: the posts are 0.5 wide round X -1.75 and 1.75, so their inner
    /// edges lie at -1.5 and 1.5.
    /// </summary>
    private const float Hinge = 1.5f;

    public static GameObject Build()
    {
        var frame = new GameObject("Exit");
        frame.Part("Frame", Surfaces.Worn, Frame);
        frame.Part("Sign", Surfaces.Sign(Textures.ExitSign), static mesh => mesh.Panel(Vector3.Zero, 1.9f, 0.72f), new(0, 8.7f, -0.32f));
        frame.Halo(Palette.Blood[3] * 0.3f, new(0, 8.5f, -0.6f), 5, 3);
        frame.Lamp(Palette.Blood[3], 1.1f, 6.5f, new(0, 7.9f, -1.7f));

        // Lies 0.01 in front of the black panel that Frame draws in the same size; on one plane
        // the two would flicker. Halo and lamp are its children and go dark with it.
        var outside = frame.Part("Outside", Surfaces.Sign(Textures.Outside), static mesh => mesh.Panel(Vector3.Zero, 3, 7.6f), new(0, 3.9f, -0.02f));
        outside.Halo(Palette.Water[3] * 0.16f, new(0, -0.6f, -0.5f), 8, 10);
        outside.Lamp(Palette.Water[3], 1.4f, 11, new(0, -1.6f, -1.8f));

        // It turns round its hinge, and stands out from the frame: deeper in, its outline would vanish behind a post for whoever looks aslant.
        var door = frame.Anchor("Porta", new(Hinge, 0, -0.14f));
        // Undoes the anchor's offset, so the leaf is centred in the doorway while closed.
        door.Part("Leaf", Surfaces.Worn, Leaf, new(-Hinge, 0, 0));
        door.Part("Other Side", Surfaces.Worn, OtherSide, new(-Hinge, 0, 0));
        door.Part("Wheel", Surfaces.Worn, Wheel, new(0.55f - Hinge, 4.1f, -0.42f));
        door.Selectable(GuideType.door_Lock, GameplayMaster.FCall_DoorOpenTry, block: RoomPlan.Door.Size);
        // The collider comes with the Selectable call and is centred on the hinge, so this must
        // follow it. The shift brings the collider back over the doorway.
        door.Get<BoxCollider>()!.Center -= new Vector3(Hinge, 0, 0);
        door.Add(new DoorScript { outside = outside });
        return frame;
    }

    private static void Frame(MeshBuilder mesh)
    {
        // The sill ends at 0.2 and the lintel begins at 7.675; the leaf, from 0.2 to 7.62, fits
        // between them.
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(-1.75f, 3.9f, 0.05f), new(0.5f, 7.8f, 0.5f), 0.09f).Box(new(1.75f, 3.9f, 0.05f), new(0.5f, 7.8f, 0.5f), 0.09f)
            .Box(new(0, 7.95f, 0), new(4, 0.55f, 0.7f), 0.1f).Box(new(0, 0.1f, -0.1f), new(3.2f, 0.2f, 0.7f), 0.05f);
        mesh.Paint(Palette.Iron[2]).Box(new(0, 8.7f, -0.14f), new(2.1f, 0.9f, 0.32f), 0.05f);
        mesh.Studs(new(-1.75f, 0.6f, -0.21f), new(-1.75f, 7.3f, -0.21f), 9, 0.09f).Studs(new(1.75f, 0.6f, -0.21f), new(1.75f, 7.3f, -0.21f), 9, 0.09f);
        // The wall must not be seen beside the leaf.
        mesh.Paint(Palette.Iron[0]).Panel(new(0, 3.9f, -0.01f), 3, 7.6f);
        mesh.KeepFront().Hollow().Fade(0, 3, 0.4f);
    }

    private static void Leaf(MeshBuilder mesh)
    {
        // Its outline shows between leaf and frame.
        mesh.Paint(Palette.Blood[1], Palette.Blood[2]).Box(new(0, 3.91f, 0), new(2.86f, 7.42f, 0.3f), 0.08f);
        mesh.Paint(Palette.Blood[2], Palette.Blood[3]);
        // Panels centred at 1.45, 3.95 and 6.45. The iron bars at 2.7 and 5.2 lie halfway between
        // them and cover the joints.
        for (var i = 0; i < 3; i++)
            mesh.Box(new(0, 1.45f + i * 2.5f, -0.14f), new(2.3f, 1.85f, 0.16f), 0.1f);
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Box(new(0, 2.7f, -0.2f), new(2.95f, 0.3f, 0.18f), 0.05f).Box(new(0, 5.2f, -0.2f), new(2.95f, 0.3f, 0.18f), 0.05f);
        mesh.Studs(new(-1.3f, 2.7f, -0.3f), new(1.3f, 2.7f, -0.3f), 7, 0.07f).Studs(new(-1.3f, 5.2f, -0.3f), new(1.3f, 5.2f, -0.3f), 7, 0.07f);
        // A peephole, shut from the other side.
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 6.55f, -0.24f), new(1.2f, 0.5f, 0.14f), 0.05f).Paint(Palette.Iron[0]).Box(new(0, 6.55f, -0.32f), new(0.95f, 0.14f, 0.04f));
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Box(new(-0.95f, 4, -0.26f), new(0.5f, 0.9f, 0.12f), 0.05f).Paint(Palette.Iron[0]).Box(new(-0.95f, 3.9f, -0.33f), new(0.1f, 0.3f, 0.04f)).Box(new(-0.95f, 4.08f, -0.33f), new(0.18f, 0.16f, 0.04f));
        mesh.KeepFront().Hollow().Fade(0, 3, 0.4f);
    }

    /// <summary>Nobody in the room sees it before the door opens. Somebody has knocked there often. It fills the leaf, which has no back.</summary>
    private static void OtherSide(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).Box(new(0, 3.91f, 0.03f), new(2.82f, 7.38f, 0.22f), 0.03f);
        // The bars reach back to 0.21, past the leaf's own back at 0.15, and so stand out from it.
        foreach (var y in (ReadOnlySpan<float>)[1.2f, 3.95f, 6.7f])
            mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Box(new(0, y, 0.17f), new(2.76f, 0.34f, 0.08f), 0.03f);
        mesh.Paint(Palette.Iron[6]).Box(new(0.1f, 5.5f, 0.145f), new(0.7f, 0.5f, 0.02f));
        mesh.Fade(0, 3, 0.4f);
    }

    private static void Wheel(MeshBuilder mesh)
    {
        // A ring lies flat when drawn, so it is tipped by 90 degrees to face the room.
        mesh.Paint(Palette.Iron[5]).At(Vector3.Zero, new(90, 0, 0)).Ring(Vector3.Zero, 0.62f, 0.09f, 12, 5).Cylinder(new(0, -0.1f, 0), 0.16f, 0.36f, 8, 0.04f);
        // Three bars through the centre make six spokes. Each is 1.2 long and ends at 0.6, inside
        // the ring's radius of 0.62.
        for (var i = 0; i < 3; i++)
            mesh.At(Vector3.Zero, new(0, 0, i * 60)).Box(Vector3.Zero, new(1.2f, 0.11f, 0.08f));
        mesh.At(Vector3.Zero);
    }
}
