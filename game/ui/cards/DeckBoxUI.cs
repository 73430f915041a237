/*
 * Holds the state of the screen and leads it from opening to closing. Open notes the mode and the
 * camera's position, shows holder, writes the texts and starts the routine; Close stops that
 * routine, hides holder and sends the camera back. Update animates only while holder is active,
 * which is also what IsEnabled reads. References from the scene must be set before Awake, which
 * copies the rest positions of the trembling pictures.
 */
namespace Quarnvale;

/// <summary>
/// All memory cards in a row, the chosen one large in the middle. Before a run the player picks its card here; later it is only
/// a collection to look at.
/// </summary>
public sealed partial class DeckBoxUI : Singleton<DeckBoxUI>
{
    public const int PLAYER_INDEX = 0;
    public const float CARDS_SCALE = 300;
    public const float CARDS_SCALE_INSPECTED = 450;
    public const float CARDS_SPACING = 128;
    public const float CARDS_Y_DEFAULT = 44;

    private const float SoundDistance = 20;
    private const float TouchTimeout = 0.5f;
    private const float InstructionsFlash = 2;

    public static readonly Color C_ORANGE = Palette.Orange;

    /// <summary>Of cards that are used up.</summary>
    public static readonly Color C_DARK_GRAY = new(0.55f, 0.55f, 0.55f);

    private static readonly Color Yellow = Palette.Yellow;

    // Set by the scene. Buttons hang in the middle of the canvas, as the pointer needs it.
    public GameObject? holder;
    public GameObject? subHolder_ForLeaderboards;
    public Image[] imagesToShake = [];
    public RectTransform? cardsHolder;
    public RectTransform? button_Left, button_Action, button_Right;
    public Image? buttonLeftCursor, buttonActionCursor, buttonRightCursor;
    public Label? textInstructions, textActionLabel, textCompletedCards, textLeaderboardsPrompt;
    public RectTransform? cupRotator;
    public RectTransform? _leaderBoardsButtonTransform;
    public GraphicOutline? _leaderBoardsButtonOutline;

    private readonly List<CardScript> _cardsList = [];

    /// <summary>
    /// Found among the parents in Awake; Push needs its reference height to convert the finger's
    /// movement.
    /// </summary>
    private Canvas? canvasScaler;
    /// <summary>
    /// Runs parallel to imagesToShake: the same index means the same picture.
    /// </summary>
    private Vector2[] imagesStartPositions = [];
    private UiKind uiKindOpenedTo;
    private Routine? screenRoutine;
    /// <summary>
    /// Undefined means there is no position to return to, and Close then leaves the camera alone.
    /// </summary>
    private CameraController.PositionKind backupCameraPosition = CameraController.PositionKind.Undefined;
    /// <summary>
    /// An index into the sorted _cardsList, not a card's identifier. It must stay within the list,
    /// as MoveStrip and ChosenCard use it unchecked.
    /// </summary>
    private int cardNavigationIndex;
    private float instructionsFlashTimer;
    private bool forceClose_Death;

    /// <summary>Does nothing while it is open.</summary>
    public static void Open(UiKind uiKind)
    {
        // The running routine, not holder, tells here whether the screen is open, so a second call
        // can't overwrite the saved camera position with the deck box's own.
        if (!instance.Exists() || instance.screenRoutine is { IsRunning: true })
            return;
        if (MobileMaster.instance.Exists())
            MobileMaster.instance.StartTouchTimeout(TouchTimeout);
        MemoScript.Close(false);
        // Must be set before Write and the routine, as the texts, the grey cards and the action
        // button depend on it.
        instance.uiKindOpenedTo = uiKind;
        instance.backupCameraPosition = CameraController.GetPositionKind();
        CameraController.SetPosition(CameraController.PositionKind.DeckBox, instant: false, uiKind == UiKind.pickCardForTheRun ? 0 : 1);
        instance.holder!.SetActive(true);
        instance.Write();
        instance.PlayHere("SoundDeckBoxOpen");
        instance.screenRoutine = instance.StartRoutine(instance.Show());
    }

    public static void Close()
    {
        if (!instance.Exists())
            return;
        if (MobileMaster.instance.Exists())
            MobileMaster.instance.ResetOriginalDamping();
        instance.screenRoutine?.Stop();
        instance.holder!.SetActive(false);
        instance.PlayHere("SoundDeckBoxClose");
        if (instance.backupCameraPosition != CameraController.PositionKind.Undefined)
            CameraController.SetPosition(instance.backupCameraPosition, instant: false, 1);
        GoldenToiletStickerScript.RefreshVisualsStatic();
    }

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static bool IsPickingCard() => IsEnabled() && instance!.uiKindOpenedTo == UiKind.pickCardForTheRun;

    /// <summary>Closes within the next frame.</summary>
    public static void ForceClose_Death()
    {
        if (instance.Exists())
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    /// <summary>Moves the rest position of a trembling picture.</summary>
    public void SetShakeImageStartPosition(Image image, Vector2 startPosition)
    {
        for (var i = 0; i < imagesToShake.Length; i++)
            if (imagesToShake[i] == image)
                imagesStartPositions[i] = image.GameObject.Rect.AnchoredPosition = startPosition;
    }

    protected override void Awake()
    {
        base.Awake();
        canvasScaler = GameObject.GetInParents<Canvas>();
        // Taken before the first trembling, so that the positions are free of any jitter.
        imagesStartPositions = Array.ConvertAll(imagesToShake, static image => image.GameObject.Rect.AnchoredPosition);
    }

    protected override void Start()
    {
        // Only holder is switched off; this component stays active and can still be opened.
        holder!.SetActive(false);
        Controls.onPromptsUpdateRequest += WriteLeaderboardsPrompt;
    }

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        // The jitter is added to the rest position and not to the current one, so the pictures
        // can't wander off.
        for (var i = 0; i < imagesToShake.Length; i++)
            imagesToShake[i].GameObject.Rect.AnchoredPosition = imagesStartPositions[i] + Jitter.Next();
        MoveStrip();
        cupRotator!.AddLocalYAngle(180 * Tick.Time);
        textLeaderboardsPrompt!.Color = Util.AngleSin(Tick.HZ_2 * Tick.PassedTime) > 0 ? Yellow : C_ORANGE;
        instructionsFlashTimer = Math.Max(0, instructionsFlashTimer - Tick.Time);
        // The sign of the sine switches between white and orange while the timer runs; at zero the
        // text stays white.
        textInstructions!.Color = instructionsFlashTimer <= 0 || Util.AngleSin(Tick.HZ_4 * instructionsFlashTimer) > 0 ? Color.White : C_ORANGE;
    }

    protected override void OnDestroy()
    {
        // The event would otherwise keep this object referenced and call it after its labels are
        // gone.
        Controls.onPromptsUpdateRequest -= WriteLeaderboardsPrompt;
        base.OnDestroy();
    }

    private void Write()
    {
        var isPicking = uiKindOpenedTo == UiKind.pickCardForTheRun;
        textInstructions!.Text = Translation.Get(isPicking ? "DECKBOX_INSTRUCTIONS_PICK_CARD" : "DECKBOX_INSTRUCTIONS_COLLECTION");
        textActionLabel!.Text = Translation.Get(isPicking ? "DECKBOX_BUTTON_PICK" : "DECKBOX_BUTTON_BACK");
        var all = RunModifierScript.AllCardsCount;
        // Wins and holographic cards are both counted against the same total, such as 3/20 above
        // 1/20.
        textCompletedCards!.Text = $"{Translation.Get("CARDS_CLEARED")} {Data.GameData.RunModifier_WonOnce_TotalNumber()}/{all}\n"
            + $"{Translation.Get("CARDS_HOLO_OBTAINED")} {Data.GameData.RunModifier_InHolographicCondition_TotalNumber()}/{all}";
        // Null will do, since the method doesn't read its argument and asks Controls for the
        // prompt itself.
        WriteLeaderboardsPrompt(null);

        // Without a leaderboards screen, neither the plate nor its prompt is shown.
        var hasLeaderboards = LeaderboardsUIScript.instance.Exists();
        _leaderBoardsButtonTransform!.GameObject.SetActive(hasLeaderboards);
        textLeaderboardsPrompt!.GameObject.SetActive(hasLeaderboards);
    }

    private void WriteLeaderboardsPrompt(Controls.InputActionMap? map)
    {
        var prompt = Controls.MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PLAYER_INDEX, Controls.InputAction.menuSocialButton);
        textLeaderboardsPrompt!.Text = $"{Translation.Get("VARIOUS_LEADERBOARD_PROMPT")} <size=150%>{prompt}</size>";
    }

    private void PlayHere(string sound) => Sound.Play3D(sound, Transform.Position, SoundDistance);
}
