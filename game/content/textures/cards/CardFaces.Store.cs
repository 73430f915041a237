/*
 * Paints five card pictures of things in a store, from shared planks, tags and tickets and from
 * loops over places. Most are one chain from back to front. GlowingCoats instead calls a local
 * function four times, and hands it the charm to draw on each coat.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    public static void NailedCapsule(CardSketch sketch) => sketch
        .Ground(Water[0], Water[1], 0, -4)
        .Shape(-21, 25, -21, -14, -14, -28, 0, -33, 14, -28, 21, -14, 21, 25).Ink(Water[0], Water[1], Water[3], Iron[0])
        .Line(2, -15, 10, -15, -12, -9, -23).Flat(Water[3].WithAlpha(0.7f))
        .Box(-26, 24, 52, 11, 2).Ink(Brass, 3)
        .Plank(0, 0, -28, 64)
        .Plank(0, 0, 28, 64);

    public static void EmptyShelf(CardSketch sketch)
    {
        sketch.Ground(Enamel[0], Enamel[1], 14, 0, 40);
        // The tops of the boards are at -18, 9 and 36, and the marks in the dust below are set one
        // under each top.
        for (var shelf = 0; shelf < 3; shelf++)
            sketch.Home().Box(-40, -18 + 27 * shelf, 80, 5).Ink(Bone, 0);
        // What stood here has left its place in the dust.
        foreach (var (x, y) in ((float, float)[])[(-24, -19), (-8, -19), (8, -19), (24, -19), (-24, 8), (-8, 8), (-24, 35), (-8, 35), (8, 35), (24, 35)])
            sketch.Home().Oval(x, y + 2, 5, 1).Flat(Bone[2].WithAlpha(0.5f));
        // The bottom is at 8, so its one pixel of dark edge just fills the row above the board at
        // 9. No mark is listed for this spot.
        sketch.At(17, 8).Box(-7, -14, 14, 14, 4).Ink(Holy, 2).Box(-4, -18, 8, 4).Ink(Brass, 4).Disc(0, -6, 3).Flat(Holy[3]).Home();
    }

    /// <summary>
    /// The fallen end has the table's break upside down: read from the bottom, its corners 16, 13,
    /// 17, 14 are the table's 6, 3, 7, 4 moved by 10. Change both together, or the pieces no longer
    /// match.
    /// </summary>
    public static void SawnTable(CardSketch sketch) => sketch
        .Ground(Brass[0], Brass[1], -6, 0)
        .Box(-29, 2, 6, 34).Box(-4, 2, 6, 34).Ink(Bone, 0)
        .Shape(-35, -6, 6, -6, 3, -2, 7, 1, 4, 5, -35, 5).Ink(Bone, 1)
        .Shape(16, 36, 13, 32, 17, 29, 14, 26, 36, 26, 36, 36).Ink(Bone, 1)
        .Shape(3, 10, 9, 12, 33, -26, 19, -35).Ink(Iron, 6)
        .Shape(8, 12, 12, 9, 13, 13).Shape(13, 4, 17, 1, 18, 6).Shape(18, -4, 22, -7, 23, -2).Shape(23, -12, 27, -15, 28, -10).Ink(Iron, 6)
        .At(26, -32, 32).Box(-10, -9, 20, 14, 5).Cut().Box(-5, -5, 10, 6, 2).Ink(Blood, 2).Home()
        .Line(1, -16, 5, -15, 12).Flat(Iron[7])
        .Tag(-13, 20, 80, 1).Ticket(-13, 22, 80, 0.6f);

    /// <summary>
    /// The arm goes behind both ticket and bin, and the fingers come after the ticket so that they
    /// hold it.
    /// </summary>
    public static void GenerousBin(CardSketch sketch) => sketch
        .Ground(Iron[1], Enamel[2], 0, -16, 38)
        .At(-17, -11, -32).Box(-18, -3, 36, 6, 2).Ink(Iron, 5).Box(-4, -7, 8, 4, 1).Ink(Iron, 4).Home()
        .Line(9, 6, 10, 8, -14).Ink(Enamel, 3)
        .Ticket(10, -27, -8, 1.6f)
        .At(8, -15).Line(4, -6, 2, -6, -5).Line(4, -1, 1, -1, -6).Line(4, 4, 2, 4, -5).Ink(Enamel, 3).Home()
        .Shape(-20, 4, 20, 4, 16, 38, -16, 38).Ink(Iron, 5)
        .Box(-11, 10, 3, 23).Box(-2, 10, 3, 23).Box(7, 10, 3, 23).Flat(Iron[3])
        .Box(-23, 0, 46, 6, 2).Ink(Iron, 5);

    public static void GlowingCoats(CardSketch sketch)
    {
        sketch.Ground(Iron[0], Holy[0]);
        Coat(sketch, -17, -21, Enamel[4], static charm => charm.Ring(0, -1, 7, 5).Cut().Box(-3, 1, 6, 12).Ink(Iron, 5));
        Coat(sketch, 17, -21, Brass[4], static charm => charm.Disc(0, -4, 8).Cut().Box(-9, -3, 18, 9).Ink(Blood, 3).Box(-3, -3, 6, 10, 2).Ink(Bone, 2));
        Coat(sketch, -17, 20, Holy[3], static charm => charm.Disc(0, -2, 8).Box(-5, 3, 10, 6, 1).Ink(Bone, 2).Disc(-3, -2, 2).Disc(3, -2, 2).Flat(Iron[0]));
        Coat(sketch, 17, 20, Blood[3], static charm => charm.Box(-8, -8, 16, 16, 2).Ink(Iron, 6).Disc(-4, -4, 1.5f).Disc(4, 4, 1.5f).Disc(0, 0, 1.5f).Flat(Iron[0]));

        // The charm is called while the coat's place is still set, so its numbers count from the
        // coat's middle. It has to end its own bodies and leave the place alone; Home comes after
        // it.
        static void Coat(CardSketch sketch, float x, float y, Color color, Action<CardSketch> charm)
        {
            // The same outline, 3 higher and lower and at 35 percent, makes the shine round the
            // coat.
            sketch.At(x, y).Shape(-6, -17, 6, -17, 15, -4, 14, 17, -14, 17, -15, -4).Flat(color.WithAlpha(0.35f))
                .Shape(-5, -14, 5, -14, 12, -4, 11, 14, -11, 14, -12, -4).Flat(color);
            charm(sketch);
            sketch.Home();
        }
    }
}
