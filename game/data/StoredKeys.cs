/*
 * Keeps a dictionary in memory that is read from one JSON file on first use and written back whole
 * with each Set. A reset only forgets the memory; the next call reads the file again.
 */
namespace Quarnvale;

/// <summary>Small things that are noted once for an installation, such as a warning that was read. They stay when records are reset.</summary>
public static class StoredKeys
{
    private static Dictionary<string, int>? known;

    static StoredKeys() => StaticState.OnReset(() => known = null);

    private static string FilePath => Path.Combine(PlatformDataMaster.Mount, "StoredKeys.json");

    public static bool Has(string key) => Known().ContainsKey(key);

    public static void Set(string key, int value)
    {
        // Memory changes first, so Has answers yes even when the write below fails.
        Known()[key] = value;
        try
        {
            PlatformDataMaster.WriteWhole(FilePath, PlatformDataMaster.ToJson(Known()));
        }
        catch (Exception failure)
        {
            Log.Exception($"StoredKeys.Set {key}", failure);
        }
    }

    private static Dictionary<string, int> Known()
    {
        if (known is not null)
            return known;
        try
        {
            known = File.Exists(FilePath) ? PlatformDataMaster.FromJson<Dictionary<string, int>>(File.ReadAllText(FilePath), out _) : null;
        }
        catch (Exception failure)
        {
            Log.Exception("StoredKeys", failure);
        }
        // After a missing file or a failed read the empty dictionary is kept, so the file isn't
        // tried again.
        return known ??= [];
    }
}
