using System.Diagnostics;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>Shows what stands in the world, without the game, until the window is closed or the pictures are saved.</summary>
internal static class SheetWindow
{
    /// <param name="drawOver">What lies over each picture, such as names.</param>
    public static void Run(GameWindow window, Options options, Action? drawOver = null)
    {
        var shots = new Shots(options.Shots);
        var last = Stopwatch.GetTimestamp();
        window.TargetFrameRate = 60;
        while (!window.CloseAsked && !shots.AreDone)
        {
            var now = Stopwatch.GetTimestamp();
            World.Step(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            window.Painter.DrawFrame(window.WindowWidth, window.WindowHeight);
            if (drawOver is not null)
            {
                drawOver();
                Rlgl.DrawRenderBatchActive();
            }
            shots.SaveDue(window);
            window.Show();
        }
    }
}
