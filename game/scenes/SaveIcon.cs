namespace Quarnvale;

/// <summary>The small disk in the lower right corner while something is saved, with a warning to its left.</summary>
public static class SaveIcon
{
    private const float Margin = 12;
    private const float IconSize = 32;

    /// <param name="camera">Of the interface.</param>
    public static GameObject Build(GameObject camera)
    {
        var thing = GameObject.NewRect("Save Icon");
        var canvas = thing.Add(new Canvas { Where = Canvas.Standing.AtCamera, Camera = camera.Get<Camera>(), PlaneDistance = 2 });
        var shifter = Corner("Shifter", Vector2.Zero, Vector2.Zero);
        var holder = Corner("Holder", new(-Margin, Margin), new(IconSize));
        var icon = Corner("Icon", Vector2.Zero, new(IconSize));
        icon.Add(new Image { Sprite = new("Save disk", Textures.SaveDisk), IgnoresPointer = true });
        var warning = Corner("Warning", new(-IconSize - Margin, 0), new(600, IconSize));
        var text = warning.Add(new Label { Alignment = TextAlignment.Right, Anchor = TextAnchor.Middle, IgnoresPointer = true });

        thing.Transform.Hang(shifter);
        shifter.Transform.Hang(holder);
        holder.Transform.Hang(icon).Hang(warning);
        thing.SetLayerOfTree(Layers.CAMERA_UI_GLOBAL);
        thing.Add(new UIGlobalScript { myCanvas = canvas, saveIconShifter = shifter.Rect, saveIconHolder = holder, saveText = text });
        return thing;
    }

    /// <summary>A rectangle that hangs in the lower right corner of its parent.</summary>
    private static GameObject Corner(string name, Vector2 position, Vector2 size)
    {
        var thing = GameObject.NewRect(name);
        thing.Rect.AnchorMin = thing.Rect.AnchorMax = thing.Rect.Pivot = new(1, 0);
        (thing.Rect.AnchoredPosition, thing.Rect.SizeDelta) = (position, size);
        return thing;
    }
}
