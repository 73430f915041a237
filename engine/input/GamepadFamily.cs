/*
 * Sorts gamepads into families; Xbox is 0, so a default GamepadInfo reports it.
 */
namespace Quarnvale.Engine;

public enum GamepadFamily
{
    Xbox,
    PlayStation,
    Switch,
    Other,
}
