/*
 * Builds the entries for five skeleton pieces, followed by the many charms whose archetype is
 * generic. Each entry is a constructor call with the required values, optionally followed by an
 * initializer for unlock key, instant flag, buy limit and handlers. The handlers are stored as
 * references and run later by whatever uses the entry. This array doesn't hold the whole generic
 * family, because the catalogue of families marks its three hole charms generic as well. Code that
 * needs every generic charm therefore has to filter the combined entries by archetype and not rely
 * on this one method.
 */
namespace Quarnvale;

/// <remarks>The skeleton and the charms without a family.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// Eight entries here set IsInstant, from Cigarettes to CarBattery, and each has OnEquip but no
    /// OnUnequip, so the entry offers no step that takes the effect back. The skeleton pieces,
    /// Depression and HouseContract lack OnUnequip too, yet aren't instant; a missing OnUnequip
    /// therefore doesn't mark a charm as instant. CardboardHouse is the one entry limited by
    /// MAX_BUY_TIMES_ONCE. FruitBasket, Jimbo and GrandmasPurse add OnThrowAway to the usual pair.
    /// Stonks, Megaphone, ThriskPet and CatTreats have no initializer, so everything optional keeps
    /// the value CatalogueEntry gives it, and readers of an entry must cope with handlers that were
    /// never set.
    /// </summary>
    private static CatalogueEntry[] Catalogue_Generic() =>
    [
        new(Identifier.Skeleton_Arm1, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_ARM")
        {
            // The two arms and two legs combine this limit with PRICE_FREE and the legendary
            // reroll chance, while Skeleton_Head sets no limit and is common at PRICE_CHEAPEST.
            // Copying a limb to start an ordinary charm would carry the limit along, so remove
            // this line in that case. All five pieces share one equip handler, which has to work
            // for any of them; a change to it affects the whole set. Both arms use one name key
            // and both legs another, so a name key doesn't identify a single charm, and lookups
            // need the identifier.
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        },
        new(Identifier.Skeleton_Arm2, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_ARM")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        },
        new(Identifier.Skeleton_Leg1, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_LEG")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        },
        new(Identifier.Skeleton_Leg2, Archetype.skeleton, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SKELETON_LEG")
        {
            MaxBuyTimes = MAX_BUY_TIMES_NEVER,
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        },
        new(Identifier.Skeleton_Head, Archetype.skeleton, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SKELETON_HEAD")
        {
            OnEquip = PFunc_OnEquip_SkeletonPiecesCommon,
        },
        new(Identifier.Mushrooms, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MUSHROOM")
        {
            OnEquip = PFunc_OnEquip_Shrooms,
            OnUnequip = PFunc_OnUnequip_Shrooms,
        },
        new(Identifier.Rorschach, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RORSCHACH")
        {
            OnEquip = PFunc_OnEquip_Rorschach,
            OnUnequip = PFunc_OnUnequip_Rorschach,
        },
        new(Identifier.ThriskPot, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_THRISKPOT")
        {
            OnEquip = PFunc_OnEquip_ThriskPot,
            OnUnequip = PFunc_OnUnequip_ThriskPot,
        },
        new(Identifier.Hourglass, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOURGLASS")
        {
            OnEquip = PFunc_OnEquip_Hourglass,
            OnUnequip = PFunc_OnUnequip_Hourglass,
        },
        new(Identifier.FruitBasket, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_FRUIT_BASKET")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FRUIT_BASKET",
            OnEquip = PFunc_OnEquip_FruitBasket,
            OnUnequip = PFunc_OnUnequip_FruitBasket,
            OnThrowAway = PFunc_OnThrowAway_FruitBasket,
        },
        new(Identifier.SevenSinsStone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAP, "POWERUP_NAME_7_SINS_STONE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_7_SINS_STONE",
            OnEquip = PFunc_OnEquip_7SinsStone,
            OnUnequip = PFunc_OnUnequip_7SinsStone,
        },
        new(Identifier.Necklace, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_WIFE_NECKLACE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WIFE_NECKLACE",
        },
        new(Identifier.ThriskBell, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKBELL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THRISKBELL",
            OnEquip = PFunc_OnEquip_ThriskBell,
            OnUnequip = PFunc_OnUnequip_ThriskBell,
        },
        new(Identifier.Cigarettes, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_CIGARETTES")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CIGARETTES",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_Cigarettes,
        },
        new(Identifier.ElectricityCounter, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_ELECTRICITY_METER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_ELECTRICITY_METER",
        },
        new(Identifier.PotatoPower, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POTATO_BATTERY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_POTATO_BATTERY",
            OnEquip = PFunc_OnEquip_PotatoPower,
            OnUnequip = PFunc_OnUnequip_PotatoPower,
        },
        new(Identifier.CardboardHouse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CARDBOARD_HOUSE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CARDBOARD_HOUSE",
            IsInstant = true,
            MaxBuyTimes = MAX_BUY_TIMES_ONCE,
            OnEquip = PFunc_OnEquip_CardboardHouse,
        },
        new(Identifier.CrowBar, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_CROWBAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CROWBAR",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_CrowBar,
        },
        new(Identifier.ShoppingCart, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_SHOPPING_KART")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_SHOPPING_KART",
        },
        new(Identifier.Jimbo, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_JIMBO")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_JIMBO",
            OnEquip = PFunc_OnEquip_Jimbo,
            OnUnequip = PFunc_OnUnequip_Jimbo,
            OnThrowAway = PFunc_OnThrowAway_Jimbo,
        },
        new(Identifier.DiscC, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_C")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_C",
            OnEquip = PFunc_OnEquip_DiscC,
            OnUnequip = PFunc_OnUnequip_DiscC,
        },
        new(Identifier.DiscB, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_B")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_B",
            OnEquip = PFunc_OnEquip_DiscB,
            OnUnequip = PFunc_OnUnequip_DiscB,
        },
        new(Identifier.DiscA, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_A")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_A",
            OnEquip = PFunc_OnEquip_DiscA,
            OnUnequip = PFunc_OnUnequip_DiscA,
        },
        new(Identifier.MusicTape, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_HIGH, "POWERUP_NAME_MUSIC_TAPE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_MUSIC_TAPE",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_MusicTape,
        },
        new(Identifier.WeirdClock, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_BACKWARDS_CLOCK")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BACKWARDS_CLOCK",
            OnEquip = PFunc_OnEquip_WeirdClock,
            OnUnequip = PFunc_OnUnequip_WeirdClock,
        },
        new(Identifier.LocomotiveSteam, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_STEAM")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_STEAM",
            OnEquip = PFunc_OnEquip_SteamLocomotive,
            OnUnequip = PFunc_OnUnequip_SteamLocomotive,
        },
        new(Identifier.LocomotiveDiesel, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_DIESEL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_DIESEL",
            OnEquip = PFunc_OnEquip_DieselLocomotive,
            OnUnequip = PFunc_OnUnequip_DieselLocomotive,
        },
        new(Identifier.Depression, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_DEPRESSION")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DEPRESSION",
            OnEquip = PFunc_OnEquip_Depression,
        },
        new(Identifier.DarkLotus, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL, "POWERUP_NAME_BLACK_LOTUS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BLACK_LOTUS",
        },
        new(Identifier.ThrisksLandPatch, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_THRISK_LAND_PATCH")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LAND_PATCH",
            OnEquip = PFunc_OnEquip_FieldOfThrisks,
            OnUnequip = PFunc_OnUnequip_FieldOfThrisks,
        },
        new(Identifier.ConsolationPrize, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CONSOLATION_PRIZE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CONSOLATION_PRIZE",
            OnEquip = PFunc_OnEquip_ConsolationPrize,
            OnUnequip = PFunc_OnUnequip_ConsolationPrize,
        },
        new(Identifier.RingBell, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_RING_BELL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_RING_BELL",
            OnEquip = PFunc_OnEquip_RingBell,
            OnUnequip = PFunc_OnUnequip_RingBell,
        },
        new(Identifier.VoiceMailTape, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_VOICEMAIL_TAPE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_VOICEMAIL_TAPE",
        },
        new(Identifier.Pareidolia, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_CHEAP, "POWERUP_NAME_PARIDOLIA")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PARIDOLIA",
            OnEquip = PFunc_OnEquip_Pareidolia,
            OnUnequip = PFunc_OnUnequip_Pareidolia,
        },
        new(Identifier.AbstractPainting, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ABSTRACT_PAINTING")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_ABSTRACT_PAINTING",
            OnEquip = PFunc_OnEquip_AbstractPainting,
            OnUnequip = PFunc_OnUnequip_AbstractPainting,
        },
        new(Identifier.EyeJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_EYE_JAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EYE_JAR",
        },
        new(Identifier.Nose, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_ZANDROS_NOSE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NOSE",
        },
        new(Identifier.FortuneChanneler, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_FORTUNE_CHANNELER")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_CHANNELER",
            OnEquip = PFunc_OnEquip_ChannelerOfFortune,
            OnUnequip = PFunc_OnUnequip_ChannelerOfFortune,
        },
        new(Identifier.HorseShoeGold, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH,
            "POWERUP_NAME_GOLDEN_HORSESHOE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HORSESHOE",
            OnEquip = PFunc_OnEquip_GoldenHorseShoe,
            OnUnequip = PFunc_OnUnequip_GoldenHorseShoe,
        },
        new(Identifier.HamsaUpside, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HAMSA_UPSIDE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HAMSA_UPSIDE",
            OnEquip = PFunc_OnEquip_UpsideHamsa,
            OnUnequip = PFunc_OnUnequip_UpsideHamsa,
        },
        new(Identifier.AncientCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ANCIENT_COIN")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANCIENT_COIN",
            OnEquip = PFunc_OnEquip_AncientCoin,
            OnUnequip = PFunc_OnUnequip_AncientCoin,
        },
        new(Identifier.LuckyCatFat, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_LUCKY_CAT_FAT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_FAT",
            OnEquip = PFunc_OnEquip_LuckyCatFat,
            OnUnequip = PFunc_OnUnequip_LuckyCatFat,
        },
        new(Identifier.LuckyCatSwole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL,
            "POWERUP_NAME_LUCKY_CAT_SWOLE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_SWOLE",
            OnEquip = PFunc_OnEquip_LuckyCatSwole,
            OnUnequip = PFunc_OnUnequip_LuckyCatSwole,
        },
        new(Identifier.TheCollector, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_THE_COLLECTOR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THE_COLLECTOR",
        },
        new(Identifier.BrokenCalculator, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
            "POWERUP_NAME_BROKEN_CALCULATOR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BROKEN_CALCULATOR",
            OnEquip = PFunc_OnEquip_BrokenCalculator,
            OnUnequip = PFunc_OnUnequip_BrokenCalculator,
        },
        new(Identifier.Sardines, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_SARDINES")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SARDINES",
        },
        new(Identifier.FideltyCard, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_FIDELTY_CARD")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FIDELTY_CARD",
            OnEquip = PFunc_OnEquip_FideltyCard,
            OnUnequip = PFunc_OnUnequip_FideltyCard,
        },
        new(Identifier.GiantShroom, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_GIGA_SHROOM")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GIGA_SHROOM",
            OnEquip = PFunc_OnEquip_GiantShroom,
            OnUnequip = PFunc_OnUnequip_GiantShroom,
        },
        new(Identifier.VineSoupShroom, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_VINESOUP_SHROOM")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_VINESOUP_SHROOM",
            OnEquip = PFunc_OnEquip_VineShroom,
            OnUnequip = PFunc_OnUnequip_VineShroom,
        },
        new(Identifier.FortuneCookie, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FORTUNE_COOKIE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_COOKIE",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_FortuneCookie,
        },
        new(Identifier.YellowStar, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_YELLOW_STAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_YELLOW_STAR",
            OnEquip = PFunc_OnEquip_YellowStar,
            OnUnequip = PFunc_OnUnequip_YellowStar,
        },
        new(Identifier.Calendar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_CALENDAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CALENDAR",
        },
        new(Identifier.Wallet, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_WALLET")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WALLET",
        },
        new(Identifier.Painkillers, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_PAIN_KILLERS")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PAIN_KILLERS",
        },
        new(Identifier.GoldenHand_MidasTouch, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_GOLDEN_HAND")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HAND",
            OnEquip = PFunc_OnEquip_GoldenHandMidaTouch,
            OnUnequip = PFunc_OnUnequip_GoldenHandMidaTouch,
        },
        new(Identifier.ExpiredMedicines, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAPEST,
            "POWERUP_NAME_EXPIRED_MEDICINES")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EXPIRED_MEDICINES",
        },
        new(Identifier.GrattaEVinci_ScratchAndWin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH,
            "POWERUP_NAME_GRATTA_E_VINCI")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GRATTA_E_VINCI",
        },
        new(Identifier.CrankGenerator, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CRANK_GENERATOR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRANK_GENERATOR",
            OnEquip = PFunc_OnEquip_CrankGenerator,
            OnUnequip = PFunc_OnUnequip_CrankGenerator,
        },
        new(Identifier.SuperCapacitor, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_SUPER_CAPACITOR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SUPER_CAPACITOR",
            OnEquip = PFunc_OnEquip_SuperCapacitor,
            OnUnequip = PFunc_OnUnequip_SuperCapacitor,
        },
        new(Identifier.DearDiary, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_DIARY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DIARY",
            OnEquip = PFunc_OnEquip_DearDiary,
            OnUnequip = PFunc_OnUnequip_DearDiary,
        },
        new(Identifier.HouseContract, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HOUSE_CONTRACT")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HOUSE_CONTRACT",
            OnEquip = PFunc_OnEquip_HouseContract,
        },
        new(Identifier.PoopBeetle, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_POOP_BEETLE")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DUNG_BEETLE",
            OnEquip = PFunc_OnEquip_PoopBeetle,
            OnUnequip = PFunc_OnUnequip_PoopBeetle,
        },
        new(Identifier.OneTrickPony, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ONE_TRICK_PONY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ONE_TRICK_PONY",
            OnEquip = PFunc_OnEquip_OneTrickPony,
            OnUnequip = PFunc_OnUnequip_OneTrickPony,
        },
        new(Identifier.Ankh, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ANKH")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANKH",
            OnEquip = PFunc_OnEquip_Ankh,
            OnUnequip = PFunc_OnUnequip_Ankh,
        },
        new(Identifier.ThriskVoucher, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_THRISK_VOUCHER")
        {
            IsInstant = true,
            OnEquip = PFunc_OnEquip_ThriskVoucher,
        },
        new(Identifier.MoneyBriefCase, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MONEY_BRIEF_CASE")
        {
            IsInstant = true,
            OnEquip = PFunc_OnEquip_MoneyBriefCase,
        },
        new(Identifier.PoopJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_POOP_JAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_POOP_JAR",
            OnEquip = PFunc_OnEquip_PoopJar,
            OnUnequip = PFunc_OnUnequip_PoopJar,
        },
        new(Identifier.PissJar, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_PISS_JAR")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_PISS_JAR",
            OnEquip = PFunc_OnEquip_PissJar,
            OnUnequip = PFunc_OnUnequip_PissJar,
        },
        new(Identifier.CarBattery, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CAR_BATTERY")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CAR_BATTERY",
            IsInstant = true,
            OnEquip = PFunc_OnEquip_CarBattery,
        },
        new(Identifier.Stonks, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_STONKS"),
        new(Identifier.ToyTrain, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_TOY_TRAIN")
        {
            OnEquip = PFunc_OnEquip_ToyTrain,
            OnUnequip = PFunc_OnUnequip_ToyTrain,
        },
        new(Identifier.Megaphone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_REALLY_HIGH, "POWERUP_NAME_MEGAPHONE"),
        new(Identifier.Button2X, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_2XBUTTON")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_2XBUTTON",
        },
        new(Identifier.ThriskPet, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKPET"),
        new(Identifier.CatTreats, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_CAT_FOOD"),
        new(Identifier.Pentacle, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_PENTACLE")
        {
            OnEquip = PFunc_OnEquip_Pentacle,
            OnUnequip = PFunc_OnUnequip_Pentacle,
        },
        new(Identifier.GrandmasPurse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_GRANDMA_PURSE")
        {
            OnEquip = PFunc_OnEquip_GrandmasPurse,
            OnUnequip = PFunc_OnUnequip_GrandmasPurse,
            OnThrowAway = PFunc_OnThrowAway_GrandmasPurse,
        },
        new(Identifier.RedCrystal, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RED_CRYSTAL")
        {
            UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RED_CRYSTAL",
            OnEquip = PFunc_OnEquip_RedCrystal,
            OnUnequip = PFunc_OnUnequip_RedCrystal,
        },
        new(Identifier.HamsaInverted, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_INVERTED_HAMSA")
        {
            OnEquip = PFunc_OnEquip_InvertedHamsa,
            OnUnequip = PFunc_OnUnequip_InvertedHamsa,
        },
        new(Identifier.TarotDeck, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_TAROT_DECK")
        {
            OnEquip = PFunc_OnEquip_TarotDeck,
            OnUnequip = PFunc_OnUnequip_TarotDeck,
        },
        new(Identifier.FakeCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FAKE_COIN")
        {
            OnEquip = PFunc_OnEquip_FakeCoin,
            OnUnequip = PFunc_OnUnequip_FakeCoin,
        },
        new(Identifier.HorseShoe, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_HORSESHOE")
        {
            OnEquip = PFunc_OnEquip_HorseShoe,
            OnUnequip = PFunc_OnUnequip_HorseShoe,
        },
        new(Identifier.LuckyCat, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_LUCKY_CAT")
        {
            OnEquip = PFunc_OnEquip_LuckyCat,
            OnUnequip = PFunc_OnUnequip_LuckyCat,
        },
    ];
}
