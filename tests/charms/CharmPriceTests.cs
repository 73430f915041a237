/*
 * Checks how single charms get a modifier, a price, a rarity and a text, with a bare Run in place
 * of a whole headless game. The Charm helper puts a component on an object of its own, the test
 * sets its fields or writes values for its identifier into GameplayData, and the charm's getters
 * are read back. Modifier and resell bonus are kept by identifier, not on the component, so they
 * must be set for the identifier that the charm carries.
 */
using Modifier = Quarnvale.PowerupScript.Modifier;

namespace Quarnvale.Tests;

public sealed class CharmPriceTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_seed_decides_which_modifiers_charms_get()
    {
        // The five charms draw one after the other, identifiers 10 to 14, so the expected list
        // depends on their order as well as on the seed.
        Modifier[] modifiers =
        [
            .. Enumerable.Range(10, 5).Select(number =>
            {
                var charm = Charm((PowerupScript.Identifier)number);
                charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
                return GameplayData.Powerup_Modifier_Get(charm.identifier);
            }),
        ];
        Assert.Equal([Modifier.thriskTicket, Modifier.speculative, Modifier.patternMultiplier, Modifier.speculative, Modifier.gambler], modifiers);
    }

    [Fact]
    public void New_players_and_charms_that_act_once_take_no_draw()
    {
        var charm = Charm(PowerupScript.Identifier.LuckyCat);
        charm.ModifierReEvaluate(canForceNone: true, forceSomeModifier: false);
        // These arguments ask for a modifier, and only isInstantPowerup stands against it. The
        // index of 0 below shows that neither call touched the random stream.
        charm.isInstantPowerup = true;
        charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
        Assert.Equal((0u, Modifier.none), (R.Rng_PowerupsMod.stateIndex, GameplayData.Powerup_Modifier_Get(charm.identifier)));

        charm.isInstantPowerup = false;
        // With four runs done, the arguments of the very first call now take exactly one draw.
        Data.GameData.inst!.runsDone = 4;
        charm.ModifierReEvaluate(canForceNone: true, forceSomeModifier: false);
        Assert.Equal(1u, R.Rng_PowerupsMod.stateIndex);
    }

    [Theory]
    [InlineData(PowerupScript.Identifier.LuckyCat, 1, Modifier.thriskTicket, 0, 2, 1)]
    [InlineData(PowerupScript.Identifier.LuckyCat, 1, Modifier.devious, 0, 0, 0)]
    [InlineData(PowerupScript.Identifier.LuckyCat, 5, Modifier.none, 2, 5, 4)]
    [InlineData(PowerupScript.Identifier.Sardines, 5, Modifier.none, 2, 5, 9)]
    public void Modifiers_change_the_price_and_half_of_it_comes_back(
        PowerupScript.Identifier identifier, int price, Modifier modifier, int bonus, long asked, long paidBack)
    {
        var charm = Charm(identifier, price);
        GameplayData.Powerup_Modifier_Set(identifier, modifier, false);
        GameplayData.Powerup_ResellBonus_Set(identifier, bonus);
        // Half of 5 plus a bonus of 2 is 4.5, which is cut to 4. Sardines pay back 5 more for the
        // same numbers, hence 9.
        Assert.Equal((asked, paidBack), (charm.StartingPriceGet(true, false), charm.ResellValueGet()));
    }

    /// <summary>
    /// A limit belongs to the higher rarity: 0.1 is already uncommon, while 0.0999 is still common.
    /// </summary>
    [Theory]
    [InlineData(0.0999f, PowerupScript.PublicRarity.common)]
    [InlineData(0.1f, PowerupScript.PublicRarity.uncommon)]
    [InlineData(0.35f, PowerupScript.PublicRarity.rare)]
    [InlineData(0.65f, PowerupScript.PublicRarity.epic)]
    public void Rarity_follows_how_often_the_store_draws_again(float chance, PowerupScript.PublicRarity rarity)
    {
        var charm = Charm(PowerupScript.Identifier.LuckyCat);
        charm.storeRerollChance = chance;
        Assert.Equal(rarity, charm.RarityPublicGet());
    }

    [Fact]
    public void Modified_charms_on_the_table_add_up()
    {
        foreach (var (charm, modifier) in new[] { (1, Modifier.speculative), (2, Modifier.devious), (3, Modifier.speculative), (4, Modifier.thriskTicket) })
        {
            PowerupScript.list_EquippedNormal.Add(Charm((PowerupScript.Identifier)charm));
            GameplayData.Powerup_Modifier_Set((PowerupScript.Identifier)charm, modifier, false);
        }
        PowerupScript.ModifiedPowerups_EquippedCounter_Refresh();
        // The second refresh must leave the totals as they are; one that added to the earlier
        // count would fail below.
        PowerupScript.ModifiedPowerups_EquippedCounter_Refresh();
        Assert.Equal((6, 3), (PowerupScript.ModifiedPowerups_GetInterestBonus(), PowerupScript.ModifiedPowerups_GetTicketsBonus()));
        Assert.Equal(0.006f, PowerupScript.ModifiedPowerups_Get666AdditionalChance());
    }

    [Fact]
    public void Name_and_description_tell_of_the_modifier()
    {
        var charm = Charm(PowerupScript.Identifier.LuckyCat);
        (charm.nameKey, charm.descriptionKey) = ("POWERUP_KEYWORD_LUCK", "POWERUP_KEYWORD_CONSUMABLE");
        charm.isGraftCharm = true;
        GameplayData.Powerup_Modifier_Set(charm.identifier, Modifier.symbolMultiplier, false);
        Assert.Equal("<sprite name=\"GraftSymb\">luck (<color=yellow>Ripe</color>)", charm.NameGet(true, true, true));
        Assert.Equal(
            "<i><wave a=4><size=15>+2 <color=yellow>symbol multiplier</color></size></wave></i><size=5>\n\n</size>Used up.",
            charm.DescriptionGet(false, false, true, 5));
        // Modifier and graft flag are still set here, so it is the arguments that leave out the
        // icon and the bracket.
        Assert.Equal("luck", charm.NameGet(false, false, false));
    }

    private static PowerupScript Charm(PowerupScript.Identifier identifier, int price = 1) =>
        new GameObject(identifier.ToString()).Add(new PowerupScript { identifier = identifier, startingPrice = price });
}
