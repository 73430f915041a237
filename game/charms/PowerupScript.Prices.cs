namespace Quarnvale;

/// <remarks>What a charm costs and how rare it is.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>In thrisk tickets. A card that gives every charm one price wins over all else.</summary>
    /// <param name="considerRunModifiers">Changes nothing: such a card always counts.</param>
    public long StartingPriceGet(bool considerModifier, bool considerRunModifiers)
    {
        if (RunModifierScript.MFunc_Consequences_CostGet() is > 0 and var priceOfAll)
            return priceOfAll;
        var price = Math.Max(0, startingPrice + (considerModifier ? ModifierExtraPrice() : 0));
        return identifier == Identifier.Cigarettes ? price + GameplayData.Powerup_Cigarettes_PriceIncrease : price;
    }

    public long ModifierExtraPrice()
    {
        var modifier = GameplayData.Powerup_Modifier_Get(identifier);
        if (modifier == Modifier.none)
            return 0;
        if (TraitsOf(modifier) is { } traits)
            return traits.ExtraPrice;
        Log.Error($"PowerupScript: ModifierExtraPrice: Modifier not handled! Modifier: {modifier}");
        return 0;
    }

    /// <summary>What the player gets for throwing it away: half its price and what it gained. Fish only gets dearer.</summary>
    public long ResellValueGet()
    {
        var (price, bonus) = (StartingPriceGet(true, false), (long)GameplayData.Powerup_ResellBonus_Get(identifier));
        return identifier == Identifier.Sardines ? price + 2 * bonus : price / 2 + bonus;
    }

    /// <summary>The store must draw another charm. Rare ones are turned away more often, a lucky store does it less.</summary>
    public bool StoreRerollEvaluate() => !(storeRerollChance < GameplayData.StoreLuckGet() * R.Rng_Store.Value);

    public bool IsCommon() => storeRerollChance < STORE_REROLL_CHANCE_UNCOMMON;

    public bool IsUncommon() => storeRerollChance is >= STORE_REROLL_CHANCE_UNCOMMON and < STORE_REROLL_CHANCE_MILDLY_RARE;

    public bool IsMildlyRare() => storeRerollChance is >= STORE_REROLL_CHANCE_MILDLY_RARE and < STORE_REROLL_CHANCE_RARE;

    public bool IsRare() => storeRerollChance is >= STORE_REROLL_CHANCE_RARE and < STORE_REROLL_CHANCE_VERY_RARE;

    public bool IsVeryRare() => storeRerollChance is >= STORE_REROLL_CHANCE_VERY_RARE and < STORE_REROLL_CHANCE_LEGENDARY;

    public bool IsLegendary() => storeRerollChance >= STORE_REROLL_CHANCE_LEGENDARY;

    /// <summary>Four steps of the six that the store knows.</summary>
    public PublicRarity RarityPublicGet()
    {
        if (IsCommon())
            return PublicRarity.common;
        if (IsUncommon() || IsMildlyRare())
            return PublicRarity.uncommon;
        if (IsRare() || IsVeryRare())
            return PublicRarity.rare;
        if (IsLegendary())
            return PublicRarity.epic;
        Log.Error($"PowerupScript: RarityPublicGet: No rarity found! Identifier: {identifier}");
        return PublicRarity.common;
    }
}
