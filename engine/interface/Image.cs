namespace Quarnvale.Engine;

/// <summary>A sprite, or a plain colour without one.</summary>
public sealed class Image : Graphic
{
    private Sprite? sprite;
    private int border;
    private float borderPixelSize = 1;
    private float fill = 1;

    public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    /// <summary>Keeps the corners of the sprite as they are and stretches its middle: their size in pixels.</summary>
    public int Border { get => border; set => Change(ref border, value); }

    /// <summary>Units of the canvas that one pixel of the border covers.</summary>
    public float BorderPixelSize { get => borderPixelSize; set => Change(ref borderPixelSize, value); }

    /// <summary>How much of it shows, from the left; 1 is all.</summary>
    public float Fill { get => fill; set => Change(ref fill, Math.Clamp(value, 0, 1)); }

    protected internal override void Draw(QuadPainter painter)
    {
        var rect = GameObject.Rect;
        var (min, size) = (rect.Corner, rect.Size);
        painter.Use(sprite?.Picture, null, Material);
        if (sprite is null)
        {
            painter.Rectangle(min, min + size * new Vector2(fill, 1), Vector2.Zero, Vector2.One, Color);
            return;
        }
        if (border > 0)
        {
            DrawNine(painter, min, size);
            return;
        }
        var (uvMin, uvMax) = QuadPainter.Part(sprite, 0, 0, sprite.Width * fill, sprite.Height);
        painter.Rectangle(min, min + size * new Vector2(fill, 1), uvMin, uvMax, Color);
    }

    private void DrawNine(QuadPainter painter, Vector2 min, Vector2 size)
    {
        var edge = Math.Min(border * borderPixelSize, Math.Min(size.X, size.Y) / 2);
        var right = size.X * fill;
        // Columns from the left; rows from the top, as in the sprite.
        Span<float> x = [0, edge, size.X - edge, size.X];
        Span<float> y = [size.Y, size.Y - edge, edge, 0];
        Span<float> u = [0, border, sprite!.Width - border, sprite.Width];
        Span<float> v = [0, border, sprite.Height - border, sprite.Height];
        for (var column = 0; column < 3 && x[column] < right; column++)
        {
            var end = Math.Min(x[column + 1], right);
            var part = x[column + 1] > x[column] ? (end - x[column]) / (x[column + 1] - x[column]) : 0;
            for (var row = 0; row < 3; row++)
            {
                var (uvMin, uvMax) = QuadPainter.Part(sprite, u[column], v[row], (u[column + 1] - u[column]) * part, v[row + 1] - v[row]);
                painter.Rectangle(min + new Vector2(x[column], y[row + 1]), min + new Vector2(end, y[row]), uvMin, uvMax, Color);
            }
        }
    }
}
