/*
 * Offers abilities that make symbols pay more. Each callback names its symbols and a factor, and
 * RaiseValue reads the overall value of each symbol and adds that many times as much to its extra
 * value. As the reading includes earlier additions, every further pick adds more than the one
 * before.
 */
using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale;

/// <remarks>What the symbols are worth: their value now, charms included, is added once more, and for the seven twice.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// Both symbols are raised by one pick, each by its own value, though the stem speaks of one.
    /// </summary>
    private static CatalogueEntry SymbolsValue_LemonAndCherry => new(
        Identifier.symbolsValue_LemonAndCherry, Category.normal, Rarity.common, "LEMONS_CHERRY_DOUBLE_ONE", AFunc_OnPick_SymbolsValue_LemonAndCherry)
    {
        Archetype = Archetype.symbolsValue,
        SpriteName = "SpriteAbility_SymbolsValue_LemonOrCherryDoubleOne",
    };

    private static CatalogueEntry SymbolsValue_ThriskAndBell => new(
        Identifier.symbolsValue_ThriskAndBell, Category.normal, Rarity.common, "THRISKS_BELLS_DOUBLE_ONE", AFunc_OnPick_SymbolsValue_ThriskAndBell)
    {
        Archetype = Archetype.symbolsValue,
        SpriteName = "SpriteAbility_SymbolsValue_ThriskOrBellDoubleOne",
    };

    private static CatalogueEntry SymbolsValue_DiamondAndCoins => new(
        Identifier.symbolsValue_DiamondAndCoins, Category.normal, Rarity.uncommon, "DIAMONDS_COINS_DOUBLE_ONE", AFunc_OnPick_SymbolsValue_DiamondAndCoins)
    {
        Archetype = Archetype.symbolsValue,
        SpriteName = "SpriteAbility_SymbolsValue_DiamondsOrCoinsDoubleOne",
    };

    private static CatalogueEntry SymbolsValue_Seven => new(
        Identifier.symbolsValue_Seven, Category.normal, Rarity.uncommon, "SEVEN_DOUBLE", AFunc_OnPick_SymbolsValue_Seven)
    {
        Archetype = Archetype.symbolsValue,
        SpriteName = "SpriteAbility_SymbolsValue_SevenDouble",
    };

    private static void AFunc_OnPick_SymbolsValue_LemonAndCherry(AbilityScript ability) => RaiseValue(1, Kind.lemon, Kind.cherry);

    private static void AFunc_OnPick_SymbolsValue_ThriskAndBell(AbilityScript ability) => RaiseValue(1, Kind.thrisk, Kind.bell);

    private static void AFunc_OnPick_SymbolsValue_DiamondAndCoins(AbilityScript ability) => RaiseValue(1, Kind.diamond, Kind.coins);

    /// <summary>
    /// The factor counts what is added, not the result: a seven worth 7 gets 14 more and ends at
    /// 21, three times its value.
    /// </summary>
    private static void AFunc_OnPick_SymbolsValue_Seven(AbilityScript ability) => RaiseValue(2, Kind.seven);

    /// <summary>
    /// With a factor of 1, a symbol worth 2 gets 2 more, and at the next pick 4 more. The amount is
    /// worked out once, at the pick, so the share that came from charms stays in the extra value
    /// even if those charms leave later. DoubleValue for patterns differs here, as it reads the
    /// value without charms.
    /// </summary>
    private static void RaiseValue(int timesItsValue, params ReadOnlySpan<Kind> symbols)
    {
        foreach (var symbol in symbols)
            GameplayData.Symbol_CoinsValueExtra_Add(symbol, timesItsValue * GameplayData.Symbol_CoinsOverallValue_Get(symbol));
    }
}
