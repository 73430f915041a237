/*
 * Paints what surrounds the symbols of the slot machine: cloth, drums, glass, title, fires,
 * flashes, small bits of light, and the colour sheets for meshes. Each picture is painted on its
 * first read and kept. Most are formulas that Each runs for every pixel, and Eye, Triangle, Glare,
 * PaintFire and PaintSwatches hold the shared ones. PlaceOfSwatch finds a colour's column on the
 * sheets, which works because they all follow the order of Palette.Swatches. Only the strip, the
 * fires and the heaven are built without "repeats: false".
 */
namespace Quarnvale;

/// <remarks>What the slot machine's screen shows besides its symbols.</remarks>
public static partial class Textures
{
    private const int DrumWidth = 40;

    private const int DrumHeight = 132;

    /// <summary>
    /// SlotStrip stamps it twice, at (8, 6) and (-4, 30). That is half of its 24 by 48 pixels apart
    /// in both directions, so the rows of the pattern are staggered.
    /// </summary>
    private static readonly string[] WovenThrisk =
    [
        "...bb...",
        "a..bb..a",
        "aa.bb.aa",
        "a.aaaa.a",
        "a.aaaa.a",
        ".a.aa.a.",
        "..aaaa..",
        "...aa...",
    ];

    /// <summary>
    /// Reading the list paints nothing, as the pictures wait inside the lambdas. The names repeat
    /// those given to Build, not those of the properties: CoinBit is "Coin".
    /// </summary>
    private static Recipe<Picture>[] SlotRecipes =>
    [
        new("Slot strip", () => SlotStrip),
        new("Slot drums", () => SlotDrums),
        new("Slot title", () => SlotTitle),
        new("Slot glass", () => SlotGlass),
        new("Slot icons", () => SlotIcons),
        new("Slot eye", () => SlotEye),
        new("Slot light above", () => SlotLightAbove),
        new("Slot dark below", () => SlotDarkBelow),
        new("Slot cell", () => SlotCell),
        new("Slot noise", () => SlotNoise),
        new("Slot led", () => SlotLed),
        new("Coin", () => CoinBit),
        new("Spark", () => Spark),
        new("Puff", () => Puff),
        new("Flash burst", () => FlashBurst),
        new("Flash alarm", () => FlashAlarm),
        new("Swatches", () => Swatches),
        new("Swatches of charms", () => SwatchesOfCharms),
        new("Swatches of the night", () => SwatchesOfTheNight),
        new("TextureSlotMachineFire", () => SlotFire),
        new("TextureSlotMachineFireSuper", () => SlotFireSuper),
        new("TextureSlotMachine999", () => SlotHeaven),
    ];

    /// <summary>One pixel for each colour of the palette: what is painted with it can still turn all gold.</summary>
    public static Picture Swatches => field ??= PaintSwatches("Swatches", color => color);

    /// <summary>The same with blood gone cold.</summary>
    public static Picture SwatchesOfTheNight => field ??= PaintSwatches("Swatches of the night", color =>
        Array.IndexOf(Palette.Blood, color) is var shade and >= 0 ? Palette.Holy[shade]
        : Array.IndexOf(Palette.Brass, color) is var heat and >= 0 ? Palette.Water[Math.Min(heat, 3)]
        : color);

    /// <summary>Light before the player: strong in the middle, and the corners of the room stay dark.</summary>
    public static Picture FlashBurst => field ??= Glare("Flash burst", static distance => Math.Clamp(1.05f - 0.72f * distance, 0.08f, 1));

    /// <summary>The middle stays clear, so that the player sees what he is warned of.</summary>
    public static Picture FlashAlarm => field ??= Glare("Flash alarm", static distance => Math.Clamp(0.4f + 0.5f * distance, 0, 1));

    /// <summary>The cloth behind the reels: dark, with thrisks woven in.</summary>
    public static Picture SlotStrip => field ??= new PictureBuilder(24, 48, 13)
        .Velvet(Palette.Holy[0] * 0.55f, Palette.Holy[0] * 0.95f, 1)
        .Stencil(8, 6, "ab", [Palette.Holy[1] * 0.8f, Palette.Holy[1]], WovenThrisk)
        .Stencil(-4, 30, "ab", [Palette.Holy[1] * 0.8f, Palette.Holy[1]], WovenThrisk)
        .Build("Slot strip");

    /// <summary>Lies over the reels: they are round, and bars stand between them.</summary>
    public static Picture SlotDrums => field ??= new PictureBuilder(5 * DrumWidth, DrumHeight)
        .Each((x, y, _) =>
        {
            // 0 in the middle row and almost 1 at the top and bottom.
            var height = Math.Abs((y + 0.5f) / DrumHeight * 2 - 1);
            // Columns 39 and 40 both count, so bars between drums are 2 wide, while the outer
            // edges get 1.
            var bar = x % DrumWidth is 0 or DrumWidth - 1;
            if (bar)
                return Color.Lerp(Palette.Brass[3], Palette.Brass[0], height * height).WithAlpha(1);
            var edge = x % DrumWidth is 1 or DrumWidth - 2 ? 0.45f : 0;
            // The seventh power leaves the middle 72 percent of the height clear; then the black
            // grows in steps of a seventh, up to 5/7 in the first and last row. Beside a bar it is
            // never less than 0.45.
            return Color.Black.WithAlpha(Math.Max(edge, MathF.Round(MathF.Pow(height, 7) * 5) / 7));
        })
        .Build("Slot drums", repeats: false);

    /// <summary>Old glass: lines, dark corners and the reflection of a window.</summary>
    public static Picture SlotGlass => field ??= new PictureBuilder(96, 64)
        .Each((x, y, _) =>
        {
            var (right, down) = ((x + 0.5f) / 48 - 1, (y + 0.5f) / 32 - 1);
            // Subtracting 0.12 keeps the middle clear: along the middle row, dark starts only
            // about 77 percent of the way to the side. In the corners both terms add up to about
            // 0.53.
            var corner = Math.Clamp(right * right * right * right * 0.34f + down * down * down * down * 0.34f - 0.12f, 0, 0.7f);
            // Two slanting stripes, one where x + y is 23 to 33 and one where it is 39 or 40. The
            // limit of y < 30 holds for both, since the whole pattern is tested before the &&.
            var gleam = x + y is > 22 and < 34 or > 38 and < 41 && y < 30 ? 0.05f : 0;
            // A pixel has one colour, so the stronger of gleam and dark takes it. Where both are
            // 0, black of no opacity leaves the glass clear.
            return gleam > corner ? Color.White.WithAlpha(gleam) : Color.Black.WithAlpha(corner);
        })
        .Build("Slot glass", repeats: false);

    /// <summary>The machine asleep: an eye that is also a slot for coins.</summary>
    public static Picture SlotTitle => field ??= new PictureBuilder(120, 80, 3)
        .Each((x, y, _) =>
        {
            // The same middle as that of the Eye below; move both, or the rays no longer start
            // from it.
            var (right, down) = (x - 59.5f, y - 32f);
            // The sine changes its sign 24 times in a full turn, which gives 12 light rays and 12
            // dark ones of 15 degrees each.
            var ray = MathF.Sin(MathF.Atan2(down, right) * 12) > 0;
            var far = MathF.Sqrt(right * right + down * down) / 72;
            return Color.Lerp(ray ? Palette.Blood[2] : Palette.Blood[1], Palette.Blood[0] * 0.5f, Math.Clamp(far, 0, 1));
        })
        .Eye(59.5f, 32, 36, 19, Palette.Brass[5], Palette.Brass[3])
        .Letters("QUARNVALE", 25, 62, Palette.Brass[0], 2)
        .Letters("QUARNVALE", 24, 61, Palette.Brass[5], 2)
        .Frame(2, 2, 116, 76, Palette.Brass[3], Palette.Brass[2])
        .Quantise(Palette.All, 0.05f)
        .Build("Slot title", repeats: false);

    public static Picture SlotEye => field ??= new PictureBuilder(96, 64)
        .Fill(Color.Clear)
        .Eye(47.5f, 31.5f, 44, 26, Palette.Bone[2], Palette.Holy[2])
        .Build("Slot eye", repeats: false);

    /// <summary>
    /// The triangle paints over whatever lies inside it, so the eye has to come after.
    /// </summary>
    public static Picture SlotLightAbove => field ??= new PictureBuilder(96, 64)
        .Fill(Color.Clear)
        .Triangle(isUpright: true, Palette.Brass[5], Palette.Brass[4])
        .Eye(47.5f, 42, 15, 9, Palette.Iron[7], Palette.Water[2])
        .Build("Slot light above", repeats: false);

    /// <summary>
    /// The eyes stand 11.5 to each side of 47.5, the middle of the triangle. Standing on its tip,
    /// it is wide enough for both at row 19.
    /// </summary>
    public static Picture SlotDarkBelow => field ??= new PictureBuilder(96, 64)
        .Fill(Color.Clear)
        .Triangle(isUpright: false, Palette.Blood[3], Palette.Blood[2])
        .Eye(36, 19, 9, 5, Palette.Brass[5], Palette.Blood[0])
        .Eye(59, 19, 9, 5, Palette.Brass[5], Palette.Blood[0])
        .Build("Slot dark below", repeats: false);

    /// <summary>The light behind a symbol that scores.</summary>
    public static Picture SlotCell => field ??= new PictureBuilder(20, 22)
        .Each((x, y, _) =>
        {
            // Counts pixels from the nearest border. The outermost ring stays clear, the next is a
            // white line, and inside it the light falls from 0.45 at 2 to 0.15 at 8 and beyond.
            var edge = Math.Min(Math.Min(x, 19 - x), Math.Min(y, 21 - y));
            return edge switch
            {
                0 => Color.Clear,
                1 => Color.White,
                _ => Color.White.WithAlpha(0.55f - Math.Min(edge, 8) * 0.05f),
            };
        })
        .Build("Slot cell", repeats: false);

    /// <summary>Shows in a cell while its symbol is replaced.</summary>
    public static Picture SlotNoise => field ??= new PictureBuilder(22, 24)
        .Each((x, y, _) => Palette.Iron[(int)(Noise.White(x, y, 9) * 7.99f)] * (y % 3 == 0 ? 0.6f : 1))
        .Frame(0, 0, 22, 24, Palette.Water[3], Palette.Water[2])
        .Build("Slot noise", repeats: false);

    /// <summary>Little lamps that are off.</summary>
    public static Picture SlotLed => field ??= new PictureBuilder(92, 20)
        .Each((x, y, _) => x % 2 == 0 && y % 2 == 0 ? Palette.Brass[0] : Palette.Brass[0] * 0.35f)
        .Build("Slot led", repeats: false);

    /// <summary>
    /// Can't be called Coin, as this class already has a method of that name.
    /// </summary>
    public static Picture CoinBit => field ??= new PictureBuilder(9, 9)
        .Fill(Color.Clear)
        .Disc(4, 4, 4.2f, Palette.Brass[2]).Disc(4, 4, 3.2f, Palette.Brass[4])
        .Rect(3, 2, 1, 5, Palette.Brass[5]).Rect(5, 2, 1, 5, Palette.Brass[2])
        .Build("Coin", repeats: false);

    /// <summary>
    /// Both inks are white and differ only in opacity, so the star has soft tips without any grey.
    /// </summary>
    public static Picture Spark => field ??= new PictureBuilder(9, 9)
        .Fill(Color.Clear)
        .Stencil(0, 0, "aw", [Color.White.WithAlpha(0.6f), Color.White],
            "....a....",
            "....w....",
            "...awa...",
            "..awwwa..",
            "awwwwwwwa",
            "..awwwa..",
            "...awa...",
            "....w....",
            "....a....")
        .Build("Spark", repeats: false);

    /// <summary>
    /// Halo must come first: the noise only scales the opacity it left, and rounding to fifths
    /// turns the soft edge into steps.
    /// </summary>
    public static Picture Puff => field ??= new PictureBuilder(16, 16, 5)
        .Halo(0.8f)
        .Each((x, y, old) => old.WithAlpha(MathF.Round(old.A * (0.6f + 0.6f * Noise.Hills(x * 0.3f, y * 0.3f, 5, 3)) * 5) / 5))
        .Build("Puff", repeats: false);

    public static Picture SlotFire => field ??=
        PaintFire("TextureSlotMachineFire", Palette.Blood[2], Palette.Brass[3], Palette.Brass[5], 3);

    /// <summary>
    /// PaintFire uses its seed and the next one, here 8 and 9. SlotFire has 3 and 4, so the two
    /// fires share no noise.
    /// </summary>
    public static Picture SlotFireSuper => field ??=
        PaintFire("TextureSlotMachineFireSuper", Palette.Holy[1], Palette.Holy[2], Palette.Iron[7], 8);

    /// <summary>Feathers of light that never land.</summary>
    public static Picture SlotHeaven => field ??= new PictureBuilder(64, 64)
        .Each((x, y, _) =>
        {
            // Three whole waves across the width, so the left and right edges meet. The third
            // power makes the rays narrow: halfway up, 0.5 becomes 0.125.
            var ray = MathF.Pow(MathF.Sin(x / 64f * MathF.Tau * 3) * 0.5f + 0.5f, 3);
            var feather = Noise.Hills(x / 4f, y / 16f, 16, 4);
            var light = Math.Clamp(ray * 0.7f + feather * 0.7f - 0.35f, 0, 1);
            // Opacity moves in six steps from 0.15 to about 0.98; a light of 0.6 gives 0.15 + 3/6
            // = 0.65.
            return Color.Lerp(Palette.Brass[4], Palette.Iron[7], light).WithAlpha(0.15f + MathF.Round(light * 5) / 6);
        })
        .Build("TextureSlotMachine999");

    /// <summary>For meshes on which <see cref="ToneOfSwatch"/> is painted: both together give the palette's colours.</summary>
    public static Picture SwatchesOfCharms => field ??= PaintSwatches("Swatches of charms", color => color * (1 / ToneOfSwatch(color)));

    /// <summary>What remains of a colour when a modifier covers it: eyes, letters and stripes can still be told apart.</summary>
    public static float ToneOfSwatch(Color color) => 0.5f + 0.5f * MathF.Sqrt(0.3f * color.R + 0.55f * color.G + 0.15f * color.B);

    /// <summary>Where a colour of the palette lies in <see cref="Swatches"/>.</summary>
    public static Vector2 PlaceOfSwatch(Color color)
    {
        var (best, least) = (0, float.MaxValue);
        for (var i = 0; i < Palette.Swatches.Length; i++)
        {
            // Opacity doesn't count. A colour that isn't in the palette gets the nearest one, and
            // of equally near ones the first.
            var (red, green, blue) = (Palette.Swatches[i].R - color.R, Palette.Swatches[i].G - color.G, Palette.Swatches[i].B - color.B);
            var distance = red * red + green * green + blue * blue;
            if (distance < least)
                (best, least) = (i, distance);
        }
        // The half aims at the middle of the pixel, away from its neighbours: with 10 swatches,
        // number 3 would lie at 0.35.
        return new((best + 0.5f) / Palette.Swatches.Length, 0.5f);
    }

    /// <summary>White of an opacity that depends on how far it is from the middle; the nearest edges are 1 away.</summary>
    private static Picture Glare(string name, Func<float, float> strength) => new PictureBuilder(160, 90)
        .Each((x, y, _) =>
        {
            // Each axis is scaled by its own half, so the light is an ellipse that fits the
            // picture, and the corners are about 1.4 away.
            var (right, down) = ((x - 79.5f) / 80, (y - 44.5f) / 45);
            var light = strength(MathF.Sqrt(right * right + down * down));
            // Squaring deepens the falloff: at distance 1 the burst has 0.33 and shows 0.11, the
            // alarm has 0.9 and shows 0.81.
            return Color.White.WithAlpha(light * light);
        })
        .Build(name, repeats: false);

    /// <summary>
    /// A turn may change a colour but not its column. The night's turn takes Holy at the index
    /// found in Blood, so Holy needs at least as many shades; for Brass the index stops at 3.
    /// </summary>
    private static Picture PaintSwatches(string name, Func<Color, Color> turn) =>
        new PictureBuilder(Palette.Swatches.Length, 1).Each((x, _, _) => turn(Palette.Swatches[x])).Build(name, repeats: false);

    /// <summary>Tongues that rise without end; between them one still sees what burns.</summary>
    private static Picture PaintFire(string name, Color cool, Color warm, Color hot, int seed) => new PictureBuilder(64, 64)
        .Each((x, y, _) =>
        {
            // Two whole waves over the height, so the bend is the same where the top meets the
            // bottom.
            var sway = MathF.Sin(y / 64f * MathF.Tau * 2) * 2;
            // The finer layer bends the other way, so the tongues twist instead of sliding
            // sideways as one.
            var heat = Noise.Hills((x + sway) / 8f, y / 16f, 8, seed) * 0.65f + Noise.Hills((x - sway) / 4f, y / 8f, 16, seed + 1) * 0.45f;
            // The hottest band is tested first, as each lower limit would also match it. Two
            // noises of 0.5 give 0.55, the darkened cool colour. Nothing is clearer than 0.6.
            return heat switch
            {
                > 0.86f => hot.WithAlpha(0.9f),
                > 0.76f => warm.WithAlpha(0.85f),
                > 0.62f => cool.WithAlpha(0.8f),
                > 0.5f => (cool * 0.6f).WithAlpha(0.7f),
                _ => (cool * 0.25f).WithAlpha(0.6f),
            };
        })
        .Build(name);

    /// <summary>Lids, white, iris, and a pupil like a slot.</summary>
    private static PictureBuilder Eye(
        this PictureBuilder paint, float centerX, float centerY, float halfWidth, float halfHeight, Color white, Color iris) =>
        paint.Each((x, y, old) =>
        {
            var (right, down) = ((x - centerX) / halfWidth, (y - centerY) / halfHeight);
            // Two arcs that meet in the corners.
            var lid = 1 - right * right;
            // Outside the lids the old pixel stays, so an eye can lie on any ground. Halfway to a
            // corner the lid is at 0.75 of the half height.
            if (lid <= 0 || Math.Abs(down) > lid)
                return old;
            // The line is 2.4 pixels thick at any size, hence the division. Towards the corners
            // the opening is thinner than that and closes: with a half height of 5, beyond about
            // 0.72 of the half width.
            if (Math.Abs(down) > lid - 2.4f / halfHeight)
                return Palette.Iron[0];
            // Both are divided by the half height, or the iris would be stretched as wide as the
            // eye.
            var (own, height) = ((x - centerX) / halfHeight, (y - centerY) / halfHeight);
            var far = own * own + height * height;
            // Tested before the iris, which it lies in. With a half height of 5 and a whole number
            // as its centre, the pupil is 1 pixel wide and 5 tall.
            if (Math.Abs(own) < 0.13f && Math.Abs(height) < 0.5f)
                return Palette.Iron[0];
            return far < 0.5f ? Color.Lerp(iris * 1.25f, iris * 0.6f, far * 2) : Color.Lerp(white, white * 0.55f, Math.Abs(right));
        });

    private static PictureBuilder Triangle(this PictureBuilder paint, bool isUpright, Color light, Color dark) => paint.Each((x, y, old) =>
    {
        // Counted from the tip, so one formula serves both directions, and the fill darkens
        // towards the base either way.
        var height = isUpright ? y : paint.Height - 1 - y;
        var half = height * 0.72f;
        var side = Math.Abs(x - paint.Width / 2f + 0.5f);
        // Leaves 3 rows free at the tip and 3 at the base.
        if (height < 3 || height > paint.Height - 4 || side > half)
            return old;
        // The rim is about 5 pixels thick at the sides and 5 rows at the base. The cast matters:
        // whole numbers would divide to 0 and the fill would never darken.
        return side > half - 5 || height > paint.Height - 9 ? light : Color.Lerp(dark, dark * 0.25f, height / (float)paint.Height);
    });
}
