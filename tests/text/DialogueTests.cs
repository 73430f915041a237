/*
 * Plays dialogues and questions through the input a player has: keys, stick, mouse or mere
 * waiting. Each test has a game of its own; input is queued on it and takes effect when the game
 * steps, which PressKey and Click see to. Ask opens a question whose callbacks write into the
 * answers list, so an empty list means that nothing has been decided yet.
 */
using Quarnvale.Engine;

namespace Quarnvale.Tests;

public sealed class DialogueTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 1 }).InRoom();
    private readonly List<string> answers = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstPressCompletesALineAndTheNextOneGoesOn()
    {
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        // True adds a line to the dialogue that is open, false starts a new one.
        DialogueScript.SetDialogue(true, "DIALOGUE_INTRO_1");
        game.Run(seconds: 0.2);
        // After 0.2 seconds the line is still being written, so this press only completes it.
        PressKey();
        Assert.True(DialogueScript.instance!.linePlayer!.AllLettersShown);
        // The press that follows falls into the delay and is ignored. The same key goes on to the
        // next line half a second later.
        DialogueScript.SetDialogueInputDelay(0.5f);
        PressKey();
        Assert.Equal(0, DialogueScript.GetDialogueIndex());
        game.Run(seconds: 0.5);
        PressKey();
        Assert.Equal(1, DialogueScript.GetDialogueIndex());
        // Three seconds are enough for the line to be written out, so a single press closes the
        // box.
        game.Run(seconds: 3);
        PressKey();
        Assert.False(DialogueScript.IsEnabled());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ThePressThatEndsADialogueIsMeantForNothingElse()
    {
        var enabledBehind = false;
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        // Opens the next dialogue during the very press that closes the first. That press must not
        // complete the new line too. The handler works once, since closing the second dialogue
        // opens nothing.
        DialogueScript.instance!.onDialogueClose += () => DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_1");
        game.Run(seconds: 3);
        PressKey();
        Assert.True(DialogueScript.IsEnabled());
        Assert.False(DialogueScript.instance.linePlayer!.AllLettersShown);

        game.Run(seconds: 3);
        // Started after the box's own routine, it looks at the box in the frame of the press. The
        // box must still count as open there, or code behind it would take the press for its own.
        DialogueScript.instance.StartRoutine(Behind());
        PressKey();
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
    public void KeysHighlightAnAnswerAndThenConfirmIt(bool wantsYes, string answer)
    {
        Ask();
        // Either key only moves the highlight; the answer is given by the second press, which is
        // Space in both cases.
        PressKey(wantsYes ? Controls.KeyboardElement.Space : Controls.KeyboardElement.Esc);
        Assert.Empty(answers);
        game.Run(seconds: 0.2);
        PressKey();
        Assert.Equal([answer], answers);
        Assert.False(DialogueScript.IsEnabled());
    }

    [Theory]
    [InlineData(-1, "yes")]
    [InlineData(1, "no")]
    public void AStickPicksAnAnswerAndAButtonConfirmsIt(float stick, string answer)
    {
        Ask();
        game.Input.Move(Controls.JoystickElement.LeftStickX, stick);
        game.Step();
        // The stick goes back to the middle before the button is pressed, so the highlight has to
        // stay where it was put.
        game.Input.Move(Controls.JoystickElement.LeftStickX, 0);
        game.Step();
        game.Input.Press(Controls.JoystickElement.ButtonDown);
        game.Run(seconds: 0.1);
        Assert.Equal([answer], answers);
    }

    [Fact]
    public void AClickCountsOnlyOnAnAnswer()
    {
        Ask();
        // The middle of the canvas holds no answer, so the question stays open.
        Click(Vector2.Zero);
        Assert.True(DialogueScript.IsAskingQuestion());
        Click(DialogueScript.instance!.answerPromptsPlayer_No!.GameObject.Rect.AnchoredPosition);
        Assert.Equal(["no"], answers);
    }

    [Fact]
    public void ADialogueThatReplacesAQuestionIsNoAnswerToIt()
    {
        Ask();
        // A line can't be added to an open question: this leaves one error and the question as it
        // was. Starting a new dialogue does replace it, and neither callback runs.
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
    public void DialoguesCanGoOnByThemselves()
    {
        var lines = 0;
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0", "DIALOGUE_INTRO_1", "DIALOGUE_INTRO_ALT_0");
        DialogueScript.instance!.onDialogueNext += () => lines++;
        DialogueScript.SetAutoProgress(1);
        game.Run(seconds: 2.5);
        // After 2.5 seconds at one second a line, the box has moved on twice and shows the third.
        // One second later it has closed.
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
    public void EveryLineFitsTheBox()
    {
        // Opened only to have a label laid out in the box; the loop then writes each text straight
        // into it.
        DialogueScript.SetDialogue(false, "DIALOGUE_INTRO_0");
        var label = DialogueScript.instance!.linePlayer!.GameObject.Get<Label>()!;
        foreach (var (key, text) in TextCatalogue.Texts("English"))
        {
            // Keys occur with both spellings, and lines under a prefix missing here would go
            // unchecked.
            if (!key.StartsWith("DIALOGUE_", StringComparison.Ordinal) && !key.StartsWith("DIALUGUE_", StringComparison.Ordinal))
                continue;
            // Tags are replaced first, so a bracket that is still there belongs to one that wasn't
            // understood.
            label.Text = Strings.Sanitize(Strings.SantizationKind.ui, text);
            Assert.False(label.Text.Contains('['), label.Text);
            Assert.True(label.RenderedFontSize == label.MaxFontSize, key);
        }
    }

    private void Ask()
    {
        DialogueScript.SetQuestionDialogue(false, () => answers.Add("yes"), () => answers.Add("no"), "DIALOGUE_TUTORIAL_QUESTION_0");
        game.Run(seconds: 3);
    }

    private void PressKey(Controls.KeyboardElement key = Controls.KeyboardElement.Space)
    {
        game.Input.Press(key);
        game.Step();
    }

    /// <summary>Pushes the pointer to a place, seen from the middle of the canvas, however fast it moves.</summary>
    private void Click(Vector2 place)
    {
        // Any start longer than 0.5 will do, just to enter the loop. Each round measures what is
        // missing, moves by that much and steps, which closes in on the place even if the pointer
        // covers more or less than asked. It ends after 200 rounds at the latest.
        var missing = Vector2.One;
        for (var i = 0; i < 200 && missing.Length() > 0.5f; i++)
        {
            missing = place - VirtualCursors.CursorPositionCenteredGet_ReferenceResolution(0, new(960, 540));
            game.Input.MoveBy(missing);
            game.Step();
        }
        game.Input.Press(Controls.MouseElement.LeftButton);
        game.Run(seconds: 0.1);
    }
}
