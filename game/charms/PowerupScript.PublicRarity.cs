namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>The rarity that the player is shown.</summary>
    public enum PublicRarity
    {
        common = 0,
        uncommon = 1,
        rare = 2,
        epic = 3,
    }
}
