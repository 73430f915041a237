/*
 * Builds the text of the pattern board: a title, a line for each available pattern and the
 * multiplier they share. RefreshText clears _sb and then calls WritePatterns, which only appends
 * to it and returns the whole text. Line sizes come from a ranking that must be filled before, and
 * colours from how far a value has moved from its basic one.
 */
using System.Globalization;

namespace Quarnvale;

/// <remarks>What each pattern multiplies its symbols with.</remarks>
public sealed partial class PosterScript
{
    /// <summary>Chinese characters, kana and Korean syllables fill their line, and the board has no room to move its lines apart.</summary>
    private static string NameSize =>
        Translation.LanguageGet() is Translation.Language.ChineseSimplified or Translation.Language.Japanese or Translation.Language.Korean
            ? "<size=94%>"
            : PlainSize;

    private string WritePatterns()
    {
        WriteTitle("PATTERNS_POSTER_TITLE");
        foreach (var kind in GameplayData.PatternsAvailable_GetAll())
        {
            var value = GameplayData.Pattern_ValueOverall_Get(kind, includePowerups: true);
            _sb.Append(Strings.GetSpriteString_SlotMachinePattern(kind))
                .Append(NameSize).Append(PatternScript.GetPatterTranslatedName_Short(kind)).Append(PlainSize).Append(' ');
            WriteSize(FontSizePercGet_PatternValue(value));
            _sb.Append(Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64).Append('X').Append(PatternColor(GameplayData.Pattern_Value_GetBasic(kind), value))
                .Append(value.ToStringSmart("0.0", CultureInfo.CurrentCulture)).Append("</color>\n");
            WritePlainSize();
        }
        _sb.Append("<size=0.075>\n</size>");
        WriteMultiplier("VARIOUS_POSTER_ALL_PATTERNS_MULTIPLIER", GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
        return _sb.ToString();
    }

    private static double FontSizePercGet_PatternValue(double value)
    {
        var ranking = GameplayData._patternsOrderedByHighestValueToLowest;
        // An empty ranking has no ends to index, so the line keeps its full size.
        if (!IsRanked(ranking, nameof(FontSizePercGet_PatternValue)))
            return 100;
        // With ends 1 and 7, a value of 4 gives 87.5.
        return SizeBetween(value, GameplayData.Pattern_ValueOverall_Get(ranking[^1], true), GameplayData.Pattern_ValueOverall_Get(ranking[0], true));
    }

    /// <summary>
    /// From a basic 2, 2.05 is still white, 1 is red, 15 olive, 30 yellow and 50 orange.
    /// </summary>
    public static string PatternColor(double basic, double current) =>
        ColorTag(Math.Abs(current - basic) < 0.1, current < basic, current < basic * 10, current < basic * 25);
}
