/*
 * Paints the signs, a poster and a school board, each on its first read, and keeps them. Most
 * signs start from Plate, which gives a framed ground but no finished picture, then add stencils,
 * rectangles or coins and end with Build. The poster differs: PosterPrint decides pixel by pixel
 * what is printed on the worn paper and gets the paper's colour to mix with or to leave alone.
 */
namespace Quarnvale;

/// <remarks>Lit plates and painted boards. They show drawings, so that they read in every language.</remarks>
public static partial class Textures
{
    /// <summary>
    /// The lambdas keep the list cheap to read, since no sign is painted until its own is called.
    /// Each name stands here and again in the sign's Build; change both.
    /// </summary>
    private static Recipe<Picture>[] SignRecipes =>
    [
        new("Coin sign", () => CoinSign),
        new("Crown sign", () => CrownSign),
        new("Skull screen", () => SkullScreen),
        new("Thrisk sign", () => ThriskSign),
        new("Exit sign", () => ExitSign),
        new("Scalpel sign", () => ScalpelSign),
        new("Poster", () => Poster),
        new("Slate", () => Slate),
    ];

    /// <summary>
    /// The coins stand 9 apart round column 16, the middle of 33, and their radius of 3.3 keeps
    /// them clear of each other and of the frame.
    /// </summary>
    public static Picture CoinSign => field ??= Plate(33, 11, Palette.Brass[0], Palette.Brass[3])
        .Coin(7, 5).Coin(16, 5).Coin(25, 5)
        .Build("Coin sign", repeats: false);

    /// <summary>For whoever has paid.</summary>
    public static Picture CrownSign => field ??= Plate(33, 11, Palette.Brass[1], Palette.Brass[5])
        .Stencil(10, 2, "abr", [Palette.Brass[4], Palette.Brass[5], Palette.Blood[3]],
            "b.....b.....b",
            "a..b..a..b..a",
            "aa.aa.a.aa.aa",
            "aaaaaaaaaaaaa",
            "aarraabbaarra",
            "aaaaaaaaaaaaa",
            "bbbbbbbbbbbbb")
        .Coin(5, 5).Coin(27, 5)
        .Build("Crown sign", repeats: false);

    /// <summary>For whoever hasn't.</summary>
    public static Picture SkullScreen => field ??= new PictureBuilder(44, 36)
        .Each((_, y, _) => Palette.Blood[0] * (y % 2 == 0 ? 1.2f : 0.6f))
        .Stencil(12, 5, "ab", [Palette.Blood[3], Palette.Blood[2]],
            ".....aaaaaaaaaa.....",
            "...aaaaaaaaaaaaaa...",
            "..aaaaaaaaaaaaaaaa..",
            ".aaaaaaaaaaaaaaaaab.",
            ".aaaaaaaaaaaaaaaaab.",
            "aaaaaaaaaaaaaaaaaabb",
            "aaaaaaaaaaaaaaaaaabb",
            "aaa.....aaaa.....abb",
            "aa.......aa.......bb",
            "aa.......aa.......bb",
            "aa.......aa.......bb",
            "aa.......aa.......bb",
            "aaa.....aaaa.....abb",
            ".aaaaaaaa..aaaaaabb.",
            "..aaaaaa....aaaabb..",
            "...aaaaa....aaabb...",
            "....aaaaaaaaaaab....",
            "....aaaaaaaaaaab....",
            "....aa.aa.aa.aab....",
            "....aa.aa.aa.aab....",
            "....aa.aa.aa.aab....",
            "....ab.ab.ab.abb....",
            ".....bbbbbbbbbb.....")
        .Build("Skull screen", repeats: false);

    /// <summary>Three narrow blades round one pale bud.</summary>
    public static Picture ThriskSign => field ??= Plate(16, 16, Palette.Water[0], Palette.Water[2])
        .Stencil(2, 2, "abc", [Palette.Water[3], Palette.Water[2], Palette.Bone[2]],
            "..aaa.......",
            ".aa.....aaa.",
            ".a...cc...aa",
            "aa..cccc...a",
            "ab.cccccc..a",
            "ab.cccccc.ba",
            ".bb.cccca.b.",
            ".abb.ccaa.b.",
            "..aabbaa.bb.",
            "...aabab.b..",
            "....aabbbb..",
            ".....abb....")
        .Build("Thrisk sign", repeats: false);

    public static Picture ExitSign => field ??= Plate(32, 12, Palette.Blood[0], Palette.Blood[2])
        .Stencil(5, 2, "a", [Palette.Blood[3]],
            "...aaaa.........aaaaaa",
            "...aaaa.....a...a....a",
            "....a.......aa..a....a",
            "..aaaaa..aaaaaa.a....a",
            "....a.......aa..a....a",
            "...a.a......a...a....a",
            "..a...a.........aaaaaa")
        .Build("Exit sign", repeats: false);

    /// <summary>
    /// The bars are 2 thick because 16 is even: only columns and rows 7 and 8 together lie in the
    /// middle, with 3 pixels free at each end.
    /// </summary>
    public static Picture ScalpelSign => field ??= Plate(16, 16, Palette.Blood[0], Palette.Blood[2])
        .Rect(7, 3, 2, 10, Palette.Bone[2]).Rect(3, 7, 10, 2, Palette.Bone[2])
        .Build("Scalpel sign", repeats: false);

    /// <summary>Old paper; the words come from the game.</summary>
    public static Picture Poster => field ??= new PictureBuilder(32, 48, 9)
        .Fill(Palette.Brass[0])
        .Mottle(Palette.Blood[0], 3, 0.8f)
        .Grain(0.12f)
        .Frame(1, 1, 30, 46, Palette.Brass[2], Palette.Brass[2])
        .Frame(3, 3, 26, 42, Palette.Brass[1], Palette.Brass[1])
        .Each(PosterPrint)
        .Build("Poster", repeats: false);

    /// <summary>Faint, for words may stand on it: the house's eye in rays.</summary>
    private static Color PosterPrint(int x, int y, Color paper)
    {
        // Measured from the middle of 32 by 48, which lies between pixels, so neither value is
        // ever 0 and the angle below is always defined.
        var (aside, up) = (x - 15.5f, y - 23.5f);
        // Keeps the print off both frames: the inner one runs along columns 3 and 28, and one line
        // of paper stays free beside it.
        if (x is < 5 or > 26 || y is < 5 or > 42)
            return paper;
        // Half the height of the open eye in this column: 6 in the middle, 0 at 9 pixels aside,
        // negative beyond. At 10.5 aside it is about -2.2, so even the gap of 1.5 is gone and rays
        // reach the middle row.
        var lid = 6 * (1 - aside * aside / 81);
        var distance = MathF.Sqrt(aside * aside + up * up);
        // Goes from the middle outwards, and the first match wins: pupil, iris, white, a gap of
        // bare paper, rays. The iris must come before the white, which would cover it. The angle
        // is cut into 16 sectors, and the even ones are tinted; adding 16 keeps the numbers
        // positive and leaves odd and even as they were. Pixel (16, 13) falls into sector 12 and
        // is tinted, its neighbour (15, 13) into 11 and stays paper.
        return distance < 1.6f ? Palette.Brass[0]
            : distance < 4 ? Palette.Brass[3] * 0.8f
            : MathF.Abs(up) < lid ? Palette.Brass[2] * 0.8f
            : MathF.Abs(up) < lid + 1.5f ? paper
            : (int)MathF.Floor(MathF.Atan2(up, aside) / MathF.Tau * 16 + 16) % 2 == 0 ? Color.Lerp(paper, Palette.Blood[1], 0.7f) : paper;
    }

    /// <summary>A school board, wiped with a dirty sleeve; chalk goes on top.</summary>
    public static Picture Slate => field ??= new PictureBuilder(58, 72, 23)
        .Fill(Palette.Iron[1])
        .Mottle(Palette.Enamel[0], 5, 0.8f)
        .Mottle(Palette.Iron[2], 3, 0.5f, layer: 1)
        .Streaks(Palette.Iron[3], 0.12f)
        .Grain(0.1f)
        .Build("Slate", repeats: false);

    /// <summary>
    /// Dark rim, lighter face, then a gleam of 2 by 2 that covers the centre and the pixels above
    /// and left of it. Returns the builder, so that coins can be chained.
    /// </summary>
    private static PictureBuilder Coin(this PictureBuilder paint, int x, int y) => paint
        .Disc(x, y, 3.3f, Palette.Brass[2]).Disc(x, y, 2.3f, Palette.Brass[4]).Rect(x - 1, y - 1, 2, 2, Palette.Brass[5]);

    /// <summary>
    /// The frame is drawn after the ground, which would fill it in. The caller adds the drawing and
    /// calls Build.
    /// </summary>
    private static PictureBuilder Plate(int width, int height, Color ground, Color frame) =>
        new PictureBuilder(width, height).Fill(ground).Frame(0, 0, width, height, frame, frame);
}
