namespace Quarnvale;

/// <summary>Shows the debt, takes deposits, and pays interest. Once a debt is paid it leads into the next deadline.</summary>
public sealed partial class ATMScript : Singleton<ATMScript>
{
    public const int PLAYER_INDEX = 0;

    /// <summary>From here on the pile makes one sound instead of one for each coin.</summary>
    private const int ManyCoins = 5;

    private const float CoinSlotDepth = 0.75f;
    private const float CoinSlotSpeed = 20;

    public static readonly Color C_ORANGE = Palette.Orange;
    public static readonly Color C_WHITISH_YELLOW = new(1, 1, 0.9f);

    public static bool deadlineBonusDialogueShowedSinceStartup;
    public static bool costIncreaseMessageShown;

    public Label? textRoundsLeft;
    public Label? textLabelsReachDepositInterest;
    public Label? textReachCoins;
    public Label? textDeposited;
    public Label? textInterest;
    public Transform? insertCoinHolderTr;
    public GameObject? crownImageObject;
    public GameObject? skullImageObject;
    public CoinVisualizerScript[] coinVisualizerChildren = [];
    public MeshRenderer? buttonMeshRend;
    public Material? buttonDefaultMaterial;
    public Material? buttonDealMaterial_0;
    public Material? buttonDealMaterial_1;
    public GameObject? buttonParticles;
    public Vector3 sound3dOffset = new(0, 2, 0);

    // What the screen shows now; -1 is nothing yet.
    public BigInteger roundsLeftOld = -1;
    public BigInteger debtOld = -1;
    public BigInteger depositedOld = -1;
    public float interestOld = -1;
    public BigInteger hypoteticalInterestOld = -1;
    public BigInteger interestAccumulatedOld = -1;

    public bool debtClearCutscenePlaying;

    /// <summary>Since the scene began.</summary>
    public int dealsProposalCounter;

    public float flashDepositTextTimer;

    /// <summary>Seconds in which presses are ignored.</summary>
    public float depositButtonDelay;

    public Routine? buttonDealRoutine;

    /// <summary>The player's own coins have covered the debt, and not a charm.</summary>
    private bool isPaidByHand;

    static ATMScript() => StaticState.OnReset(() =>
    {
        deadlineBonusDialogueShowedSinceStartup = false;
        costIncreaseMessageShown = false;
    });

    /// <summary>Where its sounds play.</summary>
    public Vector3 Sound3dOffset => Transform.Position + sound3dOffset;

    public static bool DebtClearCutsceneIsPlaying() => instance.Exists() && instance.debtClearCutscenePlaying;

    public static bool IsDepositButtonDelayed() => instance.Exists() && instance.depositButtonDelay > 0;

    /// <summary>A saved run may go on with a deal on offer.</summary>
    public static void Initialize()
    {
        if (GameplayData.RunModifier_DealIsAvailable_Get())
            Button_SetDeal();
    }

    public void InsertCoinAnimation()
    {
        insertCoinHolderTr!.LocalPosition = insertCoinHolderTr.LocalPosition with { Z = -CoinSlotDepth };
        isPaidByHand = GameplayData.DepositGet() >= GameplayData.DebtGet();
    }

    protected override void Awake()
    {
        base.Awake();
        coinVisualizerChildren = [.. GameObject.GetAllInChildren<CoinVisualizerScript>()];
    }

    protected override void Start()
    {
        crownImageObject!.SetActive(false);
        skullImageObject!.SetActive(false);
        UpdateStrings(true);
        Translation.OnLanguageChanged += OnLanguageChange;
        buttonParticles!.SetActive(false);
        buttonMeshRend!.Material = buttonDefaultMaterial;
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        depositButtonDelay -= Tick.Time;
        UpdateStrings(false);
        UpdatePile();
        insertCoinHolderTr!.LocalPosition = Vector3.Lerp(insertCoinHolderTr.LocalPosition, Vector3.Zero, Util.PartThisFrame(CoinSlotSpeed));
        UpdateTextColor();
        if (!debtClearCutscenePlaying && IsDebtPaid())
            GoOnAfterPayment();
    }

    protected override void OnDestroy()
    {
        Translation.OnLanguageChanged -= OnLanguageChange;
        base.OnDestroy();
    }

    private static bool IsDebtPaid() =>
        GameplayData.DepositGet() >= GameplayData.DebtGet()
        && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation
        && !DialogueScript.IsEnabled()
        && !MemoryPackDealUI.IsDealRunnning();

    /// <summary>A countdown to death ends first; the next deadline begins when it has.</summary>
    private void GoOnAfterPayment()
    {
        if (GameplayMaster.DeathCountdownHasStarted())
            GameplayMaster.DeathCountdownResetRequest(byRoundsIncrease: false);
        else
            DebtClearCutsceneStart();
    }

    /// <summary>One coin in the tray for each that waits there, as far as they go.</summary>
    private void UpdatePile()
    {
        var interest = GameplayData.InterestEarnedGet();
        if (interest == interestAccumulatedOld)
            return;
        interestAccumulatedOld = interest;
        var areMany = interest >= ManyCoins;
        if (areMany && !(GeneralUiScript.instance.Exists() && GeneralUiScript.instance.titleScreenShowing))
            Sound.Play("SoundCoinsMultipleFall", 1, Chance.Range(0.9f, 1.1f));
        CoinVisualizerScript.ArrayCheckShow(coinVisualizerChildren, interest.CastToInt() - 1, 0.1f, 0.001f, areMany ? null : "SoundCoinFall");
        if (PromptGuideScript.GetGuideType() == PromptGuideScript.GuideType.atm_GetRevenue)
            PromptGuideScript.ResetGuide();
    }
}
