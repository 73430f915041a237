/*
 * Builds the rows of three cards about debt, interest and the deposit. The row of extraPacks alone
 * has a set-up step, run once through OnRunModifierSet; the other two supply just data and a face.
 */
namespace Quarnvale;

/// <remarks>Cards that change debt and interest.</remarks>
public static partial class RunModifierScript
{
    private static CatalogueEntry InterestsGrow => new(Identifier.interestsGrow, Rarity.uncommon, "INTEREST_GROW", "Card Interests Grow")
    {
        Face = CardFaces.RootedCoin,
    };

    private static CatalogueEntry ExtraPacks => new(Identifier.extraPacks, Rarity.common, "EXTRA_PACKS", "Card Extra Packs")
    {
        Face = CardFaces.HalfCoin,
        OnSet = static () => GameplayData.DepositSet(15),
    };

    private static CatalogueEntry BigDebt => new(Identifier.bigDebt, Rarity.common, "BIG_DEBT", "Card Big Debt")
    {
        Face = CardFaces.Millstone,
    };
}
