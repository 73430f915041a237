/*
 * Flies the debug camera through a room of a headless game: along a timed track, freely by keys,
 * and on a track without points. Each test sets the camera's fields first and the mode after them,
 * then lets game time pass and looks at where the camera is.
 */
using Mode = Quarnvale.CameraDebug.Mode;

namespace Quarnvale.Tests;

public sealed class CameraDebugTests
{
    /// <summary>
    /// Looked up at each use, since each test starts its own game; null until that has happened.
    /// </summary>
    private static CameraDebug Camera => CameraDebug.instance!;

    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 1.5)]
    public void A_track_is_followed_at_the_chosen_speed_and_ends_in_free_flight(float speed, float seconds)
    {
        using var game = HeadlessGame.Start().InRoom();
        Assert.False(CameraDebug.IsEnabled());
        Camera.speedMultiplier = speed;
        // The fourth number is the time in seconds on the track: 3 units in 3 seconds, or in 1.5
        // at double speed.
        Camera.positionsAndTime_1 = [new(0, 5, 0, 0), new(0, 5, 3, 3)];
        // Angles go the short way, and rest where they end while the rest of the way is made.
        Camera.rotationsAndTime_1 = [new(0, 350, 0, 0), new(0, 10, 0, 1.5f)];
        CameraDebug.SetMode(Mode.track1);
        game.Run(seconds / 4);
        Assert.Equal(0.75f, Camera.Transform.Position.Z, 0.1f);
        // A quarter of the way is 0.75 on the track, half of the turn's 1.5: from 350 to 10 that
        // is 360. The long way round would give 180.
        Assert.Equal(360, Camera.Transform.EulerAngles.Y, 2f);
        game.Run(seconds * 3 / 4 - 0.1);
        Assert.Equal(Mode.track1, Camera.mode);
        game.Run(seconds: 0.2);
        Assert.Equal(Mode.free, Camera.mode);
        Assert.Equal(new(0, 5, 3), Camera.Transform.Position);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void It_flies_where_it_looks_twice_as_fast_with_Shift_while_the_player_stands()
    {
        using var game = HeadlessGame.Start().InRoom();
        var player = PlayerScript.instanceP1!.Transform.Position;
        CameraDebug.SetMode(Mode.free);
        Camera.freePosition = new(0, 6, 0);
        Camera.freeRotation = new(0, 90, 0);
        game.Input.Hold(Controls.KeyboardElement.W);
        game.Run(seconds: 1);
        Assert.Equal(4, Camera.Transform.Position.X, 0.01f);
        game.Input.Hold(Controls.KeyboardElement.LeftShift);
        game.Run(seconds: 1);
        // 4 units in the first second and 8 in this one, along X because the camera looks 90
        // degrees to the side.
        Assert.Equal(12, Camera.Transform.Position.X, 0.01f);
        game.Input.Release(Controls.KeyboardElement.W);
        game.Input.Hold(Controls.KeyboardElement.Q);
        game.Input.Hold(Controls.KeyboardElement.E);
        game.Run(seconds: 1);
        // Q and E held together cancel out, so the height stays 6.
        Assert.Equal(6, Camera.Transform.Position.Y, 0.01f);
        Assert.Equal(player, PlayerScript.instanceP1.Transform.Position);

        CameraDebug.Close();
        game.Run(seconds: 3);
        Assert.Equal(RoomPlan.EyeHeight, Camera.Transform.Position.Y, 0.1f);
        Assert.True(Math.Abs(Camera.Transform.Position.X) < 1);
    }

    [Fact]
    public void A_track_without_points_is_reported_and_left()
    {
        using var game = HeadlessGame.Start().InRoom();
        (Camera.positionsAndTime_3, Camera.rotationsAndTime_3) = ([], [new(0, 0, 0, 0)]);
        CameraDebug.SetMode(Mode.track3);
        game.Step();
        Assert.Equal(Mode.free, Camera.mode);
        Assert.Equal("CameraDebug.UpdateTrack() - no positions or no rotations for mode: track3", Assert.Single(game.Errors));
    }
}
