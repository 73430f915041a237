namespace Quarnvale;

/// <remarks>Where the finger is, in the terms of whoever asks.</remarks>
public sealed partial class MobileMaster
{
    public Vector2 GetMouseNormalized(bool normalizeWithingGameAreaOnly, bool centerIsZeroZero) => default;

    public Vector2 GetNormalizedPositionOnRenderTexture(bool normalizeWithinGameArea, bool centerIsZeroZero, Vector2? screenPoint = null) =>
        default;

    public Vector2 GetTouchPositionOnResolution(Vector2 referenceResolution) => default;
    public Vector2 GetMousePositionWithScreenOffset() => default;
    public static float PixelsToCentimeters(float pixels) => 0;

    /// <returns>0 to 360.</returns>
    public static float NormalizeAngle(float angle) => (angle % 360 + 360) % 360;
    public static string AddSpaceBetweenSprites(string text) => text.Replace(",<sprite", ", <sprite", StringComparison.Ordinal);
}
