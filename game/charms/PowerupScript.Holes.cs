namespace Quarnvale;

/// <remarks>The three holes: each keeps the last thing that fell into it, and gives it back when thrown away.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Known to its <see cref="onThrowAway"/>: a hole in a drawer gives nothing back.</summary>
    private bool wasThrownFromDrawer;

    /// <summary>Keeps the last charm that worked when it was bought, and makes it work once more.</summary>
    private static CatalogueEntry Hole_Circle => new(
        Identifier.Hole_Circle, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOLE_CIRCLE")
    {
        Template = "Powerup Hole Circle",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CIRLCE",
        Goal = ("[UNLCK_N_ABYSSU]", static () => Data.GameData.UnlockStepsMissing_Abyssu),
        OnThrowAway = PFunc_OnThrowAway_HoleCircle,
    };

    public static void HoleCircle_RecordCharmTry(Identifier identifier)
    {
        if (!IsEquipped_Quick(Identifier.Hole_Circle))
            return;
        GameplayData.PowerupHoleCircle_CharmSet(identifier);
        PlayTriggeredAnimation(Identifier.Hole_Circle);
    }

    private static void PFunc_OnThrowAway_HoleCircle(PowerupScript powerup)
    {
        if (powerup.wasThrownFromDrawer)
            return;
        var kept = GameplayData.PowerupHoleCircle_CharmGet();
        GameplayData.PowerupHoleCircle_CharmSet(Identifier.undefined);
        GiveBack(kept);
    }

    /// <summary>Keeps the last charm that was thrown off the table, and puts it back there, even if there is no room.</summary>
    private static CatalogueEntry Hole_Romboid => new(
        Identifier.Hole_Romboid, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_HOLE_ROMBOID")
    {
        Template = "Powerup Hole Romboid",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_ROMBOID",
        Goal = ("[UNLCK_N_VORAGO]", static () => Data.GameData.UnlockStepsMissing_Vorago),
        OnThrowAway = PFunc_OnThrowAway_HoleRomboid,
    };

    public static void HoleRomboid_RecordCharmTry(Identifier identifier)
    {
        if (!IsEquipped_Quick(Identifier.Hole_Romboid))
            return;
        GameplayData.PowerupHoleRomboid_CharmSet(identifier);
        PlayTriggeredAnimation(Identifier.Hole_Romboid);
    }

    private static void PFunc_OnThrowAway_HoleRomboid(PowerupScript powerup)
    {
        if (powerup.wasThrownFromDrawer)
            return;
        var kept = GameplayData.PowerupHoleRomboid_CharmGet();
        GameplayData.PowerupHoleRomboid_CharmSet(Identifier.undefined);
        GiveBack(kept);
        if (kept == Identifier.WeirdClock)
            WeirdClockDeadlineReset();
    }

    /// <summary>Keeps the last favour that the player took from the telephone, and grants it once more.</summary>
    private static CatalogueEntry Hole_Cross => new(
        Identifier.Hole_Cross, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_HIGH_HIGH, "POWERUP_NAME_HOLE_CROSS")
    {
        Template = "Powerup Hole Cross",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CROSS",
        Goal = ("[UNLCK_N_BARATHRUM]", static () => Data.GameData.UnlockStepsMissing__Barathrum),
        OnThrowAway = PFunc_OnThrowAway_HoleCross,
    };

    public static void HoleCross_RecordAbilityTry(AbilityScript.Identifier identifier)
    {
        if (!IsEquipped_Quick(Identifier.Hole_Cross))
            return;
        GameplayData.PowerupHoleCross_AbilitySet(identifier);
        PlayTriggeredAnimation(Identifier.Hole_Cross);
    }

    private static void PFunc_OnThrowAway_HoleCross(PowerupScript powerup)
    {
        if (powerup.wasThrownFromDrawer)
            return;
        var kept = GameplayData.PowerupHoleCross_AbilityGet();
        GameplayData.PowerupHoleCross_AbilitySet(AbilityScript.Identifier.undefined);
        if (kept is AbilityScript.Identifier.undefined or AbilityScript.Identifier.count)
            return;
        PhoneUiScript.AbilityPick(AbilityScript.AbilityGet(kept));
        RedButtonScript.ButtonVisualsRefresh();
    }

    private static void GiveBack(Identifier kept)
    {
        if (kept is Identifier.undefined or Identifier.count)
            return;
        EquipFlag_IgnoreSpaceCondition();
        Equip(kept, isInitializationCall: false, putInNotBoughtListIfFull: true);
        RedButtonScript.ButtonVisualsRefresh();
    }
}
