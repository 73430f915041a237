/*
 * Draws one letter as a textured quad, or two when bold. With a pixel grid and an upright place,
 * the glyph is looked up by its height in pixels and its pen set on a whole pixel; otherwise
 * RoomLetter scales a room glyph and Turned transforms its corners.
 */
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
        if (!HasPixels)
        {
            RoomLetter(GlyphAtlas.FindForRoom(glyph), pen, size, isBold ? size / glyph.Font.LineHeight : 0, isItalic, material, color);
            return;
        }
        var letter = GlyphAtlas.Find(glyph, size * place.M22 * PixelsPerUnit, out var enlarged);
        quads.Use(letter.Picture, null, material);
        // Only the pen is rounded; the glyph's offsets come after, so letters on one line keep a
        // common baseline.
        var low = Round(ToPixels(ToCanvas(pen))) + new Vector2(letter.Left, letter.Bottom) * enlarged;
        var high = low + new Vector2(letter.Width, letter.Height) * enlarged;
        var step = enlarged / PixelsPerUnit;
        var (min, max) = (FromPixels(low), FromPixels(high));
        var slope = isItalic ? ItalicSlope * step : 0;
        // Bottom and Height count glyph pixels, so the slope includes step: Bottom -2, Height 10
        // and step 0.5 give slants of -0.2 and 0.8.
        var (lowSlant, highSlant) = (letter.Bottom * slope, (letter.Bottom + letter.Height) * slope);
        Upright(min, max, lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
        if (isBold)
            Upright(min + new Vector2(step, 0), max + new Vector2(step, 0), lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
    }

    private void RoomLetter(AtlasLetter letter, Vector2 pen, float size, float boldness, bool isItalic, Material? material, Color color)
    {
        quads.Use(letter.Picture, null, material);
        var step = size / letter.LineHeight;
        var min = pen + new Vector2(letter.Left, letter.Bottom) * step;
        var max = min + new Vector2(letter.Width, letter.Height) * step;
        var slope = isItalic ? ItalicSlope : 0;
        // Measured from the pen's line in the graphic's own units, so the slope needs no step
        // here.
        var (lowSlant, highSlant) = ((min.Y - pen.Y) * slope, (max.Y - pen.Y) * slope);
        Turned(min, max, lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
        if (boldness > 0)
            Turned(min + new Vector2(boldness, 0), max + new Vector2(boldness, 0), lowSlant, highSlant, letter.UvMin, letter.UvMax, color);
    }
}
