namespace Quarnvale;

/// <summary>The gesture of one frame, in pixels.</summary>
public struct TouchResult
{
    public Vector2 positionDelta;

    /// <summary>A thousandth of how much further apart two fingers are.</summary>
    public float zoomDelta;

    public int numTouches;

    /// <summary>Keeps the point between two fingers in its place.</summary>
    public Vector2 centerOffsetDelta;

    public Vector2 touchBeginPosition;
    public Vector2 absoluteScreenPositionMomentum;
    public bool hasTouch;
    public bool touchBegan;
    public bool touchEnded;

    public readonly Vector2 GetDeltaWithCenterOffset() => positionDelta + centerOffsetDelta;
}
