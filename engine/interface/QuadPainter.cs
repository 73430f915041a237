namespace Quarnvale.Engine;

/// <summary>
/// Turns what a <see cref="Graphic"/> shows into the quads of its canvas: moved to its place, faded, cut, and set onto whole
/// pixels of the picture where the canvas has any.
/// </summary>
public sealed partial class QuadPainter
{
    private readonly QuadBatch quads;
    private Matrix4x4 place = Matrix4x4.Identity;
    private bool isUpright = true;
    private Vector2 clipMin = new(float.MinValue);
    private Vector2 clipMax = new(float.MaxValue);

    internal QuadPainter(QuadBatch quads) => this.quads = quads;

    /// <summary>From the graphic's own coordinates to the canvas's.</summary>
    internal Matrix4x4 Place
    {
        get => place;
        set
        {
            place = value;
            isUpright = value is { M12: 0, M21: 0, M13: 0, M23: 0, M11: > 0, M22: > 0 };
        }
    }

    internal float Opacity { get; set; } = 1;

    /// <summary>Pixels of the picture for one unit of the canvas; 0 in the room, where no pixel grid holds.</summary>
    internal float PixelsPerUnit { get; set; }

    /// <summary>Where the canvas's origin lies in the picture, in pixels from its lower left corner.</summary>
    internal Vector2 Origin { get; set; }

    internal (Vector2 Min, Vector2 Max) Clip { get => (clipMin, clipMax); set => (clipMin, clipMax) = value; }

    private bool HasPixels => PixelsPerUnit > 0 && isUpright;

    /// <summary>What follows is drawn with this texture; without one it is plain.</summary>
    public void Use(Picture? picture, RenderTarget? target = null, Material? material = null) => quads.Use(picture, target, material);

    /// <summary>The place of a part of a sprite in its picture, in pixels from the sprite's upper left corner.</summary>
    public static (Vector2 UvMin, Vector2 UvMax) Part(Sprite sprite, float x, float y, float width, float height)
    {
        var whole = new Vector2(sprite.Picture.Width, sprite.Picture.Height);
        var min = new Vector2(sprite.X + x, sprite.Y + y);
        return (min / whole, (min + new Vector2(width, height)) / whole);
    }

    /// <param name="min">Lower left corner.</param>
    /// <param name="uvMin">Place of the upper left corner in the texture.</param>
    public void Rectangle(Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, Color color)
    {
        if (!isUpright)
        {
            Turned(min, max, 0, 0, uvMin, uvMax, color);
            return;
        }
        (min, max) = (ToCanvas(min), ToCanvas(max));
        if (HasPixels)
        {
            var (low, high) = (Round(ToPixels(min)), Round(ToPixels(max)));
            // Lines thinner than a pixel stay.
            if (high.X == low.X && max.X > min.X)
                high.X++;
            if (high.Y == low.Y && max.Y > min.Y)
                high.Y++;
            (min, max) = (FromPixels(low), FromPixels(high));
        }
        Upright(min, max, 0, 0, uvMin, uvMax, color);
    }

    /// <summary>In the canvas's coordinates. The slants move the lower and the upper edge to the right.</summary>
    private void Upright(Vector2 min, Vector2 max, float lowSlant, float highSlant, Vector2 uvMin, Vector2 uvMax, Color color)
    {
        var (cutMin, cutMax) = (Vector2.Max(min, clipMin), Vector2.Min(max, clipMax));
        if (cutMin.X >= cutMax.X || cutMin.Y >= cutMax.Y)
            return;
        if (cutMin != min || cutMax != max)
        {
            var perUnit = (uvMax - uvMin) / (max - min);
            (uvMin, uvMax) = (
                new(uvMin.X + (cutMin.X - min.X) * perUnit.X, uvMin.Y + (max.Y - cutMax.Y) * perUnit.Y),
                new(uvMax.X - (max.X - cutMax.X) * perUnit.X, uvMax.Y - (cutMin.Y - min.Y) * perUnit.Y));
            (min, max) = (cutMin, cutMax);
        }
        var depth = place.M43;
        quads.Add(
            new(min.X + lowSlant, min.Y, depth), new(min.X + highSlant, max.Y, depth),
            new(max.X + highSlant, max.Y, depth), new(max.X + lowSlant, min.Y, depth),
            uvMin, uvMax, Pack(color));
    }

    private void Turned(Vector2 min, Vector2 max, float lowSlant, float highSlant, Vector2 uvMin, Vector2 uvMax, Color color)
    {
        var middle = ToCanvas((min + max) / 2);
        if (middle.X < clipMin.X || middle.Y < clipMin.Y || middle.X > clipMax.X || middle.Y > clipMax.Y)
            return;
        quads.Add(
            Vector3.Transform(new Vector3(min.X + lowSlant, min.Y, 0), place), Vector3.Transform(new Vector3(min.X + highSlant, max.Y, 0), place),
            Vector3.Transform(new Vector3(max.X + highSlant, max.Y, 0), place), Vector3.Transform(new Vector3(max.X + lowSlant, min.Y, 0), place),
            uvMin, uvMax, Pack(color));
    }

    private uint Pack(Color color)
    {
        if (edgeColor is { } edge)
            color = edge.WithAlpha(edge.A * color.A);
        return color.WithAlpha(color.A * Opacity).Packed;
    }

    private Vector2 ToCanvas(Vector2 own)
    {
        var point = Vector3.Transform(new Vector3(own, 0), place);
        return new(point.X, point.Y);
    }

    private Vector2 ToPixels(Vector2 canvas) => canvas * PixelsPerUnit + Origin;

    private Vector2 FromPixels(Vector2 pixels) => (pixels - Origin) / PixelsPerUnit;

    /// <summary>Halves always go up, so that neighbours with a common edge keep it.</summary>
    private static Vector2 Round(Vector2 pixels) => new(MathF.Floor(pixels.X + 0.5f), MathF.Floor(pixels.Y + 0.5f));
}
