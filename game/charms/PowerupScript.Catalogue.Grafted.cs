/*
 * Builds the catalogue rows for charms that come out of grafting, each joining a charm's
 * identifier, rarity, text key, recipe and the handlers that give it its effect. Every row is a
 * CatalogueEntry, whose Equipped, Unequipped and ThrownAway methods call the handlers named here
 * and skip those left null. No row fills Hears, so equipping one of these charms attaches no hooks
 * and goes straight to OnEquip. Rows without handlers, such as _Graft_Lust or _Graft_VipCard, run
 * nothing of their own at those moments, so their effect has to be looked up by identifier
 * elsewhere.
 */
namespace Quarnvale;

/// <remarks>Charms that the grafting machine makes. The store never sells these.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// Each call builds a new array with new entries, so a caller that needs stable instances must
    /// keep the result. A row must set MaxBuyTimes itself, because the default is
    /// MAX_BUY_TIMES_ENDLESS. The description key is derived from the name key by replacing
    /// "_NAME_" with "_DESCR_": POWERUP_GRAFT_NAME_SIN gives POWERUP_GRAFT_DESCR_SIN.
    /// _Graft_RWDCart sets its own, since its name key spells SHOPPIG and the derived key would not
    /// match. Archetype.generic makes Category normal, even for charms grafted from skeleton parts.
    /// _Graft_Apocalypse takes four other grafted charms, so removing or renaming one of those rows
    /// affects its recipe too.
    /// </summary>
    private static CatalogueEntry[] Catalogue_Grafted() =>
    [
        new(Identifier._Graft_GarbageS, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_S")
        {
            // The default is false, so a charm that acts at once must say so. The rows that set it
            // put their whole effect in OnEquip and name no OnUnequip, so Unequipped has nothing
            // of theirs to undo; an effect that must be taken back needs the pair, as
            // _Graft_PlatinumDisc has. The three garbage charms differ in handler and recipe
            // length: AnyCharm stands two, three and four times for S, M and L. AnyCharm is
            // Identifier.undefined, so code that reads a recipe must treat that value as a
            // wildcard and not look it up as a charm.
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_GraftGarbageS,
            Recipe = [AnyCharm, AnyCharm],
        },
        new(Identifier._Graft_GarbageM, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_M")
        {
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_GraftGarbageM,
            Recipe = [AnyCharm, AnyCharm, AnyCharm],
        },
        new(Identifier._Graft_GarbageL, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_L")
        {
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_GraftGarbageL,
            Recipe = [AnyCharm, AnyCharm, AnyCharm, AnyCharm],
        },
        new(Identifier._Graft_PlatinumDisc, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE,
            "POWERUP_GRAFT_NAME_PLATINUM_RECORD")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_PlatinumRecord,
            OnUnequip = PFunc_OnUnequip_PlatinumRecord,
            Recipe = [Identifier.DiscA, Identifier.DiscB, Identifier.DiscC],
        },
        new(Identifier._Graft_Amalgama, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_FREE, "POWERUP_GRAFT_NAME_PATCH_AMALGAMA")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_Amalgama,
            OnUnequip = PFunc_OnUnequip_Amalgama,
            OnPutInDrawer = PFunc_OnThrowAway_Amalgama,
            OnThrowAway = PFunc_OnThrowAway_Amalgama,
            Recipe = [Identifier.PuppetPersonalTrainer, Identifier.PuppetElectrician, Identifier.PuppetFortuneTeller],
        },
        new(Identifier._Graft_BlackPepper, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_PEPPER")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_BlackPepper,
            OnUnequip = PFunc_OnUnequip_BlackPepper,
            OnPutInDrawer = PFunc_OnThrowAway_BlackPepper,
            OnThrowAway = PFunc_OnThrowAway_BlackPepper,
            Recipe = [Identifier.HornChilyRed, Identifier.HornChilyGreen],
        },
        new(Identifier._Graft_CosmicCat, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_COSMIC_CAT")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_CosmicCat,
            OnUnequip = PFunc_OnUnequip_CosmicCat,
            Recipe = [Identifier.LuckyCat, Identifier.LuckyCatFat, Identifier.LuckyCatSwole],
        },
        new(Identifier._Graft_BlackHole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_HOLE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnThrowAway = OnThrowAway_BlackHole,
            Recipe = [Identifier.Hole_Circle, Identifier.Hole_Cross, Identifier.Hole_Romboid],
        },
        new(Identifier._Graft_BookOfRa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOK_OF_RA")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_BookOfRa,
            OnUnequip = PFunc_OnUnequip_BookOfRa,
            OnThrowAway = PFunc_OnThrowAway_BookOfRa,
            Recipe = [Identifier.HolyBible, Identifier.Ankh],
        },
        new(Identifier._Graft_CatToy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_CAT_TOY")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_CatToy,
            OnUnequip = PFunc_OnUnequip_CatToy,
            Recipe = [Identifier.CatTreats, Identifier.ToyTrain],
        },
        new(Identifier._Graft_FingersHamsa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_FINGERS_HAMSA")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.HamsaInverted, Identifier.HamsaUpside],
        },
        new(Identifier._Graft_FirstPlaceTrophy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_FIRST_PLACE_TROPHY")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquipFirstPlaceTrophy,
            OnUnequip = OnUnequipFirstPlaceTrophy,
            Recipe = [Identifier.ConsolationPrize, Identifier.GoldenHand_MidasTouch],
        },
        new(Identifier._Graft_Lust, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_LUST")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier._666_Lover1, Identifier._666_Lover2],
        },
        new(Identifier._Graft_MadEmperor, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MAD_EMPEROR")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.GoldenKingMida, Identifier.Boardgame_C_Dealer, Identifier.Boardgame_M_Capitalist],
        },
        new(Identifier._Graft_Manglev, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MANGLEV")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_Manglev,
            OnUnequip = OnUnequip_Manglev,
            Recipe = [Identifier.LocomotiveSteam, Identifier.LocomotiveDiesel],
        },
        new(Identifier._Graft_OldOnesSigil, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_OLD_ONES_SIGIL")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_OldOnesSigil,
            OnUnequip = PFunc_OnUnequip_OldOnesSigil,
            Recipe = [Identifier.Necronomicon, Identifier.Pentacle],
        },
        new(Identifier._Graft_PockerDeck, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_POKER_DECK")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_PokerDeck,
            OnUnequip = OnUnequip_PokerDeck,
            Recipe =
            [
                Identifier.PlayingCard_HeartsAce,
                Identifier.PlayingCard_SpadesAce,
                Identifier.PlayingCard_DiamondsAce,
                Identifier.PlayingCard_ClubsAce,
            ],
        },
        new(Identifier._Graft_ExoticMatter, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_EXOTIC_MATTER")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_ExoticMatter,
            OnUnequip = OnUnequip_ExoticMatter,
            Recipe = [Identifier.ElectricityCounter, Identifier.PotatoPower, Identifier.SuperCapacitor, Identifier.CrankGenerator],
        },
        new(Identifier._Graft_VipCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_VIP_CARD")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.DearDiary, Identifier.FideltyCard],
        },
        new(Identifier._Graft_GloriousTrumpet, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_GLORIOUS_TRUMPET")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.HorseShoe, Identifier.Button2X, Identifier._999_SacredHeart],
        },
        new(Identifier._Graft_MagicPotion, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_MAGIC_POTION")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.GrattaEVinci_ScratchAndWin, Identifier.ExpiredMedicines],
        },
        new(Identifier._Graft_RWDCart, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_RWD_SHOPPIG_CART")
        {
            DescriptionKey = "POWERUP_GRAFT_DESCR_RWD_SHOPPING_CART",
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_RwdCart,
            Recipe = [Identifier.ShoppingCart, Identifier.FakeCoin],
        },
        new(Identifier._Graft_BeachHotel, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BEACH_HOTEL")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_BeachHotelt,
            Recipe = [Identifier.HouseContract, Identifier.Sardines],
        },
        new(Identifier._Graft_GradedCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_GRADED_CARD")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.TheCollector, Identifier.DarkLotus],
        },
        new(Identifier._Graft_BoosterPack, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOSTER_BOX")
        {
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_BoosterPack,
            Recipe = [Identifier.Jimbo, Identifier.Dice_20],
        },
        new(Identifier._Graft_Sacrifice, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SACRIFICE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_Sacrifice,
            OnUnequip = PFunc_OnUnequip_Sacrifice,
            Recipe = [Identifier.Skeleton_Arm1, Identifier.Cross],
        },
        new(Identifier._Graft_Resurrection, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_RESURRECTION")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_Resurrection,
            OnUnequip = OnUnequip_Resurrection,
            Recipe = [Identifier.Skeleton_Arm2, Identifier.Ankh],
        },
        new(Identifier._Graft_Sin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SIN")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = OnEquip_Sin,
            OnUnequip = OnUnequip_Sin,
            Recipe = [Identifier.Skeleton_Leg2, Identifier.EvilDeal],
        },
        new(Identifier._Graft_EternalRest, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
            "POWERUP_GRAFT_NAME_ETERNAL_REST")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier.Skeleton_Leg1, Identifier.WeirdClock],
        },
        new(Identifier._Graft_Apocalypse, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_APOCALYPSE")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            Recipe = [Identifier._Graft_Sacrifice, Identifier._Graft_Resurrection, Identifier._Graft_Sin, Identifier._Graft_EternalRest],
        },
    ];
}
