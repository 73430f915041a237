/*
 * Numbers the mouse buttons from 0; ScriptedDevices passes these numbers on.
 */
namespace Quarnvale.Engine;

public enum MouseButton
{
    Left,
    Right,
    Middle,
    Back,
    Forward,
}
