/*
 * Turns patterns, paid deadlines, kept tickets, fired charms and discarded charms into bonuses for
 * symbols, patterns, coins and chances. A catalogue entry ties a charm to its hooks; the private
 * handler behind a hook tests its condition, changes a stored amount and plays an animation, and a
 * public getter later turns that amount into the bonus. Longer-lived amounts sit in GameplayData,
 * while the vine soup values and the tarot deck's count per spin are static fields here. Wallet,
 * ThriskPet, ExpiredMedicines and GrattaEVinci_ScratchAndWin store nothing and are worked out at
 * each call. GiantShroom_DeadlineEndReset and Calendar_IncreaseBonus hang on no hook in these
 * entries, so the deadline code has to call them.
 */
using static Quarnvale.Strings;
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms whose value grows while they are kept.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// Fifteen patterns give every symbol its whole value again. That stays until the deadline is paid, even without the charm.
    /// </summary>
    private static CatalogueEntry GiantShroom => new(
        Identifier.GiantShroom, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_GIGA_SHROOM")
    {
        Template = "Powerup Giant Shroom",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GIGA_SHROOM",
        Hears = [Hook.PatternsScored(Trigger_GiantShroom)],
    };

    /// <summary>
    /// Reads the stored sum without asking whether the charm is equipped, which is what lets the
    /// bonus outlast the charm.
    /// </summary>
    public static BigInteger GiantShroom_MultiplierBonusGet(SymbolScript.Kind kind) =>
        GameplayData.Powerup_GigaMushroom_SymbolValueGet(kind);

    /// <summary>
    /// Sets the stored sums back to zero. It covers the same range of kinds as Trigger_GiantShroom,
    /// and the two must stay alike, or a kind would keep its bonus past the deadline.
    /// </summary>
    public static void GiantShroom_DeadlineEndReset()
    {
        // Lemon stands in for the whole range, since a trigger raises all of those kinds together.
        // With nothing stored, the power-down animation is not played.
        if (GiantShroom_MultiplierBonusGet(SymbolScript.Kind.lemon) <= 0)
            return;
        for (var kind = SymbolScript.Kind.lemon; kind <= SymbolScript.Kind.seven; kind++)
            GameplayData.Powerup_GigaMushroom_SymbolValueSet(kind, 0);
        PlayPowerDownAnimation(Identifier.GiantShroom);
    }

    private static void Trigger_GiantShroom()
    {
        // One grant for each call, however far the count goes past the limit: 15 and 20 patterns
        // give the same, 14 give nothing.
        if (SlotMachineScript.GetPatternsCount() < 15)
            return;
        // Adds to what is stored instead of replacing it, so grants pile up until the reset. A
        // kind that stands at 0 and is worth 4 goes to 4, and a second grant at the same worth
        // takes it to 8.
        for (var kind = SymbolScript.Kind.lemon; kind <= SymbolScript.Kind.seven; kind++)
            GameplayData.Powerup_GigaMushroom_SymbolValueSet(
                kind, GiantShroom_MultiplierBonusGet(kind) + GameplayData.Symbol_CoinsOverallValue_Get(kind));
        PlayTriggeredAnimation(Identifier.GiantShroom);
    }

    /// <summary>Five patterns give every symbol its whole value again, for this round.</summary>
    private static CatalogueEntry VineSoupShroom => new(
        Identifier.VineSoupShroom, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_VINESOUP_SHROOM")
    {
        Template = "Powerup Vine Soup",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_VINESOUP_SHROOM",
        Hears = [Hook.PatternsScored(Trigger_VineShroom), Hook.RoundEnds(VineShroomsReset)],
        OnUnequip = static _ => VineShroomsReset(),
    };

    /// <summary>
    /// A kind without an entry reads as zero, so this works before the first trigger and after a
    /// reset.
    /// </summary>
    public static BigInteger VineShroomsBonusGet_Min0(SymbolScript.Kind symbolKind) =>
        IsEquipped_Quick(Identifier.VineSoupShroom) ? _vinesoupBonusValue.GetValueOrDefault(symbolKind) : 0;

    private static void Trigger_VineShroom()
    {
        if (SlotMachineScript.GetPatternsCount() < 5)
            return;
        // GetValueOrDefault lets the first grant of a round start from zero, as VineShroomsReset
        // removes the entries altogether. Later grants in that round add to it.
        for (var kind = SymbolScript.Kind.lemon; kind <= SymbolScript.Kind.nine; kind++)
            _vinesoupBonusValue[kind] = _vinesoupBonusValue.GetValueOrDefault(kind) + GameplayData.Symbol_CoinsOverallValue_Get(kind);
        PlayTriggeredAnimation(Identifier.VineSoupShroom);
    }

    /// <summary>
    /// Runs at the end of a round and also on unequipping. Without the second, taking the charm off
    /// and putting it back in the same round would bring the old bonus back, because the getter
    /// only asks whether it is equipped now.
    /// </summary>
    private static void VineShroomsReset() => _vinesoupBonusValue.Clear();

    /// <summary>Each paid deadline raises the symbols multiplier, the more the earlier it was paid.</summary>
    private static CatalogueEntry Calendar => new(
        Identifier.Calendar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_CALENDAR")
    {
        Template = "Powerup Calendar",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CALENDAR",
        Goal = ("[UNLCK_N_CALENDAR]", static () => Data.GameData.UnlockStepsMissing_Calendar),
        Tags = [("[CALENDAR_BONUS]", static () => "+" + GameplayData.Powerup_Calendar_SymbolsIncreaseN_Get().ToStringSmart())],
    };

    /// <summary>
    /// The flag goes on to Counts, which decides whether the charm has a say; if not, the bonus is
    /// 0 but the stored number stays as it is.
    /// </summary>
    public static BigInteger Calendar_GetSymbolsMultiplierBonus(bool considerEquippedState) =>
        Counts(Identifier.Calendar, considerEquippedState) ? GameplayData.Powerup_Calendar_SymbolsIncreaseN_Get() : 0;

    /// <summary>A deadline was paid so many rounds early.</summary>
    public static void Calendar_IncreaseBonus(bool considerEquippedState, int roundsSkipped)
    {
        if (!Counts(Identifier.Calendar, considerEquippedState))
            return;
        // The extra one rewards a deadline that was paid with no round to spare. From a bonus of
        // 4, paying two rounds early gives 4 + 2 + 1 = 7, and paying with none skipped gives 5.
        GameplayData.Powerup_Calendar_SymbolsIncreaseN_Set(GameplayData.Powerup_Calendar_SymbolsIncreaseN_Get() + roundsSkipped + 1);
        PlayTriggeredAnimation(Identifier.Calendar);
    }

    /// <summary>Tickets raise the patterns multiplier, as long as they are kept.</summary>
    private static CatalogueEntry Wallet => new(
        Identifier.Wallet, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_WALLET")
    {
        Template = "Powerup Wallet",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WALLET",
        Tags = [("[WALLET_BONUS]", static () => Wallet_PatternsMultiplierBonus(false).ToString())],
    };

    /// <summary>
    /// One for each full 15 tickets, from the number held at this moment, so spending tickets
    /// lowers it at once. The division drops the rest: 14 tickets give 0 and 44 give 2. Max keeps a
    /// negative number of tickets from becoming a penalty.
    /// </summary>
    public static long Wallet_PatternsMultiplierBonus(bool considerEquippedState) =>
        Counts(Identifier.Wallet, considerEquippedState) ? Math.Max(GameplayData.ThriskTicketsGet() / 15, 0) : 0;

    /// <summary>Tickets raise the symbols multiplier, as long as they are kept.</summary>
    private static CatalogueEntry ThriskPet => new(
        Identifier.ThriskPet, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKPET")
    {
        Template = "Powerup ThriskPet",
        Tags = [("[THRISKPET_BONUS]", static () => ThriskPetSymbolsMultiplierBonus(false).ToString())],
    };

    /// <summary>
    /// Works like the wallet but with a step of 5, so 44 tickets give 8 and 4 give 0.
    /// </summary>
    public static long ThriskPetSymbolsMultiplierBonus(bool considerEquippedState) =>
        Counts(Identifier.ThriskPet, considerEquippedState) ? Math.Max(GameplayData.ThriskTicketsGet() / 5, 0) : 0;

    /// <summary>Raises the symbols multiplier by one, and by one more for each spin of five patterns.</summary>
    private static CatalogueEntry Pentacle => new(
        Identifier.Pentacle, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_PENTACLE")
    {
        Template = "Powerup Pentacle",
        Hears = [Hook.PatternsScored(Trigger_Pentacle)],
    };

    /// <summary>
    /// The added one is what the charm gives before it has ever triggered; after three triggers the
    /// bonus is 4.
    /// </summary>
    public static int PentacleBonusGet(bool considerEquippedState) =>
        Counts(Identifier.Pentacle, considerEquippedState) ? GameplayData.Powerup_Pentacle_TriggeredTimesGet() + 1 : 0;

    private static void Trigger_Pentacle()
    {
        // Ten patterns in a spin still add a single step, not two.
        if (SlotMachineScript.GetPatternsCount() < 5)
            return;
        GameplayData.Powerup_Pentacle_TriggeredTimesAdd(1);
        PlayTriggeredAnimation(Identifier.Pentacle);
    }

    /// <summary>Raises the symbols multiplier whenever another charm fires in a spin; one spin without, and all of it is gone.</summary>
    private static CatalogueEntry TarotDeck => new(
        Identifier.TarotDeck, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_TAROT_DECK")
    {
        Template = "Powerup Tarot Deck",
        Hears = [Hook.AnimationEnds(Trigger_TarotDeck), Hook.SpinEnds(PFunc_OnSpinEnd_TarotDeck)],
    };

    public static BigInteger TarotDeckRewardGet(bool considerEquippedState) =>
        Counts(Identifier.TarotDeck, considerEquippedState) ? GameplayData.Powerup_TarotDeck_RewardGet() : 0;

    /// <summary>
    /// Hears the end of trigger animations, and itself starts one. IsTriggerOfOther must stay in
    /// front, or the deck's own animation could count as a trigger and feed the reward without end.
    /// </summary>
    private static void Trigger_TarotDeck(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (!IsTriggerOfOther(Identifier.TarotDeck, capsule) || !SlotMachineScript.IsSpinningBeforeCoinsReward())
            return;
        PlayTriggeredAnimation(Identifier.TarotDeck);
        // This count only tells the end of the spin that something fired; the reward itself is
        // kept in GameplayData and carries over from spin to spin.
        _tarotDeck_TriggersPerSpin++;
        GameplayData.Powerup_TarotDeck_RewardAdd(1);
    }

    private static void PFunc_OnSpinEnd_TarotDeck()
    {
        // The reward is lost only if nothing was counted in this spin. With a reward of 6, a spin
        // with two triggers makes it 8, and a following spin without any makes it 0. The second
        // test avoids a power-down animation when there is nothing to lose.
        if (_tarotDeck_TriggersPerSpin <= 0 && GameplayData.Powerup_TarotDeck_RewardGet() > 0)
        {
            GameplayData.Powerup_TarotDeck_RewardSet(0);
            PlayPowerDownAnimation(Identifier.TarotDeck);
        }
        // Must come after the test above and run on both paths. If the count were kept, one
        // trigger would shield the reward in all later spins.
        _tarotDeck_TriggersPerSpin = 0;
    }

    /// <summary>Every symbol gains its first value again for each charm that was thrown away.</summary>
    private static CatalogueEntry PoopBeetle => new(
        Identifier.PoopBeetle, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_POOP_BEETLE")
    {
        Template = "Powerup Stercoraro",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DUNG_BEETLE",
        Goal = ("[UNLCK_N_DUNG_BEETLE]", static () => Data.GameData.UnlockStepsMissing_DungBeetleStercoRaro),
        Tags = [("[POOP_BEETLE_BONUS]", static () => OfEachSymbol(GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Get()))],
        Hears = [Hook.CharmThrownAway(Trigger_PoopBeetle)],
    };

    /// <summary>
    /// Only the number of charms is stored, and the coins follow from the symbol's basic value at
    /// each call. With 3 charms counted and a basic value of 5, the symbol gains 15.
    /// </summary>
    public static BigInteger PoopBeetle_ExtraCoinsForAllSymbolsGet(bool considerEquippedState, SymbolScript.Kind symbolKind) =>
        Counts(Identifier.PoopBeetle, considerEquippedState)
            ? GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Get() * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind)
            : 0;

    private static void Trigger_PoopBeetle(PowerupScript powerup)
    {
        // The beetle does not count its own removal, and the flag lets a charm be thrown away
        // without setting off this effect.
        if (!throwAwayCanTriggerEffects || powerup.identifier == Identifier.PoopBeetle || !IsEquipped_Quick(Identifier.PoopBeetle))
            return;
        PlayTriggeredAnimation(Identifier.PoopBeetle);
        GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Add(1);
    }

    /// <summary>Pays the interest of a round for every spin of three patterns.</summary>
    private static CatalogueEntry LuckyCat => new(
        Identifier.LuckyCat, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_LUCKY_CAT")
    {
        Template = "Powerup Lucky Cat",
        Tags = LuckyCatValues,
        Hears = [Hook.PatternsScored(Trigger_LuckyCat)],
    };

    /// <summary>
    /// The values are functions, so the text shows the amounts as they stand when it is built, not
    /// when the entry was made.
    /// </summary>
    private static (string, Func<string?>)[] LuckyCatValues =>
    [
        ("[K_LUCKY_CAT_REVENUE]", static () => Coins(_LuckyCatBonusCoinsGet())),
        ("[COSMCAT_BNS]", static () => Rounded(CosmicCat_PercentageBonus(false))),
    ];

    /// <summary>
    /// BigInteger has no fractions, so the multiplier is first turned into whole hundredths, and
    /// the division comes last. Interest of 50 at 1.5 gives 50 * 150 / 100 = 75; interest of 3
    /// gives 450 / 100, cut down to 4.
    /// </summary>
    public static BigInteger _LuckyCatBonusCoinsGet() =>
        GameplayData.InterestEarnedHypotetically() * (BigInteger)((double)GameplayData.PowerupCoinsMultiplierGet() * 100) / 100;

    private static void Trigger_LuckyCat()
    {
        // Only a spin that really paid counts as a step towards the fat cat. Data.GameData.inst
        // must be set by then, since the exclamation mark checks nothing at run time.
        if (CatPays(Identifier.LuckyCat, leastPatterns: 3, _LuckyCatBonusCoinsGet()))
            Data.GameData.inst!.UnlockSteps_LuckyCatFat++;
    }

    /// <summary>
    /// Shared by the three cats. The coins are worked out by the caller before the patterns are
    /// tested, and the result says whether they were added to the spin.
    /// </summary>
    private static bool CatPays(Identifier cat, int leastPatterns, BigInteger coins)
    {
        // The limits are lower bounds, so the cats do not shut each other out: with all three
        // equipped, fifteen patterns pay 1 + 2 + 4 = 7 times the lucky cat's amount.
        if (SlotMachineScript.GetPatternsCount() < leastPatterns)
            return false;
        SlotMachineScript.SpinExtraCoinsAdd(coins);
        PlayTriggeredAnimation(cat);
        return true;
    }

    /// <summary>Twice the interest, for seven patterns.</summary>
    private static CatalogueEntry LuckyCatFat => new(
        Identifier.LuckyCatFat, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_LUCKY_CAT_FAT")
    {
        Template = "Powerup Chonky Cat",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_FAT",
        Goal = ("[UNLCK_N_LCKYCT_FAT]", static () => Data.GameData.UnlockStepsMissing_LuckyCatFat),
        Tags = [("[K_LUCKY_CAT_FAT_REVENUE]", static () => Coins(_LuckyCatFatBonusCoinsGet()))],
        Hears = [Hook.PatternsScored(Trigger_LuckyCatFat)],
    };

    /// <summary>
    /// Doubles the amount after it was rounded down, so interest of 3 at a multiplier of 1.5 gives
    /// 4 * 2 = 8, not 9.
    /// </summary>
    public static BigInteger _LuckyCatFatBonusCoinsGet() => _LuckyCatBonusCoinsGet() * 2;

    /// <summary>
    /// Continues the chain of unlocks: the lucky cat's payouts count towards this cat, and this
    /// one's towards the swole cat.
    /// </summary>
    private static void Trigger_LuckyCatFat()
    {
        if (CatPays(Identifier.LuckyCatFat, leastPatterns: 7, _LuckyCatFatBonusCoinsGet()))
            Data.GameData.inst!.UnlockSteps_LuckyCatSwole++;
    }

    /// <summary>Four times the interest, for fifteen patterns.</summary>
    private static CatalogueEntry LuckyCatSwole => new(
        Identifier.LuckyCatSwole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL, "POWERUP_NAME_LUCKY_CAT_SWOLE")
    {
        Template = "Powerup Swole Cat",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_LUCKY_CAT_SWOLE",
        Goal = ("[UNLCK_N_LCKYCT_SWOLE]", static () => Data.GameData.UnlockStepsMissing_LuckyCatSwole),
        Tags = [("[K_LUCKY_CAT_GYM_REVENUE]", static () => Coins(_LuckyCatSwoleBonusCoinsGet()))],
        Hears = [Hook.PatternsScored(Trigger_LuckyCatSwole)],
    };

    public static BigInteger _LuckyCatSwoleBonusCoinsGet() => _LuckyCatBonusCoinsGet() * 4;

    /// <summary>
    /// The result is dropped, as no further unlock is counted from this cat.
    /// </summary>
    private static void Trigger_LuckyCatSwole() =>
        CatPays(Identifier.LuckyCatSwole, leastPatterns: 15, _LuckyCatSwoleBonusCoinsGet());

    /// <summary>Symbols that score in this round gain their first value again, for good.</summary>
    private static CatalogueEntry GoldenHand_MidasTouch => new(
        Identifier.GoldenHand_MidasTouch, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_GOLDEN_HAND")
    {
        Template = "Powerup Golden Hand",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HAND",
        Hears = [Hook.RedButton(PlayTriggeredAnimation, charges: 4, Timing.perRound)],
    };

    /// <summary>
    /// The button's handler only plays the animation. The effect rests on this number of presses,
    /// which the scoring code has to ask for.
    /// </summary>
    public static int GoldenHandMidaTouch_CurrentlyActiveN(bool considerEquippedState) =>
        TimesPressed(Identifier.GoldenHand_MidasTouch, considerEquippedState);

    /// <summary>Patterns of cherries, thrisks and diamonds score once more in this round.</summary>
    private static CatalogueEntry PoopJar => new(
        Identifier.PoopJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_POOP_JAR")
    {
        Template = "Powerup Poop Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_POOP_JAR",
        Tags = JarValues,
        Hears = [Hook.RedButton(PlayTriggeredAnimation, charges: 5, Timing.perRound)],
    };

    /// <summary>
    /// Both jars use the same pair, and the methods are passed uncalled, so the symbol names are
    /// looked up when the text is built.
    /// </summary>
    private static (string, Func<string?>)[] JarValues =>
        [("[YELLOW_SYMBOLS]", Symbols_GetString_YellowOnes), ("[NON_YELLOW_SYMBOLS]", Symbols_GetString_NonYellowOnes)];

    public static int PoopJar_CurrentlyActiveN(bool considerEquippedState) => TimesPressed(Identifier.PoopJar, considerEquippedState);

    /// <summary>Patterns of yellow symbols score once more in this round.</summary>
    private static CatalogueEntry PissJar => new(
        Identifier.PissJar, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_PISS_JAR")
    {
        Template = "Powerup Piss Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_PISS_JAR",
        Tags = JarValues,
        Hears = [Hook.RedButton(PlayTriggeredAnimation, charges: 5, Timing.perRound)],
    };

    public static int PissJar_CurrentlyActiveN(bool considerEquippedState) => TimesPressed(Identifier.PissJar, considerEquippedState);

    /// <summary>The most valuable symbols no longer come.</summary>
    private static CatalogueEntry ExpiredMedicines => new(
        Identifier.ExpiredMedicines, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAPEST, "POWERUP_NAME_EXPIRED_MEDICINES")
    {
        Template = "Powerup Expired Medicines",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EXPIRED_MEDICINES",
    };

    /// <summary>
    /// Answers for one symbol at a time, so if several share the top value and are in the list,
    /// each of them is shut out. The list is not fetched when the charm does not count.
    /// </summary>
    public static bool ExpiredMeds_SettingChancesToZeroForSymbol(SymbolScript.Kind symbolKind, bool considerEquippedState) =>
        Counts(Identifier.ExpiredMedicines, considerEquippedState) && GameplayData.MostValuableSymbols_GetList().Contains(symbolKind);

    /// <summary>The likeliest symbols become likelier still.</summary>
    private static CatalogueEntry GrattaEVinci_ScratchAndWin => new(
        Identifier.GrattaEVinci_ScratchAndWin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_GRATTA_E_VINCI")
    {
        Template = "Powerup Gratta e Vinci",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GRATTA_E_VINCI",
        Goal = ("[UNLCK_N_GRATT_VINCI]", static () => Data.GameData.UnlockStepsMissing_ScratchAndWin),
    };

    /// <summary>
    /// The two conditions bind together before the choice, so both must hold. Each symbol in the
    /// list gets the full unit; it is not shared out among them.
    /// </summary>
    public static float ScratchAndWin_ChanceBonusGet(bool considerEquippedState, SymbolScript.Kind symbolKind) =>
        Counts(Identifier.GrattaEVinci_ScratchAndWin, considerEquippedState)
        && GameplayData.MostProbableSymbols_GetList().Contains(symbolKind)
            ? CHANCE_INCREASE_UNIT
            : 0;
}
