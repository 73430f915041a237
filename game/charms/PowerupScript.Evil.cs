using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that only evil callers give: strong, and each with its price.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry _666_Sloth => new(
        Identifier._666_Sloth, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SLOTH")
    {
        Template = "Powerup Ignavia",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float EvilCharms_Sloth_BonusGet(SymbolScript.Kind symbolKind, bool considerEquippedState) => 0;

    private static CatalogueEntry _666_Limbo => new(
        Identifier._666_Limbo, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LIMBO")
    {
        Template = "Powerup Limbo",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.RedButton(Limbo_RedButtonCallback_OnPress, Timing.perDeadline)],
    };

    public static void Limbo_ResetOnDeadlineEnd() { }

    private static void Limbo_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry _666_Lover1 => new(
        Identifier._666_Lover1, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_1")
    {
        Template = "Powerup Lover 1",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Lover1_GetChance(bool considerEquippedState) => 0;

    private static CatalogueEntry _666_Lover2 => new(
        Identifier._666_Lover2, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_2")
    {
        Template = "Powerup Lover 2",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Lover2_GetChance(bool considerEquippedState) => 0;

    private static CatalogueEntry _666_Gluttony => new(
        Identifier._666_Gluttony, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_GLUTTONY")
    {
        Template = "Powerup Gluttony",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.CharmThrownAway(GluttonyTrigger)],
    };

    private static void GluttonyTrigger(PowerupScript powerup) { }

    private static CatalogueEntry _666_Avarice => new(
        Identifier._666_Avarice, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_AVARICE")
    {
        Template = "Powerup Greed",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Avarice_InterestsSymbModBonus(bool considerEquippedState) => 0;

    public static float Avarice_666Chance(bool considerEquippedState) => 0;

    private static CatalogueEntry _666_Rage => new(
        Identifier._666_Rage, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_RAGE")
    {
        Template = "Powerup Ira",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.ReelsStopped(TriggerRage)],
    };

    private static void TriggerRage() { }

    private static CatalogueEntry _666_Heresy => new(
        Identifier._666_Heresy, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HERESY")
    {
        Template = "Powerup Heresy",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Heresy_RevengeModChance() => 0;

    public static float Heresy_666IncreaseChance() => 0;

    private static CatalogueEntry _666_Violence => new(
        Identifier._666_Violence, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_VIOLENCE")
    {
        Template = "Powerup Violence",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Violence_RevengeModChance() => 0;

    private static CatalogueEntry _666_Fraud => new(
        Identifier._666_Fraud, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_FRAUD")
    {
        Template = "Powerup Fraud",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = OnEquip_Fraud,
        OnUnequip = OnUneuip_Fraud,
        OnPutInDrawer = OnDrawer_Fraud,
        OnThrowAway = OnThrowAway_Fraud,
    };

    private static void OnEquip_Fraud(PowerupScript powerup) { }

    private static void OnUneuip_Fraud(PowerupScript powerup) { }

    private static void OnDrawer_Fraud(PowerupScript powerup) { }

    private static void OnThrowAway_Fraud(PowerupScript powerup) { }

    private static CatalogueEntry _666_Treachery => new(
        Identifier._666_Treachery, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_TREACHERY")
    {
        Template = "Powerup Treachery",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static bool Treachery_TriggerCheck() => false;
}
