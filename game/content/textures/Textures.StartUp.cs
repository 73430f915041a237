/*
 * Paints dark water, a valve, a pipe and a night scene by working out a colour for each pixel. A
 * picture is made at the first request for its property and kept in the backing field, so a later
 * request gets the same one. The builder hands column and row to a painting function, with rows
 * counted downwards. Both waves come from one painter and differ in colours and phase. The
 * pictures don't depend on one another and may be asked for in any order.
 */
namespace Quarnvale;

/// <remarks>What shows before the room and after it: dark water, a valve, and once in a while the sky.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] StartUpRecipes =>
    [
        new("Valve wheel", () => ValveWheel),
        new("Pipe", () => Pipe),
        new("Gloom", () => Gloom),
        new("Far wave", () => FarWave),
        new("Near wave", () => NearWave),
        new("Night over the valley", () => NightOverValley),
    ];

    public static Picture ValveWheel => field ??= new PictureBuilder(64, 64).Each(PaintValve).Build("Valve wheel", repeats: false);

    /// <summary>Upright, with a collar at each repetition.</summary>
    public static Picture Pipe => field ??= new PictureBuilder(26, 128, 4)
        .Each((x, y, _) =>
        {
            var isCollar = y < 9;
            // Runs from -1 to 1 across the half-width, 13 for the collar and 9 for the pipe: the
            // collar fills all 26 columns, the pipe columns 4 to 21.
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

    /// <summary>Stars, a low moon, two rows of hills and the lake that lies over everything.</summary>
    public static Picture NightOverValley => field ??= new PictureBuilder(NightWidth, NightHeight)
        .Each(PaintNight)
        .Quantise([Palette.Iron[0], Palette.Iron[7], .. Palette.Holy, .. Palette.Water[..2], .. Palette.Bone], dither: 0.03f)
        .Build("Night over the valley", repeats: false);

    private const int NightWidth = 320, NightHeight = 180, Shore = 128;

    /// <summary>
    /// Tests go from front to back and the first hit wins, so near hills hide far ones, and both
    /// hide moon and stars.
    /// </summary>
    private static Color PaintNight(int x, int y, Color old)
    {
        // The lake shows what stands above it, a little darker and in ripples.
        if (y > Shore)
        {
            var ripple = (int)(2.5f * MathF.Sin(y * 1.9f + 0.05f * x));
            // Two rows up for each row down, so the reflection is half as high: row 129 shows row
            // 126, row 179 shows row 26. The mirrored row lies above the shore, so the call
            // doesn't come back to this branch.
            var mirrored = PaintNight(Math.Clamp(x + ripple, 0, NightWidth - 1), Math.Max(0, Shore - 2 * (y - Shore)), old);
            return Color.Lerp(mirrored, Palette.Water[0], 0.45f);
        }
        if (y == Shore)
            return Palette.Water[1];
        var near = Shore - 10 - 9 * MathF.Sin(x * 0.021f + 2.2f) - 4 * MathF.Sin(x * 0.053f) - 2 * Noise.White(x / 3, 5);
        if (y > near)
            return Palette.Iron[0];
        var far = Shore - 30 - 13 * MathF.Sin(x * 0.013f + 0.4f) - 5 * MathF.Sin(x * 0.041f + 1);
        if (y > far)
            return Color.Lerp(Palette.Iron[1], Palette.Holy[0], 0.5f);
        var fromMoon = Vector2.Distance(new(x, y), new(296, 84));
        if (fromMoon < 13)
            return Vector2.Distance(new(x, y), new(291, 81)) < 11 ? Palette.Bone[2] : Palette.Bone[1];
        // The swapped arguments draw a second number for the star's colour. The first won't do, as
        // it is above 0.9965 for each star and would give them all the same one.
        if (Noise.White(x, y) > 0.9965f)
            return Noise.White(y, x) > 0.5f ? Palette.Iron[7] : Palette.Holy[3];
        var sky = Color.Lerp(Palette.Iron[0], Palette.Holy[1], MathF.Pow(y / (float)Shore, 1.6f));
        return Color.Lerp(sky, Palette.Holy[2], 0.45f * MathF.Exp(-(fromMoon - 13) / 22));
    }

    /// <summary>Lit evenly all round, since it turns.</summary>
    private static Color PaintValve(int x, int y, Color old)
    {
        var (across, up) = (x - 31.5f, y - 31.5f);
        var radius = MathF.Sqrt(across * across + up * up);
        // How far it is from the middle of the nearest of five spokes.
        var sector = MathF.Tau / 5;
        // Atan2 can be negative, and so would be the remainder below; a full turn more keeps it
        // positive without moving the spokes.
        var angle = MathF.Atan2(across, up) + MathF.Tau;
        // The remainder less half a sector is the angle to the nearest spoke, at most 36 degrees,
        // and its sine times the radius is the distance sideways. At radius 20 and 5 degrees off
        // that is about 1.7.
        var aside = radius * MathF.Abs(MathF.Sin(angle % sector - sector / 2));
        // The order counts: hub first, then the outside and the rim from the edge inwards. What is
        // left, from 8 to 21, is spoke or gap.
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
            // The crest lies between rows 1 and 8. Both sines close over 64 columns, so the sides
            // meet, and the phase moves the same shape sideways.
            var depth = y - (int)(5 + 2.6f * MathF.Sin(turn + phase) + 1.3f * MathF.Sin(2 * turn + 2 * phase));
            if (depth is 0 or 1)
                return depth == 0 ? crest : Color.Lerp(crest, water, 0.5f);
            return depth < 0 ? Color.Clear : Color.Lerp(water, Palette.Iron[0], Math.Min(1, depth / 190f));
        })
        .Quantise([.. Palette.Iron[..2], .. Palette.Water], dither: 0.045f)
        .Build(name);
}
