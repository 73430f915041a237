/*
 * Paints each memory card once and keeps it. Both the recipes and direct callers go through Of,
 * which looks in Painted first and calls Paint only for a card not yet there. Paint lays face and
 * back side by side on one canvas, 160 by 112, so a user must take the half it needs.
 */
using Card = Quarnvale.RunModifierScript.Identifier;
using Rarity = Quarnvale.RunModifierScript.Rarity;

namespace Quarnvale;

/// <summary>The memory cards, painted: left the face in the metal of its rarity, right the back that all share.</summary>
public static class CardPictures
{
    /// <summary>
    /// Of one side; the picture is twice as wide.
    /// </summary>
    public const int Width = 80;
    public const int Height = 112;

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

    /// <summary>
    /// The assignment stores the new picture and is also the value returned, so later calls get the
    /// same object.
    /// </summary>
    public static Picture Of(Card card) => Painted.TryGetValue(card, out var picture) ? picture : Painted[card] = Paint(card);

    private static Picture Paint(Card card)
    {
        var paint = new PictureBuilder(2 * Width, Height, (int)card + 1).Fill(Palette.Iron[0]);
        Face(paint, RunModifierScript.RarityGet(card));
        Back(paint);
        return paint.Build(RunModifierScript.GetCardPrefabName(card)!, repeats: false);
    }

    private static void Face(PictureBuilder paint, Rarity rarity)
    {
        // The rarity's number picks the row, so Metals must follow the order of Rarity.
        var (dark, middle, light) = (Metals[(int)rarity][0], Metals[(int)rarity][1], Metals[(int)rarity][2]);
        // Later parts cover earlier ones. The picture's frame ends at row 91 and the plate's
        // begins at 93, which leaves one row of metal between.
        paint.Rect(0, 0, Width, Height, middle)
            .Frame(0, 0, Width, Height, light, dark)
            .Frame(4, 4, Width - 8, PlateTop - 6, dark, light)
            .Rect(5, 5, Width - 10, PlateTop - 8, Palette.Holy[0])
            .Frame(4, PlateTop - 1, Width - 8, PlateHeight + 2, dark, light)
            .Rect(5, PlateTop, Width - 10, PlateHeight, Palette.Iron[1]);
    }

    /// <summary>
    /// Everything is shifted right by Width, to stay off the face.
    /// </summary>
    private static void Back(PictureBuilder paint) => paint
        .Rect(Width, 0, Width, Height, Palette.Brass[2])
        .Frame(Width, 0, Width, Height, Palette.Brass[3], Palette.Brass[1])
        .Rect(Width + 4, 4, Width - 8, Height - 8, Palette.Holy[0]);
}
