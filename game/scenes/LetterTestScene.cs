using static Quarnvale.Translation;

namespace Quarnvale;

/// <summary>
/// For developers: every letter that the texts use, as headings show it and, to its right, as texts do. A heading's letter that
/// can't be read or is taken for another one is redrawn in game/content/fonts/make.py.
/// </summary>
public static class LetterTestScene
{
    public static readonly Scene Scene = new(102, "Letter test", Build);

    private const int Columns = 11;
    private const int Rows = 12;

    /// <summary>With 720 lines each pixel of a heading's letter is four pixels large, and three of a text's.</summary>
    private const float Size = 36;

    private static readonly Vector2 Step = new(87, 45);

    /// <summary>The letters of all languages that share an alphabet, and of each that has letters of its own.</summary>
    private static readonly (Font Text, Language[] Languages, bool AreWide)[] Scripts =
    [
        (Fonts.Text,         [Language.English, Language.PortugueseBrazil, Language.Spanish, Language.French, Language.German, Language.Russian, Language.Italian], false),
        (Fonts.Text,         [Language.ChineseSimplified], true),
        (Fonts.TextJapanese, [Language.Japanese],          true),
        (Fonts.Text,         [Language.Korean],            true),
    ];

    static LetterTestScene() => StaticState.OnReset(() => Page = 1);

    /// <summary>From 1; after the last one come the first ones again.</summary>
    public static int Page { get; set; } = 1;

    private static IEnumerable<GameObject> Build()
    {
        var canvas = GameObject.NewRect("Letters");
        canvas.Add(new Canvas { Where = Canvas.Standing.Window });
        canvas.Filling("Background").Add(new Image { Color = Palette.Iron[1] });

        var pages = Scripts.SelectMany(static script => Letters(script.Languages, script.AreWide).Chunk(Columns * Rows), static (script, letters) => (script.Text, letters)).ToArray();
        var (text, letters) = pages[(Math.Max(1, Page) - 1) % pages.Length];
        for (var i = 0; i < letters.Length; i++)
        {
            var place = new Vector2(i % Columns * Step.X + 4, -(i / Columns * Step.Y) - 2);
            Letter(canvas, letters[i], Fonts.Heading, place, Palette.Brass[5]);
            Letter(canvas, letters[i], text, place + new Vector2(Size + 2, 0), Palette.Iron[6]);
        }
        return [canvas];
    }

    private static IEnumerable<char> Letters(Language[] languages, bool areWide) => languages
        .SelectMany(static language => TextCatalogue.Texts(LanguagePackageNameGet(language)).Values)
        .SelectMany(static text => text)
        .Where(letter => !char.IsWhiteSpace(letter) && letter >= '\u2E80' == areWide)
        .Distinct().Order();

    private static void Letter(GameObject canvas, char letter, Font font, Vector2 place, Color color) =>
        canvas.Hang($"{letter}", new(0, 1), place, new(Size)).Add(new Label { Text = $"{letter}", Font = font, FontSize = Size, Wraps = false, Color = color });
}
