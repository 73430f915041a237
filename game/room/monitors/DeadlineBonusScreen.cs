namespace Quarnvale;

/// <summary>The monitor that shows what paying the debt would bring now.</summary>
public sealed class DeadlineBonusScreen : Singleton<DeadlineBonusScreen>
{
    private const float RefreshSeconds = 0.5f;

    public Label? titleText;
    public Label? bodyText_Coins;
    public Label? bodyText_Tickets;

    /// <summary>Seconds until the next refresh.</summary>
    public float updateValuesTimer;

    /// <summary>What the texts say now.</summary>
    private (BigInteger Coins, long Tickets, long Extras)? shown;

    public static void Initialize() => UpdateValues();

    public static void UpdateValues()
    {
        if (!instance.Exists())
            return;
        var coins = GameplayData.DeadlineReward_CoinsGet(GameplayData.DebtIndexGet());
        var tickets = GameplayData.DeadlineReward_ThriskTickets(GameplayData.RoundsLeftToDeadline());
        // Asked only to be shown: that changes nothing.
        var extras = GameplayData.DeadlineReward_ThriskTickets_Extras(rewardTime: false);
        if (instance.shown == (coins, tickets, extras))
            return;
        instance.shown = (coins, tickets, extras);
        instance.bodyText_Coins!.Text = coins.ToStringSmart() + Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64;
        instance.bodyText_Tickets!.Text = $"{tickets}{(extras > 0 ? $"+{extras}" : "")}{Strings.TEXT_SPRITE_THRISK_TICKET}";
    }

    public void TitleTranslate() => titleText!.Text = Translation.Get("DEADLINE_REWARD_SCREEN_TITLE");

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        Translation.OnLanguageChanged += TitleTranslate;
        TitleTranslate();
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || ATMScript.DebtClearCutsceneIsPlaying())
            return;
        updateValuesTimer -= Tick.Time;
        if (updateValuesTimer > 0)
            return;
        updateValuesTimer = RefreshSeconds;
        UpdateValues();
    }

    protected override void OnDestroy()
    {
        Translation.OnLanguageChanged -= TitleTranslate;
        base.OnDestroy();
    }
}
