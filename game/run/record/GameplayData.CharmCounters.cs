/*
 * Gives the rest of the game access to the counters that charms store in the current run's record.
 * Every read has a fallback for when there is no run, and every write is then dropped, so callers
 * need no check of their own. Add and Reset methods go through the matching setter and so keep its
 * lower bound. Some setters have such a bound and others store what they get, so look at the
 * setter before counting down.
 */
namespace Quarnvale;

/// <remarks>The numbers that single charms keep for the rest of the run.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Stored as given, without a lower bound.
    /// </summary>
    public static int Powerup_Hourglass_DeadlinesCounter
    {
        get => Instance?._powerupHourglass_DeadlinesCounter ?? 0;
        set => Instance?._powerupHourglass_DeadlinesCounter = value;
    }

    public static int Powerup_FruitsBasket_RoundsLeftGet() => Instance?._powerupFruitsBasket_RoundsLeft ?? 0;

    /// <summary>
    /// Stops at 0, so counting down once too often does no harm: 0 - 1 is stored as 0.
    /// </summary>
    public static void Powerup_FruitsBasket_RoundsLeftSet(int value) => Instance?._powerupFruitsBasket_RoundsLeft = Math.Max(value, 0);

    /// <summary>
    /// Refills to the default number of rounds, whatever was left.
    /// </summary>
    public static void Powerup_FruitBasket_RoundsLeftReset() => Powerup_FruitsBasket_RoundsLeftSet(POWERUP_FRUIT_BASKET_DEFAULT_ROUNDS);

    public static BigInteger Powerup_TarotDeck_RewardGet() => Instance?._powerupTarotDeck_Reward ?? 0;

    /// <summary>
    /// Bounded below only; a BigInteger has no upper limit to run into.
    /// </summary>
    public static void Powerup_TarotDeck_RewardSet(BigInteger value) => Instance?._powerupTarotDeck_Reward = BigInteger.Max(value, 0);

    /// <summary>
    /// A negative value takes away, but not past 0: 5 and -8 give 0. Without a run the read gives 0
    /// and the write is dropped.
    /// </summary>
    public static void Powerup_TarotDeck_RewardAdd(BigInteger value) => Powerup_TarotDeck_RewardSet(Powerup_TarotDeck_RewardGet() + value);

    public static BigInteger Powerup_PoopBeetle_SymbolsIncreaseN_Get() => Instance?._powerupPoopBeetle_SymbolsIncreaserMult ?? 0;

    /// <summary>
    /// The backing field is called a multiplier, yet this is a plain amount from 0 up.
    /// </summary>
    public static void Powerup_PoopBeetle_SymbolsIncreaseN_Set(BigInteger value) =>
        Instance?._powerupPoopBeetle_SymbolsIncreaserMult = BigInteger.Max(value, 0);

    /// <summary>
    /// Reads, adds and writes back through the setter, so a negative sum becomes 0.
    /// </summary>
    public static void Powerup_PoopBeetle_SymbolsIncreaseN_Add(BigInteger value) =>
        Powerup_PoopBeetle_SymbolsIncreaseN_Set(Powerup_PoopBeetle_SymbolsIncreaseN_Get() + value);

    public static int Powerup_GrandmasPurse_ExtraInterestGet() => Instance?._powerupGrandmasPurse_ExtraInterest ?? 0;

    /// <summary>
    /// Extra interest can be used up but does not turn into a penalty, as values below 0 are stored
    /// as 0.
    /// </summary>
    public static void Powerup_GrandmasPurse_ExtraInterestSet(int value) =>
        Instance?._powerupGrandmasPurse_ExtraInterest = Math.Max(value, 0);

    /// <summary>
    /// Takes negative values too: 3 and -5 give 0.
    /// </summary>
    public static void Powerup_GrandmasPurse_ExtraInterestAdd(int value) =>
        Powerup_GrandmasPurse_ExtraInterestSet(Powerup_GrandmasPurse_ExtraInterestGet() + value);

    /// <summary>
    /// Returns to the charm's starting interest, which is not the same as clearing it.
    /// </summary>
    public static void Powerup_GrandmasPurse_ExtraInterestReset() =>
        Powerup_GrandmasPurse_ExtraInterestSet(_POWERUP_GRANDMAS_PURSE_INTEREST_DEFAULT);

    /// <summary>
    /// Without a run the answer is -1 and not 0, because 0 is an index that the setter accepts as
    /// real.
    /// </summary>
    public static int Powerup_OneTrickPony_TargetSpinIndexGet() => Instance?._powerupOneTrickPony_TargetSpinsLeftIndex ?? -1;

    /// <summary>
    /// Anything below -1 is stored as -1, so a single value stands below the real indexes.
    /// </summary>
    public static void Powerup_OneTrickPony_TargetSpinIndexSet(int value) =>
        Instance?._powerupOneTrickPony_TargetSpinsLeftIndex = Math.Max(value, -1);

    public static int Powerup_Pentacle_TriggeredTimesGet() => Instance?._powerupPentacleTriggeredTimes ?? 0;

    /// <summary>
    /// Set to 0 to start counting anew; there is no separate reset.
    /// </summary>
    public static void Powerup_Pentacle_TriggeredTimesSet(int value) => Instance?._powerupPentacleTriggeredTimes = Math.Max(value, 0);

    /// <summary>
    /// Relies on the setter for the lower bound.
    /// </summary>
    public static void Powerup_Pentacle_TriggeredTimesAdd(int value) =>
        Powerup_Pentacle_TriggeredTimesSet(Powerup_Pentacle_TriggeredTimesGet() + value);

    public static BigInteger Powerup_Calendar_SymbolsIncreaseN_Get() => Instance?._powerupCalendar_SymbolsIncreaserMult ?? 0;

    /// <summary>
    /// There is no Add for this one: callers read the value, change it and set it.
    /// </summary>
    public static void Powerup_Calendar_SymbolsIncreaseN_Set(BigInteger value) =>
        Instance?._powerupCalendar_SymbolsIncreaserMult = BigInteger.Max(value, 0);

    public static int Powerup_GoldenHorseShoe_SpinsLeftGet() => Instance?._powerupGoldenHorseShoe_SpinsLeft ?? 0;

    /// <summary>
    /// Held at 0 or more, so a caller may subtract a spin without testing first.
    /// </summary>
    public static void Powerup_GoldenHorseShoe_SpinsLeftSet(int value) => Instance?._powerupGoldenHorseShoe_SpinsLeft = Math.Max(value, 0);

    public static int Powerup_AncientCoin_SpinsLeftGet() => Instance?._powerupAncientCoin_SpinsLeft ?? 0;

    /// <summary>
    /// Same bound as the horseshoe, but a field of its own, so the two charms run down
    /// independently.
    /// </summary>
    public static void Powerup_AncientCoin_SpinsLeftSet(int value) => Instance?._powerupAncientCoin_SpinsLeft = Math.Max(value, 0);

    public static int Powerup_ChannelerOfFortune_ActivationsCounterGet() => Instance?._powerupChannelerOfFortunes_ActivationsCounter ?? 0;

    /// <summary>
    /// Unlike the spin counters above, this one is not held at 0; a negative value would be kept.
    /// </summary>
    public static void Powerup_ChannelerOfFortune_ActivationsCounterSet(int value) =>
        Instance?._powerupChannelerOfFortunes_ActivationsCounter = value;

    public static long Powerup_RingBell_Bonus_Get() => Instance?._powerupRingBell_BonusCounter ?? 0;

    /// <summary>
    /// A long, so callers should not narrow it to int. Negative values become 0.
    /// </summary>
    public static void Powerup_RingBell_Bonus_Set(long value) => Instance?._powerupRingBell_BonusCounter = Math.Max(value, 0);

    public static long Powerup_ConsolationPrize_Bonus_Get() => Instance?._powerupConsolationPrize_BonusCounter ?? 0;

    /// <summary>
    /// Kept apart from the bell's bonus, with the same lower bound of 0.
    /// </summary>
    public static void Powerup_ConsolationPrize_Bonus_Set(long value) =>
        Instance?._powerupConsolationPrize_BonusCounter = Math.Max(value, 0);

    public static int Powerup_StepsCounter_TriggersCounter_Get() => Instance?._powerupStepsCounter_TriggersCounter ?? 0;

    /// <summary>
    /// Setting 0 starts the count again; negative values end up there too.
    /// </summary>
    public static void Powerup_StepsCounter_TriggersCounter_Set(int value) =>
        Instance?._powerupStepsCounter_TriggersCounter = Math.Max(value, 0);

    public static int Powerup_DieselLocomotive_Bonus_Get() => Instance?._powerupDieselLocomotiveBonus ?? 0;

    /// <summary>
    /// The diesel and steam bonuses are separate fields, so changing one leaves the other as it
    /// was.
    /// </summary>
    public static void Powerup_DieselLocomotive_Bonus_Set(int value) => Instance?._powerupDieselLocomotiveBonus = Math.Max(value, 0);

    public static int Powerup_SteamLocomotive_Bonus_Get() => Instance?._powerupSteamLocomotiveBonus ?? 0;

    public static void Powerup_SteamLocomotive_Bonus_Set(int value) => Instance?._powerupSteamLocomotiveBonus = Math.Max(value, 0);

    /// <summary>
    /// Discs A, B and C each have their own field, so their counts advance separately. None of the
    /// three is bounded.
    /// </summary>
    public static int Powerup_DiscA_SpinsCounter
    {
        get => Instance?._powerupDiscA_SpinsCounter ?? 0;
        set => Instance?._powerupDiscA_SpinsCounter = value;
    }

    public static int Powerup_DiscB_SpinsCounter
    {
        get => Instance?._powerupDiscB_SpinsCounter ?? 0;
        set => Instance?._powerupDiscB_SpinsCounter = value;
    }

    public static int Powerup_DiscC_SpinsCounter
    {
        get => Instance?._powerupDiscC_SpinsCounter ?? 0;
        set => Instance?._powerupDiscC_SpinsCounter = value;
    }

    /// <summary>
    /// Not bounded; a caller that lowers it has to stop at 0 itself.
    /// </summary>
    public static int Powerup_WeirdClock_DeadlineUses
    {
        get => Instance?._powerupWeirdClock_DeadlineUses ?? 0;
        set => Instance?._powerupWeirdClock_DeadlineUses = value;
    }

    /// <summary>
    /// Counts the activations alone. The price is kept separately below, so changing one does not
    /// move the other.
    /// </summary>
    public static int Powerup_Cigarettes_ActivationsCounter
    {
        get => Instance?._powerupCigarettesActivationsCounter ?? 0;
        set => Instance?._powerupCigarettesActivationsCounter = value;
    }

    public static long Powerup_Cigarettes_PriceIncrease
    {
        get => Instance?._powerupCigarettesPriceIncrease ?? 0;
        // The rise in price can't become a discount: -2 is stored as 0. The activations counter
        // above has no such bound.
        set => Instance?._powerupCigarettesPriceIncrease = Math.Max(value, 0);
    }

    public static int Powerup_RedPepper_ActivationsCounterGet() => Instance?._powerupRedPepper_ActivationsCounter ?? 0;

    /// <summary>
    /// Same rule as for the green pepper, but kept in a separate field.
    /// </summary>
    public static void Powerup_RedPepper_ActivationsCounterSet(int value) =>
        Instance?._powerupRedPepper_ActivationsCounter = Math.Max(value, 0);

    /// <summary>
    /// Works with negative values as well, down to 0.
    /// </summary>
    public static void Powerup_RedPepper_ActivationsCounterAdd(int value) =>
        Powerup_RedPepper_ActivationsCounterSet(Powerup_RedPepper_ActivationsCounterGet() + value);

    public static int Powerup_GreenPepper_ActivationsCounterGet() => Instance?._powerupGreenPepper_ActivationsCounter ?? 0;

    public static void Powerup_GreenPepper_ActivationsCounterSet(int value) =>
        Instance?._powerupGreenPepper_ActivationsCounter = Math.Max(value, 0);

    /// <summary>
    /// From 2, adding -3 stores 0 and not -1.
    /// </summary>
    public static void Powerup_GreenPepper_ActivationsCounterAdd(int value) =>
        Powerup_GreenPepper_ActivationsCounterSet(Powerup_GreenPepper_ActivationsCounterGet() + value);

    public static int Powerup_GoldenPepper_LuckBonusGet() => Instance?._powerupGoldenPepper_LuckBonus ?? 0;

    /// <summary>
    /// The golden, rotten and bell peppers can't hold a negative luck bonus; each setter stops at
    /// 0.
    /// </summary>
    public static void Powerup_GoldenPepper_LuckBonusSet(int value) => Instance?._powerupGoldenPepper_LuckBonus = Math.Max(value, 0);

    public static int Powerup_RottenPepper_LuckBonusGet() => Instance?._powerupRottenPepper_LuckBonus ?? 0;

    public static void Powerup_RottenPepper_LuckBonusSet(int value) => Instance?._powerupRottenPepper_LuckBonus = Math.Max(value, 0);

    public static int Powerup_BellPepper_LuckBonusGet() => Instance?._powerupBellPepper_LuckBonus ?? 0;

    public static void Powerup_BellPepper_LuckBonusSet(int value) => Instance?._powerupBellPepper_LuckBonus = Math.Max(value, 0);

    public static long Powerup_DevilHorn_AdditionalMultiplierGet() => Instance?._powerupDevilHorn_AdditionalMultiplier ?? 0;

    /// <summary>
    /// An additional multiplier of 0 is allowed, as the lower bound is 0 and not 1.
    /// </summary>
    public static void Powerup_DevilHorn_AdditionalMultiplierSet(long value) =>
        Instance?._powerupDevilHorn_AdditionalMultiplier = Math.Max(value, 0);

    /// <summary>
    /// Adds to the stored value and does not multiply it: 2 and 3 give 5.
    /// </summary>
    public static void Powerup_DevilHorn_AdditionalMultiplierAdd(long value) =>
        Powerup_DevilHorn_AdditionalMultiplierSet(Powerup_DevilHorn_AdditionalMultiplierGet() + value);

    /// <summary>
    /// Reads the symbols bonus, though the method is named after activations. It is 0 without a
    /// run, a value the setter itself can't store.
    /// </summary>
    public static int Powerup_Baphomet_ActivationsCounterGet_Above() => Instance?._powerupBaphomet_SymbolsBonus ?? 0;

    /// <summary>
    /// The lowest value is 1 here, not 0, so setting 0 leaves a bonus of 1.
    /// </summary>
    public static void Powerup_Baphomet_ActivationsCounterSet_Above(int value) =>
        Instance?._powerupBaphomet_SymbolsBonus = Math.Max(value, 1);

    /// <summary>
    /// The counterpart for the patterns bonus, held in a separate field.
    /// </summary>
    public static int Powerup_Baphomet_ActivationsCounterGet_Below() => Instance?._powerupBaphomet_PatternsBonus ?? 0;

    /// <summary>
    /// Bounded at 1 like the symbols bonus.
    /// </summary>
    public static void Powerup_Baphomet_ActivationsCounterSet_Below(int value) =>
        Instance?._powerupBaphomet_PatternsBonus = Math.Max(value, 1);

    public static long Powerup_Cross_TriggersCount_Get() => Instance?._powerupCross_Triggers ?? 0;

    /// <summary>
    /// Stored as given, negative values included.
    /// </summary>
    public static void Powerup_Cross_TriggersCount_Set(long value) => Instance?._powerupCross_Triggers = value;

    public static float Powerup_GoldenKingMida_ExtraBonusGet() => Instance?._powerupGoldenKingMida_ExtraBonus ?? 0;

    /// <summary>
    /// The float bonuses from here to the fortune teller have no bounds, so the caller answers for
    /// the range.
    /// </summary>
    public static void Powerup_GoldenKingMida_ExtraBonusSet(float value) => Instance?._powerupGoldenKingMida_ExtraBonus = value;

    public static float Powerup_Dealer_ExtraBonusGet() => Instance?._powerupDealer_ExtraBonus ?? 0;

    public static void Powerup_Dealer_ExtraBonusSet(float value) => Instance?._powerupDealer_ExtraBonus = value;

    public static float Powerup_Capitalist_ExtraBonusGet() => Instance?._powerupCapitalist_ExtraBonus ?? 0;

    public static void Powerup_Capitalist_ExtraBonusSet(float value) => Instance?._powerupCapitalist_ExtraBonus = value;

    public static float Powerup_PersonalTrainer_BonusGet() => Instance?._powerupPersonalTrainer_Bonus ?? 0;

    public static void Powerup_PersonalTrainer_BonusSet(float value) => Instance?._powerupPersonalTrainer_Bonus = value;

    /// <summary>
    /// Goes back to the charm's own default, while a read without a run gives 0.
    /// </summary>
    public static void Powerup_PersonalTrainer_BonusReset() => Powerup_PersonalTrainer_BonusSet(POWERUP_PERSONAL_TRAINER_BONUS_DEFAULT);

    public static float Powerup_Electrician_BonusGet() => Instance?._powerupElectrician_Bonus ?? 0;

    public static void Powerup_Electrician_BonusSet(float value) => Instance?._powerupElectrician_Bonus = value;

    /// <summary>
    /// Each of these resets uses its own constant, so the defaults can be tuned apart from each
    /// other.
    /// </summary>
    public static void Powerup_Electrician_BonusReset() => Powerup_Electrician_BonusSet(POWERUP_ELECTRICIAN_BONUS_DEFAULT);

    public static float Powerup_FortuneTeller_BonusGet() => Instance?._powerupFortuneTeller_Bonus ?? 0;

    public static void Powerup_FortuneTeller_BonusSet(float value) => Instance?._powerupFortuneTeller_Bonus = value;

    public static void Powerup_FortuneTeller_BonusReset() => Powerup_FortuneTeller_BonusSet(POWERUP_FORTUNE_TELLER_BONUS_DEFAULT);

    public static long Powerup_AceOfClubs_TicketsSpentGet() => Instance?._powerupAceOfClubs_TicketsSpent ?? 0;

    /// <summary>
    /// Holds the total that the caller works out; nothing is added up here.
    /// </summary>
    public static void Powerup_AceOfClubs_TicketsSpentSet(long value) => Instance?._powerupAceOfClubs_TicketsSpent = value;

    public static long Powerup_AceOfSpades_ActivationsCounterGet() => Instance?._powerupAceOfSpades_ActivationsCounter ?? 0;

    public static void Powerup_AceOfSpades_ActivationsCounterSet(long value) => Instance?._powerupAceOfSpades_ActivationsCounter = value;

    public static int PowerupOphanimWheels_JackpotsCounter
    {
        get => Instance?._powerupOphanimWheels_JackpotsCounter ?? 0;
        // The bound sits in the setter, so it also holds for ++ and --: lowering 0 leaves 0.
        set => Instance?._powerupOphanimWheels_JackpotsCounter = Math.Max(value, 0);
    }

    /// <summary>
    /// The counter and the percentage Powerup_Limbo_PercIncr are separate values; setting one does
    /// not update the other.
    /// </summary>
    public static int Powerup_Limbo_Counter
    {
        get => Instance?._powerupLimbo_Counter ?? 0;
        set => Instance?._powerupLimbo_Counter = value;
    }

    public static int Powerup_Rage_666Counter
    {
        get => Instance?._powerupRage_666Counter ?? 0;
        set => Instance?._powerupRage_666Counter = value;
    }

    /// <summary>
    /// The three garbage sizes count in separate fields. Those fields are named after activations,
    /// while the properties speak of spins.
    /// </summary>
    public static long Powerup_Garbage_S_SpinsCounter
    {
        get => Instance?._powerupGGarbage_S_ActivationsCounter ?? 0;
        set => Instance?._powerupGGarbage_S_ActivationsCounter = value;
    }

    public static long Powerup_Garbage_M_SpinsCounter
    {
        get => Instance?._powerupGGarbage_M_ActivationsCounter ?? 0;
        set => Instance?._powerupGGarbage_M_ActivationsCounter = value;
    }

    public static long Powerup_Garbage_L_SpinsCounter
    {
        get => Instance?._powerupGGarbage_L_ActivationsCounter ?? 0;
        set => Instance?._powerupGGarbage_L_ActivationsCounter = value;
    }

    public static int Powerup_PlatinumRecord_SpinsCounter
    {
        get => Instance?._powerupPlatRecord_SpinsCounter ?? 0;
        set => Instance?._powerupPlatRecord_SpinsCounter = value;
    }

    /// <summary>
    /// Not held between 0 and 100 here, so a caller that counts down must check for the end itself.
    /// </summary>
    public static int Powerup_Amalgama_PercentageLeft
    {
        get => Instance?._powerupAmalgama_Percentage ?? 0;
        set => Instance?._powerupAmalgama_Percentage = value;
    }

    /// <summary>
    /// Has no lower bound, unlike the luck bonuses of the golden, rotten and bell peppers.
    /// </summary>
    public static int Powerup_BlackPepper_Luck
    {
        get => Instance?._powerupBlackPepper_Luck ?? 0;
        set => Instance?._powerupBlackPepper_Luck = value;
    }

    /// <summary>
    /// Like the Amalgama percentage: no bounds, and 0 without a run.
    /// </summary>
    public static int Powerup_CosmicCat_PercentageLeft
    {
        get => Instance?._powerupCosmicCat_Percentage ?? 0;
        set => Instance?._powerupCosmicCat_Percentage = value;
    }

    public static int Powerup_BookOfRa_Uses
    {
        get => Instance?._powerupBookOfRa_Uses ?? 0;
        set => Instance?._powerupBookOfRa_Uses = value;
    }

    public static BigInteger Powerup_Manglev_Mult
    {
        // Without a run the fallback is 0 and not the neutral 1, so a product with it would be 0.
        get => Instance?._powerupManglev_Mult ?? 0;
        set => Instance?._powerupManglev_Mult = value;
    }

    /// <summary>
    /// The value is not limited to a range here.
    /// </summary>
    public static int PowerupOldOnesSigil_Chance
    {
        get => Instance?._powerupOldOnesSigil_Chance ?? 0;
        set => Instance?._powerupOldOnesSigil_Chance = value;
    }

    public static BigInteger Powerup_PokerDeck_Mult
    {
        // Falls back to 0 without a run, as for Manglev, so mind this before multiplying.
        get => Instance?._powerupPokerDeck_Mult ?? 0;
        set => Instance?._powerupPokerDeck_Mult = value;
    }

    /// <summary>
    /// Kept until it is set again; nothing in this property ties it to the change of a deadline.
    /// </summary>
    public static BigInteger Powerup_ExoticMatter_DeadlineMult
    {
        get => Instance?._powerupExoticMatter_DeadlineMult ?? 0;
        set => Instance?._powerupExoticMatter_DeadlineMult = value;
    }

    public static long Powerup_Sacrifice_BonusPatternMult
    {
        get => Instance?._powerupSacrifice_BonusPatternMult ?? 0;
        set => Instance?._powerupSacrifice_BonusPatternMult = value;
    }

    /// <summary>Percent of the debt, at least 100.</summary>
    public static BigInteger Powerup_Limbo_PercIncr
    {
        // Without a run this gives 100 percent, which leaves a debt as it is; 0 would wipe it out.
        get => Instance?._powerupLimbo_PercIncr ?? 100;
        // The charm can only raise the debt: 80 is stored as 100, 150 stays 150.
        set => Instance?._powerupLimbo_PercIncr = BigInteger.Max(value, 100);
    }

    public static SymbolScript.Kind Powerup_MagicPotion_Symbol
    {
        // Callers must be ready for undefined, which is what they get when there is no run.
        get => Instance?._powerupMagicPotion_Symbol ?? SymbolScript.Kind.undefined;
        set => Instance?._powerupMagicPotion_Symbol = value;
    }

    public static long Powerup_Sin_DeadlineActivations
    {
        get => Instance?._powerupSin_DeadlineActivations ?? 0;
        // The cast keeps the low 32 bits, and unchecked keeps it from throwing on a value that int
        // can't hold.
        set => Instance?._powerupSin_DeadlineActivations = unchecked((int)value);
    }
}
