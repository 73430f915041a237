namespace Quarnvale;

/// <remarks>What charms and restocks cost, and the labels that say so.</remarks>
public sealed partial class StoreCapsuleScript
{
    private static readonly Color C_ORANGE = Palette.Orange;
    private static readonly Color C_GREEN = new(0.7137255f, 0.78431374f, 0.15686275f);

    /// <summary>In coins, by the number of paid debts. Later a restock costs a twentieth of the debt.</summary>
    private static readonly int[] RestockPrices = [3, 6, 20, 69, 300, 1000, 2000, 7000, 43000];

    /// <summary>In coins.</summary>
    public static BigInteger RestockCost_Get()
    {
        if (GameplayData.StoreFreeRestocksGet() > 0)
            return 0;
        var deadline = GameplayData.DebtIndexGet();
        var price = deadline < RestockPrices.Length ? RestockPrices[(int)deadline] : GameplayData.DebtGet() / 20;
        return (price + GameplayData.StoreRestockExtraCostGet()) / Divider();
    }

    /// <summary>For whoever changes something that prices hang on; only the debt is watched.</summary>
    public static void RefreshCostTextAll()
    {
        foreach (var capsule in list)
            capsule.RefreshCostText();
    }

    /// <summary>In coins for the restock, in tickets for a charm; -1 when there is none.</summary>
    public BigInteger GetCapsuleCost()
    {
        if (isRefreshButton)
            return RestockCost_Get();
        if (storePowerups[id] is not { } charm || !charm.Exists())
            return -1;
        var price = charm.StartingPriceGet(considerModifier: true, considerRunModifiers: true) - PowerupDiscountGet();
        return Math.Max(0, price / PowerupDiscountDividerGet());
    }

    /// <summary>Tickets off this capsule's price.</summary>
    public long PowerupDiscountGet() =>
        GameplayData.StoreTemporaryDiscountGet()
        + GameplayData.StoreTemporaryDiscountPerSlotGet(id)
        + PowerupScript.FideltyCard_DiscountGet(considerEquippedState: true)
        + (GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.lessSpaceMoreDiscount ? 1 : 0);

    public int PowerupDiscountDividerGet() => Divider();

    public void RefreshCostText()
    {
        var price = GetCapsuleCost();
        if (price < 0)
            Show(Translation.Get("STORE_TEXT_EMPTY"), C_ORANGE);
        else if (isRefreshButton && GameplayData.StoreFreeRestocksGet() is > 0 and var free)
            Show($"{Translation.Get("STORE_TEXT_FREE")} ({free})", C_GREEN);
        else if (price == 0)
            Show(Translation.Get("STORE_TEXT_FREE"), C_GREEN);
        else if (isRefreshButton)
            Show($"{price.ToStringSmart()} {Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64}", C_ORANGE);
        else
            Show($"{price.ToStringSmart()} {Strings.TEXT_SPRITE_THRISK_TICKET}", PowerupDiscountGet() > 0 || Divider() > 1 ? C_GREEN : C_ORANGE);
    }

    /// <summary>A known fraud pays half for everything.</summary>
    private static int Divider() => PowerupScript.IsEquipped_Quick(PowerupScript.Identifier._666_Fraud) ? 2 : 1;

    private void Show(string text, Color color) => (costText!.Text, costText.Color) = (text, color);
}
