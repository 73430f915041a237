/*
 * Paints the small pictures shown over the room, each on first read and then kept. The plates, the
 * disk and the cross are layered from back to front with rectangles and frames. The cup and the
 * corners of the prompt plate come from stencils, where each letter of the key stands for the
 * colour at the same place in the list. Only the two drums are computed pixel by pixel, both by
 * PaintDrum.
 */
namespace Quarnvale;

/// <remarks>Small pictures over the room.</remarks>
public static partial class Textures
{
    /// <summary>
    /// The dialogue and answer pictures are listed here too. Each name repeats the one given to
    /// Build, so change both together.
    /// </summary>
    private static Recipe<Picture>[] InterfaceRecipes =>
    [
        new("Save disk", () => SaveDisk),
        new("Dialogue plate", () => DialoguePlate),
        new("Dialogue pane", () => DialoguePane),
        new("Answer plate", () => AnswerPlate),
        new("Answer lamp", () => AnswerLamp),
        new("Prompt plate", () => PromptPlate),
        new("Menu plate", () => MenuPlate),
        new("Cross", () => Cross),
        new("Cup", () => Cup),
        new("Drum", () => Drum),
        new("Lit drum", () => LitDrum),
    ];

    /// <summary>
    /// Each rectangle covers part of the one before, so the order matters: the dark square of 14
    /// keeps a one-pixel outline when the 12-pixel body is laid on it.
    /// </summary>
    public static Picture SaveDisk => field ??= new PictureBuilder(16, 16)
        .Fill(Color.Clear)
        .Rect(1, 1, 14, 14, Palette.Iron[0])
        .Rect(2, 2, 12, 12, Palette.Enamel[3])
        .Rect(2, 2, 12, 1, Palette.Enamel[4])
        .Rect(5, 2, 6, 4, Palette.Iron[6])
        .Rect(8, 3, 2, 3, Palette.Iron[1])
        .Rect(4, 8, 8, 6, Palette.Bone[2])
        .Rect(5, 10, 6, 1, Palette.Bone[0])
        .Rect(5, 12, 4, 1, Palette.Bone[0])
        .Build("Save disk", repeats: false);

    /// <summary>Dark enamel in a worn brass edge, behind texts. Its corners are <see cref="PlateBorder"/> pixels large.</summary>
    public static Picture PromptPlate => field ??= new PictureBuilder(12, 12)
        .Fill(Palette.Iron[1])
        .Frame(0, 0, 12, 12, Palette.Iron[0], Palette.Iron[0])
        .Frame(1, 1, 10, 10, Palette.Brass[3], Palette.Brass[1])
        .Frame(2, 2, 8, 8, Palette.Iron[0], Palette.Iron[2])
        .Stencil(0, 0, "xkb", [Color.Clear, Palette.Iron[0], Palette.Brass[4]], "xxk", "xkb", "kb")
        .Stencil(9, 0, "xkb", [Color.Clear, Palette.Iron[0], Palette.Brass[2]], "kxx", "bkx", ".bk")
        .Stencil(0, 9, "xkb", [Color.Clear, Palette.Iron[0], Palette.Brass[2]], "kb", "xkb", "xxk")
        .Stencil(9, 9, "xkb", [Color.Clear, Palette.Iron[0], Palette.Brass[1]], ".bk", "bkx", "kxx")
        .Build("Prompt plate", repeats: false);

    /// <summary>
    /// The frames and corner stencils of PromptPlate use the outer three pixels; the fourth is
    /// plain. That leaves 4 of 12 pixels for the middle. Corners drawn larger than this need a
    /// larger border.
    /// </summary>
    public const int PlateBorder = 4;

    /// <summary>A riveted iron frame round dark enamel, behind menus. Its corners are <see cref="MenuPlateBorder"/> pixels large.</summary>
    public static Picture MenuPlate => field ??= new PictureBuilder(20, 20)
        .Fill(Palette.Enamel[0])
        .Frame(0, 0, 20, 20, Palette.Iron[0], Palette.Iron[0])
        .Frame(1, 1, 18, 18, Palette.Iron[4], Palette.Iron[2])
        .Frame(2, 2, 16, 16, Palette.Iron[3], Palette.Iron[1])
        .Frame(3, 3, 14, 14, Palette.Iron[0], Palette.Iron[0])
        .Frame(4, 4, 12, 12, Palette.Brass[3], Palette.Brass[1])
        .Frame(5, 5, 10, 10, Palette.Iron[0], Palette.Enamel[1])
        .Rivets(2, 2, 14, 0, 2, Palette.Brass[5], Palette.Brass[3], Palette.Brass[1])
        .Rivets(2, 16, 14, 0, 2, Palette.Brass[4], Palette.Brass[2], Palette.Brass[0])
        .Build("Menu plate", repeats: false);

    /// <summary>
    /// The innermost frame of MenuPlate lies on pixel 5, so six pixels take in all frames and the
    /// rivets, and 8 of 20 are left as plain enamel.
    /// </summary>
    public const int MenuPlateBorder = 6;

    /// <summary>Four short strokes round an open middle.</summary>
    public static Picture Cross => field ??= new PictureBuilder(12, 12)
        .Fill(Color.Clear)
        .Rect(4, 0, 4, 5, Palette.Iron[0]).Rect(4, 7, 4, 5, Palette.Iron[0]).Rect(0, 4, 5, 4, Palette.Iron[0]).Rect(7, 4, 5, 4, Palette.Iron[0])
        .Rect(5, 1, 2, 3, Palette.Iron[7]).Rect(5, 8, 2, 3, Palette.Iron[7]).Rect(1, 5, 3, 2, Palette.Iron[7]).Rect(8, 5, 3, 2, Palette.Iron[7])
        .Build("Cross", repeats: false);

    /// <summary>For whoever has won.</summary>
    public static Picture Cup => field ??= new PictureBuilder(16, 14)
        .Fill(Color.Clear)
        .Stencil(0, 0, "kdbl", [Palette.Iron[0], Palette.Brass[2], Palette.Brass[4], Palette.Brass[5]],
            "..kkkkkkkkkkkk..",
            ".kkllbbbbbbddkk.",
            "kbkllbbbbbbddkbk",
            "kbkllbbbbbbddkbk",
            "kbkllbbbbbbddkbk",
            ".kkllbbbbbbddkk.",
            "..kkllbbbbddkk..",
            "...kkllbbddkk...",
            ".....kllddk.....",
            "......kbdk......",
            "......kbdk......",
            "....kkllddkk....",
            "...kllbbbbddk...",
            "...kkkkkkkkkk...")
        .Build("Cup", repeats: false);

    /// <summary>A wheel for digits, seen from the front, with its lamp off and on.</summary>
    public static Picture Drum => field ??= PaintDrum("Drum", Palette.Brass[0], Palette.Brass[2], Palette.Brass[3]);

    /// <summary>
    /// Same shape and size as Drum in brighter brass, so one can replace the other without anything
    /// moving.
    /// </summary>
    public static Picture LitDrum => field ??= PaintDrum("Lit drum", Palette.Brass[1], Palette.Brass[4], Palette.Brass[5]);

    private static Picture PaintDrum(string name, Color edge, Color middle, Color shine)
    {
        // Both have to be constants, because the patterns below compare x and y with them.
        const int width = 30, height = 46;
        return new PictureBuilder(width, height)
            .Each((x, y, _) =>
            {
                if (x is 0 or width - 1 || y is 0 or height - 1)
                    return Palette.Iron[0];
                // Round from top to bottom, lit from above.
                var up = 1 - 2f * y / (height - 1);
                // Row 0 gives 1 for up and row 45 gives -1. The light is full halfway down and
                // gone where up passes about 0.89, so the wheel seems to turn away at both ends.
                var light = Math.Max(0, 1 - up * up * 1.25f);
                // The shine lies above the middle, on rows 14 to 19, for example row 16 with up
                // 0.29 and light 0.9. Everywhere else the colour stays between edge and middle.
                var color = up is > 0.12f and < 0.4f ? Color.Lerp(middle, shine, light) : Color.Lerp(edge, middle, light);
                return x is 1 or width - 2 ? Color.Lerp(color, edge, 0.6f) : color;
            })
            .Quantise(Palette.All)
            .Build(name, repeats: false);
    }
}
