/*
 * Paints the title from a grid of marks, and the shades that lie behind title and pause menu.
 * PaintTitle asks for each pixel whether it is in a letter or close to one, and picks the colour
 * from that, from its neighbours and from the water line. IsTitle turns a pixel into a place in
 * the grid, and IsNearTitle widens the letters by asking it for the pixels around. All three take
 * pixels of the finished picture, margin included.
 */
namespace Quarnvale;

/// <remarks>The game's name: stout brass letters that stand in water to the hips.</remarks>
public static partial class Textures
{
    private const int TitleStroke = 4;
    private const int TitleEdge = 3;
    /// <summary>
    /// A pixel row of the finished picture: 6 of margin and 9 marks of 4, so the water starts at
    /// the top of the tenth row of marks. It must move along if stroke or edge change.
    /// </summary>
    private const int WaterLine = 42;

    /// <summary>
    /// The first row sets the picture's width, so a longer row would be cut off at the right.
    /// </summary>
    private static readonly string[] TitleRows =
    [
        "..#####....##.....##.....###.....#######....##.....##..##.....##.....###.....##........########",
        ".#######...##.....##....#####....########...###....##..##.....##....#####....##........########",
        "###...###..##.....##....#####....##....###..####...##..##.....##....#####....##........##......",
        "##.....##..##.....##...###.###...##.....##..####...##..###...###...###.###...##........##......",
        "##.....##..##.....##...##...##...##.....##..##.##..##...##...##....##...##...##........##......",
        "##.....##..##.....##..###...###..##....###..##.##..##...##...##...###...###..##........#######.",
        "##.....##..##.....##..##.....##..########...##..##.##...###.###...##.....##..##........#######.",
        "##..##.##..##.....##..#########..#######....##..##.##....##.##....#########..##........##......",
        "##..#####..##.....##..#########..##..###....##...####....##.##....#########..##........##......",
        "###..###...###...###..##.....##..##...###...##...####....#####....##.....##..##........##......",
        ".#######....#######...##.....##..##....###..##....###.....###.....##.....##..########..########",
        "..###.###....#####....##.....##..##.....##..##.....##......#......##.....##..########..########",
    ];

    private static Recipe<Picture>[] TitleRecipes => [new("Title", () => Title), new("Title shade", () => TitleShade), new("Pause shade", () => PauseShade)];

    /// <summary>Dusk above and below, so that name and prompt stand out from the room.</summary>
    public static Picture TitleShade => field ??= new PictureBuilder(2, 180)
        .Each((x, y, _) => Palette.Iron[0].WithAlpha(0.85f * MathF.Pow(Math.Abs(y - 100) / 100f, 1.5f)))
        .Build("Title shade", repeats: false);

    /// <summary>Dark behind the pause menu at the left, and clearer towards the drawer.</summary>
    public static Picture PauseShade => field ??= new PictureBuilder(64, 2)
        .Each(static (x, _, _) => Color.White.WithAlpha(1 - 0.8f * Math.Clamp((x - 24) / 16f, 0, 1)))
        .Build("Pause shade", repeats: false);

    public static Picture Title => field ??= new PictureBuilder(
            TitleRows[0].Length * TitleStroke + 4 * TitleEdge, TitleRows.Length * TitleStroke + 4 * TitleEdge)
        .Each(PaintTitle)
        .Build("Title", repeats: false);

    private static Color PaintTitle(int x, int y, Color old)
    {
        var isSunk = y > WaterLine;
        // Under water the letters waver.
        var shift = isSunk ? (int)MathF.Round(1.2f * MathF.Sin(y * 0.9f)) : 0;
        // The same shift goes into each question below, so outline, light and shade waver together
        // with their letter.
        if (!IsNearTitle(x - shift, y))
            return Color.Clear;
        var isLetter = IsTitle(x - shift, y);
        if (y == WaterLine)
            return isLetter ? Palette.Iron[7] : Palette.Water[3];
        if (!isLetter)
            return isSunk ? Palette.Water[0] : Palette.Iron[0];

        // Light falls from the upper left: a pixel is lit if the one above or to the left is
        // outside the letter. Lit is tested before shaded, so it wins where a pixel is both.
        var isLit = !IsTitle(x - shift, y - 1) || !IsTitle(x - shift - 1, y);
        var isShaded = !IsTitle(x - shift, y + 1) || !IsTitle(x - shift + 1, y);
        if (isSunk)
            return isLit ? Palette.Water[3] : isShaded || y % 5 == 0 ? Palette.Water[1] : Palette.Water[2];
        if (isLit)
            return Palette.Brass[5];
        if (isShaded)
            return Palette.Brass[2];
        // Row 22 alternates between the two colours, column by column, to soften the change.
        return y + x % 2 < WaterLine / 2 + 2 ? Palette.Brass[4] : Palette.Brass[3];
    }

    /// <summary>Part of a letter, whose outer corners are knocked off.</summary>
    private static bool IsTitle(int x, int y)
    {
        (x, y) = (x - 2 * TitleEdge, y - 2 * TitleEdge);
        // Division rounds towards zero, so -1 would land in column 0 and thicken the letters; the
        // margin has to be ruled out first.
        if (x < 0 || y < 0)
            return false;
        var ((column, sideways), (row, upwards)) = (Math.DivRem(x, TitleStroke), Math.DivRem(y, TitleStroke));
        // A pixel in the corner of its mark counts only if the mark beside it or the one above or
        // below, on that corner's side, is filled too. A mark standing alone would lose all four
        // corners.
        return Has(column, row)
            && (!IsEnd(sideways, out var aside) || !IsEnd(upwards, out var above) || Has(column + aside, row) || Has(column, row + above));

        static bool IsEnd(int place, out int outwards) => (outwards = place == 0 ? -1 : place == TitleStroke - 1 ? 1 : 0) != 0;

        // As unsigned numbers, negative places become huge, so one comparison covers both ends.
        // Corners ask for row or column -1.
        static bool Has(int column, int row) =>
            (uint)row < TitleRows.Length && (uint)column < TitleRows[row].Length && TitleRows[row][column] == '#';
    }

    /// <summary>
    /// Looks at a square of five by five without its four corners, which gives an outline two
    /// pixels wide with rounded corners.
    /// </summary>
    private static bool IsNearTitle(int x, int y)
    {
        for (var dy = -2; dy <= 2; dy++)
            for (var dx = -2; dx <= 2; dx++)
                if (Math.Abs(dx) + Math.Abs(dy) < 4 && IsTitle(x + dx, y + dy))
                    return true;
        return false;
    }
}
