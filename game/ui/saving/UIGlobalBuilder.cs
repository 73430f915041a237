/*
 * Builds the save icon and its warning on a canvas of their own, in front of the given camera, and
 * hands them to UIGlobalScript, which shows, moves and fades them.
 */
namespace Quarnvale;

/// <summary>The small disk in the lower right corner while something is saved, with a warning to its left.</summary>
public static class UIGlobalBuilder
{
    private const float Margin = 12;
    private const float IconSize = 32;

    private static readonly Vector2 LowerRight = new(1, 0);

    /// <param name="camera">Of the interface.</param>
    public static GameObject Build(GameObject camera)
    {
        var thing = GameObject.NewRect("Save Icon");
        var canvas = thing.Add(new Canvas { Where = Canvas.Standing.AtCamera, Camera = camera.Get<Camera>(), PlaneDistance = 2 });
        // An empty parent without size: the script slides it about, while the holder inside keeps
        // its margin from the corner.
        var shifter = thing.Hang("Shifter", LowerRight, Vector2.Zero, Vector2.Zero);
        var holder = shifter.Hang("Holder", LowerRight, new(-Margin, Margin), new(IconSize));
        holder.Hang("Icon", LowerRight, Vector2.Zero, new(IconSize)).Picture(Textures.SaveDisk);
        // Shifted left by 32 + 12 = 44, so the words end 12 units before the icon.
        var warning = holder.Hang("Warning", LowerRight, new(-IconSize - Margin, IconSize / 4), new(600, 2 * IconSize));
        var text = warning.Add(new Label { Alignment = TextAlignment.Right, Anchor = TextAnchor.Bottom, IgnoresPointer = true });
        warning.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        // Comes after all children are hung, so that they get the layer too.
        thing.SetLayerOfTree(Layers.CAMERA_UI_GLOBAL);
        thing.Add(new UIGlobalScript { myCanvas = canvas, saveIconShifter = shifter.Rect, saveIconHolder = holder, saveText = text });
        return thing;
    }
}
