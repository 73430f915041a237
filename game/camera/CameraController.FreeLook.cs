/*
 * Turns the view by mouse, stick or finger while the pose is Free, and keeps the camera's target
 * over the player. Update moves _canFreeLook to couldFreeLook and clears it, then LookFromPose
 * calls FreeLook, which sets it again, changes freeCameraRotation through TurnFreely, limits it,
 * copies it to the target and passes on to ScareWhoStares. Its result tells Approach how much of
 * the turn to make. Drags go through TurnByDrag, whose horizon assist carries its strength and
 * velocity from frame to frame.
 */
namespace Quarnvale;

/// <remarks>Looking freely while walking. A finger's drag is held on the horizon a little.</remarks>
public sealed partial class CameraController
{
    public const float horizon = 10;

    private const float DegreesPerMouseStep = 0.5f;
    private const float DegreesPerSecondByStick = 225;
    private const float SteepestPitch = 85;

    /// <summary>A finger moves the view only when the pace of the last pose has settled so far.</summary>
    private const float SettledPace = 0.05f;

    private static readonly Vector3 RotationAtSlot = new(15, 0, 0);

    private bool _canFreeLook, couldFreeLook;

    /// <summary>Pitch, positive is down, and yaw.</summary>
    private Vector3 freeCameraRotation;

    private Vector3 freeCameraTransformStartingPosition;
    private Vector3 freeCameraTransformStartingRotation;
    /// <summary>
    /// Kept from the last frame with a finger down, for the swing that follows.
    /// </summary>
    private float horizonStickFactor;
    private float horizonMagnetismVelocity;

    /// <summary>The player looked freely in the last frame.</summary>
    public static bool CanFreeLook() => instance.Exists() && instance._canFreeLook;

    /// <summary>Back to where a run begins.</summary>
    public static void ResetFreeCameraAtSlot(bool resetPlayerAsWell)
    {
        var free = instance!.freeCamTransform!;
        instance.freeCameraRotation = RotationAtSlot;
        free.Position = instance.freeCameraTransformStartingPosition;
        free.EulerAngles = instance.freeCameraTransformStartingRotation;
        if (!resetPlayerAsWell || !PlayerScript.instanceP1.Exists())
            return;
        // FreeLook puts the target over the player each frame, so without this the view would go
        // back to where he stood.
        PlayerScript.instanceP1.Transform.SetX(free.GetX());
        PlayerScript.instanceP1.Transform.SetZ(free.GetZ());
    }

    public static void SetFreeCameraRotation(Vector3 eulers)
    {
        instance!.freeCameraRotation = eulers;
        instance.freeCamTransform!.EulerAngles = eulers;
    }

    public static void SetFreeCameraRotation_ToCamera() => SetFreeCameraRotation(CameraGame.list[0].Transform.EulerAngles);

    public static Vector3 GetFreeCameraRotation() => instance!.freeCameraRotation;

    private float FreeLook(in Look look, float step)
    {
        if (GameplayMaster.GetGamePhase() is GameplayMaster.GamePhase.intro or GameplayMaster.GamePhase.tutorialObsolete
            || MemoryPackDealUI.IsDealRunnning())
            return step;
        _canFreeLook = true;
        // Angles taken from a transform may run to 360: 350 becomes -10 here, where the clamp
        // below would else make 85 of it.
        freeCameraRotation.X = Signed(freeCameraRotation.X);
        // A remote pointer may leap to what closes a menu, and click, all in one frame.
        if (couldFreeLook || Input.Devices.RemotePointerPosition is null)
            TurnFreely(look);
        freeCameraRotation = new(Math.Clamp(freeCameraRotation.X, -SteepestPitch, SteepestPitch), Signed(freeCameraRotation.Y), 0);

        targetTransform!.EulerAngles = freeCameraRotation;
        if (PlayerScript.instanceP1.Exists())
        {
            targetTransform.SetX(PlayerScript.instanceP1.Transform.GetX());
            targetTransform.SetZ(PlayerScript.instanceP1.Transform.GetZ());
        }
        ScareWhoStares();
        // At pace 1 and 60 frames a second this is 8 / 6, which Approach cuts to 1: the view
        // follows the hand at once. At pace 0.5 the cube makes the factor 8 / 8 = 1, so the view
        // still glides in after a new pose.
        return step * 8 * lerpSpeedMultiplier * lerpSpeedMultiplier * lerpSpeedMultiplier;
    }

    private void TurnFreely(in Look look)
    {
        if (PlatformMaster.PlatformIsMobile() && MobileMaster.instance.Exists() && player is { lastUsedTouch: true })
        {
            if (!MobileMaster.instance.CanMoveView() || Math.Abs(lerpSpeedMultiplier - 1) > SettledPace
                || PowerupTriggerAnimController.HasAnimations())
                return;
            if (MobileMaster.instance.useDragLooking)
            {
                TurnByDrag(look);
                return;
            }
        }
        // A mouse gives a way already made, a stick a tilt that has to be multiplied by the
        // frame's time.
        var degrees = look.IsByMouse ? DegreesPerMouseStep : Tick.Time * DegreesPerSecondByStick;
        freeCameraRotation.X -= degrees * look.Up * look.Sensitivity.X;
        freeCameraRotation.Y += degrees * look.Right * look.Sensitivity.Y;
    }

    private void TurnByDrag(in Look look)
    {
        var settings = Data.SettingsData.inst;
        var drag = MobileMaster.instance!.touchResultWithMomentum.GetDeltaWithCenterOffset() * MobileMaster.instance.GetDragMultiplier() * look.Sensitivity;
        if (settings.ControlsInvertCameraXGet(PLAYER_INDEX))
            drag.X = -drag.X;
        if (settings.ControlsInvertCameraYGet(PLAYER_INDEX))
            drag.Y = -drag.Y;
        var (pitch, yaw) = GetCameraMovementWithHorizonAimAssist(drag);
        freeCameraRotation.X += pitch;
        freeCameraRotation.Y -= yaw;
    }

    /// <summary>A quick, flat drag near the horizon hardly leaves it, and a view that swings on after the finger settles there.</summary>
    private (float Pitch, float Yaw) GetCameraMovementWithHorizonAimAssist(Vector2 drag)
    {
        if (drag == Vector2.Zero || Tick.Time <= 0)
            return (0, 0);
        var touch = MobileMaster.instance!.touchResultWithMomentum;
        var pitch = freeCameraRotation.X;
        if (touch.hasTouch)
        {
            // Each of the three factors lies between 0 and 1, and a single zero switches the
            // assist off. This one counts from a speed of 15 a second and is full at 120.
            var speed = Part((drag.Length() / Tick.Time - 15) / 105);
            // Full at pitch 10, the horizon, and gone at -35 and 55.
            var level = 1 - Math.Abs(2 * Part((pitch + 35) / 90) - 1);
            // Full at an angle of 15 or less, gone from 45 on.
            var flatness = Part((Util.AxisToAngle2D(Vector2.Abs(drag)) - 45) / -30);
            horizonStickFactor = speed * level * flatness;
        }
        var stick = Part(horizonStickFactor);
        // Only the way off the horizon is slowed, at a stick of 0.75 to a quarter; the way back
        // stays free.
        if ((pitch > horizon && drag.Y > 0) || (pitch < horizon && drag.Y < 0))
            drag.Y *= 1 - stick;
        if (touch.hasTouch)
            return (drag.Y, drag.X);

        // Starts from the drag when the finger lifts, then loses a sixth of itself per frame at 60
        // frames a second.
        var velocity = (touch.touchEnded ? drag.Y : horizonMagnetismVelocity) * (1 - 10 * Tick.Time);
        var pull = Math.Abs(0.35f * drag.Y);
        // No more than the distance left, so the pull alone can't carry the view across the
        // horizon.
        var reach = Math.Min(pull, Math.Abs(horizon - pitch));
        velocity = Util.MoveTowards(velocity, pitch > horizon ? -reach : reach, pull * Tick.Time);
        horizonMagnetismVelocity = Math.Clamp(velocity, -reach, reach);
        return (drag.Y + stick * (horizonMagnetismVelocity - drag.Y), drag.X);
    }

    private static float Part(float value) => Math.Clamp(value, 0, 1);
}
