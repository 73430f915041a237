/*
 * Describes two cards that act on charms in the drawers. Neither row has an OnSet, so choosing the
 * card runs nothing here; the rows supply rarity, text keys, template and face.
 */
namespace Quarnvale;

/// <remarks>Cards that change charms in the drawers at each deadline.</remarks>
public static partial class RunModifierScript
{
    private static CatalogueEntry DrawerTableModifications => new(
        Identifier.drawerTableModifications, Rarity.uncommon, "DRAWERS_TABLE_MOD", "Card Drawers Table Mod")
    {
        Face = CardFaces.HaloAndHorns,
    };

    private static CatalogueEntry DrawerModGamble => new(
        Identifier.drawerModGamble, Rarity.rare, "DRAWERS_MOD_GAMBLE", "Card Drawers Mod Gamble")
    {
        Face = CardFaces.CoinOnEdge,
    };
}
