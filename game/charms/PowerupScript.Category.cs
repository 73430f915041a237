/*
 * Sorts charms into two groups, 0 and 1, between two markers.
 */
namespace Quarnvale;

public sealed partial class PowerupScript
{
    public enum Category
    {
        undefined = -1,
        skeleton = 0,
        normal = 1,
        count = 2,
    }
}
