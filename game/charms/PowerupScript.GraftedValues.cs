/*
 * Keeps the effects of grafted charms as numbers that the rest of the game asks for: counters,
 * multipliers, chances and luck. Each catalogue entry names what a graft is made of and, where the
 * charm acts by itself, binds its handlers to moments such as a spin's beginning or a round's end.
 * The handlers change the state and play the animation; the getters only read. No handler bound by
 * a hook tests whether its charm is equipped, while many getters do, so that state left behind by
 * a charm has no effect there. Lasting state is in GameplayData, but the disc, the trophy and the
 * poker deck also use static fields.
 */
using static Quarnvale.Strings;

namespace Quarnvale;

/// <remarks>Grafted charms that change spins and values.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>One bit for each, from lemon to seven.</summary>
    private const uint AllSymbols = (1 << ((int)SymbolScript.Kind.seven + 1)) - 1;

    /// <summary>Every symbol gains its basic value again, each time that one is made.</summary>
    private static CatalogueEntry _Graft_GarbageS => new(
        Identifier._Graft_GarbageS, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_S")
    {
        Template = "Powerup Graft Garbage S",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageS,
    };

    /// <summary>
    /// The counter's name speaks of spins, but it counts how often the graft was equipped: after
    /// three of them a symbol with a basic value of 2 gains 3 * 2 = 6.
    /// </summary>
    public static long GraftGarbageS_GetBonus(SymbolScript.Kind symbolKind) =>
        GameplayData.Powerup_Garbage_S_SpinsCounter * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind);

    /// <summary>
    /// The entry marks the charm as instant, so the number raised here carries the bonus on, not a
    /// charm on the table. That is why the getter doesn't ask whether it is equipped.
    /// </summary>
    private static void PFunc_OnEquip_GraftGarbageS(PowerupScript powerup)
    {
        GameplayData.Powerup_Garbage_S_SpinsCounter++;
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>One more on the symbols multiplier, each time that one is made.</summary>
    private static CatalogueEntry _Graft_GarbageM => new(
        Identifier._Graft_GarbageM, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_M")
    {
        Template = "Powerup Graft Garbage M",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageM,
    };

    /// <summary>
    /// The same for every kind of symbol, and told without asking for the charm: four of these
    /// grafts give 4.
    /// </summary>
    public static long GraftGarbageM_GetBonus() => GameplayData.Powerup_Garbage_M_SpinsCounter;

    private static void PFunc_OnEquip_GraftGarbageM(PowerupScript powerup)
    {
        // Nothing in this charm's entry takes the number back, so a second graft adds to the
        // first.
        GameplayData.Powerup_Garbage_M_SpinsCounter++;
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>One more on the patterns multiplier, each time that one is made.</summary>
    private static CatalogueEntry _Graft_GarbageL => new(
        Identifier._Graft_GarbageL, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_L")
    {
        Template = "Powerup Graft Garbage L",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm, AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageL,
    };

    /// <summary>
    /// Counts equippings, not spins, as the two smaller ones do. Here the plain count is the bonus:
    /// two grafts give 2.
    /// </summary>
    public static long GraftGarbagL_GetBonus() => GameplayData.Powerup_Garbage_L_SpinsCounter;

    private static void PFunc_OnEquip_GraftGarbageL(PowerupScript powerup)
    {
        GameplayData.Powerup_Garbage_L_SpinsCounter++;
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Every second spin gets luck, scores its patterns once more, or makes a roof and a cellar of one symbol.</summary>
    private static CatalogueEntry _Graft_PlatinumDisc => new(
        Identifier._Graft_PlatinumDisc, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_PLATINUM_RECORD")
    {
        Template = "Powerup Platinum Record",
        BringsLuck = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.DiscA, Identifier.DiscB, Identifier.DiscC],
        Hears = [Hook.SpinBegins(PlatinumRecord_SpinEvaluation)],
    };

    /// <summary>
    /// The field keeps its last value when the disc leaves the table in the middle of a spin.
    /// Asking for the charm here keeps that leftover from working.
    /// </summary>
    public static _PlatRecEffect PlatinumRecord_GetThisSpinEffect() =>
        IsEquipped_Quick(Identifier._Graft_PlatinumDisc) ? _platRec_SpinEffect : _PlatRecEffect.nothing;

    /// <summary>
    /// Has to run before anything asks for this spin's effect, or the answer would still be that of
    /// the spin before.
    /// </summary>
    private static void PlatinumRecord_SpinEvaluation()
    {
        // Cleared before the early return, because a spin without an effect leaves there and would
        // otherwise repeat the last choice.
        _platRec_SpinEffect = _PlatRecEffect.nothing;
        // From 0, the first spin makes it 1 and returns; the second makes it 2, goes on to the
        // choice and sets it back to 0. The end of a round doesn't reset it here, so the beat runs
        // on into the next round.
        GameplayData.Powerup_PlatinumRecord_SpinsCounter++;
        if (GameplayData.Powerup_PlatinumRecord_SpinsCounter < 2)
            return;
        GameplayData.Powerup_PlatinumRecord_SpinsCounter = 0;
        // The machine does the other two later in the spin.
        _platRec_SpinEffect = R.Rng_Powerup(Identifier._Graft_PlatinumDisc)!.Choose(
            _PlatRecEffect.luck, _PlatRecEffect.repetition, _PlatRecEffect.zigZag);
        // Luck must be there as the spin begins, so it is given at once. Its tag makes it take the
        // place of the disc's earlier luck instead of adding to it.
        if (_platRec_SpinEffect == _PlatRecEffect.luck)
            GiveLuck(Identifier._Graft_PlatinumDisc, TEMP_LUCK_DISC_PLATINUM, LUCK_UNIT_ONE_AND_HALF);
    }

    /// <summary>Symbols copy others, a little less after every round. Worn out, it leaves; a drawer makes it as good as new.</summary>
    private static CatalogueEntry _Graft_Amalgama => new(
        Identifier._Graft_Amalgama, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_FREE, "POWERUP_GRAFT_NAME_PATCH_AMALGAMA")
    {
        Template = "Powerup Amalgama",
        Tags = [("[AMLGM%]", static () => AmalgamaPercentageLeft(false).ToString())],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.PuppetPersonalTrainer, Identifier.PuppetElectrician, Identifier.PuppetFortuneTeller],
        Hears = [Hook.RoundEnds(Amalgama_OnRoundEnd)],
        OnPutInDrawer = static _ => Amalgama_Reset(),
        Renew = Amalgama_Reset,
    };

    /// <summary>
    /// In whole percent, not as a fraction: a new charm gives 30. The description passes false and
    /// so gets the true number even when the charm is off the table, where the effect itself is 0.
    /// </summary>
    public static int AmalgamaPercentageLeft(bool considerEquippedState) =>
        Counts(Identifier._Graft_Amalgama, considerEquippedState) ? GameplayData.Powerup_Amalgama_PercentageLeft : 0;

    /// <summary>
    /// From 30, the first round leaves 29. The thirtieth leaves 0, and the charm goes.
    /// </summary>
    private static void Amalgama_OnRoundEnd()
    {
        PlayPowerDownAnimation(Identifier._Graft_Amalgama);
        GameplayData.Powerup_Amalgama_PercentageLeft--;
        // Tested after the subtraction, so the charm leaves with the round that used its last
        // percent and never stays for one with 0. The animation has been asked for before that.
        if (GameplayData.Powerup_Amalgama_PercentageLeft <= 0)
            ThrowAway(Identifier._Graft_Amalgama, isInitializationCall: false);
    }

    /// <summary>
    /// Called from the drawer and from Renew alike, so both begin again from the same 30. A
    /// different starting strength needs a change only here.
    /// </summary>
    private static void Amalgama_Reset() => GameplayData.Powerup_Amalgama_PercentageLeft = 30;

    /// <summary>Luck that grows now and then, until the round ends or it leaves the table.</summary>
    private static CatalogueEntry _Graft_BlackPepper => new(
        Identifier._Graft_BlackPepper, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_PEPPER")
    {
        Template = "Powerup Graft Black Pepper",
        BringsLuck = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HornChilyRed, Identifier.HornChilyGreen],
        Hears = [Hook.SpinBegins(TriggerBlackPepper), Hook.RoundEnds(BlackPepperReset)],
        OnPutInDrawer = static _ => BlackPepperReset(),
        Renew = BlackPepperReset,
    };

    private static void TriggerBlackPepper()
    {
        // Each spin is a try. With a luck factor of 1, about 7 in 100 succeed. After fourteen
        // failures in a row the count becomes 15, which is over the limit, and the fifteenth try
        // succeeds whatever is drawn.
        if (!Fires(Identifier._Graft_BlackPepper, ref GameplayData.Instance!._powerupBlackPepperFailsafeCounter, 0.07f, mostFailures: 14))
            return;
        // Successes in one round add up without an upper limit here: two of them make 6.
        GameplayData.Powerup_BlackPepper_Luck += 3;
        PlayTriggeredAnimation(Identifier._Graft_BlackPepper);
    }

    /// <summary>
    /// Takes back the luck but not the count of failures, so a row of failed tries goes on into the
    /// next round.
    /// </summary>
    private static void BlackPepperReset() => GameplayData.Powerup_BlackPepper_Luck = 0;

    /// <summary>Three patterns pay a round's interest and make symbols of interest likelier in this round.</summary>
    private static CatalogueEntry _Graft_CosmicCat => new(
        Identifier._Graft_CosmicCat, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_COSMIC_CAT")
    {
        Template = "Powerup Cosmic Cat",
        Tags = LuckyCatValues,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.LuckyCat, Identifier.LuckyCatFat, Identifier.LuckyCatSwole],
        Hears = [Hook.PatternsScored(Trigger_CosmicCat), Hook.RoundEnds(CosmicCat_Reset)],
    };

    /// <summary>
    /// Trigger_CosmicCat hands this sum to CatPays, so a change to the shared calculation changes
    /// what this charm pays too.
    /// </summary>
    public static BigInteger CosmicCatBonusCoinsGet() => _LuckyCatBonusCoinsGet();

    /// <summary>
    /// Comes back as the stored number, such as 10, and not divided by 100 as the bonus of the
    /// sigil is.
    /// </summary>
    public static float CosmicCat_PercentageBonus(bool considerEquippedState) =>
        Counts(Identifier._Graft_CosmicCat, considerEquippedState) ? GameplayData.Powerup_CosmicCat_PercentageLeft : 0;

    private static void Trigger_CosmicCat()
    {
        // The chance rises only when CatPays says yes. From 10 it goes to 15, then 20, and after
        // eighteen times it is at 100 and stays there.
        if (CatPays(Identifier._Graft_CosmicCat, leastPatterns: 3, CosmicCatBonusCoinsGet()))
            GameplayData.Powerup_CosmicCat_PercentageLeft = Math.Min(GameplayData.Powerup_CosmicCat_PercentageLeft + 5, 100);
    }

    /// <summary>
    /// Falls back to 10 and not to 0, so the charm has some effect in a round before the cat has
    /// paid at all.
    /// </summary>
    private static void CosmicCat_Reset() => GameplayData.Powerup_CosmicCat_PercentageLeft = 10;

    /// <summary>From the third spin in a row that paid nothing on, each gives two more, and two of the next are lucky.</summary>
    private static CatalogueEntry _Graft_CatToy => new(
        Identifier._Graft_CatToy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_CAT_TOY")
    {
        Template = "Powerup Cat Toy",
        BringsLuck = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.CatTreats, Identifier.ToyTrain],
        Hears = [Hook.SpinCounted(Trigger_CatToy)],
    };

    private static void Trigger_CatToy()
    {
        // The row of spins isn't cleared here. Each further spin without reward passes again: two
        // of them, from the threshold on, give four spins and four lucky ones.
        if (GameplayData.SpinsWithoutReward_Get() < CAT_TOY_THRESHOLD)
            return;
        PlayTriggeredAnimation(Identifier._Graft_CatToy);
        GiveSpins(2);
        // Only noted here; the luck itself is not given in this method. Adding keeps lucky spins
        // that are still unused: one left over and two new ones make 3.
        GameplayData.Powerup_CatToy_LuckySpins += 2;
    }

    /// <summary>Patterns score once more in the first round of a deadline; the last one has luck.</summary>
    private static CatalogueEntry _Graft_FingersHamsa => new(
        Identifier._Graft_FingersHamsa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_FINGERS_HAMSA")
    {
        Template = "Powerup Fingers Hamsa",
        BringsLuck = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HamsaInverted, Identifier.HamsaUpside],
    };

    /// <summary>
    /// Exactly 1, so the bonus covers the first round and ends when the second is counted.
    /// </summary>
    public static int TenFingersHamsa_Repetitions() =>
        IsEquipped_Quick(Identifier._Graft_FingersHamsa) && GameplayData.RoundsOfDeadline_PlayedGet() == 1 ? 1 : 0;

    /// <summary>
    /// No rounds left means that the last one is being played, not that the deadline is over.
    /// </summary>
    public static int TenFingersHamsa_Luck() =>
        IsEquipped_Quick(Identifier._Graft_FingersHamsa) && GameplayData.RoundsLeftToDeadline() == 0 ? 4 : 0;

    /// <summary>
    /// Asks the same two getters that give the effects, so the charm shows itself just when one of
    /// them is at work. It changes no state, so ShowRoundBeginning can call it again for a saved
    /// round.
    /// </summary>
    public static void TenFingersHamsa_TriggerAnimationTry()
    {
        if (TenFingersHamsa_Repetitions() > 0 || TenFingersHamsa_Luck() > 0)
            PlayTriggeredAnimation(Identifier._Graft_FingersHamsa);
    }

    /// <summary>Now and then every pattern of a spin gives its symbol its basic value again, for good.</summary>
    private static CatalogueEntry _Graft_FirstPlaceTrophy => new(
        Identifier._Graft_FirstPlaceTrophy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
        "POWERUP_GRAFT_NAME_FIRST_PLACE_TROPHY")
    {
        Template = "Powerup First Place Trophy",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.ConsolationPrize, Identifier.GoldenHand_MidasTouch],
        Hears = [Hook.GridDecided(FirstPlaceTrophyEnableTry)],
        OnUnequip = static _ => FirstPlaceTrophyReset(),
    };

    /// <summary>
    /// Doesn't ask whether the charm is equipped. It relies on OnUnequip to clear the flag; without
    /// that, a success would outlast the trophy.
    /// </summary>
    public static bool FirstPlaceTrophyEnabled() => firstPlaceTrophyEnabled;

    private static void FirstPlaceTrophyEnableTry()
    {
        // Assigned for each grid, so a failure also ends the success of the spin before. After
        // three failures in a row the fourth try is sure.
        firstPlaceTrophyEnabled = Fires(
            Identifier._Graft_FirstPlaceTrophy, ref GameplayData.Instance!._powerupFirstPlaceTrophy_Failsafe, 0.4f, mostFailures: 3);
        if (firstPlaceTrophyEnabled)
            PlayTriggeredAnimation(Identifier._Graft_FirstPlaceTrophy);
    }

    private static void FirstPlaceTrophyReset() => firstPlaceTrophyEnabled = false;

    /// <summary>The first two rounds of a deadline end with 666. In the last one, symbols take revenge for it.</summary>
    private static CatalogueEntry _Graft_Lust => new(
        Identifier._Graft_Lust, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_LUST")
    {
        Template = "Powerup Lust",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier._666_Lover1, Identifier._666_Lover2],
    };

    /// <summary>
    /// The count of spins must have reached 0, so spins that are given during the round put the
    /// moment off.
    /// </summary>
    public static bool Lust_SixSixSixTime() =>
        IsEquipped_Quick(Identifier._Graft_Lust) && GameplayData.RoundsOfDeadline_PlayedGet() <= 2 && GameplayData.SpinsLeftGet() == 0;

    /// <summary>
    /// Holds for the whole last round and doesn't ask whether 666 came in the earlier ones.
    /// </summary>
    public static float Lust_RevengeModChance() =>
        IsEquipped_Quick(Identifier._Graft_Lust) && GameplayData.RoundsLeftToDeadline() == 0 ? 0.3f : 0;

    /// <summary>Every modifier of every symbol becomes likelier, the more so the more grafts there are on the table.</summary>
    private static CatalogueEntry _Graft_MadEmperor => new(
        Identifier._Graft_MadEmperor, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MAD_EMPEROR")
    {
        Template = "Powerup Mad Emperor",
        Tags = [("[MDEMP_BNS]", static () => Percentage(MadEmperorBonus(false, adjustValue: false)))],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.GoldenKingMida, Identifier.Boardgame_C_Dealer, Identifier.Boardgame_M_Capitalist],
    };

    /// <param name="adjustValue">Only the share of a single kind of symbol.</param>
    public static float MadEmperorBonus(bool considerEquippedState, bool adjustValue)
    {
        if (!Counts(Identifier._Graft_MadEmperor, considerEquippedState))
            return 0;
        // Counts at least one graft, so the description tells 10 percent even with none on the
        // table. Three grafts make 0.3.
        var bonus = 0.1f * Math.Max(GameplayData.GraftCharmsTableCount, 1);
        // Shared among seven kinds: 0.3 becomes about 0.043 for each, and all seven together come
        // to 0.3 again.
        return adjustValue ? bonus / 7 : bonus;
    }

    /// <summary>A round that earned nothing doubles both multipliers, for the rest of the run.</summary>
    private static CatalogueEntry _Graft_Manglev => new(
        Identifier._Graft_Manglev, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MANGLEV")
    {
        Template = "Powerup Manglev",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.LocomotiveSteam, Identifier.LocomotiveDiesel],
        Hears = [Hook.RoundEnds(ManglevTriggerTry)],
    };

    /// <summary>
    /// Doesn't ask for the charm, so what it has earned stays in force after it leaves the table.
    /// </summary>
    public static BigInteger ManglevMultiplier() => GameplayData.Powerup_Manglev_Mult;

    private static void ManglevTriggerTry()
    {
        // A single coin earned is enough to prevent the doubling; exactly 0 lets it happen.
        if (GameplayData.RoundEarnedCoinsGet() > 0)
            return;
        // Doubles what is already there, so three such rounds make the multiplier eight times as
        // large.
        GameplayData.Powerup_Manglev_Mult *= 2;
        PlayTriggeredAnimation(Identifier._Graft_Manglev);
    }

    /// <summary>Symbols that multiply become likelier with each spin of five patterns. A 666 takes all that back.</summary>
    private static CatalogueEntry _Graft_OldOnesSigil => new(
        Identifier._Graft_OldOnesSigil, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_OLD_ONES_SIGIL")
    {
        Template = "Powerup Old Ones Sigil",
        Tags = [("[SIGILBNS]", static () => Percentage(OldOnesSigils_RisingModifierBonus(false)))],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Necronomicon, Identifier.Pentacle],
        Hears = [Hook.PatternsScored(Trigger_OldOnesSigil)],
    };

    /// <summary>
    /// Turns the stored percent into a fraction: 10 gives 0.1, and the highest value, 50, gives
    /// 0.5.
    /// </summary>
    public static float OldOnesSigils_RisingModifierBonus(bool considerEquippedState) =>
        Counts(Identifier._Graft_OldOnesSigil, considerEquippedState) ? GameplayData.PowerupOldOnesSigil_Chance / 100f : 0;

    private static void Trigger_OldOnesSigil()
    {
        // Asked before the patterns are counted, so a spin with 666 takes the bonus back even if
        // it also scored five patterns.
        if (SlotMachineScript.Has666())
        {
            OldOnesSigil_Reset();
            return;
        }
        // Four patterns or fewer neither raise the chance nor lower it.
        if (SlotMachineScript.GetPatternsCount() < 5)
            return;
        // One percent for a spin, however many patterns beyond five it has. From 10, forty such
        // spins reach the limit of 50.
        GameplayData.PowerupOldOnesSigil_Chance = Math.Min(GameplayData.PowerupOldOnesSigil_Chance + 1, 50);
        PlayTriggeredAnimation(Identifier._Graft_OldOnesSigil);
    }

    private static void OldOnesSigil_Reset()
    {
        // What was gained is lost, but 10 percent remain: a chance of 34 loses 24.
        GameplayData.PowerupOldOnesSigil_Chance = 10;
        PlayPowerDownAnimation(Identifier._Graft_OldOnesSigil);
    }

    /// <summary>A round in which all seven symbols scored doubles the value of each, for the rest of the run.</summary>
    private static CatalogueEntry _Graft_PockerDeck => new(
        Identifier._Graft_PockerDeck, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_POKER_DECK")
    {
        Template = "Powerup Poker Deck",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.PlayingCard_HeartsAce, Identifier.PlayingCard_SpadesAce, Identifier.PlayingCard_DiamondsAce, Identifier.PlayingCard_ClubsAce],
        Hears = [Hook.RoundEnds(PokerDeckTriggerTry)],
    };

    public static void PokerDeck_MarkSymbol(SymbolScript.Kind kind)
    {
        // Symbols that score while the deck is off the table leave no mark, so a deck equipped in
        // the middle of a round must still see all seven. Six and nine are no part of the set and
        // leave quietly.
        if (!IsEquipped_Quick(Identifier._Graft_PockerDeck) || kind is SymbolScript.Kind.six or SymbolScript.Kind.nine)
            return;
        if (kind is >= SymbolScript.Kind.lemon and <= SymbolScript.Kind.seven)
        {
            // Sets the bit whose place is the number of the kind. A second lemon sets the same bit
            // again and changes nothing.
            symbolsScoredThisRound_Bytes |= 1u << (int)kind;
            return;
        }
        // A kind outside the range could set a bit that the full set lacks, and then the
        // comparison at the round's end would fail even with all symbols there. So it is reported
        // and not marked.
        var complaint = $"PokerDeck_MarkSymbol(): symb not handled: {kind}";
        Log.Error(complaint);
        ConsolePrompt.LogError(complaint);
    }

    /// <summary>
    /// The handler at the round's end leaves the marks as they are. This has to be called between
    /// rounds, or symbols of several rounds would fill the set together.
    /// </summary>
    public static void PokerDeck_Reset() => symbolsScoredThisRound_Bytes = 0;

    private static void PokerDeckTriggerTry()
    {
        // Every bit must be there: six symbols, however often they scored, are not enough.
        if (symbolsScoredThisRound_Bytes != AllSymbols)
            return;
        PlayTriggeredAnimation(Identifier._Graft_PockerDeck);
        // Builds on earlier doublings: a second full round makes it four times the value it had at
        // first.
        GameplayData.Powerup_PokerDeck_Mult *= 2;
    }

    /// <summary>Modifiers of charms that add to a multiplier double it: it is asked where both are worked out.</summary>
    private static CatalogueEntry _Graft_GradedCard => new(
        Identifier._Graft_GradedCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_GRADED_CARD")
    {
        Template = "Powerup Graded Card",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.TheCollector, Identifier.DarkLotus],
    };

    /// <summary>One symbol comes much more often. Each paid deadline chooses another.</summary>
    private static CatalogueEntry _Graft_MagicPotion => new(
        Identifier._Graft_MagicPotion, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MAGIC_POTION")
    {
        Template = "Powerup Magic Potion",
        Tags = [("[MGPTNSYMB]", static () => Symbol_GetString(GameplayData.Powerup_MagicPotion_Symbol))],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.GrattaEVinci_ScratchAndWin, Identifier.ExpiredMedicines],
    };

    /// <summary>
    /// Compares with the one symbol that was drawn last, so all other kinds get 0.
    /// </summary>
    public static float MagicPotion_SymbolChanceIncr(SymbolScript.Kind kind) =>
        IsEquipped_Quick(Identifier._Graft_MagicPotion) && kind == GameplayData.Powerup_MagicPotion_Symbol ? CHANCE_INCREASE_UNIT_QUADRUPLE : 0;

    /// <summary>
    /// With false, it draws and plays the animation even when the potion is not on the table.
    /// </summary>
    public static void MagicPotion_Reroll(bool considerEquippedState)
    {
        if (!Counts(Identifier._Graft_MagicPotion, considerEquippedState))
            return;
        PlayTriggeredAnimation(Identifier._Graft_MagicPotion);
        // Kept in GameplayData, where both the chance and the description read it, so they speak
        // of the same symbol until the next draw.
        GameplayData.Powerup_MagicPotion_Symbol =
            R.Rng_Powerup(Identifier._Graft_MagicPotion)!.Choose(GameplayData.SymbolsAvailable_GetAll(sanityCheck: true));
    }
}
