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

    public static bool unlockPowerupFirstTimeDialogueBooked;
    public static bool _cranePackDialogueShown;

    /// <summary>The seed that the player typed for the next new run.</summary>
    public static int? specificSeedRequest_ForNewGame;

    public static bool drawerFromDemoUnlocked;
    public static int spinsDoneSinceStartup;
    public static int deathsNumSinceStartup;

    /// <summary>The next death is a quick restart: it falls faster and shows no statistics.</summary>
    public static bool restartQuickDeath;

    public static int provocativeSentencesCounter_PreGoodEnding;
    public static int provocativeSentencesCounter_AfterGoodEnding;
    public static bool _failsafeTriggered_OverDeposit;
    public static bool _failsafeTriggered_NeverDeposited;
    public static bool _failsafeTriggered_NeverEquippedACharm;

    public Controls.PlayerExt? player;
    public GameObject? deathRoomParticles;

    public int oldJoystickCount = -1;

    /// <summary>Gamepads before the last one was lost; -1 when none is missed.</summary>
    public int joysticDisconnectionCount = -1;

    /// <summary>The part of a second of play that the statistics don't have yet.</summary>
    public double timePlayed_SecondsTimer;

    public int deathCountDown = DEATH_COUNTDOWN_RESET;
    public float deathCountDownTimer;
    public bool deathCountDownStarted;
    public bool deathCountDownResetRequest;
    public bool deathCDResetRequest_RoundsFlag;

    public GamePhase gamePhase = GamePhase.Undefined;
    public IntroCutscenePhase introCutscenePhase = IntroCutscenePhase.introDialogueOrDeckBox;

    public InterestsAndTicketsPhase interestsAndTicketsPhase = InterestsAndTicketsPhase.done;
    public bool interestsAwarded;
    public bool intAndTickets_ShakedTrapdoor;
    public float interestsAndTicketsTimer;
    public bool _1RoundLeftWarned;

    /// <summary>Seconds before a cutscene gives the room back.</summary>
    public float delay = delayReset;

    public DeathStep deathStep = DeathStep.lookAtAtm;
    public float deathStepTimer;
    public bool _deathFadeOutTensionSound;
    public bool deathSaved;

    /// <summary>What became of writing down the death.</summary>
    public Task<bool>? deathRecording;

    public bool graftEndingPlayed;
    public bool addedDeathMessageTaunt;

    public EndingWithoutDeath_Phase endingWithoutDeath_Phase = EndingWithoutDeath_Phase.begin;
    public Routine? endingRoutine;
    public bool surgMachine_ShowBeginFlag;
    public bool _isCustomSeedRun;

    /// <summary>What this round's bet cost: only for the coins that are seen falling into the machine.</summary>
    public BigInteger _slotAnimationCoins_AnimationOnly;

    public bool _endingFreeRoaming;
    public bool _endingGotoCreditsFlag;
    public bool _theDealIsOff_BookedDialogue;
    public bool _theDealIsOff_ByCoins;
    public bool unlockCheckPerformed_PossessedPhone;
    public bool unlockCheckPerformed_EvilDeal;
    public bool unlockCheckPerformed_Wallet;

    /// <summary>All progress goes with the coming death.</summary>
    public bool _dataResetFlag;

    /// <summary>The countdown ran out: the last moment to save the player.</summary>
    public Event? onDeathLastChance;

    /// <summary>A deadline is paid and its bonus is about to be added.</summary>
    public Event? onDeadlineBonus;

    /// <summary>The deadline's coins are added; the charms have yet to reset for the next one.</summary>
    public Event? onDeadlineBonus_Late;

    public bool dialogueJustInterruptedTurnOn;
    public DiegeticMenuElement? leverButton;
    public GameObject? doorObject;
    public float unlockChecksCooldownTimer;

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

    protected override int UpdatePlace => Place.GameplayMaster;

    /// <summary>Before everything else in the scene: it seeds the run that the others draw from.</summary>
    protected override int StartPlace => int.MinValue;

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
