/*
 * Drives the dialogue box with keys, mouse and stick and checks which line it shows, when it
 * closes and which answer it reports. The handlers that the tests pass to a question write "yes"
 * or "no" into the shared list of answers, so an empty list means that nothing was answered. Ask
 * puts up a question that is ready for an answer, PressKey gives one key one frame, and Click
 * points before it presses. Lines need time to be written out, which is why most presses follow a
 * Run of three seconds.
 */
namespace Quarnvale.Tests;

public sealed class DialogueTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new object of this class for each test, so game and answers are
    /// never shared between tests. Dispose ends the game.
    /// </summary>
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 1 }).InRoom();
    private readonly List<string> answers = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_first_press_completes_a_line_and_the_next_one_goes_on()
    {
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        // With true the line is put behind the one already there; with false it would take its
        // place.
        DialogueScript.SetDialogue(true, "DIALOGUE_INTRO_1");
        game.Run(seconds: 0.2);
        // After 0.2 seconds the line is still being written, so this press only completes it.
        PressKey();
        Assert.True(DialogueScript.instance!.linePlayer!.AllLettersShown);
        // While the delay lasts, a press is lost: the index stays 0 until the half second is over.
        DialogueScript.SetDialogueInputDelay(0.5f);
        PressKey();
        Assert.Equal(0, DialogueScript.GetDialogueIndex());
        game.Run(seconds: 0.5);
        PressKey();
        Assert.Equal(1, DialogueScript.GetDialogueIndex());
        game.Run(seconds: 3);
        PressKey();
        Assert.False(DialogueScript.IsEnabled());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_line_that_waits_shows_the_button_that_goes_on()
    {
        // Two lines, of which only the last is the question. The first one waits for a press like
        // any other.
        DialogueScript.SetQuestionDialogue(false, null, () => answers.Add("no"), "DIALOGUE_INTRO_0", "DIALOGUE_INTRO_1");
        var prompt = DialogueScript.instance!.goOnPrompt!;
        game.Run(seconds: 0.2);
        Assert.False(prompt.GameObject.ActiveSelf);
        Assert.True(ShowsWithinASecond());
        Assert.NotEmpty(prompt.Text);
        PressKey();
        game.Run(seconds: 3);
        // A question has its answers.
        Assert.False(ShowsWithinASecond());

        bool ShowsWithinASecond()
        {
            // Looks from two seconds on, for up to 60 more frames, and stops at the first one with
            // the prompt. False therefore means that it was absent all that time.
            game.Run(seconds: 2);
            for (var i = 0; i < 60 && !prompt.GameObject.ActiveSelf; i++)
                game.Step();
            return prompt.GameObject.ActiveSelf;
        }
    }

    [Fact]
    public void The_press_that_ends_a_dialogue_is_meant_for_nothing_else()
    {
        var enabledBehind = false;
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        // Opens the next dialogue in the very press that closes this one. Its line must still be
        // incomplete afterwards, or that press would have counted twice.
        DialogueScript.instance!.onDialogueClose += () => DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_1");
        game.Run(seconds: 3);
        PressKey();
        Assert.True(DialogueScript.IsEnabled());
        Assert.False(DialogueScript.instance.linePlayer!.AllLettersShown);

        game.Run(seconds: 3);
        DialogueScript.instance.StartRoutine(Behind());
        PressKey();
        // The routine saw the press while the box still counted as open; only after the step is it
        // closed. Code that asks IsEnabled before it takes a press thus leaves this one alone.
        Assert.True(enabledBehind);
        Assert.False(DialogueScript.IsEnabled());

        // What runs after the box in the same frame, and would still see the press.
        IEnumerator<Wait> Behind()
        {
            while (!Controls.ActionButton_PressedGet(0, Controls.InputAction.menuSelect))
                yield return Wait.NextFrame;
            enabledBehind = DialogueScript.IsEnabled();
        }
    }

    [Theory]
    [InlineData(true, "yes")]
    [InlineData(false, "no")]
    public void Keys_highlight_an_answer_and_then_confirm_it(bool wantsYes, string answer)
    {
        Ask();
        // Space picks yes and Escape picks no, but the first press only highlights, so nothing is
        // answered yet.
        PressKey(wantsYes ? Controls.KeyboardElement.Space : Controls.KeyboardElement.Esc);
        Assert.Empty(answers);
        game.Run(seconds: 0.2);
        PressKey();
        Assert.Equal([answer], answers);
        Assert.False(DialogueScript.IsEnabled());
    }

    /// <summary>
    /// With the cursor on an answer one Escape is enough. Without it, the first highlights no and
    /// the second confirms it.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void Escape_says_no(bool isPointing, int presses)
    {
        Ask();
        // Points at yes on purpose: Escape must say no all the same.
        if (isPointing)
            game.PointAt(Sight.OnCanvas(DialogueScript.instance!.answerPromptsPlayer_Yes!.GameObject.Rect.AnchoredPosition));
        for (var i = 0; i < presses; i++)
        {
            Assert.Empty(answers);
            PressKey(Controls.KeyboardElement.Esc);
            game.Run(seconds: 0.2);
        }
        Assert.Equal(["no"], answers);
        // The Escape that answers mustn't open the menu as well.
        Assert.False(MainMenuScript.IsEnabled());
    }

    [Fact]
    public void One_press_never_answers_a_question_however_slow_the_game_is()
    {
        DialogueScript.SetQuestionDialogue(false, () => answers.Add("yes"), () => answers.Add("no"), "DIALOGUE_INTRO_0", "DIALOGUE_TUTORIAL_QUESTION_0");
        game.Run(seconds: 3);
        PressKey();
        Assert.Equal(1, DialogueScript.GetDialogueIndex());
        game.Run(seconds: 3);
        game.Input.Press(Controls.KeyboardElement.Space);
        // A single frame of 0.3 seconds. The press may highlight in it, but however much time
        // passes, the same press mustn't confirm too.
        Game.Step(0.3);
        Assert.Empty(answers);
        game.Step();
        PressKey();
        Assert.Equal(["yes"], answers);
    }

    [Theory]
    [InlineData(-1, "yes")]
    [InlineData(1, "no")]
    public void A_stick_picks_an_answer_and_a_button_confirms_it(float stick, string answer)
    {
        Ask();
        game.Input.Move(Controls.JoystickElement.LeftStickX, stick);
        game.Step();
        // The stick goes back to the middle before the button is pressed, so the answer has to
        // stay picked without it.
        game.Input.Move(Controls.JoystickElement.LeftStickX, 0);
        game.Step();
        game.Input.Press(Controls.JoystickElement.ButtonDown);
        game.Run(seconds: 0.1);
        Assert.Equal([answer], answers);
    }

    [Fact]
    public void Who_looked_round_finds_the_cursor_by_the_answers()
    {
        // Pushes the mouse far into a corner before the question comes up. A small move of 60 to
        // the left must then be enough to stand on yes, wherever the mouse was before.
        game.Input.MoveBy(new(5000, -5000));
        game.Step();
        Ask();
        game.Input.MoveBy(new(-60, 0));
        game.Step();
        Assert.True(VirtualCursors.IsCursorVisible(0));
        game.Press(Controls.MouseElement.LeftButton);
        Assert.Equal(["yes"], answers);
    }

    /// <summary>Else an arrow would stand beside the cross from then on.</summary>
    [Fact]
    public void After_a_long_question_the_cursor_is_hidden_again()
    {
        // Starts from a hidden cursor, so that the last check can tell whether closing brings back
        // the state from before the question.
        VirtualCursors.CursorDesiredVisibilitySet(0, false);
        DialogueScript.SetQuestionDialogue(false, () => answers.Add("yes"), null, "DIALOGUE_INTRO_0", "DIALOGUE_TUTORIAL_QUESTION_0");
        Assert.True(VirtualCursors.CursorDesiredVisibilityGet(0));
        game.Run(seconds: 3);
        PressKey();
        game.Run(seconds: 3);
        DialogueScript.Close();
        Assert.False(VirtualCursors.CursorDesiredVisibilityGet(0));
    }

    [Fact]
    public void A_click_counts_only_on_an_answer()
    {
        Ask();
        // The middle of the canvas, where neither answer is.
        Click(Vector2.Zero);
        Assert.True(DialogueScript.IsAskingQuestion());
        Click(DialogueScript.instance!.answerPromptsPlayer_No!.GameObject.Rect.AnchoredPosition);
        Assert.Equal(["no"], answers);
    }

    [Fact]
    public void A_dialogue_that_replaces_a_question_is_no_answer_to_it()
    {
        Ask();
        // Adding a line behind a question is refused with one error, and the question stays.
        // Replacing it below is allowed, and from then on no press reaches its handlers.
        DialogueScript.SetDialogue(true, "DIALOGUE_INTRO_1");
        Assert.Single(game.Errors);
        Assert.True(DialogueScript.IsAskingQuestion());
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_1");
        Assert.False(DialogueScript.IsAskingQuestion());
        game.Run(seconds: 3);
        PressKey();
        PressKey();
        Assert.Empty(answers);
        Assert.False(DialogueScript.IsEnabled());
    }

    [Fact]
    public void Dialogues_can_go_on_by_themselves()
    {
        var lines = 0;
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0", "DIALOGUE_INTRO_1", "DIALOGUE_INTRO_ALT_0");
        DialogueScript.instance!.onDialogueNext += () => lines++;
        // One second a line: after 2.5 seconds two lines have been passed, and after 3.5 the third
        // has closed the box.
        DialogueScript.SetAutoProgress(1);
        game.Run(seconds: 2.5);
        Assert.Equal(2, lines);
        game.Run(seconds: 1);
        Assert.False(DialogueScript.IsEnabled());

        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        DialogueScript.SetAutoClose(0);
        game.Step();
        Assert.False(DialogueScript.IsEnabled());
    }

    /// <summary>Nothing is left of a tag, and the text needn't be made smaller.</summary>
    [Fact]
    public void Every_line_fits_the_box()
    {
        // Any dialogue will do here. It only opens the box, so that texts are measured in the real
        // label.
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        var label = DialogueScript.instance!.linePlayer!.GameObject.Get<Label>()!;
        foreach (var (key, text) in TextCatalogue.Texts("English"))
        {
            // Keys with either spelling of the prefix are checked, so both have to stay.
            if (!key.StartsWith("DIALOGUE_", StringComparison.Ordinal) && !key.StartsWith("DIALUGUE_", StringComparison.Ordinal))
                continue;
            label.Text = Strings.Sanitize(Strings.SantizationKind.ui, text);
            Assert.False(label.Text.Contains('['), label.Text);
            // The label shrinks its letters when a text is too long; at full size the text fits.
            Assert.True(label.RenderedFontSize == label.MaxFontSize, key);
        }
    }

    private void Ask()
    {
        DialogueScript.SetQuestionDialogue(false, () => answers.Add("yes"), () => answers.Add("no"), "DIALOGUE_TUTORIAL_QUESTION_0");
        // Long enough for the question to be written out, so that the next press is about the
        // answers and not the line.
        game.Run(seconds: 3);
    }

    private void PressKey(Controls.KeyboardElement key = Controls.KeyboardElement.Space)
    {
        game.Input.Press(key);
        game.Step();
    }

    /// <param name="place">From the middle of the canvas.</param>
    private void Click(Vector2 place)
    {
        game.PointAt(Sight.OnCanvas(place));
        game.Press(Controls.MouseElement.LeftButton);
    }
}
