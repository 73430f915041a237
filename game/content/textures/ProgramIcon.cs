namespace Quarnvale;

/// <summary>
/// What stands for the game on a desktop: its slot machine, with the lever, and the eye that looks out of it. Drawn anew for each
/// size, in lengths of a sixteenth of the whole, so that edges meet pixels; only larger ones have lamps and buttons.
/// </summary>
public static class ProgramIcon
{
    /// <summary>Larger ones are this with larger pixels.</summary>
    private const int Finest = 64;

    /// <summary>In pixels, all that Windows and the desktops of Linux ask for.</summary>
    private static readonly int[] Sizes = [16, 32, 48, 64, 256];

    public static IReadOnlyList<Recipe<Picture>> All { get; } =
        Array.ConvertAll(Sizes, static size => new Recipe<Picture>($"Program icon {size}", () => Paint(size)));

    private static Picture Paint(int size)
    {
        var drawn = Math.Min(size, Finest);
        var pixel = 16f / drawn;
        return new PictureBuilder(size, size)
            .Each((x, y, _) => At((x * drawn / size + 0.5f) * pixel, (y * drawn / size + 0.5f) * pixel, pixel))
            .Build($"Program icon {size}", repeats: false);
    }

    /// <param name="pixel">Its width: the thinnest line there is.</param>
    private static Color At(float x, float y, float pixel) =>
        x < 11 ? CabinetAt(x - 5.5f, y, pixel) : LeverAt(x - 14, y, pixel);

    private static Color CabinetAt(float right, float y, float pixel)
    {
        var aside = Math.Abs(right);
        var hasDetails = pixel < 0.4f;
        if (y < 2)
            return aside > 2.5f + 3 * y ? Color.Clear
                : hasDetails && y is > 1 and < 1.5f && aside < 4.5f ? Every(1, right) ? Palette.Iron[7] : Palette.Brass[2]
                : y < pixel ? Palette.Brass[5]
                : Palette.Brass[4];
        if (aside > 4.5f)
            return hasDetails && (right + 5.5f < pixel || (right > 0 && right - 4.5f < pixel)) ? Palette.Brass[4] : Palette.Brass[3];
        return y switch
        {
            < 10 => EyeAt(right, y - 6, hasDetails),
            < 11 => hasDetails && y > 11 - pixel ? Palette.Brass[3] : Palette.Brass[4],
            < 13 => hasDetails && y is > 11.5f and < 12.25f && aside < 3.5f && Every(1, right) ? Palette.Bone[2] : Palette.Blood[3],
            < 14 => aside < 3 ? Palette.Brass[5] : Palette.Blood[2],
            _ => hasDetails && y < 14.5f && aside < 3 ? Palette.Blood[0] : Palette.Blood[2],
        };
    }

    private static Color EyeAt(float right, float down, bool hasDetails)
    {
        var (aside, above) = (Math.Abs(right), Math.Abs(down));
        if (above > Math.Min(2.4f, 2.6f * (1 - aside * aside / 22)))
            return hasDetails && Every(MathF.PI / 6, MathF.Atan2(down, right)) ? Palette.Blood[1] : Palette.Blood[0];
        if (aside * aside + above * above > 4)
            return hasDetails && down > 1 ? Palette.Iron[6] : Palette.Iron[7];
        return aside < 0.5f && above < 1.45f ? Palette.Brass[0]
            : hasDetails && right + down < -1.5f ? Palette.Brass[5]
            : hasDetails && right + down > 1.5f ? Palette.Brass[3]
            : Palette.Brass[4];
    }

    private static Color LeverAt(float right, float y, float pixel)
    {
        var down = y - 4;
        var distance = right * right + down * down;
        if (distance < 4.4f)
            return distance < 1.7f && right < 0 && down < 0 ? Palette.Sweets[0] : right + down > 1.2f ? Palette.Blood[2] : Palette.Blood[3];
        if (y is > 5 and < 12 && Math.Abs(right) < 1)
            return right < 0 ? Palette.Iron[7] : Palette.Bone[1];
        return y is > 10 and < 13 && right < 1 ? y < 10 + pixel ? Palette.Iron[6] : Palette.Iron[4] : Color.Clear;
    }

    /// <summary>Every other stretch of this length, one of them about 0.</summary>
    private static bool Every(float length, float place) => (int)MathF.Floor(place / length + 0.5f) % 2 == 0;
}
