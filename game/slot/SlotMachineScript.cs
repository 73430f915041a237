namespace Quarnvale;

/// <summary>The one slot machine of the room. This file holds what all its topics share; each topic has a file of its own.</summary>
public sealed partial class SlotMachineScript : Singleton<SlotMachineScript>
{
    public const int PLAYER_INDEX = 0;
    public const float INSET_COIN_LERP_SPEED = 20;
    public const float TOP_SCREEN_UPDATE_INTERVAL = 0.25f;
    public const float AUTO_SPIN_DELAY = 0.5f;

    public const int ANIMATION_REPEAT_TIMES_MODIFIER = 2;
    public const int ANIMATION_REPEAT_TIMES_JACKPOT = 3;
    public const int ANIMATION_REPEAT_TIMES_666 = 3;
    public const int ANIMATION_REPEAT_TIMES_999 = 3;
    public const float SLOT_MACHINE_ANIM_SPEED_INCREMENT = 0.125f;
    public const float MAX_ANIM_SPEED = 1.75f;

    public const int MAX_LINES = 3;
    public const int MAX_COLUMNS = 5;

    /// <summary>Height of one symbol on a reel.</summary>
    public const float COLUMN_VERTICAL_UNIT = 0.5f;

    public const int GARBAGE_SYMBOLS_PER_COLUMN = 24;
    public const int GARBAGE_SYMBOLS_PER_COLUMN_EXTRA = 12;
    public const int SCORE_SQUARES_WIDTH = 5;

    public const float BOUNCE_MINIMUM = 0.00175f;
    public const float BOUNCE_REALLY_SMALL = 0.0035f;
    public const float BOUNCE_SMALL = 0.0075f;
    public const float BOUNCE_MEDIUM = 0.015f;
    public const float BOUNCE_HIGH = 0.025f;

    public const string MENU_DISABLED_REASON = "smd";
    public const float FAILSAFE_RESET_TIMER_VALUE = 40;
    public const float MAIN_MENU_INPUT_DELAY = 0.5f;
    public const string separator = " ~ ";

    public static readonly Color C_KNOB_NO_EMISSION = new(0, 0, 0);
    public static readonly Color C_KNOB_FULL_EMISSION = new(0.5f, 0.25f, 0);

    public Controls.PlayerExt? player;

    /// <summary>The machine's own menu: lever, red button and what else stands on it.</summary>
    public DiegeticMenuController? myMenuController;
    public DiegeticMenuElement? leverMenuElement;
    public DiegeticMenuElement? redButtonElement;

    // Set by the scene.
    public Transform insertCoinHolder = null!;
    public Label ledTextTop = null!;
    public BounceScript bounceScript = null!;
    public GameObject gameUiHolder = null!;
    public RawImage mainScreenRendererImage = null!;
    public GameObject screenCollider = null!;
    public GameObject noMoreSpinsScreenHolder = null!;
    public Label textNoMoreCoins = null!;
    public GameObject spinWinScreenHolder = null!;
    public Label textSpinWin = null!;
    public RawImage titleScreenRawImage = null!;
    public Canvas slotMachineCanvas = null!;

    /// <summary>The five reels, from the left. Symbols hang in them from y 0 downwards.</summary>
    public RectTransform[] columnsRectTr = [];

    /// <summary>Where the strip stands by the progress of its reel: 1 shows the old symbols, 0 the new ones.</summary>
    public Func<float, float> spinAnimationCurve = null!;

    /// <summary>Makes a score text; each one is kept for later.</summary>
    public Label templateSlotScoreText = null!;
    public ButtonVisualizerScript leverButtonVisualizer = null!;
    public Material fontMaterial_ScoreYellow = null!;
    public Material fontMaterial_ScoreOrange = null!;

    // One for each cell of the grid: column + 5 x line.
    public GameObject[] scoreSquares = [];
    public RectTransform[] replacementSquaresRectTr = [];

    public GameObject effect_LeverSparks = null!;
    public Transform specialPatternImagesHolder = null!;
    public SpriteRenderer specialPSpriteRend_Eye = null!;
    public SpriteRenderer specialPSpriteRend_Above = null!;
    public SpriteRenderer specialPSpriteRend_Below = null!;
    public GameObject jackpotGlowHolder = null!;
    public Transform jackpotGlowScaler = null!;
    public GameObject[] jackpotGlowParticleHolders = [];
    public Light jackpotLight = null!;
    public GameObject confettiHolder = null!;
    public GameObject[] allArroundSparks = [];
    public MeshRenderer meshRendererSlotMachine = null!;
    public MeshRenderer meshRendererLever = null!;

    // One for each burning level, 0 to 7.
    public Material[] materialBurningSlotMachine = [];
    public Material[] materialBurningSlotMachine_GoldenKnobAlt = [];

    public GameObject[] steamOffParticles = [];
    public GameObject[] steamBurningParticles = [];
    public Light goldenKnobLight = null!;
    public GameObject[] jackpotGalaxyParticles = [];

    /// <summary>From the machine's foot to where its sounds come from.</summary>
    public Vector3 audio3dOffset = new(0, 1, 0);

    // Found or made when the machine wakes.
    public GameObject? _slotsRendererGroup;
    public bool _didFindSlotsRendererGroup;
    public Camera? slotCamera;
    public CoinVisualizerScript[] coinsVisualizers = [];
    public Vector2[] replacementSquaresStartingAnchoredPosition = [];
    public Material[] materialBurningKnob = [];
    public Material[] materialBurningKnob_GoldenKnobAlt = [];

    public State _state = State.off;

    /// <summary>Spins by itself, every half second that it is idle.</summary>
    public bool autoSpin;
    public float autoSpinDelay = AUTO_SPIN_DELAY;
    public float titleScreenTimer;

    /// <summary>The last state of the menu that was applied; nothing before the first frame.</summary>
    public bool? menuControllerEnabled_Old;
    public bool hasGoldenKnob;
    public Routine? bootUpCoroutine;
    public Routine? noMoreSpinsCoroutine;
    public float mainMenuInputDelay = MAIN_MENU_INPUT_DELAY;

    /// <summary>Degrees.</summary>
    public float scoreTextFlashingTimer;

    public bool flashWhite;

    /// <summary>0 to 1.</summary>
    public float flashTimer;
    public Color topTextColor_Orange = new(1, 0.5f, 0);
    public Color topTextColor_White = Color.White;
    public string topScreenString = "";
    public string topScreenStringDouble = "";
    public int topScreenStringOffset;
    public float topScreenOffsetTimer;
    public BigInteger betCostOld = -1;
    public float betCostUpdateTimer;

    public Routine? specialImageCoroutine;
    public Routine? jackpotGlowShrinkCoroutine;

    /// <summary>0 to 7; the machine's look follows step by step.</summary>
    public int _burningLevel;
    public int _burningLevelAnimationIndex;
    public float _burningLevelAnimationTimer;

    /// <summary>Where the machine's sounds come from.</summary>
    public Vector3 Audio3dPosition => Transform.Position + audio3dOffset;

    public Vector3 Audio3dPositionLow => Transform.Position;
}
