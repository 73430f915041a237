namespace Quarnvale.Engine;

/// <summary>Puts the letters of a text into Lines.</summary>
internal sealed class TextArrangement
{
    /// <summary>Places of a tab, in heights of a line.</summary>
    private const float TabWidth = 2;

    /// <summary>Chinese characters, kana and Korean syllables fill their line, and touch those of the next. It keeps away by this part of its height.</summary>
    private const float GapOfFullLines = 0.125f;

    // Chinese and Japanese lines break between any two characters, except before the first and after the second kind.
    private const string NeverFirst = "々、。，．：；？！）」』】〕》〉”’…・ーぁぃぅぇぉっゃゅょァィゥェォッャュョ,.:;?!)]}%";
    private const string NeverLast = "（「『【〔《〈“‘([{";

    internal List<TextLine> Lines { get; } = [];

    /// <summary>What the lines cover.</summary>
    internal Vector2 Size { get; private set; }

    /// <summary>Free height that the lines would still like to have between them.</summary>
    internal float WantedGaps { get; private set; }

    /// <summary>A word was wider than a line.</summary>
    internal bool BreaksWords { get; private set; }

    /// <summary>Lines of Chinese or Japanese that end within a phrase. They may, but are easier to read when they don't.</summary>
    internal int PhrasesSplit { get; private set; }

    /// <param name="labelSize">Height of a line without size tags.</param>
    /// <param name="width">Where lines break; infinity: only where the text says so.</param>
    /// <param name="phraseRoom">How much of a line may stay empty so that it ends with a phrase.</param>
    /// <param name="keepsTogether">No line ends between a number and the word that it counts, or within a katakana word.</param>
    internal void Arrange(Span<TextLetter> letters, float labelSize, float width, float phraseRoom, bool keepsTogether)
    {
        Lines.Clear();
        (Size, BreaksWords, PhrasesSplit) = (Vector2.Zero, false, 0);
        var (first, breakAt, x) = (0, 0, 0f);
        var wordEnd = 0;
        var (phraseEnd, phraseWidth) = (0, 0f);
        for (var i = 0; i < letters.Length; i++)
        {
            ref var letter = ref letters[i];
            Measure(ref letter, labelSize, x);
            // The full-width colon has its blank in itself.
            if (letter.Character == ' ' && i > 0 && letters[i - 1].Character == '：')
                letter.Advance = 0;
            if (letter.Character == '\n')
            {
                Close(letters, first, i + 1, labelSize);
                (first, breakAt, x) = (i + 1, i + 1, 0);
                continue;
            }
            // A hair of tolerance, so that a box made as wide as its text holds it.
            if (i > first && letter.Character != ' ' && x + letter.Advance > width * 1.0001f)
            {
                // A word wider than the line breaks where it must.
                var next = breakAt > first ? breakAt : i;
                BreaksWords |= next != breakAt;
                if (phraseEnd > first && phraseWidth >= width * (1 - phraseRoom))
                    next = phraseEnd;
                else if (breakAt > first && breakAt != phraseEnd)
                {
                    // Moving a whole word down leaves its phrase in two.
                    PhrasesSplit++;
                    if (wordEnd > first)
                        next = wordEnd;
                }
                Close(letters, first, next, labelSize);
                (first, breakAt, x) = (next, next, 0);
                i = next - 1;
                continue;
            }
            letter.X = x;
            x += letter.Advance;
            if (i + 1 == letters.Length || !CanBreakBetween(letter, letters[i + 1]) || IsInAmount(letters, i) || keepsTogether && IsInCount(letters, i))
                continue;
            breakAt = i + 1;
            if (!keepsTogether || !IsInKatakana(letters, i))
                wordEnd = breakAt;
            if (EndsPhrase(letter.Character, letters[i + 1].Character))
                (phraseEnd, phraseWidth) = (breakAt, x);
        }
        if (first < letters.Length || Lines.Count > 0)
            Close(letters, first, letters.Length, labelSize);
        WantedGaps = Lines.Count > 1 && FillLines(letters) ? GapOfFullLines * (Size.Y - Lines[0].Height) : 0;
    }

    /// <summary>Moves the lines apart by <see cref="WantedGaps"/>, or as far as the free height goes.</summary>
    internal void Spread(Span<TextLetter> letters, float freeHeight)
    {
        if (WantedGaps == 0 || freeHeight <= 0)
            return;
        var part = Math.Min(1, freeHeight / WantedGaps);
        var gaps = 0f;
        for (var i = 1; i < Lines.Count; i++)
        {
            var line = Lines[i];
            gaps += part * GapOfFullLines * line.Height;
            Lines[i] = line with { Top = line.Top + gaps };
            foreach (ref var letter in letters[line.First..line.End])
                letter.Baseline += gaps;
        }
        Size += new Vector2(0, gaps);
        WantedGaps -= gaps;
    }

    private static void Measure(ref TextLetter letter, float labelSize, float x)
    {
        letter.Height = letter.Size.In(labelSize);
        letter.Advance = letter switch
        {
            { Sprite: { } sprite } => letter.Height * sprite.Width / sprite.Height,
            { Glyph: { } glyph } => letter.Height * (glyph.Advance + (letter.IsBold ? 1 : 0)) / glyph.Font.LineHeight,
            { Character: '\t' } => (MathF.Floor(x / (TabWidth * labelSize)) + 1) * TabWidth * labelSize - x,
            _ => 0,
        };
    }

    private void Close(Span<TextLetter> letters, int first, int end, float labelSize)
    {
        var (width, height, ascent) = (0f, 0f, 0f);
        for (var i = first; i < end; i++)
        {
            ref var letter = ref letters[i];
            // A line's end is as high as the line, unless nothing else is in it.
            if (letter.Character == '\n' && i > first)
                continue;
            height = Math.Max(height, letter.Height);
            ascent = Math.Max(ascent, letter.Height * (letter.Glyph is { } glyph ? (float)glyph.Font.Ascent / glyph.Font.LineHeight : 0.85f));
            if (letter.Character is not (' ' or '\n'))
                width = letter.X + letter.Advance;
        }
        if (first == end)
            height = labelSize;
        for (var i = first; i < end; i++)
            (letters[i].Baseline, letters[i].Line) = (Size.Y + ascent, Lines.Count);
        Lines.Add(new(first, end, width, Size.Y, height));
        Size = new(Math.Max(Size.X, width), Size.Y + height);
    }

    /// <summary>The blank between a number and the picture of what it counts.</summary>
    private static bool IsInAmount(ReadOnlySpan<TextLetter> letters, int blank) =>
        IsAfterNumber(letters, blank) && letters[blank + 1].Character == TextMarkup.SpritePlace;

    /// <summary>
    /// The blank between a number and the word that it counts, in any language. Words as short as "of" or "на" are none of those,
    /// and a number of three digits doesn't look lost at the end of a line.
    /// </summary>
    private static bool IsInCount(ReadOnlySpan<TextLetter> letters, int blank)
    {
        if (!IsAfterNumber(letters, blank) || blank + 3 >= letters.Length)
            return false;
        for (var i = 1; i <= 3; i++)
            if (!char.IsLetter(letters[blank + i].Character))
                return false;
        return blank < 3 || !char.IsAsciiDigit(letters[blank - 2].Character) || !char.IsAsciiDigit(letters[blank - 3].Character);
    }

    private static bool IsAfterNumber(ReadOnlySpan<TextLetter> letters, int blank) =>
        blank > 0 && letters[blank].Character == ' ' && char.IsAsciiDigit(letters[blank - 1].Character);

    /// <summary>Rows of sprites break like rows of words.</summary>
    private static bool CanBreakBetween(in TextLetter before, in TextLetter after) =>
        before.Sprite is not null && after.Sprite is not null || CanBreakBetween(before.Character, after.Character);

    private static bool CanBreakBetween(char before, char after)
    {
        if (before is ' ' or '\t' or '-' or '\u200B' && after != ' ')
            return true;
        // A number keeps what it counts.
        return (IsIdeograph(before) || IsIdeograph(after) && !char.IsAsciiDigit(before)) && !NeverFirst.Contains(after) && !NeverLast.Contains(before) && after != ' ';
    }

    /// <summary>
    /// After punctuation, and where hiragana end: in Japanese they are the endings of words. "お" and "ご" begin them instead.
    /// </summary>
    private static bool EndsPhrase(char before, char after)
    {
        if (!IsIdeograph(before) && !IsIdeograph(after))
            return true;
        return "、。，．：；？！）」』】".Contains(before) || IsHiragana(before) && !IsHiragana(after) && before is not ('お' or 'ご');
    }

    private static bool FillLines(ReadOnlySpan<TextLetter> letters)
    {
        foreach (ref readonly var letter in letters)
            if (IsIdeograph(letter.Character) || letter.Character is >= '\uAC00' and <= '\uD7A3')
                return true;
        return false;
    }

    private static bool IsHiragana(char character) => character is >= '\u3041' and <= '\u309F';

    /// <summary>With the stroke that makes them long, without the dot between two words.</summary>
    private static bool IsKatakana(char character) => character is (>= '\u30A1' and <= '\u30FA') or 'ー';

    private static bool IsInKatakana(ReadOnlySpan<TextLetter> letters, int letter) =>
        IsKatakana(letters[letter].Character) && IsKatakana(letters[letter + 1].Character);

    /// <summary>Chinese characters, kana and their punctuation; Korean words stay whole.</summary>
    private static bool IsIdeograph(char character) =>
        character is (>= '\u2E80' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFF9F');
}
