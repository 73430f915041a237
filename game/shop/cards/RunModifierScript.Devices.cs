/*
 * Builds the rows of four cards. Of these, just the one that halves symbols has a set-up step:
 * OnRunModifierSet runs HalveSymbols through its OnSet, while for the other three it finds nothing
 * to run.
 */
namespace Quarnvale;

/// <remarks>The card that changes nothing, and those of the telephone, the red button and the reels.</remarks>
public static partial class RunModifierScript
{
    private const int SymbolsHalved = 2;

    private static CatalogueEntry DefaultModifier => new(Identifier.defaultModifier, Rarity.common, "DEFAULT_NO_MOD", "Card Default Modifier")
    {
        Face = CardFaces.Lamp,
        IntroKey = null,
    };

    private static CatalogueEntry PhoneEnhancer => new(Identifier.phoneEnhancer, Rarity.epic, "PHONE_ENHANCER", "Card Phone Enhancer")
    {
        Face = CardFaces.TwoReceivers,
    };

    private static CatalogueEntry RedButtonOverload => new(
        Identifier.redButtonOverload, Rarity.epic, "RED_BUTTON_OVERLOAD", "Card Red Button Overload")
    {
        Face = CardFaces.TwoThumbs,
    };

    private static CatalogueEntry Halven2SymbolsChances => new(
        Identifier.halven2SymbolsChances, Rarity.rare, "HALVEN_2_SYMBOLS", "Card Halven 2 Symbols")
    {
        Face = CardFaces.SawnSymbols,
        OnSet = HalveSymbols,
    };

    /// <summary>
    /// Takes half of a symbol's present chance away by adding minus half of it: 1.2 gets -0.6 and
    /// ends at 0.6. With fewer than two symbols available the loop ends early.
    /// </summary>
    private static void HalveSymbols()
    {
        // A copy, because drawn symbols are removed from it and the list that the getter returns
        // must not lose them.
        var symbols = new List<SymbolScript.Kind>(GameplayData.SymbolsAvailable_GetAll(sanityCheck: true));
        for (var i = 0; i < SymbolsHalved && symbols.Count > 0; i++)
        {
            var symbol = symbols[R.Rng_RunMod.Range(0, symbols.Count)];
            GameplayData.Symbol_Chance_Add(symbol, GameplayData.Symbol_Chance_Get(symbol, false, false) * -0.5f);
            // Taken out so that the second draw picks among the remaining symbols.
            symbols.Remove(symbol);
        }
    }
}
