/*
 * Describes three cards about the sixes. None has an OnSet, so choosing one runs nothing here. The
 * leading underscore is there because a C# name can't begin with a digit; the text suffixes go
 * without it, as in CARD_TITLE_666_SMALL_BET_SAFE.
 */
namespace Quarnvale;

/// <remarks>Cards that bargain with the three sixes.</remarks>
public static partial class RunModifierScript
{
    private static CatalogueEntry _666BigBetDouble_SmallBetNoone => new(
        Identifier._666BigBetDouble_SmallBetNoone, Rarity.uncommon, "666_SMALL_BET_SAFE", "Card 666 Small Bet Safe")
    {
        Face = CardFaces.TwoHands,
    };

    private static CatalogueEntry _666DoubleChances_JackpotRecovers => new(
        Identifier._666DoubleChances_JackpotRecovers, Rarity.uncommon, "666_JACKPOTS_RECOVERS", "Card 666 Jackpots Recovers")
    {
        Face = CardFaces.SpittingMouth,
    };

    private static CatalogueEntry _666LastRoundGuaranteed => new(
        Identifier._666LastRoundGuaranteed, Rarity.rare, "666_LAST_ROUND_GUARANTEED", "Card 666 Last Round")
    {
        Face = CardFaces.BurningLeaf,
    };
}
