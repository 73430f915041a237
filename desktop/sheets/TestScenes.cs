namespace Quarnvale.Desktop;

/// <summary>The developers' scenes, without the game around them.</summary>
internal static class TestScenes
{
    /// <summary>Nothing: there is no scene of that name.</summary>
    public static Scene? Find(string? name) => name switch
    {
        "numbers" => NumbersTestScene.Scene,
        "texts" => TextTestScene.Scene,
        "letters" => LetterTestScene.Scene,
        _ => null,
    };

    public static void Show(Scene scene, GameWindow window, Options options)
    {
        using var devices = new DesktopDevices();
        Input.Devices = devices;
        (TextTestScene.Page, LetterTestScene.Page) = (Math.Clamp(options.Page, 1, 4), options.Page);
        Scenes.Register(scene);
        Scenes.Load(scene.Index);

        SheetWindow.Run(window, options);
    }
}
