namespace Quarnvale;

/// <summary>Moves the room camera from pose to pose, and lets the player look round where the pose allows it.</summary>
public sealed partial class CameraController : Singleton<CameraController>
{
    public const int PLAYER_INDEX = 0;

    // The fog of the first game scene; every later one begins with it again, whatever a fall did.
    private static float fogStartDist_Default = -1;
    private static float fogEndDist_Default = -1;

    public CameraGame? myCamera;

    private readonly List<string> disableReasons = [];
    private readonly List<string> screenMenuIgnorePresence_Reasons = [];
    private Controls.PlayerExt? player;
    private PositionKind positionKind = PositionKind.Free;
    private Transform? targetTransform;

    static CameraController() => StaticState.OnReset(() => (fogStartDist_Default, fogEndDist_Default) = (-1, -1));

    protected override int UpdateOrder => FrameOrder.CameraController;

    /// <summary>Moves to a pose: at once, or bit by bit from the next frame on.</summary>
    /// <param name="lerpSpeedMultiplier">1 is the usual pace; another one returns to it within moments. 0 begins very gently.</param>
    public static void SetPosition(PositionKind kind, bool instant, float lerpSpeedMultiplier)
    {
        var rig = instance!;
        if (kind != rig.positionKind && MobileMaster.instance.Exists())
            MobileMaster.instance.ResetTouchMomentum();
        (rig.positionKind, rig.lerpSpeedMultiplier, rig.hasNewPose) = (kind, lerpSpeedMultiplier, !instant);
        if (rig.TargetOf(kind) is { } target)
            rig.targetTransform = target;
        else
            Log.Error("CameraController.SetPosition(): Unhandled PositionKind");
        if (ShowsCursor(kind) is { } showsCursor)
            VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, showsCursor);
        if (kind == PositionKind.Free)
            rig.TakeBodyAlong();
        else if (kind == PositionKind.Slot_Fixed && MobileMaster.IsFingerUsed)
            rig._SMLOS_ForceDirectionPersistenceTimer = SideDelay;
        SlotMachineLookingOnSides_Reset();
        if (!instant || !rig.targetTransform.Exists())
            return;
        rig.myCamera!.Transform.Position = rig.targetTransform.Position;
        rig.myCamera.Transform.EulerAngles = rig.targetTransform.EulerAngles;
    }

    public static PositionKind GetPositionKind() => instance!.positionKind;

    public static Transform? GetTargetTransform() => instance!.targetTransform;

    /// <summary>Freezes the camera until the same reason is taken back. A reason is held once.</summary>
    public static void DisableReason_Add(string reason)
    {
        if (instance.Exists() && !instance.disableReasons.Contains(reason))
            instance.disableReasons.Add(reason);
    }

    public static void DisableReason_Remove(string reason)
    {
        if (instance.Exists())
            instance.disableReasons.Remove(reason);
    }

    public static bool HasDisabledReasons() => instance.Exists() && instance.disableReasons.Count > 0;

    /// <summary>While a reason is held, an open pop-up menu doesn't stop the player's looking. May be held several times.</summary>
    public static void ScreenMenuIgnore_SetReason(string reason)
    {
        if (instance.Exists())
            instance.screenMenuIgnorePresence_Reasons.Add(reason);
    }

    public static void ScreenMenuIgnore_RemoveReason(string reason)
    {
        if (instance.Exists())
            instance.screenMenuIgnorePresence_Reasons.Remove(reason);
    }

    protected override void Awake()
    {
        base.Awake();
        myCamera = CameraGame.firstInstance;
        if (fogStartDist_Default < 0)
            (fogStartDist_Default, fogEndDist_Default) = (Fog.Start, Fog.End);
        ResetFog();
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        if (positionKind == PositionKind.Free)
            targetTransform = freeCamTransform;
        freeCameraTransformStartingPosition = freeCamTransform!.Position;
        freeCameraTransformStartingRotation = freeCamTransform.EulerAngles;
    }

    /// <summary>Whoever walks next does so from under the camera.</summary>
    private void TakeBodyAlong()
    {
        if (PlatformMaster.PlatformIsMobile())
            DollyZoomEnable(false);
        if (!PlayerScript.instanceP1.Exists())
            return;
        PlayerScript.instanceP1.Transform.SetX(freeCamTransform!.GetX());
        PlayerScript.instanceP1.Transform.SetZ(freeCamTransform!.GetZ());
    }
}
