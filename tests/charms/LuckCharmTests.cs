/*
 * Checks charms that bend chance: luck, forced grids, extra spins, rerolls and rescues. Tests take
 * charms through CharmTable, then either play whole spins or raise a single machine event by hand,
 * and read the outcome from Round, GameplayData and the list that Firings returns. Where a charm
 * would act by chance, its static failsafe counter or target spin is set beforehand so that it
 * acts at a known moment. That has to happen before the spin it is meant for. Dispose turns errors
 * gathered by the game into a failure.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class LuckCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void The_pony_does_its_trick_once()
    {
        Take(OneTrickPony);
        game.BeginRound();
        // Three spins pass with the charm still on the table. No grid is rigged, so the lemons of
        // the fourth spin are the pony's own doing, and it is gone afterwards.
        for (var spin = 1; spin <= 3; spin++)
            game.Spin();
        Assert.True(IsEquipped_Quick(OneTrickPony));
        Assert.Equal(80, game.Spin());
        Assert.Equal(FifteenLemons, Round.Grid);
        Assert.False(IsEquipped_Quick(OneTrickPony));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_star_cuts_through_a_jackpot_that_came_before_it(bool isStarFirst)
    {
        Take(isStarFirst ? [YellowStar, OneTrickPony] : [OneTrickPony, YellowStar]);
        game.BeginRound();
        // Brings the pony's jackpot into the very next spin, so that both charms work on the same
        // grid and the order of taking decides who has the last word.
        GameplayData.Powerup_OneTrickPony_TargetSpinIndexSet(6);
        GameplayData.SpinsWithoutReward_Increase();
        game.Spin();
        var lines = Round.Grid.Split(' ');
        Assert.Single(lines[1].Distinct());
        Assert.Equal(lines[0], lines[2]);
        // The middle line is of one symbol in both cases. Star first: the jackpot covers its line
        // and the three lines are equal. Star last: its line cuts through, and differs from the
        // two outer ones.
        Assert.Equal(isStarFirst, lines[0] == lines[1]);
    }

    [Fact]
    public void A_toy_engine_gathers_luck_while_nothing_is_paid()
    {
        Take(ToyTrain);
        var luck = new List<float>();
        for (var drySpins = 0; drySpins <= 10; drySpins++)
        {
            // Raising the event by hand avoids real spins, whose payouts could disturb the count
            // of dry ones. Luck is read before the count goes up, so the index in the list is the
            // number of dry spins.
            Round.Machine.OnSpinPreLuckApplication!();
            luck.Add(GameplayData.ExtraLuck_GetTotal());
            GameplayData.SpinsWithoutReward_Increase();
        }
        // Nothing below 2 dry spins, then 5 and 2 more for each further one, up to 15: 4 dry spins
        // give 5 + 2 * 2 = 9, and 7 reach the top.
        Assert.Equal([0, 0, 5, 7, 9, 11, 13, 15, 15, 15, 15], luck);
    }

    [Fact]
    public void Hands_work_in_the_first_and_in_the_last_spin()
    {
        Take(HamsaUpside, HamsaInverted);
        game.BeginRound(spins: 3);
        Rig(() => ThreeLemons);
        var firings = Firings();
        // Tuple elements are evaluated from left to right, so these are the first and second spin.
        // The first pays double the 2 that three lemons bring.
        Assert.Equal((4, 2), (game.Spin(), game.Spin()));
        Assert.Equal([HamsaUpside], firings);
        game.Spin();
        Assert.Equal([HamsaUpside, HamsaInverted], firings);
        // This step towards HamsaUpside comes from HamsaInverted having fired in the last spin.
        Assert.Equal(1, Data.GameData.inst!.UnlockSteps_HamsaUpside);
    }

    [Fact]
    public void A_crystal_glows_for_one_spin()
    {
        GameplayData.RedButtonActivationsMultiplierSet(2);
        Take(RedCrystal);
        game.BeginRound();
        RedButtonScript.instance!.Press();
        // The multiplier of 2 makes one press count twice, which the 8 includes; the spin then
        // uses the glow up.
        Assert.Equal(8, CrystalLuckIncreaseGet(considerEquippedState: true));
        game.Spin();
        Assert.Equal(0, CrystalLuckIncreaseGet(considerEquippedState: true));
    }

    [Fact]
    public void Coins_make_spins()
    {
        Take(FakeCoin, AncientCoin);
        // At 9 the coin is due in the next spin; the counter being back at 0 below shows that it
        // came.
        GameplayData.RndActivationFailsafe_FakeCoin = 9;
        game.BeginRound();
        RedButtonScript.instance!.Press();
        game.Spin();
        // A round has 6 spins left after its first, and each coin adds one.
        Assert.Equal((6 + 1 + 1, 4 + 7), (GameplayData.SpinsLeftGet(), GameplayData.ExtraLuck_GetTotal()));
        Assert.Equal((0, 0), (GameplayData.RndActivationFailsafe_FakeCoin, GameplayData.Powerup_AncientCoin_SpinsLeftGet()));
    }

    [Fact]
    public void With_the_gold_horseshoe_everything_works_for_one_spin_until_it_breaks()
    {
        Take(HorseShoeGold, HornChilyRed);
        game.BeginRound();
        RedButtonScript.instance!.Press();
        Assert.Equal(1001, GameplayData.ActivationLuckGet());
        var firings = Firings();
        game.Spin();
        Assert.Contains(HornChilyRed, firings);
        Assert.Equal(1, GameplayData.ActivationLuckGet());

        // How many spin ends the horseshoe survives isn't fixed here, so the loop goes on until it
        // breaks. The bound of 100 lets a horseshoe that holds fail the assertion instead of
        // hanging the test.
        _goldenHorseShoeRoundUsesCounter = 6;
        for (var spin = 0; spin < 100 && IsEquipped_Quick(HorseShoeGold); spin++)
            Round.Machine.OnSpinEnd!();
        Assert.False(IsEquipped_Quick(HorseShoeGold));
    }

    [Fact]
    public void Who_has_a_second_chance_gets_two_more_rounds()
    {
        Take(Ankh, _Graft_BookOfRa);
        GameplayData.Powerup_BookOfRa_Failsafe = 3;
        GameplayData.CoinsSet(0);
        // The trail is put at the deadline with no coins in hand, so the debt falls due unpaid and
        // the death countdown starts. The waits below follow the rescue stage by stage: the ankh
        // is spent, the camera reaches the trapdoor, and the game is back in preparation.
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
        game.RunUntil(GameplayMaster.DeathCountdownHasStarted);
        game.RunUntil(static () => !IsEquipped_Quick(Ankh));
        game.RunUntil(static () => CameraController.GetPositionKind() == CameraController.PositionKind.TrapDoor);
        game.RunUntilRead(static () => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation
            && !PowerupTriggerAnimController.HasAnimations());
        Assert.Equal((2, 3), (GameplayData.RoundsLeftToDeadline(), BookOfRa_RescuesLeft()));
        Assert.False(GameplayMaster.DeathCountdownHasStarted());
        Assert.Equal(CameraController.PositionKind.Free, CameraController.GetPositionKind());
    }

    [Fact]
    public void Four_sides_throw_again_what_is_in_no_pattern()
    {
        Take(Dice_4);
        GameplayData.RndActivationFailsafe_Dice4 = 3;
        game.BeginRound();
        var shown = "LLLCB TBTBT CDCDC";
        Rig(() => shown);
        game.Spin();
        // The three lemons form a pattern and must stay; the other symbols are in none and are
        // thrown again.
        Assert.StartsWith("LLL", Round.Grid);
        Assert.NotEqual(shown, Round.Grid);

        GameplayData.RndActivationFailsafe_Dice4 = 3;
        shown = FifteenLemons;
        var firings = Firings();
        game.Spin();
        Assert.Empty(firings);
        // With fifteen lemons nothing is left to throw, so the charm doesn't fire, yet its counter
        // is used up.
        Assert.Equal(0, GameplayData.RndActivationFailsafe_Dice4);
    }

    [Fact]
    public void Dice_change_what_lies_in_drawers_and_store_and_the_camera_looks_there()
    {
        Take(Dice_20, Dice_6, PoopBeetle, HornChilyRed);
        DrawersScript.Unlock(0);
        // Nobody need see the key turn.
        DrawersScript.instance!.keyTransforms[0].GameObject.SetActive(true);
        PutInDrawer_Quick(HornChilyRed);
        // ToArray keeps a copy of the offers from before, to compare with the store after the
        // dice. Coins are noted too, since the change must cost nothing.
        var (onSale, coins) = (StoreCapsuleScript.storePowerups.ToArray(), GameplayData.CoinsGet());
        Round.Machine.OnInterestEarn!();
        Assert.NotEqual(onSale, StoreCapsuleScript.storePowerups);
        Assert.Equal(coins, GameplayData.CoinsGet());
        Assert.NotNull(GetDrawerPowerup(0));
        Assert.NotEqual(HornChilyRed, GetDrawerPowerup(0)!.identifier);
        // The beetle is on the table and counts what is thrown away, so 0 means that a charm
        // replaced by the dice isn't counted as thrown away.
        Assert.Equal(0, GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Get());
        game.RunUntil(static () => CameraController.GetPositionKind() == CameraController.PositionKind.DrawersAll);
        game.RunUntil(static () => CameraController.GetPositionKind() == CameraController.PositionKind.Store);
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        Assert.Equal(CameraController.PositionKind.Free, CameraController.GetPositionKind());
    }

    [Fact]
    public void Holes_give_back_what_they_keep_unless_they_lay_in_a_drawer()
    {
        var tickets = GameplayData.ThriskTicketsGet();
        Take(Hole_Circle, Hole_Romboid, ThriskVoucher, LuckyCat);
        Assert.True(IsBanned(ThriskVoucher, Archetype.generic));
        ThrowAway(Hole_Circle, isInitializationCall: false);
        // Tickets were read before Take, so the voucher's 4 are counted twice: once when it is
        // taken and again when the hole gives it back.
        Assert.Equal(tickets + 2 * 4, GameplayData.ThriskTicketsGet());

        ThrowAway(LuckyCat, isInitializationCall: false);
        Assert.True(IsBanned(LuckyCat, Archetype.generic));
        // Fills the table to one above the limit, so that no place is free even after the hole has
        // gone; the cat must come back all the same. Adding the growing count to the identifier
        // picks another charm each time, and the loop ends only because Take raises that count.
        while (list_EquippedNormal.Count <= GameplayData.MaxEquippablePowerupsGet(considerPowerups: true))
            Take(GetPowerup_Quick(SymbolInstant_Lemon + list_EquippedNormal.Count)!.identifier);
        ThrowAway(Hole_Romboid, isInitializationCall: false);
        Assert.True(IsEquipped_Quick(LuckyCat));

        DrawersScript.Unlock(0);
        Take(Hole_Cross);
        HoleCross_RecordAbilityTry(AbilityScript.Identifier.ticketsPlus5);
        Assert.False(AbilityScript.CanBePicked(AbilityScript.Identifier.ticketsPlus5));
        // Thrown away from a drawer, the hole gives nothing and keeps its ability, which is still
        // there when it is taken again. Thrown away from the table, it pays the 5 tickets.
        PutInDrawer_Quick(Hole_Cross);
        ThrowAway(Hole_Cross, isInitializationCall: false);
        Take(Hole_Cross);
        Assert.Equal(AbilityScript.Identifier.ticketsPlus5, GameplayData.PowerupHoleCross_AbilityGet());
        tickets = GameplayData.ThriskTicketsGet();
        ThrowAway(Hole_Cross, isInitializationCall: false);
        Assert.Equal(tickets + 5, GameplayData.ThriskTicketsGet());
    }
}
