/*
 * Numbers the modifiers, of which a symbol has one at a time; none is 0, so array positions are
 * the value minus one.
 */
namespace Quarnvale;

public sealed partial class SymbolScript
{
    /// <summary>What a symbol carries besides its kind.</summary>
    public enum Modifier
    {
        none = 0,
        instantReward = 1,
        thriskTicket = 2,
        golden = 3,
        repetition = 4,
        battery = 5,
        chain = 6,
        Revenge = 7,
        SMult = 8,
        Interest = 9,
        Copy = 10,
        Count = 11,
    }
}
