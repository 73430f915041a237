/*
 * Builds four charms for each of seven reel symbols: a framed picture, a golden figure, a round
 * counter and a square token. The table picks a shape and a colour, and the helpers below it add
 * frame, base or stand. Golden and Token first draw the figure into a builder of its own, recolour
 * it as a whole and then add it to the caller's mesh, so that their bases keep their own colours.
 * Counter places its load directly, with the colours it was painted in. Loads and figures for the
 * stands are modelled with the ground at y 0, and StandHeight lifts them.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>
/// What belongs to one symbol of the reels: its picture, its golden figure, its counter and its token. Counters and tokens wear
/// its colour on their rims; whatever stands on a token is carved from bone.
/// </summary>
public static class SymbolCharms
{
    /// <summary>
    /// The seven colours are rims, each used by one counter and one token. Models that happen to
    /// use the same shade, such as the bricks, name the palette entry themselves and don't follow a
    /// change made here.
    /// </summary>
    private static readonly Color Lemon = Palette.Sweets[1];
    private static readonly Color Cherry = Palette.Blood[2];
    private static readonly Color Thrisk = Palette.Water[3];
    private static readonly Color Bell = Palette.Brass[3];
    private static readonly Color Diamond = Palette.Holy[3];
    private static readonly Color Coins = Palette.Brass[5];
    private static readonly Color Seven = Palette.Blood[3];

    /// <summary>
    /// Four runs of seven, with the symbols in the same order in each. One token has something
    /// added after Token returns: the thimble's thread, which would turn to bone if it were drawn
    /// with the figure. It therefore needs the same lift by StandHeight as the figure got.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.SymbolInstant_Lemon, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Lemon)),
        (Identifier.SymbolInstant_Cherry, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Cherry)),
        (Identifier.SymbolInstant_Thrisk, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Thrisk)),
        (Identifier.SymbolInstant_Bell, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Bell)),
        (Identifier.SymbolInstant_Diamond, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Diamond)),
        (Identifier.SymbolInstant_Treasure, CharmVoices.Paper, mesh => mesh.FramedPicture(Treasure)),
        (Identifier.SymbolInstant_Seven, CharmVoices.Paper, mesh => mesh.FramedPicture(SymbolShapes.Seven)),

        (Identifier.GoldenSymbol_Lemon, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Lemon)),
        (Identifier.GoldenSymbol_Cherry, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Cherry)),
        (Identifier.GoldenSymbol_Thrisk, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Thrisk)),
        (Identifier.GoldenSymbol_Bell, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Bell)),
        (Identifier.GoldenSymbol_Diamond, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Diamond)),
        (Identifier.GoldenSymbol_Treasure, CharmVoices.Gold, mesh => mesh.Golden(Treasure)),
        (Identifier.GoldenSymbol_Seven, CharmVoices.Gold, mesh => mesh.Golden(SymbolShapes.Seven)),

        (Identifier.Boardgame_C_Bricks, CharmVoices.Wood, mesh => mesh.Counter(Lemon, Bricks)),
        (Identifier.Boardgame_C_Wood, CharmVoices.Wood, mesh => mesh.Counter(Cherry, Logs)),
        (Identifier.Boardgame_C_Sheep, CharmVoices.Wood, mesh => mesh.Counter(Thrisk, Sheep)),
        (Identifier.Boardgame_C_Wheat, CharmVoices.Wood, mesh => mesh.Counter(Bell, Sheaf)),
        (Identifier.Boardgame_C_Stone, CharmVoices.Wood, mesh => mesh.Counter(Diamond, Rocks)),
        (Identifier.Boardgame_C_Harbor, CharmVoices.Wood, mesh => mesh.Counter(Coins, Harbour)),
        (Identifier.Boardgame_C_Thief, CharmVoices.Wood, mesh => mesh.Counter(Seven, Thief)),

        (Identifier.Boardgame_M_Carriola, CharmVoices.Bone, mesh => mesh.Token(Lemon, Wheelbarrow)),
        (Identifier.Boardgame_M_Shoe, CharmVoices.Bone, mesh => mesh.Token(Cherry, Boot)),
        (Identifier.Boardgame_M_Ditale, CharmVoices.Bone, mesh => mesh.Token(Thrisk, Thimble).Put(Thread, new(0, StandHeight, 0))),
        (Identifier.Boardgame_M_FerroDaStiro, CharmVoices.Bone, mesh => mesh.Token(Bell, FlatIron)),
        (Identifier.Boardgame_M_Car, CharmVoices.Bone, mesh => mesh.Token(Diamond, MotorCar)),
        (Identifier.Boardgame_M_Ship, CharmVoices.Bone, mesh => mesh.Token(Coins, Steamer)),
        (Identifier.Boardgame_M_Hat, CharmVoices.Bone, mesh => mesh.Token(Seven, TallHat)),
    ];

    /// <summary>
    /// Needs a symbol that draws at least something, since the height of the figure is taken from
    /// its bounds.
    /// </summary>
    private static MeshBuilder Golden(this MeshBuilder mesh, Action<MeshBuilder> symbol)
    {
        var figure = new MeshBuilder();
        symbol(figure);
        // Brings the figure's lowest point to 0.05, which is 0.01 inside the base with its top at
        // 0.06, so nothing floats. A figure that starts at 0.045, like the treasure, is raised by
        // only 0.005; one that started at -0.02 would be raised by 0.07.
        return mesh.Coat(Palette.Iron[1]).Cylinder(Vector3.Zero, 0.15f, 0.06f, 10, 0.014f)
            .Put(gold => gold.Add(figure.AllIn(Palette.Brass, darkest: 3)), new(0, 0.05f - figure.Bounds.Min.Y, 0));
    }

    /// <summary>
    /// Doesn't measure the load: whatever is modelled below y 0 sinks into the stand, and whatever
    /// starts above it hovers.
    /// </summary>
    private static MeshBuilder Counter(this MeshBuilder mesh, Color rim, Action<MeshBuilder> load) => mesh.RoundStand(rim).Put(load, new(0, StandHeight, 0));

    private static MeshBuilder Token(this MeshBuilder mesh, Color rim, Action<MeshBuilder> figure)
    {
        // A separate builder, because the recolouring covers everything in the mesh it is called
        // on and would take the coloured rim with it.
        var carved = new MeshBuilder();
        figure(carved);
        // Unlike Golden, this doesn't correct the height, so a figure has to stand on y 0 by
        // itself.
        return mesh.SquareStand(rim).Put(load => load.Add(carved.AllIn(Palette.Bone, darkest: 1)), new(0, StandHeight, 0));
    }

    /// <summary>The reels' piles, with half as many coins.</summary>
    private static void Treasure(MeshBuilder mesh)
    {
        // Seven coins in piles of four, two and one. Within a pile i * 7 % 3 - 1 gives -1, 0, 1,
        // -1, which shifts the coins by 0.008 so that the pile looks stacked by hand. A coin is
        // 0.086 high and the step 0.088, which leaves a fine line between them.
        foreach (var (x, z, count) in (ReadOnlySpan<(float, float, int)>)[(-0.095f, 0.04f, 4), (0.11f, 0.02f, 2), (-0.01f, -0.12f, 1)])
            for (var i = 0; i < count; i++)
                mesh.Paint(i % 2 == 0 ? Palette.Brass[3] : Gold, Palette.Brass[5]).Cylinder(new(x + (i * 7 % 3 - 1) * 0.008f, 0.045f + i * 0.088f, z), 0.098f, 0.086f, 9, 0.016f);
    }

    private static void Bricks(MeshBuilder mesh)
    {
        // Bricks are 0.098 high and the second course begins at 0.105, so a joint of 0.007 stays
        // open. That course has a whole brick in the middle and a short one at each end, so its
        // joints don't stand above the one below.
        foreach (var (x, y, width) in (ReadOnlySpan<(float, float, float)>)[(-0.082f, 0, 0.155f), (0.082f, 0, 0.155f), (0, 0.105f, 0.155f), (0.115f, 0.105f, 0.065f), (-0.115f, 0.105f, 0.065f)])
            mesh.Paint(Palette.Sweets[1], Palette.Brass[5]).Block(x, y, 0, width, 0.098f, 0.14f, 0.012f);
        // A single brick left of the middle, in the colour that the loop set last.
        mesh.Block(-0.03f, 0.21f, 0, 0.155f, 0.098f, 0.14f, 0.012f);
    }

    private static void Logs(MeshBuilder mesh)
    {
        // Each log is three discs round one axis, every one thinner and longer than the last:
        // 0.28, 0.3 and 0.315. The ends therefore show bark, wood and core without faces lying in
        // the same plane. The upper log is about 0.158 from the lower two, just under two radii,
        // so it rests on them.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.082f, 0.08f), (0.082f, 0.08f), (0, 0.215f)])
            mesh.Paint(Palette.Brass[1]).Disc(new(x, y, 0), 0.08f, 0.28f, 9, 0).Paint(Palette.Bone[2]).Disc(new(x, y, 0), 0.058f, 0.3f, 8, 0).Paint(Palette.Bone[1]).Disc(new(x, y, 0), 0.028f, 0.315f, 6, 0);
    }

    private static void Sheep(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[2]);
        // The legs reach y 0.1 and the belly hangs down to 0.065, so their tops are hidden in the
        // wool.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.06f, -0.05f), (-0.06f, 0.05f), (0.08f, -0.05f), (0.08f, 0.05f)])
            mesh.Cylinder(new(x, 0, z), 0.02f, 0.1f, 5);
        // The sheep looks to the left, with its tail on the right. Ear and eye are made only for
        // the side towards the viewer.
        mesh.Paint(White).Ball(new(0.015f, 0.165f, 0), new Vector3(0.13f, 0.1f, 0.095f), 9).Ball(new(-0.06f, 0.23f, 0), new Vector3(0.065f, 0.05f, 0.06f), 7).Ball(new(0.145f, 0.19f, 0), 0.035f, 6)
            .Paint(Palette.Iron[2]).Ball(new(-0.135f, 0.205f, -0.01f), new Vector3(0.06f, 0.055f, 0.05f), 7)
            .Box(new(-0.11f, 0.22f, -0.065f), new(0.03f, 0.03f, 0.06f)).Paint(White).Ball(new(-0.16f, 0.22f, -0.045f), 0.014f, 5);
    }

    private static void Sheaf(MeshBuilder mesh)
    {
        // In C# the remainder keeps its sign, so i % 2 is 0, -1, 0, 1, 0: the odd stalks go one to
        // the back and one to the front. Stalks stand 0.042 apart at the ground, 0.018 at the
        // waist and 0.05 at the top. The ears lean outwards by 11 degrees a step, so the one at i
        // = -2 leans by 22 and sits at y 0.276.
        for (var i = -2; i <= 2; i++)
            mesh.Paint(i % 2 == 0 ? Gold : Palette.Brass[3]).Tube([new(i * 0.042f, 0, i % 2 * 0.02f), new(i * 0.018f, 0.14f, i % 2 * 0.02f), new(i * 0.05f, 0.25f, i % 2 * 0.02f)], 0.026f, 5, 0.016f)
                .Paint(Palette.Sweets[1]).Put(ear => ear.Ball(Vector3.Zero, new Vector3(0.034f, 0.07f, 0.034f), 6), new(i * 0.062f, 0.3f - MathF.Abs(i) * 0.012f, i % 2 * 0.02f), new(0, 0, -i * 11));
        // The band covers y 0.115 to 0.155, round the waist at 0.14. Its radius of 0.068 must stay
        // larger than the outermost stalk's reach, which is at most 0.036 + 0.026 = 0.062.
        mesh.Paint(Palette.Blood[2]).Cylinder(new(0, 0.115f, 0), 0.068f, 0.04f, 8);
    }

    /// <summary>
    /// The two lower stones go 0.015 below y 0, so their round undersides sink into the stand
    /// instead of touching it at one point.
    /// </summary>
    private static void Rocks(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[4]).Ball(new(-0.08f, 0.07f, 0), new Vector3(0.1f, 0.085f, 0.09f), 6)
        .Paint(Palette.Iron[5]).Ball(new(0.09f, 0.065f, -0.01f), new Vector3(0.09f, 0.08f, 0.09f), 5)
        .Paint(Palette.Iron[6]).Put(rock => rock.Ball(Vector3.Zero, new Vector3(0.095f, 0.075f, 0.08f), 6), new(0, 0.19f, 0), new(0, 20, 12));

    /// <summary>
    /// The anchor is drawn from its lower end at zero, so the lean of 10 degrees turns it about its
    /// foot, and it stands before the post.
    /// </summary>
    private static void Harbour(MeshBuilder mesh) => mesh
        .Coat(Palette.Brass[1]).Cylinder(new(0.1f, 0, 0.03f), 0.045f, 0.3f, 8, 0.01f).Paint(Palette.Bone[2]).Ring(new(0.1f, 0.2f, 0.03f), 0.05f, 0.018f, 8, 4)
        .Put(
            anchor => anchor.Paint(Palette.Iron[5], Palette.Iron[7]).Box(new(0, 0.14f, 0), new(0.04f, 0.23f, 0.05f)).Box(new(0, 0.215f, 0), new(0.14f, 0.035f, 0.045f))
                .Hoop(new(0, 0.275f, 0), 0.03f, 0.014f, 7, 4)
                .Tube([new(-0.125f, 0.13f, 0), new(-0.09f, 0.05f, 0), new(0, 0.025f, 0), new(0.09f, 0.05f, 0), new(0.125f, 0.13f, 0)], 0.026f, 5),
            new(-0.04f, 0, -0.05f), new(0, 0, 10));

    /// <summary>
    /// Each layer of the head comes further forward than the last: hood, face, mask with its front
    /// at z -0.095, and eyes at -0.096. The hood starts at 0.16, inside the cloak that ends at 0.2,
    /// and the sack's neck widens upwards as if tied below.
    /// </summary>
    private static void Thief(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[2]).Lathe(new(0.03f, 0, 0), [new(0.1f, 0), new(0.09f, 0.12f), new(0.05f, 0.2f)], 8)
        .Paint(Palette.Iron[3]).Lathe(new(0.03f, 0.16f, 0), [new(0.065f, 0), new(0.085f, 0.06f), new(0.06f, 0.13f), new(0.005f, 0.18f)], 8)
        .Paint(Palette.Bone[2]).Ball(new(0.03f, 0.22f, -0.05f), new Vector3(0.05f, 0.045f, 0.04f), 7)
        .Paint(Palette.Iron[0]).Box(new(0.03f, 0.232f, -0.08f), new(0.09f, 0.025f, 0.03f))
        .Dots(new(0.03f, 0.232f, -0.096f), 0.04f, 0.01f, White)
        .Paint(Palette.Bone[1]).Ball(new(-0.105f, 0.08f, -0.03f), new Vector3(0.08f, 0.085f, 0.075f), 7).Cylinder(new(-0.1f, 0.15f, -0.03f), 0.028f, 0.05f, 6, upperRadius: 0.045f)
        .Paint(Gold).Box(new(-0.105f, 0.08f, -0.1f), new(0.03f, 0.07f, 0.02f));

    private static void Wheelbarrow(MeshBuilder mesh)
    {
        mesh.Paint(White, White).Put(tub => tub.Extrude([new(-0.14f, 0.24f), new(0.12f, 0.24f), new(0.07f, 0.09f), new(-0.07f, 0.09f)], 0.19f, 0.012f), Vector3.Zero)
            .Paint(Palette.Bone[0]).Box(new(-0.01f, 0.235f, 0), new(0.2f, 0.02f, 0.14f))
            .Paint(Palette.Bone[2]).Disc(new(-0.13f, 0.07f, 0), 0.07f, 0.05f, 10, 0.01f).Paint(Palette.Bone[0]).Disc(new(-0.13f, 0.07f, 0), 0.026f, 0.07f, 6, 0);
        // This figure is seen from the side, so the pair is mirrored in z and not in x. Each shaft
        // runs from the wheel's axle at (-0.13, 0.07) under the tub to the grip, and a leg from y
        // 0 to 0.11 meets it on the way.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(Palette.Bone[2]).Tube([new(-0.13f, 0.07f, side * 0.045f), new(0.06f, 0.1f, side * 0.07f), new(0.2f, 0.2f, side * 0.08f)], 0.017f, 5).Block(0.075f, 0, side * 0.07f, 0.03f, 0.11f, 0.03f);
    }

    /// <summary>Its sole hangs open like a mouth, and toes look out.</summary>
    private static void Boot(MeshBuilder mesh)
    {
        // The toe points to the left. The upper's lower edge climbs from 0.05 to 0.1 towards the
        // tip while the sole stays flat with its top at 0.049, and this wedge is the open mouth.
        // The heel goes 0.01 below y 0 into the stand.
        mesh.Paint(Palette.Bone[2], White).Put(
                boot => boot.Extrude([new(0.17f, 0.05f), new(0.16f, 0.32f), new(0, 0.32f), new(0.01f, 0.2f), new(-0.05f, 0.17f), new(-0.15f, 0.17f), new(-0.2f, 0.13f), new(-0.2f, 0.1f), new(-0.02f, 0.05f)], 0.15f, 0.018f), Vector3.Zero)
            .Paint(White).Box(new(0.08f, 0.315f, 0), new(0.2f, 0.045f, 0.18f), 0.01f)
            .Paint(Palette.Bone[0]).Box(new(-0.02f, 0.032f, 0), new(0.4f, 0.034f, 0.16f)).Block(0.125f, -0.01f, 0, 0.1f, 0.04f, 0.16f).Cylinder(new(0.08f, 0.335f, 0), 0.06f, 0.008f, 7);
        // The laces are 0.165 deep against the upper's 0.15, so they show on both of its sides.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.02f, 0.195f), (0.015f, 0.235f), (0.015f, 0.275f)])
            mesh.Box(new(x, y, 0), new(0.055f, 0.018f, 0.165f));
        // Three toes side by side, at z -0.045, 0 and 0.045. Their height of 0.072 fills the wedge
        // at that place, where the upper is at about 0.083.
        for (var toe = 0; toe < 3; toe++)
            mesh.Paint(White).Ball(new(-0.14f, 0.072f, toe * 0.045f - 0.045f), 0.027f, 5);
    }

    /// <summary>Leans against its thread, see <see cref="Thread"/>.</summary>
    private static void Thimble(MeshBuilder mesh)
    {
        // The reel's two ends leave the space from y 0.04 to 0.22 free, which the thread fills
        // exactly. The needle's eye at (-0.035, 0.39, -0.1) is repeated as a point in Thread, so
        // change both. The last Paint is for the dimples.
        mesh.Paint(White).Cylinder(new(-0.1f, 0, 0.04f), 0.1f, 0.04f, 8).Cylinder(new(-0.1f, 0.22f, 0.04f), 0.1f, 0.04f, 8)
            .Tube([new(-0.2f, 0, -0.13f), new(-0.05f, 0.35f, -0.1f)], 0.012f, 4, 0.024f).Put(eye => eye.Hoop(Vector3.Zero, 0.036f, 0.016f, 6, 3), new(-0.035f, 0.39f, -0.1f), new(0, 0, -24))
            .Lathe(new(0.1f, 0, -0.05f), [new(0.12f, 0), new(0.13f, 0.02f), new(0.12f, 0.045f), new(0.102f, 0.05f), new(0.08f, 0.21f), new(0.055f, 0.24f)], 10).Paint(Palette.Bone[0]);
        // Six dimples a row, 60 degrees apart, with the middle row turned by 30 to fall between
        // its neighbours. Each higher row is set 0.007 nearer to the axis, as the thimble narrows;
        // otherwise the upper ones would stand off its side.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 6; i++)
                mesh.Put(dimple => dimple.Box(new(0, 0, row * 0.007f - 0.09f), new(0.026f, 0.026f, 0.02f)), new(0.1f, 0.085f + row * 0.05f, -0.05f), new(0, i * 60 + row % 2 * 30, 0));
    }

    /// <summary>On its reel and through the needle's eye. The only thing there that isn't bone, or one would see towers.</summary>
    private static void Thread(MeshBuilder mesh) => mesh
        .Paint(Palette.Water[2]).Lathe(new(-0.1f, 0.04f, 0.04f), [new(0.075f, 0), new(0.092f, 0.045f), new(0.092f, 0.135f), new(0.075f, 0.18f)], 8)
        .Tube([new(-0.16f, 0.16f, -0.03f), new(-0.13f, 0.3f, -0.1f), new(-0.035f, 0.39f, -0.1f), new(0.04f, 0.36f, -0.13f), new(0.07f, 0.28f, -0.15f)], 0.013f, 4);

    /// <summary>
    /// The plate is an outline seen from above, laid flat by the turn of 90 degrees, with its point
    /// to the left. It ends just above 0.045, where the body begins, so there is no gap. The
    /// handle's thickness covers the tops of both posts at 0.25.
    /// </summary>
    private static void FlatIron(MeshBuilder mesh) => mesh
        .Paint(White, White).Put(plate => plate.Extrude([new(-0.23f, 0), new(-0.08f, -0.11f), new(0.18f, -0.11f), new(0.18f, 0.11f), new(-0.08f, 0.11f)], 0.045f, 0.01f), new(0, 0.025f, 0), new(90, 0, 0))
        .Paint(Palette.Bone[2]).Put(body => body.Extrude([new(-0.17f, 0.045f), new(0.165f, 0.045f), new(0.15f, 0.13f), new(-0.03f, 0.13f)], 0.15f, 0.016f), Vector3.Zero)
        .Paint(White).Tube([new(-0.02f, 0.12f, 0), new(-0.06f, 0.25f, 0)], 0.026f, 6).Tube([new(0.11f, 0.12f, 0), new(0.13f, 0.25f, 0)], 0.026f, 6)
        .Paint(Palette.Bone[0]).Tube([new(-0.12f, 0.265f, 0), new(0.18f, 0.265f, 0)], 0.04f, 8);

    private static void MotorCar(MeshBuilder mesh)
    {
        mesh.Paint(White, White).Put(body => body.Extrude([new(-0.19f, 0.05f), new(0.18f, 0.05f), new(0.2f, 0.13f), new(0.12f, 0.17f), new(0.06f, 0.13f), new(-0.02f, 0.13f), new(-0.04f, 0.155f), new(-0.17f, 0.13f)], 0.13f, 0.018f), Vector3.Zero)
            .Paint(Palette.Bone[2]).Ball(new(0.03f, 0.2f, 0), 0.05f, 7).Paint(Palette.Bone[0]).Box(new(0.015f, 0.205f, 0), new(0.07f, 0.022f, 0.09f))
            .Box(new(-0.02f, 0.18f, 0), new(0.018f, 0.06f, 0.1f));
        // The wheels' radius equals their height, 0.06, so they stand on y 0. One disc 0.22 long
        // goes through both wheels of a pair and looks out by 0.0075 on either side as the hub.
        foreach (var x in (ReadOnlySpan<float>)[-0.11f, 0.12f])
            mesh.Paint(Palette.Bone[0]).Disc(new(x, 0.06f, -0.08f), 0.06f, 0.045f, 9, 0).Disc(new(x, 0.06f, 0.08f), 0.06f, 0.045f, 9, 0).Paint(White).Disc(new(x, 0.06f, 0), 0.024f, 0.22f, 6, 0);
    }

    private static void Steamer(MeshBuilder mesh)
    {
        // The deck is 0.14 deep and the hull 0.13, so a narrow edge shows along both sides.
        mesh.Paint(White, White).Put(hull => hull.Extrude([new(-0.21f, 0.12f), new(-0.15f, 0), new(0.15f, 0), new(0.2f, 0.12f)], 0.13f, 0.02f), Vector3.Zero)
            .Paint(Palette.Bone[0]).Box(new(0, 0.1f, 0), new(0.36f, 0.02f, 0.14f))
            .Paint(Palette.Bone[2]).Block(0.01f, 0.12f, 0, 0.23f, 0.055f, 0.09f, 0.008f);
        // Band and funnel are drawn together round zero and lean back as one. The foot at 0.17
        // lies just inside the cabin, whose top is at 0.175, so the lean doesn't open a gap.
        foreach (var x in (ReadOnlySpan<float>)[-0.045f, 0.065f])
            mesh.Paint(White).Put(funnel => funnel.Cylinder(Vector3.Zero, 0.035f, 0.12f, 8).Paint(Palette.Bone[0]).Cylinder(new(0, 0.085f, 0), 0.038f, 0.025f, 8), new(x, 0.17f, 0), new(0, 0, -7));
    }

    /// <summary>Upside down, with a rabbit in it.</summary>
    private static void TallHat(MeshBuilder mesh)
    {
        // The dark disc ends at 0.19, a little above the brim's 0.185, and so reads as the
        // opening. The rabbit's head is centred at 0.2, with its lower half hidden in the hat.
        mesh.Paint(White).Lathe(Vector3.Zero, [new(0.135f, 0), new(0.11f, 0.08f), new(0.12f, 0.16f)], 10).Cylinder(new(0, 0.155f, 0), 0.2f, 0.03f, 12)
            .Paint(Palette.Bone[0]).Cylinder(new(0, 0.105f, 0), 0.122f, 0.045f, 10).Cylinder(new(0, 0.18f, 0), 0.13f, 0.01f, 9)
            .Paint(White).Ball(new(0, 0.2f, 0), new Vector3(0.1f, 0.09f, 0.085f), 8).Dots(new(0, 0.23f, -0.08f), 0.09f, 0.02f);
        // Each ear is drawn upwards from its root, so the tilt of 14 degrees spreads the tips and
        // leaves the roots on the head. The inner ear is set forward by 0.018 and shows on the
        // front only.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Put(ear => ear.Paint(White).Ball(new(0, 0.08f, 0), new Vector3(0.045f, 0.1f, 0.03f), 7).Paint(Palette.Bone[0]).Ball(new(0, 0.08f, -0.018f), new Vector3(0.022f, 0.07f, 0.02f), 6), new(side * 0.045f, 0.25f, 0), new(0, 0, side * -14));
    }
}
