namespace Quarnvale;

/// <remarks>What a charm costs and how rare it is.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>In thrisk tickets.</summary>
    public long StartingPriceGet(bool considerModifier, bool considerRunModifiers) => 0;

    public long ModifierExtraPrice() => 0;

    public long ResellValueGet() => 0;

    /// <summary>The store must draw another charm.</summary>
    public bool StoreRerollEvaluate() => false;

    public bool IsCommon() => storeRerollChance < STORE_REROLL_CHANCE_UNCOMMON;

    public bool IsUncommon() => storeRerollChance is >= STORE_REROLL_CHANCE_UNCOMMON and < STORE_REROLL_CHANCE_MILDLY_RARE;

    public bool IsMildlyRare() => storeRerollChance is >= STORE_REROLL_CHANCE_MILDLY_RARE and < STORE_REROLL_CHANCE_RARE;

    public bool IsRare() => storeRerollChance is >= STORE_REROLL_CHANCE_RARE and < STORE_REROLL_CHANCE_VERY_RARE;

    public bool IsVeryRare() => storeRerollChance is >= STORE_REROLL_CHANCE_VERY_RARE and < STORE_REROLL_CHANCE_LEGENDARY;

    public bool IsLegendary() => storeRerollChance >= STORE_REROLL_CHANCE_LEGENDARY;

    public PublicRarity RarityPublicGet() => storeRerollChance switch
    {
        < STORE_REROLL_CHANCE_UNCOMMON => PublicRarity.common,
        < STORE_REROLL_CHANCE_RARE => PublicRarity.uncommon,
        < STORE_REROLL_CHANCE_LEGENDARY => PublicRarity.rare,
        _ => PublicRarity.epic,
    };
}
