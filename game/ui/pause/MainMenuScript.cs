namespace Quarnvale;

/// <summary>
/// The menu of pause and settings: a panel that slides into the view, with one line an option. Each line is a thing in the room
/// as any other, so it is pointed at and selected in the same way.
/// </summary>
public sealed partial class MainMenuScript : Singleton<MainMenuScript>
{
    public const int PLAYER_INDEX = 0;
    public const float LERP_SPD = 10;
    public const float INPUT_DELAY_RESET = 0.5f;
    public const int INDEX_RESUME = 0;

    private const float Dimming = 0.75f;

    /// <summary>The fading darkness is switched off at the latest so many seconds after the menu was closed.</summary>
    private const double LongestFade = 2;

    private static readonly Color Highlighted = Palette.Yellow;

    /// <summary>From the middle of its upper edge.</summary>
    private static readonly Vector2 PointerOnPanel = new(130, -36);

    // Set by the scene.
    public DiegeticMenuController? menuController;

    /// <summary>One a line; each selects the line of its own index.</summary>
    public DiegeticMenuElement[] menuElements = [];

    public Label[] optionTexts = [];

    /// <summary>At the other end of each line: what the setting is set to.</summary>
    public Label[] valueTexts = [];

    /// <summary>Behind the highlighted line.</summary>
    public Image? lineLight;

    public RectTransform? shifterTransform;
    public Vector3 shifterHiddenPos, shifterVisiblePos;
    public Image? backgroundImage;

    /// <summary>Draws this menu alone, while there is something of it to see.</summary>
    public Camera? myCamera;

    public Label? titleText;
    public Label? twitchText;

    /// <summary>Behind the lines; as high as they need.</summary>
    public RectTransform? plate;

    /// <summary>The player has switched the dancing letters on or off.</summary>
    public Callback? onDyslexiaSettingChange;

    private Controls.PlayerExt? player;
    private float inputDelay = INPUT_DELAY_RESET;
    private Color backImageColor = Color.Clear;
    private double _closedTime;
    private bool _isEnabled;

    /// <summary>A setting has changed since the menu was opened.</summary>
    private bool saveSettingsOnClose;

    public static bool IsEnabled() => instance.Exists() && instance._isEnabled;

    public static void Open()
    {
        if (!instance.Exists() || instance._isEnabled)
            return;
        MemoScript.Close(false);
        instance._isEnabled = true;
        instance.menuController!.OpenMe();
        instance.menuIndex = MenuIndex.mainMenu;
        instance.OptionsUpdate();
        PlacePointer();
        instance.inputDelay = INPUT_DELAY_RESET;
        SaveBetweenRounds();
        instance.saveSettingsOnClose = false;
    }

    /// <summary>
    /// Onto the panel, beside its title and far enough from the first line: another click on the drawer chooses nothing there, nor
    /// does it close the menu.
    /// </summary>
    public static void PlacePointer()
    {
        var place = new Vector2(instance!.shifterVisiblePos.X, instance.shifterVisiblePos.Y) + PointerOnPanel;
        VirtualCursors.CursorPositionPictureSet(
            PLAYER_INDEX, new Vector2(0.5f) + place / instance.GameObject.Get<Canvas>()!.ReferenceSize, scaleZero: true);
    }

    /// <summary>Saves the settings when one has changed.</summary>
    public static void Close()
    {
        if (!IsEnabled())
            return;
        SaveChangedSettings();
        instance!._isEnabled = false;
        instance._closedTime = Clock.Time;
        instance.menuController!.Back();
    }

    /// <summary>The program may also end while the menu is open.</summary>
    public static void SaveChangedSettings()
    {
        if (IsEnabled() && instance!.saveSettingsOnClose)
            Data.SaveSettings();
    }

    /// <summary>A round that is being played can't be saved.</summary>
    private static void SaveBetweenRounds()
    {
        if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation)
            Data.SaveGame(Data.GameSavingReason.mainMenuOpened_NotDuringSlotMachine);
    }

    /// <summary>The way out for the player: also shuts the drawer that the menu lies in.</summary>
    public static void BackInput()
    {
        GameplayMaster.FCall_MenuDrawer_MainMenu_CloseTry();
        Sound.Play("SoundMenuBack");
    }

    public static void ForceClose_Death() => BackInput();

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        shifterTransform!.LocalPosition = shifterHiddenPos;
        twitchText!.Text = "";
    }

    protected override void Update()
    {
        Slide();
        ShowTexts(_isEnabled && !DialogueScript.IsEnabled() && eraseRoutine is not { IsRunning: true });
        if (!CanMenuPerform(includeDelay: false))
            return;
        inputDelay -= Tick.Time;
        if (inputDelay <= 0)
            ReadInput();
    }

    private void Slide()
    {
        var part = Util.PartThisFrame(LERP_SPD);
        var (place, dimming) = _isEnabled ? (shifterVisiblePos, Dimming) : (shifterHiddenPos, 0);
        shifterTransform!.LocalPosition = Vector3.Lerp(shifterTransform.LocalPosition, place, part);
        backImageColor = backImageColor.WithAlpha(backImageColor.A + (dimming - backImageColor.A) * part);
        backgroundImage!.Color = backImageColor;
        backgroundImage.IgnoresPointer = !_isEnabled;
        backgroundImage.Enabled = _isEnabled || (backImageColor.A > 0.01f && Clock.Time - _closedTime < LongestFade);
        myCamera!.Enabled = backgroundImage.Enabled;
    }

    private void ShowTexts(bool areShown)
    {
        // A question stands alone; the empty plate only leaves with the panel.
        plate!.GameObject.SetActive(areShown || !_isEnabled);
        titleText!.Enabled = areShown;
        foreach (var text in optionTexts)
            text.Enabled = areShown;
        foreach (var text in valueTexts)
            text.Enabled = areShown;
        lineLight!.Enabled = areShown && HighlightedLine() >= 0;
    }
}
