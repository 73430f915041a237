/*
 * Starts the program and chooses what it does: print the help, measure without a window, save
 * sounds or the icon, show a sheet or play. The tasks that need no window come first and return
 * early; the rest share the lock, the window and the handling of their errors. The exit code is 0
 * when all went well, 1 when the window or a file failed, and 2 when the command line wasn't
 * understood.
 */
using SDL;

namespace Quarnvale.Desktop;

public static class Program
{
    public static int Main(string[] words)
    {
        SystemFormats.DoWithoutIfMissing();
        // Found anywhere among the words, and before Read could stumble over the others.
        if (words.Contains("--help"))
        {
            Console.WriteLine(Options.Help);
            return 0;
        }
        Options options;
        try
        {
            options = Options.Read(words);
        }
        catch (FormatException exception)
        {
            Console.Error.WriteLine(exception.Message);
            Console.Error.WriteLine(Options.Help);
            return 2;
        }
        if (options.IsWindowless)
        {
            Windowless.Measure(options.Measure);
            return 0;
        }
        Log.Written += static (level, text) =>
        {
            if (level == LogLevel.Message)
                Console.WriteLine(text);
            else
                Console.Error.WriteLine($"{level}: {text}");
        };
        if (options.Sounds is not null)
        {
            SoundSheet.Save(options.Sounds);
            return 0;
        }
        if (options.Icon is not null)
        {
            WindowIcon.Save(options.Icon);
            return 0;
        }
        FrameTasks.LogForgotten();
        try
        {
            // Only a played game takes the lock, so shots, sheets and measurements can run beside
            // one. The window is disposed of first and the lock last, as using goes backwards.
            using var folder = options.IsPlayed ? DataFolderLock.Take(Game.UsualDataFolder()) : null;
            using var window = OpenWindow(options);
            Application.Host = window;
            if (TestScenes.Find(options.Sheet) is { } scene)
                TestScenes.Show(scene, window, options);
            else if (options.Sheet == "charms")
                CharmSheet.Show(window, options);
            else if (options.Sheet is not null)
                CatalogueSheet.Show(window, options);
            else
                Play.Run(window, options);
            return 0;
        }
        catch (NoWindowException)
        {
            return EndWith(Game.TextWithoutGame("GAME_HAS_NO_WINDOW"), options);
        }
        catch (IOException exception)
        {
            // The message of DataFolderLock.Take also arrives here when another game holds the
            // folder.
            return EndWith(exception.Message, options);
        }
    }

    /// <summary>The first scene is made meanwhile.</summary>
    private static GameWindow OpenWindow(Options options)
    {
        var warmUp = Task.Run(Game.WarmUp);
        // Exit skips the finally below, so this waits for the warm-up itself.
        OpeningErrors.Watch(() =>
        {
            warmUp.Wait();
            Environment.Exit(EndWith(Game.TextWithoutGame("GAME_HAS_NO_WINDOW"), options));
        });
        try
        {
            return new("Quarnvale", options.IsPhone, options is { IsPlayed: true, IsPhone: false } && Game.OpensFullScreen());
        }
        finally
        {
            OpeningErrors.Ignore();
            warmUp.Wait();
        }
    }

    /// <summary>Started by a double click, the game has no terminal.</summary>
    private static unsafe int EndWith(string message, Options options)
    {
        Console.Error.WriteLine(message);
        // On Windows, or when the error output leads elsewhere, the text could go unseen, so a
        // played game shows it in a box too.
        if (options.IsPlayed && (OperatingSystem.IsWindows() || Console.IsErrorRedirected))
            SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Quarnvale", message, null);
        return 1;
    }
}
