/*
 * Checks FingerDevices, which shows a mouse as the touches of a phone. The tests move the scripted
 * mouse, then call Refresh on the phone, which also brings the mouse beneath it to the next frame.
 * A touch begins with the button and is listed one more frame as Ended after the release.
 */
namespace Quarnvale.Tests;

public sealed class FingerDevicesTests
{
    private readonly ScriptedDevices mouse = new();
    private readonly FingerDevices phone;

    public FingerDevicesTests() => phone = new(mouse);

    [Fact]
    public void A_hovering_mouse_is_not_there_and_a_pressed_one_is_a_finger()
    {
        mouse.PointAt(new(300, 200));
        mouse.Turn(new(0, 1));
        phone.Refresh();
        Assert.Empty(phone.Touches);
        // Without a pressed button even the position and the wheel are withheld, as a finger in
        // the air has neither.
        Assert.Equal((Vector2.Zero, Vector2.Zero, Vector2.Zero), (phone.PointerPosition, phone.PointerMovement, phone.Scroll));

        mouse.Hold(MouseButton.Left);
        phone.Refresh();
        Assert.Equal((TouchPhase.Began, new Vector2(300, 200)), (phone.Touches[0].Phase, phone.PointerPosition));
        Assert.True(phone.WentDown(MouseButton.Left));

        mouse.MoveBy(new(10, 0));
        phone.Refresh();
        Assert.Equal((TouchPhase.Moved, new Vector2(10, 0)), (phone.Touches[0].Phase, phone.Touches[0].Movement));
        // The touch reports the full 10 pixels, the pointer movement half of them, as with the
        // mouse itself.
        Assert.Equal(new Vector2(5, 0), phone.PointerMovement);

        mouse.Release(MouseButton.Left);
        phone.Refresh();
        Assert.Equal(TouchPhase.Ended, phone.Touches[0].Phase);
        Assert.True(phone.WentUp(MouseButton.Left));
        phone.Refresh();
        Assert.Empty(phone.Touches);
    }

    [Fact]
    public void A_real_touch_also_moves_the_pointer()
    {
        mouse.TouchDown(new(20, 30));
        phone.Refresh();
        Assert.Equal(new Vector2(20, 30), phone.PointerPosition);
        Assert.True(phone.WentDown(MouseButton.Left));
    }

    [Fact]
    public void A_held_key_lets_a_second_finger_rest_on_the_screen()
    {
        mouse.PointAt(new(300, 200));
        mouse.Hold(FingerDevices.SecondFinger);
        mouse.Hold(MouseButton.Left);
        phone.Refresh();
        // The second finger lies opposite the first, mirrored at the middle of the window: in one
        // of 960 by 540 it would be at (660, 340).
        var resting = Application.WindowSize - new Vector2(300, 200);
        Assert.Equal([TouchPhase.Began, TouchPhase.Began], phone.Touches.Select(static touch => touch.Phase));
        // The key that stands for the finger is itself hidden from whoever asks the phone.
        Assert.Equal((resting, false), (phone.Touches[1].Position, phone.IsDown(FingerDevices.SecondFinger)));

        mouse.MoveBy(new(10, 0));
        phone.Refresh();
        // The place is fixed when the finger goes down; it does not mirror later movements of the
        // mouse.
        Assert.Equal((TouchPhase.Stationary, resting), (phone.Touches[1].Phase, phone.Touches[1].Position));
        mouse.Release(FingerDevices.SecondFinger);
        phone.Refresh();
        Assert.Equal(TouchPhase.Ended, phone.Touches[1].Phase);
        phone.Refresh();
        Assert.Single(phone.Touches);
    }
}
