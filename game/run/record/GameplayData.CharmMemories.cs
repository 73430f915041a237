/*
 * Keeps what charms remember in the run that Instance points to: coins per symbol, bonuses per
 * pattern, a queue of charms to restock, and one charm or ability for each hole charm. The static
 * accessors work without a run too: reads then give 0 or undefined, and writes are dropped. Symbol
 * coins exist twice, as live BigIntegers for play and as byte arrays, so Prepare must copy them
 * out before the byte arrays are saved and Restore must copy them back after loading. The pattern
 * bonuses are one array indexed by kind, whose length both serialization steps correct.
 */
namespace Quarnvale;

/// <remarks>What charms keep beside mere numbers: values of symbols and patterns, other charms, a favour.</remarks>
public sealed partial class GameplayData
{
    /// <summary>Coins that the giant mushroom adds to a kind of symbol; none to six and nine.</summary>
    public static BigInteger Powerup_GigaMushroom_SymbolValueGet(SymbolScript.Kind kind)
    {
        // Without a run the answer is 0, the same as for a symbol that has gained nothing, so
        // callers can add the result without a check.
        if (Instance is not { } run)
            return 0;
        switch (kind)
        {
            case SymbolScript.Kind.lemon: return run._powerupGigaMushroom_SymbLemonsValue;
            case SymbolScript.Kind.cherry: return run._powerupGigaMushroom_SymbCherriesValue;
            case SymbolScript.Kind.thrisk: return run._powerupGigaMushroom_SymbThrisksValue;
            case SymbolScript.Kind.bell: return run._powerupGigaMushroom_SymbBellsValue;
            case SymbolScript.Kind.diamond: return run._powerupGigaMushroom_SymbDiamondsValue;
            case SymbolScript.Kind.coins: return run._powerupGigaMushroom_SymbCoinsValue;
            case SymbolScript.Kind.seven: return run._powerupGigaMushroom_SymbSevensValue;
            case SymbolScript.Kind.six or SymbolScript.Kind.nine: return 0;
            // A kind without a field is logged and counts as 0, so play goes on. A new symbol
            // needs a case here, one in the setter, and a line in both serialization methods.
            default:
                Log.Error($"GameplayData.Powerup_GigaMushroom_SymbolValueGet(): symbol not handled: {kind}");
                return 0;
        }
    }

    /// <summary>
    /// Replaces the stored amount instead of adding to it; to raise it, a caller reads the old
    /// amount first and passes the sum.
    /// </summary>
    public static void Powerup_GigaMushroom_SymbolValueSet(SymbolScript.Kind kind, BigInteger value)
    {
        if (Instance is not { } run)
            return;
        // Clamped before the switch, so no case can store a negative amount: -5 is kept as 0.
        value = BigInteger.Max(value, 0);
        switch (kind)
        {
            case SymbolScript.Kind.lemon: run._powerupGigaMushroom_SymbLemonsValue = value; break;
            case SymbolScript.Kind.cherry: run._powerupGigaMushroom_SymbCherriesValue = value; break;
            case SymbolScript.Kind.thrisk: run._powerupGigaMushroom_SymbThrisksValue = value; break;
            case SymbolScript.Kind.bell: run._powerupGigaMushroom_SymbBellsValue = value; break;
            case SymbolScript.Kind.diamond: run._powerupGigaMushroom_SymbDiamondsValue = value; break;
            case SymbolScript.Kind.coins: run._powerupGigaMushroom_SymbCoinsValue = value; break;
            case SymbolScript.Kind.seven: run._powerupGigaMushroom_SymbSevensValue = value; break;
            // Dropped without a log entry, since the getter answers 0 for these two kinds whatever
            // was set; only a truly unknown kind is reported.
            case SymbolScript.Kind.six or SymbolScript.Kind.nine: break;
            default: Log.Error($"GameplayData.Powerup_GigaMushroom_SymbolValueSet(): symbol not handled: {kind}"); break;
        }
    }

    /// <summary>What pareidolia adds to the value of a kind of pattern.</summary>
    public static double Powerup_PareidoliaMultiplierBonus_Get(PatternScript.Kind kind) =>
        Instance is { } run && IsPattern(kind) ? run._powerupPareidolia_PatternBonuses[(int)kind] : 0;

    /// <summary>
    /// Stores the bonus as given, with no lower limit, unlike the coins of the mushroom. A kind
    /// that IsPattern rejects is ignored silently, which keeps the index inside the array as long
    /// as its length has been ensured.
    /// </summary>
    public static void Powerup_PareidoliaMultiplierBonus_Set(PatternScript.Kind kind, double n)
    {
        if (Instance is { } run && IsPattern(kind))
            run._powerupPareidolia_PatternBonuses[(int)kind] = n;
    }

    /// <summary>Queues a charm that the store brings back.</summary>
    public static void PowerupResurrection_AddCharm(PowerupScript.Identifier identifier) =>
        Instance?._powerupResurrection_PowerupsToRestock.Add(identifier);

    /// <summary>The charm that has waited longest; with <paramref name="pop"/> it leaves the queue.</summary>
    public static PowerupScript.Identifier PowerupResurrection_GetNextPowerup(bool pop)
    {
        // The list pattern fails both for no run and for an empty queue, so undefined means that
        // nothing waits. Otherwise it takes the first entry and the list itself in one step.
        if (Instance?._powerupResurrection_PowerupsToRestock is not [var next, ..] waiting)
            return PowerupScript.Identifier.undefined;
        // Removing from the front while charms are added at the back keeps the order of arrival.
        // With A and B waiting, calls with false keep returning A; one call with true returns A
        // and leaves B first.
        if (pop)
            waiting.RemoveAt(0);
        return next;
    }

    /// <summary>
    /// Undefined stands both for no run and for a stored undefined, so a caller can't tell the two
    /// apart.
    /// </summary>
    public static PowerupScript.Identifier PowerupHoleCircle_CharmGet() =>
        Instance?._powerupHoleCircle_CharmIdentifier ?? PowerupScript.Identifier.undefined;

    public static void PowerupHoleCircle_CharmSet(PowerupScript.Identifier identifier) =>
        Instance?._powerupHoleCircle_CharmIdentifier = identifier;

    public static PowerupScript.Identifier PowerupHoleRomboid_CharmGet() =>
        Instance?._powerupHoleRomboid_CharmIdentifier ?? PowerupScript.Identifier.undefined;

    public static void PowerupHoleRomboid_CharmSet(PowerupScript.Identifier identifier) =>
        Instance?._powerupHoleRomboid_CharmIdentifier = identifier;

    /// <summary>
    /// Unlike the circle and the romboid, which each remember a charm, the cross remembers an
    /// ability, so its undefined comes from another enum.
    /// </summary>
    public static AbilityScript.Identifier PowerupHoleCross_AbilityGet() =>
        Instance?._powerupHoleCross_AbilityIdentifier ?? AbilityScript.Identifier.undefined;

    public static void PowerupHoleCross_AbilitySet(AbilityScript.Identifier identifier) =>
        Instance?._powerupHoleCross_AbilityIdentifier = identifier;

    /// <summary>
    /// Overwrites the byte arrays from the live values, so a change made after this call is missing
    /// from them until it runs again. ToByteArray writes the lowest byte first, with a sign: 300
    /// becomes 44, 1, and 200 becomes 200, 0.
    /// </summary>
    public void Powerup_GigaMushroom_SerializationPrepare()
    {
        _powerupGigaMushroom_SymbLemonsValue_ByteArray = _powerupGigaMushroom_SymbLemonsValue.ToByteArray();
        _powerupGigaMushroom_SymbCherriesValue_ByteArray = _powerupGigaMushroom_SymbCherriesValue.ToByteArray();
        _powerupGigaMushroom_SymbThrisksValue_ByteArray = _powerupGigaMushroom_SymbThrisksValue.ToByteArray();
        _powerupGigaMushroom_SymbBellsValue_ByteArray = _powerupGigaMushroom_SymbBellsValue.ToByteArray();
        _powerupGigaMushroom_SymbDiamondsValue_ByteArray = _powerupGigaMushroom_SymbDiamondsValue.ToByteArray();
        _powerupGigaMushroom_SymbCoinsValue_ByteArray = _powerupGigaMushroom_SymbCoinsValue.ToByteArray();
        _powerupGigaMushroom_SymbSevensValue_ByteArray = _powerupGigaMushroom_SymbSevensValue.ToByteArray();
    }

    /// <summary>
    /// The reverse of SerializationPrepare, field by field. It replaces the live values, so calling
    /// it in the middle of play would bring back the amounts of the last Prepare or load.
    /// </summary>
    public void Powerup_GigaMushroom_SerializationRestore()
    {
        _powerupGigaMushroom_SymbLemonsValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbLemonsValue_ByteArray, 0);
        _powerupGigaMushroom_SymbCherriesValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbCherriesValue_ByteArray, 0);
        _powerupGigaMushroom_SymbThrisksValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbThrisksValue_ByteArray, 0);
        _powerupGigaMushroom_SymbBellsValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbBellsValue_ByteArray, 0);
        _powerupGigaMushroom_SymbDiamondsValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbDiamondsValue_ByteArray, 0);
        _powerupGigaMushroom_SymbCoinsValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbCoinsValue_ByteArray, 0);
        _powerupGigaMushroom_SymbSevensValue = BigIntegerFromByteArray(_powerupGigaMushroom_SymbSevensValue_ByteArray, 0);
    }

    /// <summary>A loaded array may be missing or of another length.</summary>
    public void PowerupPareidoliaArrayEnsure()
    {
        // The pattern also fails on null, and Array.Resize then creates a new array. Otherwise it
        // keeps the entries that fit and fills new ones with 0: an array two short gets two zeros
        // at its end, one too long loses its tail.
        if (_powerupPareidolia_PatternBonuses is not { Length: (int)PatternScript.Kind.count })
            Array.Resize(ref _powerupPareidolia_PatternBonuses!, (int)PatternScript.Kind.count);
    }

    public void Powerup_Pareidolia_SerializationPrepare() => PowerupPareidoliaArrayEnsure();

    public void Powerup_Pareidolia_SerializationRestore() => PowerupPareidoliaArrayEnsure();

    /// <summary>
    /// The upper bound is exclusive because count is the array's length, so as an index it would
    /// lie one past the end.
    /// </summary>
    private static bool IsPattern(PatternScript.Kind kind) => kind is >= PatternScript.Kind.jackpot and < PatternScript.Kind.count;
}
