/*
 * Holds one array of colours that painting steps change in turn, each returning the builder so
 * that calls chain; a later step works on what earlier ones left. Shapes, letters and rivets write
 * through the indexer, which wraps round the borders, while surface effects go through Each and
 * give every pixel a new colour. Quantise binds only the colours present when it runs, so paint
 * added later can bring in others. Build copies the result into a Picture.
 */
namespace Quarnvale.Engine;

/// <summary>Paints a small texture step by step. What repeats has no seam.</summary>
public sealed partial class PictureBuilder(int width, int height, int seed = 1)
{
    private readonly Color[] pixels = new Color[width * height];

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>
    /// Coordinates outside come back in on the far side: at width 16, x = -1 is column 15. This is
    /// what lets shapes cross a border without a seam.
    /// </summary>
    public Color this[int x, int y]
    {
        get => pixels[Noise.Wrap(y, Height) * Width + Noise.Wrap(x, Width)];
        set => pixels[Noise.Wrap(y, Height) * Width + Noise.Wrap(x, Width)] = value;
    }

    public PictureBuilder Fill(Color color)
    {
        Array.Fill(pixels, color);
        return this;
    }

    /// <summary>
    /// Runs row by row and stores at once, so a function that reads other pixels through the
    /// indexer finds those above and to the left already changed.
    /// </summary>
    public PictureBuilder Each(Func<int, int, Color, Color> paint)
    {
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                pixels[y * Width + x] = paint(x, y, pixels[y * Width + x]);
        return this;
    }

    public PictureBuilder Rect(int left, int top, int width, int height, Color color)
    {
        for (var y = top; y < top + height; y++)
            for (var x = left; x < left + width; x++)
                this[x, y] = Over(this[x, y], color);
        return this;
    }

    /// <summary>A one pixel edge: lit above and left, dark below and right.</summary>
    public PictureBuilder Frame(int left, int top, int width, int height, Color light, Color dark) => this
        .Rect(left, top, width, 1, light)
        .Rect(left, top, 1, height, light)
        .Rect(left, top + height - 1, width, 1, dark)
        .Rect(left + width - 1, top, 1, height, dark);

    public PictureBuilder Disc(float centerX, float centerY, float radius, Color color)
    {
        for (var y = (int)(centerY - radius); y <= centerY + radius; y++)
            for (var x = (int)(centerX - radius); x <= centerX + radius; x++)
                if ((x - centerX) * (x - centerX) + (y - centerY) * (y - centerY) <= radius * radius)
                    this[x, y] = Over(this[x, y], color);
        return this;
    }

    public PictureBuilder Line(float fromX, float fromY, float toX, float toY, Color color)
    {
        // One step per pixel along the longer axis leaves no gaps: (0, 0) to (4, 2) takes 4 steps
        // and touches 5 pixels. At least 1 keeps the division below from being by zero.
        var steps = (int)Math.Max(1, Math.Max(Math.Abs(toX - fromX), Math.Abs(toY - fromY)));
        for (var i = 0; i <= steps; i++)
        {
            var (x, y) = ((int)MathF.Round(fromX + (toX - fromX) * i / steps), (int)MathF.Round(fromY + (toY - fromY) * i / steps));
            this[x, y] = Over(this[x, y], color);
        }
        return this;
    }

    /// <summary>A drawing in rows of signs, '.' or blank for nothing; other signs stand for the colours in their order.</summary>
    public PictureBuilder Stencil(int left, int top, string signs, ReadOnlySpan<Color> colors, params ReadOnlySpan<string> rows)
    {
        // Signs overwrite instead of blending, so a half clear colour makes the pixel itself half
        // clear. Each sign needs a colour at the same index.
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++)
                if (signs.IndexOf(rows[y][x]) is var color and >= 0)
                    this[left + x, top + y] = colors[color];
        return this;
    }

    /// <summary>Brings every pixel to the nearest colour of a palette; <paramref name="dither"/> mixes neighbours in a fine pattern.</summary>
    public PictureBuilder Quantise(ReadOnlySpan<Color> palette, float dither = 0)
    {
        ReadOnlySpan<int> pattern = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];
        for (var i = 0; i < pixels.Length; i++)
        {
            // The 4 by 4 pattern spreads from -dither / 2 to +dither / 2: with 0.1, entry 0 gives
            // -0.05 and entry 15 gives +0.05.
            var shift = dither * (pattern[i / Width % 4 * 4 + i % Width % 4] / 15f - 0.5f);
            var (r, g, b) = (pixels[i].R + shift, pixels[i].G + shift, pixels[i].B + shift);
            var (best, least) = (0, float.MaxValue);
            for (var k = 0; k < palette.Length; k++)
            {
                var (red, green, blue) = (palette[k].R - r, palette[k].G - g, palette[k].B - b);
                var distance = red * red + green * green * 1.5f + blue * blue;
                // On a tie the earlier palette entry wins.
                if (distance < least)
                    (best, least) = (k, distance);
            }
            pixels[i] = palette[best] with { A = pixels[i].A };
        }
        return this;
    }

    public Picture Build(string name, bool repeats = true)
    {
        var picture = new Picture(name, Width, Height) { Repeats = repeats };
        for (var i = 0; i < pixels.Length; i++)
            System.Buffers.Binary.BinaryPrimitives.WriteUInt32LittleEndian(picture.Pixels.AsSpan(i * 4), pixels[i].Packed);
        return picture;
    }

    /// <summary>
    /// Colour moves by the upper alpha, but alpha only rises to the larger: 0.5 over 0.25 mixes
    /// halfway and leaves 0.5.
    /// </summary>
    private static Color Over(Color below, Color above) =>
        above.A >= 1 ? above : Color.Lerp(below, above with { A = 1 }, above.A) with { A = Math.Max(below.A, above.A) };
}
