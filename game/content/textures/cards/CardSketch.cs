namespace Quarnvale;

/// <summary>
/// Draws the picture of a card with a few chunky bodies. What is added since the last <see cref="Ink(Color[], int)"/> becomes one body, with a dark
/// edge round the whole, light from the upper left and shadow on the other side. (0, 0) is the middle of the picture, y runs down.
/// </summary>
public sealed class CardSketch(PictureBuilder paint, int left, int top, int width, int height)
{
    private static readonly (int Left, int Top, int Right, int Bottom) Nothing = (int.MaxValue, int.MaxValue, 0, 0);

    private readonly bool[] body = new bool[paint.Width * paint.Height];
    private Matrix3x2 place = Matrix3x2.CreateTranslation(left + width / 2f, top + height / 2f);
    private Matrix3x2 fromPicture = Matrix3x2.CreateTranslation(-left - width / 2f, -top - height / 2f);
    private (int Left, int Top, int Right, int Bottom) window = (left, top, left + width, top + height);
    private bool isCutting;

    /// <summary>Rows and columns that the body reaches.</summary>
    private (int Left, int Top, int Right, int Bottom) drawn = Nothing;

    /// <summary>Where the next shapes stand, how far they are turned to the right, and their size.</summary>
    public CardSketch At(float x, float y, float degrees = 0, float scale = 1, bool mirrored = false)
    {
        place = Matrix3x2.CreateScale(mirrored ? -scale : scale, scale) * Matrix3x2.CreateRotation(degrees * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(x + left + width / 2f, y + top + height / 2f);
        Matrix3x2.Invert(place, out fromPicture);
        return this;
    }

    /// <summary>Back to the middle.</summary>
    public CardSketch Home() => At(0, 0);

    /// <summary>From now on over the frame too, up to the card's rim.</summary>
    public CardSketch OverFrame()
    {
        window = (1, 1, 2 * left + width - 1, top + height + left - 1);
        return this;
    }

    /// <summary>The shapes up to the next ink take away from the body instead of adding to it.</summary>
    public CardSketch Cut()
    {
        isCutting = true;
        return this;
    }

    public CardSketch Disc(float x, float y, float radius) => Oval(x, y, radius, radius);

    public CardSketch Oval(float x, float y, float radiusX, float radiusY) => Add(new(x - radiusX, y - radiusY), new(x + radiusX, y + radiusY), point =>
    {
        var (right, down) = ((point.X - x) / radiusX, (point.Y - y) / radiusY);
        return right * right + down * down <= 1;
    });

    public CardSketch Ring(float x, float y, float radius, float thickness) =>
        Add(new(x - radius - thickness, y - radius - thickness), new(x + radius + thickness, y + radius + thickness), point =>
            Math.Abs(Vector2.Distance(point, new(x, y)) - radius) <= thickness / 2);

    public CardSketch Box(float left, float top, float width, float height, float round = 0) => Add(new(left, top), new(left + width, top + height), point =>
    {
        var nearest = Vector2.Clamp(point, new(left + round, top + round), new(left + width - round, top + height - round));
        return Vector2.DistanceSquared(point, nearest) <= round * round;
    });

    /// <summary>Corner after corner: x, y, x, y...</summary>
    public CardSketch Shape(params float[] corners)
    {
        var (min, max) = Bounds(corners);
        return Add(min, max, point =>
        {
            var isInside = false;
            for (int i = 0, before = corners.Length - 2; i < corners.Length; before = i, i += 2)
            {
                var (x, y, lastX, lastY) = (corners[i], corners[i + 1], corners[before], corners[before + 1]);
                if (y > point.Y != lastY > point.Y && point.X < (lastX - x) * (point.Y - y) / (lastY - y) + x)
                    isInside = !isInside;
            }
            return isInside;
        });
    }

    /// <summary>From point to point with round ends.</summary>
    public CardSketch Line(float thickness, params float[] points)
    {
        var (min, max) = Bounds(points);
        return Add(min - new Vector2(thickness), max + new Vector2(thickness), point =>
        {
            for (var i = 0; i + 3 < points.Length; i += 2)
            {
                var (from, to) = (new Vector2(points[i], points[i + 1]), new Vector2(points[i + 2], points[i + 3]));
                var way = to - from;
                var part = Math.Clamp(Vector2.Dot(point - from, way) / Math.Max(0.001f, way.LengthSquared()), 0, 1);
                if (Vector2.DistanceSquared(point, from + way * part) <= thickness * thickness / 4)
                    return true;
            }
            return false;
        });
    }

    /// <summary>Ends the body: a row of the palette, and the middle one of the three tones that it gets.</summary>
    public CardSketch Ink(Color[] row, int tone) => Ink(row[Math.Max(0, tone - 1)], row[tone], row[Math.Min(row.Length - 1, tone + 1)], Palette.Iron[0]);

    public CardSketch Ink(Color dark, Color middle, Color light, Color edge) => Paint((x, y) =>
        Has(x, y)
            ? !Has(x - 1, y - 1) || !Has(x, y - 1) ? light : !Has(x + 2, y + 1) || !Has(x + 1, y + 2) ? dark : middle
            : Has(x - 1, y) || Has(x + 1, y) || Has(x, y - 1) || Has(x, y + 1) ? edge : null);

    /// <summary>Ends the body without edge and shadow: for what is painted on another one, and for light.</summary>
    public CardSketch Flat(Color color) => Paint((x, y) => Has(x, y) ? color : null);

    /// <summary>Light in the air, in a few steps.</summary>
    public CardSketch Glow(float x, float y, float radius, Color color, float strength = 0.6f)
    {
        const int Steps = 4;
        var middle = Vector2.Transform(new(x, y), place);
        var light = new float[Steps + 1];
        for (var step = 1; step <= Steps; step++)
            light[step] = 1 - (1 - light[step - 1]) * (1 - strength / Steps);
        for (var row = window.Top; row < window.Bottom; row++)
        {
            for (var column = window.Left; column < window.Right; column++)
            {
                var steps = Steps - (int)(Steps * Vector2.Distance(new(column + 0.5f, row + 0.5f), middle) / radius);
                if (steps > 0)
                    paint[column, row] = Color.Lerp(paint[column, row], color, light[steps]);
            }
        }
        return this;
    }

    private static (Vector2 Min, Vector2 Max) Bounds(float[] points)
    {
        var (min, max) = (new Vector2(points[0], points[1]), new Vector2(points[0], points[1]));
        for (var i = 2; i < points.Length; i += 2)
            (min, max) = (Vector2.Min(min, new(points[i], points[i + 1])), Vector2.Max(max, new(points[i], points[i + 1])));
        return (min, max);
    }

    private CardSketch Add(Vector2 min, Vector2 max, Func<Vector2, bool> isInside)
    {
        var middle = Vector2.Transform((min + max) / 2, place);
        var reach = Vector2.Distance(Vector2.Transform(min, place), middle) + 1;
        var (left, top) = ((int)Math.Max(window.Left, middle.X - reach), (int)Math.Max(window.Top, middle.Y - reach));
        var (right, bottom) = ((int)Math.Min(window.Right, middle.X + reach + 1), (int)Math.Min(window.Bottom, middle.Y + reach + 1));
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
                if (isInside(Vector2.Transform(new(x + 0.5f, y + 0.5f), fromPicture)))
                    body[y * paint.Width + x] = !isCutting;
        drawn = (Math.Min(drawn.Left, left), Math.Min(drawn.Top, top), Math.Max(drawn.Right, right), Math.Max(drawn.Bottom, bottom));
        return this;
    }

    private bool Has(int x, int y) => x >= 0 && y >= 0 && x < paint.Width && y < paint.Height && body[y * paint.Width + x];

    private CardSketch Paint(Func<int, int, Color?> colorAt)
    {
        for (var y = Math.Max(window.Top, drawn.Top - 1); y < Math.Min(window.Bottom, drawn.Bottom + 1); y++)
            for (var x = Math.Max(window.Left, drawn.Left - 1); x < Math.Min(window.Right, drawn.Right + 1); x++)
                if (colorAt(x, y) is { } color)
                    paint[x, y] = Color.Lerp(paint[x, y], color.WithAlpha(1), color.A);
        Array.Clear(body);
        (drawn, isCutting) = (Nothing, false);
        return this;
    }
}
