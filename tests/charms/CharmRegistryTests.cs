/*
 * Starts a whole headless game with a fixed seed and checks the charms it sets up: their order,
 * locks, rarities, prices and groups. The state is read right after the start, then the game runs
 * on so that errors from the first seconds count too.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmRegistryTests
{
    [Fact]
    public void A_fresh_profile_begins_with_every_charm_for_sale()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });

        Assert.Equal(all.AsEnumerable().Reverse(), list_NotBought);
        Assert.Equal(Skeleton_Arm1, all[0].identifier);
        // Charms that come later may cost what they like.
        var first = all.Where(static charm => charm.identifier <= _Graft_Apocalypse).ToArray();
        Assert.Equal((201, 166), (first.Length, first.Count(static charm => !IsUnlocked(charm.identifier))));
        // The counts follow the order of the enum's values and add up to the 201 charms above.
        Assert.Equal([52, 30, 53, 66], Enum.GetValues<PublicRarity>().Select(rarity => first.Count(charm => charm.RarityPublicGet() == rarity)));
        Assert.Equal(413, first.Sum(static charm => charm.startingPrice));
        Assert.Equal(65, first.Count(static charm => charm.isGraftMaterial));
        Assert.Equal((10, 11, 7), (sacredCharms.Count, evilCharms.Count, picturesOfSymbols.Count));
        Assert.Null(GetPowerup_Quick(Wolf));
        game.Run(seconds: 2);
        Assert.Empty(game.Errors);
    }
}
