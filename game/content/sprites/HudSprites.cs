/*
 * Turns small drawings made of text into 16 by 16 sprites. Each string is a row of pixels and each
 * character a sign for a colour, looked up through InkSigns and Inks. Icon wraps the rows in a
 * recipe that clears a canvas and stencils them onto it when it runs. To change a picture, edit
 * its characters; a new colour needs an entry in both tables.
 */
namespace Quarnvale;

/// <summary>Small signs in the lines that help the player.</summary>
public static class HudSprites
{
    private const int Size = 16;
    /// <summary>
    /// Belongs to Inks position by position: k is Iron[0], R is Blood[1], r is Blood[3] and y is
    /// Brass[5]. Both have eight entries and must keep the same length and order. Capitals are the
    /// darker shade of their small letter.
    /// </summary>
    private const string InkSigns = "kgwRrOoy";

    /// <summary>
    /// Stands above the list because static initializers run from top to bottom, so the colours
    /// exist before any recipe is made.
    /// </summary>
    private static readonly Color[] Inks =
        [Palette.Iron[0], Palette.Iron[6], Palette.Iron[7], Palette.Blood[1], Palette.Blood[3], Palette.Brass[2], Palette.Brass[4], Palette.Brass[5]];

    /// <summary>
    /// Each icon has 16 rows of 16 characters, to fill the canvas exactly. The dot is no sign for a
    /// colour and marks places that stay clear. The 32 in the skull's name is not its size; it is
    /// drawn at 16 like the others.
    /// </summary>
    public static IReadOnlyList<Recipe<Sprite>> All { get; } =
    [
        Icon("SlotWarning",
            "................",
            ".......kk.......",
            "......kyok......",
            "......kyok......",
            ".....kyoook.....",
            ".....kykkok.....",
            "....kyokkook....",
            "....kyokkook....",
            "...kyookkoook...",
            "...kyookkoook...",
            "..kyoooooooook..",
            "..kyoookkooook..",
            ".kyooookkoooook.",
            ".kooooooooooOOk.",
            "..kkkkkkkkkkkk..",
            "................"),
        Icon("CardSymb_Victory",
            "................",
            "..kkkkkkkkkkkk..",
            ".kkyyyyyyyyyokk.",
            "kyokyywoooookyok",
            "kykkyywooooOkkok",
            "kyk.kywooooOk.ok",
            "kyokkywooooOkkok",
            ".kykkyyooooOkok.",
            "..kkkkyoooOkkk..",
            ".....kkyoOkk....",
            ".......kok......",
            ".......kok......",
            "......kyoOk.....",
            "....kkyyooOkk...",
            "....kOOOOOOOk...",
            "....kkkkkkkkk..."),
        Icon("RedButton",
            "................",
            "................",
            ".....kkkkkk.....",
            "...kkrrrrrrkk...",
            "..krrwwrrrrrrk..",
            "..krwwrrrrrrrk..",
            ".krrrrrrrrrrrrk.",
            ".kRrrrrrrrrrrRk.",
            ".kRRrrrrrrrrRRk.",
            ".kRRRRRRRRRRRRk.",
            "kgkRRRRRRRRRRkgk",
            "kwgkkRRRRRRkkggk",
            "kgggggkkkkgggggk",
            ".kkggggggggggkk.",
            "...kkkkkkkkkk...",
            "................"),
        Icon("SkullSymbolWhite32",
            "................",
            "....kkkkkkkk....",
            "...kwwwwwwwgk...",
            "..kwwwwwwwwwgk..",
            "..kwwwwwwwwwgk..",
            "..kwkkkwwkkkgk..",
            "..kwkkkwwkkkgk..",
            "..kwkkkwwkkkgk..",
            "..kgwwwkkwwwgk..",
            "...kgwwkkwwgk...",
            "....kwwwwwwk....",
            "....kwkwkwgk....",
            "....kwkwkwgk....",
            "....kgkgkggk....",
            ".....kkkkkk.....",
            "................"),
    ];

    /// <summary>
    /// Rows start at the upper left corner, 0, 0, so the first string is the top line.
    /// </summary>
    private static Recipe<Sprite> Icon(string name, params string[] rows) => new(name, () =>
        new(name, new PictureBuilder(Size, Size).Fill(Color.Clear).Stencil(0, 0, InkSigns, Inks, rows).Build(name, repeats: false)));
}
