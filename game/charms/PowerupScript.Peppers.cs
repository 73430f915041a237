namespace Quarnvale;

/// <remarks>The chili peppers: sudden luck, and most of them burn out.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry HornChilyRed => new(
        Identifier.HornChilyRed, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_SPICY_RED")
    {
        Template = "Powerup Horn Chily Red",
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Red)],
        OnThrowAway = PFunc_OnThrowAway_SpicyPepper_Red,
    };

    public static int RedPepper_ActivationsLeft() => 0;

    private static void PFunc_OnThrowAway_SpicyPepper_Red(PowerupScript powerup) { }

    private static void PFunc_Trigger_SpicyPepper_Red() { }

    private static void _RedPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static CatalogueEntry HornChilyGreen => new(
        Identifier.HornChilyGreen, Archetype.spicyPeppers, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_SPICY_GREEN")
    {
        Template = "Powerup Horn Chily Green",
        Hears = [Hook.SpinBegins(PFunc_Trigger_SpicyPepper_Green)],
        OnThrowAway = PFunc_OnThrowAway_SpicyPepper_Green,
    };

    public static int GreenPepper_ActivationsLeft() => 0;

    private static void PFunc_OnThrowAway_SpicyPepper_Green(PowerupScript powerup) { }

    private static void PFunc_Trigger_SpicyPepper_Green() { }

    private static void _GreenPepper_RemoveAtLimit(PowerupTriggerAnimController.AnimationCapsule capsule) { }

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
