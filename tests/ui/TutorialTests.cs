/*
 * Plays the tutorial from start to end with repeated presses of Space and compares the order of
 * the camera's positions with the expected tour.
 */
using static Quarnvale.CameraController.PositionKind;

namespace Quarnvale.Tests;

public sealed class TutorialTests
{
    [Fact]
    public void The_tour_looks_at_each_machine_and_ends_with_its_last_line_open()
    {
        using var game = HeadlessGame.Start(new() { Seed = 1 });
        List<CameraController.PositionKind> seen = [CameraController.GetPositionKind()];
        TutorialScript.StartTutorial();
        // The bound stops a tutorial that hangs, and the assertion after the loop then fails.
        for (var i = 0; i < 2000 && TutorialScript.IsEnabled(); i++)
        {
            if (i % 10 == 0)
                game.Input.Press(Controls.KeyboardElement.Space);
            game.Step();
            // Stores changes only, so a position held for many steps counts once.
            if (CameraController.GetPositionKind() is var kind && kind != seen[^1])
                seen.Add(kind);
        }
        Assert.False(TutorialScript.IsEnabled());
        Assert.Equal([Free, ATM, ThriskTicketsMachine, Slot_Fixed, Store, Free], seen);
        Assert.True(DialogueScript.IsEnabled());
        Assert.Empty(game.Errors);
    }
}
