namespace Quarnvale.Engine;

/// <remarks>Painted signs, in the letters of a font or in tiny ones: capitals, digits and a few marks, three pixels wide and five high.</remarks>
public sealed partial class PictureBuilder
{
    private const string Signs = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789!?.-$%";

    // Five rows of three bits each, the upper left pixel highest.
    private static readonly ushort[] Shapes =
    [
        0b010_101_111_101_101, 0b110_101_110_101_110, 0b011_100_100_100_011, 0b110_101_101_101_110, 0b111_100_110_100_111,
        0b111_100_110_100_100, 0b011_100_101_101_011, 0b101_101_111_101_101, 0b111_010_010_010_111, 0b001_001_001_101_010,
        0b101_101_110_101_101, 0b100_100_100_100_111, 0b101_111_111_101_101, 0b110_101_101_101_101, 0b010_101_101_101_010,
        0b110_101_110_100_100, 0b010_101_101_111_011, 0b110_101_110_101_101, 0b011_100_010_001_110, 0b111_010_010_010_010,
        0b101_101_101_101_111, 0b101_101_101_101_010, 0b101_101_111_111_101, 0b101_101_010_101_101, 0b101_101_010_010_010,
        0b111_001_010_100_111, 0b111_101_101_101_111, 0b010_110_010_010_111, 0b110_001_010_100_111, 0b110_001_010_001_110,
        0b101_101_111_001_001, 0b111_100_110_001_110, 0b011_100_111_101_111, 0b111_001_010_010_010, 0b111_101_111_101_111,
        0b111_101_111_001_110, 0b010_010_010_000_010, 0b110_001_010_000_010, 0b000_000_000_000_010, 0b000_000_111_000_000,
        0b011_110_111_011_110, 0b101_001_010_100_101,
    ];

    /// <summary>Writes from the upper left corner on; each pixel is <paramref name="size"/> large.</summary>
    public PictureBuilder Letters(string text, int left, int top, Color color, int size = 1)
    {
        foreach (var letter in text)
        {
            var sign = Signs.IndexOf(letter);
            for (var bit = 0; sign >= 0 && bit < 15; bit++)
                if ((Shapes[sign] >> (14 - bit) & 1) != 0)
                    Rect(left + bit % 3 * size, top + bit / 3 * size, size, size, color);
            left += 4 * size;
        }
        return this;
    }

    /// <summary>Writes with a font, letter close to letter; <paramref name="bottom"/> is the row on which they stand.</summary>
    public PictureBuilder Letters(Font font, string text, int left, int bottom, Color color)
    {
        foreach (var letter in text)
        {
            var glyph = font.Find(letter);
            for (var y = glyph.InkTop; y < glyph.InkBottom; y++)
                for (var x = glyph.InkLeft; x < glyph.InkRight; x++)
                    if (glyph.IsSet(x, y))
                        this[left + x - glyph.InkLeft, bottom + 1 + y - glyph.Font.Ascent] = color;
            left += InkWidth(glyph) + 1;
        }
        return this;
    }

    /// <summary>Of a text written with <see cref="Letters(Font, string, int, int, Color)"/>.</summary>
    public static int WidthOf(Font font, string text) => text.Sum(letter => InkWidth(font.Find(letter)) + 1) - 1;

    private static int InkWidth(Glyph glyph) => glyph.HasInk ? glyph.InkRight - glyph.InkLeft : 2;
}
