namespace Quarnvale;

/// <summary>Small things that are kept between two starts and belong to no record: a text for each key, in one file.</summary>
public static class StoredValues
{
    private static Dictionary<string, string>? values;

    static StoredValues() => StaticState.OnReset(() => values = null);

    private static Dictionary<string, string> Values => values ??= Read();

    private static string File => Path.Combine(PlatformDataMaster.SettingsFolderPath, "StoredValues.json");

    public static string? Get(string key) => Values.GetValueOrDefault(key);

    /// <summary>Written down at once.</summary>
    /// <param name="value">Nothing: the key is forgotten.</param>
    public static void Set(string key, string? value)
    {
        if (value is null)
            Values.Remove(key);
        else
            Values[key] = value;
        try
        {
            PlatformDataMaster.WriteWhole(File, PlatformDataMaster.ToJson(Values));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception("StoredValues.Set", exception);
        }
    }

    private static Dictionary<string, string> Read()
    {
        try
        {
            if (!System.IO.File.Exists(File))
                return [];
            return PlatformDataMaster.FromJson<Dictionary<string, string>>(System.IO.File.ReadAllText(File), out _) ?? [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception("StoredValues.Read", exception);
            return [];
        }
    }
}
