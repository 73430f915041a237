namespace Quarnvale.Engine;

/// <summary>One letter of a <see cref="Font"/>, in the font's own pixels.</summary>
internal sealed class Glyph
{
    /// <summary>From the top; the leftmost pixel is the highest bit.</summary>
    private readonly uint[] rows;

    internal Glyph(char character, Font font, uint[] rows, int width)
    {
        (Character, Font, this.rows) = (character, font, rows);
        FindInk();
        Advance = width;
        if (character == ' ')
        {
            Advance = (font.IsProportional ? width * 3 / 4 : width) + 2 * font.LetterGap;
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

    internal bool IsSet(int x, int y) => (rows[y] & (0x80000000 >> x)) != 0;

    private void FindInk()
    {
        var ink = 0u;
        for (var y = 0; y < rows.Length; y++)
        {
            if (rows[y] == 0)
                continue;
            if (ink == 0)
                InkTop = y;
            ink |= rows[y];
            InkBottom = y + 1;
        }
        if (ink != 0)
            (InkLeft, InkRight) = (BitOperations.LeadingZeroCount(ink), 32 - BitOperations.TrailingZeroCount(ink));
    }
}
