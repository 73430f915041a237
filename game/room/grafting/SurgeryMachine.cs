/*
 * Runs the grafting machine: shows its screen, lets the player leaf through the grafts and hands
 * the camera over and back. Open swaps the idle title for the screen, remembers the camera's pose
 * and starts Navigation as a routine; Close swaps them back and returns the camera unless the
 * player is dying. The running routine is itself the mark of an open machine, so no second flag
 * has to be kept in step with it. Start needs the scene fields filled beforehand, since it reads
 * the charm points and switches the particles and the screen off.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <summary>The grafting machine: makes one charm out of those in the drawers.</summary>
public sealed partial class SurgeryMachine : Singleton<SurgeryMachine>
{
    public const int PLAYER_INDEX = 0;

    public static readonly Color ORANGE = Palette.Orange;
    public static readonly Color ORANGE_LOW_ALPHA = new(1, 0.5f, 0, 0.2f);

    private const string ApocalypseSound = "SoundEndingAtmosphereBeforeOpeningDoor";

    // Set by the scene.
    public GameObject? surgeryUIHolder;
    public Transform? charmsSuckInPoint;
    public Transform? charmOutPoint;
    public Transform[] charmPoints = [];
    public GameObject? particlesDuringSurgery;
    public GameObject? uiButton_Left;
    public GameObject? uiButton_Right;
    public GameObject? uiButton_Select;

    /// <summary>
    /// Filled in Start from charmPoints, index for index, in local coordinates, so a moved point
    /// can be put back.
    /// </summary>
    public Vector3[] charmPointsStartPositions = [];
    public CameraPose oldCameraPosition = CameraPose.Undefined;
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

    public static void Open()
    {
        if (!instance.Exists() || IsEnabled())
            return;
        instance.text_idleTitle!.GameObject.SetActive(false);
        instance.surgeryUIHolder!.SetActive(true);
        if (instance._isMobileLayout)
            instance.OpenOnPhone();
        Data.GameData.inst!.graftMachineUsedEver = true;
        // Must be read before the next line moves the camera, or the machine's own pose would be
        // stored as the one to return to.
        instance.oldCameraPosition = CameraController.GetPositionKind();
        CameraController.SetPosition(CameraPose.SurgeryMachine, instant: false, 1);
        instance.mainLoopRoutine = instance.StartRoutine(instance.Navigation());
        // Only now: texts of charms ask whether the machine is open.
        instance.TextAndMatsUpdate();
    }

    public static void Close()
    {
        if (!instance.Exists() || IsEnabled())
            return;
        instance.text_idleTitle!.GameObject.SetActive(true);
        instance.surgeryUIHolder!.SetActive(false);
        // The dying already look elsewhere.
        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.death)
            CameraController.SetPosition(instance.oldCameraPosition, instant: false, 0);
        RedButtonScript.ButtonVisualsRefresh();
        PowerupScript.RefreshPlacementAll();
        Sound.Stop(ApocalypseSound);
    }

    public static bool IsEnabled() => instance.Exists() && instance.mainLoopRoutine is { IsRunning: true };

    /// <summary>
    /// Raises a flag and closes nothing itself; IsForceClosing passes the request on.
    /// </summary>
    public static void ForceClose_Death()
    {
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    /// <summary>
    /// Gives null when the list is empty or the kept index lies past its end: index 3 in a list of
    /// 3 gives null. The index must not be negative.
    /// </summary>
    public static PowerupScript? GetCurrentlyInspectedPowerup() =>
        instance.Exists() && instance.charmsNavigationIndex < PowerupScript.list_GraftCharms_All.Count
            ? PowerupScript.list_GraftCharms_All[instance.charmsNavigationIndex]
            : null;

    protected override void Start()
    {
        // Leaves before anything is set up or subscribed. OnDestroy may still unsubscribe then, as
        // removing a handler that was never added does nothing.
        if (!PlatformMaster.IsInitialized())
            return;
        AddStrip();
        charmPointsStartPositions = Array.ConvertAll(charmPoints, static point => point.LocalPosition);
        particlesDuringSurgery!.SetActive(false);
        surgeryUIHolder!.SetActive(false);
        ShowIdleText();
        Translation.OnLanguageChanged += ShowIdleText;
        Controls.onPromptsUpdateRequest += FollowDevice;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Both events can outlive the machine and would go on calling it after its end.
        Translation.OnLanguageChanged -= ShowIdleText;
        Controls.onPromptsUpdateRequest -= FollowDevice;
        CharmUiRenderer.PoolDestroy(graftCharmsRenderers);
    }
}
