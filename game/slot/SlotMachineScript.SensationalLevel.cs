/*
 * Grades a pattern's celebration from none to loudest, as three tiers of four rising steps; Count
 * equals the number of grades above it, noone included.
 */
namespace Quarnvale;

public sealed partial class SlotMachineScript
{
    /// <summary>How loudly a scored pattern is celebrated.</summary>
    public enum SensationalLevel
    {
        noone = 0,
        lowNice = 1,
        lowGreat = 2,
        lowFantastic = 3,
        lowJackpot = 4,
        mediumNice = 5,
        mediumGreat = 6,
        mediumFantastic = 7,
        mediumJackpot = 8,
        highNice = 9,
        highGreat = 10,
        highFantastic = 11,
        highJackpot = 12,
        Count = 13,
    }
}
