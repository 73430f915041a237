namespace Quarnvale;

/// <summary>
/// Drives one run: what phase it is in, what happens in each, and when it ends. One for each game scene; a new run reloads
/// the scene and gets a new one. What must outlive that is static.
/// </summary>
public sealed partial class GameplayMaster : Singleton<GameplayMaster>
{
    public const int PLAYER_INDEX = 0;
    public const string EXTRA_INFOS_FROM_INTRO_DIALOGUE = "From Intro Dialogue";
    public const float DEATH_DIALOGUES_SELF_CLOSE_TIME = 5;
    public const float DEATH_DIALOGUES_SELF_CLOSE_TIME_SHORT = 3;
    public const int DEATH_COUNTDOWN_RESET = 5;
    public const float interestsAndTicketsTimerDelay = 0.5f;
    public const float delayReset = 0.5f;

    /// <summary>A run was won: with the number of unlocked drawers, 1 to 4.</summary>
    public static Action<int>? OnLockerUnlocked;

    public Controls.PlayerExt? player;

    public GamePhase gamePhase = GamePhase.Undefined;

    /// <summary>A deadline is paid and its bonus is about to be added.</summary>
    public Event? onDeadlineBonus;

    /// <summary>The deadline's coins are added; the charms have yet to reset for the next one.</summary>
    public Event? onDeadlineBonus_Late;

    static GameplayMaster() => StaticState.OnReset(() =>
    {
        OnLockerUnlocked = null;
        unlockPowerupFirstTimeDialogueBooked = false;
        _cranePackDialogueShown = false;
        specificSeedRequest_ForNewGame = null;
        drawerFromDemoUnlocked = false;
        spinsDoneSinceStartup = 0;
        deathsNumSinceStartup = 0;
        restartQuickDeath = false;
        provocativeSentencesCounter_PreGoodEnding = 0;
        provocativeSentencesCounter_AfterGoodEnding = 0;
        _failsafeTriggered_OverDeposit = false;
        _failsafeTriggered_NeverDeposited = false;
        _failsafeTriggered_NeverEquippedACharm = false;
    });

    /// <summary>Charms add a handler when equipped and remove it when unequipped, so they react in the order of equipping.</summary>
    public delegate void Event();

    protected override int UpdateOrder => FrameOrder.GameplayMaster;

    /// <summary>Before everything else in the scene: it seeds the run that the others draw from.</summary>
    protected override int StartOrder => int.MinValue;

    protected override void Awake()
    {
        if (instance.Exists())
        {
            Log.Error("GameplayMaster instance already exists");
            GameObject.Destroy();
            return;
        }
        base.Awake();
        unlockChecksCooldownTimer = 0.5f;
    }

    protected override void Start()
    {
        if (PlatformMaster.IsInitialized())
            BringUp();
    }

    protected override void Update()
    {
        whenRoomStands?.Invoke();
        whenRoomStands = null;
        KeepMusicPlaying();
        if (Application.IsQuitting)
            SettleRound();
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized() || gamePhase == GamePhase.Undefined)
            return;
        TimePlayedCount();
        GameplayData.SymbolsValueList_Order();
        GameplayData.SymbolsChanceList_Order();
        GameplayData.PatternsValueList_Order();
        PowerupScript.UpdateAllVisibles();
        PhaseBehaviour();
        CheckGamepads();
        ShowDeathInTheRoom();
        CheckUnlocks();
    }
}
