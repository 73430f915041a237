/*
 * Numbers the tag sets of single charms, with undefined at -1 and none at 0, the value an unset
 * variable has.
 */
namespace Quarnvale;

public static partial class Strings
{
    /// <summary>Tags of single charms.</summary>
    public enum SanitizationSubKind
    {
        undefined = -1,
        none = 0,
        powerup_ShowAllSymbolsAndPatternsValues = 1,
        powerup_ShowPatternsValues = 2,
        powerup_DebtPercentages = 3,
        powerup_Skeleton = 4,
        powerup_GrandmasPurse = 5,
        powerup_Hole = 6,
        powerup_Hourglass = 7,
        powerup_SpicyPeppers = 8,
        powerup_Baphomet = 9,
        powerup_SymbolModifier = 10,
        menu_ReducedSanitization = 11,
        /// <summary>
        /// One past the highest value, so a member added above has to raise it.
        /// </summary>
        count = 12,
    }
}
