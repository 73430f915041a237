/*
 * Eases the room camera towards a target transform, frame by frame. SetPosition picks the kind of
 * pose and its target, Update lets the pointer turn that target in the free view, and Ease then
 * moves the camera after it. The static methods reach this state through the one instance. Named
 * reasons stop only Update, so an instant SetPosition moves the camera even while one is held.
 */
namespace Quarnvale;

/// <summary>Moves the room camera from pose to pose, and lets the player look round where the pose allows it.</summary>
public sealed partial class CameraController : Component
{
    public const int PLAYER_INDEX = 0;

    public static CameraController? instance;

    /// <summary>
    /// The part of the remaining way covered in a second, before Ease limits it: a frame of 0.02
    /// seconds covers 0.2 of what is left, so the camera slows down as it comes near.
    /// </summary>
    private const float EasingPerSecond = 10;

    public CameraGame? myCamera;

    private readonly List<string> disableReasons = [];
    private readonly List<string> screenMenuIgnorePresence_Reasons = [];
    private PositionKind positionKind = PositionKind.Free;
    private Transform? targetTransform;
    /// <summary>
    /// The angles that FreeLook counts on from, in degrees. The target transform only receives
    /// them, so a turn written to that transform alone is lost at the next free look.
    /// </summary>
    private Vector3 freeCameraRotation;

    static CameraController() => StaticState.OnReset(() => instance = null);

    protected override int UpdatePlace => Place.CameraController;

    /// <summary>Moves to a pose: at once, or bit by bit from the next frame on.</summary>
    public static void SetPosition(PositionKind kind, bool instant, float lerpSpeedMultiplier)
    {
        instance!.positionKind = kind;
        if (instance.TargetOf(kind) is not { } target)
        {
            Log.Error("CameraController.SetPosition(): Unhandled PositionKind");
            return;
        }
        // Reached only with a target in hand; a kind without one logs an error and leaves the
        // camera following the earlier target.
        instance.targetTransform = target;
        if (instant)
            instance.Ease(1, 1);
    }

    public static PositionKind GetPositionKind() => instance!.positionKind;

    public static Transform? GetTargetTransform() => instance!.targetTransform;

    public static void SetSpeedNormalizationSpeed(float speed)
    {
    }

    public static void ResetFreeCameraAtSlot(bool resetPlayerAsWell)
    {
    }

    public static void SetFreeCameraRotation(Vector3 eulers)
    {
        // Both are written: the field so that FreeLook goes on from here, the transform so that
        // the new direction counts before the next Update.
        instance!.freeCameraRotation = eulers;
        instance.freeCamTransform!.EulerAngles = eulers;
    }

    /// <summary>
    /// Lets the free view begin where the camera looks now, without a swing. Needs at least one
    /// registered CameraGame, since an empty list throws here.
    /// </summary>
    public static void SetFreeCameraRotation_ToCamera() => SetFreeCameraRotation(CameraGame.list[0].Transform.EulerAngles);

    public static Vector3 GetFreeCameraRotation() => instance!.freeCameraRotation;

    public static bool DeathFallDone() => false;

    public static void DollyZoomEnable(bool enable)
    {
    }

    public static bool DollyZoomIsEnabled() => true;

    public static void DollyZoomDividerSet(float divider)
    {
    }

    /// <summary>Freezes the camera until the same reason is taken back. A reason is held once.</summary>
    public static void DisableReason_Add(string reason)
    {
        // The check for a duplicate keeps a reason single, so one removal lifts it however often
        // it was added. Without an instance the call does nothing.
        if (instance.Exists() && !instance.disableReasons.Contains(reason))
            instance.disableReasons.Add(reason);
    }

    public static void DisableReason_Remove(string reason)
    {
        if (instance.Exists())
            instance.disableReasons.Remove(reason);
    }

    public static bool HasDisabledReasons() => instance.Exists() && instance.disableReasons.Count > 0;

    public static bool CanFreeLook() => false;

    public static float GetEulersDifferenceMagnitude() => 0;

    public static float GetPositionDifferenceMagnitude() => 0;

    /// <summary>True without a rig.</summary>
    public static bool IsCameraNearPositionAndAngle(float magnitude) => true;

    public static void SlotMachineLook_Set(SlotMachineLookingSides side)
    {
    }

    public static SlotMachineLookingSides SlotMachineLook_Get() => SlotMachineLookingSides.front;

    public static bool SlotMachineLookingAtSides() => false;

    public static bool SlotMachineLookingFrontOrUndefined() => true;

    public static bool SlotMachineLookingLeft() => false;

    public static bool SlotMachineLookingRight() => false;

    public static void SlotMachineLookingOnSides_Reset()
    {
    }

    /// <summary>While a reason is held, an open pop-up menu doesn't stop the player's looking. May be held several times.</summary>
    public static void ScreenMenuIgnore_SetReason(string reason)
    {
        // No check for duplicates here, and Remove takes out one entry at a time: a reason set
        // twice has to be removed twice.
        if (instance.Exists())
            instance.screenMenuIgnorePresence_Reasons.Add(reason);
    }

    public static void ScreenMenuIgnore_RemoveReason(string reason)
    {
        if (instance.Exists())
            instance.screenMenuIgnorePresence_Reasons.Remove(reason);
    }

    public static void HeartbeatPlay(int n, float speed)
    {
    }

    public static void HeartbeatPlay_Default() => HeartbeatPlay(7, 2);

    public static void HeartbeatPlay_Slow() => HeartbeatPlay(5, 1);

    public static void HeartbeatStop()
    {
    }

    protected override void Awake() => instance = this;

    protected override void Start()
    {
        // Read here and not in Awake, because CameraGame sets firstInstance in its own Awake.
        myCamera = CameraGame.firstInstance;
        // A pose chosen by SetPosition before Start keeps its target; only the free view gets its
        // default one here.
        if (positionKind == PositionKind.Free)
            targetTransform = freeCamTransform;
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || HasDisabledReasons() || !targetTransform.Exists())
            return;
        // Turned before easing, so that the camera follows this frame's pointer movement and not
        // the last one's.
        if (positionKind == PositionKind.Free)
            FreeLook();
        // Angles close in eight times as fast as the position. At 60 frames a second the parts are
        // about 0.17 and 1.33, and the second is cut to 1, so the camera turns fully at once while
        // it still glides into place.
        Ease(Tick.Time * EasingPerSecond, Tick.Time * EasingPerSecond * 8);
    }

    protected override void OnDestroy()
    {
        // Only the current instance clears the field; one that has been replaced by a later Awake
        // leaves its successor alone.
        if (instance == this)
            instance = null;
    }

    private void FreeLook()
    {
        var mouse = Input.Devices.PointerMovement;
        // Stops short of straight up and down, so the view can't tip over.
        freeCameraRotation.X = Math.Clamp(freeCameraRotation.X - mouse.Y * 0.5f, -85, 85);
        // Wraps into -180 to 180, so the angle doesn't grow with endless turning: 179 plus 2
        // becomes -179.
        freeCameraRotation.Y = MathF.IEEERemainder(freeCameraRotation.Y + mouse.X * 0.5f, 360);
        targetTransform!.EulerAngles = freeCameraRotation;
    }

    private void Ease(float positionPart, float anglePart)
    {
        if (!myCamera.Exists())
            return;
        var (camera, target) = (myCamera.Transform, targetTransform!);
        var angles = camera.EulerAngles;
        var way = target.EulerAngles - angles;
        // Takes the shorter way round on each axis: from 350 to 10 the plain difference is -340,
        // which becomes 20.
        way = new(MathF.IEEERemainder(way.X, 360), MathF.IEEERemainder(way.Y, 360), MathF.IEEERemainder(way.Z, 360));
        // The limit of 1 keeps a long frame from carrying the camera past its target.
        camera.EulerAngles = angles + way * Math.Min(1, anglePart);
        camera.Position += (target.Position - camera.Position) * Math.Min(1, positionPart);
    }
}
