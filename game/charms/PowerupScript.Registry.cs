namespace Quarnvale;

/// <remarks>Finding a charm. What ends in <c>_Quick</c> never searches a list.</remarks>
public sealed partial class PowerupScript
{
    public static PowerupScript? GetPowerup_Quick(Identifier identifier) => dict_IdentifierToInstance.GetValueOrDefault(identifier);

    public static bool IsEquipped_Quick(Identifier identifier) => GetPowerup_Quick(identifier) is { equippedChached: true };

    public static bool IsInDrawer_Quick(Identifier identifier) => GetPowerup_Quick(identifier) is { inDrawerChached: true };

    /// <summary>Wherever it lies. Not finding a charm of the catalogue is an error.</summary>
    public static PowerupScript? FindPowerup(Identifier identifier, out bool isEquipped, out bool isInDrawer)
    {
        isEquipped = false;
        isInDrawer = false;
        return null;
    }

    public static GameObject? GetTemplate(Identifier identifier) => null;

    public static PowerupScript? GetDrawerPowerup(int index) => array_InDrawer[index];
}
