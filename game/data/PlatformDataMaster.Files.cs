using System.Text;

namespace Quarnvale;

/// <remarks>Computers and phones do the same with files and differ in what they tell about failures.</remarks>
public sealed partial class PlatformDataMaster
{
    /// <summary>Of what lay there before the last save.</summary>
    private const string EARLIER_FILE_EXTENSION = ".old";

    private const string UNFINISHED_FILE_EXTENSION = ".new";

    /// <summary>
    /// Replaces the file as a whole: whenever the program or the machine dies, either the old text lies there or the new one. The
    /// old one stays beside it; see <see cref="BringBackEarlier"/>.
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
            Replace(path, unfinished);
        }
        catch
        {
            // On a full disk the piece would take the room that the next file needs.
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Also what lay there before the last save.</summary>
    public static void DeleteWhole(string path)
    {
        MakeFolderOf(path);
        // That one first: if only the other went, it would come back at the next start.
        File.Delete(path + EARLIER_FILE_EXTENSION);
        File.Delete(path);
    }

    /// <summary>Moves names only, and copies nothing where the disk can do without: this happens while somebody plays.</summary>
    private static void Replace(string path, string unfinished)
    {
        try
        {
            if (File.Exists(path))
            {
                File.Replace(unfinished, path, path + EARLIER_FILE_EXTENSION, ignoreMetadataErrors: true);
                return;
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Where there is no room for both, the new file counts more.
        }
        File.Move(unfinished, path, overwrite: true);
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
            DeleteWhole(path);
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
            DeleteWhole(path);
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
