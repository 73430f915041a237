/*
 * Keeps the table's charm limit and the coin factor of the current run. The stored limit is the
 * base; charms that add or take room are counted in only when it is read. Changes by Add and Reset
 * pass through the setters, which hold the bounds.
 */
namespace Quarnvale;

/// <remarks>How many charms fit on the table, and the factor on the coins that some charms give.</remarks>
public sealed partial class GameplayData
{
    public static int MaxEquippablePowerupsGet(bool considerPowerups)
    {
        if (Instance is not { } run)
            return POWERUPS_MAX_EQUIPPABLE_DEFAULT;
        if (!considerPowerups)
            return run.maxEquippablePowerups;
        // Worked out at each read, so the stored base stays clean of charm effects. A base of 7
        // with bonuses 2 and 1, one malus of 1 and the Hourglass gives 7 + 2 + 1 - 1 - 1 = 8.
        return run.maxEquippablePowerups
            + PowerupScript.HouseContractBonusGet(true)
            + PowerupScript.BeachHoteltBonusGet(true)
            - PowerupScript.Button2x_SpaceMalusGet(true)
            - PowerupScript.Megaphone_SpaceMalusGet(true)
            - (PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Hourglass) ? 1 : 0);
    }

    /// <summary>Asking for more room than before unlocks a charm, even when the table has no more.</summary>
    public static void MaxEquippablePowerupsSet(int value)
    {
        if (Instance is not { } run)
            return;
        // Compares the value as asked for, before it is clamped below.
        if (value > run.maxEquippablePowerups)
            PowerupScript.Unlock(PowerupScript.Identifier.HouseContract);
        // Keeps the base from 1 to 50: 0 becomes 1 and 60 becomes 50.
        run.maxEquippablePowerups = Math.Min(Math.Max(value, 1), _MaxEquippablePowerupsGet_AbsoluteMaximum());
    }

    public static void MaxEquippablePowerupsAdd(int value)
    {
        if (Instance is { } run)
            MaxEquippablePowerupsSet(run.maxEquippablePowerups + value);
    }

    /// <summary>
    /// Runs through the setter, so coming back up from a smaller limit counts as asking for more
    /// room.
    /// </summary>
    public static void MaxEquippablePowerupsReset() => MaxEquippablePowerupsSet(POWERUPS_MAX_EQUIPPABLE_DEFAULT);

    public static int _MaxEquippablePowerupsGet_AbsoluteMaximum() => ItemOrganizerScript.CharmsSlotN();

    public static float PowerupCoinsMultiplierGet() => Instance?.powerupCoinsMultiplier ?? POWERUP_GRANTED_COINS_MULTIPLIER;

    /// <summary>
    /// The factor can't fall below 1, so it never shrinks a reward.
    /// </summary>
    public static void PowerupCoinsMultiplierSet(float value) => Instance?.powerupCoinsMultiplier = Math.Max(value, 1f);

    /// <summary>
    /// Adds and does not multiply: 1.5 and 0.5 give 2.
    /// </summary>
    public static void PowerupCoinsMultiplierAdd(float value) => PowerupCoinsMultiplierSet(PowerupCoinsMultiplierGet() + value);

    public static void PowerupCoinsMultiplierReset() => PowerupCoinsMultiplierSet(POWERUP_GRANTED_COINS_MULTIPLIER);
}
