namespace Quarnvale;

/// <summary>Each font beside the one that readers get whose letters run together.</summary>
public static class FontPairs
{
    private static readonly (Font Normal, Font Dyslexic)[] Pairs =
    [
        // The first pair is that of all labels without a font of their own.
        (Fonts.Text,         Fonts.TextSpaced),
        (Fonts.Heading,      Fonts.HeadingSpaced),
        (Fonts.TextJapanese, Fonts.TextJapaneseSpaced),
    ];

    public static GameObject Build()
    {
        var fonts = new GameObject("FontsMaster");
        fonts.Add(new FontsMaster
        {
            fontsNormal = Array.ConvertAll(Pairs, pair => pair.Normal),
            fontsDyslexic = Array.ConvertAll(Pairs, pair => pair.Dyslexic),
        });
        return fonts;
    }
}
