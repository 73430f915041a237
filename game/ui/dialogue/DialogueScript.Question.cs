namespace Quarnvale;

/// <remarks>Yes and no: asked on the last line, highlighted with the pointer, the keys or the stick, then confirmed.</remarks>
public sealed partial class DialogueScript
{
    private const float AxisThreshold = 0.35f;

    /// <summary>Whoever presses twice in haste only highlights an answer.</summary>
    private const float DelayAfterHighlight = 0.1f;

    private AnswerCallback? onYes, onNo;
    private float questionDelay;
    private bool isNoFinal;
    private bool isFingerDown;
    private QuestionAnswer questionAnswer;
    private QuestionAnswer questionAnswerOld;
    private bool? question_CursorWasVisibleBeforeQuestion;

    public static bool IsAskingQuestion() => instance.Exists() && (instance.onYes is not null || instance.onNo is not null);

    /// <summary>Asks on the last line. An answer without a callback isn't offered.</summary>
    public static void SetQuestionDialogue(bool concatenate, AnswerCallback? onYes, AnswerCallback? onNo, params string[] keys)
    {
        if (!instance.Exists() || !instance.MayShow)
            return;
        if (concatenate && IsAskingQuestion())
        {
            Log.Error("DialogueScript: SetQuestionDialogue: onYes or onNo is not null. Cannot concatenate a question after another! Please wait for the dialogue to Close();");
            return;
        }
        instance.Show(concatenate, keys);
        instance.Ask(onYes, onNo);
    }

    /// <summary>Call it after a question whose "No" can't be taken back: Escape, which is a "No" to all others, doesn't confirm it.</summary>
    public static void SetNoIsFinal()
    {
        if (instance.Exists())
            instance.isNoFinal = true;
    }

    private void Ask(AnswerCallback? yes, AnswerCallback? no)
    {
        (onYes, onNo, questionDelay, isNoFinal) = (yes, no, QUESTION_DELAY, false);
        ResetAnswer();
        answerPromptsPlayer_Yes!.ShowText(yes is null ? "" : Translation.Get("MENU_OPTION_YES"));
        answerPromptsPlayer_No!.ShowText(no is null ? "" : Translation.Get("MENU_OPTION_NO"));
        question_CursorWasVisibleBeforeQuestion = VirtualCursors.CursorDesiredVisibilityGet(player);
        // While the player looked round, the hidden cursor went astray.
        if (question_CursorWasVisibleBeforeQuestion == false)
            VirtualCursors.CursorPositionPictureSet(playerIndex, BetweenAnswers(), scaleZero: true);
        VirtualCursors.CursorDesiredVisibilitySet(player, true);
    }

    private void DropQuestion()
    {
        if (IsAskingQuestion() && question_CursorWasVisibleBeforeQuestion is { } wasVisible)
            VirtualCursors.CursorDesiredVisibilitySet(player, wasVisible);
        onYes = onNo = null;
        question_CursorWasVisibleBeforeQuestion = null;
    }

    /// <summary>Offers the answers as soon as the last line is there; true from then on.</summary>
    private bool PrepareQuestion()
    {
        var isQuestion = IsAskingQuestion() && IsOnLastLine;
        answer_Yes!.SetActive(isQuestion && onYes is not null);
        answer_No!.SetActive(isQuestion && onNo is not null);
        questionDelay = isQuestion ? questionDelay - Tick.Time : QUESTION_DELAY;
        return isQuestion;
    }

    /// <summary>A press that highlights an answer is spent: however long the frame, it doesn't confirm it as well.</summary>
    private void ReadAnswer(ref bool select)
    {
        if (!IsAskingQuestion() || !IsOnLastLine)
            return;
        if (MobileMaster.IsFingerUsed)
        {
            // Who slides off an answer before lifting has thought better of it, and who went on to the question hasn't answered it.
            isFingerDown |= select;
            select = isFingerDown && Controls.IsChoosing(playerIndex);
        }
        var goesBack = Controls.ActionButton_PressedGet(player, Controls.InputAction.menuBack);
        if (!VirtualCursors.IsCursorVisible(player))
        {
            ReadKeys(ref select, goesBack);
        }
        else if (goesBack && !isNoFinal)
        {
            // Whoever points answers with one press, on a key too.
            (questionAnswer, select) = (QuestionAnswer.no, true);
        }
        else
        {
            var point = VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(player, canvasScaler!.ReferenceSize);
            questionAnswer = answerPromptsPlayer_Yes!.GameObject.Rect.IsUnder(point) ? QuestionAnswer.yes
                : answerPromptsPlayer_No!.GameObject.Rect.IsUnder(point) ? QuestionAnswer.no
                : QuestionAnswer.undefined;
        }
        if (questionAnswer == questionAnswerOld)
            return;
        questionAnswerOld = questionAnswer;
        if (questionAnswer != QuestionAnswer.undefined)
            PlaySound("SoundMenuSelectionChange");
        LightAnswers();
    }

    private void ReadKeys(ref bool select, bool goesBack)
    {
        var axis = Controls.ActionAxisPair_GetValue(player, Controls.InputAction.menuMoveRight, Controls.InputAction.menuMoveLeft);
        if (axis < -AxisThreshold)
            questionAnswer = QuestionAnswer.yes;
        else if (axis > AxisThreshold)
            questionAnswer = QuestionAnswer.no;
        else if (questionAnswer == QuestionAnswer.undefined && select)
            (questionAnswer, allDialoguesInputDelay, select) = (QuestionAnswer.yes, DelayAfterHighlight, false);
        else if (goesBack && questionAnswer != QuestionAnswer.no)
            (questionAnswer, allDialoguesInputDelay) = (QuestionAnswer.no, DelayAfterHighlight);
        else
            select |= goesBack && !isNoFinal;
    }

    private void ResetAnswer()
    {
        questionAnswer = questionAnswerOld = QuestionAnswer.undefined;
        isFingerDown = false;
        LightAnswers();
    }

    private void LightAnswers()
    {
        answerLamp_Yes!.Opacity = questionAnswer == QuestionAnswer.yes ? SELECTED_ALPHA : UNSELECTED_ALPHA;
        answerLamp_No!.Opacity = questionAnswer == QuestionAnswer.no ? SELECTED_ALPHA : UNSELECTED_ALPHA;
    }

    private Vector2 BetweenAnswers()
    {
        var (yes, no) = (answerPromptsPlayer_Yes!.GameObject.Rect, answerPromptsPlayer_No!.GameObject.Rect);
        return new Vector2(0.5f) + (yes.AnchoredPosition + no.AnchoredPosition) / 2 / canvasScaler!.ReferenceSize;
    }
}
