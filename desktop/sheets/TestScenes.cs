using System.Diagnostics;

namespace Quarnvale.Desktop;

/// <summary>The developers' scenes, without the game around them.</summary>
internal static class TestScenes
{
    /// <summary>Nothing: there is no scene of that name.</summary>
    public static Scene? Find(string? name) => name switch
    {
        "numbers" => NumbersTestScene.Scene,
        "texts" => TextTestScene.Scene,
        _ => null,
    };

    public static void Show(Scene scene, GameWindow window, Options options)
    {
        using var devices = new DesktopDevices();
        Input.Devices = devices;
        TextTestScene.Page = Math.Clamp(options.Page, 1, 4);
        Scenes.Register(scene);
        Scenes.Load(scene.Index);

        var shots = new Shots(options.Shots);
        var last = Stopwatch.GetTimestamp();
        window.TargetFrameRate = 60;
        while (!window.CloseAsked && !shots.AreDone)
        {
            var now = Stopwatch.GetTimestamp();
            World.Step(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            window.Painter.DrawFrame(window.WindowWidth, window.WindowHeight);
            shots.SaveDue(window);
            window.Show();
        }
    }
}
