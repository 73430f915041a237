namespace Quarnvale;

/// <remarks>One record for each charm.</remarks>
public sealed partial class GameplayData
{
    public static PowerupData? _PowerupDataFind(PowerupScript.Identifier identifier) => Instance?.RecordOf(identifier);

    /// <summary>All records, each at the place of its charm's value.</summary>
    public static PowerupData[]? PowerupDataGetCapsules() => Instance is { } run ? _EnsurePowerupDataArray(run) : null;

    public static int Powerup_BoughtTimes_Get(PowerupScript.Identifier identifier) => _PowerupDataFind(identifier)?.boughtTimes ?? 0;

    public static void Powerup_BoughtTimes_Increase(PowerupScript.Identifier identifier) => _PowerupDataFind(identifier)?.boughtTimes += 1;

    public static PowerupScript.Modifier Powerup_Modifier_Get(PowerupScript.Identifier identifier) =>
        _PowerupDataFind(identifier)?.modifier ?? PowerupScript.Modifier.none;

    /// <summary>With <paramref name="updatePowerup"/> the charm in the room shows its new modifier, and counts with it.</summary>
    public static void Powerup_Modifier_Set(PowerupScript.Identifier identifier, PowerupScript.Modifier modifier, bool updatePowerup)
    {
        if (_PowerupDataFind(identifier) is not { } charm)
            return;
        charm.modifier = modifier;
        if (!updatePowerup || !GameplayMaster.instance.Exists())
            return;
        var powerup = PowerupScript.GetPowerup_Quick(identifier);
        if (powerup.Exists())
            powerup.MaterialRefresh();
        PowerupScript.ModifiedPowerups_EquippedCounter_Refresh();
    }

    /// <summary>Coins on top of what the charm brings when it is sold back.</summary>
    public static int Powerup_ResellBonus_Get(PowerupScript.Identifier identifier) => _PowerupDataFind(identifier)?.resellBonus ?? 0;

    public static void Powerup_ResellBonus_Set(PowerupScript.Identifier identifier, int n) =>
        _PowerupDataFind(identifier)?.resellBonus = Math.Max(n, 0);

    public Rng? PowerupRngGet(PowerupScript.Identifier identifier) => RecordOf(identifier)?.charmSpecificRng;

    private PowerupData? RecordOf(PowerupScript.Identifier identifier)
    {
        var charms = _EnsurePowerupDataArray(this);
        return identifier >= 0 && (int)identifier < charms.Length ? charms[(int)identifier] : null;
    }
}
