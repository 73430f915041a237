namespace Quarnvale.Engine;

public sealed partial class PictureBuilder
{
    /// <summary>Soft patches of another colour, <paramref name="patches"/> of them across the picture.</summary>
    public PictureBuilder Mottle(Color color, int patches, float amount, int layer = 0) => Each((x, y, old) =>
        Color.Lerp(old, color, amount * Patch(x, y, patches, layer)) with { A = old.A });

    /// <summary>Every pixel a little lighter or darker.</summary>
    public PictureBuilder Grain(float amount) => Each((x, y, old) =>
        old * (1 + amount * (Noise.White(x, y, seed) * 2 - 1)));

    /// <summary>Eaten patches with a ragged border; <paramref name="share"/> of the surface is gone.</summary>
    public PictureBuilder Rust(Color light, Color dark, float share, int patches = 4) => Each((x, y, old) =>
    {
        var depth = Patch(x, y, patches, 7) * 0.65f + Patch(x, y, patches * 3, 8) * 0.35f + Noise.White(x, y, seed) * 0.08f - (1 - share);
        return depth <= 0 ? old : depth < 0.06f ? light : Color.Lerp(light, dark, 0.4f + depth * 3);
    });

    /// <summary>Dirt that ran down from above.</summary>
    public PictureBuilder Streaks(Color color, float amount) => Each((x, y, old) =>
    {
        var length = Noise.White(x, 3, seed);
        var start = Noise.White(x, 4, seed) * Height;
        var below = Noise.Wrap(y - (int)start, Height) / (float)Height;
        return Color.Lerp(old, color, below < length * 0.7f ? amount * length * (1 - below / (length * 0.7f + 0.01f)) : 0);
    });

    /// <summary>A round head with light above and a shadow below.</summary>
    public PictureBuilder Rivet(int x, int y, Color light, Color middle, Color shadow) => this
        .Rect(x, y + 2, 2, 1, shadow)
        .Rect(x, y, 2, 2, middle)
        .Rect(x, y, 1, 1, light);

    /// <summary>A row of them, from a point on, each a step further.</summary>
    public PictureBuilder Rivets(int x, int y, int stepX, int stepY, int count, Color light, Color middle, Color shadow)
    {
        for (var i = 0; i < count; i++)
            Rivet(x + stepX * i, y + stepY * i, light, middle, shadow);
        return this;
    }

    /// <summary>Upright boards with grain and dark gaps.</summary>
    public PictureBuilder Wood(Color dark, Color light, int boards) => Each((x, y, _) =>
    {
        var (board, within) = (x * boards / Width, x * boards % Width);
        if (within < boards)
            return dark * 0.5f;
        var vein = Noise.Hills(x * 0.8f, y * 8f / Height + board * 3, 64, seed + board);
        return Color.Lerp(dark, light, Math.Clamp(vein * 0.8f + Noise.White(board, 1, seed) * 0.3f, 0, 1));
    });

    /// <summary>Cloth that catches the light in soft folds.</summary>
    public PictureBuilder Velvet(Color dark, Color light, int folds) => Each((x, y, _) =>
    {
        var fold = MathF.Sin((x / (float)Width * folds + Patch(x, y, 3, 2) * 0.5f) * MathF.Tau) * 0.5f + 0.5f;
        return Color.Lerp(dark, light, fold * fold * 0.8f + Noise.White(x, y, seed) * 0.15f);
    });

    /// <summary>White in the middle, clear at the rim: the glow round a lamp.</summary>
    public PictureBuilder Halo(float sharpness) => Each((x, y, _) =>
    {
        var (right, down) = ((x + 0.5f) / Width * 2 - 1, (y + 0.5f) / Height * 2 - 1);
        var light = MathF.Pow(Math.Max(0, 1 - MathF.Sqrt(right * right + down * down)), sharpness);
        return Color.White.WithAlpha(light);
    });

    private float Patch(int x, int y, int patches, int layer) =>
        Noise.Hills(x * patches / (float)Width, y * patches / (float)Height, patches, seed * 31 + layer);
}
