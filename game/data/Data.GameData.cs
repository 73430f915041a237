/*
 * Declares the record's fields for System.Text.Json, beside working copies marked JsonIgnore that
 * live only in memory. Saving_Prepare brings the stored forms up to date before writing, and
 * Loading_Prepare must run after reading, as it repairs fields and rebuilds working copies. The
 * static methods reach the record through inst, which is null while there is none. The unlock and
 * symbol counters are private, so other classes go through the properties and methods of this one.
 */
using System.Text.Json.Serialization;

namespace Quarnvale;

public static partial class Data
{
    /// <summary>What outlives a run, with the current run in it. Its fields stand in the file in this order.</summary>
    public sealed partial class GameData
    {
        public int myGameDataIndex;
        public int dataOpenedTimes;
        /// <summary>
        /// Saving_Prepare stamps it. At load, a version that doesn't parse or lies below 1.4.0
        /// clears the graft charms and card.
        /// </summary>
        public string? lastGameVersionThatSavedMe;
        public bool enforceRunReset;
        /// <summary>
        /// True once Saving_Prepare has saved a run, false again after GameplayDataReset. It tells
        /// a stored run from the fresh one that gameplayData holds in between.
        /// </summary>
        public bool gameplayDataHasSession;
        /// <summary>
        /// GameplayDataReset puts a new object here, so a reference kept from before goes stale. A
        /// null from the file is replaced at load.
        /// </summary>
        public GameplayData gameplayData = new();
        public int runsDone;
        public int deathsDone;
        public bool tutorialQuestionEnabled = true;
        /// <summary>
        /// One flag for each drawer, by index. Loading_Prepare resizes the array to
        /// DrawersScript.MAX_DRAWERS if it is null or has another length; added drawers start
        /// locked.
        /// </summary>
        public bool[] drawersUnlocked = new bool[4];
        public int doorOpenedCounter;
        public int badEndingCounter;
        public int goodEndingCounter;
        public bool creditsSeenOnce;
        public bool bookedBadEndingDialogue;
        public bool demoVoucherUnlocked;
        public bool jumperinoScarinoDoorino_DoneOnce;
        public bool graftMachineUsedEver;
        public RunModifierScript.Identifier graftApoc_MemCard = RunModifierScript.Identifier.undefined;
        /// <summary>
        /// In play this list is the one to change: Saving_Prepare writes it over the text below,
        /// and Loading_Prepare rebuilds it from that text.
        /// </summary>
        [JsonIgnore] public List<PowerupScript.Identifier> graftApoc_Charms = [];
        public string graftApoc_Charms_Str = "";
        public bool canSkipGraftEnding;
        public int persistentStat_666SeenTimes;

        [JsonIgnore] private List<PowerupScript.Identifier>? unlockedPowerups = [PowerupScript.Identifier.undefined];
        public string? _unlockedPowerupsString;
        [JsonIgnore] private List<PowerupScript.Identifier>? lockedPowerups = _LockedPowerups_Definition();
        [JsonIgnore] private List<PowerupScript.Identifier>? lockedPowerups_ResultingList = [];
        [JsonIgnore] private bool allPowerupsUnlockedChacheResult;
        public bool hasEverUnlockedAPowerup;

        /// <summary>
        /// Private, so it needs JsonInclude to get into the file. Write it through its UnlockSteps_
        /// property, which keeps typed seeds out and unlocks the charm at the limit.
        /// </summary>
        [JsonInclude] private int unlockSteps_ElectricityCounter;
        [JsonInclude] private int unlockSteps_DarkLotus;
        [JsonInclude] private int unlockSteps_ThrisksLandPatch;
        [JsonInclude] private int unlockSteps_AllIn;
        [JsonInclude] private int unlockSteps_Garbage;
        [JsonInclude] private int unlockSteps_VoiceMail;
        [JsonInclude] private int unlockSteps_FortuneChanneler;
        [JsonInclude] private int unlockSteps_HamsaUpside;
        [JsonInclude] private int unlockSteps_AncientCoin;
        [JsonInclude] private int unlockSteps_Sardines;
        [JsonInclude] private int unlockSteps_Rosary;
        [JsonInclude] private int unlockSteps_FortuneCookie;
        [JsonInclude] private int unlockSteps_YellowStar;
        [JsonInclude] private int unlockSteps_Cross;
        [JsonInclude] private int unlockSteps_Calendar;
        [JsonInclude] private int unlockSteps_PainKillers;
        [JsonInclude] private int unlockSteps_ScratchAndWin;
        [JsonInclude] private int unlockSteps_PhotoBook;
        [JsonInclude] private int unlockSteps_Baphomet;
        [JsonInclude] private int unlockSteps_DungBeetleStercoRaro;
        [JsonInclude] private int unlockSteps_LuckyCatFat;
        [JsonInclude] private int unlockSteps_LuckyCatSwole;
        [JsonInclude] private int unlockSteps_HorseShoeGold;
        [JsonInclude] private int unlockSteps_GoldenPepper;
        [JsonInclude] private int unlockSteps_RottenPepper;
        [JsonInclude] private int unlockSteps_BellPepper;
        [JsonInclude] private int unlockSteps_Abyssu;
        [JsonInclude] private int unlockSteps_Vorago;
        [JsonInclude] private int unlockSteps_Barathrum;
        [JsonInclude] private int unlockSteps_SuperCapacitor;
        [JsonInclude] private int unlockSteps_CrankGenerator;
        [JsonInclude] private int unlockSteps_BoardgameC_Bricks;
        [JsonInclude] private int unlockSteps_BoardgameC_Wood;
        [JsonInclude] private int unlockSteps_BoardgameC_Sheep;
        [JsonInclude] private int unlockSteps_BoardgameC_Wheat;
        [JsonInclude] private int unlockSteps_BoardgameC_Stone;
        [JsonInclude] private int unlockSteps_BoardgameC_Harbor;
        [JsonInclude] private int unlockSteps_BoardgameC_Thief;
        [JsonInclude] private int unlockSteps_BoardgameM_Carriola;
        [JsonInclude] private int unlockSteps_BoardgameM_Shoe;
        [JsonInclude] private int unlockSteps_BoardgameM_Ditale;
        [JsonInclude] private int unlockSteps_BoardgameM_Iron;
        [JsonInclude] private int unlockSteps_BoardgameM_Car;
        [JsonInclude] private int unlockSteps_BoardgameM_Ship;
        [JsonInclude] private int unlockSteps_BoardgameM_TubaHat;

        /// <summary>
        /// These are long, and the Tracker_ModSymbolsCounter_ methods pick among them by symbol.
        /// </summary>
        [JsonInclude] private long modSymbolTriggersCounter_Lemons;
        [JsonInclude] private long modSymbolTriggersCounter_Cherries;
        [JsonInclude] private long modSymbolTriggersCounter_Thrisks;
        [JsonInclude] private long modSymbolTriggersCounter_Bells;
        [JsonInclude] private long modSymbolTriggersCounter_Diamonds;
        [JsonInclude] private long modSymbolTriggersCounter_Treasures;
        [JsonInclude] private long modSymbolTriggersCounter_Sevens;

        [JsonInclude] private List<TerminalNotification>? terminalNotifications = [];
        public bool _allCardsUnlocked;
        public bool _allCardsHolographic;
        /// <summary>
        /// This lookup by identifier stays in memory; only the list below is written.
        /// </summary>
        [JsonIgnore] private Dictionary<RunModifierScript.Identifier, RunModifierCapsule>? runModCapsulesDictionary = [];
        [JsonInclude] private List<RunModifierCapsule>? _runModSavingList = [];

        /// <summary>
        /// Registered once, before the class is first used, so that a reset of StaticState clears
        /// both statics. Otherwise the old record would stay in inst.
        /// </summary>
        static GameData() => StaticState.OnReset(() => (inst, _terminalNotificationStringPowerup) = (null, PowerupScript.Identifier.undefined));

        public GameData(int gameDataIndex) => myGameDataIndex = gameDataIndex;

        public static GameData? inst { get; set; }

        /// <summary>
        /// Takes the number as given, even in a run from a typed seed, where the UnlockSteps_
        /// properties would drop it.
        /// </summary>
        public int PersistentStat_666SeenTimes { get => persistentStat_666SeenTimes; set => persistentStat_666SeenTimes = value; }

        /// <summary>
        /// Goes by the flag, since gameplayData holds an object even when no run was saved.
        /// </summary>
        public bool GameplayDataIsEmpty() => !gameplayDataHasSession;

        /// <summary>The last run's ending left charms or a card. A run from a typed seed leaves them to the next.</summary>
        public static bool GraftApocalypseHasStuff() =>
            !GameplayMaster.IsCustomSeed() && inst is { } data && (data.graftApoc_Charms.Count > 0 || data.graftApoc_MemCard != RunModifierScript.Identifier.undefined);
    }
}
