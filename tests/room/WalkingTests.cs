/*
 * Walks the player through the room of a headless game and checks body, view, step sounds and the
 * moments in which walking is barred. A direction is given by turning the camera while the forward
 * key stays held, so Walk and HomeAgain do nothing useful unless the test holds that key first.
 * Walk checks after each frame, through IsFree, that the player stands clear of walls and
 * furniture as RoomPlan lists them. Tests start from InTheRoom, which waits until the view has
 * settled.
 */
namespace Quarnvale.Tests;

public sealed class WalkingTests
{
    private const Controls.KeyboardElement Forward = Controls.KeyboardElement.W;

    private static PlayerScript Player => PlayerScript.instanceP1!;

    /// <summary>Bumps into everything, slides along it, and always finds back to the middle.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(24)]
    public void Nobody_walks_through_things_or_gets_stuck(int frameRate)
    {
        using var game = InTheRoom(frameRate);
        game.Input.Hold(Forward);
        // Covers 72 directions. Each is walked straight first and then 50 degrees to either side,
        // which makes the player slide along whatever stopped him.
        for (var way = 0; way < 360; way += 5)
        {
            foreach (var slant in (int[])[0, 50, -50])
                Walk(game, way + slant, seconds: 1.2);
            // Getting back to the middle proves that he is not wedged in, and gives the next
            // direction the same start.
            Assert.True(HomeAgain(game), $"Stuck at {Player.Transform.Position}.");
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>The body moves 50 times a second, the picture as often as it likes.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_view_glides_at_every_frame_rate(int frameRate)
    {
        using var game = InTheRoom(frameRate);
        var camera = CameraGame.firstInstance!.Transform;
        // Starts far back, as yaw 0 leads towards greater Z, and leaves free floor for the whole
        // second of walking.
        Player.Transform.SetZ(-5);
        game.Input.Hold(Forward);
        Walk(game, yaw: 0, seconds: 0.5);
        for (var i = 0; i < frameRate / 2; i++)
        {
            var before = camera.Position.Z;
            game.Step();
            // The way of one frame times the frame rate is the speed. A view tied to the body's 50
            // steps a second would jump: at 6 units a second a step is 0.12, so a frame at 144
            // would show a speed of either 0 or about 17.
            Assert.InRange((camera.Position.Z - before) * frameRate, 5.3, 6.1);
        }
    }

    [Theory]
    [InlineData(1, 6)]
    [InlineData(0.5f, 3)]
    [InlineData(0.05f, 0)]
    public void Half_a_push_walks_at_half_the_speed(float push, float speed)
    {
        using var game = InTheRoom();
        game.Input.Move(Controls.JoystickElement.LeftStickY, push);
        game.Run(seconds: 0.3);
        Assert.Equal(speed, Player.rb!.Velocity.Length(), 0.3);
        game.Input.Move(Controls.JoystickElement.LeftStickY, 0);
        game.Run(seconds: 0.1);
        Assert.Equal(0, Player.rb.Velocity.Length(), 0.01);
    }

    [Fact]
    public void Floors_and_corners_sound_their_own_way()
    {
        using var game = InTheRoom();
        var ears = CameraGame.firstInstance!.audioReverbFilter!;
        var overThePit = ears.Level;
        Assert.StartsWith("SoundStepConcrete", StepIn(-4.5f));
        var byTheToilet = ears.Level;
        Assert.DoesNotContain("Concrete", StepIn(0));
        // A set keeps equal values once, so three entries mean that the echo differs in all three
        // places. The level is read after each move, since it follows the player.
        Assert.Equal(3, new HashSet<float> { overThePit, byTheToilet, ears.Level }.Count);
        SoundFilterInfluencer.ResetReverb();
        Assert.Equal(SoundZonesBuilder.EchoOfRoom, ears.Level);

        // Puts the player down in one of two places along the same wall and lets the room notice
        // him before asking for the sound of a step.
        string StepIn(float corner)
        {
            Player.Transform.Position = new(corner, 0, -4.5f);
            game.Run(seconds: 0.1);
            return Player.GetStepSound();
        }
    }

    /// <summary>The keys that choose in a menu are those that walk.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_walks_while_choosing_or_reading(bool isMenu)
    {
        using var game = InTheRoom();
        PowerupScript.Equip(PowerupScript.Identifier.Ankh, isInitializationCall: false, putInNotBoughtListIfFull: false);
        // The charm's animation must be over before it can be told whether the menu or the
        // dialogue is what holds the player.
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        if (isMenu)
            PowerupScript.GetPowerup_Quick(PowerupScript.Identifier.Ankh)!.Inspect();
        else
            DialogueScript.SetDialogue(false, "DIALOGUE_REWARD_BOX_EMPTY");
        game.Run(seconds: 0.1);
        var place = Player.Transform.Position;
        game.Input.Hold(Forward);
        game.Run(seconds: 1);
        Assert.Equal(place, Player.Transform.Position);
        // Let go before leaving, so that the walk below starts with a fresh press.
        game.Input.Release(Forward);
        game.Press(Controls.KeyboardElement.Esc);
        game.RunUntilRead(static () => !DialogueScript.IsEnabled());
        game.Run(seconds: 1);
        game.Input.Hold(Forward);
        game.Run(seconds: 1);
        // Shows that the key does work here once nothing is open; otherwise standing still above
        // would prove nothing.
        Assert.NotEqual(place, Player.Transform.Position);
    }

    private static HeadlessGame InTheRoom(int frameRate = 60)
    {
        var game = HeadlessGame.Start(new() { FrameRate = frameRate, Seed = 1 }).InRoom();
        // The view has come down from the title.
        game.Run(seconds: 1);
        return game;
    }

    private static void Walk(HeadlessGame game, float yaw, double seconds)
    {
        for (var end = Clock.Time + seconds; Clock.Time < end;)
        {
            // Set again before each frame, so that the heading holds for the whole walk.
            CameraController.SetFreeCameraRotation(new(0, yaw, 0));
            game.Step();
            Assert.True(IsFree(Player.Transform.Position), $"Inside something at {Player.Transform.Position}.");
        }
    }

    /// <summary>
    /// Heads for the middle anew every tenth of a second, so that sliding along a thing corrects
    /// itself, and gives up after five seconds. From X 3, Z 0 the way is (-3, 0), which gives a yaw
    /// of -90 degrees.
    /// </summary>
    private static bool HomeAgain(HeadlessGame game)
    {
        for (var end = Clock.Time + 5; Clock.Time < end;)
        {
            var way = -Player.Transform.Position;
            if (way.Length() < 1)
                return true;
            Walk(game, MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, 0.1);
        }
        return false;
    }

    private static bool IsFree(Vector3 place)
    {
        // Half the body's width, less 0.06 of tolerance for slight overlap in a collision.
        const float Closest = PlayerBuilder.Width / 2 - 0.06f;
        if (Math.Max(Math.Abs(place.X), Math.Abs(place.Z)) > RoomPlan.HalfWidth - Closest || place.Y != 0)
            return false;
        foreach (var thing in RoomPlan.OnTheFloor)
        {
            // Turns the place into the thing's own frame, where its sides run along the axes
            // whatever its yaw.
            var near = Vector3.Transform(place - thing.Position, Quaternion.Inverse(Angles.ToRotation(new(0, thing.Yaw, 0))));
            // The gap to the box on each axis, zero within its extent. For a thing 2 by 1 and a
            // place at (1.3, 0.9) the gaps are 0.3 and 0.4, a distance of 0.5. Corners thus count
            // as round, and a place inside gives 0.
            var apart = new Vector2(Math.Max(0, Math.Abs(near.X) - thing.Size.X / 2), Math.Max(0, Math.Abs(near.Z) - thing.Size.Z / 2));
            if (apart.Length() < Closest)
                return false;
        }
        return true;
    }
}
