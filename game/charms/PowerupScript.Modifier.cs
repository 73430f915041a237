namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>What a charm may carry on top of its own effect.</summary>
    public enum Modifier
    {
        none = 0,
        symbolMultiplier = 1,
        patternMultiplier = 2,
        thriskTicket = 3,
        obsessive = 4,
        gambler = 5,
        speculative = 6,
        devious = 7,
        count = 8,
    }
}
