using System.Text;

namespace Quarnvale;

/// <summary>Lists of the symbols and patterns in play, written into a text under construction.</summary>
public static partial class Strings
{
    public static string Symbol_GetStringWithValue(SymbolScript.Kind symbolKind, bool includeCoinIcon) => "";
    public static string SymbolsWithBaseValue_GetString(bool includeCoinsIcon) => "";
    public static string Symbols_GetString_YellowOnes() => "";
    public static string Symbols_GetString_NonYellowOnes() => "";

    public static void SymbolsAndPatternsReplaceAll(StringBuilder sbReference) { }

    public static void PatternReplaceWith_Symbols(
        StringBuilder sbReference, string keyToReplace, string separator, List<SymbolScript.Kind> symbolsToConsider) { }

    public static void PatternReplaceWith_SymbolsAndBValue(
        StringBuilder sbReference, string keyToReplace, string separator, List<SymbolScript.Kind> symbolsToConsider) { }

    public static void PatternReplaceWith_Patterns(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider) { }

    public static void PatternReplaceWith_PatternsAndBValue(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider) { }

    public static void PatternReplaceWith_Patterns_BelowNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int maxElementsPerPattern) { }

    public static void PatternReplaceWith_PatternsAndBValue_BelowNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int maxElementsPerPattern) { }

    public static void PAtternReplaceWith_Patterns_AboveNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int minElementsPerPattern) { }

    public static void PatternReplaceWith_PatternsAndBValue_AboveNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int minElementsPerPattern) { }

    public static void PatternReplaceTag(StringBuilder sbRef, PatternScript.Kind kind) { }
    public static void PatternReplaceTagAll(StringBuilder sbReference) { }
    public static void PatternReplaceBaseValue(StringBuilder sbReference, PatternScript.Kind kind) { }
    public static void PatternReplaceBaseValueAll(StringBuilder sbReference) { }
}
