namespace Quarnvale;

/// <summary>
/// The small menu that pops up before the room: a title and a few options. There is one; opening it anew replaces what it
/// shows only when the caller asks for that.
/// </summary>
/// <remarks>An option's event runs before the menu closes: what it opens must wait a frame.</remarks>
public sealed partial class ScreenMenuScript : Singleton<ScreenMenuScript>
{
    public const int PLAYER_INDEX = 0;

    /// <summary>Seconds without input after opening, and after something else held the screen.</summary>
    public const float INPUT_DELAY = 0.5f;

    public const float SELECTED_ALPHA = 1;
    public const float UNSELECTED_ALPHA = 0.25f;

    // Set by the scene. The options hang at the top of the shifter, by the middle of their upper edge.
    public GameObject? menuHolder;
    public GameObject? holderHider;
    public RectTransform? positionShifter;
    public Image? backShadowImage;
    public Image? backImage;
    public Label? titleText;
    public Label[] optionsTextArray = [];

    /// <summary>Behind the options, one each: they tell which one is highlighted, so that the others stay readable.</summary>
    public Image[] optionLamps = [];

    private Controls.PlayerExt? player;
    private Canvas? canvas;
    private LetterPlayer?[] letterPlayers = [];

    /// <summary>On the slot machine's own screen.</summary>
    private float optionWidth;

    private int optionsCount = -1;
    private int optionsIndex = -1;
    private int optionsIndexOld = -1;
    private int cancelOptionIndex = -1;
    private bool closeOnAnyOptionSelect;
    private bool hideWhenCameraIsMoving;
    private float inputDelay;

    /// <summary>
    /// What the finger came down on, -1 beside all options. One that slides to another option, or lay on the glass before the
    /// menu stood, chooses nothing when it is lifted.
    /// </summary>
    private int? optionTouched;

    private Haste? haste;
    private bool isPointing, wasPointing;

    private string? audio_OnShowFromHidden;
    private string? audio_OnHover = "SoundMenuSelectionChange";
    private string? audio_OnSelect = "SoundMenuSelect";
    private string? audio_OnBack = "SoundMenuBack";

    private OptionEvent?[]? optionEventsArray;

    public int OptionsCountMax() => optionsTextArray.Length;

    /// <summary>About a thing in the room: closes with whatever is chosen.</summary>
    /// <inheritdoc cref="Open(bool, bool, int, Positioning, float, string, string[], float, bool, OptionEvent?[])"/>
    public static void Open(Positioning place, string title, int cancelOptionIndex, params (string Text, OptionEvent Event)[] options) => Open(
        resetCursor: true, closeOnSelect: true, cancelOptionIndex, place, extraOptionsSpacing: 0, title,
        Array.ConvertAll(options, static option => option.Text), scaleFactor: 1, refresh: false, Array.ConvertAll(options, static option => option.Event));

    /// <param name="cancelOptionIndex">Chosen by going back; -1: there is no way back.</param>
    /// <param name="scaleFactor">On phones; 1 is automatic.</param>
    /// <param name="refresh">Rewrites a menu that is already open.</param>
    public static void Open(
        bool resetCursor, bool closeOnSelect, int cancelOptionIndex, Positioning positioning, float extraOptionsSpacing, string title,
        string[] options, float scaleFactor, bool refresh, params OptionEvent?[] optionEvents)
    {
        if (!instance.Exists() || !instance.IsValid(options, optionEvents) || IsEnabled() && !refresh)
            return;
        instance.cancelOptionIndex = cancelOptionIndex;
        instance.closeOnAnyOptionSelect = closeOnSelect;
        instance.hideWhenCameraIsMoving = false;
        instance.haste = null;
        AudioClipsReset();
        MemoScript.Close(false);
        instance.Show(title, options, optionEvents);
        instance.Arrange(resetCursor, positioning, extraOptionsSpacing, scaleFactor);
        instance.inputDelay = INPUT_DELAY;
        instance.optionTouched = null;
    }

    public static void Close(bool initialSetup)
    {
        if (IsEnabled())
            instance!.menuHolder!.SetActive(false);
    }

    public static bool IsEnabled() => instance.Exists() && instance.menuHolder!.ActiveSelf;

    /// <summary>
    /// Chooses the way back for a dying player. Only while the menu shows: it would choose the last menu's way back once more.
    /// </summary>
    public static void ForceClose_Death()
    {
        if (!instance.Exists())
            return;
        if (instance.cancelOptionIndex >= 0)
            instance.Select(instance.cancelOptionIndex);
        else
            Close(false);
    }

    // All of these hold until the next menu opens.

    public static void HideShadow()
    {
        if (instance.Exists())
            instance.backShadowImage!.GameObject.SetActive(false);
    }

    /// <param name="instantHide">Not only from the next frame on.</param>
    public static void HideWhenCameraIsMoving(bool instantHide)
    {
        if (!instance.Exists())
            return;
        instance.hideWhenCameraIsMoving = true;
        if (instantHide)
            instance.holderHider!.SetActive(false);
    }

    /// <summary>The player may still be clicking on from what was there before.</summary>
    public static void MindHaste()
    {
        if (instance.Exists())
            instance.haste = new();
    }

    public static void AudioClipsSet(string? onShowFromHidden, string? onHover, string? onSelect, string? onBack)
    {
        if (!instance.Exists())
            return;
        (instance.audio_OnShowFromHidden, instance.audio_OnHover) = (onShowFromHidden, onHover);
        (instance.audio_OnSelect, instance.audio_OnBack) = (onSelect, onBack);
    }

    public static void AudioClipsReset() => AudioClipsSet(null, "SoundMenuSelectionChange", "SoundMenuSelect", "SoundMenuBack");

    public void BackAlphaSet(float a) => backShadowImage!.Color = backShadowImage.Color.WithAlpha(a);

    protected override void Awake()
    {
        base.Awake();
        canvas = GameObject.GetInParents<Canvas>();
        letterPlayers = Array.ConvertAll(optionsTextArray, option => option.GameObject.Get<LetterPlayer>());
        optionWidth = optionsTextArray.Length > 0 ? optionsTextArray[0].GameObject.Rect.SizeDelta.X : 0;
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        Close(true);
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || !menuHolder!.ActiveSelf)
            return;
        haste?.Watch();
        if (!ShowOrHide())
            return;
        (wasPointing, isPointing) = (isPointing, IsPointing());
        if (Controls.MouseButton_PressedGet(PLAYER_INDEX, Controls.MouseElement.LeftButton))
            optionTouched = OptionAtCursor();
        var isHeldUp = DialogueScript.IsEnabled() || PowerupTriggerAnimController.HasAnimations() && !DrawersScript.IsAnyDrawerOpened();
        if (isHeldUp)
            inputDelay = INPUT_DELAY;
        inputDelay -= Tick.Time;
        if (inputDelay > 0)
        {
            // Whoever knows the menu steps on at once. If that were lost, the next press would choose something else.
            var unstepped = optionsIndex;
            if (!isHeldUp && !isPointing)
                Step(mayChoose: false);
            // Unlit, a step would seem lost and be taken again.
            if (optionsIndex != unstepped)
                Highlight();
            return;
        }

        if (isPointing)
            Point();
        else
            Step(mayChoose: true);
        Highlight();
        backImage!.GameObject.Rect.AnchoredPosition = Jitter.Next();
    }

    private bool IsValid(string[] options, OptionEvent?[] optionEvents)
    {
        var fault = options.Length > optionsTextArray.Length ? "options.Length > optionsTextArray.Length"
            : options.Length != optionEvents.Length ? "options.Length != optionEvents.Length"
            : options.Length < 1 ? "options.Length < 1"
            : null;
        if (fault is not null)
            Log.Error($"ScreenMenuScript: Open: {fault}");
        return fault is null;
    }

    private void Show(string title, string[] options, OptionEvent?[] optionEvents)
    {
        menuHolder!.SetActive(true);
        backShadowImage!.GameObject.SetActive(true);
        BackAlphaSet(0.5f);
        titleText!.Text = title;

        // A mouse finds an option by itself, the others start at the first.
        optionsIndex = Controls.PlayerIsUsingMouse(PLAYER_INDEX) && !MobileMaster.DidLastUseTouchInput ? -1 : 0;
        optionsCount = options.Length;
        optionEventsArray ??= new OptionEvent?[OptionsCountMax()];
        for (var i = 0; i < optionsTextArray.Length; i++)
        {
            var isUsed = i < optionsCount;
            optionEventsArray[i] = isUsed ? optionEvents[i] : null;
            if (isUsed && letterPlayers[i].Exists())
                letterPlayers[i]!.ShowText(options[i]);
            else
                optionsTextArray[i].Text = isUsed ? options[i] : "";
            optionLamps[i].GameObject.SetActive(isUsed);
            Light(i, UNSELECTED_ALPHA);
        }
    }

    private void Light(int option, float alpha) => optionLamps[option].Color = optionLamps[option].Color.WithAlpha(alpha);
}
