/*
 * Five pepper charms that may grant luck as a spin begins. Each trigger hands Fires its own chance
 * and its own failure counter, and GiveLuck follows only when Fires says yes. The red and the
 * green pepper give a fixed amount, count their uses and are thrown away once the uses run out.
 * The golden, rotten and bell peppers give a stored bonus instead and go through GiveLuckIfAny,
 * which does nothing while that bonus is zero. Counters and bonuses live in GameplayData, and each
 * entry's Renew puts its pepper's number back to zero.
 */
namespace Quarnvale;

/// <remarks>The chili peppers: sudden luck, and most of them burn out.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Luck for a spin, now and then; it leaves after it has burnt twelve times.</summary>
    private static CatalogueEntry HornChilyRed => new(
        Identifier.HornChilyRed, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SPICY_RED")
    {
        Template = "Powerup Horn Chily Red",
        BringsLuck = true,
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Red)],
        Renew = static () => GameplayData.Powerup_RedPepper_ActivationsCounterSet(0),
    };

    /// <summary>
    /// Calculated from the stored counter on each call, so setting the counter to zero brings back
    /// the full number of uses.
    /// </summary>
    public static int RedPepper_ActivationsLeft() =>
        RED_PEPPER_MAX_ACTIVATIONS - GameplayData.Powerup_RedPepper_ActivationsCounterGet();

    /// <summary>
    /// Runs at the start of a spin and needs a GameplayData instance, because the failure counter
    /// is a field of it.
    /// </summary>
    private static void PFunc_Trigger_SpicyPepper_Red()
    {
        // The counter goes in by reference, so that Fires can change the stored number itself;
        // with a plain copy the count of failures would be lost between spins.
        if (!Fires(Identifier.HornChilyRed, ref GameplayData.Instance!._rndActivationFailsafe_RedPepper, 0.2f, mostFailures: 5))
            return;
        GiveLuck(Identifier.HornChilyRed, TEMP_LUCK_TAG_SPICY_PEPPER_RED, LUCK_UNIT_ONE);
        // Only spins that gave luck are counted, and before the check below. With a limit of
        // twelve, the twelfth use makes the counter 12, leaves 0 and so arranges the pepper's own
        // removal.
        GameplayData.Powerup_RedPepper_ActivationsCounterAdd(1);
        // The pepper isn't thrown away here but when its animation ends, so it is still in place
        // while that plays.
        if (RedPepper_ActivationsLeft() <= 0)
            PowerupTriggerAnimController.instance!.OnAnimationEnd += _RedPepper_RemoveAtLimit;
    }

    /// <summary>
    /// The event hands over the capsule of whichever animation has ended. Without the check, the
    /// end of another charm's animation could throw this pepper away too early.
    /// </summary>
    private static void _RedPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.HornChilyRed, capsule))
            ThrowAway(Identifier.HornChilyRed, isInitializationCall: false);
    }

    /// <summary>More luck than the red one gives, less often; it leaves after nine times.</summary>
    private static CatalogueEntry HornChilyGreen => new(
        Identifier.HornChilyGreen, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_SPICY_GREEN")
    {
        Template = "Powerup Horn Chily Green",
        BringsLuck = true,
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Green)],
        Renew = static () => GameplayData.Powerup_GreenPepper_ActivationsCounterSet(0),
    };

    public static int GreenPepper_ActivationsLeft() =>
        GREEN_PEPPER_MAX_ACTIVATIONS - GameplayData.Powerup_GreenPepper_ActivationsCounterGet();

    /// <summary>
    /// Takes the same path as the red pepper with its own numbers: a chance of 0.15 instead of 0.2,
    /// and seven as the most failures instead of five.
    /// </summary>
    private static void PFunc_Trigger_SpicyPepper_Green()
    {
        if (!Fires(Identifier.HornChilyGreen, ref GameplayData.Instance!._rndActivationFailsafe_GreenPepper, 0.15f, mostFailures: 7))
            return;
        GiveLuck(Identifier.HornChilyGreen, TEMP_LUCK_TAG_SPICY_PEPPER_GREEN, LUCK_UNIT_ONE_AND_HALF);
        GameplayData.Powerup_GreenPepper_ActivationsCounterAdd(1);
        // With a limit of nine, the ninth use leaves 0 and puts the removal off to the end of the
        // animation.
        if (GreenPepper_ActivationsLeft() <= 0)
            PowerupTriggerAnimController.instance!.OnAnimationEnd += _GreenPepper_RemoveAtLimit;
    }

    private static void _GreenPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.HornChilyGreen, capsule))
            ThrowAway(Identifier.HornChilyGreen, isInitializationCall: false);
    }

    /// <summary>Now and then as much luck as the last deadline was paid early.</summary>
    private static CatalogueEntry GoldenPepper => new(
        Identifier.GoldenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_GOLDEN_PEPPER")
    {
        Template = "Powerup Golden Pepper",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_PEPPER",
        Goal = ("[UNLCK_N_GOLD_PEPP]", static () => Data.GameData.UnlockStepsMissing_GoldenPepper),
        Tags = [JackpotTag],
        Hears = [Hook.SpinBegins(TriggerGoldenPepper)],
        Renew = static () => GameplayData.Powerup_GoldenPepper_LuckBonusSet(0),
    };

    /// <summary>
    /// The amount is read anew at each spin, so a changed bonus counts from the next spin on. The
    /// reference to the failure counter is taken before the call, so GameplayData must exist even
    /// when the bonus is zero.
    /// </summary>
    private static void TriggerGoldenPepper() => GiveLuckIfAny(
        Identifier.GoldenPepper, TEMP_LUCK_TAG_GOLDEN_PEPPER, GameplayData.Powerup_GoldenPepper_LuckBonusGet(),
        ref GameplayData.Instance!._rndActivationFailsafe_GoldenPepper, 0.15f, mostFailures: 7);

    /// <summary>Its luck grows with every spin of many patterns, until the deadline is paid or it leaves the table.</summary>
    private static CatalogueEntry RottenPepper => new(
        Identifier.RottenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ROTTEN_PEPPER")
    {
        Template = "Powerup Rotten Pepper",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROTTEN_PEPPER",
        Goal = ("[UNLCK_N_ROTT_PEPP]", static () => Data.GameData.UnlockStepsMissing_RottenPepper),
        Tags = [JackpotTag],
        Hears =
        [
            Hook.SpinBegins(TriggerRottenPepper),
            Hook.PatternsScored(RottenPepper_GrowthTrigger),
            Hook.DeadlinePaid(RottenPepper_Reset),
        ],
        OnUnequip = static _ => RottenPepper_Reset(),
        Renew = RottenPepper_Reset,
    };

    /// <summary>
    /// Has the lowest chance here, 0.1, shared with the bell pepper, and the highest number for the
    /// most failures, nine.
    /// </summary>
    private static void TriggerRottenPepper() => GiveLuckIfAny(
        Identifier.RottenPepper, TEMP_LUCK_TAG_ROTTEN_PEPPER, GameplayData.Powerup_RottenPepper_LuckBonusGet(),
        ref GameplayData.Instance!._rndActivationFailsafe_RottenPepper, 0.1f, mostFailures: 9);

    private static void RottenPepper_GrowthTrigger()
    {
        // Spins with two, three and five patterns in a row take a bonus of 0 to 0, 3 and 6: the
        // step is the same however far the count lies above three.
        if (SlotMachineScript.GetPatternsCount() < 3)
            return;
        GameplayData.Powerup_RottenPepper_LuckBonusSet(GameplayData.Powerup_RottenPepper_LuckBonusGet() + 3);
        PlayTriggeredAnimation(Identifier.RottenPepper);
    }

    /// <summary>
    /// Shared by the paid deadline, by leaving the table and by Renew, so all three clear the
    /// growth in the same way.
    /// </summary>
    private static void RottenPepper_Reset() => GameplayData.Powerup_RottenPepper_LuckBonusSet(0);

    /// <summary>Its luck grows with every restock of the store, wherever it lies, until the deadline is paid.</summary>
    private static CatalogueEntry BellPepper => new(
        Identifier.BellPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BELL_PEPPER")
    {
        Template = "Powerup Bell Pepper",
        BringsLuck = true,
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BELL_PEPPER",
        Goal = ("[UNLCK_N_BELL_PEPP]", static () => Data.GameData.UnlockStepsMissing_BellPepper),
        Tags = [JackpotTag],
        Hears = [Hook.SpinBegins(TriggerBellPepper)],
        Renew = static () => GameplayData.Powerup_BellPepper_LuckBonusSet(0),
    };

    /// <summary>
    /// Unlike the rotten pepper's, this entry has no OnUnequip and no hook for a paid deadline;
    /// within the entry only Renew clears the bonus.
    /// </summary>
    private static void TriggerBellPepper() => GiveLuckIfAny(
        Identifier.BellPepper, TEMP_LUCK_TAG_BELL_PEPPER, GameplayData.Powerup_BellPepper_LuckBonusGet(),
        ref GameplayData.Instance!._rndActivationFailsafe_BellPepper, 0.1f, mostFailures: 9);

    /// <summary>A pepper that has nothing to give doesn't try.</summary>
    private static void GiveLuckIfAny(Identifier pepper, string tag, int luck, ref int failures, float chance, int mostFailures)
    {
        // The luck is tested first on purpose: at zero, Fires isn't called at all, so an empty
        // pepper leaves its failure counter as it was.
        if (luck > 0 && Fires(pepper, ref failures, chance, mostFailures))
            GiveLuck(pepper, tag, luck);
    }
}
