namespace Quarnvale;

/// <remarks>Charms that get into the drawers by themselves.</remarks>
public sealed partial class DrawersScript
{
    /// <summary>Draws a charm that the store could sell now.</summary>
    public static PowerupScript? PickPowerup(Rng randomInstance) => null;

    public static int RerollCharmsIntoDrawers() => 0;

    public static int RerollARandomCharmInDrawer() => -1;

    /// <summary>Into the first free drawer when the index is -1.</summary>
    public PowerupScript? PutRandomCharmIntoDrawer(int desiredDrawerIndex) => null;
}
