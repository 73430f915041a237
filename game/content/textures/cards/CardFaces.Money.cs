/*
 * Paints three card pictures around a coin, whole, broken or pierced; the order of the bodies
 * decides what seems to be held, buried or hung.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    /// <summary>
    /// One Ink ends all the roots, so they grow together without edges between them. The coin comes
    /// last and hides where roots and stalk begin.
    /// </summary>
    public static void RootedCoin(CardSketch sketch) => sketch
        .Ground(Water[0], Water[1], 0, -14, 40)
        .Box(-35, 6, 70, 40).Flat(Brass[0])
        .Box(-35, 6, 70, 2).Flat(Enamel[3])
        .Line(4, 0, 4, 0, 20, -5, 37).Line(3, 0, 9, -14, 19, -19, 34).Line(3, 0, 9, 13, 18, 21, 31).Line(2.5f, 0, 20, 9, 37)
        .Line(2.5f, -12, 17, -27, 20).Line(2.5f, 11, 16, 28, 18).Ink(Bone, 1)
        .Line(2.5f, 0, -26, 2, -37).Oval(9, -37, 7, 3).Oval(-5, -34, 6, 2.5f).Ink(Enamel, 3)
        .Coin(0, -10, 18);

    /// <summary>
    /// Cutting lasts only up to the next Ink or Flat, so each half starts as a whole disc or ring.
    /// The left half stays solid with a jagged break, while the right is only a faint ring, whose
    /// outer radius of 19.75 nearly meets the coin's 20.
    /// </summary>
    public static void HalfCoin(CardSketch sketch) => sketch
        .Ground(Blood[0], Holy[1], 0, -6)
        .Box(-20, -36, 40, 62).Ink(Holy, 2)
        .Box(-20, -36, 40, 5).Box(-20, 21, 40, 5).Flat(Holy[3])
        .Box(-17, -35, 1, 3).Box(-11, -35, 1, 3).Box(-5, -35, 1, 3).Box(1, -35, 1, 3).Box(7, -35, 1, 3).Box(13, -35, 1, 3).Flat(Holy[1])
        .Shape(-3, -22, 3, -22, 12, -10, -12, -10).Disc(0, -8, 4).Flat(Brass[4])
        .Line(2, -13, -27, 11, 15).Flat(Holy[3].WithAlpha(0.5f))
        .At(4, 19).Ring(0, 0, 19, 1.5f).Cut().Box(-24, -24, 24, 48).Flat(Brass[5].WithAlpha(0.5f))
        .Disc(0, 0, 20).Cut().Shape(1, -24, -1, -13, 2, -6, -1, 1, 2, 8, -1, 15, 1, 24, 30, 24, 30, -24).Ink(Brass, 4)
        .Ring(0, 0, 14, 2).Cut().Box(-1, -20, 30, 40).Flat(Brass[3])
        .Box(-3, -8, 3, 16).Flat(Brass[2]).Home();

    /// <summary>
    /// The coin covers the lower ends of the cord, and two short lines painted after it lead the
    /// cord over the rim to the hole.
    /// </summary>
    public static void Millstone(CardSketch sketch) => sketch
        .Ground(Iron[1], Blood[1], 0, -8)
        .Shape(-10, -16, 10, -16, 30, -4, 36, 46, -36, 46, -30, -4).Ink(Enamel, 1)
        .Box(-6, -22, 12, 12).Ink(Bone, 0)
        .Oval(0, -28, 10, 12).Ink(Bone, 1)
        .Line(2, -6, -28, -3, -27).Line(2, 3, -27, 6, -28).Line(1.5f, -4, -20, 0, -21, 4, -20).Flat(Iron[0])
        .Line(3, -12, -12, -7, 6).Line(3, 12, -12, 7, 6).Line(3, -12, -12, 0, -9, 12, -12).Ink(Bone, 2)
        .Disc(0, 18, 22).Ink(Brass, 4)
        .Ring(0, 18, 17, 2).Flat(Brass[3])
        .Box(-4, 12, 8, 10).Flat(Iron[0])
        .Line(3, -7, 2, -2, 12).Line(3, 7, 2, 2, 12).Ink(Bone, 2);
}
