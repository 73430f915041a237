namespace Quarnvale.Engine;

/// <summary>One letter or inline sprite of a text, how it looks and where it stands.</summary>
internal struct TextLetter
{
    internal char Character;
    internal Glyph? Glyph;
    internal Sprite? Sprite;

    /// <summary>None: the label's own.</summary>
    internal Color? Color;

    /// <summary>Height of a line in units, or as a part of the label's own size.</summary>
    internal TextSize Size;

    internal bool IsItalic;
    internal bool IsBold;
    internal bool IsStruck;

    /// <summary>Strength of the waving; 0 stands still.</summary>
    internal float Wave;

    /// <summary>Set when the text is arranged: place of the pen, from the upper left corner of the text, y down to the baseline.</summary>
    internal float X;
    internal float Baseline;
    internal float Advance;
    internal float Height;
    internal int Line;
}
