namespace Quarnvale.Engine;

/// <summary>
/// Shows the sprite of its object, or of its object's <see cref="Image"/>, in the colours of one column of a palette: the dark
/// parts in the colour at the top, the bright ones in that at the bottom.
/// </summary>
public sealed class PaletteSwap : Component
{
    private readonly Dictionary<(Sprite, Picture, int), Sprite> painted = [];
    private Sprite? source;
    private Sprite? shown;

    public Picture? Palette { get; set; }

    public int Index { get; set; }

    private Sprite? Sprite
    {
        get => GameObject.Get<SpriteRenderer>()?.Sprite ?? GameObject.Get<Image>()?.Sprite;
        set
        {
            if (GameObject.Get<SpriteRenderer>() is { } renderer)
                renderer.Sprite = value;
            else if (GameObject.Get<Image>() is { } image)
                image.Sprite = value;
        }
    }

    /// <summary>After whatever chose the sprite in this frame.</summary>
    protected override void LateUpdate()
    {
        if (Sprite != shown)
            source = Sprite;
        if (source is null || Palette is null)
            return;
        var wanted = (source, Palette, Index);
        if (!painted.TryGetValue(wanted, out var sprite))
            painted[wanted] = sprite = Paint(source, Palette, Math.Clamp(Index, 0, Palette.Width - 1));
        Sprite = shown = sprite;
    }

    protected override void OnDisable()
    {
        if (shown is not null && Sprite == shown)
            Sprite = source;
        (source, shown) = (null, null);
    }

    private static Sprite Paint(Sprite source, Picture palette, int column)
    {
        var picture = new Picture(source.Name, source.Width, source.Height) { Repeats = false };
        for (var y = 0; y < source.Height; y++)
            for (var x = 0; x < source.Width; x++)
            {
                var from = source.Picture.Pixels.AsSpan(((source.Y + y) * source.Picture.Width + source.X + x) * 4, 4);
                var to = picture.Pixels.AsSpan((y * source.Width + x) * 4, 4);
                var brightness = (from[0] * 3 + from[1] * 6 + from[2]) / 10;
                var row = brightness * (palette.Height - 1) / byte.MaxValue;
                palette.Pixels.AsSpan((row * palette.Width + column) * 4, 3).CopyTo(to);
                to[3] = from[3];
            }
        return new(source.Name, picture);
    }
}
