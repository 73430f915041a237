/*
 * Checks how luck is added up from timed entries, charm bonuses and factors, and how it wears off.
 * Entries are set by tag and lose strength with each tick, while lucky spins are used up by the
 * reading itself, so the number and order of LuckGet calls decide the results. Each test has its
 * own Run, whose record holds the entries.
 */
namespace Quarnvale.Tests;

public sealed class LuckTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Luck_falls_in_equal_steps_and_is_gone()
    {
        GameplayData.ExtraLuck_SetEntry("horn", 100, 9, applyPowerupLuck: false);
        // The same tag replaces the entry instead of adding to it, so nothing of the 100 is left.
        // Luck of 6 over 3 spins then loses 2 at each tick.
        GameplayData.ExtraLuck_SetEntry("horn", 6, 3, applyPowerupLuck: true);
        Assert.Equal([6f, 4f, 2f, 0f, 0f], Enumerable.Range(0, 5).Select(_ => Spin()));
        Assert.All(run.Record.extraLuckEntries!, entry => Assert.Null(entry.tag));

        static float Spin()
        {
            var luck = GameplayData.LuckGet();
            GameplayData.ExtraLuck_TickDownAll();
            return luck;
        }
    }

    [Fact]
    public void A_full_table_keeps_its_entries()
    {
        // The table holds 20 entries, so charms 20 and 21 find no place. Charm 19 can still be
        // changed, which gives 19 times 1 plus 5, or 24.
        for (var i = 0; i < 22; i++)
            GameplayData.ExtraLuck_SetEntry($"charm {i}", 1, 1, applyPowerupLuck: false);
        GameplayData.ExtraLuck_SetEntry("charm 19", 5, 1, applyPowerupLuck: false);
        Assert.Equal(24, GameplayData.ExtraLuck_GetTotal());
        GameplayData.ExtraLuck_ResetAll();
        Assert.Equal(0, GameplayData.ExtraLuck_GetTotal());
        Assert.Empty(run.Logged);
    }

    [Fact]
    public void Each_reading_uses_up_a_lucky_spin()
    {
        GameplayData.Powerup_CatToy_LuckySpins = 2;
        GameplayData.Powerup_BlackPepper_Luck = 3;
        // Two readings get 8 from the toy on top of the 3 from the pepper, and the third has only
        // the pepper.
        Assert.Equal([11f, 11f, 3f], Enumerable.Range(0, 3).Select(_ => GameplayData.LuckGet()));
        Assert.Equal(0, GameplayData.Powerup_CatToy_LuckySpins);
    }

    [Fact]
    public void Factors_never_fall_below_a_half()
    {
        PowerupScript.horseShoesLuck = 2;
        GameplayData.ActivationLuckAdd(0.25f);
        // The factor of 1 grows by 0.25 and the horseshoes add 2. After the loss of 5 it is held
        // at 0.5 before the horseshoes are added, hence 2.5.
        Assert.Equal(3.25f, GameplayData.ActivationLuckGet());
        GameplayData.ActivationLuckAdd(-5);
        Assert.Equal(2.5f, GameplayData.ActivationLuckGet());
        GameplayData.StoreLuckSet(0.2f);
        Assert.Equal(0.5f, GameplayData.StoreLuckGet());
        GameplayData.PowerupLuckSet(3);
        GameplayData.ExtraLuck_SetEntry("horn", 2, 1, applyPowerupLuck: true);
        // The entry of 2 is multiplied by the powerup luck of 3.
        Assert.Equal(6, GameplayData.LuckGet());
    }
}
