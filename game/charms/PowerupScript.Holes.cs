namespace Quarnvale;

/// <remarks>The three holes: each keeps the last thing that fell into it, and gives it back when thrown away.</remarks>
public sealed partial class PowerupScript
{
    // Hole_Circle

    public static void HoleCircle_RecordCharmTry(Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleCircle(PowerupScript powerup) { }

    // Hole_Romboid

    public static void HoleRomboid_RecordCharmTry(Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleRomboid(PowerupScript powerup) { }

    // Hole_Cross

    public static void HoleCross_RecordAbilityTry(AbilityScript.Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleCross(PowerupScript powerup) { }
}
