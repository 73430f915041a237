/*
 * Builds the meshes of combined charms and lists them in one table, which pairs an identifier with
 * a sound and the method that shapes the charm. A caller hands such a method a MeshBuilder; pieces
 * are added to it in the colour last set, so moving a call can recolour what follows. Most designs
 * also call Stitches with points in the charm's own coordinates, chosen to lie just in front of
 * the surface they cross, so a seam has to move along when its surface does. Parts come from
 * CharmParts and from other charm classes, whose changes show here as well.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Two charms that are one now: something of each can be seen, and the red thread that holds them together.</summary>
public static class GraftCharms
{
    /// <summary>
    /// Inside this class Bone means this one colour; the row has to be written out as Palette.Bone.
    /// </summary>
    private static readonly Color Bone = Palette.Bone[2];

    /// <summary>
    /// Holds only references to methods, so making the table builds no mesh. The methods return
    /// nothing because the table wants plain actions, while a helper such as Fishbone returns the
    /// mesh for chaining.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier._Graft_GarbageS, CharmVoices.Leaves, SmallMess),
        (Identifier._Graft_GarbageM, CharmVoices.Cloth, FairMess),
        (Identifier._Graft_GarbageL, CharmVoices.Iron, LargeMess),
        (Identifier._Graft_PlatinumDisc, CharmVoices.Glass, PlatinumRecord),
        (Identifier._Graft_Amalgama, CharmVoices.Wood, ThreeInOne),
        (Identifier._Graft_CosmicCat, CharmVoices.Porcelain, CosmicCat),
        (Identifier._Graft_BlackHole, CharmVoices.Stone, BlackHole),
        (Identifier._Graft_BookOfRa, CharmVoices.Gold, BookOfChances),
        (Identifier._Graft_CatToy, CharmVoices.Cloth, CatToy),
        (Identifier._Graft_FingersHamsa, CharmVoices.Porcelain, TenFingers),
        (Identifier._Graft_FirstPlaceTrophy, CharmVoices.Gold, Trophy),
        (Identifier._Graft_Lust, CharmVoices.Devilish, BothLovers),
        (Identifier._Graft_MadEmperor, CharmVoices.Gold, MadEmperor),
        (Identifier._Graft_Manglev, CharmVoices.Engine, FloatingTrain),
        (Identifier._Graft_OldOnesSigil, CharmVoices.Stone, OldSigil),
        (Identifier._Graft_PockerDeck, CharmVoices.Paper, FourAces),
        (Identifier._Graft_ExoticMatter, CharmVoices.Electric, ExoticMatter),
        (Identifier._Graft_VipCard, CharmVoices.Gold, VipCard),
        (Identifier._Graft_GloriousTrumpet, CharmVoices.Gold, Trumpet),
        (Identifier._Graft_MagicPotion, CharmVoices.Glass, Potion),
        (Identifier._Graft_RWDCart, CharmVoices.Engine, RacingTrolley),
        (Identifier._Graft_BeachHotel, CharmVoices.Wood, BeachHotel),
        (Identifier._Graft_GradedCard, CharmVoices.Glass, CardInGlass),
        (Identifier._Graft_BoosterPack, CharmVoices.Paper, FreshPack),
        (Identifier._Graft_Sacrifice, CharmVoices.Bone, Sacrifice),
        (Identifier._Graft_Resurrection, CharmVoices.Bone, Resurrection),
        (Identifier._Graft_Sin, CharmVoices.Bone, OriginalSin),
        (Identifier._Graft_EternalRest, CharmVoices.Stone, EternalRest),
        (Identifier._Graft_Apocalypse, CharmVoices.Devilish, TheEnd),
    ];

    /// <summary>An apple's core.</summary>
    private static void SmallMess(MeshBuilder mesh) => mesh
        .Paint(Palette.Enamel[4]).Lathe(Vector3.Zero, [new(0.06f, 0.015f), new(0.11f, 0), new(0.155f, 0.05f), new(0.13f, 0.1f)], 10)
        .Paint(Palette.Bone[2]).Lathe(Vector3.Zero, [new(0.13f, 0.095f), new(0.065f, 0.15f), new(0.055f, 0.21f), new(0.075f, 0.27f), new(0.15f, 0.325f)], 10)
        .Paint(Palette.Enamel[4]).Lathe(Vector3.Zero, [new(0.15f, 0.32f), new(0.165f, 0.36f), new(0.12f, 0.41f), new(0.03f, 0.39f)], 10)
        .Paint(Palette.Brass[2]).Tube([new(0, 0.38f, 0), new(0.01f, 0.45f, 0), new(0.05f, 0.5f, 0)], 0.02f, 5, 0.026f)
        .Paint(Palette.Brass[0]).Relief(Outlines.Drop(0.07f), new(0.035f, 0.21f, -0.055f), 0.03f, 0, 15)
        .Stitches(new(-0.03f, 0.12f, -0.085f), new(-0.03f, 0.29f, -0.085f), 3, 0.08f);

    /// <summary>A bin bag, tied up, and what was sharp in it.</summary>
    private static void FairMess(MeshBuilder mesh) => mesh
        .Add(new MeshBuilder().Paint(Palette.Iron[4]).Lathe(Vector3.Zero, [new(0.16f, 0), new(0.21f, 0.07f), new(0.2f, 0.18f), new(0.12f, 0.27f), new(0.045f, 0.32f)], 10).Dent(0.016f, seed: 3))
        .Paint(Palette.Iron[5], Palette.Iron[6]).Relief([new(0, 0), new(0.05f, 0.13f), new(0.15f, 0.12f), new(0.13f, 0.04f)], new(0, 0.33f, 0), 0.06f, 0.01f).Relief([new(0, 0), new(-0.05f, 0.13f), new(-0.15f, 0.12f), new(-0.13f, 0.04f)], new(0, 0.33f, 0), 0.06f, 0.01f)
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.305f, 0), 0.06f, 0.04f, 8)
        // It shines like cheap plastic.
        .Paint(Palette.Iron[6]).Tube([new(-0.17f, 0.13f, -0.115f), new(-0.15f, 0.19f, -0.125f), new(-0.1f, 0.245f, -0.105f)], 0.016f, 4)
        .Put(fish => fish.Fishbone(), new(0.08f, 0.17f, -0.14f), new(0, 0, -38), 0.9f)
        .Stitches(new(-0.1f, 0.075f, -0.198f), new(0.08f, 0.085f, -0.198f), 3, 0.07f);

    /// <summary>An overfull dustbin.</summary>
    private static void LargeMess(MeshBuilder mesh)
    {
        // The bin widens from 0.125 at the foot to 0.155 at 0.29; the grooves below have to follow
        // that slope.
        mesh.Paint(Palette.Iron[5]).Lathe(Vector3.Zero, [new(0.125f, 0), new(0.155f, 0.29f)], 10).Paint(Palette.Iron[6]).Cylinder(new(0, 0.28f, 0), 0.17f, 0.035f, 10).Cylinder(new(0, 0.02f, 0), 0.14f, 0.03f, 10);
        // Places a groove on a circle of radius 0.136 (the root of 0.0185): x 0.1 gives z -0.092,
        // x -0.035 gives -0.131. An x beyond 0.136 would make the root of a negative number, which
        // is not a number. The tilt of -5 degrees leans the groove forward with the widening wall.
        foreach (var x in (ReadOnlySpan<float>)[-0.1f, -0.035f, 0.1f])
            mesh.Paint(Palette.Iron[3]).Put(groove => groove.Box(Vector3.Zero, new(0.022f, 0.2f, 0.02f)), new(x, 0.165f, -MathF.Sqrt(0.0185f - x * x)), new(-5, 0, 0));
        // The lid is tipped by -28 degrees, down at positive x and up at negative x, which opens
        // the side where the fish sticks out.
        mesh.Paint(Palette.Iron[6]).Hoop(new(-0.17f, 0.2f, 0), 0.04f, 0.014f, 7, 3).Hoop(new(0.17f, 0.2f, 0), 0.04f, 0.014f, 7, 3)
            .Paint(Palette.Enamel[3]).Ball(new(0.06f, 0.32f, -0.03f), new Vector3(0.09f, 0.06f, 0.08f), 6).Paint(Palette.Brass[2]).Ball(new(-0.05f, 0.32f, -0.03f), new Vector3(0.09f, 0.05f, 0.09f), 6)
            .Put(fish => fish.Fishbone(), new(-0.09f, 0.34f, -0.06f), new(0, 0, 28), 0.85f)
            .Put(lid => lid.Paint(Palette.Iron[6]).Cylinder(Vector3.Zero, 0.175f, 0.03f, 10).Paint(Palette.Iron[5]).Cylinder(new(0, 0.03f, 0), 0.14f, 0.03f, 10, upperRadius: 0.06f).Paint(Palette.Iron[6]).Box(new(0, 0.08f, 0), new(0.08f, 0.04f, 0.04f)), new(0.07f, 0.4f, 0.03f), new(0, 0, -28))
            .Stitches(new(-0.08f, 0.13f, -0.125f), new(0.1f, 0.15f, -0.12f), 3, 0.08f);
    }

    /// <summary>Upright from its tail at zero.</summary>
    private static MeshBuilder Fishbone(this MeshBuilder mesh)
    {
        mesh.Paint(White).Box(new(0, 0.1f, 0), new(0.024f, 0.22f, 0.03f)).Relief([new(-0.055f, 0.06f), new(0.055f, 0.06f), new(0, 0.15f)], new(0, 0.18f, 0), 0.035f, 0);
        // Ribs at 0.08, 0.135 and 0.19, growing from 0.09 to 0.126 in width towards the head.
        for (var rib = 0; rib < 3; rib++)
            mesh.Box(new(0, 0.08f + rib * 0.055f, 0), new(0.09f + rib * 0.018f, 0.022f, 0.03f));
        return mesh;
    }

    /// <summary>
    /// Three discs of equal thickness lie 0.01 in front of one another and shrink from 0.165 to
    /// 0.12 to 0.055, so a ring of each lower one stays visible. At z -0.066 the seam's front comes
    /// to -0.081, just clear of the innermost disc at -0.08.
    /// </summary>
    private static void PlatinumRecord(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[1]).Block(0, 0, 0, 0.38f, 0.48f, 0.06f, 0.014f)
        .Paint(Palette.Iron[6], White).Disc(new(0, 0.28f, -0.035f), 0.165f, 0.05f, 14, 0.016f).Paint(White).Disc(new(0, 0.28f, -0.045f), 0.12f, 0.05f, 12, 0)
        .Paint(Palette.Water[2]).Disc(new(0, 0.28f, -0.055f), 0.055f, 0.05f, 8, 0).Paint(Gold, Shine).Box(new(0, 0.055f, -0.035f), new(0.2f, 0.055f, 0.03f), 0.006f)
        .Stitches(new(-0.07f, 0.15f, -0.066f), new(-0.115f, 0.32f, -0.066f), 3, 0.07f);

    /// <summary>Three necks, so that nobody takes them for one.</summary>
    private static void ThreeInOne(MeshBuilder mesh)
    {
        // A common foot up to 0.14; the necks start at 0.08 within it, so they grow out of one
        // body.
        mesh.Paint(Palette.Bone[1]).Lathe(Vector3.Zero, [new(0.13f, 0), new(0.135f, 0.03f), new(0.1f, 0.1f), new(0.09f, 0.14f)], 8);
        // The last item is a method of PuppetCharms that draws a hat around a head at zero, so it
        // is put inside the head's own space and tilts and grows with it. Each neck starts at a
        // fifth of its x, -0.038 for -0.19, and its head leans outwards. The eyes set their colour
        // anew because the hat has changed it.
        foreach (var (x, y, tilt, hat) in (ReadOnlySpan<(float, float, float, Action<MeshBuilder>)>)
            [(-0.19f, 0.2f, 14, PuppetCharms.Headband), (0, 0.37f, 0, PuppetCharms.Helmet), (0.19f, 0.2f, -14, PuppetCharms.Headscarf)])
            mesh.Paint(Palette.Bone[1]).Tube([new(x * 0.2f, 0.08f, 0), new(x, y, 0)], 0.05f, 5)
                .Put(head => head.Paint(Bone).Ball(Vector3.Zero, 0.1f, 7).Put(hat, new(0, 0.012f, 0)).Paint(Palette.Iron[0]).Box(new(-0.036f, -0.02f, -0.09f), new(0.028f, 0.04f, 0.02f)).Box(new(0.036f, -0.02f, -0.09f), new(0.028f, 0.04f, 0.02f)), new(x, y, -0.02f), new(0, 0, tilt), 1.08f);
        mesh.Stitches(new(0, 0.03f, -0.13f), new(0, 0.19f, -0.085f), 3, 0.08f);
    }

    private static void CosmicCat(MeshBuilder mesh)
    {
        // Kept in a variable because head, body and arm have to match, with other colours painted
        // between them.
        var fur = Palette.Water[1];
        // The ball and the ring share the middle (0, 0.2, -0.135), so they have to be moved
        // together. The arm is drawn upwards from its own zero, so the tilt of -8 degrees swings
        // it from its lower end.
        mesh.Paint(fur).Lathe(Vector3.Zero, [new(0.12f, 0), new(0.145f, 0.07f), new(0.12f, 0.17f), new(0.08f, 0.26f)], 9).CatHead(new(0, 0.335f, -0.01f), fur, Palette.Water[3])
            .Dots(new(0, 0.345f, -0.112f), 0.1f, 0.02f, Shine)
            .Paint(fur).Put(arm => arm.Block(0, 0, 0, 0.07f, 0.2f, 0.075f), new(0.13f, 0.2f, -0.03f), new(0, 0, -8))
            .Paint(Palette.Blood[2]).Cylinder(new(0, 0.235f, -0.005f), 0.1f, Thin, 8)
            .Paint(Palette.Brass[3]).Ball(new(0, 0.2f, -0.135f), 0.043f, 7).Paint(Shine).Put(ring => ring.Ring(Vector3.Zero, 0.07f, 0.011f, 9, 3), new(0, 0.2f, -0.135f), new(-20, 0, 18));
        // Squares turned by 45 degrees stand on a corner. Their places are set by hand on the
        // curved skin: (0.05, 0.09, -0.135) is 0.144 from the axis, about the body's radius at
        // that height. A new body shape would bury them or leave them floating.
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-0.08f, 0.13f, -0.115f), (0.05f, 0.09f, -0.135f), (-0.03f, 0.055f, -0.14f), (0.09f, 0.16f, -0.095f), (0.145f, 0.3f, -0.07f), (0, 0.41f, -0.085f)])
            mesh.Paint(White).Put(star => star.Box(Vector3.Zero, new(0.022f, 0.022f, 0.02f)), new(x, y, z), new(0, 0, 45));
        // Low on the body, away from the raised arm and the stars.
        mesh.Stitches(new(-0.11f, 0.02f, -0.1f), new(-0.12f, 0.11f, -0.085f), 2, 0.06f);
    }

    /// <summary>
    /// Both rings have the same tilt, so they read as one flat disc with a bright inner edge; the
    /// inner one, 0.15 less its 0.016, just clears the ball of 0.13. The upright hoop stays facing
    /// the viewer and outlines the black ball, which would otherwise be lost on a dark ground.
    /// </summary>
    private static void BlackHole(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[0]).Ball(new(0, 0.22f, 0), 0.13f, 10)
        .Paint(Palette.Brass[3]).Put(ring => ring.Ring(Vector3.Zero, 0.185f, 0.034f, 16, 5), new(0, 0.22f, 0), new(-24, 0, 16))
        .Paint(Shine).Put(ring => ring.Ring(Vector3.Zero, 0.15f, 0.016f, 14, 4), new(0, 0.22f, 0), new(-24, 0, 16))
        .Paint(Gold).Hoop(new(0, 0.22f, 0.01f), 0.142f, 0.015f, 14, 4);

    private static void BookOfChances(MeshBuilder mesh)
    {
        // The foot of the cross lies half its height of 0.3 below the middle of the cover, which
        // centres it there.
        mesh.Book(Palette.Bone[1], White).Paint(Gold, Shine).LoopedCross(BookCover - new Vector3(0, 0.15f, 0), 0.3f);
        // Ribbons that reach from -0.065 to 0.025, so most of their length hangs below zero, out
        // of the book.
        foreach (var (x, color) in (ReadOnlySpan<(float, Color)>)[(-0.07f, Palette.Blood[2]), (0.02f, Palette.Water[2]), (0.1f, Palette.Enamel[3])])
            mesh.Paint(color).Box(new(x, -0.02f, 0), new(0.045f, 0.09f, 0.03f));
        // Stitches spreads its threads at (i + 0.5) / count: five over 0.32 are 0.064 apart, and
        // the first lies half of that from the end.
        mesh.Stitches(new(-0.165f, 0.06f, -0.09f), new(-0.165f, 0.38f, -0.09f), 5, 0.07f);
    }

    /// <summary>A cat that is pulled along.</summary>
    private static void CatToy(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[2], Palette.Blood[3]).Block(0.01f, 0.07f, 0, 0.4f, 0.05f, 0.17f, 0.012f)
        .Wheels(new(-0.12f, 0.065f, 0), 0.07f, 0.2f, Palette.Sweets[1]).Wheels(new(0.14f, 0.065f, 0), 0.07f, 0.2f, Palette.Sweets[1])
        .Paint(White).Ball(new(0.05f, 0.185f, 0), new Vector3(0.15f, 0.09f, 0.085f), 8).Tube([new(0.16f, 0.2f, 0), new(0.23f, 0.27f, 0), new(0.22f, 0.37f, 0), new(0.17f, 0.42f, 0)], 0.034f, 5, 0.026f)
        .CatHead(new(-0.09f, 0.31f, -0.03f), White, scale: 1.05f)
        .Paint(Palette.Water[2]).Cylinder(new(0.06f, 0.25f, 0), 0.032f, 0.09f, 7, upperRadius: 0.055f)
        .Paint(Shine).Tube([new(-0.18f, 0.09f, 0), new(-0.25f, 0.06f, -0.02f), new(-0.29f, 0.02f, -0.03f)], 0.014f, 4).Ball(new(-0.3f, 0.026f, -0.03f), 0.03f, 6)
        .Stitches(new(0.085f, 0.14f, -0.08f), new(0.085f, 0.23f, -0.075f), 2, 0.08f);

    private static void TenFingers(MeshBuilder mesh)
    {
        // One hand is drawn with its base at zero and placed twice at 0.25, the second time turned
        // upside down, so the two meet at the wrists. The longest finger ends 0.25 from there,
        // which makes the charm reach from 0 to 0.5.
        mesh.Put(up => Hand(up, Palette.Water[2]), new(0, 0.25f, 0)).Put(down => Hand(down, White), new(0, 0.25f, 0), new(0, 0, 180))
            .Put(eye => eye.Eye(Vector3.Zero, 0.07f, Gold), new(0, 0.25f, -0.03f));
        // One thread on either side of the eye. The seam runs level here, so Stitches turns the
        // thread upright and it crosses the joint between the two hands.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Stitches(new(side * 0.09f, 0.25f, -0.05f), new(side * 0.14f, 0.25f, -0.05f), 1, 0.09f);

        // A plain call to Hand in this method means this local function, not the extension that is
        // called as mesh.Hand elsewhere. Its colour has to be one that Coat knows.
        static void Hand(MeshBuilder hand, Color color)
        {
            // Both thumbs are part of the palm's outline; with the three blocks below that makes
            // five fingers to a hand.
            hand.Coat(color).Relief([new(-0.11f, 0), new(0.11f, 0), new(0.16f, 0.04f), new(0.21f, 0.11f), new(0.17f, 0.14f), new(0.115f, 0.1f), new(-0.115f, 0.1f), new(-0.17f, 0.14f), new(-0.21f, 0.11f), new(-0.16f, 0.04f)], Vector3.Zero, 0.09f, 0.014f);
            // Fingers start at 0.08, under the palm's upper edge at 0.1, so no gap shows. They end
            // at 0.21, 0.25 and 0.21.
            foreach (var (x, height) in (ReadOnlySpan<(float, float)>)[(-0.076f, 0.13f), (0, 0.17f), (0.076f, 0.13f)])
                hand.Block(x, 0.08f, 0, 0.066f, height, 0.075f);
        }
    }

    private static void Trophy(MeshBuilder mesh)
    {
        // The cup is drawn from its own zero and lifted to 0.25, so its parts and the handles can
        // be changed without regard to the hand that holds it.
        mesh.Put(
            cup =>
            {
                // The first band flares outwards to 0.155 at height 0.24, the second comes back in
                // and down to 0.135, which gives the thin cup a lip.
                cup.Paint(Gold).Lathe(Vector3.Zero, [new(0.05f, 0), new(0.035f, 0.04f), new(0.12f, 0.1f), new(0.14f, 0.22f)], 10).Paint(Shine).Band(Vector3.Zero, new(0.14f, 0.2f), new(0.155f, 0.24f), 10).Band(Vector3.Zero, new(0.155f, 0.24f), new(0.135f, 0.215f), 10)
                    .Paint(Palette.Blood[2]).Letters("1", new(0, 0.16f, -0.125f), 0.11f, 0.04f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    cup.Paint(Shine).Tube([new(side * 0.13f, 0.2f, 0), new(side * 0.2f, 0.18f, 0), new(side * 0.18f, 0.11f, 0), new(side * 0.1f, 0.09f, 0)], 0.017f, 4);
            },
            new(0, 0.25f, 0))
            .Paint(Palette.Brass[3], Gold).Block(0, 0, 0.01f, 0.13f, 0.1f, 0.09f, 0.012f).Block(0, 0.08f, 0.01f, 0.19f, 0.12f, 0.1f);
        // Fingers at x -0.075, -0.025, 0.025 and 0.075, each 0.045 wide, which leaves a gap of
        // 0.005. They rise to 0.28, past the cup's foot at 0.25, so the hand seems to grip it.
        for (var i = 0; i < 4; i++)
            mesh.Block(i * 0.05f - 0.075f, 0.14f, -0.045f, 0.045f, 0.14f, 0.06f, 0.01f);
        mesh.Stitches(new(-0.05f, 0.1f, -0.05f), new(0.06f, 0.1f, -0.05f), 3, 0.07f);
    }

    private static void BothLovers(MeshBuilder mesh)
    {
        // The same size and middle as the broken halves in EvilCharms, now whole.
        mesh.Paint(Palette.Blood[1], Palette.Blood[3]).Relief(Outlines.Heart(0.46f), new(0, 0.23f, 0), 0.14f, 0.026f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Mirrored by the side; the features below are offsets from it, apart from the mouth,
            // which is set from the middle of the heart.
            var face = new Vector3(side * 0.085f, 0.26f, -0.065f);
            // The mouths lie at x -0.014 and 0.014 with a radius of 0.018, so they overlap at x 0
            // and the two kiss. The line of the eye sags by 0.01 in its middle, like a closed lid.
            // Thorn is the one from EvilCharms.
            mesh.Paint(side < 0 ? Bone : Palette.Sweets[0]).Ball(face, new Vector3(0.07f, 0.09f, 0.05f), 8).Paint(Palette.Blood[2]).Ball(new(side * 0.014f, 0.225f, -0.085f), 0.018f, 5)
                .Paint(Palette.Iron[1]).Tube([face + new Vector3(side * -0.045f, 0.02f, -0.035f), face + new Vector3(side * -0.02f, 0.01f, -0.05f), face + new Vector3(side * 0.005f, 0.02f, -0.052f)], 0.009f, 4)
                .Thorn(new(side * 0.2f, 0.38f, 0), 0.07f, new(0, 0, side * -40));
        }
        // Two seams instead of one: the stretch from 0.19 to 0.3 is left free for the mouths at
        // 0.225.
        mesh.Stitches(new(0, 0.03f, -0.075f), new(0, 0.19f, -0.075f), 3, 0.08f).Stitches(new(0, 0.3f, -0.075f), new(0, 0.34f, -0.075f), 1, 0.08f);
    }

    /// <summary>
    /// Shade and crown are drawing methods of PuppetCharms that are passed to Put as they are, both
    /// at PuppetHead, so they share one place on the head. The seam runs down the front of the
    /// body, below the face.
    /// </summary>
    private static void MadEmperor(MeshBuilder mesh) => mesh
        .Puppet(Palette.Brass[3], Gold).Put(PuppetCharms.EyeShade, PuppetHead).Put(PuppetCharms.Crown, PuppetHead)
        .Paint(Palette.Blood[3]).Box(new(0.01f, 0.265f, -0.105f), new(0.045f, 0.07f, 0.03f), 0.008f)
        .Stitches(new(0, 0.05f, -0.12f), new(0, 0.19f, -0.085f), 3, 0.08f);

    /// <summary>Two coaches on a high rail.</summary>
    private static void FloatingTrain(MeshBuilder mesh)
    {
        // The beam starts at 0.14 and the posts end at 0.15, so they run into each other.
        mesh.Paint(Palette.Iron[4], Palette.Iron[6]).Block(0, 0.14f, 0, 0.52f, 0.05f, 0.1f, 0.01f);
        foreach (var x in (ReadOnlySpan<float>)[-0.16f, 0.16f])
            mesh.Block(x, 0, 0, 0.06f, 0.15f, 0.08f, 0.01f);
        // The coaches' floor is at 0.215, above the beam's top at 0.19, with only a narrow glowing
        // strip between, which makes them float. The dark block spans the gap from -0.05 to -0.03
        // between the coaches. The windscreen's -32 degrees is the slope of the outline from
        // (0.14, 0.18) to (0.22, 0.13); change both together. Water[1] is left set for the
        // windows.
        mesh.Paint(Palette.Water[3]).Block(0, 0.19f, 0, 0.5f, 0.024f, 0.05f)
            .Paint(White, Palette.Iron[6]).Relief([new(0.28f, 0), new(-0.03f, 0), new(-0.03f, 0.18f), new(0.14f, 0.18f), new(0.22f, 0.13f), new(0.28f, 0.05f)], new(0, 0.215f, 0), 0.18f, 0.018f).Block(-0.165f, 0.215f, 0, 0.23f, 0.18f, 0.18f, 0.018f)
            .Paint(Palette.Iron[2]).Block(-0.04f, 0.22f, 0, 0.04f, 0.15f, 0.14f).Put(window => window.Box(Vector3.Zero, new(0.08f, 0.03f, 0.14f)), new(0.195f, 0.365f, 0), new(0, 0, -32))
            .Paint(Palette.Blood[3]).Box(new(0.11f, 0.25f, 0), new(0.27f, 0.024f, 0.19f)).Box(new(-0.165f, 0.25f, 0), new(0.22f, 0.024f, 0.19f))
            .Paint(Shine).Box(new(0.262f, 0.245f, -0.05f), new(0.03f, 0.03f, 0.04f)).Box(new(0.262f, 0.245f, 0.05f), new(0.03f, 0.03f, 0.04f)).Paint(Palette.Water[1]);
        // Three windows for each coach. A box 0.19 deep goes right through a coach of 0.18 and
        // stands out by 0.005 on both sides, so one box serves for two windows.
        foreach (var x in (ReadOnlySpan<float>)[0.12f, 0.06f, 0, -0.095f, -0.165f, -0.235f])
            mesh.Box(new(x, 0.325f, 0), new(0.042f, 0.06f, 0.19f));
        // A thread is 0.08 wide and centred on the gap at x -0.04, so it reaches from one coach to
        // the other.
        mesh.Stitches(new(-0.04f, 0.23f, -0.085f), new(-0.04f, 0.38f, -0.085f), 2, 0.08f);
    }

    private static void OldSigil(MeshBuilder mesh)
    {
        // An uneven slab whose lowest points, at -0.22, come to rest on zero once it is placed at
        // height 0.22.
        mesh.Coat(Palette.Enamel[1]).Relief([new(-0.16f, -0.22f), new(0.17f, -0.22f), new(0.2f, 0.02f), new(0.13f, 0.2f), new(-0.04f, 0.23f), new(-0.17f, 0.15f), new(-0.2f, -0.04f)], new(0, 0.22f, 0), 0.14f, 0.028f);
        var star = Outlines.Star(0.3f, 5, 0.5f);
        // Ten points go once round the star and two more lead inwards.
        var line = new Vector3[12];
        for (var i = 0; i < line.Length; i++)
        {
            // The point after the tenth is star[0] at 0.55 of its distance and the last is star[1]
            // at 0.25, so the line winds into the middle instead of closing. The indexing needs at
            // least ten points from Outlines.Star.
            var point = i < 10 ? star[i] : star[i % 10] * (i == 10 ? 0.55f : 0.25f);
            // The slab's front is at -0.07, half its thickness; at -0.085 the line is raised out
            // of it yet still sunk in by half.
            line[i] = new(point.X, 0.215f + point.Y, -0.085f);
        }
        mesh.Paint(Palette.Enamel[4]).Tube(line, 0.03f, 5, 0.012f).Stitches(new(0.1f, 0.03f, -0.075f), new(0.16f, 0.12f, -0.07f), 2, 0.06f);
    }

    private static void FourAces(MeshBuilder mesh)
    {
        // The last ace swaps the colours of face and sign, so that it stands out from the other
        // three.
        ReadOnlySpan<(Color Face, Color Suit, Vector2[] Sign)> aces =
        [
            (Bone, Palette.Blood[2], Outlines.Heart(0.13f)), (Bone, Palette.Iron[1], Outlines.Club(0.14f)),
            (Bone, Palette.Blood[2], Outlines.Diamond(0.15f)), (Palette.Iron[1], Bone, Outlines.Spade(0.14f)),
        ];
        for (var i = 0; i < aces.Length; i++)
        {
            // The parts are copied into locals because a lambda may not capture a span, and the
            // one below needs suit and sign.
            var (face, suit, sign) = aces[i];
            // Tilts run 36, 12, -12, -36 and spread the fan. A card begins 0.06 above its zero, so
            // it swings about a point below itself. With each step it also comes 0.03 nearer,
            // which puts the last, dark ace in front.
            mesh.Paint(face, Palette.Iron[5]).Put(
                card => card.Block(0, 0.06f, 0, 0.2f, 0.32f, 0.035f, 0.007f).Paint(suit).Relief(sign, new(-0.02f, 0.29f, -0.02f), 0.03f, 0), new(i * 0.025f - 0.0375f, 0, i * -0.03f), new(0, 0, 36 - i * 24));
        }
        // The front card's face is at about -0.1075, so the seam has to lie ahead of that, at
        // -0.115.
        mesh.Stitches(new(-0.05f, 0.1f, -0.115f), new(0.05f, 0.1f, -0.115f), 2, 0.08f);
    }

    /// <summary>
    /// The four rods run from 0.12 to 0.41 and end inside the plates, which lie at 0.08 to 0.13 and
    /// 0.4 to 0.45. The cube hangs at 0.265, halfway between them. From its middle to a corner is
    /// just under 0.1, so however it is turned it touches neither plates nor rods.
    /// </summary>
    private static void ExoticMatter(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[5]).Cylinder(new(-0.06f, 0, 0), 0.02f, 0.09f, 5).Cylinder(new(0.06f, 0, 0), 0.02f, 0.09f, 5)
        .Paint(Palette.Brass[3], Shine).Cylinder(new(0, 0.08f, 0), 0.15f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.4f, 0), 0.15f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.45f, 0), 0.05f, 0.04f, 7)
        .Paint(White).Cylinder(new(-0.115f, 0.12f, -0.07f), 0.015f, 0.29f, 5).Cylinder(new(0.115f, 0.12f, -0.07f), 0.015f, 0.29f, 5).Cylinder(new(-0.115f, 0.12f, 0.07f), 0.015f, 0.29f, 5).Cylinder(new(0.115f, 0.12f, 0.07f), 0.015f, 0.29f, 5)
        .Paint(Palette.Water[3], White).Put(cube => cube.Box(Vector3.Zero, new(0.115f, 0.115f, 0.115f), 0.014f), new(0, 0.265f, 0), new(35, 45, 20))
        .Stitches(new(-0.06f, 0.105f, -0.15f), new(0.06f, 0.105f, -0.15f), 2, 0.06f);

    /// <summary>
    /// The padlock's bow starts at 0.15, inside its body, which reaches up to 0.165. The seam at x
    /// 0.035 runs between star and lock: a thread 0.06 wide ends about where the lock begins, at
    /// 0.065.
    /// </summary>
    private static void VipCard(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[1], Gold).Block(0, 0, 0, 0.42f, 0.3f, 0.07f, 0.016f)
        .Paint(Gold, Shine).Relief(Outlines.Star(0.2f), new(-0.08f, 0.165f, -0.04f), 0.05f).Box(new(-0.08f, 0.04f, -0.035f), new(0.2f, 0.025f, 0.03f))
        .Paint(White).Tube([new(0.09f, 0.15f, -0.055f), new(0.09f, 0.21f, -0.055f), new(0.12f, 0.235f, -0.055f), new(0.15f, 0.21f, -0.055f), new(0.15f, 0.15f, -0.055f)], 0.014f, 5)
        .Paint(Palette.Brass[3], Shine).Box(new(0.12f, 0.12f, -0.055f), new(0.11f, 0.09f, 0.05f), 0.01f).Paint(Palette.Brass[0]).Box(new(0.12f, 0.12f, -0.08f), new(0.02f, 0.04f, 0.015f))
        .Stitches(new(0.035f, 0.03f, -0.036f), new(0.035f, 0.27f, -0.036f), 4, 0.06f);

    /// <summary>Bent like a horseshoe.</summary>
    private static void Trumpet(MeshBuilder mesh)
    {
        // The tube is one bent line from the bell on the left to the mouthpiece on the right. The
        // bell leans outwards and towards the viewer, and a darker disc at 0.142, just under its
        // rim at 0.145, closes it and makes it look hollow. Brass[1] is set last for the fittings
        // below.
        mesh.Paint(Gold).Tube([new(-0.16f, 0.3f, 0), new(-0.165f, 0.17f, 0), new(-0.11f, 0.07f, 0), new(0, 0.035f, 0), new(0.11f, 0.07f, 0), new(0.165f, 0.17f, 0), new(0.15f, 0.4f, 0)], 0.042f, 7, 0.026f)
            .Paint(Shine).Put(bell => bell.Lathe(Vector3.Zero, [new(0.04f, 0), new(0.06f, 0.06f), new(0.11f, 0.12f), new(0.155f, 0.145f)], 11).Paint(Palette.Brass[2]).Cylinder(new(0, 0.142f, 0), 0.125f, 0.01f, 10), new(-0.165f, 0.29f, 0), new(-14, 0, 14))
            .Paint(Shine).Cylinder(new(0.15f, 0.39f, 0), 0.03f, 0.05f, 8, upperRadius: 0.055f)
            .Paint(Palette.Brass[3], Shine).Cylinder(new(0.01f, 0.04f, 0), 0.042f, 0.19f, 8).Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(0.01f, 0.225f, 0), 0.07f, 0.05f, 9, 0.012f)
            .Paint(Palette.Brass[1]);
        // Fittings sit on the tube's front where it bends or runs straight up; they follow the
        // points of the tube by hand and have to be moved with it.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.16f, 0.2f), (-0.09f, 0.065f), (0.09f, 0.065f), (0.16f, 0.22f)])
            mesh.Box(new(x, y, -0.036f), new(0.03f, 0.036f, 0.02f));
        // Follows the right arm of the tube, which leans slightly here, hence the two different x
        // values.
        mesh.Stitches(new(0.155f, 0.28f, -0.03f), new(0.152f, 0.34f, -0.03f), 2, 0.09f);
    }

    /// <summary>
    /// The two halves of the flask meet at height 0.16 with the same radius of 0.19; change either
    /// number in both, or a step opens. The two short seams lie on that joint, one on each side,
    /// with their threads upright across it. The pills are stretched balls, tilted one against the
    /// other.
    /// </summary>
    private static void Potion(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[2]).Lathe(Vector3.Zero, [new(0.1f, 0), new(0.17f, 0.06f), new(0.19f, 0.16f)], 10)
        .Paint(Palette.Enamel[4]).Lathe(new(0, 0.16f, 0), [new(0.19f, 0), new(0.165f, 0.09f), new(0.06f, 0.15f)], 10)
        .Paint(Palette.Water[3]).Cylinder(new(0, 0.3f, 0), 0.055f, 0.11f, 8).Cylinder(new(0, 0.39f, 0), 0.075f, 0.03f, 8).Paint(Palette.Brass[2]).Cylinder(new(0, 0.41f, 0), 0.05f, 0.07f, 8)
        .Paint(White).Put(pill => pill.Ball(Vector3.Zero, new Vector3(0.05f, 0.028f, 0.03f), 7), new(-0.06f, 0.2f, -0.165f), new(0, 0, 30)).Paint(Palette.Sweets[1]).Put(pill => pill.Ball(Vector3.Zero, new Vector3(0.05f, 0.028f, 0.03f), 7), new(0.05f, 0.11f, -0.175f), new(0, 0, -35))
        .Stitches(new(-0.12f, 0.16f, -0.145f), new(-0.15f, 0.16f, -0.13f), 1, 0.08f).Stitches(new(0.09f, 0.16f, -0.165f), new(0.14f, 0.16f, -0.14f), 1, 0.08f);

    private static void RacingTrolley(MeshBuilder mesh)
    {
        // Comes without wheels because larger ones and smaller ones are added below.
        mesh.Trolley(Palette.Iron[6], Palette.Blood[3], hasWheels: false);
        // The middle of a wheel is its radius less 0.03, so large and small ones touch the ground
        // at the same height, -0.03. One gold disc goes through both wheels: for 0.3 apart it
        // reaches 0.205 to each side, 0.015 beyond the wheel's outer face at 0.19, and so gives
        // axle and hubs at once.
        foreach (var (x, radius, apart) in (ReadOnlySpan<(float, float, float)>)[(0.12f, 0.11f, 0.3f), (-0.15f, 0.08f, 0.26f)])
            mesh.Paint(Palette.Iron[3]).Disc(new(x, radius - 0.03f, -apart / 2), radius, 0.08f, 8, 0).Disc(new(x, radius - 0.03f, apart / 2), radius, 0.08f, 8, 0)
                .Paint(Gold).Disc(new(x, radius - 0.03f, 0), radius / 2, apart + 0.11f, 6, 0);
        // A wing, so that it doesn't take off, and its number.
        mesh.Paint(Palette.Blood[3]).Put(wing => wing.Box(Vector3.Zero, new(0.15f, 0.034f, 0.4f)), new(0.25f, 0.5f, 0), new(0, 0, 12))
            .Paint(White).Disc(new(-0.02f, 0.29f, -0.135f), 0.09f, 0.03f, 8, 0).Paint(Palette.Blood[2]).Relief([new(-0.04f, 0.05f), new(0.045f, 0.05f), new(0, -0.055f), new(-0.035f, -0.055f), new(0.002f, 0.022f), new(-0.04f, 0.022f)], new(-0.02f, 0.29f, -0.15f), 0.03f, 0)
            .Paint(Palette.Brass[3]).Tube([new(0.2f, 0.17f, 0), new(0.28f, 0.19f, 0), new(0.42f, 0.2f, 0)], 0.075f, 5, 0.004f).Paint(Shine).Tube([new(0.2f, 0.17f, -0.035f), new(0.33f, 0.19f, -0.03f)], 0.035f, 4, 0.004f)
            .Stitches(new(-0.15f, 0.24f, -0.13f), new(-0.14f, 0.33f, -0.13f), 1, 0.08f);
    }

    private static void BeachHotel(MeshBuilder mesh)
    {
        // The cylinder along the roof's edge is drawn from -0.13 to 0.13 about its own middle, so
        // the quarter turn lays it level without shifting it. Shine is left set for the windows.
        mesh.Paint(Palette.Bone[2]).Cylinder(Vector3.Zero, 0.21f, 0.035f, 10)
            .Paint(Palette.Water[2], Palette.Water[3]).Block(0.05f, 0.03f, 0, 0.25f, 0.33f, 0.17f, 0.02f)
            .Paint(Palette.Iron[6]).Put(lid => lid.Cylinder(new(0, -0.13f, 0), 0.036f, 0.26f, 7), new(0.05f, 0.375f, -0.06f), new(0, 0, 90))
            .Paint(Palette.Brass[2]).Box(new(0.05f, 0.085f, -0.085f), new(0.06f, 0.11f, 0.02f)).Paint(Shine);
        // Three columns in two rows, centred on the house's front at z -0.085, so half of their
        // depth stands out.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.02f, 0.2f), (0.05f, 0.2f), (0.12f, 0.2f), (-0.02f, 0.28f), (0.05f, 0.28f), (0.12f, 0.28f)])
            mesh.Box(new(x, y, -0.085f), new(0.042f, 0.05f, 0.02f));
        // The trunk leans and ends at (-0.12, 0.33, -0.06); the leaves below repeat that x and z
        // and have to move with it.
        mesh.Paint(Palette.Brass[2]).Tube([new(-0.14f, 0.03f, -0.06f), new(-0.15f, 0.18f, -0.06f), new(-0.12f, 0.33f, -0.06f)], 0.023f, 5, 0.018f).Paint(Palette.Enamel[3]);
        for (var i = 0; i < 5; i++)
        {
            // Five leaves, 72 degrees apart. The first has sine 0 and cosine 1 and so points
            // straight back.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 5);
            // A leaf rises from 0.34 to 0.38 halfway and falls to 0.31 at its tip, which makes it
            // droop.
            mesh.Tube([new(-0.12f, 0.34f, -0.06f), new(-0.12f + sin * 0.07f, 0.38f, -0.06f + cos * 0.07f), new(-0.12f + sin * 0.13f, 0.31f, -0.06f + cos * 0.12f)], 0.026f, 4, 0.008f);
        }
        // Beside the door and below the windows, whose lower edge is at 0.175.
        mesh.Stitches(new(0.15f, 0.06f, -0.09f), new(0.15f, 0.15f, -0.09f), 2, 0.06f);
    }

    /// <summary>A moth on a night lily, and a ten: a seal in the corner, for a number over a picture would be a calendar.</summary>
    private static void CardInGlass(MeshBuilder mesh) => mesh
        .Paint(Palette.Water[2], Palette.Water[3]).Block(0, 0, 0.01f, 0.42f, 0.52f, 0.13f, 0.03f)
        .Paint(White).Relief([new(-0.11f, -0.2f), new(0.11f, -0.2f), new(0.14f, -0.17f), new(0.14f, 0.17f), new(0.11f, 0.2f), new(-0.11f, 0.2f), new(-0.14f, 0.17f), new(-0.14f, -0.17f)], new(0, 0.26f, -0.05f), 0.04f, 0)
        .Paint(Palette.Enamel[3]).Box(new(0, 0.26f, -0.06f), new(0.23f, 0.34f, 0.04f))
        .Paint(White).Relief(Outlines.Star(0.14f, 7, 0.5f), new(-0.035f, 0.145f, -0.075f), 0.03f, 0)
        .Put(moth => moth.Moth(Palette.Sweets[1]), new(0, 0.33f, -0.09f), scale: 1)
        .Stitches(new(-0.11f, 0.215f, -0.07f), new(0.11f, 0.215f, -0.07f), 5, 0.045f)
        .Paint(White).Put(glint => glint.Box(Vector3.Zero, new(0.02f, 0.11f, 0.03f)).Box(new(0.035f, 0, 0), new(0.01f, 0.07f, 0.03f)), new(0.16f, 0.45f, -0.045f), new(0, 0, 40))
        .Paint(Gold, Shine).Relief(Outlines.Star(0.21f, 9, 0.82f), new(0.125f, 0.1f, -0.085f), 0.05f, 0)
        .Paint(Palette.Blood[1]).Letters("10", new(0.125f, 0.1f, -0.11f), 0.085f, 0.03f);

    private static void FreshPack(MeshBuilder mesh)
    {
        // The depth is derived from the tilt: 20 gives z -0.012, 0 gives 0.02 and -20 gives 0.052.
        // These steps of 0.032 are more than a card's 0.03, so the cards lie behind one another
        // without cutting into each other. Their lower ends are hidden in the pack.
        foreach (var (x, tilt, suit, color) in (ReadOnlySpan<(float, float, Vector2[], Color)>)
            [(-0.07f, 20, Outlines.Heart(0.13f), Palette.Blood[2]), (0, 0, Outlines.Spade(0.13f), Palette.Iron[1]), (0.07f, -20, Outlines.Diamond(0.14f), Palette.Blood[2])])
            mesh.Put(
                card => card.Paint(White).Block(0, 0, 0, 0.19f, 0.34f, 0.03f).Paint(color).Relief(suit, new(0, 0.255f, -0.015f), 0.03f, 0), new(x, 0.16f, 0.02f - tilt * 0.0016f), new(0, 0, tilt));
        // Crimped below, torn above; the cap on it says who packed it.
        mesh.Paint(Palette.Water[2], Palette.Water[3]).Relief(
            [new(-0.17f, -0.17f), new(0.17f, -0.17f), new(0.17f, 0.14f), new(0.12f, 0.09f), new(0.07f, 0.13f), new(0.01f, 0.08f), new(-0.05f, 0.13f), new(-0.11f, 0.09f), new(-0.17f, 0.15f)], new(0, 0.2f, 0), 0.14f, 0.016f)
            .Paint(Palette.Iron[6]).Relief([new(-0.165f, 0), new(-0.165f, 0.05f), new(0.165f, 0.05f), new(0.165f, 0), new(0.128f, -0.035f), new(0.085f, 0), new(0.043f, -0.035f), new(0, 0), new(-0.043f, -0.035f), new(-0.085f, 0), new(-0.128f, -0.035f)], new(0, 0.02f, 0), 0.09f, 0);
        // The two halves of the cap share the edge at x 0 and differ in colour; the side mirrors
        // the outline and the white ball at its tip.
        foreach (var (side, color) in (ReadOnlySpan<(float, Color)>)[(-1, Palette.Sweets[1]), (1, Palette.Blood[3])])
            mesh.Paint(color).Relief([new(0, -0.045f), new(side * 0.07f, -0.045f), new(side * 0.085f, 0.025f), new(side * 0.13f, -0.03f), new(side * 0.12f, 0.05f), new(side * 0.07f, 0.085f), new(0, 0.02f)], new(0, 0.155f, -0.075f), 0.04f, 0).Paint(White).Ball(new(side * 0.13f, 0.12f, -0.085f), 0.024f, 5);
        // The white brim reaches up to 0.115 and covers the cap's lower edge at 0.11. The seam
        // runs level across the pack above the cap, with upright threads.
        mesh.Paint(White).Box(new(0, 0.1f, -0.08f), new(0.17f, 0.03f, 0.04f)).Stitches(new(-0.13f, 0.265f, -0.07f), new(0.13f, 0.265f, -0.07f), 4, 0.05f);
    }

    /// <summary>
    /// The bones of the arm end at 0.13, inside the ball of the hand, which starts at 0.115. The
    /// fingers begin behind the shaft, pass it at positive x and end in front of it at z -0.095,
    /// while its front is at -0.06; the thumb comes round from the other side. The threads are 0.14
    /// wide so that they span both bones.
    /// </summary>
    private static void Sacrifice(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(-0.05f, 0.03f, 0), new(-0.04f, 0.13f, 0), 0.04f).LongBone(Bone, new(0.055f, 0.03f, 0), new(0.045f, 0.13f, 0), 0.034f)
        .Paint(Palette.Brass[2], Gold).Block(0, 0.16f, -0.02f, 0.09f, 0.4f, 0.08f, 0.014f).Box(new(0, 0.44f, -0.02f), new(0.36f, 0.09f, 0.08f), 0.014f)
        // Four fingers and a thumb, clenched round the shaft.
        .Paint(Bone).Ball(new(0, 0.19f, 0.045f), new Vector3(0.1f, 0.075f, 0.05f), 7)
        .Tube([new(0.09f, 0.17f, 0.03f), new(0.1f, 0.17f, -0.07f), new(-0.05f, 0.17f, -0.095f)], 0.024f, 5, 0.02f).Tube([new(0.09f, 0.215f, 0.03f), new(0.105f, 0.22f, -0.07f), new(-0.06f, 0.22f, -0.095f)], 0.025f, 5, 0.02f)
        .Tube([new(0.09f, 0.26f, 0.03f), new(0.1f, 0.27f, -0.07f), new(-0.05f, 0.27f, -0.095f)], 0.024f, 5, 0.02f).Tube([new(-0.08f, 0.17f, 0.03f), new(-0.12f, 0.22f, -0.05f), new(-0.075f, 0.31f, -0.085f)], 0.025f, 5, 0.021f)
        .Stitches(new(0, 0.03f, -0.055f), new(0, 0.12f, -0.055f), 2, 0.14f);

    /// <summary>
    /// The hand starts at 0.08 inside the mound, whose top is at 0.11, so it seems to break
    /// through. Its scale of 1.6 applies within its own Put only. The cross gets its gold from the
    /// Paint before it, since LoopedCross sets no colour, and it tilts about its foot.
    /// </summary>
    private static void Resurrection(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[1]).Lathe(Vector3.Zero, [new(0.25f, 0), new(0.21f, 0.06f), new(0.1f, 0.11f)], 8).Paint(Palette.Brass[2]).Ball(new(0.16f, 0.05f, -0.13f), 0.055f, 5)
        // A tuft of grass: it has lain here for a while.
        .Paint(Palette.Enamel[3]).Tube([new(0.17f, 0.04f, 0), new(0.23f, 0.15f, 0)], 0.03f, 4, 0.004f).Tube([new(-0.17f, 0.05f, 0), new(-0.22f, 0.14f, 0)], 0.03f, 4, 0.004f)
        .Put(hand => hand.BoneHand(Bone, 0.25f), new(0, 0.08f, 0.02f), scale: 1.6f)
        .Paint(Gold, Shine).Put(cross => cross.LoopedCross(Vector3.Zero, 0.3f), new(0.055f, 0.15f, -0.1f), new(0, 0, -24))
        .Stitches(new(-0.08f, 0.06f, -0.2f), new(0.08f, 0.06f, -0.2f), 2, 0.08f);

    private static void OriginalSin(MeshBuilder mesh)
    {
        // The middle of a ball that is cut out of the apple, about on its skin at positive x. Both
        // apples use it, so moving it moves the whole bite.
        var bite = new Vector3(0.2f, 0.22f, -0.01f);
        // Each apple is shaped in a builder of its own and then added, so that Reshape bends its
        // points alone. The pale one is 0.97 of the size and hides under the red skin, except in
        // the bite: there red is pushed back to x 0.07 (0.2 less 0.13) but the pale one only to
        // 0.085, so it comes out in front.
        mesh.Add(Apple(Palette.Blood[3], 1, 0.13f)).Add(Apple(Bone, 0.97f, 0.115f))
            .LongBone(Bone, new(0, 0.29f, 0), new(0.04f, 0.43f, 0), 0.03f)
            // Its leaf is what was signed for it.
            .Paint(Palette.Iron[3], Palette.Iron[6]).Relief([new(0, 0), new(-0.05f, 0.09f), new(-0.14f, 0.12f), new(-0.22f, 0.07f), new(-0.13f, 0)], new(0, 0.33f, 0), 0.06f, 0.012f).Paint(Palette.Blood[3]).Box(new(-0.11f, 0.385f, -0.03f), new(0.09f, 0.024f, 0.02f))
            .Stitches(new(-0.07f, 0.1f, -0.17f), new(-0.085f, 0.25f, -0.18f), 3, 0.09f);

        // The smaller one shows where the larger one was bitten off.
        MeshBuilder Apple(Color color, float size, float reach) => new MeshBuilder().Paint(color)
            .Lathe(Vector3.Zero, [new(0.07f, 0), new(0.13f, 0.03f), new(0.175f, 0.1f), new(0.2f, 0.17f), new(0.195f, 0.24f), new(0.15f, 0.3f), new(0.08f, 0.315f), new(0.02f, 0.28f)], 13)
            .Reshape(point =>
            {
                // Shrinks the point towards (0, 0.16, 0), then measures it from the middle of the
                // bite. A size of 1 leaves it where it was.
                var away = (point - new Vector3(0, 0.16f, 0)) * size + new Vector3(0, 0.16f, 0) - bite;
                // A point inside the ball keeps its height and depth and moves to the ball's far
                // wall, on the side of negative x: one right at the middle goes from x 0.2 to 0.07
                // for a reach of 0.13. The root cannot become negative, since a point nearer than
                // the reach has smaller parts still. Points outside stay put.
                return away.Length() < reach ? bite + away with { X = -MathF.Sqrt(reach * reach - away.Y * away.Y - away.Z * away.Z) } : bite + away;
            });
    }

    private static void EternalRest(MeshBuilder mesh)
    {
        // The stone's front is at 0.005 and the dial's at -0.015, so the dial stands out of it;
        // the marks are centred on that front. Iron[1] is left set for them.
        mesh.Paint(Palette.Enamel[2]).Block(0, 0, 0, 0.42f, 0.04f, 0.3f)
            .Paint(Palette.Iron[4], Palette.Iron[6]).Relief([new(-0.15f, -0.2f), new(0.15f, -0.2f), new(0.15f, 0.08f), new(0.09f, 0.2f), new(0, 0.235f), new(-0.09f, 0.2f), new(-0.15f, 0.08f)], new(0, 0.235f, 0.06f), 0.11f, 0.02f)
            .Paint(White, Gold).Disc(new(0, 0.29f, 0), 0.1f, 0.03f, 12, 0.01f).Paint(Palette.Iron[1]);
        // Quarter marks only, starting at the top, since sine goes to x and cosine to y.
        for (var hour = 0; hour < 4; hour++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * hour / 4);
            mesh.Box(new(sin * 0.07f, 0.29f + cos * 0.07f, -0.015f), new(0.02f, 0.02f, 0.015f));
        }
        // The leg bone ends inside the slab's reach in front of the stone. Bone is painted again
        // so that the toes don't depend on the colour LongBone leaves behind.
        mesh.LongBone(Bone, new(0.07f, 0.05f, -0.02f), new(0.07f, 0.14f, -0.04f), 0.026f).Paint(Bone);
        // The toes leave one point and fan out: at their ends the first is at x -0.04 and the last
        // at 0.095. They reach z -0.18, over the slab's front edge at -0.15.
        for (var toe = 0; toe < 4; toe++)
            mesh.Tube([new(0.06f, 0.07f, -0.04f), new(toe * 0.034f - 0.02f, 0.065f, -0.12f), new(toe * 0.045f - 0.04f, 0.05f, -0.18f)], 0.018f, 4, 0.014f);
        mesh.Stitches(new(-0.1f, 0.08f, 0), new(-0.07f, 0.17f, 0), 2, 0.08f);
    }

    /// <summary>Its spokes reach far out, so that the world in the middle fits a large picture.</summary>
    private static void TheEnd(MeshBuilder mesh)
    {
        // The flame starts at 0.25, inside the globe, whose top is at 0.325, so it bursts out of
        // it without a visible foot. The two lands are flattened balls that just break through the
        // water.
        mesh.Paint(Palette.Water[1]).Ball(new(0, 0.22f, 0), 0.105f, 9)
            .Paint(Palette.Enamel[3]).Ball(new(-0.03f, 0.25f, -0.06f), new Vector3(0.055f, 0.04f, 0.045f), 6).Ball(new(0.05f, 0.18f, -0.07f), new Vector3(0.04f, 0.05f, 0.035f), 6)
            .Flame(new(0, 0.25f, 0), 0.23f);
        // A spoke is drawn upwards from 0.12, just outside the globe's radius of 0.105, and then
        // turned about the globe's middle by 45, 135, 225 and 315 degrees. They reach into the
        // corners of a square picture and leave the top free for the flame.
        for (var i = 0; i < 4; i++)
            mesh.Put(spoke => spoke.LongBone(Bone, new(0, 0.12f, 0), new(0, 0.25f, 0), 0.022f).Paint(Palette.Blood[3]).Box(new(0, 0.105f, -0.035f), new(0.07f, Thin, 0.04f)), new(0, 0.22f, 0), new(0, 0, 45 + i * 90));
    }
}
