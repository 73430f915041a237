/*
 * Builds the rows of the store's cards and the steps that adapt a store already filled when such a
 * card is chosen. Those steps work directly on StoreCapsuleScript.storePowerups, where an empty
 * place may be null, and then have the store restocked or its price texts redrawn. Two of the
 * steps are public methods, so that the game can run them again later and not just from OnSet.
 */
namespace Quarnvale;

/// <remarks>Cards that change the store and what becomes of its charms.</remarks>
public static partial class RunModifierScript
{
    private const int SmallerStoreRestocks = 2;
    private const int PlacesOnSmallTable = 6;
    private const int TicketsWithModifiedCharms = 2;

    private static CatalogueEntry SmallerStore => new(Identifier.smallerStore, Rarity.common, "SMALLER_STORE", "Card Smaller Store")
    {
        Face = CardFaces.NailedCapsule,
        OnSet = MFunc_SmallerStoreRestocksBonus,
    };

    /// <summary>Also at each deadline.</summary>
    public static void MFunc_SmallerStoreRestocksBonus() =>
        GameplayData.StoreFreeRestocksAdd(SmallerStoreRestocks);

    private static CatalogueEntry SmallItemPool => new(Identifier.smallItemPool, Rarity.rare, "SMALL_ITEM_POOL", "Card Small Item Pool")
    {
        Face = CardFaces.EmptyShelf,
        OnSet = MFunc_SmallItemPool_CheckForBannedItems,
    };

    /// <summary>Takes banned charms off the shelf and fills their places; the others stay.</summary>
    public static void MFunc_SmallItemPool_CheckForBannedItems()
    {
        // The store's own array, not a copy: emptying a place below empties it in the store.
        var store = StoreCapsuleScript.storePowerups;
        var isChanged = false;
        for (var i = 0; i < store.Length; i++)
        {
            // Skips empty places as well as allowed charms, so an empty place alone never causes a
            // restock.
            if (store[i] is not { } charm || !PowerupScript.IsBanned(charm.identifier, charm.archetype))
                continue;
            store[i] = null;
            isChanged = true;
        }
        // The charms that stay are passed on in a new collection, so the restock can refill the
        // store's array without changing its own input. With places A, banned, C it receives A,
        // null, C.
        if (isChanged)
            StoreCapsuleScript.Restock(isFirstRestockOfDeadline: true, refreshPlacement: true, [.. store], isLoadingFromFile: false, saveAfterRestock: false);
    }

    private static CatalogueEntry LessSpaceMoreDiscount => new(
        Identifier.lessSpaceMoreDiscount, Rarity.uncommon, "LESS_SPACE_MORE_DISCOUNT", "Card Less Space More Discount")
    {
        Face = CardFaces.SawnTable,
        OnSet = static () =>
        {
            // The limit is set to 6 places, whatever it was before. The price texts are redrawn
            // afterwards because the card changes prices too.
            GameplayData.MaxEquippablePowerupsSet(PlacesOnSmallTable);
            StoreCapsuleScript.RefreshCostTextAll();
        },
    };

    private static CatalogueEntry CharmsRecycling => new(Identifier.charmsRecycling, Rarity.common, "CHARMS_RECYCLE", "Card Charms Recycle")
    {
        Face = CardFaces.GenerousBin,
    };

    private static CatalogueEntry AllCharmsStoreModded => new(
        Identifier.allCharmsStoreModded, Rarity.epic, "ALL_STORE_MODDED", "Card All Store Modded")
    {
        Face = CardFaces.GlowingCoats,
        OnSet = static () =>
        {
            // Charms already on the shelf were stocked before the card was chosen, so they get
            // their modifier here. canForceNone is false and forceSomeModifier true, so that none
            // is left plain.
            foreach (var charm in StoreCapsuleScript.storePowerups)
                if (charm.Exists())
                    charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
            // After the loop, so that the texts are redrawn once and with the new modifiers in
            // place.
            StoreCapsuleScript.RefreshCostTextAll();
            GameplayData.ThriskTicketsAdd(TicketsWithModifiedCharms, addToStats: true);
        },
    };
}
