using static Quarnvale.GameplayMaster;

namespace Quarnvale.Tests;

public sealed class EndingTests
{
    [Fact]
    public void Who_leaves_through_the_door_walks_outside_until_the_credits_and_begins_again()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        var run = SimplePlayer.Controller;
        var fog = Fog.End;
        SetGamePhase(GamePhase.endingWithoutDeath);
        game.RunUntilRead(static () => EndingFreeRoaming);
        Assert.True(Fog.End > fog);
        Assert.Equal((1, 1, 0, true), (Data.game!.doorOpenedCounter, Data.game.badEndingCounter, Data.game.goodEndingCounter, Data.game.bookedBadEndingDialogue));
        Assert.True(Data.game.GameplayDataIsEmpty());
        Assert.True(CanInputSeed());

        game.Run(seconds: 2);
        Assert.Same(run, GameplayMaster.instance);
        EndingGotoCredits_FlagSet();
        game.FallIntoNextRun();
        Assert.Equal(fog, Fog.End);
        Assert.Equal((0, 2), (Data.game.deathsDone, Data.game.runsDone));
        Assert.Empty(game.Errors);
    }
}
