using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that deal with 666, for it or against it.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry HornDevil => new(
        Identifier.HornDevil, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_DEVIL_HORN")
    {
        Template = "Powerup Devil Horn",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DEVIL_HORN",
        Hears = [Hook.PatternsScored(Trigger_DevilHorn)],
    };

    private static void Trigger_DevilHorn() { }

    private static CatalogueEntry Necronomicon => new(
        Identifier.Necronomicon, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL, "POWERUP_NAME_NECRONOMICON")
    {
        Template = "Powerup Necronomicon",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_NECRONOMICON",
        OnEquip = PlayTriggeredAnimation,
    };

    public static int Necronomicon_AdditionalPatternsMultiplierGet() => 0;

    public static float Necronomicon_666AdditionalChanceGet() => 0;

    /// <summary>Wipes a 666 off the reels before it counts. Every other time it doesn't survive that.</summary>
    private static CatalogueEntry HolyBible => new(
        Identifier.HolyBible, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_HOLY_BIBLE")
    {
        Template = "Powerup Holy Bible",
        Hears = [Hook.ReelsStopped(Trigger_HolyBible)],
    };

    private static void Trigger_HolyBible()
    {
        if (!SlotMachineScript.Has666())
            return;
        PowerupTriggerAnimController.instance!.OnAnimationEnd += _OnHolyBibleAnimationEnd;
        PlayTriggeredAnimation(Identifier.HolyBible);
        Data.GameData.inst!.UnlockSteps_Rosary++;
        if (R.Rng_Powerup(Identifier.HolyBible)!.Value > 0.5f)
            ThrowAway(Identifier.HolyBible, isInitializationCall: false);
    }

    private static void _OnHolyBibleAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule)
    {
        if (IsTriggerOf(Identifier.HolyBible, capsule))
            SlotMachineScript.RemoveVisible666();
    }

    private static CatalogueEntry Baphomet => new(
        Identifier.Baphomet, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_BAPHOMET")
    {
        Template = "Powerup Baphomet",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BAPHOMET",
        Hears = [Hook.PatternsScored(Trigger_Baphomet)],
    };

    private static void Trigger_Baphomet() { }

    private static CatalogueEntry Cross => new(
        Identifier.Cross, Archetype.religious, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_CROSS")
    {
        Template = "Powerup Cross",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CROSS",
        Hears = [Hook.RedButton(Cross_RedButtonCallback_OnPress, Timing.noTiming)],
    };

    public static bool CrossIsUp() => false;

    public static long Cross_PatternsMultiplierBonus_Get(bool considerEquippedState) => 0;

    public static float Cross_666Malus_Get(bool considerEquippedState) => 0;

    private static void Cross_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry Rosary => new(
        Identifier.Rosary, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ROSARY")
    {
        Template = "Powerup Rosary",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ROSARY",
        Hears = [Hook.ReelsStopped(Trigger_Rosary)],
    };

    private static void Trigger_Rosary() { }

    private static void _OnRosaryAnimationEnd(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static CatalogueEntry BookOfShadows => new(
        Identifier.BookOfShadows, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_BOOK_OF_SHADOWS")
    {
        Template = "Powerup Book Of Shadows",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOOK_OF_SHADOWS",
        Hears = [Hook.PatternsScored(Trigger_BookOfShadows), Hook.RoundEnds(BookOfShadowsReset)],
        OnUnequip = static _ => BookOfShadowsReset(),
    };

    public static float BookOfShadows_SixSixSixChanceGet(bool considerEquippedState) => 0;

    private static void Trigger_BookOfShadows() { }

    private static void BookOfShadowsReset() { }

    private static CatalogueEntry Gabibbh => new(
        Identifier.Gabibbh, Archetype.religious, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_GABIBBH")
    {
        Template = "Powerup Gabibbh",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GABIBBH",
        Hears = [Hook.PatternsScored(Trigger_Gabibbh), Hook.RoundEnds(GabibbhReset)],
        OnUnequip = static _ => GabibbhReset(),
    };

    public static long GabibbhMultiplierGet(bool considerEquippedState) => 1;

    private static void Trigger_Gabibbh() { }

    private static void GabibbhReset() { }

    private static CatalogueEntry PossessedPhone => new(
        Identifier.PossessedPhone, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POSSESSED_PHONE")
    {
        Template = "Powerup Possessed Phone",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_POSSESSED_PHONE",
        Hears = [Hook.RedButton(PossessedPhone_RedButtonCallback_OnPress, Timing.perSpin)],
        OnUnequip = static _ => GameplayData.Powerup_PossessedPhone_TriggersCount_Set(0),
    };

    private static void PossessedPhone_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry MysticalTomato => new(
        Identifier.MysticalTomato, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_MAGIC_TOMATO")
    {
        Template = "Powerup Mystical Tomato",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_MAGIC_TOMATO",
        Hears = [Hook.PatternsScored(Trigger_MysticalTomato), Hook.RoundEnds(MysticalTomatoReset)],
        OnUnequip = static _ => MysticalTomatoReset(),
    };

    public static int MysticalTomatoGetRepetitions() => _mysticalTomatoRepetitions;

    private static void Trigger_MysticalTomato() { }

    private static void MysticalTomatoReset() { }

    private static CatalogueEntry RitualBell => new(
        Identifier.RitualBell, Archetype.religious, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RITUAL_BELL")
    {
        Template = "Powerup Ritual Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RITUAL_BELL",
        Hears = [Hook.PatternsScored(Trigger_RitualBell)],
    };

    private static void Trigger_RitualBell() { }

    private static CatalogueEntry CrystalSkull => new(
        Identifier.CrystalSkull, Archetype.religious, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_DEMON_CRYSTAL_SKULL")
    {
        Template = "Powerup Crystal Skull",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRYSTAL_SKULL",
        Hears = [Hook.PatternsScored(Trigger_CrystalSkull), Hook.RoundEnds(CrystalSkullReset)],
        OnUnequip = static _ => CrystalSkullReset(),
    };

    public static BigInteger CrystalSkullMultiplierGet(SymbolScript.Kind symbolKind) => 0;

    private static void Trigger_CrystalSkull() { }

    private static void CrystalSkullReset() { }

    private static CatalogueEntry EvilDeal => new(
        Identifier.EvilDeal, Archetype.religious, STORE_REROLL_CHANCE_RARE, PRICE_UNREACHABLE, "POWERUP_NAME_PACT_WITH_THE_DEVIL")
    {
        Template = "Powerup Evil Deal",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PACT_WITH_THE_DEVIL",
    };

    public static int EvilDealBonusMultiplier() => 1;

    public static float EvilDealBonusMultiplier_Float() => EvilDealBonusMultiplier();

    private static CatalogueEntry ChastityBelt => new(
        Identifier.ChastityBelt, Archetype.religious, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL, "POWERUP_NAME_CASTITY_BELT")
    {
        Template = "Powerup Castity Belt",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CASTITY_BELT",
    };

    public static int ChastityBelt_MultiplierBonusGet(bool considerEquippedState) => 0;
}
