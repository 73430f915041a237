/*
 * Carries out a purchase at one capsule, from the price check to the save. BuyTry refuses what is
 * empty or too dear, then either restocks for coins through BuyRestock or hands over a charm for
 * tickets, with CountBought and RefillForVip doing the follow-up. Saves are held from the handover
 * until the method returns, so goods, counters and payment belong together. Unlock checks come
 * last because they read counters raised on the way.
 */
using Archetype = Quarnvale.PowerupScript.Archetype;
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>A purchase, step by step.</remarks>
public sealed partial class StoreCapsuleScript
{
    /// <summary>
    /// Added with each restock, free ones included.
    /// </summary>
    private const int LuckOfBellPepper = 2;
    private const int RestocksForThriskBell = 30;
    private const int PeppersForRedCrystal = 2;

    /// <summary>
    /// Empty also answers an id that has no capsule. That case and InventoryFull return without
    /// showing the refusal.
    /// </summary>
    public enum BuyResult
    {
        Success = 0,
        NotEnoughCurrency = 1,
        Empty = 2,
        InventoryFull = 3,
    }

    /// <summary>0 to 3 are charms, 4 restocks.</summary>
    public static BuyResult BuyTry(int id)
    {
        if (GetStoreCapsuleById(id) is not { } capsule)
        {
            Log.Error("StoreCapsuleScript: BuyTry: storeCapsule is null");
            return BuyResult.Empty;
        }
        // Read once, before anything changes: a restock raises its own next price, but the player
        // pays this one.
        var price = capsule.GetCapsuleCost();
        // GetCapsuleCost gives -1 for a door without a charm. A refresh button has no such state,
        // hence the error.
        if (price < 0)
        {
            if (capsule.isRefreshButton)
                Log.Error("StoreCapsuleScript: BuyTry: cost is less than 0 on refresh button");
            return Refuse(BuyResult.Empty);
        }
        if (price > (capsule.isRefreshButton ? GameplayData.CoinsGet() : GameplayData.ThriskTicketsGet()))
            return Refuse(BuyResult.NotEnoughCurrency);

        // Some charms save when they are handed over, and so do unlocks: the price isn't paid by then.
        using var wholeDeal = Data.HoldSaves();
        if (capsule.isRefreshButton)
        {
            BuyRestock(price);
        }
        else
        {
            // Can't be null here: an empty door has a negative price and was refused above.
            var charm = storePowerups[id]!;
            // Comes before counting and payment, so a full inventory costs nothing and leaves the
            // statistics alone.
            if (!PowerupScript.Equip(charm.identifier, isInitializationCall: false, putInNotBoughtListIfFull: false))
                return BuyResult.InventoryFull;
            CountBought(charm, price.CastToLong());
            RefillForVip(id, charm.identifier);
            GameplayData.ThriskTicketsAdd(-price.CastToLong(), addToStats: false);
        }
        Sound.Play("SoundStoreBuy");
        // The coin is flipped only when the modifier sets a cost; other runs draw nothing from
        // Rng_Store here.
        if (!capsule.isRefreshButton && RunModifierScript.MFunc_Consequences_CostGet() > 0 && R.Rng_Store.FlipCoin)
            GameplayData.RunModSpecific_GraftConsequences_Price++;
        RefreshAll();
        capsule.bounceScript!.SetBounceScale(BOUNCE_SCALE);

        if (capsule.isRefreshButton && GameplayData.Stats_RestocksPerformedGet() >= RestocksForThriskBell)
            PowerupScript.Unlock(Charm.ThriskBell);
        if (!capsule.isRefreshButton && GameplayData.Stats_PeppersBoughtGet() >= PeppersForRedCrystal)
            PowerupScript.Unlock(Charm.RedCrystal);
        RestockSave();
        return BuyResult.Success;
    }

    /// <summary>Whether the player has the tickets for any charm on sale.</summary>
    public static bool CanBuyAnything()
    {
        // The test for 0 or more keeps empty doors, priced -1, from passing as affordable. A free
        // charm counts even with no tickets.
        foreach (var capsule in list)
            if (!capsule.isRefreshButton && capsule.GetCapsuleCost() is var price && price >= 0 && price <= GameplayData.ThriskTicketsGet())
                return true;
        return false;
    }

    /// <summary>
    /// Restock calls this itself when told to save. A purchase tells it not to and calls this once,
    /// after the payment.
    /// </summary>
    public static void RestockSave()
    {
        if (PlatformMaster.PlatformIsComputer() || PlatformMaster.PlatformIsMobile())
        {
            Data.SaveGame(Data.GameSavingReason.storeBuyOrReroll);
            return;
        }
        const string error = "StoreCapsuleScript.RestockSave(): saving not implemented for current platform";
        Log.Error(error);
        ConsolePrompt.LogError(error);
    }

    private static BuyResult Refuse(BuyResult reason)
    {
        Refusal.Show();
        return reason;
    }

    /// <summary>Each restock that isn't free makes the next one dearer by a fifth.</summary>
    private static void BuyRestock(BigInteger price)
    {
        Restock(isFirstRestockOfDeadline: false, refreshPlacement: true, null, isLoadingFromFile: false, saveAfterRestock: false);
        // A free restock uses up one of the free ones and leaves the price alone. Otherwise the
        // division drops the remainder, so Max keeps the rise at 1 or more: 3 becomes 4, 20
        // becomes 24.
        if (GameplayData.StoreFreeRestocksGet() is > 0 and var free)
            GameplayData.StoreFreeRestocksSet(free - 1);
        else
            GameplayData.StoreRestockExtraCostAdd(BigInteger.Max(1, RestockCost_Get() / 5));

        // Only paid restocks count as bought; the line below counts free ones too, and
        // ThriskBell's unlock goes by that number.
        if (price > 0)
            GameplayData.Stats_RestocksBoughtSet(GameplayData.Stats_RestocksBoughtGet() + 1);
        GameplayData.Stats_RestocksPerformedSet(GameplayData.Stats_RestocksPerformedGet() + 1);
        GameplayData.Powerup_BellPepper_LuckBonusSet(GameplayData.Powerup_BellPepper_LuckBonusGet() + LuckOfBellPepper);
        PowerupScript.ElectrcityCounter_TryRecharge();
        GameplayData.CoinsAdd(-price, addToStats: false);
    }

    private static void CountBought(PowerupScript charm, long price)
    {
        GameplayData.Powerup_BoughtTimes_Increase(charm.identifier);
        GameplayData.Stats_CharmsBought_Add();
        PowerupScript.Capitalist_GrowValue(charm);
        // The tickets spent on the ace itself don't count towards its own effect.
        if (charm.identifier != Charm.PlayingCard_ClubsAce)
            PowerupScript.ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(true, price);
        PowerupScript.WolfTrigger(true, charm);

        var progress = Data.GameData.inst!;
        if (charm.archetype == Archetype.symbolInstants)
        {
            progress.UnlockSteps_PhotoBook++;
            progress.UnlockSteps_ScratchAndWin++;
        }
        // Has to be counted before BuyTry compares the peppers with PeppersForRedCrystal. The
        // checks here are independent, so one charm can advance several unlocks.
        if (charm.archetype == Archetype.spicyPeppers)
        {
            GameplayData.Stats_PeppersBoughtAdd();
            progress.UnlockSteps_FortuneCookie++;
            progress.UnlockSteps_FortuneChanneler++;
        }
        if (charm.identifier == Charm.HorseShoe)
            progress.UnlockSteps_HorseShoeGold++;
        if (charm.isInstantPowerup)
            progress.UnlockSteps_Abyssu++;
    }

    /// <summary>An important customer never sees an empty capsule, except where the bought charm fills the store itself.</summary>
    private static void RefillForVip(int door, Charm bought)
    {
        // VipCard_TriggerTry stands last, so the card is only tried when the door is empty and the
        // bought charm isn't one of the exceptions. The replacement is drawn with the card's own
        // generator, not Rng_Store.
        if (PowerupScript.IsEquipped_Quick(Charm._Graft_VipCard) && storePowerups[door] is null
            && bought is not (Charm.FortuneCookie or Charm.Cigarettes or Charm.PhotoBook) && PowerupScript.VipCard_TriggerTry())
            storePowerups[door] = DrawersScript.PickPowerup(R.Rng_Powerup(Charm._Graft_VipCard)!);
    }
}
