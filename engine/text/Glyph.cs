namespace Quarnvale.Engine;

/// <summary>One letter of a <see cref="Font"/>, in the font's own pixels.</summary>
internal sealed class Glyph
{
    /// <summary>Rows from the top, each in whole bytes, the leftmost pixel in the highest bit.</summary>
    private readonly ReadOnlyMemory<byte> bits;
    private readonly int bytesPerRow;

    internal Glyph(char character, Font font, ReadOnlyMemory<byte> bits, int width)
    {
        (Character, Font, this.bits) = (character, font, bits);
        bytesPerRow = (width + 7) / 8;
        FindInk(width);
        Advance = width;
        if (character == ' ')
        {
            Advance = (font.IsProportional ? width * 3 / 4 : width) + 3 * font.LetterGap;
            return;
        }
        if (font.IsProportional && width <= font.LineHeight / 2 && HasInk && !char.IsAsciiDigit(character))
            (Offset, Advance) = (1 - InkLeft, Math.Min(width, InkRight - InkLeft + 2));
        Advance += font.LetterGap;
    }

    internal char Character { get; }

    internal Font Font { get; }

    internal bool HasInk => InkRight > 0;

    internal int InkLeft { get; private set; }

    internal int InkTop { get; private set; }

    /// <summary>The first column right of the ink.</summary>
    internal int InkRight { get; private set; }

    internal int InkBottom { get; private set; }

    /// <summary>From the pen to the left edge of the letter's cell.</summary>
    internal int Offset { get; }

    /// <summary>From the pen to the next letter's.</summary>
    internal int Advance { get; }

    internal bool IsSet(int x, int y) => (bits.Span[y * bytesPerRow + x / 8] & (0x80 >> (x & 7))) != 0;

    private void FindInk(int width)
    {
        var (left, top) = (width, Font.Rows);
        for (var y = 0; y < Font.Rows; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (!IsSet(x, y))
                    continue;
                (left, top) = (Math.Min(left, x), Math.Min(top, y));
                (InkRight, InkBottom) = (Math.Max(InkRight, x + 1), y + 1);
            }
        }
        if (HasInk)
            (InkLeft, InkTop) = (left, top);
    }
}
