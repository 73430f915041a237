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

    /// <summary>The pause menu hangs on it, drawn by a camera of its own: its letters stay sharp where the room's pixels are large.</summary>
    private static GameObject Camera()
    {
        var camera = CameraControllerBuilder.Camera(Fog.Color);
        camera.Add(CameraDebugBuilder.Build());
        var menus = new GameObject("Menu Camera") { Layer = Layers.CAMERA_UI_1 };
        var near = menus.Add(new Camera { Enabled = false, Depth = 1, ClearsColor = false, CullingMask = 1u << Layers.CAMERA_UI_1, Far = 1 });
        menus.Add(new CameraUi { roomCamera = camera.Get<Camera>() });
        camera.Transform.Hang(menus).Hang(MainMenuBuilder.Build(near));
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
