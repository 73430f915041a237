namespace Quarnvale;

/// <summary>The grafting machine: makes one charm out of those in the drawers.</summary>
public sealed partial class SurgeryMachine : Singleton<SurgeryMachine>
{
    public static readonly Color ORANGE = new(1, 0.5f, 0);
    public static readonly Color ORANGE_LOW_ALPHA = new(1, 0.5f, 0, 0.2f);

    public GameObject? surgeryUIHolder;
    public Transform? charmsSuckInPoint;
    public Transform? charmOutPoint;
    public Transform[] charmPoints = [];
    public GameObject? particlesDuringSurgery;
    public GameObject? uiButton_Left;
    public GameObject? uiButton_Right;
    public GameObject? uiButton_Select;

    public Vector3[] charmPointsStartPositions = [];
    public CameraController.PositionKind oldCameraPosition = CameraController.PositionKind.Undefined;
    public Routine? mainLoopRoutine;
    public int axisPrev;
    public List<PowerupScript> craftablePowerups = [];
    public List<CharmUiRenderer> suckedInCharmsRends = [];
    public List<PowerupScript.Identifier> suckedInCharms = [];
    public bool surgeryIsInProgress;
    public float buttonAlpha_Mouse = 1;

    /// <summary>Which graft is shown. Kept while the machine is closed.</summary>
    public int charmsNavigationIndex;

    public bool forceClose_Death;

    public static void Open() { }

    public static void Close() { }

    public static bool IsEnabled() => instance.Exists() && instance.mainLoopRoutine is { IsRunning: true };

    public static void ForceClose_Death()
    {
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    public static PowerupScript? GetCurrentlyInspectedPowerup() => null;
}
