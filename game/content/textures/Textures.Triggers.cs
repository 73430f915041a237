namespace Quarnvale;

/// <remarks>What flies with charms that show what they do.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] TriggerRecipes =>
    [
        new("Burst", () => Burst),
    ];

    /// <summary>A star of twelve points, the ground for a word.</summary>
    public static Picture Burst => field ??= new PictureBuilder(64, 64)
        .Each((x, y, _) =>
        {
            var (right, up) = (x - 31.5f, y - 31.5f);
            var distance = MathF.Sqrt(right * right + up * up);
            var point = Math.Abs(MathF.Atan2(up, right) / MathF.Tau * 12 % 1);
            var rim = 31 - 14 * (1 - Math.Abs(2 * point - 1));
            return distance > rim ? Color.Clear : distance > rim - 3 ? Palette.Brass[4] : distance > rim - 5 ? Palette.Blood[1] : Palette.Blood[2];
        })
        .Build("Burst", repeats: false);
}
