/*
 * Paints the envelope, charm stands and small signs for the terminal. The signs are drawn from
 * rows of letters, each letter naming a colour in the list beside it, and a dot leaving the pixel
 * as it was. The envelope and the stands are worked out by formula, pixel by pixel, with the
 * nearest part tested first. The envelope's seal goes on after its paper, as it would otherwise be
 * painted over.
 */
namespace Quarnvale;

/// <remarks>What glows on the terminal's tube. Mostly white, for the screen gives it its colours.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] TerminalRecipes =>
    [
        new("Fat envelope", () => FatEnvelope),
        new("Charm stand", () => CharmStand),
        new("Charm stand lit", () => CharmStandLit),
        new("Padlock", () => Padlock),
        new("New star", () => NewStar),
        new("Log out", () => LogOut),
    ];

    /// <summary>Sealed with an eye, and stuffed so full that its flap doesn't quite shut.</summary>
    public static Picture FatEnvelope => field ??= new PictureBuilder(96, 68)
        .Each(static (x, y, _) => EnvelopeAt(x - 47.5f, y))
        .Disc(47.5f, 40, 10.5f, Palette.Brass[0])
        .Disc(47.5f, 40, 9.5f, Palette.Blood[2])
        .Disc(46.5f, 39, 7.5f, Palette.Blood[3])
        .Disc(47.5f, 40, 7.5f, Palette.Blood[2])
        .Stencil(41, 36, "wik", [Palette.Brass[5], Palette.Brass[3], Palette.Brass[0]],
            "....wwwwww....",
            "..wwwiiiiwww..",
            ".wwwiikkiiwww.",
            "wwwwikkkkiwwww",
            "wwwwikkkkiwwww",
            ".wwwiikkiiwww.",
            "..wwwiiiiwww..",
            "....wwwwww....")
        .Build("Fat envelope", repeats: false);

    /// <summary>
    /// Same shape as the lit one; the two numbers are the opacity of the glow and of the foot's
    /// upper face, so a change to the painter alters both.
    /// </summary>
    public static Picture CharmStand => field ??= PaintStand("Charm stand", 0.16f, 0.55f);

    public static Picture CharmStandLit => field ??= PaintStand("Charm stand lit", 0.5f, 1);

    /// <summary>Over charms that must be earned.</summary>
    public static Picture Padlock => field ??= new PictureBuilder(11, 13)
        .Fill(Color.Clear)
        .Stencil(0, 0, "kab", [Palette.Brass[0], Palette.Brass[3], Palette.Brass[4]],
            "..kkkkkkk..",
            ".kkbbbbbkk.",
            ".kbbkkkbak.",
            ".kbk...kak.",
            ".kbk...kak.",
            "kkkkkkkkkkk",
            "kbbbbbbbbak",
            "kbbbkkkbaak",
            "kbbbkkkbaak",
            "kbbbbkbbaak",
            "kbbbbkbbaak",
            "kaaaaaaaaak",
            "kkkkkkkkkkk")
        .Build("Padlock", repeats: false);

    /// <summary>Over charms that were just earned.</summary>
    public static Picture NewStar => field ??= new PictureBuilder(13, 13)
        .Fill(Color.Clear)
        .Stencil(0, 0, "kab", [Palette.Brass[0], Palette.Brass[4], Palette.Brass[5]],
            ".....kkk.....",
            ".....kbk.....",
            "....kbbbk....",
            "kkkkkbbbkkkkk",
            "kbbbbbbbbbaak",
            ".kbbbbbbbaak.",
            "..kbbbbbaak..",
            "...kbbbbak...",
            "..kbbbbbaak..",
            "..kbbakbaak..",
            ".kbaak.kkaak.",
            ".kkkk...kkkk.",
            ".............")
        .Build("New star", repeats: false);

    /// <summary>An arrow through a door.</summary>
    public static Picture LogOut => field ??= new PictureBuilder(20, 13)
        .Fill(Color.Clear)
        .Stencil(0, 0, "a", [Color.White],
            "aaaaaaaaa...........",
            "aa.....aa...........",
            "aa............a.....",
            "aa............aa....",
            "aa............aaa...",
            "aa...aaaaaaaaaaaaa..",
            "aa...aaaaaaaaaaaaaa.",
            "aa...aaaaaaaaaaaaa..",
            "aa............aaa...",
            "aa............aa....",
            "aa............a.....",
            "aa.....aa...........",
            "aaaaaaaaa...........")
        .Build("Log out", repeats: false);

    /// <param name="x">From the middle.</param>
    private static Color EnvelopeAt(float x, float y)
    {
        var aside = Math.Abs(x);
        // Is 1 at the middle and 0 from 47 outwards. The outermost columns are at 47.5, where the
        // root would be of a negative number without the Max.
        var belly = MathF.Sqrt(Math.Max(0, 1 - x * x / (47 * 47)));
        // Top and bottom bulge at the middle: the top rises from 17 to 15, the bottom sinks from
        // 57 to 67, just within the 68 rows.
        var (top, bottom) = (17 - 2 * belly, 57 + 10 * belly);
        // The sides bulge likewise, from 43 at rows 14 and 64 to 47 at row 39.
        var side = 43 + 4 * MathF.Sin(Math.Clamp((y - 14) / 50, 0, 1) * MathF.PI);
        // The flap stands open by a finger: its edge, the dark below it, and the letters that push out.
        var flap = 40 - aside * 0.62f;
        // Tested before the body, because the flap lies over it and also rises above its top, to
        // row 4 at the middle. Its point is at row 40 there; at 44 to the side it is only some
        // three rows high.
        if (aside <= 44 && y >= 4 + aside * 0.12f && y <= flap)
            return y < 6 + aside * 0.12f || y > flap - 2 ? Palette.Brass[5] : Color.Lerp(Palette.Brass[3], Palette.Brass[4], (y - 4) / 36);
        if (aside > side || y < top || y > bottom)
            return Color.Clear;
        // A bright edge two pixels wide at the sides and the bottom; the top has none, since the
        // flap and the dark below it lie there.
        if (aside > side - 2 || y > bottom - 2)
            return Palette.Brass[5];
        if (y <= flap + 4)
            return Palette.Brass[0];
        // The three rows under the dark gap. Counted from the middle, three columns in fifteen are
        // brass and part one sheet from the next.
        if (y <= flap + 7)
            return (int)(aside / 3) % 5 == 0 ? Palette.Brass[3] : Palette.Bone[2];
        // Two folds run up from the lower corners.
        return Math.Abs(bottom - y - (side - aside) * 0.55f) < 1 ? Palette.Brass[1] : Color.Lerp(Palette.Brass[2], Palette.Brass[3], (bottom - y) / 40);
    }

    /// <summary>A round foot, and a glow before which even black charms are seen.</summary>
    private static Picture PaintStand(string name, float glow, float rim) => new PictureBuilder(28, 40)
        .Each((x, y, _) =>
        {
            var aside = (x - 13.5f) / 13.5f;
            // The foot is two flat ellipses, centred on rows 31 and 34, each 3.5 rows from middle
            // to edge.
            var (upper, lower) = ((y - 31) / 3.5f, (y - 34) / 3.5f);
            if (aside * aside + upper * upper <= 1)
                return Color.White.WithAlpha(rim);
            // What the upper face left over: the lower ellipse and the band between the two, which
            // together look like the foot's side at 0.45 of its brightness.
            if (aside * aside + lower * lower <= 1 || (Math.Abs(aside) <= 1 && y is >= 31 and <= 34))
                return Color.White.WithAlpha(rim * 0.45f);
            // The glow is centred on row 17 and fades out 17 rows above and below it. Towards the
            // sides it is lower, about 7 rows each way.
            var up = (y - 17) / 17f;
            return Color.White.WithAlpha(glow * Math.Max(0, 1 - aside * aside * 0.8f - up * up));
        })
        .Build(name, repeats: false);
}
