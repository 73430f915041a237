/*
 * Paints three card pictures, mostly from the shared Reel and Ticket bodies; the symbol methods
 * are handed to Reel, which calls them on its drum.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

public static partial class CardFaces
{
    public static void SevenReels(CardSketch sketch) => sketch
        .Ground(Enamel[0], Enamel[2])
        .Reel(-11, -28, 1, Cherry).Reel(11, -28, 1, Seven)
        .Reel(-23, 0, 1, Diamond).Reel(0, 0, 1, PlainLemon).Reel(23, 0, 1, Thrisk)
        .Reel(-11, 28, 1, Bell).Reel(11, 28, 1, Cherry);

    /// <summary>
    /// At 3.4 the drum is 61.2 by 74.8 and nearly fills the picture. Discs and oval are cut off
    /// just inside its ends, like symbols half out of sight.
    /// </summary>
    public static void HugeReel(CardSketch sketch) => sketch
        .Ground(Enamel[0], Brass[2])
        .Reel(0, 0, 3.4f, Seven)
        .Disc(-8, -34, 6).Disc(7, -34, 6).Cut().Box(-30, -50, 60, 14).Flat(Blood[1])
        .Oval(0, 37, 15, 8).Cut().Box(-30, 36, 60, 14).Flat(Brass[2]);

    public static void FistOfTickets(CardSketch sketch) => sketch
        .Ground(Water[0], Water[1], 0, -12)
        .Ticket(-20, -12, 60, 1.3f).Ticket(20, -12, 120, 1.3f).Ticket(-11, -21, 75, 1.3f).Ticket(11, -21, 105, 1.3f).Ticket(0, -24, 90, 1.3f)
        .Shape(-11, 20, 11, 20, 14, 46, -14, 46).Ink(Blood, 2)
        .Box(-17, -2, 34, 24, 7).Ink(Bone[0], Bone[1], Bone[2], Iron[0])
        .Box(-9, 0, 1, 13).Box(-1, -1, 1, 14).Box(7, 0, 1, 13).Flat(Bone[0])
        .At(2, 15, -8).Line(8, -14, 0, 9, 0).Ink(Bone[0], Bone[1], Bone[2], Iron[0]).Home();
}
