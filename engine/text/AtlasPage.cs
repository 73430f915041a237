using System.Runtime.InteropServices;

namespace Quarnvale.Engine;

/// <summary>One picture full of letters, in rows from the top.</summary>
internal sealed class AtlasPage
{
    private const int Side = 512;

    private readonly Picture picture;
    private readonly int gap;
    private int x;
    private int y;
    private int rowHeight;

    /// <param name="isSmooth">For letters that are also shown smaller; then neighbours must not run into each other.</param>
    internal AtlasPage(bool isSmooth)
    {
        picture = new(isSmooth ? "letters in the room" : "letters", Side, Side) { Repeats = false, IsSmooth = isSmooth };
        gap = isSmooth ? 4 : 1;
        // White everywhere, and only the letters visible.
        MemoryMarshal.Cast<byte, uint>(picture.Pixels.AsSpan()).Fill(0x00FFFFFF);
    }

    /// <summary>Draws the letter at a line height in pixels; nothing when the page is full.</summary>
    internal AtlasLetter? Add(Glyph glyph, int lineHeight)
    {
        var font = glyph.Font;
        var scale = (float)lineHeight / font.LineHeight;
        // Edges of the ink, seen from the pen and downwards from the baseline.
        var left = (int)MathF.Floor((glyph.InkLeft + glyph.Offset) * scale);
        var right = (int)MathF.Ceiling((glyph.InkRight + glyph.Offset) * scale);
        var top = (int)MathF.Floor((glyph.InkTop - font.Ascent) * scale);
        var bottom = (int)MathF.Ceiling((glyph.InkBottom - font.Ascent) * scale);
        var (width, height) = (right - left, bottom - top);
        if (!FindRoom(width, height))
            return null;

        // Strokes thinner than a pixel would be dim.
        var brightness = 255 * Math.Clamp(1 / scale, 1, 1.5f);
        for (var row = 0; row < height; row++)
        {
            for (var column = 0; column < width; column++)
            {
                var fromX = (left + column) / scale - glyph.Offset;
                var fromY = (top + row) / scale + font.Ascent;
                var ink = scale == 1 ? (glyph.IsSet((int)fromX, (int)fromY) ? 1 : 0) : Coverage(glyph, fromX, fromY, 1 / scale);
                picture.Pixels[((y + row) * Side + x + column) * 4 + 3] = (byte)Math.Min(255, brightness * ink);
            }
        }
        picture.MarkChanged();

        var letter = new AtlasLetter
        {
            Picture = picture,
            UvMin = new Vector2(x, y) / Side,
            UvMax = new Vector2(x + width, y + height) / Side,
            Left = left,
            Bottom = -bottom,
            Width = width,
            Height = height,
            LineHeight = lineHeight,
        };
        x += width + gap;
        return letter;
    }

    private bool FindRoom(int width, int height)
    {
        if (x + width > Side)
            (x, y, rowHeight) = (0, y + rowHeight + gap, 0);
        rowHeight = Math.Max(rowHeight, height);
        return y + rowHeight <= Side && width <= Side;
    }

    /// <summary>How much of a square of the letter's cell is ink.</summary>
    private static float Coverage(Glyph glyph, float fromX, float fromY, float side)
    {
        var ink = 0f;
        for (var row = Math.Max(glyph.InkTop, (int)MathF.Floor(fromY)); row < glyph.InkBottom && row < fromY + side; row++)
            for (var column = Math.Max(glyph.InkLeft, (int)MathF.Floor(fromX)); column < glyph.InkRight && column < fromX + side; column++)
                if (glyph.IsSet(column, row))
                    ink += Overlap(column, fromX, side) * Overlap(row, fromY, side);
        return Math.Min(1, ink / (side * side));
    }

    private static float Overlap(int pixel, float from, float side) => Math.Max(0, Math.Min(pixel + 1, from + side) - Math.Max(pixel, from));
}
