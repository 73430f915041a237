/*
 * Checks how charms spend, regain and limit the charges of the red button, and how often a press
 * fires. xUnit builds a new object of the class for each test case, so each begins with its own
 * Run, which Dispose ends. The tests put counters into the record of that run, call the static
 * rules of GameplayData and read the outcome back through their getters.
 */
using static Quarnvale.GameplayData;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class RedButtonChargeTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Only_some_charms_have_charges()
    {
        Assert.Equal(20, Enumerable.Range(0, (int)Charm.count).Count(charm => Powerup_ButtonChargesMax_Get((Charm)charm) > 0));
        Assert.Equal((12, -1), (Powerup_ButtonChargesMax_Get(Charm.WeirdClock), Powerup_ButtonChargesMax_Get(Charm.Wallet)));
    }

    [Theory]
    [InlineData(3, 1, 2, 1)]
    [InlineData(3, 5, 0, 3)]
    [InlineData(0, 1, 0, 0)]
    public void Given_back_charges_count(int used, int given, int left, int counted)
    {
        // No more comes back than was used: with 3 used and 5 given, 0 stay used and 3 are
        // counted. With none used the call returns false and counts nothing.
        _PowerupDataFind(Charm.RingBell)!.buttonChargesCounter = used;
        Assert.Equal(used > 0, Powerup_ButtonChargesUsed_RestoreChargesN(Charm.RingBell, given, triggerRechargeAnimation: true));
        Assert.Equal((left, counted), (Powerup_ButtonChargesUsed_Get(Charm.RingBell), Data.GameData.inst!.UnlockSteps_CrankGenerator));
    }

    [Fact]
    public void A_press_uses_what_is_left()
    {
        const Charm Hand = Charm.GoldenHand_MidasTouch;
        _PowerupDataFind(Hand)!.buttonChargesCounter = 1;
        // One of four charges is spent already, so the press adds only 3 to the absolute counter.
        // The first reset then counts all 4, and the second finds nothing to give back.
        Powerup_ButtonChargesUsed_ConsumeAllCharges(Hand, affectAbsoluteCounter: true);
        Assert.Equal((4, 3), (Powerup_ButtonChargesUsed_Get(Hand), Powerup_ButtonChargesUsed_GetAbsolute(Hand)));
        Assert.True(Powerup_ButtonChargesUsed_ResetAll(triggerRechargeAnimation: true));
        Assert.False(Powerup_ButtonChargesUsed_ResetAll(triggerRechargeAnimation: true));
        Assert.Equal(4, Data.GameData.inst!.UnlockSteps_CrankGenerator);
    }

    [Fact]
    public void A_lower_maximum_gives_charges_back()
    {
        Powerup_ButtonChargesUsed_ConsumeAllCharges(Charm.PissJar, affectAbsoluteCounter: false);
        // Used charges are cut to one below the new maximum, so one is left to press: 4 gives 3
        // used. A maximum of -4 becomes 1, which gives 0 used.
        Powerup_ButtonChargesMax_Set(Charm.PissJar, 4, triggerRechargeAnimation: true, refreshButtonVisuals: true);
        Assert.Equal((4, 3), (Powerup_ButtonChargesMax_Get(Charm.PissJar), Powerup_ButtonChargesUsed_Get(Charm.PissJar)));
        Powerup_ButtonChargesMax_Set(Charm.PissJar, -4, triggerRechargeAnimation: true, refreshButtonVisuals: true);
        Assert.Equal((1, 0), (Powerup_ButtonChargesMax_Get(Charm.PissJar), Powerup_ButtonChargesUsed_Get(Charm.PissJar)));
    }

    [Fact]
    public void The_overload_card_fires_once_more()
    {
        RedButtonActivationsMultiplierSet(0);
        Assert.Equal(1, RedButtonActivationsMultiplierGet(considerPowerups: false, imActuallyTriggering: false));
        run.Record.runModifierPicked = RunModifierScript.Identifier.redButtonOverload;
        Assert.Equal(2, RedButtonActivationsMultiplierGet(considerPowerups: false, imActuallyTriggering: false));
    }
}
