/*
 * Ties the machine to the engine's callbacks and lets _state decide what each frame shows and
 * does. Awake gathers children and copies materials, Start turns the machine off and fills the
 * grid, and Update does nothing until the platform is initialized. Within a frame the texts, title
 * and screen follow the state first; then MenuWishUpdate notes a wish for the menu and IdleUpdate
 * acts on it. That order matters, as IdleUpdate uses up the wish before it ends the round or spins
 * by itself.
 */
namespace Quarnvale;

/// <remarks>What the machine does when it wakes, starts and ends, and once a frame.</remarks>
public sealed partial class SlotMachineScript
{
    private const string ScreenCameraName = "ScreenCamera";

    // Set by the scene.
    public GameObject gameUiHolder = null!;
    public GameObject screenCollider = null!;
    public RawImage titleScreenRawImage = null!;
    public Light goldenKnobLight = null!;
    public Mesh goldenLever = null!;

    public GameObject? _slotsRendererGroup;
    public bool _didFindSlotsRendererGroup;
    public Camera? slotCamera;

    /// <summary>Spins by itself, every half second that it is idle.</summary>
    public bool autoSpin;

    public float autoSpinDelay = AUTO_SPIN_DELAY;
    public float titleScreenTimer;

    /// <summary>The last state of the menu that was applied; nothing before the first frame.</summary>
    public bool? menuControllerEnabled_Old;

    public bool hasGoldenKnob;
    /// <summary>
    /// Seconds in which a press for the menu is ignored; refilled while the main menu is open, so
    /// they run from its closing.
    /// </summary>
    public float mainMenuInputDelay = MAIN_MENU_INPUT_DELAY;

    /// <summary>Somebody has asked for the menu, and gets it as soon as the machine is idle: nothing stops the reels.</summary>
    private bool wantsMenu;

    /// <summary>Degrees.</summary>
    public float scoreTextFlashingTimer;

    /// <summary>The reels can be played and changed.</summary>
    private bool IsUsable => _state is State.idle or State.spinning;

    protected override void Awake()
    {
        base.Awake();
        coinsVisualizers = [.. GameObject.GetAllInChildren<CoinVisualizerScript>()];
        ReplacementSquaresInit();
        slotCamera = GameObject.GetInChildren<Camera>();
        _slotsRendererGroup = Transform.FindDeepChild(ScreenCameraName)?.GameObject;
        _didFindSlotsRendererGroup = _slotsRendererGroup.Exists();
        if (!_didFindSlotsRendererGroup)
            Log.Error($"[SlotMachineScript] Didn't find '{ScreenCameraName}' object!");
        Translation.OnLanguageChanged += TopTextTranslate;
        // The knob gets copies in the same order, so one index picks the matching material in both
        // arrays, and a change to the knob's leaves the machine's alone.
        materialBurningKnob = Array.ConvertAll(materialBurningSlotMachine, material => material.Copy());
        materialBurningKnob_GoldenKnobAlt = Array.ConvertAll(materialBurningSlotMachine_GoldenKnobAlt, material => material.Copy());
    }

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        TurnOff(forceTurnOff: true);
        insertCoinHolder.SetLocalZ(0);
        GridInit();
        templateSlotScoreText.GameObject.SetActive(false);
        ScoreSquareEnableSetAll(false);
        SpinWinText_StopIfAny();
        EffectsInitialization();
        // One win with the bigDebt modifier is enough. It is read once here, so a later win shows
        // no golden lever until Start runs again.
        hasGoldenKnob = Data.GameData.RunModifier_WonTimes_Get(RunModifierScript.Identifier.bigDebt) > 0;
        goldenKnobLight.Enabled = hasGoldenKnob;
        if (hasGoldenKnob)
            meshRendererLever.Mesh = goldenLever;
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        TopTextUpdate();
        BurningLevelAnimationUpdate();
        ScoreTextsFlash();
        CoinSlotUpdate();
        MenuGateUpdate();
        TitleScreenUpdate();
        ScreenUpdate();
        if (_state == State.off && !ScreenMenuScript.IsEnabled())
            TopTextSet_BetCost(forceUpdate: false);
        MenuWishUpdate();
        if (_state == State.idle && !DialogueScript.IsEnabled())
            IdleUpdate();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Undoes the subscription from Awake; without this a language change would still call into
        // the destroyed machine.
        Translation.OnLanguageChanged -= TopTextTranslate;
    }

    private void ScoreTextsFlash()
    {
        scoreTextFlashingTimer = (scoreTextFlashingTimer + Tick.Time * Tick.HZ_2) % 360;
        var material = Util.AngleSin(scoreTextFlashingTimer) > 0 ? fontMaterial_ScoreYellow : fontMaterial_ScoreOrange;
        for (var i = 0; i < scoreTextsActive.Count; i++)
            scoreTextsActive[i].Material = material;
        textSpinWin.Material = material;
    }

    private void MenuGateUpdate()
    {
        // The old value is null before the first frame and equals neither true nor false, so the
        // first call gets through; after that only a change does.
        if (menuControllerEnabled_Old == IsUsable)
            return;
        menuControllerEnabled_Old = IsUsable;
        if (!myMenuController.Exists())
            return;
        if (IsUsable)
            myMenuController.NavigationDisable_RemoveReason(MENU_DISABLED_REASON);
        else
            myMenuController.NavigationDisable_SetReason(MENU_DISABLED_REASON);
    }

    private void TitleScreenUpdate()
    {
        titleScreenTimer += Tick.Time;
        // While booting the title blinks: it is hidden where the sine is at or below -0.75, about
        // 83 of every 360 degrees.
        titleScreenRawImage.GameObject.SetActive(_state switch
        {
            State.bootingUp => Util.AngleSin(titleScreenTimer * Tick.HZ_2) > -0.75f,
            State.off => !IsBetMenuOverScreen(),
            _ => false,
        });
        // One swing takes two seconds: 0.5 seconds give 90 degrees and a height of 0.025, 1.5
        // seconds give -0.025.
        var height = _state == State.off ? Util.AngleSin(titleScreenTimer * 180) * 0.025f : 0;
        titleScreenRawImage.GameObject.Rect.AnchoredPosition = new(0, height);
    }

    /// <summary>The menu takes the place of the title.</summary>
    private static bool IsBetMenuOverScreen() => ScreenMenuScript.IsEnabled() && CameraController.instance.Exists()
        && CameraController.GetPositionKind() == CameraController.PositionKind.SlotScreenCloseUp;

    private void ScreenUpdate()
    {
        // The holder's own state tells whether a change is due, and the renderer group switches
        // along with it. Code that sets the holder by itself can leave the group behind.
        if (gameUiHolder.ActiveSelf != IsUsable)
        {
            gameUiHolder.SetActive(IsUsable);
            if (_didFindSlotsRendererGroup)
                _slotsRendererGroup!.SetActive(IsUsable);
        }
        screenCollider.SetActive(IsUsable);
    }

    /// <summary>A dialogue takes the press for itself, and with the round an old wish is forgotten.</summary>
    private void MenuWishUpdate()
    {
        mainMenuInputDelay = MainMenuScript.IsEnabled() ? MAIN_MENU_INPUT_DELAY : mainMenuInputDelay - Tick.Time;
        var isAsked = mainMenuInputDelay <= 0 && Controls.ActionButton_PressedGet(player, Controls.InputAction.menuPause);
        // A wish made while booting or spinning is kept until the machine is idle; the other
        // states drop it. When idle, a new press doesn't count while the camera looks to the
        // sides, but a kept wish does.
        wantsMenu = !DialogueScript.IsEnabled() && _state switch
        {
            State.bootingUp or State.spinning => wantsMenu || isAsked,
            State.idle => wantsMenu || (isAsked && !CameraController.SlotMachineLookingAtSides()),
            _ => false,
        };
    }

    private void IdleUpdate()
    {
        if (wantsMenu)
            GameplayMaster.FCall_MenuDrawer_MainMenu_OpenTry();
        // One wish is worth one try, even if the menu didn't open. If it did, the return below
        // keeps the round from ending and the reels from spinning under it.
        wantsMenu = false;
        if (MainMenuScript.IsEnabled())
            return;

        if (GameplayData.SpinsLeftGet() <= 0)
        {
            Set_NoMoreSpins();
            return;
        }
        // Only while the menu runs: whoever opens something over the machine must be able to stop it.
        if (!autoSpin || !myMenuController.Exists() || !myMenuController.IsRunning())
            return;
        autoSpinDelay -= Tick.Time;
        if (autoSpinDelay > 0)
            return;
        // Refilled before the try, so a refused spin waits the full delay again instead of being
        // tried in the next frame.
        autoSpinDelay = AUTO_SPIN_DELAY;
        GameplayMaster.FCall_SlotSpinTry(true);
    }
}
