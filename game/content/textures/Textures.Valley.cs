/*
 * Paints the ground of the valley, the sea at dawn with its crests and gulls, and a grey sea with
 * clouds. Dawn, both rows of crests and the gulls share one width and height, and the crests are
 * placed by the same horizon as the sea, so the layers fit over one another. Silt and the crests
 * wrap their patterns round at the sides. Chance comes from noise at fixed places, not from a
 * running generator.
 */
namespace Quarnvale;

/// <remarks>The valley outside, and the sea over it.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] ValleyRecipes =>
    [
        new("Silt", () => Silt),
        new("Light in the haze", () => HazeLight),
        new("Dawn", () => Dawn),
        new("Dawn swell", () => DawnSwell),
        new("Dawn waves", () => DawnWaves),
        new("Gulls", () => Gulls),
        new("Grey sea", () => GreySea),
        new("Grey clouds", () => GreyClouds),
    ];

    /// <summary>Mud that dried in plates, and a little water in the cracks.</summary>
    public static Picture Silt => field ??= new PictureBuilder(128, 128, 41).Each(PaintSilt)
        .Mottle(Palette.Iron[3], 4, 0.55f).Mottle(Palette.Bone[0], 3, 0.35f, 2).Grain(0.09f).Build("Silt");

    /// <summary>Each plate is what lies nearest to its middle; where two are equally near is a crack.</summary>
    private static Color PaintSilt(int x, int y, Color old)
    {
        const int plates = 5;
        const float size = 128f / plates;
        var (nearest, second, tone) = (float.MaxValue, float.MaxValue, 0f);
        var (column, row) = ((int)(x / size), (int)(y / size));
        for (var i = column - 1; i <= column + 1; i++)
            for (var k = row - 1; k <= row + 1; k++)
            {
                // Plates past the edge take the noise of those at the opposite side: -1 becomes 4
                // and 5 becomes 0. Adding first is needed, as -1 % 5 stays -1.
                var (a, b) = ((i + plates) % plates, (k + plates) % plates);
                // The place uses the unwrapped numbers and the noise the wrapped ones. So a plate
                // cut by the right edge goes on at the left, and the picture repeats without a
                // seam.
                var middle = new Vector2(i + 0.15f + 0.7f * Noise.White(a, b, 5), k + 0.15f + 0.7f * Noise.White(a, b, 6)) * size;
                var distance = Vector2.Distance(middle, new(x, y));
                // The old nearest becomes the second; the right side is read in full before
                // anything is assigned.
                if (distance < nearest)
                    (second, nearest, tone) = (nearest, distance, Noise.White(a, b, 7));
                else if (distance < second)
                    second = distance;
            }
        // Zero on the border between two plates. On the line between their middles it grows by two
        // for each pixel, so a limit of 1.6 makes a crack about 1.6 pixels wide.
        var edge = second - nearest;
        var mud = Color.Lerp(Palette.Iron[4], Palette.Bone[0], 0.45f) * (0.8f + 0.25f * tone);
        return edge < 1.6f ? Palette.Water[0] : edge < 3.4f ? mud * 1.35f : mud;
    }

    /// <summary>Like <see cref="Halo"/>, fine enough to stand as high as a house.</summary>
    public static Picture HazeLight => field ??= new PictureBuilder(128, 128).Halo(2).Build("Light in the haze", repeats: false);

    /// <summary>The sea from above, before anybody is up.</summary>
    public static Picture Dawn => field ??= new PictureBuilder(DawnWidth, 180, 3).Each(static (x, y, _) =>
        {
            const int sunX = 214;
            if (y < Horizon)
            {
                var up = (Horizon - y) / (float)Horizon;
                // Each band starts with the colour in which the one below it ends, so no edge
                // shows at 0.35 and 0.7.
                var sky = up < 0.35f ? Color.Lerp(Palette.Brass[5], Palette.Sweets[0], up / 0.35f)
                    : up < 0.7f ? Color.Lerp(Palette.Sweets[0], Palette.Holy[2], (up - 0.35f) / 0.35f)
                    : Color.Lerp(Palette.Holy[2], Palette.Holy[1], (up - 0.7f) / 0.3f);
                // Stretched eight times wider than high, and kept off the seven rows above the
                // horizon.
                var streak = Noise.Hills(x / 40f, y / 5f, 8, 4) > 0.62f && up > 0.1f;
                // The middle is three rows above the horizon, so the sea cuts off the lower part
                // of the disc.
                var sun = new Vector2(x - sunX, y - Horizon + 3).Length();
                return sun < 13 ? Palette.Iron[7] : Color.Lerp(streak ? Color.Lerp(sky, Palette.Brass[5], 0.45f) : sky, Palette.Brass[5], Math.Clamp(1 - (sun - 13) / 46, 0, 1) * 0.8f);
            }
            var near = (y - Horizon) / (180f - Horizon);
            var sea = Color.Lerp(Color.Lerp(Palette.Water[2], Palette.Sweets[0], 0.3f), Palette.Water[1], MathF.Sqrt(near));
            // The sun's path widens from 5 columns either side at the horizon to nearly 39 at the
            // bottom. Its sparks grow from 2 to 8 columns, while the rising limit makes them
            // rarer.
            var isGlitter = Math.Abs(x - sunX) < 5 + near * 34 && Noise.White(x / (2 + (int)(near * 7)), y, 9) > 0.35f + near * 0.45f;
            return isGlitter ? Palette.Brass[5] : sea;
        })
        .Quantise([.. Palette.All, .. Palette.Sweets], 0.14f).Build("Dawn", repeats: false);

    /// <summary>Far crests.</summary>
    public static Picture DawnSwell => field ??= PaintCrests("Dawn swell", Horizon + 6, 180, 7, Color.Lerp(Palette.Water[3], Palette.Sweets[0], 0.4f), 12);

    /// <summary>Near crests.</summary>
    public static Picture DawnWaves => field ??= PaintCrests("Dawn waves", Horizon + 34, 180, 15, Palette.Water[0], 26);

    /// <summary>Seen from higher still.</summary>
    public static Picture Gulls => field ??= PaintGulls();

    /// <summary>What one sees from an office.</summary>
    public static Picture GreySea => field ??= new PictureBuilder(128, 64, 8).Each(static (x, y, _) =>
        {
            var near = y / 63f;
            var crest = Noise.Hills(x / 4f, y / (1 + near * 1.4f), 32, 3);
            return Color.Lerp(Color.Lerp(Palette.Iron[5], Palette.Iron[3], near), Palette.Iron[6], crest > 0.68f ? 0.6f : 0);
        })
        .Quantise([.. Palette.Iron, .. Palette.Water], 0.08f).Build("Grey sea");

    public static Picture GreyClouds => field ??= new PictureBuilder(128, 96, 9)
        .Fill(Palette.Iron[5]).Mottle(Palette.Iron[6], 4, 0.9f).Mottle(Palette.Iron[4], 6, 0.7f, 2)
        .Quantise(Palette.Iron, 0.1f).Build("Grey clouds");

    private const int DawnWidth = 320;
    /// <summary>
    /// Moving it shifts the sun and both rows of crests too, as these are set from it.
    /// </summary>
    private const int Horizon = 70;

    /// <summary>Short strokes, longer and farther apart the nearer they are. They meet at the picture's sides.</summary>
    private static Picture PaintCrests(string name, int from, int to, int step, Color color, int length)
    {
        var paint = new PictureBuilder(DawnWidth, 180);
        var row = 0;
        // Rows start 0.35 of a step apart and end at nearly 1.35. The step must be above zero, or
        // the loop would not end.
        for (float y = from; y < to; y += step * (0.35f + (y - from) / (to - from)), row++)
            for (var i = 0; i < 9; i++)
            {
                // The length also goes into the noise, so that far and near crests don't lie at
                // the same places.
                var left = (int)(Noise.White(i, row, length) * DawnWidth);
                var width = (int)(length * (0.4f + Noise.White(i, row, 2)) * (0.4f + (y - from) / (to - from)));
                // Set pixel by pixel, so that a stroke can go on at the left side. The outer
                // quarters lie one row lower, which bends it: of 16 pixels, 4 to 12 are high.
                for (var x = 0; x < width; x++)
                    paint.Rect((left + x) % DawnWidth, (int)y + (x < width / 4 || x > width * 3 / 4 ? 1 : 0), 1, 1, color.WithAlpha(0.7f));
            }
        return paint.Build(name);
    }

    private static Picture PaintGulls()
    {
        var paint = new PictureBuilder(DawnWidth, 180);
        // The cast gives the list a type, without which foreach could not take it. The flag
        // chooses between the large bird and the small one.
        foreach (var (x, y, isLarge) in (ReadOnlySpan<(int, int, bool)>)[(40, 52, false), (58, 60, false), (66, 47, false), (120, 106, true), (150, 92, true), (236, 128, true), (268, 38, false), (284, 45, false)])
            if (isLarge)
                paint.Stencil(x, y, "abc", [Palette.Iron[7], Palette.Iron[6], Palette.Iron[3]],
                    "..aaa.......aaa..",
                    ".aaaaaa...aaaaaa.",
                    "cabbbaaaaaaabbbac",
                    "c....bbaaabb....c",
                    ".......aaa.......",
                    "........b........");
            else
                paint.Stencil(x, y, "a", [Palette.Iron[2]],
                    ".aa..aa.",
                    "a..aa..a");
        return paint.Build("Gulls");
    }
}
