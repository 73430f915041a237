/*
 * Numbers the symbols from 0 without gaps, so that a kind is its index into Facts.
 */
namespace Quarnvale;

public sealed partial class SymbolScript
{
    public enum Kind
    {
        undefined = -1,
        lemon = 0,
        cherry = 1,
        thrisk = 2,
        bell = 3,
        diamond = 4,
        coins = 5,
        seven = 6,
        six = 7,
        nine = 8,
        count = 9,
    }
}
