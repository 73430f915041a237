/*
 * Builds the entries for the charms that belong to a named family, from spicyPeppers through to
 * dices, and ends with three hole charms marked generic. The constructor takes the five values
 * every charm needs, and the initializer adds only what differs, such as an unlock key, the
 * instant flag or handlers. The rarity and price constants are chosen charm by charm, not by
 * family. The family is an explicit argument and is never worked out from the identifier, so code
 * that groups charms has to read the archetype and not the name.
 */
namespace Quarnvale;

/// <remarks>The families of charms that the store sells.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// Identifier prefixes can mislead: Boardgame_C_Dealer and Boardgame_M_Capitalist are
    /// commonModPuppets, not boardgame families, and of the eight symbolInstants entries only
    /// PhotoBook sets IsInstant. Rarity and price run in opposite directions in two families: the
    /// lemon picture is common and cheap and the seven picture rare and PRICE_NORMAL_HIGH, whereas
    /// golden lemon is rare and PRICE_NORMAL and golden seven common and PRICE_CHEAPEST. Text keys
    /// are literals with their own spelling, as with HornDevil and POWERUP_NAME_DEVIL_HORN, so
    /// renaming an identifier doesn't rename its key. Boardgame_C_Dealer alone sets DescriptionKey.
    /// The golden symbols need no initializer, so their entries end at the constructor call.
    /// </summary>
    private static CatalogueEntry[] Catalogue_Families() =>
    [
        new(Identifier.HornChilyRed, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SPICY_RED")
        {
            // All five peppers set the full trio of equip, unequip and throw-away handlers, so a
            // new pepper modelled on them needs three static handlers of its own. Other families
            // use fewer: three puppets and the holes set just OnThrowAway, and most boardgame
            // pieces set none. Necronomicon and PhotoBook set OnEquip without OnUnequip, so their
            // entries hold nothing to reverse the equip step. Red and green also leave
            // UnlockMissionKey unset, unlike the golden, rotten and bell peppers. Each handler is
            // bound by name, so an entry copied from a neighbour keeps running the neighbour's
            // effect until all three names are changed.
            OnEquip = PFunc_OnEquip_SpicyPepper_Red,
            OnUnequip = PFunc_OnUnequip_SpicyPepper_Red,
            OnThrowAway = PFunc_OnThrowAway_SpicyPepper_Red,
        },
        new(Identifier.HornChilyGreen, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_SPICY_GREEN")
        {
            OnEquip = PFunc_OnEquip_SpicyPepper_Green,
            OnUnequip = PFunc_OnUnequip_SpicyPepper_Green,
            OnThrowAway = PFunc_OnThrowAway_SpicyPepper_Green,
        },
        new(Identifier.GoldenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_GOLDEN_PEPPER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_PEPPER",
            OnEquip = PFunc_OnEquip_GoldenPepper,
            OnUnequip = PFunc_OnUnequip_GoldenPepper,
            OnThrowAway = PFunc_OnThrowAway_GoldenPepper,
        },
        new(Identifier.RottenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ROTTEN_PEPPER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROTTEN_PEPPER",
            OnEquip = PFunc_OnEquip_RottenPepper,
            OnUnequip = PFunc_OnUnequip_RottenPepper,
            OnThrowAway = PFunc_OnThrowAway_RottenPepper,
        },
        new(Identifier.BellPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BELL_PEPPER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BELL_PEPPER",
            OnEquip = PFunc_OnEquip_BellPepper,
            OnUnequip = PFunc_OnUnequip_BellPepper,
            OnThrowAway = PFunc_OnThrowAway_BellPepper,
        },
        new(Identifier.ChastityBelt, Archetype.religious, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_CASTITY_BELT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CASTITY_BELT",
        },
        new(Identifier.EvilDeal, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_UNREACHABLE, "POWERUP_NAME_PACT_WITH_THE_DEVIL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PACT_WITH_THE_DEVIL",
        },
        new(Identifier.HornDevil, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_DEVIL_HORN")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DEVIL_HORN",
            OnEquip = PFunc_OnEquip_DevilHorn,
            OnUnequip = PFunc_OnUnequip_DevilHorn,
        },
        new(Identifier.Necronomicon, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL, "POWERUP_NAME_NECRONOMICON")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NECRONOMICON",
            OnEquip = PFunc_OnEquip_Necronomicon,
        },
        new(Identifier.Baphomet, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_BAPHOMET")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BAPHOMET",
            OnEquip = PFunc_OnEquip_Baphomet,
            OnUnequip = PFunc_OnUnequip_Baphomet,
        },
        new(Identifier.Cross, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_CROSS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CROSS",
            OnEquip = PFunc_OnEquip_Cross,
            OnUnequip = PFunc_OnUnequip_Cross,
        },
        new(Identifier.Rosary, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ROSARY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROSARY",
            OnEquip = PFunc_OnEquip_Rosary,
            OnUnequip = PFunc_OnUnequip_Rosary,
        },
        new(Identifier.BookOfShadows, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_BOOK_OF_SHADOWS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOOK_OF_SHADOWS",
            OnEquip = PFunc_OnEquip_BookOfShadows,
            OnUnequip = PFunc_OnUnequip_BookOfShadows,
        },
        new(Identifier.Gabibbh, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_GABIBBH")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GABIBBH",
            OnEquip = PFunc_OnEquip_Gabibbh,
            OnUnequip = PFunc_OnUnequip_Gabibbh,
        },
        new(Identifier.PossessedPhone, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POSSESSED_PHONE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_POSSESSED_PHONE",
            OnEquip = PFunc_OnEquip_PossessedPhone,
            OnUnequip = PFunc_OnUnequip_PossessedPhone,
        },
        new(Identifier.MysticalTomato, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_MAGIC_TOMATO")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_MAGIC_TOMATO",
            OnEquip = PFunc_OnEquip_MysticalTomato,
            OnUnequip = PFunc_OnUnequip_MysticalTomato,
        },
        new(Identifier.RitualBell, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RITUAL_BELL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RITUAL_BELL",
            OnEquip = PFunc_OnEquip_RitualBell,
            OnUnequip = PFunc_OnUnequip_RitualBell,
        },
        new(Identifier.CrystalSkull, Archetype.religious, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,
            "POWERUP_NAME_DEMON_CRYSTAL_SKULL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRYSTAL_SKULL",
            OnEquip = PFunc_OnEquip_CrystalSkull,
            OnUnequip = PFunc_OnUnequip_CrystalSkull,
        },
        new(Identifier.HolyBible, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_HOLY_BIBLE")
        {
            OnEquip = PFunc_OnEquip_HolyBible,
            OnUnequip = PFunc_OnUnequip_HolyBible,
        },
        new(Identifier.PhotoBook, Archetype.symbolInstants, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_PHOTO_BOOK")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PHOTO_BOOK",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_PhotoBook,
        },
        new(Identifier.SymbolInstant_Lemon, Archetype.symbolInstants, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,
            "POWERUP_NAME_LEMON_PICTURE")
        {
            OnEquip = PFunc_OnEquip_LemonPicture,
            OnUnequip = PFunc_OnUnequip_LemonPicture,
        },
        new(Identifier.SymbolInstant_Cherry, Archetype.symbolInstants, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,
            "POWERUP_NAME_CHERRY_PICTURE")
        {
            OnEquip = PFunc_OnEquip_CherryPicture,
            OnUnequip = PFunc_OnUnequip_CherryPicture,
        },
        new(Identifier.SymbolInstant_Thrisk, Archetype.symbolInstants, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL,
            "POWERUP_NAME_THRISK_PICTURE")
        {
            OnEquip = PFunc_OnEquip_ThriskPicture,
            OnUnequip = PFunc_OnUnequip_ThriskPicture,
        },
        new(Identifier.SymbolInstant_Bell, Archetype.symbolInstants, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL,
            "POWERUP_NAME_BELL_PICTURE")
        {
            OnEquip = PFunc_OnEquip_BellPicture,
            OnUnequip = PFunc_OnUnequip_BellPicture,
        },
        new(Identifier.SymbolInstant_Diamond, Archetype.symbolInstants, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_DIAMOND_PICTURE")
        {
            OnEquip = PFunc_OnEquip_DiamondPicture,
            OnUnequip = PFunc_OnUnequip_DiamondPicture,
        },
        new(Identifier.SymbolInstant_Treasure, Archetype.symbolInstants, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_COINS_PICTURE")
        {
            OnEquip = PFunc_OnEquip_CoinsPicture,
            OnUnequip = PFunc_OnUnequip_CoinsPicture,
        },
        new(Identifier.SymbolInstant_Seven, Archetype.symbolInstants, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_SEVEN_PICTURE")
        {
            OnEquip = PFunc_OnEquip_SevenPicture,
            OnUnequip = PFunc_OnUnequip_SevenPicture,
        },
        new(Identifier.GeneralModCharm_Clicker, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_CLICKER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CLICKER",
        },
        new(Identifier.GeneralModCharm_ThriskBellBattery, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_THRISKBELL_BATTERY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THRISKBELL_BATTERY",
        },
        new(Identifier.GeneralModCharm_CrystalSphere, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_CRYSTAL_SPHERE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRYSTAL_SPHERE",
        },
        new(Identifier.GoldenKingMida, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_GOLDEN_KING_MIDA")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_KING_MIDA",
        },
        new(Identifier.Boardgame_C_Dealer, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_BOARDGAME_C_DELAER")
        {
            DescriptionKey = "POWERUP_DESCR_BOARDGAME_C_DEALER",
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_DEALER",
            OnEquip = PFunc_OnEquip_Dealer,
            OnUnequip = PFunc_OnUnequip_Dealer,
        },
        new(Identifier.PuppetPersonalTrainer, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_COMMON_PUPPET_PERSONAL_TRAINER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_PERSONAL_TRAINER",
            OnThrowAway = PFunc_OnThrowAway_PuppetPersonalTrainer,
        },
        new(Identifier.PuppetElectrician, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_COMMON_PUPPET_ELETRICIAN")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_ELETRICIAN",
            OnThrowAway = PFunc_OnThrowAway_PuppetElectrician,
        },
        new(Identifier.PuppetFortuneTeller, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_COMMON_PUPPET_FORTUNE_TELLER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_FORTUNE_TELLER",
            OnThrowAway = PFunc_OnThrowAway_PuppetFortuneTeller,
        },
        new(Identifier.Boardgame_M_Capitalist, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
            "POWERUP_NAME_BOARDGAME_M_CAPITALIST")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_CAPITALIST",
        },
        new(Identifier.GoldenSymbol_Lemon, Archetype.goldenSymbols, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_LEMON_GOLD"),
        new(Identifier.GoldenSymbol_Cherry, Archetype.goldenSymbols, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_CHERRY_GOLD"),
        new(Identifier.GoldenSymbol_Thrisk, Archetype.goldenSymbols, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_THRISK_GOLD"),
        new(Identifier.GoldenSymbol_Bell, Archetype.goldenSymbols, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_BELL_GOLD"),
        new(Identifier.GoldenSymbol_Diamond, Archetype.goldenSymbols, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,
            "POWERUP_NAME_DIAMOND_GOLD"),
        new(Identifier.GoldenSymbol_Treasure, Archetype.goldenSymbols, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_COINS_GOLD"),
        new(Identifier.GoldenSymbol_Seven, Archetype.goldenSymbols, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SEVEN_GOLD"),
        new(Identifier.Boardgame_C_Bricks, Archetype.boardgameC, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST,
            "POWERUP_NAME_BOARDGAME_C_BRICKS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_BRICKS",
        },
        new(Identifier.Boardgame_C_Wood, Archetype.boardgameC, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST,
            "POWERUP_NAME_BOARDGAME_C_WOOD")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_WOOD",
        },
        new(Identifier.Boardgame_C_Sheep, Archetype.boardgameC, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_C_SHEEP")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_SHEEP",
        },
        new(Identifier.Boardgame_C_Wheat, Archetype.boardgameC, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_C_WHEAT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_WHEAT",
        },
        new(Identifier.Boardgame_C_Stone, Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_C_STONE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_STONE",
        },
        new(Identifier.Boardgame_C_Harbor, Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_C_HARBOR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_HARBOR",
        },
        new(Identifier.Boardgame_C_Thief, Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_C_THIEF")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_THIEF",
        },
        new(Identifier.Boardgame_M_Carriola, Archetype.boardgameM, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_BOARDGAME_M_CARRIOLA")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_CARRIOLA",
        },
        new(Identifier.Boardgame_M_Shoe, Archetype.boardgameM, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_BOARDGAME_M_SHOE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_SHOE",
        },
        new(Identifier.Boardgame_M_Ditale, Archetype.boardgameM, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_M_DITALE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_DITALE",
        },
        new(Identifier.Boardgame_M_FerroDaStiro, Archetype.boardgameM, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,
            "POWERUP_NAME_BOARDGAME_M_FERRO_DA_STIRO")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_FERRO_DA_STIRO",
        },
        new(Identifier.Boardgame_M_Car, Archetype.boardgameM, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BOARDGAME_M_CAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_CAR",
        },
        new(Identifier.Boardgame_M_Ship, Archetype.boardgameM, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BOARDGAME_M_SHIP")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_SHIP",
        },
        new(Identifier.Boardgame_M_Hat, Archetype.boardgameM, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BOARDGAME_M_HAT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_HAT",
        },
        new(Identifier.PlayingCard_HeartsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
            "POWERUP_NAME_PLAYING_CARD_ACE_HEART")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_HEART",
            OnEquip = PFunc_OnEquip_ClassicPlayingCard_AceOfHearts,
            OnUnequip = PFunc_OnUnequip_ClassicPlayingCard_AceOfHearts,
        },
        new(Identifier.PlayingCard_ClubsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
            "POWERUP_NAME_PLAYING_CARD_ACE_CLUBS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_CLUBS",
        },
        new(Identifier.PlayingCard_DiamondsAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
            "POWERUP_NAME_PLAYING_CARD_ACE_DIAMONDS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_DIAMONDS",
            OnEquip = PFunc_OnEquip_ClassicPlayingCard_AceOfDiamonds,
            OnUnequip = PFunc_OnUnequip_ClassicPlayingCard_AceOfDiamonds,
        },
        new(Identifier.PlayingCard_SpadesAce, Archetype.classicPlayingCards, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL,
            "POWERUP_NAME_PLAYING_CARD_ACE_SPADES")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PLAYING_CARD_ACE_SPADES",
        },
        new(Identifier.Dice_4, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_DICE_4")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE4",
        },
        new(Identifier.Dice_6, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_DICE_6")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE6",
            OnEquip = PFunc_Dice6_OnEquipped,
            OnUnequip = PFunc_Dice6_OnUnequipped,
        },
        new(Identifier.Dice_20, Archetype.dices, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_DICE_20")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DICE20",
            OnEquip = PFunc_Dice20_OnEquipped,
            OnUnequip = PFunc_Dice20_OnUnequipped,
        },
        new(Identifier.Hole_Circle, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOLE_CIRCLE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CIRLCE",
            OnThrowAway = PFunc_OnThrowAway_HoleCircle,
        },
        new(Identifier.Hole_Romboid, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_HOLE_ROMBOID")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_HOLE_ROMBOID",
            OnThrowAway = PFunc_OnThrowAway_HoleRomboid,
        },
        new(Identifier.Hole_Cross, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_HIGH_HIGH, "POWERUP_NAME_HOLE_CROSS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CROSS",
            OnThrowAway = PFunc_OnThrowAway_HoleCross,
        },
    ];
}
