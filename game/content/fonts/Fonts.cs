namespace Quarnvale;

/// <summary>
/// The game's letters. A line is sharp where it covers a whole multiple of 16 pixels of the picture, of 12 for
/// <see cref="Heading"/>: with 720 lines and a canvas made for 540, that is size 12, 24, 36 and 9, 18, 27.
/// </summary>
public static class Fonts
{
    /// <summary>Every character of every language.</summary>
    public static readonly Font Text = new("Text", Open("Text.pxf")) { IsProportional = true };

    /// <summary>The same with wide gaps, for readers whose letters run together.</summary>
    public static readonly Font TextSpaced = new("TextSpaced", Open("Text.pxf")) { IsProportional = true, LetterGap = 2 };

    /// <summary>All narrow letters equally wide, as on a typewriter.</summary>
    public static readonly Font TextEven = new("TextEven", Open("Text.pxf"));

    /// <summary>Chinese characters in the shapes that Japanese readers expect, else <see cref="Text"/>.</summary>
    public static readonly Font TextJapanese = new("TextJapanese", Open("TextJapanese.pxf")) { Fallback = Text };

    /// <summary>The Chinese characters that <see cref="HeadingWide"/> lacks: the simplified ones.</summary>
    public static readonly Font HeadingSimplified = new("HeadingSimplified", Open("HeadingSimplified.pxf")) { Fallback = Text };

    /// <summary>Chinese characters, kana and Korean syllables, sharp at the sizes of <see cref="Heading"/>.</summary>
    public static readonly Font HeadingWide = new("HeadingWide", Open("HeadingWide.pxf")) { Fallback = HeadingSimplified };

    /// <summary>Stout letters for headings and numbers; what isn't Latin or Cyrillic comes from <see cref="HeadingWide"/>.</summary>
    public static readonly Font Heading = new("Heading", Open("Heading.pxf")) { Fallback = HeadingWide };

    /// <inheritdoc cref="TextSpaced"/>
    public static readonly Font TextJapaneseSpaced = new("TextJapaneseSpaced", Open("TextJapanese.pxf")) { Fallback = TextSpaced, LetterGap = 2 };

    /// <inheritdoc cref="TextSpaced"/>
    public static readonly Font HeadingSimplifiedSpaced = new("HeadingSimplifiedSpaced", Open("HeadingSimplified.pxf")) { Fallback = TextSpaced, LetterGap = 1 };

    /// <inheritdoc cref="TextSpaced"/>
    public static readonly Font HeadingWideSpaced = new("HeadingWideSpaced", Open("HeadingWide.pxf")) { Fallback = HeadingSimplifiedSpaced, LetterGap = 1 };

    /// <inheritdoc cref="TextSpaced"/>
    public static readonly Font HeadingSpaced = new("HeadingSpaced", Open("Heading.pxf")) { Fallback = HeadingWideSpaced, LetterGap = 1 };

    private static Stream Open(string name) =>
        typeof(Fonts).Assembly.GetManifestResourceStream(name) ?? throw new FileNotFoundException($"Fonts: {name} isn't part of the game.");
}
