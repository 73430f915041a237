namespace Quarnvale;

/// <remarks>Choosing the charms that an ability changes.</remarks>
public sealed partial class AbilityScript
{
    // Filled anew by the effect that uses them.
    private static readonly List<PowerupScript> _2fiTk0_StorePowerups = [];
    private static readonly List<PowerupScript> _ModifyAllStoreCharmsMake1Free_StorePowerups = [];

    public static PowerupScript? GetRandomCharmToModify_OnTableOrSlot() => null;

    public static PowerupScript? GetRandomCharmToModify_InDrawers() => null;

    public static void ApplyDeviousModifierToRandomCharmOnTable() { }
}
