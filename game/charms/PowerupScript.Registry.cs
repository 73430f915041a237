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
        (isEquipped, isInDrawer) = (false, false);
        if (identifier is Identifier.undefined or Identifier.count)
            return null;
        if (FindIn(list_NotBought, identifier) is { } offered)
            return offered;
        if (IsInDrawer(identifier) is >= 0 and var drawer)
        {
            isInDrawer = true;
            return array_InDrawer[drawer];
        }
        if ((FindIn(list_EquippedSkeleton, identifier) ?? FindIn(list_EquippedNormal, identifier)) is { } equipped)
        {
            isEquipped = true;
            return equipped;
        }
        if (FindIn(_initializationTempList, identifier) is { } unplaced)
            return unplaced;
        Log.Error($"PowerupScript: GetPowerup: Powerup not found! Identifier: {identifier}");
        return null;
    }

    public static ObjectTemplate? GetTemplate(Identifier identifier)
    {
        if (dict_IdentifierToTemplateName.TryGetValue(identifier, out var name))
            return AssetMaster.GetPrefab(name);
        Log.Error($"PowerupScript: GetTemplate: no template has a name for this charm! Identifier: {identifier}");
        return null;
    }

    public static PowerupScript? GetDrawerPowerup(int index) => array_InDrawer[index];

    private static PowerupScript? FindIn(List<PowerupScript> list, Identifier identifier)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].identifier == identifier)
                return list[i];
        return null;
    }
}
