/*
 * Paints three card pictures from shared flames and coins and the Hand below, which sets its own
 * place and goes Home. What is painted before a hand, a sheet or a mouth seems to be behind it,
 * what is painted after it in front.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    /// <summary>
    /// Three flames go behind the big hand and two before it. The canopy is a disc without its
    /// lower half and with three bites out of the rim, all in one cut. The small hand comes last
    /// and closes over the stick.
    /// </summary>
    public static void TwoHands(CardSketch sketch) => sketch
        .Ground(Blood[0], Blood[1], 12, 8)
        .Flame(4, 12, 1.3f).Flame(27, 8, 1.3f, mirrored: true).Flame(15, -4, 1.7f)
        .Hand(15, 22, 1.6f)
        .Flame(2, 34, 0.9f).Flame(29, 34, 0.9f, mirrored: true)
        .Line(1.5f, -21, -22, -21, 12).Ink(Iron, 6)
        .At(-21, -18).Disc(0, 0, 13).Cut().Box(-14, 0, 28, 14).Disc(-9, 0, 3.5f).Disc(0, 0, 3.5f).Disc(9, 0, 3.5f).Ink(Water, 2).Home()
        .Hand(-21, 10, 0.65f);

    public static void SpittingMouth(CardSketch sketch) => sketch
        .Ground(Holy[0], Blood[1], 0, 14)
        .Oval(0, 20, 31, 20).Ink(Blood, 2)
        .Oval(0, 19, 24, 13).Flat(Iron[0])
        .Box(-15, 7, 6, 6, 1).Box(-8, 6, 7, 7, 1).Box(1, 6, 7, 7, 1).Box(9, 7, 6, 6, 1).Flat(Iron[7])
        .Box(-11, 27, 6, 4, 1).Box(-4, 28, 7, 4, 1).Box(4, 27, 6, 4, 1).Flat(Iron[6])
        .Coin(3, 17, 7).Coin(-9, -3, 8).Coin(12, -11, 9).Coin(-17, -24, 7).Coin(6, -31, 8).Coin(26, -28, 5)
        .Line(1, -26, -4, -30, -10).Line(1, 24, 0, 29, -6).Line(1, -4, -16, -5, -21).Flat(Brass[5]);

    /// <summary>
    /// The scorched strip repeats the sheet's lower corners, from (22, 16) to (-22, 12), and
    /// follows them 3 to 5 higher. Change the torn edge in both shapes, or the strip no longer fits
    /// it.
    /// </summary>
    public static void BurningLeaf(CardSketch sketch) => sketch
        .Ground(Iron[0], Blood[1], 0, 20)
        .Box(-23, -32, 46, 12, 2).Ink(Blood, 2)
        .Shape(-22, -21, 22, -21, 22, 16, 14, 25, 6, 18, -2, 27, -11, 19, -22, 12).Ink(Bone[1], Bone[2], Iron[7], Iron[0])
        .Line(3, -12, -38, -12, -26).Line(3, 12, -38, 12, -26).Ink(Iron, 6)
        .Ring(0, 3, 6, 4).Line(4, -6, 2, -3, -10, 4, -14).Flat(Blood[2])
        .Shape(-22, 9, -11, 15, -2, 22, 6, 14, 14, 20, 22, 12, 22, 16, 14, 25, 6, 18, -2, 27, -11, 19, -22, 12).Flat(Brass[0])
        .Flame(-16, 32, 1.1f).Flame(16, 35, 1.2f, mirrored: true).Flame(1, 38, 1.2f);

    /// <summary>Open, with its palm to the player.</summary>
    private static CardSketch Hand(this CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Box(-7, -3, 14, 14, 4).Line(3.4f, -5, 0, -6, -10).Line(3.4f, -1.7f, 0, -2, -13).Line(3.4f, 1.9f, 0, 2, -12).Line(3.4f, 5, 0, 6, -8)
        .Line(3.6f, -6, 6, -11, 0).Box(-4, 8, 8, 10).Ink(Bone[0], Bone[1], Bone[2], Iron[0]).Home();
}
