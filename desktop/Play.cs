using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Quarnvale.Desktop;

/// <summary>The game in its window, frame after frame until its end.</summary>
internal static class Play
{
    public static void Run(GameWindow window, Options options)
    {
        if (options.IsPhone)
            Game.Platform = PlatformMaster.PlatformKind.Android;
        // It opened in one size for all, which may be too large for this screen.
        else if (options.IsPlayed && !window.IsFullScreen)
            window.SetWindow(window.WindowWidth, window.WindowHeight, fullScreen: false);
        Game.IsForDevelopers = options.IsForDevelopers;
        using var devices = new DesktopDevices();
        Input.Devices = devices;
        Loudspeakers.OpenInBackground();
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseAsAWindow);
        using var interruption = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseAsAWindow);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseAsAWindow);
        // When the game breaks down, what it saved last may still wait for its turn.
        AppDomain.CurrentDomain.UnhandledException += (_, _) => PlatformDataMaster.FinishAtOnce();
        using var show = RoomOnShow.For(options);
        var camera = options.Camera is { } pose ? new FreeCamera(pose.Place, pose.Angles, filmsOnly: !options.IsPlayed) : null;
        Game.Open();

        var shots = new Shots(options.Shots);
        var figures = options.Measure > 0 ? new Figures(options.Measure, show is null ? "" : $", {show.Name}") : null;
        // Pictures and figures are of the room: nobody is there to read warnings and click them away.
        var skipsIntro = options.Shots.Count > 0 || figures is not null || camera is not null;
        var last = Stopwatch.GetTimestamp();
        while (!Application.HasQuit && !shots.AreDone && figures is not { AreDone: true })
        {
            if (window.CloseAsked)
                Application.Quit();
            var now = Stopwatch.GetTimestamp();
            Game.Step(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            figures?.NoteStep();
            if (skipsIntro && Level.CurrentSceneIndex == Level.SceneIndex.Intro)
            {
                skipsIntro = false;
                Game.SkipIntro(Level.SceneIndex.Game, showsTitle: false);
            }
            show?.Step();
            camera?.Step();

            window.Painter.DrawFrame(window.WindowWidth, window.WindowHeight);
            figures?.NoteDrawn();
            shots.SaveDue(window);
            if (figures is not null)
                (window.TargetFrameRate, window.VSync) = (0, false);
            window.Show();
            figures?.NoteShown();
        }
        Loudspeakers.Close();
        figures?.Print();
    }

    /// <summary>Whoever logs out or presses Ctrl+C loses nothing either.</summary>
    private static void CloseAsAWindow(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Application.Quit();
    }
}
