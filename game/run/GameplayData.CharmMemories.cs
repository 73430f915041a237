/*
 * Gives the charms' memories static accessors, so callers need no run at hand. The numeric reads
 * answer 0 and the reads of a charm or ability answer undefined. Saving and loading have a pair of
 * methods for each charm that keeps a table, one to prepare and one to restore.
 */
namespace Quarnvale;

/// <summary>What the giant mushroom, pareidolia, resurrection and hole charms remember.</summary>
public sealed partial class GameplayData
{
    public static BigInteger Powerup_GigaMushroom_SymbolValueGet(SymbolScript.Kind kind) => 0;

    public static void Powerup_GigaMushroom_SymbolValueSet(SymbolScript.Kind kind, BigInteger value) { }

    public static double Powerup_PareidoliaMultiplierBonus_Get(PatternScript.Kind kind) => 0;

    public static void Powerup_PareidoliaMultiplierBonus_Set(PatternScript.Kind kind, double n) { }

    public static void PowerupResurrection_AddCharm(PowerupScript.Identifier identifier) { }

    /// <summary>
    /// Callers must be ready for undefined, which stands for no charm; it is not a charm to look
    /// up.
    /// </summary>
    public static PowerupScript.Identifier PowerupResurrection_GetNextPowerup(bool pop) => PowerupScript.Identifier.undefined;

    public static PowerupScript.Identifier PowerupHoleCircle_CharmGet() => PowerupScript.Identifier.undefined;

    public static void PowerupHoleCircle_CharmSet(PowerupScript.Identifier identifier) { }

    public static PowerupScript.Identifier PowerupHoleRomboid_CharmGet() => PowerupScript.Identifier.undefined;

    public static void PowerupHoleRomboid_CharmSet(PowerupScript.Identifier identifier) { }

    public static AbilityScript.Identifier PowerupHoleCross_AbilityGet() => AbilityScript.Identifier.undefined;

    public static void PowerupHoleCross_AbilitySet(AbilityScript.Identifier identifier) { }

    public void Powerup_GigaMushroom_SerializationPrepare() { }

    public void Powerup_GigaMushroom_SerializationRestore() { }

    public void PowerupPareidoliaArrayEnsure() { }

    /// <summary>
    /// Preparing and restoring share the same step, so a change to PowerupPareidoliaArrayEnsure
    /// affects both directions.
    /// </summary>
    public void Powerup_Pareidolia_SerializationPrepare() => PowerupPareidoliaArrayEnsure();

    public void Powerup_Pareidolia_SerializationRestore() => PowerupPareidoliaArrayEnsure();
}
