/*
 * Holds the catalogue rows and effects of the sacred charms, which are free and have a buy limit
 * that keeps them out of ordinary sale. Most react through hooks: a red button press, the stop of
 * the reels, the scoring of patterns or the end of the round. Eternity and Adam's Ribcage collect
 * in static fields that the round end and unequipping reset, while Ophanim Wheels and Sacred Heart
 * keep their counters in GameplayData. Aureola, The Blood and The Body have just a row here, and
 * their effects are worked out where the machine needs them.
 */
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that only holy callers give.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Each use makes one of three patterns of two symbols pay until the round ends.</summary>
    private static CatalogueEntry _999_AngelHand => new(
        Identifier._999_AngelHand, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ANGEL_HAND")
    {
        Template = "Powerup Angel Hand",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.RedButton(AngelHand_RedButtonCallback_OnPress, charges: 6, Timing.perRound), Hook.RoundEnds(AngelHand_RemovePatterns)],
        OnUnequip = static _ => AngelHand_RemovePatterns(),
    };

    /// <summary>
    /// Adds one pattern per press. When all of them are available already, the loop runs out and
    /// nothing is added or played.
    /// </summary>
    private static void AngelHand_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        // A random start followed by a walk round the list finds a free pattern, if there is one,
        // with a single draw. With three patterns and start 2 the order is 2, 0, 1.
        var start = R.Rng_Powerup(Identifier._999_AngelHand)!.Range(0, angelPatterns.Count);
        for (var i = 0; i < angelPatterns.Count; i++)
        {
            var pattern = angelPatterns[(start + i) % angelPatterns.Count];
            if (GameplayData.PatternsAvailable_GetAll().Contains(pattern))
                continue;
            GameplayData.PatternsAvailable_Add(pattern);
            // The new pattern was just added without regard to its worth, so the list has to be
            // sorted again, with the jackpot kept at the end.
            GameplayData.PatternsAvailable_OrderByValue(keepJackpotAsLast: true);
            PlayTriggeredAnimation(powerup);
            return;
        }
    }

    /// <summary>
    /// Goes through the whole list, so nobody has to remember which patterns the presses of this
    /// round brought.
    /// </summary>
    private static void AngelHand_RemovePatterns()
    {
        foreach (var pattern in angelPatterns)
            GameplayData.PatternsAvailable_Remove(pattern);
    }

    /// <summary>A spin with an eye pays once more all that 999 has brought in this run.</summary>
    private static CatalogueEntry _999_EyeOfGod => new(
        Identifier._999_EyeOfGod, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_EYE_OF_GOD")
    {
        Template = "Powerup Eye Of God",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(EyeOfGodTrigger)],
    };

    /// <summary>
    /// Only asks whether there is an eye at all: two eyes in a spin pay the sum once, not twice.
    /// </summary>
    private static void EyeOfGodTrigger()
    {
        if (SlotMachineScript.instance!.GetPatternsOfKind(PatternScript.Kind.eye).Count == 0)
            return;
        // The total is read at this moment, so the same charm pays more the later in the run it
        // fires. Before 999 has earned anything, it adds nothing.
        SlotMachineScript.SpinExtraCoinsAdd(GameplayData.NineNineNne_TotalRewardEarned_Get());
        PlayTriggeredAnimation(Identifier._999_EyeOfGod);
    }

    /// <summary>Every 999 gives each charm on the table a new modifier.</summary>
    private static CatalogueEntry _999_HolySpirit => new(
        Identifier._999_HolySpirit, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HOLY_SPIRIT")
    {
        Template = "Powerup Holy Spirit",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(HolySpiritTrigger)],
    };

    /// <summary>
    /// Reaches the normal charms only; the skeleton's pieces are in a list of their own and keep
    /// what they have.
    /// </summary>
    private static void HolySpiritTrigger()
    {
        if (!SlotMachineScript.Has999())
            return;
        // Re-evaluating a modifier must not add or remove equipped charms, since changing the list
        // during this loop would throw. The arguments rule out ending up without a modifier.
        foreach (var charm in list_EquippedNormal)
            charm.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
        PlayTriggeredAnimation(Identifier._999_HolySpirit);
    }

    /// <summary>About every other press of the red button takes no charges, and at least every third. No luck helps.</summary>
    private static CatalogueEntry _999_SacredHeart => new(
        Identifier._999_SacredHeart, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SACRED_HEART")
    {
        Template = "Powerup Sacred Heart",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    /// <summary>
    /// True means that the press is free. Asking has effects, as each call while the charm is
    /// equipped draws and counts, so ask once per press and never just to look.
    /// </summary>
    public static bool SacredHeart_EvaluateNoChargeConsumption()
    {
        if (!IsEquipped_Quick(Identifier._999_SacredHeart))
            return false;
        // Counts this press before the test, so the third in a row sees 3 and is free whatever the
        // coin says. The first and second press are free only if the coin falls right.
        GameplayData.RndActivationFailsafe_SacredHeart++;
        if (R.Rng_Powerup(Identifier._999_SacredHeart)!.FlipCoin && GameplayData.RndActivationFailsafe_SacredHeart < 3)
            return false;
        // Starts the row again after a free press, whether luck or the limit brought it; otherwise
        // every later press would be free.
        GameplayData.RndActivationFailsafe_SacredHeart = 0;
        PlayTriggeredAnimation(Identifier._999_SacredHeart);
        return true;
    }

    /// <summary>A spin's only pattern grows on all sides: the machine does it when it has searched the reels.</summary>
    private static CatalogueEntry _999_Aureola => new(
        Identifier._999_Aureola, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HALO")
    {
        Template = "Powerup Aureola",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    /// <summary>Each group of symbols comes more often with one of three modifiers. Asked for where their chances are worked out.</summary>
    private static CatalogueEntry _999_TheBlood => new(
        Identifier._999_TheBlood, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BLOOD")
    {
        Template = "Powerup The Blood",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    /// <summary>As <see cref="_999_TheBlood"/>, with three others.</summary>
    private static CatalogueEntry _999_TheBody => new(
        Identifier._999_TheBody, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_THE_BODY")
    {
        Template = "Powerup The Body",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    /// <summary>After every 999 all patterns score once more for the rest of the round.</summary>
    private static CatalogueEntry _999_Eternity => new(
        Identifier._999_Eternity, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ETERNITY")
    {
        Template = "Powerup Eternity",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(EternityTrigger), Hook.RoundEnds(EternityReset)],
        OnUnequip = static _ => EternityReset(),
    };

    /// <summary>
    /// Has no test for the equipped state and counts on EternityReset having run when the charm was
    /// taken off.
    /// </summary>
    public static int EternityRepetitionsCounterGet() => eternityRepetitionsCounter;

    /// <summary>
    /// The repetition is counted after this spin's patterns have been scored, so it serves the
    /// spins that follow.
    /// </summary>
    private static void EternityTrigger()
    {
        if (!SlotMachineScript.Has999())
            return;
        eternityRepetitionsCounter++;
        PlayTriggeredAnimation(Identifier._999_Eternity);
    }

    private static void EternityReset() => eternityRepetitionsCounter = 0;

    /// <summary>Every 999 doubles the patterns multiplier for this round.</summary>
    private static CatalogueEntry _999_AdamsRibcage => new(
        Identifier._999_AdamsRibcage, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_ADAMS_RIBCAGE")
    {
        Template = "Powerup Adams Ribcage",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(AdamsRibCageTrigger), Hook.RoundEnds(AdamsRibCageReset)],
        OnUnequip = static _ => AdamsRibCageReset(),
    };

    /// <summary>
    /// Called a bonus but used as a factor: it is 1 without the charm and 2, 4, 8 after each 999 of
    /// the round.
    /// </summary>
    public static BigInteger AdamsRibCage_PatternsMultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier._999_AdamsRibcage, considerEquippedState) ? _adamsRibCageCounter : 1;

    private static void AdamsRibCageTrigger()
    {
        if (!SlotMachineScript.Has999())
            return;
        _adamsRibCageCounter *= 2;
        PlayTriggeredAnimation(Identifier._999_AdamsRibcage);
    }

    /// <summary>
    /// Returns to 1, because a counter at 0 could never be doubled back up.
    /// </summary>
    private static void AdamsRibCageReset() => _adamsRibCageCounter = 1;

    /// <summary>Every 999 books a jackpot: the next spin without 666 or 999 keeps it.</summary>
    private static CatalogueEntry _999_OphanimWheels => new(
        Identifier._999_OphanimWheels, Archetype.sacred, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_OPHANIM_WHEELS")
    {
        Template = "Powerup Ophanim Wheels",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ALL_SACRED_CHARMS",
        Tags = [JackpotTag, ("[OPH_WHEEL_N]", static () => OphanimWheels_JackpotsBookedGet(decreaseCounter: false).ToString())],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.PatternsScored(OphanimWheelsTrigger), Hook.ReelsStopped(OphanimWheels_TransformJackpotCheck)],
        OnUnequip = static _ => GameplayData.PowerupOphanimWheels_JackpotsCounter = 0,
    };

    /// <summary>
    /// Gives the number from before the decrease: with 2 booked it returns 2 and leaves 1. The tag
    /// passes false, so that showing the text doesn't use up a jackpot.
    /// </summary>
    public static int OphanimWheels_JackpotsBookedGet(bool decreaseCounter)
    {
        var booked = GameplayData.PowerupOphanimWheels_JackpotsCounter;
        if (decreaseCounter)
            GameplayData.PowerupOphanimWheels_JackpotsCounter--;
        return booked;
    }

    /// <summary>
    /// Booked only when the spin with the 999 is being scored, so the jackpot falls to a later
    /// spin. Several bookings add up, and unequipping drops them.
    /// </summary>
    private static void OphanimWheelsTrigger()
    {
        if (!SlotMachineScript.Has999())
            return;
        GameplayData.PowerupOphanimWheels_JackpotsCounter++;
        PlayTriggeredAnimation(Identifier._999_OphanimWheels);
    }

    private static void OphanimWheels_TransformJackpotCheck()
    {
        // The test for a number must come first: when it is true, the second half isn't run and
        // the booking is kept for a later spin.
        if (ShowsANumber() || OphanimWheels_JackpotsBookedGet(decreaseCounter: true) <= 0)
            return;
        // Happens when the reels have stopped and before scoring, so the changed reels are what
        // the patterns are searched in.
        ShowOneSymbolOnly(Identifier._999_OphanimWheels);
    }
}
