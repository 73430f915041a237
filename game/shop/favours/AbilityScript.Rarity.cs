/*
 * Ranks abilities; the values from common to legendary index RerollChances, so both must keep the
 * same order.
 */
namespace Quarnvale;

public sealed partial class AbilityScript
{
    public enum Rarity
    {
        undefined = -1,
        common = 0,
        uncommon = 1,
        rare = 2,
        ultraRare = 3,
        legendary = 4,
        count = 5,
    }
}
