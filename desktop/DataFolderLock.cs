namespace Quarnvale.Desktop;

/// <summary>Held while a game is played: two that save into one folder would undo each other's progress.</summary>
internal static class DataFolderLock
{
    /// <summary>What Linux, macOS and Windows say when another process holds the file.</summary>
    private static readonly int[] Taken = [11, 35, unchecked((int)0x80070020)];

    /// <returns>Let go by itself when the process dies. Nothing where no file can be made: there nothing can be saved either.</returns>
    /// <exception cref="IOException">Another game holds it.</exception>
    public static FileStream? Take(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            return new(Path.Combine(folder, "Playing.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (Taken.Contains(exception.HResult))
        {
            throw new IOException($"{Game.TextWithoutGame("GAME_IS_PLAYED_ALREADY")}\n{folder}", exception);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"DataFolderLock.Take: {exception.Message}");
            return null;
        }
    }
}
