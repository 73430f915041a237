/*
 * Entries and handlers for charms that wait for a number of spins, rounds or firings, and a few
 * that are only listed. An entry's Hears list ties its handlers to moments of the game, while the
 * public predicates are there to be asked during a spin. The discs share one cycle: a counter in
 * GameplayData goes up when a spin begins, stands at the threshold during the chosen spin, and
 * loses the threshold through StartOver when that spin ends. Charms that make a pattern also ask
 * ShowsANumber and hold back while 666 or 999 shows.
 */
using static Quarnvale.Strings;

namespace Quarnvale;

/// <remarks>Charms that count spins, and those that wait for luck to fail.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Every seventh spin its patterns score once more.</summary>
    private static CatalogueEntry DiscA => new(
        Identifier.DiscA, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_A")
    {
        Template = "Powerup Disc A",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_A",
        Tags = [("[DISC_A_SP]", static () => DiscA_MissingSpinsGet().ToString())],
        Hears = [Hook.SpinBegins(DiscA_TriggerTry), Hook.SpinEnds(DiscA_FinalizeSpin)],
    };

    /// <summary>
    /// True only between the begin and the end of the chosen spin: DiscA_TriggerTry has by then
    /// raised the counter to the threshold, and DiscA_FinalizeSpin has not yet taken it off.
    /// </summary>
    public static bool DiscA_IsTriggeringTime() =>
        IsEquipped_Quick(Identifier.DiscA) && GameplayData.Powerup_DiscA_SpinsCounter == DISC_A_SPINS_THRESHOLD;

    /// <summary>
    /// With a threshold of 7 this gives 7 at the start of a cycle, 1 when the next spin is the
    /// chosen one, and 0 while that spin runs.
    /// </summary>
    public static int DiscA_MissingSpinsGet() => DISC_A_SPINS_THRESHOLD - GameplayData.Powerup_DiscA_SpinsCounter;

    private static void DiscA_TriggerTry()
    {
        // The counter has not been raised for this spin yet, so 1 missing means that this very
        // spin reaches the threshold. After the increment the same test would fire one spin early.
        if (DiscA_MissingSpinsGet() == 1)
            PlayTriggeredAnimation(Identifier.DiscA);
        GameplayData.Powerup_DiscA_SpinsCounter++;
    }

    private static void DiscA_FinalizeSpin() => StartOver(ref GameplayData.Instance!._powerupDiscA_SpinsCounter, DISC_A_SPINS_THRESHOLD);

    /// <summary>Every seventh spin begins with luck.</summary>
    private static CatalogueEntry DiscB => new(
        Identifier.DiscB, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_B")
    {
        Template = "Powerup Disc B",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_B",
        Tags = [("[DISC_B_SP]", static () => DiscB_MissingSpinsGet().ToString())],
        Hears = [Hook.SpinBegins(DiscB_TriggerTry), Hook.SpinEnds(DiscB_FinalizeSpin)],
    };

    public static int DiscB_MissingSpinsGet() => DISC_B_SPINS_THRESHOLD - GameplayData.Powerup_DiscB_SpinsCounter;

    /// <summary>
    /// Needs no predicate like those of the other two discs, because the luck is given here and not
    /// asked for later.
    /// </summary>
    private static void DiscB_TriggerTry()
    {
        // The count is read before it goes up: with a threshold of 7, luck is given when six spins
        // are already counted and the seventh begins.
        if (DiscB_MissingSpinsGet() == 1)
            GiveLuck(Identifier.DiscB, TEMP_LUCK_DISC_B, LUCK_UNIT_ONE_AND_HALF);
        GameplayData.Powerup_DiscB_SpinsCounter++;
    }

    private static void DiscB_FinalizeSpin() => StartOver(ref GameplayData.Instance!._powerupDiscB_SpinsCounter, DISC_B_SPINS_THRESHOLD);

    /// <summary>Every seventh spin one symbol makes both pyramids, unless 666 or 999 shows: then it has waited for nothing.</summary>
    private static CatalogueEntry DiscC => new(
        Identifier.DiscC, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_C")
    {
        Template = "Powerup Disc C",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_C",
        Tags =
        [
            ("[DISC_C_SP]", static () => DiscC_MissingSpinsGet().ToString()),
            ("[PT_P]", static () => TEXT_SPRITE_SLOT_PATTERN_PYRAMID),
            ("[PT_PU]", static () => TEXT_SPRITE_SLOT_PATTERN_PYRAMID_UPSIDEDOWN),
        ],
        Hears = [Hook.SpinBegins(DiscC_TriggerTry), Hook.SpinEnds(DiscC_FinalizeSpin)],
    };

    /// <summary>
    /// The number check only silences the charm. The counter runs on and starts over all the same,
    /// so a chosen spin that shows 666 is lost and the next chance comes a full cycle later.
    /// </summary>
    public static bool DiscC_IsTriggeringTime() =>
        IsEquipped_Quick(Identifier.DiscC) && GameplayData.Powerup_DiscC_SpinsCounter == DISC_C_SPINS_THRESHOLD && !ShowsANumber();

    public static int DiscC_MissingSpinsGet() => DISC_C_SPINS_THRESHOLD - GameplayData.Powerup_DiscC_SpinsCounter;

    /// <summary>
    /// Plays no animation, unlike the first disc: the cycle may be complete here, but whether 666
    /// or 999 shows is only asked in DiscC_IsTriggeringTime.
    /// </summary>
    private static void DiscC_TriggerTry() => GameplayData.Powerup_DiscC_SpinsCounter++;

    private static void DiscC_FinalizeSpin() => StartOver(ref GameplayData.Instance!._powerupDiscC_SpinsCounter, DISC_C_SPINS_THRESHOLD);

    private static void StartOver(ref int spins, int threshold)
    {
        // Subtracts instead of setting zero, so a surplus would count towards the next cycle: 9
        // with a threshold of 7 leaves 2. Below the threshold nothing changes, so it can be called
        // at the end of every spin.
        if (spins >= threshold)
            spins -= threshold;
    }

    /// <summary>Makes a triangle after three spins without a large pattern.</summary>
    private static CatalogueEntry Nose => new(
        Identifier.Nose, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_ZANDROS_NOSE")
    {
        Template = "Powerup Nose",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NOSE",
        Tags =
        [
            ("[PT_T]", static () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE),
            ("[PT_TU]", static () => TEXT_SPRITE_SLOT_PATTERN_TRIANGLE_UPSIDEDOWN),
        ],
    };

    /// <summary>
    /// Only reads the run of spins; asking uses nothing up. The answer can stay true past the third
    /// spin, for as long as the count is 3 or more.
    /// </summary>
    public static bool Nose_IsTriggerTime() =>
        IsEquipped_Quick(Identifier.Nose) && GameplayData.ConsecutiveSpinsWithout5PlusPatterns_Get() >= 3 && !ShowsANumber();

    /// <summary>Makes an eye after three spins with diamonds, coins or sevens.</summary>
    private static CatalogueEntry EyeJar => new(
        Identifier.EyeJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_EYE_JAR")
    {
        Template = "Powerup Eye Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EYE_JAR",
        Tags = [EyeTag],
    };

    public static bool EyeJar_IsTriggerTime() =>
        IsEquipped_Quick(Identifier.EyeJar) && GameplayData.ConsecutiveSpinsWithDiamondTreasureOrSeven_Get() >= 3 && !ShowsANumber();

    private static bool ShowsANumber() => SlotMachineScript.Has666() || SlotMachineScript.Has999();

    /// <summary>A spin's only pattern turns into the most valuable symbol: the machine does it when it has searched the reels.</summary>
    private static CatalogueEntry Painkillers => new(
        Identifier.Painkillers, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_PAIN_KILLERS")
    {
        Template = "Powerup Pain Killers",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PAIN_KILLERS",
        Goal = ("[UNLCK_N_PAIN_KILLER]", static () => Data.GameData.UnlockStepsMissing_PainKillers),
    };

    /// <summary>Five times that other charms fired at the machine make luck for one spin.</summary>
    private static CatalogueEntry FortuneChanneler => new(
        Identifier.FortuneChanneler, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_FORTUNE_CHANNELER")
    {
        Template = "Powerup Fortune Channeler",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_CHANNELER",
        Goal = ("[UNLCK_N_FORTUNE_CHANNELER]", static () => Data.GameData.UnlockStepsMissing_FortuneChanneler),
        Tags =
        [
            ("[CHNLR_FRTN_N]", static () => (5 - Math.Min(GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet(), 5)).ToString()),
        ],
        Hears = [Hook.AnimationEnds(ChannelerOfFortune_GrowActivationsCounter), Hook.SpinBegins(ChannelerOfFortune_ReleaseTry)],
    };

    private static void ChannelerOfFortune_GrowActivationsCounter(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        // Counts only firings of other charms, and only while the phase is gambling. Were its own
        // firing counted, each release would pay towards the next one.
        if (IsTriggerOfOther(Identifier.FortuneChanneler, capsule) && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling)
            GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterSet(
                GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet() + 1);
    }

    private static void ChannelerOfFortune_ReleaseTry()
    {
        var firings = GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterGet();
        if (firings < 5)
            return;
        // Takes off five and keeps the rest, one release a spin: 12 firings give luck now and
        // leave 7, the next spin gives luck again and leaves 2. The tag caps the count at 5, so
        // with 7 left it shows 0 missing.
        GameplayData.Powerup_ChannelerOfFortune_ActivationsCounterSet(firings - 5);
        GiveLuck(Identifier.FortuneChanneler, TEMP_LUCK_TAG_FORTUNE_CHANNELER, LUCK_UNIT_ONE_AND_HALF);
    }

    /// <summary>One bad and two good abilities, drawn anew when it leaves. Most are asked where their values are worked out.</summary>
    private static CatalogueEntry Jimbo => new(
        Identifier.Jimbo, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_JIMBO")
    {
        Template = "Powerup Jimbo",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_JIMBO",
        Tags =
        [
            // The effects may name the rounds themselves.
            ("[JIMBO_EFFECTS]", GameplayData.JimboDescriptionStringsGet),
            ("[JIMBO_ROUNDS_LEFT]", static () => GameplayData.Powerup_Jimbo_RoundsLeft.ToString()),
        ],
        Hears = [Hook.RoundEnds(Jimbo_OnRoundEnd), Hook.SpinBegins(Jimbo_OnPreLuckApplication)],
        OnEquip = PlayTriggeredAnimation,
        Renew = GameplayData.Powerup_Jimbo_ReshuffleAndReset,
    };

    private static void Jimbo_OnRoundEnd()
    {
        // Without one of the two discard abilities the rounds do not count and the charm stays.
        // Holding both would still cost one round at a time, as the count is lowered once.
        if (!JimboCan(GameplayData.JimboAbility.Bad_Discard3) && !JimboCan(GameplayData.JimboAbility.Bad_Discard6))
            return;
        GameplayData.Powerup_Jimbo_RoundsLeft--;
        PlayPowerDownAnimation(Identifier.Jimbo);
        // The count is already lowered here, so a charm with 1 round left leaves at the end of
        // this round.
        if (GameplayData.Powerup_Jimbo_RoundsLeft <= 0)
            ThrowAway(Identifier.Jimbo, isInitializationCall: false);
    }

    private static void Jimbo_OnPreLuckApplication()
    {
        // Luck comes once a round at most: later spins of the round fail the second test.
        if (JimboCan(GameplayData.JimboAbility.Good_Luck) && SlotMachineScript.IsFirstSpinOfRound())
            GiveLuck(Identifier.Jimbo, TEMP_LUCK_JIMBO, LUCK_UNIT_ONE);
    }

    private static bool JimboCan(GameplayData.JimboAbility ability) =>
        GameplayData.Powerup_Jimbo_IsAbilityAvailable(ability, considerEquippedState: true);

    /// <summary>The machine no longer helps those who lose: it asks for this charm before it gives luck of its own.</summary>
    private static CatalogueEntry Depression => new(
        Identifier.Depression, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_DEPRESSION")
    {
        Template = "Powerup Depression",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DEPRESSION",
        OnEquip = PlayTriggeredAnimation,
    };

    // This charm is never made; see IsMade.

    public static int StepsCounter_TriggersNeededGet() => 0;
}
