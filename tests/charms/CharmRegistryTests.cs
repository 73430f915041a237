using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmRegistryTests
{
    [Fact]
    public void A_fresh_profile_begins_with_every_charm_for_sale()
    {
        using var game = HeadlessGame.Start(new() { Seed = 12345 });

        Assert.Equal(201, all.Count);
        Assert.Equal(201, list_NotBought.Count);
        Assert.Equal((_Graft_Apocalypse, Skeleton_Arm1), (list_NotBought[0].identifier, list_NotBought[^1].identifier));
        Assert.Equal(166, all.Count(static charm => !IsUnlocked(charm.identifier)));
        Assert.Equal([52, 30, 53, 66], Enum.GetValues<PublicRarity>().Select(static rarity => all.Count(charm => charm.RarityPublicGet() == rarity)));
        Assert.Equal(413, all.Sum(static charm => charm.startingPrice));
        Assert.Equal(65, all.Count(static charm => charm.isGraftMaterial));
        Assert.Equal((10, 11, 7), (sacredCharms.Count, evilCharms.Count, picturesOfSymbols.Count));
        Assert.Null(GetPowerup_Quick(Wolf));
        game.Run(seconds: 2);
        Assert.Empty(game.Errors);
    }
}
