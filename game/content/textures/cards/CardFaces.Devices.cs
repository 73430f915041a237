/*
 * Paints four card pictures, each as a run of drawing calls that lays body over body, from the
 * ground to the foremost thing. PlainLemonHalves and Thumb set their own place and end at Home, so
 * a caller goes on in picture coordinates.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    /// <summary>
    /// The inner beam lies wholly within the outer one, so together they cover 1 - 0.78 * 0.78,
    /// about 39 percent. Shade and bulb come later and hide the beams' narrow top.
    /// </summary>
    public static void Lamp(CardSketch sketch) => sketch
        .Ground(Holy[0], Brass[1], 0, 2, 44)
        .Shape(-9, 0, 9, 0, 33, 43, -33, 43).Flat(Brass[4].WithAlpha(0.22f))
        .Shape(-7, 0, 7, 0, 20, 43, -20, 43).Flat(Brass[5].WithAlpha(0.22f))
        .Glow(0, 3, 16, Brass[5], 0.7f)
        .Line(2, 0, -46, 0, -18).Ink(Iron, 3)
        .Disc(0, 2, 7).Ink(Brass[4], Brass[5], Iron[7], Brass[2])
        .Shape(-4, -20, 4, -20, 7, -13, 19, -2, 19, 1, -19, 1, -19, -2, -7, -13).Ink(Enamel, 2)
        .Box(-18, -1, 36, 2).Flat(Brass[4]);

    public static void TwoReceivers(CardSketch sketch) => sketch
        .Ground(Water[0], Water[1], 0, 4)
        .Line(2, -12, 24, -27, 20, -28, 2, -18, -18).Ink(Iron, 4)
        .Line(2, 12, 24, 28, 18, 29, -6, 20, -22).Ink(Iron, 4)
        .Shape(-12, -1, 12, -1, 15, 6, 24, 31, -24, 31, -15, 6).Ink(Blood, 2)
        .Disc(0, 17, 10).Ink(Bone[1], Bone[2], Iron[7], Iron[0])
        .Disc(0, 10, 1.5f).Disc(6, 13, 1.5f).Disc(7, 19, 1.5f).Disc(-6, 13, 1.5f).Disc(-7, 19, 1.5f).Disc(-3, 24, 1.5f).Disc(3, 24, 1.5f).Flat(Iron[0])
        .Disc(0, 17, 3).Flat(Blood[2])
        .Receiver(0, -6, 0, Blood, 2, 1.25f)
        .Receiver(0, -27, -14, Blood, 3, 1.25f);

    /// <summary>
    /// The thumbs come last, over the button that they press.
    /// </summary>
    public static void TwoThumbs(CardSketch sketch) => sketch
        .Ground(Blood[0], Blood[2], 0, 16, 40)
        .Box(-27, 24, 54, 12, 3).Ink(Iron, 4)
        .Box(-20, 17, 40, 9, 3).Ink(Brass, 3)
        .Shape(-16, 19, -16, 8, -11, 3, 11, 3, 16, 8, 16, 19).Ink(Blood, 3)
        .Thumb(-10, 1, mirrored: false)
        .Thumb(10, 1, mirrored: true);

    public static void SawnSymbols(CardSketch sketch)
    {
        sketch.Ground(Enamel[0], Enamel[1]);
        PlainLemonHalves(sketch, -19);
        sketch.At(0, 21)
            .Shape(-24, -4, -14, -15, 5, -15, -5, 14).Ink(Holy, 2)
            .Shape(10, -12, 17, -12, 27, -1, 1, 18).Ink(Holy, 3).Home();
    }

    /// <summary>
    /// Each half is a whole lemon with everything past a slanted line cut off. Both cuts have the
    /// same slant, and the second half stands 4 to the right and 3 lower, which leaves a gap about
    /// 7 wide. The first Peel has to end its body before the second begins, since cutting lasts
    /// until then.
    /// </summary>
    private static void PlainLemonHalves(CardSketch sketch, float y) => sketch.At(0, y)
        .Oval(-3, 0, 20, 13).Oval(-23, 1, 4, 4).Cut().Shape(6, -20, 40, -20, 40, 20, -6, 20).Peel()
        .At(4, y + 3).Oval(3, 0, 20, 13).Oval(23, -1, 4, 4).Cut().Shape(8, -20, -40, -20, -40, 20, -4, 20).Peel()
        .At(0, y).Home();

    /// <summary>
    /// Mirroring happens before turning, so the mirrored thumb needs the opposite angle to be a
    /// true mirror image. The arm runs to -54, beyond the picture, so that its round end is clipped
    /// away.
    /// </summary>
    private static CardSketch Thumb(this CardSketch sketch, float x, float y, bool mirrored) => sketch.At(x, y, mirrored ? 24 : -24, 1, mirrored)
        .Line(17, 0, -7, 1, -22).Line(14, 1, -20, -3, -54).Ink(Bone[0], Bone[1], Bone[2], Iron[0])
        .Box(-5, -11, 10, 11, 4).Flat(Bone[2]).Box(-4, -2, 8, 1).Flat(Iron[7])
        .Box(-5, -21, 10, 1).Box(-4, -23, 8, 1).Flat(Bone[0]).Home();
}
