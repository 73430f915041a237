/*
 * Paints each card's picture once, on first use, and hands out the finished one after that. Of and
 * the recipes in All both read the Lazy entries in Painted, and PaintInBackground runs through the
 * same entries ahead of need. Paint makes the metal frame, lets the card's face method draw into
 * it through a CardSketch, and joins it with the one shared back.
 */
using Card = Quarnvale.RunModifierScript.Identifier;
using Rarity = Quarnvale.RunModifierScript.Rarity;

namespace Quarnvale;

/// <summary>The memory cards, painted: left the face in the metal of its rarity, right the back that all share.</summary>
public static class CardPictures
{
    public const int Width = 80;
    public const int Height = 112;

    private const int PictureLeft = 5;
    private const int PictureTop = 5;
    private const int PictureWidth = Width - 10;
    /// <summary>
    /// This gives 94 - 8 = 86, and the width is 70. The face methods place things by hand for that
    /// size, 35 to each side and 43 up and down, so a change here shifts or clips them.
    /// </summary>
    private const int PictureHeight = PlateTop - 8;

    /// <summary>Of the plate below the picture, on which numbers stand.</summary>
    private const int PlateTop = 94;
    private const int PlateHeight = 13;

    /// <summary>Dark, middle and light: tin, copper, silver, gold.</summary>
    private static readonly Color[][] Metals =
    [
        [Palette.Iron[2], Palette.Iron[4], Palette.Iron[5]],
        [Palette.Brass[1], Palette.Brass[2], Palette.Brass[3]],
        [Palette.Iron[4], Palette.Iron[6], Palette.Iron[7]],
        [Palette.Brass[2], Palette.Brass[4], Palette.Brass[5]],
    ];

    /// <summary>
    /// Of uses the card's number as index, so AllCards has to list the cards in the order of their
    /// numbers, from 0 and without gaps. A Lazy lets one thread paint while others wait, and if
    /// painting throws, it throws the same again at each later read.
    /// </summary>
    private static readonly Lazy<Picture>[] Painted = [.. RunModifierScript.AllCards.Select(card => new Lazy<Picture>(() => Paint(card)))];

    public static Recipe<Picture>[] All { get; } =
        [.. RunModifierScript.AllCards.Select(card => new Recipe<Picture>(RunModifierScript.GetCardPrefabName(card)!, () => Of(card)))];

    /// <summary>Spreads round a silver card that was turned over.</summary>
    public static Picture Ring => field ??= new PictureBuilder(128, 128)
        .Each(static (x, y, _) =>
        {
            var fromRim = 63 - Vector2.Distance(new(x, y), new(63.5f));
            // Clear outside the rim, 0.9 on the outer two pixels, then from 0.35 inward down to
            // nothing at 16.
            return Color.White.WithAlpha(fromRim < 0 ? 0 : fromRim < 2 ? 0.9f : Math.Max(0, 0.4f - fromRim * 0.025f));
        })
        .Build("Ring", repeats: false);

    public static Picture Of(Card card) => Painted[(int)card].Value;

    /// <summary>Whoever needs one earlier paints it, or waits for it.</summary>
    public static void PaintInBackground() => Task.Run(static () => Array.ForEach(Painted, static picture => _ = picture.Value)).Forget("Painting the cards");

    /// <summary>
    /// Initializers run from top to bottom, so this is still null while those above run. They may
    /// set up a painting but must not ask for its result.
    /// </summary>
    private static PictureBuilder Back { get; } = PaintBack();

    private static Picture Paint(Card card)
    {
        var face = PaintFrame(RunModifierScript.RarityGet(card));
        // The sketch writes straight into the frame's pixels, so the frame has to be finished
        // first.
        RunModifierScript.FaceGet(card)(new(face, PictureLeft, PictureTop, PictureWidth, PictureHeight));
        // Twice as wide as a card: column 100 shows column 20 of the back.
        return new PictureBuilder(2 * Width, Height)
            .Each((x, y, _) => x < Width ? face[x, y] : Back[x - Width, y])
            .Build(RunModifierScript.GetCardPrefabName(card)!, repeats: false);
    }

    /// <summary>Plain tin, and something more on each better metal.</summary>
    private static PictureBuilder PaintFrame(Rarity rarity)
    {
        var (dark, middle, light) = (Metals[(int)rarity][0], Metals[(int)rarity][1], Metals[(int)rarity][2]);
        // The two inner frames get dark and light the other way round from the outer one. They
        // start one pixel outside the picture and the plate, at 4 and 93, so neither is covered.
        var paint = new PictureBuilder(Width, Height).Fill(middle).Mottle(dark, 6, 0.35f)
            .Frame(0, 0, Width, Height, light, dark)
            .Frame(4, 4, Width - 8, PlateTop - 6, dark, light)
            .Frame(4, PlateTop - 1, Width - 8, PlateHeight + 2, dark, light)
            .Rect(5, PlateTop, Width - 10, PlateHeight, Palette.Iron[1]);
        foreach (var (x, y) in ((int, int)[])[(2, 2), (Width - 4, 2), (2, Height - 4), (Width - 4, Height - 4)])
            paint.Rivet(x, y, light, middle, dark);
        // As many studs as the rarity's number, so none on tin. They stand 5 apart around column
        // 39: one at 39, two at 37 and 42 because the half is rounded down, three at 34, 39 and
        // 44.
        for (var stud = 0; stud < (int)rarity; stud++)
            paint.Rivet(Width / 2 - 1 + 5 * stud - 5 * ((int)rarity - 1) / 2, Height - 4, light, light, dark);
        return paint;
    }

    /// <summary>A lamp on its cable, as on a card that tells fortunes: worn brass on the blue of a night.</summary>
    private static PictureBuilder PaintBack()
    {
        // Kept by name because the last step finds what to wear down by comparing with exactly
        // this colour.
        var brass = Palette.Brass[3];
        var paint = new PictureBuilder(Width, Height).Fill(Palette.Brass[2]).Frame(0, 0, Width, Height, Palette.Brass[4], Palette.Brass[1])
            .Rect(3, 3, Width - 6, Height - 6, Palette.Holy[0])
            .Frame(5, 5, Width - 10, Height - 10, brass, brass)
            .Frame(7, 7, Width - 14, Height - 14, Palette.Brass[1], Palette.Brass[1]);
        // The area is 64 by 96 and starts just inside the inner frame, so nothing drawn here can
        // touch the border.
        var sketch = new CardSketch(paint, 8, 8, Width - 16, Height - 16).Glow(0, 4, 34, Palette.Holy[1], 0.9f);
        // Sixteen rays, 22.5 degrees apart, by turns 31 and 26 long. The longest stays within the
        // 32 to each side, and all begin outside the ring that follows.
        for (var ray = 0; ray < 16; ray++)
            sketch.At(0, 4, ray * 22.5f).Shape(-1.5f, 19, 1.5f, 19, 0, ray % 2 == 0 ? 31 : 26).Flat(brass);
        sketch.Home().Ring(0, 4, 17, 1.5f).Flat(brass)
            .Line(2, 0, -50, 0, -7).Flat(brass)
            .Shape(-3, -8, 3, -8, 5, -3, 12, 4, 12, 6, -12, 6, -12, 4, -5, -3).Ink(Palette.Brass, 3)
            .Disc(0, 8, 4).Flat(Palette.Brass[5]);
        foreach (var (x, y) in ((int, int)[])[(-25, -41), (25, -41), (-25, 41), (25, 41), (-14, 38), (14, 38), (0, 41)])
            sketch.At(x, y).Shape(0, -4, 1, -1, 4, 0, 1, 1, 0, 4, -1, 1, -4, 0, -1, -1).Flat(brass);
        // Has to come last, to reach border, rays, stars and the middle tone of the shade alike.
        // Hills above 0.62 choose where the brass is worn, and White picks one of two darker tones
        // for each pixel.
        return paint.Each((x, y, old) =>
            old == brass && Noise.Hills(x * 0.16f, y * 0.16f, 32, 5) > 0.62f ? Palette.Brass[Noise.White(x, y, 5) > 0.5f ? 1 : 2] : old);
    }
}
