/*
 * Plays from the title to the credits with one finger, once for each value of the call counter
 * that is tried. TapUntil taps through titles, dialogues and scenes until a condition holds, Swipe
 * turns the view until IsInView finds the lock of the door, and a long touch covers the way out.
 * The key and the counter are set directly, after the room has become playable and before the door
 * is touched.
 */
using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

/// <summary>From waking up to the credits, and nothing but one finger on the screen.</summary>
public sealed class WayOutByFingerTests
{
    private static Vector2 Middle => Application.WindowSize / 2;

    /// <summary>The answer of who needs no tour.</summary>
    private static Vector2 No => ScreenCoordinatesUtility.PictureToScreen(Sight.Of(DialogueScript.instance!.answerPromptsPlayer_No!));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_finger_is_enough_to_get_out(bool isGood)
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345, Platform = PlatformMaster.PlatformKind.Android, ShowsTitle = true });
        TapUntil(game, static () => GetGamePhase() == GamePhase.preparation && !DialogueScript.IsEnabled() && DiegeticMenuController.MainMenu!.IsRunning());
        EndingTests.TakeDoorKey();
        GameplayData.Instance!._phone_SpecialCalls_Counter = isGood ? 4 : 0;

        // The door is behind whoever wakes up.
        var lockAt = DiegeticMenuController.MainMenu!.elements.Single(static thing => thing.promptGuideType == PromptGuideScript.GuideType.door_Lock).Transform;
        // Stops after 30 swipes, so a lock that never comes into view makes the test fail at a
        // later wait instead of hanging it.
        for (var swipes = 0; swipes < 30 && !IsInView(lockAt.Position); swipes++)
            Swipe(game);
        game.Tap(Sight.Of(lockAt.Position));
        TapUntil(game, static () => EndingFreeRoaming, atMostSeconds: 120);

        game.Run(seconds: 1);
        var finger = game.Input.TouchDown(Middle);
        // The finger stays down until an active way out is less than 5 units ahead of the player
        // along Z, and for one second more.
        game.RunUntil(static () => EndingAreaScript.instance!.wayOut.Any(static way => way.IsActiveAndEnabled && way.Transform.Position.Z - PlayerScript.instanceP1!.Transform.Position.Z < 5));
        game.Run(seconds: 1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 1);
        TapUntil(game, EndingCreditsScript.IsEnabled);
        Assert.Empty(game.Errors);
    }

    private static bool IsInView(Vector3 point)
    {
        var place = CameraGame.firstInstance!.myCamera!.WorldToViewport(point);
        // A point behind the camera can have a fitting X too, so Z is checked first. X keeps the
        // lock away from the sides of the view; its height is not checked.
        return place.Z > 0 && place.X is > 0.2f and < 0.8f;
    }

    private static void Swipe(HeadlessGame game)
    {
        var finger = game.Input.TouchDown(Middle);
        game.Step();
        for (var pixels = 0; pixels <= 240; pixels += 20)
        {
            game.Input.TouchMove(finger, Middle - pixels * Vector2.UnitX);
            game.Step();
        }
        // The finger rests before it lifts, and the view gets half a second to come to rest before
        // IsInView looks again.
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.5);
    }

    private static void TapUntil(HeadlessGame game, Func<bool> condition, double atMostSeconds = 60)
    {
        int? finger = null;
        var frames = 0;
        game.RunUntil(() =>
        {
            if (condition())
                return true;
            // One tap takes 20 frames. The counter has already grown when the second test reads
            // it, so the finger goes down in frame 0, lifts in frame 5 and goes down again in
            // frame 20.
            if (frames++ % 20 == 0)
            {
                finger = game.Input.TouchDown(DialogueScript.IsAskingQuestion() ? No : Middle);
            }
            else if (frames % 20 == 6 && finger is { } down)
            {
                game.Input.TouchUp(down);
                finger = null;
            }
            return false;
        }, atMostSeconds);
        // The condition can come true while the finger is down. It is lifted here so that no touch
        // is left over for the caller.
        if (finger is { } left)
            game.Input.TouchUp(left);
        game.Run(seconds: 0.2);
    }
}
