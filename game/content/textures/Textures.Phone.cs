namespace Quarnvale;

/// <remarks>What callers offer is printed on stamps, as large as a hand.</remarks>
public static partial class Textures
{
    private const int StampHole = 8;

    private static Recipe<Picture>[] PhoneRecipes =>
    [
        new("Favour stamp", () => FavourStamp),
        new("Last one", () => LastOne),
    ];

    /// <summary>Bone paper with torn holes round a dark field; the icon and the name stand in its lighter head.</summary>
    public static Picture FavourStamp => field ??= PaintFavourStamp();

    /// <summary>A seal of red wax: there is only one left.</summary>
    public static Picture LastOne => field ??= new PictureBuilder(18, 18)
        .Fill(Color.Clear)
        .Disc(8.5f, 8.5f, 8.5f, Palette.Iron[0])
        .Disc(8.5f, 8.5f, 7.5f, Palette.Blood[2])
        .Disc(7.5f, 7.5f, 6, Palette.Blood[3])
        .Disc(8.5f, 8.5f, 5.5f, Palette.Blood[2])
        .Rect(8, 5, 2, 8, Palette.Brass[5]).Rect(7, 6, 1, 1, Palette.Brass[5]).Rect(7, 12, 4, 1, Palette.Brass[5])
        .Build("Last one", repeats: false);

    private static Picture PaintFavourStamp()
    {
        const int width = 148, height = 176, paper = 6, head = 42;
        var paint = new PictureBuilder(width, height, 11)
            .Fill(Palette.Bone[2] * 0.82f)
            .Grain(0.1f)
            .Rect(paper, paper, width - 2 * paper, height - 2 * paper, Color.Lerp(Palette.Iron[0], Palette.Brass[0], 0.45f))
            .Rect(paper + 3, paper + 3, width - 2 * paper - 6, head - 3, Color.Lerp(Palette.Iron[1], Palette.Brass[1], 0.4f))
            .Frame(paper, paper, width - 2 * paper, height - 2 * paper, Palette.Brass[1], Palette.Brass[1])
            .Frame(paper + 2, paper + 2, width - 2 * paper - 4, height - 2 * paper - 4, Palette.Brass[2], Palette.Brass[2])
            .Rect(paper + 3, paper + head, width - 2 * paper - 6, 1, Palette.Brass[2]);
        return paint.Each((x, y, color) => IsTornOut(x, y, width, height) ? Color.Clear : color.WithAlpha(1)).Build("Favour stamp", repeats: false);
    }

    /// <summary>Holes stand in one row on each edge, and the corners are holes too.</summary>
    private static bool IsTornOut(int x, int y, int width, int height)
    {
        var (toSide, toEnd) = (Math.Min(x, width - 1 - x), Math.Min(y, height - 1 - y));
        var (along, away) = toSide < toEnd ? (y - (height - 1) % StampHole / 2, toSide) : (x - (width - 1) % StampHole / 2, toEnd);
        var offset = Math.Abs((along % StampHole + StampHole) % StampHole - StampHole / 2f) - StampHole / 2f;
        return offset * offset + away * away < 7;
    }
}
