namespace Quarnvale;

/// <remarks>Finding a charm. What ends in <c>_Quick</c> never searches a list.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Four charms are named in saved runs but never made: they have no row.</summary>
    public static bool IsMade(Identifier identifier) => RowOf.ContainsKey(identifier);

    public static PowerupScript? GetPowerup_Quick(Identifier identifier) => dict_IdentifierToInstance.GetValueOrDefault(identifier);

    public static bool IsEquipped_Quick(Identifier identifier) => GetPowerup_Quick(identifier) is { equippedChached: true };

    public static bool IsInDrawer_Quick(Identifier identifier) => GetPowerup_Quick(identifier) is { inDrawerChached: true };

    /// <summary>Wherever it lies. Not finding a charm of the catalogue is an error.</summary>
    public static PowerupScript? FindPowerup(Identifier identifier, out bool isEquipped, out bool isInDrawer)
    {
        var powerup = Search(identifier, out isEquipped, out isInDrawer);
        if (powerup is null && identifier is not (Identifier.undefined or Identifier.count))
            Log.Error($"PowerupScript: GetPowerup: Powerup not found! Identifier: {identifier}");
        return powerup;
    }

    public static ObjectTemplate? GetTemplate(Identifier identifier)
    {
        if (dict_IdentifierToTemplateName.TryGetValue(identifier, out var name))
            return AssetMaster.GetPrefab(name);
        Log.Error($"PowerupScript: GetTemplate: no template has a name for this charm! Identifier: {identifier}");
        return null;
    }

    public static PowerupScript? GetDrawerPowerup(int index) => array_InDrawer[index];

    /// <summary>Says nothing about what it doesn't find: whoever asks knows better what that means.</summary>
    private static PowerupScript? Search(Identifier identifier, out bool isEquipped, out bool isInDrawer)
    {
        (isEquipped, isInDrawer) = (false, false);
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
        return FindIn(_initializationTempList, identifier);
    }

    private static PowerupScript? FindIn(List<PowerupScript> list, Identifier identifier)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].identifier == identifier)
                return list[i];
        return null;
    }
}
