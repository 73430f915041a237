namespace Quarnvale;

/// <remarks>What shows before the room: dark water and a valve.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] StartUpRecipes =>
    [
        new("Valve wheel", () => ValveWheel),
        new("Pipe", () => Pipe),
        new("Gloom", () => Gloom),
        new("Far wave", () => FarWave),
        new("Near wave", () => NearWave),
    ];

    public static Picture ValveWheel => field ??= new PictureBuilder(64, 64).Each(PaintValve).Build("Valve wheel", repeats: false);

    /// <summary>Upright, with a collar at each repetition.</summary>
    public static Picture Pipe => field ??= new PictureBuilder(26, 128, 4)
        .Each((x, y, _) =>
        {
            var isCollar = y < 9;
            var across = (x - 12.5f) / (isCollar ? 13 : 9);
            if (MathF.Abs(across) > 1)
                return Color.Clear;
            if (MathF.Abs(across) > 0.88f || (isCollar && y is 0 or 8) || y == 9)
                return Palette.Iron[0];
            var light = Math.Max(0, 1 - MathF.Abs(across + 0.35f) * 1.15f);
            return Color.Lerp(Palette.Enamel[0], isCollar ? Palette.Brass[2] : Palette.Enamel[3], light);
        })
        .Quantise(Palette.All, dither: 0.03f)
        .Build("Pipe");

    /// <summary>Darkness with a spot of light a little above its middle.</summary>
    public static Picture Gloom => field ??= new PictureBuilder(320, 180)
        .Each((x, y, _) =>
        {
            var (right, down) = ((x - 159.5f) / 150, (y - 74) / 92f);
            return Palette.Iron[0].WithAlpha(Math.Clamp(0.15f + 0.95f * MathF.Sqrt(right * right + down * down), 0, 0.97f));
        })
        .Build("Gloom", repeats: false);

    // From the crest down to the depth of a whole picture.
    public static Picture FarWave => field ??= Wave("Far wave", Palette.Water[1], Palette.Water[2], 0.6f);
    public static Picture NearWave => field ??= Wave("Near wave", Palette.Water[0], Palette.Water[3], 2.9f);

    /// <summary>Lit evenly all round, since it turns.</summary>
    private static Color PaintValve(int x, int y, Color old)
    {
        var (across, up) = (x - 31.5f, y - 31.5f);
        var radius = MathF.Sqrt(across * across + up * up);
        // How far it is from the middle of the nearest of five spokes.
        var sector = MathF.Tau / 5;
        var angle = MathF.Atan2(across, up) + MathF.Tau;
        var aside = radius * MathF.Abs(MathF.Sin(angle % sector - sector / 2));
        return radius switch
        {
            < 3 => Palette.Brass[5],
            < 6 => Palette.Brass[3],
            < 8 => Palette.Brass[1],
            < 9 when aside > 3 => Palette.Iron[0],
            > 31.5f => Color.Clear,
            > 30 or (> 21 and < 22.5f) => Palette.Iron[0],
            > 28 => Palette.Blood[1],
            > 25 => Palette.Blood[3],
            >= 22.5f => Palette.Blood[2],
            _ => aside < 1.5f ? Palette.Blood[3] : aside < 3 ? Palette.Blood[1] : aside < 4.2f ? Palette.Iron[0] : Color.Clear,
        };
    }

    private static Picture Wave(string name, Color water, Color crest, float phase) => new PictureBuilder(64, 360)
        .Each((x, y, _) =>
        {
            var turn = MathF.Tau * x / 64;
            var depth = y - (int)(5 + 2.6f * MathF.Sin(turn + phase) + 1.3f * MathF.Sin(2 * turn + 2 * phase));
            if (depth is 0 or 1)
                return depth == 0 ? crest : Color.Lerp(crest, water, 0.5f);
            return depth < 0 ? Color.Clear : Color.Lerp(water, Palette.Iron[0], Math.Min(1, depth / 190f));
        })
        .Quantise([.. Palette.Iron[..2], .. Palette.Water], dither: 0.045f)
        .Build(name);
}
