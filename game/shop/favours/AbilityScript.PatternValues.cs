/*
 * Offers abilities that raise what patterns pay, for the jackpot alone or for all small or all
 * large patterns at once. The group callbacks go through ForPatterns, which walks the patterns
 * available now and applies either AddBasicValue or DoubleValue to those of the wanted size; the
 * jackpot callback calls DoubleValue directly. Both changes end as an addition to the extra value
 * in GameplayData, so repeated picks pile up.
 */
using Kind = Quarnvale.PatternScript.Kind;

namespace Quarnvale;

/// <remarks>What the patterns pay: ordinary callers add the basic value once more, the holy one doubles what has become of it.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>Lines of two and three; all other patterns are large.</summary>
    private const int MostCellsOfSmallPattern = 3;

    /// <summary>
    /// Keeps the normal archetype, unlike the abilities for small and large patterns, which belong
    /// to patternsValue.
    /// </summary>
    private static CatalogueEntry JackpotIncreaseBase => new(
        Identifier.jackpotIncreaseBase, Category.normal, Rarity.common, "INCREASE_JACKPOT_VALUE", AFunc_OnPick_JackpotDouble)
    {
        SpriteName = "SpriteAbility_Generic_JackpotIncreaseBase",
    };

    private static CatalogueEntry PatternsValue_3LessElements => new(
        Identifier.patternsValue_3LessElements, Category.normal, Rarity.uncommon, "PATTERNS_3LESS_INCREASE_BASE",
        AFunc_OnPick_PatternsValue_3OrLessElements)
    {
        Archetype = Archetype.patternsValue,
        SpriteName = "SpriteAbility_PatternsValue_3LessIncreaseBase",
    };

    private static CatalogueEntry PatternsValue_4MoreElements => new(
        Identifier.patternsValue_4MoreElements, Category.normal, Rarity.uncommon, "PATTERNS_4MORE_INCREASE_BASE",
        AFunc_OnPick_PatternsValue_4OrMoreElements)
    {
        Archetype = Archetype.patternsValue,
        SpriteName = "SpriteAbility_PatternsValue_4MoreIncreaseBase",
    };

    private static CatalogueEntry HolyPatternsValue_3LessElements => new(
        Identifier.holyPatternsValue_3LessElements, Category.good, Rarity.uncommon, "HOLY_DOUBLE_3LESS_PATTERNS",
        AFunc_OnPick_HolyPatternsValue_3OrLessElements)
    {
        Archetype = Archetype.patternsValue,
        SpriteName = "SpriteAbility_HolyPatternsValue_Double3Less",
    };

    private static CatalogueEntry HolyPatternsValue_4MoreElements => new(
        Identifier.holyPatternsValue_4MoreElements, Category.good, Rarity.uncommon, "HOLY_DOUBLE_4MORE_PATTERNS",
        AFunc_OnPick_HolyPatternsValue_4OrMoreElements)
    {
        Archetype = Archetype.patternsValue,
        SpriteName = "SpriteAbility_HolyPatternsValue_Double4More",
    };

    /// <summary>
    /// Comes from an ordinary caller but doubles the value reached so far, as the holy abilities
    /// do, and doesn't add the basic value.
    /// </summary>
    private static void AFunc_OnPick_JackpotDouble(AbilityScript ability) => DoubleValue(Kind.jackpot);

    /// <summary>
    /// The amount stays the same from pick to pick: a basic value of 2 adds 2 each time, whatever
    /// extra has gathered.
    /// </summary>
    private static void AFunc_OnPick_PatternsValue_3OrLessElements(AbilityScript ability) => ForPatterns(areSmall: true, AddBasicValue);

    private static void AFunc_OnPick_PatternsValue_4OrMoreElements(AbilityScript ability) => ForPatterns(areSmall: false, AddBasicValue);

    private static void AFunc_OnPick_HolyPatternsValue_3OrLessElements(AbilityScript ability) => ForPatterns(areSmall: true, DoubleValue);

    private static void AFunc_OnPick_HolyPatternsValue_4OrMoreElements(AbilityScript ability) => ForPatterns(areSmall: false, DoubleValue);

    /// <summary>
    /// The size test is evaluated first and then compared with areSmall: 3 cells give true and
    /// match areSmall true, 5 cells give false and match areSmall false. So each available pattern
    /// belongs to exactly one group. A pattern that becomes available later gets nothing from an
    /// earlier pick.
    /// </summary>
    private static void ForPatterns(bool areSmall, Action<Kind> change)
    {
        foreach (var pattern in GameplayData.PatternsAvailable_GetAll())
            if (PatternScript.GetElementsCount(pattern) <= MostCellsOfSmallPattern == areSmall)
                change(pattern);
    }

    /// <summary>
    /// Has the same shape as DoubleValue, so that ForPatterns can take either as its change.
    /// </summary>
    private static void AddBasicValue(Kind pattern) =>
        GameplayData.Pattern_ValueExtra_Add(pattern, GameplayData.Pattern_Value_GetBasic(pattern));

    /// <summary>What charms add isn't doubled.</summary>
    private static void DoubleValue(Kind pattern) =>
        GameplayData.Pattern_ValueExtra_Add(pattern, GameplayData.Pattern_ValueOverall_Get(pattern, includePowerups: false));
}
