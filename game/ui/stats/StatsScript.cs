using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>The bill: what became of the run, which charms and favours it had, and a hint for the next one.</summary>
public sealed partial class StatsScript : Singleton<StatsScript>
{
    public const int PLAYER_INDEX = 0;

    /// <summary>Of the way in, a second.</summary>
    private const float SHOW_SPEED = 10;

    private const float EntryScale = 1.5f;

    /// <summary>Of the plate with both columns beside it.</summary>
    private const float FullWidth = 940;

    /// <summary>The panel hangs a little loose when it comes.</summary>
    private const float SwingTime = 0.9f, SwingDegrees = 4, SwingsPerSecond = 2.5f;

    /// <summary>How long the figures stand alone, and then the rows, unless the player goes on.</summary>
    private const float ReadingTime = 2;

    /// <summary>A press that comes earlier was meant for something else.</summary>
    private const float DeafTime = 0.5f;

    private const float DeafTimeOfPrompt = 0.25f;
    private const float EmptyTime = 1.5f;

    private static ShowKind myShowKind = ShowKind.endDeath;

    // Set by the scene.
    public GameObject? statsHolder;

    /// <summary>Outlives the bill after a fall, so that the same water stands until the scene ends.</summary>
    public GameObject? backdropHolder;

    /// <summary>The panel: its parts on the canvases of the plate, the charms and the texts.</summary>
    public GameObject[] statsScaler = [];

    public Label? statsText, charmsTitleText, phoneTitleText, promptText;
    public LetterPlayer? tooltipText;
    public Label? noCharmsText, noPhoneText;
    public RectTransform? charmsArea, phoneAbilitiesArea;

    /// <summary>Builds the image of one favour.</summary>
    public Func<GameObject>? phoneAbilityTemplate;

    private Controls.PlayerExt? player;
    private Routine? showRoutine;
    private float panelScale;
    private float swingTimer;
    private bool promptTime;

    static StatsScript() => StaticState.OnReset(static () => myShowKind = ShowKind.endDeath);

    public static bool IsEnabled() => instance.Exists() && instance.statsHolder!.ActiveSelf;

    public static void Open(ShowKind showKind)
    {
        if (!instance.Exists() || IsEnabled())
            return;
        instance.statsHolder!.SetActive(true);
        myShowKind = showKind;
        Controls.VibrationSet_PreferMax(instance.player, 0.25f);
        instance.showRoutine = instance.StartRoutine(instance.Show());
    }

    public static void Close()
    {
        if (!IsEnabled())
            return;
        instance!.statsHolder!.SetActive(false);
        instance.showRoutine?.Stop();
        // Whatever else comes after a bill wants to be seen.
        if (myShowKind == ShowKind.endAlive || Data.GameData.GraftApocalypseHasStuff())
            instance.backdropHolder!.SetActive(false);
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        statsHolder!.SetActive(false);
        tooltipText!.GameObject.SetActive(false);
        Controls.onLastInputKindChangedAny += RefreshText;
    }

    protected override void Update()
    {
        if (swingTimer <= 0)
            return;
        swingTimer = Math.Max(swingTimer - Tick.Time, 0);
        var (left, passed) = (swingTimer / SwingTime, SwingTime - swingTimer);
        foreach (var part in statsScaler)
            part.Transform.SetLocalZAngle(SwingDegrees * left * left * MathF.Cos(MathF.Tau * SwingsPerSecond * passed));
    }

    protected override void OnDestroy()
    {
        Controls.onLastInputKindChangedAny -= RefreshText;
        base.OnDestroy();
    }

    private void RefreshText(Controls.InputActionMap? map)
    {
        if (IsEnabled())
            UpdateTextString();
    }

    private IEnumerator<Wait> Show()
    {
        SetUp();
        SubmitScore();
        UpdateTextString();
        for (var shown = 0f; shown < 1;)
        {
            shown = Math.Min(shown + Tick.Time * SHOW_SPEED, 1);
            SetAlpha(statsText!, shown * shown);
            SetAlpha(promptText!, shown * shown);
            SetScale(float.Lerp(panelScale, 1, shown));
            yield return Wait.NextFrame;
        }
        yield return Wait.For(Read());

        Sound.Play("SoundMenuPopUp");
        SetAlpha(charmsTitleText!, 1);
        SetAlpha(phoneTitleText!, 1);
        StartRoutine(ShowAbilities(1));
        StartRoutine(ShowCharms(1));
        UpdateTextString();
        yield return Wait.For(Read());

        promptTime = true;
        UpdateTextString();
        Sound.Play("SoundMenuPopUp");
        Controls.VibrationSet_PreferMax(player, 0.1f);
        yield return Wait.Seconds(DeafTimeOfPrompt);
        // A finger that hurried the rows may lift only now. That doesn't sign.
        while (!IsSelected())
            yield return Wait.NextFrame;
        while (!Controls.IsSelecting(PLAYER_INDEX))
            yield return Wait.NextFrame;

        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.endingWithoutDeath)
            Sound.Play("SoundMenuSelect");
        Controls.VibrationSet_PreferMax(player, 0.25f);
        foreach (var part in statsScaler)
            part.SetActive(false);
        yield return Wait.Seconds(EmptyTime);
        Close();
    }

    private void SetUp()
    {
        promptTime = false;
        swingTimer = SwingTime;
        var backdrop = myShowKind == ShowKind.endDeath ? Backdrop.BuildAfterFall(isStill: true) : Backdrop.BuildNight();
        backdrop.SetLayerOfTree(GameObject.Layer);
        backdropHolder!.SetActive(true);
        backdropHolder.Transform.Hang(backdrop);
        foreach (var part in statsScaler)
            part.SetActive(true);
        foreach (var text in (ReadOnlySpan<Label>)[statsText!, promptText!, charmsTitleText!, phoneTitleText!, noCharmsText!, noPhoneText!])
            SetAlpha(text, 0);
        SetScale(EntryScale);
    }

    /// <summary>Every score goes to a board of the expansion.</summary>
    private static void SubmitScore()
    {
        var card = GameplayData.RunModifier_GetCurrent();
        var isNewBest = PlatformAPI.Leaderboards_PlayerHighcoreSet_Try(
            Data.GameData.RunModifier_HardcoreMode_Get(card), dlc1: true, GameplayData.DebtIndexGet().CastToInt() + 1, card,
            GameplayData.SeedGet(), GameplayData.SeedIsVerifiable());
        if (isNewBest)
            PlatformAPI.LeaderboardsSync(uploadPlayerScore: true, downloadTopScores: false);
    }

    private static IEnumerator<Wait> Read()
    {
        for (var read = 0f; read < ReadingTime && !(read > DeafTime && IsSelected()); read += Tick.Time)
            yield return Wait.NextFrame;
    }

    private static bool IsSelected() => Controls.IsPressed(Action.menuSelect);

    /// <summary>In narrower pictures everything is smaller.</summary>
    private void SetScale(float scale)
    {
        panelScale = scale;
        foreach (var part in statsScaler)
            part.Transform.LocalScale = new(scale * Math.Min(1, GameObject.Rect.Size.X / FullWidth));
    }

    private static void SetAlpha(Label text, float alpha) => text.Color = text.Color.WithAlpha(alpha);
}
