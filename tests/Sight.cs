namespace Quarnvale.Tests;

/// <summary>In which part of the picture, from (0, 0) to (1, 1), something is seen.</summary>
internal static class Sight
{
    public static Vector2 Of(Vector3 pointInRoom) => Of(pointInRoom, CameraGame.firstInstance!.myCamera!);

    /// <summary>The middle of a thing on the interface.</summary>
    public static Vector2 Of(Component onInterface) => Of(onInterface, new(0.5f));

    /// <param name="part">Of the thing, from (0, 0) to (1, 1).</param>
    public static Vector2 Of(Component onInterface, Vector2 part)
    {
        var rect = onInterface.GameObject.Rect;
        return Of(rect.Point(new(rect.Corner + rect.Size * part, 0)), CameraUiGlobal.instance!.myCamera!);
    }

    /// <param name="fromMiddle">In units of the canvas that fills the picture.</param>
    public static Vector2 OnCanvas(Vector2 fromMiddle) => new Vector2(0.5f) + fromMiddle / new Vector2(960, 540);

    private static Vector2 Of(Vector3 point, Camera camera)
    {
        var place = camera.WorldToViewport(point);
        return new(place.X, place.Y);
    }
}
