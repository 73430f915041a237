using static Quarnvale.StoreCapsuleScript;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class StoreTests
{
    private const string Opening = "HornChilyGreen 2, Mushrooms 2, Hourglass 3, SymbolInstant_Thrisk 3";

    [Fact]
    public void A_seed_always_fills_the_store_alike()
    {
        using var game = Start();
        Assert.Equal(Opening, OnSale());
        Restocks(3, "HornChilyGreen 2, Mushrooms 2, HamsaInverted 3, SymbolInstant_Treasure 4");
        Restocks(4, "ToyTrain 1, HornChilyGreen 2, Mushrooms 2, GoldenSymbol_Bell 3");
        Assert.Equal(BuyResult.Success, BuyTry(REFRESH_STORE_ID));
        Assert.Equal(1, GameplayData.CoinsGet());
        Assert.Equal(BuyResult.NotEnoughCurrency, BuyTry(REFRESH_STORE_ID));
        Assert.Equal(1, GameplayData.CoinsGet());
        Assert.Empty(game.Errors);

        static void Restocks(int price, string offer)
        {
            Assert.Equal(price, RestockCost_Get());
            Assert.Equal(BuyResult.Success, BuyTry(REFRESH_STORE_ID));
            Assert.Equal(offer, OnSale());
        }
    }

    [Fact]
    public void What_is_bought_and_thrown_away_comes_back()
    {
        using var game = Start();
        Assert.Equal(BuyResult.Success, BuyTry(0));
        Assert.Equal(0, GameplayData.ThriskTicketsGet());
        PowerupScript.ThrowAway(Charm.HornChilyGreen, isInitializationCall: false);
        Assert.Equal(BuyResult.Empty, BuyTry(0));
        BuyTry(REFRESH_STORE_ID);
        Assert.Equal("ToyTrain 1, HornChilyGreen 2, SymbolInstant_Cherry 2, SymbolInstant_Treasure 4", OnSale());
    }

    private static HeadlessGame Start() => HeadlessGame.Start(new() { Seed = 12345, Scene = Level.SceneIndex.Game });

    private static string OnSale() => string.Join(", ", storePowerups.Select(
        static (charm, door) => charm.Exists() ? $"{charm.identifier} {GetStoreCapsuleById(door)!.GetCapsuleCost()}" : "-"));
}
