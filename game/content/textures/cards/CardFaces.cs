/*
 * Holds the bodies that the card pictures share, as extensions of CardSketch that can stand in a
 * chain. A picture starts with Ground, which goes Home and paints over the whole area, so nothing
 * painted earlier would stay. Most helpers then set a place with At, add shapes around (0, 0), end
 * each body with Ink or Flat, and return at Home. A place set by the caller is therefore lost
 * after such a helper, and shapes not yet inked would run into the helper's first body. Peel is
 * the exception: it only ends the body at hand.
 */
using static Quarnvale.Palette;

namespace Quarnvale;

/// <summary>
/// The pictures of the memory cards: one thing each, with a clear outline, that tells what the card does without a word. The picture
/// is 70 pixels wide and 86 high.
/// </summary>
public static partial class CardFaces
{
    /// <summary>A dark ground with some light behind the thing.</summary>
    private static CardSketch Ground(this CardSketch sketch, Color dark, Color light, float x = 0, float y = 0, float radius = 46) =>
        sketch.Home().Box(-35, -43, 70, 86).Flat(dark).Glow(x, y, radius, light, 0.9f);

    /// <summary>
    /// Ring and bar grow with the radius but never get thinner than one pixel: at radius 5 the ring
    /// would be 0.6 and becomes 1, while the bar is 1.2.
    /// </summary>
    private static CardSketch Coin(this CardSketch sketch, float x, float y, float radius) => sketch.At(x, y)
        .Disc(0, 0, radius).Ink(Brass, 4)
        .Ring(0, 0, radius * 0.7f, Math.Max(1, radius * 0.12f)).Flat(Brass[3])
        .Box(-radius * 0.12f, -radius * 0.4f, Math.Max(1, radius * 0.24f), radius * 0.8f).Flat(Brass[2]).Home();

    /// <summary>
    /// The cut takes a round notch out of both short ends.
    /// </summary>
    private static CardSketch Ticket(this CardSketch sketch, float x, float y, float degrees, float scale = 1) => sketch.At(x, y, degrees, scale)
        .Box(-12, -6, 24, 12).Cut().Disc(-12, 0, 2.5f).Disc(12, 0, 2.5f).Ink(Water, 2)
        .Disc(0, 0, 3.5f).Flat(Iron[7]).Box(-8, -4, 1, 8).Box(7, -4, 1, 8).Flat(Water[1]).Home();

    /// <summary>
    /// The leaf is painted first, so that the fruit covers its foot. Both tips belong to the
    /// fruit's body and get one edge with it.
    /// </summary>
    private static CardSketch Lemon(this CardSketch sketch, float x, float y, float scale = 1) => sketch.At(x, y, -20, scale)
        .Shape(5, -5, 7, -9, 13, -9, 10, -5).Ink(Enamel, 4)
        .Oval(0, 0, 8, 6).Oval(8, 0, 2.5f, 2).Oval(-8, 0, 2, 2).Peel()
        .Oval(-3, -3, 2, 1).Flat(Iron[7]).Home();

    private static CardSketch Peel(this CardSketch sketch) => sketch.Ink(Brass[4], Sweets[1], Brass[5], Iron[0]);

    /// <summary>
    /// The place is the foot of the flame, not its middle: at scale 1.2 it rises 24 above y and
    /// reaches 3.6 below.
    /// </summary>
    private static CardSketch Flame(this CardSketch sketch, float x, float y, float scale = 1, bool mirrored = false) => sketch.At(x, y, 0, scale, mirrored)
        .Shape(-6, 0, -7, -6, -3, -12, -2, -20, 4, -13, 7, -5, 5, 0, 0, 3).Ink(Blood[2], Brass[3], Brass[4], Blood[0])
        .Shape(-3, 0, -3, -5, 0, -11, 3, -5, 3, 0, 0, 2).Flat(Brass[5]).Home();

    private static CardSketch Receiver(this CardSketch sketch, float x, float y, float degrees, Color[] row, int tone, float scale = 1) =>
        sketch.At(x, y, degrees, scale)
            .Line(5, -13, -2, 13, -2).Box(-18, -4, 9, 9, 2).Box(9, -4, 9, 9, 2).Ink(row, tone)
            .Box(-17, 3, 7, 1).Box(10, 3, 7, 1).Flat(Iron[0]).Home();

    /// <summary>A drum with its symbol, as it stands in the slot machine.</summary>
    private static CardSketch Reel(this CardSketch sketch, float x, float y, float scale, Action<CardSketch, float, float, float> symbol)
    {
        // The pale strips at top and bottom dim the drum before the symbol is painted, so the
        // symbol itself keeps its full colours.
        sketch.At(x, y, 0, scale).Box(-9, -11, 18, 22, 3).Ink(Bone[1], Bone[2], Iron[7], Iron[0])
            .Box(-9, -11, 2, 22).Box(7, -11, 2, 22).Flat(Brass[3]).Box(-7, -10, 14, 3).Box(-7, 7, 14, 3).Flat(Bone[0].WithAlpha(0.6f)).Home();
        // The symbol gets the drum's place as numbers, since it sets its own place and goes Home.
        symbol(sketch, x, y, scale);
        return sketch.Home();
    }

    /// <summary>
    /// The symbols share this signature because Reel takes them as its last argument. They have to
    /// fit a drum that reaches 9 to each side and 11 up and down at scale 1.
    /// </summary>
    private static void Seven(CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Shape(-5, -6, 5, -6, 5, -3, 1, 6, -3, 6, 1, -3, -5, -3).Ink(Blood, 3).Home();

    private static void Cherry(CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Line(1.5f, -3, 2, 1, -6).Line(1.5f, 4, 2, 1, -6).Flat(Enamel[3])
        .Disc(-3, 3, 3).Disc(4, 3, 3).Ink(Blood, 2).Home();

    private static void Diamond(CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Shape(-6, -2, -3, -6, 3, -6, 6, -2, 0, 7).Ink(Holy, 3).Home();

    private static void Bell(CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Shape(-2, -7, 2, -7, 4, -3, 5, 3, 7, 5, -7, 5, -5, 3, -4, -3).Disc(0, 6, 2).Ink(Brass, 4).Home();

    private static void Thrisk(CardSketch sketch, float x, float y, float scale) => sketch.At(x, y, 0, scale)
        .Line(3, 0, 7, 0, -7).Line(3, 0, 7, -5, -3).Line(3, 0, 7, 5, -3).Ink(Water, 2).Disc(0, 0, 2).Flat(Bone[2]).Home();

    /// <summary>
    /// With its tip a lemon reaches 10.5 to the side; 0.7 brings that to 7.35, inside the drum.
    /// </summary>
    private static void PlainLemon(CardSketch sketch, float x, float y, float scale) => sketch.Lemon(x, y, 0.7f * scale);

    /// <summary>With a hole, on a string that ends in the hole.</summary>
    private static CardSketch Tag(this CardSketch sketch, float x, float y, float degrees, float scale) => sketch.At(x, y, degrees, scale)
        .Shape(-12, 0, -6, -8, 14, -8, 14, 8, -6, 8).Ink(Bone[1], Bone[2], Iron[7], Iron[0])
        .Disc(-6, 0, 2).Flat(Iron[0]).Home();

    /// <summary>
    /// Length runs sideways before the turn. Nails sit 4 from the ends, at -28 and 28 for a length
    /// of 64. The second line of the grain is length - 12 long, so a plank must be longer than
    /// that.
    /// </summary>
    private static CardSketch Plank(this CardSketch sketch, float x, float y, float degrees, float length) => sketch.At(x, y, degrees)
        .Box(-length / 2, -4, length, 8).Ink(Bone, 0)
        .Box(-length / 2 + 2, -1, length - 9, 1).Box(-length / 2 + 8, 2, length - 12, 1).Flat(Brass[0])
        .Disc(-length / 2 + 4, 0, 1.5f).Disc(length / 2 - 4, 0, 1.5f).Flat(Iron[6]).Home();

    /// <summary>
    /// The place is the middle. The insets of 2 and 3 leave a rim one pixel wide, and a drawer of
    /// 28 by 15 keeps 22 by 9 inside it, so both sides must be more than 6.
    /// </summary>
    private static CardSketch Drawer(this CardSketch sketch, float x, float y, float width, float height) => sketch.At(x, y)
        .Box(-width / 2, -height / 2, width, height).Ink(Enamel, 2)
        .Box(-width / 2 + 2, -height / 2 + 2, width - 4, height - 4).Flat(Enamel[1])
        .Box(-width / 2 + 3, -height / 2 + 3, width - 6, height - 6).Flat(Enamel[2])
        .Disc(0, 0, 2.5f).Ink(Brass, 4).Home();
}
