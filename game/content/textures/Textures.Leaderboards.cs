/*
 * Paints the two pictures of the board. The portrait is layered: dark red ground, four frames, the
 * eye, and last the crown, for which PaintCrown is asked about each pixel and returns the old
 * colour outside its shape. The way back is a stencil of 12 rows with 14 characters, whose dots
 * stay clear.
 */
namespace Quarnvale;

/// <remarks>On the board of the best runs.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] LeaderboardRecipes =>
    [
        new("Crowned eye", () => CrownedEye),
        new("Way back", () => WayBack),
    ];

    /// <summary>The house has its portrait on every board of honour.</summary>
    public static Picture CrownedEye => field ??= new PictureBuilder(60, 60)
        .Fill(Palette.Blood[0])
        .Each(static (x, y, _) => Color.Lerp(Palette.Blood[1], Palette.Iron[0], Vector2.Distance(new(x, y), new(29.5f, 34)) / 34))
        .Frame(0, 0, 60, 60, Palette.Iron[0], Palette.Iron[0])
        .Frame(1, 1, 58, 58, Palette.Brass[5], Palette.Brass[2])
        .Frame(2, 2, 56, 56, Palette.Brass[3], Palette.Brass[1])
        .Frame(3, 3, 54, 54, Palette.Iron[0], Palette.Iron[0])
        .Eye(29.5f, 38, 23, 14, Palette.Bone[2], Palette.Brass[4])
        .Each(PaintCrown)
        .Build("Crowned eye", repeats: false);

    public static Picture WayBack => field ??= new PictureBuilder(14, 12)
        .Fill(Color.Clear)
        .Stencil(0, 0, "kw", [Palette.Iron[0], Palette.Iron[7]],
            "....kkk.......",
            "...kwwk.......",
            "..kwwk........",
            ".kwwwkkkkkkk..",
            "kwwwwwwwwwwwk.",
            ".kwwwkkkkkwwwk",
            "..kwwk...kkwwk",
            "...kwwk....kwk",
            "....kkk..kkwwk",
            ".......kkwwwk.",
            ".......kwwkk..",
            ".......kkk....")
        .Build("Way back", repeats: false);

    /// <summary>Three points on a band with a red stone.</summary>
    private static Color PaintCrown(int x, int y, Color old)
    {
        const int left = 17, right = 42, bottom = 25, band = 20;
        // Distance to the nearest of three points, at columns 17, 29.5 and 42.
        var toPoint = Math.Min(MathF.Abs(x - 29.5f), Math.Min(x - left, right - x));
        // The upper edge falls 1.5 rows per column from a point: row 8 at column 17, row 17 at
        // column 23.
        var top = 8 + 1.5f * toPoint;
        if (x < left || x > right || y > bottom || y < top)
            return old;
        // The outline is tested before the fillings, so it also cuts the band from the points at
        // row 20.
        if (x == left || x == right || y == bottom || y == band || y < top + 1.5f)
            return Palette.Iron[0];
        if (y > band)
            return x is 29 or 30 ? Palette.Blood[3] : Palette.Brass[3];
        return x % 12 < 6 ? Palette.Brass[5] : Palette.Brass[4];
    }
}
