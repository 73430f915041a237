/*
 * Finds a charm's record by using its identifier as an index into the run's array. The static
 * methods go through the current run and give null without one, while PowerupRngGet works on the
 * run it is called on.
 */
namespace Quarnvale;

/// <summary>One record for each charm.</summary>
public sealed partial class GameplayData
{
    public static PowerupData? _PowerupDataFind(PowerupScript.Identifier identifier) => Instance?.RecordOf(identifier);

    /// <summary>All records, each at the place of its charm's value.</summary>
    public static PowerupData[]? PowerupDataGetCapsules() => Instance is { } run ? _EnsurePowerupDataArray(run) : null;

    public static int Powerup_BoughtTimes_Get(PowerupScript.Identifier identifier) => 0;

    public static void Powerup_BoughtTimes_Increase(PowerupScript.Identifier identifier) { }

    public static PowerupScript.Modifier Powerup_Modifier_Get(PowerupScript.Identifier identifier) => PowerupScript.Modifier.none;

    public static void Powerup_Modifier_Set(PowerupScript.Identifier identifier, PowerupScript.Modifier modifier, bool updatePowerup) { }

    public static int Powerup_ResellBonus_Get(PowerupScript.Identifier identifier) => 0;

    public static void Powerup_ResellBonus_Set(PowerupScript.Identifier identifier, int n) { }

    public Rng? PowerupRngGet(PowerupScript.Identifier identifier) => RecordOf(identifier)?.charmSpecificRng;

    /// <summary>
    /// Ensures the array before reading its length. Identifiers below 0 or past the end give null
    /// instead of throwing: with 5 records, 4 finds the last and 5 finds nothing.
    /// </summary>
    private PowerupData? RecordOf(PowerupScript.Identifier identifier)
    {
        var charms = _EnsurePowerupDataArray(this);
        return identifier >= 0 && (int)identifier < charms.Length ? charms[(int)identifier] : null;
    }
}
