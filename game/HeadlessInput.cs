namespace Quarnvale;

/// <summary>
/// The player's hands in a <see cref="HeadlessGame"/>. What is done between two steps is what the next step sees. The first
/// use of a gamepad plugs it in.
/// </summary>
public sealed class HeadlessInput
{
    private readonly ScriptedDevices devices = new();

    /// <summary>For what the short forms below don't cover: several gamepads, the wheel, the motors.</summary>
    public ScriptedDevices Devices => devices;

    /// <summary>Down for one frame.</summary>
    public void Press(Controls.KeyboardElement key) => devices.Press(KeyOf(key));

    /// <summary>Down until released.</summary>
    public void Hold(Controls.KeyboardElement key) => devices.Hold(KeyOf(key));

    public void Release(Controls.KeyboardElement key) => devices.Release(KeyOf(key));

    /// <inheritdoc cref="Press(Controls.KeyboardElement)"/>
    public void Press(Controls.MouseElement button) => devices.Press(ButtonOf(button));

    /// <inheritdoc cref="Hold(Controls.KeyboardElement)"/>
    public void Hold(Controls.MouseElement button) => devices.Hold(ButtonOf(button));

    public void Release(Controls.MouseElement button) => devices.Release(ButtonOf(button));

    /// <inheritdoc cref="Press(Controls.KeyboardElement)"/>
    public void Press(Controls.JoystickElement button) => devices.Press(Gamepad(), ButtonOf(button));

    /// <inheritdoc cref="Hold(Controls.KeyboardElement)"/>
    public void Hold(Controls.JoystickElement button) => devices.Hold(Gamepad(), ButtonOf(button));

    public void Release(Controls.JoystickElement button) => devices.Release(Gamepad(), ButtonOf(button));

    /// <summary>Sticks from -1 to 1 with y up, triggers from 0 to 1; stays until moved again.</summary>
    public void Move(Controls.JoystickElement axis, float value) =>
        devices.Move(Gamepad(), axis.ToAxis() ?? throw new ArgumentException($"{axis} is no stick or trigger."), value);

    /// <summary>Moves the mouse by so many pixels.</summary>
    public void MoveBy(Vector2 pixels) => devices.MoveBy(pixels);

    /// <summary>Points there, in window pixels from the lower left corner, and presses the left button for one frame.</summary>
    public void Click(Vector2 position) => devices.Click(position);

    /// <summary>\b is Backspace, \r Return and \x7F Delete.</summary>
    public void Type(string text) => devices.Type(text);

    /// <summary>Puts a finger on the window and gives its id.</summary>
    public int TouchDown(Vector2 position) => devices.TouchDown(position);

    public void TouchMove(int finger, Vector2 position) => devices.TouchMove(finger, position);

    public void TouchUp(int finger) => devices.TouchUp(finger);

    private static Key KeyOf(Controls.KeyboardElement element) =>
        element.ToKey() is var key and not Key.None ? key : throw new ArgumentException($"No key has {element} for itself.");

    private static MouseButton ButtonOf(Controls.MouseElement element) =>
        element.ToButton() ?? throw new ArgumentException($"{element} is no button.");

    private static GamepadButton ButtonOf(Controls.JoystickElement element) =>
        element.ToButton() ?? throw new ArgumentException($"{element} is no button.");

    private int Gamepad() => devices.GamepadCount > 0 ? 0 : devices.PlugIn();
}
