/*
 * Sorts abilities by caller, which decides the pick sound when an ability brings none.
 */
namespace Quarnvale;

public sealed partial class AbilityScript
{
    /// <summary>Who calls.</summary>
    public enum Category
    {
        undefined = -1,
        normal = 0,
        evil = 1,
        good = 2,
        count = 3,
    }
}
