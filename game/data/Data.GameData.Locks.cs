/*
 * Works out which charms are still locked, as the entries of lockedPowerups minus those of
 * unlockedPowerups. The difference lies in lockedPowerups_ResultingList, which
 * LockedPowerups_GetList refills and hands out; it is the same list object each time, so a caller
 * that keeps it sees it change. Unlocking adds to unlockedPowerups and takes the charm out of the
 * difference, while lockedPowerups stays whole. Saving turns only the unlocked names into a
 * string, and loading reads them back before the difference is computed again.
 */
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

public static partial class Data
{
    public sealed partial class GameData
    {
        /// <summary>What a new player has to earn. The terminal offers them in this order.</summary>
        private static readonly PowerupScript.Identifier[] InitiallyLocked =
        [
            Skeleton_Arm1, Skeleton_Arm2, Skeleton_Leg1, Skeleton_Leg2, Skeleton_Head, OneTrickPony, Ankh, FruitBasket, ThriskBell,
            Necklace, SevenSinsStone, RedCrystal, Hole_Circle, Hole_Romboid, Hole_Cross, PissJar, PoopJar, Button2X, SuperCapacitor,
            CarBattery, CardboardHouse, Cigarettes, ElectricityCounter, PotatoPower, Necronomicon, HornDevil, CrankGenerator,
            Baphomet, GeneralModCharm_Clicker, GeneralModCharm_ThriskBellBattery, GeneralModCharm_CrystalSphere, GoldenKingMida,
            Boardgame_C_Dealer, Boardgame_M_Capitalist, PuppetPersonalTrainer, PuppetElectrician, PuppetFortuneTeller,
            Boardgame_C_Bricks, Boardgame_C_Harbor, Boardgame_C_Sheep, Boardgame_C_Stone, Boardgame_C_Thief, Boardgame_C_Wheat,
            Boardgame_C_Wood, Boardgame_M_Car, Boardgame_M_Carriola, Boardgame_M_Ditale, Boardgame_M_FerroDaStiro, Boardgame_M_Hat,
            Boardgame_M_Ship, Boardgame_M_Shoe, Dice_4, Dice_6, Dice_20, GoldenPepper, RottenPepper, BellPepper, HorseShoeGold,
            LuckyCatFat, LuckyCatSwole, PoopBeetle, HouseContract, DearDiary, PhotoBook, GrattaEVinci_ScratchAndWin,
            ExpiredMedicines, GoldenHand_MidasTouch, Painkillers, Wallet, Calendar, Cross, YellowStar, Wolf, FortuneCookie,
            VineSoupShroom, GiantShroom, FideltyCard, BrokenCalculator, TheCollector, Rosary, BookOfShadows, Gabibbh,
            PossessedPhone, MysticalTomato, RitualBell, CrystalSkull, Sardines, AncientCoin, HamsaUpside, FortuneChanneler, Nose,
            EyeJar, AbstractPainting, Pareidolia, EvilDeal, ChastityBelt, VoiceMailTape, Garbage, AllIn, RingBell, ConsolationPrize,
            ThrisksLandPatch, DarkLotus, StepsCounter, Depression, LocomotiveDiesel, LocomotiveSteam, WeirdClock, MusicTape, DiscA,
            DiscB, DiscC, Jimbo, ShoppingCart, CrowBar, PlayingCard_HeartsAce, PlayingCard_ClubsAce, PlayingCard_DiamondsAce,
            PlayingCard_SpadesAce, _999_AngelHand, _999_EyeOfGod, _999_HolySpirit, _999_SacredHeart, _999_Aureola, _999_TheBlood,
            _999_TheBody, _999_Eternity, _999_AdamsRibcage, _999_OphanimWheels, _666_Avarice, _666_Fraud, _666_Gluttony,
            _666_Heresy, _666_Limbo, _666_Lover1, _666_Lover2, _666_Rage, _666_Sloth, _666_Treachery, _666_Violence,
            _Graft_GarbageS, _Graft_GarbageM, _Graft_GarbageL, _Graft_Amalgama, _Graft_BlackPepper, _Graft_PlatinumDisc,
            _Graft_CosmicCat, _Graft_BlackHole, _Graft_CatToy, _Graft_FingersHamsa, _Graft_FirstPlaceTrophy, _Graft_Lust,
            _Graft_MadEmperor, _Graft_Manglev, _Graft_OldOnesSigil, _Graft_PockerDeck, _Graft_BookOfRa, _Graft_ExoticMatter,
            _Graft_GloriousTrumpet, _Graft_MagicPotion, _Graft_VipCard, _Graft_RWDCart, _Graft_BeachHotel, _Graft_GradedCard,
            _Graft_BoosterPack, _Graft_Sacrifice, _Graft_Sin, _Graft_EternalRest, _Graft_Resurrection, _Graft_Apocalypse,
        ];

        /// <summary>The charms that are still locked, computed anew.</summary>
        public List<PowerupScript.Identifier> LockedPowerups_GetList()
        {
            _LockedPowerupsResultingList_Compute(ensureLists: true);
            return lockedPowerups_ResultingList!;
        }

        /// <summary>As last computed.</summary>
        public int LockedPowerups_GetCount() => lockedPowerups_ResultingList?.Count ?? 0;

        /// <summary>
        /// Hands out the live list, not a copy. It starts with the entry undefined and can hold a
        /// charm twice, since NoteUnlocked adds without looking.
        /// </summary>
        public List<PowerupScript.Identifier> _UnlockedPowerups_GetList()
        {
            _LockedPowerupsSystem_ListsEnsure();
            return unlockedPowerups!;
        }

        /// <summary>Only notes it. <see cref="PowerupScript.Unlock"/> is what the game calls.</summary>
        public void LockedPowerups_Unlock(PowerupScript.Identifier identifier)
        {
            NoteUnlocked(identifier);
            NoteFirstUnlock(isTerminalNeeded: true);
        }

        public void _LockedPowerups_UnlockAll()
        {
            _LockedPowerupsSystem_ListsEnsure();
            // The loop is valid because NoteUnlocked changes the other two lists and not the one
            // walked here. The closing undefined entry is noted along with the charms.
            foreach (var identifier in lockedPowerups!)
                NoteUnlocked(identifier);
            NoteFirstUnlock(isTerminalNeeded: false);
        }

        /// <summary>
        /// Puts both source lists back to their starting state. The difference isn't touched here;
        /// LockedPowerups_GetList computes it from the new lists.
        /// </summary>
        public void _LockedPowerups_LockAll()
        {
            unlockedPowerups = _UnlockedPowerups_Definition();
            lockedPowerups = _LockedPowerups_Definition();
        }

        /// <summary>Of the charms in the room; some that could be unlocked are never made.</summary>
        public bool PowerupRealInstances_AreAllUnlocked()
        {
            // Only a positive answer is kept, and from then on the room isn't looked at again. A
            // negative one is worked out anew at each call.
            if (allPowerupsUnlockedChacheResult)
                return true;
            // Without this check the loop below would find nothing locked in an empty room, and
            // the wrong yes would be kept.
            if (PowerupScript.all.Count == 0)
            {
                Log.Error("Data.game.AllPowerupsAreUnlocked(): Cannot check if there are no powerups instances.");
                return false;
            }
            var locked = LockedPowerups_GetList();
            foreach (var powerup in PowerupScript.all)
            {
                if (IsCharm(powerup.identifier) && locked.Contains(powerup.identifier))
                    return false;
            }
            return allPowerupsUnlockedChacheResult = true;
        }

        /// <summary>While it is locked the player sees no more of it than its shape.</summary>
        public static bool IsPowerupSecret(PowerupScript.Identifier identifier) =>
            PowerupScript.GetPowerup_Quick(identifier) is { } powerup
            && (powerup.isGraftCharm
                || powerup.archetype is PowerupScript.Archetype.skeleton or PowerupScript.Archetype.sacred or PowerupScript.Archetype.evil666);

        private void _LockedPowerups_SavePrepare()
        {
            _unlockedPowerupsString = PlatformDataMaster.EnumListToString(_UnlockedPowerups_GetList(), NameSeparator);
            _LockedPowerupsResultingList_Compute(ensureLists: true);
        }

        private void _LockedPowerups_LoadPrepare()
        {
            PlatformDataMaster.EnumListFromString(
                _unlockedPowerupsString, _UnlockedPowerups_GetList(), affectListOnlyIfDataAvailable: true, NameSeparator);
            // Has to follow the reading, because the difference depends on the names that were
            // just put into unlockedPowerups.
            _LockedPowerupsResultingList_Compute(ensureLists: true);
        }

        /// <summary>
        /// With ensureLists false the three lists must already exist, or the first use of a missing
        /// one throws.
        /// </summary>
        private void _LockedPowerupsResultingList_Compute(bool ensureLists)
        {
            if (ensureLists)
                _LockedPowerupsSystem_ListsEnsure();
            lockedPowerups_ResultingList!.Clear();
            foreach (var identifier in lockedPowerups!)
            {
                // The undefined entry only fills a place in the source lists; left in, it would
                // raise LockedPowerups_GetCount by one.
                if (identifier != undefined)
                    lockedPowerups_ResultingList.Add(identifier);
            }
            // Remove takes out one match and ignores what isn't there, so a charm unlocked twice
            // does no harm. With A, B and undefined locked, and undefined and A unlocked, B is
            // left.
            foreach (var identifier in unlockedPowerups!)
                lockedPowerups_ResultingList.Remove(identifier);
        }

        /// <summary>A record that was read from its file has none of the lists.</summary>
        private void _LockedPowerupsSystem_ListsEnsure()
        {
            unlockedPowerups ??= _UnlockedPowerups_Definition();
            lockedPowerups ??= _LockedPowerups_Definition();
            // This makes an empty list only; until a compute has run, it says nothing about what
            // is locked.
            lockedPowerups_ResultingList ??= _LockedPowerups_ResultingList_Definition();
        }

        private void NoteUnlocked(PowerupScript.Identifier identifier)
        {
            _LockedPowerupsSystem_ListsEnsure();
            unlockedPowerups!.Add(identifier);
            // Keeps LockedPowerups_GetCount right without a full compute. On a list that was only
            // just made there is nothing to remove, and this does nothing.
            lockedPowerups_ResultingList!.Remove(identifier);
        }

        /// <summary>Who sits at the terminal sees it there; everybody else is told once.</summary>
        private void NoteFirstUnlock(bool isTerminalNeeded)
        {
            if (hasEverUnlockedAPowerup)
                return;
            // Set even when no dialogue gets booked below, so a first unlock by a logged-in player
            // uses up the only chance for it.
            hasEverUnlockedAPowerup = true;
            // A single unlock books the dialogue only where a terminal exists; unlocking
            // everything books it without one too. In both cases a player who is logged in gets
            // none.
            if ((TerminalScript.instance.Exists() || !isTerminalNeeded) && !TerminalScript.IsLoggedIn())
                GameplayMaster.unlockPowerupFirstTimeDialogueBooked = true;
        }

        private static List<PowerupScript.Identifier> _UnlockedPowerups_Definition() => [undefined];

        /// <summary>
        /// The spread makes a new list each time, so changes to a record's list never reach the
        /// shared InitiallyLocked.
        /// </summary>
        private static List<PowerupScript.Identifier> _LockedPowerups_Definition() => [.. InitiallyLocked, undefined];

        /// <summary>
        /// The number is the capacity, not a length: the list starts empty, with room for one entry
        /// per identifier below count.
        /// </summary>
        private static List<PowerupScript.Identifier> _LockedPowerups_ResultingList_Definition() => new((int)PowerupScript.Identifier.count);
    }
}
