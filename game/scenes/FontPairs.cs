namespace Quarnvale;

/// <summary>Each font beside the one that readers get whose letters run together.</summary>
public static class FontPairs
{
    private static readonly (Font Normal, Font Dyslexic)[] Pairs =
    [
        // Labels without a font of their own show the first pair, in Japanese the second.
        (Fonts.Text,         Fonts.TextSpaced),
        (Fonts.TextJapanese, Fonts.TextJapaneseSpaced),
        (Fonts.Heading,      Fonts.HeadingSpaced),
    ];

    public static GameObject Build() => new("FontsMaster", new FontsMaster
    {
        fontsNormal = Array.ConvertAll(Pairs, pair => pair.Normal),
        fontsDyslexic = Array.ConvertAll(Pairs, pair => pair.Dyslexic),
    });
}
