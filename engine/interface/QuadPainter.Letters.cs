namespace Quarnvale.Engine;

public sealed partial class QuadPainter
{
    private const float ItalicSlope = 0.2f;

    /// <param name="pen">Left end of the letter's place, on the line on which it stands.</param>
    /// <param name="size">Height of a line.</param>
    internal void Letter(Glyph glyph, Vector2 pen, float size, bool isBold, bool isItalic, Material? material, Color color)
    {
        if (!glyph.HasInk)
            return;
        var pixels = HasPixels ? size * place.M22 * PixelsPerUnit : 0;
        var letter = GlyphAtlas.Find(glyph, pixels, out var enlarged);
        quads.Use(letter.Picture, null, material);
        if (HasPixels)
        {
            var low = Round(ToPixels(ToCanvas(pen))) + new Vector2(letter.Left, letter.Bottom) * enlarged;
            var high = low + new Vector2(letter.Width, letter.Height) * enlarged;
            var step = enlarged / PixelsPerUnit;
            var (min, max) = (FromPixels(low), FromPixels(high));
            var (lowSlant, highSlant) = isItalic
                ? (letter.Bottom * ItalicSlope * step, (letter.Bottom + letter.Height) * ItalicSlope * step)
                : (0, 0);
            Upright(min, max, lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
            if (isBold)
                Upright(min + new Vector2(step, 0), max + new Vector2(step, 0), lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
        }
        else
        {
            var step = size / letter.LineHeight;
            var min = pen + new Vector2(letter.Left, letter.Bottom) * step;
            var max = min + new Vector2(letter.Width, letter.Height) * step;
            var (lowSlant, highSlant) = isItalic ? ((min.Y - pen.Y) * ItalicSlope, (max.Y - pen.Y) * ItalicSlope) : (0, 0);
            Turned(min, max, lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
            if (isBold)
                Turned(min + new Vector2(step, 0), max + new Vector2(step, 0), lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
        }
    }
}
