/*
 * Turns touches into the state that the view, the menus and the lever work from. ReadTouches runs
 * the steps in a fixed order, and they share touchDownElement, touchDownOnLever,
 * touchDeadzonePassed and isInspecting. Some steps use what the call before left there: PullLever
 * comes first and reads the touchDownOnLever that NoteTouchDown set last time. The public queries
 * only read this state.
 */
using Phase = Quarnvale.GameplayMaster.GamePhase;

namespace Quarnvale;

/// <remarks>What the fingers do: tap, drag, rest on a thing, pull the lever, pinch.</remarks>
public sealed partial class MobileMaster
{
    private const string PinchTag = "PINCH";
    private const float LeverReturnSeconds = 0.5f;

    /// <summary>Of the lever's way, for a degree of view.</summary>
    private const float LeverPull = 0.05f;

    private Vector3 playerOriginalPosition;
    private Vector2 touchBeginPosition;
    private double timeAtTouchDown;
    private bool touchDeadzonePassed;
    /// <summary>
    /// NoteTouchDown acts only when the hovered element differs from this one. So after a spin has
    /// cleared touchDownElement, a finger still resting on the lever doesn't take hold of it again.
    /// </summary>
    private DiegeticMenuElement? previousTouchDownElement;

    /// <summary>Where this touch began; a long press needs a thing.</summary>
    private DiegeticMenuElement? _touchBeganObject;

    private Tween? leverReturnTween;
    private bool isLeverHeld;
    private bool isInspecting;
    private bool _forceAtmPromptActive;

    private static IReadOnlyList<Touch> Touches => Input.Devices.Touches;

    public bool IsTouchBeginningPhase()
    {
        for (var i = 0; i < Touches.Count; i++)
            if (Touches[i].Phase == TouchPhase.Began)
                return true;
        return false;
    }

    /// <summary>
    /// With nothing under the finger the view moves at once; on an element it waits until the
    /// deadzone is passed, and holds still during an inspection.
    /// </summary>
    public bool CanMoveView() => !touchDownElement.Exists() || (!isInspecting && touchDeadzonePassed);

    public bool IsDragging() => Touches.Count > 0 && touchDeadzonePassed;

    /// <summary>Degrees of view a pixel.</summary>
    public float GetDragMultiplier() => isInspecting ? 0 : DegreesPerPixel();

    /// <summary>A finger selects only while its touch still counts as a tap.</summary>
    public bool CanSelectElementOnRelease() =>
        !DidLastUseTouchInput || (enableInspectionDetection && Touches.Count > 0 && IsTap());

    public bool TapEnded() => LongPressUp() && IsTap();

    /// <summary>
    /// Tells only that a lone finger has just lifted, however long it was down; TapEnded adds the
    /// limits of time and distance.
    /// </summary>
    public bool LongPressUp() => Touches.Count == 1 && Touches[0].Phase == TouchPhase.Ended;

    /// <summary>
    /// Both ends are excluded: with a minCameraFovOffset of -20 the view must lie between 41 and 59
    /// degrees.
    /// </summary>
    internal bool IsBetweenZoomLimits() =>
        playerCamera.Exists() && playerCamera.FieldOfView > 60 + minCameraFovOffset + 1 && playerCamera.FieldOfView < 59;

    private bool IsTap() => !touchDeadzonePassed && Clock.Time <= timeAtTouchDown + maxTapDuration;

    /// <summary>
    /// A view of 60 degrees on a window 1200 pixels high gives 0.05. Without a camera it is 0, so
    /// drags, lever and pinch have no effect.
    /// </summary>
    private float DegreesPerPixel() => playerCamera.Exists() ? playerCamera.FieldOfView / Math.Max(1, Application.Host.WindowHeight) : 0;

    private void ReadTouches()
    {
        // Nobody walks with a finger: whatever moved the player, everything stays in reach.
        if (GameplayMaster.GetGamePhase() is not (Phase.death or Phase.endingWithoutDeath) && IsTouchBeginningPhase())
            PlayerScript.instanceP1!.Transform.Position = playerOriginalPosition;
        if (controlVirtualCursor && DidLastUseTouchInput && Touches.Count > 0)
            VirtualCursors.CursorPositionNormalizedSet(0, GetMouseNormalized(normalizeWithingGameAreaOnly: false, centerIsZeroZero: true), scaleZero: false);
        PullLever();
        // Goes before NoteTouchDown: a new touch clears the elements here, and would otherwise
        // wipe out the one just noted.
        NoteDrag();
        NoteTouchDown();
        Inspect();
        KeepPace();
        // Pinch takes its zoomDelta from this result, so it is read first.
        touchResultWithMomentum = touchMomentumScript.GetTouchMomentumDelta();
        Pinch();
        PromptAtm();
    }

    /// <summary>Only one finger can pull the lever. As soon as none holds it, whatever the reason, it goes back up.</summary>
    private void PullLever()
    {
        var wasHeld = isLeverHeld;
        isLeverHeld = touchDownOnLever && Touches.Count == 1 && Touches[0].Phase < TouchPhase.Ended;
        // Goes on only during a hold or right after it; otherwise the return below would start
        // anew at every call.
        if (!isLeverHeld && !wasHeld)
            return;
        var machine = SlotMachineScript.instance!;
        var lever = machine.leverButtonVisualizer;
        if (isLeverHeld)
        {
            leverReturnTween?.Stop();
            // At 0.05 degrees a pixel, a Movement.Y of -40 gives a pull of 0.1, so the whole way
            // takes 400 pixels.
            var pull = -LeverPull * DegreesPerPixel() * Touches[0].Movement.Y;
            lever.DeltaAnimationProgress(pull);
            // A spin needs the finger to be still pulling at the end of the way; resting there
            // isn't enough.
            if (pull <= 0 || lever.GetCurrentProgress() < 0.99f)
                return;
            machine.leverMenuElement!.Select(machine.myMenuController);
            (touchDownOnLever, touchDownElement, isLeverHeld) = (false, null, false);
            // The press that shows a spin goes on from where the finger has brought it.
            if (lever.IsPressed)
                lever.SetAnimationProgress(1);
        }
        // The finger's swing was the lever's: it doesn't carry the view along.
        ResetTouchMomentum();
        leverReturnTween = Tween.Float(lever.GetCurrentProgress(), 0, LeverReturnSeconds, progress =>
        {
            // A press during the return takes over the lever, so the tween gives way instead of
            // overwriting its progress.
            if (lever.IsPressed)
                leverReturnTween!.Stop();
            else
                lever.SetAnimationProgress(progress);
        });
    }

    /// <summary>
    /// Keeps the first element found while one finger is down. During an inspection it follows the
    /// hovered one instead, but _touchBeganObject stays.
    /// </summary>
    private void NoteTouchDown()
    {
        if (Touches.Count != 1)
        {
            touchDownElement = null;
        }
        else if (!touchDownElement.Exists() || isInspecting)
        {
            var hovered = DiegeticMenuController.ActiveMenu?.HoveredElement;
            // In a touch's first frame the menu still tells what was faced before.
            if (hovered.Exists() && !hovered.IsMouseOver())
                hovered = null;
            if (hovered != previousTouchDownElement)
            {
                previousTouchDownElement = touchDownElement = hovered;
                if (!isInspecting)
                    _touchBeganObject = hovered;
            }
        }
        touchDownOnLever = touchDownElement.Exists() && SlotMachineScript.instance.Exists()
            && touchDownElement == SlotMachineScript.instance.leverMenuElement;
    }

    private void NoteDrag()
    {
        // Two fingers are no tap. The flag lasts until a lone finger begins a new touch, so
        // lifting one of them doesn't make a tap of the other.
        if (Touches.Count == 2)
            touchDeadzonePassed = true;
        if (Touches.Count != 1)
            return;
        var touch = Touches[0];
        // Only a beginning touch resets the flag: a finger that returns to its start remains a
        // drag. Movement during an inspection isn't measured, so it doesn't end the inspection.
        if (touch.Phase == TouchPhase.Began)
        {
            (touchBeginPosition, timeAtTouchDown, touchDeadzonePassed) = (touch.Position, Clock.Time, false);
            _touchBeganObject = previousTouchDownElement = touchDownElement = null;
        }
        else if (touch.Phase == TouchPhase.Moved && !isInspecting)
            touchDeadzonePassed |= PixelsToCentimeters(Vector2.Distance(touchBeginPosition, touch.Position)) >= deadzoneCentimeters;
    }

    private void Inspect()
    {
        if (Touches.Count > 1 || IsTouchBeginningPhase())
            WasInspecting = false;
        var inspects = Touches.Count == 1 && Touches[0].Phase is TouchPhase.Moved or TouchPhase.Stationary
            && Clock.Time >= timeAtTouchDown + timeUntilTouchInspectionEnabled
            && !touchDeadzonePassed && _touchBeganObject.Exists() && !touchDownOnLever;
        // isInspecting still holds the last call's value here and must be set afterwards, or no
        // start would be seen. WasInspecting outlasts the inspection until a touch begins or a
        // second finger joins.
        WasInspecting |= inspects && !isInspecting;
        isInspecting = inspects;
    }

    private void Pinch()
    {
        var isZoomable = DidLastUseTouchInput
            && CameraController.GetPositionKind() is CameraController.PositionKind.Free or CameraController.PositionKind.Slot_Fixed;
        // A positive zoomDelta narrows the view: 100 at 0.05 degrees a pixel takes 5 off the
        // offset, within its limits. Elsewhere, or with another input, the zoom falls back to 0.
        cameraFovOverride = isZoomable
            ? Math.Clamp(cameraFovOverride - touchResultWithMomentum.zoomDelta * DegreesPerPixel(), minCameraFovOffset, maxCameraFovOffset)
            : 0;
        CameraGame.FieldOfViewExtraSet(PinchTag, cameraFovOverride);
    }

    private void PromptAtm()
    {
        if (!showAtmPromptOnLook || !DidLastUseTouchInput || !playerCamera.Exists())
            return;
        // Takes the camera's own height, so that only the distance across the floor counts below,
        // up to 1 unit.
        var eye = playerOriginalPosition with { Y = playerCamera.Transform.Position.Y };
        _forceAtmPromptActive = Touches.Count == 0
            && Vector3.DistanceSquared(playerCamera.Transform.Position, eye) <= 1
            && Vector3.Dot(playerCamera.Transform.Forward, atmViewVector) > atmPromptAppearThreshold
            && GameplayData.NextDepositAmmountGet(forceDefault: false) > 0;
        // While the prompt is already up, neither its timer nor its type is set again.
        if (!_forceAtmPromptActive || PromptGuideScript.GetGuideType() == PromptGuideScript.GuideType.atm_insertCoin)
            return;
        PromptGuideScript.RefreshTimer();
        PromptGuideScript.SetGuideType(PromptGuideScript.GuideType.atm_insertCoin);
    }
}
