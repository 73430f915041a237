namespace Quarnvale;

/// <summary>What the small glowing screens of the room's devices are put together from.</summary>
public static class TubeParts
{
    /// <summary>What shows hangs a little before the glass.</summary>
    private const float Gap = 0.02f;

    /// <summary>A canvas as large as the glass; one unit is one of the room's.</summary>
    /// <param name="middle">Of the glass, in the thing's own space.</param>
    public static GameObject Glass(this GameObject thing, Vector3 middle, Vector2 size)
    {
        var glass = thing.GlassForLayers(middle, size, 1);
        glass.Add(new Canvas { Where = Canvas.Standing.InRoom });
        return glass;
    }

    /// <summary>Glass without a canvas: every <see cref="Layer"/> on it has its own.</summary>
    /// <param name="size">In units of the screen.</param>
    /// <param name="scale">Units of the room for one of the screen's.</param>
    public static GameObject GlassForLayers(this GameObject thing, Vector3 middle, Vector2 size, float scale)
    {
        var glass = GameObject.NewRect("Glass");
        glass.Rect.SizeDelta = size;
        thing.Transform.Hang(glass);
        glass.Transform.LocalPosition = middle - new Vector3(0, 0, Gap);
        glass.Transform.LocalScale = new(scale);
        return glass;
    }

    /// <summary>A canvas of its own, as large as what it hangs on: what changes there doesn't have the rest written anew.</summary>
    public static GameObject Layer(this GameObject glass, string name)
    {
        var layer = glass.Hang(name, new(0.5f), Vector2.Zero, glass.Rect.SizeDelta);
        layer.Add(new Canvas { Where = Canvas.Standing.InRoom });
        return layer;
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

    /// <summary>The same for more than one line.</summary>
    public static Label PrintLines(this GameObject glass, string name, Vector2 middle, Vector2 size, float letters)
    {
        var text = glass.Print(name, middle, size, letters);
        text.Wraps = true;
        return text;
    }

    /// <summary>Behind models, so that black ones are seen too.</summary>
    public static Image Glow(this GameObject glass, Vector2 middle, Vector2 size, float strength) => glass.Hang("Glow", new(0.5f), middle, size).Add(
        new Image { Sprite = new(Textures.Halo), Color = Palette.Brass[3].WithAlpha(strength), IgnoresPointer = true });
}
