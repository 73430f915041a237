using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>
/// Filling the capsules: with what is predetermined, with charms that come back from the dead, once with the next of a chain of charms
/// that go well together, and else with a draw from everything that nobody has bought.
/// </remarks>
public sealed partial class StoreCapsuleScript
{
    private const int Tries = 100;

    /// <summary>The last tries take a rare charm as gladly as a common one.</summary>
    private const int TriesWithoutRarity = 11;

    /// <summary>Replaces everything on sale. Discounts end with it.</summary>
    /// <param name="predeterminedPowerups">By door, perhaps fewer; a copy, since the doors are emptied first.</param>
    public static void Restock(
        bool isFirstRestockOfDeadline,
        bool refreshPlacement,
        PowerupScript?[]? predeterminedPowerups,
        bool isLoadingFromFile,
        bool saveAfterRestock)
    {
        if (Array.Exists(storePowerups, static charm => charm.Exists() && charm.identifier == Charm.Jimbo))
            GameplayData.Powerup_Jimbo_ReshuffleAndReset();
        Array.Clear(storePowerups);

        // Whatever the card: who opens the game again finds what was on sale, and nothing that was bought.
        if (isLoadingFromFile && predeterminedPowerups is not null)
        {
            for (var door = 0; door < storePowerups.Length && IsDoorOpen(door); door++)
                storePowerups[door] = predeterminedPowerups[door];
        }
        else if (RunModifierScript.MFunc_StuckInRoutine_IsActive())
        {
            FillWithRoutine();
        }
        else
        {
            Fill(predeterminedPowerups ?? [], isFirstRestockOfDeadline && IsFirstDeadline);
            RollModifiers(isFirstRestockOfDeadline && IsFirstDeadline);
            SortByPrice();
        }

        RefreshCostTextAll();
        foreach (var capsule in list)
            capsule.bounceScript!.SetBounceScale(BOUNCE_SCALE);
        if (refreshPlacement)
            PowerupScript.RefreshPlacementAll();
        GameplayData.StoreLuckReset();
        if (!isLoadingFromFile)
        {
            GameplayData.StoreTemporaryDiscountReset(refreshStoreText: true);
            GameplayData.StoreTemporaryDiscountPerSlotResetAll(refreshStoreText: true);
        }
        if (saveAfterRestock)
            RestockSave();
    }

    /// <summary>Fish, every time, also for whoever hasn't earned it yet: there is nothing else.</summary>
    private static void FillWithRoutine()
    {
        var wasResurrectionShown = false;
        for (var door = 0; door < storePowerups.Length; door++)
        {
            if (door == 0 && PowerupScript.GetPowerup_Quick(Charm.Sardines) is { } fish && !IsOwned(fish) && !PowerupScript.IsBanned(fish.identifier, fish.archetype))
            {
                storePowerups[door] = fish;
                fish.ModifierReEvaluate(canForceNone: false, forceSomeModifier: true);
            }
            else
            {
                storePowerups[door] = Resurrect(ref wasResurrectionShown);
            }
        }
    }

    private static void Fill(PowerupScript?[] predetermined, bool prefersCheap)
    {
        var pool = PowerupScript.list_NotBought;
        if (pool.Count == 0)
        {
            Log.Warning("StoreCapsuleScript: ReassortStore: maxN is 0. There are no powerups to add to the store!");
            return;
        }
        // Nothing in here changes it, and without any the draws would never end.
        var isAnyPermitted = pool.Exists(static charm => !PowerupIsForbiddenToRestock(charm.identifier, true, false));
        var (wasChainOffered, wasResurrectionShown) = (false, false);
        for (var door = 0; door < Math.Min(pool.Count, storePowerups.Length); door++)
        {
            if (!IsDoorOpen(door))
                continue;
            if (door < predetermined.Length && predetermined[door].Exists())
            {
                storePowerups[door] = predetermined[door];
                continue;
            }
            for (var left = Tries; left > 0 && storePowerups[door] is null && (isAnyPermitted || IsAnyToResurrect()); left--)
            {
                var offersChain = !wasChainOffered && chainIndex_Array >= 0;
                wasChainOffered |= offersChain;
                var isFromChain = offersChain;
                var charm = DrawPermitted(ref isFromChain, ref wasResurrectionShown, out var isResurrected);
                if (offersChain)
                    PowerupChain_Next();
                // What came back from the dead is no longer in the queue: refused, it would be gone for good.
                var considersRarity = left > TriesWithoutRarity && !isFromChain && !isResurrected;
                if (Array.IndexOf(predetermined, charm) < 0 && IsTaken(charm, considersRarity, prefersCheap && !isResurrected))
                    storePowerups[door] = charm;
            }
        }
    }

    private static PowerupScript DrawPermitted(ref bool isFromChain, ref bool wasResurrectionShown, out bool isResurrected)
    {
        while (true)
        {
            var charm = Resurrect(ref wasResurrectionShown);
            isResurrected = charm is not null;
            charm ??= isFromChain ? ChainOffer() : null;
            if (charm is null)
            {
                var pool = PowerupScript.list_NotBought;
                _lastRandomIndex = (_lastRandomIndex + R.Rng_Store.Range(0, pool.Count)) % pool.Count;
                charm = pool[_lastRandomIndex];
                isFromChain = false;
            }
            if (!PowerupIsForbiddenToRestock(charm.identifier, true, false))
                return charm;
        }
    }

    /// <summary>Rolls only as far as nothing speaks against the charm.</summary>
    private static bool IsTaken(PowerupScript charm, bool considersRarity, bool prefersCheap)
    {
        if (Array.IndexOf(storePowerups, charm) >= 0)
            return false;
        if (charm.maxBuyTimes >= 0 && GameplayData.Powerup_BoughtTimes_Get(charm.identifier) >= charm.maxBuyTimes)
            return false;
        if (considersRarity && charm.StoreRerollEvaluate())
            return false;
        return !prefersCheap
            || charm.StartingPriceGet(considerModifier: true, considerRunModifiers: false) <= INITIAL_DEADLINE_LOWPRICE_THRESHOLD
            || !(R.Rng_Store.Value < INITIAL_DEADLINE_LOWPRICE_REROLL_CHANCE);
    }

    private static PowerupScript? ChainOffer()
    {
        var offer = PowerupChain_GetPowerup();
        return PowerupScript.IsNotBought(offer) && !PowerupIsForbiddenToRestock(offer, false, true) ? PowerupScript.GetPowerup_Quick(offer) : null;
    }

    /// <summary>The next charm that comes back from the dead. What the player got again in another way stays with him.</summary>
    private static PowerupScript? Resurrect(ref bool wasShown)
    {
        while (GameplayData.PowerupResurrection_GetNextPowerup(pop: true) is var next and not Charm.undefined)
        {
            if (PowerupScript.GetPowerup_Quick(next) is not { } charm || IsOwned(charm))
                continue;
            if (!wasShown)
                PowerupScript.PlayTriggeredAnimation(Charm._Graft_Resurrection);
            wasShown = true;
            return charm;
        }
        return null;
    }

    private static bool IsAnyToResurrect() =>
        GameplayData.Instance!._powerupResurrection_PowerupsToRestock.Exists(static charm => !PowerupIsForbiddenToRestock(charm, true, true));

    private static void RollModifiers(bool isFirstShelf)
    {
        var isAllModded = GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.allCharmsStoreModded;
        if ((isFirstShelf && !isAllModded) || RunModifierScript.MFunc_HerdMentality_CopyModChance() > 0
            || RunModifierScript.MFunc_BrightOutsideDarkInside_IsActive())
            return;
        foreach (var charm in storePowerups)
            if (charm.Exists())
                charm.ModifierReEvaluate(canForceNone: true, forceSomeModifier: isAllModded);
    }

    /// <summary>Cheap on the left. Charms of one price may change places here, which no sort of the library would do alike.</summary>
    private static void SortByPrice()
    {
        for (var i = 0; i < storePowerups.Length; i++)
            for (var j = i + 1; j < storePowerups.Length; j++)
                if (PriceAt(i) is { } left && PriceAt(j) is { } right && left > right)
                    (storePowerups[i], storePowerups[j]) = (storePowerups[j], storePowerups[i]);

        static long? PriceAt(int door) => storePowerups[door]?.StartingPriceGet(considerModifier: true, considerRunModifiers: true);
    }
}
