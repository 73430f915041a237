/*
 * Counts steps toward unlocking charms and tells how many are still missing. Each UnlockSteps_
 * property reads its stored counter, and writes go through UnlockStepsSet, which skips runs from
 * typed seeds, stores the number and unlocks the charm once the limit is reached. The static
 * UnlockStepsMissing getters compare a count with the same limit through Missing; most read a
 * counter of inst, the last ones read statistics of the current run from GameplayData. The two
 * UnlockableSteps_ methods raise several counters for one event. The counters are fields of the
 * record and are saved with it.
 */
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

public static partial class Data
{
    /// <summary>How often the player did what unlocks a charm, and how often he still has to.</summary>
    public sealed partial class GameData
    {
        /// <summary>
        /// The setter and the UnlockStepsMissing getter of a counter share its limit, so a change
        /// here moves both. UnlockStepsSet compares only on a write: were this lowered from 50 to
        /// 30, a stored 40 would show nothing missing at once, yet the charm would unlock only when
        /// 41 is written.
        /// </summary>
        public const int UNLSTEPS_MAX_ELECTRICITY_COUNTER = 50;
        public const int UNLSTEPS_MAX_DARK_LOTUS = 200;
        public const int UNLSTEPS_MAX_THRISKS_LAND_PATCH = 50;
        public const int UNLSTEPS_MAX_ALL_IN = 100;
        public const int UNLSTEPS_MAX_GARBAGE = 50;
        public const int UNLSTEPS_MAX_VOICE_MAIL = 50;
        public const int UNLSTEPS_MAX_FORTUNE_CHANNELER = 100;
        public const int UNLSTEPS_MAX_HAMSA_UPSIDE = 100;
        public const int UNLSTEPS_MAX_ANCIENT_COIN = 100;
        public const int UNLSTEPS_MAX_SARDINES = 200;
        public const int UNLSTEPS_MAX_ROSARY = 10;
        public const int UNLSTEPS_MAX_FORTUNE_COOKIE = 10;
        public const int UNLSTEPS_MAX_YELLOW_STAR = 10;
        public const int UNLSTEPS_MAX_CROSS = 100;
        public const int UNLSTEPS_MAX_CALENDAR = 30;
        public const int UNLSTEPS_MAX_PAINKILLERS = 50;
        public const int UNLSTEPS_MAX_SCRATCH_AND_WIN = 25;
        public const int UNLSTEPS_MAX_PHOTO_BOOK = 50;
        public const int UNLSTEPS_MAX_BAPHOMET = 666;
        public const int UNLSTEPS_MAX_DUNG_BEETLE_STERCORARO = 300;
        public const int UNLSTEPS_MAX_LUCKY_CAT_FAT = 50;
        public const int UNLSTEPS_MAX_LUCKY_CAT_SWOLE = 25;
        /// <summary>
        /// Belongs to UnlockSteps_HorseShoeGold, where the two words stand the other way round.
        /// </summary>
        public const int UNLSTEPS_MAX_GOLDEN_HORSESHOE = 7;
        public const int UNLSTEPS_MAX_GOLDEN_PEPPER = 30;
        public const int UNLSTEPS_MAX_ROTTEN_PEPPER = 20;
        public const int UNLSTEPS_MAX_BELL_PEPPER = 30;
        /// <summary>
        /// This limit and the two below belong to the Hole_ charms: Abyssu to Hole_Circle, Vorago
        /// to Hole_Romboid, Barathrum to Hole_Cross.
        /// </summary>
        public const int UNLSTEPS_MAX_ABYSSU = 100;
        public const int UNLSTEPS_MAX_VORAGO = 100;
        public const int UNLSTEPS_MAX_BARATHRUM = 100;
        public const int UNLSTEPS_MAX_SUPER_CAPACITOR = 200;
        public const int UNLSTEPS_MAX_CRANK_GENERATOR = 50;
        public const int UNLSTEPS_MAX_BRICKS = 50;
        public const int UNLSTEPS_MAX_WOOD = 50;
        public const int UNLSTEPS_MAX_SHEEP = 500;
        public const int UNLSTEPS_MAX_WHEAT = 500;
        public const int UNLSTEPS_MAX_STONE = 1000;
        public const int UNLSTEPS_MAX_HARBOR = 1000;
        public const int UNLSTEPS_MAX_THIEF = 1000;
        public const int UNLSTEPS_MAX_CARRIOLA = 500;
        public const int UNLSTEPS_MAX_SHOE = 500;
        public const int UNLSTEPS_MAX_DITALE = 50;
        public const int UNLSTEPS_MAX_IRON = 50;
        public const int UNLSTEPS_MAX_CAR = 1000;
        public const int UNLSTEPS_MAX_SHIP = 1000;
        public const int UNLSTEPS_MAX_TUBA_HAT = 1000;

        /// <summary>
        /// From here down the limits have no stored counter and no setter in this class. The
        /// UnlockStepsMissing getters compare them with statistics of the current run, and reading
        /// those getters unlocks nothing.
        /// </summary>
        public const int UNLSTEPS_MAX_PUPPET_TRAINER = 15;
        public const int UNLSTEPS_MAX_PUPPET_ELECTRICIAN = 15;
        public const int UNLSTEPS_MAX_PUPPET_FORTUNE_TELLER = 15;
        public const int UNLSTEPS_MAX_STEPS_COUNTER = 20;
        /// <summary>
        /// This limit and the next are measured against the same count: after 3 sightings the first
        /// lacks 0 steps and the second still 2.
        /// </summary>
        public const int UNLSTEPS_MAX_DEVIL_HORN = 3;
        public const int UNLSTEPS_MAX_NECRONOMICON = 5;
        /// <summary>
        /// This limit and the two below are twice those of the three puppets and use the same sums:
        /// 20 triggers of lemons and cherries leave 0 for the puppet trainer and 10 for the dealer.
        /// </summary>
        public const int UNLSTEPS_MAX_KING_MIDA = 30;
        public const int UNLSTEPS_MAX_DEALER = 30;
        public const int UNLSTEPS_MAX_RAGING_CAPITALIST = 30;

        /// <summary>
        /// A write replaces the count, so callers add to what they read, as ++ and += do. From 49,
        /// ++ reads 49 and passes 50, which equals the limit and unlocks the charm. In a run from a
        /// typed seed the same ++ leaves 49 in place without a word.
        /// </summary>
        public int UnlockSteps_ElectricityCounter
        {
            get => unlockSteps_ElectricityCounter;
            // The field goes by ref so that UnlockStepsSet can decide whether to store at all;
            // assigning it here first would count typed seeds too.
            set => UnlockStepsSet(ref unlockSteps_ElectricityCounter, value, UNLSTEPS_MAX_ELECTRICITY_COUNTER, Charm.ElectricityCounter);
        }

        /// <summary>
        /// Each discarded charm adds one through UnlockableSteps_OnCharmDiscard, so 200 discards
        /// from zero are enough.
        /// </summary>
        public int UnlockSteps_DarkLotus
        {
            get => unlockSteps_DarkLotus;
            set => UnlockStepsSet(ref unlockSteps_DarkLotus, value, UNLSTEPS_MAX_DARK_LOTUS, Charm.DarkLotus);
        }

        /// <summary>
        /// Also raised on each discard; its limit of 50 is the lowest among the five counters that
        /// event feeds.
        /// </summary>
        public int UnlockSteps_ThrisksLandPatch
        {
            get => unlockSteps_ThrisksLandPatch;
            set => UnlockStepsSet(ref unlockSteps_ThrisksLandPatch, value, UNLSTEPS_MAX_THRISKS_LAND_PATCH, Charm.ThrisksLandPatch);
        }

        public int UnlockSteps_AllIn
        {
            get => unlockSteps_AllIn;
            set => UnlockStepsSet(ref unlockSteps_AllIn, value, UNLSTEPS_MAX_ALL_IN, Charm.AllIn);
        }

        public int UnlockSteps_Garbage
        {
            get => unlockSteps_Garbage;
            set => UnlockStepsSet(ref unlockSteps_Garbage, value, UNLSTEPS_MAX_GARBAGE, Charm.Garbage);
        }

        /// <summary>
        /// The charm behind this counter is called VoiceMailTape in the identifiers.
        /// </summary>
        public int UnlockSteps_VoiceMail
        {
            get => unlockSteps_VoiceMail;
            set => UnlockStepsSet(ref unlockSteps_VoiceMail, value, UNLSTEPS_MAX_VOICE_MAIL, Charm.VoiceMailTape);
        }

        public int UnlockSteps_FortuneChanneler
        {
            get => unlockSteps_FortuneChanneler;
            set => UnlockStepsSet(ref unlockSteps_FortuneChanneler, value, UNLSTEPS_MAX_FORTUNE_CHANNELER, Charm.FortuneChanneler);
        }

        public int UnlockSteps_HamsaUpside
        {
            get => unlockSteps_HamsaUpside;
            set => UnlockStepsSet(ref unlockSteps_HamsaUpside, value, UNLSTEPS_MAX_HAMSA_UPSIDE, Charm.HamsaUpside);
        }

        public int UnlockSteps_AncientCoin
        {
            get => unlockSteps_AncientCoin;
            set => UnlockStepsSet(ref unlockSteps_AncientCoin, value, UNLSTEPS_MAX_ANCIENT_COIN, Charm.AncientCoin);
        }

        /// <summary>
        /// Another discard counter. It has the same limit as Dark Lotus but a count of its own, so
        /// a write to one doesn't move the other.
        /// </summary>
        public int UnlockSteps_Sardines
        {
            get => unlockSteps_Sardines;
            set => UnlockStepsSet(ref unlockSteps_Sardines, value, UNLSTEPS_MAX_SARDINES, Charm.Sardines);
        }

        public int UnlockSteps_Rosary
        {
            get => unlockSteps_Rosary;
            set => UnlockStepsSet(ref unlockSteps_Rosary, value, UNLSTEPS_MAX_ROSARY, Charm.Rosary);
        }

        public int UnlockSteps_FortuneCookie
        {
            get => unlockSteps_FortuneCookie;
            set => UnlockStepsSet(ref unlockSteps_FortuneCookie, value, UNLSTEPS_MAX_FORTUNE_COOKIE, Charm.FortuneCookie);
        }

        public int UnlockSteps_YellowStar
        {
            get => unlockSteps_YellowStar;
            set => UnlockStepsSet(ref unlockSteps_YellowStar, value, UNLSTEPS_MAX_YELLOW_STAR, Charm.YellowStar);
        }

        public int UnlockSteps_Cross
        {
            get => unlockSteps_Cross;
            set => UnlockStepsSet(ref unlockSteps_Cross, value, UNLSTEPS_MAX_CROSS, Charm.Cross);
        }

        public int UnlockSteps_Calendar
        {
            get => unlockSteps_Calendar;
            set => UnlockStepsSet(ref unlockSteps_Calendar, value, UNLSTEPS_MAX_CALENDAR, Charm.Calendar);
        }

        public int UnlockSteps_PainKillers
        {
            get => unlockSteps_PainKillers;
            set => UnlockStepsSet(ref unlockSteps_PainKillers, value, UNLSTEPS_MAX_PAINKILLERS, Charm.Painkillers);
        }

        /// <summary>
        /// Unlocks GrattaEVinci_ScratchAndWin. From 24, adding 3 stores 27 and unlocks it, as the
        /// count isn't cut at the limit of 25.
        /// </summary>
        public int UnlockSteps_ScratchAndWin
        {
            get => unlockSteps_ScratchAndWin;
            set => UnlockStepsSet(ref unlockSteps_ScratchAndWin, value, UNLSTEPS_MAX_SCRATCH_AND_WIN, Charm.GrattaEVinci_ScratchAndWin);
        }

        public int UnlockSteps_PhotoBook
        {
            get => unlockSteps_PhotoBook;
            set => UnlockStepsSet(ref unlockSteps_PhotoBook, value, UNLSTEPS_MAX_PHOTO_BOOK, Charm.PhotoBook);
        }

        /// <summary>
        /// Needs a write of 666 or more; at 600 the missing getter answers 66.
        /// </summary>
        public int UnlockSteps_Baphomet
        {
            get => unlockSteps_Baphomet;
            set => UnlockStepsSet(ref unlockSteps_Baphomet, value, UNLSTEPS_MAX_BAPHOMET, Charm.Baphomet);
        }

        /// <summary>
        /// The charm is PoopBeetle, though the counter and its limit carry other names. With 300 it
        /// has the highest limit of the discard counters.
        /// </summary>
        public int UnlockSteps_DungBeetleStercoRaro
        {
            get => unlockSteps_DungBeetleStercoRaro;
            set => UnlockStepsSet(ref unlockSteps_DungBeetleStercoRaro, value, UNLSTEPS_MAX_DUNG_BEETLE_STERCORARO, Charm.PoopBeetle);
        }

        public int UnlockSteps_LuckyCatFat
        {
            get => unlockSteps_LuckyCatFat;
            set => UnlockStepsSet(ref unlockSteps_LuckyCatFat, value, UNLSTEPS_MAX_LUCKY_CAT_FAT, Charm.LuckyCatFat);
        }

        public int UnlockSteps_LuckyCatSwole
        {
            get => unlockSteps_LuckyCatSwole;
            set => UnlockStepsSet(ref unlockSteps_LuckyCatSwole, value, UNLSTEPS_MAX_LUCKY_CAT_SWOLE, Charm.LuckyCatSwole);
        }

        public int UnlockSteps_HorseShoeGold
        {
            get => unlockSteps_HorseShoeGold;
            set => UnlockStepsSet(ref unlockSteps_HorseShoeGold, value, UNLSTEPS_MAX_GOLDEN_HORSESHOE, Charm.HorseShoeGold);
        }

        public int UnlockSteps_GoldenPepper
        {
            get => unlockSteps_GoldenPepper;
            set => UnlockStepsSet(ref unlockSteps_GoldenPepper, value, UNLSTEPS_MAX_GOLDEN_PEPPER, Charm.GoldenPepper);
        }

        public int UnlockSteps_RottenPepper
        {
            get => unlockSteps_RottenPepper;
            set => UnlockStepsSet(ref unlockSteps_RottenPepper, value, UNLSTEPS_MAX_ROTTEN_PEPPER, Charm.RottenPepper);
        }

        public int UnlockSteps_BellPepper
        {
            get => unlockSteps_BellPepper;
            set => UnlockStepsSet(ref unlockSteps_BellPepper, value, UNLSTEPS_MAX_BELL_PEPPER, Charm.BellPepper);
        }

        public int UnlockSteps_Abyssu
        {
            get => unlockSteps_Abyssu;
            set => UnlockStepsSet(ref unlockSteps_Abyssu, value, UNLSTEPS_MAX_ABYSSU, Charm.Hole_Circle);
        }

        /// <summary>
        /// Fed by discards, the only one of the three Hole_ counters that a method of this class
        /// raises.
        /// </summary>
        public int UnlockSteps_Vorago
        {
            get => unlockSteps_Vorago;
            set => UnlockStepsSet(ref unlockSteps_Vorago, value, UNLSTEPS_MAX_VORAGO, Charm.Hole_Romboid);
        }

        public int UnlockSteps_Barathrum
        {
            get => unlockSteps_Barathrum;
            set => UnlockStepsSet(ref unlockSteps_Barathrum, value, UNLSTEPS_MAX_BARATHRUM, Charm.Hole_Cross);
        }

        /// <summary>
        /// Grows by the charges of a recharge, together with the crank generator, whose limit is a
        /// quarter of this one. If both start from zero and only recharges count, that one unlocks
        /// at 50 charges and this one at 200.
        /// </summary>
        public int UnlockSteps_SuperCapacitor
        {
            get => unlockSteps_SuperCapacitor;
            set => UnlockStepsSet(ref unlockSteps_SuperCapacitor, value, UNLSTEPS_MAX_SUPER_CAPACITOR, Charm.SuperCapacitor);
        }

        public int UnlockSteps_CrankGenerator
        {
            get => unlockSteps_CrankGenerator;
            set => UnlockStepsSet(ref unlockSteps_CrankGenerator, value, UNLSTEPS_MAX_CRANK_GENERATOR, Charm.CrankGenerator);
        }

        /// <summary>
        /// The BoardgameC_ counters unlock Boardgame_C_ charms, and the BoardgameM_ counters
        /// further down unlock Boardgame_M_ charms. Their limits leave the prefix out, so this one
        /// is just UNLSTEPS_MAX_BRICKS.
        /// </summary>
        public int UnlockSteps_BoardgameC_Bricks
        {
            get => unlockSteps_BoardgameC_Bricks;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Bricks, value, UNLSTEPS_MAX_BRICKS, Charm.Boardgame_C_Bricks);
        }

        public int UnlockSteps_BoardgameC_Wood
        {
            get => unlockSteps_BoardgameC_Wood;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Wood, value, UNLSTEPS_MAX_WOOD, Charm.Boardgame_C_Wood);
        }

        public int UnlockSteps_BoardgameC_Sheep
        {
            get => unlockSteps_BoardgameC_Sheep;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Sheep, value, UNLSTEPS_MAX_SHEEP, Charm.Boardgame_C_Sheep);
        }

        public int UnlockSteps_BoardgameC_Wheat
        {
            get => unlockSteps_BoardgameC_Wheat;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Wheat, value, UNLSTEPS_MAX_WHEAT, Charm.Boardgame_C_Wheat);
        }

        public int UnlockSteps_BoardgameC_Stone
        {
            get => unlockSteps_BoardgameC_Stone;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Stone, value, UNLSTEPS_MAX_STONE, Charm.Boardgame_C_Stone);
        }

        public int UnlockSteps_BoardgameC_Harbor
        {
            get => unlockSteps_BoardgameC_Harbor;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Harbor, value, UNLSTEPS_MAX_HARBOR, Charm.Boardgame_C_Harbor);
        }

        public int UnlockSteps_BoardgameC_Thief
        {
            get => unlockSteps_BoardgameC_Thief;
            set => UnlockStepsSet(ref unlockSteps_BoardgameC_Thief, value, UNLSTEPS_MAX_THIEF, Charm.Boardgame_C_Thief);
        }

        public int UnlockSteps_BoardgameM_Carriola
        {
            get => unlockSteps_BoardgameM_Carriola;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Carriola, value, UNLSTEPS_MAX_CARRIOLA, Charm.Boardgame_M_Carriola);
        }

        public int UnlockSteps_BoardgameM_Shoe
        {
            get => unlockSteps_BoardgameM_Shoe;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Shoe, value, UNLSTEPS_MAX_SHOE, Charm.Boardgame_M_Shoe);
        }

        public int UnlockSteps_BoardgameM_Ditale
        {
            get => unlockSteps_BoardgameM_Ditale;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Ditale, value, UNLSTEPS_MAX_DITALE, Charm.Boardgame_M_Ditale);
        }

        /// <summary>
        /// The identifier is Boardgame_M_FerroDaStiro, so a search for Iron won't find the charm.
        /// </summary>
        public int UnlockSteps_BoardgameM_Iron
        {
            get => unlockSteps_BoardgameM_Iron;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Iron, value, UNLSTEPS_MAX_IRON, Charm.Boardgame_M_FerroDaStiro);
        }

        public int UnlockSteps_BoardgameM_Car
        {
            get => unlockSteps_BoardgameM_Car;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Car, value, UNLSTEPS_MAX_CAR, Charm.Boardgame_M_Car);
        }

        public int UnlockSteps_BoardgameM_Ship
        {
            get => unlockSteps_BoardgameM_Ship;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_Ship, value, UNLSTEPS_MAX_SHIP, Charm.Boardgame_M_Ship);
        }

        /// <summary>
        /// The charm is Boardgame_M_Hat. A new counter needs the same pieces as this one: a field
        /// with JsonInclude in the record, a limit, a property that names the charm, and a missing
        /// getter.
        /// </summary>
        public int UnlockSteps_BoardgameM_TubaHat
        {
            get => unlockSteps_BoardgameM_TubaHat;
            set => UnlockStepsSet(ref unlockSteps_BoardgameM_TubaHat, value, UNLSTEPS_MAX_TUBA_HAT, Charm.Boardgame_M_Hat);
        }

        /// <summary>
        /// Reads the private field straight from inst, which gives null when there is no record;
        /// Missing then answers 0, the same as for a reached limit, so callers can't tell the two
        /// apart by this number. With 12 steps done, 38 of 50 are left.
        /// </summary>
        public static int UnlockStepsMissing_ElectricityCounter => Missing(
            inst?.unlockSteps_ElectricityCounter, UNLSTEPS_MAX_ELECTRICITY_COUNTER);

        public static int UnlockStepsMissing_DarkLotus => Missing(inst?.unlockSteps_DarkLotus, UNLSTEPS_MAX_DARK_LOTUS);

        public static int UnlockStepsMissing_ThrisksLandPatch => Missing(
            inst?.unlockSteps_ThrisksLandPatch, UNLSTEPS_MAX_THRISKS_LAND_PATCH);

        /// <summary>
        /// These getters only read, so showing them counts and unlocks nothing. During a run from a
        /// typed seed they stay where they were, since the setters store nothing then.
        /// </summary>
        public static int UnlockStepsMissing_AllIn => Missing(inst?.unlockSteps_AllIn, UNLSTEPS_MAX_ALL_IN);
        public static int UnlockStepsMissing_Garbage => Missing(inst?.unlockSteps_Garbage, UNLSTEPS_MAX_GARBAGE);
        public static int UnlockStepsMissing_VoiceMail => Missing(inst?.unlockSteps_VoiceMail, UNLSTEPS_MAX_VOICE_MAIL);

        public static int UnlockStepsMissing_FortuneChanneler => Missing(
            inst?.unlockSteps_FortuneChanneler, UNLSTEPS_MAX_FORTUNE_CHANNELER);

        public static int UnlockStepsMissing_HamsaUpside => Missing(inst?.unlockSteps_HamsaUpside, UNLSTEPS_MAX_HAMSA_UPSIDE);
        public static int UnlockStepsMissing_AncientCoin => Missing(inst?.unlockSteps_AncientCoin, UNLSTEPS_MAX_ANCIENT_COIN);
        public static int UnlockStepsMissing_Sardines => Missing(inst?.unlockSteps_Sardines, UNLSTEPS_MAX_SARDINES);
        public static int UnlockStepsMissing_Rosary => Missing(inst?.unlockSteps_Rosary, UNLSTEPS_MAX_ROSARY);
        public static int UnlockStepsMissing_FortuneCookie => Missing(inst?.unlockSteps_FortuneCookie, UNLSTEPS_MAX_FORTUNE_COOKIE);
        public static int UnlockStepsMissing_YellowStar => Missing(inst?.unlockSteps_YellowStar, UNLSTEPS_MAX_YELLOW_STAR);
        public static int UnlockStepsMissing_Cross => Missing(inst?.unlockSteps_Cross, UNLSTEPS_MAX_CROSS);
        public static int UnlockStepsMissing_Calendar => Missing(inst?.unlockSteps_Calendar, UNLSTEPS_MAX_CALENDAR);
        public static int UnlockStepsMissing_PainKillers => Missing(inst?.unlockSteps_PainKillers, UNLSTEPS_MAX_PAINKILLERS);
        public static int UnlockStepsMissing_ScratchAndWin => Missing(inst?.unlockSteps_ScratchAndWin, UNLSTEPS_MAX_SCRATCH_AND_WIN);
        public static int UnlockStepsMissing_PhotoBook => Missing(inst?.unlockSteps_PhotoBook, UNLSTEPS_MAX_PHOTO_BOOK);
        public static int UnlockStepsMissing_Baphomet => Missing(inst?.unlockSteps_Baphomet, UNLSTEPS_MAX_BAPHOMET);

        /// <summary>
        /// Missing stops at 0: a count of 310 against the limit of 300 gives 0 and not -10.
        /// </summary>
        public static int UnlockStepsMissing_DungBeetleStercoRaro => Missing(
            inst?.unlockSteps_DungBeetleStercoRaro, UNLSTEPS_MAX_DUNG_BEETLE_STERCORARO);

        public static int UnlockStepsMissing_LuckyCatFat => Missing(inst?.unlockSteps_LuckyCatFat, UNLSTEPS_MAX_LUCKY_CAT_FAT);
        public static int UnlockStepsMissing_LuckyCatSwole => Missing(inst?.unlockSteps_LuckyCatSwole, UNLSTEPS_MAX_LUCKY_CAT_SWOLE);
        public static int UnlockStepsMissing_HorseShoeGold => Missing(inst?.unlockSteps_HorseShoeGold, UNLSTEPS_MAX_GOLDEN_HORSESHOE);
        public static int UnlockStepsMissing_GoldenPepper => Missing(inst?.unlockSteps_GoldenPepper, UNLSTEPS_MAX_GOLDEN_PEPPER);
        public static int UnlockStepsMissing_RottenPepper => Missing(inst?.unlockSteps_RottenPepper, UNLSTEPS_MAX_ROTTEN_PEPPER);
        public static int UnlockStepsMissing_BellPepper => Missing(inst?.unlockSteps_BellPepper, UNLSTEPS_MAX_BELL_PEPPER);
        public static int UnlockStepsMissing_Abyssu => Missing(inst?.unlockSteps_Abyssu, UNLSTEPS_MAX_ABYSSU);
        public static int UnlockStepsMissing_Vorago => Missing(inst?.unlockSteps_Vorago, UNLSTEPS_MAX_VORAGO);
        /// <summary>
        /// From here down to the TubaHat getter the names have two underscores after Missing, and
        /// callers must spell them so.
        /// </summary>
        public static int UnlockStepsMissing__Barathrum => Missing(inst?.unlockSteps_Barathrum, UNLSTEPS_MAX_BARATHRUM);
        public static int UnlockStepsMissing__SuperCapacitor => Missing(inst?.unlockSteps_SuperCapacitor, UNLSTEPS_MAX_SUPER_CAPACITOR);
        public static int UnlockStepsMissing__CrankGenerator => Missing(inst?.unlockSteps_CrankGenerator, UNLSTEPS_MAX_CRANK_GENERATOR);
        public static int UnlockStepsMissing__BoardgameC_Bricks => Missing(inst?.unlockSteps_BoardgameC_Bricks, UNLSTEPS_MAX_BRICKS);
        public static int UnlockStepsMissing__BoardgameC_Wood => Missing(inst?.unlockSteps_BoardgameC_Wood, UNLSTEPS_MAX_WOOD);
        public static int UnlockStepsMissing__BoardgameC_Sheep => Missing(inst?.unlockSteps_BoardgameC_Sheep, UNLSTEPS_MAX_SHEEP);
        public static int UnlockStepsMissing__BoardgameC_Wheat => Missing(inst?.unlockSteps_BoardgameC_Wheat, UNLSTEPS_MAX_WHEAT);
        public static int UnlockStepsMissing__BoardgameC_Stone => Missing(inst?.unlockSteps_BoardgameC_Stone, UNLSTEPS_MAX_STONE);
        public static int UnlockStepsMissing__BoardgameC_Harbor => Missing(inst?.unlockSteps_BoardgameC_Harbor, UNLSTEPS_MAX_HARBOR);
        public static int UnlockStepsMissing__BoardgameC_Thief => Missing(inst?.unlockSteps_BoardgameC_Thief, UNLSTEPS_MAX_THIEF);
        public static int UnlockStepsMissing__BoardgameM_Carriola => Missing(inst?.unlockSteps_BoardgameM_Carriola, UNLSTEPS_MAX_CARRIOLA);
        public static int UnlockStepsMissing__BoardgameM_Shoe => Missing(inst?.unlockSteps_BoardgameM_Shoe, UNLSTEPS_MAX_SHOE);
        public static int UnlockStepsMissing__BoardgameM_Ditale => Missing(inst?.unlockSteps_BoardgameM_Ditale, UNLSTEPS_MAX_DITALE);
        public static int UnlockStepsMissing__BoardgameM_Iron => Missing(inst?.unlockSteps_BoardgameM_Iron, UNLSTEPS_MAX_IRON);
        public static int UnlockStepsMissing__BoardgameM_Car => Missing(inst?.unlockSteps_BoardgameM_Car, UNLSTEPS_MAX_CAR);
        public static int UnlockStepsMissing__BoardgameM_Ship => Missing(inst?.unlockSteps_BoardgameM_Ship, UNLSTEPS_MAX_SHIP);
        public static int UnlockStepsMissing__BoardgameM_TubaHat => Missing(inst?.unlockSteps_BoardgameM_TubaHat, UNLSTEPS_MAX_TUBA_HAT);

        /// <summary>These count within the current run.</summary>
        public static int UnlockStepsMissing_PuppetPersonalTrainer => Missing(LemonsAndCherries, UNLSTEPS_MAX_PUPPET_TRAINER);
        /// <summary>
        /// Triggers of two symbols are added up, so 9 thrisks and 6 bells fill the 15 just as 15 of
        /// one kind would.
        /// </summary>
        public static int UnlockStepsMissing_PuppetElectrician => Missing(ThrisksAndBells, UNLSTEPS_MAX_PUPPET_ELECTRICIAN);
        public static int UnlockStepsMissing_PuppetFortuneTeller => Missing(DiamondsCoinsAndSevens, UNLSTEPS_MAX_PUPPET_FORTUNE_TELLER);
        public static int UnlockStepsMissing_StepsCounter => Missing(GameplayData.Stats_RedButtonEffectiveActivations_Get(), UNLSTEPS_MAX_STEPS_COUNTER);
        /// <summary>
        /// Takes the sightings from the statistics in GameplayData, not from
        /// persistentStat_666SeenTimes in the record, which is a separate number that this getter
        /// doesn't look at.
        /// </summary>
        public static int UnlockStepsMissing_DevilsHorn => Missing(GameplayData.Stats_SixSixSix_SeenTimes, UNLSTEPS_MAX_DEVIL_HORN);
        public static int UnlockStepsMissing_Necronomicon => Missing(GameplayData.Stats_SixSixSix_SeenTimes, UNLSTEPS_MAX_NECRONOMICON);
        /// <summary>
        /// The check for inst stands here because the sum is a plain long and never null, so
        /// Missing couldn't tell from it that there is no record. The answer is then 0, as it is
        /// for the stored counters.
        /// </summary>
        public static int UnlockStepsMissing_KingMida => inst is null ? 0 : Missing(DiamondsCoinsAndSevens, UNLSTEPS_MAX_KING_MIDA);
        public static int UnlockStepsMissing_Dealer => inst is null ? 0 : Missing(LemonsAndCherries, UNLSTEPS_MAX_DEALER);
        public static int UnlockStepsMissing_RagingCapitalist => inst is null ? 0 : Missing(ThrisksAndBells, UNLSTEPS_MAX_RAGING_CAPITALIST);

        /// <summary>
        /// Added up afresh on each call for the puppet trainer and the dealer. 7 lemons and 6
        /// cherries give 13, so the trainer lacks 2 and the dealer 17.
        /// </summary>
        private static long LemonsAndCherries =>
            GameplayData.Stats_ModifiedLemonTriggeredTimesGet() + GameplayData.Stats_ModifiedCherryTriggeredTimesGet();

        /// <summary>
        /// Serves the puppet electrician with a limit of 15 and the raging capitalist with one of
        /// 30, so both move on the same triggers.
        /// </summary>
        private static long ThrisksAndBells =>
            GameplayData.Stats_ModifiedThriskTriggeredTimesGet() + GameplayData.Stats_ModifiedBellTriggeredTimesGet();

        /// <summary>
        /// Takes three symbols where the other sums take two. 4 diamonds, 5 coins and 2 sevens make
        /// 11, which leaves 4 for the fortune teller and 19 for King Mida.
        /// </summary>
        private static long DiamondsCoinsAndSevens =>
            GameplayData.Stats_ModifiedDiamondTriggeredTimesGet() + GameplayData.Stats_ModifiedCoinsTriggeredTimesGet()
            + GameplayData.Stats_ModifiedSevenTriggeredTimesGet();

        /// <summary>One charm was thrown away, whatever the number says.</summary>
        public void UnlockableSteps_OnCharmDiscard(int stepsN)
        {
            // Each ++ goes through the property, so every counter meets its own limit; raising the
            // fields instead would skip both the typed seed rule and the unlock. From zero, with
            // discards alone, the 50th unlocks ThrisksLandPatch, the 100th Hole_Romboid, the 200th
            // Sardines and DarkLotus, and the 300th PoopBeetle.
            UnlockSteps_Vorago++;
            UnlockSteps_DungBeetleStercoRaro++;
            UnlockSteps_Sardines++;
            UnlockSteps_ThrisksLandPatch++;
            // The order shows only when one discard fills two counters: at 199 each, Sardines
            // unlocks before DarkLotus.
            UnlockSteps_DarkLotus++;
        }

        /// <summary>
        /// Adds all the charges in one write to each counter, so a limit can be jumped over: 48
        /// crank steps and 5 charges store 53 and unlock the charm at once. With 0 charges the same
        /// numbers are written back.
        /// </summary>
        public void UnlockableSteps_OnRechargingRedButtonCharges(int chargesN)
        {
            UnlockSteps_SuperCapacitor += chargesN;
            // The same charges count in full for both charms; they aren't shared out between them.
            UnlockSteps_CrankGenerator += chargesN;
        }

        /// <returns>0 without a record.</returns>
        private static int Missing(long? steps, int max) => steps is { } done ? Math.Max(0, max - done.CastToInt()) : 0;

        /// <summary>Nothing counts in a run whose seed was typed in. What is already unlocked can't be unlocked again.</summary>
        private static void UnlockStepsSet(ref int steps, int value, int max, Charm charm)
        {
            // The check has to precede the store. Otherwise steps from a typed seed would stay in
            // the record, and the next step in a normal run could unlock the charm on them.
            if (GameplayMaster.IsCustomSeed())
                return;
            // Stored before the unlock, so whatever Unlock sets off already reads the new count.
            // The number isn't cut at the limit and goes on growing after the charm is unlocked.
            steps = value;
            // It is >= and not ==, because += can jump over the limit. Each later write beyond the
            // limit calls Unlock again, so that call must put up with a charm that is already
            // unlocked.
            if (value >= max)
                PowerupScript.Unlock(charm);
        }
    }
}
