namespace Quarnvale;

/// <summary>The sealed room.</summary>
public static class GameScene
{
    public static readonly Scene Scene = new((int)Level.SceneIndex.Game, "03GameScene", Build, Prepare);

    /// <summary>What is made of them ahead of time in one frame of the loading screen.</summary>
    private const int PiecesInFrame = 3;

    /// <summary>What is slow and shares nothing with the game that runs meanwhile.</summary>
    private static readonly Lazy<Task> Content = new(static () => Task.WhenAll(
        FrameTasks.Work(static () => EarlyCompiler.Compile(typeof(GameScene).Assembly, typeof(Scene).Assembly)),
        FrameTasks.Work(CharmModels.MakeAll),
        FrameTasks.Work(static () => _ = Textures.Magazine)));

    /// <summary>All of this lasts as long as the process.</summary>
    private static bool isPrepared;

    /// <summary>Called as soon as the player has something else to look at.</summary>
    public static void PrepareInBackground()
    {
        if (FrameTasks.UsesThreads)
            _ = Content.Value;
    }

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

    /// <summary>
    /// Builds everything once for nothing, so that its models and pictures are there when the room is built in earnest. Builders
    /// share much and run only here, in the frame loop. Where nobody watches it would save nothing.
    /// </summary>
    private static async Task Prepare()
    {
        if (isPrepared || !FrameTasks.UsesThreads)
            return;
        isPrepared = true;
        await Content.Value;
        var things = new List<Task<GameObject>>();
        foreach (var build in RoomScenery.Pieces)
        {
            if (things.Count % PiecesInFrame == 0)
                await FrameTasks.NextFrame();
            things.Add(ModelParts.TogetherInBackground(build));
        }
        foreach (var thing in await Task.WhenAll(things))
            Upcoming.Add(thing);
        for (var i = 0; i < GameInterface.Pieces.Count; i++)
        {
            if (i % PiecesInFrame == 0)
                await FrameTasks.NextFrame();
            Upcoming.Add(GameInterface.Pieces[i]());
        }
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
