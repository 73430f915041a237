/*
 * Builds the catalogue entries for ten sacred and eleven evil666 charms as one array. Each entry
 * passes its identifier, family, reroll chance, price and name key to the constructor, then an
 * object initializer adds the optional settings. All of them share the legendary reroll chance,
 * PRICE_FREE and MAX_BUY_TIMES_NEVER, so the entries differ in their keys, family and handlers.
 * Handlers are stored here and not run; whatever consumes the entries calls them later. A charm
 * that sets no handler has no equip behaviour recorded in its entry, so any effect it has must
 * come from code that checks for the charm elsewhere.
 */
namespace Quarnvale;

/// <remarks>Sacred and evil charms. The store never sells these.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// The expression body makes a new array with new entries on each call, so two calls never
    /// return the same objects, and a change to one result doesn't show in the next. Being static,
    /// it can name only static handlers. Wherever OnEquip is set, OnUnequip is set too, so keep the
    /// pair together when adding a charm whose equip effect has to be undone. Fraud goes further
    /// and also sets OnPutInDrawer and OnThrowAway. Handler names follow no single pattern: Rage
    /// and Fraud have no PFunc_ prefix, and OnUneuip_Fraud must be written as it stands to compile.
    /// </summary>
    private static CatalogueEntry[] Catalogue_Callers() =>
    [
        new(Identifier._999_AngelHand, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ANGEL_HAND")
        {
            // All ten sacred entries repeat this same key, while none of the evil666 entries sets
            // UnlockMissionKey. The string is written out in each entry and not shared through a
            // constant, so renaming it means editing ten places; changing it here alone would give
            // AngelHand a different key from the other nine. The initializer assigns it after the
            // constructor has returned, so constructor code can't see this value or the
            // MaxBuyTimes set below.
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_AngelHand,
            OnUnequip = PFunc_OnUnequip_AngelHand,
        },
        new(Identifier._999_EyeOfGod, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_EYE_OF_GOD")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_EyeOfGod,
            OnUnequip = PFunc_OnUnequip_EyeOfGod,
        },
        new(Identifier._999_HolySpirit, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HOLY_SPIRIT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_HolySpirit,
            OnUnequip = PFunc_OnUnequip_HolySpirit,
        },
        new(Identifier._999_SacredHeart, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SACRED_HEART")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._999_Aureola, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HALO")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._999_TheBlood, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BLOOD")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._999_TheBody, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BODY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._999_Eternity, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ETERNITY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_Eternity,
            OnUnequip = PFunc_OnUnequip_Eternity,
        },
        new(Identifier._999_AdamsRibcage, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ADAMS_RIBCAGE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_AdamsRibCage,
            OnUnequip = PFunc_OnUnequip_AdamsRibCage,
        },
        new(Identifier._999_OphanimWheels, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_OPHANIM_WHEELS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_OphanimWheels,
            OnUnequip = PFunc_OnUnequip_OphanimWheels,
        },
        new(Identifier._666_Sloth, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SLOTH")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Limbo, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LIMBO")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_Limbo,
            OnUnequip = PFunc_OnUnequip_Limbo,
        },
        new(Identifier._666_Lover1, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_1")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Lover2, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_2")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Gluttony, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_GLUTTONY")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_Gluttony,
            OnUnequip = PFunc_OnUnequip_Gluttony,
        },
        new(Identifier._666_Avarice, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_AVARICE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Rage, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_RAGE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_Rage,
            OnUnequip = OnUnequip_Rage,
        },
        new(Identifier._666_Heresy, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HERESY")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Violence, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_VIOLENCE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
        new(Identifier._666_Fraud, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_FRAUD")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_Fraud,
            OnUnequip = OnUneuip_Fraud,
            OnPutInDrawer = OnDrawer_Fraud,
            OnThrowAway = OnThrowAway_Fraud,
        },
        new(Identifier._666_Treachery, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_TREACHERY")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        },
    ];
}
