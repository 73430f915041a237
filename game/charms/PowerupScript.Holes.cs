namespace Quarnvale;

/// <remarks>The three holes: each keeps the last thing that fell into it, and gives it back when thrown away.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry Hole_Circle => new(
        Identifier.Hole_Circle, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_HOLE_CIRCLE")
    {
        Template = "Powerup Hole Circle",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CIRLCE",
        OnThrowAway = PFunc_OnThrowAway_HoleCircle,
    };

    public static void HoleCircle_RecordCharmTry(Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleCircle(PowerupScript powerup) { }

    private static CatalogueEntry Hole_Romboid => new(
        Identifier.Hole_Romboid, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_HOLE_ROMBOID")
    {
        Template = "Powerup Hole Romboid",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_ROMBOID",
        OnThrowAway = PFunc_OnThrowAway_HoleRomboid,
    };

    public static void HoleRomboid_RecordCharmTry(Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleRomboid(PowerupScript powerup) { }

    private static CatalogueEntry Hole_Cross => new(
        Identifier.Hole_Cross, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_HIGH_HIGH, "POWERUP_NAME_HOLE_CROSS")
    {
        Template = "Powerup Hole Cross",
        UnlockMissionKey = "POWERUP_UNLOCK_HOLE_CROSS",
        OnThrowAway = PFunc_OnThrowAway_HoleCross,
    };

    public static void HoleCross_RecordAbilityTry(AbilityScript.Identifier identifier) { }

    private static void PFunc_OnThrowAway_HoleCross(PowerupScript powerup) { }
}
