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
        var onCanvas = screenPoint - Application.WindowSize / 2;
        var local = image.InversePoint(new(onCanvas, 0));
        return (new Vector2(local.X, local.Y) - image.Corner) * new Vector2(picture.Width, picture.Height) / image.Size;
    }

    /// <returns>The same as a fraction of the picture, which holds for every camera, however small its own picture is.</returns>
    public static Vector2 ScreenToPicture(Vector2 screenPoint) => ScreenToRenderPoint(screenPoint) / (RenderingMaster.TargetForCameras is { } picture
        ? new Vector2(picture.Width, picture.Height)
        : Application.WindowSize);

    /// <returns>The way back: where on the screen a part of the picture is seen, from (0, 0) to (1, 1).</returns>
    public static Vector2 PictureToScreen(Vector2 place)
    {
        if (!RenderingMaster.instance.Exists() || RenderingMaster.TargetForCameras is null)
            return place * Application.WindowSize;
        var image = RenderingMaster.instance.renderingRawImage!.GameObject.Rect;
        var onCanvas = image.Point(new(image.Corner + place * image.Size, 0));
        return new Vector2(onCanvas.X, onCanvas.Y) + Application.WindowSize / 2;
    }

    /// <summary>Pixels of the screen that the picture covers. Where its shape is another one than the screen's, black bars take the rest.</summary>
    public static Vector2 PictureSizeOnScreen => Vector2.Abs(PictureToScreen(Vector2.One) - PictureToScreen(Vector2.Zero));
}
