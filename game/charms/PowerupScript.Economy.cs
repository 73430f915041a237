/*
 * Describes charms that deal in coins, tickets, interest, telephone favours, places on the table
 * and red button charges. Each is a catalogue row that says how its effect is reached: instant
 * charms act in OnEquip, some listen through Hears for a moment of the round, and others are asked
 * through a getter such as StonksInterestBonusGet. The getters leave the test of presence to
 * Counts and give 0 when it fails, so callers can add the result without testing. What must
 * outlast a round, such as the purse's remaining interest, is kept in GameplayData.
 */
namespace Quarnvale;

/// <remarks>Charms of money and room, and those that feed the red button.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Coins worth 30% of the debt.</summary>
    private static CatalogueEntry MoneyBriefCase => new(
        Identifier.MoneyBriefCase, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MONEY_BRIEF_CASE")
    {
        Template = "Powerup Brief Case",
        Tags = [("[DEBT_30%]", static () => (GameplayData.DebtGet() * 30 / 100).ToStringSmart())],
        IsInstant = true,
        OnEquip = PFunc_OnEquip_MoneyBriefCase,
    };

    private static void PFunc_OnEquip_MoneyBriefCase(PowerupScript powerup)
    {
        // Multiplying comes first because 30 / 100 alone is 0 in whole numbers; a debt of 200
        // gives 6000 / 100 = 60 coins. The [DEBT_30%] tag repeats this formula, so text and
        // payment must be changed together.
        GameplayData.CoinsAdd(GameplayData.DebtGet() * 30 / 100, addToStats: true);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Four tickets.</summary>
    private static CatalogueEntry ThriskVoucher => new(
        Identifier.ThriskVoucher, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_THRISK_VOUCHER")
    {
        Template = "Powerup Thrisk Voucher",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_ThriskVoucher,
    };

    private static void PFunc_OnEquip_ThriskVoucher(PowerupScript powerup)
    {
        // The row has no OnUnequip, so nothing here takes the tickets back.
        GameplayData.ThriskTicketsAdd(4, addToStats: true);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Charges every charm of the red button.</summary>
    private static CatalogueEntry CarBattery => new(
        Identifier.CarBattery, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CAR_BATTERY")
    {
        Template = "Powerup Car Battery",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CAR_BATTERY",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_CarBattery,
    };

    private static void PFunc_OnEquip_CarBattery(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        // Clears the used charges altogether, where CrankGenerator gives back just one.
        GameplayData.Powerup_ButtonChargesUsed_ResetAll(triggerRechargeAnimation: true);
    }

    /// <summary>Fills the store with charms of luck. Where there are too few of them, the store offers what it likes.</summary>
    private static CatalogueEntry FortuneCookie => new(
        Identifier.FortuneCookie, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_FORTUNE_COOKIE")
    {
        Template = "Powerup Fortune Cookie",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FORTUNE_COOKIE",
        Goal = ("[UNLCK_N_FORTUNE_COOKIE]", static () => Data.GameData.UnlockStepsMissing_FortuneCookie),
        IsInstant = true,
        OnEquip = PFunc_OnEquip_FortuneCookie,
    };

    private static void PFunc_OnEquip_FortuneCookie(PowerupScript powerup)
    {
        // luckBasedCharms holds the charms whose rows set BringsLuck, gathered in Make. The second
        // argument is the four-slot array that ResetEffectState empties at scene start.
        RestockWith(luckBasedCharms, _fortuneCookiePowerups);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Thrown away, it brings more than others: see <see cref="ResellValueGet"/>.</summary>
    private static CatalogueEntry Sardines => new(
        Identifier.Sardines, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAPEST, "POWERUP_NAME_SARDINES")
    {
        Template = "Powerup Sardines",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SARDINES",
        Goal = ("[UNLCK_N_SARDINES]", static () => Data.GameData.UnlockStepsMissing_Sardines),
    };

    /// <summary>Raises the interest rate.</summary>
    private static CatalogueEntry Stonks => new(
        Identifier.Stonks, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_STONKS")
    {
        Template = "Powerup Stonks",
    };

    /// <summary>
    /// considerEquippedState goes to Counts unchanged, as in the other getters here.
    /// </summary>
    public static float StonksInterestBonusGet(bool considerEquippedState) => Counts(Identifier.Stonks, considerEquippedState) ? 5 : 0;

    /// <summary>Raises the interest rate, by less after each payment; then it leaves.</summary>
    private static CatalogueEntry GrandmasPurse => new(
        Identifier.GrandmasPurse, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_GRANDMA_PURSE")
    {
        Template = "Powerup Grandma's Purse",
        Hears = [Hook.AfterInterest(PFunc_GrandmasPurse_OnInterestPost)],
        Renew = GameplayData.Powerup_GrandmasPurse_ExtraInterestReset,
    };

    /// <summary>
    /// The amount is read from the run and not fixed, because PFunc_GrandmasPurse_OnInterestPost
    /// lowers it after each payment.
    /// </summary>
    public static int GrandmasPurse_ExtraInterestGet(bool considerEquippedState) =>
        Counts(Identifier.GrandmasPurse, considerEquippedState) ? GameplayData.Powerup_GrandmasPurse_ExtraInterestGet() : 0;

    private static void PFunc_GrandmasPurse_OnInterestPost()
    {
        // Comes first, because the last payment throws the purse away below.
        PlayPowerDownAnimation(Identifier.GrandmasPurse);
        // With 7 left, three payments bring it to 4, 1 and -2, and on the third the purse leaves.
        // Steps of 3 can pass over 0, so the test below is for 0 or less.
        GameplayData.Powerup_GrandmasPurse_ExtraInterestAdd(-3);
        if (GameplayData.Powerup_GrandmasPurse_ExtraInterestGet() <= 0)
            ThrowAway(Identifier.GrandmasPurse, isInitializationCall: false);
    }

    /// <summary>Now and then a round ends with a charge for every charm of the red button.</summary>
    private static CatalogueEntry CrankGenerator => new(
        Identifier.CrankGenerator, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CRANK_GENERATOR")
    {
        Template = "Powerup Crank Generator",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRANK_GENERATOR",
        Goal = ("[UNLCK_N_CRANK_GEN]", static () => Data.GameData.UnlockStepsMissing__CrankGenerator),
        Hears = [Hook.RoundEnds(Trigger_CrankGenerator)],
    };

    private static void Trigger_CrankGenerator()
    {
        // A chance of 0.4. The count of misses is passed by ref and kept in the run, so misses
        // carry over from one round to the next and mostFailures can cap them at two.
        if (!Fires(Identifier.CrankGenerator, ref GameplayData.Instance!._rndActivationFailsafe_CrankGenerator, 0.4f, mostFailures: 2))
            return;
        PlayTriggeredAnimation(Identifier.CrankGenerator);
        RedButtonScript.RestoreCharges(1);
    }

    /// <summary>After each spin, every charm that the red button could fire gives a charge to one that waits, and keeps its own.</summary>
    private static CatalogueEntry SuperCapacitor => new(
        Identifier.SuperCapacitor, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_NORMAL_HIGH, "POWERUP_NAME_SUPER_CAPACITOR")
    {
        Template = "Powerup Super Capacitor",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_SUPER_CAPACITOR",
        Goal = ("[UNLCK_N_SCAPACITOR]", static () => Data.GameData.UnlockStepsMissing__SuperCapacitor),
        Hears = [Hook.PatternsScored(Trigger_SuperCapacitor)],
    };

    private static void Trigger_SuperCapacitor()
    {
        // Counted once before the loop, so a charm charged here doesn't add a gift of its own in
        // the same spin.
        var ready = RedButtonScript.TriggersAvailableGetCount();
        // There is no giver in the first case and no receiver in the second. With nothing
        // registered, ready is 0 and the list isn't read at all, since || stops there.
        if (ready == 0 || ready == RedButtonScript.RegisteredPowerupsGet()!.Count)
            return;
        var hasCharged = false;
        // One try for each ready charm: with five registered and three ready, three charges are
        // offered to the two that wait. The random generator is the one kept for this charm.
        for (var charge = 0; charge < ready; charge++)
            hasCharged = RedButtonScript.RestoreChargeOfAny(R.Rng_Powerup(Identifier.SuperCapacitor)!);
        if (hasCharged)
            PlayTriggeredAnimation(Identifier.SuperCapacitor);
    }

    /// <summary>The telephone's favours count once more, for a place on the table.</summary>
    private static CatalogueEntry Megaphone => new(
        Identifier.Megaphone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY_ULTRA, PRICE_REALLY_HIGH, "POWERUP_NAME_MEGAPHONE")
    {
        Template = "Powerup Megaphone",
    };

    /// <summary>
    /// The cost is a positive 1, to be taken off the places. It rests on the same Counts test as
    /// the bonus below, so cost and gain come and go together.
    /// </summary>
    public static int Megaphone_SpaceMalusGet(bool considerEquippedState) => Counts(Identifier.Megaphone, considerEquippedState) ? 1 : 0;

    public static int Megaphone_PickMultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.Megaphone, considerEquippedState) ? 1 : 0;

    /// <summary>The telephone offers one favour more.</summary>
    private static CatalogueEntry DearDiary => new(
        Identifier.DearDiary, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_DIARY")
    {
        Template = "Powerup Dear Diary",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_DIARY",
        OnEquip = static _ => GameplayData.PhoneAbilitiesNumber_SetToMAX(),
        OnUnequip = static _ => GameplayData.PhoneAbilitiesNumber_SetToDefault(),
    };

    /// <summary>The red button fires every charm once more, for a place on the table.</summary>
    private static CatalogueEntry Button2X => new(
        Identifier.Button2X, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_NORMAL_HIGH, "POWERUP_NAME_2XBUTTON")
    {
        Template = "Powerup 2xButton",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_2XBUTTON",
    };

    /// <summary>
    /// Like the Megaphone's cost, a positive number under the same test as its bonus.
    /// </summary>
    public static int Button2x_SpaceMalusGet(bool considerEquippedState) => Counts(Identifier.Button2X, considerEquippedState) ? 1 : 0;

    /// <summary>
    /// An addend and not a factor: a multiplier of 1 becomes 2, and 0 changes nothing.
    /// </summary>
    public static int Button2X_ActivationsMultiplierBonusGet(bool considerEquippedState) =>
        Counts(Identifier.Button2X, considerEquippedState) ? 1 : 0;

    /// <summary>Two more places on the table.</summary>
    private static CatalogueEntry HouseContract => new(
        Identifier.HouseContract, Archetype.generic, STORE_REROLL_CHANCE_UNCOMMON, PRICE_CHEAP, "POWERUP_NAME_HOUSE_CONTRACT")
    {
        Template = "Powerup House Contract",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_HOUSE_CONTRACT",
        OnEquip = PFunc_OnEquip_HouseContract,
    };

    /// <summary>
    /// Worked out whenever it is asked for, so the places go with the charm and no OnUnequip has to
    /// take them back.
    /// </summary>
    public static int HouseContractBonusGet(bool considerEquippedState) => Counts(Identifier.HouseContract, considerEquippedState) ? 2 : 0;

    /// <summary>
    /// The two places don't come from here but from HouseContractBonusGet; equipping plays the
    /// animation and unlocks CardboardHouse.
    /// </summary>
    private static void PFunc_OnEquip_HouseContract(PowerupScript powerup)
    {
        PlayTriggeredAnimation(powerup);
        Unlock(Identifier.CardboardHouse);
    }

    // This charm is never made; see IsMade.

    public static void WolfTrigger(bool considerEquippedState, PowerupScript powerup) { }
}
