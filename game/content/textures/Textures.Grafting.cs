/*
 * Paints the signs of the grafting machine, each on first read and once only. The arrow is
 * computed per pixel, the button is built from frames, the heart trace is drawn as strokes through
 * a list of points, and the help pictures come from rows of text that HelpPicture turns into
 * pixels. The three help pictures share one array, so reading any of them paints all three.
 */
namespace Quarnvale;

/// <remarks>On the grafting machine's screen. White, for the screen gives them their colours.</remarks>
public static partial class Textures
{
    /// <summary>
    /// The last three names have to match the order of the pictures in GraftHelp, because they are
    /// found by index.
    /// </summary>
    private static Recipe<Picture>[] GraftingRecipes =>
    [
        new("Graft arrow", () => GraftArrow),
        new("Graft button", () => GraftButton),
        new("Heart trace", () => HeartTrace),
        new("Graft help: ingredients", () => GraftHelp[0]),
        new("Graft help: strip", () => GraftHelp[1]),
        new("Graft help: newborn", () => GraftHelp[2]),
    ];

    /// <summary>
    /// The two distances add up to a triangle pointing right: column 0 is white in all 16 rows,
    /// column 6 only in rows 7 and 8, and column 7 stays clear.
    /// </summary>
    public static Picture GraftArrow => field ??= new PictureBuilder(8, 16)
        .Each(static (x, y, _) => x / 7f + Math.Abs(y - 7.5f) / 7.5f <= 1.05f ? Color.White : Color.Clear)
        .Build("Graft arrow", repeats: false);

    /// <summary>Dark inside, so that letters of any colour stand out.</summary>
    public static Picture GraftButton => field ??= new PictureBuilder(12, 12)
        .Fill(Color.White * 0.16f)
        .Frame(0, 0, 12, 12, Color.White, Color.White)
        .Frame(2, 2, 8, 8, Color.White * 0.4f, Color.White * 0.4f)
        .Build("Graft button", repeats: false);

    /// <summary>One beat.</summary>
    public static Picture HeartTrace => field ??= PaintHeartTrace();

    /// <summary>Two charms in their drawers, the strip that one turns, and what comes out.</summary>
    public static Picture[] GraftHelp => field ??=
    [
        HelpPicture("ingredients",
            "................................",
            ".##############################.",
            ".#............................#.",
            ".#.....##.............++......#.",
            ".#....#..#...........++++.....#.",
            ".#...######.........++++++....#.",
            ".#...######..........++++.....#.",
            ".#....####............++......#.",
            ".############..############...#.",
            ".#..........#..#..........#...#.",
            ".#....##....#..#....##....#...#.",
            ".#..........#..#..........#...#.",
            ".############..############...#.",
            ".#............................#.",
            ".##############################.",
            "................................"),
        HelpPicture("strip",
            "................................",
            ".#.#.#.#.#.#.#.#.#.#.#.#.#.#.#..",
            "................................",
            "..........############..........",
            "...--.....#..........#.....--...",
            "..----....#....++....#....----..",
            "..----..#.#...++++...#.#..----..",
            "...--..##.#..++++++..#.##..--...",
            "...--..##.#..++++++..#.##..--...",
            "..----..#.#...++++...#.#..----..",
            "..----....#....++....#....----..",
            "...--.....#..........#.....--...",
            "..........############..........",
            "................................",
            ".#.#.#.#.#.#.#.#.#.#.#.#.#.#.#..",
            "................................"),
        HelpPicture("newborn",
            "...............##...............",
            ".......#.......##.......#.......",
            "........#..............#........",
            ".........#....++++....#.........",
            "............++++++++............",
            "...........+++####+++...........",
            "..........+++######+++..........",
            "..####....++##.##.##++....####..",
            "..####....++########++....####..",
            "..........+++##..##+++..........",
            "...........+++####+++...........",
            "............++++++++............",
            ".........#....++++....#.........",
            "........#..............#........",
            ".......#.......##.......#.......",
            "...............##..............."),
    ];

    /// <summary>
    /// Each letter of the key takes the colour at its own place: # white, + brass, - faint white. A
    /// dot is not in the key and leaves the picture clear. The rows have to be 16 strings of 32
    /// characters to fill the picture.
    /// </summary>
    private static Picture HelpPicture(string name, params ReadOnlySpan<string> rows) => new PictureBuilder(32, 16)
        .Fill(Color.Clear)
        .Stencil(0, 0, "#+-", [Color.White, Palette.Brass[4], Color.White * 0.45f], rows)
        .Build($"Graft help: {name}", repeats: false);

    private static Picture PaintHeartTrace()
    {
        const int size = 96;
        // Y grows downwards, so 8 is the high peak and 84 the dip below the resting line at 48.
        // The list starts and ends on that line at the picture's edges, so beats laid side by side
        // join.
        ReadOnlySpan<(float X, float Y)> beat =
            [(0, 48), (24, 48), (30, 42), (36, 48), (42, 48), (46, 56), (52, 8), (58, 84), (63, 48), (70, 48), (77, 39), (84, 48), (95, 48)];
        var paint = new PictureBuilder(size, size).Fill(Color.Clear);
        // Starts at 1 because each stroke runs from the point before; 13 points give 12 strokes.
        // The second pass lies one pixel lower, which thickens flat strokes more than steep ones.
        for (var i = 1; i < beat.Length; i++)
            for (var thickness = 0; thickness < 2; thickness++)
                paint.Line(beat[i - 1].X, beat[i - 1].Y + thickness, beat[i].X, beat[i].Y + thickness, Color.White);
        return paint.Build("Heart trace", repeats: false);
    }
}
