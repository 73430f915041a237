namespace Quarnvale.Desktop;

public static class Program
{
    public static int Main(string[] words)
    {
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
        FrameTasks.LogForgotten();
        try
        {
            using var folder = options.IsPlayed ? DataFolderLock.Take(Game.UsualDataFolder()) : null;
            var warmUp = Task.Run(Game.WarmUp);
            using var window = new GameWindow("Quarnvale", options.IsPhone, options is { IsPlayed: true, IsPhone: false } && Game.OpensFullScreen());
            warmUp.Wait();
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
        catch (Exception exception) when (exception is IOException or NoWindowException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }
}
