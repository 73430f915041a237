/*
 * Numbers the kinds of ability from 0, so that count equals how many there are.
 */
namespace Quarnvale;

public sealed partial class AbilityScript
{
    public enum Archetype
    {
        normal = 0,
        symbolChances = 1,
        symbolsValue = 2,
        patternsValue = 3,
        count = 4,
    }
}
