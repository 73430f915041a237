namespace Quarnvale.Tests;

public sealed class PreparedRoomTests
{
    [Fact]
    public void A_room_that_was_prepared_is_the_same_room()
    {
        Assert.Equal(Enter(isPrepared: false), Enter(isPrepared: true));

        static string Enter(bool isPrepared)
        {
            using var game = HeadlessGame.Start(new() { Seed = 4711, Scene = Level.SceneIndex.Intro });
            if (isPrepared)
            {
                FrameTasks.UsesThreads = true;
                var preparing = GameScene.Scene.Prepare!();
                while (!preparing.IsCompleted)
                    game.Step();
                Assert.Null(preparing.Exception);
                FrameTasks.UsesThreads = false;
            }
            Game.SkipIntro(Level.SceneIndex.Game, showsTitle: false);
            game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Game);
            game.Run(seconds: 3);
            Assert.Empty(game.Errors);
            var run = GameplayData.Instance!;
            run.Save_Prepare();
            return PlatformDataMaster.ToJson(run);
        }
    }

    /// <summary>Whatever is made anew for each run would never be given back.</summary>
    [Fact]
    public void Each_run_shares_the_shapes_of_the_last()
    {
        using var game = HeadlessGame.Start();
        foreach (var build in RoomScenery.Pieces)
            Assert.Equal(ShapesOf(build()), ShapesOf(build()));

        static IEnumerable<Mesh?> ShapesOf(GameObject thing) => thing.GetAllInChildren<MeshRenderer>().Select(static part => part.Mesh);
    }
}
