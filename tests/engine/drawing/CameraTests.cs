/*
 * Checks how Camera maps between the world and its picture, and the order in which cameras draw.
 * Viewport coordinates run from 0 to 1 with the middle at 0.5, x to the right and y upwards, while
 * Z is positive for what lies ahead. An unturned camera looks along +z, with +x on its right.
 */
namespace Quarnvale.Tests;

public sealed class CameraTests : EngineTest
{
    [Theory]
    [InlineData(0, 0, 1, 0, 5, 1, 0)]    // ahead, a little to the right
    [InlineData(0, 0, 0, 1, 5, 0, 1)]    // and up
    [InlineData(0, 90, 5, 0, -1, 1, 0)]  // turned right, x lies ahead and z to the left
    [InlineData(30, 0, 0, 0, 5, 0, 1)]   // looking down, the horizon is above the middle
    public void Right_is_right_and_up_is_up(float pitch, float yaw, float x, float y, float z, int toTheRight, int above)
    {
        var camera = Stand(new Camera());
        camera.Transform.EulerAngles = new(pitch, yaw, 0);

        var seen = camera.WorldToViewport(new(x, y, z));

        Assert.True(seen.Z > 0);
        Assert.Equal((toTheRight, above), (Side(seen.X), Side(seen.Y)));

        // Turns a coordinate into -1, 0 or 1. The tolerance keeps rounding in the turned cameras
        // from making a side out of the middle.
        static int Side(float part) => MathF.Abs(part - 0.5f) < 1e-4f ? 0 : MathF.Sign(part - 0.5f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ray_goes_through_the_point_that_shows_there(bool isOrthographic)
    {
        // Place and angles are uneven on purpose of the check: with zeros or equal numbers, a
        // swapped axis or a lost sign could go unnoticed.
        var camera = Stand(new Camera { IsOrthographic = isOrthographic }, at: new(1, 6, -4));
        camera.Transform.EulerAngles = new(12, 40, 3);
        var point = new Vector2(0.2f, 0.9f);

        var seen = camera.WorldToViewport(camera.ViewportRay(point).At(7));
        // The same point goes through the matrices used for drawing, so that picking and drawing
        // agree. Clip space runs from -1 to 1, hence 2p - 1: 0.2 becomes -0.6 and 0.9 becomes 0.8.
        var clip = Vector4.Transform(new Vector4(camera.ViewportRay(point).At(7), 1), camera.View * camera.Projection);

        Assert.Equal(point.X, seen.X, 4);
        Assert.Equal(point.Y, seen.Y, 4);
        Assert.Equal(2 * point.X - 1, clip.X / clip.W, 4);
        Assert.Equal(2 * point.Y - 1, clip.Y / clip.W, 4);
    }

    [Fact]
    public void Cameras_draw_in_the_order_of_their_depth()
    {
        var above = Stand(new Camera { Depth = 5 });
        var room = Stand(new Camera());
        var alsoAbove = Stand(new Camera { Depth = 5 });
        // Equal depths keep the order in which the cameras were added.
        Assert.Equal([room, above, alsoAbove], Camera.All);

        room.Depth = 9;
        above.GameObject.SetActive(false);
        Assert.Equal([alsoAbove, room], Camera.All);
    }
}
