/*
 * Answers each question with the value at rest, so that Input.Devices has something to ask at the
 * start and after a reset, and callers need no null check. The gamepad index is ignored: even
 * though GamepadCount is 0, no index throws.
 */
namespace Quarnvale.Engine;

/// <summary>Nothing is plugged in and nothing is pressed.</summary>
public sealed class NoDevices : IInputDevices
{
    public int GamepadCount => 0;

    public Vector2 PointerPosition => default;

    public Vector2 PointerMovement => default;

    public Vector2 LastPointerMovement => default;

    public Vector2 Scroll => default;

    public Vector2 LastScroll => default;

    public string TypedText => "";

    public IReadOnlyList<Touch> Touches => [];

    public void Refresh()
    {
    }

    public bool IsDown(Key key) => false;

    public bool WasDown(Key key) => false;

    public bool IsDown(MouseButton button) => false;

    public bool WasDown(MouseButton button) => false;

    public bool IsDown(int gamepad, GamepadButton button) => false;

    public bool WasDown(int gamepad, GamepadButton button) => false;

    public float Axis(int gamepad, GamepadAxis axis) => 0;

    public float LastAxis(int gamepad, GamepadAxis axis) => 0;

    /// <summary>
    /// A default GamepadInfo has a null Name, Id 0 and the family Xbox.
    /// </summary>
    public GamepadInfo Gamepad(int gamepad) => default;

    public void Rumble(int gamepad, float slow, float fast)
    {
    }
}
