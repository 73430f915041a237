/*
 * Paints a still of a slot machine's window, 80 by 54 pixels, on the first read and hands out the
 * same picture afterwards. PaintReels lays five pale strips on a brass ground, stamps three
 * drawings on each, and shades last, so that strips and drawings darken together. The drawings are
 * picked by arithmetic, not by chance.
 */
namespace Quarnvale;

/// <summary>The slot machine at rest: five reels that stopped on nothing in particular.</summary>
public static partial class Textures
{
    private const int Cell = 16;

    /// <summary>
    /// Stands in the order of the key that PaintReels gives to Stencil: w is Iron[7], and B, the
    /// last letter, is Water[2]. A colour and its letter must move together.
    /// </summary>
    private static readonly Color[] Ink =
        [Palette.Iron[0], Palette.Iron[7], Palette.Blood[3], Palette.Blood[2], Palette.Brass[4], Palette.Brass[5], Palette.Enamel[4], Palette.Enamel[3], Palette.Water[3], Palette.Water[2]];

    private static readonly string[][] Symbols =
    [
        ["............", "......yyy...", "....yyYYyyy.", "...yYYyyyyy.", "..yYYyyyyyy.", "..yYyyyyyyy.", "..yyyyyyyyy.", "..yyyyyyyy..", "...yyyyyy...", "..yyyy......", "............"],
        [".......gg...", "......g.gG..", ".....g..g...", "....g...g...", "...g....g...", "..rrr..g....", ".rwrrr.rrr..", ".rrrrrrwrrr.", ".rrrrRrrrrr.", "..rRR.rrrrR.", ".......rRR.."],
        ["...gg..gg...", "..gggggggg..", "..gggggggg..", "...gggggg...", ".gg.gggg.gg.", "ggggGggGgggg", "gggggGGggggg", ".gg..GG..gg.", ".....GG.....", "....GG......", "....G......."],
        [".....yy.....", "....yyyy....", "...yYyyyy...", "...yYyyyy...", "...yYyyyy...", "..yYyyyyyy..", "..yYyyyyyy..", ".yyyyyyyyyy.", ".yyyyyyyyyy.", ".....rr.....", ".....rr....."],
        ["............", "..bbbbbbbb..", ".bwwbbbbbBb.", "bwwbbbbbbBBb", "bbbbbbbbbBBb", ".bBbbbbbBBb.", "..bBbbbBBb..", "...bBbBBb...", "....bBBb....", ".....bb.....", "............"],
        [".rrrrrrrrrr.", ".rwwwwwwwrr.", ".rrrrrrrrrr.", ".......rrR..", "......rrR...", ".....rrR....", "....rrrR....", "....rrR.....", "...rrrR.....", "...rrrR.....", "...RRRR....."],
    ];

    public static Picture Reels => field ??= PaintReels();

    private static Picture PaintReels()
    {
        var paint = new PictureBuilder(Cell * 5, Cell * 3 + 6).Fill(Palette.Brass[0]);
        // On reel 2 the sum starts at 8 + 0 + 1 = 9, and 9 % 6 picks drawing 3; the lines below it
        // get 5 and 1.
        for (var reel = 0; reel < 5; reel++)
        {
            paint.Rect(reel * Cell + 1, 0, Cell - 2, paint.Height, Palette.Bone[2]);
            for (var line = 0; line < 3; line++)
                paint.Stencil(reel * Cell + 2, line * Cell + 6, "_wrRyYgGbB", Ink, Symbols[(reel * 4 + line * 2 + reel / 2) % Symbols.Length]);
        }
        // The drums are round and lit from the middle.
        return paint.Each((x, y, old) =>
        {
            // Both run from nearly -1 to nearly 1 with 0 in the middle, the column anew for each
            // reel. The divisor must equal the height given to the builder. Row 0 keeps about 28
            // percent of its light in the middle of a reel.
            var (column, height) = ((x % Cell + 0.5f) / Cell * 2 - 1, (y + 0.5f) / (Cell * 3 + 6) * 2 - 1);
            return old * ((1 - height * height * 0.75f) * (1 - column * column * 0.25f) * (y % 2 == 0 ? 1 : 0.86f)) * Color.Lerp(Color.White, Palette.Brass[5], 0.6f);
        }).Build("Reels", repeats: false);
    }
}
