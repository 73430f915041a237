namespace Quarnvale;

/// <summary>Makes one gesture a frame of the fingers on the screen, and carries it on when they lift.</summary>
public sealed partial class TouchMomentum
{
    /// <summary>Seconds in which the momentum dies away.</summary>
    public float damping = 3;

    public bool clampMaxSpeed;
    public float maxSpeed = 100000;
    public float delayBeforeDampingBegin = 0.06f;
    public float minimumMomentumStop = 0.1f;
    public int peakWindow = 5;
    public ReleaseVelocityMode releaseMode = ReleaseVelocityMode.Average;
    public int topK = 2;
    public float weightedAlpha = 0.6f;
    public bool includeCenterZoomOffsetDelta = true;
    public float offsetMultiplier = 0.5f;

    /// <summary>Once a frame.</summary>
    public TouchResult GetTouchMomentumDelta() => default;
    public void Reset() { }
}
