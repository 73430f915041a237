namespace Quarnvale;

/// <remarks>Charms that get into the drawers by themselves.</remarks>
public sealed partial class DrawersScript
{
    private const int Tries = 100;

    /// <summary>The last tries take a rare charm as gladly as a common one.</summary>
    private const int TriesWithoutRarity = 11;

    /// <summary>Draws a charm that the store could sell now.</summary>
    public static PowerupScript? PickPowerup(Rng randomInstance)
    {
        var pool = PowerupScript.list_NotBought;
        if (!pool.Exists(CanBePicked))
            return null;
        for (var left = Tries; left > 0; left--)
        {
            PowerupScript charm;
            do
                charm = pool[randomInstance.Range(0, pool.Count)];
            while (!CanBePicked(charm));

            var isSoldOut = charm.maxBuyTimes >= 0 && GameplayData.Powerup_BoughtTimes_Get(charm.identifier) >= charm.maxBuyTimes;
            if (!isSoldOut && (left <= TriesWithoutRarity || !charm.StoreRerollEvaluate()))
                return charm;
        }
        return null;
    }

    /// <summary>Throws away what lies in the drawers and puts as many other charms in.</summary>
    /// <returns>How many.</returns>
    public static int RerollCharmsIntoDrawers()
    {
        if (!IsThere("RerollCharmsIntoDrawer"))
            return 0;
        // Unlocks save: a program that ended in between would have thrown away for nothing.
        using var wholeExchange = Data.HoldSaves();
        var count = 0;
        foreach (var charm in PowerupScript.array_InDrawer)
        {
            if (!charm.Exists())
                continue;
            MakeRoom(charm);
            count++;
        }
        for (var i = 0; i < count; i++)
            instance!.PutRandomCharmIntoDrawer(-1);
        return count;
    }

    /// <returns>The drawer that holds another charm now, or -1.</returns>
    public static int RerollARandomCharmInDrawer()
    {
        if (!IsThere(nameof(RerollARandomCharmInDrawer)))
            return -1;
        using var wholeExchange = Data.HoldSaves();
        var start = R.Rng_Drawers.Range(0, MAX_DRAWERS);
        for (var i = 0; i < MAX_DRAWERS; i++)
        {
            var drawer = (start + i) % MAX_DRAWERS;
            if (PowerupScript.GetDrawerPowerup(drawer) is not { } charm || !charm.Exists())
                continue;
            MakeRoom(charm);
            return instance!.PutRandomCharmIntoDrawer(drawer).Exists() ? drawer : -1;
        }
        return -1;
    }

    /// <summary>Into the first free drawer when the index is -1.</summary>
    public PowerupScript? PutRandomCharmIntoDrawer(int desiredDrawerIndex)
    {
        // What was thrown out may have brought others: nobody asked for this charm, so nobody need hear that there is no room.
        if (PowerupScript.FreeDrawer(desiredDrawerIndex) is not { } drawer || PickPowerup(R.Rng_Drawers) is not { } charm)
            return null;
        PowerupScript.PutInDrawer(charm.identifier, isInitializationCall: false, drawer);
        if (!RunModifierScript.MFunc_BrightOutsideDarkInside_IsActive())
            charm.ModifierReEvaluate(canForceNone: true, forceSomeModifier: false);
        return charm;
    }

    private static bool CanBePicked(PowerupScript charm) =>
        charm.Exists() && !charm.isInstantPowerup && !IsOnSale(charm)
        && !StoreCapsuleScript.PowerupIsForbiddenToRestock(charm.identifier, considerDeadlineNumberCondition: false, considerEquipOrDrawerCondition: false);

    private static bool IsOnSale(PowerupScript charm)
    {
        foreach (var offer in StoreCapsuleScript.storePowerups)
            if (offer.Exists() && offer.identifier == charm.identifier)
                return true;
        return false;
    }

    /// <summary>For another charm: nobody sees or hears it go.</summary>
    private static void MakeRoom(PowerupScript charm)
    {
        PowerupScript.SuppressThrowAwaySound();
        PowerupScript.SuppressThrowAwayAnimation();
        Discard(charm);
    }

    /// <summary>The room does it, not the player: no charm reacts.</summary>
    private static void Discard(PowerupScript charm)
    {
        PowerupScript.ThrowAwayCanTriggerEffects_Set(false);
        PowerupScript.ThrowAway(charm.identifier, isInitializationCall: false);
        PowerupScript.ThrowAwayCanTriggerEffects_Set(true);
    }
}
