using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Two charms that are one now: something of each can be seen, and the red thread that holds them together.</summary>
public static class GraftCharms
{
    private static readonly Color Gold = Palette.Brass[4];
    private static readonly Color Shine = Palette.Brass[5];
    private static readonly Color White = Palette.Iron[7];
    private static readonly Color Bone = Palette.Bone[2];

    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier._Graft_GarbageS, SmallMess),
        (Identifier._Graft_GarbageM, FairMess),
        (Identifier._Graft_GarbageL, LargeMess),
        (Identifier._Graft_PlatinumDisc, PlatinumRecord),
        (Identifier._Graft_Amalgama, ThreeInOne),
        (Identifier._Graft_CosmicCat, CosmicCat),
        (Identifier._Graft_BlackHole, BlackHole),
        (Identifier._Graft_BookOfRa, BookOfChances),
        (Identifier._Graft_CatToy, CatToy),
        (Identifier._Graft_FingersHamsa, TenFingers),
        (Identifier._Graft_FirstPlaceTrophy, Trophy),
        (Identifier._Graft_Lust, BothLovers),
        (Identifier._Graft_MadEmperor, MadEmperor),
        (Identifier._Graft_Manglev, FloatingTrain),
        (Identifier._Graft_OldOnesSigil, OldSigil),
        (Identifier._Graft_PockerDeck, FourAces),
        (Identifier._Graft_ExoticMatter, ExoticMatter),
        (Identifier._Graft_VipCard, VipCard),
        (Identifier._Graft_GloriousTrumpet, Trumpet),
        (Identifier._Graft_MagicPotion, Potion),
        (Identifier._Graft_RWDCart, RacingTrolley),
        (Identifier._Graft_BeachHotel, BeachHotel),
        (Identifier._Graft_GradedCard, CardInGlass),
        (Identifier._Graft_BoosterPack, FreshPack),
        (Identifier._Graft_Sacrifice, Sacrifice),
        (Identifier._Graft_Resurrection, Resurrection),
        (Identifier._Graft_Sin, OriginalSin),
        (Identifier._Graft_EternalRest, EternalRest),
        (Identifier._Graft_Apocalypse, TheEnd),
    ];

    private static void SmallMess(MeshBuilder mesh)
    {
        mesh.Add(new MeshBuilder().Paint(Palette.Bone[1]).Ball(new(0, 0.17f, 0), new Vector3(0.21f, 0.17f, 0.18f), 9).Dent(0.035f, seed: 3));
        foreach (var (around, up, color) in (ReadOnlySpan<(float, float, Color)>)[(-52, 12, Palette.Water[2]), (42, -8, Palette.Enamel[3]), (125, 8, Palette.Iron[5]), (-140, 0, Palette.Sweets[1])])
            mesh.Paint(color).Put(patch => patch.Box(new(0, 0, -0.178f), new(0.13f, 0.13f, 0.04f)), new(0, 0.18f, 0), new(up, around, 12));
        // Its own corners hold it together.
        mesh.Paint(Palette.Bone[0]).Ball(new(0, 0.34f, 0), new Vector3(0.06f, 0.04f, 0.06f), 6).Paint(Palette.Bone[1], Palette.Bone[2])
            .Relief([new(0, 0), new(0.06f, 0.1f), new(0.15f, 0.11f), new(0.22f, 0.02f), new(0.13f, 0.035f)], new(0.01f, 0.345f, 0), 0.07f, 0.01f)
            .Relief([new(0, 0), new(-0.04f, 0.13f), new(-0.13f, 0.16f), new(-0.21f, 0.08f), new(-0.12f, 0.06f)], new(-0.01f, 0.345f, 0), 0.07f, 0.01f)
            .Stitches(new(-0.06f, 0.09f, -0.18f), new(0.03f, 0.27f, -0.17f), 4, 0.11f);
    }

    private static void FairMess(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[4]).Lathe(Vector3.Zero, [new(0.13f, 0), new(0.19f, 0.08f), new(0.17f, 0.22f), new(0.05f, 0.33f), new(0.1f, 0.42f)], 9)
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.31f, 0), 0.07f, 0.035f, 8)
        .Paint(Palette.Sweets[1]).Tube([new(0.08f, 0.22f, -0.08f), new(0.17f, 0.24f, -0.13f), new(0.22f, 0.14f, -0.14f)], 0.045f, 6, 0.06f).Paint(White).Ball(new(0.22f, 0.11f, -0.14f), 0.04f, 6)
        .Stitches(new(-0.1f, 0.07f, -0.17f), new(-0.03f, 0.24f, -0.16f), 4, 0.1f);

    private static void LargeMess(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Iron[2]).Put(sack => sack.Paint(Palette.Iron[3]).Lathe(Vector3.Zero, [new(0.16f, 0), new(0.21f, 0.09f), new(0.19f, 0.2f), new(0.13f, 0.26f)], 9), Vector3.Zero)
            .Paint(Palette.Iron[5]).Band(Vector3.Zero, new(0.13f, 0.25f), new(0.19f, 0.3f), 9)
            .Stitches(new(-0.13f, 0.06f, -0.175f), new(-0.02f, 0.2f, -0.19f), 4, 0.1f)
            // Fishbone, boot and spring.
            .Paint(White).Put(
                fish =>
                {
                    fish.Box(new(0, 0.09f, 0), new(0.02f, 0.2f, 0.03f)).Ball(new(0, 0.21f, 0), new Vector3(0.04f, 0.05f, 0.025f), 6);
                    for (var i = 0; i < 3; i++)
                        fish.Box(new(0, 0.06f + i * 0.045f, 0), new(0.11f - i * 0.012f, 0.018f, 0.03f));
                },
                new(-0.1f, 0.24f, 0), new(0, 0, 20))
            .Coat(Palette.Brass[2]).Put(boot => boot.Extrude([new(-0.04f, 0), new(0.04f, 0), new(0.04f, 0.13f), new(0.13f, 0.14f), new(0.13f, 0.19f), new(-0.04f, 0.2f)], 0.09f, 0.012f), new(0.05f, 0.24f, 0.01f), new(0, 0, -12));
        for (var i = 0; i < 4; i++)
            mesh.Paint(Palette.Iron[6]).Put(coil => coil.Ring(Vector3.Zero, 0.032f, 0.011f, 6, 3), new(-0.01f + i * 0.006f, 0.28f + i * 0.036f, -0.07f), new(0, 0, 14));
    }

    private static void PlatinumRecord(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[1]).Block(0, 0, 0, 0.38f, 0.48f, 0.06f, 0.014f)
        .Paint(Palette.Iron[6], White).Disc(new(0, 0.28f, -0.035f), 0.165f, 0.05f, 14, 0.016f).Paint(White).Disc(new(0, 0.28f, -0.045f), 0.12f, 0.05f, 12, 0)
        .Paint(Palette.Water[2]).Disc(new(0, 0.28f, -0.055f), 0.055f, 0.05f, 8, 0).Paint(Gold, Shine).Box(new(0, 0.055f, -0.035f), new(0.2f, 0.055f, 0.03f), 0.006f)
        .Stitches(new(-0.07f, 0.15f, -0.066f), new(-0.115f, 0.32f, -0.066f), 3, 0.07f);

    private static void ThreeInOne(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[1]).Lathe(Vector3.Zero, [new(0.13f, 0), new(0.135f, 0.04f), new(0.1f, 0.14f), new(0.09f, 0.22f)], 9);
        foreach (var (x, y, tilt, hat) in (ReadOnlySpan<(float, float, float, Action<MeshBuilder>)>)
            [(-0.13f, 0.27f, 22, PuppetCharms.Headband), (0, 0.37f, 0, PuppetCharms.Helmet), (0.13f, 0.27f, -22, PuppetCharms.Headscarf)])
            mesh.Put(head => head.Paint(Bone).Ball(Vector3.Zero, 0.1f, 7).Put(hat, Vector3.Zero).Paint(Palette.Iron[0]).Box(new(-0.035f, -0.01f, -0.09f), new(0.02f, 0.028f, 0.02f)).Box(new(0.035f, -0.01f, -0.09f), new(0.02f, 0.028f, 0.02f)), new(x, y, x == 0 ? 0.02f : -0.02f), new(0, 0, tilt), 0.86f);
        mesh.Stitches(new(0, 0.05f, -0.125f), new(0, 0.2f, -0.095f), 3, 0.08f);
    }

    private static void CosmicCat(MeshBuilder mesh)
    {
        var fur = Palette.Water[1];
        mesh.Paint(fur).Lathe(Vector3.Zero, [new(0.12f, 0), new(0.145f, 0.07f), new(0.12f, 0.17f), new(0.08f, 0.26f)], 9).CatHead(new(0, 0.335f, -0.01f), fur, Palette.Water[3])
            .Dots(new(0, 0.345f, -0.112f), 0.1f, 0.02f, Shine)
            .Paint(fur).Put(arm => arm.Block(0, 0, 0, 0.07f, 0.2f, 0.075f), new(0.13f, 0.2f, -0.03f), new(0, 0, -8))
            .Paint(Palette.Blood[2]).Cylinder(new(0, 0.235f, -0.005f), 0.1f, Thin, 8)
            .Paint(Palette.Brass[3]).Ball(new(0, 0.2f, -0.135f), 0.043f, 7).Paint(Shine).Put(ring => ring.Ring(Vector3.Zero, 0.07f, 0.011f, 9, 3), new(0, 0.2f, -0.135f), new(-20, 0, 18));
        foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-0.08f, 0.13f, -0.115f), (0.05f, 0.09f, -0.135f), (-0.03f, 0.055f, -0.14f), (0.09f, 0.16f, -0.095f), (0.145f, 0.3f, -0.07f), (0, 0.41f, -0.085f)])
            mesh.Paint(White).Put(star => star.Box(Vector3.Zero, new(0.022f, 0.022f, 0.02f)), new(x, y, z), new(0, 0, 45));
        mesh.Stitches(new(-0.11f, 0.02f, -0.1f), new(-0.12f, 0.11f, -0.085f), 2, 0.06f);
    }

    private static void BlackHole(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[0]).Ball(new(0, 0.22f, 0), 0.13f, 10)
        .Paint(Palette.Brass[3]).Put(ring => ring.Ring(Vector3.Zero, 0.185f, 0.034f, 16, 5), new(0, 0.22f, 0), new(-24, 0, 16))
        .Paint(Shine).Put(ring => ring.Ring(Vector3.Zero, 0.15f, 0.016f, 14, 4), new(0, 0.22f, 0), new(-24, 0, 16))
        .Paint(Gold).Hoop(new(0, 0.22f, 0.01f), 0.142f, 0.015f, 14, 4);

    private static void BookOfChances(MeshBuilder mesh)
    {
        mesh.Book(Palette.Bone[1], White).Paint(Gold, Shine).LoopedCross(BookCover - new Vector3(0, 0.15f, 0), 0.3f);
        foreach (var (x, color) in (ReadOnlySpan<(float, Color)>)[(-0.07f, Palette.Blood[2]), (0.02f, Palette.Water[2]), (0.1f, Palette.Enamel[3])])
            mesh.Paint(color).Box(new(x, -0.02f, 0), new(0.045f, 0.09f, 0.03f));
        mesh.Stitches(new(-0.165f, 0.06f, -0.09f), new(-0.165f, 0.38f, -0.09f), 5, 0.07f);
    }

    private static void CatToy(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[2]).Tube([new(-0.22f, 0.08f, 0.04f), new(-0.06f, 0.46f, 0.02f)], 0.022f, 6, 0.014f).Paint(Palette.Blood[2]).Tube([new(-0.23f, 0.05f, 0.04f), new(-0.19f, 0.15f, 0.035f)], 0.034f, 6)
        .Paint(White).Tube([new(-0.06f, 0.46f, 0.02f), new(0.05f, 0.48f, 0), new(0.1f, 0.28f, -0.02f)], 0.011f, 4)
        .Put(engine => engine.Engine(Palette.Bone[1], Palette.Bone[1], Palette.Blood[2], Palette.Sweets[1]), new(0.06f, 0.03f, -0.03f), new(0, 0, -6), 0.75f)
        .Paint(Palette.Water[3], White).Relief(Outlines.Drop(0.15f), new(0.07f, 0.35f, -0.04f), Thin, 0, 30).Paint(Palette.Sweets[0], White).Relief(Outlines.Drop(0.15f), new(0.15f, 0.34f, -0.05f), Thin, 0, -30);

    private static void TenFingers(MeshBuilder mesh)
    {
        mesh.Put(up => Hand(up, Palette.Water[2]), new(0, 0.25f, 0)).Put(down => Hand(down, White), new(0, 0.25f, 0), new(0, 0, 180))
            .Put(eye => eye.Eye(Vector3.Zero, 0.07f, Gold), new(0, 0.25f, -0.03f));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Stitches(new(side * 0.09f, 0.25f, -0.05f), new(side * 0.14f, 0.25f, -0.05f), 1, 0.09f);

        static void Hand(MeshBuilder hand, Color color)
        {
            hand.Coat(color).Relief([new(-0.11f, 0), new(0.11f, 0), new(0.16f, 0.04f), new(0.21f, 0.11f), new(0.17f, 0.14f), new(0.115f, 0.1f), new(-0.115f, 0.1f), new(-0.17f, 0.14f), new(-0.21f, 0.11f), new(-0.16f, 0.04f)], Vector3.Zero, 0.09f, 0.014f);
            foreach (var (x, height) in (ReadOnlySpan<(float, float)>)[(-0.076f, 0.13f), (0, 0.17f), (0.076f, 0.13f)])
                hand.Block(x, 0.08f, 0, 0.066f, height, 0.075f);
        }
    }

    private static void Trophy(MeshBuilder mesh)
    {
        mesh.Put(
            cup =>
            {
                cup.Paint(Gold).Lathe(Vector3.Zero, [new(0.05f, 0), new(0.035f, 0.04f), new(0.12f, 0.1f), new(0.14f, 0.22f)], 10).Paint(Shine).Band(Vector3.Zero, new(0.14f, 0.2f), new(0.155f, 0.24f), 10)
                    .Paint(Palette.Blood[2]).Letters("1", new(0, 0.16f, -0.125f), 0.11f, 0.04f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    cup.Paint(Shine).Tube([new(side * 0.13f, 0.2f, 0), new(side * 0.2f, 0.18f, 0), new(side * 0.18f, 0.11f, 0), new(side * 0.1f, 0.09f, 0)], 0.017f, 4);
            },
            new(0, 0.25f, 0))
            .Paint(Palette.Brass[3], Gold).Block(0, 0, 0.01f, 0.13f, 0.1f, 0.09f, 0.012f).Block(0, 0.08f, 0.01f, 0.19f, 0.12f, 0.1f);
        for (var i = 0; i < 4; i++)
            mesh.Block(i * 0.05f - 0.075f, 0.14f, -0.045f, 0.045f, 0.14f, 0.06f, 0.01f);
        mesh.Stitches(new(-0.05f, 0.1f, -0.05f), new(0.06f, 0.1f, -0.05f), 3, 0.07f);
    }

    private static void BothLovers(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Blood[1], Palette.Blood[3]).Relief(Outlines.Heart(0.46f), new(0, 0.23f, 0), 0.14f, 0.026f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var face = new Vector3(side * 0.085f, 0.26f, -0.065f);
            mesh.Paint(side < 0 ? Bone : Palette.Sweets[0]).Ball(face, new Vector3(0.07f, 0.09f, 0.05f), 8).Paint(Palette.Blood[2]).Ball(new(side * 0.014f, 0.225f, -0.085f), 0.018f, 5)
                .Paint(Palette.Iron[1]).Tube([face + new Vector3(side * -0.045f, 0.02f, -0.035f), face + new Vector3(side * -0.02f, 0.01f, -0.05f), face + new Vector3(side * 0.005f, 0.02f, -0.052f)], 0.009f, 4)
                .Thorn(new(side * 0.2f, 0.38f, 0), 0.07f, new(0, 0, side * -40));
        }
        mesh.Stitches(new(0, 0.03f, -0.075f), new(0, 0.19f, -0.075f), 3, 0.08f).Stitches(new(0, 0.3f, -0.075f), new(0, 0.34f, -0.075f), 1, 0.08f);
    }

    private static void MadEmperor(MeshBuilder mesh) => mesh
        .Puppet(Palette.Brass[3], Gold).Put(PuppetCharms.EyeShade, PuppetHead).Put(PuppetCharms.Crown, PuppetHead)
        .Paint(Palette.Blood[3]).Box(new(0.01f, 0.265f, -0.105f), new(0.045f, 0.07f, 0.03f), 0.008f)
        .Stitches(new(0, 0.05f, -0.12f), new(0, 0.19f, -0.085f), 3, 0.08f);

    private static void FloatingTrain(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Iron[3]).Block(0, 0, 0, 0.42f, 0.045f, 0.14f, 0.01f).Paint(Palette.Water[3]).Block(0, 0.045f, 0, 0.42f, 0.02f, 0.05f)
            .Paint(White, Palette.Iron[6]).Put(
                train => train.Extrude([new(-0.21f, 0.1f), new(0.2f, 0.1f), new(0.2f, 0.26f), new(0, 0.27f), new(-0.1f, 0.24f), new(-0.19f, 0.16f)], 0.18f, 0.035f), new(0, 0.02f, 0))
            .Paint(Palette.Water[1]).Put(window => window.Box(Vector3.Zero, new(0.09f, 0.03f, 0.12f)), new(-0.125f, 0.24f, 0), new(0, 0, 38)).Box(new(0.07f, 0.215f, 0), new(0.2f, 0.045f, 0.186f))
            .Paint(Palette.Blood[3]).Box(new(0.01f, 0.155f, 0), new(0.37f, 0.02f, 0.186f))
            .Stitches(new(0.13f, 0.13f, -0.095f), new(0.13f, 0.2f, -0.095f), 2, 0.07f);
    }

    private static void OldSigil(MeshBuilder mesh)
    {
        mesh.Coat(Palette.Enamel[1]).Relief([new(-0.16f, -0.22f), new(0.17f, -0.22f), new(0.2f, 0.02f), new(0.13f, 0.2f), new(-0.04f, 0.23f), new(-0.17f, 0.15f), new(-0.2f, -0.04f)], new(0, 0.22f, 0), 0.14f, 0.028f);
        var star = Outlines.Star(0.3f, 5, 0.5f);
        var line = new Vector3[12];
        for (var i = 0; i < line.Length; i++)
        {
            var point = i < 10 ? star[i] : star[i % 10] * (i == 10 ? 0.55f : 0.25f);
            line[i] = new(point.X, 0.215f + point.Y, -0.085f);
        }
        mesh.Paint(Palette.Enamel[4]).Tube(line, 0.03f, 5, 0.012f).Stitches(new(0.1f, 0.03f, -0.075f), new(0.16f, 0.12f, -0.07f), 2, 0.06f);
    }

    private static void FourAces(MeshBuilder mesh)
    {
        ReadOnlySpan<(Color Face, Color Suit, Vector2[] Sign)> aces =
        [
            (Bone, Palette.Blood[2], Outlines.Heart(0.13f)), (Bone, Palette.Iron[1], Outlines.Club(0.14f)),
            (Bone, Palette.Blood[2], Outlines.Diamond(0.15f)), (Palette.Iron[1], Bone, Outlines.Spade(0.14f)),
        ];
        for (var i = 0; i < aces.Length; i++)
        {
            var (face, suit, sign) = aces[i];
            mesh.Paint(face, Palette.Iron[5]).Put(
                card => card.Block(0, 0.06f, 0, 0.2f, 0.32f, 0.035f, 0.007f).Paint(suit).Relief(sign, new(-0.02f, 0.29f, -0.02f), 0.03f, 0), new(i * 0.025f - 0.0375f, 0, i * -0.03f), new(0, 0, 36 - i * 24));
        }
        mesh.Stitches(new(-0.05f, 0.1f, -0.115f), new(0.05f, 0.1f, -0.115f), 2, 0.08f);
    }

    private static void ExoticMatter(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[5]).Cylinder(new(-0.06f, 0, 0), 0.02f, 0.09f, 5).Cylinder(new(0.06f, 0, 0), 0.02f, 0.09f, 5)
        .Paint(Palette.Brass[3], Shine).Cylinder(new(0, 0.08f, 0), 0.15f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.4f, 0), 0.15f, 0.05f, 10, 0.012f).Cylinder(new(0, 0.45f, 0), 0.05f, 0.04f, 7)
        .Paint(White).Cylinder(new(-0.115f, 0.12f, -0.07f), 0.015f, 0.29f, 5).Cylinder(new(0.115f, 0.12f, -0.07f), 0.015f, 0.29f, 5).Cylinder(new(-0.115f, 0.12f, 0.07f), 0.015f, 0.29f, 5).Cylinder(new(0.115f, 0.12f, 0.07f), 0.015f, 0.29f, 5)
        .Paint(Palette.Water[3], White).Put(cube => cube.Box(Vector3.Zero, new(0.115f, 0.115f, 0.115f), 0.014f), new(0, 0.265f, 0), new(35, 45, 20))
        .Stitches(new(-0.06f, 0.105f, -0.15f), new(0.06f, 0.105f, -0.15f), 2, 0.06f);

    private static void VipCard(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[1], Gold).Block(0, 0, 0, 0.42f, 0.3f, 0.07f, 0.016f)
        .Paint(Gold, Shine).Relief(Outlines.Star(0.2f), new(-0.08f, 0.165f, -0.04f), 0.05f).Box(new(-0.08f, 0.04f, -0.035f), new(0.2f, 0.025f, 0.03f))
        .Paint(White).Tube([new(0.09f, 0.15f, -0.055f), new(0.09f, 0.21f, -0.055f), new(0.12f, 0.235f, -0.055f), new(0.15f, 0.21f, -0.055f), new(0.15f, 0.15f, -0.055f)], 0.014f, 5)
        .Paint(Palette.Brass[3], Shine).Box(new(0.12f, 0.12f, -0.055f), new(0.11f, 0.09f, 0.05f), 0.01f).Paint(Palette.Brass[0]).Box(new(0.12f, 0.12f, -0.08f), new(0.02f, 0.04f, 0.015f))
        .Stitches(new(0.035f, 0.03f, -0.036f), new(0.035f, 0.27f, -0.036f), 4, 0.06f);

    /// <summary>Bent like a horseshoe.</summary>
    private static void Trumpet(MeshBuilder mesh)
    {
        mesh.Paint(Gold).Tube([new(-0.16f, 0.3f, 0), new(-0.165f, 0.17f, 0), new(-0.11f, 0.07f, 0), new(0, 0.035f, 0), new(0.11f, 0.07f, 0), new(0.165f, 0.17f, 0), new(0.15f, 0.4f, 0)], 0.042f, 7, 0.026f)
            .Paint(Shine).Put(bell => bell.Lathe(Vector3.Zero, [new(0.04f, 0), new(0.06f, 0.06f), new(0.11f, 0.12f), new(0.155f, 0.145f)], 11).Paint(Palette.Brass[2]).Cylinder(new(0, 0.142f, 0), 0.125f, 0.01f, 10), new(-0.165f, 0.29f, 0), new(-14, 0, 14))
            .Paint(Shine).Cylinder(new(0.15f, 0.39f, 0), 0.03f, 0.05f, 8, upperRadius: 0.055f)
            .Paint(Palette.Brass[3], Shine).Cylinder(new(0.01f, 0.04f, 0), 0.042f, 0.19f, 8).Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(0.01f, 0.225f, 0), 0.07f, 0.05f, 9, 0.012f)
            .Paint(Palette.Brass[1]);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.16f, 0.2f), (-0.09f, 0.065f), (0.09f, 0.065f), (0.16f, 0.22f)])
            mesh.Box(new(x, y, -0.036f), new(0.03f, 0.036f, 0.02f));
        mesh.Stitches(new(0.155f, 0.28f, -0.03f), new(0.152f, 0.34f, -0.03f), 2, 0.09f);
    }

    private static void Potion(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[2]).Lathe(Vector3.Zero, [new(0.1f, 0), new(0.17f, 0.06f), new(0.19f, 0.16f)], 10)
        .Paint(Palette.Enamel[4]).Lathe(new(0, 0.16f, 0), [new(0.19f, 0), new(0.165f, 0.09f), new(0.06f, 0.15f)], 10)
        .Paint(Palette.Water[3]).Cylinder(new(0, 0.3f, 0), 0.055f, 0.11f, 8).Cylinder(new(0, 0.39f, 0), 0.075f, 0.03f, 8).Paint(Palette.Brass[2]).Cylinder(new(0, 0.41f, 0), 0.05f, 0.07f, 8)
        .Paint(White).Put(pill => pill.Ball(Vector3.Zero, new Vector3(0.05f, 0.028f, 0.03f), 7), new(-0.06f, 0.2f, -0.165f), new(0, 0, 30)).Paint(Palette.Sweets[1]).Put(pill => pill.Ball(Vector3.Zero, new Vector3(0.05f, 0.028f, 0.03f), 7), new(0.05f, 0.11f, -0.175f), new(0, 0, -35))
        .Stitches(new(-0.12f, 0.16f, -0.145f), new(-0.15f, 0.16f, -0.13f), 1, 0.08f).Stitches(new(0.09f, 0.16f, -0.165f), new(0.14f, 0.16f, -0.14f), 1, 0.08f);

    private static void RacingTrolley(MeshBuilder mesh)
    {
        mesh.Trolley(Palette.Iron[6], Palette.Blood[3]).Wheels(new(0.13f, 0.085f, 0), 0.1f, 0.27f, Gold, 0.07f);
        foreach (var z in (ReadOnlySpan<float>)[-0.06f, 0.06f])
            mesh.Paint(Palette.Iron[4]).Tube([new(0.05f, 0.12f, z), new(0.26f, 0.2f, z)], 0.03f, 6).Paint(Palette.Brass[3]).Tube([new(0.25f, 0.2f, z), new(0.31f, 0.225f, z), new(0.39f, 0.25f, z)], 0.045f, 5, 0.004f);
        mesh.Stitches(new(-0.03f, 0.26f, -0.125f), new(0.02f, 0.31f, -0.13f), 1, 0.08f);
    }

    private static void BeachHotel(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Bone[2]).Cylinder(Vector3.Zero, 0.21f, 0.035f, 10)
            .Paint(Palette.Water[2], Palette.Water[3]).Block(0.05f, 0.03f, 0, 0.25f, 0.33f, 0.17f, 0.02f)
            .Paint(Palette.Iron[6]).Put(lid => lid.Cylinder(new(0, -0.13f, 0), 0.036f, 0.26f, 7), new(0.05f, 0.375f, -0.06f), new(0, 0, 90))
            .Paint(Palette.Brass[2]).Box(new(0.05f, 0.085f, -0.085f), new(0.06f, 0.11f, 0.02f)).Paint(Shine);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.02f, 0.2f), (0.05f, 0.2f), (0.12f, 0.2f), (-0.02f, 0.28f), (0.05f, 0.28f), (0.12f, 0.28f)])
            mesh.Box(new(x, y, -0.085f), new(0.042f, 0.05f, 0.02f));
        mesh.Paint(Palette.Brass[2]).Tube([new(-0.14f, 0.03f, -0.06f), new(-0.15f, 0.18f, -0.06f), new(-0.12f, 0.33f, -0.06f)], 0.023f, 5, 0.018f).Paint(Palette.Enamel[3]);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 5);
            mesh.Tube([new(-0.12f, 0.34f, -0.06f), new(-0.12f + sin * 0.07f, 0.38f, -0.06f + cos * 0.07f), new(-0.12f + sin * 0.13f, 0.31f, -0.06f + cos * 0.12f)], 0.026f, 4, 0.008f);
        }
        mesh.Stitches(new(0.15f, 0.06f, -0.09f), new(0.15f, 0.15f, -0.09f), 2, 0.06f);
    }

    /// <summary>A moth on a night lily, and a ten.</summary>
    private static void CardInGlass(MeshBuilder mesh) => mesh
        .Paint(Palette.Water[3], White).Block(0, 0, 0.01f, 0.4f, 0.52f, 0.11f, 0.022f)
        .Paint(White).Box(new(0, 0.425f, -0.04f), new(0.34f, 0.14f, 0.03f)).Paint(Palette.Blood[2]).Letters("10", new(0, 0.425f, -0.055f), 0.125f, 0.03f)
        .Paint(Palette.Water[0], Gold).Box(new(0, 0.185f, -0.04f), new(0.3f, 0.31f, 0.04f), 0.012f)
        .Paint(Palette.Iron[6]).Relief(Outlines.Star(0.2f, 7, 0.55f), new(0, 0.115f, -0.06f), 0.03f, 0).Paint(Palette.Iron[1]).Relief(Outlines.Star(0.14f, 7, 0.55f), new(0, 0.115f, -0.065f), 0.03f, 0)
        .Put(moth => moth.Moth(Palette.Sweets[1]), new(0, 0.22f, -0.08f), scale: 1.05f)
        .Stitches(new(-0.12f, 0.35f, -0.045f), new(0.12f, 0.35f, -0.045f), 4, 0.045f);

    private static void FreshPack(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[6], White).Relief(
            [new(-0.16f, -0.2f), new(0.16f, -0.2f), new(0.16f, 0.1f), new(0.11f, 0.06f), new(0.06f, 0.11f), new(0.01f, 0.05f), new(-0.05f, 0.1f), new(-0.1f, 0.06f), new(-0.16f, 0.12f)], new(0, 0.2f, 0), 0.13f, 0.018f)
            .Paint(Palette.Water[2]).Box(new(0, 0.13f, -0.06f), new(0.27f, 0.15f, 0.03f)).Paint(Gold, Shine).Relief(Outlines.Star(0.14f), new(0, 0.13f, -0.075f), 0.03f, 0.005f)
            .Paint(Palette.Iron[5]).Box(new(0, 0.02f, 0), new(0.34f, 0.03f, 0.12f));
        foreach (var (side, color) in (ReadOnlySpan<(float, Color)>)[(-1, Palette.Enamel[3]), (1, Palette.Blood[3])])
            mesh.Paint(color).Tube([new(side * 0.03f, 0.28f, 0), new(side * 0.07f, 0.42f, 0), new(side * 0.15f, 0.45f, 0), new(side * 0.19f, 0.38f, 0)], 0.07f, 7, 0.018f).Paint(Gold).Ball(new(side * 0.19f, 0.365f, 0), 0.03f, 6);
        mesh.Stitches(new(-0.12f, 0.235f, -0.066f), new(0.12f, 0.235f, -0.066f), 4, 0.05f);
    }

    private static void Sacrifice(MeshBuilder mesh) => mesh
        .LongBone(Bone, new(-0.05f, 0.03f, 0), new(-0.04f, 0.13f, 0), 0.04f).LongBone(Bone, new(0.055f, 0.03f, 0), new(0.045f, 0.13f, 0), 0.034f)
        .Paint(Palette.Brass[2], Gold).Block(0, 0.16f, -0.02f, 0.09f, 0.4f, 0.08f, 0.014f).Box(new(0, 0.44f, -0.02f), new(0.36f, 0.09f, 0.08f), 0.014f)
        // Four fingers and a thumb, clenched round the shaft.
        .Paint(Bone).Ball(new(0, 0.19f, 0.045f), new Vector3(0.1f, 0.075f, 0.05f), 7)
        .Tube([new(0.09f, 0.17f, 0.03f), new(0.1f, 0.17f, -0.07f), new(-0.05f, 0.17f, -0.095f)], 0.024f, 5, 0.02f).Tube([new(0.09f, 0.215f, 0.03f), new(0.105f, 0.22f, -0.07f), new(-0.06f, 0.22f, -0.095f)], 0.025f, 5, 0.02f)
        .Tube([new(0.09f, 0.26f, 0.03f), new(0.1f, 0.27f, -0.07f), new(-0.05f, 0.27f, -0.095f)], 0.024f, 5, 0.02f).Tube([new(-0.08f, 0.17f, 0.03f), new(-0.12f, 0.22f, -0.05f), new(-0.075f, 0.31f, -0.085f)], 0.025f, 5, 0.021f)
        .Stitches(new(0, 0.03f, -0.055f), new(0, 0.12f, -0.055f), 2, 0.14f);

    private static void Resurrection(MeshBuilder mesh) => mesh
        .Paint(Palette.Brass[1]).Lathe(Vector3.Zero, [new(0.25f, 0), new(0.21f, 0.06f), new(0.1f, 0.11f)], 8).Paint(Palette.Brass[2]).Ball(new(0.16f, 0.05f, -0.13f), 0.055f, 5)
        // A tuft of grass: it has lain here for a while.
        .Paint(Palette.Enamel[3]).Tube([new(0.17f, 0.04f, 0), new(0.23f, 0.15f, 0)], 0.03f, 4, 0.004f).Tube([new(-0.17f, 0.05f, 0), new(-0.22f, 0.14f, 0)], 0.03f, 4, 0.004f)
        .Put(hand => hand.BoneHand(Bone, 0.25f), new(0, 0.08f, 0.02f), scale: 1.6f)
        .Paint(Gold, Shine).Put(cross => cross.LoopedCross(Vector3.Zero, 0.3f), new(0.055f, 0.15f, -0.1f), new(0, 0, -24))
        .Stitches(new(-0.08f, 0.06f, -0.2f), new(0.08f, 0.06f, -0.2f), 2, 0.08f);

    private static void OriginalSin(MeshBuilder mesh) => mesh
        // The scroll under it is long, black and not meant to be read.
        .Paint(Palette.Iron[2], Palette.Iron[5]).Block(0, 0, 0, 0.32f, 0.03f, 0.24f, 0.006f).Disc(new(-0.17f, 0.035f, 0), 0.045f, 0.26f, 7, 0.008f).Disc(new(0.17f, 0.035f, 0), 0.045f, 0.26f, 7, 0.008f)
        .Paint(Palette.Blood[3]).Lathe(new(0, 0.03f, 0), [new(0.08f, 0), new(0.15f, 0.05f), new(0.19f, 0.17f), new(0.17f, 0.26f), new(0.09f, 0.3f), new(0.02f, 0.25f)], 10)
        .Paint(Bone).Put(bite => bite.Relief(Outlines.Star(0.19f, 8, 0.84f), Vector3.Zero, 0.07f, 0).Paint(Palette.Brass[1]).Relief(Outlines.Drop(0.05f), new(-0.022f, 0.01f, -0.03f), 0.03f, 0, 15).Relief(Outlines.Drop(0.05f), new(0.025f, -0.005f, -0.03f), 0.03f, 0, -15), new(0.1f, 0.21f, -0.125f), new(0, -38, 0))
        .LongBone(Bone, new(0, 0.29f, 0), new(0.05f, 0.43f, 0), 0.03f)
        .Stitches(new(-0.085f, 0.12f, -0.16f), new(-0.1f, 0.25f, -0.155f), 3, 0.09f);

    private static void EternalRest(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Enamel[2]).Block(0, 0, 0, 0.42f, 0.04f, 0.3f)
            .Paint(Palette.Iron[4], Palette.Iron[6]).Relief([new(-0.15f, -0.2f), new(0.15f, -0.2f), new(0.15f, 0.08f), new(0.09f, 0.2f), new(0, 0.235f), new(-0.09f, 0.2f), new(-0.15f, 0.08f)], new(0, 0.235f, 0.06f), 0.11f, 0.02f)
            .Paint(White, Gold).Disc(new(0, 0.29f, 0), 0.1f, 0.03f, 12, 0.01f).Paint(Palette.Iron[1]);
        for (var hour = 0; hour < 4; hour++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * hour / 4);
            mesh.Box(new(sin * 0.07f, 0.29f + cos * 0.07f, -0.015f), new(0.02f, 0.02f, 0.015f));
        }
        mesh.LongBone(Bone, new(0.07f, 0.05f, -0.02f), new(0.07f, 0.14f, -0.04f), 0.026f).Paint(Bone);
        for (var toe = 0; toe < 4; toe++)
            mesh.Tube([new(0.06f, 0.07f, -0.04f), new(toe * 0.034f - 0.02f, 0.065f, -0.12f), new(toe * 0.045f - 0.04f, 0.05f, -0.18f)], 0.018f, 4, 0.014f);
        mesh.Stitches(new(-0.1f, 0.08f, 0), new(-0.07f, 0.17f, 0), 2, 0.08f);
    }

    /// <summary>Its spokes reach far out, so that the world in the middle fits a large picture.</summary>
    private static void TheEnd(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Water[1]).Ball(new(0, 0.22f, 0), 0.105f, 9)
            .Paint(Palette.Enamel[3]).Ball(new(-0.03f, 0.25f, -0.06f), new Vector3(0.055f, 0.04f, 0.045f), 6).Ball(new(0.05f, 0.18f, -0.07f), new Vector3(0.04f, 0.05f, 0.035f), 6)
            .Flame(new(0, 0.25f, 0), 0.23f);
        for (var i = 0; i < 4; i++)
            mesh.Put(spoke => spoke.LongBone(Bone, new(0, 0.12f, 0), new(0, 0.25f, 0), 0.022f).Paint(Palette.Blood[3]).Box(new(0, 0.105f, -0.035f), new(0.07f, Thin, 0.04f)), new(0, 0.22f, 0), new(0, 0, 45 + i * 90));
    }
}
