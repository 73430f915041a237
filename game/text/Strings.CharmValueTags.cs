/*
 * Supplies tag entries and short text pieces for single charms. The properties build their pairs
 * anew on each read, and the functions inside fetch the values only when they run. Symbol gives
 * tags instead of values: for S_CHERRY, [S_CURRENT_BASE_VAL] becomes [S_CHERRY_BASE_VALUE], so its
 * entries must be applied before CharmTags.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Values of single charms, as they would be if the charm were in play.</remarks>
public static partial class Strings
{
    internal static (string, Func<string?>) JackpotTag => ("[PT_J]", () => TEXT_SPRITE_SLOT_PATTERN_JACKPOT);

    internal static (string, Func<string?>) EyeTag => ("[PT_Eye]", () => TEXT_SPRITE_SLOT_PATTERN_EYE);

    /// <summary>
    /// The cosmic cat's bonus goes through Rounded, not Percentage, because it must not be
    /// multiplied by 100 again.
    /// </summary>
    internal static (string, Func<string?>)[] LuckyCatValues =>
    [
        ("[K_LUCKY_CAT_REVENUE]", () => Coins(_LuckyCatBonusCoinsGet())),
        ("[COSMCAT_BNS]", () => Rounded(CosmicCat_PercentageBonus(false))),
    ];

    internal static (string, Func<string?>)[] JarValues =>
        [("[YELLOW_SYMBOLS]", Symbols_GetString_YellowOnes), ("[NON_YELLOW_SYMBOLS]", Symbols_GetString_NonYellowOnes)];

    internal static bool ListsSymbolsAndPatterns(Identifier charm) =>
        charm is RingBell or ConsolationPrize or LocomotiveSteam or LocomotiveDiesel or AbstractPainting or Pareidolia;

    /// <summary>Tags of the charm's own symbol become those that all texts know.</summary>
    internal static (string, Func<string?>)[] Symbol(string tag) =>
        [("[S_CURRENT]", () => $"[{tag}]"), ("[S_CURRENT_BASE_VAL]", () => $"[{tag}_BASE_VALUE]")];

    internal static string OfEachSymbol(BigInteger times) =>
        $"<color=yellow>{times}</color>X {SymbolsWithBaseValue_GetString(includeCoinsIcon: false)}";

    /// <summary>
    /// Zero gets no plus: 3 gives "+3", 0 gives "0" and -3 gives "-3".
    /// </summary>
    internal static string Signed(long value) => value >= 1 ? $"+{value}" : value.ToString();

    internal static string SwallowedCharms()
    {
        // Both enum values stand for no graft, and the answer is then a fixed word that isn't
        // translated.
        if (GameplayData.GraftLastCharm is undefined or count)
            return "Null";
        // A missing list gives an empty text. An undefined charm yields null, which Join writes as
        // nothing, so its separators remain.
        return string.Join(" - ", (GameplayData.LastSurgeryCharmsMaterials_Get() ?? []).Select(PlainName));
    }
}
