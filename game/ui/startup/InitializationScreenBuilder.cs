namespace Quarnvale;

/// <summary>The first thing that anybody sees of the game: somebody opens a valve, and the water runs off.</summary>
public static class InitializationScreenBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Initialization Screen");
        thing.Rect.Stretch();
        var size = InterfaceParts.SizeOf(Textures.ValveWheel);
        var wheel = thing.Hang("Wheel", new(0.5f), new(0, 40), size)
            .Picture(Textures.ValveWheel);
        var line = thing.Hang("Line", new(0.5f), new(0, -40), new(800, 36)).Line();
        line.GameObject.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        thing.Add(new InitializationScreenScript { spinningWheel = wheel, statusText = line.GameObject.Add<LetterPlayer>() });
        return thing;
    }
}
