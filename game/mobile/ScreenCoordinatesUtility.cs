namespace Quarnvale;

public static class ScreenCoordinatesUtility
{
    /// <returns>The pixel of the rendered picture under a point of the screen; that point itself where cameras draw on the window.</returns>
    public static Vector2 ScreenToRenderPoint(Vector2 screenPoint)
    {
        if (!RenderingMaster.instance.Exists() || RenderingMaster.TargetForCameras is not { } picture)
            return screenPoint;
        var image = RenderingMaster.instance.renderingRawImage!.GameObject.Rect;
        // The canvas on the window counts from its middle.
        var onCanvas = screenPoint - new Vector2(Application.Host.WindowWidth, Application.Host.WindowHeight) / 2;
        var local = image.InversePoint(new(onCanvas, 0));
        return (new Vector2(local.X, local.Y) - image.Corner) * new Vector2(picture.Width, picture.Height) / image.Size;
    }

    /// <returns>The same as a fraction of the picture, which holds for every camera, however small its own picture is.</returns>
    public static Vector2 ScreenToPicture(Vector2 screenPoint) => ScreenToRenderPoint(screenPoint) / (RenderingMaster.TargetForCameras is { } picture
        ? new Vector2(picture.Width, picture.Height)
        : new Vector2(Application.Host.WindowWidth, Application.Host.WindowHeight));
}
