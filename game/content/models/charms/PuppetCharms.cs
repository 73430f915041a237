/*
 * Pairs identifiers with a sound clip and a builder for charms shaped like peg figures or devices.
 * Most figures call Puppet for the body, Put one of the public headgear methods at PuppetHead and
 * then add arms and tools; Landlord builds his own body and head. Headgear is modelled round the
 * origin, so it fits wherever a head's middle is. Negative z is the front, and paint carries over
 * to the next shapes until it is changed. Neighbouring parts often overlap by about 0.005, which
 * keeps gaps from showing between them.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Pegs with a trade, and the three devices that some of them look after.</summary>
public static class PuppetCharms
{
    /// <summary>
    /// The builders are only referred to here and draw nothing until they are called with a mesh.
    /// The headgear methods have no entry, being parts and not charms.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.GoldenKingMida, CharmVoices.Gold, GoldenKing),
        (Identifier.Boardgame_C_Dealer, CharmVoices.Wood, Dealer),
        (Identifier.Boardgame_M_Capitalist, CharmVoices.Wood, Landlord),
        (Identifier.PuppetPersonalTrainer, CharmVoices.Wood, Trainer),
        (Identifier.PuppetElectrician, CharmVoices.Wood, Electrician),
        (Identifier.PuppetFortuneTeller, CharmVoices.Wood, FortuneTeller),
        (Identifier.GeneralModCharm_Clicker, CharmVoices.Iron, Clicker),
        (Identifier.GeneralModCharm_ThriskBellBattery, CharmVoices.Electric, RingingBattery),
        (Identifier.GeneralModCharm_CrystalSphere, CharmVoices.Glass, CrystalBall),
    ];

    /// <summary>For whoever is joined with a puppet: what it wore on its head, round the head's own middle.</summary>
    public static void Headband(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[2]).Cylinder(new(0, 0.028f, 0), 0.103f, 0.04f, 10).Put(knot => knot.Box(Vector3.Zero, new(0.07f, 0.035f, 0.03f)), new(0.11f, 0.035f, 0.03f), new(0, 0, -35));

    /// <summary>
    /// The step from radius 0.14 to 0.11 near the bottom makes the brim. The dome ends at y 0.135
    /// and the ridge at 0.145, so the ridge stands out along the top.
    /// </summary>
    public static void Helmet(MeshBuilder mesh) => mesh
        .Paint(Palette.Sweets[1]).Lathe(new(0, 0.025f, 0), [new(0.14f, 0), new(0.14f, 0.02f), new(0.11f, 0.025f), new(0.1f, 0.075f), new(0.05f, 0.11f)], 10)
        .Paint(Shine).Box(new(0, 0.09f, 0), new(0.03f, 0.11f, 0.17f), 0.01f);

    /// <summary>
    /// The cloth is set back by 0.008, and its knot, in the same paint, hangs behind on one side.
    /// The gold ball marks the front.
    /// </summary>
    public static void Headscarf(MeshBuilder mesh) => mesh
        .Paint(Palette.Water[2]).Lathe(new(0, 0.02f, 0.008f), [new(0.108f, 0), new(0.105f, 0.045f), new(0.06f, 0.095f)], 9).Ball(new(0.09f, 0.01f, 0.06f), new Vector3(0.05f, 0.04f, 0.03f), 6)
        .Paint(Gold).Ball(new(0, 0.045f, -0.105f), 0.022f, 6);

    /// <summary>
    /// The ring reaches up to y 0.1 and the spikes start at 0.095, so they are rooted in it. Each
    /// tip, at 0.155, ends inside its jewel.
    /// </summary>
    public static void Crown(MeshBuilder mesh)
    {
        mesh.Paint(Gold).Cylinder(new(0, 0.055f, 0), 0.09f, 0.045f, 10);
        for (var i = 0; i < 5; i++)
        {
            // The half step turns a spike to the front: i = 2 gives 180 degrees, so sin is 0 and z
            // is -0.075.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / 5);
            // Gold has to be set again for each spike, as the jewel before it leaves its red
            // behind.
            mesh.Paint(Gold).Lathe(new(sin * 0.075f, 0.095f, cos * 0.075f), [new(0.03f, 0), new(0.005f, 0.06f)], 4).Paint(Palette.Blood[3]).Ball(new(sin * 0.075f, 0.16f, cos * 0.075f), 0.016f, 5);
        }
    }

    /// <summary>A dealer's, green.</summary>
    public static void EyeShade(MeshBuilder mesh) => mesh
        .Paint(Palette.Enamel[3]).Cylinder(new(0, 0.03f, 0), 0.104f, 0.035f, 10)
        .Paint(Palette.Enamel[4], Palette.Enamel[3]).Put(
            shade => shade.Extrude([new(-0.1f, 0), new(0.1f, 0), new(0.11f, 0.08f), new(0.05f, 0.12f), new(-0.05f, 0.12f), new(-0.11f, 0.08f)], Thin, 0.006f), new(0, 0.045f, -0.055f), new(-80, 0, 0));

    /// <summary>Everything he had has turned into gold, his dinner as well.</summary>
    private static void GoldenKing(MeshBuilder mesh) => mesh
        .Puppet(Palette.Brass[3], Gold).Put(Crown, PuppetHead)
        .Paint(Shine, White).Put(plate => plate.Lathe(Vector3.Zero, [new(0.05f, 0), new(0.1f, 0.025f)], 10).Paint(Palette.Brass[3]).Cylinder(new(0, 0.02f, 0), 0.065f, 0.012f, 10), new(-0.07f, 0.14f, -0.14f), new(-22, 0, 0))
        .Paint(Gold).Tube([new(0.09f, 0.2f, 0), new(0.09f, 0.13f, -0.08f), new(0, 0.14f, -0.12f)], 0.025f, 5).Tube([new(-0.08f, 0.2f, 0), new(-0.12f, 0.15f, -0.06f)], 0.025f, 5);

    private static void Dealer(MeshBuilder mesh)
    {
        mesh.Puppet().Put(EyeShade, PuppetHead).Paint(Palette.Blood[2]).Box(new(0, 0.215f, -0.075f), new(0.08f, 0.035f, 0.03f), 0.006f)
            .Paint(Palette.Bone[1]).Tube([new(-0.07f, 0.2f, 0), new(-0.13f, 0.13f, -0.06f)], 0.025f, 5);
        // The cards fan out at 44, 18, -8 and -34 degrees, turning about a point just below their
        // lower edge, near the hand. Each lies 0.008 in front of the last; its mark stands out by
        // only 0.005, so the next card can still cover it. The lambda reads i itself and therefore
        // counts on Put running it before the loop moves on.
        for (var i = 0; i < 4; i++)
            mesh.Paint(White, Palette.Iron[5]).Put(
                card => card.Box(new(0, 0.08f, 0), new(0.085f, 0.14f, 0.03f), 0.005f).Paint(i % 2 == 0 ? Palette.Blood[2] : Palette.Iron[1]).Box(new(-0.018f, 0.12f, -0.01f), new(0.03f, 0.035f, 0.02f)),
                new(-0.13f, 0.1f, -0.09f - i * 0.008f), new(0, 0, 44 - i * 26));
    }

    private static void Landlord(MeshBuilder mesh)
    {
        // The dots and the white relief on the face are placed from this point and move with it.
        // The body, chain, house and money bag have fixed places and do not.
        var head = new Vector3(0, 0.38f, 0);
        mesh.Paint(Palette.Bone[1]).Lathe(Vector3.Zero, [new(0.13f, 0), new(0.135f, 0.04f)], 10)
            .Paint(Palette.Enamel[2]).Lathe(Vector3.Zero, [new(0.135f, 0.035f), new(0.185f, 0.11f), new(0.175f, 0.19f), new(0.07f, 0.29f)], 10)
            .Paint(Palette.Bone[2]).Ball(head, 0.12f, 10).Dots(head + new Vector3(0, 0.02f, -0.115f), 0.08f, 0.02f)
            .Paint(White).Relief([new(0, 0.02f), new(0.09f, -0.01f), new(0.11f, 0.02f), new(0.085f, -0.05f), new(0, -0.025f), new(-0.085f, -0.05f), new(-0.11f, 0.02f), new(-0.09f, -0.01f)], head + new Vector3(0, -0.035f, -0.12f), 0.035f, 0)
            .Paint(Gold).Tube([new(-0.1f, 0.19f, -0.14f), new(0, 0.15f, -0.19f), new(0.1f, 0.19f, -0.14f)], 0.014f, 4)
            // His house and his money.
            .Put(house => house.Paint(White).Block(0, 0, 0, 0.13f, 0.1f, 0.1f).Paint(Palette.Blood[2], Palette.Blood[3]).Relief([new(-0.1f, 0), new(0, 0.09f), new(0.1f, 0)], new(0, 0.095f, 0), 0.13f, 0.01f).Paint(Palette.Brass[1]).Box(new(0, 0.035f, -0.05f), new(0.04f, 0.07f, 0.02f)), new(-0.17f, 0.14f, -0.14f))
            .Paint(Palette.Bone[2]).Ball(new(-0.16f, 0.125f, -0.14f), new Vector3(0.06f, 0.03f, 0.05f), 6)
            .Paint(Palette.Brass[2]).Lathe(new(0.14f, 0, -0.16f), [new(0.06f, 0), new(0.1f, 0.06f), new(0.08f, 0.13f), new(0.03f, 0.17f), new(0.055f, 0.215f)], 8).Coin(new(0.14f, 0.08f, -0.245f), 0.058f, 0.04f);
    }

    private static void Trainer(MeshBuilder mesh)
    {
        mesh.Puppet().Put(Headband, PuppetHead).Paint(Palette.Bone[1]).Tube([new(0.06f, 0.2f, 0), new(0.14f, 0.15f, -0.02f), new(0.16f, 0.24f, -0.05f)], 0.032f, 6)
            .Paint(Palette.Iron[6]).Box(new(0.16f, 0.25f, -0.06f), new(0.16f, 0.03f, 0.03f));
        // The weights land at x 0.08 and 0.24, the two ends of the bar. Starting the cylinder at
        // -0.025, half its height, centres it on the origin, so the quarter turn lays it along x
        // without shifting it.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Coat(Palette.Iron[3]).Put(weight => weight.Cylinder(new(0, -0.025f, 0), 0.055f, 0.05f, 8, 0.01f), new(0.16f + side * 0.08f, 0.25f, -0.06f), new(0, 0, 90));
    }

    /// <summary>
    /// The cable starts at the underside of the block in his hand and trails along the ground in
    /// front of him. The two prongs stand 0.025 to either side of the block's middle and start
    /// 0.005 below its top.
    /// </summary>
    private static void Electrician(MeshBuilder mesh) => mesh
        .Puppet().Put(Helmet, PuppetHead)
        .Paint(Palette.Bone[1]).Tube([new(-0.06f, 0.2f, 0), new(-0.12f, 0.17f, -0.05f)], 0.028f, 6)
        .Paint(Palette.Blood[3]).Tube([new(-0.14f, 0.14f, -0.06f), new(-0.16f, 0.05f, -0.08f), new(-0.04f, 0.03f, -0.13f), new(0.12f, 0.05f, -0.1f), new(0.17f, 0.02f, -0.03f)], 0.018f, 5)
        .Coat(Palette.Iron[3]).Block(-0.14f, 0.14f, -0.07f, 0.1f, 0.08f, 0.07f, 0.012f)
        .Paint(Shine).Block(-0.165f, 0.215f, -0.07f, 0.024f, 0.06f, 0.03f).Block(-0.115f, 0.215f, -0.07f, 0.024f, 0.06f, 0.03f);

    /// <summary>
    /// The ball's underside is at y 0.04 and the stand's top at 0.05, so it rests in the stand. The
    /// white gleam's centre is about 0.076 from the ball's, just under the radius of 0.08, so that
    /// part of it shows through the surface.
    /// </summary>
    private static void FortuneTeller(MeshBuilder mesh) => mesh
        .Puppet().Put(Headscarf, PuppetHead)
        .Paint(Palette.Bone[1]).Tube([new(-0.08f, 0.19f, 0), new(-0.11f, 0.12f, -0.09f)], 0.025f, 5).Tube([new(0.08f, 0.19f, 0), new(0.11f, 0.12f, -0.09f)], 0.025f, 5)
        .Paint(Gold).Cylinder(new(0, 0.015f, -0.15f), 0.055f, 0.035f, 8)
        .Paint(Palette.Water[3]).Ball(new(0, 0.12f, -0.15f), 0.08f, 9).Paint(White).Ball(new(-0.025f, 0.15f, -0.215f), 0.018f, 5);

    private static void Clicker(MeshBuilder mesh)
    {
        // The front is built in layers, each 0.01 ahead of the one before: case at z -0.085, dark
        // window at -0.095, then the white tiles at -0.105 and the figures at -0.115. Moving one
        // back by that much would make two faces coincide.
        mesh.Paint(Palette.Iron[6], White).Block(0, 0, 0, 0.38f, 0.25f, 0.17f, 0.034f)
            .Paint(Palette.Iron[1]).Box(new(0, 0.125f, -0.08f), new(0.31f, 0.14f, 0.03f));
        // The tiles sit at x -0.098, 0 and 0.098 with a gap of 0.018 between them, and the counter
        // reads 007.
        for (var digit = 0; digit < 3; digit++)
            mesh.Paint(White).Box(new(digit * 0.098f - 0.098f, 0.125f, -0.09f), new(0.08f, 0.115f, 0.03f)).Paint(Palette.Iron[1]).Letters(digit < 2 ? "0" : "7", new(digit * 0.098f - 0.098f, 0.125f, -0.1f), 0.085f, 0.03f);
        // For a thumb and for a finger.
        mesh.Paint(Palette.Iron[5]).Cylinder(new(-0.09f, 0.24f, 0), 0.035f, 0.06f, 7).Paint(Palette.Blood[2], Palette.Blood[3]).Cylinder(new(-0.09f, 0.285f, 0), 0.075f, 0.05f, 9, 0.014f)
            .Paint(Palette.Iron[5]).Hoop(new(0.1f, 0.31f, 0), 0.065f, 0.02f, 9, 4)
            .Paint(Palette.Brass[3]).Put(knob => knob.Cylinder(Vector3.Zero, 0.04f, 0.05f, 7), new(0.18f, 0.12f, 0), new(0, 0, -90));
    }

    private static void RingingBattery(MeshBuilder mesh)
    {
        // Body, coloured top and terminal are stacked with 0.005 of overlap. The two crossed boxes
        // form a plus sign and reach z -0.09, a little ahead of the body's front at -0.08.
        mesh.Paint(Palette.Iron[3], Palette.Iron[6]).Cylinder(new(-0.11f, 0, 0.04f), 0.12f, 0.29f, 10, 0.012f).Paint(Palette.Brass[3], Shine).Cylinder(new(-0.11f, 0.285f, 0.04f), 0.122f, 0.12f, 10, 0.012f)
            .Paint(White).Cylinder(new(-0.11f, 0.4f, 0.04f), 0.05f, 0.045f, 8).Box(new(-0.13f, 0.17f, -0.075f), new(0.12f, 0.036f, 0.03f)).Box(new(-0.13f, 0.17f, -0.075f), new(0.036f, 0.12f, 0.03f))
            .Put(bell => bell.Bell(Gold, Shine).Hoop(new(0, 0.355f, 0), 0.04f, 0.018f, 7, 4).Paint(Palette.Blood[3]).Ball(new(0, 0.01f, 0), 0.055f, 7), new(0.12f, 0.02f, -0.09f), new(0, 0, 10), 0.78f);
        // At half height a tube has taken 0.4 of its lean, so it bends outwards as it rises: the
        // first goes from x -0.2 through -0.224 to -0.26. The sign of the lean also picks the
        // colour.
        foreach (var (x, lean) in (ReadOnlySpan<(float, float)>)[(-0.2f, -0.06f), (-0.15f, 0.03f)])
            mesh.Paint(lean < 0 ? Palette.Water[3] : Palette.Water[2]).Tube([new(x, 0, -0.09f), new(x + lean * 0.4f, 0.07f, -0.11f), new(x + lean, 0.14f, -0.11f)], 0.03f, 5, 0.005f);
    }

    private static void CrystalBall(MeshBuilder mesh)
    {
        // The ball's underside is at y 0.08, clear of the base's top at 0.05, so it is the claws
        // that seem to hold it.
        mesh.Paint(Palette.Brass[2], Gold).Cylinder(Vector3.Zero, 0.13f, 0.05f, 10, 0.012f)
            .Paint(Palette.Water[3]).Ball(new(0, 0.25f, 0), 0.17f, 10);
        for (var i = 0; i < 3; i++)
        {
            // No half step here: the claws stand at 0, 120 and 240 degrees, one straight behind
            // and two towards the front, which leaves the middle of the front free for the chain.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 3);
            // A claw is rooted inside the base, at radius 0.1 of 0.13, and ends at 0.175, just
            // outside the ball's 0.17.
            mesh.Paint(Gold).Tube([new(sin * 0.1f, 0.03f, cos * 0.1f), new(sin * 0.175f, 0.13f, cos * 0.175f), new(sin * 0.175f, 0.24f, cos * 0.175f)], 0.028f, 5, 0.01f);
        }
        // Set once, as the links below bring no paint of their own.
        mesh.Paint(Palette.Brass[3]);
        // The links run down from x 0.064, y 0.335 to x -0.064, y 0.143. The distance from the
        // middle link bends them round the ball: z is -0.126 at both ends and -0.15 at i = 2. Odd
        // links are turned by 65 degrees, so that neighbours look threaded through one another.
        for (var i = 0; i < 5; i++)
            mesh.Put(link => link.Hoop(Vector3.Zero, 0.036f, 0.014f, 6, 4), new(i * -0.032f + 0.064f, 0.335f - i * 0.048f, -0.15f + MathF.Abs(i - 2) * 0.012f), new(0, i % 2 * 65, 0));
    }
}
