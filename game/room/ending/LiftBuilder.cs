/*
 * Builds the lift of the ending: cage, bars, chains, lantern, a glow in the haze, and two things
 * to use, a slot machine and a control panel. Build makes both of them each time and hands their
 * objects, colliders and menu elements to the ending script; nothing here chooses between them.
 * The mesh methods are callbacks that draw in the space of the part they belong to, and they share
 * HalfWidth and Roof so that floor, posts, bars and walls meet. The open front faces -Z.
 */
namespace Quarnvale;

/// <summary>A cage on chains that go up into the dark. What stands in it depends on how the run went.</summary>
public static class LiftBuilder
{
    /// <summary>
    /// From the middle to each side. The bars in between are counted from -4 to 4 in steps of one,
    /// so another width needs another count.
    /// </summary>
    private const float HalfWidth = 5;
    /// <summary>
    /// Where posts and bars end and the roof slab begins. The lantern's anchor is here too.
    /// </summary>
    private const float Roof = 13;

    /// <summary>Of what can be used in it: nearer than the room allows, for here one walks up to it.</summary>
    private const float Reach = 8;

    /// <summary>
    /// Both the machine and the panel stand here, so they would run into each other if they were
    /// shown together.
    /// </summary>
    private static readonly Vector3 MachineAt = new(0, 0, 2.4f);
    /// <summary>
    /// Solid and clickable block share this width and depth but bring their own heights, 6 and 7.5.
    /// </summary>
    private static readonly Vector3 PanelSize = new(4.4f, 4.4f, 2.2f);

    /// <summary>Fills in what the ending's script must know of the lift.</summary>
    public static GameObject Build(EndingAreaScript ending)
    {
        // Two levels: what is seen hangs from the inner "Lift", the solid walls from the outer
        // shaft. Moving liftTr therefore leaves those walls where they are.
        var place = new GameObject("Lift Shaft");
        var lift = place.Anchor("Lift", Vector3.Zero);
        lift.Part("Cage", Surfaces.Worn, Cage);
        lift.Part("Bars", Surfaces.Glowing, Bars);
        lift.Part("Chains", Surfaces.Weathered, Chains);
        // The anchor sits at the roof, and its parts hang below at negative heights: the flame at
        // 13 - 3.3 = 9.7. Bars has the light's place written in as (0, 9, -1), so move both
        // together.
        var lantern = lift.Anchor("Lantern", new(0, Roof, -1));
        lantern.Add<LampScript>();
        lantern.Part("Case", Surfaces.Worn, static mesh => mesh.Paint(Palette.Iron[2]).Box(new(0, -0.8f, 0), new(0.1f, 1.6f, 0.1f))
            .Paint(Palette.Brass[2], Palette.Brass[4]).Lathe(new(0, -2.1f, 0), [new(0.8f, 0), new(0.5f, 0.3f), new(0.15f, 0.6f)], 8).Cylinder(new(0, -3.5f, 0), 0.6f, 0.2f, 8));
        lantern.Part("Flame", Surfaces.Glowing, static mesh => mesh.Paint(Palette.Brass[5]).Cylinder(new(0, -3.3f, 0), 0.45f, 1.2f, 8));
        lantern.Lamp(Palette.Brass[4], 2.6f, 22, new(0, -3.4f, -1));
        // The haze outside throws a little of it back.
        lift.Lamp(EndingAreaBuilder.Haze, 1.5f, 16, new(0, 5, -11));
        lantern.Halo(Palette.Brass[4] * 0.6f, new(0, -2.7f, -0.8f), 6, 6);

        // White, because the colour comes from the material that replaces the halo's own just
        // below.
        var haze = lift.Halo(Color.White, new(0, 6.5f, -HalfWidth - 1), 44, 40);
        // The colour at full strength. HazeGlowScript starts from it each frame and scales it by
        // the camera's distance: nothing within 14, half at 44.5, all of it from 75 on.
        var ember = Palette.Brass[3] * 1.4f;
        var glow = new Material("Light in the haze", Material.Unlit) { Color = ember, Texture = Textures.HazeLight, IsAdditive = true, IsTransparent = true };
        haze.Get<MeshRenderer>()!.Material = glow;
        haze.Add(new HazeGlowScript { glow = glow, color = ember });

        // Sides and back are solid. The front gets no wall, for that is the way in.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            place.Anchor("Bars", new(side * HalfWidth, 0, 0)).Solid(new(0.6f, Roof, 2 * HalfWidth));
        place.Anchor("Back", new(0, 0, HalfWidth)).Solid(new(2 * HalfWidth, Roof, 0.6f));

        var slot = SittingDownAgain();
        var panel = GoingUp();
        // Hung under the lift and not the shaft, so that both go along when liftTr moves.
        lift.Transform.Hang(slot).Hang(panel);
        ending.liftTr = lift.Transform;
        (ending.slotObj, ending.planciaObj) = (slot, panel);
        (ending.slotColliders, ending.planciaColliders) = ([.. slot.GetAllInChildren<Collider>()], [.. panel.GetAllInChildren<Collider>()]);
        // Gathered only now, when both things are complete: a menu element added later would be
        // missing from the list. The two sets are joined, and the script gets one list whichever
        // thing is in use.
        ending.wayOut = [.. slot.GetAllInChildren<DiegeticMenuElement>(), .. panel.GetAllInChildren<DiegeticMenuElement>()];
        return place;
    }

    /// <summary>It was never far away. Somebody has just got up from the stool.</summary>
    private static GameObject SittingDownAgain()
    {
        // The outer object stays at the lift's zero point and only the machine inside is moved.
        // The stool's place is therefore measured from the middle of the cage, not from the
        // machine.
        var thing = new GameObject("Slot Machine");
        var machine = SlotMachineBody.Build(standsFree: true);
        machine.Transform.LocalPosition = MachineAt;
        // The title lies 0.02 before the screen; in the same plane the two would flicker.
        machine.Part("Title", Surfaces.Sign(Textures.SlotTitle), static mesh => mesh
            .Panel(SlotMachineBody.Screen - new Vector3(0, 0, 0.02f), SlotMachineBody.ScreenSize.X, SlotMachineBody.ScreenSize.Y));
        thing.Transform.Hang(machine);
        thing.Part("Stool", Surfaces.Worn, Stool, new(1.9f, 0, -2.6f)).Solid(new(1.2f, 3, 1.2f));
        WayOut(machine, RoomPlan.SlotMachine.Size);
        return thing;
    }

    /// <summary>One big lever. The bones that were put together sit beside it and wait.</summary>
    private static GameObject GoingUp()
    {
        var thing = new GameObject("Control Panel");
        var panel = thing.Anchor("Panel", MachineAt).Solid(PanelSize with { Y = 6 });
        panel.Part("Desk", Surfaces.Worn, Desk);
        panel.Part("Lights", Surfaces.Glowing, static mesh => mesh
            .Paint(Palette.Enamel[4]).Ball(new(-1.5f, 3.75f, -0.75f), 0.16f, 6).Ball(new(-1.05f, 3.75f, -0.75f), 0.16f, 6)
            .Paint(Palette.Brass[5]).Ball(new(1.35f, 3.8f, -0.7f), 0.22f, 6).Gleam());
        // Hung from the outer object, so it isn't part of the clickable panel. Its solid still
        // ends up in planciaColliders, since Build searches all children.
        thing.Part("Companion", Surfaces.Worn, Companion, new(-3.3f, 0, 0.4f)).Solid(new(1.8f, 5, 2.6f));
        panel.Lamp(Palette.Enamel[4], 0.8f, 6, new(-1.2f, 5, -2.4f));
        // The block is taller than the solid because of the lever, whose knob has its top at 6.9 +
        // 0.48 = 7.38.
        WayOut(panel, new(PanelSize.X, 7.5f, PanelSize.Z));
        return thing;
    }

    /// <summary>
    /// Both things get the same action, the one that goes to the credits. They differ only in the
    /// size of the block that can be pointed at.
    /// </summary>
    private static void WayOut(GameObject thing, Vector3 block)
    {
        var element = thing.Selectable(PromptGuideScript.GuideType.Undefined, GameplayMaster.EndingGotoCredits_FlagSet, block: block);
        element.minimumMouseDistance = Reach;
        // Out here no line explains anything.
        element.onHoverCallback = null;
    }

    private static void Cage(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[4], Palette.Iron[5]).Box(new(0, 0, 0), new(2 * HalfWidth, 0.16f, 2 * HalfWidth));
        // Its centre is half its thickness above Roof, so the underside rests exactly on the posts
        // at 13. It stands out 0.3 on each side.
        mesh.Paint(Palette.Iron[3], Palette.Brass[3]).Box(new(0, Roof + 0.3f, 0), new(2 * HalfWidth + 0.6f, 0.6f, 2 * HalfWidth + 0.6f), 0.15f);
        foreach (var x in (ReadOnlySpan<float>)[-HalfWidth, HalfWidth])
            foreach (var z in (ReadOnlySpan<float>)[-HalfWidth, HalfWidth])
                mesh.Paint(Palette.Brass[2], Palette.Brass[4]).Box(new(x, Roof / 2, z), new(0.5f, Roof, 0.5f), 0.08f);
    }

    /// <summary>The lantern's light is painted on: so many thin bars needn't be lit one by one.</summary>
    private static void Bars(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Brass[1]);
        // Two rails on the sides and the back; the front has only the folded gate.
        foreach (var y in (ReadOnlySpan<float>)[3.4f, 8])
            mesh.Box(new(-HalfWidth, y, 0), new(0.2f, 0.3f, 2 * HalfWidth)).Box(new(HalfWidth, y, 0), new(0.2f, 0.3f, 2 * HalfWidth)).Box(new(0, y, HalfWidth), new(2 * HalfWidth, 0.3f, 0.2f));
        for (var bar = -4; bar <= 4; bar++)
            mesh.Box(new(-HalfWidth, Roof / 2, bar), new(0.12f, Roof, 0.12f)).Box(new(HalfWidth, Roof / 2, bar), new(0.12f, Roof, 0.12f))
                .Box(new(bar, Roof / 2, HalfWidth), new(0.12f, Roof, 0.12f));
        // A gate that stands folded to both sides.
        for (var fold = 0; fold < 4; fold++)
            mesh.Box(new(-HalfWidth + 0.4f + fold * 0.16f, Roof / 2, -HalfWidth), new(0.08f, Roof, 0.4f)).Box(new(HalfWidth - 0.4f - fold * 0.16f, Roof / 2, -HalfWidth), new(0.08f, Roof, 0.4f));
        // Brightness depends on how far a face turns to the lantern: 1.25 when it looks straight
        // at it, 0.35 when it looks sideways or away. The point is in the lift's space, like the
        // bars.
        mesh.Tint(static (point, normal) => 0.35f + 0.9f * Math.Max(0, Vector3.Dot(normal, Vector3.Normalize(new Vector3(0, 9, -1) - point))));
    }

    private static void Chains(MeshBuilder mesh)
    {
        // The chains lean inwards, from 3.6 off the middle at the roof to 2.52 at the top. They
        // end at the height of the pillars, so that lift and pillars are lost in the same dark.
        foreach (var x in (ReadOnlySpan<float>)[-3.6f, 3.6f])
            mesh.Chain(new(x, Roof + 0.9f, 0), new(x * 0.7f, PillarBuilder.Height, 0), 66, 0.62f);
        // Darker with height: about 0.7 at the roof, and from 58.8 upwards the lowest value of
        // 0.06, so the far end is hardly seen.
        mesh.Tint(static (point, _) => Math.Clamp(0.9f - point.Y / 70, 0.06f, 0.8f));
    }

    private static void Stool(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[4]);
        for (var leg = 0; leg < 3; leg++)
        {
            // Three legs, 120 degrees apart, 0.75 from the middle on the floor and 0.3 under the
            // seat.
            var (sin, cos) = MathF.SinCos(leg * MathF.Tau / 3);
            mesh.Tube([new(sin * 0.75f, 0, cos * 0.75f), new(sin * 0.3f, 2.5f, cos * 0.3f)], 0.08f, 5);
        }
        mesh.Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(0, 2.5f, 0), 0.72f, 0.35f, 10, 0.08f);
        // A coat, thrown over it by the collar: sleeves hang to both sides, the tails nearly reach the floor.
        var (cloth, lining) = (Palette.Bone[0], Palette.Blood[1]);
        // At gives the hanging part of the coat its own tilted space, in which tails, lining,
        // lapels and buttons are drawn. The last At in the chain goes back to zero; without it the
        // sleeves below would be tilted and shifted as well.
        mesh.Paint(cloth, Palette.Bone[1]).Box(new(0, 2.98f, 0), new(1.5f, 0.26f, 1.3f), 0.1f)
            .At(new(0, 1.72f, -0.8f), new(-5, 0, 0)).Extrude([new(-0.62f, 1.2f), new(-0.8f, -1.2f), new(-0.06f, -1.25f), new(-0.03f, 1.2f)], 0.14f, 0.03f)
            .Extrude([new(0.62f, 1.2f), new(0.84f, -1.1f), new(0.08f, -1.2f), new(0.03f, 1.2f)], 0.14f, 0.03f)
            .Paint(lining).Box(new(0, 0, 0.08f), new(0.5f, 2.3f, 0.06f))
            // Lapels, pockets, and the buttons that are left.
            .Paint(Palette.Brass[1], Palette.Brass[2]).Extrude([new(-0.5f, 1.22f), new(-0.05f, 0.35f), new(-0.05f, 1.22f)], 0.22f, 0.02f).Extrude([new(0.5f, 1.22f), new(0.05f, 0.35f), new(0.05f, 1.22f)], 0.22f, 0.02f)
            .Box(new(-0.42f, -0.35f, -0.08f), new(0.4f, 0.1f, 0.06f)).Box(new(0.45f, -0.35f, -0.08f), new(0.4f, 0.1f, 0.06f))
            .Paint(Palette.Brass[4]).Ball(new(-0.14f, 0.1f, -0.1f), 0.06f, 5).Ball(new(-0.15f, -0.7f, -0.1f), 0.06f, 5).At(Vector3.Zero);
        // The cuff starts at 1.3, above the sleeve's end at 1.2, so that no gap shows between
        // them.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            mesh.Paint(cloth, Palette.Bone[1]).Tube([new(side * 0.6f, 3, -0.2f), new(side * 0.98f, 2.6f, -0.35f), new(side * 1.08f, 1.2f, -0.45f)], 0.24f, 6, 0.2f)
                .Paint(Palette.Brass[1]).Tube([new(side * 1.08f, 1.3f, -0.45f), new(side * 1.09f, 1.08f, -0.46f)], 0.24f, 6);
        mesh.Paint(Palette.Brass[1], Palette.Brass[2]).Box(new(0, 3.16f, 0.1f), new(0.9f, 0.16f, 0.7f), 0.06f);
        mesh.Hollow(0.4f);
    }

    private static void Desk(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Enamel[2], Palette.Enamel[3]).Profile(0, PanelSize.X, 0.1f, new(-1, 0), new(1, 0), new(1, 3), new(0.4f, 3.8f), new(-0.5f, 4.3f), new(-1, 4.3f));
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Box(new(0, 1.6f, -1.02f), new(3.6f, 2.2f, 0.1f), 0.04f).Studs(new(-1.6f, 2.5f, -1.08f), new(1.6f, 2.5f, -1.08f), 7, 0.07f);
        // The lever stands in its slot and points up, as the arrow beside it does.
        mesh.Paint(Palette.Iron[1]).Box(new(0, 4, -0.1f), new(0.7f, 0.7f, 1.4f), 0.06f)
            .Paint(Palette.Iron[6]).Tube([new(0, 4, -0.1f), new(0, 6.7f, -0.9f)], 0.17f, 8)
            .Paint(Palette.Blood[3]).Ball(new(0, 6.9f, -0.95f), 0.48f, 10)
            .Paint(Palette.Brass[4]).At(new(1.3f, 2, -1.12f)).Extrude([new(-0.4f, 0), new(0.4f, 0), new(0, 0.6f)], 0.08f).Box(new(0, -0.35f, 0), new(0.24f, 0.7f, 0.08f)).At(Vector3.Zero);
        mesh.Hollow(0.5f).Fade(0, 3, 0.5f);
    }

    /// <summary>On a crate, legs hanging, one of them with a sock.</summary>
    private static void Companion(MeshBuilder mesh)
    {
        var bone = Palette.Bone[2];
        // The crate's top is at 2, and the hips at 2.2 rest on it. Its front edge is at z = -0.3.
        mesh.Paint(Palette.Brass[1], Palette.Brass[2]).Box(new(0, 1, 0.5f), new(1.7f, 2, 1.6f), 0.08f);
        mesh.LongBone(bone, new(0, 2.2f, 0.4f), new(0, 4.1f, 0.55f), 0.13f);
        mesh.Paint(bone).Ball(new(0, 2.2f, 0.35f), new Vector3(0.5f, 0.2f, 0.3f), 8);
        // Four rings 0.27 apart that widen upwards, from 0.42 to 0.54. Each has its own tilted
        // space, which is why At is set back after the loop.
        for (var rib = 0; rib < 4; rib++)
            mesh.At(new(0, 3.05f + rib * 0.27f, 0.3f), new(12, 0, 0)).Ring(Vector3.Zero, 0.42f + 0.04f * rib, 0.06f, 10, 4);
        mesh.At(Vector3.Zero);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Thigh, shin, upper arm and forearm, mirrored by side. The thighs reach to z = -0.9,
            // well past the crate's edge, so that the shins hang free before it.
            mesh.LongBone(bone, new(side * 0.3f, 2.2f, 0.3f), new(side * 0.42f, 2.15f, -0.9f), 0.13f)
                .LongBone(bone, new(side * 0.42f, 2.1f, -0.95f), new(side * 0.42f, 0.35f, -0.95f), 0.11f)
                .LongBone(bone, new(side * 0.55f, 3.95f, 0.45f), new(side * 0.8f, 3, 0.3f), 0.1f)
                .LongBone(bone, new(side * 0.8f, 2.95f, 0.3f), new(side * 0.42f, 2.4f, -0.6f), 0.09f);
            // The foot on the +X side has the sock's colour. The rest of the sock is drawn after
            // the loop round the same shin, at x = 0.42, so both must move together.
            mesh.Paint(side > 0 ? Palette.Blood[2] : bone).Box(new(side * 0.42f, 0.16f, -1.2f), new(0.32f, 0.26f, 0.8f), 0.08f);
        }
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0.42f, 0.25f, -0.95f), 0.19f, 0.8f, 8, 0.03f).Paint(Palette.Iron[7]).Cylinder(new(0.42f, 0.9f, -0.95f), 0.21f, 0.14f, 8);
        // It looks up, to where the chains go.
        mesh.Put(head => head.Skull(bone, Palette.Iron[0], jaw: 8), new(0, 4, 0.55f), new(-16, -18, 0), 2.9f);
        mesh.Hollow(0.35f);
    }
}
