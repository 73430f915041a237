namespace Quarnvale;

/// <remarks>What is seen with charms that show what they do.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] TriggerRecipes =>
    [
        new("Burst", () => Burst),
        new("Balloon cloth", () => BalloonCloth),
        new("Balloon tip", () => BalloonTip),
    ];

    /// <summary>A star of twelve points, the ground for a word.</summary>
    public static Picture Burst => field ??= new PictureBuilder(64, 64)
        .Each((x, y, _) =>
        {
            var (right, up) = (x - 31.5f, y - 31.5f);
            var distance = MathF.Sqrt(right * right + up * up);
            var point = Math.Abs(MathF.Atan2(up, right) / MathF.Tau * 12 % 1);
            var rim = 31 - 14 * (1 - Math.Abs(2 * point - 1));
            return distance > rim ? Color.Clear : distance > rim - 3 ? Palette.Brass[4] : distance > rim - 5 ? Palette.Holy[1] : Palette.Holy[2];
        })
        .Build("Burst", repeats: false);

    /// <summary>Velvet with a stitched hem, pinned up over the red button. It is pulled to the length that its charms need.</summary>
    public static Picture BalloonCloth => field ??= new PictureBuilder(26, 48, 8)
        .Velvet(Palette.Blood[0], Palette.Blood[1], 2)
        .Each(static (x, y, cloth) =>
            x is 0 or 25 || y is 0 or 47 ? Palette.Brass[3]
            : x is 2 or 23 ? y % 4 < 2 ? Palette.Brass[4] : cloth
            : y is 2 or 45 ? x % 4 < 2 ? Palette.Brass[4] : cloth
            : cloth)
        .Build("Balloon cloth", repeats: false);

    /// <summary>Hangs from the cloth and points at the button.</summary>
    public static Picture BalloonTip => field ??= new PictureBuilder(7, 7)
        .Fill(Color.Clear)
        .Stencil(0, 0, "ab", [Palette.Brass[2], Palette.Brass[4]],
            "abbbbba",
            "abbbba.",
            "abbba..",
            "abba...",
            "aba....",
            "aa.....",
            "a......")
        .Build("Balloon tip", repeats: false);
}
