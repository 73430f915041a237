/*
 * Pairs the rows of the evil caller's generic offers with the methods that run when one is picked.
 * Each row hands its AFunc_OnPick method to the entry, and each such method receives the picked
 * ability, though just one of them reads it. The effects act at once on the store, the coins and
 * the tickets. Random choices here use R.Rng_Abilities, so the number and order of draws belong to
 * what a seed produces.
 */
namespace Quarnvale;

/// <remarks>What the evil caller gives, and takes.</remarks>
public sealed partial class AbilityScript
{
    private const int CharmsMadeFree = 2;

    /// <summary>Tickets off one place of the store: nothing costs that much.</summary>
    private const long WholePrice = 9999;

    /// <summary>
    /// Scratch list, kept to avoid a new one at each pick. Its content means nothing between picks;
    /// the method that uses it clears it first.
    /// </summary>
    private static readonly List<PowerupScript> _2fiTk0_StorePowerups = [];

    private static CatalogueEntry EvilGeneric_ShinyObjects => new(
        Identifier.evilGeneric_ShinyObjects, Category.evil, Rarity.ultraRare, "EVIL_SHINY_OBJECTS", AFunc_OnPick_EvilGeneric_ShinyObjects)
    {
        SpriteName = "SpriteAbility_EvilGeneric_ShinyObjects",
    };

    private static CatalogueEntry EvilGeneric_DoubleThrisksButMoney0 => new(
        Identifier.evilGeneric_DoubleThrisksButMoney0, Category.evil, Rarity.common, "EVIL_DOUBLE_THRISKS_BUT_MONEY_0",
        AFunc_OnPick_EvilGeneric_DoubleThrisksButMoney0)
    {
        SpriteName = "SpriteAbility_EvilGeneric_DoubleThrisksButMoney0",
    };

    private static CatalogueEntry EvilGeneric_2FreeItemsTicketsZero => new(
        Identifier.evilGeneric_2FreeItemsTicketsZero, Category.evil, Rarity.common, "EVIL_2_FREE_ITEMS_TICKETS_ZERO",
        AFunc_OnPick_EvilGeneric_2FreeItemsTicketsZero)
    {
        SpriteName = "SpriteAbility_EvilGeneric_2FreeItemsTicketsZero",
    };

    private static CatalogueEntry EvilGeneric_TakeOtherAbilitiesButDeviousMod => new(
        Identifier.evilGeneric_TakeOtherAbilitiesButDeviousMod, Category.evil, Rarity.ultraRare, "EVIL_OTHER_ABILITIES_NO_CHARMS",
        AFunc_OnPick_EvilGeneric_TakeOtherAbilitiesThenDeviousMod)
    {
        SpriteName = "SpriteAbility_EvilGeneric_OtherAbilitiesThenDeviousMod",
    };

    private static CatalogueEntry EvilGeneric_DoubleCoinsTicketsZero => new(
        Identifier.evilGeneric_DoubleCoinsTicketsZero, Category.evil, Rarity.common, "EVIL_DOUBLE_COINS_TICKETS_ZERO",
        AFunc_OnPick_EvilGeneric_DoubleCoinsTicketsZero)
    {
        SpriteName = "SpriteAbility_EvilGeneric_DoubleCoinsTicketsZero",
    };

    private static void AFunc_OnPick_EvilGeneric_ShinyObjects(AbilityScript ability)
    {
        // Fills gaps only: a charm that has a modifier keeps it, and instant charms are passed
        // over.
        foreach (var charm in StoreCapsuleScript.storePowerups)
            if (charm.Exists() && !charm.isInstantPowerup && !HasModifier(charm))
                GiveRandomModifier(charm);
        // The price of the offer, applied to a charm the player already owns; the store's texts
        // are redrawn last.
        ApplyDeviousModifierToRandomCharmOnTable();
        StoreCapsuleScript.RefreshCostTextAll();
    }

    private static void AFunc_OnPick_EvilGeneric_DoubleThrisksButMoney0(AbilityScript ability)
    {
        // Adding the present amount doubles it: 7 tickets become 14. The coins are then set to 0,
        // whatever they were.
        GameplayData.ThriskTicketsAdd(GameplayData.ThriskTicketsGet(), addToStats: true);
        GameplayData.CoinsSet(0);
    }

    /// <summary>Charms with a price go first; those that are free already only fill up.</summary>
    private static void AFunc_OnPick_EvilGeneric_2FreeItemsTicketsZero(AbilityScript ability)
    {
        var onSale = StoreCapsuleScript.storePowerups;
        var toFree = _2fiTk0_StorePowerups;
        toFree.Clear();
        // By index, because HasPrice looks the capsule up by its place. Prices are read before
        // MakeFree changes any of them.
        for (var slot = 0; slot < onSale.Length; slot++)
            if (onSale[slot] is { } charm && charm.Exists() && HasPrice(slot))
                toFree.Add(charm);
        // With fewer than two priced charms the others on sale join the draw; Contains keeps one
        // already listed from going in twice.
        if (toFree.Count < CharmsMadeFree)
            foreach (var charm in onSale)
                if (charm.Exists() && !toFree.Contains(charm))
                    toFree.Add(charm);
        // Drawn without putting back, so two different entries are made free. With one charm on
        // sale the loop ends after it, with none it does nothing.
        for (var i = 0; i < CharmsMadeFree && toFree.Count > 0; i++)
        {
            var chosen = R.Rng_Abilities.Range(0, toFree.Count);
            MakeFree(toFree[chosen]);
            toFree.RemoveAt(chosen);
        }
        GameplayData.ThriskTicketsSet(0);
    }

    /// <summary>All that lies beside it on the phone's screen.</summary>
    private static void AFunc_OnPick_EvilGeneric_TakeOtherAbilitiesThenDeviousMod(AbilityScript ability)
    {
        // Without a run nothing happens at all, not even the devious modifier.
        if (GameplayData.Instance is not { } run)
            return;
        var cards = PhoneAbilityUiScript.allAbilities;
        // The two lists run in parallel: place i on the screen shows ability i. Both counts are
        // checked anew in each pass, so a list that shrinks during Pick isn't read past its end.
        for (var i = 0; i < run._phone_AbilitiesToPick.Count && i < cards.Count; i++)
            if (run._phone_AbilitiesToPick[i] != ability.identifier && cards[i].GameObject.ActiveInHierarchy)
                Pick(run._phone_AbilitiesToPick[i]);
        // After the other abilities, so it acts on the table as they left it.
        ApplyDeviousModifierToRandomCharmOnTable();
    }

    private static void AFunc_OnPick_EvilGeneric_DoubleCoinsTicketsZero(AbilityScript ability)
    {
        // 50 coins become 100; the tickets are lost in exchange.
        GameplayData.CoinsAdd(GameplayData.CoinsGet(), addToStats: true);
        GameplayData.ThriskTicketsSet(0);
    }

    private static bool HasPrice(int slot)
    {
        var capsule = StoreCapsuleScript.GetStoreCapsuleById(slot);
        // The capsule must exist before its cost is asked; a place without one counts as having no
        // price.
        return capsule.Exists() && capsule.GetCapsuleCost() > 0;
    }

    /// <summary>
    /// Shared with the holy offers. The discount is looked up by the charm's identifier, not its
    /// place, and the store's text is refreshed in the same call.
    /// </summary>
    private static void MakeFree(PowerupScript charm) =>
        GameplayData.StoreTemporaryDiscountPerSlotSet_PerPowerup(charm.identifier, WholePrice, refreshStoreText: true);
}
