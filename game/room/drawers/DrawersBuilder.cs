/*
 * Builds the cabinet as a tree of objects and gives DrawersScript the parts that it moves, shows
 * and hides. Build makes the body and the script with empty arrays, AddDrawer fills one slot of
 * each array per drawer, and the script is attached only when all are full. Inside a drawer the
 * order of anchors matters: Rails turns the axes, Slide is what moves, and Box turns them back for
 * the shapes. Swarm makes the flies that Buzz moves by their child index.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Four deep drawers that lock, for charms that may rest.</summary>
public static class DrawersBuilder
{
    /// <summary>
    /// Swarm makes this many children and Buzz asks for the same number, so both must go by this
    /// constant.
    /// </summary>
    private const int Flies = 5;
    /// <summary>
    /// Length of the looping clip in seconds; Buzz divides by it to get one full turn per clip.
    /// </summary>
    private const float FliesRound = 4;

    /// <summary>Of the key, in its lock and before it.</summary>
    private const float KeySize = 0.62f;

    /// <summary>Charms lean back, so that whoever looks in from above sees their fronts.</summary>
    private const float CharmTilt = 58;

    /// <summary>
    /// In the axes of the box, where -z is the front: a little before the middle, above the lining.
    /// </summary>
    private static readonly Vector3 PlaceOfCharm = new(0, 0.3f, -0.24f);

    /// <summary>
    /// In the axes of the box. Lock draws the hole here and Key takes its own place from it, so
    /// both follow when this moves.
    /// </summary>
    private static readonly Vector3 Keyhole = new(0, 0.8f, -0.73f);

    public static GameObject Build()
    {
        var cabinet = new GameObject("Drawers").Solid(RoomPlan.Drawers.Size);
        cabinet.Part("Body", Surfaces.Boards, Body);
        cabinet.Part("Clutter", Surfaces.Worn, Clutter);
        cabinet.Part("Candles", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5])
            .Lathe(new(-1.25f, 5.12f, 0), [new(0.02f, 0), new(0.07f, 0.07f), new(0, 0.26f)], 5)
            .Lathe(new(-0.95f, 4.94f, 0.2f), [new(0.02f, 0), new(0.07f, 0.07f), new(0, 0.26f)], 5));
        cabinet.Halo(Palette.Brass[3] * 0.4f, new(-1.1f, 5.15f, -0.2f), 2.6f, 2.6f);
        cabinet.Lamp(Palette.Brass[4], 1.1f, 6, new(-0.6f, 5.6f, -1.5f));

        // The script's loops run to the same constant, so the arrays fit them.
        const int count = DrawersScript.MAX_DRAWERS;
        var drawers = new DrawersScript
        {
            drawerTransforms = new Transform[count],
            keyTransforms = new Transform[count],
            keyMeshRenderers = new MeshRenderer[count],
            normalDrawerHolders = new GameObject[count],
            fliesDrawerHolders = new GameObject[count],
            fliesObjects = new GameObject[count],
            drawerLamps = new GameObject[count],
        };
        // Index i means the same drawer in every array, in the guide types and in the script's own
        // records.
        for (var i = 0; i < count; i++)
            AddDrawer(cabinet, drawers, i);
        // Rattling is heard from the fronts: from the cabinet's foot it wouldn't reach the middle of the room.
        cabinet.Anchor("Fronts", new(0, 2.9f, -0.9f)).Add(drawers);
        return cabinet;
    }

    private static void AddDrawer(GameObject cabinet, DrawersScript drawers, int index)
    {
        var drawer = cabinet.Anchor($"Drawer {index}", RoomPlan.InCabinet(index));
        // Counts on the guide types of the drawers being consecutive: drawer 2 gets drawer0 + 2.
        // The lambda captures the parameter, which is separate for each call, so each drawer opens
        // itself.
        drawer.Selectable(GuideType.drawer0 + index, () => GameplayMaster.FCall_DrawerOpenTry(index), block: RoomPlan.Drawer(index).Size);

        // Drawers and keys move out along +z, and the front of everything in the room looks to -z.
        var slide = drawer.Anchor("Rails", Vector3.Zero, new(0, 180, 0)).Anchor("Slide", Vector3.Zero);
        // The half turn sits in Rails, so the slide starts unturned at 0 and a growing local z
        // takes it out of the cabinet.
        drawers.drawerTransforms[index] = slide.Transform;
        // The key hangs on the slide, so it travels with the drawer and shares its direction of
        // movement.
        drawers.keyTransforms[index] = Key(slide, out drawers.keyMeshRenderers[index]);

        // A second half turn cancels that of Rails, so the shapes inside can be drawn with their
        // front at -z like the rest.
        var box = slide.Anchor("Box", Vector3.Zero, new(0, 180, 0));
        box.Part("Tray", Surfaces.Boards, Tray);
        box.Part("Lining", Surfaces.Velvet, static mesh => mesh.Paint(Palette.Water[0]).Box(new(0, 0.13f, 0), new(1.2f, 0.06f, 1.1f)));
        // Both fronts are built in the same place and the spoiled one is hidden at first; they
        // must not be shown together, or they would run through each other.
        drawers.normalDrawerHolders[index] = box.Part("Front", Surfaces.Boards, Front);
        drawers.fliesDrawerHolders[index] = box.Part("Spoiled Front", Surfaces.Boards, SpoiledFront);
        drawers.fliesDrawerHolders[index].SetActive(false);
        box.Anchor("Charm", PlaceOfCharm, new(CharmTilt, 0, 0));
        drawers.drawerLamps[index] = box.Lamp(Palette.Brass[5], 1.6f, 3, new(0, 1.5f, -0.35f)).GameObject;
        drawers.drawerLamps[index].SetActive(false);

        // The lining is centred on 0.13 and 0.06 thick, so its top, where the finds lie, is at
        // 0.16.
        var finds = DrawerFinds.AddTo(box.Anchor("Finds", new(0, 0.16f, 0.1f)));
        // The script has four fields here instead of an array. EasterEggsOf reads them by the same
        // mapping, its default included, so change both together.
        switch (index)
        {
            case 0: drawers.easterEggs_Drawer0 = finds; break;
            case 1: drawers.easterEggs_Drawer1 = finds; break;
            case 2: drawers.easterEggs_Drawer2 = finds; break;
            default: drawers.easterEggs_Drawer3 = finds; break;
        }

        // Not in the drawer, whose outline would catch them.
        drawers.fliesObjects[index] = Swarm(cabinet.Anchor($"Flies {index}", RoomPlan.InCabinet(index) + new Vector3(0, 0.6f, -0.95f)));
    }

    /// <summary>Its bit points along its own x, which the yaw turns towards the lock: so the x angle turns the key in it.</summary>
    private static Transform Key(GameObject slide, out MeshRenderer renderer)
    {
        // The slide is turned by half, so x changes its sign against the box, where Keyhole is
        // measured. The key waits at the outer position that the script's flight starts from.
        var key = slide.Anchor("Key", new(-Keyhole.X, Keyhole.Y, DrawersScript.KEY_OUT_Z_POS), new(0, 90, 0));
        var model = key.Part("Model", Surfaces.Worn, KeyModels.DrawerKey);
        (model.Transform.LocalEulerAngles, model.Transform.LocalScale) = (new(0, 0, 90), new(KeySize));
        // Handed out separately so that ShowKeys can make the key invisible while its object stays
        // active.
        renderer = model.Get<MeshRenderer>()!;
        key.SetActive(false);
        return key.Transform;
    }

    /// <summary>
    /// The outer object is the one that is switched on and off; the inner one carries the animator
    /// and has nothing but flies as children, as Buzz expects.
    /// </summary>
    private static GameObject Swarm(GameObject flies)
    {
        var swarm = flies.Anchor("Swarm", Vector3.Zero);
        for (var i = 0; i < Flies; i++)
            swarm.Part("Fly", Surfaces.Worn, Fly);
        swarm.Add(new Animator()).Add(new("Buzz", FliesRound, Buzz, Loop: true));
        flies.SetActive(false);
        return flies;
    }

    /// <summary>Each on a path of its own, that closes when the clip does.</summary>
    private static void Buzz(GameObject swarm, float time)
    {
        // Runs from 0 to 360 degrees over one clip.
        var turn = 360 * time / FliesRound;
        for (var i = 0; i < Flies; i++)
        {
            var fly = swarm.Transform.Child(i);
            // Shifts each fly along its path: 0, 73, 146, 219 and 292 degrees.
            var start = 73 * i;
            // Every factor before turn is a whole number, so at 360 degrees all sines are back
            // where they began and the loop doesn't jump. Fly 1, for example, makes 3 slow rounds
            // in x, 2 in y and 2 in z. A factor such as 2.5 would break this.
            var position = new Vector3(
                0.55f * Util.AngleSin((2 + i % 2) * turn + start) + 0.08f * Util.AngleSin(17 * turn + start),
                0.38f * Util.AngleSin((3 - i % 3) * turn + 2 * start) + 0.07f * Util.AngleSin(13 * turn),
                0.22f * Util.AngleSin((1 + i % 3) * turn + 3 * start));
            // Must come before the position is set: the old x is still in the transform, and
            // comparing it with the new one tells which way the fly is heading.
            fly.LocalEulerAngles = new(0, position.X > fly.LocalPosition.X ? 90 : -90, 25 * Util.AngleSin(11 * turn + start));
            fly.LocalPosition = position;
        }
    }

    private static void Fly(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[0], Palette.Enamel[2]).Ball(Vector3.Zero, new Vector3(0.035f, 0.033f, 0.055f), 6)
        .Paint(Palette.Blood[2]).Ball(new(0, 0.008f, 0.052f), 0.02f, 5)
        .Paint(Palette.Iron[4]).Box(new(-0.05f, 0.032f, -0.018f), new(0.06f, 0.004f, 0.04f)).Box(new(0.05f, 0.032f, -0.018f), new(0.06f, 0.004f, 0.04f));

    private static void Body(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[0], Palette.Brass[1]);
        // A front and a back leg per side. They end at 1.2, inside the lowest board, which starts
        // at 1.17.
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
            .Box(new(0, 2.8f, 0.82f), new(3.2f, 3, 0.06f))
            // Behind the upper edge of the fronts, so low that nothing looks out of a shut drawer, even when it rattles.
            .Box(new(0, 2.53f, -0.76f), new(3.2f, 0.32f, 0.05f)).Box(new(0, 4.04f, -0.76f), new(3.2f, 0.38f, 0.05f));
        mesh.KeepFront().Hollow().Fade(0, 2.5f, 0.5f);
    }

    /// <summary>Candles, books, and a skull that somebody uses as a paperweight.</summary>
    private static void Clutter(MeshBuilder mesh)
    {
        // The candles stand on the top board, at 4.35 + 0.15 = 4.5, and end at 5.1 and 4.92. The
        // flames in Build start 0.02 above these heights, so move them together.
        mesh.Paint(Palette.Bone[2]).Cylinder(new(-1.25f, 4.5f, 0), 0.13f, 0.6f, 7).Cylinder(new(-0.95f, 4.5f, 0.2f), 0.12f, 0.42f, 7);
        mesh.Paint(Palette.Bone[2]).Ball(new(0.9f, 4.86f, 0), new Vector3(0.3f, 0.32f, 0.34f), 8).Box(new(0.9f, 4.6f, -0.14f), new(0.32f, 0.2f, 0.3f), 0.05f);
        mesh.Paint(Palette.Iron[0]).Box(new(0.78f, 4.84f, -0.3f), new(0.13f, 0.13f, 0.1f)).Box(new(1.02f, 4.84f, -0.3f), new(0.13f, 0.13f, 0.1f));
        // The lower book ends at 4.62, just where the upper one begins.
        mesh.Paint(Palette.Blood[1]).Box(new(0.1f, 4.56f, 0.1f), new(0.8f, 0.12f, 0.6f), 0.02f).Paint(Palette.Enamel[2]).Box(new(0.14f, 4.68f, 0.1f), new(0.7f, 0.12f, 0.55f), 0.02f);
        mesh.KeepFront();
    }

    /// <summary>Open above, so that a charm shows when the drawer is out.</summary>
    private static void Tray(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[0], Palette.Brass[1]).Box(new(0, 0.07f, 0), new(1.3f, 0.08f, 1.2f))
        .Box(new(-0.63f, 0.4f, 0), new(0.06f, 0.7f, 1.2f)).Box(new(0.63f, 0.4f, 0), new(0.06f, 0.7f, 1.2f)).Box(new(0, 0.4f, 0.6f), new(1.3f, 0.7f, 0.06f));

    private static void Front(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Box(new(0, 0.57f, -0.62f), new(1.4f, 1.08f, 0.14f), 0.06f);
        // The handle begins and ends at z = -0.68, inside the board whose face is at -0.69, and
        // bows out to -0.82 between.
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]).Tube([new(-0.25f, 0.5f, -0.68f), new(-0.2f, 0.46f, -0.82f), new(0.2f, 0.46f, -0.82f), new(0.25f, 0.5f, -0.68f)], 0.05f, 5);
        Lock(mesh, Palette.Brass[4]);
    }

    /// <summary>Mould has split the wood, something has run out of the lock, and the handle is a bone.</summary>
    private static void SpoiledFront(MeshBuilder mesh)
    {
        // Centre, width and tilt in degrees. Before tilting, the first board ends at x = -0.25 and
        // the second starts at -0.22, which leaves a split of 0.03.
        ReadOnlySpan<(float X, float Width, float Tilt)> boards = [(-0.47f, 0.44f, 1.5f), (0.01f, 0.46f, -1), (0.48f, 0.42f, 2.5f)];
        foreach (var (x, width, tilt) in boards)
            mesh.At(new(x, 0.57f, -0.62f), new(0, 0, tilt)).Paint(Palette.Enamel[1], Palette.Enamel[3]).Box(Vector3.Zero, new(width, 1.06f, 0.13f), 0.05f);
        // The frame is put back first, or the rest would keep the tilt of the last board. The dark
        // panel lies behind and shows through the splits.
        mesh.At(Vector3.Zero).Paint(Palette.Iron[0]).Box(new(0, 0.57f, -0.57f), new(1.32f, 1, 0.06f));

        mesh.Paint(Palette.Enamel[3], Palette.Enamel[4]);
        // X and Y are the place of a spot, but Z is its size; all of them sit at the same depth.
        ReadOnlySpan<Vector3> mould = [new(-0.6f, 0.95f, 0.1f), new(-0.48f, 1.02f, 0.07f), new(0.55f, 0.16f, 0.12f), new(0.42f, 0.1f, 0.07f), new(-0.35f, 0.2f, 0.06f), new(0.62f, 0.78f, 0.06f)];
        foreach (var spot in mould)
            mesh.Ball(new(spot.X, spot.Y, -0.68f), new Vector3(spot.Z, spot.Z * 0.8f, 0.04f), 6);

        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Tube([new(-0.27f, 0.44f, -0.79f), new(0.27f, 0.47f, -0.79f)], 0.05f, 6);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            mesh.Ball(new(0.29f * side, 0.5f, -0.79f), 0.07f, 6).Ball(new(0.3f * side, 0.41f, -0.79f), 0.065f, 6);

        // The same place as on the sound front, so the key fits whichever front is shown.
        Lock(mesh, Palette.Brass[2]);
        mesh.Paint(Palette.Blood[0], Palette.Blood[1]).Box(new(0, 0.66f, -0.735f), new(0.05f, 0.2f, 0.02f)).Box(new(-0.05f, 0.32f, -0.7f), new(0.04f, 0.5f, 0.02f)).Box(new(0.03f, 0.42f, -0.7f), new(0.05f, 0.36f, 0.02f));
    }

    /// <summary>
    /// The hole reaches to z = -0.745 and the plate to -0.725, so the hole isn't swallowed by the
    /// plate.
    /// </summary>
    private static void Lock(MeshBuilder mesh, Color plate) => mesh
        .Paint(plate).Box(new(0, 0.82f, -0.7f), new(0.2f, 0.26f, 0.05f), 0.02f).Paint(Palette.Iron[0]).Box(Keyhole, new(0.05f, 0.11f, 0.03f));
}
