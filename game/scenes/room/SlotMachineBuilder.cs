/*
 * Builds the slot machine's cabinet as a tree of named mesh parts under one solid root, then adds
 * a halo and a lamp. Build hands Part a method or short lambda that draws the shape; parts given a
 * position are drawn round their own origin, the others straight in machine space. The front faces
 * -z, while the Profile outlines count depth towards the front as positive. SlotScreenBuilder
 * calls Build, finds Body, Lever and Red Button by name and places its canvas from Screen, so
 * those names and that point are shared.
 */
namespace Quarnvale;

/// <summary>The heart of the room: blood red, brass, and never quite switched off.</summary>
public static class SlotMachineBuilder
{
    /// <summary>Middle and size of the reel screen, in the machine's own space.</summary>
    public static readonly Vector3 Screen = new(0, 5.65f, -0.97f);
    /// <summary>
    /// The canvas in SlotScreenBuilder is 2.4 by 1.6 at scale 1.25, which gives exactly this 3 by
    /// 2; change them together.
    /// </summary>
    public static readonly Vector2 ScreenSize = new(3, 2);

    /// <summary>Middle and size of the text strip over the reels.</summary>
    public static readonly Vector3 TopScreen = new(0, 7.95f, -1.25f);
    public static readonly Vector2 TopScreenSize = new(3.2f, 0.8f);

    public static GameObject Build()
    {
        var machine = new GameObject("Slot Machine").Solid(RoomPlan.SlotMachine.Size);
        machine.Part("Body", Surfaces.Worn, Body);
        machine.Part("Bulbs", Surfaces.Glowing, Bulbs);
        // Drawn round zero and then moved to Screen. Its z of -0.97 is 0.07 in front of the body's
        // face at depth 0.9, which would otherwise swallow it.
        machine.Part("Screen", Surfaces.Sign(Textures.Reels), static mesh => mesh.Panel(Vector3.Zero, ScreenSize.X, ScreenSize.Y), Screen);
        machine.Part("Top Screen", Surfaces.Sign(Textures.SevenSign), static mesh => mesh.Panel(Vector3.Zero, TopScreenSize.X, TopScreenSize.Y), TopScreen);
        machine.Part("Coin Plate", Surfaces.Worn, CoinPlate, new(0, 2.2f, -1.3f));
        // The deck slopes from depth 1.45 at height 3.55 to depth 0.9 at height 4.15, so at depth
        // 1.2 its surface lies at about 3.82, the height used here.
        machine.Part("Red Button", Surfaces.Worn, RedButton, new(1.35f, 3.82f, -1.2f));

        // The part's origin is the pivot in the middle of the bearing, so turning the part swings
        // the lever about it.
        var lever = machine.Part("Lever", Surfaces.Worn, Lever, new(2.62f, 4.3f, -0.35f));
        // A child of the lever, so it follows the swing. With radius 0.34 round height 2.35 it
        // swallows the end of the rod at 2.1.
        lever.Part("Knob", Surfaces.Worn, static mesh => mesh.Paint(Palette.Blood[3]).Ball(Vector3.Zero, 0.34f, 10), new(0, 2.35f, -0.25f));

        machine.Halo(Palette.Brass[3] * 0.35f, new(0, 5.9f, -1.45f), 7, 6.5f);
        machine.Lamp(Palette.Brass[4], 1.5f, 9, new(0, 6.6f, -3));
        return machine;
    }

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3]).Block(0, 0, 0, 4.7f, 0.45f, 2.9f, 0.08f);
        // The pairs are depth and height, from the foot up the front and over the top. The upright
        // stretch at depth 0.9, from 4.15 to 7.15, carries the reel screen, which spans 4.65 to
        // 6.65; the one at 1.15 carries the top screen.
        mesh.Paint(Palette.Blood[2], Palette.Blood[3]).Profile(0, 4.1f, 0.1f,
            new(-1.4f, 0.45f), new(1.1f, 0.45f), new(1.1f, 2.9f), new(1.45f, 3.25f), new(1.45f, 3.55f), new(0.9f, 4.15f),
            new(0.9f, 7.15f), new(1.15f, 7.35f), new(1.15f, 8.55f), new(0.7f, 8.9f), new(-1.4f, 8.9f));
        // Brass cheeks stand out a little on both sides.
        foreach (var x in (ReadOnlySpan<float>)[-2.17f, 2.17f])
            mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Profile(x, 0.28f, 0.07f,
                new(-1.45f, 0.45f), new(1.25f, 0.45f), new(1.25f, 2.8f), new(1.6f, 3.2f), new(1.6f, 3.65f), new(1.08f, 4.2f),
                new(1.08f, 7.05f), new(1.33f, 7.3f), new(1.33f, 8.6f), new(0.85f, 9.05f), new(-1.45f, 9.05f));

        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Frame(Screen, ScreenSize.X, ScreenSize.Y, 0.2f, 0.24f, 0.06f);
        // Dark backing, slightly larger than the screen. Its front face is at z -0.96, 0.01 behind
        // the panel, so the two don't share a plane and flicker.
        mesh.Paint(Palette.Iron[1]).Box(Screen + new Vector3(0, 0, 0.06f), new(3.05f, 2.05f, 0.1f));
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Frame(TopScreen, TopScreenSize.X, TopScreenSize.Y, 0.14f, 0.22f, 0.05f);

        // The belly: a velvet-dark field with a brass thrisk.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Frame(new(0, 1.15f, -1.13f), 3.1f, 1, 0.12f, 0.16f);
        mesh.Paint(Palette.Blood[0]).Box(new(0, 1.15f, -1.1f), new(3.1f, 1, 0.06f));
        // Paint stays in force until the next call, so this one colours the three leaves drawn in
        // the loop.
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]);
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-0.3f, 18), (0, 0), (0.3f, -18)])
            mesh.At(new(x, 0.75f, -1.17f), new(0, 0, lean)).Extrude([new(-0.09f, 0), new(0.09f, 0), new(0.13f, 0.45f), new(0, 0.85f), new(-0.13f, 0.45f)], 0.1f, 0.03f);
        // At also stays in force; without the reset to zero the ball would inherit the place and
        // lean of the last leaf.
        mesh.At(Vector3.Zero).Paint(Palette.Bone[2]).Ball(new(0, 0.85f, -1.22f), 0.14f, 8);

        // The control deck, with a row of worn keys.
        for (var key = 0; key < 5; key++)
            mesh.At(new(-1.5f + key * 0.48f, 3.86f, -1.2f), new(-47, 0, 0)).Paint(key == 0 ? Palette.Brass[4] : Palette.Bone[2])
                .Box(Vector3.Zero, new(0.36f, 0.16f, 0.3f), 0.05f);
        mesh.At(Vector3.Zero);

        // The crown.
        mesh.Paint(Palette.Brass[2], Palette.Brass[4]).At(new(0, 8.95f, -0.4f)).Extrude(
            [new(-1.7f, 0), new(1.7f, 0), new(1.25f, 0.42f), new(0.55f, 0.5f), new(0, 0.95f), new(-0.55f, 0.5f), new(-1.25f, 0.42f)], 0.6f, 0.08f).At(Vector3.Zero);
        // The studs run up the strip between the screen frame and the cheeks, and take the brass
        // set for the crown.
        mesh.Studs(new(-1.9f, 4.35f, -0.92f), new(-1.9f, 6.95f, -0.92f), 6).Studs(new(1.9f, 4.35f, -0.92f), new(1.9f, 6.95f, -0.92f), 6);
        // The lever's bearing.
        mesh.Paint(Palette.Iron[4]).Box(new(2.45f, 4.3f, -0.35f), new(0.35f, 1.1f, 1), 0.1f);
        // Comes after the last shape, so that the whole cabinet is in the mesh when these passes
        // run.
        mesh.KeepFront().Hollow().Fade(0, 3, 0.5f);
    }

    private static void Bulbs(MeshBuilder mesh)
    {
        // Nine bulbs from x -1.76 to 1.76, in two rows 0.71 above and below the middle of the top
        // screen at 7.95. Even ones are bright, odd ones dull.
        for (var i = 0; i < 9; i++)
        {
            mesh.Paint(i % 2 == 0 ? Palette.Brass[5] : Palette.Brass[3]);
            mesh.Ball(new(-1.76f + i * 0.44f, 8.66f, -1.2f), 0.1f, 6);
            mesh.Ball(new(-1.76f + i * 0.44f, 7.24f, -1.2f), 0.1f, 6);
        }
        // Six bulbs up each brass cheek, from 4.6 to 6.8, with the bright and dull order the other
        // way round from the rows above.
        for (var i = 0; i < 6; i++)
        {
            mesh.Paint(i % 2 == 0 ? Palette.Brass[3] : Palette.Brass[5]);
            mesh.Ball(new(-2.17f, 4.6f + i * 0.44f, -1.12f), 0.09f, 6).Ball(new(2.17f, 4.6f + i * 0.44f, -1.12f), 0.09f, 6);
        }
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.3f, 9.16f), (-0.75f, 9.26f), (0.75f, 9.26f), (1.3f, 9.16f)])
            mesh.Paint(Palette.Brass[5]).Ball(new(x, y, -0.74f), 0.1f, 6);
        mesh.Paint(Palette.Blood[3]).Ball(new(0, 9.45f, -0.74f), 0.2f, 8).Gleam().KeepFront();
    }

    private static void CoinPlate(MeshBuilder mesh)
    {
        // Lands at z -1.08 in machine space and is 0.1 deep, so it straddles the cabinet's front
        // at -1.1 and shows 0.03 of itself.
        mesh.Paint(Palette.Iron[0]).Box(new(0, 0.35f, 0.22f), new(2.2f, 0.7f, 0.1f));
        mesh.Paint(Palette.Brass[3], Palette.Brass[5])
            .Box(new(0, -0.06f, -0.15f), new(2.6f, 0.12f, 0.9f), 0.04f)
            .Box(new(0, 0.08f, -0.58f), new(2.6f, 0.34f, 0.12f), 0.04f)
            .Box(new(-1.27f, 0.12f, -0.15f), new(0.12f, 0.42f, 0.9f), 0.04f)
            .Box(new(1.27f, 0.12f, -0.15f), new(0.12f, 0.42f, 0.9f), 0.04f);
    }

    /// <summary>
    /// Tilted by 47 degrees to lie flat on the deck, which rises 0.6 over a depth of 0.55, and the
    /// keys use the same angle. The red cap starts at 0.12, on top of its iron base.
    /// </summary>
    private static void RedButton(MeshBuilder mesh) => mesh.At(Vector3.Zero, new(-47, 0, 0))
        .Paint(Palette.Iron[4]).Cylinder(Vector3.Zero, 0.36f, 0.12f, 10, 0.04f)
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.12f, 0), 0.26f, 0.16f, 10, 0.06f);

    /// <summary>
    /// The hub is turned on its side and starts at -0.16 with length 0.32, which centres it on the
    /// pivot. The tilt must be dropped before the rod is drawn, or the rod would lie down too.
    /// </summary>
    private static void Lever(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[5]).At(Vector3.Zero, new(0, 0, 90)).Cylinder(new(0, -0.16f, 0), 0.34f, 0.32f, 10, 0.05f).At(Vector3.Zero)
        .Paint(Palette.Iron[6]).Tube([Vector3.Zero, new(0, 1.2f, -0.05f), new(0, 2.1f, -0.22f)], 0.1f, 6, 0.08f);
}
