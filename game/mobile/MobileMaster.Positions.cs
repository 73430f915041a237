namespace Quarnvale;

/// <remarks>Where the finger is, in the terms of whoever asks.</remarks>
public sealed partial class MobileMaster
{
    /// <summary>Of a screen that doesn't tell its own.</summary>
    private const float UsualPixelsPerInch = 96;

    private const float CentimetersPerInch = 2.54f;

    private static float PixelsPerInch => Application.Host.PixelsPerInch is > 0 and var known ? known : UsualPixelsPerInch;

    /// <returns>A fraction of the window, or of the game's picture on it.</returns>
    public Vector2 GetMouseNormalized(bool normalizeWithingGameAreaOnly, bool centerIsZeroZero)
    {
        if (normalizeWithingGameAreaOnly)
            return GetNormalizedPositionOnRenderTexture(normalizeWithinGameArea: true, centerIsZeroZero);
        var screen = Application.WindowSize;
        var margin = new Vector2(1 / Math.Max(screen.X, screen.Y));
        var place = Vector2.Clamp(Input.Devices.PointerPosition / screen, margin, Vector2.One - margin);
        return centerIsZeroZero ? place - new Vector2(0.5f) : place;
    }

    public Vector2 GetNormalizedPositionOnRenderTexture(bool normalizeWithinGameArea, bool centerIsZeroZero, Vector2? screenPoint = null)
    {
        var place = ScreenCoordinatesUtility.ScreenToPicture(screenPoint ?? Input.Devices.PointerPosition);
        if (normalizeWithinGameArea)
            place = Vector2.Clamp(place, new(0.001f), new(0.999f));
        return centerIsZeroZero ? place - new Vector2(0.5f) : place;
    }

    /// <returns>From the middle of the screen, in the units of a canvas of that size, as the cursor's own place.</returns>
    public Vector2 GetTouchPositionOnResolution(Vector2 referenceResolution)
    {
        var place = GetMouseNormalized(normalizeWithingGameAreaOnly: false, centerIsZeroZero: true);
        var aspect = referenceResolution.X / referenceResolution.Y / (Application.WindowSize.X / Application.WindowSize.Y);
        return referenceResolution * place * new Vector2(1 / Math.Min(aspect, 1), Math.Max(aspect, 1));
    }

    /// <summary>For rectangles that the room camera sees.</summary>
    public bool IsTouchOverUI(RectTransform rectangle) => Touches.Count > 0 && playerCamera.Exists()
        && rectangle.IsSeenAt(playerCamera, ScreenCoordinatesUtility.ScreenToPicture(Input.Devices.PointerPosition));

    public static float PixelsToCentimeters(float pixels) => pixels / PixelsPerInch * CentimetersPerInch;

    public float GetScreenDiagonalInches() => Application.WindowSize.Length() / PixelsPerInch;

    /// <returns>0 to 360.</returns>
    public static float NormalizeAngle(float angle) => (angle % 360 + 360) % 360;

    public static string AddSpaceBetweenSprites(string text) => text.Replace(",<sprite", ", <sprite", StringComparison.Ordinal);
}
