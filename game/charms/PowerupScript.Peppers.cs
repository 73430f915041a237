namespace Quarnvale;

/// <remarks>The chili peppers: sudden luck, and most of them burn out.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Luck for a spin, now and then; it leaves after it has burnt twelve times.</summary>
    private static CatalogueEntry HornChilyRed => new(
        Identifier.HornChilyRed, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SPICY_RED")
    {
        Template = "Powerup Horn Chily Red",
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Red)],
        OnThrowAway = static _ => GameplayData.Powerup_RedPepper_ActivationsCounterSet(0),
    };

    public static int RedPepper_ActivationsLeft() =>
        RED_PEPPER_MAX_ACTIVATIONS - GameplayData.Powerup_RedPepper_ActivationsCounterGet();

    private static void PFunc_Trigger_SpicyPepper_Red()
    {
        if (!Fires(Identifier.HornChilyRed, ref GameplayData.Instance!._rndActivationFailsafe_RedPepper, 0.2f, mostFailures: 5))
            return;
        GiveLuck(Identifier.HornChilyRed, TEMP_LUCK_TAG_SPICY_PEPPER_RED, LUCK_UNIT_ONE);
        GameplayData.Powerup_RedPepper_ActivationsCounterAdd(1);
        if (RedPepper_ActivationsLeft() <= 0)
            PowerupTriggerAnimController.instance!.OnAnimationEnd += _RedPepper_RemoveAtLimit;
    }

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
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Green)],
        OnThrowAway = static _ => GameplayData.Powerup_GreenPepper_ActivationsCounterSet(0),
    };

    public static int GreenPepper_ActivationsLeft() =>
        GREEN_PEPPER_MAX_ACTIVATIONS - GameplayData.Powerup_GreenPepper_ActivationsCounterGet();

    private static void PFunc_Trigger_SpicyPepper_Green()
    {
        if (!Fires(Identifier.HornChilyGreen, ref GameplayData.Instance!._rndActivationFailsafe_GreenPepper, 0.15f, mostFailures: 7))
            return;
        GiveLuck(Identifier.HornChilyGreen, TEMP_LUCK_TAG_SPICY_PEPPER_GREEN, LUCK_UNIT_ONE_AND_HALF);
        GameplayData.Powerup_GreenPepper_ActivationsCounterAdd(1);
        if (GreenPepper_ActivationsLeft() <= 0)
            PowerupTriggerAnimController.instance!.OnAnimationEnd += _GreenPepper_RemoveAtLimit;
    }

    private static void _GreenPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.HornChilyGreen, capsule))
            ThrowAway(Identifier.HornChilyGreen, isInitializationCall: false);
    }

    private static CatalogueEntry GoldenPepper => new(
        Identifier.GoldenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_GOLDEN_PEPPER")
    {
        Template = "Powerup Golden Pepper",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_PEPPER",
        Hears = [Hook.SpinBegins(TriggerGoldenPepper)],
        OnThrowAway = PFunc_OnThrowAway_GoldenPepper,
    };

    private static void PFunc_OnThrowAway_GoldenPepper(PowerupScript powerup) { }

    private static void TriggerGoldenPepper() { }

    private static CatalogueEntry RottenPepper => new(
        Identifier.RottenPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ROTTEN_PEPPER")
    {
        Template = "Powerup Rotten Pepper",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROTTEN_PEPPER",
        Hears =
        [
            Hook.SpinBegins(TriggerRottenPepper),
            Hook.PatternsScored(RottenPepper_GrowthTrigger),
            Hook.DeadlinePaid(RottenPepper_Reset),
        ],
        OnUnequip = static _ => RottenPepper_Reset(),
        OnThrowAway = PFunc_OnThrowAway_RottenPepper,
    };

    private static void PFunc_OnThrowAway_RottenPepper(PowerupScript powerup) { }

    private static void TriggerRottenPepper() { }

    private static void RottenPepper_GrowthTrigger() { }

    private static void RottenPepper_Reset() { }

    private static CatalogueEntry BellPepper => new(
        Identifier.BellPepper, Archetype.spicyPeppers, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_BELL_PEPPER")
    {
        Template = "Powerup Bell Pepper",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BELL_PEPPER",
        Hears = [Hook.SpinBegins(TriggerBellPepper)],
        OnThrowAway = PFunc_OnThrowAway_BellPepper,
    };

    private static void PFunc_OnThrowAway_BellPepper(PowerupScript powerup) { }

    private static void TriggerBellPepper() { }
}
