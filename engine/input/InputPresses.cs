/*
 * Derives edges from the two frames that an IInputDevices keeps: a button went down if it is down
 * now and wasn't in the last frame, and went up in the opposite case. Nothing is stored here, so
 * the answers hold until the next Refresh and asking twice gives the same result.
 */
namespace Quarnvale.Engine;

/// <summary>What went down or up in this frame, and what is down.</summary>
public static class InputPresses
{
    /// <summary>
    /// Enum.GetValues builds a new array on each call, so the lists are made once for the loops
    /// below. Key.None is among them and is asked about like the others.
    /// </summary>
    private static readonly Key[] Keys = Enum.GetValues<Key>();
    private static readonly MouseButton[] MouseButtons = Enum.GetValues<MouseButton>();
    private static readonly GamepadButton[] GamepadButtons = Enum.GetValues<GamepadButton>();

    /// <summary>
    /// A key down in frames 5 and 6 gives true in 5 alone; WentUp gives true in 7.
    /// </summary>
    public static bool WentDown(this IInputDevices devices, Key key) => devices.IsDown(key) && !devices.WasDown(key);

    public static bool WentUp(this IInputDevices devices, Key key) => !devices.IsDown(key) && devices.WasDown(key);

    public static bool WentDown(this IInputDevices devices, MouseButton button) => devices.IsDown(button) && !devices.WasDown(button);

    public static bool WentUp(this IInputDevices devices, MouseButton button) => !devices.IsDown(button) && devices.WasDown(button);

    public static bool WentDown(this IInputDevices devices, int gamepad, GamepadButton button) =>
        devices.IsDown(gamepad, button) && !devices.WasDown(gamepad, button);

    public static bool WentUp(this IInputDevices devices, int gamepad, GamepadButton button) =>
        !devices.IsDown(gamepad, button) && devices.WasDown(gamepad, button);

    public static bool AnyKeyWentDown(this IInputDevices devices)
    {
        foreach (var key in Keys)
            if (devices.WentDown(key))
                return true;
        return false;
    }

    /// <summary>
    /// Unlike AnyKeyWentDown, this stays true for as long as a key is held.
    /// </summary>
    public static bool AnyKeyIsDown(this IInputDevices devices)
    {
        foreach (var key in Keys)
            if (devices.IsDown(key))
                return true;
        return false;
    }

    public static bool AnyMouseButtonWentDown(this IInputDevices devices)
    {
        foreach (var button in MouseButtons)
            if (devices.WentDown(button))
                return true;
        return false;
    }

    public static bool AnyButtonWentDown(this IInputDevices devices, int gamepad)
    {
        foreach (var button in GamepadButtons)
            if (devices.WentDown(gamepad, button))
                return true;
        return false;
    }
}
