/*
 * Holds what the run changes about store prices: the extra restock cost, the free restocks, a
 * discount for the whole store and one for each slot. The Add methods read the present value and
 * hand the sum to the matching Set, which applies the floor, if there is one, and the refresh of
 * the price texts. The variants by charm first look up the slot and then use the slot methods.
 * Nothing is changed without a run.
 */
namespace Quarnvale;

/// <remarks>What the run adds to the store's prices or takes off them.</remarks>
public sealed partial class GameplayData
{
    public static BigInteger StoreRestockExtraCostGet() => Instance?._storeRestockExtraCost ?? 0;

    /// <summary>
    /// Has no refresh of the price texts, unlike the setters for free restocks and discounts.
    /// </summary>
    public static void StoreRestockExtraCostSet(BigInteger value) => Instance?._storeRestockExtraCost = BigInteger.Max(value, 0);

    public static void StoreRestockExtraCostAdd(BigInteger value) => StoreRestockExtraCostSet(StoreRestockExtraCostGet() + value);

    public static long StoreFreeRestocksGet() => Instance?._storeFreeRestocks ?? 0;

    /// <summary>
    /// Stores the value without a floor and always refreshes the price texts.
    /// </summary>
    public static void StoreFreeRestocksSet(long value)
    {
        if (Instance is not { } run)
            return;
        run._storeFreeRestocks = value;
        StoreCapsuleScript.RefreshCostTextAll();
    }

    public static void StoreFreeRestocksAdd(long value) => StoreFreeRestocksSet(StoreFreeRestocksGet() + value);

    /// <summary>Tickets off every price.</summary>
    public static long StoreTemporaryDiscountGet() => Instance?.temporaryDiscount ?? 0;

    /// <summary>
    /// Passing false lets a caller make several changes and redraw the prices once, with the last
    /// of them.
    /// </summary>
    public static void StoreTemporaryDiscountSet(long value, bool refreshStoreText)
    {
        if (Instance is not { } run)
            return;
        run.temporaryDiscount = Math.Max(value, 0);
        if (refreshStoreText)
            StoreCapsuleScript.RefreshCostTextAll();
    }

    /// <summary>
    /// The floor in Set acts on the sum, so a discount of 3 with -5 added becomes 0 and does not
    /// turn into a surcharge.
    /// </summary>
    public static void StoreTemporaryDiscountAdd(long value, bool refreshStoreText) =>
        StoreTemporaryDiscountSet(StoreTemporaryDiscountGet() + value, refreshStoreText);

    public static void StoreTemporaryDiscountReset(bool refreshStoreText) => StoreTemporaryDiscountSet(0, refreshStoreText);

    /// <summary>
    /// Only a missing run gives the default. In a run, an index outside the array throws.
    /// </summary>
    public static long StoreTemporaryDiscountPerSlotGet(int slotIndex) => Instance?.temporaryDiscountPerSlot[slotIndex] ?? 0;

    public static void StoreTemporaryDiscountPerSlotSet(int slotIndex, long value, bool refreshStoreText)
    {
        if (Instance is not { } run)
            return;
        run.temporaryDiscountPerSlot[slotIndex] = Math.Max(value, 0);
        if (refreshStoreText)
            StoreCapsuleScript.RefreshCostTextAll();
    }

    public static void StoreTemporaryDiscountPerSlotAdd(int slotIndex, long value, bool refreshStoreText) =>
        StoreTemporaryDiscountPerSlotSet(slotIndex, StoreTemporaryDiscountPerSlotGet(slotIndex) + value, refreshStoreText);

    /// <summary>For the first slot that holds the charm.</summary>
    public static void StoreTemporaryDiscountPerSlotSet_PerPowerup(
        PowerupScript.Identifier identifier, long value, bool refreshStoreText)
    {
        // StoreSlotOf gives -1 for a charm that is not in the store; then neither discount nor
        // texts change.
        if (StoreSlotOf(identifier) is var slot and >= 0)
            StoreTemporaryDiscountPerSlotSet(slot, value, refreshStoreText);
    }

    /// <summary>For the first slot that holds the charm.</summary>
    public static void StoreTemporaryDiscountPerSlotAdd_PerPowerup(
        PowerupScript.Identifier identifier, long value, bool refreshStoreText)
    {
        if (StoreSlotOf(identifier) is var slot and >= 0)
            StoreTemporaryDiscountPerSlotAdd(slot, value, refreshStoreText);
    }

    public static void StoreTemporaryDiscountPerSlotResetAll(bool refreshStoreText)
    {
        if (Instance is not { } run)
            return;
        // Clears the slots only; the discount for the whole store stays until
        // StoreTemporaryDiscountReset.
        Array.Clear(run.temporaryDiscountPerSlot);
        if (refreshStoreText)
            StoreCapsuleScript.RefreshCostTextAll();
    }

    /// <summary>
    /// The index found in storePowerups is used for temporaryDiscountPerSlot too, so both must keep
    /// the same slot order. Exists comes first, so that the identifier is read only from a charm
    /// that passes it.
    /// </summary>
    private static int StoreSlotOf(PowerupScript.Identifier identifier) =>
        Array.FindIndex(StoreCapsuleScript.storePowerups, charm => charm.Exists() && charm.identifier == identifier);
}
