/*
 * Turns a card into its rarity and the rarity into the chance that a pack turns the card down.
 * CardGetFromPack compares that threshold with a random number, and OrderWeightGet sorts by the
 * rarity's value.
 */
namespace Quarnvale;

public static partial class RunModifierScript
{
    /// <summary>
    /// The values index RejectionThresholds, so a new rarity needs a threshold at the same place.
    /// </summary>
    public enum Rarity
    {
        common = 0,
        uncommon = 1,
        rare = 2,
        epic = 3,
        count = 4,
        undefined = 5,
    }

    /// <summary>How often a pack rejects a card of each rarity.</summary>
    private static readonly float[] RejectionThresholds = [0, 0.15f, 0.35f, 0.5f];

    public static Rarity RarityGet(Identifier identifier)
    {
        if (Entry(identifier) is { } entry)
            return entry.Rarity;
        // Reached for count, undefined and values outside the enum, for which Entry has no row.
        Log.Error($"RunModifierScript.RarityGet(): rarity not handled for run modifier: {identifier}");
        return Rarity.undefined;
    }

    /// <summary>From 0 to 1; what has no rarity is always rejected.</summary>
    public static float RarityThresholdGet(Identifier identifier)
    {
        var rarity = RarityGet(identifier);
        // Rarity.undefined is 5 and so fails this test, which keeps it from reading past the four
        // thresholds. A rare card, 2, gets 0.35: a random 0.2 rejects it, 0.35 accepts it.
        if (rarity < Rarity.count)
            return RejectionThresholds[(int)rarity];
        Log.Error($"RunModifierScript.RarityThresholdGet(): rarity not handled: {rarity}");
        return 1;
    }
}
