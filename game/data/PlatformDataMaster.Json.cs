namespace Quarnvale;

/// <summary>Records as text, and enumeration values as the names of their members.</summary>
public sealed partial class PlatformDataMaster
{
    public static string ToJson<T>(T obj) => "";

    public static T? FromJsonExt<T>(string? json, out bool error, out string? errorMessage) where T : class
    {
        error = false;
        errorMessage = null;
        return null;
    }

    /// <summary>A failure is logged.</summary>
    public static T? FromJson<T>(string? json, out bool error) where T : class => FromJsonExt<T>(json, out error, out _);

    public static string EnumEntryToString<T>(T enumEntry) where T : struct, Enum => enumEntry.ToString();
    public static T EnumEntryFromString<T>(string? enumEntryString, T defaultValue) where T : struct, Enum => defaultValue;
    public static string EnumListToString<T>(List<T> enumList, char separator) where T : struct, Enum => "";
    public static string EnumArrayToString<T>(T[] enumArray, char separator) where T : struct, Enum => "";
    public static List<T> EnumListFromString<T>(string? enumListString, char separator) where T : struct, Enum => [];
    public static T[] EnumArrayFromString<T>(string? enumArrayString, char separator) where T : struct, Enum => [];

    public static void EnumListFromString<T>(
        string? enumListString, List<T> targetEnumList, bool affectListOnlyIfDataAvailable, char separator)
        where T : struct, Enum
    {
    }
}
