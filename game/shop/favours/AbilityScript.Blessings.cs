/*
 * Pairs the rows of the holy caller's generic offers with the methods that run when one is picked.
 * Two raise the run's multipliers, one lowers the charges that button charms need, one works on
 * the store and one adds a pattern repetition. None of the methods reads the ability it receives.
 * HasModifier, GiveRandomModifier and MakeFree are shared with the evil offers.
 */
namespace Quarnvale;

/// <remarks>What the holy caller gives, and asks nothing for.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// Scratch list like that of the evil offer, cleared at the start of each use; kept apart so
    /// that neither disturbs the other.
    /// </summary>
    private static readonly List<PowerupScript> _ModifyAllStoreCharmsMake1Free_StorePowerups = [];

    /// <summary>
    /// The suffix ends in PLUS_3, which is the amount added, but the reply's key ends in PLUS_1 and
    /// is therefore given in full.
    /// </summary>
    private static CatalogueEntry HolyGeneric_MultiplierSymbols_1 => new(
        Identifier.holyGeneric_MultiplierSymbols_1, Category.good, Rarity.common, "HOLY_SYMBOLS_MULTIPLIER_PLUS_3",
        AFunc_OnPick_HolyGeneric_SymbolsMultiplier3)
    {
        SpriteName = "SpriteAbility_HolyGeneric_SymbolsMultiplierPlus1",
        ReplyKey = "ABILITY_REPLY_HOLY_SYMBOLS_MULTIPLIER_PLUS_1",
    };

    private static CatalogueEntry HolyGeneric_MultiplierPatterns_1 => new(
        Identifier.holyGeneric_MultiplierPatterns_1, Category.good, Rarity.common, "HOLY_PATTERNS_MULTIPLIER_PLUS_1",
        AFunc_OnPick_HolyGeneric_PatternsMultiplier1)
    {
        SpriteName = "SpriteAbility_HolyGeneric_PatternsMultiplierPlus1",
    };

    /// <summary>
    /// Two pickups at most; each takes one charge off, so a charm that needs 4 comes down to 2.
    /// </summary>
    private static CatalogueEntry HolyGeneric_ReduceChargesNeeded_ForRedButtonCharms => new(
        Identifier.holyGeneric_ReduceChargesNeeded_ForRedButtonCharms, Category.good, Rarity.rare,
        "HOLY_REDUCE_CHARGES_NEEDED_REDBUTTON_CHARMS", AFunc_OnPick_HolyGeneric_ReduceCharmsChargesNeeded)
    {
        SpriteName = "SpriteAbility_HolyGeneric_ReduceChargesNeededOnRedButtonCharms",
        MaxPickupTimes = 2,
    };

    private static CatalogueEntry HolyGeneric_ModifyStoreCharms_Make1Free => new(
        Identifier.holyGeneric_ModifyStoreCharms_Make1Free, Category.good, Rarity.uncommon, "HOLY_MODIFY_CHARMS_PLUS_1_FREE",
        AFunc_OnPick_HolyGeneric_ModifyAllStoreCharmsMake1Free)
    {
        SpriteName = "SpriteAbility_HolyGeneric_ModifyCharmsPlus1Free",
    };

    /// <summary>
    /// Limited to a single pickup, so this offer raises the repetitions by one at most.
    /// </summary>
    private static CatalogueEntry HolyGeneric_PatternsRepetitionIncrase => new(
        Identifier.holyGeneric_PatternsRepetitionIncrase, Category.good, Rarity.legendary, "HOLY_REPETITIONS_INCREASE_1",
        AFunc_OnPick_HolyGeneric_PatternsRepetitionIncrease)
    {
        SpriteName = "SpriteAbility_HolyGeneric_PatternsRepetitionPlus1",
        MaxPickupTimes = 1,
    };

    private static void AFunc_OnPick_HolyGeneric_SymbolsMultiplier3(AbilityScript ability) => GameplayData.AllSymbolsMultiplierAdd(3);

    private static void AFunc_OnPick_HolyGeneric_PatternsMultiplier1(AbilityScript ability) => GameplayData.AllPatternsMultiplierAdd(1);

    private static void AFunc_OnPick_HolyGeneric_ReduceCharmsChargesNeeded(AbilityScript ability)
    {
        // A copy: the button fills its list anew when a charge changes.
        PowerupScript[] charms = [.. RedButtonScript.RegisteredPowerupsGet() ?? []];
        // The list may be null, which the copy turns into an empty array. Identifiers that stand
        // for no charm are skipped. One charge is the floor: 3 becomes 2, while 1 stays 1.
        foreach (var charm in charms)
            if (charm.identifier is not (PowerupScript.Identifier.undefined or PowerupScript.Identifier.count))
                GameplayData.Powerup_ButtonChargesMax_Set(
                    charm.identifier, Math.Max(1, GameplayData.Powerup_ButtonChargesMax_Get(charm.identifier) - 1),
                    triggerRechargeAnimation: true, refreshButtonVisuals: true);
    }

    private static void AFunc_OnPick_HolyGeneric_ModifyAllStoreCharmsMake1Free(AbilityScript ability)
    {
        var onSale = _ModifyAllStoreCharmsMake1Free_StorePowerups;
        onSale.Clear();
        foreach (var charm in StoreCapsuleScript.storePowerups)
        {
            // An empty place is neither modified nor listed, so it can't be drawn as the free one.
            if (!charm.Exists())
                continue;
            // Listed whether or not it gets a modifier now, so a charm that already had one can
            // also become free.
            onSale.Add(charm);
            if (!HasModifier(charm))
                GiveRandomModifier(charm);
        }
        // With nothing on sale there is no draw, which would otherwise index an empty list. The
        // draw follows the loop, so the modifiers are given out before it.
        if (onSale.Count > 0)
            MakeFree(onSale[R.Rng_Abilities.Range(0, onSale.Count)]);
    }

    private static void AFunc_OnPick_HolyGeneric_PatternsRepetitionIncrease(AbilityScript ability) =>
        GameplayData.AbilityHoly_PatternsRepetitions++;
}
