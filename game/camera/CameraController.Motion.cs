namespace Quarnvale;

/// <remarks>Each frame's work: what the player's looking adds to the pose, then a step of the way there.</remarks>
public sealed partial class CameraController
{
    public const float DOLLY_ZOOM_DEFAULT_FOV = 60;

    /// <summary>A dialogue covers the lower third: the view sinks, so that the thing it is about stands above it.</summary>
    private const float PitchOverDialogue = 8;

    private const float EasingPerSecond = 10;

    /// <summary>A longer frame doesn't step further: above 2 the camera would swing away from its goal.</summary>
    private const float LongestStep = 1.5f;

    /// <summary>Degrees by which one may look round at a pose that stands still.</summary>
    private const float LookAroundDegrees = 15;

    private const float TrapdoorTremble = 0.1f;

    private const float lerpSpeedNormalizationSpeed_Default = 3;

    private float lerpSpeedMultiplier = 1;
    private float lerpSpeedNormalizationSpeed = lerpSpeedNormalizationSpeed_Default;

    // Added to the target for one frame.
    private Vector3 offsetPosition;
    private Vector3 offsetEulers;

    private float eulersDifferenceMagnitude;
    private float positionDifferenceMagnitude;

    /// <summary>Asked for since the last update: the distances above still belong to the pose before.</summary>
    private bool hasNewPose;

    private float dollyZoomDivider = 25;
    private bool dollyZoomEnabled = true;

    /// <summary>How fast the pace that came with a pose returns to 1, until it is there.</summary>
    public static void SetSpeedNormalizationSpeed(float speed) => instance!.lerpSpeedNormalizationSpeed = speed;

    /// <summary>A widened view is pushed forward, a narrowed one pulled back.</summary>
    public static void DollyZoomEnable(bool enable) => instance!.dollyZoomEnabled = enable;

    public static bool DollyZoomIsEnabled() => instance!.dollyZoomEnabled;

    public static void DollyZoomDividerSet(float divider) => instance!.dollyZoomDivider = divider;

    public static float GetEulersDifferenceMagnitude() => instance.Exists() ? instance.eulersDifferenceMagnitude : 0;

    public static float GetPositionDifferenceMagnitude() => instance.Exists() ? instance.positionDifferenceMagnitude : 0;

    /// <summary>True without a rig.</summary>
    public static bool IsCameraNearPositionAndAngle(float magnitude) =>
        !instance.Exists()
        || (!instance.hasNewPose && instance.eulersDifferenceMagnitude < magnitude && instance.positionDifferenceMagnitude < magnitude);

    protected override void Update()
    {
        // Even when the camera is held: else whoever waits for it might wait for ever.
        hasNewPose = false;
        if (!PlatformMaster.IsInitialized() || !Tick.IsGameRunning || CameraDebug.IsEnabled() || HasDisabledReasons())
            return;
        (couldFreeLook, _canFreeLook) = (_canFreeLook, false);
        offsetPosition = offsetEulers = Vector3.Zero;
        var step = Tick.Time * EasingPerSecond * lerpSpeedMultiplier;
        NormalizeSpeed();
        if (positionKind != PositionKind.Slot_Fixed)
            SlotMachineLook_Set(SlotMachineLookingSides.undefined);

        var menuStopsLooking = ScreenMenuScript.IsEnabled() && screenMenuIgnorePresence_Reasons.Count == 0;
        var turn = DialogueScript.IsEnabled() || menuStopsLooking ? step : LookFromPose(ReadLook(), step);
        Approach(step, turn);
    }

    /// <summary>The pace is held while charms show what they do; a bone's own animation doesn't count.</summary>
    private void NormalizeSpeed()
    {
        if (PowerupTriggerAnimController.HasAnimations()
            && PowerupTriggerAnimController.GetAnimatedPowerup() is not { archetype: PowerupScript.Archetype.skeleton })
            return;
        var change = lerpSpeedNormalizationSpeed * Tick.Time;
        lerpSpeedMultiplier = Util.MoveTowards(lerpSpeedMultiplier, 1, change);
        if (lerpSpeedMultiplier == 1)
            lerpSpeedNormalizationSpeed = lerpSpeedNormalizationSpeed_Default;
    }

    /// <returns>How much of the turn to the target this frame makes.</returns>
    private float LookFromPose(in Look look, float step)
    {
        switch (positionKind)
        {
            case PositionKind.Free:
                return FreeLook(look, step);
            case PositionKind.Slot_Fixed:
                return LookAtSlotMachine(look, step);
            case PositionKind.SlotCoinPlate_Fixed:
                return 2 * step;
            case PositionKind.Store:
                offsetEulers = LookAround(look);
                return step;
            case PositionKind.WcPiss or PositionKind.WcPoop:
                offsetEulers = LookAround(look);
                return 2 * step;
            case PositionKind.TrapDoor:
                offsetPosition = new(Tremble(), Tremble(), Tremble());
                return step;
            case PositionKind.Falling:
                Fall();
                return step;
            case PositionKind.MenuDrawer_PowerupsInfo or PositionKind.Count or PositionKind.Undefined or < 0 or > PositionKind.Undefined:
                Log.Error($"CameraController.Update(): Unhandled PositionKind: {positionKind}");
                return step;
            default:
                return step;
        }
    }

    private static Vector3 LookAround(in Look look) => look.IsByMouse
        ? new(-LookAroundDegrees * look.Lean.Y, LookAroundDegrees * look.Lean.X, 0)
        : new(-LookAroundDegrees * look.Up * look.Sensitivity.X, LookAroundDegrees * look.Right * look.Sensitivity.Y, 0);

    private static float Tremble() => Chance.Range(-TrapdoorTremble, TrapdoorTremble);

    private void Approach(float step, float turn)
    {
        if (!targetTransform.Exists())
            return;
        var camera = myCamera!.Transform;
        var angles = targetTransform.EulerAngles + offsetEulers;
        if (DialogueScript.IsEnabled() && positionKind is not (PositionKind.Free or PositionKind.TrapDoor or PositionKind.Falling))
            angles.X += PitchOverDialogue;
        angles = new(Signed(angles.X), Signed(angles.Y), Signed(angles.Z));
        var way = angles - camera.EulerAngles;
        way = new(Signed(way.X), Signed(way.Y), Signed(way.Z));
        camera.EulerAngles = angles - way * (1 - Math.Clamp(turn, 0, 1));
        eulersDifferenceMagnitude = way.Length();
        if (eulersDifferenceMagnitude > 180)
            eulersDifferenceMagnitude = 360 - eulersDifferenceMagnitude;

        var goal = targetTransform.Position + offsetPosition;
        if (dollyZoomEnabled && positionKind != PositionKind.Slot_Fixed)
            goal += camera.Forward * ((myCamera.myCamera!.FieldOfView - DOLLY_ZOOM_DEFAULT_FOV) / dollyZoomDivider);
        var position = camera.Position;
        position += (goal - position) * Math.Min(step, LongestStep);
        camera.Position = position;
        positionDifferenceMagnitude = Vector3.Distance(position, goal);
    }

    private Look ReadLook()
    {
        var isByMouse = player is { lastInputKindUsed: Controls.InputKind.Mouse };
        var camera = myCamera!.myCamera!;
        // A mouse that moves beside a gamepad in use would count as a stick tilted far beyond its rim.
        var most = isByMouse ? float.MaxValue : 1;
        return new(
            Math.Clamp(Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Controls.InputAction.cameraRight, Controls.InputAction.cameraLeft), -most, most),
            Math.Clamp(Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Controls.InputAction.cameraUp, Controls.InputAction.cameraDown), -most, most),
            isByMouse,
            Data.SettingsData.inst.CameraSensitivityGet(PLAYER_INDEX),
            Vector2.Clamp(
                VirtualCursors.CursorPositionNormalizedCenteredGet_ReferenceResolution(PLAYER_INDEX, new(camera.PixelWidth, camera.PixelHeight)),
                new(-0.5f), new(0.5f)));
    }

    /// <summary>The same direction between -180 and 180.</summary>
    private static float Signed(float angle) => MathF.IEEERemainder(angle, 360);

    /// <summary>What the player does to look in this frame; the cursor is -0.5 to 0.5 from the middle of the picture.</summary>
    private readonly record struct Look(float Right, float Up, bool IsByMouse, Vector2 Sensitivity, Vector2 Cursor)
    {
        /// <summary>The view leans toward the cursor. Under taps it keeps still: what the player aims at would slip away.</summary>
        internal Vector2 Lean => Input.Devices.RemotePointerTaps ? Vector2.Zero : Cursor;
    }
}
