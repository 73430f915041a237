namespace Quarnvale;

public static partial class RunModifierScript
{
    public enum Rarity
    {
        common = 0,
        uncommon = 1,
        rare = 2,
        epic = 3,
        count = 4,
        undefined = 5,
    }
}
