/*
 * Holds the state of the leaderboards screen and opens and closes it. Open shows the holder and
 * starts Show, which reads input and calls Close in the end; opening an open screen or closing a
 * closed one does nothing. The script sits on the object above the holder, so hiding the holder
 * leaves the script's own object active. While the holder is hidden Update returns early;
 * otherwise it lays out the tabs, shakes the portrait and turns the cup.
 */
namespace Quarnvale;

/// <summary>The four boards of the best runs.</summary>
public sealed partial class LeaderboardsUIScript : Singleton<LeaderboardsUIScript>
{
    public const int PLAYER_INDEX = 0;

    private const float CupDegreesPerSecond = 90;

    /// <summary>Closes in the next frame.</summary>
    public bool ForceClose;

    // Set by the scene; tabs in the order of the boards.
    public GameObject? holder;
    public RectTransform? imageShakerTr;
    public Label? textTitle, textDescription, textPrompts;
    public Label? textScores_Positions, textScores_PlayerNames, textScores_MemCards, textScores_Seed, textScores_Deadline;
    public Label? textScores_Syncing;
    public Label[] tabLabels = [];
    public RectTransform[] tabsRct = [];
    public RectTransform[] tabsCursRct = [];
    public GameObject? cupGObjNormalMode, cupGObjHardMode;
    public Transform? cupRotatorTr;

    /// <summary>The panel of the cup, on a canvas of its own.</summary>
    public RectTransform? cupPanel;

    /// <summary>All columns together.</summary>
    public RectTransform? rows;

    private Controls.InputKind lastInputKind = Controls.InputKind.Noone;
    private Vector2 imShkrStartPos;
    private Routine? syncRoutine;

    /// <summary>On phones 0 is the button that opens the service's own screen. All others are boards.</summary>
    private int tabIndex = (int)LeaderboardKind.DLC1_NormalMode + 1;

    /// <summary>
    /// Place 0 gives -1, which Max lifts to 0, so the service button keeps NormalMode on show;
    /// place 3 gives DLC1_NormalMode.
    /// </summary>
    private LeaderboardKind leaderboardKind => (LeaderboardKind)Math.Max(tabIndex - 1, 0);

    private bool IsHardMode => leaderboardKind is LeaderboardKind.HardMode or LeaderboardKind.DLC1_HardMode;

    private bool IsOfExpansion => leaderboardKind is LeaderboardKind.DLC1_NormalMode or LeaderboardKind.DLC1_HardMode;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void Open()
    {
        if (!instance.Exists() || IsEnabled())
            return;
        instance.holder!.SetActive(true);
        instance.FitWidth();
        Sound.Play("SoundMenuPopUp");
        // A request left over from before would close the new screen at once.
        instance.ForceClose = false;
        instance.StartRoutine(instance.Show());
    }

    public static void Close()
    {
        if (!IsEnabled())
            return;
        instance!.holder!.SetActive(false);
        // A sync still waiting would otherwise redraw the boards after they are hidden.
        instance.syncRoutine?.Stop();
        instance.syncRoutine = null;
        instance.ForceClose = false;
        Sound.Play("SoundMenuPopUp");
    }

    protected override void Awake()
    {
        base.Awake();
        // Update adds each jitter to this place and not to the last one, so the shifts don't add
        // up.
        imShkrStartPos = imageShakerTr!.AnchoredPosition;
        MeasureTabs();
    }

    protected override void Start() => holder!.SetActive(false);

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || !IsEnabled())
            return;
        LayOutTabs();
        var inputKind = Controls.GetPlayerByIndex(PLAYER_INDEX)!.lastInputKindUsed;
        if (inputKind != lastInputKind)
        {
            lastInputKind = inputKind;
            UpdateText_Prompts();
        }
        imageShakerTr!.AnchoredPosition = imShkrStartPos + Jitter.Next();
        // The remainder keeps the angle below 360; at 90 degrees a second a turn takes four
        // seconds.
        cupRotatorTr!.LocalEulerAngles = new(0, (cupRotatorTr.LocalEulerAngles.Y + CupDegreesPerSecond * Tick.Time) % 360, 0);
    }
}
