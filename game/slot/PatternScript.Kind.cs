/*
 * Numbers the kinds of pattern so that each real one is also the index of its row in
 * PatternScript.Shapes; undefined and count lie just outside that range.
 */
namespace Quarnvale;

public static partial class PatternScript
{
    /// <summary>The shapes of equal symbols that pay. Saved by name.</summary>
    public enum Kind
    {
        undefined = -1,
        jackpot = 0,
        horizontal2 = 1,
        horizontal3 = 2,
        horizontal4 = 3,
        horizontal5 = 4,
        vertical2 = 5,
        vertical3 = 6,
        diagonal2 = 7,
        diagonal3 = 8,
        pyramid = 9,
        pyramidInverted = 10,
        triangle = 11,
        triangleInverted = 12,
        snakeUpDown = 13,
        snakeDownUp = 14,
        eye = 15,
        count = 16,
    }
}
