/*
 * Checks how many steps are still missing for an unlock, which is 0 without game data and
 * otherwise shrinks with each reported event.
 */
namespace Quarnvale.Tests;

public sealed class UnlockStepsTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_player_sees_how_much_is_missing()
    {
        Data.GameData.inst = null;
        Assert.Equal(0, Data.GameData.UnlockStepsMissing_Vorago);

        var data = Data.GameData.inst = new(0);
        data.UnlockableSteps_OnCharmDiscard(1);
        data.UnlockableSteps_OnCharmDiscard(1);
        // Two discards of one charm count towards both unlocks: 100 - 2 and 200 - 2.
        Assert.Equal(98, Data.GameData.UnlockStepsMissing_Vorago);
        Assert.Equal(198, Data.GameData.UnlockStepsMissing_DarkLotus);

        data.UnlockableSteps_OnRechargingRedButtonCharges(60);
        Assert.Equal(140, Data.GameData.UnlockStepsMissing__SuperCapacitor);
        Assert.Equal(0, Data.GameData.UnlockStepsMissing__CrankGenerator);
    }
}
