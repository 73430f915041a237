/*
 * Builds the list that the browser pages through and sells its offer. Initialize finds the buyable
 * charms, picks the cheapest as the offer, sorts the collection around it and counts the pages;
 * the later steps rely on the earlier ones. PowerupState_Get derives a charm's state from these
 * lists each time it is asked, so a purchase or a read mail shows without further bookkeeping.
 * Moving a listed charm leaves the number of charms, and with it pagesCount, unchanged.
 */
namespace Quarnvale;

/// <remarks>Which charms the browser shows, in which order, and which one of them is for sale.</remarks>
public sealed partial class TerminalScript
{
    /// <summary>In the order of the browser.</summary>
    public List<PowerupScript> allPowerups = [];

    /// <summary>Locked charms that have a price, the cheapest first.</summary>
    public List<PowerupScript.Identifier> buyablePowerups = [];

    /// <summary>The one that this run offers, if any.</summary>
    public PowerupScript? offeredPowerup;

    /// <summary>Since this room stands. They keep their star until then.</summary>
    public List<PowerupScript> justUnlockedPowerups = [];

    /// <summary>Once, when all charms exist.</summary>
    public static void Initialize()
    {
        if (!instance.Exists())
            return;
        instance.FindBuyables();
        instance.SortCollection();
        // Rounds up: 20 charms on 8 nodes give 27 / 8 = 3 pages, 16 give 23 / 8 = 2.
        instance.pagesCount = (instance.allPowerups.Count + instance.navigationButtons_PowerupNodes.Length - 1) / instance.navigationButtons_PowerupNodes.Length;
    }

    /// <summary>
    /// The order of the questions matters: the offer is in buyablePowerups too, so it must be
    /// recognised before outOfStock is considered.
    /// </summary>
    public TerminalPowerupState PowerupState_Get(PowerupScript? powerup) =>
        powerup is null ? TerminalPowerupState.undefined
        : PowerupScript.IsUnlocked(powerup.identifier) ? justUnlockedPowerups.Contains(powerup) ? TerminalPowerupState.justUnlocked : TerminalPowerupState.owned
        : powerup == offeredPowerup ? TerminalPowerupState.offered
        : IsPowerupBuyable(powerup.identifier) ? TerminalPowerupState.outOfStock
        : TerminalPowerupState.locked;

    public bool IsPowerupBuyable(PowerupScript.Identifier powerupIdentifier) => buyablePowerups.Contains(powerupIdentifier);

    private void FindBuyables()
    {
        buyablePowerups.Clear();
        foreach (var identifier in Data.GameData.inst!.LockedPowerups_GetList())
            if (PowerupScript.GetPowerup_Quick(identifier) is { } powerup && powerup.UnlockPriceGet() > 0)
                buyablePowerups.Add(identifier);
        // After each round of i the cheapest of the rest stands at i: prices 5, 3, 4 become 3, 5,
        // 4 and then 3, 4, 5.
        for (var i = 0; i < buyablePowerups.Count; i++)
            for (var j = i + 1; j < buyablePowerups.Count; j++)
                if (PriceOf(buyablePowerups[j]) < PriceOf(buyablePowerups[i]))
                    (buyablePowerups[i], buyablePowerups[j]) = (buyablePowerups[j], buyablePowerups[i]);
        offeredPowerup = buyablePowerups.Count > 0 && !GameplayData.AlreadyBoughtPowerupAtTerminalGet()
            ? PowerupScript.GetPowerup_Quick(buyablePowerups[0])
            : null;

        // An identifier is only listed after the lookup above has found its charm, hence no check
        // for null.
        static BigInteger PriceOf(PowerupScript.Identifier identifier) => PowerupScript.GetPowerup_Quick(identifier)!.UnlockPriceGet();
    }

    /// <summary>The offer, what must be earned, what is owned, the bones, and last what may be offered some day.</summary>
    private void SortCollection()
    {
        allPowerups.Clear();
        for (var identifier = (PowerupScript.Identifier)0; identifier < PowerupScript.Identifier.count; identifier++)
            if (PowerupScript.GetPowerup_Quick(identifier) is { } powerup)
                allPowerups.Add(powerup);
        if (offeredPowerup is not null)
            Move(offeredPowerup, 0);
        var locked = Data.GameData.inst!.LockedPowerups_GetList();
        // Backwards, because each one is put in the same place: C, B, A inserted in turn stand as
        // A, B, C.
        for (var i = locked.Count - 1; i >= 0; i--)
            if (PowerupScript.GetPowerup_Quick(locked[i]) is { } powerup && !IsPowerupBuyable(locked[i]))
                Move(powerup, FirstPlace);
        for (var bone = PowerupScript.Identifier.Skeleton_Arm1; bone <= PowerupScript.Identifier.Skeleton_Head; bone++)
            if (PowerupScript.GetPowerup_Quick(bone) is { } powerup)
                Move(powerup, allPowerups.Count - 1);
        foreach (var identifier in buyablePowerups)
            if (PowerupScript.GetPowerup_Quick(identifier) is { } powerup && powerup != offeredPowerup)
                Move(powerup, allPowerups.Count - 1);
    }

    /// <summary>The first after the offer.</summary>
    private int FirstPlace => HasOffer ? 1 : 0;

    /// <summary>
    /// The place counts in the list without the charm: of 10 charms, Count - 1 is 9, the end of the
    /// remaining 9.
    /// </summary>
    private void Move(PowerupScript powerup, int place)
    {
        allPowerups.Remove(powerup);
        allPowerups.Insert(place, powerup);
    }

    private void BuyOffer()
    {
        var powerup = offeredPowerup!;
        Controls.VibrationSet_PreferMax(player, 0.5f);
        var price = powerup.UnlockPriceGet();
        if (price < 0)
        {
            Log.Warning($"Cost was negative while trying to unlock powerup by buying. Powerup: {powerup.identifier}");
            price = 0;
        }
        if (GameplayData.CoinsGet() < price)
        {
            // Nothing has been changed yet, so the offer stands and can be tried again.
            Refusal.Show();
            return;
        }
        GameplayData.AlreadyBoughtPowerupAtTerminalSet();
        buyablePowerups.Remove(powerup.identifier);
        offeredPowerup = null;
        GameplayData.CoinsAdd(-price, false);
        PowerupScript.Unlock(powerup.identifier);
        Sound.Play("SoundTerminalPowerupBought");
        // Forces a refresh in the next frame, for the bought charm may still be the chosen one
        // while its state has changed.
        NavigationReset();
    }
}
