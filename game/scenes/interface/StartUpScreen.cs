namespace Quarnvale;

/// <summary>The first thing that anybody sees of the game: somebody opens a valve, and the water runs off.</summary>
public static class StartUpScreen
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Initialization Screen");
        thing.Rect.Stretch();
        thing.Transform.Hang(Backdrop.Build());
        var size = new Vector2(Textures.ValveWheel.Width, Textures.ValveWheel.Height) * InterfaceParts.PixelSize;
        var wheel = thing.Hang("Wheel", new(0.5f), new(0, 40), size)
            .Add(new Image { Sprite = new("Valve wheel", Textures.ValveWheel), IgnoresPointer = true });
        var line = thing.Hang("Line", new(0.5f), new(0, -40), new(800, 36)).Line();
        line.GameObject.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        thing.Add(new InitializationScreenScript { spinningWheel = wheel, statusText = line.GameObject.Add<LetterPlayer>() });
        return thing;
    }
}
