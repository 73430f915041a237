namespace Quarnvale.Engine;

/// <summary>
/// Text with tags, on a canvas or, without one above it, free-standing in the room. Its sizes are true as soon as the call
/// that set the text returns, with or without a window.
/// </summary>
/// <remarks>
/// Tags: <c>&lt;color=name or #rrggbb[aa]&gt;</c>, <c>&lt;size=n&gt;</c>, <c>&lt;size=n%&gt;</c>, <c>&lt;i&gt;</c>, <c>&lt;b&gt;</c>,
/// <c>&lt;s&gt;</c>, <c>&lt;wave a=n&gt;</c>, <c>&lt;sprite name="..."&gt;</c>. They nest and may stay unclosed; an unknown tag stays
/// as text. On an object without a rectangle the text has no box: alignment and anchor say on which side of the point it lies.
/// </remarks>
public sealed partial class Label : Graphic
{
    private const int FittingSteps = 12;
    private const int BalancingSteps = 6;

    /// <summary>Parts of a line that may stay empty for the sake of whole phrases.</summary>
    private static readonly float[] PhraseRooms = [0.25f, 0.5f, 0.75f];

    private readonly TextMarkup markup = new();
    private readonly TextArrangement arrangement = new();
    private string text = "";
    private Font? font;
    private float fontSize = 16;
    private bool autoSize;
    private float minFontSize = 8;
    private float maxFontSize = 32;
    private bool wraps = true;
    private TextAlignment alignment;
    private TextAnchor anchor;
    private TextMargin margin;
    private int visibleLetters = -1;
    private bool usesEffects = true;

    private bool isRead;
    private Font? readWith;
    private Vector2 arrangedBox;
    private float arrangedSize;
    private float? preferredWidth;
    private float phraseRoom;
    private bool keepsTogether;

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value ?? "";
            isRead = false;
            MarkChanged();
        }
    }

    /// <summary>None: <see cref="Engine.Font.Default"/>.</summary>
    public Font? Font { get => font; set => Rearrange(ref font, value); }

    /// <summary>Height of a line, in units of the canvas or of the room.</summary>
    public float FontSize { get => fontSize; set => Rearrange(ref fontSize, value); }

    /// <summary>Chooses the largest size between <see cref="MinFontSize"/> and <see cref="MaxFontSize"/> that fits the rectangle.</summary>
    public bool AutoSize { get => autoSize; set => Rearrange(ref autoSize, value); }

    public float MinFontSize { get => minFontSize; set => Rearrange(ref minFontSize, value); }

    public float MaxFontSize { get => maxFontSize; set => Rearrange(ref maxFontSize, value); }

    public bool Wraps { get => wraps; set => Rearrange(ref wraps, value); }

    /// <summary>Centred lines that wrap are made about equally long: no word stays alone on the last one.</summary>
    public TextAlignment Alignment { get => alignment; set => Rearrange(ref alignment, value); }

    public TextAnchor Anchor { get => anchor; set => Change(ref anchor, value); }

    /// <summary>Kept free inside the rectangle.</summary>
    public TextMargin Margin { get => margin; set => Rearrange(ref margin, value); }

    /// <summary>Letters shown, counted without tags; -1 is all.</summary>
    public int VisibleLetters { get => visibleLetters; set => Change(ref visibleLetters, value); }

    /// <summary>Off: waving letters stand still.</summary>
    public bool UsesEffects { get => usesEffects; set => Change(ref usesEffects, value); }

    public int LetterCount
    {
        get
        {
            Read();
            return markup.Count;
        }
    }

    /// <summary>Width of the text if it needn't wrap, margins included; with automatic size, at the largest one.</summary>
    public float PreferredWidth
    {
        get
        {
            Read();
            return preferredWidth ??= Measure(LargestSize, float.PositiveInfinity).X + margin.Left + margin.Right;
        }
    }

    /// <summary>Height of the text in the rectangle's width, margins included; with automatic size, at the largest one.</summary>
    public float PreferredHeight
    {
        get
        {
            Read();
            if (autoSize)
                Measure(maxFontSize, WrappingWidth(Box));
            else
                Arrange();
            return arrangement.Size.Y + arrangement.WantedGaps + margin.Top + margin.Bottom;
        }
    }

    /// <summary>What is really covered, at the size chosen.</summary>
    public Vector2 RenderedSize
    {
        get
        {
            Arrange();
            return arrangement.Size;
        }
    }

    /// <summary>The size chosen: <see cref="FontSize"/>, or what <see cref="AutoSize"/> found.</summary>
    public float RenderedFontSize
    {
        get
        {
            Arrange();
            return arrangedSize;
        }
    }

    private float LargestSize => autoSize ? maxFontSize : fontSize;

    /// <summary>The rectangle without margins, or infinite room where there is none.</summary>
    private Vector2 Box => GameObject.Transform is RectTransform rect
        ? rect.Size - new Vector2(margin.Left + margin.Right, margin.Top + margin.Bottom)
        : new(float.PositiveInfinity);

    /// <summary>A letter of the text without its tags; a sprite counts as one.</summary>
    public char CharacterAt(int letter)
    {
        Read();
        return markup.Letters[letter].Character;
    }

    private void Rearrange<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        (arrangedSize, preferredWidth) = (-1, null);
        MarkChanged();
    }

    private void Read()
    {
        var wanted = font ?? Font.Default ?? throw new InvalidOperationException("Label: there is no font; set Font.Default first.");
        if (isRead && readWith == wanted)
            return;
        markup.Read(text, wanted);
        (isRead, readWith, arrangedSize, preferredWidth) = (true, wanted, -1, null);
    }

    /// <summary>Leaves the letters as last arranged: cheap when nothing changed.</summary>
    private void Arrange()
    {
        Read();
        var box = Box;
        if (arrangedSize >= 0 && arrangedBox == box)
            return;
        (arrangedBox, phraseRoom, keepsTogether) = (box, 0, false);
        var size = autoSize ? FindSize(box) : fontSize;
        var width = WrappingWidth(box);
        Measure(size, width);
        KeepTogether(size, box);
        if (arrangement.PhrasesSplit > 0)
            KeepPhrases(size, width);
        if (alignment == TextAlignment.Center && arrangement.Lines.Count > 1 && !arrangement.BreaksWords && width < float.PositiveInfinity)
            Balance(size, width);
        // Only now: no letter shrinks for air between the lines.
        arrangement.Spread(markup.Letters, HeightOf(box) - arrangement.Size.Y);
        arrangedSize = size;
    }

    /// <summary>
    /// Leaves no number alone at the end of a line and no katakana word in two, unless that would then need a line for which there
    /// is no room.
    /// </summary>
    private void KeepTogether(float size, Vector2 box)
    {
        var lines = arrangement.Lines.Count;
        if (lines < 2)
            return;
        keepsTogether = true;
        if (Fits(size, box) || arrangement.Lines.Count == lines && !arrangement.BreaksWords)
            return;
        keepsTogether = false;
        Measure(size, WrappingWidth(box));
    }

    /// <summary>Splits as few phrases as it can without a further line.</summary>
    private void KeepPhrases(float size, float width)
    {
        var (lines, split, best) = (arrangement.Lines.Count, arrangement.PhrasesSplit, 0f);
        foreach (var room in PhraseRooms)
        {
            phraseRoom = room;
            Measure(size, width);
            if (arrangement.Lines.Count == lines && arrangement.PhrasesSplit < split)
                (split, best) = (arrangement.PhrasesSplit, room);
        }
        phraseRoom = best;
        Measure(size, width);
    }

    /// <summary>Finds the narrowest column that needs no further line and splits no further phrase.</summary>
    private void Balance(float size, float width)
    {
        var (lines, split) = (arrangement.Lines.Count, arrangement.PhrasesSplit);
        var (low, high) = (width / 2, width);
        for (var i = 0; i < BalancingSteps; i++)
        {
            var middle = (low + high) / 2;
            Measure(size, middle);
            if (arrangement.Lines.Count > lines || arrangement.PhrasesSplit > split || arrangement.BreaksWords)
                low = middle;
            else
                high = middle;
        }
        Measure(size, high);
    }

    private Vector2 Measure(float size, float width)
    {
        arrangedSize = -1;
        arrangement.Arrange(markup.Letters, size, width, phraseRoom, keepsTogether);
        return arrangement.Size;
    }

    private float FindSize(Vector2 box)
    {
        if (Fits(maxFontSize, box))
            return maxFontSize;
        var (low, high) = (minFontSize, maxFontSize);
        for (var i = 0; i < FittingSteps; i++)
        {
            var middle = (low + high) / 2;
            if (Fits(middle, box))
                low = middle;
            else
                high = middle;
        }
        return low;
    }

    /// <summary>A size at which a word breaks in two doesn't fit either, as long as a smaller one is allowed.</summary>
    private bool Fits(float size, Vector2 box)
    {
        var covered = Measure(size, WrappingWidth(box));
        return covered.X <= box.X * 1.0001f && covered.Y <= HeightOf(box) * 1.0001f && !arrangement.BreaksWords;
    }

    /// <summary>A rectangle without height lets the text grow downwards as it likes.</summary>
    private static float HeightOf(Vector2 box) => box.Y > 0 ? box.Y : float.PositiveInfinity;

    private float WrappingWidth(Vector2 box) => wraps && box.X > 0 ? box.X : float.PositiveInfinity;
}
