/*
 * Lists the objects of the loading scene: registries, the lasting root, a scene master told that
 * it is loading, a black camera and the interface. The interface gets builders rather than
 * finished objects, and the first of them depends on the scene that was left. Platform masters,
 * controls and screen output belong to the root, so they outlive the scene.
 */
namespace Quarnvale;

/// <summary>Where the game starts, and what shows while another scene is made.</summary>
public static class LoadingScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Loading, "00LoadingScene", Build);

    /// <summary>
    /// Worked out at each use and not stored, because the loading scene is built again later on and
    /// has to look at the scene left just then.
    /// </summary>
    private static bool ComesFromRoom => Level.PreviousSceneIndex == Level.SceneIndex.Game;

    private static IEnumerable<GameObject> Build() =>
    [
        AssetRegistries.Shared(),
        Root(),
        new("SceneMaster", new SceneMaster { isLoadingScene = true }),
        CameraControllerBuilder.Camera(Color.Black),
        InterfaceCamera.Build(ComesFromRoom ? Backdrop.BuildAfterFall : Backdrop.Build, InitializationScreenBuilder.Build, LoadingScreenNotificationsBuilder.Build, IsModdedScreenBuilder.Build),
    ];

    /// <summary>Survives every change of scenes; the copy that comes with each later loading scene removes itself.</summary>
    private static GameObject Root()
    {
        var root = new GameObject("Master") { SurvivesScenes = true };
        root.Add(new Master { SPLIT_SCREEN_ALLOW = false, _isDebugBuild = Game.IsForDevelopers, AD_OVERRIDE_MOBILE = false });
        root.Add<PlatformMaster>();
        root.Add<PlatformDataMaster>();
        root.Add<Controls>();
        root.Transform
            .Hang(ColorTable.Build()).Hang(FontPairs.Build())
            .Hang(ScreenOutput.Build()).Hang(VirtualCursorsBuilder.Build()).Hang(PromptsMasterBuilder.Build())
            .Hang(ConsolePromptBuilder.Build());
        if (Game.IsPhone)
            root.Transform.Hang(MobileMasterBuilder.Build());
        return root;
    }
}
