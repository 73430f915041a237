using static Quarnvale.Strings;
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that only evil callers give: strong, and each with its price.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>The symbols that come most often come more often with revenge.</summary>
    private static CatalogueEntry _666_Sloth => new(
        Identifier._666_Sloth, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_SLOTH")
    {
        Template = "Powerup Ignavia",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float EvilCharms_Sloth_BonusGet(SymbolScript.Kind symbolKind, bool considerEquippedState) =>
        Counts(Identifier._666_Sloth, considerEquippedState) && GameplayData.MostProbableSymbols_GetList().Contains(symbolKind) ? 0.2f : 0;

    /// <summary>Each use gives interest until the deadline, and multiplies every debt of the run.</summary>
    private static CatalogueEntry _666_Limbo => new(
        Identifier._666_Limbo, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LIMBO")
    {
        Template = "Powerup Limbo",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.RedButton(Limbo_RedButtonCallback_OnPress, charges: 1, Timing.perDeadline)],
    };

    public static void Limbo_ResetOnDeadlineEnd() => GameplayData.Powerup_Limbo_Counter = 0;

    private static void Limbo_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        GameplayData.Powerup_Limbo_Counter++;
        var percentage = GameplayData.Powerup_Limbo_PercIncr;
        GameplayData.Powerup_Limbo_PercIncr = percentage + percentage * R.Rng_Powerup(Identifier._666_Limbo)!.Range(100, 500) / 100;
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Any symbol may come with revenge.</summary>
    private static CatalogueEntry _666_Lover1 => new(
        Identifier._666_Lover1, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_1")
    {
        Template = "Powerup Lover 1",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Lover1_GetChance(bool considerEquippedState) => Counts(Identifier._666_Lover1, considerEquippedState) ? 0.05f : 0;

    /// <summary>666 comes more often.</summary>
    private static CatalogueEntry _666_Lover2 => new(
        Identifier._666_Lover2, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_LOVER_2")
    {
        Template = "Powerup Lover 2",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Lover2_GetChance(bool considerEquippedState) => Counts(Identifier._666_Lover2, considerEquippedState) ? 0.03f : 0;

    /// <summary>A charm that leaves by itself pays all the coins that 666 has taken in this run.</summary>
    private static CatalogueEntry _666_Gluttony => new(
        Identifier._666_Gluttony, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_GLUTTONY")
    {
        Template = "Powerup Gluttony",
        Tags = [("[GLUTT]", static () => Coins(GameplayData.SixSixSix_CoinsLostTotal))],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.CharmThrownAway(GluttonyTrigger)],
    };

    private static void GluttonyTrigger(PowerupScript powerup)
    {
        // Only charms that leave by themselves count. When the player throws one away, his menu is still open.
        if (ScreenMenuScript.IsEnabled())
            return;
        GameplayData.CoinsAdd(GameplayData.SixSixSix_CoinsLostTotal, true);
        PlayTriggeredAnimation(Identifier._666_Gluttony);
    }

    /// <summary>Any symbol may come with interest, and 666 comes more often.</summary>
    private static CatalogueEntry _666_Avarice => new(
        Identifier._666_Avarice, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_AVARICE")
    {
        Template = "Powerup Greed",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Avarice_InterestsSymbModBonus(bool considerEquippedState) => Counts(Identifier._666_Avarice, considerEquippedState) ? 0.2f : 0;

    public static float Avarice_666Chance(bool considerEquippedState) => Counts(Identifier._666_Avarice, considerEquippedState) ? 0.02f : 0;

    /// <summary>The third 666 within a deadline moves it one round away.</summary>
    private static CatalogueEntry _666_Rage => new(
        Identifier._666_Rage, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_RAGE")
    {
        Template = "Powerup Ira",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Hears = [Hook.ReelsStopped(TriggerRage)],
    };

    private static void TriggerRage()
    {
        if (!SlotMachineScript.Has666())
            return;
        GameplayData.Powerup_Rage_666Counter++;
        if (GameplayData.Powerup_Rage_666Counter != 3)
            return;
        PlayTriggeredAnimation(Identifier._666_Rage);
        GameplayData.DeadlineRoundsIncrement_Manual(1);
    }

    /// <summary>666 comes more often, and any symbol comes with revenge twice as often as 666.</summary>
    private static CatalogueEntry _666_Heresy => new(
        Identifier._666_Heresy, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_HERESY")
    {
        Template = "Powerup Heresy",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Heresy_RevengeModChance() =>
        IsEquipped_Quick(Identifier._666_Heresy) ? 2 * GameplayData.SixSixSix_ChanceGet(considerMaximum: true) : 0;

    public static float Heresy_666IncreaseChance() => IsEquipped_Quick(Identifier._666_Heresy) ? 0.03f : 0;

    /// <summary>Any symbol may come with revenge, which pays double: the run asks for the charm when it pays.</summary>
    private static CatalogueEntry _666_Violence => new(
        Identifier._666_Violence, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_VIOLENCE")
    {
        Template = "Powerup Violence",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static float Violence_RevengeModChance() => IsEquipped_Quick(Identifier._666_Violence) ? 0.05f : 0;

    /// <summary>The store charges half. It never rests in a drawer.</summary>
    private static CatalogueEntry _666_Fraud => new(
        Identifier._666_Fraud, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_FRAUD")
    {
        Template = "Powerup Fraud",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        OnEquip = static _ => StoreCapsuleScript.RefreshCostTextAll(),
        OnUnequip = static _ => StoreCapsuleScript.RefreshCostTextAll(),
        OnPutInDrawer = static powerup => ThrowAway(powerup.identifier, isInitializationCall: false),
    };

    /// <summary>Now and then every modifier on the reels turns into revenge.</summary>
    private static CatalogueEntry _666_Treachery => new(
        Identifier._666_Treachery, Archetype.evil666, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_NAME_TREACHERY")
    {
        Template = "Powerup Treachery",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
    };

    public static bool Treachery_TriggerCheck() => IsEquipped_Quick(Identifier._666_Treachery) && SlotMachineScript.HasModifiedSymbols()
        && Fires(Identifier._666_Treachery, ref GameplayData.Instance!._rndActivationFailsafe_Treachery, 0.4f, mostFailures: 2);
}
