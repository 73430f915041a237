namespace Quarnvale;

public static class ScreenCoordinatesUtility
{
    /// <returns>The pixel of the rendered picture under a point of the screen.</returns>
    public static Vector2 ScreenToRenderPoint(Vector2 screenPoint) => screenPoint;
}
