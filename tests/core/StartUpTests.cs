namespace Quarnvale.Tests;

public sealed class StartUpTests
{
    [Fact]
    public void The_game_goes_from_launch_into_the_room_twice_in_one_process()
    {
        Assert.Equal(Launch(), Launch());

        static string Launch()
        {
            using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
            var scenes = "";
            Scenes.Loaded += name => scenes += $"{name} at {Clock.Frame}, ";
            game.RunUntilSkipped(() => Level.CurrentSceneIndex == Level.SceneIndex.Game);
            Assert.Empty(game.Errors);
            Assert.StartsWith("01IntroScene", scenes);
            Assert.Contains("00LoadingScene", scenes);
            return scenes;
        }
    }
}
