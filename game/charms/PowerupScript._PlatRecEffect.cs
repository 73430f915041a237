namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>What the platinum disc gives to the current spin.</summary>
    public enum _PlatRecEffect
    {
        luck = 0,
        zigZag = 1,
        repetition = 2,
        nothing = 3,
    }
}
