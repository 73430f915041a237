/*
 * Walks once through a text and turns plain characters and sprite tags into letters that carry the
 * styles open at that point. Read clears the state of the last text, ReadTag opens and closes
 * styles or adds a sprite, and Add writes the innermost styles into the next letter. Letters shows
 * the result until the next Read on the same object, which reuses the array. Places and measures
 * stay unset here; TextArrangement fills them in.
 */
using System.Globalization;

namespace Quarnvale.Engine;

/// <summary>
/// Takes a text with tags apart into letters. Tags nest; one that is never closed holds to the end, a closing one without an
/// opening one does nothing, and what is no known tag stays as text.
/// </summary>
internal sealed class TextMarkup
{
    /// <summary>Stands in the text for a sprite; no font has it.</summary>
    internal const char SpritePlace = '\uFFFC';

    /// <summary>
    /// Values of the open tags, innermost last, so that closing one brings back the value around
    /// it.
    /// </summary>
    private readonly List<Color> colors = [];
    private readonly List<TextSize> sizes = [];
    private readonly List<float> waves = [];
    private int italics;
    private int bolds;
    private int strikes;
    private TextLetter[] letters = [];

    internal int Count { get; private set; }

    internal Span<TextLetter> Letters => letters.AsSpan(0, Count);

    internal void Read(string text, Font font)
    {
        colors.Clear();
        sizes.Clear();
        waves.Clear();
        (italics, bolds, strikes, Count) = (0, 0, 0, 0);
        // A character of the text gives one letter at most, so Add needs no check of its own.
        // Nothing is copied over, since Count is 0 again.
        if (letters.Length < text.Length)
            letters = new TextLetter[Math.Max(text.Length, 2 * letters.Length)];

        for (var i = 0; i < text.Length; i++)
        {
            // With a b tag at the very start, length is 1: i moves to 2, the closing bracket, and
            // the loop goes on at 3. A refused tag gives its opening bracket as a letter, then the
            // rest one by one.
            if (text[i] == '<' && text.AsSpan(i + 1).IndexOf('>') is >= 0 and var length && ReadTag(text.AsSpan(i + 1, length), font))
                i += length + 1;
            else if (text[i] != '\r')
                Add(text[i], font, null);
        }
    }

    private bool ReadTag(ReadOnlySpan<char> tag, Font font)
    {
        // The first '=' or blank ends the name: "size=50%" gives "size" and "50%".
        var end = tag.IndexOfAny('=', ' ');
        var name = end < 0 ? tag : tag[..end];
        var value = end < 0 ? default : tag[(end + 1)..].Trim();
        switch (name)
        {
            case "i" when end < 0: italics++; return true;
            case "b" when end < 0: bolds++; return true;
            case "s" when end < 0: strikes++; return true;
            case "/i": italics = Math.Max(0, italics - 1); return true;
            case "/b": bolds = Math.Max(0, bolds - 1); return true;
            case "/s": strikes = Math.Max(0, strikes - 1); return true;
            case "/color": Close(colors); return true;
            case "/size": Close(sizes); return true;
            case "/wave": Close(waves); return true;
            case "color" when TextColors.TryRead(value.Trim('"'), out var color): colors.Add(color); return true;
            case "size" when ReadSize(value) is { } size: sizes.Add(size); return true;
            case "wave" when ReadWave(value) is { } wave: waves.Add(wave); return true;
            case "sprite" when value.IndexOf("name=\"") is >= 0 and var at:
                var sprite = value[(at + 6)..];
                // An empty name, or one without its closing quote, leaves the whole tag as text.
                if (sprite.IndexOf('"') is not (> 0 and var length))
                    return false;
                Add(SpritePlace, font, TextSprites.Find(sprite[..length]));
                return true;
            default: return false;
        }
    }

    /// <summary>A sprite that nobody added shows as a hollow box.</summary>
    private void Add(char character, Font font, Sprite? sprite) => letters[Count++] = new()
    {
        Character = character,
        Glyph = sprite is not null || character is '\n' or '\t' ? null : font.Find(character),
        Sprite = sprite,
        Color = colors.Count > 0 ? colors[^1] : null,
        Size = sizes.Count > 0 ? sizes[^1] : TextSize.Own,
        IsItalic = italics > 0,
        IsBold = bolds > 0,
        IsStruck = strikes > 0,
        Wave = waves.Count > 0 ? waves[^1] : 0,
    };

    private static TextSize? ReadSize(ReadOnlySpan<char> value)
    {
        var isPart = value.EndsWith('%');
        // "50%" ends up as the part 0.5, "50" as 50 units; null keeps the tag as text.
        if (!TryRead(value.TrimEnd('%'), out var number) || number < 0)
            return null;
        return isPart ? new(number / 100, IsPart: true) : new(number, IsPart: false);
    }

    /// <summary>"a=4", or nothing for the usual strength.</summary>
    private static float? ReadWave(ReadOnlySpan<char> value)
    {
        if (value.IsEmpty)
            return 1;
        return value.StartsWith("a=") && TryRead(value[2..], out var strength) ? strength : null;
    }

    /// <summary>
    /// The invariant culture reads "1.5" alike whatever the player's system writes. TryParse also
    /// takes infinity and NaN, which would spoil the measures.
    /// </summary>
    private static bool TryRead(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    private static void Close<T>(List<T> open)
    {
        if (open.Count > 0)
            open.RemoveAt(open.Count - 1);
    }
}
