/*
 * Draws the charms with a religious or devilish theme, each as a function that adds its shapes to
 * a MeshBuilder handed in by the caller. The table pairs an identifier with a sound and such a
 * function; short models are written in place, longer ones are the private methods below it.
 * Filling the table draws nothing, for it only stores delegates. Inside a model the order of calls
 * matters: a colour set by Paint stays for the shapes that follow until another replaces it. Put
 * draws a part round its own zero, then turns it in degrees and moves it. Y points up, and faces
 * look towards negative z.
 */
using static Quarnvale.CharmParts;
using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>For and against the three sixes.</summary>
public static class ReligiousCharms
{
    /// <summary>
    /// The array is built once, when the class is first used, and the reference cannot be replaced,
    /// though its entries still could be. The functions keep no state here, so running one again on
    /// a new builder gives the same shape.
    /// </summary>
    public static readonly (Identifier, SoundClip, Action<MeshBuilder>)[] All =
    [
        (Identifier.HornDevil, CharmVoices.Devilish, DevilsHorn),
        (Identifier.Necronomicon, CharmVoices.Devilish, mesh => mesh
            .Book(Palette.Blood[1], Palette.Bone[1]).Eye(BookCover + new Vector3(0, 0.01f, 0.01f), 0.1f, Palette.Blood[2], Palette.Sweets[1])
            .Coat(Palette.Blood[2]).Box(BookCover + new Vector3(0, 0.125f, 0), new(0.24f, 0.035f, 0.05f), 0.008f).Box(BookCover - new Vector3(0, 0.115f, 0), new(0.24f, 0.035f, 0.05f), 0.008f)),
        (Identifier.HolyBible, CharmVoices.Holy, mesh => mesh
            .Book(Palette.Brass[1]).Paint(Gold, Shine)
            .Box(BookCover, new(0.06f, 0.3f, 0.05f), 0.008f).Box(BookCover + new Vector3(0, 0.05f, 0), new(0.2f, 0.06f, 0.05f), 0.008f)),
        (Identifier.Baphomet, CharmVoices.Devilish, Goat),
        (Identifier.Cross, CharmVoices.Holy, WoodenCross),
        (Identifier.Rosary, CharmVoices.Holy, Beads),
        (Identifier.BookOfShadows, CharmVoices.Devilish, mesh => mesh.Book(Palette.Iron[1], White).Paint(Palette.Iron[6], White).Relief(Outlines.Star(0.25f), BookCover, 0.05f)),
        (Identifier.Gabibbh, CharmVoices.Iron, LoudDevil),
        (Identifier.PossessedPhone, CharmVoices.Devilish, Telephone),
        (Identifier.MysticalTomato, CharmVoices.Leaves, Tomato),
        (Identifier.RitualBell, CharmVoices.Bell, mesh => mesh
            .Bell(Palette.Brass[2], Palette.Brass[4]).Paint(Palette.Brass[4]).Ball(new(0, 0.01f, 0), 0.04f, 6)
            .LongBone(Palette.Bone[2], new(0, 0.35f, 0), new(0, 0.5f, 0), 0.036f)),
        (Identifier.CrystalSkull, CharmVoices.Glass, CrystalSkull),
        (Identifier.EvilDeal, CharmVoices.Devilish, Pact),
        (Identifier.ChastityBelt, CharmVoices.Iron, Padlock),
    ];

    /// <summary>Curled like a ram's: each ridge is a little wider than the one before it ends.</summary>
    private static void DevilsHorn(MeshBuilder mesh)
    {
        // A const, because the static local function Width reads it and could not capture an
        // ordinary local.
        const int Ridges = 14;
        // Each ridge is a short tube that runs 0.08 of a step into the next, so no gap opens on
        // the bend. Ridge 0 starts at 0.114 * 1.16 = 0.132 and ends at 0.106 * 0.8 = 0.085, while
        // ridge 1 starts again at 0.123; that jump makes the visible step. Ridges 11 to 13 take
        // the tip's colour.
        for (var i = 0; i < Ridges; i++)
            mesh.Paint(i < Ridges - 3 ? Palette.Iron[4] : Palette.Iron[6]).Tube([At(i), At(i + 1.08f)], Width(i) * 1.16f, 7, Width(i + 1) * 0.8f);
        // The mount shares x and z with the horn's start, as At(0) is about (-0.153, 0.188, 0.03).
        // Move it too when the curl's first angle or radius changes.
        mesh.Paint(Gold, Shine).Lathe(new(-0.15f, -0.02f, 0.03f), [new(0.15f, 0), new(0.14f, 0.035f), new(0.08f, 0.06f), new(0.09f, 0.1f), new(0.13f, 0.15f)], 9);

        // Falls in a straight line from 0.114 at ridge 0 to about 0.006 at ridge 14. The extra 0.3
        // keeps the bracket above zero at that last value, so the tip never gets a negative
        // radius.
        static float Width(float ridge) => 0.11f * (1 - ridge / (Ridges + 0.3f)) + 0.004f;

        static Vector3 At(float ridge)
        {
            // In radians: the curl goes from -0.25 to about 4.54, roughly from -14 to 260 degrees,
            // so it stops short of a full turn.
            var (sin, cos) = MathF.SinCos(-0.25f + ridge * 0.34f);
            var far = 0.21f - ridge * 0.003f;
            // The minus before the cosine starts the horn on the left and leads it over the top to
            // the right. The falling z brings the tip about 0.11 nearer to the viewer than the
            // root.
            return new(0.05f - cos * far, 0.24f + sin * far, 0.03f - ridge * 0.008f);
        }
    }

    /// <summary>A goat's head between two triangles: one stands, the other one hangs.</summary>
    private static void Goat(MeshBuilder mesh)
    {
        var bronze = Palette.Brass[2];
        // The face narrows downwards from y 0.34 to 0.09, and the beard below widens from 0 to
        // 0.1. They overlap by 0.01, which hides the joint.
        mesh.Paint(bronze).Put(face => face.Lathe(Vector3.Zero, [new(0.035f, 0), new(0.06f, 0.05f), new(0.095f, 0.17f), new(0.07f, 0.25f)], 8), new(0, 0.09f, 0))
            .Paint(Palette.Brass[1]).Lathe(Vector3.Zero, [new(0.004f, 0), new(0.035f, 0.1f)], 5)
            .Paint(Shine).Ball(new(-0.05f, 0.25f, -0.08f), 0.02f, 6).Ball(new(0.05f, 0.25f, -0.08f), 0.02f, 6)
            .Paint(Palette.Brass[0]).Dots(new(0, 0.125f, -0.055f), 0.035f, 0.01f);
        // The side mirrors horns and ears, and in the triangle it also flips the heights: at -1
        // the tip is at 0.055 above a base at -0.05, at 1 the tip is at -0.055 below a base at
        // 0.05. The flip also reverses the direction in which the outline's points run.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Horn(Palette.Brass[3], 0.036f, new(side * 0.045f, 0.32f, 0), new(side * 0.09f, 0.42f, 0.01f), new(side * 0.16f, 0.46f, 0.01f), new(side * 0.21f, 0.42f, 0.01f))
                .Paint(bronze).Put(ear => ear.Ball(Vector3.Zero, new Vector3(0.06f, 0.025f, 0.02f), 6), new(side * 0.13f, 0.27f, 0), new(0, 0, side * -18))
                .Paint(side < 0 ? Palette.Blood[2] : Gold, Shine).Relief([new(-0.06f, side * 0.05f), new(0.06f, side * 0.05f), new(0, side * -0.055f)], new(side * 0.15f, 0.12f, -0.02f), 0.06f, 0.01f);
    }

    /// <summary>Turns over on its pin, so it has no foot.</summary>
    private static void WoodenCross(MeshBuilder mesh) => mesh
        .Coat(Palette.Brass[2]).Block(0, 0, 0, 0.1f, 0.5f, 0.09f, 0.014f).Box(new(0, 0.34f, -0.005f), new(0.36f, 0.1f, 0.095f), 0.014f)
        .Paint(Palette.Iron[6]).Ball(new(0, 0.34f, -0.055f), 0.032f, 7);

    private static void Beads(MeshBuilder mesh)
    {
        // Sine for x and cosine for y put bead 0 at the top. Thirteen is odd, so no bead lands at
        // the very bottom, and beads 6 and 7 leave the middle free for the cross. Centres lie
        // 0.072 to 0.081 apart against a bead's width of 0.076, so a larger ellipse needs more
        // beads or bigger ones.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 13);
            mesh.Paint(i % 4 == 0 ? Palette.Blood[3] : Palette.Blood[2]).Ball(new(sin * 0.17f, 0.32f + cos * 0.15f, 0), 0.038f, 6);
        }
        // The upright reaches y 0.155, between the two lowest beads whose undersides are at about
        // 0.136, and so looks tied to the string.
        mesh.Paint(Gold, Shine).Box(new(0, 0.07f, 0), new(0.045f, 0.17f, 0.05f), 0.008f).Box(new(0, 0.09f, 0), new(0.13f, 0.045f, 0.05f), 0.008f);
    }

    private static void LoudDevil(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Blood[2]).Lathe(new(0, 0, 0.07f), [new(0.1f, 0), new(0.08f, 0.25f)], 8).Ball(new(0, 0.33f, 0.05f), new Vector3(0.105f, 0.095f, 0.09f), 8)
            .Dots(new(0, 0.35f, -0.035f), 0.08f, 0.02f, Shine).Paint(Palette.Iron[0]).Box(new(0, 0.295f, -0.03f), new(0.1f, 0.035f, 0.03f));
        // An arm bends from shoulder to elbow and forward to the hand at z -0.08; the stick passes
        // close to the hand and slopes inwards to the drum.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Horn(Palette.Iron[6], 0.028f, new(side * 0.06f, 0.4f, 0.05f), new(side * 0.09f, 0.45f, 0.05f), new(side * 0.07f, 0.5f, 0.05f))
                .Paint(Palette.Blood[3]).Tube([new(side * 0.08f, 0.23f, 0.05f), new(side * 0.18f, 0.25f, 0), new(side * 0.11f, 0.2f, -0.08f)], 0.024f, 5)
                .Paint(Palette.Bone[2]).Tube([new(side * 0.2f, 0.31f, 0), new(side * 0.07f, 0.185f, -0.1f)], 0.015f, 4);
        // The coloured shell is wider than the white drum but 0.05 shorter, so 0.025 of white
        // shows at either end. The star lies at z -0.19, exactly the drum's front: -0.1 - 0.18 /
        // 2.
        mesh.Paint(White).Disc(new(0, 0.125f, -0.1f), 0.115f, 0.18f, 12, 0)
            .Paint(Palette.Water[1]).Disc(new(0, 0.125f, -0.1f), 0.125f, 0.13f, 12, 0).Paint(Gold).Relief(Outlines.Star(0.14f), new(0, 0.125f, -0.19f), 0.03f, 0);
    }

    /// <summary>Its receiver floats by itself.</summary>
    private static void Telephone(MeshBuilder mesh)
    {
        // Plate, inner disc and dots end further forward one after the other, at z -0.13, -0.14
        // and beyond. With equal depths the later ones would vanish in the first.
        mesh.Coat(Palette.Iron[2]).Put(body => body.Extrude([new(-0.2f, 0), new(0.2f, 0), new(0.17f, 0.1f), new(0.09f, 0.24f), new(-0.09f, 0.24f), new(-0.17f, 0.1f)], 0.22f, 0.018f), Vector3.Zero)
            .Paint(White, Palette.Iron[5]).Disc(new(0, 0.115f, -0.11f), 0.095f, 0.04f, 12, 0.01f).Paint(Palette.Iron[2]).Disc(new(0, 0.115f, -0.12f), 0.058f, 0.04f, 10, 0)
            .Dots(new(0, 0.12f, -0.145f), 0.055f, 0.018f, Palette.Blood[3]);
        // Drawn round zero so that the tilt of 11 degrees turns the whole receiver about its own
        // middle before it is lifted to 0.38.
        mesh.Paint(Palette.Iron[4]).Put(
            receiver =>
            {
                receiver.Tube([new(-0.17f, 0, 0), new(-0.1f, 0.06f, 0), new(0.1f, 0.06f, 0), new(0.17f, 0, 0)], 0.034f, 6);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    receiver.Paint(Palette.Iron[4]).Cylinder(new(side * 0.17f, -0.05f, 0), 0.062f, 0.055f, 8).Paint(Palette.Iron[6]).Cylinder(new(side * 0.17f, -0.06f, 0), 0.05f, 0.02f, 8);
            },
            new(0, 0.38f, 0), new(0, 0, 11));
        // The cord zigzags between x 0.17 and 0.23 and ends at the receiver's right earpiece. Its
        // points are not derived from the receiver, so they must follow by hand when that moves or
        // tilts.
        mesh.Paint(Palette.Blood[2]).Tube([new(0.17f, 0.06f, 0), new(0.23f, 0.12f, 0), new(0.17f, 0.2f, 0), new(0.23f, 0.27f, 0), new(0.19f, 0.36f, 0)], 0.016f, 4);
    }

    private static void Tomato(MeshBuilder mesh)
    {
        // The centre's height equals the half height, 0.145, so the fruit just touches the ground.
        // The star is drawn upright and laid flat by the turn of 90 degrees. The last Paint is for
        // the eyes and mouth that come after this chain.
        mesh.Paint(Palette.Blood[3]).Ball(new(0, 0.145f, 0), new Vector3(0.2f, 0.145f, 0.18f), 11)
            .Paint(Palette.Enamel[3], Palette.Enamel[4]).Put(leaf => leaf.Extrude(Outlines.Star(0.24f, 5, 0.4f), Thin, 0.006f), new(0, 0.285f, 0), new(90, 0, 0)).Cylinder(new(0, 0.28f, 0), 0.02f, 0.06f, 5)
            .Paint(Palette.Blood[0]);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Tube([new(side * 0.1f, 0.175f, -0.155f), new(side * 0.068f, 0.15f, -0.175f), new(side * 0.036f, 0.175f, -0.178f)], 0.013f, 4);
        // The halo hangs at 0.42, clear of the stalk that ends at 0.34.
        mesh.Tube([new(-0.03f, 0.1f, -0.18f), new(0, 0.088f, -0.183f), new(0.03f, 0.1f, -0.18f)], 0.011f, 4).Halo(new(0, 0.42f, 0), 0.13f, 0.024f);
    }

    private static void CrystalSkull(MeshBuilder mesh)
    {
        mesh.Skull(Palette.Water[3], Palette.Water[1]);
        // The gems are placed by plain numbers, not by anything read back from the skull, and turn
        // 25 degrees in opposite directions to follow its curve.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Paint(White, Palette.Holy[3]).Put(gem => gem.Extrude(Outlines.Diamond(0.125f), 0.06f, 0.016f), new(side * 0.078f, 0.262f, -0.125f), new(0, side * -25, 0));
    }

    private static void Pact(MeshBuilder mesh)
    {
        // Each roll starts at -0.19 and is 0.38 long, so it is centred on zero before it is laid
        // on its side; without that it would swing out to one side of the sheet. The colour set
        // last is for the lines of writing.
        mesh.Coat(Palette.Iron[1]).Box(new(0, 0.22f, 0), new(0.3f, 0.36f, 0.05f), 0.012f)
            .Paint(Palette.Iron[3]).Put(roll => roll.Cylinder(new(0, -0.19f, 0), 0.042f, 0.38f, 7), new(0, 0.41f, 0), new(0, 0, 90)).Put(roll => roll.Cylinder(new(0, -0.19f, 0), 0.042f, 0.38f, 7), new(0, 0.04f, 0), new(0, 0, 90))
            .Paint(Palette.Iron[6]);
        foreach (var (y, width) in (ReadOnlySpan<(float, float)>)[(0.33f, 0.2f), (0.28f, 0.22f), (0.23f, 0.14f)])
            mesh.Box(new(0, y, -0.025f), new(width, 0.022f, 0.02f));
        // The quill's outline begins at (0, 0), and Put turns it round that point, so the nib
        // stays by the end of the signature whatever the angles are.
        mesh.Paint(Palette.Blood[3]).Tube([new(-0.1f, 0.12f, -0.03f), new(-0.06f, 0.17f, -0.03f), new(-0.04f, 0.11f, -0.03f), new(0.01f, 0.16f, -0.03f), new(0.03f, 0.12f, -0.03f), new(0.09f, 0.13f, -0.03f)], 0.015f, 4)
            .Paint(White, Palette.Blood[3]).Put(
                quill => quill.Extrude([new(0, 0), new(0.025f, 0.1f), new(0.07f, 0.2f), new(0.045f, 0.33f), new(0, 0.38f), new(-0.03f, 0.28f), new(-0.015f, 0.1f)], 0.035f, 0.008f), new(0.08f, 0.12f, -0.05f), new(-14, 0, -24));
    }

    /// <summary>
    /// The shackle's ends at y 0.2 are hidden in the lock, whose top is at 0.245. The keyhole is
    /// centred on the lock's front, z -0.17 - 0.055 = -0.225, so half of its depth stands out.
    /// </summary>
    private static void Padlock(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[5]).Put(belt => belt.Ring(Vector3.Zero, 0.18f, 0.045f, 14, 6), new(0, 0.34f, 0.02f), new(-20, 0, 0))
        .Paint(Palette.Iron[6]).Tube([new(-0.07f, 0.2f, -0.17f), new(-0.07f, 0.33f, -0.2f), new(0, 0.39f, -0.21f), new(0.07f, 0.33f, -0.2f), new(0.07f, 0.2f, -0.17f)], 0.026f, 6)
        .Paint(Palette.Brass[3], Shine).Box(new(0, 0.13f, -0.17f), new(0.27f, 0.23f, 0.11f), 0.02f)
        .Paint(Palette.Brass[0]).Disc(new(0, 0.15f, -0.225f), 0.034f, 0.03f, 8, 0).Box(new(0, 0.1f, -0.225f), new(0.032f, 0.08f, 0.03f));
}
