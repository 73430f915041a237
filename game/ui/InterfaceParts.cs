namespace Quarnvale;

/// <summary>What builders of screens put them together from.</summary>
public static class InterfaceParts
{
    /// <summary>Units of the canvas for one painted pixel: two pixels of a picture of 720 lines.</summary>
    public const float PixelSize = 1.5f;

    /// <summary>A rectangle that hangs by one of its parent's points: (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    /// <param name="position">From that point to the same point of the child.</param>
    public static GameObject Hang(this GameObject parent, string name, Vector2 point, Vector2 position, Vector2 size)
    {
        var child = GameObject.NewRect(name);
        child.Rect.AnchorMin = child.Rect.AnchorMax = child.Rect.Pivot = point;
        (child.Rect.AnchoredPosition, child.Rect.SizeDelta) = (position, size);
        parent.Transform.Hang(child);
        return child;
    }

    /// <summary>A rectangle that fills its parent.</summary>
    public static GameObject Filling(this GameObject parent, string name, float margin = 0)
    {
        var child = GameObject.NewRect(name);
        child.Rect.Stretch(margin);
        parent.Transform.Hang(child);
        return child;
    }

    /// <summary>
    /// A canvas of its own, nearer or farther than the others. On one canvas models are drawn first, and cut off what is flat
    /// wherever they stand nearer.
    /// </summary>
    /// <param name="distance">From the camera; the interface itself stands at 10.</param>
    public static GameObject Layer(this GameObject parent, string name, float distance)
    {
        var layer = GameObject.NewRect(name);
        layer.Add(new Canvas { Where = Canvas.Standing.AtCamera, PlaneDistance = distance });
        parent.Transform.Hang(layer);
        return layer;
    }

    /// <summary>A picture that covers the whole thing; sharp at its <see cref="SizeOf"/>.</summary>
    public static Image Picture(this GameObject thing, Picture picture) => thing.Add(new Image { Sprite = new(picture), IgnoresPointer = true });

    public static Vector2 SizeOf(Picture picture) => new Vector2(picture.Width, picture.Height) * PixelSize;

    /// <summary>A picture for things of any size: so many pixels at its edges keep their shape.</summary>
    public static Image Frame(this GameObject thing, Picture picture, int border) =>
        thing.Add(new Image { Sprite = new(picture), Border = border, BorderPixelSize = PixelSize, IgnoresPointer = true });

    /// <summary>The plate behind texts.</summary>
    public static Image Plate(this GameObject thing) => thing.Frame(Textures.PromptPlate, Textures.PlateBorder);

    /// <summary>Translations and wide letters may need smaller ones to stay inside.</summary>
    public static Label Fitting(this Label label)
    {
        (label.AutoSize, label.MaxFontSize, label.MinFontSize) = (true, label.FontSize, 12);
        return label;
    }

    /// <summary>A line of text in the middle of the thing.</summary>
    /// <param name="size">Sharp at 12, 24 and 36.</param>
    public static Label Line(this GameObject thing, float size = 24)
    {
        var label = thing.Add(new Label
        {
            FontSize = size,
            Wraps = false,
            Alignment = TextAlignment.Center,
            Anchor = TextAnchor.Middle,
            IgnoresPointer = true,
        });
        thing.Add<TextAccessibilityController>();
        return label;
    }
}
