using static Quarnvale.Strings;
using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Grafted charms of money, the red button, the store and the run itself.</remarks>
public sealed partial class PowerupScript
{
    private const int BookOfRaRescues = 3;

    /// <summary>Luck can make every try succeed.</summary>
    private const int MostTrumpetCalls = 50;

    /// <summary>Thrown away, it gives back what the last graft was made of, as far as the drawers have room.</summary>
    private static CatalogueEntry _Graft_BlackHole => new(
        Identifier._Graft_BlackHole, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_HOLE")
    {
        Template = "Powerup Black Hole",
        Tags = [("[BLHOLECHARM]", SwallowedCharms)],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Hole_Circle, Identifier.Hole_Cross, Identifier.Hole_Romboid],
        OnThrowAway = OnThrowAway_BlackHole,
    };

    private static string SwallowedCharms()
    {
        if (GameplayData.GraftLastCharm is Identifier.undefined or Identifier.count)
            return Kept(null);
        return string.Join(" - ", (GameplayData.LastSurgeryCharmsMaterials_Get() ?? []).Select(PlainName));
    }

    private static void OnThrowAway_BlackHole(PowerupScript powerup)
    {
        if (GameplayData.GraftLastCharm is Identifier.undefined or Identifier.count)
            return;
        PlayTriggeredAnimation(powerup);
        if (!IsGraftCharm(GameplayData.GraftLastCharm))
            return;
        foreach (var charm in GameplayData.LastSurgeryCharmsMaterials_Get()!)
        {
            if (FreeDrawer(desired: -1) is null)
                return;
            if (IsEquipped_Quick(charm) || IsInDrawer_Quick(charm))
                continue;
            PutInDrawer_Quick(charm);
        }
    }

    /// <summary>Now and then it pays the debt of whoever is about to die. The third time is its last.</summary>
    private static CatalogueEntry _Graft_BookOfRa => new(
        Identifier._Graft_BookOfRa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOK_OF_RA")
    {
        Template = "Powerup Book Of Ra",
        Tags = [("[BKRAUSES]", static () => BookOfRa_RescuesLeft().ToString())],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HolyBible, Identifier.Ankh],
        Hears = [Hook.DeathComes(Trigger_BookOfRa)],
        Renew = static () => GameplayData.Powerup_BookOfRa_Uses = 0,
    };

    public static int BookOfRa_RescuesLeft() => BookOfRaRescues - GameplayData.Powerup_BookOfRa_Uses;

    private static void Trigger_BookOfRa()
    {
        if (!GameplayMaster.IsDeathCondition(considerCoins: true, considerRounds: true)
            || !Fires(Identifier._Graft_BookOfRa, ref GameplayData.Instance!._powerupBookOfRa_Failsafe, 0.4f, mostFailures: 3))
            return;
        GameplayData.DepositAdd(GameplayData.DebtMissingGet());
        PlayTriggeredAnimation(Identifier._Graft_BookOfRa);
        GameplayData.Powerup_BookOfRa_Uses++;
        if (BookOfRa_RescuesLeft() <= 0)
            ThrowAway(Identifier._Graft_BookOfRa, isInitializationCall: false);
        if (ScreenMenuScript.IsEnabled())
            ScreenMenuScript.ForceClose_Death();
    }

    /// <summary>The red button's charms are charged for every spin. Each press that fires one doubles the debts of the whole run.</summary>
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

    private static void ExoticMatter_RechargeCharms() => GameplayData.Powerup_ButtonChargesUsed_ResetAll(true);

    private static void ExoticMatter_OnRedButtonTrigger()
    {
        GameplayData.Powerup_ExoticMatter_DeadlineMult *= 2;
        PlayTriggeredAnimation(Identifier._Graft_ExoticMatter);
    }

    /// <summary>The red button fires every charm once more, and once more again for as long as luck holds.</summary>
    private static CatalogueEntry _Graft_GloriousTrumpet => new(
        Identifier._Graft_GloriousTrumpet, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
        "POWERUP_GRAFT_NAME_GLORIOUS_TRUMPET")
    {
        Template = "Powerup Glorious Trumpet",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HorseShoe, Identifier.Button2X, Identifier._999_SacredHeart],
    };

    /// <param name="triggeringTime">It tries its luck: once for every charm that a press fires.</param>
    public static int GloriousTrumpet_GetExtraActivations(bool triggeringTime)
    {
        const Identifier trumpet = Identifier._Graft_GloriousTrumpet;
        if (!IsEquipped_Quick(trumpet))
            return 0;
        var extra = 1;
        while (triggeringTime && extra <= MostTrumpetCalls
            && Fires(trumpet, ref GameplayData.Instance!._powerupGloriousTrumpet_Failsafe, 0.3f, mostFailures: 4))
        {
            PlayTriggeredAnimation(trumpet);
            extra++;
        }
        if (triggeringTime)
            Log.Message($"return n: {extra}");
        return extra;
    }

    /// <summary>Now and then the store puts another charm where one was bought.</summary>
    private static CatalogueEntry _Graft_VipCard => new(
        Identifier._Graft_VipCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_VIP_CARD")
    {
        Template = "Powerup Vip Card",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.DearDiary, Identifier.FideltyCard],
    };

    public static bool VipCard_TriggerTry()
    {
        if (!IsEquipped_Quick(Identifier._Graft_VipCard)
            || !Fires(Identifier._Graft_VipCard, ref GameplayData.Instance!._powerupVipCard_Failsafe, 0.4f, mostFailures: 3))
            return false;
        PlayTriggeredAnimation(Identifier._Graft_VipCard);
        return true;
    }

    /// <summary>Doubles the free restocks, to two at least. Seldom it loses all but two.</summary>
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

    private static void OnEquip_RwdCart(PowerupScript powerup)
    {
        var doubled = 2 * GameplayData.StoreFreeRestocksGet();
        var crashes = R.Rng_Powerup(Identifier._Graft_RWDCart)!.Value <= 0.1f;
        if (crashes)
            PlayPowerDownAnimation(Identifier._Graft_RWDCart);
        GameplayData.StoreFreeRestocksSet(crashes || doubled == 0 ? 2 : doubled);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Three more charms on the table.</summary>
    private static CatalogueEntry _Graft_BeachHotel => new(
        Identifier._Graft_BeachHotel, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BEACH_HOTEL")
    {
        Template = "Powerup Beach Hotel",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HouseContract, Identifier.Sardines],
        OnEquip = PlayTriggeredAnimation,
    };

    public static int BeachHoteltBonusGet(bool considerEquippedState) => Counts(Identifier._Graft_BeachHotel, considerEquippedState) ? 3 : 0;

    /// <summary>Puts any other graft into the first free drawer.</summary>
    private static CatalogueEntry _Graft_BoosterPack => new(
        Identifier._Graft_BoosterPack, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_BOOSTER_BOX")
    {
        Template = "Powerup Booster Pack",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Jimbo, Identifier.Dice_20],
        OnEquip = OnEquip_BoosterPack,
    };

    private static void OnEquip_BoosterPack(PowerupScript powerup)
    {
        if (FreeDrawer(desired: -1) is not { } drawer || AnyGraft(R.Rng_Powerup(Identifier._Graft_BoosterPack)!) is not { } graft)
            return;
        PutInDrawer(graft.identifier, isInitializationCall: false, drawer);
        Unlock(graft.identifier);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>The next one that isn't owned, from a random graft on. Locked ones and the end of the world are put back a few times.</summary>
    private static PowerupScript? AnyGraft(Rng stream)
    {
        var grafts = list_GraftCharms_All;
        var (apocalypsesPutBack, lockedPutBack) = (0, 0);
        PowerupScript? found = null;
        var place = stream.Range(0, grafts.Count);
        for (var seen = 0; seen < grafts.Count; seen++, place = (place + 1) % grafts.Count)
        {
            while (grafts[place] is { isInstantPowerup: false } graft && !graft.GraftIsAlreadyCreated())
            {
                found = graft;
                var isPutBack = (graft.identifier == Identifier._Graft_Apocalypse && apocalypsesPutBack++ < 5)
                    || (!IsUnlocked(graft.identifier) && lockedPutBack++ < 2);
                if (!isPutBack)
                    return graft;
                place = stream.Range(0, grafts.Count);
            }
        }
        return found;
    }

    /// <summary>Trades the round's spins for the patterns multiplier: those that are left, less those that are done.</summary>
    private static CatalogueEntry _Graft_Sacrifice => new(
        Identifier._Graft_Sacrifice, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SACRIFICE")
    {
        Template = "Powerup Sacrifice",
        Tags =
        [
            ("[SACR_MULT]", static () => Signed(Sacrifice_GetPatternMultBonus(false))),
            ("[SCR_MULT_NEXT]", static () => Signed(Sacrifice_NextValue())),
        ],
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Arm1, Identifier.Cross],
        Hears = [Hook.RedButton(Sacrifice_RedButtonCallback_OnPress, charges: 1, Timing.noTiming), Hook.ButtonFired(Sacrifice_TakeSpins)],
    };

    public static long Sacrifice_GetPatternMultBonus(bool considerEquippedState) =>
        Counts(Identifier._Graft_Sacrifice, considerEquippedState) ? GameplayData.Powerup_Sacrifice_BonusPatternMult : 0;

    public static long Sacrifice_NextValue() => IsEquipped_Quick(Identifier._Graft_Sacrifice) && SlotMachineScript.IsTurnedOn()
        ? GameplayData.SpinsLeftGet() - GameplayData.SpinsDoneInRound
        : 0;

    private static string Signed(long value) => value >= 1 ? $"+{value}" : value.ToString();

    private static void Sacrifice_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        GameplayData.Powerup_Sacrifice_BonusPatternMult += Sacrifice_NextValue();
    }

    /// <summary>Only after the press: if it fires the charm more than once, each time is worth the same.</summary>
    private static void Sacrifice_TakeSpins()
    {
        if (TimesPressed(Identifier._Graft_Sacrifice, considerEquippedState: true) > 0)
            GameplayData.SpinsLeftSet(0);
    }

    /// <summary>Charms that were thrown away are the first that the store offers again.</summary>
    private static CatalogueEntry _Graft_Resurrection => new(
        Identifier._Graft_Resurrection, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_RESURRECTION")
    {
        Template = "Powerup Resurrection",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Arm2, Identifier.Ankh],
        Hears = [Hook.CharmThrownAway(Resurrection_OnDiscard)],
    };

    private static void Resurrection_OnDiscard(PowerupScript powerup)
    {
        if (!throwAwayCanTriggerEffects || powerup.isGraftCharm || powerup.identifier == Identifier.WeirdClock
            || powerup.archetype is Archetype.sacred or Archetype.evil666)
            return;
        GameplayData.PowerupResurrection_AddCharm(powerup.identifier);
        PlayTriggeredAnimation(Identifier._Graft_Resurrection);
    }

    /// <summary>Each round doubles coins and tickets. The next deadline takes them all, even if the charm is gone by then.</summary>
    private static CatalogueEntry _Graft_Sin => new(
        Identifier._Graft_Sin, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_SIN")
    {
        Template = "Powerup Sin",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Skeleton_Leg2, Identifier.EvilDeal],
        Hears = [Hook.RoundEnds(OnRoundEnd_Sin)],
    };

    public static void SinReset_OnDeadlineEnd()
    {
        if (!IsEquipped_Quick(Identifier._Graft_Sin) && GameplayData.Powerup_Sin_DeadlineActivations <= 0)
            return;
        GameplayData.CoinsSet(0);
        GameplayData.ThriskTicketsSet(0);
        GameplayData.Powerup_Sin_DeadlineActivations = 0;
        PlayPowerDownAnimation(Identifier._Graft_Sin);
    }

    private static void OnRoundEnd_Sin()
    {
        PlayTriggeredAnimation(Identifier._Graft_Sin);
        GameplayData.CoinsAdd(GameplayData.CoinsGet(), addToStats: true);
        GameplayData.ThriskTicketsAdd(GameplayData.ThriskTicketsGet(), addToStats: true);
        GameplayData.Powerup_Sin_DeadlineActivations++;
    }

    /// <summary>The store sells nothing but what grafts are made of.</summary>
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

    /// <summary>Ends the run as soon as the grafting machine is closed. The next one begins with its charms.</summary>
    private static CatalogueEntry _Graft_Apocalypse => new(
        Identifier._Graft_Apocalypse, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_APOCALYPSE")
    {
        Template = "Powerup Apocalypse",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier._Graft_Sacrifice, Identifier._Graft_Resurrection, Identifier._Graft_Sin, Identifier._Graft_EternalRest],
    };

    public static bool Apocalipse_TimeToDie() => IsEquipped_Quick(Identifier._Graft_Apocalypse) && !SurgeryMachine.IsEnabled();
}
