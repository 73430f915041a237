namespace Quarnvale.Tests;

public sealed class HeadlessGameTests
{
    [Fact]
    public void A_restart_goes_through_the_loading_scene_and_leaves_one_root()
    {
        using var game = HeadlessGame.Start();
        Assert.False(Master.instance!.EDITOR_QUICK_START);
        var scenes = new List<string>();
        Scenes.Loaded += scenes.Add;
        Level.Restart();
        Level.GoTo(Level.SceneIndex.Intro);
        Assert.Contains("Warning: Cannot start the loading of a scene as it looks like an other one is in act!", Log.LastLines);

        game.RunUntil(() => scenes.Count == 2);
        Assert.Equal(["00LoadingScene", "03GameScene"], scenes);
        Assert.Equal(Level.SceneIndex.Game, Level.PreviousSceneIndex);
        Assert.Equal(["[INDESTRUCTIBLE] AssetMaster", "Master"], World.TopLevel.Where(thing => thing.SurvivesScenes).Select(thing => thing.Name).Order());
        var root = Master.instance!.GameObject;
        Assert.Single(root.GetAllInChildren<Master>());
        Assert.Single(Enumerable.Range(0, root.Transform.ChildCount), i => root.Transform.Child(i).GameObject.Name == "audio holder");
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Texts_and_charms_find_what_was_registered_in_the_room()
    {
        using var game = HeadlessGame.Start();
        var sprite = new Sprite("Moth", new Picture("Moth", 1, 1));
        AssetMaster.AddSprite(sprite);
        AssetMaster.AddSound(new("SoundMoth", new float[10]));
        Assert.Same(sprite, TextSprites.Find("Moth"));
        Assert.True(AssetMaster.HasSound("SoundMoth"));

        Level.Restart();
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
        Assert.False(AssetMaster.HasSound("SoundMoth"));
        Assert.True(AssetMaster.HasSound("SoundMenuSelect"));
    }

    [Fact]
    public void A_failed_load_stops_no_later_one_and_a_new_scene_runs()
    {
        using var game = HeadlessGame.Start();
        Level.GoTo(99);
        game.Run(seconds: 0.5);
        Assert.Equal((Level.SceneIndex.Loading, 1), (Level.CurrentSceneIndex, game.Errors.Count));

        Tick.Paused = true;
        Level.GoTo(Level.SceneIndex.Game);
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        Assert.False(Tick.Paused);
    }

    [Fact]
    public void The_mouse_looks_round_in_the_room()
    {
        using var game = HeadlessGame.Start().InRoom();
        Assert.True(game.Host.CursorLocked);
        game.Run(seconds: 1);
        game.Input.MoveBy(new(180, 40));
        game.Run(seconds: 1);
        Assert.Equal((-5, 22.5f), (MathF.Round(CameraGame.firstInstance!.Transform.EulerAngles.X, 2), MathF.Round(CameraGame.firstInstance.Transform.EulerAngles.Y, 2)));
    }

    [Fact]
    public void The_ambience_plays_on_through_a_change_of_scenes()
    {
        const string Ambience = "SoundtrackLoopAmbience1";
        using var game = HeadlessGame.Start();
        game.Run(seconds: 1);
        var track = Music.Find(Ambience)!;
        var (playedBefore, passedBefore) = (track.myAudioSource!.Time, Tick.PassedTime);

        var scenes = new List<string>();
        Scenes.Loaded += scenes.Add;
        Level.Restart();
        game.RunUntil(() => scenes.Count == 2);
        game.Run(seconds: 1);
        Assert.Same(track, Music.Find(Ambience));
        Assert.Equal(Tick.PassedTime - passedBefore, track.myAudioSource.Time - playedBefore, 2);
    }

    [Fact]
    public void A_mouse_that_is_pushed_beside_a_gamepad_in_use_doesnt_tear_the_view_round()
    {
        using var game = HeadlessGame.Start();
        game.Run(seconds: 1);
        game.Input.Move(Controls.JoystickElement.RightStickX, 0.2f);
        game.Input.MoveBy(new(0, 300));
        game.Run(seconds: 0.1);
        Assert.InRange(CameraGame.firstInstance!.Transform.EulerAngles.X, -4, 0);
    }

    [Fact]
    public void What_never_comes_fails_with_what_the_game_was_doing()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
        Log.Message("a last word");
        var failure = Assert.Throws<TimeoutException>(() => game.RunUntil(() => false, atMostSeconds: 0.1));
        Assert.Contains("Scene: Loading, phase: ", failure.Message);
        Assert.Contains("Open: nothing", failure.Message);
        Assert.Contains("a last word", failure.Message);
    }

    [Theory]
    [InlineData(PlatformMaster.PlatformKind.Android, false, true, 1)]
    [InlineData(PlatformMaster.PlatformKind.Linux, true, false, 2)]
    [InlineData(PlatformMaster.PlatformKind.NintendoSwitch, false, false, 0)]
    public void The_platform_is_chosen_in_one_place(PlatformMaster.PlatformKind kind, bool isComputer, bool isMobile, int quality)
    {
        using var game = HeadlessGame.Start(new() { Platform = kind, Scene = Level.SceneIndex.Loading });
        Assert.Equal(kind, PlatformMaster.PlatformKindGet());
        Assert.Equal(
            (isComputer, isMobile, quality, isComputer),
            (PlatformMaster.PlatformIsComputer(), PlatformMaster.PlatformIsMobile(), PlatformMaster.QualityDefaultGet(), PlatformMaster.EscButtonCanCloseTheGame()));
    }

    [Fact]
    public void Ending_a_game_late_doesnt_disturb_the_next_one()
    {
        var first = HeadlessGame.Start();
        using var second = HeadlessGame.Start();
        first.Dispose();
        second.Run(1);
        Assert.Equal(Level.SceneIndex.Game, Level.CurrentSceneIndex);
        Assert.Empty(second.Errors);
    }

    [Fact]
    public void Its_data_folder_is_its_own_unless_one_is_named()
    {
        string own;
        using (var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading }))
        {
            own = game.DataFolder;
            Assert.Equal(own, Application.DataFolder);
            Assert.Empty(Directory.GetFileSystemEntries(own));
        }
        Assert.False(Directory.Exists(own));

        var named = Directory.CreateTempSubdirectory();
        using (HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading, DataFolder = named.FullName }))
            Assert.Equal(named.FullName, Application.DataFolder);
        Assert.True(named.Exists);
        named.Delete(recursive: true);
    }
}
