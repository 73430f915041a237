/*
 * Gives each charm family a fixed integer, which the catalogue methods pass as the second argument
 * of every entry they build.
 */
namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>The families that some rules treat as one.</summary>
    public enum Archetype
    {
        /// <summary>
        /// Sits outside the 0 to 13 range of real families, so it can't serve as an array index;
        /// default(Archetype) is generic, not this.
        /// </summary>
        undefined = -1,
        generic = 0,
        spicyPeppers = 1,
        religious = 2,
        symbolInstants = 3,
        generalModifierCharm = 4,
        commonModPuppets = 5,
        goldenSymbols = 6,
        boardgameC = 7,
        boardgameM = 8,
        classicPlayingCards = 9,
        dices = 10,
        skeleton = 11,
        sacred = 12,
        evil666 = 13,
        /// <summary>
        /// Equals the number of real families, 14 for values 0 to 13, only while they stay
        /// contiguous and this stays one above the last.
        /// </summary>
        count = 14,
    }
}
