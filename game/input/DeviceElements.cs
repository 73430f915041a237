/*
 * Translates the elements that control maps store into the keys, buttons and axes of the input
 * devices. Mouse and gamepad elements go through fixed switches that answer null when the element
 * is of another sort, so a caller can ask for a button first and then for an axis. Keyboard
 * elements depend on the layout chosen in the settings, so ToKey passes them to KeyboardLayouts.
 * KeysWithoutLayout builds the table of those keys that no layout moves, from three rows of
 * consecutive keys and the pairs in SingleKeys.
 */
namespace Quarnvale;

/// <summary>Which key, button or axis of the devices stands behind an element of the control maps.</summary>
public static class DeviceElements
{
    /// <summary>The key that has it printed on the player's board; <see cref="Key.None"/> if none has it for itself.</summary>
    public static Key ToKey(this Controls.KeyboardElement element) => KeyboardLayouts.KeyOf(element, Data.settings.KeyboardLayoutGet());

    /// <summary>Nothing for the wheels and for movement.</summary>
    public static MouseButton? ToButton(this Controls.MouseElement element) => element switch
    {
        Controls.MouseElement.LeftButton => MouseButton.Left,
        Controls.MouseElement.RightButton => MouseButton.Right,
        Controls.MouseElement.MiddleButton => MouseButton.Middle,
        _ => null,
    };

    /// <summary>Nothing for sticks and triggers.</summary>
    public static GamepadButton? ToButton(this Controls.JoystickElement element) => element switch
    {
        Controls.JoystickElement.ButtonDown => GamepadButton.South,
        Controls.JoystickElement.ButtonRight => GamepadButton.East,
        Controls.JoystickElement.ButtonLeft => GamepadButton.West,
        Controls.JoystickElement.ButtonUp => GamepadButton.North,
        Controls.JoystickElement.Start => GamepadButton.Start,
        Controls.JoystickElement.Select => GamepadButton.Back,
        Controls.JoystickElement.Home => GamepadButton.Guide,
        Controls.JoystickElement.LeftStickButton => GamepadButton.LeftStick,
        Controls.JoystickElement.RightStickButton => GamepadButton.RightStick,
        Controls.JoystickElement.LeftShoulder => GamepadButton.LeftShoulder,
        Controls.JoystickElement.RightShoulder => GamepadButton.RightShoulder,
        Controls.JoystickElement.DPadUp => GamepadButton.Up,
        Controls.JoystickElement.DPadDown => GamepadButton.Down,
        Controls.JoystickElement.DPadLeft => GamepadButton.Left,
        Controls.JoystickElement.DPadRight => GamepadButton.Right,
        _ => null,
    };

    /// <summary>Nothing for buttons.</summary>
    public static GamepadAxis? ToAxis(this Controls.JoystickElement element) => element switch
    {
        Controls.JoystickElement.LeftStickX => GamepadAxis.LeftX,
        Controls.JoystickElement.LeftStickY => GamepadAxis.LeftY,
        Controls.JoystickElement.RightStickX => GamepadAxis.RightX,
        Controls.JoystickElement.RightStickY => GamepadAxis.RightY,
        Controls.JoystickElement.LeftTrigger => GamepadAxis.LeftTrigger,
        Controls.JoystickElement.RightTrigger => GamepadAxis.RightTrigger,
        _ => null,
    };

    /// <summary>By element: the keys that have the same place on every board.</summary>
    internal static Key[] KeysWithoutLayout()
    {
        // The value of an element is its place in the table, so each element filled in below must
        // lie under Count, or the write throws. Elements that get no key here, such as those whose
        // place depends on the layout, keep the default value of Key.
        var keys = new Key[(int)Controls.KeyboardElement.Count];
        // A row works only while both enums number its members one after another in the same
        // order: Zero + 3 gets Digit0 + 3. A member inserted in the middle of either enum would
        // shift all keys behind it without any error.
        Row(Controls.KeyboardElement.Zero, Key.Digit0, 10);
        Row(Controls.KeyboardElement.Keypad_0, Key.Keypad0, 10);
        // Covers F1 to F15, the last one at F1 + 14.
        Row(Controls.KeyboardElement.F1, Key.F1, 15);
        // Runs after the rows, so a pair for an element that a row has already filled would win
        // over the row; of two pairs for the same element, the later one counts.
        foreach (var (element, key) in SingleKeys())
            keys[(int)element] = key;
        return keys;

        // Writes straight into the table of the enclosing method. The count must fit both enums:
        // one too many would overwrite the element behind the row with a key that does not belong
        // to it.
        void Row(Controls.KeyboardElement first, Key firstKey, int count)
        {
            for (var i = 0; i < count; i++)
                keys[(int)first + i] = firstKey + i;
        }
    }

    /// <summary>
    /// Pairs for keys that are written out one by one, because their order or names differ between
    /// the two enums: Return is Enter, BackQuote is Grave, LessThan is International, and the
    /// Windows keys are called Super. A new keyboard element with a fixed place needs an entry
    /// here, or a place in one of the rows; otherwise the table has no key for it. The array is
    /// built anew at each call, so changing it affects nobody else.
    /// </summary>
    private static (Controls.KeyboardElement Element, Key Key)[] SingleKeys() =>
    [
        (Controls.KeyboardElement.Keypad_Dot,      Key.KeypadDecimal),
        (Controls.KeyboardElement.Keypad_Slash,    Key.KeypadDivide),
        (Controls.KeyboardElement.Keypad_Asterisk, Key.KeypadMultiply),
        (Controls.KeyboardElement.Keypad_Minus,    Key.KeypadSubtract),
        (Controls.KeyboardElement.Keypad_Plus,     Key.KeypadAdd),
        (Controls.KeyboardElement.Keypad_Enter,    Key.KeypadEnter),
        (Controls.KeyboardElement.Keypad_Equals,   Key.KeypadEqual),
        (Controls.KeyboardElement.Space,           Key.Space),
        (Controls.KeyboardElement.Backspace,       Key.Backspace),
        (Controls.KeyboardElement.Tab,             Key.Tab),
        (Controls.KeyboardElement.Return,          Key.Enter),
        (Controls.KeyboardElement.Pause,           Key.Pause),
        (Controls.KeyboardElement.Esc,             Key.Escape),
        (Controls.KeyboardElement.LessThan,        Key.International),
        (Controls.KeyboardElement.BackQuote,       Key.Grave),
        (Controls.KeyboardElement.Delete,          Key.Delete),
        (Controls.KeyboardElement.UpArrow,         Key.Up),
        (Controls.KeyboardElement.DownArrow,       Key.Down),
        (Controls.KeyboardElement.RightArrow,      Key.Right),
        (Controls.KeyboardElement.LeftArrow,       Key.Left),
        (Controls.KeyboardElement.Insert,          Key.Insert),
        (Controls.KeyboardElement.Home,            Key.Home),
        (Controls.KeyboardElement.End,             Key.End),
        (Controls.KeyboardElement.PageUp,          Key.PageUp),
        (Controls.KeyboardElement.PageDown,        Key.PageDown),
        (Controls.KeyboardElement.Numlock,         Key.NumLock),
        (Controls.KeyboardElement.CapsLock,        Key.CapsLock),
        (Controls.KeyboardElement.ScrollLock,      Key.ScrollLock),
        (Controls.KeyboardElement.RightShift,      Key.RightShift),
        (Controls.KeyboardElement.LeftShift,       Key.LeftShift),
        (Controls.KeyboardElement.RightControl,    Key.RightControl),
        (Controls.KeyboardElement.LeftControl,     Key.LeftControl),
        (Controls.KeyboardElement.RightAlt,        Key.RightAlt),
        (Controls.KeyboardElement.LeftAlt,         Key.LeftAlt),
        (Controls.KeyboardElement.RightWindows,    Key.RightSuper),
        (Controls.KeyboardElement.LeftWindows,     Key.LeftSuper),
        (Controls.KeyboardElement.Print,           Key.PrintScreen),
        (Controls.KeyboardElement.Menu,            Key.Menu),
    ];
}
