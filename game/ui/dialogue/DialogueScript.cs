namespace Quarnvale;

/// <summary>
/// The one box in which the room talks: lines one after another, letter by letter, and questions that want a yes or a no. While
/// it is shown the rest of the game holds its input.
/// </summary>
public sealed partial class DialogueScript : Singleton<DialogueScript>
{
    public const int playerIndex = 0;
    public const float QUESTION_DELAY = 0.5f;
    public const float SELECTED_ALPHA = 1;
    public const float UNSELECTED_ALPHA = 0.25f;

    private const float Rumble = 0.25f;
    private const double HastyClicks = 0.4;
    private const float SoundDistance = 20;

    private static readonly List<string> dialogueKeys = [];

    /// <summary>Every new dialogue clears both: set them after showing it.</summary>
    public AnswerCallback? onDialogueNext, onDialogueClose;

    // Set by the scene.
    public GameObject? holder;
    public LetterPlayer? linePlayer;
    public RectTransform? backImageRectTransform;

    /// <summary>An answer with all that belongs to it.</summary>
    public GameObject? answer_Yes, answer_No;

    /// <summary>Their rectangles, seen from the middle of the canvas, are what the pointer must hit.</summary>
    public LetterPlayer? answerPromptsPlayer_Yes, answerPromptsPlayer_No;

    /// <summary>The lamps behind the answers: they tell which one is highlighted.</summary>
    public OpacityGroup? answerLamp_Yes, answerLamp_No;

    /// <summary>Where the box is heard; nowhere in particular without one.</summary>
    public Transform? soundOriginTransform;

    private Canvas? canvasScaler;
    private Controls.PlayerExt? player;
    private string currentDialogueString_Translated = "";
    private int dialogueIndex = -1;
    private float allDialoguesInputDelay;
    private float autoCloseTimer = -1;
    private float autoProgressTimer = -1;
    private float autoProgressTimerLastValue = -1;
    private bool legalDuringDeathCooldown;
    private bool nextColors666And999;
    private bool colors666And999;
    private Vector2 backImageStartingLocalPos;

    /// <summary>Until the end of the frame: the press that was there before the dialogue isn't meant for it ...</summary>
    private bool hasJustAppeared;

    /// <summary>... and the press that closed one isn't meant for what lies behind it.</summary>
    private bool wasJustDismissed;
    private double closedTime = double.NegativeInfinity;

    static DialogueScript() => StaticState.OnReset(() => dialogueKeys.Clear());

    protected override int UpdateOrder => FrameOrder.Dialogue;

    private bool IsShown => holder!.ActiveSelf;

    private bool MayShow => legalDuringDeathCooldown || !GameplayMaster.DeathCountdownHasStarted();

    private bool IsOnLastLine => dialogueIndex >= dialogueKeys.Count - 1;

    public static bool IsEnabled() => instance.Exists() && (instance.IsShown || instance.wasJustDismissed);

    /// <summary>A click that comes right after the last line was meant for it.</summary>
    public static bool HasClosedJustNow() => instance.Exists() && Tick.PassedTime < instance.closedTime + HastyClicks;

    /// <returns>-1 before the first line.</returns>
    public static int GetDialogueIndex() => instance.Exists() ? instance.dialogueIndex : -1;

    /// <summary>Shows nothing while a death counts down, unless <see cref="NextIsLegalDuringDeathCooldown"/> was called before.</summary>
    /// <param name="concatenate">After the lines of an open dialogue instead of in their place.</param>
    public static void SetDialogue(bool concatenate, params string[] keys)
    {
        if (!instance.Exists())
            return;
        if (concatenate && IsAskingQuestion())
        {
            Log.Error("DialogueScript: SetDialogue: onYes or onNo is not null. Cannot concatenate a dialogue after a question! Please wait for the dialogue to Close();");
            return;
        }
        instance.Show(concatenate, keys);
    }

    public static void Close()
    {
        if (instance.Exists() && instance.IsShown)
            instance.Hide();
    }

    /// <summary>At once, instead of letter by letter.</summary>
    public static void ShowWholeLine()
    {
        if (IsEnabled())
            instance!.linePlayer!.ShowAll();
    }

    /// <summary>These three hold for the dialogue that is shown: call them after showing it.</summary>
    public static void SetDialogueInputDelay(float value)
    {
        if (instance.Exists())
            instance.allDialoguesInputDelay = value;
    }

    public static void SetAutoClose(float time)
    {
        if (instance.Exists())
            instance.autoCloseTimer = time;
    }

    public static void SetAutoProgress(float time)
    {
        if (instance.Exists())
            instance.autoProgressTimer = instance.autoProgressTimerLastValue = time;
    }

    /// <summary>Once: a dying player sees no other dialogue.</summary>
    public static void NextIsLegalDuringDeathCooldown()
    {
        if (instance.Exists())
            instance.legalDuringDeathCooldown = true;
    }

    /// <summary>Once: "666" and "999" are coloured in every line of the next dialogue.</summary>
    public static void NextColors666And999()
    {
        if (instance.Exists())
            instance.nextColors666And999 = true;
    }

    protected override void Awake()
    {
        base.Awake();
        canvasScaler = GameObject.GetInParents<Canvas>();
        dialogueKeys.Clear();
        holder!.SetActive(false);
        backImageStartingLocalPos = backImageRectTransform!.AnchoredPosition;
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(playerIndex);
        ResetAnswer();
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        if (!IsShown)
        {
            allDialoguesInputDelay -= Tick.Time;
            return;
        }
        var select = !hasJustAppeared && Controls.ActionButton_PressedGet(player, Controls.InputAction.menuSelect);
        ReadAnswer(ref select);
        var isQuestion = PrepareQuestion();

        var lettersShown = linePlayer!.AllLettersShown;
        if (lettersShown)
            allDialoguesInputDelay -= Tick.Time;
        var yes = select && questionAnswer == QuestionAnswer.yes;
        var no = select && questionAnswer == QuestionAnswer.no;
        if (ProgressesByItself(ref lettersShown))
            select = yes = true;

        var acts = isQuestion ? questionDelay <= 0 && ((yes && onYes is not null) || (no && onNo is not null)) : select;
        if (acts && allDialoguesInputDelay <= 0)
            Act(lettersShown, yes, no);
        if (autoCloseTimer >= 0 && IsShown)
        {
            autoCloseTimer -= Tick.Time;
            if (autoCloseTimer <= 0)
                Hide();
        }
        ShowGoOn();
        Jitter();
    }

    protected override void LateUpdate() => hasJustAppeared = wasJustDismissed = false;

    private void Show(bool concatenate, string[] keys)
    {
        if (!MayShow)
            return;
        legalDuringDeathCooldown = false;
        if (!concatenate || !IsShown)
        {
            // Else a press on the lines that follow would answer the question that made way for them.
            DropQuestion();
            dialogueKeys.Clear();
            dialogueIndex = -1;
            (colors666And999, nextColors666And999) = (nextColors666And999, false);
        }
        holder!.SetActive(true);
        dialogueKeys.AddRange(keys);
        onDialogueNext = onDialogueClose = null;
        autoCloseTimer = autoProgressTimer = autoProgressTimerLastValue = -1;
        if (dialogueIndex >= 0 || dialogueKeys.Count == 0)
            return;
        hasJustAppeared = true;
        ShowNextLine();
    }

    private void ShowNextLine()
    {
        dialogueIndex++;
        currentDialogueString_Translated = Translation.Get(dialogueKeys[dialogueIndex]);
        // Line by line: whatever else is written while the player reads would use it up.
        if (colors666And999)
            Strings.SetTemporaryFlag_Sanitize666And999(1);
        linePlayer!.ShowText(Strings.Sanitize(Strings.SantizationKind.ui, currentDialogueString_Translated));
        ResetAnswer();
        Controls.VibrationSet_PreferMax(player, Rumble);
        if (dialogueIndex > 0)
        {
            PlaySound("SoundDialogueNext");
        }
        else
        {
            Sound.Stop("SoundDialogueClose");
            if (!Sound.IsPlaying("SoundATMFanfare"))
                PlaySound("SoundDialogueStart");
        }
        onDialogueNext?.Invoke();
    }

    /// <summary>The first press completes the line, the next one goes on. Answers are given before the box closes.</summary>
    private void Act(bool lettersShown, bool yes, bool no)
    {
        if (!lettersShown)
        {
            linePlayer!.ShowAll();
        }
        else if (!IsOnLastLine)
        {
            ShowNextLine();
        }
        else
        {
            if (yes && onYes is not null)
                onYes();
            else if (no && onNo is not null)
                onNo();
            Close();
            wasJustDismissed = true;
        }
    }

    private void Hide()
    {
        closedTime = Tick.PassedTime;
        DropQuestion();
        holder!.SetActive(false);
        ResetAnswer();
        answerPromptsPlayer_Yes!.ShowText("");
        answerPromptsPlayer_No!.ShowText("");
        onDialogueClose?.Invoke();
        PlaySound("SoundDialogueClose");
        Controls.VibrationSet_PreferMax(player, Rumble);
    }

    /// <summary>True when the time of this line is over.</summary>
    private bool ProgressesByItself(ref bool lettersShown)
    {
        if (allDialoguesInputDelay > 0 || autoProgressTimer < 0)
            return false;
        if (!lettersShown)
            linePlayer!.ShowAll();
        lettersShown = true;
        autoProgressTimer -= Tick.Time;
        if (autoProgressTimer > 0)
            return false;
        autoProgressTimer = autoProgressTimerLastValue;
        return true;
    }

    /// <summary>The plate never hangs quite still, except for readers whom that would disturb.</summary>
    private void Jitter() => backImageRectTransform!.AnchoredPosition = Data.SettingsData.inst.dyslexicFontEnabled
        ? backImageStartingLocalPos
        : backImageStartingLocalPos + new Vector2(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f));

    private void PlaySound(string name)
    {
        if (soundOriginTransform.Exists())
            Sound.Play3D_Unpausable(name, soundOriginTransform.Position, SoundDistance);
        else
            Sound.Play_Unpausable(name);
    }
}
