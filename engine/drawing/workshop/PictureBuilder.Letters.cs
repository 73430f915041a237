namespace Quarnvale.Engine;

/// <summary>Painted signs: capitals, digits and a few marks, three pixels wide and five high.</summary>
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
}
