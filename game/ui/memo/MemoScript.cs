/*
 * Shows one note at a time and hides it when its time is up. SetMessage stores the message, writes
 * it and sets the timer, which Update counts down while the game runs. A change of language or of
 * prompts calls Write again, which is why the message is kept and not just its text.
 */
namespace Quarnvale;

/// <summary>A note in the corner that goes by itself.</summary>
public sealed partial class MemoScript : Singleton<MemoScript>
{
    public const float TIME_SHORT = 1.5f;
    public const float TIME_LONG = 3;
    public const float TIME_LONG_LONG = 5;

    /// <summary>Free room round the text, in both directions together.</summary>
    private static readonly Vector2 Padding = new(40, 20);

    // Set by the scene.
    public GameObject? holder;
    public Image? backImage;
    public Label? memoText;

    private float lifeTimer;
    private Message shown = Message.undefined;

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <summary>
    /// A new message replaces the one that shows, along with its remaining time; nothing queues. It
    /// has to be stored before Write, which reads it.
    /// </summary>
    public static void SetMessage(Message message, float time)
    {
        if (!instance.Exists())
            return;
        instance.shown = message;
        instance.Write();
        instance.lifeTimer = time;
        instance.holder!.SetActive(true);
    }

    public static void Close(bool forceClose)
    {
        // A forced close skips the test for an instance, so there must be one already, as in Awake
        // after base.Awake.
        if (forceClose || IsEnabled())
            instance!.holder!.SetActive(false);
    }

    protected override void Awake()
    {
        base.Awake();
        Close(forceClose: true);
        Translation.OnLanguageChanged += Write;
        Controls.onPromptsUpdateRequest += FollowDevice;
    }

    protected override void Update()
    {
        if (!Tick.IsGameRunning || !IsEnabled())
            return;
        // A dialogue or the toy phone ends the note in this same frame: 1.2 seconds left become 0,
        // and the test below closes it.
        if (DialogueScript.IsEnabled() || ToyPhoneUIScript.IsEnabled())
            lifeTimer = Math.Min(lifeTimer, 0);
        lifeTimer -= Tick.Time;
        if (lifeTimer <= 0)
            Close(forceClose: false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The events are static and outlive this object; still subscribed, it would be called
        // after its end.
        Translation.OnLanguageChanged -= Write;
        Controls.onPromptsUpdateRequest -= FollowDevice;
    }

    private void FollowDevice(Controls.InputActionMap? map) => Write();

    private void Write()
    {
        // Before the first message there is no text, so the label keeps what it has.
        if (TextOf(shown) is { } text)
            memoText!.Text = text;
        // Measured only after the text is set. A text of 200 by 24 gets a plate of 240 by 44.
        backImage!.GameObject.Rect.SizeDelta = new Vector2(memoText!.PreferredWidth, memoText.PreferredHeight) + Padding;
    }

    /// <summary>
    /// Just 1 round takes the singular; 0 takes the plural, like 2.
    /// </summary>
    private static string? TextOf(Message message) => message switch
    {
        Message.inputsMove => Sanitized(MobileMaster.IsFingerUsed
            ? "MEMO_TEXT_MOVEMENT_INPUT_MOBILE"
            : "MEMO_TEXT_MOVEMENT_INPUT"),
        Message.roundsLeft =>
            $"{Sanitized(GameplayData.RoundsLeftToDeadline() == 1 ? "MEMO_TEXT_ROUND_LEFT" : "MEMO_TEXT_ROUNDS_LEFT")} {Strings.TEXT_SPRITE_SKULL_WHITE_32}",
        _ => null,
    };

    private static string Sanitized(string key) => Strings.Translated(Strings.SantizationKind.ui, key);
}
