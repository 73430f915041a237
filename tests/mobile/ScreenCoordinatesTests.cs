/*
 * Checks that a point of the window maps to the picture pixel drawn there, within four pixels, for
 * two window shapes.
 */
namespace Quarnvale.Tests;

public sealed class ScreenCoordinatesTests
{
    /// <summary>
    /// The picture measures 1280 by 720. At 1920 by 1080 it is scaled by 1.5, so 960 becomes 640.
    /// At 1280 by 1024 each bar is (1024 - 720) / 2 = 152 high.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 960, 540, 640, 360)]
    [InlineData(1920, 1080, 0, 0, 0, 0)]
    // Black bars above and below.
    [InlineData(1280, 1024, 0, 152, 0, 0)]
    public void A_point_of_the_window_shows_a_pixel_of_the_picture(int width, int height, float x, float y, float pictureX, float pictureY)
    {
        using var game = HeadlessGame.Start();
        Data.settings.fullscreenEnabled = false;
        game.Host.SetWindow(width, height, fullScreen: false);
        game.Run(seconds: 1);
        var pixel = ScreenCoordinatesUtility.ScreenToRenderPoint(new(x, y));
        Assert.Equal(pictureX, pixel.X, 4f);
        Assert.Equal(pictureY, pixel.Y, 4f);
    }
}
