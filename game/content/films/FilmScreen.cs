using System.Runtime.InteropServices;

namespace Quarnvale;

/// <summary>What a film is painted on: two pixels of a picture of 720 lines for one of its own.</summary>
public sealed class FilmScreen
{
    public const int Width = 640;
    public const int Height = 360;

    public Picture Picture { get; } = new("Film", Width, Height) { Repeats = false };

    private Span<uint> Pixels => MemoryMarshal.Cast<byte, uint>(Picture.Pixels.AsSpan());

    public void Clear(Color color)
    {
        Pixels.Fill(Packed(color));
        Picture.MarkChanged();
    }

    /// <summary>Covers everything with a picture of the screen's own size, moved down by so many pixels.</summary>
    public void Lay(Picture set, int down = 0)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(set.Pixels.AsSpan());
        for (var y = 0; y < Height; y++)
            pixels.Slice(Math.Clamp(y - down, 0, Height - 1) * Width, Width).CopyTo(Pixels[(y * Width)..]);
        Picture.MarkChanged();
    }

    public void Rect(float left, float top, float width, float height, Color color)
    {
        var (from, to) = (Math.Clamp((int)left, 0, Width), Math.Clamp((int)(left + width), 0, Width));
        for (var y = Math.Max(0, (int)top); y < Math.Min(Height, (int)(top + height)); y++)
            Pixels[(y * Width + from)..(y * Width + Math.Max(from, to))].Fill(Packed(color));
    }

    public void Oval(float centerX, float centerY, float radiusX, float radiusY, Color color)
    {
        for (var y = (int)MathF.Ceiling(centerY - radiusY); y <= centerY + radiusY; y++)
        {
            var up = (y - centerY) / Math.Max(radiusY, 0.5f);
            var half = radiusX * MathF.Sqrt(Math.Max(0, 1 - up * up));
            Rect(MathF.Round(centerX - half), y, MathF.Round(2 * half), 1, color);
        }
    }

    /// <summary>A picture in large pixels, middle on middle.</summary>
    /// <param name="shown">The part from the left that shows.</param>
    public void Draw(Picture picture, float centerX, float centerY, int size, float shown = 1)
    {
        var (left, top) = ((int)(centerX - picture.Width * size / 2f), (int)(centerY - picture.Height * size / 2f));
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Pixels.AsSpan());
        for (var y = 0; y < picture.Height * size; y++)
            for (var x = 0; x < (int)(picture.Width * shown) * size; x++)
                if (pixels[y / size * picture.Width + x / size] is var pixel and > 0xFFFFFF && (uint)(left + x) < Width && (uint)(top + y) < Height)
                    Pixels[(top + y) * Width + left + x] = pixel;
    }

    private static uint Packed(Color color) =>
        (uint)(color.R * 255 + 0.5f) | (uint)(color.G * 255 + 0.5f) << 8 | (uint)(color.B * 255 + 0.5f) << 16 | 0xFF000000;
}
