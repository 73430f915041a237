using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>A call: the receiver, the caller's words and the abilities he offers.</summary>
public sealed partial class PhoneUiScript : Singleton<PhoneUiScript>
{
    public const int PLAYER_INDEX = 0;
    public const float CORNETTA_OUT_OF_SCREEN_Y = -640;
    public const int ABILITIES_SELECTION_INDEX_OFFSET = 2;

    private const float Sliding = 20;
    private const float Arrived = 1;

    // Set by the scene.
    public GameObject? holder;

    /// <summary>The receiver: slides in from below ...</summary>
    public GameObject? phoneHolder;

    /// <summary>... and never lies quite still.</summary>
    public GameObject? phoneRotatorHolder;

    /// <summary>What the caller says and offers.</summary>
    public GameObject? uiHolder;

    /// <summary>Holds the cards, and moves so that those in use stand in the middle.</summary>
    public RectTransform? cardsHolder;

    public RectTransform? dialogueImage;
    public LetterPlayer? dialogueText;

    /// <summary>Blinks when the caller has answered: what hangs up.</summary>
    public Label? goOnPrompt;

    public Label? rerollButtonText, backButtonText;
    public MeshRenderer? cornettaMeshRenderer;
    public Material? cornettaMaterial_999;
    public GameObject? twitchLabelHolder;
    public Label? twitchLabelText;
    public RectTransform? twitchLabelImage;

    /// <summary>Where both plates hang when they don't tremble. Small screens move the first one.</summary>
    public Vector2 dialogueImageStartPos, twitchImageStartPos;

    private Controls.PlayerExt? player;
    private Controls.InputKind? inputKindOld;
    private Routine? callRoutine;
    private bool forceClose_Death;

    private float ReceiverHeight => phoneHolder!.Transform.LocalPosition.Y;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    public static void Open()
    {
        if (!instance.Exists())
            return;
        instance.holder!.SetActive(true);
        instance.callRoutine?.Stop();
        instance.callRoutine = instance.StartRoutine(instance.Call());
    }

    public static void ForceClose_Death()
    {
        if (instance.Exists() && instance.callRoutine is { IsRunning: true })
            instance.forceClose_Death = true;
    }

    public static bool IsForceClosing() => instance.Exists() && instance.forceClose_Death;

    /// <summary>Works without the screen too.</summary>
    public static void AbilityPick(AbilityScript? ability)
    {
        for (var times = GameplayData.PhonePickMultiplierGet(considerPowerups: true); times > 0; times--)
            ability?.Pick();
    }

    protected override void Awake()
    {
        base.Awake();
        // The canvases of the receiver and of the shade behind it stand at the camera of the one that holds this screen.
        foreach (var canvas in GameObject.GetAllInChildren<Canvas>())
            canvas.Camera = GameObject.GetInParents<Canvas>()!.Camera;
        (dialogueImageStartPos, twitchImageStartPos) = (dialogueImage!.AnchoredPosition, twitchLabelImage!.AnchoredPosition);
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        holder!.SetActive(false);
        twitchLabelHolder!.SetActive(false);
    }

    protected override void Update()
    {
        if (!IsEnabled())
            return;
        phoneRotatorHolder!.Transform.EulerAngles = new(0, 5 * Util.AngleSin(90 * Tick.PassedTime), 5 * Util.AngleSin(60 * Tick.PassedTime + 90));
        if (GameplayData.NineNineNine_IsTime())
            cornettaMeshRenderer!.Material = cornettaMaterial_999;
        dialogueImage!.AnchoredPosition = dialogueImageStartPos + Jitter.Next();
        twitchLabelImage!.AnchoredPosition = twitchImageStartPos + Jitter.Next();
        if (Controls.ActionButton_PressedGet(player, Action.menuSocialButton) && TwitchUiScript.instance.Exists())
            TwitchUiScript.instance.PollStartTry();
        if (player!.lastInputKindUsed != inputKindOld)
            RefreshPollLabel();
    }

    private void RefreshPollLabel()
    {
        inputKindOld = player!.lastInputKindUsed;
        var prompt = Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(player, Action.menuSocialButton);
        twitchLabelText!.Text = $"<sprite name=\"TwitchPoll\"> {Translation.Get("SCREEN_PROMPT_TWITCH_POLL")} {prompt}";
    }

    /// <summary>To be waited for. The receiver hangs before the interface's camera, so its sounds come from nowhere in the room.</summary>
    private IEnumerator<Wait> SlideIn()
    {
        SetReceiverHeight(CORNETTA_OUT_OF_SCREEN_Y);
        Sound.Play("SoundWooshIn");
        while (ReceiverHeight < -Arrived)
        {
            SetReceiverHeight(ReceiverHeight * (1 - Util.PartThisFrame(Sliding)));
            yield return Wait.NextFrame;
        }
        SetReceiverHeight(0);
    }

    private IEnumerator<Wait> SlideOut()
    {
        Sound.Play("SoundWooshOut");
        while (ReceiverHeight > CORNETTA_OUT_OF_SCREEN_Y + Arrived && !forceClose_Death)
        {
            SetReceiverHeight(ReceiverHeight + (CORNETTA_OUT_OF_SCREEN_Y - ReceiverHeight) * Util.PartThisFrame(Sliding));
            yield return Wait.NextFrame;
        }
        SetReceiverHeight(CORNETTA_OUT_OF_SCREEN_Y);
    }

    private void SetReceiverHeight(float height) => phoneHolder!.Transform.LocalPosition = new(0, height, 0);
}
