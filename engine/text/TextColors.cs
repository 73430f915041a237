/*
 * Keeps one table of colours by name, whatever the case, filled before its first use. TryRead
 * serves the markup reader and refuses what it can't read, while Get throws on an unknown name.
 */
namespace Quarnvale.Engine;

/// <summary>The colours that the colour tag knows by name.</summary>
public static class TextColors
{
    private static readonly Dictionary<string, Color> Known = new(StringComparer.OrdinalIgnoreCase);

    static TextColors()
    {
        // A reset runs Fill again: colours added through Set are gone, and replaced ones are back.
        StaticState.OnReset(Fill);
        Fill();
    }

    public static void Set(string name, Color color) => Known[name] = color;

    /// <summary>Of a name that is known.</summary>
    public static Color Get(string name) => Known[name];

    /// <summary>A name, or # with six or eight digits.</summary>
    internal static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        if (!text.StartsWith('#'))
            return Known.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out color);
        // The # counts too: "#ff9020" has 7 characters and passes, "#fff" has 4 and is refused.
        if (text.Length is not (7 or 9) || text[1..].IndexOfAnyExcept("0123456789abcdefABCDEF") >= 0)
            return false;
        color = Color.Hex(text.ToString());
        return true;
    }

    private static void Fill()
    {
        Known.Clear();
        Set("white", Color.White);
        Set("black", Color.Black);
        Set("grey", Color.Hex("a3aba8"));
        Set("red", Color.Hex("ff3b30"));
        Set("orange", Color.Hex("ff9020"));
        Set("yellow", Color.Hex("ffe03a"));
        Set("green", Color.Hex("4fd65a"));
        Set("blue", Color.Hex("4a8cff"));
        Set("purple", Color.Hex("b060ff"));
    }
}
