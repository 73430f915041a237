namespace Quarnvale;

/// <remarks>Charms that count spins, and those that wait for luck to fail.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry DiscA => new(
        Identifier.DiscA, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_A")
    {
        Template = "Powerup Disc A",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_A",
        Hears = [Hook.SpinBegins(DiscA_TriggerTry), Hook.SpinEnds(DiscA_FinalizeSpin)],
    };

    public static bool DiscA_IsTriggeringTime() => false;

    public static int DiscA_MissingSpinsGet() => 0;

    private static void DiscA_TriggerTry() { }

    private static void DiscA_FinalizeSpin() { }

    private static CatalogueEntry DiscB => new(
        Identifier.DiscB, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_B")
    {
        Template = "Powerup Disc B",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_B",
        Hears = [Hook.SpinBegins(DiscB_TriggerTry), Hook.SpinEnds(DiscB_FinalizeSpin)],
    };

    public static int DiscB_MissingSpinsGet() => 0;

    private static void DiscB_TriggerTry() { }

    private static void DiscB_FinalizeSpin() { }

    private static CatalogueEntry DiscC => new(
        Identifier.DiscC, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_VINYL_DISC_C")
    {
        Template = "Powerup Disc C",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DISC_C",
        Hears = [Hook.SpinBegins(DiscC_TriggerTry), Hook.SpinEnds(DiscC_FinalizeSpin)],
    };

    public static bool DiscC_IsTriggeringTime() => false;

    public static int DiscC_MissingSpinsGet() => 0;

    private static void DiscC_TriggerTry() { }

    private static void DiscC_FinalizeSpin() { }

    private static CatalogueEntry Nose => new(
        Identifier.Nose, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_ZANDROS_NOSE")
    {
        Template = "Powerup Nose",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NOSE",
    };

    public static bool Nose_IsTriggerTime() => false;

    private static CatalogueEntry EyeJar => new(
        Identifier.EyeJar, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_EYE_JAR")
    {
        Template = "Powerup Eye Jar",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_EYE_JAR",
    };

    public static bool EyeJar_IsTriggerTime() => false;

    private static CatalogueEntry Painkillers => new(
        Identifier.Painkillers, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_PAIN_KILLERS")
    {
        Template = "Powerup Pain Killers",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PAIN_KILLERS",
    };

    private static CatalogueEntry FortuneChanneler => new(
        Identifier.FortuneChanneler, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_FORTUNE_CHANNELER")
    {
        Template = "Powerup Fortune Channeler",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_CHANNELER",
        Hears = [Hook.AnimationEnds(ChannelerOfFortune_GrowActivationsCounter), Hook.SpinBegins(ChannelerOfFortune_ReleaseTry)],
    };

    private static void ChannelerOfFortune_GrowActivationsCounter(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void ChannelerOfFortune_ReleaseTry() { }

    private static CatalogueEntry Jimbo => new(
        Identifier.Jimbo, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_HIGH, "POWERUP_NAME_JIMBO")
    {
        Template = "Powerup Jimbo",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_JIMBO",
        Hears = [Hook.RoundEnds(Jimbo_OnRoundEnd), Hook.SpinBegins(Jimbo_OnPreLuckApplication)],
        OnEquip = PlayTriggeredAnimation,
        OnThrowAway = PFunc_OnThrowAway_Jimbo,
    };

    private static void PFunc_OnThrowAway_Jimbo(PowerupScript powerup) { }

    private static void Jimbo_OnRoundEnd() { }

    private static void Jimbo_OnPreLuckApplication() { }

    private static CatalogueEntry Depression => new(
        Identifier.Depression, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_DEPRESSION")
    {
        Template = "Powerup Depression",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_DEPRESSION",
        OnEquip = PlayTriggeredAnimation,
    };

    // StepsCounter

    public static int StepsCounter_TriggersNeededGet() => 0;
}
