namespace Quarnvale;

/// <summary>The one box in which the room talks: lines one after another, and questions that want a yes or a no.</summary>
public sealed partial class DialogueScript : Component
{
    public const int playerIndex = 0;
    public const float QUESTION_DELAY = 0.5f;

    public static DialogueScript? instance;

    /// <summary>Every new dialogue clears both: set them after showing it.</summary>
    public AnswerCallback? onDialogueNext, onDialogueClose;

    static DialogueScript() => StaticState.OnReset(() => instance = null);

    protected override int UpdatePlace => Place.Dialogue;

    public static bool IsEnabled() => false;
    public static bool IsAskingQuestion() => false;

    /// <returns>-1 before the first line.</returns>
    public static int GetDialogueIndex() => -1;

    /// <param name="concatenate">After the lines of an open dialogue instead of in their place.</param>
    public static void SetDialogue(bool concatenate, params string[] keys) { }

    /// <summary>Asks on the last line. An answer without a callback isn't offered.</summary>
    public static void SetQuestionDialogue(bool concatenate, AnswerCallback? onYes, AnswerCallback? onNo, params string[] keys) { }
    public static void Close() { }

    /// <summary>These three hold for the dialogue that is shown: call them after showing it.</summary>
    public static void SetDialogueInputDelay(float value) { }
    public static void SetAutoClose(float time) { }
    public static void SetAutoProgress(float time) { }

    /// <summary>Once: a dying player sees no other dialogue.</summary>
    public static void NextIsLegalDuringDeathCooldown() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
