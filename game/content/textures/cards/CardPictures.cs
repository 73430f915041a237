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
    private const int PictureHeight = PlateTop - 8;

    /// <summary>Of the plate below the picture, on which numbers stand.</summary>
    private const int PlateTop = 94;
    private const int PlateHeight = 13;

    private static readonly Dictionary<Card, Picture> Painted = [];

    /// <summary>Dark, middle and light: tin, copper, silver, gold.</summary>
    private static readonly Color[][] Metals =
    [
        [Palette.Iron[2], Palette.Iron[4], Palette.Iron[5]],
        [Palette.Brass[1], Palette.Brass[2], Palette.Brass[3]],
        [Palette.Iron[4], Palette.Iron[6], Palette.Iron[7]],
        [Palette.Brass[2], Palette.Brass[4], Palette.Brass[5]],
    ];

    public static Recipe<Picture>[] All { get; } =
        [.. RunModifierScript.AllCards.Select(card => new Recipe<Picture>(RunModifierScript.GetCardPrefabName(card)!, () => Of(card)))];

    public static Picture Of(Card card) => Painted.TryGetValue(card, out var picture) ? picture : Painted[card] = Paint(card);

    private static Picture Paint(Card card)
    {
        var paint = new PictureBuilder(2 * Width, Height, (int)card + 1).Fill(Palette.Iron[0]);
        Face(paint, RunModifierScript.RarityGet(card));
        RunModifierScript.FaceGet(card)(new(paint, PictureLeft, PictureTop, PictureWidth, PictureHeight));
        Back(paint);
        return paint.Build(RunModifierScript.GetCardPrefabName(card)!, repeats: false);
    }

    /// <summary>Plain tin, and something more on each better metal.</summary>
    private static void Face(PictureBuilder paint, Rarity rarity)
    {
        var (dark, middle, light) = (Metals[(int)rarity][0], Metals[(int)rarity][1], Metals[(int)rarity][2]);
        paint.Fill(middle).Mottle(dark, 6, 0.35f)
            .Frame(0, 0, Width, Height, light, dark)
            .Frame(4, 4, Width - 8, PlateTop - 6, dark, light)
            .Frame(4, PlateTop - 1, Width - 8, PlateHeight + 2, dark, light)
            .Rect(5, PlateTop, Width - 10, PlateHeight, Palette.Iron[1]);
        foreach (var (x, y) in ((int, int)[])[(2, 2), (Width - 4, 2), (2, Height - 4), (Width - 4, Height - 4)])
            paint.Rivet(x, y, light, middle, dark);
        for (var stud = 0; stud < (int)rarity; stud++)
            paint.Rivet(Width / 2 - 1 + 5 * stud - 5 * ((int)rarity - 1) / 2, Height - 4, light, light, dark);
    }

    /// <summary>A lamp on its cable, as on a card that tells fortunes: worn brass on the blue of a night.</summary>
    private static void Back(PictureBuilder paint)
    {
        var (night, brass) = (Palette.Holy[0], Palette.Brass[3]);
        paint.Rect(Width, 0, Width, Height, Palette.Brass[2]).Frame(Width, 0, Width, Height, Palette.Brass[4], Palette.Brass[1])
            .Rect(Width + 3, 3, Width - 6, Height - 6, night)
            .Frame(Width + 5, 5, Width - 10, Height - 10, brass, brass)
            .Frame(Width + 7, 7, Width - 14, Height - 14, Palette.Brass[1], Palette.Brass[1]);
        var sketch = new CardSketch(paint, Width + 8, 8, Width - 16, Height - 16);
        sketch.Glow(0, 4, 34, Palette.Holy[1], 0.9f);
        for (var ray = 0; ray < 16; ray++)
            sketch.At(0, 4, ray * 22.5f).Shape(-1.5f, 19, 1.5f, 19, 0, ray % 2 == 0 ? 31 : 26).Flat(brass);
        sketch.Home().Ring(0, 4, 17, 1.5f).Flat(brass)
            .Line(2, 0, -50, 0, -7).Flat(brass)
            .Shape(-3, -8, 3, -8, 5, -3, 12, 4, 12, 6, -12, 6, -12, 4, -5, -3).Ink(Palette.Brass, 3)
            .Disc(0, 8, 4).Flat(Palette.Brass[5]);
        foreach (var (x, y) in ((int, int)[])[(-25, -41), (25, -41), (-25, 41), (25, 41), (-14, 38), (14, 38), (0, 41)])
            sketch.At(x, y).Shape(0, -4, 1, -1, 4, 0, 1, 1, 0, 4, -1, 1, -4, 0, -1, -1).Flat(brass);
        paint.Each((x, y, old) => old == brass && Noise.Hills(x * 0.16f, y * 0.16f, 32, 5) > 0.62f ? Palette.Brass[Noise.White(x, y, 5) > 0.5f ? 1 : 2] : old);
    }
}
