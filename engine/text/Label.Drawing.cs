/*
 * Turns a label's arranged letters into quads, by two routes that meet in `Draw`. A label with no
 * canvas above it when enabled registers with `Drawing`; `AddQuads` then keeps its quads in the
 * object's own coordinates and rebuilds them only when the compared state differs or letters wave.
 * `Draw` calls `Arrange` first, because `TopLeft` and `LineStart` read the sizes and box which
 * that leaves behind. Y points up here, while line tops and baselines count downwards from the
 * text's top.
 */
namespace Quarnvale.Engine;

public sealed partial class Label : IQuadSource
{
    private const float WaveTurnsPerSecond = 0.7f;
    private const float WaveTurnsPerLetter = 0.08f;

    /// <summary>Height of a wave of strength 1, as a part of the line's.</summary>
    private const float WaveHeight = 0.03f;

    private QuadBatch? roomQuads;
    private QuadPainter? roomPainter;
    private (long, Font?, Vector2, (Color, float)) drawnState;
    /// <summary>
    /// Found anew by each `Draw`, from shown letters only, and set even with effects off;
    /// `IsMoving` therefore speaks of the last drawing.
    /// </summary>
    private bool hasWaves;

    int IQuadSource.Layer => GameObject.Layer;

    protected internal override bool IsMoving => hasWaves && usesEffects;

    /// <summary>Free-standing texts are drawn by themselves, others by their canvas.</summary>
    void IQuadSource.AddQuads(QuadList list, Camera? camera)
    {
        // Asked again here, since `OnEnable` looked for a canvas only at that moment.
        if (camera is null || GameObject.GetInParents<Canvas>() is not null)
            return;
        roomQuads ??= new();
        roomPainter ??= new(roomQuads);
        var edge = GameObject.Get<GraphicOutline>() is { Enabled: true } outline ? (outline.Color, outline.Width) : default;
        var state = (Version, Font.Default, Box, edge);
        if (drawnState != state || IsMoving)
        {
            drawnState = state;
            roomQuads.Clear();
            roomPainter.Draw(this, Matrix4x4.Identity);
        }
        // The transform is applied only here, so moving the object needs no new quads.
        list.Add(roomQuads, Transform.LocalToWorld);
    }

    /// <summary>Place of a letter in this object's own coordinates, as high as its line.</summary>
    public (Vector2 Min, Vector2 Max) LetterRect(int letter)
    {
        Arrange();
        ref var found = ref markup.Letters[letter];
        var line = arrangement.Lines[found.Line];
        // Lower left corner: a line with top 16 and height 16 reaches from 16 down to 32 below the
        // text's top. Waves are not followed.
        var corner = LineStart(line, TopLeft) + new Vector2(found.X, -line.Top - line.Height);
        return (corner, corner + new Vector2(found.Advance, line.Height));
    }

    protected internal override void Draw(QuadPainter painter)
    {
        Arrange();
        hasWaves = false;
        var letters = markup.Letters;
        var shown = visibleLetters < 0 ? letters.Length : Math.Min(visibleLetters, letters.Length);
        var top = TopLeft;
        foreach (var line in arrangement.Lines)
        {
            var start = LineStart(line, top);
            for (var i = line.First; i < line.End && i < shown; i++)
                Draw(painter, ref letters[i], i, start + new Vector2(letters[i].X, -letters[i].Baseline));
            // A second pass, so that strokes lie over the letters of the line.
            for (var i = line.First; i < line.End && i < shown; i++)
                if (letters[i].IsStruck && letters[i].Character != '\n')
                    Strike(painter, ref letters[i], start);
        }
    }

    protected override void OnEnable()
    {
        if (GameObject.GetInParents<Canvas>() is null)
            Drawing.Add(this);
    }

    protected override void OnDisable() => Drawing.Remove(this);

    private void Draw(QuadPainter painter, ref TextLetter letter, int index, Vector2 pen)
    {
        if (letter.Wave != 0)
        {
            hasWaves = true;
            if (usesEffects)
            {
                var wave = letter.Wave * WaveHeight * MathF.Sin(2 * MathF.PI * ((float)(Clock.Time * WaveTurnsPerSecond % 1) - index * WaveTurnsPerLetter));
                // By whole pixels of the font: letters between two of them look torn.
                var pixels = (letter.Glyph?.Font ?? font ?? Engine.Font.Default)?.LineHeight ?? 16;
                // With a 16-pixel font, strength 5 peaks at 0.15 * 16 = 2.4 pixels, rounded to 2,
                // so the letter rises by 2/16 of its height.
                pen.Y += MathF.Round(wave * pixels) / pixels * letter.Height;
            }
        }
        if (letter.Sprite is { } sprite)
        {
            var (uvMin, uvMax) = QuadPainter.Part(sprite, 0, 0, sprite.Width, sprite.Height);
            // The pen is on the baseline; a sprite 20 high reaches from 3 below it to 17 above.
            var min = pen - new Vector2(0, 0.15f * letter.Height);
            painter.Use(sprite.Picture, null, Material);
            painter.Rectangle(min, min + new Vector2(letter.Advance, letter.Height), uvMin, uvMax, Color.White.WithAlpha(Color.A));
        }
        else if (letter.Glyph is { } glyph)
        {
            painter.Letter(glyph, pen, letter.Height, letter.IsBold, letter.IsItalic, Material, ColorOf(letter));
        }
    }

    private void Strike(QuadPainter painter, ref TextLetter letter, Vector2 start)
    {
        // Measured from the line's start, not the waved pen, so the stroke stays level while
        // letters move.
        var middle = start + new Vector2(letter.X, -letter.Baseline + 0.3f * letter.Height);
        painter.Use(null, null, Material);
        painter.Rectangle(middle, middle + new Vector2(letter.Advance, letter.Height / 16), Vector2.Zero, Vector2.One, ColorOf(letter));
    }

    /// <summary>A colour tag replaces the label's colour but not its opacity.</summary>
    private Color ColorOf(in TextLetter letter) => letter.Color is { } own ? own.WithAlpha(own.A * Color.A) : Color;

    /// <summary>Upper left corner of the whole text; without a box, seen from the object's point.</summary>
    private Vector2 TopLeft
    {
        get
        {
            var height = arrangement.Size.Y;
            // Without a rectangle the box is infinite and can't be reckoned with; the anchor
            // places the text below, around or above the point.
            if (GameObject.Transform is not RectTransform rect)
                return new(0, anchor switch { TextAnchor.Top => 0, TextAnchor.Middle => height / 2, _ => height });
            var box = arrangedBox;
            // Room left above the text: box 100, text 40, middle gives 30. A taller text makes it
            // negative and sticks out.
            var free = anchor switch { TextAnchor.Top => 0, TextAnchor.Middle => (box.Y - height) / 2, _ => box.Y - height };
            return rect.Corner + new Vector2(margin.Left, margin.Bottom + box.Y - free);
        }
    }

    private Vector2 LineStart(TextLine line, Vector2 top)
    {
        var width = GameObject.Transform is RectTransform ? arrangedBox.X : 0;
        return alignment switch
        {
            TextAlignment.Left => top,
            TextAlignment.Center => top + new Vector2((width - line.Width) / 2, 0),
            _ => top + new Vector2(width - line.Width, 0),
        };
    }
}
