/*
 * Paints the plate round a coin slot, 64 by 64 pixels, on the first read and keeps it. Each step
 * of the chain covers what came before, so the order is the drawing: ground and wear, frames and
 * rivets, the coin, the arrow, and last the slot, whose rectangles shrink from 52 by 15 to 42 by 5
 * and leave a rim each time.
 */
namespace Quarnvale;

/// <remarks>Single pieces of the room that are painted rather than built.</remarks>
public static partial class Textures
{
    /// <summary>
    /// A new list on each read, but it paints nothing: the lambda puts that off until somebody
    /// calls it. The name here is the one given to Build.
    /// </summary>
    private static Recipe<Picture>[] RoomRecipes =>
    [
        new("Coin mouth", () => CoinMouth),
    ];

    /// <summary>A coin slot as a coin sees it.</summary>
    public static Picture CoinMouth => field ??= new PictureBuilder(64, 64, 7)
        .Fill(Palette.Brass[3])
        .Mottle(Palette.Brass[2], 4, 0.8f)
        .Grain(0.1f)
        .Frame(0, 0, 64, 64, Palette.Brass[4], Palette.Brass[0])
        .Frame(2, 2, 60, 60, Palette.Brass[0], Palette.Brass[4])
        .Rivets(6, 6, 51, 0, 2, Palette.Brass[5], Palette.Brass[3], Palette.Brass[0])
        .Rivets(6, 57, 51, 0, 2, Palette.Brass[5], Palette.Brass[3], Palette.Brass[0])
        .Disc(32, 13, 8.4f, Palette.Brass[0]).Disc(32, 13, 7.3f, Palette.Brass[5]).Disc(32, 13, 5.4f, Palette.Brass[4])
        // The coin shows who is meant.
        .Stencil(28, 9, "ab", [Palette.Brass[0], Palette.Blood[2]],
            "..bbb..a",
            "..aaa.a.",
            ".aaaaa..",
            "a.aaa...",
            "..a.a...",
            ".a...a..",
            "a.....a.")
        .Stencil(25, 45, "a", [Palette.Brass[5]],
            ".......a.......",
            "......aaa......",
            ".....aaaaa.....",
            "....aaaaaaa....",
            "...aaaaaaaaa...",
            "......aaa......",
            "......aaa......",
            "......aaa......",
            "......aaa......")
        .Rect(6, 25, 52, 15, Palette.Brass[5]).Rect(7, 26, 50, 13, Palette.Brass[3])
        .Rect(9, 28, 46, 9, Palette.Blood[3]).Rect(10, 29, 44, 7, Palette.Blood[1]).Rect(11, 30, 42, 5, Palette.Iron[0])
        .Build("Coin mouth", repeats: false);
}
