/*
 * Checks that picking a charm for a drawer yields null when the list of unbought charms is empty
 * or holds one unsuitable charm, and counts the random draws spent.
 */
namespace Quarnvale.Tests;

public sealed class DrawerCharmsTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    /// <summary>However little there is to choose from, the draw ends.</summary>
    [Theory]
    [InlineData("nothing", 0)]
    [InlineData("acts at once", 0)]
    [InlineData("on sale", 0)]
    [InlineData("sold out", 100)]
    public void Nothing_is_picked_when_nothing_may_be(string why, int draws)
    {
        if (why != "nothing")
        {
            var charm = new PowerupScript
            {
                identifier = PowerupScript.Identifier.HorseShoe,
                isInstantPowerup = why == "acts at once",
                maxBuyTimes = why == "sold out" ? 0 : PowerupScript.MAX_BUY_TIMES_ENDLESS,
            };
            PowerupScript.dict_IdentifierToInstance[charm.identifier] = charm;
            PowerupScript.list_NotBought.Add(charm);
        }
        if (why == "on sale")
            StoreCapsuleScript.storePowerups[2] = PowerupScript.list_NotBought[0];
        Assert.Null(DrawersScript.PickPowerup(R.Rng_Drawers));
        // A lone sold-out charm costs 100 draws before the pick gives up; in the other cases the
        // generator is not touched, so its index stays at 0.
        Assert.Equal((uint)draws, R.Rng_Drawers.stateIndex);
    }
}
