/*
 * Rebuilds the up, down, left and right links that ChooseByButtons follows. The old links are
 * cleared, then Neighbour is asked once per direction and lets Nearest search a narrow cone before
 * a wide one. The links are a snapshot of the view and don't follow when elements or the camera
 * move.
 */
namespace Quarnvale;

/// <remarks>Which element lies beside which, for those who choose by buttons.</remarks>
public sealed partial class DiegeticMenuController
{
    private const float NarrowTolerance = 45;
    private const float WideTolerance = 80;

    /// <summary>Links the elements by where they stand in the main camera's view.</summary>
    /// <param name="yAngOffset">Degrees by which all four directions are turned.</param>
    public void RecalculateNavigationBetweenMyElements_XZ(float yAngOffset)
    {
        var camera = CameraGame.firstInstance.Exists() ? CameraGame.firstInstance.myCamera : null;
        // Cleared before the camera is checked, so without one no stale link remains and Follow
        // stays put.
        foreach (var element in elements)
            if (element.Exists())
                element.up = element.down = element.left = element.right = null;
        if (!camera.Exists())
            return;
        foreach (var element in elements)
        {
            if (!element.Exists())
                continue;
            element.up = Neighbour(camera, element, yAngOffset + 90);
            element.down = Neighbour(camera, element, yAngOffset + 270);
            element.left = Neighbour(camera, element, yAngOffset + 180);
            // Right lies on the seam of the circle: with offset 0, an element at 350 degrees
            // counts as -10 and fits, where unwrapped it would be 350 off.
            element.right = Neighbour(camera, element, yAngOffset, wraps: true);
        }
    }

    /// <summary>
    /// A far element 30 degrees off beats a near one 60 degrees off, as the wide cone is searched
    /// only when the narrow one is empty.
    /// </summary>
    private DiegeticMenuElement? Neighbour(Camera camera, DiegeticMenuElement from, float degrees, bool wraps = false) =>
        Nearest(camera, from, degrees, NarrowTolerance, wraps) ?? Nearest(camera, from, degrees, WideTolerance, wraps);

    /// <param name="wraps">Compares with angles from -180 to 180 instead of 0 to 360.</param>
    private DiegeticMenuElement? Nearest(Camera camera, DiegeticMenuElement from, float degrees, float tolerance, bool wraps)
    {
        var start = camera.WorldToViewport(from.Transform.Position);
        var (nearest, least) = ((DiegeticMenuElement?)null, float.MaxValue);
        foreach (var other in elements)
        {
            if (!other.Exists() || other == from)
                continue;
            var end = camera.WorldToViewport(other.Transform.Position);
            var way = new Vector2(end.X - start.X, end.Y - start.Y);
            var angle = Util.AxisToAngle2D(way);
            if (angle < 0)
                angle += 360;
            if (wraps && angle > 180)
                angle -= 360;
            // At equal distance the earlier element in the list stays.
            if (Math.Abs(degrees - angle) > tolerance || way.Length() >= least)
                continue;
            (nearest, least) = (other, way.Length());
        }
        return nearest;
    }
}
