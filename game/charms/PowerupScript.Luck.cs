using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms of luck, of single spins, and of last rescue.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Every charm that works now and then is twice as likely to.</summary>
    private static CatalogueEntry HorseShoe => new(
        Identifier.HorseShoe, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_HORSESHOE")
    {
        Template = "Powerup HorseShoe",
        OnEquip = PFunc_OnEquip_HorseShoe,
        OnUnequip = PFunc_OnUnequip_HorseShoe,
    };

    public static float HorseShoesLuckGet() => horseShoesLuck;

    private static void PFunc_OnEquip_HorseShoe(PowerupScript powerup)
    {
        horseShoesLuck += HORSESHOE_LUCK_SMALL;
        PlayTriggeredAnimation(powerup);
    }

    private static void PFunc_OnUnequip_HorseShoe(PowerupScript powerup) => horseShoesLuck -= HORSESHOE_LUCK_SMALL;

    private static CatalogueEntry HorseShoeGold => new(
        Identifier.HorseShoeGold, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_GOLDEN_HORSESHOE")
    {
        Template = "Powerup HorseShoe Gold",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_HORSESHOE",
        Hears =
        [
            Hook.RedButton(GoldenHorseShoe_RedButtonCallback_OnPress, Timing.noTiming),
            Hook.SpinEnds(GoldenHorseShoe_DecreaseSpinsForBonus),
            Hook.RoundEnds(GoldenHorseShoe_OnRoundEndReset),
        ],
        OnUnequip = PFunc_OnUnequip_GoldenHorseShoe,
    };

    public static float GoldenHorseShoe_RandomActivationChanceBonusGet(bool considerEquippedState) => 0;

    private static void PFunc_OnUnequip_GoldenHorseShoe(PowerupScript powerup) { }

    private static void GoldenHorseShoe_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void GoldenHorseShoe_DecreaseSpinsForBonus() { }

    private static void GoldenHorseShoe_OnRoundEndReset() { }

    private static CatalogueEntry ToyTrain => new(
        Identifier.ToyTrain, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_TOY_TRAIN")
    {
        Template = "Powerup Toy Train",
        Hears = [Hook.SpinBegins(Trigger_ToyTrain)],
    };

    private static void Trigger_ToyTrain() { }

    private static CatalogueEntry HamsaInverted => new(
        Identifier.HamsaInverted, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_INVERTED_HAMSA")
    {
        Template = "Powerup Inverted Hamsa",
        Hears = [Hook.SpinBegins(Trigger_InvertedHamsa)],
    };

    private static void Trigger_InvertedHamsa() { }

    private static CatalogueEntry HamsaUpside => new(
        Identifier.HamsaUpside, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HAMSA_UPSIDE")
    {
        Template = "Powerup Hamsa Upside",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HAMSA_UPSIDE",
        Hears = [Hook.SpinBegins(Trigger_UpsideHamsa)],
    };

    public static bool _HamsaUpside_CanTrigger() => false;

    public static int UpsideHamsa_BonusTriggersGet() => 0;

    private static void Trigger_UpsideHamsa() { }

    private static CatalogueEntry RedCrystal => new(
        Identifier.RedCrystal, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RED_CRYSTAL")
    {
        Template = "Powerup Red Crystal",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_RED_CRYSTAL",
        Hears = [Hook.RedButton(RedCrystal_RedButtonCallback_OnPress, Timing.perSpin)],
    };

    public static float CrystalLuckIncreaseGet(bool considerEquippedState) => 0;

    private static void RedCrystal_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry FakeCoin => new(
        Identifier.FakeCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FAKE_COIN")
    {
        Template = "Powerup Fake Coin",
        Hears = [Hook.PatternsScored(Trigger_FakeCoin)],
    };

    private static void Trigger_FakeCoin() { }

    private static CatalogueEntry AncientCoin => new(
        Identifier.AncientCoin, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_ANCIENT_COIN")
    {
        Template = "Powerup Ancient Coin",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANCIENT_COIN",
        Hears =
        [
            Hook.RedButton(AncientCoin_RedButtonCallback_OnPress, Timing.noTiming),
            Hook.PatternsScored(AncientCoinTrigger),
            Hook.RoundEnds(AncientCoinOnRoundEnd),
        ],
        OnUnequip = static _ => AncientCoinOnRoundEnd(),
    };

    private static void AncientCoin_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static void AncientCoinTrigger() { }

    private static void AncientCoinOnRoundEnd() { }

    private static CatalogueEntry CatTreats => new(
        Identifier.CatTreats, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_CAT_FOOD")
    {
        Template = "Powerup Cat Treats",
    };

    public static int CatTreatsBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry OneTrickPony => new(
        Identifier.OneTrickPony, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ONE_TRICK_PONY")
    {
        Template = "Powerup 1 Trick Pony",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ONE_TRICK_PONY",
        Hears = [Hook.RoundBegins(OneTrickPony_EvaluateTargetSpin_AtRoundBegin), Hook.ReelsStopped(Trigger_OneTrickPony)],
    };

    private static void OneTrickPony_EvaluateTargetSpin_AtRoundBegin() { }

    private static void Trigger_OneTrickPony() { }

    private static CatalogueEntry YellowStar => new(
        Identifier.YellowStar, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_NORMAL, "POWERUP_NAME_YELLOW_STAR")
    {
        Template = "Powerup Yellow Star",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_YELLOW_STAR",
        Hears = [Hook.ReelsStopped(Trigger_YellowStar)],
    };

    private static void Trigger_YellowStar() { }

    private static CatalogueEntry Ankh => new(
        Identifier.Ankh, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ANKH")
    {
        Template = "Powerup Ankh",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_ANKH",
        Hears = [Hook.DeathComes(Trigger_Ankh)],
    };

    private static void Trigger_Ankh() { }

    private static void AnkhOnTriggerAnimStart(PowerupTriggerAnimController.AnimationCapsule capsule) { }

    private static void AnkhOnTriggerAnimEnd(PowerupTriggerAnimController.AnimationCapsule capsule) { }
}
