namespace Quarnvale.Tests;

/// <summary>In which part of the picture, from (0, 0) to (1, 1), something is seen.</summary>
internal static class Sight
{
    public static Vector2 Of(Vector3 pointInRoom) => Of(pointInRoom, CameraGame.firstInstance!.myCamera!);

    /// <summary>The middle of a thing on the interface.</summary>
    public static Vector2 Of(Component onInterface)
    {
        var rect = onInterface.GameObject.Rect;
        return Of(rect.Point(new(rect.Corner + rect.Size / 2, 0)), CameraUiGlobal.instance!.myCamera!);
    }

    private static Vector2 Of(Vector3 point, Camera camera)
    {
        var place = camera.WorldToViewport(point);
        return new(place.X, place.Y);
    }
}
