using System.Buffers.Binary;

namespace Quarnvale.Engine;

/// <summary>
/// A pixel font: letters as they were drawn, sharp wherever <see cref="LineHeight"/> or a whole multiple of it is shown on as
/// many pixels.
/// </summary>
/// <remarks>The file is described in game/content/fonts/make.py. Only letters in use are ever looked at.</remarks>
public sealed class Font
{
    private const int HeaderLength = 9;
    private const int RangeLength = 5;
    private const char HollowBox = '\u25A1';

    private readonly Stream file;
    private readonly Range[] ranges;
    private readonly Dictionary<char, Glyph> glyphs = [];

    /// <param name="file">Stays open: letters are read one by one, when they are first used.</param>
    public Font(string name, Stream file)
    {
        (Name, this.file) = (name, file);
        Span<byte> header = stackalloc byte[HeaderLength];
        file.ReadExactly(header);
        if (!header[..4].SequenceEqual("PXF1"u8))
            throw new InvalidDataException($"{name} is no font file.");
        (Rows, Ascent, LineHeight) = (header[4], header[5], header[6]);
        ranges = new Range[BinaryPrimitives.ReadUInt16LittleEndian(header[7..])];
        var entries = new byte[ranges.Length * RangeLength];
        file.ReadExactly(entries);
        var offset = HeaderLength + entries.Length;
        for (var i = 0; i < ranges.Length; i++)
        {
            var entry = entries.AsSpan(i * RangeLength, RangeLength);
            var first = BinaryPrimitives.ReadUInt16LittleEndian(entry);
            var count = BinaryPrimitives.ReadUInt16LittleEndian(entry[2..]);
            ranges[i] = new(first, count, Width: entry[4], offset);
            offset += count * BytesPerLetter(entry[4]);
        }
    }

    /// <summary>What labels without a font of their own use; the game sets it when it opens.</summary>
    public static Font? Default { get; set; }

    public string Name { get; }

    /// <summary>Pixels from one line to the next at the font's own size.</summary>
    public int LineHeight { get; }

    /// <summary>Draws the letters that this font lacks.</summary>
    public Font? Fallback { get; init; }

    /// <summary>Narrow letters take less room than wide ones. Digits keep their width, so that numbers don't jump.</summary>
    public bool IsProportional { get; init; }

    /// <summary>Further pixels between letters, and twice as many between words.</summary>
    public int LetterGap { get; init; }

    /// <summary>Rows of a letter's cell; accents and tails may reach beyond the line.</summary>
    internal int Rows { get; }

    /// <summary>Rows of the cell above the line on which the letters stand.</summary>
    internal int Ascent { get; }

    /// <summary>Whether this font or its fallbacks can show the letter.</summary>
    public bool Has(char character) => FindOwnOrFallback(character) is not null;

    /// <summary>The letter in this font, else in its fallbacks, else a hollow box.</summary>
    internal Glyph Find(char character) =>
        FindOwnOrFallback(character) ?? FindOwnOrFallback(HollowBox) ?? throw new InvalidDataException($"{Name} has no letter to stand for others.");

    private Glyph? FindOwnOrFallback(char character)
    {
        if (glyphs.TryGetValue(character, out var known))
            return known;
        var glyph = Read(character) ?? Fallback?.FindOwnOrFallback(character);
        if (glyph is not null)
            glyphs[character] = glyph;
        return glyph;
    }

    private Glyph? Read(char character)
    {
        // The font files hold only one space.
        if (character is '\u00A0' or '\u202F')
            character = ' ';
        var (low, high) = (0, ranges.Length - 1);
        while (low <= high)
        {
            var middle = (low + high) / 2;
            var range = ranges[middle];
            if (character < range.First)
                high = middle - 1;
            else if (character >= range.First + range.Count)
                low = middle + 1;
            else
                return new(character, this, ReadRows(range, character), range.Width);
        }
        return null;
    }

    /// <summary>One number a row, the leftmost pixel in the highest bit.</summary>
    private uint[] ReadRows(Range range, char character)
    {
        var bytesPerRow = BytesPerLetter(range.Width) / Rows;
        var bytes = new byte[BytesPerLetter(range.Width)];
        file.Position = range.Offset + (character - range.First) * bytes.Length;
        file.ReadExactly(bytes);
        var rows = new uint[Rows];
        for (var i = 0; i < bytes.Length; i++)
            rows[i / bytesPerRow] |= (uint)bytes[i] << (24 - 8 * (i % bytesPerRow));
        return rows;
    }

    private int BytesPerLetter(int width) => (width + 7) / 8 * Rows;

    private readonly record struct Range(int First, int Count, int Width, int Offset);
}
