/*
 * Builds the text of the symbol board, with the coins and the chance of each available symbol on
 * one line, and unlocks three charms once a symbol is rich enough. RefreshText clears _sb before
 * WriteSymbols appends to it; Update calls UnlockForRichSymbol whether or not the text has
 * changed. Sizes are measured between the ends of two rankings, one by value and one by chance,
 * while colours compare with the basic figures.
 */
using System.Globalization;
using static Quarnvale.PowerupScript;

namespace Quarnvale;

/// <remarks>What each symbol pays, and how often it comes.</remarks>
public sealed partial class PosterScript
{
    private const int RichSymbol = 1000;

    /// <summary>Longer ones need the room that else keeps the columns apart.</summary>
    private const int MostInWideLines = 9_999;

    private string WriteSymbols()
    {
        WriteTitle("SYMBOLS_POSTER_TITLE");
        var symbols = GameplayData.SymbolsAvailable_GetAll(sanityCheck: true);
        // One symbol worth 10,000 or more takes colons and spaces from all lines, so that they
        // keep the same layout.
        var isNarrow = symbols.Exists(static kind => GameplayData.Symbol_CoinsOverallValue_Get(kind) > MostInWideLines);
        var colon = isNarrow ? "" : ":";
        foreach (var kind in symbols)
        {
            var value = GameplayData.Symbol_CoinsOverallValue_Get(kind);
            _sb.Append(Strings.GetSpriteString_SlotMachineSymbol(kind)).Append(isNarrow ? "" : "  ");
            WriteSize(FontSizePercGet_SymbolValue(value));
            _sb.Append(Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64).Append(colon).Append(isNarrow ? "" : " ")
                .Append(ValueColor(GameplayData.Symbol_CoinsValue_GetBasic(kind), value)).Append(value.ToStringShort()).Append("</color>").Append(isNarrow ? " " : "   ");
            WritePlainSize();

            // This chance sets size and colour; the number printed is the percentage, asked for
            // separately.
            var chance = ChanceOf(kind);
            var percentage = GameplayData.Symbol_Chance_GetAsPercentage(kind, considerPowerups: true, considerScratchAndWin: true);
            WriteSize(FontSizePercGet_SymbolChance(chance));
            _sb.Append(Strings.TEXT_SPRITE_DICE).Append(colon).Append(ChanceColor(GameplayData.Symbol_Chance_GetBasic(kind), chance))
                .Append(CultureInfo.CurrentCulture, $"{percentage:0.0}").Append("</color>%\n");
            WritePlainSize();
        }
        _sb.Append("<size=0.05>\n</size>");
        WriteMultiplier("VARIOUS_POSTER_ALL_SYMBOLS_MULTIPLIER", GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
        return _sb.ToString();
    }

    /// <summary>Once for each board, and never before the charms are there to be unlocked.</summary>
    private void UnlockForRichSymbol()
    {
        if (unlockConditionPerformed_1000PlusSymbolValue || all.Count == 0 || IsWiped)
            return;
        foreach (var kind in GameplayData.SymbolsAvailable_GetAll(sanityCheck: false))
        {
            if (GameplayData.Symbol_CoinsOverallValue_Get(kind) < RichSymbol)
                continue;
            // The first symbol worth at least 1,000 ends the search, since a second would unlock
            // nothing more.
            unlockConditionPerformed_1000PlusSymbolValue = true;
            Unlock(Identifier.ExpiredMedicines);
            Unlock(Identifier.GoldenHand_MidasTouch);
            Unlock(Identifier.RingBell);
            return;
        }
    }

    private static float ChanceOf(SymbolScript.Kind kind) => GameplayData.Symbol_Chance_Get(kind, considerPowerups: true, considerScratchAndWin: true);

    private static double FontSizePercGet_SymbolValue(BigInteger value)
    {
        var ranking = GameplayData._symbolsOrderedByHighestValueToLowest;
        if (!IsRanked(ranking, nameof(FontSizePercGet_SymbolValue)))
            return 100;
        var lowest = GameplayData.Symbol_CoinsOverallValue_Get(ranking[^1]);
        var range = GameplayData.Symbol_CoinsOverallValue_Get(ranking[0]) - lowest;
        // Whole numbers would lose the fraction, so the share is multiplied by 100 before the
        // division: with ends 2 and 7, a value of 4 gives 2 * 100 / 5 = 40, and so a size of 85.
        // If all are worth the same the range is 0, and full size avoids dividing by it.
        return range.Sign > 0 ? SizeBetween(((value - lowest) * 100 / range).CastToInt(), 0, 100) : 100;
    }

    private static double FontSizePercGet_SymbolChance(float chance)
    {
        var ranking = GameplayData._symbolsOrderedByHighestChanceToLowest;
        return IsRanked(ranking, nameof(FontSizePercGet_SymbolChance)) ? SizeBetween(chance, ChanceOf(ranking[^1]), ChanceOf(ranking[0])) : 100;
    }

    /// <summary>
    /// Whole numbers need no tolerance: from a basic 3 only 3 is white, 29 is olive, 74 yellow and
    /// 75 orange.
    /// </summary>
    public static string ValueColor(BigInteger basic, BigInteger current) =>
        ColorTag(current == basic, current < basic, current < basic * 10, current < basic * 25);

    /// <summary>
    /// From a basic 10, 10.05 is still white, 49 is olive, 99 yellow and 100 orange.
    /// </summary>
    public static string ChanceColor(float basic, float current) =>
        ColorTag(Math.Abs(current - basic) < 0.1f, current < basic, current < basic * 5, current < basic * 10);
}
