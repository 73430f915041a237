/*
 * Paints card pictures that repeat one small body many times, beside some that are a single chain
 * of calls. The loops work out a place for each copy and end its body at once with Ink or Flat, so
 * that copies keep their own outlines and later ones cover earlier ones. At replaces the place
 * instead of adding to it, so a loop need not go Home between copies, but whatever follows in
 * picture coordinates must.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    /// <summary>A receiver with fangs, and its own cord between them.</summary>
    public static void BitingCord(CardSketch sketch)
    {
        const int Coils = 22;
        sketch.Ground(Enamel[0], Blood[1]);
        for (var i = 0; i < Coils; i++)
        {
            // The coils run from 0.09 to 0.91 of a turn, and the quarter turn taken off puts zero
            // at the top. That leaves 0.18 of a turn, about 65 degrees, open there for the
            // receiver. Dividing by Coils - 1 puts the last coil exactly on the end, so there must
            // be at least two.
            var (sin, cos) = MathF.SinCos((0.09f + 0.82f * i / (Coils - 1)) * MathF.Tau - MathF.PI / 2);
            // The long side of each oval points outward and 20 degrees further, which makes the
            // row look wound. Centres are about 6 apart and ovals 4.4 thick, which leaves room for
            // the dark edges.
            sketch.At(24 * cos, 6 + 25 * sin, MathF.Atan2(sin, cos) * 180 / MathF.PI + 20).Oval(0, 0, 5, 2.2f).Ink(Iron, 5);
        }
        // Without Home the receiver would stand turned at the last coil.
        sketch.Home().Shape(-27, -30, -20, -39, 20, -39, 27, -30, 16, -31, -16, -31).Box(-31, -32, 18, 11, 4).Box(13, -32, 18, 11, 4).Ink(Blood, 2)
            .Box(-29, -22, 14, 4, 1).Ink(Iron, 2)
            .Box(15, -23, 14, 7, 2).Ink(Blood, 1).Box(16, -21, 12, 6).Flat(Iron[0])
            .Shape(16, -21, 20, -21, 18, -13).Shape(24, -21, 28, -21, 26, -13).Flat(Iron[7])
            .Disc(23, -28, 2.5f).Flat(Brass[5]).Box(22, -30, 2, 4).Flat(Iron[0]);
    }

    /// <summary>
    /// The thread is painted in pieces: coin and needle cover the long one, and short flat pieces
    /// on top of them carry it on into the coin's hole and the needle's eye.
    /// </summary>
    public static void Needle(CardSketch sketch) => sketch
        .Ground(Water[0], Enamel[2])
        .Line(2, 18, -29, 4, -36, -16, -30, -25, -14, -18, 4, -5, 14).Ink(Blood, 3)
        .Coin(-3, 19, 14)
        .Box(-6, 14, 6, 8).Flat(Iron[0])
        .Line(2, -5, 15, -3, 20).Flat(Blood[3])
        .Line(2, 0, 32, 10, 40, 26, 36).Ink(Blood, 3)
        .Shape(14, -33, 20, -38, 25, -34, 24, -28, 19, 34, 17, 34, 12, -27).Cut().Oval(19, -29, 2, 5).Ink(Iron, 6)
        .Line(2, 13, -31, 19, -28).Flat(Blood[3]);

    public static void Toes(CardSketch sketch)
    {
        sketch.Ground(Iron[0], Blood[1], 0, 36, 34).Glow(0, 42, 20, Brass[3], 0.6f)
            .Box(-40, -46, 80, 53).Ink(Iron, 4)
            .Box(-35, -25, 70, 1).Box(-35, -7, 70, 1).Box(-1, -46, 1, 52).Flat(Iron[2])
            .Box(-35, 2, 70, 5).Flat(Brass[4]);
        // Nine slanted stripes from -36 to 28, each 4 wide with a gap of 4; the picture's edge
        // clips what sticks out.
        for (var stripe = -36; stripe < 36; stripe += 8)
            sketch.Shape(stripe, 7, stripe + 4, 7, stripe + 8, 2, stripe + 4, 2).Flat(Iron[0]);
        Foot(sketch, -14, mirrored: false);
        Foot(sketch, 14, mirrored: true);

        static void Foot(CardSketch sketch, float x, bool mirrored)
        {
            sketch.At(x, 0, 0, 1, mirrored).Box(-9, -47, 18, 22).Ink(Enamel, 2)
                .Shape(-8, -28, 8, -28, 11, 4, 7, 9, -9, 9, -11, 2).Ink(Bone[0], Bone[1], Bone[2], Iron[0]);
            // A toe is as wide as twice its size and rounded by its size, so it ends in a half
            // circle at length + size: the big one at 14 + 4 = 18. It stands at 6, towards the
            // middle of the picture, and mirroring keeps it there for the other foot.
            foreach (var (toe, length, size) in ((float, float, float)[])[(-9, 9, 2.2f), (-5, 12, 2.4f), (-0.5f, 14, 2.6f), (6, 14, 4)])
                sketch.Box(toe - size, length - 8, 2 * size, 8 + size, size).Ink(Bone[0], Bone[1], Bone[2], Iron[0])
                    .Box(toe - size / 2, length - 1, size, size).Flat(Bone[2]);
            sketch.Home();
        }
    }

    /// <summary>Too large for its frame already.</summary>
    public static void GrowingTag(CardSketch sketch) => sketch
        .Ground(Holy[0], Holy[1])
        .Line(1, -30, -41, -26, -30).Flat(Iron[7])
        .Tag(-22, -27, 35, 0.5f)
        .Tag(-10, -14, 38, 0.95f)
        .OverFrame()
        .Tag(18, 14, 42, 2.5f)
        .Coin(23, 17, 11);

    public static void LemonsInLine(CardSketch sketch)
    {
        sketch.Ground(Enamel[1], Enamel[2], 0, 10).Box(-35, 34, 70, 10).Flat(Enamel[0]);
        // From the farthest and smallest to the nearest, so that nearer ones cover those behind.
        foreach (var (x, y, size) in ((float, float, float)[])[(25, -31, 0.6f), (13, -22, 0.75f), (-3, -10, 0.95f), (-15, 5, 1.2f), (6, 23, 1.6f)])
        {
            sketch.At(x, y, 0, size).Line(1.5f, -3, 4, -5, 11, -8, 11).Line(1.5f, 3, 4, 4, 11, 1, 11).Ink(Brass, 2);
            // Lemon ends at Home and is tilted, so the eyes need the upright place set again.
            sketch.Lemon(x, y, size).At(x, y, 0, size).Disc(-5, 0, 1).Disc(-2, 0, 1).Flat(Iron[0]);
        }
    }

    public static void SardineCalendar(CardSketch sketch)
    {
        sketch.Ground(Water[0], Water[1])
            .Box(-31, -29, 62, 66, 2).Ink(Bone[1], Bone[2], Iron[7], Iron[0])
            .Box(-31, -36, 62, 12, 2).Ink(Blood, 2)
            .Line(3, -16, -41, -16, -30).Line(3, 16, -41, 16, -30).Ink(Iron, 6);
        for (var day = 0; day < 9; day++)
        {
            // Three to a row: day 5 has column 2 and row 1, so it stands at (20, 5).
            var (x, y) = (-20 + 20 * (day % 3), -14 + 19 * (day / 3));
            sketch.At(x, y).Box(-8, -7, 16, 14, 3).Ink(Iron, 5)
                .Oval(-1, 0, 5, 2.5f).Shape(3, 0, 6, -3, 6, 3).Flat(Water[3]).Box(-4, -1, 1, 1).Flat(Iron[0]).Home();
            // Days 0 to 4 are crossed out, which leaves four.
            if (day < 5)
                sketch.At(x, y).Line(2, -7, -6, 7, 6).Line(2, 7, -6, -7, 6).Flat(Blood[3]);
        }
    }

    public static void DarkLantern(CardSketch sketch)
    {
        sketch.Ground(Brass[1], Brass[3], 0, 4).Glow(0, 4, 36, Brass[5], 0.8f);
        // Twelve rays, 30 degrees apart round the glow's middle. Tips reach 44 out, so the sides
        // of the picture clip some of them.
        for (var ray = 0; ray < 12; ray++)
            sketch.At(0, 4, ray * 30).Shape(-2, -32, 2, -32, 0, -44).Flat(Brass[5]);
        sketch.Home().Ring(0, -25, 8, 2.5f).Ink(Brass, 4)
            .Shape(-8, -25, 8, -25, 18, -14, -18, -14).Ink(Brass, 4)
            .Box(-15, -14, 30, 34).Ink(Brass, 4)
            .Box(-11, -11, 22, 29).Flat(Iron[0])
            .Box(-19, 19, 38, 8, 2).Ink(Brass, 4)
            .Oval(-4, 2, 1.5f, 1).Oval(4, 2, 1.5f, 1).Flat(Blood[3]);
    }
}
