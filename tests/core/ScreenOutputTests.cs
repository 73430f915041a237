namespace Quarnvale.Tests;

public sealed class ScreenOutputTests
{
    [Theory]
    [InlineData(1280, 720, 1)]
    [InlineData(1920, 1080, 1.5)]
    [InlineData(3840, 2160, 3)]
    [InlineData(1920, 720, 1)]
    [InlineData(1000, 720, 0.78125)]
    [InlineData(1278, 719, 1)]
    public void The_picture_is_as_large_as_it_fits_and_exact_where_it_can_be(int width, int height, double scale)
    {
        using var game = HeadlessGame.Start();
        Data.SettingsData.inst.fullscreenEnabled = false;
        game.Run(seconds: 1);
        game.Host.SetWindow(width, height, fullScreen: false);
        game.Run(seconds: 1);
        Assert.Equal(new(1280, 720), RenderingMaster.GetRawImageSize());
        // A tenth of a pixel on the whole picture can't be seen.
        Assert.Equal(scale, RenderingMaster.instance!.renderingRawImage!.GameObject.Rect.LocalScale.X, 0.1 / 1280);
    }

    [Theory]
    [InlineData(1280, 800, 1280, 720)]
    [InlineData(1366, 768, 1366, 768)]
    [InlineData(3440, 1440, 2560, 1440)]
    public void The_native_picture_has_the_pixels_that_the_window_shows(int width, int height, int pictureWidth, int pictureHeight)
    {
        using var game = HeadlessGame.Start();
        (Data.settings.fullscreenEnabled, Data.settings.verticalResolution) = (false, Data.SettingsData.VerticalResolution._native);
        game.Run(seconds: 1);
        game.Host.SetWindow(width, height, fullScreen: false);
        game.Run(seconds: 1);
        var picture = RenderingMaster.renderTextureCurrent!;
        Assert.Equal((pictureWidth, pictureHeight), (picture.Width, picture.Height));
        Assert.Equal(1, RenderingMaster.instance!.renderingRawImage!.GameObject.Rect.LocalScale.X);
    }

    [Fact]
    public void A_small_picture_needs_no_small_window()
    {
        using var game = HeadlessGame.Start();
        game.Host.SetWindow(1920, 1080, fullScreen: true);
        (Data.settings.fullscreenEnabled, Data.settings.verticalResolution) = (false, Data.SettingsData.VerticalResolution._360p);
        RenderingMaster.RenderingRefresh(true);
        Assert.Equal((1280, 720, false), (game.Host.WindowWidth, game.Host.WindowHeight, game.Host.IsFullScreen));
    }

    [Fact]
    public void A_window_that_is_dragged_is_left_alone_until_it_stands_still()
    {
        using var game = HeadlessGame.Start();
        Data.SettingsData.inst.fullscreenEnabled = false;
        game.Run(seconds: 1);
        var rect = RenderingMaster.instance!.renderingRawImage!.GameObject.Rect;
        var before = rect.LocalScale;
        for (var width = 1240; width > 1000; width -= 20)
        {
            game.Host.SetWindow(width, 720, fullScreen: false);
            game.Run(seconds: 0.1);
            Assert.Equal(before, rect.LocalScale);
        }
        game.Run(seconds: 0.6);
        Assert.NotEqual(before, rect.LocalScale);
    }

    [Fact]
    public void Start_up_shows_from_the_first_frame()
    {
        using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
        Assert.All(Camera.All, camera => Assert.Same(RenderingMaster.renderTextureCurrent, camera.Target));
        Assert.Equal(1, RenderingMaster.instance!.renderingRawImage!.GameObject.Rect.LocalScale.X, 0.1 / 1280);
    }

    /// <summary>Of a smaller picture only the room's pixels grow: letters keep theirs, and pointers find what hangs in the room.</summary>
    [Fact]
    public void The_room_alone_makes_do_with_fewer_pixels()
    {
        using var game = HeadlessGame.Start();
        var whole = RenderingMaster.renderTextureCurrent!;
        Assert.Null(whole.Backdrop);
        RenderingMaster.instance!.RenderTextureDivision = 0.5f;
        var room = CameraGame.firstInstance!.myCamera!.Target!;
        Assert.Equal((640, 360), (room.Width, room.Height));
        Assert.Equal((whole, room), (CameraUiGlobal.instance!.myCamera!.Target, whole.Backdrop));

        RenderingMaster.instance.RenderTextureDivision = 1;
        Assert.Equal((true, whole, null), (room.IsReleased, CameraGame.firstInstance.myCamera.Target, whole.Backdrop));

        Data.settings.verticalResolution = Data.SettingsData.VerticalResolution._360p;
        RenderingMaster.RenderingRefresh(false);
        Assert.Equal((720, 360), (RenderingMaster.renderTextureCurrent!.Height, CameraGame.firstInstance.myCamera.PixelHeight));
    }

    [Fact]
    public void Only_the_camera_on_top_goes_through_the_tube_screen()
    {
        using var game = HeadlessGame.Start();
        var lower = CameraGame.firstInstance!;
        var upper = CameraUiGlobal.instance!;
        lower.GameObject.Add<CameraPostProcessController>();
        game.Step();
        Assert.Null(lower.myCamera!.PictureHook);
        Assert.Same(RenderingMaster.instance!.crtMaterial, upper.myCamera!.PictureHook);
        upper.GameObject.Get<CameraPostProcessController>()!.Enabled = false;
        game.Step();
        Assert.Same(RenderingMaster.instance.crtMaterial, lower.myCamera.PictureHook);
        Assert.Null(upper.myCamera.PictureHook);
    }

    [Fact]
    public void A_transition_uncovers_the_room_and_one_with_a_target_leads_there()
    {
        using var game = HeadlessGame.Start();
        Assert.True(TransitionScript.instance.Exists());
        game.Run(seconds: 1);
        Assert.False(TransitionScript.instance.Exists());

        var transition = TransitionScript.To((int)Level.SceneIndex.Intro, skipLoadingScreen: true);
        Assert.Same(transition, TransitionScript.To((int)Level.SceneIndex.Loading));
        game.Run(seconds: 0.5);
        Assert.Equal(Level.SceneIndex.Game, Level.CurrentSceneIndex);
        game.RunUntil(() => Level.CurrentSceneIndex == Level.SceneIndex.Intro, atMostSeconds: 1);
        Assert.False(transition.Exists());
        Assert.Empty(game.Errors);
    }
}
