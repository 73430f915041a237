using System.Text;

namespace Quarnvale;

/// <summary>
/// The real game without a window, as fresh as a new process, on a clock that the caller moves. One at a time in a process.
/// </summary>
/// <remarks>Awaited tasks of the game go on only while it steps: don't <c>await</c> them, run until they are done.</remarks>
public sealed class HeadlessGame : IDisposable
{
    private const double LongestStart = 60;

    private static HeadlessGame? current;

    private readonly List<string> errors = [];
    private readonly SynchronizationContext? contextBefore;
    private readonly double step;
    private readonly bool ownsDataFolder;

    static HeadlessGame() => StaticState.OnReset(() => current = null);

    private HeadlessGame(HeadlessOptions options)
    {
        // Somebody may not have ended the last game.
        contextBefore = current is { } last ? last.contextBefore : SynchronizationContext.Current;
        StaticState.Reset();
        current = this;
        step = 1.0 / options.FrameRate;
        ownsDataFolder = options.DataFolder is null;
        DataFolder = options.DataFolder ?? Directory.CreateTempSubdirectory("quarnvale-").FullName;
        Log.Written += NoteError;
        Host = new() { DisplayWidth = options.Display.Width, DisplayHeight = options.Display.Height };
        Host.SetWindow(Host.DisplayWidth * 2 / 3, Host.DisplayHeight * 2 / 3, fullScreen: false);
        if (options.Platform is PlatformMaster.PlatformKind.Android or PlatformMaster.PlatformKind.iOS)
            Host.PixelsPerInch = options.PixelsPerInch;
        Application.Host = Host;
        Engine.Input.Devices = Input.Devices;
        Application.DataFolder = DataFolder;
        if (options.Seed is { } seed)
        {
            GameplayData.FreshSeed = seed;
            Chance.Seed(seed);
        }
        if (options.Platform is { } platform)
            Game.Platform = platform;
        Game.IsForDevelopers = options.IsForDevelopers;
        FrameTasks.UsesThreads = false;
        Game.Open();
    }

    /// <summary>The window that isn't there: its sizes, pointer and opened links.</summary>
    public NoHost Host { get; }

    public HeadlessInput Input { get; } = new();

    public string DataFolder { get; }

    /// <summary>Every error that was logged since the start, failures of hooks and routines included.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>Returns when the scene asked for stands and has run its first frame.</summary>
    public static HeadlessGame Start(HeadlessOptions? options = null)
    {
        options ??= new();
        var game = new HeadlessGame(options);
        try
        {
            game.Reach(options.Scene, options.ShowsTitle);
            return game;
        }
        catch
        {
            game.Dispose();
            throw;
        }
    }

    /// <summary>One frame.</summary>
    public void Step() => Game.Step(step);

    public void Run(double seconds)
    {
        for (var left = (long)Math.Round(seconds / step); left > 0; left--)
            Step();
    }

    /// <summary>Steps until the condition holds, and fails with what the game was doing when it never does.</summary>
    public void RunUntil(Func<bool> condition, double atMostSeconds = 30)
    {
        for (var left = (long)Math.Ceiling(atMostSeconds / step); !condition(); left--)
        {
            if (left <= 0)
                throw new TimeoutException($"Not reached within {atMostSeconds} s of game time.\n{Situation()}");
            Step();
        }
    }

    /// <summary>Leaves a game alone that was started after this one.</summary>
    public void Dispose()
    {
        if (current == this)
        {
            StaticState.Reset();
            SynchronizationContext.SetSynchronizationContext(contextBefore);
        }
        if (ownsDataFolder && Directory.Exists(DataFolder))
            Directory.Delete(DataFolder, recursive: true);
    }

    private void Reach(Level.SceneIndex scene, bool showsTitle)
    {
        Step();
        if (scene == Level.SceneIndex.Loading)
            return;
        RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Intro, LongestStart);
        if (scene == Level.SceneIndex.Intro)
            return;
        Game.SkipIntro(scene, showsTitle);
        RunUntil(() => Level.CurrentSceneIndex == scene, LongestStart);
    }

    private void NoteError(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }

    private static string Situation()
    {
        var text = new StringBuilder();
        text.AppendLine($"Scene: {Level.CurrentSceneIndex}, phase: {GameplayMaster.GetGamePhase()}");
        text.AppendLine($"Open: {Screens.NamesOfOpen()}");
        text.AppendLine("Last log lines:");
        foreach (var line in Log.LastLines.TakeLast(12))
            text.AppendLine($"  {line}");
        return text.ToString();
    }
}
