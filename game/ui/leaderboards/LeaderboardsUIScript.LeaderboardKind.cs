/*
 * Numbers the boards; the values also index labels and key suffixes.
 */
namespace Quarnvale;

public sealed partial class LeaderboardsUIScript
{
    public enum LeaderboardKind
    {
        NormalMode = 0,
        HardMode = 1,
        DLC1_NormalMode = 2,
        DLC1_HardMode = 3,
        Count = 4,
    }
}
