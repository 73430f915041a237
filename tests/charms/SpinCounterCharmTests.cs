/*
 * Checks charms that act after a number of spins, firings or rounds. Each test takes its charms,
 * mostly fixes the grid with Rig, and then spins while Firings records who acted. Counters in
 * GameplayData are often set to just before their goal, so that one or two spins are enough to see
 * the effect and the restart.
 */
using static Quarnvale.GameplayData.JimboAbility;
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class SpinCounterCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void Records_play_in_every_seventh_spin()
    {
        Take(DiscA, DiscB, DiscC);
        // Two full turns of seven spins have to fit into one round, and 20 leaves room for the 14
        // played.
        game.BeginRound(spins: 20);
        Rig(() => ThreeLemons);
        var firings = Firings();
        for (var spin = 1; spin <= 14; spin++)
        {
            // The number of spins already counted: spin 1 gives 0 with 7 missing, spin 7 gives 6
            // with 1 missing and fires, and spin 8 starts again at 0.
            var left = (spin - 1) % 7;
            Assert.Equal((7 - left, 7 - left, 7 - left), (DiscA_MissingSpinsGet(), DiscB_MissingSpinsGet(), DiscC_MissingSpinsGet()));
            firings.Clear();
            var paid = game.Spin();
            Assert.Equal(left == 6 ? [DiscA, DiscB, DiscC] : [], firings);
            // In the seventh spin one symbol fills every second cell like a chessboard: the first,
            // third and fifth of the outer rows and the second and fourth of the middle one. In
            // the other spins the three lemons pay their plain 2.
            if (left == 6)
                Assert.Matches(@"^(.).\1.\1 .\1.\1. \1.\1.\1$", Round.Grid);
            else
                Assert.Equal(2, paid);
        }
    }

    /// <summary>The tarot deck gains when the record has shown itself, which takes longer than the record's new symbols.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void What_a_record_brings_others_counts_at_any_pace(int transitionSpeed)
    {
        Data.settings.transitionSpeed = transitionSpeed;
        Take(DiscC, TarotDeck);
        // Six spins are already counted, so the very next one plays the record. The pay must be
        // the same 32 at both speeds.
        GameplayData.Powerup_DiscC_SpinsCounter = 6;
        game.BeginRound();
        Assert.Equal(32, game.Spin());
    }

    [Fact]
    public void The_first_record_repeats_patterns()
    {
        Take(DiscA);
        GameplayData.Powerup_DiscA_SpinsCounter = 6;
        game.BeginRound();
        Rig(() => ThreeLemons);
        // The pattern worth 2 is counted twice in the spin of the record and once in the next.
        Assert.Equal(4, game.Spin());
        Assert.Equal(2, game.Spin());
    }

    [Fact]
    public void Nose_and_jar_wait_for_three_spins()
    {
        Take(Nose, EyeJar);
        game.BeginRound();
        Rig(() => "$$$CL TBTBT LCLCL");
        var firings = Firings();
        for (var spin = 1; spin <= 3; spin++)
            game.Spin();
        Assert.Empty(firings);
        game.Spin();
        // Sorted first, because only who fires in the fourth spin matters and not in which order.
        Assert.Equal([Nose, EyeJar], firings.Order());
    }

    [Fact]
    public void The_lightning_rod_gives_off_five_firings_at_a_time()
    {
        Take(FortuneChanneler);
        GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterSet(12);
        game.BeginRound();
        var firings = Firings();
        for (var spin = 1; spin <= 3; spin++)
            game.Spin();
        Assert.Equal([FortuneChanneler, FortuneChanneler], firings);
        // Each firing takes five from the counter: 12 - 5 - 5 = 2. Its own firings are not added,
        // and 2 is too few for the third spin to fire.
        Assert.Equal(2, GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet());

        Take(LuckyCat);
        Rig(() => FifteenLemons);
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.gambling);
        game.Spin();
        // The cat's firing counts as one, on top of the 2 that were left.
        Assert.Equal(3, GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet());
    }

    [Fact]
    public void Jack_brings_luck_and_walks_out_after_his_rounds()
    {
        var abilities = GameplayData.Powerup_Jimbo_AbilitiesGet()!;
        // The run's own list is emptied and refilled before Jimbo is taken, so his abilities do
        // not depend on a draw.
        abilities.Clear();
        abilities.AddRange([Bad_Discard3, Good_Luck, Good_SymbMult]);
        GameplayData.Powerup_Jimbo_RoundsLeft = 3;
        Take(Jimbo);
        Assert.Equal(6, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
        game.BeginRound();
        var firings = Firings();
        game.Spin();
        game.Spin();
        Assert.Equal([Jimbo], firings);

        for (var round = 1; round <= 3; round++)
        {
            // Checked before each round ends, so he has to stay through all three rounds and leave
            // at the end of the third.
            Assert.True(IsEquipped_Quick(Jimbo));
            Round.Machine.OnRoundEnd!();
        }
        Assert.False(IsEquipped_Quick(Jimbo));
        Assert.Equal(1, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
    }

    [Fact]
    public void Peppers_that_have_no_luck_to_give_do_not_try()
    {
        Take(GoldenPepper, RottenPepper, BellPepper);
        game.BeginRound();
        Rig(() => FifteenLemons);
        game.Spin();
        Assert.Equal((0, 0, 0), Tries());
        Assert.Equal(3, GameplayData.Powerup_RottenPepper_LuckBonusGet());

        GameplayData.Powerup_GoldenPepper_LuckBonusSet(8);
        // These two counters are set high enough that the next try has to succeed, after which
        // they are back at 0.
        GameplayData.RndActivationFailsafe_GoldenPepper = 7;
        GameplayData.RndActivationFailsafe_RottenPepper = 9;
        var firings = Firings();
        game.Spin();
        Assert.Equal([GoldenPepper, RottenPepper, RottenPepper], firings);
        Assert.Equal((0, 0, 0), Tries());

        DrawersScript.Unlock(0);
        PutInDrawer(RottenPepper, isInitializationCall: false, 0);
        // The luck gathered on the table is lost as soon as the charm goes into a drawer.
        Assert.Equal(0, GameplayData.Powerup_RottenPepper_LuckBonusGet());

        static (int, int, int) Tries() => (GameplayData.RndActivationFailsafe_GoldenPepper,
            GameplayData.RndActivationFailsafe_RottenPepper, GameplayData.RndActivationFailsafe_BellPepper);
    }
}
