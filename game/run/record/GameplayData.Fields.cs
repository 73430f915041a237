/*
 * Holds the whole state of one run as instance fields, whose initialisers describe a new run,
 * together with static rankings and caches that outlive a single run. The static properties and
 * methods of the class reach the instance fields through Instance. Values marked JsonIgnore go
 * into a save only through a twin field of bytes, text or an array, so the twin must be filled
 * before saving and read back after loading. The static constructor registers one reset action
 * that empties the shared state, all but the text builder.
 */
using System.Text;
using System.Text.Json.Serialization;

namespace Quarnvale;

/// <remarks>
/// All fields of a run. The saved form holds them by name, in this order; big numbers, lists and live objects aren't
/// saved themselves but as the text or the bytes that stand beside them. Streams exist from <see cref="RngEnsure"/> on.
/// </remarks>
public sealed partial class GameplayData
{
    // Run seed and streams
    public int seed;
    /// <summary>
    /// The null! only quiets the compiler: the streams are really null at first, and a draw before
    /// RngEnsure throws. An extra draw on a stream shifts all later results of that stream, so new
    /// random code should draw from the stream of its own subject, and a changed number of draws
    /// changes what a given seed brings.
    /// </summary>
    public Rng rngRunMod = null!;
    public Rng rngSymbolsMod = null!;
    public Rng rngPowerupsMod = null!;
    public Rng rngSymbolsChance = null!;
    public Rng rngCards = null!;
    public Rng rngPowerupsAll = null!;
    public Rng rngAbilities = null!;
    public Rng rngDrawers = null!;
    public Rng rngStore = null!;
    public Rng rngStoreChains = null!;
    public Rng rngPhone = null!;
    public Rng rngSlotMachineLuck = null!;
    public Rng rng666 = null!;
    public Rng rngGarbage = null!;

    // Saved charm slots and store chain
    public string?[] equippedPowerups = NamesOfNothing(EquippedSlots);
    /// <summary>
    /// Free places hold the text "undefined", not null, here as in the equipped and drawer arrays.
    /// Code that looks for a free place must compare with that name.
    /// </summary>
    public string?[] equippedPowerups_Skeleton = NamesOfNothing(SkeletonSlots);
    public string?[] drawerPowerups = NamesOfNothing(DrawerSlots);
    public string? notBoughtPowerups = ""; // In their order, by which store and drawers draw.
    /// <summary>
    /// Starts with null in its places, unlike the equipped, skeleton and drawer arrays, so code
    /// that reads a store slot has to cope with null as well as with a name.
    /// </summary>
    public string?[] storePowerups = new string?[StoreSlots];
    public int storeChainIndex_Array;
    public int storeChainIndex_PowerupIdentifier;
    public int storeLastRandomIndex;

    // Store restock price and discounts
    [JsonIgnore] public BigInteger _storeRestockExtraCost;
    /// <summary>
    /// Null until something fills it from the number. If the number changes and the bytes aren't
    /// written again before saving, the save keeps the old amount; if they aren't read back after
    /// loading, the number stays at its initial value. The same holds for the other byte arrays
    /// that stand beside a BigInteger.
    /// </summary>
    public byte[]? _storeRestockExtraCost_ByteArray;
    public long _storeFreeRestocks;
    public long temporaryDiscount;
    /// <summary>
    /// As long as storePowerups, so one index names the same slot in both arrays.
    /// </summary>
    public long[] temporaryDiscountPerSlot = new long[StoreSlots];

    // Coins, deposit, interest and tickets
    [JsonIgnore] public BigInteger coins = COINS_INITIAL;
    [JsonIgnore] public BigInteger depositedCoins = COINS_DEPOSITED_INITIAL;
    /// <summary>
    /// Waits here until InterestPickUp moves it to the coins and sets it to 0. It grows by whole
    /// coins and is held at 0 or above: a deposit of 250 at a rate of 7.9 brings 250 * 7 / 100 =
    /// 17, because both the rate and the quotient lose their fractions.
    /// </summary>
    [JsonIgnore] public BigInteger interestEarned;
    /// <summary>
    /// The base rate in percent, kept from 0 to 100 by InterestRateSet. InterestRateGet adds the
    /// bonuses of charms, symbols and the run modifier to a local copy, so they never build up in
    /// this field; storing its result here would count them twice at the next read.
    /// </summary>
    public float interestRate = COINS_INTEREST_RATE;
    [JsonIgnore] public BigInteger roundEarnedCoins;
    public byte[]? coins_ByteArray;
    public byte[]? depositedCoins_ByteArray;
    public byte[]? interestEarned_ByteArray;
    public byte[]? roundEarnedCoins_ByteArray;
    /// <summary>
    /// Starts at the same constant as stats_TicketsEarned, so the tickets a run begins with count
    /// as earned. Change both together.
    /// </summary>
    public long thriskTickets = THRISK_TICKETS_INITIAL;
    public long thriskTickets_BonusFor_LittleBet = THRISK_TICKETS_BONUS_FOR_LITTLE_BET;
    public long thriskTickets_BonusFor_BigBet = THRISK_TICKETS_BONUS_FOR_BIG_BET;
    public long thriskTickets_BonusFor_RoundsLeft = THRISK_TICKETS_BONUS_FOR_ROUNDS_LEFT;
    public bool atmDeadline_RewardPickupMemo_MessageShown;

    // Rounds, deadlines and debt
    public int roundDeadlineTrail; // Rounds played in the run. Deadlines are places on this trail.
    public int roundDeadlineTrail_AtDeadlineBegin;
    public int roundsReallyPlayed;
    public int roundOfDeadline = ROUNDS_PER_DEADLINE_DEFAULT; // Where on the trail the current deadline falls due.
    [JsonIgnore] public BigInteger debtIndex;
    [JsonIgnore] public BigInteger debtOutOfRangeMult = DEBT_OUT_OF_RANGE_MULTIPLIER_DEFAULT; // For deadlines beyond the table.
    public byte[]? debtIndex_ByteArray;
    public byte[]? debtOutOfRangeMult_ByteArray;
    public bool skeletonIsCompleted;
    public bool victoryDeathConditionMet; // Kept for the saved form; nothing sets or reads it.

    // Spins, bets and spin counters
    public int spinsLeft;
    public int spinsDoneInARun;
    public int spinsDoneThisRound;
    public int extraSpins;
    public int maxSpins = MAX_BUYABLE_SPINS_PER_ROUND;
    public bool lastBetIsSmall;
    public int spinsWithoutReward;
    public long _smallBetsPickedCounter;
    public long _bigBetsPickedCounter;
    public int spinsWithout5PlusPatterns;
    public int consecutiveSpinsWithDiamTreasSevens;
    public long _jackpotsScoredCounter;
    public long _spinsWithAtleast1Jackpot;
    public int _slotInitialLuckRndOffset = -1;
    public int _slotOccasionalLuckSpinN = -1;

    // Luck
    public ExtraLuckEntry[]? extraLuckEntries; // An entry without a tag is free.
    public float powerupLuck = POWERUP_LUCK_DEFAULT;
    public float activationLuck = ACTIVATION_LUCK_DEFAULT;
    public float storeLuck = STORE_LUCK_DEFAULT;

    // Symbols
    [JsonIgnore]
    public List<SymbolScript.Kind> symbolsAvailable =
    [
        SymbolScript.Kind.lemon,
        SymbolScript.Kind.cherry,
        SymbolScript.Kind.thrisk,
        SymbolScript.Kind.bell,
        SymbolScript.Kind.diamond,
        SymbolScript.Kind.coins,
        SymbolScript.Kind.seven,
    ];
    public string?[]? symbolsAvailable_AsString;
    public SymbolData[]? symbolsData;
    /// <summary>
    /// Not saved, so it is false again in a loaded run even when symbolsData came with the save.
    /// That lets the check of the records run once more on loaded data. The flags for patterns and
    /// charms work the same way.
    /// </summary>
    [JsonIgnore] public bool _isSymbolsDataEnsured;
    [JsonIgnore] public BigInteger allSymbolsMultiplier = ALL_SYMBOLS_MULTIPLIER_DEFAULT;
    public byte[]? allSymbolsMultiplier_ByteArray;
    /// <summary>
    /// This array and the seven threshold arrays below have the same length, modChancesN, so one
    /// modifier index fits them all. A new modifier has to lengthen them together. A loaded array
    /// has the length it was saved with, not the one given here.
    /// </summary>
    public float[] modifierChanceFloats = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Lemons = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Cherry = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Thrisks = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Bells = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Diamonds = new float[modChancesN];
    /// <summary>
    /// Treasures stands in the place that coins has among the symbol kinds; the other threshold
    /// arrays carry the name of their symbol.
    /// </summary>
    public float[] modifierChanceFloats_SuccessThreshold_Treasures = new float[modChancesN];
    public float[] modifierChanceFloats_SuccessThreshold_Sevens = new float[modChancesN];
    public long _symbModifier_SMult;
    /// <summary>
    /// InterestRateGet adds this count straight to the rate: 3 scored symbols turn a rate of 7 into
    /// 10, before the final multiplier and the limit of 100.
    /// </summary>
    public long _symbModifier_Interest;

    // Patterns and 666
    [JsonIgnore]
    public List<PatternScript.Kind> patternsAvailable =
    [
        PatternScript.Kind.jackpot,
        PatternScript.Kind.horizontal3,
        PatternScript.Kind.horizontal4,
        PatternScript.Kind.horizontal5,
        PatternScript.Kind.vertical3,
        PatternScript.Kind.diagonal3,
        PatternScript.Kind.triangle,
        PatternScript.Kind.triangleInverted,
        PatternScript.Kind.pyramid,
        PatternScript.Kind.pyramidInverted,
        PatternScript.Kind.eye,
    ];
    public string?[]? patternsAvailable_AsString;
    public PatternData[]? patternsData;
    [JsonIgnore] public bool _isPatternsDataEnsured;
    [JsonIgnore] public BigInteger allPatternsMultiplier = ALL_PATTERNS_MULTIPLIER_DEFAULT;
    public byte[]? allPatternsMultiplier_ByteArray;
    public float _666Chance = _666_CHANCE_DEFAULT;
    public float _666ChanceMaxAbsolute = _666_CHANCE_DEFAULT_MAX_ABSOLUTE;
    public int _666BookedSpin = -1; // Spins left at which a 666 is certain; -1 for none.
    public int _666SuppressedSpinsLeft;
    public bool _lastRoundHadA666;
    [JsonIgnore] public BigInteger _sixSixSix_CoinsLostTotal;
    public byte[]? _sixSixSix_CoinsLostTotal_ByteArray;

    // Charm records, failsafes and per-charm counters
    public PowerupData[]? powerupsData;
    [JsonIgnore] public bool _isPowerupsDataEnsured;
    /// <summary>
    /// The failsafe counts are saved, so leaving a run and loading it again doesn't throw away the
    /// misses gathered so far.
    /// </summary>
    public int _rndActivationFailsafe_ConsolationPrize;
    public int _rndActivationFailsafe_BrokenCalculator;
    public int _rndActivationFailsafe_CrankGenerator;
    public int _rndActivationFailsafe_FakeCoin;
    public int _rndActivationFailsafe_RedPepper;
    public int _rndActivationFailsafe_GreenPepper;
    public int _rndActivationFailsafe_GoldenPepper;
    public int _rndActivationFailsafe_RottenPepper;
    public int _rndActivationFailsafe_BellPepper;
    public int _rndActivationFailsafe_Rosary;
    public int _rndActivationFailsafe_Dice4;
    public int _rndActivationFailsafe_SacredHeart;
    public int _rndActivationFailsafe_Treachery;
    public int _powerupBookOfRa_Failsafe;
    public int _powerupFirstPlaceTrophy_Failsafe;
    public int _powerupVipCard_Failsafe;
    public int _powerupGloriousTrumpet_Failsafe;
    public int _powerupHourglass_DeadlinesLeft = 3; // Kept for the saved form; nothing changes or reads it.
    public int _powerupHourglass_DeadlinesCounter;
    public int _powerupFruitsBasket_RoundsLeft = POWERUP_FRUIT_BASKET_DEFAULT_ROUNDS;
    [JsonIgnore] public BigInteger _powerupTarotDeck_Reward;
    public byte[]? _powerupTarotDeck_Reward_ByteArray;
    [JsonIgnore] public BigInteger _powerupPoopBeetle_SymbolsIncreaserMult;
    public byte[]? _powerupPoopBeetle_SymbolsIncreasetMultByteArray;
    public int _powerupGrandmasPurse_ExtraInterest = _POWERUP_GRANDMAS_PURSE_INTEREST_DEFAULT;
    public int _powerupOneTrickPony_TargetSpinsLeftIndex = -1;
    public int _powerupPentacleTriggeredTimes;
    [JsonIgnore] public BigInteger _powerupCalendar_SymbolsIncreaserMult;
    public byte[]? _powerupCalendar_SymbolsIncreaserMultByteArray;
    /// <summary>
    /// One value for each of the seven symbols, each with its own byte array below. A further
    /// symbol needs a field in both groups, or its value is lost on saving.
    /// </summary>
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbLemonsValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbCherriesValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbThrisksValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbBellsValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbDiamondsValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbCoinsValue;
    [JsonIgnore] public BigInteger _powerupGigaMushroom_SymbSevensValue;
    public byte[]? _powerupGigaMushroom_SymbLemonsValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbCherriesValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbThrisksValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbBellsValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbDiamondsValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbCoinsValue_ByteArray;
    public byte[]? _powerupGigaMushroom_SymbSevensValue_ByteArray;
    public int _powerupGoldenHorseShoe_SpinsLeft;
    public int _powerupAncientCoin_SpinsLeft;
    public int _powerupChannelerOfFortunes_ActivationsCounter;
    /// <summary>
    /// Indexed directly by the number of a PatternScript.Kind, with count as the length, so each
    /// kind below count has a place. Reordering the kinds would give saved bonuses to other
    /// patterns, and a save made with fewer kinds brings back a shorter array.
    /// </summary>
    public double[] _powerupPareidolia_PatternBonuses = new double[(int)PatternScript.Kind.count];
    public long _powerupRingBell_BonusCounter;
    public long _powerupConsolationPrize_BonusCounter;
    public int _powerupStepsCounter_TriggersCounter;
    public int _powerupDieselLocomotiveBonus;
    public int _powerupSteamLocomotiveBonus;
    public int _powerupDiscA_SpinsCounter;
    public int _powerupDiscB_SpinsCounter;
    public int _powerupDiscC_SpinsCounter;
    public int _powerupWeirdClock_DeadlineUses;
    public int _powerupCigarettesActivationsCounter;
    public long _powerupCigarettesPriceIncrease;
    /// <summary>
    /// Set anew by each reshuffle from the bad ability it draws: 3 for Bad_Discard3, 5 for
    /// Bad_Discard6 and -1 for the others.
    /// </summary>
    public int jimboRoundsLeft = -1; // -1: no limit.
    /// <summary>
    /// The two pools cut AllJimboAbilities at FirstGoodJimboAbility, the number of
    /// Good_Repetitions. This works only while the abilities are numbered from 0 without gaps and
    /// the bad ones stand before the good ones; a bad ability added after Good_Repetitions would
    /// land in the good pool.
    /// </summary>
    [JsonIgnore] public List<JimboAbility> jimboAbilities_BadPool = [.. AllJimboAbilities[..FirstGoodJimboAbility]];
    /// <summary>
    /// Drawing doesn't take abilities out of the pool. The reshuffle steps on past those already
    /// selected, so at least two different good abilities must be here, or its second search would
    /// never end.
    /// </summary>
    [JsonIgnore] public List<JimboAbility> jimboAbilities_GoodPool = [.. AllJimboAbilities[FirstGoodJimboAbility..]];
    /// <summary>
    /// After a reshuffle it holds the bad ability first and then the two good ones. The description
    /// numbers them in this order, so sorting the list would change the text that the player sees.
    /// </summary>
    [JsonIgnore] public List<JimboAbility> jimboAbilities_Selected = [];
    public string? jimboAbilities_Selected_Str = "";
    public int _powerupRedPepper_ActivationsCounter;
    public int _powerupGreenPepper_ActivationsCounter;
    public int _powerupGoldenPepper_LuckBonus;
    public int _powerupRottenPepper_LuckBonus;
    public int _powerupBellPepper_LuckBonus;
    public long _powerupDevilHorn_AdditionalMultiplier;
    public int _powerupBaphomet_SymbolsBonus = 1;
    public int _powerupBaphomet_PatternsBonus = 1;
    public long _powerupCross_Triggers;
    public int _powerupPossessedPhone_SpinsCount;
    public float _powerupGoldenKingMida_ExtraBonus;
    public float _powerupDealer_ExtraBonus;
    public float _powerupCapitalist_ExtraBonus;
    public float _powerupPersonalTrainer_Bonus = POWERUP_PERSONAL_TRAINER_BONUS_DEFAULT;
    public float _powerupElectrician_Bonus = POWERUP_ELECTRICIAN_BONUS_DEFAULT;
    public float _powerupFortuneTeller_Bonus = POWERUP_FORTUNE_TELLER_BONUS_DEFAULT;
    public long _powerupAceOfClubs_TicketsSpent;
    public long _powerupAceOfSpades_ActivationsCounter;
    public string? _powerupHoleCircle_CharmStr;
    [JsonIgnore] public PowerupScript.Identifier _powerupHoleCircle_CharmIdentifier = PowerupScript.Identifier.undefined;
    public string? _powerupHoleRomboid_CharmStr;
    [JsonIgnore] public PowerupScript.Identifier _powerupHoleRomboid_CharmIdentifier = PowerupScript.Identifier.undefined;
    public string? _powerupHoleCross_AbilityStr;
    [JsonIgnore] public AbilityScript.Identifier _powerupHoleCross_AbilityIdentifier = AbilityScript.Identifier.undefined;
    public int _powerupOphanimWheels_JackpotsCounter;
    public int _powerupLimbo_Counter;
    [JsonIgnore] public BigInteger _powerupLimbo_PercIncr = 100; // Percent of the debt; 100 leaves it as it is.
    public byte[]? _powerupLimbo_PercIncr_AsBytes;
    public int _powerupRage_666Counter;
    public long _powerupGGarbage_S_ActivationsCounter;
    public long _powerupGGarbage_M_ActivationsCounter;
    public long _powerupGGarbage_L_ActivationsCounter;
    public int _powerupPlatRecord_SpinsCounter;
    /// <summary>
    /// An initial value serves twice: a new run starts with it, and a loaded run keeps it when its
    /// save has no entry of this name. Changing it therefore also affects older saves that lack the
    /// field.
    /// </summary>
    public int _powerupAmalgama_Percentage = 30;
    public int _powerupBlackPepper_Luck;
    public int _powerupBlackPepperFailsafeCounter;
    public int _powerupCosmicCat_Percentage = 10;
    public int _powerupBookOfRa_Uses;
    public int _powerupCatToy_LuckySpins;
    /// <summary>
    /// The 1 must be written out, because a BigInteger starts at 0 and multiplying by 0 would wipe
    /// out the result. The two multipliers that follow start at 1 for the same reason.
    /// </summary>
    [JsonIgnore] public BigInteger _powerupManglev_Mult = 1;
    public byte[]? _powerupManglev_Mult_AsBytes;
    public int _powerupOldOnesSigil_Chance = 10;
    [JsonIgnore] public BigInteger _powerupPokerDeck_Mult = 1;
    public byte[]? _powerupPokerDeck_Mult_AsBytes;
    [JsonIgnore] public BigInteger _powerupExoticMatter_DeadlineMult = 1;
    public byte[]? _powerupExoticMatter_DeadlineMult_AsBytes;
    public SymbolScript.Kind _powerupMagicPotion_Symbol = SymbolScript.Kind.undefined;
    public long _powerupSacrifice_BonusPatternMult;
    public int _powerupSin_DeadlineActivations;
    public string? _powerupResurrection_ListOfCharmsToRespawn = "";
    [JsonIgnore] public List<PowerupScript.Identifier> _powerupResurrection_PowerupsToRestock = [];

    // Charm slots, charm coin multiplier and grafting
    public int maxEquippablePowerups = POWERUPS_MAX_EQUIPPABLE_DEFAULT;
    public float powerupCoinsMultiplier = POWERUP_GRANTED_COINS_MULTIPLIER;
    [JsonIgnore] public BigInteger graftCost = GRAFT_COST_DEFAULT;
    public byte[]? graftCost_Bytes;
    public long graftCostMult = 2;
    /// <summary>
    /// A run with an empty table has 0 here, while GraftCharmsTableCount gives -1 when there is no
    /// run, so callers can tell the two apart.
    /// </summary>
    public int graftCharmsOnTableCount;
    public PowerupScript.Identifier lastSurgeryCharm = PowerupScript.Identifier.undefined;
    /// <summary>
    /// The record that is saved. LastSurgeryCharmsMaterials_Set writes to all GraftMaterialSlots
    /// places, so the array must be at least that long. Two charms fill places 0 and 1 and the rest
    /// become undefined; charms beyond the last place are dropped.
    /// </summary>
    public PowerupScript.Identifier[] lastSurgeryCharmsMaterials = NoCharms(GraftMaterialSlots);
    /// <summary>
    /// Only a view of the array above, without its undefined places. LastSurgeryCharmsMaterials_Get
    /// empties and refills it on each call, so changes made to the list are lost and a caller that
    /// wants to keep the charms must copy them.
    /// </summary>
    [JsonIgnore] public List<PowerupScript.Identifier> lastSurgeryCharmsMaterials_Ls = [];

    // Red button and holy abilities
    public int _redButtonActivationsMultiplier = 1;
    public string redButtonPlaces = ""; // Charms in the order in which it fires them; "undefined" is a free place.
    public int[] redButtonFreePlaces = []; // The next charm takes the first.
    public int _abilityHoly_PatternsRepetitions;

    // Phone
    [JsonIgnore] public List<AbilityScript.Identifier> phoneAbilitiesPickHistory = [];
    public string? phoneAbilitiesPickHistory_AsString = "";
    public int _phone_PickupWithAbilities_OverallCounter;
    public bool _phone_bookSpecialCall;
    public int _phone_SpecialCalls_Counter;
    public int _phone_EvilCallsPicked_Counter;
    public int _phone_EvilCallsIgnored_Counter;
    public bool _phoneAlreadyTransformed;
    public bool _phone_pickedUpOnceLastDeadline;
    public bool _phone_abilityAlreadyPickedUp = true;
    public AbilityScript.Category _phone_lastAbilityCategory = AbilityScript.Category.undefined;
    public string? _phone_AbilitiesToPick_String = "";
    [JsonIgnore] public List<AbilityScript.Identifier> _phone_AbilitiesToPick = [];
    public int _phoneAbilitiesNumber = PHONE_ABILITIES_NUM_DEFAULT;
    public long _phoneRerollCostIncrease = 1;
    public long _phoneRerollCost = PHONE_REROLL_COST_DEFAULT;
    public int _phonePickMultiplier = PHONE_PICK_MULTIPLIER_DEFAULT;
    public byte[]? nineNineNine_TotalRewardEarned_ByteArray;
    [JsonIgnore] public BigInteger nineNineNine_TotalRewardEarned;
    public int phoneEasyCounter_SkippedCalls_Total;
    public int phoneEasyCounter_SkippedCalls_Normal;
    public int phoneEasyCounter_SkippedCalls_Evil;
    public int phoneEasyCounter_SkippedCalls_Good;
    public long _phoneRerollsPerformed;
    public long _phoneRerollsPerformed_PerDeadline;

    // Run-modifier card
    public string? runModifierPicked_AsString;
    /// <summary>
    /// Kept as an identifier while playing and saved through the text above, which is null in a new
    /// run. Until that text is read back, a loaded run has the default modifier.
    /// </summary>
    [JsonIgnore] public RunModifierScript.Identifier runModifierPicked = RunModifierScript.Identifier.defaultModifier;
    public bool _runModifier_AlreadySet;
    public bool runModifier_DealIsAvailable;
    public int runModifier_AcceptedDealsCounter;
    [JsonIgnore] public long runMod_Specific_GraftConsequences_Price = 1; // Not saved: a loaded run starts again at 1.

    // Terminal, intro, reward box and endings
    public bool _alreadyBoughtPowerupAtTerminal;
    public bool newGameIntro_Finished;
    [JsonIgnore] public BigInteger rewardBoxDebtIndex = REWARD_BOX_DEBT_INDEX_DEFAULT;
    public byte[]? rewardBoxDebtIndex_ByteArray;
    public bool doorKeyDeadlineDefined;
    public bool keptPlayingPastWinCondition;
    public bool rewardBoxWasOpened;
    public bool rewardBoxHasPrize = true;
    public bool prizeWasUsed;
    public RewardBoxScript.RewardKind rewardKind = RewardBoxScript.RewardKind.Undefined; // The open drawers decide.

    // Run statistics
    public long stats_ModifiedLemonTriggeredTimes;
    public long stats_ModifiedCherryTriggeredTimes;
    public long stats_ModifiedThriskTriggeredTimes;
    public long stats_ModifiedBellTriggeredTimes;
    public long stats_ModifiedDiamondTriggeredTimes;
    public long stats_ModifiedCoinsTriggeredTimes;
    public long stats_ModifiedSevenTriggeredTimes;
    public long stats_ModifiedSymbolTriggeredTimes;
    public int stats_RedButtonEffectiveActivationsCounter;
    public long stats_RestocksBoughtN;
    public long stats_RestocksPerformed;
    public long stats_PeppersBought;
    public long stats_PlayTime_Seconds;
    public long stats_DeadlinesCompleted;
    /// <summary>
    /// Starts with the initial coins, as coins does, so they count as earned. Interest is passed on
    /// for these statistics when it is picked up, not when it accrues.
    /// </summary>
    [JsonIgnore] public BigInteger stats_CoinsEarned = COINS_INITIAL;
    public byte[]? stats_CoinsEarned_ByteArray;
    public long stats_TicketsEarned = THRISK_TICKETS_INITIAL;
    public long stats_CharmsBought;
    public long sixSixSixSeen;

    // Shared by all runs, never saved: the rankings that the run controller refreshes every frame, and work space.
    public static readonly List<SymbolScript.Kind> _symbolsOrderedByHighestValueToLowest = [];
    public static readonly List<SymbolScript.Kind> _mostValuableSymbols = [];
    public static readonly List<SymbolScript.Kind> _leastValuableSymbols = [];
    public static readonly List<SymbolScript.Kind> _symbolsOrderedByHighestChanceToLowest = [];
    public static readonly List<SymbolScript.Kind> _mostProbableSymbols = [];
    public static readonly List<SymbolScript.Kind> _leastProbableSymbols = [];
    public static readonly List<PatternScript.Kind> _patternsOrderedByHighestValueToLowest = [];
    public static readonly List<PatternScript.Kind> _mostValuablePatterns = [];
    public static readonly List<PatternScript.Kind> _leastValuablePatterns = [];
    /// <summary>
    /// One place for each symbol kind, found by the number of the kind. Parts is null at the start
    /// and after a reset, so a reader must expect an entry that holds nothing yet.
    /// </summary>
    private static readonly (BigInteger[]? Parts, BigInteger Factor, BigInteger Worth)[] _symbolWorths =
        new (BigInteger[]?, BigInteger, BigInteger)[(int)SymbolScript.Kind.count];
    private static (DebtFacts Facts, BigInteger Debt) _lastDebt;
    /// <summary>
    /// The reset sets the elements of these three arrays to zero but keeps their length. It looks
    /// up the fields when it runs, so it clears whichever arrays they hold by then.
    /// </summary>
    private static BigInteger[] _symbolCoinsOverAllValueCache = new BigInteger[16];
    private static float[] _symbolChancesCache = new float[16];
    private static double[] _patternsValueCache = new double[16];
    /// <summary>
    /// Shared work space that JimboDescriptionStringsGet clears before each use, which is why the
    /// reset leaves it out. Two uses that overlap would mix their texts.
    /// </summary>
    private static readonly StringBuilder jimboSB = new();

    /// <summary>
    /// Runs once, before the class is first used and after the static field initialisers, so the
    /// lists and arrays already exist. It only registers the action; the clearing happens when
    /// StaticState carries it out. A new static field that depends on a run must be added here, or
    /// its old content stays after a reset.
    /// </summary>
    static GameplayData() => StaticState.OnReset(() =>
    {
        FreshSeed = null;
        _symbolsOrderedByHighestValueToLowest.Clear();
        _mostValuableSymbols.Clear();
        _leastValuableSymbols.Clear();
        _symbolsOrderedByHighestChanceToLowest.Clear();
        _mostProbableSymbols.Clear();
        _leastProbableSymbols.Clear();
        _patternsOrderedByHighestValueToLowest.Clear();
        _mostValuablePatterns.Clear();
        _leastValuablePatterns.Clear();
        // Puts each entry back to its default, which also lets go of the arrays held in Parts.
        Array.Clear(_symbolWorths);
        _lastDebt = default;
        Array.Clear(_symbolCoinsOverAllValueCache);
        Array.Clear(_symbolChancesCache);
        Array.Clear(_patternsValueCache);
    });

    /// <summary>
    /// A new string array holds null, so each place is filled with the text "undefined": a length
    /// of 3 gives that name three times. Each call makes its own array, so runs and slot groups
    /// never share one. The text comes from the name of the enum member, so renaming undefined
    /// would change what is written to saves.
    /// </summary>
    private static string?[] NamesOfNothing(int length)
    {
        var names = new string?[length];
        Array.Fill(names, nameof(PowerupScript.Identifier.undefined));
        return names;
    }

    /// <summary>
    /// Fills the places explicitly because a new enum array holds the value 0, which need not be
    /// undefined. Readers such as LastSurgeryCharmsMaterials_Get skip undefined, and without the
    /// fill a free place could pass for a charm.
    /// </summary>
    private static PowerupScript.Identifier[] NoCharms(int length)
    {
        var charms = new PowerupScript.Identifier[length];
        Array.Fill(charms, PowerupScript.Identifier.undefined);
        return charms;
    }
}
