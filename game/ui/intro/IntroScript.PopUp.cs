/*
 * Shows a title and a text in one box and waits until the player has dealt with it. Tell and
 * AskAbout translate the texts and wrap PopUpShow, which waits for a press or, for a question,
 * runs Ask. Ask reads finger, cursor or stick in each frame and leaves the result in
 * popupQuestionAnswer, where callers find it after the wait. Labels and answer are shared, so
 * boxes must follow one another, and an answer holds only until the next box opens.
 */
using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <remarks>One box for every message and every question.</remarks>
public sealed partial class IntroScript
{
    /// <summary>
    /// The box is already visible for this long, without prompt or answers, before it reads a
    /// press.
    /// </summary>
    private const float InputDelay = 0.5f;
    private const float EndDelay = 1;

    /// <summary>How long a question takes no answer.</summary>
    private const float IgnoreTime = 0.15f;

    /// <summary>Beyond it a stick points to one side.</summary>
    private const float SideThreshold = 0.35f;

    /// <summary>
    /// Unanswered also serves as the highlight when neither answer is chosen.
    /// </summary>
    private const int Unanswered = -1, Yes = 0, No = 1;

    // Set by the scene. The answers hang in the middle of the screen.
    public GameObject? popUpHolder;
    public Label? popupTitle, popupDescr, popupPrompt;
    public Label? popupAnswerPrompt_Yes, popupAnswerPrompt_No;

    /// <summary>-1: none yet; 0: yes; 1: no.</summary>
    private int popupQuestionAnswer = Unanswered;

    /// <summary>To be waited for: a message that the player puts away, or a question.</summary>
    public IEnumerator<Wait> PopUpShow(
        string title, string description, float inputDelay, float endDelay, bool isQuestion, System.Action? onYes, System.Action? onNo)
    {
        // An answer left from the last question would end Ask before its first frame.
        popupQuestionAnswer = Unanswered;
        popupPrompt!.Enabled = popupAnswerPrompt_Yes!.Enabled = popupAnswerPrompt_No!.Enabled = false;
        RenderingMaster.RenderingRefresh(false);
        popUpHolder!.SetActive(true);
        Sound.Play_Unpausable("SoundMenuPopUp");
        (popupTitle!.Text, popupDescr!.Text) = (title, description);
        yield return Wait.Seconds(inputDelay);

        if (isQuestion)
        {
            // Ask returns only with Yes or No, so whatever isn't Yes below is No. The callback
            // runs while the box is still open.
            yield return Wait.For(Ask());
            (popupQuestionAnswer == Yes ? onYes : onNo)?.Invoke();
            Sound.Play("SoundMenuSelect");
        }
        else
        {
            popupPrompt.Enabled = true;
            while (!Controls.IsPressed(Controls.InputAction.menuSelect))
                yield return Wait.NextFrame;
            Sound.Play_Unpausable("SoundMenuSelect");
        }
        popUpHolder.SetActive(false);
        if (endDelay > 0)
            yield return Wait.Seconds(endDelay);
    }

    private Wait Tell(string titleKey, string descriptionKey) =>
        Wait.For(PopUpShow(Translation.Get(titleKey), Translation.Get(descriptionKey), InputDelay, EndDelay, isQuestion: false, null, null));

    /// <summary>The answer is in <see cref="popupQuestionAnswer"/> afterwards.</summary>
    private Wait AskAbout(string titleKey, string descriptionKey, System.Action? onNo = null) =>
        Wait.For(PopUpShow(Translation.Get(titleKey), Translation.Get(descriptionKey), InputDelay, EndDelay, isQuestion: true, null, onNo));

    private IEnumerator<Wait> Ask()
    {
        popupAnswerPrompt_Yes!.Enabled = popupAnswerPrompt_No!.Enabled = true;
        popupAnswerPrompt_Yes.Color = popupAnswerPrompt_No.Color = Color.Grey;
        // Remembered, because a question needs the cursor but what comes after may not; put back
        // at the end.
        var wantedCursor = VirtualCursors.CursorDesiredVisibilityGet(PLAYER_INDEX);
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, true);

        var highlighted = Unanswered;
        for (var ignoreTimer = IgnoreTime; popupQuestionAnswer == Unanswered;)
        {
            // Read before the time is taken off, so the first frame is ignored at any frame rate.
            // With frames of 0.1 s the timer reads 0.15, 0.05, -0.05, and the third frame is the
            // first that counts. Highlighting works all the while.
            var isIgnored = ignoreTimer > 0;
            ignoreTimer -= Tick.Time;
            var before = highlighted;
            var isTouched = MobileMaster.IsFingerUsed;
            // A finger answers when it lifts, so it can still slide to the other answer;
            // everything else answers on the press.
            var isTriggered = isTouched ? Controls.ActionButton_ReleasedGet(PLAYER_INDEX, Action.menuSelect) : Controls.IsPressed(Controls.InputAction.menuSelect);
            if (isTouched || VirtualCursors.IsCursorVisible(PLAYER_INDEX))
                highlighted = AnswerAt(isTouched ? MobileMaster.instance!.GetTouchPositionOnResolution(canvas!.ReferenceSize) : CursorPosition());
            else
                isIgnored |= StepAnswer(ref highlighted, isTriggered);
            if (highlighted != before)
                Highlight(highlighted);
            // A press beside both answers stores Unanswered again, and the question stays open.
            if (isTriggered && !isIgnored)
                popupQuestionAnswer = highlighted;
            if (popupQuestionAnswer == Unanswered)
                yield return Wait.NextFrame;
        }
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, wantedCursor);
    }

    /// <summary>
    /// Measured from the middle of the screen in reference units, as the labels are placed.
    /// ChooseLanguage uses it too.
    /// </summary>
    private Vector2 CursorPosition() => VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(PLAYER_INDEX, canvas!.ReferenceSize);

    private int AnswerAt(Vector2 pointer) =>
        IsInside(popupAnswerPrompt_Yes!, pointer) ? Yes : IsInside(popupAnswerPrompt_No!, pointer) ? No : Unanswered;

    /// <summary>
    /// Compares the label's own position with the pointer, which works only while its holder is
    /// centred on the screen. An answer at x 150 and 200 wide takes 50 to 250, without the edges.
    /// </summary>
    private static bool IsInside(Label text, Vector2 pointer)
    {
        var (place, size) = (text.GameObject.Rect.AnchoredPosition, text.GameObject.Rect.Size);
        return Math.Abs(pointer.X - place.X) < size.X / 2 && Math.Abs(pointer.Y - place.Y) < size.Y / 2;
    }

    /// <returns>Whether the player only found the answers: then his press doesn't answer yet.</returns>
    private static bool StepAnswer(ref int highlighted, bool isTriggered)
    {
        var axis = Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft);
        if (highlighted != Unanswered)
        {
            // Left is negative: -0.5 gives Yes, 0.5 gives No, and 0.2 keeps what was highlighted.
            highlighted = axis < -SideThreshold ? Yes : axis > SideThreshold ? No : highlighted;
            return false;
        }
        if (!isTriggered && Math.Abs(axis) <= SideThreshold)
            return false;
        // The first push finds Yes, even one to the right. Returning true makes Ask ignore a press
        // in this same frame.
        highlighted = Yes;
        return true;
    }

    private void Highlight(int answer)
    {
        popupAnswerPrompt_Yes!.Color = answer == Yes ? Color.White : Color.Grey;
        popupAnswerPrompt_No!.Color = answer == No ? Color.White : Color.Grey;
        // Silent when the pointer leaves both answers.
        if (answer != Unanswered)
            Sound.Play("SoundMenuSelectionChange");
    }
}
