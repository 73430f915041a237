/*
 * Builds a window canvas that holds a black background and the picture of a render target, then
 * gives RenderingMaster references to these parts. The picture hangs under Tate and the background
 * beside it, so moving or turning Tate takes the picture along and leaves the background as it is.
 */
namespace Quarnvale;

/// <summary>The small picture that all cameras draw into, and the canvas that shows it on the window.</summary>
public static class ScreenOutput
{
    public static GameObject Build()
    {
        var output = GameObject.NewRect("RenderingMaster");
        var canvas = output.Add(new Canvas { Where = Canvas.Standing.Window, PixelsPerUnit = 1 });

        var background = GameObject.NewRect("Background");
        background.Rect.Stretch();
        var backdrop = background.Add(new Image { Color = Color.Black });

        var tate = GameObject.NewRect("Tate");
        var picture = GameObject.NewRect("Picture");
        var image = picture.Add<RawImage>();
        // One target serves both sides: the raw image shows it, and RenderingMaster receives it as
        // its initial texture.
        var texture = new RenderTarget("Screen", 1280, 720);
        image.Target = texture;

        output.Transform.Hang(background).Hang(tate);
        tate.Transform.Hang(picture);
        output.Add(new RenderingMaster
        {
            myCanvas = canvas,
            renderTextureInitial = texture,
            renderingBackgroundImage = backdrop,
            renderingRawImage = image,
            tateModeTransform = tate.Rect,
            crtMaterial = new("CRT", Material.TubeScreen),
        });
        return output;
    }
}
