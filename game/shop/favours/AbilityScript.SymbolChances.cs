/*
 * Offers abilities that change how likely each symbol is. The normal ones add the fixed
 * ChanceGained to one symbol, while the evil ones go through HalveChances, which takes away half
 * of what two or three symbols have at that moment. Both kinds end in Symbol_Chance_Add, so they
 * pile up and their order matters: a chance of 1 raised and then halved ends at 0.9, but halved
 * and then raised at 1.3.
 */
using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale;

/// <remarks>How often the symbols come: more of one for ordinary callers' clients, half as many for those of the evil one.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// A flat amount, the same for every symbol, and not a factor: a chance of 0.8 is doubled by
    /// it, one of 1.6 grows only by half.
    /// </summary>
    private const float ChanceGained = 0.8f;

    /// <summary>
    /// The seven abilities give the same amount and differ in how hard they are to get: lemon and
    /// cherry are common and never drawn again, thrisk and bell are uncommon (0.15), diamond and
    /// coins rare (0.35), and seven is ultraRare (0.6).
    /// </summary>
    private static CatalogueEntry SymbolChances_Lemon => new(
        Identifier.symbolChances_Lemon, Category.normal, Rarity.common, "CHANCES_LEMON", AFunc_OnPick_SymbolLemonChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesLemon",
    };

    private static CatalogueEntry SymbolChances_Cherry => new(
        Identifier.symbolChances_Cherry, Category.normal, Rarity.common, "CHANCES_CHERRY", AFunc_OnPick_SymbolCherryChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesCherry",
    };

    private static CatalogueEntry SymbolChances_Thrisk => new(
        Identifier.symbolChances_Thrisk, Category.normal, Rarity.uncommon, "CHANCES_THRISK", AFunc_OnPick_SymbolThriskChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesThrisk",
    };

    private static CatalogueEntry SymbolChances_Bell => new(
        Identifier.symbolChances_Bell, Category.normal, Rarity.uncommon, "CHANCES_BELL", AFunc_OnPick_SymbolBellChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesBell",
    };

    private static CatalogueEntry SymbolChances_Diamond => new(
        Identifier.symbolChances_Diamond, Category.normal, Rarity.rare, "CHANCES_DIAMOND", AFunc_OnPick_SymbolDiamondChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesDiamond",
    };

    private static CatalogueEntry SymbolChances_Coins => new(
        Identifier.symbolChances_Coins, Category.normal, Rarity.rare, "CHANCES_COINS", AFunc_OnPick_SymbolCoinsChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesCoins",
    };

    private static CatalogueEntry SymbolChances_Seven => new(
        Identifier.symbolChances_Seven, Category.normal, Rarity.ultraRare, "CHANCES_SEVEN", AFunc_OnPick_SymbolSevenChanceUp)
    {
        Archetype = Archetype.symbolChances,
        SpriteName = "SpriteAbility_ChancesSeven",
    };

    /// <summary>
    /// Among the evil abilities the rarity runs the other way: halving lemon and cherry is
    /// ultraRare, thrisk and bell rare, and diamond, coins and seven only uncommon, so the phone
    /// passes over this one most often. They also stay in the normal archetype, not in
    /// symbolChances.
    /// </summary>
    private static CatalogueEntry EvilHalvenChances_LemonAndCherry => new(
        Identifier.evilHalvenChances_LemonAndCherry, Category.evil, Rarity.ultraRare, "EVIL_HALVEN_CHANCES_LEMONS_CHERRIES",
        AFunc_OnPick_EvilHalvenChances_LemonsAndCherries)
    {
        SpriteName = "SpriteAbility_EvilHalvenChances_LemonsAndCherries",
    };

    private static CatalogueEntry EvilHalvenChances_ThriskAndBell => new(
        Identifier.evilHalvenChances_ThriskAndBell, Category.evil, Rarity.rare, "EVIL_HALVEN_CHANCES_THRISKS_BELLS",
        AFunc_OnPick_EvilHalvenChances_ThrisksAndBells)
    {
        SpriteName = "SpriteAbility_EvilHalvenChances_ThrisksAndBells",
    };

    private static CatalogueEntry EvilHalvenChances_DiamondCoinsAndSeven => new(
        Identifier.evilHalvenChances_DiamondCoinsAndSeven, Category.evil, Rarity.uncommon, "EVIL_HALVEN_CHANCES_DIAMOND_COINS_SEVEN",
        AFunc_OnPick_EvilHalvenChances_DiamondCoinsAndSeven)
    {
        SpriteName = "SpriteAbility_EvilHalvenChances_DiamondsCoinsAndSevens",
    };

    private static void AFunc_OnPick_SymbolLemonChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.lemon, ChanceGained);

    private static void AFunc_OnPick_SymbolCherryChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.cherry, ChanceGained);

    private static void AFunc_OnPick_SymbolThriskChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.thrisk, ChanceGained);

    private static void AFunc_OnPick_SymbolBellChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.bell, ChanceGained);

    private static void AFunc_OnPick_SymbolDiamondChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.diamond, ChanceGained);

    private static void AFunc_OnPick_SymbolCoinsChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.coins, ChanceGained);

    private static void AFunc_OnPick_SymbolSevenChanceUp(AbilityScript ability) => GameplayData.Symbol_Chance_Add(Kind.seven, ChanceGained);

    /// <summary>
    /// The only one of the three halvings that also touches a charm.
    /// </summary>
    private static void AFunc_OnPick_EvilHalvenChances_LemonsAndCherries(AbilityScript ability)
    {
        // The halving doesn't depend on the charm: it leaves the charms' share out, and it happens
        // even when nothing is equipped and no modifier can be set.
        HalveChances(Kind.lemon, Kind.cherry);
        ApplyDeviousModifierToRandomCharmOnTable();
    }

    private static void AFunc_OnPick_EvilHalvenChances_ThrisksAndBells(AbilityScript ability) => HalveChances(Kind.thrisk, Kind.bell);

    /// <summary>
    /// Three symbols in one pick, where the other two halvings take two each.
    /// </summary>
    private static void AFunc_OnPick_EvilHalvenChances_DiamondCoinsAndSeven(AbilityScript ability) =>
        HalveChances(Kind.diamond, Kind.coins, Kind.seven);

    /// <summary>
    /// Reads the present chance of each symbol and adds minus half of it: 1.2 gets -0.6 and ends at
    /// 0.6. A second pick halves the rest to 0.3, so repeated picks never bring it to zero, and a
    /// chance of 0 stays 0. A symbol listed twice would be halved twice.
    /// </summary>
    private static void HalveChances(params ReadOnlySpan<Kind> symbols)
    {
        // Charms and scratch cards are left out of the reading, because the addition changes only
        // the symbol's own chance. If charms raised a chance of 1 to 2, half of the total would be
        // 1 and leave nothing of its own.
        foreach (var symbol in symbols)
            GameplayData.Symbol_Chance_Add(
                symbol, GameplayData.Symbol_Chance_Get(symbol, considerPowerups: false, considerScratchAndWin: false) * -0.5f);
    }
}
