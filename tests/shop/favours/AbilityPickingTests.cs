using Ability = Quarnvale.AbilityScript.Identifier;
using Category = Quarnvale.AbilityScript.Category;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

/// <summary>What callers may offer, and how a pick is kept.</summary>
public sealed class AbilityPickingTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game });

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void The_lists_stand_in_the_order_that_seeds_rely_on()
    {
        var order = AbilityScript.list_All.Select(ability => (int)ability.identifier);
        Assert.Equal([0, .. Enumerable.Range(2, 23), 28, 26, .. Enumerable.Range(29, 15)], order);
        Assert.Equal([28, 26, 29, 30, 31, 32, 33, 34, 43], AbilityScript.dict_ListsByCategory[Category.evil].Select(ability => (int)ability.identifier));
        Assert.Equal(Enumerable.Range(35, 8), AbilityScript.dict_ListsByCategory[Category.good].Select(ability => (int)ability.identifier));
    }

    [Fact]
    public void Rare_abilities_are_drawn_again_and_every_question_takes_a_draw()
    {
        var before = R.Rng_Phone.stateIndex;
        Assert.Equal(
            [0, 0.15f, 0.35f, 0.6f, 0.75f],
            new[] { Ability.discount1, Ability.extraSpace, Ability.rndCharmMod_Thrisk, Ability.symbolChances_Seven, Ability.rndCharmMod_PatMult }
                .Select(ability => Enumerable.Range(0, 4000).Count(_ => AbilityScript.AbilityGet(ability)!.RarityRerollEvaluate()) / 4000f),
            (expected, found) => Math.Abs(expected - found) < 0.03f);
        Assert.Equal(before + 5 * 4000, R.Rng_Phone.stateIndex);
    }

    [Fact]
    public void A_limit_holds_for_offers_also_after_the_run_was_reopened()
    {
        var charges = AbilityScript.AbilityGet(Ability.holyGeneric_ReduceChargesNeeded_ForRedButtonCharms)!;
        Assert.False(charges.IsLastPickAvailable());
        charges.Pick();
        Assert.True(charges.CanBePicked() && charges.IsLastPickAvailable());
        AbilityScript.Pick(Ability.extraSpace);
        AbilityScript.Pick(Ability.extraSpace);
        AbilityScript.Pick(Ability.discount1);
        Assert.Equal(2, AbilityScript.AbilityGet(Ability.extraSpace)!.pickedTimes);

        AbilityScript.InitializeAll(isNewGame: false);
        Assert.False(AbilityScript.CanBePicked(Ability.extraSpace));
        Assert.True(AbilityScript.CanBePicked(Ability.discount1));
        Assert.True(AbilityScript.AbilityGet(charges.identifier)!.IsLastPickAvailable());

        AbilityScript.InitializeAll(isNewGame: true);
        Assert.True(AbilityScript.CanBePicked(Ability.extraSpace));
    }

    [Fact]
    public void A_hole_and_a_card_forbid_what_they_hold_already()
    {
        GameplayData.PowerupHoleCross_AbilitySet(Ability.discount1);
        Assert.True(AbilityScript.CanBePicked(Ability.discount1));
        PowerupScript.dict_IdentifierToInstance[Charm.Hole_Cross] = new PowerupScript { equippedChached = true };
        Assert.False(AbilityScript.CanBePicked(Ability.discount1));
        Assert.True(AbilityScript.CanBePicked(Ability.ticketsPlus5));

        Assert.True(AbilityScript.CanBePicked(Ability.evilGeneric_ShinyObjects));
        GameplayData.RunModifier_SetCurrent(RunModifierScript.Identifier.allCharmsStoreModded, true);
        Assert.False(AbilityScript.CanBePicked(Ability.evilGeneric_ShinyObjects));
        Assert.False(AbilityScript.CanBePicked(Ability.holyGeneric_ModifyStoreCharms_Make1Free));
    }
}
