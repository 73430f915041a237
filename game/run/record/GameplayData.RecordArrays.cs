/*
 * Hands out the run's record arrays ready for use: the right length, no null entries, and symbols,
 * patterns and charms in enum order. The first call for each of those three sends the saved array
 * through Completed, which matches records to enum names, and sets a flag on the run; later calls
 * return the same array. The extra luck array has no flag and is checked at each call instead.
 * Save preparation calls all four, so the order also reaches the save.
 */
namespace Quarnvale;

/// <remarks>
/// One record for each symbol, pattern and charm, at the place of its value. The saved arrays are put in order by name:
/// once for each run, whether loading, saving or the first look-up comes first.
/// </remarks>
public sealed partial class GameplayData
{
    public static SymbolData[] _EnsureSymbolsArray(GameplayData run)
    {
        // The null test covers an array that is gone although the flag is set: it is built anew
        // instead of being returned as null.
        if (!run._isSymbolsDataEnsured || run.symbolsData is null)
        {
            run._isSymbolsDataEnsured = true;
            // GetNames sorts by unsigned value, so the slice keeps the names below count. Index
            // and value agree only while the kinds run from 0 without gaps or aliases.
            run.symbolsData = Completed(
                run.symbolsData, Enum.GetNames<SymbolScript.Kind>()[..(int)SymbolScript.Kind.count], "Symbol",
                symbol => symbol.symbolKindAsString, NewSymbol);
        }
        return run.symbolsData;
    }

    public static PatternData[] _EnsurePatternsArray(GameplayData run)
    {
        if (!run._isPatternsDataEnsured || run.patternsData is null)
        {
            run._isPatternsDataEnsured = true;
            run.patternsData = Completed(
                run.patternsData, Enum.GetNames<PatternScript.Kind>()[..(int)PatternScript.Kind.count], "Pattern",
                pattern => pattern.patternKindAsString, NewPattern);
        }
        return run.patternsData;
    }

    public static PowerupData[] _EnsurePowerupDataArray(GameplayData run)
    {
        if (!run._isPowerupsDataEnsured || run.powerupsData is null)
        {
            run._isPowerupsDataEnsured = true;
            // Matching goes by the saved string, because _identifier is left out of the JSON and
            // is undefined after loading.
            run.powerupsData = Completed(
                run.powerupsData, Enum.GetNames<PowerupScript.Identifier>()[..(int)PowerupScript.Identifier.count], "Powerup",
                charm => charm.powerupIdentifierAsString, NewPowerup);
        }
        return run.powerupsData;
    }

    public static ExtraLuckEntry[] _ExtraLuckEnsureArray(GameplayData run)
    {
        if (run.extraLuckEntries is { Length: not EXTRA_LUCK_MAX_ENTRIES })
        {
            Log.Warning(
                "ExtraLuckEntries array has wrong size. Has the game been updated? Resizing array to " + EXTRA_LUCK_MAX_ENTRIES);
        }
        // Also holds for null, which Array.Resize turns into a new array without the warning
        // above. A longer array loses its tail; a shorter one gains null entries.
        if (run.extraLuckEntries is not { Length: EXTRA_LUCK_MAX_ENTRIES })
            Array.Resize(ref run.extraLuckEntries, EXTRA_LUCK_MAX_ENTRIES);
        // The ref variable makes the assignment land in the array itself.
        foreach (ref var entry in run.extraLuckEntries.AsSpan())
            entry ??= new ExtraLuckEntry();
        return run.extraLuckEntries;
    }

    private static SymbolData NewSymbol(int _, string name)
    {
        var symbol = new SymbolData();
        symbol.Initialize(name);
        return symbol;
    }

    private static PatternData NewPattern(int _, string name)
    {
        var pattern = new PatternData();
        pattern.Initialize(name);
        return pattern;
    }

    private static PowerupData NewPowerup(int value, string name)
    {
        var charm = new PowerupData();
        // The index in the name list serves as the enum value, from which Initialize looks up the
        // maximum charges.
        charm.Initialize((PowerupScript.Identifier)value, name);
        return charm;
    }

    /// <summary>
    /// Brings the saved records into the order of <paramref name="names"/> and makes those that lack. What bears no known
    /// name any more is lost.
    /// </summary>
    private static T[] Completed<T>(T[]? saved, string[] names, string word, Func<T, string?> nameOf, Func<int, string, T> create)
        where T : class
    {
        // With nothing saved, all records are created without a warning.
        if (saved is null)
            return [.. names.Select((name, i) => create(i, name))];
        if (saved.Length != names.Length)
            Log.Warning($"{word}sData array has wrong size. Has the game been updated? Resizing array to {names.Length}");

        var strangers = saved.Where(static record => record is not null).ToList();
        var records = new T[names.Length];
        for (var i = 0; i < names.Length; i++)
        {
            // With names A, B, C and saved records C, X, A, the result is the saved A, a new B and
            // the saved C, while X stays behind.
            var place = strangers.FindIndex(record => nameOf(record) == names[i]);
            if (place >= 0)
            {
                records[i] = strangers[place];
                // Taking the match out leaves only unclaimed records for the check below. Of two
                // records with the same name the first is kept and the second counts as lost.
                strangers.RemoveAt(place);
                continue;
            }
            records[i] = create(i, names[i]);
            Log.Warning($"Warning! {word}Data for {names[i]} was not found. Created new data.");
        }
        if (strangers.Count > 0)
            Log.Warning($"Some {word}s Run-Data might be lost. Ctrl+Tab to close, or just wait a few seconds.");
        return records;
    }
}
