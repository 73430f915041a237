/*
 * Builds small charm models out of simple coloured shapes and pairs each with an identifier and a
 * sound in one table, All. A consumer picks an entry and hands its action a MeshBuilder, which the
 * builder changes in place. Paint and Coat set a colour that holds for the shapes after them, even
 * inside a Put callback, so the order of calls decides what gets which colour. Y points up from a
 * base near 0, and faces and labels look towards negative z. HorseShoe, Hamsa, CatHead and Collar
 * return the mesh so that calls can be chained.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>What brings luck, what grants spins, and what only says so.</summary>
public static class LuckCharms
{
    /// <summary>
    /// A void builder that needs only the mesh is listed by name. One that takes colours or returns
    /// the mesh needs a lambda, since a method group with a return value does not convert to
    /// Action&lt;MeshBuilder&gt;. The builders run only when an entry's action is called, not when
    /// the table is made.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.LuckyCat, CharmVoices.Porcelain, LuckyCat),
        (Identifier.LuckyCatFat, CharmVoices.Porcelain, FatCat),
        (Identifier.LuckyCatSwole, CharmVoices.Gold, StrongCat),
        (Identifier.HorseShoe, CharmVoices.Iron, mesh => mesh.HorseShoe(Palette.Iron[4], Palette.Iron[6], Palette.Iron[0])),
        (Identifier.HorseShoeGold, CharmVoices.Gold, mesh => mesh.HorseShoe(Gold, Shine, Palette.Brass[1]).Bow(new(0, 0.4f, -0.07f), 0.36f, Palette.Blood[2])),
        (Identifier.HamsaUpside, CharmVoices.Porcelain, mesh => mesh.Hamsa(Palette.Water[2], Gold)),
        (Identifier.HamsaInverted, CharmVoices.Porcelain, mesh => mesh.Put(hand => hand.Hamsa(Palette.Iron[7], Palette.Blood[3], isInverted: true), new(0, 0.5f, 0), new(0, 0, 180))),
        (Identifier.ToyTrain, CharmVoices.Wood, ToyTrain),
        (Identifier.RedCrystal, CharmVoices.Glass, RedCrystal),
        (Identifier.FakeCoin, CharmVoices.Paper, ChocolateCoin),
        (Identifier.AncientCoin, CharmVoices.Iron, OldCoin),
        (Identifier.CatTreats, CharmVoices.Iron, CatTreats),
        (Identifier.OneTrickPony, CharmVoices.Wood, Pony),
        (Identifier.YellowStar, CharmVoices.Wood, WishingStar),
        (Identifier.Ankh, CharmVoices.Gold, mesh => mesh.Foot(Palette.Brass[2], 0.24f).Paint(Gold, Shine).LoopedCross(new(0, 0.04f, 0), 0.46f)),
        (Identifier.FortuneChanneler, CharmVoices.Electric, LightningRod),
        (Identifier.Depression, CharmVoices.Cloth, SmallCloud),
        (Identifier.BrokenCalculator, CharmVoices.Electric, Calculator),
        (Identifier.Nose, CharmVoices.Cloth, Nose),
        (Identifier.EyeJar, CharmVoices.Glass, mesh => mesh.Jar(Palette.Enamel[3], Palette.Iron[5]).Eye(new(0.045f, 0.17f, -0.1f), 0.105f, Palette.Blood[2])),
        (Identifier.Jimbo, CharmVoices.Wood, JackInTheBox),
        (Identifier.DiscA, CharmVoices.Paper, mesh => mesh.Record(Palette.Blood[2], "A")),
        (Identifier.DiscB, CharmVoices.Paper, mesh => mesh.Record(Palette.Enamel[2], "B")),
        (Identifier.DiscC, CharmVoices.Paper, mesh => mesh.Record(Palette.Water[1], "C")),
    ];

    /// <summary>
    /// The lathe profile pairs radius with height. The head's underside, at 0.335 - 0.105 = 0.23,
    /// sinks below the body's top at 0.26, and the collar covers that join. The pad on the raised
    /// paw is placed outside the arm's Put, so its position already allows for the 8 degree lean:
    /// move or tilt the arm and the pad must be moved by hand.
    /// </summary>
    private static void LuckyCat(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[7]).Lathe(Vector3.Zero, [new(0.12f, 0), new(0.145f, 0.07f), new(0.12f, 0.17f), new(0.08f, 0.26f)], 10)
        .Ball(new(-0.065f, 0.03f, -0.125f), new Vector3(0.045f, 0.035f, 0.05f), 6).Ball(new(0.065f, 0.03f, -0.125f), new Vector3(0.045f, 0.035f, 0.05f), 6)
        .CatHead(new(0, 0.335f, -0.01f), Palette.Iron[7])
        .Collar(new(0, 0.235f, -0.005f), 0.1f)
        .Paint(Palette.Iron[7]).Put(arm => arm.Block(0, 0, 0, 0.07f, 0.2f, 0.075f, 0.016f), new(0.13f, 0.2f, -0.03f), new(0, 0, -8))
        .Paint(Palette.Sweets[0]).Box(new(0.152f, 0.375f, -0.07f), new(0.045f, 0.03f, 0.02f));

    /// <summary>
    /// The belly is a smaller ball pushed forward: its front is at -0.06 - 0.155 = -0.215, just
    /// past the body's -0.2, so it shows as a patch and not as a second body. The last ball is a
    /// paw laid over the fish.
    /// </summary>
    private static void FatCat(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[5]).Ball(new(0, 0.17f, 0), new Vector3(0.23f, 0.18f, 0.2f), 10)
        .Paint(Palette.Iron[6]).Ball(new(0, 0.15f, -0.06f), new Vector3(0.16f, 0.13f, 0.155f), 10)
        .Paint(Palette.Iron[5]).Ball(new(-0.1f, 0.03f, -0.14f), new Vector3(0.05f, 0.035f, 0.06f), 6).Ball(new(0.1f, 0.03f, -0.14f), new Vector3(0.05f, 0.035f, 0.06f), 6)
        .CatHead(new(0, 0.36f, -0.03f), Palette.Iron[5])
        .Paint(Palette.Water[2], Palette.Water[3]).Relief(Outlines.Fish(0.2f), new(0.17f, 0.25f, -0.17f), 0.05f, tilt: 62)
        .Paint(Palette.Iron[5]).Ball(new(0.15f, 0.2f, -0.15f), 0.05f, 6);

    private static void StrongCat(MeshBuilder mesh)
    {
        // The profile widens from 0.06 at the bottom to 0.15 at the shoulders, which gives the
        // heavy chest. The head is scaled to 0.8 to look small on it, yet still reaches down to
        // 0.3 - 0.084 = 0.216, inside the torso's top at 0.25.
        mesh.Paint(Gold).Lathe(Vector3.Zero, [new(0.06f, 0.04f), new(0.095f, 0.09f), new(0.15f, 0.2f), new(0.1f, 0.25f)], 10)
            .Ball(new(-0.075f, 0.04f, -0.03f), new Vector3(0.06f, 0.05f, 0.08f), 7).Ball(new(0.075f, 0.04f, -0.03f), new Vector3(0.06f, 0.05f, 0.08f), 7)
            .CatHead(new(0, 0.3f, -0.02f), Gold, Palette.Brass[2], 0.8f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // A cylinder grows upward from its origin, and the 90 degree turn lays it towards
            // negative x. Adding half its 0.07 length therefore centres the weight on side * 0.27.
            // The 0.035 is not multiplied by side because both weights are turned the same way.
            mesh.Paint(Gold).Tube([new(side * 0.12f, 0.2f, 0), new(side * 0.2f, 0.25f, 0), new(side * 0.165f, 0.42f, 0)], 0.045f, 6, 0.032f)
                .Coat(Palette.Iron[2]).Put(weight => weight.Cylinder(Vector3.Zero, 0.075f, 0.07f, 8, 0.016f), new(side * 0.27f + 0.035f, 0.45f, 0), new(0, 0, 90));
        }
        // One bar serves both hands, so it stays outside the loop. Its ends at x = ±0.25 lie
        // inside the weights, which span 0.235 to 0.305 on either side.
        mesh.Paint(Palette.Iron[6]).Box(new(0, 0.45f, 0), new(0.5f, Thin, Thin));
    }

    /// <summary>Open below: luck runs out of it.</summary>
    public static MeshBuilder HorseShoe(this MeshBuilder mesh, Color metal, Color corners, Color holes)
    {
        // The outline goes along the inner edge from left to right and comes back around the
        // outside. It is drawn about its own middle: the lowest points, at -0.23, land on y = 0
        // once the 0.23 offset is added.
        mesh.Paint(metal, corners).Relief(
            [
                new(-0.19f, -0.23f), new(-0.1f, -0.23f), new(-0.095f, -0.16f), new(-0.115f, -0.02f), new(-0.085f, 0.1f), new(0, 0.135f),
                new(0.085f, 0.1f), new(0.115f, -0.02f), new(0.095f, -0.16f), new(0.1f, -0.23f), new(0.19f, -0.23f), new(0.185f, -0.16f),
                new(0.21f, -0.02f), new(0.165f, 0.16f), new(0.07f, 0.24f), new(-0.07f, 0.24f), new(-0.165f, 0.16f), new(-0.21f, -0.02f), new(-0.185f, -0.16f),
            ],
            new(0, 0.23f, 0), 0.09f, 0.018f);
        mesh.Paint(holes);
        // The nail holes are boxes in another colour, not cuts. At 0.094 deep they stand slightly
        // proud of the 0.09 thick metal, so they show on both faces without flickering against it.
        // Their heights are measured from the ground, not from the outline's middle.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.14f, 0.09f), (0.162f, 0.2f), (0.135f, 0.32f), (0.05f, 0.415f)])
                mesh.Box(new(x * side, y, 0), new(0.032f, 0.04f, 0.094f));
        return mesh;
    }

    /// <summary>Three fingers between two thumbs, an eye in the palm.</summary>
    public static MeshBuilder Hamsa(this MeshBuilder mesh, Color hand, Color iris, bool isInverted = false)
    {
        // Palm and both thumbs are one outline, with the wrist at y = 0 and the thumb tips at x =
        // ±0.22. The fingers are separate blocks set on its flat top.
        mesh.Coat(hand).Relief(
            [
                new(-0.07f, 0), new(0.07f, 0), new(0.13f, 0.08f), new(0.2f, 0.13f), new(0.22f, 0.23f), new(0.17f, 0.25f), new(0.135f, 0.2f), new(0.125f, 0.25f),
                new(-0.125f, 0.25f), new(-0.135f, 0.2f), new(-0.17f, 0.25f), new(-0.22f, 0.23f), new(-0.2f, 0.13f), new(-0.13f, 0.08f),
            ],
            Vector3.Zero, 0.1f, 0.018f);
        // Fingers start at 0.23, which is 0.02 inside the palm, so no seam opens. A spacing of
        // 0.084 against a width of 0.074 leaves a gap of 0.01 between them.
        foreach (var (x, height) in (ReadOnlySpan<(float, float)>)[(-0.084f, 0.17f), (0, 0.22f), (0.084f, 0.17f)])
            mesh.Block(x, 0.23f, 0, 0.074f, height, 0.08f, 0.018f);
        // isInverted only changes a colour passed to Eye; it does not turn the hand. The caller
        // does that with a 180 degree Put at height 0.5, which brings the longest fingertip from
        // 0.45 to 0.05 and the wrist to 0.5.
        return mesh.Put(eye => eye.Eye(Vector3.Zero, 0.075f, iris, isInverted ? Palette.Blood[1] : null), new(0, 0.15f, -0.02f));
    }

    private static void ToyTrain(MeshBuilder mesh) => mesh
        .Engine(Palette.Water[2], Palette.Water[2], Palette.Blood[2], Palette.Sweets[1])
        .Paint(Palette.Blood[2]).Cylinder(new(-0.06f, 0.27f, 0), 0.04f, 0.08f, 8, 0.01f, 0.055f)
        .Paint(Palette.Bone[2]).Tube([new(-0.2f, 0.1f, 0), new(-0.27f, 0.06f, -0.02f), new(-0.28f, 0.16f, -0.03f), new(-0.25f, 0.26f, -0.03f)], 0.016f, 5)
        .Paint(Palette.Sweets[1]).Ball(new(-0.25f, 0.28f, -0.03f), 0.035f, 6);

    private static void RedCrystal(MeshBuilder mesh)
    {
        // The rock's top is at 0.13 while the spikes are rooted at 0.08, so their tilted bases
        // stay buried in it.
        mesh.Coat(Palette.Iron[3]).Put(rock => rock.Lathe(Vector3.Zero, [new(0.17f, 0), new(0.19f, 0.05f), new(0.12f, 0.13f)], 7), Vector3.Zero);
        // Outer spikes tilt away from the middle: positive degrees lean towards negative x. Each
        // is widest at 60% of its height and ends almost in a point, so the middle one grows from
        // 0.06 to 0.08 at 0.24 and closes at 0.4. The test x == 0 is exact because x comes
        // straight from this list, and it gives the middle spike its own colour.
        foreach (var (x, z, height, thickness, tilt) in (ReadOnlySpan<(float, float, float, float, float)>)[(0, 0.02f, 0.4f, 0.08f, 4), (-0.08f, -0.03f, 0.27f, 0.062f, 28), (0.08f, -0.04f, 0.31f, 0.066f, -26)])
            mesh.Paint(x == 0 ? Palette.Blood[2] : Palette.Blood[3]).Put(
                spike => spike.Lathe(Vector3.Zero, [new(thickness * 0.75f, 0), new(thickness, height * 0.6f), new(0.004f, height)], 5), new(x, 0.08f, z), new(0, 0, tilt));
    }

    /// <summary>The foil is half off.</summary>
    private static void ChocolateCoin(MeshBuilder mesh)
    {
        // Layers are told apart by depth: the coin is 0.08, its stamp 0.1 and the foil 0.12, so
        // each shows over the one before. The foil's radius of 0.212 also wraps the coin's 0.2
        // edge, and its upper border is a zigzag.
        mesh.Paint(Palette.Brass[1], Palette.Bone[0]).Disc(new(0, 0.22f, 0), 0.2f, 0.08f, 14, 0.018f)
            .Paint(Palette.Bone[0]).Box(new(0, 0.26f, 0), new(0.05f, 0.16f, 0.1f), 0.008f)
            .Paint(Gold, Shine).Relief(
                [
                    new(-0.212f, -0.01f), new(-0.19f, -0.1f), new(-0.12f, -0.178f), new(0, -0.212f), new(0.12f, -0.178f), new(0.19f, -0.1f), new(0.212f, -0.01f),
                    new(0.14f, -0.06f), new(0.07f, -0.01f), new(0, -0.07f), new(-0.07f, -0.01f), new(-0.14f, -0.06f),
                ],
                new(0, 0.22f, 0), 0.12f, 0.014f);
        // The flaps sit at the three dips of the foil's zigzag, x = -0.14, 0 and 0.14. Turning an
        // upright triangle by -128 degrees about x folds it forward and down. The outer two hang
        // slightly lower, at 0.165 - 0.014 = 0.151.
        foreach (var (x, tilt) in (ReadOnlySpan<(float, float)>)[(-0.14f, 26), (0, 0), (0.14f, -26)])
            mesh.Paint(Shine, Shine).Put(
                torn => torn.Relief([new(-0.07f, 0), new(0.07f, 0), new(0.02f, 0.12f)], Vector3.Zero, Thin, 0.004f), new(x, 0.165f - MathF.Abs(x) * 0.1f, -0.065f), new(-128, 0, tilt));
    }

    /// <summary>With a bite out of its edge.</summary>
    private static void OldCoin(MeshBuilder mesh) => mesh
        .Paint(Palette.Enamel[2], Palette.Enamel[4]).Relief(
            [
                new(0.04f, 0.2f), new(-0.08f, 0.19f), new(-0.16f, 0.13f), new(-0.205f, 0.03f), new(-0.2f, -0.07f), new(-0.14f, -0.155f), new(-0.05f, -0.2f), new(0.06f, -0.2f), new(0.15f, -0.145f),
                new(0.2f, -0.05f), new(0.205f, 0.02f), new(0.13f, 0.03f), new(0.13f, 0.09f), new(0.065f, 0.1f), new(0.07f, 0.15f),
            ],
            new(0, 0.2f, 0), 0.1f, 0.022f)
        .Paint(Palette.Enamel[4]).Relief(
            [
                new(-0.07f, -0.14f), new(0.04f, -0.14f), new(0.02f, -0.085f), new(0.065f, -0.08f), new(0.055f, -0.045f), new(0.07f, -0.025f), new(0.06f, -0.01f),
                new(0.105f, 0.005f), new(0.06f, 0.06f), new(0.045f, 0.11f), new(-0.01f, 0.135f), new(-0.08f, 0.11f), new(-0.115f, 0.04f), new(-0.1f, -0.03f), new(-0.06f, -0.07f),
            ],
            new(-0.035f, 0.195f, -0.055f), 0.05f, 0.01f)
        .Paint(Palette.Enamel[1]).Box(new(-0.01f, 0.23f, -0.07f), new(0.03f, 0.02f, 0.03f));

    private static void CatTreats(MeshBuilder mesh)
    {
        // The two bands make the rim: the first rises at radius 0.18 from 0.25 to 0.29, the second
        // slopes inward from that edge to 0.165 at 0.275. Their points are radius and height, and
        // the second must start where the first ends.
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 0.01f, 0), 0.17f, 0.27f, 12)
            .Paint(Palette.Iron[6]).Cylinder(Vector3.Zero, 0.18f, 0.04f, 12).Band(Vector3.Zero, new(0.18f, 0.25f), new(0.18f, 0.29f), 12).Band(Vector3.Zero, new(0.18f, 0.29f), new(0.165f, 0.275f), 12)
            .Paint(Palette.Iron[7], Palette.Iron[7]).Relief(Outlines.Fish(0.24f), new(0, 0.145f, -0.165f), 0.05f);
        // These tuples run x, z, y, with the height last. The tin is solid up to 0.28, so only a
        // top layer of treats is needed: the lowest, centred at 0.3 with a half height of 0.045,
        // sink into it.
        foreach (var (x, z, y) in (ReadOnlySpan<(float, float, float)>)[(-0.1f, -0.07f, 0.3f), (0.02f, -0.1f, 0.31f), (0.11f, -0.04f, 0.3f), (-0.07f, 0.07f, 0.31f), (0.07f, 0.08f, 0.32f), (0, 0, 0.37f)])
            mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Ball(new(x, y, z), new Vector3(0.065f, 0.045f, 0.055f), 6);
    }

    /// <summary>It stands on its hind legs.</summary>
    private static void Pony(MeshBuilder mesh)
    {
        // The pony looks towards negative x, so the viewer sees it from the side and its left and
        // right differ in z. Neck and head each begin inside the tube before them, which hides the
        // joints.
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 0.01f, 0), 0.15f, 0.09f, 10)
            .Paint(Gold).Band(Vector3.Zero, new(0.158f, 0.075f), new(0.158f, 0.105f), 10).Band(Vector3.Zero, new(0.158f, 0.105f), new(0.145f, 0.095f), 10).Cylinder(Vector3.Zero, 0.158f, 0.03f, 10)
            .Paint(Palette.Iron[7]).Tube([new(0.08f, 0.24f, 0), new(0.04f, 0.31f, 0), new(-0.04f, 0.39f, 0)], 0.075f, 8, 0.062f)
            .Tube([new(-0.03f, 0.37f, 0), new(-0.06f, 0.46f, 0), new(-0.08f, 0.52f, 0)], 0.052f, 7, 0.042f)
            .Tube([new(-0.05f, 0.53f, 0), new(-0.13f, 0.49f, 0), new(-0.175f, 0.455f, 0)], 0.045f, 7, 0.03f)
            .Dots(new(-0.1f, 0.525f, 0), 0, 0.014f);
        // The hind legs end at y = 0.1, the top of the stand. Adding side * 0.03 to the forelegs'
        // height lifts one knee to 0.39 and leaves the other at 0.33, so they paw the air
        // unevenly.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Palette.Iron[7])
                .Tube([new(0.08f, 0.24f, side * 0.04f), new(0.03f, 0.19f, side * 0.05f), new(0.07f, 0.1f, side * 0.05f)], 0.036f, 6, 0.025f)
                .Tube([new(-0.04f, 0.37f, side * 0.03f), new(-0.13f, 0.36f + side * 0.03f, side * 0.045f), new(-0.14f, 0.28f + side * 0.03f, side * 0.045f)], 0.027f, 6, 0.022f)
                .Relief([new(-0.02f, 0), new(0.02f, 0), new(0.008f, 0.05f)], new(-0.06f, 0.555f, side * 0.025f), Thin, 0);
        // One Coat colours both mane and tail. The mane thins towards its end, while the tail
        // thickens from 0.024 to 0.03.
        mesh.Coat(Palette.Brass[2]).Tube([new(-0.05f, 0.575f, 0), new(-0.02f, 0.5f, 0), new(0.015f, 0.41f, 0)], 0.03f, 5, 0.018f)
            .Tube([new(0.12f, 0.26f, 0), new(0.19f, 0.28f, 0), new(0.2f, 0.16f, 0)], 0.024f, 5, 0.03f);
    }

    /// <summary>Five in a row.</summary>
    private static void WishingStar(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Sweets[1], Shine).Relief(Outlines.Star(0.5f, inner: 0.56f), new(0, 0.22f, 0), 0.16f, 0.035f);
        // Running i from -2 to 2 centres the row on x = 0, with the outer balls at ±0.134. Their
        // middles lie on the star's front face, half of its 0.16 thickness, so half of each ball
        // stands out.
        for (var i = -2; i <= 2; i++)
            mesh.Paint(Palette.Blood[3]).Ball(new(i * 0.067f, 0.235f, -0.08f), 0.03f, 6);
    }

    private static void LightningRod(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Iron[2]).Cylinder(Vector3.Zero, 0.16f, 0.05f, 10, 0.012f);
        // Even and odd plates alternate in colour. Each starts where the last one ended, so four
        // of them fill 0.05 to 0.19.
        for (var i = 0; i < 4; i++)
            mesh.Paint(i % 2 == 0 ? Palette.Brass[2] : Palette.Brass[3]).Cylinder(new(0, 0.05f + i * 0.035f, 0), 0.1f, 0.035f, 9);
        // The rod starts at 0.18, inside the top plate, and ends at 0.35, inside the ball, whose
        // underside is at 0.315. Change the plates' number or height and this start must follow.
        mesh.Paint(Gold).Cylinder(new(0, 0.18f, 0), 0.026f, 0.17f, 6);
        for (var i = 0; i < 3; i++)
            mesh.Paint(Palette.Iron[5]).Ring(new(0, 0.215f + i * 0.05f, 0), 0.055f, 0.019f, 8, 4);
        // The closing Paint is for the sparks in the loop below, which set no colour of their own.
        mesh.Paint(Shine).Ball(new(0, 0.375f, 0), 0.06f, 8).Paint(Palette.Iron[7], Palette.Water[3]);
        // Multiplying both the offset and the angle by side makes the two bolts mirror each other.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Put(spark => spark.Extrude(Outlines.Bolt(0.24f), 0.05f, 0.008f), new(side * 0.13f, 0.36f, 0), new(0, 0, side * -140));
    }

    private static void SmallCloud(MeshBuilder mesh)
    {
        // The wire rises from the stand and bends so that its end, at 0.33, is hidden inside the
        // middle ball. The side balls overlap the middle one, so the three read as one cloud.
        mesh.Coat(Palette.Brass[2]).Cylinder(Vector3.Zero, 0.13f, 0.04f, 10, 0.01f)
            .Paint(Palette.Iron[6]).Tube([new(0.08f, 0.03f, 0.04f), new(0.1f, 0.2f, 0.05f), new(0.05f, 0.33f, 0.03f)], 0.016f, 5)
            .Paint(Palette.Iron[5]).Ball(new(-0.12f, 0.345f, 0), new Vector3(0.1f, 0.075f, 0.08f), 7).Ball(new(0.13f, 0.35f, 0), new Vector3(0.1f, 0.08f, 0.08f), 7)
            .Paint(Palette.Iron[6]).Ball(new(0, 0.39f, 0), new Vector3(0.125f, 0.11f, 0.1f), 8);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.12f, 0.21f), (-0.01f, 0.15f), (0.1f, 0.21f)])
            mesh.Paint(Palette.Water[2], Palette.Water[3]).Relief(Outlines.Drop(0.1f), new(x, y, -0.03f), 0.05f, 0.01f);
    }

    private static void Calculator(MeshBuilder mesh)
    {
        // The jagged shape on the screen lies at z = -0.055 with a depth of 0.03, so it comes 0.01
        // out of the screen's front at -0.06.
        mesh.Coat(Palette.Iron[4]).Block(0, 0, 0, 0.32f, 0.46f, 0.09f, 0.02f)
            .Paint(Palette.Enamel[4]).Box(new(0, 0.37f, -0.04f), new(0.25f, 0.11f, 0.04f))
            .Paint(Palette.Enamel[0]).Relief([new(-0.02f, 0.055f), new(0.012f, 0.055f), new(0.03f, 0.01f), new(0, 0), new(0.03f, -0.055f), new(-0.002f, -0.055f), new(-0.035f, 0.008f), new(-0.006f, 0.016f)], new(0.02f, 0.37f, -0.055f), 0.03f, 0);
        // Keys fill rows of three from the top left: i % 3 is the column and the whole-number
        // division i / 3 the row. So i = 5 gives x = 0.09 and y = 0.165. Key 8 would land at
        // (0.09, 0.08), exactly where the empty socket is built below, so the two must move
        // together.
        for (var i = 0; i < 9; i++)
            if (i != 8)
                mesh.Paint(i == 2 ? Palette.Blood[3] : Palette.Iron[7]).Box(new(i % 3 * 0.09f - 0.09f, 0.25f - i / 3 * 0.085f, -0.05f), new(0.065f, 0.06f, 0.05f));
        // The last key hangs out on its spring.
        mesh.Paint(Palette.Iron[0]).Box(new(0.09f, 0.08f, -0.04f), new(0.065f, 0.06f, 0.02f))
            .Paint(Palette.Brass[4]).Tube([new(0.09f, 0.08f, -0.04f), new(0.15f, 0.07f, -0.12f), new(0.2f, 0.03f, -0.11f)], 0.016f, 5)
            .Paint(Palette.Iron[7]).Put(key => key.Box(Vector3.Zero, new(0.075f, 0.07f, 0.05f), 0.01f), new(0.21f, 0.035f, -0.11f), new(0, 10, 30));
    }

    private static void Nose(MeshBuilder mesh)
    {
        // The tube runs down from the bridge and forward, widening from 0.045 to 0.12, and the
        // ball rounds off its open-looking end as the tip.
        mesh.Coat(Palette.Brass[3]).Cylinder(Vector3.Zero, 0.14f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.05f, 0.02f), 0.035f, 0.07f, 8)
            .Paint(Palette.Sweets[0]).Tube([new(0, 0.47f, 0.07f), new(0, 0.36f, 0.01f), new(0, 0.22f, -0.07f)], 0.045f, 8, 0.12f)
            .Ball(new(0, 0.205f, -0.1f), new Vector3(0.12f, 0.1f, 0.1f), 8);
        // The nostrils are balls in another colour, not hollows. They reach down to 0.095, just
        // below the tip's 0.105 and the wings' 0.115, which is why they can be seen.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Palette.Sweets[0]).Ball(new(side * 0.115f, 0.19f, -0.03f), new Vector3(0.075f, 0.075f, 0.09f), 7)
                .Paint(Palette.Blood[1]).Ball(new(side * 0.07f, 0.125f, -0.1f), new Vector3(0.042f, 0.03f, 0.05f), 6);
    }

    private static void JackInTheBox(MeshBuilder mesh)
    {
        // The last Paint sets the colour of the stripes in the next loop.
        mesh.Paint(Palette.Iron[7], Palette.Brass[5]).Block(0, 0, 0, 0.28f, 0.2f, 0.26f, 0.012f).Paint(Palette.Blood[2]);
        // Stripes run right through the box and are 0.27 deep against its 0.26, so one box marks
        // front and back at once. From 0.01 to 0.19 in height, they stay clear of the top and
        // bottom.
        foreach (var x in (ReadOnlySpan<float>)[-0.085f, 0, 0.085f])
            mesh.Box(new(x, 0.1f, 0), new(0.042f, 0.18f, 0.27f));
        // Three rings stand in for a spring and fill the space between the box's top at 0.2 and
        // the head's underside at 0.28.
        for (var i = 0; i < 3; i++)
            mesh.Paint(Palette.Iron[5]).Ring(new(0, 0.215f + i * 0.032f, 0), 0.05f, 0.014f, 7, 3);
        mesh.Paint(Palette.Bone[2]).Ball(new(0, 0.37f, 0), new Vector3(0.095f, 0.09f, 0.09f), 8)
            .Dots(new(0, 0.39f, -0.08f), 0.075f, 0.017f)
            .Paint(Palette.Blood[1]).Relief([new(-0.055f, 0.015f), new(0.055f, 0.015f), new(0.03f, -0.025f), new(-0.03f, -0.025f)], new(0, 0.34f, -0.08f), Thin, 0);
        // Each cap point starts wide inside the head, arcs outward and narrows to 0.02, where the
        // bell hides its end. The colour travels with the side because the halves differ.
        foreach (var (side, color) in (ReadOnlySpan<(float, Color)>)[(-1, Palette.Enamel[3]), (1, Palette.Blood[3])])
            mesh.Paint(color).Tube([new(side * 0.02f, 0.42f, 0), new(side * 0.09f, 0.5f, 0), new(side * 0.18f, 0.48f, 0), new(side * 0.2f, 0.41f, 0)], 0.075f, 7, 0.02f)
                .Paint(Gold).Ball(new(side * 0.2f, 0.395f, 0), 0.03f, 6);
    }

    /// <summary>
    /// The head is built around zero inside Put, so middle and scale act on the whole of it and the
    /// cats can share it at different sizes.
    /// </summary>
    public static MeshBuilder CatHead(this MeshBuilder mesh, Vector3 middle, Color fur, Color? ears = null, float scale = 1) => mesh.Put(
        head =>
        {
            // Without a colour for the ears, a default is used. The same colour also paints the
            // nose.
            var inner = ears ?? Palette.Sweets[0];
            head.Paint(fur).Ball(Vector3.Zero, new Vector3(0.135f, 0.105f, 0.11f), 10);
            // Only the tip's x is multiplied by side, so each ear keeps an even base and leans
            // outward. The inner panel is smaller but sits further forward, its front at -0.03
            // against the ear's -0.02, so it shows.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                head.Paint(fur).Relief([new(-0.05f, -0.05f), new(0.05f, -0.05f), new(side * 0.02f, 0.06f)], new(side * 0.08f, 0.1f, 0.01f), 0.06f, 0.006f)
                    .Paint(inner).Relief([new(-0.028f, -0.03f), new(0.028f, -0.03f), new(side * 0.012f, 0.035f)], new(side * 0.08f, 0.097f, -0.01f), 0.04f, 0);
            // At this height the face's surface is at about z = -0.108, the nose's own middle, so
            // half of the nose stands out.
            head.Dots(new(0, 0.01f, -0.098f), 0.1f, 0.017f).Paint(inner).Box(new(0, -0.02f, -0.108f), new(Thin, 0.022f, 0.02f));
        },
        middle, scale: scale);

    /// <summary>Red, with a gold bell in front.</summary>
    private static MeshBuilder Collar(this MeshBuilder mesh, Vector3 middle, float radius) => mesh
        .Paint(Palette.Blood[2]).Cylinder(middle, radius, 0.035f, 10)
        .Paint(Gold).Ball(middle + new Vector3(0, -0.01f, -radius), 0.034f, 7);
}
