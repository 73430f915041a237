namespace Quarnvale;

/// <summary>The sealed room.</summary>
public static class GameScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Game, "03GameScene", Build);

    private static IEnumerable<GameObject> Build()
    {
        var interfaceCamera = GameInterface.Build();
        return
        [
            AssetRegistries.OfTheRoom(),
            new("Pool", new Pool()),
            new("SceneMaster", new SceneMaster()),
            Run(),
            new("TwitchMaster", new TwitchMaster()),
            RoomScenery.Build(),
            PlayerBuilder.Build(),
            Camera(),
            CameraControllerBuilder.Rig(),
            PowerupTriggerAnimBuilder.Build(),
            interfaceCamera,
            UIGlobalBuilder.Build(interfaceCamera),
        ];
    }

    /// <summary>The pause menu hangs on it.</summary>
    private static GameObject Camera()
    {
        var camera = CameraControllerBuilder.Camera(Fog.Color);
        camera.Add(CameraDebugBuilder.Build());
        camera.Transform.Hang(MainMenuBuilder.Build(camera.Get<Camera>()!));
        return camera;
    }

    private static GameObject Run()
    {
        var run = new GameObject("GameplayMaster");
        var embers = DeathEmbersBuilder.Build();
        run.Transform.Hang(embers);
        run.Add(new GameplayMaster { deathRoomParticles = embers });
        return run;
    }
}
