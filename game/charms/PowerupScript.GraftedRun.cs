using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Grafted charms of money, the red button, the store and the run itself.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry _Graft_BlackHole => new(
        Identifier._Graft_BlackHole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_HOLE")
    {
        Template = "Powerup Black Hole",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Hole_Circle, Identifier.Hole_Cross, Identifier.Hole_Romboid],
        OnThrowAway = OnThrowAway_BlackHole,
    };

    private static void OnThrowAway_BlackHole(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_BookOfRa => new(
        Identifier._Graft_BookOfRa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOK_OF_RA")
    {
        Template = "Powerup Book Of Ra",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HolyBible, Identifier.Ankh],
        Hears = [Hook.DeathComes(Trigger_BookOfRa)],
        OnThrowAway = PFunc_OnThrowAway_BookOfRa,
    };

    private static void PFunc_OnThrowAway_BookOfRa(PowerupScript powerup) { }

    private static void Trigger_BookOfRa() { }

    private static CatalogueEntry _Graft_ExoticMatter => new(
        Identifier._Graft_ExoticMatter, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_EXOTIC_MATTER")
    {
        Template = "Powerup Exotic Matter",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.ElectricityCounter, Identifier.PotatoPower, Identifier.SuperCapacitor, Identifier.CrankGenerator],
        Hears =
        [
            Hook.RoundBegins(ExoticMatter_RechargeCharms),
            Hook.SpinEnds(ExoticMatter_RechargeCharms),
            Hook.ButtonFired(ExoticMatter_OnRedButtonTrigger),
        ],
    };

    private static void ExoticMatter_RechargeCharms() { }

    private static void ExoticMatter_OnRedButtonTrigger() { }

    private static CatalogueEntry _Graft_GloriousTrumpet => new(
        Identifier._Graft_GloriousTrumpet, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
        "POWERUP_GRAFT_NAME_GLORIOUS_TRUMPET")
    {
        Template = "Powerup Glorious Trumpet",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HorseShoe, Identifier.Button2X, Identifier._999_SacredHeart],
    };

    public static int GloriousTrumpet_GetExtraActivations(bool triggeringTime) => 0;

    private static CatalogueEntry _Graft_VipCard => new(
        Identifier._Graft_VipCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_VIP_CARD")
    {
        Template = "Powerup Vip Card",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.DearDiary, Identifier.FideltyCard],
    };

    public static bool VipCard_TriggerTry() => false;

    private static CatalogueEntry _Graft_RWDCart => new(
        Identifier._Graft_RWDCart, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_RWD_SHOPPIG_CART")
    {
        Template = "Powerup RWD Cart",
        DescriptionKey = "POWERUP_GRAFT_DESCR_RWD_SHOPPING_CART",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.ShoppingCart, Identifier.FakeCoin],
        OnEquip = OnEquip_RwdCart,
    };

    private static void OnEquip_RwdCart(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_BeachHotel => new(
        Identifier._Graft_BeachHotel, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BEACH_HOTEL")
    {
        Template = "Powerup Beach Hotel",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HouseContract, Identifier.Sardines],
        OnEquip = PlayTriggeredAnimation,
    };

    public static int BeachHoteltBonusGet(bool considerEquippedState) => 0;

    private static CatalogueEntry _Graft_BoosterPack => new(
        Identifier._Graft_BoosterPack, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOSTER_BOX")
    {
        Template = "Powerup Booster Pack",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Jimbo, Identifier.Dice_20],
        OnEquip = OnEquip_BoosterPack,
    };

    private static void OnEquip_BoosterPack(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_Sacrifice => new(
        Identifier._Graft_Sacrifice, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SACRIFICE")
    {
        Template = "Powerup Sacrifice",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Arm1, Identifier.Cross],
        Hears = [Hook.RedButton(Sacrifice_RedButtonCallback_OnPress, Timing.noTiming)],
    };

    public static long Sacrifice_GetPatternMultBonus(bool considerEquippedState) => 0;

    public static long Sacrifice_NextValue() => 0;

    private static void Sacrifice_RedButtonCallback_OnPress(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_Resurrection => new(
        Identifier._Graft_Resurrection, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_RESURRECTION")
    {
        Template = "Powerup Resurrection",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Arm2, Identifier.Ankh],
        Hears = [Hook.CharmThrownAway(Resurrection_OnDiscard)],
    };

    private static void Resurrection_OnDiscard(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_Sin => new(
        Identifier._Graft_Sin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SIN")
    {
        Template = "Powerup Sin",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Leg2, Identifier.EvilDeal],
        Hears = [Hook.RoundEnds(OnRoundEnd_Sin)],
    };

    public static void SinReset_OnDeadlineEnd() { }

    private static void OnRoundEnd_Sin() { }

    private static CatalogueEntry _Graft_EternalRest => new(
        Identifier._Graft_EternalRest, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_ETERNAL_REST")
    {
        Template = "Powerup Eternal Rest",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Leg1, Identifier.WeirdClock],
    };

    /// <summary>While that graft is equipped the store has nothing ordinary to sell.</summary>
    public static bool EternalRest_CharmIsBanned(Identifier identifier) =>
        IsEquipped_Quick(Identifier._Graft_EternalRest)
        && GetPowerup_Quick(identifier) is
        {
            isGraftMaterial: false,
            isGraftCharm: false,
            archetype: not (Archetype.skeleton or Archetype.sacred or Archetype.evil666),
            maxBuyTimes: not MAX_BUY_TIMES_NEVER,
        };

    private static CatalogueEntry _Graft_Apocalypse => new(
        Identifier._Graft_Apocalypse, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_APOCALYPSE")
    {
        Template = "Powerup Apocalypse",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier._Graft_Sacrifice, Identifier._Graft_Resurrection, Identifier._Graft_Sin, Identifier._Graft_EternalRest],
    };

    public static bool Apocalipse_TimeToDie() => false;
}
