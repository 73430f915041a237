/*
 * Brushes for the favour tiles, chained on a PictureBuilder: each paints and hands the same tile
 * back. Tile comes first and lays the ground, asking a function such as IronTile for the colour of
 * each inner pixel; drawings and symbols follow, and later ones cover earlier ones. TakeHalf and
 * Beam tint what is already there, so their place in the chain changes the result. Several
 * numbers, such as the middle at 15.5, fit a tile of 32 pixels and don't follow Size.
 */
using static Quarnvale.FavourDrawings;
using Pattern = Quarnvale.PatternScript.Kind;

namespace Quarnvale;

/// <remarks>The kit: what several pictures are put together from.</remarks>
public static partial class FavourSprites
{
    private static readonly Color Outline = Palette.Iron[0];

    /// <summary>The crack through the evil caller's tiles: how far right it is in every fourth row.</summary>
    private static readonly int[] Crack = [20, 17, 19, 15, 18, 14, 16, 12];

    private static Color IronTile(int x, int y) => IsFrame(x, y) ? Palette.Brass[3] : y < 16 ? Palette.Iron[2] : Palette.Iron[1];

    private static Color CrackedTile(int x, int y)
    {
        var crack = CrackAt(y);
        // Asked before the frame, so that the crack splits the frame too.
        if (x == crack)
            return Outline;
        return IsFrame(x, y) ? Palette.Blood[3] : x == crack + 1 ? Palette.Blood[2] : x < crack ? Palette.Blood[1] : Palette.Blood[0];
    }

    private static Color RayedTile(int x, int y)
    {
        // Adding 1 turns the angle's -0.5 to 0.5 turns into 0.5 to 1.5, so the ray number is never
        // negative and its remainder is 0 or 1. An even 24 keeps the colours alternating across
        // the seam.
        var ray = (int)MathF.Floor((MathF.Atan2(y - 15.5f, x - 15.5f) / MathF.Tau + 1) * 24);
        return IsFrame(x, y) ? Palette.Brass[5] : ray % 2 == 0 ? Palette.Brass[3] : Palette.Brass[2];
    }

    /// <summary>
    /// One pixel in from the edge, since Tile keeps the outermost ring for the outline.
    /// </summary>
    private static bool IsFrame(int x, int y) => x is 1 or Size - 2 || y is 1 or Size - 2;

    private static int CrackAt(int y)
    {
        // Slides between neighbouring entries in whole pixels: rows 0 to 4 give 20, 20, 19, 18,
        // 17. The last four rows stay at 12, and a y of 32 would run off the array.
        var (from, to) = (Crack[y / 4], Crack[Math.Min(y / 4 + 1, Crack.Length - 1)]);
        return from + (to - from) * (y % 4) / 4;
    }

    private static PictureBuilder Tile(this PictureBuilder tile, Func<int, int, Color> ground) => tile.Each((x, y, old) =>
    {
        var (fromSide, fromEdge) = (Math.Min(x, Size - 1 - x), Math.Min(y, Size - 1 - y));
        // Rounds the corners: three pixels at each keep what they had, and those with a sum of 2
        // carry the outline around.
        if (fromSide + fromEdge < 2)
            return old;
        return fromSide == 0 || fromEdge == 0 || fromSide + fromEdge == 2 ? Outline : ground(x, y);
    });

    private static PictureBuilder Draw(this PictureBuilder tile, int x, int y, string[] drawing) =>
        tile.Stencil(x, y, Inks.Signs, Inks.Colors, drawing);

    private static PictureBuilder Symbol(this PictureBuilder tile, string icon, int x, int y) => tile.Draw(x, y, Textures.SlotIconDrawing(icon));

    /// <summary>The same in the dark.</summary>
    private static PictureBuilder Shade(this PictureBuilder tile, string icon, int x, int y, float light) =>
        tile.Stencil(x, y, Inks.Signs, Array.ConvertAll(Inks.Colors, ink => (ink * light).WithAlpha(1)), Textures.SlotIconDrawing(icon));

    /// <summary>
    /// The dark copy goes first, so the bright one covers it.
    /// </summary>
    private static PictureBuilder Doubled(this PictureBuilder tile, string icon, int x, int y) =>
        tile.Shade(icon, x + 4, y - 3, 0.5f).Symbol(icon, x, y);

    /// <summary>Half of it is left; the other one is grey.</summary>
    private static PictureBuilder Sawn(this PictureBuilder tile, string icon, int x, int y)
    {
        var rows = Textures.SlotIconDrawing(icon);
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
            {
                var ink = Inks.Signs.IndexOf(rows[row][column]);
                // The teeth of the saw: the cut runs 7, 8, 8, 7 and repeats.
                var cut = row % 4 is 1 or 2 ? 8 : 7;
                if (ink >= 0)
                    tile[x + column, y + row] = column < cut ? Inks.Colors[ink] : column == cut ? Palette.Iron[7] : ink == 0 ? Outline : Palette.Iron[3];
            }
        return tile;
    }

    /// <summary>
    /// Follows the same CrackAt as CrackedTile, so the shadow begins right beside the crack.
    /// Outline, frame and transparent corners are spared.
    /// </summary>
    private static PictureBuilder TakeHalf(this PictureBuilder tile) => tile.Each((x, y, old) =>
        x > CrackAt(y) && !IsFrame(x, y) && x < Size - 1 && old.A > 0 ? Color.Lerp(old, Palette.Blood[0], 0.85f) : old);

    /// <summary>The machine's cells with those of a pattern lit.</summary>
    private static PictureBuilder Grid(this PictureBuilder tile, int x, int y, Pattern pattern, int cell = 5)
    {
        tile.Rect(x, y, 5 * cell + 1, 3 * cell + 1, Outline);
        var mask = PatternScript.GetPatternMask(pattern, false);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 5; column++)
            {
                // The added 1 steps over the grid line; with cells of 5, each light is 4 by 4 and
                // the whole grid 26 by 16.
                var (left, top) = (x + column * cell + 1, y + row * cell + 1);
                if (mask[row][column])
                    tile.Rect(left, top, cell - 1, cell - 1, Palette.Brass[4]).Rect(left, top, cell - 1, 1, Palette.Brass[5]);
                else
                    tile.Rect(left, top, cell - 1, cell - 1, Palette.Iron[3]);
            }
        return tile;
    }

    private static PictureBuilder Charm(this PictureBuilder tile, int x, int y) => tile.Draw(x, y, CharmOutline);

    /// <summary>The sign that a modified charm wears, in the colour of its modifier.</summary>
    private static PictureBuilder Badge(this PictureBuilder tile, Color color, string[] sign)
    {
        // The centre of a 12-pixel sign placed at 16: 16 + 11 / 2.
        const float middle = 21.5f;
        return tile.Disc(middle, middle, 8.4f, Outline).Disc(middle, middle, 7.4f, color)
            .Stencil(16, 16, "kw", [Outline, Palette.Iron[7]], sign);
    }

    private static PictureBuilder Ticket(this PictureBuilder tile, int x, int y) => tile.Symbol("ThriskTicketSaturated", x, y - 2);

    private static PictureBuilder FiveTickets(this PictureBuilder tile)
    {
        // Counts down so that the lowest, leftmost ticket is painted last and lies on top.
        for (var i = 4; i >= 0; i--)
            tile.Ticket(2 + 3 * i, 17 - 4 * i + 1);
        return tile;
    }

    private static PictureBuilder FreePlace(this PictureBuilder tile) => tile.Draw(8, 5, DashedOutline).Draw(12, 13, Plus);

    private static PictureBuilder Sparkle(this PictureBuilder tile, int x, int y) => tile
        .Rect(x - 2, y, 5, 1, Palette.Brass[5]).Rect(x, y - 2, 1, 5, Palette.Brass[5]).Rect(x, y, 1, 1, Palette.Iron[7]);

    /// <summary>
    /// Widens downwards, from 12 pixels in row 2 to 26 in row 29.
    /// </summary>
    private static PictureBuilder Beam(this PictureBuilder tile) => tile.Each((x, y, old) =>
        y is > 1 and < Size - 2 && Math.Abs(x - 15.5f) < 5 + y * 0.28f ? Color.Lerp(old, Palette.Brass[5], 0.75f) : old);

    /// <summary>One cell is lit, and it comes back.</summary>
    private static PictureBuilder Echo(this PictureBuilder tile) => tile.Each(static (x, y, old) =>
    {
        var distance = (int)MathF.Sqrt((x - 5) * (x - 5) + (y - 26) * (y - 26));
        if (x < 5 || y > 26 || distance is < 9 or > 23)
            return old;
        // Makes two arcs: distances 9 to 14 and 17 to 22 have outlines at both ends and brass
        // between; 15, 16 and 23 keep the ground.
        return (distance % 8) switch
        {
            1 or 6 => Outline,
            0 or 7 => old,
            _ => distance < 16 ? Palette.Brass[5] : Palette.Brass[4],
        };
    }).Rect(4, 20, 8, 8, Outline).Rect(5, 21, 6, 6, Palette.Iron[7]);
}
