/*
 * Builds the opening scene and uses its time to get the room's slow content ready.
 */
namespace Quarnvale;

/// <summary>Language, warnings and logos, before the room.</summary>
public static class IntroScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Intro, "01IntroScene", Build);

    private static IEnumerable<GameObject> Build()
    {
        // Returns without waiting; where there are no threads it does nothing.
        GameScene.PrepareInBackground();
        return [new("SceneMaster", new SceneMaster()), CameraControllerBuilder.Camera(Color.Black), InterfaceCamera.Build(Backdrop.Build, IntroBuilder.Build)];
    }
}
