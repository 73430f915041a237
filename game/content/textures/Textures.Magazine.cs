/*
 * Paints the open magazine and three adverts. Each starts with a function that is asked for the
 * colour of each pixel, followed by Quantise, which brings the result down to a short list of
 * colours. Details drawn after that step, such as plants, boat and lantern, keep their exact
 * colours and cover what lies below. CutPaper comes last on the magazine so that it trims the
 * details too. AdvertRim comes last on an advert and blackens everything from AdvertFoot down.
 */
namespace Quarnvale;

/// <remarks>The paper of a valley that lies under water, and what it advertises. No letters: everybody has to read it.</remarks>
public static partial class Textures
{
    private const int PageWidth = 256;
    private const int PageHeight = 309;
    /// <summary>
    /// The scenes below place their shapes at fixed pixels, so a change of the advert's size moves
    /// the rim but not the boat, the door or the telephone.
    /// </summary>
    private const int AdvertWidth = 222;
    private const int AdvertHeight = 278;

    /// <summary>From here on an advert is dark: its words stand there.</summary>
    private const int AdvertFoot = 218;

    private static readonly Color[] Paper = [Palette.Iron[0], Palette.Water[0], Palette.Water[1], Palette.Bone[0], Palette.Bone[1], Palette.Bone[2]];
    private static readonly Color[] Night =
        [Palette.Iron[0], Palette.Iron[1], Palette.Iron[2], Palette.Water[0], Palette.Water[1], Palette.Enamel[0], Palette.Enamel[1], Palette.Enamel[2], Palette.Enamel[3], Palette.Enamel[4]];

    private static Recipe<Picture>[] MagazineRecipes =>
    [
        new("Magazine", () => Magazine),
        new("Moss Lantern advert", () => MossLanternAdvert),
        new("Exit advert", () => ExitAdvert),
        new("Phone advert", () => PhoneAdvert),
    ];

    /// <summary>Two open pages. The right one leaves its middle free.</summary>
    public static Picture Magazine => field ??= new PictureBuilder(2 * PageWidth, PageHeight, 41)
        .Each(PaintPaper)
        .Quantise(Paper, 0.05f)
        .Plant(PageWidth + 22, 292, 96, -1).Plant(2 * PageWidth - 24, 292, 74, 1)
        .Valve(PageWidth + 23, 96, 15).Valve(2 * PageWidth - 24, 142, 13)
        .Rect(PageWidth - 1, 60, 2, 12, Palette.Iron[5]).Rect(PageWidth - 1, 232, 2, 12, Palette.Iron[5])
        .Each(CutPaper)
        .Build("Magazine", repeats: false);

    /// <summary>A boat on black water, an overgrown lantern, and one green light far off.</summary>
    public static Picture MossLanternAdvert => field ??= new PictureBuilder(AdvertWidth, AdvertHeight, 42)
        .Each(PaintLagoon)
        .Quantise([.. Night, Palette.Brass[0], Palette.Brass[1]], 0.07f)
        .Each(PaintBoat)
        .Lantern(119, 112)
        .AdvertRim(Palette.Enamel[2], Palette.Enamel[1])
        .Build("Moss Lantern advert", repeats: false);

    /// <summary>The door out of here, ajar.</summary>
    public static Picture ExitAdvert => field ??= new PictureBuilder(AdvertWidth, AdvertHeight, 43)
        .Each(PaintExit)
        .Quantise([Palette.Iron[0], Palette.Iron[1], Palette.Iron[2], Palette.Iron[3], .. Palette.Blood, Palette.Brass[0], Palette.Brass[4]], 0.06f)
        .Rivets(64, 32, 0, 22, 8, Palette.Iron[5], Palette.Iron[3], Palette.Iron[0])
        .Rivets(124, 32, 0, 22, 8, Palette.Blood[3], Palette.Blood[1], Palette.Iron[0])
        .AdvertRim(Palette.Blood[2], Palette.Blood[1])
        .Build("Exit advert", repeats: false);

    /// <summary>A hand holds a telephone out of the water; on it the eye is awake.</summary>
    public static Picture PhoneAdvert => field ??= new PictureBuilder(AdvertWidth, AdvertHeight, 44)
        .Each(PaintPhone)
        .Quantise([Palette.Iron[0], Palette.Iron[1], Palette.Iron[3], .. Palette.Water, .. Palette.Bone, Palette.Blood[1], Palette.Blood[2], Palette.Brass[3], Palette.Brass[5]], 0.06f)
        .AdvertRim(Palette.Water[2], Palette.Water[1])
        .Build("Phone advert", repeats: false);

    /// <summary>Yellow and swollen; the water stood in it up to a wavy line, and the pages bend towards the fold.</summary>
    private static Color PaintPaper(int x, int y, Color old)
    {
        var fold = Math.Abs(x + 0.5f - PageWidth);
        var tide = 262 + 10 * MathF.Sin(x * 0.021f) + 6 * MathF.Sin(x * 0.063f + 2) + 5 * Noise.Hills(x * 0.05f, 3, 64, 5);
        var paper = Color.Lerp(Palette.Bone[2], Palette.Bone[1], 0.4f * Noise.Hills(x * 0.03f, y * 0.03f, 64, 6));
        if (Math.Abs(y - tide) < 1.2f)
            paper = Color.Lerp(paper, Palette.Bone[0], 0.6f);
        else if (y > tide)
            paper = Color.Lerp(paper, Palette.Bone[1], 0.35f + 0.2f * Noise.Hills(x * 0.06f, y * 0.06f, 64, 7));
        // Comes last so that the shadow of the fold also darkens the tide line. It fades out 13
        // pixels from the fold.
        return Color.Lerp(paper, Palette.Bone[0], Math.Clamp(1 - fold / 13, 0, 1));
    }

    /// <summary>Soft corners, and an edge that has been wet too often.</summary>
    private static Color CutPaper(int x, int y, Color old)
    {
        var (aside, above) = (Math.Min(x, 2 * PageWidth - 1 - x), Math.Min(y, PageHeight - 1 - y));
        // x + y grows by one per pixel along every edge, so one row of noise frays all four sides.
        var eaten = 2.4f * Noise.Hills((x + y) * 0.17f, 1, 512, 8);
        // The third distance cuts the corners along a slant: before the noise it is -0.7 at (2,
        // 2), where the pixel goes, and 0 at (5, 0).
        var depth = Math.Min(Math.Min(aside, above), (aside + above - 5) * 0.7f) - eaten;
        return depth < 0 ? Color.Clear : depth < 1 ? Palette.Bone[0] : old;
    }

    /// <summary>Three narrow blades round a bud, in the printer's last ink.</summary>
    private static PictureBuilder Plant(this PictureBuilder paint, int x, int foot, int height, int lean)
    {
        // Each pair is a blade's share of the height and its bend in pixels; a lean of -1 mirrors
        // the plant.
        foreach (var (reach, bend) in (ReadOnlySpan<(float, float)>)[(0.7f, -15), (1, -3), (0.82f, 14)])
        {
            for (var i = 0; i <= height * reach; i++)
            {
                // 0 at the foot and 1 at the tip. The height has to be above zero, or this divides
                // by zero.
                var way = i / (height * reach);
                // The sine peaks at 0.71 of the way, so a blade with a bend of 15 swings out 15
                // pixels and comes back to 12 at its tip.
                var middle = x + lean * bend * MathF.Sin(way * 2.2f);
                var half = 2.6f * (1 - way) + 0.4f;
                paint.Rect((int)(middle - half), foot - i, (int)Math.Ceiling(2 * half), 1, Palette.Water[1]);
                paint.Rect((int)(middle - half), foot - i, 1, 1, Palette.Water[0]);
            }
        }
        return paint.Disc(x + lean * 2, foot - height * 0.62f, 4.4f, Palette.Water[0]).Disc(x + lean * 2, foot - height * 0.62f, 3.2f, Palette.Bone[2]);
    }

    /// <summary>A wheel on its pipe.</summary>
    private static PictureBuilder Valve(this PictureBuilder paint, int x, int y, int radius)
    {
        // The pipe runs from row 14 down to the hub, so y has to be greater than 14. It comes
        // before the wheel, which covers its lower end.
        paint.Rect(x - 3, 14, 7, y - 14, Palette.Water[1]).Rect(x - 3, 14, 1, y - 14, Palette.Water[0]).Rect(x + 3, 14, 1, y - 14, Palette.Water[0])
            .Rect(x - 5, y - radius - 8, 11, 4, Palette.Water[0]);
        paint.Disc(x, y, radius, Palette.Water[0]).Disc(x, y, radius - 3, Palette.Bone[2]);
        for (var spoke = 0; spoke < 5; spoke++)
        {
            // Sine goes right and cosine up, so angles count clockwise from the top; five spokes
            // stand 72 degrees apart, turned by 0.3 radians.
            var (right, up) = MathF.SinCos(spoke * MathF.Tau / 5 + 0.3f);
            paint.Line(x, y, x + right * (radius - 2), y - up * (radius - 2), Palette.Water[0]);
            paint.Line(x + 1, y, x + 1 + right * (radius - 2), y - up * (radius - 2), Palette.Water[0]);
        }
        return paint.Disc(x, y, 3.3f, Palette.Water[0]).Rect(x, y - 1, 1, 1, Palette.Bone[2]);
    }

    /// <summary>
    /// The black foot of 60 rows goes on first and the frames over it, so that the coloured rim
    /// runs round the whole advert.
    /// </summary>
    private static PictureBuilder AdvertRim(this PictureBuilder paint, Color light, Color dark) => paint
        .Rect(0, AdvertFoot, AdvertWidth, AdvertHeight - AdvertFoot, Palette.Iron[0])
        .Rect(0, AdvertFoot, AdvertWidth, 1, dark)
        .Frame(0, 0, AdvertWidth, AdvertHeight, Palette.Iron[0], Palette.Iron[0])
        .Frame(1, 1, AdvertWidth - 2, AdvertHeight - 2, light, dark)
        .Frame(2, 2, AdvertWidth - 4, AdvertHeight - 4, Palette.Iron[0], Palette.Iron[0]);

    private static Color PaintLagoon(int x, int y, Color old)
    {
        const int Shore = 92;
        const int FarLight = 38;
        var hills = Shore - 6 - 26 * Noise.Hills(x * 0.022f, 2, 64, 3) - 5 * Noise.Hills(x * 0.11f, 2, 64, 4);
        var farGlow = Glow(x - FarLight, (y - Shore + 5) * 1.4f, 22);
        // Centred on the glass of the lantern that Lantern(119, 112) draws later. If it moves, the
        // 119 here, below and in PaintBoat has to move too.
        var lanternGlow = Glow(x - 119, y - 124, 84);
        if (y < Shore)
        {
            var sky = y < hills ? Color.Lerp(Palette.Iron[0], Palette.Water[0] * 1.5f, y / (float)Shore) : Palette.Iron[0];
            if (y < hills - 8 && Noise.White(x, y, 9) > 0.9975f)
                sky = Palette.Iron[3];
            return Math.Abs(x - FarLight) < 2 && y is > Shore - 8 and < Shore - 3 ? Palette.Enamel[4]
                : sky + Palette.Enamel[3] * (farGlow * 0.9f) + Palette.Enamel[2] * (lanternGlow * 0.55f);
        }
        var depth = y - Shore;
        var water = Color.Lerp(Palette.Water[0] * 0.8f, Palette.Iron[0], Math.Min(1, depth / 50f));
        // The square term stretches the waves towards the viewer: about 3 rows long at the shore,
        // 9 at depth 100. It would turn them round at depth 158, which the foot covers.
        var ripple = MathF.Sin(depth * 1.9f - depth * depth * 0.006f) + 0.6f * Noise.Hills(x * 0.09f, depth * 0.5f, 64, 5);
        // The reflection of the far light sways and widens: its half width is 2.5 at the shore and
        // 9.5 at depth 100.
        var path = Math.Max(0, 1 - Math.Abs(x - FarLight + 2.5f * MathF.Sin(depth * 0.9f)) / (2.5f + depth * 0.07f));
        water += Palette.Enamel[2] * (lanternGlow * 0.9f);
        if (ripple > 0.45f)
            water += Palette.Enamel[4] * (path * Math.Max(0, 0.9f - depth / 130f)) + Palette.Enamel[3] * (Glow((x - 119) * 1.1f, (y - 196) * 1.6f, 70) * 0.8f);
        return water;
    }

    /// <summary>Seen from the side, with one raised end, and its own black double below.</summary>
    private static Color PaintBoat(int x, int y, Color old)
    {
        const int Middle = 112;
        var along = (x - Middle) / 66f;
        if (Math.Abs(along) > 1)
            return old;
        // In the middle the rim lies at row 182. The left end rises to 167, the right end, six
        // rows higher, to 161.
        var rim = 182 - 15 * MathF.Pow(Math.Abs(along), 3) - (along > 0 ? 6 * along * along : 0);
        var keel = 201 - 17 * MathF.Pow(Math.Abs(along), 4);
        if (y < rim || y > keel + 5)
            return old;
        if (y > keel)
            return Palette.Iron[0];
        var light = Math.Max(0, 1 - Math.Abs(x - 119) / 62f);
        // Planks are counted from the rim and so follow its curve, with a dark seam each sixth
        // row. The hull is drawn after Quantise, so its soft light is a checkerboard made here:
        // lighter brass within 15 columns of the lantern, mixed up to 37, then darker.
        return y < rim + 1.5f ? (light > 0.35f ? Palette.Enamel[4] : Palette.Enamel[2])
            : y < rim + 3 ? Palette.Iron[0]
            : (int)(y - rim) % 6 == 0 ? Palette.Iron[0]
            : light > 0.75f || (light > 0.4f && (x + y) % 2 == 0) ? Palette.Brass[1] : Palette.Brass[0];
    }

    /// <summary>It hangs from a bent pole, and moss hangs from it.</summary>
    private static PictureBuilder Lantern(this PictureBuilder paint, int x, int y)
    {
        // Two lines side by side in two brasses give the pole a lit and a dark side. Its foot
        // stays at row 184, inside the hull, whatever y is.
        foreach (var aside in (ReadOnlySpan<int>)[0, 1])
            paint.Line(x + 26 + aside, 184, x + 24 + aside, y - 6, Palette.Brass[aside]).Line(x + 24, y - 6 - aside, x + 14, y - 16 - aside, Palette.Brass[1 - aside])
                .Line(x + 14, y - 16 - aside, x, y - 14 - aside, Palette.Brass[1 - aside]);
        paint.Line(x, y - 13, x, y - 4, Palette.Brass[2]);
        paint.Rect(x - 8, y, 17, 25, Palette.Brass[1]).Rect(x - 6, y + 2, 13, 21, Palette.Enamel[3]).Rect(x - 5, y + 4, 11, 17, Palette.Enamel[4])
            .Disc(x, y + 13, 4.2f, Palette.Brass[5]).Rect(x - 1, y + 8, 2, 9, Palette.Iron[7])
            .Rect(x - 1, y + 2, 1, 5, Palette.Brass[1]).Rect(x - 10, y + 24, 21, 3, Palette.Brass[2]).Rect(x - 10, y + 26, 21, 1, Palette.Brass[0]);
        // The three dark discs come first and the enamel ones, one pixel smaller, after them. That
        // leaves an outline round the whole tuft and none between its parts.
        paint.Disc(x, y, 10, Palette.Iron[0]).Disc(x - 6, y + 1, 6, Palette.Iron[0]).Disc(x + 7, y + 1, 6, Palette.Iron[0])
            .Disc(x, y, 9, Palette.Enamel[1]).Disc(x - 5, y + 1, 5, Palette.Enamel[1]).Disc(x + 6, y + 1, 5, Palette.Enamel[1])
            .Disc(x - 2, y - 2, 5, Palette.Enamel[3]).Disc(x - 7, y, 2, Palette.Enamel[3]).Disc(x + 7, y, 2, Palette.Enamel[3]).Disc(x - 3, y - 4, 2, Palette.Enamel[4]);
        // One length per column from x - 9 to x + 7; zero leaves a column bare. Those over the
        // flame are short so that the light stays visible.
        ReadOnlySpan<int> strands = [16, 9, 4, 6, 3, 0, 0, 2, 0, 3, 0, 5, 3, 8, 13, 21, 7];
        for (var i = 0; i < strands.Length; i++)
            paint.Rect(x - 9 + i, y + 3, 1, strands[i], i % 3 == 0 ? Palette.Enamel[2] : Palette.Enamel[1]);
        return paint;
    }

    private static Color PaintExit(int x, int y, Color old)
    {
        const int Left = 56;
        const int Top = 24;
        const int Gap = 141;
        const int Floor = 206;
        // The door stands a hand's breadth open: its edge leans into the room.
        var edge = Gap - 8;
        var wall = Color.Lerp(Palette.Iron[1], Palette.Iron[2], Noise.Hills(x * 0.05f, y * 0.05f, 64, 2)) * (y % 52 < 1 || x % 64 < 1 ? 0.5f : 1);
        // The height is scaled by 0.32, so the glow reaches 46 columns but about 144 rows and
        // lights the whole gap.
        var light = Glow(x - Gap, (y - 115) * 0.32f, 46);
        if (y >= Floor)
        {
            // Its light falls out onto the floor and widens.
            var down = y - Floor;
            // At the floor's edge the beam covers columns 139 to 143, eleven rows further down 114
            // to 148.
            var isLit = x > Gap - 3 - down * 2.2f && x < Gap + 3 + down * 0.4f;
            return isLit ? Color.Lerp(Palette.Blood[3], Palette.Blood[1], down / 13f) : Palette.Iron[0] + Palette.Blood[1] * light;
        }
        if (x < Left || x > Gap + 12 || y < Top)
            return x > Left - 8 && x < Gap + 20 && y > Top - 8 ? Palette.Iron[3] * (x < Left || y < Top ? 1 : 0.7f) + Palette.Blood[2] * light : wall + Palette.Blood[1] * (light * 0.8f);
        if (x > edge)
            return x < edge + 3 ? Palette.Iron[0] : x < edge + 5 ? Palette.Blood[3] : x < edge + 8 ? Palette.Brass[4] : x < edge + 10 ? Palette.Blood[3] : Color.Lerp(Palette.Blood[2], Palette.Blood[0], (x - edge - 10) / 9f);
        var door = Color.Lerp(Palette.Iron[2], Palette.Iron[3], Noise.Hills(x * 0.08f, y * 0.02f, 64, 6));
        if (x - Left is 4 or 72 || y - Top is 4 or 88 or 92 or 176)
            door = Palette.Iron[0];
        // The handle, and over it the eye that has always been shut.
        var (aside, up) = (x - 94, y - 72);
        // Despite its name, up grows downwards. The curve hangs five rows below the middle and
        // rises to its ends 20 columns away, which makes a shut lid.
        if (Math.Abs(aside) < 20 && Math.Abs(up - 5 * (1 - aside * aside / 400f)) < 1.2f)
            door = Palette.Iron[0];
        if (up is > 5 and < 11 && Math.Abs(aside) < 18 && (aside + 100) % 7 == 0)
            door = Palette.Iron[0];
        if (x is > 116 and < 121 && y is > 120 and < 146)
            door = x < 118 ? Palette.Brass[4] : Palette.Brass[0];
        return door + Palette.Blood[2] * (light * light * 0.5f);
    }

    private static Color PaintPhone(int x, int y, Color old)
    {
        const int Surface = 166;
        // Here too up grows downwards. Both are then turned by about ten degrees into aside and
        // along, which follow the telephone.
        var (right, up) = (x - 111, y - 88);
        var glow = Glow(right, up, 105);
        // The telephone leans a little.
        var (aside, along) = (right * 0.985f + up * 0.17f, up * 0.985f - right * 0.17f);
        // The sum cuts the corners: 33 + 56 is 89, but 85 is the limit. Each path inside returns,
        // so fingers, thumb and wrist show only outside the case, as if they held it from behind.
        if (Math.Abs(aside) < 33 && Math.Abs(along) < 56 && Math.Abs(aside) + Math.Abs(along) < 85)
        {
            if (Math.Abs(aside) > 29 || Math.Abs(along) > 49)
                return Math.Abs(aside) > 31.5f || Math.Abs(along) > 54.5f ? Palette.Iron[0] : Palette.Iron[3];
            // Half the opening of the eye: 13 in the middle, 0 at 24 to either side and negative
            // beyond, where the test below fails.
            var lid = 13 * (1 - aside * aside / 576);
            var iris = MathF.Sqrt(aside * aside + along * along);
            if (Math.Abs(along) < lid)
                return Math.Abs(aside) < 1.8f && iris < 8 ? Palette.Iron[0] : iris < 9.5f ? Palette.Brass[3] : Palette.Bone[2];
            if (Math.Abs(along) < lid + 2 && Math.Abs(aside) < 25)
                return Palette.Iron[0];
            return (int)MathF.Floor(MathF.Atan2(along, aside) / MathF.Tau * 16 + 16) % 2 == 0 ? Palette.Blood[2] : Palette.Blood[1];
        }
        // Four fingers round one side, the thumb on the other, and an arm that comes up out of nothing.
        for (var finger = 0; finger < 4; finger++)
            if (Math.Abs(along - 8 - finger * 12) < 5.2f && aside is > 30 and < 43 && (aside < 38 || Math.Abs(along - 8 - finger * 12) < 4))
                return Math.Abs(along - 8 - finger * 12) > 4 ? Palette.Bone[0] : aside < 35 ? Palette.Bone[2] : Palette.Bone[1];
        if (Math.Abs(aside + 36 + (along - 22) * 0.12f) < 6 && along is > 2 and < 62)
            return aside < -39 ? Palette.Bone[0] : Palette.Bone[1];
        // Half the arm's width: 22 from 92 on, wider towards the hand, about 39 at 54, where the
        // arm begins.
        var wrist = 22 + Math.Max(0, 92 - along) * 0.45f;
        if (along >= 54 && Math.Abs(aside) < wrist && y < Surface + 3 * MathF.Sin(x * 0.3f))
            return aside < -wrist + 6 ? Palette.Bone[0] : aside > wrist - 12 ? Palette.Bone[2] : Palette.Bone[1];
        if (y < Surface)
            return Color.Lerp(Palette.Iron[0], Palette.Water[0], y / (float)Surface) + Palette.Water[1] * (glow * 0.8f);
        var depth = y - Surface;
        // Ellipses around column 111 on the surface, where the arm comes out, a little over four
        // times as wide as high.
        var ring = MathF.Sin(MathF.Sqrt(right * right * 0.12f + depth * depth * 2.2f) * 0.75f);
        return (ring > 0.5f ? Palette.Water[2] : Palette.Water[0]) * Math.Max(0.25f, 1 - MathF.Abs(right) / 120f) + Palette.Water[1] * (glow * 0.5f);
    }

    /// <summary>1 at the lamp, nothing from its reach on.</summary>
    private static float Glow(float x, float y, float reach)
    {
        // Squared below, so half the reach leaves 0.25. Callers may scale x or y first to flatten
        // or stretch the glow; the reach has to be above zero.
        var near = Math.Max(0, 1 - MathF.Sqrt(x * x + y * y) / reach);
        return near * near;
    }
}
