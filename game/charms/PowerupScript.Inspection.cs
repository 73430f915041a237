namespace Quarnvale;

/// <remarks>Looking at a charm from close by, with the menu of what can be done with it.</remarks>
public sealed partial class PowerupScript
{
    public static bool CameraIsInspecting() => _cameraInspectionRunning;

    public static void ForceCloseInspection_Death() => _forceClosingInspection_Death = true;

    public static bool ForceClosingInspection() => _forceClosingInspection_Death;

    public void Inspect() { }

    public void _InspectClose() { }

    public void _InspectEquipTry() { }

    public void _InspectPutInDrawerTry() { }

    public void _InspectThrowAway() { }

    public IEnumerator<Wait> InspectionCameraZoomRoutine()
    {
        yield break;
    }
}
