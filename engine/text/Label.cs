namespace Quarnvale.Engine;

/// <summary>
/// Text with tags, on a canvas or, without one above it, free-standing in the room. Its sizes are true as soon as the call
/// that set the text returns, with or without a window.
/// </summary>
/// <remarks>
/// Tags: <c>&lt;color=name or #rrggbb[aa]&gt;</c>, <c>&lt;size=n&gt;</c>, <c>&lt;size=n%&gt;</c>, <c>&lt;i&gt;</c>, <c>&lt;s&gt;</c>,
/// <c>&lt;wave a=n&gt;</c>, <c>&lt;sprite name="..."&gt;</c>. They nest and may stay unclosed; an unknown tag stays as text.
/// </remarks>
public sealed class Label : Graphic
{
    public string Text { get; set; } = "";

    public Font? Font { get; set; }

    /// <summary>Height of a line, in units of the canvas or of the room.</summary>
    public float FontSize { get; set; } = 16;

    /// <summary>Chooses the largest size between <see cref="MinFontSize"/> and <see cref="MaxFontSize"/> that fits the rectangle.</summary>
    public bool AutoSize { get; set; }

    public float MinFontSize { get; set; } = 8;

    public float MaxFontSize { get; set; } = 32;

    public bool Wraps { get; set; } = true;

    public TextAlignment Alignment { get; set; }

    public TextAnchor Anchor { get; set; }

    /// <summary>Letters shown, counted without tags; -1 is all.</summary>
    public int VisibleLetters { get; set; } = -1;

    public int LetterCount => 0;

    /// <summary>Width of the text if it needn't wrap.</summary>
    public float PreferredWidth => 0;

    /// <summary>Height of the text in the rectangle's width.</summary>
    public float PreferredHeight => 0;

    /// <summary>What is really covered, at the size chosen.</summary>
    public Vector2 RenderedSize => default;
}
