/*
 * Checks the devices that other tests play input on. Calls such as Hold, Type or TouchDown are
 * collected until Refresh, which makes the next frame of them. Something that begins and ends
 * between two frames is therefore spread over two, so that no input is lost.
 */
namespace Quarnvale.Tests;

public sealed class ScriptedDevicesTests
{
    private readonly ScriptedDevices devices = new();

    [Fact]
    public void A_press_lasts_one_frame_and_the_next_press_is_a_new_one()
    {
        devices.Press(Key.W);
        devices.Refresh();
        Assert.True(devices.WentDown(Key.W));
        devices.Press(Key.W);
        devices.Refresh();
        // W was down in the frame before and no frame showed it up, yet the second press counts as
        // a new one.
        Assert.True(devices.WentDown(Key.W));
        devices.Refresh();
        Assert.True(devices.WentUp(Key.W));
    }

    [Fact]
    public void A_held_key_stays_down_and_is_seen_even_when_released_before_the_frame()
    {
        devices.Hold(Key.A);
        devices.Hold(Key.D);
        devices.Release(Key.D);
        devices.Refresh();
        // D was released before the frame and still shows as pressed in it; its release follows in
        // the next.
        Assert.True(devices.WentDown(Key.A) && devices.WentDown(Key.D));
        devices.Refresh();
        Assert.True(devices.IsDown(Key.A) && devices.WasDown(Key.A));
        Assert.True(devices.WentUp(Key.D));
    }

    [Fact]
    public void Movement_scroll_and_text_last_one_frame()
    {
        devices.PointAt(new(100, 40));
        devices.Turn(new(0, 1));
        devices.Type("a\b");
        devices.Refresh();
        // Movement is half the distance in pixels: from the origin to (100, 40) gives (50, 20).
        Assert.Equal((new Vector2(100, 40), new Vector2(50, 20)), (devices.PointerPosition, devices.PointerMovement));
        Assert.Equal((new Vector2(0, 1), "a\b"), (devices.Scroll, devices.TypedText));
        devices.Refresh();
        Assert.Equal((new Vector2(100, 40), Vector2.Zero), (devices.PointerPosition, devices.PointerMovement));
        Assert.Equal((Vector2.Zero, ""), (devices.Scroll, devices.TypedText));
        // The values of the previous frame stay readable after the current ones have gone back to
        // zero.
        Assert.Equal((new Vector2(50, 20), new Vector2(0, 1)), (devices.LastPointerMovement, devices.LastScroll));
    }

    [Fact]
    public void A_gamepad_goes_with_its_state_when_unplugged()
    {
        var (first, second) = (devices.PlugIn(), devices.PlugIn(GamepadFamily.PlayStation));
        devices.Move(second, GamepadAxis.LeftY, 0.5f);
        devices.Hold(second, GamepadButton.South);
        devices.Rumble(second, 0.25f, 1);
        devices.Refresh();
        Assert.Equal((0, 0.5f), (devices.Axis(first, GamepadAxis.LeftY), devices.Axis(second, GamepadAxis.LeftY)));
        Assert.Equal((0.25f, 1), devices.RumbleOf(second));
        devices.Unplug(first);
        devices.Refresh();
        // Gamepads are numbered without gaps, so the second one moves from index 1 to 0 and takes
        // its held button along.
        Assert.Equal((1, GamepadFamily.PlayStation), (devices.GamepadCount, devices.Gamepad(0).Family));
        Assert.True(devices.IsDown(0, GamepadButton.South));
        // Asking for an index that no gamepad has any more gives false and does not throw.
        Assert.False(devices.IsDown(1, GamepadButton.South));
    }

    [Fact]
    public void A_quick_tap_begins_and_ends()
    {
        devices.TouchUp(devices.TouchDown(new(5, 5)));
        // The elements are evaluated from left to right and each call refreshes, so these are two
        // successive frames.
        Assert.Equal([TouchPhase.Began, TouchPhase.Ended], [PhaseAfterFrame(), PhaseAfterFrame()]);
        devices.Refresh();
        Assert.Empty(devices.Touches);
    }

    private TouchPhase PhaseAfterFrame()
    {
        devices.Refresh();
        return Assert.Single(devices.Touches).Phase;
    }
}
