/*
 * Checks when sixes appear in a spin, how likely they are and what the coins lost to them bring
 * back. SixSixSix_GetSpinCount is the centre: it weighs the debt index, the possessed phone,
 * suppressed spins and chance, and uses these up as it goes when updateValues is true. The tests
 * therefore watch the leftover counters and the position of Rng_666 as well as the result.
 */
namespace Quarnvale.Tests;

public sealed class SixSixSixTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void No_sixes_before_the_third_deadline()
    {
        // With debt index 1, the second deadline, neither the phone nor the booked spin brings
        // sixes, and the two triggers are kept for later.
        GameplayData.Powerup_PossessedPhone_TriggersCount_Set(2);
        GameplayData.DebtIndexSet(1);
        GameplayData.SixSixSix_BookedSpinSet(3);
        Assert.Equal(0, GameplayData.SixSixSix_GetSpinCount(updateValues: true));
        Assert.Equal(2, GameplayData.Powerup_PossessedPhone_TriggersCount_Get());

        GameplayData.DebtIndexSet(2);
        Assert.Equal(-1, GameplayData.SixSixSix_BookedSpinGet());
        GameplayData.SixSixSix_SuppressedSpinsSet(3);
        // The two phone triggers give three sixes each in spite of the suppression. The third spin
        // has no trigger left and is suppressed, so no random number is drawn at all.
        Assert.Equal([3, 3, 0], Enumerable.Range(0, 3).Select(_ => GameplayData.SixSixSix_GetSpinCount(updateValues: true)));
        Assert.Equal(0, GameplayData.Powerup_PossessedPhone_TriggersCount_Get());
        Assert.Equal(0u, R.Rng_666.stateIndex);
    }

    // The first draws of this seed: 0.50, 0.15, 0.61.
    [Theory]
    [InlineData(0.015f, 0.3f, 0, 3)]
    [InlineData(0.2f, 1f, 1, 3)]
    [InlineData(0.25f, 1f, 2, 2)]
    [InlineData(0.25f, 0.3f, 0, 3)]
    [InlineData(0.5f, 1f, 3, 1)]
    public void Sixes_come_by_chance(float chance, float maximum, int sixes, int draws)
    {
        GameplayData.DebtIndexSet(2);
        run.Record._666Chance = chance;
        run.Record._666ChanceMaxAbsolute = maximum;
        // Three sixes are tried first, then two, then one, and the first success ends the draws.
        // Chance 0.25 succeeds at the second draw, but a maximum of 0.3 instead of 1 turns that
        // into none.
        Assert.Equal(sixes, GameplayData.SixSixSix_GetSpinCount(updateValues: true));
        Assert.Equal((uint)draws, R.Rng_666.stateIndex);
    }

    [Fact]
    public void A_card_doubles_the_chance_up_to_the_maximum()
    {
        run.Record.runModifierPicked = RunModifierScript.Identifier._666DoubleChances_JackpotRecovers;
        Assert.Equal(0.03f, GameplayData.SixSixSix_ChanceGet(considerMaximum: true));
        run.Record._666Chance = 0.2f;
        // Doubling 0.2 gives 0.4, which the maximum cuts to 0.3; without the maximum it shows as
        // 40 percent.
        Assert.Equal(0.3f, GameplayData.SixSixSix_ChanceGet(considerMaximum: true));
        Assert.Equal(40, GameplayData.SixSixSix_ChanceGet_AsPercentage(considerMaximum: false));
    }

    [Theory]
    [InlineData(-5, 0)]
    [InlineData(10, 1)]
    [InlineData(1000, 50)]
    public void Revenge_brings_a_twentieth_back(int lost, int reward)
    {
        GameplayData.SixSixSix_CoinsLostTotal = lost;
        // 1000 / 20 is 50. For 10 the half coin becomes 1, and a negative loss pays nothing.
        Assert.Equal(reward, GameplayData.SymbolModifier_Revenge_CoinsRewardGet());
    }
}
