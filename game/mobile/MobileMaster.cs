namespace Quarnvale;

/// <summary>
/// Play by touch: dragging the view, long presses, pinching. One lives from the first scene to the end. Without a phone
/// nothing is touched, and every selection is allowed.
/// </summary>
public sealed partial class MobileMaster : Survivor<MobileMaster>
{
    /// <summary>The finger drags the view.</summary>
    public bool useDragLooking = true;

    public bool allowHighlightingWhileFreeLook;
    public bool enableInspectionDetection = true;
    public float maxTapDuration = 0.3f;

    /// <summary>Prompts and inspector wait a little under a finger.</summary>
    public bool delayPromptDisplay = true;

    /// <summary>How visible they are so many seconds after they were due.</summary>
    public Func<float, float> promptDisplayDelayCurve = static seconds => Math.Clamp((seconds - 0.3f) / 0.2f, 0, 1);

    public bool disableSlotSidePrompts = true;
    public bool addAchievementsButton = true;
    public bool smoothSlotSideTransition = true;

    /// <summary>Choosing a charm in the store opens a menu instead of buying it.</summary>
    public bool addCharmsBuyMenu = true;

    public Transform[] luckyCharmsInspectCamTransforms = [];
    public PlayerAutoWalk? _playerAutoWalk;

    /// <summary>The store slot that is looked at before buying; -1: none.</summary>
    public int inspectingStoreID = -1;

    public DiegeticMenuElement? forceOutlineOn;
    public DiegeticMenuElement? touchDownElement;
    public bool touchDownOnLever;
    public bool touchTimeoutActive;
    public TouchResult touchResultWithMomentum;

    /// <summary>Spins at which the camera last zoomed by itself.</summary>
    public int zoomedInForRun = -1, zoomedOutForRun = -1;

    public float cameraFovOverride = 60;

    /// <summary>An ending chosen in the debug menu; -1: none.</summary>
    public int forceEnding = -1;

    static MobileMaster() => StaticState.OnReset(() => DidLastUseTouchInput = false);

    /// <summary>The first player's last input was a finger.</summary>
    public static bool DidLastUseTouchInput { get; private set; }

    public bool IsInspecting => false;

    /// <summary>There was an inspection during this touch.</summary>
    public bool WasInspecting { get; set; }

    public bool ForceAtmPromptActive => false;

    public PlayerAutoWalk? PlayerAutoWalk => _playerAutoWalk;

    /// <summary>Seconds of a long press.</summary>
    public float timeUntilTouchInspectionEnabled => 0;

    protected override int UpdatePlace => Place.MobileMaster;

    public void SetDidLastUseTouchInput(bool lastUsedTouchInput) => DidLastUseTouchInput = lastUsedTouchInput;

    public bool IsTouchBeginningPhase() => false;
    public bool CanMoveView() => true;
    public bool IsDragging() => false;

    /// <summary>Degrees of view a pixel.</summary>
    public float GetDragMultiplier() => 0;

    /// <summary>A finger selects only while its touch still counts as a tap.</summary>
    public bool CanSelectElementOnRelease() => true;
    public bool TapEnded() => false;
    public bool LongPressUp() => false;
    public bool IsTouchOverUI(RectTransform rectangle) => false;
    public void ResetTouchMomentum() { }
    public void OverrideTouchDamping(float damping) { }
    public void ResetOriginalDamping() { }

    /// <summary>Touches are ignored for so many seconds.</summary>
    public void StartTouchTimeout(float delay) { }
    public void SetAimCrossActiveState(bool active) { }
    public void SetSlotSidePromptsActiveState(bool active) { }

    /// <summary>Fits the game scene to the phone, once it stands.</summary>
    public void ProcessGameScene() { }

    /// <summary>The player has changed between finger and controller.</summary>
    public void UpdateTouchMode() { }
}
