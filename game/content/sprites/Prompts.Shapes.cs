/*
 * Draws the shapes that the prompt lists are made of: keys, round buttons, shoulders, triggers,
 * sticks, direction pads and mice. Each method returns an unfinished builder, so a caller can
 * paint more signs on it before Prompt builds the picture. Shapes are layered from the outside in,
 * first the rim, then the body, then label or highlight. Paint carries the colours of a gamepad,
 * so one shape serves dark and pale ones.
 */
namespace Quarnvale;

/// <remarks>All are <see cref="Height"/> pixels high, with a dark rim that holds them together on any ground.</remarks>
public static partial class Prompts
{
    /// <summary>That of a line in <see cref="Fonts.Text"/>: pictures and letters have pixels of one size.</summary>
    private const int Height = 16;

    private static readonly Color Pale = Palette.Iron[7];
    private static readonly Color Dark = Palette.Iron[1];
    private static readonly Color Rim = Palette.Iron[0];
    private static readonly Color Lit = Palette.Brass[4];
    private static readonly Color Pressed = Palette.Brass[3];

    /// <summary>
    /// Must stay below the colours above: static fields are set from top to bottom, and an earlier
    /// place would copy Dark and Pale before they have their values.
    /// </summary>
    private static readonly Paint OnDark = new(Dark, Palette.Iron[5], Pale, Palette.Water[3], Palette.Holy[3], Palette.Enamel[4]);
    /// <summary>
    /// Body and ink change places against OnDark, and the signs take a darker step of each colour
    /// to show on the pale body.
    /// </summary>
    private static readonly Paint OnPale = new(Pale, Palette.Iron[4], Dark, Palette.Water[2], Palette.Holy[2], Palette.Enamel[3]);

    private enum MousePart { None, Left, Right, Wheel }

    private enum StickUse { Pressed, Sideways, UpAndDown }

    /// <summary>The top of a key, seen a little from the front.</summary>
    private static PictureBuilder Cap(string label)
    {
        var ink = PictureBuilder.WidthOf(Fonts.Heading, label);
        // Labels up to 9 pixels wide share a square key; longer ones widen it, so 20 pixels of ink
        // give a key of 27.
        var width = Math.Max(Height, ink + 7);
        // The pale top ends at row 11, and the plate's darker rows 12 to 14 remain as the front.
        // Two single pixels then round the upper corners of the top.
        return Plate(width, 0, Height, Palette.Iron[5])
            .Rect(1, 1, width - 2, 11, Pale)
            .Rect(1, 1, 1, 1, Palette.Iron[5]).Rect(width - 2, 1, 1, 1, Palette.Iron[5])
            .Letters(Fonts.Heading, label, (width - ink + 1) / 2, 9, Rim);
    }

    private static PictureBuilder Button(string label, Paint paint) => Button(label, paint.Body, paint.Ink, paint.Edge);

    private static PictureBuilder Button(string label, Color body, Color ink) => Button(label, body, ink, Rim);

    /// <summary>
    /// Radii 8 and 7 leave a rim of one pixel. The added 1 rounds the label's place up: 5 pixels of
    /// ink start at 6.
    /// </summary>
    private static PictureBuilder Button(string label, Color body, Color ink, Color edge) => new PictureBuilder(Height, Height)
        .Disc(7.5f, 7.5f, 8, edge).Disc(7.5f, 7.5f, 7, body)
        .Letters(Fonts.Heading, label, (Height + 1 - PictureBuilder.WidthOf(Fonts.Heading, label)) / 2, 10, ink);

    private static PictureBuilder Shoulder(string label, Paint paint)
    {
        var ink = PictureBuilder.WidthOf(Fonts.Heading, label);
        // Four pixels on either side of the label, with no least width.
        var width = ink + 8;
        return new PictureBuilder(width, Height)
            .Rect(1, 2, width - 2, 13, paint.Edge).Rect(0, 3, width, 11, paint.Edge).Rect(1, 3, width - 2, 11, paint.Body)
            .Letters(Fonts.Heading, label, 4, 11, paint.Ink);
    }

    /// <summary>Higher than a shoulder button, and round on top.</summary>
    private static PictureBuilder Trigger(string label, Paint paint)
    {
        var ink = PictureBuilder.WidthOf(Fonts.Heading, label);
        var width = ink + 8;
        // The edge is laid in steps that widen downwards, and the body repeats them one row lower
        // and narrower, which leaves the rim. The top row is as wide as the label.
        return new PictureBuilder(width, Height)
            .Rect(4, 0, width - 8, 1, paint.Edge).Rect(2, 1, width - 4, 1, paint.Edge).Rect(1, 2, width - 2, 2, paint.Edge).Rect(0, 4, width, 12, paint.Edge)
            .Rect(4, 1, width - 8, 1, paint.Body).Rect(2, 2, width - 4, 2, paint.Body).Rect(1, 4, width - 2, 11, paint.Body)
            .Letters(Fonts.Heading, label, 4, 12, paint.Ink);
    }

    private static PictureBuilder Stick(string label, Paint paint, StickUse use)
    {
        // Room for arrows: none when pressed (16 wide), 6 on both sides for sideways (28), and 6
        // on the right only for up and down (22).
        var margin = use == StickUse.Pressed ? 0 : 6;
        var stick = new PictureBuilder(Height + (use == StickUse.Sideways ? 2 : 1) * margin, Height);
        var center = (use == StickUse.Sideways ? margin : 0) + 7.5f;
        stick.Disc(center, 7.5f, 8, paint.Edge).Disc(center, 7.5f, 7, Dark).Disc(center, 7.5f, 5.7f, paint.Edge)
            .Disc(center, 7.5f, 5, use == StickUse.Pressed ? Lit : paint.Body)
            .Letters(label, (int)center, 5, use == StickUse.Pressed ? Rim : paint.Ink);
        // Arrows come last, beside the stick. Sideways, the tips lie at columns 1 and 26, one
        // pixel inside the picture.
        return use switch
        {
            StickUse.Sideways => stick.Arrow(1, 7, -1, 0, Lit).Arrow(Height + 2 * margin - 2, 7, 1, 0, Lit),
            StickUse.UpAndDown => stick.Arrow(Height + 2, 2, 0, -1, Lit).Arrow(Height + 2, 13, 0, 1, Lit),
            _ => stick,
        };
    }

    /// <summary>
    /// One of right and down is 1 or -1 and the other 0. Up gives 0, -1, so the lit square starts
    /// at 6, 1, inside the rim of that arm.
    /// </summary>
    private static PictureBuilder DirectionPad(int right, int down, Paint paint) => new PictureBuilder(Height, Height)
        .Rect(5, 0, 6, 16, paint.Edge).Rect(0, 5, 16, 6, paint.Edge)
        .Rect(6, 1, 4, 14, paint.Body).Rect(1, 6, 14, 4, paint.Body)
        .Rect(6 + 5 * right, 6 + 5 * down, 4, 4, Lit);

    /// <summary>
    /// The margin widens the picture and left shifts the mouse within it, so left may not exceed
    /// margin. With 12 and 6 there are 6 free columns on each side for arrows.
    /// </summary>
    private static PictureBuilder MouseBody(MousePart lit, int margin = 0, int left = 0)
    {
        var mouse = new PictureBuilder(12 + margin, Height)
            .Rect(left + 2, 0, 8, 16, Rim).Rect(left + 1, 1, 10, 14, Rim).Rect(left, 3, 12, 10, Rim)
            .Rect(left + 2, 1, 8, 14, Pale).Rect(left + 1, 3, 10, 10, Pale)
            .Rect(left + 1, 8, 10, 1, Rim).Rect(left + 5, 1, 2, 7, Rim);
        // Painted over the finished body; the second, shorter strip follows the rounded corner of
        // the button.
        return lit switch
        {
            MousePart.Left => mouse.Rect(left + 2, 1, 3, 7, Pressed).Rect(left + 1, 3, 1, 5, Pressed),
            MousePart.Right => mouse.Rect(left + 7, 1, 3, 7, Pressed).Rect(left + 10, 3, 1, 5, Pressed),
            MousePart.Wheel => mouse.Rect(left + 4, 2, 4, 6, Rim).Rect(left + 5, 2, 2, 5, Pressed),
            _ => mouse,
        };
    }

    private static PictureBuilder Plate(int width, int top, int height, Color color) => new PictureBuilder(width, Height)
        .Rect(1, top, width - 2, height, Rim).Rect(0, top + 1, width, height - 2, Rim)
        .Rect(1, top + 1, width - 2, height - 2, color);

    private static PictureBuilder Box(this PictureBuilder paint, int left, int top, int width, int height, Color color) =>
        paint.Frame(left, top, width, height, color, color);

    /// <summary>A small triangle; the tip lies at the given place.</summary>
    private static PictureBuilder Arrow(this PictureBuilder paint, int x, int y, int right, int down, Color color, int length = 4)
    {
        // Runs from the tip backwards, against the direction, and grows by two each step: 1, 3, 5,
        // 7 for the usual length. A tip at column 1 pointing left fills columns 1 to 4.
        for (var i = 0; i < length; i++)
        {
            if (right != 0)
                paint.Rect(x - i * right, y - i, 1, 2 * i + 1, color);
            else
                paint.Rect(x - i, y - i * down, 2 * i + 1, 1, color);
        }
        return paint;
    }

    private static PictureBuilder Cross(this PictureBuilder paint, Color color)
    {
        // Two diagonals over columns and rows 4 to 11. The second pair of pixels makes them two
        // wide, and Math.Min keeps it from leaving the square in the last row.
        for (var i = 0; i < 8; i++)
            paint.Rect(4 + i, 4 + i, 1, 1, color).Rect(11 - i, 4 + i, 1, 1, color)
                .Rect(4 + Math.Min(i + 1, 7), 4 + i, 1, 1, color).Rect(11 - Math.Min(i + 1, 7), 4 + i, 1, 1, color);
        return paint;
    }

    private static PictureBuilder Triangle(this PictureBuilder paint, Color color, Color inside)
    {
        // Whole division makes the rows grow in pairs: 2, 4, 4, 6, 6, 8, 8, 10 pixels wide.
        for (var i = 0; i < 8; i++)
            paint.Rect(7 - (i + 1) / 2, 3 + i, 2 * ((i + 1) / 2) + 2, 1, color);
        // Hollows out rows 7 and 8 only, leaving sides of two pixels and a base of two rows.
        return paint.Rect(7, 7, 2, 1, inside).Rect(6, 8, 4, 1, inside);
    }

    /// <summary>The last three are the colours of signs on the body.</summary>
    private readonly record struct Paint(Color Body, Color Edge, Color Ink, Color Water, Color Holy, Color Enamel);
}
