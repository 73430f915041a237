/*
 * Turns text into raised boxes. Letters looks up each character's grid of squares, Bars joins the
 * squares into long strips, and each strip becomes one box, which takes far fewer boxes than one
 * for each square.
 */
namespace Quarnvale;

/// <remarks>Raised letters and numbers, in squares like those of the screens.</remarks>
public static partial class CharmParts
{
    /// <summary>
    /// Bars walks every sign by these two numbers, so a sign needs exactly 15 squares; a shorter
    /// string would be read past its end.
    /// </summary>
    private const int GlyphWidth = 3;
    private const int GlyphHeight = 5;

    /// <summary>Rows from top to bottom. A new sign is a line here.</summary>
    private static readonly Dictionary<char, string> Glyphs = new()
    {
        ['0'] = "###" + "#.#" + "#.#" + "#.#" + "###",
        ['1'] = ".#." + "##." + ".#." + ".#." + "###",
        ['2'] = "###" + "..#" + "###" + "#.." + "###",
        ['3'] = "###" + "..#" + "###" + "..#" + "###",
        ['4'] = "#.#" + "#.#" + "###" + "..#" + "..#",
        ['5'] = "###" + "#.." + "###" + "..#" + "###",
        ['6'] = "###" + "#.." + "###" + "#.#" + "###",
        ['7'] = "###" + "..#" + "..#" + ".#." + ".#.",
        ['8'] = "###" + "#.#" + "###" + "#.#" + "###",
        ['9'] = "###" + "#.#" + "###" + "..#" + "###",
        ['A'] = "###" + "#.#" + "###" + "#.#" + "#.#",
        ['B'] = "##." + "#.#" + "##." + "#.#" + "##.",
        ['C'] = "###" + "#.." + "#.." + "#.." + "###",
        ['+'] = "..." + ".#." + "###" + ".#." + "...",
        ['-'] = "..." + "..." + "###" + "..." + "...",
        ['?'] = "###" + "..#" + ".##" + "..." + ".#.",
        ['!'] = ".#." + ".#." + ".#." + "..." + ".#.",
    };

    /// <summary>In the present colour; <paramref name="middle"/> is the middle of the whole word.</summary>
    public static MeshBuilder Letters(this MeshBuilder mesh, string text, Vector3 middle, float height, float thickness = 0.05f)
    {
        var square = height / GlyphHeight;
        // A sign takes 3 squares and a gap of 1, with no gap after the last: two signs are 7 wide
        // and begin at -3.5. Empty text adds nothing; a character without a sign throws.
        var left = -((GlyphWidth + 1) * text.Length - 1) / 2f;
        for (var i = 0; i < text.Length; i++)
            foreach (var (column, row, width, rows) in Bars(Glyphs[text[i]]))
            {
                // Rows count downwards but y goes up, hence the subtraction. A lone '-' has its
                // bar in row 2: x is -1.5 + 1.5 = 0 and y is 2.5 - 2 - 0.5 = 0, the very middle.
                var place = new Vector3(left + i * (GlyphWidth + 1) + column + width / 2f, GlyphHeight / 2f - row - rows / 2f, 0) * square;
                mesh.Box(middle + place, new(width * square, rows * square, thickness));
            }
        return mesh;
    }

    /// <summary>As few bars as cover a sign, the longest first.</summary>
    private static IEnumerable<(int Column, int Row, int Width, int Rows)> Bars(string glyph)
    {
        var isLeft = glyph.Select(square => square == '#').ToArray();
        // While a square is left, the search finds a bar of at least 1 and clears it, so the loop
        // ends.
        while (isLeft.Contains(true))
        {
            var best = (Column: 0, Row: 0, Width: 0, Rows: 0);
            for (var i = 0; i < isLeft.Length; i++)
            {
                var (column, row) = (i % GlyphWidth, i / GlyphWidth);
                var (width, rows) = (0, 0);
                while (column + width < GlyphWidth && isLeft[i + width])
                    width++;
                while (row + rows < GlyphHeight && isLeft[i + rows * GlyphWidth])
                    rows++;
                // On equal lengths the earlier square wins, and a lying bar wins over an upright
                // one. '7' gives its top row first, then two upright bars of 2.
                if (Math.Max(width, rows) > Math.Max(best.Width, best.Rows))
                    best = rows > width ? (column, row, 1, rows) : (column, row, width, 1);
            }
            // Cleared squares can't be taken again, so bars never overlap. For an upright bar the
            // width is 1, and i steps down the rows.
            for (var i = 0; i < best.Width * best.Rows; i++)
                isLeft[(best.Row + i / best.Width) * GlyphWidth + best.Column + i % best.Width] = false;
            yield return best;
        }
    }
}
