namespace Quarnvale;

/// <remarks>
/// Files that are there but can't be read. Disks lose letters, and one is enough: what was saved before the last save then helps out.
/// Nothing is deleted.
/// </remarks>
public sealed partial class PlatformDataMaster
{
    /// <summary>Something was saved there, even if only the save before the last is left.</summary>
    public static bool IsThere(string path) => File.Exists(path) || File.Exists(path + EARLIER_FILE_EXTENSION);

    /// <summary>There is something in the file, but it wouldn't open: another program may hold it for a moment.</summary>
    /// <param name="text">What loading it gave.</param>
    public static bool IsOutOfReach(string path, string text) => text.Length == 0 && new FileInfo(path) is { Exists: true, Length: > 0 };

    /// <summary>
    /// One damaged letter can make a file unreadable. What lay there before the last save then takes its place, if that can be read;
    /// the damaged file stays beside it.
    /// </summary>
    /// <returns>What was read, also where nothing can be moved.</returns>
    public static T? BringBackEarlier<T>(string path, Func<string, T?> read) where T : class
    {
        var earlier = path + EARLIER_FILE_EXTENSION;
        T? record = null;
        try
        {
            record = File.Exists(earlier) ? read(File.ReadAllText(earlier)) : null;
            if (record is null)
                return null;
            Log.Warning($"PlatformDataMaster.BringBackEarlier(): {path} couldn't be read and is as it was one save before.");
            if (File.Exists(path))
                File.Move(path, FreeNameBeside(path, DAMAGED_APPENDIX));
            File.Move(earlier, path);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Exception($"PlatformDataMaster.BringBackEarlier {path}", failure);
        }
        return record;
    }

    /// <summary>A file that can't be read, and for which nothing earlier helps out, makes way, so that no save replaces it.</summary>
    /// <param name="text">What lies there, as far as it could be loaded.</param>
    public static T? ReadOrSetAside<T>(string path, string text, Func<string, T?> read) where T : class
    {
        if ((text.Length > 0 ? read(text) : null) is { } record)
            return record;
        if (BringBackEarlier(path, read) is { } earlier)
            return earlier;
        if (IsThere(path))
        {
            Log.Error($"PlatformDataMaster.ReadOrSetAside(): {path} can't be read and is set aside.");
            SetAside(path, CORRUPTED_APPENDIX);
        }
        return null;
    }

    /// <summary>
    /// Gives a file another name beside its own, and a number when a file of that name already lies there. The save before it goes
    /// along: alone it would be taken for the last one.
    /// </summary>
    public static bool SetAside(string path, string appendix)
    {
        try
        {
            foreach (var file in new[] { path, path + EARLIER_FILE_EXTENSION })
                if (File.Exists(file))
                    File.Move(file, FreeNameBeside(path, appendix));
            return true;
        }
        catch (Exception failure)
        {
            Log.Exception($"PlatformDataMaster.SetAside {path}", failure);
            return false;
        }
    }

    /// <summary>Leaves a copy beside the file under such a name, unless the same already lies there.</summary>
    public static void KeepCopy(string path, string appendix)
    {
        try
        {
            var content = File.ReadAllBytes(path);
            foreach (var copy in NamesBeside(path, appendix))
            {
                if (File.Exists(copy) && !File.ReadAllBytes(copy).AsSpan().SequenceEqual(content))
                    continue;
                File.WriteAllBytes(copy, content);
                return;
            }
        }
        catch (Exception failure)
        {
            Log.Exception($"PlatformDataMaster.KeepCopy {path}", failure);
        }
    }

    private static string FreeNameBeside(string path, string appendix) =>
        NamesBeside(path, appendix).First(static name => !File.Exists(name));

    private static IEnumerable<string> NamesBeside(string path, string appendix)
    {
        var (name, extension) = (Path.ChangeExtension(path, null) + appendix, Path.GetExtension(path));
        yield return name + extension;
        for (var number = 2; ; number++)
            yield return $"{name}_{number}{extension}";
    }
}
