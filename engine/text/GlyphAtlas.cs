using System.Runtime.InteropServices;

namespace Quarnvale.Engine;

/// <summary>
/// The letters in use, side by side in a few pictures, each added when it is first drawn. A letter is kept as its font draws
/// it, and shown enlarged by whole steps; only for sizes in between it is kept once more, with soft edges.
/// </summary>
internal static class GlyphAtlas
{
    private const int PageSize = 512;

    /// <summary>A size this near to a whole multiple takes that one: sharp letters matter more than a pixel of height.</summary>
    private const float SharpTolerance = 0.09f;

    private static readonly Dictionary<(Glyph Glyph, int LineHeight), AtlasLetter> Letters = [];

    private static Picture? page;
    private static int x;
    private static int y;
    private static int rowHeight;

    static GlyphAtlas() => StaticState.OnReset(() =>
    {
        Letters.Clear();
        (page, x, y, rowHeight) = (null, 0, 0, 0);
    });

    /// <param name="pixels">Height wanted for a line; 0 where there is no pixel grid.</param>
    /// <param name="enlarged">How many pixels each pixel of the kept letter covers.</param>
    internal static AtlasLetter Find(Glyph glyph, float pixels, out int enlarged)
    {
        var own = glyph.Font.LineHeight;
        var factor = pixels > 0 ? pixels / own : 1;
        enlarged = Math.Max(1, (int)MathF.Round(factor));
        var isSharp = MathF.Abs(factor - enlarged) <= SharpTolerance * factor;
        var lineHeight = isSharp ? own : Math.Max(1, (int)MathF.Round(pixels));
        if (!isSharp)
            enlarged = 1;
        if (!Letters.TryGetValue((glyph, lineHeight), out var letter))
            Letters[(glyph, lineHeight)] = letter = Add(glyph, lineHeight);
        return letter;
    }

    private static AtlasLetter Add(Glyph glyph, int lineHeight)
    {
        var font = glyph.Font;
        var scale = (float)lineHeight / font.LineHeight;
        // Edges of the ink, seen from the pen and downwards from the baseline.
        var left = (int)MathF.Floor((glyph.InkLeft + glyph.Offset) * scale);
        var right = (int)MathF.Ceiling((glyph.InkRight + glyph.Offset) * scale);
        var top = (int)MathF.Floor((glyph.InkTop - font.Ascent) * scale);
        var bottom = (int)MathF.Ceiling((glyph.InkBottom - font.Ascent) * scale);
        var (width, height) = (right - left, bottom - top);
        MakeRoom(width, height);
        // Strokes thinner than a pixel would be dim.
        var brightness = 255 * Math.Clamp(1 / scale, 1, 1.5f);
        for (var row = 0; row < height; row++)
        {
            for (var column = 0; column < width; column++)
            {
                var fromX = (left + column) / scale - glyph.Offset;
                var fromY = (top + row) / scale + font.Ascent;
                var ink = scale == 1 ? (glyph.IsSet((int)fromX, (int)fromY) ? 1 : 0) : Coverage(glyph, fromX, fromY, 1 / scale);
                page!.Pixels[((y + row) * PageSize + x + column) * 4 + 3] = (byte)Math.Min(255, brightness * ink);
            }
        }
        page!.MarkChanged();

        var letter = new AtlasLetter
        {
            Picture = page,
            UvMin = new Vector2(x, y) / PageSize,
            UvMax = new Vector2(x + width, y + height) / PageSize,
            Left = left,
            Bottom = -bottom,
            Width = width,
            Height = height,
            LineHeight = lineHeight,
        };
        x += width + 1;
        return letter;
    }

    /// <summary>Finds a free place at (x, y), with an empty pixel between neighbours.</summary>
    private static void MakeRoom(int width, int height)
    {
        if (x + width > PageSize)
            (x, y, rowHeight) = (0, y + rowHeight + 1, 0);
        rowHeight = Math.Max(rowHeight, height);
        if (page is not null && y + rowHeight <= PageSize)
            return;
        page = new("letters", PageSize, PageSize) { Repeats = false };
        // White everywhere, and only the letters visible.
        MemoryMarshal.Cast<byte, uint>(page.Pixels.AsSpan()).Fill(0x00FFFFFF);
        (x, y, rowHeight) = (0, 0, height);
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

/// <summary>A kept letter: its part of the picture and, in its own pixels, its place about the pen.</summary>
internal sealed class AtlasLetter
{
    internal required Picture Picture { get; init; }
    internal required Vector2 UvMin { get; init; }
    internal required Vector2 UvMax { get; init; }
    internal required int Left { get; init; }
    internal required int Bottom { get; init; }
    internal required int Width { get; init; }
    internal required int Height { get; init; }
    internal required int LineHeight { get; init; }
}
