namespace Quarnvale;

/// <summary>
/// Play by touch: dragging the view, long presses, pinching. On a phone one lives from the first scene to the end, elsewhere
/// there is none.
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

    /// <summary>Seconds after which they begin to show, and after which they are there and the press is a long one.</summary>
    public float promptDelay = 0.3f, inspectTime = 0.5f;

    public bool disableSlotSidePrompts = true;
    public bool addAchievementsButton = true;
    public bool smoothSlotSideTransition = true;

    /// <summary>Choosing a charm in the store opens a menu instead of buying it.</summary>
    public bool addCharmsBuyMenu = true;

    /// <summary>The finger has moved when it is so far from where it came down.</summary>
    public float deadzoneCentimeters = 0.5f;

    /// <summary>The first finger takes the first player's cursor along.</summary>
    public bool controlVirtualCursor = true;

    /// <summary>Limits of the pinch, in degrees of the room camera's field of view.</summary>
    public float minCameraFovOffset = -35, maxCameraFovOffset;

    /// <summary>Whoever looks at the ATM is told what a coin does there.</summary>
    public bool showAtmPromptOnLook = true;

    /// <summary>From the player's place to the ATM.</summary>
    public Vector3 atmViewVector;

    public float atmPromptAppearThreshold = 0.9f;

    /// <summary>Where one stands before each capsule of the store.</summary>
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

    /// <summary>What the pinch, or the machine's own zoom, adds to the field of view.</summary>
    public float cameraFovOverride = 60;

    /// <summary>Asks for a rating in the store at a good moment.</summary>
    public bool enableReviewPopup = true;

    /// <summary>Chosen in the debug menu: 0 is the bad ending, 1 the good one. -1: the one that the run has earned.</summary>
    public int forceEnding = -1;

    public TouchMomentum touchMomentumScript = new();

    private bool gamePlayStarted;
    private Camera? playerCamera;
    private float originalTouchDamping;

    static MobileMaster() => StaticState.OnReset(() => DidLastUseTouchInput = false);

    /// <summary>The first player's last input was a finger.</summary>
    public static bool DidLastUseTouchInput { get; private set; }

    /// <summary>On a phone, and by hand: not with a gamepad or a mouse.</summary>
    public static bool IsFingerUsed => PlatformMaster.PlatformIsMobile() && DidLastUseTouchInput;

    public bool IsInspecting => isInspecting;

    /// <summary>There was an inspection during this touch.</summary>
    public bool WasInspecting { get; set; }

    public bool ForceAtmPromptActive => _forceAtmPromptActive && !GameplayMaster.DeathCountdownHasStarted();

    public PlayerAutoWalk? PlayerAutoWalk => _playerAutoWalk;

    /// <summary>Seconds of a long press.</summary>
    public float timeUntilTouchInspectionEnabled => inspectTime;

    protected override int UpdateOrder => FrameOrder.MobileMaster;

    public void SetDidLastUseTouchInput(bool lastUsedTouchInput)
    {
        if (DidLastUseTouchInput == lastUsedTouchInput)
            return;
        DidLastUseTouchInput = lastUsedTouchInput;
        UpdateTouchMode();
        // What was written when the device changed took the finger for the gamepad, or the other way round.
        Controls.onPromptsUpdateRequest?.Invoke(null);
    }

    /// <summary>How visible prompts and inspector are so many seconds after they were due.</summary>
    public float promptDisplayDelayCurve(float seconds) => Math.Clamp((seconds - promptDelay) / (inspectTime - promptDelay), 0, 1);

    public void ResetTouchMomentum() => touchMomentumScript.Reset();

    public void OverrideTouchDamping(float damping) => touchMomentumScript.damping = damping;

    public void ResetOriginalDamping() => touchMomentumScript.damping = originalTouchDamping;

    /// <summary>Touches are ignored for so many seconds.</summary>
    public void StartTouchTimeout(float delay)
    {
        touchTimeoutActive = true;
        Tween.Float(0, 1, delay, passed => touchTimeoutActive = passed < 1, Ease.Linear);
    }

    public void SetAimCrossActiveState(bool active)
    {
        if (AimCrossScript.instance.Exists())
            AimCrossScript.instance.GameObject.SetActive(active);
    }

    public void SetSlotSidePromptsActiveState(bool active)
    {
        if (SlotSideUIScript.instance.Exists())
            SlotSideUIScript.instance.GameObject.SetActive(active);
    }

    /// <summary>Fits the game scene to the phone, once it stands.</summary>
    public void ProcessGameScene()
    {
        playerCamera = CameraGame.firstInstance!.myCamera;
        playerOriginalPosition = PlayerScript.instanceP1!.Transform.Position;
        gamePlayStarted = true;
        forceEnding = -1;
        // Until somebody gets out, it only costs time.
        EndingAreaScript.instance!.GameObject.SetActive(false);
        if (SurgeryMachine.instance.Exists())
            SurgeryMachine.instance.MobileLayoutInit();
        LayOut();
        CameraUiGlobal.instance!.GameObject.Add<QuarnvaleInputModule>();
        UpdateTouchMode();
    }

    /// <summary>The player has changed between finger and controller.</summary>
    public void UpdateTouchMode()
    {
        if (!gamePlayStarted)
            return;
        SetAimCrossActiveState(!DidLastUseTouchInput);
        SetSlotSidePromptsActiveState(!DidLastUseTouchInput || !disableSlotSidePrompts);
        UpdateInspectorUIScaling();
        UpdateTerminalCloseAndUnlockText();
    }

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        originalTouchDamping = touchMomentumScript.damping;
        if (enableReviewPopup)
            GameObject.Add<ReviewRequester>();
        Scenes.Loaded += NoteLoaded;
        Scenes.Unloaded += NoteUnloaded;
    }

    protected override void Update()
    {
        if (gamePlayStarted)
            ReadTouches();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Scenes.Loaded -= NoteLoaded;
        Scenes.Unloaded -= NoteUnloaded;
    }

    private void NoteLoaded(string scene)
    {
        if (scene == GameScene.Scene.Name)
            ProcessGameScene();
    }

    private void NoteUnloaded(string scene)
    {
        if (scene != GameScene.Scene.Name)
            return;
        gamePlayStarted = false;
        if (_playerAutoWalk.Exists())
            _playerAutoWalk.Enabled = false;
    }
}
