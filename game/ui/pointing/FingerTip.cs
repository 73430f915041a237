/*
 * Tells a menu element whether the finger at a viewport point touches it. IsOn searches once per
 * frame, point and active menu and keeps the outcome, even a miss, for the elements that ask next.
 * Find tries the point itself, then two rings of spots around it; Touched judges each spot.
 */
namespace Quarnvale;

/// <summary>The finger in the room. Its tip is wider than a charm: where its middle meets nothing, what lies beside it counts.</summary>
public static class FingerTip
{
    /// <summary>From the middle of the room into its corners: a finger can't walk.</summary>
    private const float Reach = 16;

    private const int Directions = 8;

    private static readonly float[] Centimeters = [0.15f, 0.3f];

    private static (long Frame, Vector2 Point, DiegeticMenuController? Menu) found;
    private static DiegeticMenuElement? element;

    static FingerTip() => StaticState.OnReset(() => (found, element) = (default, null));

    public static bool IsOn(DiegeticMenuElement asking, Camera camera, Vector2 viewportPoint)
    {
        var asked = (Clock.Frame, viewportPoint, DiegeticMenuController.ActiveMenu);
        if (found != asked)
            (found, element) = (asked, Find(camera, viewportPoint));
        return element == asking;
    }

    private static DiegeticMenuElement? Find(Camera camera, Vector2 middle)
    {
        if (Touched(camera, middle) is { } touched)
            return touched;
        var picture = ScreenCoordinatesUtility.PictureSizeOnScreen;
        // Viewport share of one centimeter, per axis so that the rings stay round: on a picture 10
        // cm wide, 0.3 cm is 0.03.
        var centimeter = new Vector2(1 / MobileMaster.PixelsToCentimeters(picture.X), 1 / MobileMaster.PixelsToCentimeters(picture.Y));
        // The nearer ring goes first, so what lies closer wins.
        foreach (var distance in Centimeters)
        {
            for (var i = 0; i < Directions; i++)
            {
                var angle = i * 360f / Directions;
                if (Touched(camera, middle + distance * centimeter * new Vector2(Util.AngleCos(angle), Util.AngleSin(angle))) is { } beside)
                    return beside;
            }
        }
        return null;
    }

    /// <summary>
    /// An element with a minimumMouseDistance of 20 counts up to 20, one with 5 up to Reach.
    /// </summary>
    private static DiegeticMenuElement? Touched(Camera camera, Vector2 point) =>
        DiegeticMenuElement.ElementAt(camera, point, out var distance) is { } touched && distance <= Math.Max(Reach, touched.minimumMouseDistance) ? touched : null;
}
