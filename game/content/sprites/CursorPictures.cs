namespace Quarnvale;

/// <summary>
/// The pointers, whittled from bone. They share a size and the place of their tip, so that they change without a jump.
/// </summary>
public static class CursorPictures
{
    /// <summary>From the upper left corner, in pixels: what the cursor points at.</summary>
    public static readonly Vector2 Tip = new(3.5f, 3.5f);

    public static readonly Vector2 Size = new(15, 17);

    private static readonly Color[] Colors = [Palette.Iron[0], Palette.Iron[7], Palette.Bone[2], Palette.Bone[1], Palette.Brass[4], Palette.Brass[5]];

    /// <summary>Usual: a splinter with an ember in its head that glows up now and then.</summary>
    public static FrameAnimation Arrow => field ??= Animation("CursorArrow", 16, (paint, frame) => paint
        .Stencil(2, 3, "owbse", Colors,
            ".o...........",
            ".oo..........",
            ".owo.........",
            ".owwo........",
            ".owwbo.......",
            ".owwbbo......",
            ".owwbbbo.....",
            ".oweebbbo....",
            ".oweebbbbo...",
            ".owwbbsooo...",
            ".owbosso.....",
            ".obo.osso....",
            ".oo..osso....",
            "......oo.....")
        .Rect(5, 10, 2, 2, frame is 1 or 3 ? Palette.Brass[4] : frame == 2 ? Palette.Brass[5] : Palette.Brass[3]));

    /// <summary>Over what can be used: a hand that taps.</summary>
    public static FrameAnimation Hand => field ??= Animation("CursorHand", 8, (paint, frame) => paint
        .Stencil(2, frame >= 6 ? 4 : 3, "owbse", Colors,
            ".oo..........",
            "owbo.........",
            "owbo.........",
            "owbo.........",
            "owbooo.......",
            "owbowbooo....",
            "owbowbowboo..",
            "owwbwbowbwbo.",
            "owwwwwwbwwbo.",
            "owwwwwwwwwbo.",
            ".owwwwwwwbso.",
            "..owwwwbbso..",
            "..oeeeeeeeo..")
        .Rect(4, 16, 9, 1, Palette.Iron[0]));

    /// <summary>Over what can be looked at more closely: a glass with a gleam that wanders.</summary>
    public static FrameAnimation Glass => field ??= Animation("CursorGlass", 12, (paint, frame) => paint
        .Stencil(0, 0, "owbseg", [.. Colors[..5], Palette.Water[1]],
            "..oooo.......",
            ".obbbbo......",
            "obggggbo.....",
            "obggggbo.....",
            "obggggbo.....",
            "obggggbo.....",
            ".obbbbo......",
            "..ooooeo.....",
            "......oeso...",
            ".......osso..",
            "........osso.",
            ".........osso",
            "..........oso",
            "...........o.")
        .Rect(2 + frame % 4, 2 + (frame + 1) % 4, 1, 2, frame < 4 ? Palette.Water[3] : Palette.Water[2]));

    private static FrameAnimation Animation(string name, int frames, Action<PictureBuilder, int> paint) =>
        new(name, [.. Enumerable.Range(0, frames).Select(frame =>
        {
            var picture = new PictureBuilder((int)Size.X, (int)Size.Y);
            paint(picture, frame);
            return new Sprite($"{name} {frame}", picture.Build($"{name} {frame}", repeats: false));
        })]);
}
