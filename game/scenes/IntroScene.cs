namespace Quarnvale;

/// <summary>Language, warnings and logos, before the room.</summary>
public static class IntroScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Intro, "01IntroScene", Build);

    private static IEnumerable<GameObject> Build() => [Hub(), RoomCamera.Camera(Color.Black), InterfaceCamera.Build(), Screen()];

    private static GameObject Hub()
    {
        var hub = new GameObject("SceneMaster");
        hub.Add<SceneMaster>();
        return hub;
    }

    private static GameObject Screen()
    {
        var screen = new GameObject("Intro");
        screen.Add<GameOpener>();
        return screen;
    }

    /// <summary>Goes on to the room at once.</summary>
    private sealed class GameOpener : Component
    {
        protected override void Start() => Level.GoTo(Level.SceneIndex.Game);
    }
}
