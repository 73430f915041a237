/*
 * Plays charms in the running game and checks what they pay, change or use up. Each test gets a
 * fresh game with a fixed seed, standing in the room. Charms are mostly put on the table with Take
 * before BeginRound, then Spin plays and returns the coins won, and Rig fixes the symbols where
 * chance would disturb the sum. Dispose ends each test with the check that no error was logged.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;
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
            // A firing shows only in the count of activations left, which is compared across the
            // spin.
            var before = RedPepper_ActivationsLeft();
            game.Spin();
            if (RedPepper_ActivationsLeft() < before)
                firings.Add(spin);
            // Pins the random sequence. If this fails, the numbers drawn have changed and the list
            // below has to be found anew; if only the list fails, look at the charm.
            if (spin == 2)
                Assert.Equal("C77CC DC$TC CLTCT", Round.Grid);
        }
        // Between the firings lie 4, 5 and 5 spins without one, so the limit of five is reached
        // but never passed. The list holds for this seed alone.
        Assert.Equal([2, 7, 13, 19], firings);
    }

    [Fact]
    public void A_chili_is_seen_to_burn_for_the_last_time_and_is_as_good_as_new_when_it_comes_back()
    {
        Take(HornChilyRed);
        // One activation is left, and with five failures already counted the next spin is bound to
        // fire, so the charm is used up in this very spin.
        GameplayData.Powerup_RedPepper_ActivationsCounterSet(RED_PEPPER_MAX_ACTIVATIONS - 1);
        GameplayData.RndActivationFailsafe_RedPepper = 5;
        game.BeginRound();
        var wasThereWhenReelsTurned = false;
        // Looked up in the middle of the spin, because afterwards the charm is gone: it must still
        // be on the table while its last firing is shown.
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
        Rig(static () => FifteenLemons);
        // The fifteen lemons pay 80 by themselves; the other 2 are the interest on the deposit of
        // 30.
        Assert.Equal(80 + 2, game.Spin());
        Assert.Equal(1, Data.GameData.inst!.UnlockSteps_LuckyCatFat);
    }

    [Fact]
    public void Charms_react_in_the_order_in_which_they_came_to_the_table()
    {
        Take(LuckyCat);
        Take(LuckyCatFat);
        // Taken away and put back, the first cat now stands behind the fat one, so the order of
        // firing is the reverse of the first two calls.
        ThrowAway(LuckyCat, isInitializationCall: false);
        Take(LuckyCat);
        game.BeginRound();
        Rig(static () => FifteenLemons);
        var fired = new List<Identifier>();
        PowerupTriggerAnimController.instance!.OnAnimationStart_Unresettable += capsule =>
        {
            // The event also reports other kinds of animation, such as unlocking and discarding;
            // only true firings count here.
            if (capsule.animationKind == PowerupTriggerAnimController.AnimationCapsule.AnimationKind.normalTrigger)
                fired.Add(capsule.powerup!.identifier);
        };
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
        // The grid is kept at the start of the spin, before the book acts, as the 666 can't be
        // seen in it afterwards.
        Round.Machine.OnSpinStart += () => asItFell = Round.Grid;
        Assert.True(game.Spin() >= 0);
        // Rows of five are parted by spaces, so the middle row begins at 6 and 7..10 is its second
        // to fourth symbol. In the final grid the same places hold C77.
        Assert.Equal("666", asItFell[7..10]);
        Assert.Equal("TLB$7 TC77B DB$7$", Round.Grid);
        Assert.False(IsEquipped_Quick(HolyBible));
    }

    [Fact]
    public void The_desk_bell_rings_for_the_whole_run_and_a_portrait_works_until_the_deadline_is_paid()
    {
        Take(RingBell);
        Take(SymbolInstant_Lemon);
        Assert.Equal(19.4f, GameplayData.Symbol_Chance_GetAsPercentage(Kind.lemon, true, false), 0.05f);
        RedButtonScript.instance!.Press();
        RedButtonScript.instance.Press();
        Assert.Equal(34.9f, GameplayData.Symbol_Chance_GetAsPercentage(Kind.lemon, true, false), 0.05f);
        // The portrait shows in the chance of lemons, from 19.4 to 34.9 percent, and the bell in
        // the multiplier of 2.
        Assert.Equal(2, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));

        for (var round = 1; round <= 4; round++)
        {
            RedButtonScript.RestoreCharges(1);
            // One charge comes back each round: the bell can ring again from the third on, the
            // portrait from the fourth.
            Assert.Equal((round >= 3, round >= 4), (RedButtonScript.IsCharmTriggerableNow(RingBell), RedButtonScript.IsCharmTriggerableNow(SymbolInstant_Lemon)));
        }
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perDeadline);
        ThrowAway(RingBell, isInitializationCall: false);
        // The new deadline ends the portrait's effect, so the chance is back at 19.4. The bell's
        // multiplier stays at 2 although the bell itself has been thrown away.
        Assert.Equal(19.4f, GameplayData.Symbol_Chance_GetAsPercentage(Kind.lemon, true, false), 0.05f);
        Assert.Equal(2, GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
    }

    [Fact]
    public void A_horseshoe_gives_its_luck_once_however_often_the_run_is_read_back()
    {
        Take(HorseShoe);
        for (var time = 0; time < 3; time++)
        {
            // Luck is 1 without the horseshoe and 2 with it. If loading added the bonus once more,
            // the second or third pass would find more than 2.
            Assert.Equal(2, GameplayData.ActivationLuckGet());
            game.WaitFor(Data.SaveGame(Data.GameSavingReason.newGame));
            game.WaitFor(Data.LoadGame(0, forceLoadSameFile: true));
            Level.Restart();
            // The loading scene is awaited first, since the game scene is still the current one
            // right after Restart.
            game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Loading);
            game.RunUntil(static () => Level.CurrentSceneIndex == Level.SceneIndex.Game);
        }
        Assert.True(IsEquipped_Quick(HorseShoe));
        ThrowAway(HorseShoe, isInitializationCall: false);
        Assert.Equal(1, GameplayData.ActivationLuckGet());
    }

    [Fact]
    public void Texts_show_neither_tags_nor_keys()
    {
        var texts = TextCatalogue.Texts("English");
        foreach (var charm in all)
        {
            // Charms whose description isn't in the English catalogue are passed over, as their
            // key would come out as the text.
            if (!texts.ContainsKey(charm.descriptionKey!))
                continue;
            // Set anew before each text, because the inspected charm is only a temporary setting.
            Strings.SetTemporaryInspectedPowerup(charm);
            Check(charm.NameGet(includeModTag: true, includeGraftIcon: true, sanitize: true));
            Strings.SetTemporaryInspectedPowerup(charm);
            Check(charm.DescriptionGet(includeRarity: true, includeBaseCost: true, includeModifier: true, 4));
            // Charms of the base set are left out of the check of unlock missions.
            if (charm.IsBaseSet())
                continue;
            Strings.SetTemporaryInspectedPowerup(charm);
            Check(charm.UnlockMissionGet());
        }

        // A bracket left in the text means a tag that wasn't replaced, and POWERUP_ a key that
        // wasn't looked up.
        static void Check(string? text) => Assert.DoesNotMatch(@"\[|\]|POWERUP_", text!);
    }
}
