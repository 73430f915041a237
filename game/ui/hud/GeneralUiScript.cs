namespace Quarnvale;

/// <summary>The counters of coins and tickets, the title, and the way from there into the room.</summary>
public sealed partial class GeneralUiScript : Singleton<GeneralUiScript>
{
    public const int PLAYER_INDEX = 0;

    private const float TitleBob = 5;
    private const float TitleBobDegreesPerSecond = 45;

    /// <summary>The last run ended well: the next title flow shows the title again.</summary>
    public static bool comingFromVictory;

    /// <summary>A new run was asked for. Outlives the scene that starts it.</summary>
    public static bool requestedNewSessionReset;

    // Set by the scene.

    /// <summary>The HUD; the phone's own layer hangs under it too.</summary>
    public GameObject? holder;

    /// <summary>Covers everything but menus, black until the room is shown.</summary>
    public Image? fadeImage;

    /// <summary>Over the black, while the player chooses his run.</summary>
    public OpacityGroup? runMenuBackdrop;

    public GameObject? titleScreenHolder;
    public Label? textTitleStart;
    public RectTransform? coinsHolder, ticketsHolder;
    public Image? coinsTextBackImage, ticketsTextBackImage;
    public Label? textCoin, textTickets;
    public Label? textGameVersion;

    public bool fadedIn;
    public bool titleScreenShowing;

    private Controls.PlayerExt? player;
    private RectTransform? titleScreenRectTransform;

    static GeneralUiScript() => StaticState.OnReset(() => (comingFromVictory, requestedNewSessionReset) = (false, false));

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void ForceEnabled()
    {
        if (instance.Exists())
            instance.holder!.SetActive(true);
    }

    public bool HasFadedIn() => fadedIn;

    public bool IsShowingTitleScreen() => titleScreenShowing;

    public static void ComingFromVictoryFlag_Set(bool value) => comingFromVictory = value;

    public static string GameVersionString_Get() => $"v{Application.Version}";

    public void VersionTextRefresh()
    {
        var text = GameVersionString_Get();
        if (GameplayMaster.IsCustomSeed())
            text += $" - <color=red>{Translation.Get("MENU_LABEL_SEED_DOUBLE_DOT")}{GameplayData.SeedGetAsString()}</color>";
        textGameVersion!.Text = text;
    }

    protected override void Awake()
    {
        base.Awake();
        titleScreenRectTransform = titleScreenHolder!.Rect;
        SetFade(1);
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        holder!.SetActive(false);
        runMenuBackdrop!.GameObject.SetActive(false);
        Controls.onPromptsUpdateRequest += TranslateText;
        VersionTextRefresh();
        Translation.OnLanguageChanged += VersionTextRefresh;
        Translation.OnLanguageChanged += CoinsTextTranslate;
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        holder!.SetActive(GameplayMaster.instance.Exists());
        titleScreenRectTransform!.AnchoredPosition = new(0, TitleBob * Util.AngleSin(TitleBobDegreesPerSecond * Tick.PassedTime));
        textGameVersion!.Enabled = MainMenuScript.IsEnabled();

        CoinsUpdate();
        TicketsUpdate();
    }

    protected override void OnDestroy()
    {
        Controls.onPromptsUpdateRequest -= TranslateText;
        Translation.OnLanguageChanged -= VersionTextRefresh;
        Translation.OnLanguageChanged -= CoinsTextTranslate;
        base.OnDestroy();
    }
}
