using System.Text;

namespace Quarnvale;

/// <remarks>Computers and phones do the same with files and differ in what they tell about failures.</remarks>
public sealed partial class PlatformDataMaster
{
    private const string UNFINISHED_FILE_EXTENSION = ".new";

    /// <summary>
    /// Replaces the file as a whole: whenever the program or the machine dies, either the old text lies there or the new one.
    /// </summary>
    public static void WriteWhole(string path, string data)
    {
        MakeFolderOf(path);
        var unfinished = path + UNFINISHED_FILE_EXTENSION;
        var file = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None);
        try
        {
            using (file)
            {
                file.Write(Encoding.UTF8.GetBytes(data));
                file.Flush(flushToDisk: true);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            // On a full disk the piece would take the room that the next file needs.
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Gives a file another name beside its own, and a number when a file of that name already lies there.</summary>
    public static bool SetAside(string path, string appendix)
    {
        try
        {
            File.Move(path, NamesBeside(path, appendix).First(static name => !File.Exists(name)));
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

    private static IEnumerable<string> NamesBeside(string path, string appendix)
    {
        var (name, extension) = (Path.ChangeExtension(path, null) + appendix, Path.GetExtension(path));
        yield return name + extension;
        for (var number = 2; ; number++)
            yield return $"{name}_{number}{extension}";
    }

    private static bool _Save_Desktop(string path, string data)
    {
        try
        {
            WriteWhole(path, data);
            return true;
        }
        catch (Exception)
        {
            var warning = "Failed to save file at path: " + path;
            // It covers half the picture; a line in the corner goes on saying so.
            if (!unwritten.ContainsKey(path))
                ConsolePrompt.LogWarning(warning, "");
            Log.Warning(warning);
            return false;
        }
    }

    private static bool _Save_Android(string path, string data)
    {
        try
        {
            WriteWhole(path, data);
            return true;
        }
        catch (Exception failure)
        {
            Log.Warning("Failed to save file at path: " + path + ". Error: " + failure.Message);
            if (PlatformMaster.PlatformIsMobile())
                Log.Warning("Android save failed at path: " + path);
            return false;
        }
    }

    private static string _Load_Desktop(string path)
    {
        try
        {
            return Read(path);
        }
        catch (Exception)
        {
            // Who asked knows whether there should have been a file, and what that means.
            return LOAD_FAILED_DATA_VALUE;
        }
    }

    private static string _Load_Android(string path)
    {
        try
        {
            return Read(path);
        }
        catch (Exception failure)
        {
            Log.Warning("Failed to load file at path: " + path + ". Error: " + failure.Message);
            if (PlatformMaster.PlatformIsMobile())
                Log.Warning("Android load failed at path: " + path);
            return LOAD_FAILED_DATA_VALUE;
        }
    }

    private static bool _Delete_Desktop(string path)
    {
        try
        {
            MakeFolderOf(path);
            File.Delete(path);
            return true;
        }
        catch (Exception)
        {
            Log.Warning("Failed to delete file at path: " + path);
            return false;
        }
    }

    private static bool _Delete_Android(string path)
    {
        try
        {
            MakeFolderOf(path);
            File.Delete(path);
            return true;
        }
        catch (Exception failure)
        {
            Log.Warning("Android delete failed at pat: " + path + ". Error: " + failure.Message);
            return false;
        }
    }

    private static string Read(string path)
    {
        MakeFolderOf(path);
        return File.Exists(path) ? File.ReadAllText(path) : LOAD_FAILED_DATA_VALUE;
    }

    private static void MakeFolderOf(string path) => Directory.CreateDirectory(Path.GetDirectoryName(path)!);
}
