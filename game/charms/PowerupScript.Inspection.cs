using OptionEvent = Quarnvale.ScreenMenuScript.OptionEvent;
using Positioning = Quarnvale.ScreenMenuScript.Positioning;

namespace Quarnvale;

/// <remarks>Looking at a charm from close by, with the menu of what can be done with it.</remarks>
public sealed partial class PowerupScript
{
    private const string FreezeReason = "PIn";
    private const float ZoomDegrees = -20;
    private const float ZoomPace = 20;

    /// <summary>
    /// A panel higher than this would cover the charm: the camera then looks over the charm's head. Not on phones, where the menu
    /// would cover it.
    /// </summary>
    private const float HighPanel = 198;

    private const float AboveCharm = 0.175f;

    /// <summary>
    /// How far off the camera stops, in lengths of the charm's longest side: the charm then fills what the panel above and the menu
    /// below leave free.
    /// </summary>
    private const float SidesToCharm = 6;

    /// <summary>On phones panel and menu are larger, and leave less between them.</summary>
    private const float SidesToCharmOnPhone = 12;

    /// <summary>The gap between them lies above the picture's middle: the camera looks so many sides under the charm.</summary>
    private const float SidesUnderCharmOnPhone = 0.35f;

    public static bool CameraIsInspecting() => _cameraInspectionRunning;

    public static void ForceCloseInspection_Death() => _forceClosingInspection_Death = true;

    public static bool ForceClosingInspection() => _forceClosingInspection_Death;

    /// <summary>One charm at a time, and never while the reels spin.</summary>
    public void Inspect()
    {
        if (inspectedPowerup.Exists() || SlotMachineScript.IsSpinning())
            return;
        inspectedPowerup = this;
        var isInDrawer = IsInDrawer(identifier) >= 0;
        (string, OptionEvent) leave = (Translation.Get("SCREEN_MENU_OPTION_POWERUP_CANCEL"), _InspectClose);
        if (isInDrawer)
        {
            OpenMenu(Positioning.down, leave, (Translation.Get("SCREEN_MENU_OPTION_POWERUP_EQUIP"), _InspectEquipTry), ThrowAwayOption());
        }
        else if (category == Category.skeleton)
        {
            leave.Item1 = Strings.Translated(Strings.SantizationKind.ui, "SCREEN_MENU_OPTION_POWERUP_CANCEL_SKELETON");
            OpenMenu(Positioning.down, leave, leave, leave);
        }
        else
        {
            Sound.Play("SoundMenuPopUp");
            if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling)
                OpenMenu(Positioning.downDown, leave);
            else
                OpenMenu(Positioning.down, leave, (Translation.Get("SCREEN_MENU_OPTION_POWERUP_PUT_IN_DRAWER"), _InspectPutInDrawerTry), ThrowAwayOption());
        }
        // The charm itself is what the player wants to see.
        ScreenMenuScript.HideShadow();
        InspectorScript.Open_AsPowerup(this);
        InspectorScript.SkipInspectionTime();
        if (isInDrawer)
            return;
        if (inspectionZoomRoutine is not { IsRunning: true })
            inspectionZoomRoutine = StartRoutine(InspectionCameraZoomRoutine());
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);
    }

    public void _InspectClose()
    {
        if (!inspectedPowerup.Exists())
            return;
        inspectedPowerup = null;
        if (IsInDrawer(identifier) < 0 && GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.gambling)
            VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        DrawersScript.CloseAll();
        InspectorScript.Close();
    }

    public void _InspectEquipTry()
    {
        _InspectClose();
        Equip(identifier, isInitializationCall: false, putInNotBoughtListIfFull: false);
    }

    public void _InspectPutInDrawerTry()
    {
        _InspectClose();
        PutInDrawer(identifier, isInitializationCall: false, desiredDrawerIndex: -1);
    }

    public void _InspectThrowAway()
    {
        _InspectClose();
        // The sale may unlock a charm, and that saves at once.
        using var wholeDeal = Data.HoldSaves();
        // Before it goes: a charm that nobody owns has lost what it gained.
        var tickets = ResellValueGet();
        if (ThrowAway(identifier, isInitializationCall: false) && tickets > 0)
            GameplayData.ThriskTicketsAdd(tickets, true);
    }

    /// <summary>Takes the camera to the charm while it is inspected, and back again. Dying ends it at once.</summary>
    public IEnumerator<Wait> InspectionCameraZoomRoutine()
    {
        var camera = CameraGame.firstInstance!.Transform;
        _cameraInspectionRunning = true;
        CameraController.DisableReason_Add(FreezeReason);
        var hadDollyZoom = CameraController.DollyZoomIsEnabled();
        CameraController.DollyZoomEnable(false);
        var (place, old, zoom) = (camera.Position, camera.EulerAngles, 0f);
        var (step, turn) = WayToCharm(camera);
        try
        {
            while (inspectedPowerup.Exists() && !_forceClosingInspection_Death)
            {
                Zoom(1);
                yield return Wait.NextFrame;
            }
            while (zoom > 0 && !_forceClosingInspection_Death)
            {
                Zoom(0);
                yield return Wait.NextFrame;
            }
        }
        finally
        {
            // A charm that is put out of sight takes its routine along; the camera must not stay as it is then.
            if (!camera.GameObject.IsDestroyed)
                (camera.Position, camera.EulerAngles) = (place, old);
            if (CameraController.instance.Exists())
                CameraController.DollyZoomEnable(hadDollyZoom);
            CameraController.DisableReason_Remove(FreezeReason);
            (_cameraInspectionRunning, _forceClosingInspection_Death, inspectionZoomRoutine) = (false, false, null);
        }

        void Zoom(float goal)
        {
            zoom += (goal - zoom) * Math.Clamp(Tick.TimeUnscaled * ZoomPace, 0, 1);
            if (goal == 0 && zoom < 0.01f)
                zoom = 0;
            CameraGame.FieldOfViewExtraSet(POWERUP_ZOOM_CAMERA_TAG, zoom * ZoomDegrees);
            camera.Position = place + step * zoom;
            camera.EulerAngles = old + turn * zoom;
        }
    }

    /// <summary>Straight to the charm, never back from it; the turn goes the short way round on each axis.</summary>
    private (Vector3 Step, Vector3 Turn) WayToCharm(Transform camera)
    {
        var old = camera.EulerAngles;
        var target = GetBoundingBoxCenter();
        var isPhone = PlatformMaster.PlatformIsMobile();
        if (!isPhone && InspectorScript.instance is { textBackImage: { } panel } && panel.GameObject.Rect.Size.Y > HighPanel)
            target.Y += AboveCharm;
        var size = GetBoundingBoxSize();
        var side = Math.Max(size.X, Math.Max(size.Y, size.Z));
        if (isPhone)
            target.Y -= SidesUnderCharmOnPhone * side;
        camera.LookAt(target);
        var turn = camera.EulerAngles - old;
        camera.EulerAngles = old;
        var (way, near) = (target - camera.Position, (isPhone ? SidesToCharmOnPhone : SidesToCharm) * side);
        return (
            way * Math.Max(0, 1 - near / way.Length()),
            new(MathF.IEEERemainder(turn.X, 360), MathF.IEEERemainder(turn.Y, 360), MathF.IEEERemainder(turn.Z, 360)));
    }

    private (string Text, OptionEvent Event) ThrowAwayOption()
    {
        var text = Translation.Get("SCREEN_MENU_OPTION_POWERUP_THROW_AWAY");
        return (ResellValueGet() is > 0 and var tickets ? $"{text} +{tickets}{Strings.TEXT_SPRITE_THRISK_TICKET}" : text, _InspectThrowAway);
    }

    private static void OpenMenu(Positioning positioning, params (string Text, OptionEvent Event)[] options) =>
        ScreenMenuScript.Open(positioning, Translation.Get("SCREEN_MENU_TITLE_POWERUP"), cancelOptionIndex: 0, options);
}
