namespace Quarnvale;

public static partial class Strings
{
    /// <summary>Which tags a text may hold.</summary>
    public enum SantizationKind
    {
        undefined = -1,
        all = 0,
        ui = 1,
        menus = 2,
        uiAndMenus = 3,
        powerupKeywords = 4,
        endStats = 5,
        count = 6,
    }
}
