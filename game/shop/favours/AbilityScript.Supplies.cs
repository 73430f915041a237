/*
 * Offers four simple helps, each of whose callbacks is a single call into GameplayData. The
 * amounts of tickets and discount come from the two constants, and only the extra space has a
 * limit on its picks.
 */
namespace Quarnvale;

/// <remarks>Small comforts: room on the table, tickets, a discount, charged batteries.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// The 5 also stands in the identifier, the stem and the callback's name, none of which follow
    /// this constant.
    /// </summary>
    private const int TicketsGiven = 5;
    private const int TicketsOffPrices = 2;

    /// <summary>
    /// With a limit of 1, IsLastPickAvailable is true before the first pick (1 - 0 == 1), and
    /// CanBePicked is false after it (1 &gt;= 1).
    /// </summary>
    private static CatalogueEntry ExtraSpace => new(
        Identifier.extraSpace, Category.normal, Rarity.uncommon, "CHARMS_EXTRA_SPACE", AFunc_OnPick_ExtraSpace)
    {
        SpriteName = "SpriteAbility_Generic_ExtraSpace",
        MaxPickupTimes = 1,
    };

    private static CatalogueEntry TicketsPlus5 => new(
        Identifier.ticketsPlus5, Category.normal, Rarity.common, "EXTRA_TICKETS_5", AFunc_OnPick_TicketsPlus5)
    {
        SpriteName = "SpriteAbility_Generic_5ExtraTickets",
    };

    /// <summary>
    /// The identifier and the sprite say 1, but the amount is TicketsOffPrices, which is 2, as in
    /// the stem.
    /// </summary>
    private static CatalogueEntry Discount1 => new(
        Identifier.discount1, Category.normal, Rarity.common, "TEMPORARY_DISCOUNT_2", AFunc_OnPick_Discount2)
    {
        SpriteName = "SpriteAbility_Generic_Discount1",
    };

    private static CatalogueEntry RechargeRedButtonPowerups => new(
        Identifier.rechargeRedButtonPowerups, Category.normal, Rarity.common, "RECHARGE_RED_BUTTON_ITEMS",
        AFunc_OnPick_RechargeRedButtonPowerups)
    {
        SpriteName = "SpriteAbility_Generic_RechargeRedButtonItems",
    };

    /// <summary>
    /// Doesn't check the limit itself: that is left to CanBePicked, and a direct second Pick would
    /// add one more place.
    /// </summary>
    private static void AFunc_OnPick_ExtraSpace(AbilityScript ability) => GameplayData.MaxEquippablePowerupsAdd(1);

    private static void AFunc_OnPick_TicketsPlus5(AbilityScript ability) => GameplayData.ThriskTicketsAdd(TicketsGiven, addToStats: true);

    private static void AFunc_OnPick_Discount2(AbilityScript ability) =>
        GameplayData.StoreTemporaryDiscountAdd(TicketsOffPrices, refreshStoreText: true);

    /// <summary>
    /// Clears the count of used charges for all charms at once and doesn't add charges to any.
    /// </summary>
    private static void AFunc_OnPick_RechargeRedButtonPowerups(AbilityScript ability) =>
        GameplayData.Powerup_ButtonChargesUsed_ResetAll(triggerRechargeAnimation: true);
}
