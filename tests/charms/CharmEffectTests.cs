using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale.Tests;

public sealed class CharmEffectTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void A_red_chili_fires_at_random_but_never_fails_more_than_five_times()
    {
        Take(HornChilyRed);
        game.BeginRound(spins: 20);
        var firings = new List<int>();
        for (var spin = 1; spin <= 20; spin++)
        {
            var before = RedPepper_ActivationsLeft();
            game.Spin();
            if (RedPepper_ActivationsLeft() < before)
                firings.Add(spin);
            if (spin == 2)
                Assert.Equal("C77CC DC$TC CLTCT", Round.Grid);
        }
        Assert.Equal([2, 7, 13, 19], firings);
    }

    [Fact]
    public void A_chili_is_seen_to_burn_for_the_last_time_and_is_as_good_as_new_when_it_comes_back()
    {
        Take(HornChilyRed);
        GameplayData.Powerup_RedPepper_ActivationsCounterSet(RED_PEPPER_MAX_ACTIVATIONS - 1);
        GameplayData.RndActivationFailsafe_RedPepper = 5;
        game.BeginRound();
        var wasThereWhenReelsTurned = false;
        Round.Machine.OnSpinPreLuckApplication += () => wasThereWhenReelsTurned = IsEquipped_Quick(HornChilyRed);
        game.Spin();
        Assert.True(wasThereWhenReelsTurned);
        Assert.False(IsEquipped_Quick(HornChilyRed));
        Assert.Equal(RED_PEPPER_MAX_ACTIVATIONS, RedPepper_ActivationsLeft());
    }

    [Fact]
    public void The_beckoning_cat_pays_the_interest_of_a_round()
    {
        Take(LuckyCat);
        GameplayData.DepositSet(30);
        game.BeginRound();
        FifteenLemons();
        Assert.Equal(80 + 2, game.Spin());
        Assert.Equal(1, Data.GameData.inst!.UnlockSteps_LuckyCatFat);
    }

    [Fact]
    public void Charms_react_in_the_order_in_which_they_came_to_the_table()
    {
        Take(LuckyCat);
        Take(LuckyCatFat);
        ThrowAway(LuckyCat, isInitializationCall: false);
        Take(LuckyCat);
        game.BeginRound();
        FifteenLemons();
        var fired = new List<Identifier>();
        PowerupTriggerAnimController.instance!.OnAnimationStart_Unresettable += capsule => fired.Add(capsule.powerup!.identifier);
        game.Spin();
        Assert.Equal([LuckyCatFat, LuckyCat], fired);
    }

    [Fact]
    public void The_good_book_wipes_away_a_666_before_it_counts()
    {
        GameplayData.DebtIndexSet(2);
        Take(HolyBible);
        GameplayData.Powerup_PossessedPhone_TriggersCount_Set(1);
        GameplayData.CoinsSet(1000);
        game.BeginRound();
        var asItFell = "";
        Round.Machine.OnSpinStart += () => asItFell = Round.Grid;
        Assert.True(game.Spin() >= 0);
        Assert.Equal("666", asItFell[7..10]);
        Assert.Equal("TLB$7 TC77B DB$7$", Round.Grid);
        Assert.False(IsEquipped_Quick(HolyBible));
    }

    [Fact]
    public void A_horseshoe_gives_its_luck_once_however_often_the_run_is_read_back()
    {
        Take(HorseShoe);
        for (var time = 0; time < 3; time++)
        {
            Assert.Equal(2, GameplayData.ActivationLuckGet());
            game.WaitFor(Data.SaveGame(Data.GameSavingReason.newGame));
            game.WaitFor(Data.LoadGame(0, forceLoadSameFile: true));
            Level.Restart();
            game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
            game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        }
        Assert.True(IsEquipped_Quick(HorseShoe));
        ThrowAway(HorseShoe, isInitializationCall: false);
        Assert.Equal(1, GameplayData.ActivationLuckGet());
    }

    private static void Take(Identifier charm)
    {
        EquipFlag_IgnoreSpaceCondition();
        Assert.True(Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false));
    }

    private static void FifteenLemons() => Round.Machine.OnScoreEvaluationBegin +=
        static () => SlotMachineScript.Symbol_ReplaceAllVisible(Kind.lemon, SymbolScript.Modifier.none, pickRandomModifier: false);
}
