/*
 * Follows one flash through a headless game: it is spawned for a camera, stands still during a
 * pause, fades, ends, and is then used again for another camera. The static instanceLast points to
 * it while it shows and is null once it is over.
 */
namespace Quarnvale.Tests;

public sealed class FlashScreenTests
{
    [Fact]
    public void A_flash_fades_while_the_game_runs_and_is_used_again()
    {
        using var game = HeadlessGame.Start();
        var camera = CameraGame.firstInstance!.myCamera!;
        var flash = FlashScreen.SpawnCamera(Color.Red, 1, 2, camera)!;
        Assert.Same(flash, FlashScreen.instanceLast);
        var canvas = flash.GameObject.Get<Canvas>()!;
        Assert.Equal((camera, 0.5f, camera.GameObject.Layer), (canvas.Camera, canvas.PlaneDistance, flash.GameObject.Layer));
        // A camera draws only the layers in its mask, so the flash must lie on one of them to be
        // seen.
        Assert.NotEqual(0u, camera.CullingMask & (1u << flash.GameObject.Layer));

        Tick.Paused = true;
        game.Run(seconds: 1);
        Assert.Equal(Color.Red, Shown(flash));
        Tick.Paused = false;
        game.Run(seconds: 0.25);
        // It loses 2 of opacity per second: 0.5 is left after 0.25 s, and after 0.55 s it is gone.
        Assert.Equal(0.5f, Shown(flash).A, 0.02);
        game.Run(seconds: 0.3);
        Assert.Null(FlashScreen.instanceLast);

        Data.SettingsData.inst.flashingLightsReducedEnabled = true;
        // The same object comes back with new settings: reduced flashing turns the red to black
        // but keeps the opacity asked for.
        Assert.Same(flash, FlashScreen.SpawnCamera(Color.Red, 0.5f, 2, CameraUiGlobal.instance!.myCamera!));
        Assert.Equal(Color.Black.WithAlpha(0.5f), Shown(flash));
        Assert.Equal(CameraUiGlobal.instance.GameObject.Layer, flash.GameObject.Layer);
        Assert.Empty(game.Errors);
    }

    private static Color Shown(FlashScreen flash) => flash.GameObject.GetInChildren<Image>()!.Color;
}
