namespace Quarnvale;

/// <summary>Glowing texts on the glass of small tubes.</summary>
public static class TubeTexts
{
    /// <summary>Texts hang a little before the glass.</summary>
    private const float Gap = 0.02f;

    /// <summary>A canvas as large as the glass; one unit is one of the room's.</summary>
    /// <param name="middle">Of the glass, in the thing's own space.</param>
    public static GameObject Glass(this GameObject thing, Vector3 middle, Vector2 size)
    {
        var glass = GameObject.NewRect("Glass");
        glass.Rect.SizeDelta = size;
        thing.Transform.Hang(glass);
        glass.Transform.LocalPosition = middle - new Vector3(0, 0, Gap);
        glass.Add(new Canvas { Where = Canvas.Standing.InRoom });
        return glass;
    }

    /// <summary>A text that takes the largest letters for its box.</summary>
    /// <param name="middle">Of its box, from the middle of the glass.</param>
    public static Label Print(this GameObject glass, string name, Vector2 middle, Vector2 size, float letters, TextAlignment alignment = TextAlignment.Center)
    {
        var line = glass.Hang(name, new(0.5f), middle, size);
        line.Add<TextAccessibilityController>();
        return line.Add(new Label
        {
            AutoSize = true,
            MaxFontSize = letters,
            MinFontSize = letters / 4,
            Wraps = false,
            Alignment = alignment,
            Anchor = TextAnchor.Middle,
            Color = ATMScript.C_ORANGE,
        });
    }
}
