namespace Quarnvale;

public sealed partial class StoreCapsuleScript
{
    public enum BuyResult
    {
        Success = 0,
        NotEnoughCurrency = 1,
        Empty = 2,
        InventoryFull = 3,
    }

    public static BuyResult BuyTry(int id)
    {
        CameraGame.Shake(1);
        Sound.Play("SoundMenuError");
        return BuyResult.Empty;
    }

    public static bool CanBuyAnything() => false;

    /// <summary>In coins.</summary>
    public static BigInteger RestockCost_Get() => 0;

    public static void RefreshCostTextAll() { }

    public static void RestockSave() { }

    /// <summary>In coins for the restock, in tickets for a charm; -1 when there is none.</summary>
    public BigInteger GetCapsuleCost() => -1;

    public long PowerupDiscountGet() => 0;

    public int PowerupDiscountDividerGet() => 1;

    public void RefreshCostText() { }
}
