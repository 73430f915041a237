namespace Quarnvale;

/// <summary>Language, warnings and logos, before the room.</summary>
public static class IntroScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Intro, "01IntroScene", Build);

    private static IEnumerable<GameObject> Build() =>
        [Hub(), RoomCamera.Camera(Color.Black), InterfaceCamera.Build(Backdrop.Build, IntroScreen.Build)];

    private static GameObject Hub()
    {
        var hub = new GameObject("SceneMaster");
        hub.Add<SceneMaster>();
        return hub;
    }
}
