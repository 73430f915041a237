/*
 * Builds texts that list the symbols and patterns in play, either as a returned string or by
 * replacing a key inside a caller's StringBuilder. The public list replacers lead to two private
 * ones, one for symbols and one for patterns, which stop early unless Holds reports the key,
 * compose the list in the shared _sb and then swap it in. Limits on pattern size are applied
 * beforehand by OfSize, which hands over its own shared list. Sprites come from Symbol_GetString
 * and FindPattern, values from GameplayData at the time of the call. Since _sb is static, the text
 * passed in must be a different builder.
 */
using System.Text;

namespace Quarnvale;

/// <remarks>Lists of the symbols and patterns in play, written into a text under construction.</remarks>
public static partial class Strings
{
    /// <summary>Shared by all list builders; none calls another while it holds something.</summary>
    private static readonly StringBuilder _sb = new();

    /// <summary>
    /// Refilled by each OfSize call and returned as it is, so its contents last only until the next
    /// call.
    /// </summary>
    private static readonly List<PatternScript.Kind> _patterns = [];

    /// <summary>
    /// The value follows the sprite without a space. A kind without a sprite yields null, which
    /// interpolation writes as nothing, so the value then stands alone.
    /// </summary>
    public static string Symbol_GetStringWithValue(SymbolScript.Kind symbolKind, bool includeCoinIcon) =>
        $"{Symbol_GetString(symbolKind)}{GameplayData.Symbol_CoinsValue_GetBasic(symbolKind)}{(includeCoinIcon ? TEXT_SPRITE_COIN_SYMBOL_ORANGE_32 : "")}";

    /// <summary>
    /// Keeps the order in which GameplayData lists the symbols; an empty list gives an empty
    /// string.
    /// </summary>
    public static string SymbolsWithBaseValue_GetString(bool includeCoinsIcon)
    {
        _sb.Clear();
        var symbols = GameplayData.SymbolsAvailable_GetAll(sanityCheck: false);
        for (var i = 0; i < symbols.Count; i++)
        {
            // Six, nine, undefined and count are logged and add nothing, while the loop goes on
            // with the rest.
            switch (symbols[i])
            {
                case SymbolScript.Kind.six or SymbolScript.Kind.nine:
                    Log.Error("Strings > PoopBeetleString(): symbol available is six or nine.");
                    break;
                case SymbolScript.Kind.undefined or SymbolScript.Kind.count:
                    Log.Error("Strings > PoopBeetleString(): symbol available is undefined or count.");
                    break;
                default:
                    _sb.Append(Symbol_GetStringWithValue(symbols[i], includeCoinsIcon));
                    // Decided by index: of three symbols, those at 0 and 1 get a space after them
                    // and the one at 2 does not.
                    if (i < symbols.Count - 1)
                        _sb.Append(' ');
                    break;
            }
        }
        return _sb.ToString();
    }

    /// <summary>
    /// Both halves use the same filter with opposite flags, so an available symbol belongs to one
    /// or the other.
    /// </summary>
    public static string Symbols_GetString_YellowOnes() => SymbolsInPlay(yellow: true);
    public static string Symbols_GetString_NonYellowOnes() => SymbolsInPlay(yellow: false);

    /// <summary>
    /// The closing bracket is part of each key, so [ALL_SYMBOLS] does not match inside
    /// [ALL_SYMBOLS_W_VALUE] and neither step disturbs the other.
    /// </summary>
    public static void SymbolsAndPatternsReplaceAll(StringBuilder sbReference)
    {
        PatternReplaceWith_Symbols(sbReference, "[ALL_SYMBOLS]", "", GameplayData.SymbolsAvailable_GetAll(false));
        PatternReplaceWith_SymbolsAndBValue(sbReference, "[ALL_SYMBOLS_W_VALUE]", ",", GameplayData.SymbolsAvailable_GetAll(false));
        PatternReplaceWith_Patterns(sbReference, "[ALL_PATTERNS]", "", GameplayData.PatternsAvailable_GetAll());
        PatternReplaceWith_PatternsAndBValue(sbReference, "[ALL_PATTERNS_W_VALUE]", ",", GameplayData.PatternsAvailable_GetAll());
        // Both limits are inclusive, so 3 here and 4 further down split the patterns without gap
        // or overlap: one of three elements lands here, one of four there.
        PatternReplaceWith_Patterns_BelowNElements(sbReference, "[ALL_PATTERNS_3LESS]", "", GameplayData.PatternsAvailable_GetAll(), 3);
        PatternReplaceWith_PatternsAndBValue_BelowNElements(
            sbReference, "[ALL_PATTERNS_3LESS_W_VALUE]", ",", GameplayData.PatternsAvailable_GetAll(), 3);
        PAtternReplaceWith_Patterns_AboveNElements(sbReference, "[ALL_PATTERNS_4MORE]", "", GameplayData.PatternsAvailable_GetAll(), 4);
        PatternReplaceWith_PatternsAndBValue_AboveNElements(
            sbReference, "[ALL_PATTERNS_4MORE_W_VALUE]", ",", GameplayData.PatternsAvailable_GetAll(), 4);
    }

    /// <summary>The separator follows every item, the last one too: so for all lists.</summary>
    public static void PatternReplaceWith_Symbols(
        StringBuilder sbReference, string keyToReplace, string separator, List<SymbolScript.Kind> symbolsToConsider) =>
        ReplaceWithSymbols(sbReference, keyToReplace, separator, symbolsToConsider, withValue: false);

    public static void PatternReplaceWith_SymbolsAndBValue(
        StringBuilder sbReference, string keyToReplace, string separator, List<SymbolScript.Kind> symbolsToConsider) =>
        ReplaceWithSymbols(sbReference, keyToReplace, separator, symbolsToConsider, withValue: true);

    public static void PatternReplaceWith_Patterns(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider) =>
        ReplaceWithPatterns(sbReference, keyToReplace, separator, patternsToConsider, withValue: false);

    public static void PatternReplaceWith_PatternsAndBValue(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider) =>
        ReplaceWithPatterns(sbReference, keyToReplace, separator, patternsToConsider, withValue: true);

    /// <summary>
    /// The limit itself is included despite the name: with 3, patterns of exactly three elements
    /// stay.
    /// </summary>
    public static void PatternReplaceWith_Patterns_BelowNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int maxElementsPerPattern) =>
        PatternReplaceWith_Patterns(sbReference, keyToReplace, separator, OfSize(patternsToConsider, 0, maxElementsPerPattern));

    public static void PatternReplaceWith_PatternsAndBValue_BelowNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int maxElementsPerPattern) =>
        PatternReplaceWith_PatternsAndBValue(sbReference, keyToReplace, separator, OfSize(patternsToConsider, 0, maxElementsPerPattern));

    /// <summary>
    /// The minimum is included as well, and int.MaxValue leaves the upper end open.
    /// </summary>
    public static void PAtternReplaceWith_Patterns_AboveNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int minElementsPerPattern) =>
        PatternReplaceWith_Patterns(sbReference, keyToReplace, separator, OfSize(patternsToConsider, minElementsPerPattern, int.MaxValue));

    public static void PatternReplaceWith_PatternsAndBValue_AboveNElements(
        StringBuilder sbReference, string keyToReplace, string separator, List<PatternScript.Kind> patternsToConsider,
        int minElementsPerPattern) =>
        PatternReplaceWith_PatternsAndBValue(
            sbReference, keyToReplace, separator, OfSize(patternsToConsider, minElementsPerPattern, int.MaxValue));

    /// <summary>
    /// A pattern whose Tag is null, as for horizontal4, passes without a change or a log entry;
    /// only a kind missing from Patterns is logged.
    /// </summary>
    public static void PatternReplaceTag(StringBuilder sbRef, PatternScript.Kind kind)
    {
        if (FindPattern(kind) is not { } pattern)
            Log.Error($"SanitizePatternTag() - Unknown pattern kind: {kind}");
        else if (pattern.Tag is { } tag)
            sbRef.Replace(tag, pattern.Sprite);
    }

    /// <summary>
    /// Takes the kinds from Patterns itself, so the lookup in PatternReplaceTag finds each of them.
    /// </summary>
    public static void PatternReplaceTagAll(StringBuilder sbReference)
    {
        foreach (var pattern in Patterns)
            PatternReplaceTag(sbReference, pattern.Kind);
    }

    /// <summary>
    /// Asks Holds first, so GameplayData is queried for the value only when the tag is reported in
    /// the text.
    /// </summary>
    public static void PatternReplaceBaseValue(StringBuilder sbReference, PatternScript.Kind kind)
    {
        if (FindPattern(kind) is not { } pattern)
            Log.Error($"SanitizePatternTag() - Unknown pattern kind: {kind}");
        else if (Holds(sbReference, pattern.ValueTag))
            sbReference.Replace(pattern.ValueTag, GameplayData.Pattern_Value_GetBasic(kind).ToString());
    }

    public static void PatternReplaceBaseValueAll(StringBuilder sbReference)
    {
        foreach (var pattern in Patterns)
            PatternReplaceBaseValue(sbReference, pattern.Kind);
    }

    /// <summary>
    /// Composes the list once and puts it wherever the key stands. With a comma as separator,
    /// cherry, six and lemon become cherry, comma, lemon, comma.
    /// </summary>
    private static void ReplaceWithSymbols(StringBuilder text, string key, string separator, List<SymbolScript.Kind> symbols, bool withValue)
    {
        if (!Holds(text, key))
            return;
        _sb.Clear();
        foreach (var kind in symbols)
        {
            // Six and nine are passed over without a log entry and leave no separator behind.
            if (kind is not (SymbolScript.Kind.six or SymbolScript.Kind.nine))
                _sb.Append(withValue ? Symbol_GetStringWithValue(kind, true) : Symbol_GetString(kind)).Append(separator);
        }
        text.Replace(key, _sb.ToString());
    }

    private static void ReplaceWithPatterns(StringBuilder text, string key, string separator, List<PatternScript.Kind> patterns, bool withValue)
    {
        if (!Holds(text, key))
            return;
        _sb.Clear();
        foreach (var kind in patterns)
        {
            if (FindPattern(kind) is not { } pattern)
            {
                Log.Error($"PatterReplaceWith_Patterns{(withValue ? "AndValue" : "")}() - Unknown pattern kind: {kind}");
                // Skips the separator too, so an unknown kind leaves no empty place in the list.
                continue;
            }
            _sb.Append(pattern.Sprite);
            if (withValue)
                _sb.Append(GameplayData.Pattern_Value_GetBasic(kind));
            _sb.Append(separator);
        }
        text.Replace(key, _sb.ToString());
    }

    /// <summary>
    /// The sprites run together without a separator. For a kind without a sprite, Symbol_GetString
    /// returns null and Append adds nothing.
    /// </summary>
    private static string SymbolsInPlay(bool yellow)
    {
        _sb.Clear();
        foreach (var kind in GameplayData.SymbolsAvailable_GetAll(sanityCheck: false))
            if (SymbolScript.IsYellow(kind) == yellow)
                _sb.Append(Symbol_GetString(kind));
        return _sb.ToString();
    }

    /// <summary>
    /// Both bounds are inclusive and the order is kept. The argument must not be a list returned by
    /// an earlier call, because Clear would empty it before the loop reads it.
    /// </summary>
    private static List<PatternScript.Kind> OfSize(List<PatternScript.Kind> patterns, int least, int most)
    {
        _patterns.Clear();
        foreach (var kind in patterns)
        {
            var cells = PatternScript.GetElementsCount(kind);
            if (cells >= least && cells <= most)
                _patterns.Add(kind);
        }
        return _patterns;
    }
}
