/*
 * Shows and hides the prompt line, lays it out and keeps its text up to date. Other code picks the
 * subject through the static SetGuideType, which writes the text and stores the predicate of that
 * type. From then on Update decides each frame whether the holder is active, from that predicate
 * and from whatever is in the way. When the player changes between joystick and keyboard or mouse,
 * the text is written again with the right pictures. The scene must set holder, text and
 * textBackImage before Awake, which reads two of them.
 */
namespace Quarnvale;

/// <summary>The line at the bottom of the screen: what the thing under the pointer does, and how.</summary>
public sealed partial class PromptGuideScript : Singleton<PromptGuideScript>
{
    private const int PLAYER_INDEX = 0;

    /// <summary>Free room round the text, in both directions together.</summary>
    private static readonly Vector2 Padding = new(40, 20);

    // Set by the scene.
    public GameObject? holder;
    public Label? text;
    public Image? textBackImage;

    private Controls.PlayerExt? player;
    private RectTransform? myRect, holderRect;
    /// <summary>
    /// Kept so that a change of device can write the same line again.
    /// </summary>
    private GuideType currentType = GuideType.Undefined;
    private Vector2 imageStartingPos;
    /// <summary>
    /// Noone until a device has been used; keyboard and mouse don't replace each other here.
    /// </summary>
    private Controls.InputKind lastInputKind = Controls.InputKind.Noone;
    /// <summary>
    /// Null until the first valid SetGuideType, and until then the predicate can't show the line.
    /// </summary>
    private ShouldEnableCallback? shouldEnableCallback;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <summary>Writes the line anew, with the prices and keys of this moment.</summary>
    public static void SetGuideType(GuideType type)
    {
        if (!instance.Exists())
        {
            Log.Error("PromptGuideScript: SetType: no instance");
            return;
        }
        instance.currentType = type;
        // Count is one past the last index of Predicates, so it and anything beyond must stop
        // here. The text and predicate of the previous type then stay in use.
        if (type is < 0 or >= GuideType.Count)
        {
            Log.Error($"PromptGuideScript: SetGuideType: type not implemented: {type}");
            return;
        }
        SetText(TextOf(type), sanitizeString: true);
        instance.shouldEnableCallback = Predicates[(int)type];
    }

    /// <summary>
    /// Without an instance the answer is 0, which is slot_Play and not Undefined.
    /// </summary>
    public static GuideType GetGuideType()
    {
        if (instance.Exists())
            return instance.currentType;
        Log.Error("PromptGuideScript: GetGuideType: no instance");
        return 0;
    }

    /// <summary>
    /// Clears only the type. Text and predicate remain, so the line can still show, but a change of
    /// device no longer rewrites it.
    /// </summary>
    public static void ResetGuide()
    {
        if (instance.Exists())
            instance.currentType = GuideType.Undefined;
    }

    public static void ForceClose(bool resetType)
    {
        if (!instance.Exists())
            return;
        if (resetType)
            ResetGuide();
        // Lasts until Update next decides: if the predicate still holds and nothing is in the way,
        // the line comes back.
        instance.holder!.SetActive(false);
    }

    /// <summary>
    /// Changes the words only, so the line goes on showing by the predicate of the last type.
    /// </summary>
    public static void SetText(string textString, bool sanitizeString)
    {
        if (instance.Exists())
            instance.text!.Text = sanitizeString ? Strings.Sanitize(Strings.SantizationKind.ui, textString) : textString;
    }

    /// <summary>
    /// Setting the same type again fetches new key pictures. A hidden line is left alone, and the
    /// two values that name no thing are kept out because SetGuideType would log them as errors.
    /// </summary>
    public void OnInputChange_ForceUpdate(Controls.InputActionMap? map)
    {
        if (IsEnabled() && currentType is not (GuideType.Count or GuideType.Undefined))
            SetGuideType(currentType);
    }

    protected override void Awake()
    {
        base.Awake();
        (myRect, holderRect) = (GameObject.Rect, holder!.Rect);
        // The resting place, taken before Arrange first moves the plate.
        imageStartingPos = textBackImage!.GameObject.Rect.AnchoredPosition;
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        ForceClose(resetType: true);
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        // Runs before the holder is switched, so it judges by whether the line was visible in the
        // last frame.
        WatchDevices();
        var isShown = WantsToShow() && !SomethingIsInTheWay();
        holder!.SetActive(isShown);
        Arrange();
        WatchDeposit();
        Flash(isShown);
        MobileVisibilityUpdate(isShown);
    }

    /// <summary>Keyboard and mouse count as one: their pictures stay while a hand goes from one to the other.</summary>
    private void WatchDevices()
    {
        var kind = player?.lastInputKindUsed ?? lastInputKind;
        if (kind == lastInputKind || kind == Controls.InputKind.Noone)
            return;
        // From keyboard to mouse both comparisons are false, hence equal, and nothing happens.
        // From keyboard to joystick they differ and the line is rewritten. The first device after
        // Noone is let through.
        if (lastInputKind != Controls.InputKind.Noone && (kind == Controls.InputKind.Joystick) == (lastInputKind == Controls.InputKind.Joystick))
            return;
        lastInputKind = kind;
        OnInputChange_ForceUpdate(null);
    }

    private bool WantsToShow() =>
        shouldEnableCallback is not null && shouldEnableCallback()
        || MobileMaster.IsFingerUsed
            && MobileMaster.instance.Exists() && MobileMaster.instance.ForceAtmPromptActive;

    private static bool SomethingIsInTheWay() =>
        GameplayMaster.GetGamePhase() is GameplayMaster.GamePhase.death or GameplayMaster.GamePhase.endingWithoutDeath or GameplayMaster.GamePhase.closingGame
        || Screens.HoldBack(Screens.What.PromptLine);

    /// <summary>The plate fits the text and trembles behind it.</summary>
    private void Arrange()
    {
        var plate = textBackImage!.GameObject.Rect;
        // A text of 300 by 24 gets a plate of 340 by 44, which is 20 free at each side and 10
        // above and below.
        plate.SizeDelta = new Vector2(text!.PreferredWidth, text.PreferredHeight) + Padding;
        // Counts from the stored place and not from the current one, so the trembling can't add up
        // and carry the plate away.
        plate.AnchoredPosition = imageStartingPos + Jitter.Next();
        holderRect!.SizeDelta = plate.SizeDelta;
        holderRect.AnchoredPosition = new(myRect!.Size.X / 2, myRect.AnchoredPosition.Y + 8);
    }
}
