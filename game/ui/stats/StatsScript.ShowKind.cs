/*
 * Names the two endings, death and survival, with fixed values.
 */
namespace Quarnvale;

public sealed partial class StatsScript
{
    public enum ShowKind
    {
        endDeath = 0,
        endAlive = 1,
    }
}
