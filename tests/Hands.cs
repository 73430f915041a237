namespace Quarnvale.Tests;

/// <summary>What a player does with one movement of the hand, and the moment that it takes.</summary>
internal static class Hands
{
    private const double Moment = 0.05;

    /// <summary>In pixels, as fingers and the mouse count.</summary>
    public static Vector2 WindowSize(this HeadlessGame game) => new(game.Host.WindowWidth, game.Host.WindowHeight);

    public static void Press(this HeadlessGame game, Controls.KeyboardElement key)
    {
        game.Input.Press(key);
        game.Run(Moment);
    }

    public static void Press(this HeadlessGame game, Controls.JoystickElement button)
    {
        game.Input.Press(button);
        game.Run(Moment);
    }

    public static void Press(this HeadlessGame game, Controls.MouseElement button)
    {
        game.Input.Press(button);
        game.Run(Moment);
    }

    /// <summary>One finger, on a part of the picture from (0, 0) to (1, 1).</summary>
    public static void Tap(this HeadlessGame game, Vector2 place)
    {
        var finger = game.Input.TouchDown(place * game.WindowSize());
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
    }

    /// <summary>Pushes the game's own pointer to a part of the picture, from (0, 0) to (1, 1), however fast it moves.</summary>
    public static void PointAt(this HeadlessGame game, Vector2 place)
    {
        var window = game.WindowSize();
        var missing = Vector2.One;
        for (var i = 0; i < 200 && missing.Length() > 0.5f; i++)
        {
            missing = (place - VirtualCursors.CursorPositionNormalizedGet(0)) * window;
            game.Input.MoveBy(missing);
            game.Step();
        }
    }
}
