/*
 * Shows and hides the help page of the grafting machine and keeps its button's label fitting the
 * device in use. Open fills in the texts and notes the frame; from then on Update watches for keys
 * and for a change of device. A key press is turned into a click of the back button, so keys and
 * pointer both end in CloseByClick.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>How the grafting machine works, on a phone.</summary>
public sealed class SurgeryMachineTutorialScreen : Component
{
    private const int PLAYER_INDEX = 0;

    /// <summary>The press that opened it can't close it.</summary>
    private const int FramesUntilClicks = 2;

    /// <summary>Nor does the press that closes it reach the buttons below.</summary>
    private const int FramesMuted = 3;

    public GameObject? _rootContainer;
    public Label? _titleText, _mainText, _backButtonText;
    public PushButton? _backButton;

    private long _openFrameTime;
    private Controls.InputKind _lastInputKindUsed;

    public bool IsOpen { get; private set; }

    private static Controls.InputKind KindNow => Controls.GetPlayerByIndex(PLAYER_INDEX)!.lastInputKindUsed;

    public void Open()
    {
        if (IsOpen)
            return;
        _rootContainer!.SetActive(true);
        IsOpen = true;
        // Fetched at each opening, so a language changed while the page was closed shows the next
        // time.
        _mainText!.Text = Strings.Translated(Strings.SantizationKind.uiAndMenus, "SURGERY_MACHINE_GRAFT_DESCR");
        _titleText!.Text = Translation.Get("SURGERY_MACHINE_IDLE_TEXT");
        _openFrameTime = Clock.Frame;
        NoteKind();
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        _rootContainer!.SetActive(false);
        IsOpen = false;
    }

    /// <summary>
    /// Follows the page as it was built, so the flag and what is seen agree from the start.
    /// </summary>
    protected override void Awake() => IsOpen = _rootContainer!.ActiveSelf;

    protected override void OnEnable() => _backButton!.Clicked += CloseByClick;

    protected override void OnDisable() => _backButton!.Clicked -= CloseByClick;

    protected override void Update()
    {
        if (!IsOpen)
            return;
        if (KindNow != _lastInputKindUsed)
            NoteKind();
        // Opened in frame 100, the page ignores presses up to frame 102 and takes them from 103.
        // CloseByClick checks the same for clicks that don't come through here.
        if (Clock.Frame <= _openFrameTime + FramesUntilClicks || !(Controls.IsPressed(Action.menuBack)
            || Controls.IsPressed(Action.menuSelect) || Controls.IsPressed(Action.menuSocialButton)))
            return;
        // Has to come before the click, which closes the page and leaves the buttons below within
        // reach.
        QuarnvaleInputModule.Mute(FramesMuted);
        _backButton!.Click();
    }

    private void CloseByClick()
    {
        if (Clock.Frame > _openFrameTime + FramesUntilClicks)
            Close();
    }

    /// <summary>A gamepad has the button selected, and sees which of its own presses it.</summary>
    private void NoteKind()
    {
        _lastInputKindUsed = KindNow;
        PushButton.Select(_lastInputKindUsed == Controls.InputKind.Joystick ? _backButton : null);
        _backButtonText!.Text = MobileMaster.DidLastUseTouchInput
            ? Translation.Get("UI_PROMPT_OK")
            : $"{Translation.Get("UI_PROMPT_OK")} {Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Action.menuSelect)}";
    }
}
