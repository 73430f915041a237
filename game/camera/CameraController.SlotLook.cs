/*
 * Decides how far the view turns from the slot machine's own pose. LookFromPose calls
 * LookAtSlotMachine each frame in the Slot_Fixed pose; it sways while a spin or its win text runs,
 * or else lets LookToSides choose one input: tab buttons first, then stick, finger or cursor.
 * These move _slotMachineLookingOnSides between left, front and right and give pitch and yaw,
 * which Approach adds to the target through offsetEulers. Two timers, run down here, keep a turn
 * from being undone at once.
 */
using Side = Quarnvale.CameraController.SlotMachineLookingSides;

namespace Quarnvale;

/// <remarks>The player's looking while he stands at the slot machine: by tab buttons, cursor, stick or finger.</remarks>
public sealed partial class CameraController
{
    public const string SLOT_MACHINE_LOOKING_RIGHT_FOV_EXTRA_TAG = "SMLRT";

    private const float RightSideFov = 10;

    /// <summary>So far out a cursor or a stick turns the view to the side.</summary>
    private const float SideThreshold = 0.42f;

    private const float SideDelay = 0.3f;
    private const float CursorPromptThreshold = 0.32f;
    private const float StickPromptThreshold = 0.15f;

    /// <summary>While the view turns further than this, the cursor would only blur across it.</summary>
    private const float CursorHidingTurn = 5;

    private const float SpinZoom = -25;
    private const float SpinZoomSeconds = 0.25f;

    // Pitch and yaw beside the machine's own pose.
    private static readonly Vector2 LeftPose = new(-12.5f, -45);
    private static readonly Vector2 RightPose = new(4, 65);
    private static readonly Vector2 RightPoseByTabOnPhone = new(10, 65);

    // How far a finger can drag the view.
    private static readonly Vector2 LeastByTouch = new(-25, -60);
    /// <summary>
    /// The limits reach past the yaw of LeftPose and RightPose, -45 and 65.
    /// </summary>
    private static readonly Vector2 MostByTouch = new(25, 98);

    /// <summary>The side can't change again before it has run out.</summary>
    private float _SMLOS_DelayTimer;

    /// <summary>So long a side that was chosen by a tab button holds against cursor and stick.</summary>
    private float _SMLOS_ForceDirectionPersistenceTimer;

    /// <summary>On which side the cursor was last, if far enough out to turn the view. Null on arrival.</summary>
    private int? lastBeyond;

    private static bool IsByTouchOnPhone => PlatformMaster.PlatformIsMobile() && MobileMaster.instance.Exists() && MobileMaster.DidLastUseTouchInput;

    private float LookAtSlotMachine(in Look look, float step)
    {
        if (MainMenuScript.IsEnabled())
            return step;
        // Update sets the side to undefined in the other poses, so this runs on arrival.
        if (_slotMachineLookingOnSides == Side.undefined)
            SlotMachineLook_Set(Side.front);
        _SMLOS_DelayTimer -= Tick.Time;
        _SMLOS_ForceDirectionPersistenceTimer -= Tick.Time;

        var machine = SlotMachineScript.instance;
        var isBusy = SlotMachineScript.IsSpinning() || (machine.Exists() && machine.IsSpinWinTextPlaying());
        var offset = isBusy ? SwayWithSpin(look) : LookToSides(look);
        offsetEulers = new(offset, 0);
        if (!PlatformMaster.PlatformIsMobile())
            CameraGame.FieldOfViewExtraSet(SLOT_MACHINE_LOOKING_RIGHT_FOV_EXTRA_TAG, _slotMachineLookingOnSides == Side.right ? RightSideFov : 0);
        if (_slotMachineLookingOnSides is Side.left or Side.right)
            SlotSideUIScript.ShowTry();
        // Only the turn is doubled; Approach moves the camera by the plain step.
        return GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling ? 2 * step : step;
    }

    private static Vector2 SwayWithSpin(in Look look)
    {
        if (!IsByTouchOnPhone)
            return Sway(look);
        ZoomOncePerSpin(ref MobileMaster.instance!.zoomedInForRun, SpinZoom, Ease.InOutQuad);
        return Vector2.Zero;
    }

    private static Vector2 Sway(in Look look) =>
        LookAroundDegrees * (look.IsByMouse ? new Vector2(-look.Lean.Y, look.Lean.X) : new Vector2(-look.Up, look.Right));

    private static void ZoomOncePerSpin(ref int zoomedFor, float fov, Ease ease)
    {
        // Called frame after frame, but the stored spin count lets one tween start per spin. While
        // the setting is off the count isn't stored, so switching it on still zooms in the same
        // spin.
        if (zoomedFor == GameplayMaster.spinsDoneSinceStartup || !Data.SettingsData.inst.ControlsSlotMachineZoomGet(PLAYER_INDEX))
            return;
        zoomedFor = GameplayMaster.spinsDoneSinceStartup;
        Tween.Float(MobileMaster.instance!.cameraFovOverride, fov, SpinZoomSeconds, SetZoom, ease);

        static void SetZoom(float value)
        {
            // The tween may outlast the MobileMaster it started with.
            if (MobileMaster.instance.Exists())
                MobileMaster.instance.cameraFovOverride = value;
        }
    }

    /// <returns>Pitch and yaw beside the machine's pose.</returns>
    private Vector2 LookToSides(in Look look)
    {
        var tab = Controls.IsPressed(Controls.InputAction.menuTabRight) ? 1
            : Controls.IsPressed(Controls.InputAction.menuTabLeft) ? -1
            : 0;
        if (tab != 0)
            _SMLOS_ForceDirectionPersistenceTimer = SideDelay;
        // For 0.3 seconds after a press this goes on with tab 0, which turns nothing and only
        // holds the pose.
        if (tab != 0 || _SMLOS_ForceDirectionPersistenceTimer > 0)
            return LookByTab(tab);
        if (!look.IsByMouse)
            return LookByStick(look);
        return IsByTouchOnPhone ? LookByTouch(look) : LookByCursor(look);
    }

    private Vector2 LookByTab(int tab)
    {
        if (tab != 0)
        {
            var turned = NextSide(tab);
            // Back at the front, a cursor or stick that is still at its edge has to wait before it
            // turns the view again.
            if (turned == Side.front)
                _SMLOS_DelayTimer = SideDelay;
            SlotMachineLook_Set(turned);
            SlotSideUIScript.ShowTry();
        }
        return _slotMachineLookingOnSides == Side.right && PlatformMaster.PlatformIsMobile() ? RightPoseByTabOnPhone : PoseOfSide();
    }

    /// <summary>One side further, left to right; an end stays.</summary>
    private Side NextSide(int direction) => (_slotMachineLookingOnSides, direction) switch
    {
        (Side.front, > 0) => Side.right,
        (Side.front, < 0) => Side.left,
        (Side.left, > 0) or (Side.right, < 0) => Side.front,
        _ => _slotMachineLookingOnSides,
    };

    private Vector2 LookByCursor(in Look look)
    {
        if (_SMLOS_DelayTimer <= 0)
        {
            // In the middle this is 0, for which NextSide keeps the side: from the right, the view
            // comes back only when the cursor goes to the left edge.
            var beyond = Beyond(look.Cursor.X);
            // A remote pointer turns the view once, until it has come back from the edge by itself.
            if (Input.Devices.RemotePointerPosition is null || beyond != (lastBeyond ?? beyond))
                SlotMachineLook_Set(NextSide(beyond));
            // Stored only when the delay is over, so a crossing made meanwhile still counts as a
            // change.
            lastBeyond = beyond;
        }
        ShowCursorWhenStill();
        if (Math.Abs(look.Cursor.X) > CursorPromptThreshold)
            SlotSideUIScript.ShowTry();
        return PoseOfSide() + Sway(look);
    }

    private Vector2 LookByStick(in Look look)
    {
        var turned = NextSide(Beyond(look.Right));
        if (_SMLOS_DelayTimer <= 0 && turned != _slotMachineLookingOnSides)
        {
            // Away from a side a held stick goes on only after the delay.
            if (turned == Side.front)
                _SMLOS_DelayTimer = SideDelay;
            SlotMachineLook_Set(turned);
        }
        if (new Vector2(look.Right, look.Up).Length() > StickPromptThreshold)
            SlotSideUIScript.ShowTry();
        // On the return to the front the delay is 0.3 and the sway starts at 0.4 of its size,
        // growing to full as the delay reaches 0, so a tilted stick doesn't jerk the view.
        var part = _slotMachineLookingOnSides == Side.front ? Part((0.5f - _SMLOS_DelayTimer) * 2) : 1;
        return PoseOfSide() + part * Sway(look);
    }

    private static int Beyond(float deflection) => deflection > SideThreshold ? 1 : deflection < -SideThreshold ? -1 : 0;

    private Vector2 LookByTouch(in Look look)
    {
        var mobile = MobileMaster.instance!;
        // Where the camera is now beside the machine's pose. The drag is added to this, so without
        // one the goal is the present view and nothing moves.
        var way = myCamera!.Transform.EulerAngles - targetTransform!.EulerAngles;
        if (_SMLOS_DelayTimer <= 0)
            FollowTouch(mobile, Signed(way.Y));
        // Takes back the spin's zoom, with a count of its own so that each of the two runs once a
        // spin.
        ZoomOncePerSpin(ref mobile.zoomedOutForRun, 0, Ease.OutQuad);
        ShowCursorWhenStill();
        if (Math.Abs(look.Cursor.X) > CursorPromptThreshold)
            SlotSideUIScript.ShowTry();

        var offset = new Vector2(way.X, way.Y);
        if (!mobile.touchDownOnLever && mobile.CanMoveView())
        {
            var settings = Data.SettingsData.inst;
            var drag = mobile.touchResultWithMomentum.GetDeltaWithCenterOffset() * mobile.GetDragMultiplier()
                * (LookAroundDegrees * (mobile.smoothSlotSideTransition ? 0.1f : 0.035f));
            offset.X += look.Sensitivity.X * (settings.ControlsInvertCameraYGet(PLAYER_INDEX) ? -drag.Y : drag.Y);
            offset.Y -= look.Sensitivity.Y * (settings.ControlsInvertCameraXGet(PLAYER_INDEX) ? -drag.X : drag.X);
        }
        // Differences of angles may be a full circle off: 350 has to become -10 before the limits
        // apply, else it would end at 98.
        return Vector2.Clamp(new(Signed(offset.X), Signed(offset.Y)), LeastByTouch, MostByTouch);
    }

    /// <summary>Under a finger the side follows from where the view has been dragged to.</summary>
    private void FollowTouch(MobileMaster mobile, float yaw)
    {
        var isSmooth = mobile.smoothSlotSideTransition;
        // Without smoothing, turning right takes a yaw above 13, but staying there one of at least
        // 55. That works because the timers set below let LookByTab first pull the view to 65.
        var side = _slotMachineLookingOnSides switch
        {
            Side.right => yaw < (isSmooth ? 25 : 55) ? Side.front : Side.right,
            Side.left => yaw > (isSmooth ? -25 : -35) ? Side.front : Side.left,
            _ => yaw > (isSmooth ? 25 : 13) ? Side.right : yaw < (isSmooth ? -25 : -13) ? Side.left : Side.front,
        };
        if (side == _slotMachineLookingOnSides)
            return;
        SlotMachineLook_Set(side);
        _SMLOS_DelayTimer = SideDelay;
        // Keeps LookToSides at LookByTab, which pulls the view to the new side's pose; when
        // smooth, the finger stays in charge.
        _SMLOS_ForceDirectionPersistenceTimer = isSmooth ? 0 : SideDelay;
        // Else the swing left over from the drag would carry on after the pull.
        if (!isSmooth)
            mobile.ResetTouchMomentum();
    }

    private void ShowCursorWhenStill()
    {
        // Measured by Approach in an earlier frame, as that runs after this.
        var isStill = eulersDifferenceMagnitude <= CursorHidingTurn;
        if (VirtualCursors.CursorDesiredVisibilityGet(PLAYER_INDEX) != isStill)
            VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, isStill);
    }

    private Vector2 PoseOfSide() => _slotMachineLookingOnSides switch
    {
        Side.left => LeftPose,
        Side.right => RightPose,
        _ => Vector2.Zero,
    };
}
