/*
 * Draws the holy charms in the same way as the other charm tables: an identifier, a sound and a
 * function that adds shapes to the given MeshBuilder. Parts that lean or turn are drawn round zero
 * inside Put, which then places them, and often one Put holds another so that a whole group tilts
 * together. Wing is shared by the hand and the dove: its outline is one unit long and scaled to
 * the wanted length, with the root at zero so that it can be turned at the shoulder. Paint set at
 * the end of a chain is often meant for a loop after it.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>White and gold. Each has a soft shine of its own.</summary>
public static class SacredCharms
{
    /// <summary>
    /// Nothing is drawn while this table is filled; a model appears only when its function is
    /// called with a builder.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier._999_AngelHand, CharmVoices.Holy, mesh => mesh
            .Hand(White, 1, 1, 1, 0, 0).Paint(Gold, Shine).Cylinder(new(0.02f, -0.05f, 0.01f), 0.115f, 0.09f, 9, 0.014f, 0.1f)
            .Put(wing => wing.Wing(White, 0.26f), new(0.11f, 0.12f, 0.06f), new(0, -15, 4))),
        (Identifier._999_EyeOfGod, CharmVoices.Holy, AllSeeing),
        (Identifier._999_HolySpirit, CharmVoices.Holy, Dove),
        (Identifier._999_SacredHeart, CharmVoices.Holy, BurningHeart),
        (Identifier._999_Aureola, CharmVoices.Holy, Halo),
        (Identifier._999_TheBlood, CharmVoices.Holy, mesh => mesh
            .Paint(Gold).Lathe(Vector3.Zero, [new(0.13f, 0), new(0.12f, 0.03f), new(0.035f, 0.07f), new(0.03f, 0.16f), new(0.1f, 0.21f), new(0.165f, 0.32f), new(0.175f, 0.44f)], 12)
            .Paint(Shine).Ball(new(0, 0.12f, 0), new Vector3(0.055f, 0.035f, 0.055f), 8)
            .Paint(Palette.Blood[2]).Cylinder(new(0, 0.43f, 0), 0.155f, 0.024f, 12)
            .Paint(Palette.Blood[3]).Relief(Outlines.Drop(0.11f), new(0.06f, 0.33f, -0.165f), 0.05f, 0.01f)),
        (Identifier._999_TheBody, CharmVoices.Holy, Bread),
        (Identifier._999_Eternity, CharmVoices.Holy, Snake),
        (Identifier._999_AdamsRibcage, CharmVoices.Holy, Ribcage),
        (Identifier._999_OphanimWheels, CharmVoices.Holy, WheelsInWheels),
    ];

    /// <summary>Spread to the right, its root at zero.</summary>
    public static MeshBuilder Wing(this MeshBuilder mesh, Color feathers, float length) => mesh
        .Paint(feathers, Palette.Iron[6]).Put(
            wing => wing.Extrude(
                [new(0, 0.02f), new(0.25f, 0.36f), new(0.6f, 0.55f), new(1, 0.55f), new(0.86f, 0.34f), new(0.9f, 0.22f), new(0.68f, 0.12f), new(0.7f, 0), new(0.42f, -0.06f), new(0.38f, -0.16f), new(0, -0.14f)],
                0.15f, 0.03f), Vector3.Zero, scale: length);

    private static void AllSeeing(MeshBuilder mesh)
    {
        // Nine rays, 40 degrees apart, close the circle. Each box is set 0.21 above zero before it
        // is turned, so it swings round the centre at y 0.22 and covers the distance from 0.165 to
        // 0.255.
        for (var i = 0; i < 9; i++)
            mesh.Paint(Shine).Put(ray => ray.Box(new(0, 0.21f, 0.03f), new(Thin, 0.09f, Thin)), new(0, 0.22f, 0), new(0, 0, i * 40));
        // The eye is moved forward by half the triangle's depth, 0.09 / 2 = 0.045, or it would
        // stay buried inside.
        mesh.Paint(Gold, Shine).Relief([new(-0.2f, -0.14f), new(0.2f, -0.14f), new(0, 0.21f)], new(0, 0.2f, 0), 0.09f, 0.02f)
            .Put(eye => eye.Eye(Vector3.Zero, 0.088f, Palette.Water[2]), new(0, 0.18f, -0.045f));
    }

    private static void Dove(MeshBuilder mesh)
    {
        // The beak is turned from an upright cone by -90 degrees to point forward. Wing only
        // spreads to the right, so the left one is the same wing turned half round y, with its
        // root on the other side of the body.
        mesh.Paint(White).Put(body => body.Ball(Vector3.Zero, new Vector3(0.075f, 0.14f, 0.075f), 9), new(0, 0.2f, 0), new(18, 0, 0)).Ball(new(0, 0.36f, -0.05f), 0.062f, 8)
            .Paint(Gold).Put(beak => beak.Lathe(Vector3.Zero, [new(0.024f, 0), new(0.004f, 0.06f)], 5), new(0, 0.355f, -0.1f), new(-90, 0, 0))
            .Dots(new(0, 0.375f, -0.1f), 0.065f, 0.012f)
            .Paint(White, Palette.Iron[6]).Relief([new(-0.03f, 0.1f), new(0.03f, 0.1f), new(0.1f, -0.05f), new(0.04f, -0.03f), new(0, -0.07f), new(-0.04f, -0.03f), new(-0.1f, -0.05f)], new(0, 0.07f, 0.05f), 0.04f, 0.008f)
            .Put(wing => wing.Wing(White, 0.24f), new(0.04f, 0.23f, 0)).Put(wing => wing.Wing(White, 0.24f), new(-0.04f, 0.23f, 0), new(0, 180, 0));
    }

    private static void BurningHeart(MeshBuilder mesh)
    {
        mesh.Flame(new(0, 0.27f, 0), 0.24f).Paint(Palette.Blood[2], Palette.Blood[3]).Relief(Outlines.Heart(0.36f), new(0, 0.18f, 0), 0.17f, 0.035f)
            .Paint(Gold).Put(
                thorns =>
                {
                    // The wreath lies flat round zero here, and the Put around it gives ring and
                    // thorns the same tilt of 10 degrees.
                    thorns.Ring(Vector3.Zero, 0.17f, 0.019f, 10, 4);
                    // Thorns stand on the ring's radius, 0.17, one every 45 degrees. The last
                    // angle is (i % 2) * 24 - 12, so even thorns lean by -12 and odd ones by 12.
                    for (var i = 0; i < 8; i++)
                        thorns.Put(thorn => thorn.Lathe(new(0, 0, -0.17f), [new(0.018f, 0), new(0.003f, 0.055f)], 4), Vector3.Zero, new(0, i * 45, i % 2 * 24 - 12));
                },
                new(0, 0.19f, 0), new(0, 0, 10));
    }

    /// <summary>On a golden plate, somebody has already broken it.</summary>
    private static void Bread(MeshBuilder mesh)
    {
        mesh.Paint(Gold, Shine).Cylinder(Vector3.Zero, 0.23f, 0.035f, 12, 0.01f)
            .Put(
                loaf =>
                {
                    // The second Paint is for the cuts. Their middle line runs at most about 0.005
                    // under the crust, so with a radius of 0.022 they stand out of it; the loaf is
                    // nearly as deep as it is wide, and the same points serve for both directions.
                    // Change them together with the loaf's size.
                    loaf.Paint(White).Ball(Vector3.Zero, new Vector3(0.2f, 0.125f, 0.19f), 12).Paint(Palette.Brass[3]);
                    // The cuts follow the crust.
                    foreach (var turn in (ReadOnlySpan<float>)[0, 90])
                        loaf.Put(cut => cut.Tube([new(-0.135f, 0.088f, 0), new(-0.07f, 0.112f, 0), new(0, 0.12f, 0), new(0.07f, 0.112f, 0), new(0.135f, 0.088f, 0)], 0.022f, 5), Vector3.Zero, new(0, turn, 0));
                },
                new(-0.02f, 0.15f, 0.02f), new(-34, 0, 0))
            .Paint(Palette.Bone[2]).Put(crumb => crumb.Disc(Vector3.Zero, 0.085f, 0.05f, 7, 0.01f), new(0.135f, 0.13f, -0.085f), new(0, -42, 0))
            .Paint(White).Ball(new(0.11f, 0.07f, -0.16f), new Vector3(0.06f, 0.045f, 0.04f), 6).Paint(Palette.Bone[2]).Ball(new(0.1f, 0.075f, -0.175f), new Vector3(0.045f, 0.032f, 0.035f), 6);
    }

    /// <summary>It lies in an eight.</summary>
    private static void Snake(MeshBuilder mesh)
    {
        // Points along the body. More of them smooth the curve, but also add golden balls, as the
        // last loop counts by the same number.
        const int Parts = 18;
        var line = new Vector3[Parts];
        for (var i = 0; i < Parts; i++)
        {
            // Runs from 0.09 to 1.02 turns; the missing 0.07 keeps head and tail apart. The 1f
            // matters: with whole numbers i / 17 would be zero for each point but the last.
            var along = (0.09f + i / (Parts - 1f) * 0.93f) * MathF.Tau;
            // The height swings twice for each swing in x, which draws an eight on its side. The
            // body passes the middle (0, 0.12) at half a turn and again at a full turn, where the
            // cosine gives z 0.035 and then -0.035, so one strand crosses in front of the other.
            line[i] = new(MathF.Sin(along) * 0.18f, 0.12f + MathF.Sin(along * 2) * 0.1f, MathF.Cos(along) * -0.035f);
        }
        // The head sits on line[0], where the tube is thickest, and its eyes are measured from
        // that point, so they follow if the curve changes.
        mesh.Paint(White).Tube(line, 0.04f, 6, 0.018f)
            .Paint(White).Ball(line[0], new Vector3(0.07f, 0.052f, 0.05f), 8).Dots(line[0] + new Vector3(0, 0.028f, -0.035f), 0.05f, 0.014f)
            .Paint(Gold, Shine);
        // Takes points 2, 4 and so on up to 14, leaving the head and the thin end of the tail
        // bare. The balls are pushed forward by 0.032 to show on the body's front.
        for (var i = 2; i < Parts - 3; i += 2)
            mesh.Ball(line[i] - new Vector3(0, 0, 0.032f), 0.018f, 5);
    }

    private static void Ribcage(MeshBuilder mesh)
    {
        // The spine stands at z 0.1 and the breastbone at -0.115. The ribs below start and end at
        // these same depths, so the three must move together.
        mesh.Paint(White).Cylinder(new(0, 0, 0.1f), 0.032f, 0.5f, 6).Box(new(0, 0.27f, -0.115f), new(0.06f, 0.27f, 0.035f), 0.01f);
        for (var row = 0; row < 4; row++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // Rows start at 0.45, 0.362, 0.274 and 0.186, and widen from 0.13 over 0.175 to
                // 0.195, which the two lowest share.
                var (y, width) = (0.45f - row * 0.088f, row switch { 0 => 0.13f, 1 => 0.175f, _ => 0.195f });
                // True once, for the lowest rib on the right. It is golden and is pulled out, down
                // and forward from its place; the others get no offset.
                var isGold = row == 3 && side > 0;
                mesh.Paint(isGold ? Gold : White).Put(
                    rib => rib.Tube(
                        [new(0, y, 0.1f), new(side * width * 0.85f, y - 0.01f, 0.07f), new(side * width, y - 0.07f, -0.02f), new(side * width * 0.65f, y - 0.105f, -0.095f), new(side * 0.02f, y - 0.07f, -0.115f)], 0.023f, 5),
                    isGold ? new(0.075f, -0.07f, -0.03f) : Vector3.Zero);
            }
    }

    /// <summary>Over a head: alone it would be a ring.</summary>
    private static void Halo(MeshBuilder mesh) => mesh
        .Paint(White).Lathe(Vector3.Zero, [new(0.15f, 0), new(0.155f, 0.05f), new(0.11f, 0.1f), new(0.05f, 0.13f), new(0.05f, 0.17f)], 10).Ball(new(0, 0.25f, 0), new Vector3(0.1f, 0.115f, 0.1f), 10)
        .Paint(Palette.Brass[3]).Box(new(-0.04f, 0.25f, -0.095f), new(0.045f, 0.02f, 0.03f)).Box(new(0.04f, 0.25f, -0.095f), new(0.045f, 0.02f, 0.03f))
        .Paint(Gold).Put(halo => halo.Ring(Vector3.Zero, 0.155f, 0.034f, 14, 6), new(0, 0.42f, 0.01f), new(-26, 0, 0));

    private static void WheelsInWheels(MeshBuilder mesh)
    {
        // Both wheels and the eye share the centre (0, 0.22, 0). The smaller wheel is tipped by 58
        // degrees more round x, so that the two cross instead of lying in one plane.
        mesh.Put(wheel => Wheel(wheel, 0.2f), new(0, 0.22f, 0), new(0, 0, 24)).Put(wheel => Wheel(wheel, 0.165f), new(0, 0.22f, 0), new(58, 0, 24))
            .Put(eye => eye.Eye(Vector3.Zero, 0.085f, Palette.Water[2]), new(0, 0.22f, 0), new(0, -20, 0));

        static void Wheel(MeshBuilder wheel, float radius)
        {
            wheel.Paint(Gold).Hoop(Vector3.Zero, radius, 0.024f, 10, 4);
            // Starts at the top and goes by quarter turns: (0, radius), then (radius, 0), and so
            // on. The pupil reaches z -0.06, just past the white ball's front at -0.056; set any
            // further back it would disappear.
            for (var i = 0; i < 4; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / 4);
                wheel.Paint(White).Ball(new(sin * radius, cos * radius, -0.01f), 0.046f, 6).Paint(Palette.Water[1]).Box(new(sin * radius, cos * radius, -0.05f), new(0.03f, 0.04f, 0.02f));
            }
        }
    }
}
