/*
 * GetTouchMomentumDelta runs once a frame: Track reduces the touches to one point and a mode, then
 * Begin, Move or Release handles the phase. Begin starts a gesture, Move returns the finger's step
 * and records its velocity, and Release turns the recorded velocities into momentum that fades out
 * over the following frames. They share touchMomentum, which is the finger's speed during a drag
 * and the view's afterwards.
 */
namespace Quarnvale;

/// <summary>Makes one gesture a frame of the fingers on the screen, and carries it on when they lift.</summary>
public sealed partial class TouchMomentum
{
    /// <summary>Seconds in which the momentum dies away.</summary>
    public float damping = 3;

    public bool clampMaxSpeed;
    public float maxSpeed = 100000;

    /// <summary>So long after the release the view swings on as fast as before.</summary>
    public float delayBeforeDampingBegin = 0.06f;

    /// <summary>Pixels a second.</summary>
    public float minimumMomentumStop = 0.1f;

    /// <summary>So many frames before the release decide its speed.</summary>
    public int peakWindow = 5;

    public ReleaseVelocityMode releaseMode = ReleaseVelocityMode.Average;
    public int topK = 2;
    public float weightedAlpha = 0.6f;
    public bool includeCenterZoomOffsetDelta = true;
    public float offsetMultiplier = 0.5f;

    private Vector2 touchBeginPosition, momentumAbsoluteScreenPosition, lastTouchPos;

    /// <summary>Pixels a second: the finger's, and after the release the view's own.</summary>
    private Vector2 touchMomentum;

    /// <summary>
    /// Still true in the first frame without a touch, which is how Release knows when to set the
    /// starting speed.
    /// </summary>
    private bool dragging, lastFrameHadTouch;
    private float releaseHoldRemaining;

    /// <summary>Fingers that count: none, one or two.</summary>
    private int lastTouchMode;

    public TouchMomentum() => EnsureRecentVelBuffer();

    /// <summary>Once a frame.</summary>
    public TouchResult GetTouchMomentumDelta()
    {
        // peakWindow can change after construction, for instance in an object initializer; a new
        // size drops the velocities collected so far.
        EnsureRecentVelBuffer();
        var touches = Input.Devices.Touches;
        var result = new TouchResult { numTouches = touches.Count };
        if (touches.Count > 0)
        {
            var (point, mode) = Track(touches, ref result);
            result.hasTouch = touches[0].Phase is TouchPhase.Began or TouchPhase.Moved or TouchPhase.Stationary;
            result.touchBegan = touches[0].Phase == TouchPhase.Began || (mode == 2 && touches[1].Phase == TouchPhase.Began);
            if (result.touchBegan)
                Begin(point, mode);
            else if (result.hasTouch)
                result.positionDelta = Move(point, mode);
        }
        // Reached without touches, but also when the first finger is in a phase other than the
        // three above. Release clears dragging, so touchEnded must be read before it and holds for
        // one frame.
        if (!result.touchBegan && !result.hasTouch)
        {
            result.touchEnded = dragging;
            result.positionDelta = Release();
        }
        (result.touchBeginPosition, result.absoluteScreenPositionMomentum) = (touchBeginPosition, momentumAbsoluteScreenPosition);
        return result;
    }

    /// <summary>
    /// Stops the view at once. A finger still down is taken up again by the next Move, whose first
    /// step is zero because dragging is false.
    /// </summary>
    public void Reset()
    {
        (dragging, lastFrameHadTouch, releaseHoldRemaining, touchMomentum) = (false, false, 0, default);
        lastTouchPos = Input.Devices.Touches.Count > 0 ? Input.Devices.Touches[0].Position : default;
        ReinitBuffers();
    }

    public Vector2 ApplyMaxSpeedClamp(Vector2 velocity)
    {
        // Keeps the direction: with a maxSpeed of 100, (300, 400) has length 500 and becomes (60,
        // 80). A negative maxSpeed counts as 0.
        var (length, most) = (velocity.Length(), Math.Max(maxSpeed, 0));
        return !clampMaxSpeed || length <= most ? velocity : length > 0.00001f ? velocity * (most / length) : default;
    }

    /// <summary>The finger, or the point between two; three fingers are no gesture.</summary>
    private (Vector2 Point, int Mode) Track(IReadOnlyList<Touch> touches, ref TouchResult result)
    {
        if (touches.Count != 2)
            return touches.Count == 1 ? (touches[0].Position, 1) : (default, 0);
        var (first, second) = (touches[0], touches[1]);
        // Subtracting the movements gives last frame's distance. From 200 to 210 pixels, spread is
        // 0.05 and zoomDelta 50; fingers that were on the same point give 0.
        var before = Vector2.Distance(first.Position - first.Movement, second.Position - second.Movement);
        var spread = before > 0 ? Vector2.Distance(first.Position, second.Position) / before - 1 : 0;
        var middle = (first.Position + second.Position) / 2;
        result.zoomDelta = spread * 1000;
        // Shifts in proportion to the spread: a middle 100 pixels left of the window's centre,
        // with spread 0.05 and multiplier 0.5, gives 2.5 pixels to the right.
        if (includeCenterZoomOffsetDelta && MobileMaster.instance.Exists() && MobileMaster.instance.IsBetweenZoomLimits())
            result.centerOffsetDelta = (Application.WindowSize / 2 - middle) * spread * offsetMultiplier;
        return (middle, 2);
    }

    /// <summary>
    /// Also runs when a second finger comes down, so the gesture starts anew at the middle point.
    /// Clearing touchMomentum stops a view that is still swinging.
    /// </summary>
    private void Begin(Vector2 point, int mode)
    {
        touchBeginPosition = momentumAbsoluteScreenPosition = lastTouchPos = point;
        (dragging, lastFrameHadTouch, releaseHoldRemaining, lastTouchMode, touchMomentum) = (true, true, 0, mode, default);
        ForgetVelocities();
    }

    /// <summary>A finger more or less never makes the view jump.</summary>
    private Vector2 Move(Vector2 point, int mode)
    {
        var moved = point - lastTouchPos;
        lastTouchPos = point;
        lastFrameHadTouch = true;
        // The point jumps between a finger and the middle of two, so this frame only takes the new
        // point as its start. Velocities from the former mode would distort the release.
        if (!dragging || mode != lastTouchMode)
        {
            if (dragging)
            {
                touchMomentum = default;
                ForgetVelocities();
            }
            (dragging, lastTouchMode) = (true, mode);
            return default;
        }
        // The lower bound avoids dividing by zero in a frame without duration.
        var velocity = moved / Math.Max(Tick.Time, 1e-6f);
        Remember(velocity);
        touchMomentum = ApplyMaxSpeedClamp(velocity);
        momentumAbsoluteScreenPosition += moved;
        return moved;
    }

    private Vector2 Release()
    {
        // Runs once per release, before lastFrameHadTouch is cleared below. The remembered
        // velocities are unclamped, so the limit is applied here again.
        if (lastFrameHadTouch)
        {
            touchMomentum = ApplyMaxSpeedClamp(ReleaseVelocity());
            ForgetVelocities();
            releaseHoldRemaining = delayBeforeDampingBegin;
        }
        // At 60 frames a second, a hold of 0.06 lasts four frames at full speed, this one
        // included; the fifth is the first to be damped.
        if (releaseHoldRemaining > 0)
        {
            releaseHoldRemaining = Math.Max(0, releaseHoldRemaining - Tick.Time);
        }
        else
        {
            // The exponential makes the decay independent of the frame rate: after damping seconds
            // about 37 percent is left, after three times that about 5.
            touchMomentum *= MathF.Exp(-Tick.Time / Math.Max(damping, 0.001f));
            if (touchMomentum.LengthSquared() < minimumMomentumStop * minimumMomentumStop)
                touchMomentum = default;
        }
        (dragging, lastFrameHadTouch, lastTouchMode) = (false, false, 0);
        momentumAbsoluteScreenPosition += touchMomentum * Tick.Time;
        return touchMomentum * Tick.Time;
    }
}
