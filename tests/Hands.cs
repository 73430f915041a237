namespace Quarnvale.Tests;

/// <summary>What a player does with one movement of the hand, and the moment that it takes.</summary>
internal static class Hands
{
    private const double Moment = 0.05;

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
        var finger = game.Input.TouchDown(ScreenCoordinatesUtility.PictureToScreen(place));
        game.Run(seconds: 0.1);
        game.Input.TouchUp(finger);
        game.Run(seconds: 0.1);
    }

    /// <summary>Pushes the game's own pointer to a part of the picture, from (0, 0) to (1, 1), however fast it moves.</summary>
    public static void PointAt(this HeadlessGame game, Vector2 place)
    {
        var goal = ScreenCoordinatesUtility.PictureToScreen(place);
        var missing = Vector2.One;
        for (var i = 0; i < 200 && missing.Length() > 0.5f; i++)
        {
            missing = goal - VirtualCursors.CursorPositionScreenGet(0);
            game.Input.MoveBy(missing);
            game.Step();
        }
    }
}
