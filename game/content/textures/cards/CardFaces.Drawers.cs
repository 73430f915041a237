/*
 * Paints two card pictures out of shared Drawer bodies and their own shapes, where later bodies
 * cover the feet or backs of earlier ones.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    public static void HaloAndHorns(CardSketch sketch) => sketch
        .Ground(Holy[0], Blood[1], 0, -22, 34)
        .Glow(0, 18, 28, Brass[4], 0.5f)
        .Shape(-24, -14, -30, -24, -28, -38, -22, -27, -14, -14).Shape(24, -14, 30, -24, 28, -38, 22, -27, 14, -14).Ink(Blood, 3)
        .Box(-31, -10, 6, 50).Box(25, -10, 6, 50).Ink(Bone, 0)
        .Box(-35, -16, 70, 9, 1).Ink(Bone, 1)
        .At(0, 8).Oval(0, 0, 14, 4.5f).Cut().Oval(0, 0, 10, 2).Ink(Brass[4], Brass[5], Iron[7], Brass[2]).Home()
        .Drawer(0, 26, 40, 20);

    /// <summary>
    /// Two equal ovals, 3.5 apart, give the coin its thickness: the darker one behind is the edge,
    /// the lighter one in front is the face.
    /// </summary>
    public static void CoinOnEdge(CardSketch sketch) => sketch
        .Ground(Iron[1], Enamel[2], 0, -20)
        .Drawer(-15, 13, 28, 15).Drawer(15, 13, 28, 15).Drawer(-15, 31, 28, 15).Drawer(15, 31, 28, 15)
        .Box(-32, 0, 64, 5, 1).Ink(Brass, 2)
        .At(0, -18, 7).Oval(2.5f, 0, 7, 16).Ink(Brass, 2).Oval(-1, 0, 7, 16).Ink(Brass, 4).Oval(-1, 0, 4, 11).Flat(Brass[3]).Oval(-1, 0, 3, 9).Flat(Brass[4]).Home()
        .Line(1.5f, -16, -26, -19, -18, -17, -9).Line(1.5f, 18, -26, 21, -18, 19, -9).Flat(Iron[6]);
}
