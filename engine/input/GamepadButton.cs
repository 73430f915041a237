namespace Quarnvale.Engine;

/// <summary>Buttons by their place. Where A isn't printed on the lowest one, the letters decide.</summary>
public enum GamepadButton
{
    South,
    East,
    West,
    North,
    LeftShoulder,
    RightShoulder,
    LeftStick,
    RightStick,
    Back,
    Start,
    Guide,
    Up,
    Down,
    Left,
    Right,
    Touchpad,
    Misc,
}
