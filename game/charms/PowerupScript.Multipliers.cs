using Timing = Quarnvale.RedButtonScript.RegistrationCapsule.Timing;

namespace Quarnvale;

/// <remarks>Charms that raise the multipliers, help in the store, or act when a deadline ends.</remarks>
public sealed partial class PowerupScript
{
    private const int WeirdClockUses = 5;

    /// <summary>Each paid deadline raises one of the two multipliers, the symbols' first, then in turns. It takes the place of two charms.</summary>
    private static CatalogueEntry Hourglass => new(
        Identifier.Hourglass, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOURGLASS")
    {
        Template = "Powerup Hourglass",
        Hears = [Hook.DeadlinePaid(Trigger_Hourglass)],
    };

    public static int Hourglass_SymbolsMultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.Hourglass, considerEquippedState) ? (GameplayData.Powerup_Hourglass_DeadlinesCounter + 1) / 2 : 0;

    public static int Hourglass_PatternsMultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.Hourglass, considerEquippedState) ? GameplayData.Powerup_Hourglass_DeadlinesCounter / 2 : 0;

    private static void Trigger_Hourglass()
    {
        PlayTriggeredAnimation(Identifier.Hourglass);
        GameplayData.Powerup_Hourglass_DeadlinesCounter++;
    }

    /// <summary>Each ring raises the symbols multiplier by one for the rest of the run, also after the bell has left.</summary>
    private static CatalogueEntry RingBell => new(
        Identifier.RingBell, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_RING_BELL")
    {
        Template = "Powerup Ring Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_RING_BELL",
        Hears = [Hook.RedButton(RingBell_RedButtonCallback_OnPress, charges: 3, Timing.noTiming)],
    };

    public static long RingBell_BonusGet() => GameplayData.Powerup_RingBell_Bonus_Get();

    private static void RingBell_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        GameplayData.Powerup_RingBell_Bonus_Set(GameplayData.Powerup_RingBell_Bonus_Get() + 1);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Raises the symbols multiplier by all the tickets that the charms on the table would bring when thrown away.</summary>
    private static CatalogueEntry DarkLotus => new(
        Identifier.DarkLotus, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL, "POWERUP_NAME_BLACK_LOTUS")
    {
        Template = "Powerup Dark Lotus",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BLACK_LOTUS",
        Goal = ("[UNLCK_N_DARK_LOTUS]", static () => Data.GameData.UnlockStepsMissing_DarkLotus),
        Tags = [("[DRK_LTS_VAL]", static () => DarkLotus_MultiplierBonus_Get(false).ToString())],
    };

    public static long DarkLotus_MultiplierBonus_Get(bool considerEquippedState)
    {
        if (!Counts(Identifier.DarkLotus, considerEquippedState))
            return 0;
        var tickets = 0L;
        foreach (var charm in list_EquippedNormal)
            tickets += charm.ResellValueGet();
        return tickets;
    }

    /// <summary>Raises the symbols multiplier by one for each time that the telephone was asked for other offers in this run.</summary>
    private static CatalogueEntry VoiceMailTape => new(
        Identifier.VoiceMailTape, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_VOICEMAIL_TAPE")
    {
        Template = "Powerup VoiceMail Tape",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_VOICEMAIL_TAPE",
        Goal = ("[UNLCK_N_VOICEM]", static () => Data.GameData.UnlockStepsMissing_VoiceMail),
        Tags = [("[VOICEM_N]", static () => VoiceMail_MultiplierBonusGet(false).ToString())],
    };

    public static long VoiceMail_MultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.VoiceMailTape, considerEquippedState) ? Math.Max(GameplayData.PhoneRerollPerformed_Get(), 0) : 0;

    /// <summary>Raises the symbols multiplier by two for each free restock that waits, and brings one at each deadline.</summary>
    private static CatalogueEntry ShoppingCart => new(
        Identifier.ShoppingCart, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_SHOPPING_KART")
    {
        Template = "Powerup Shopping Kart",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_SHOPPING_KART",
        Tags = [("[SHPCRT_N]", static () => ShoppingCart_MultiplierBonusGet(false).ToString())],
    };

    public static long ShoppingCart_MultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.ShoppingCart, considerEquippedState) ? 2 * GameplayData.StoreFreeRestocksGet() : 0;

    public static void ShoppingCart_TriggerAtDeadlineBegin()
    {
        if (!IsEquipped_Quick(Identifier.ShoppingCart))
            return;
        GameplayData.StoreFreeRestocksAdd(1);
        PlayTriggeredAnimation(Identifier.ShoppingCart);
    }

    /// <summary>Raises the patterns multiplier by one for each equipped charm or bone with a modifier, itself included.</summary>
    private static CatalogueEntry TheCollector => new(
        Identifier.TheCollector, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL, "POWERUP_NAME_THE_COLLECTOR")
    {
        Template = "Powerup The Collector",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THE_COLLECTOR",
    };

    public static int TheCollector_MultiplierGet(bool considerEquippedState) => Counts(Identifier.TheCollector, considerEquippedState)
        ? CountOfModified(list_EquippedNormal) + CountOfModified(list_EquippedSkeleton)
        : 0;

    private static int CountOfModified(List<PowerupScript> charms)
    {
        var count = 0;
        foreach (var charm in charms)
            count += GameplayData.Powerup_Modifier_Get(charm.identifier) != Modifier.none ? 1 : 0;
        return count;
    }

    /// <summary>Each charm in the store costs one ticket less.</summary>
    private static CatalogueEntry FideltyCard => new(
        Identifier.FideltyCard, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_FIDELTY_CARD")
    {
        Template = "Powerup Fidelty Card",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FIDELTY_CARD",
        OnEquip = PFunc_OnEquip_FideltyCard,
        OnUnequip = PFunc_OnUnequip_FideltyCard,
    };

    public static int FideltyCard_DiscountGet(bool considerEquippedState) => Counts(Identifier.FideltyCard, considerEquippedState) ? 1 : 0;

    private static void PFunc_OnEquip_FideltyCard(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        StoreCapsuleScript.RefreshCostTextAll();
    }

    private static void PFunc_OnUnequip_FideltyCard(PowerupScript powerup) => StoreCapsuleScript.RefreshCostTextAll();

    /// <summary>A paid deadline brings the player's tickets once more, divided by the number of deadlines paid so far.</summary>
    private static CatalogueEntry ThriskPot => new(
        Identifier.ThriskPot, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP, "POWERUP_NAME_THRISKPOT")
    {
        Template = "Powerup ThriskPot",
        Tags = [("[THRISKPOT_BNS]", static () => ThriskPotTicketsBonus(false, rewardTime: false).ToString())],
        Hears = [Hook.DeadlineBonus(Trigger_ThriskPot)],
    };

    public static long ThriskPotTicketsBonus(bool considerEquippedState, bool rewardTime)
    {
        if (!Counts(Identifier.ThriskPot, considerEquippedState))
            return 0;
        // When the reward is paid, its deadline counts already.
        var deadlines = GameplayData.DebtIndexGet() + (rewardTime ? 0 : 1);
        return deadlines.IsZero ? 0 : (long)(GameplayData.ThriskTicketsGet() / deadlines);
    }

    private static void Trigger_ThriskPot()
    {
        if (ThriskPotTicketsBonus(considerEquippedState: false, rewardTime: true) > 0)
            PlayTriggeredAnimation(Identifier.ThriskPot);
    }

    /// <summary>A spin with patterns of both thrisks and bells brings three free restocks.</summary>
    private static CatalogueEntry ThriskBell => new(
        Identifier.ThriskBell, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_THRISKBELL")
    {
        Template = "Powerup Thrisk Bell",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THRISKBELL",
        Hears = [Hook.PatternsScored(Trigger_ThriskBell)],
    };

    private static void Trigger_ThriskBell()
    {
        if (SlotMachineScript.GetPatternsCount_BySymbol(SymbolScript.Kind.thrisk) == 0
            || SlotMachineScript.GetPatternsCount_BySymbol(SymbolScript.Kind.bell) == 0)
            return;
        PlayTriggeredAnimation(Identifier.ThriskBell);
        GameplayData.StoreFreeRestocksAdd(3);
    }

    /// <summary>Three free restocks.</summary>
    private static CatalogueEntry CrowBar => new(
        Identifier.CrowBar, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_CROWBAR")
    {
        Template = "Powerup CrowBar",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CROWBAR",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_CrowBar,
    };

    private static void PFunc_OnEquip_CrowBar(PowerupScript powerup) => GameplayData.StoreFreeRestocksAdd(3);

    /// <summary>The table holds one more charm for the rest of the run.</summary>
    private static CatalogueEntry CardboardHouse => new(
        Identifier.CardboardHouse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CARDBOARD_HOUSE")
    {
        Template = "Powerup Cardboard House",
        UnlockMissionKey = "POWERUP_UNLOCK_CARDBOARD_HOUSE",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_ONCE,
        OnEquip = PFunc_OnEquip_CardboardHouse,
    };

    private static void PFunc_OnEquip_CardboardHouse(PowerupScript powerup)
    {
        GameplayData.MaxEquippablePowerupsAdd(1);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>One more round until the deadline.</summary>
    private static CatalogueEntry MusicTape => new(
        Identifier.MusicTape, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_HIGH, "POWERUP_NAME_MUSIC_TAPE")
    {
        Template = "Powerup Music Tape",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_MUSIC_TAPE",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_MusicTape,
    };

    private static void PFunc_OnEquip_MusicTape(PowerupScript powerup)
    {
        GameplayData.DeadlineRoundsIncrement_Manual(1);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Each time it rings there is one more round until the deadline. The fifth time within one deadline is its last.</summary>
    private static CatalogueEntry WeirdClock => new(
        Identifier.WeirdClock, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_HIGH, "POWERUP_NAME_BACKWARDS_CLOCK")
    {
        Template = "Powerup Weird Clock",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_BACKWARDS_CLOCK",
        Hears = [Hook.RedButton(WeirdClock_RedButtonCallback_OnPress, charges: 12, Timing.noTiming), Hook.ButtonFired(WeirdClockThrowAwayCheck)],
    };

    public static bool WeirdClockActivationsLimitReached() => GameplayData.Powerup_WeirdClock_DeadlineUses >= WeirdClockUses;

    public static void WeirdClockDeadlineReset() => GameplayData.Powerup_WeirdClock_DeadlineUses = 0;

    private static void WeirdClock_RedButtonCallback_OnPress(PowerupScript powerup)
    {
        GameplayData.DeadlineRoundsIncrement_Manual(1);
        PlayTriggeredAnimation(powerup);
        GameplayData.Powerup_WeirdClock_DeadlineUses++;
    }

    private static void WeirdClockThrowAwayCheck()
    {
        if (WeirdClockActivationsLimitReached())
            ThrowAway(Identifier.WeirdClock, isInitializationCall: false);
    }

    /// <summary>Each round, every charm on the table brings one more ticket when thrown away.</summary>
    private static CatalogueEntry ThrisksLandPatch => new(
        Identifier.ThrisksLandPatch, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_THRISK_LAND_PATCH")
    {
        Template = "Powerup Thrisks Land Patch",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LAND_PATCH",
        Goal = ("[UNLCK_N_THRISK_FIELD]", static () => Data.GameData.UnlockStepsMissing_ThrisksLandPatch),
        Hears = [Hook.RoundEnds(FieldOfThrisks_Trigger)],
    };

    private static void FieldOfThrisks_Trigger()
    {
        foreach (var charm in list_EquippedNormal)
            GameplayData.Powerup_ResellBonus_Set(charm.identifier, GameplayData.Powerup_ResellBonus_Get(charm.identifier) + 1);
        PlayTriggeredAnimation(Identifier.ThrisksLandPatch);
    }

    /// <summary>Each restock gives one charge back to a charm of the red button.</summary>
    private static CatalogueEntry ElectricityCounter => new(
        Identifier.ElectricityCounter, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_NORMAL_HIGH,
        "POWERUP_NAME_ELECTRICITY_METER")
    {
        Template = "Powerup Electricity Meter",
        UnlockMissionKey = "POWERUP_UNLOCK_ELECTRICITY_METER",
        Goal = ("[UNLCK_N_ELECTR_CNTR]", static () => Data.GameData.UnlockStepsMissing_ElectricityCounter),
    };

    public static void ElectrcityCounter_TryRecharge()
    {
        if (IsEquipped_Quick(Identifier.ElectricityCounter) && RedButtonScript.RestoreChargeOfAny(R.Rng_SymbolsMod))
            PlayTriggeredAnimation(Identifier.ElectricityCounter);
    }

    /// <summary>From the second spin in a row that pays nothing, each one gives every charm of the red button a charge back.</summary>
    private static CatalogueEntry PotatoPower => new(
        Identifier.PotatoPower, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_POTATO_BATTERY")
    {
        Template = "Powerup Potato Power",
        UnlockMissionKey = "POWERUP_UNLOCK_POTATO_BATTERY",
        Hears = [Hook.SpinCounted(Trigger_PotatoPower)],
    };

    private static void Trigger_PotatoPower()
    {
        if (GameplayData.SpinsWithoutReward_Get() < POTATO_POWERUP_THRESHOLD)
            return;
        PlayTriggeredAnimation(Identifier.PotatoPower);
        RedButtonScript.RestoreCharges(1);
    }
}
