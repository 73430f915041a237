using System.Text;

namespace Quarnvale;

/// <remarks>Enumeration values as their names, so that saved texts outlive a change of numbers.</remarks>
public sealed partial class PlatformDataMaster
{
    private static readonly StringBuilder enumSB = new(1024);

    public static string EnumEntryToString<T>(T enumEntry) where T : struct, Enum => enumEntry.ToString();

    /// <summary>The value of that exact name, or of that number.</summary>
    public static T EnumEntryFromString<T>(string? enumEntryString, T defaultValue) where T : struct, Enum =>
        TryReadEntry(enumEntryString, out T value) ? value : defaultValue;

    public static string EnumListToString<T>(List<T> enumList, char separator) where T : struct, Enum
    {
        enumSB.Clear();
        for (var i = 0; i < enumList.Count; i++)
        {
            if (i > 0)
                enumSB.Append(separator);
            enumSB.Append(enumList[i].ToString());
        }
        return enumSB.ToString();
    }

    public static string EnumArrayToString<T>(T[] enumArray, char separator) where T : struct, Enum =>
        EnumListToString([.. enumArray], separator);

    public static List<T> EnumListFromString<T>(string? enumListString, char separator) where T : struct, Enum
    {
        var list = new List<T>();
        EnumListFromString(enumListString, list, affectListOnlyIfDataAvailable: false, separator);
        return list;
    }

    public static void EnumListFromString<T>(
        string? enumListString, List<T> targetEnumList, bool affectListOnlyIfDataAvailable, char separator) where T : struct, Enum
    {
        if (string.IsNullOrEmpty(enumListString))
        {
            if (!affectListOnlyIfDataAvailable)
                targetEnumList.Clear();
            return;
        }

        targetEnumList.Clear();
        foreach (var piece in enumListString.Split(separator))
        {
            if (TryReadEntry(piece, out T value))
                targetEnumList.Add(value);
            else
                Log.Warning("PlatformDataMaster.EnumListFromString(): Failed parsing of string to enum. String: " + piece);
        }
    }

    public static T[] EnumArrayFromString<T>(string? enumArrayString, char separator) where T : struct, Enum =>
        [.. EnumListFromString<T>(enumArrayString, separator)];

    /// <summary>The platform's parser also joins names at commas; one entry never holds one.</summary>
    private static bool TryReadEntry<T>(string? text, out T value) where T : struct, Enum
    {
        value = default;
        return text is not null && !text.Contains(',') && Enum.TryParse(text, out value);
    }
}
